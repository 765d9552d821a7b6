import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
  type ReactNode,
  type RefObject,
} from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import { RowContext } from '@/components/lists/RowContext';
import type { ImageName } from '@/theme';

import { letGoOfPress } from './letGoOfPress';
import { RowActions, type RowAction } from './RowActions';
import { SwipeButtonFace } from './SwipeButtonFace';
import { Touchable } from './Touchable';

export interface SwipeAction extends RowAction {
  icon: ImageName;
  /** The button's background colour stands here. */
  viewStyle?: StyleProp<ViewStyle>;
}

export interface SwipeableItemProps {
  /** The buttons that a swipe to the left uncovers, left to right. */
  rightActions: readonly SwipeAction[];
  rightActionBtnWidth?: number;
  children?: ReactNode;
}

export function SwipeableItem({ rightActions, rightActionBtnWidth = 60, children }: SwipeableItemProps) {
  const actions = useRef(rightActions);
  useEffect(() => {
    actions.current = rightActions;
  });
  // Each rendering brings new handlers, but hardly ever another look: `actions` holds the newest handlers.
  const [buttons, setButtons] = useState(rightActions);
  if (!areAlike(buttons, rightActions)) setButtons(rightActions);

  return (
    <SwipedContent value={<RowActions value={rightActions}>{children}</RowActions>}>
      <SwipeFrame buttons={buttons} actions={actions} buttonWidth={rightActionBtnWidth} />
    </SwipedContent>
  );
}

const areAlike = (some: readonly SwipeAction[], others: readonly SwipeAction[]) =>
  some.length === others.length &&
  some.every(({ icon, text, viewStyle }, index) => {
    const other = others[index];
    return icon === other?.icon && text === other.text && viewStyle === other.viewStyle;
  });

/** The row's content: when a table uses the row for another record, the frame with its slow gestures stays. */
const SwipedContent = createContext<ReactNode>(undefined);

interface SwipeFrameProps {
  buttons: readonly SwipeAction[];
  actions: RefObject<readonly SwipeAction[]>;
  buttonWidth: number;
}

function SwipeFrame({ buttons, actions, buttonWidth }: SwipeFrameProps) {
  const row = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);

  return (
    <ReanimatedSwipeable
      ref={row}
      onSwipeableOpenStartDrag={letGoOfPress}
      onSwipeableCloseStartDrag={letGoOfPress}
      onSwipeableWillOpen={() => setIsOpen(true)}
      onSwipeableWillClose={() => setIsOpen(false)}
      // Nothing lies on the left: while the row is closed, a swipe to the right goes to the tabs around it.
      dragOffsetFromLeftEdge={isOpen ? START : NEVER}
      renderRightActions={(_progress, drag) => (
        <ActionStrip
          actions={buttons}
          buttonWidth={buttonWidth}
          drag={drag}
          onFocus={() => row.current?.openRight()}
          onPress={(index) => {
            row.current?.close();
            actions.current[index]?.onPress();
          }}
        />
      )}
    >
      <Content
        isOpen={isOpen}
        onNext={() => {
          row.current?.reset();
          setIsOpen(false);
        }}
      />
    </ReanimatedSwipeable>
  );
}

/** Closes the buttons when the table uses the row for another record. */
function Content({ isOpen, onNext }: { isOpen: boolean; onNext: () => void }) {
  const shown = useContext(RowContext);
  const close = useEffectEvent(() => isOpen && onNext());
  useEffect(() => void close(), [shown]);
  return useContext(SwipedContent);
}

/** How far a finger goes before the row follows it. */
const START = 10;
const NEVER = 10_000;

interface ActionStripProps {
  actions: readonly SwipeAction[];
  buttonWidth: number;
  drag: SharedValue<number>;
  onFocus: () => void;
  onPress: (index: number) => void;
}

/** It travels in with the drag and stands still once it is fully shown. */
function ActionStrip({ actions, buttonWidth, drag, onFocus, onPress }: ActionStripProps) {
  const width = actions.length * buttonWidth;

  const stripStyle = useAnimatedStyle(() => ({
    opacity: interpolate(drag.get(), [-width, 0], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateX: interpolate(drag.get(), [-width - 1, -width, 0], [0, 0, width]) }],
  }));

  return (
    <Animated.View style={[styles.strip, stripStyle]}>
      {actions.map((action, index) => (
        <Touchable
          key={index}
          onFocus={onFocus}
          onPress={() => onPress(index)}
          aria-label={action.text}
          style={[styles.button, { width: buttonWidth }]}
        >
          <SwipeButtonFace {...action} isLast={index === actions.length - 1} />
        </Touchable>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  button: { height: '100%' },
});
