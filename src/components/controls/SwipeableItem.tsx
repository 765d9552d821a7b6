import {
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

import { StyleGuide, Typography, TypographyTypes, type ImageName } from '@/theme';

import { RowContext } from '@/components/lists/RowContext';
import { Icon } from '@/components/pictures/Icon';
import { letGoOfPress } from './letGoOfPress';
import { Touchable } from './Touchable';

export interface SwipeAction {
  icon: ImageName;
  text: string;
  onPress: () => void;
  /** The button's background colour stands here. */
  viewStyle?: StyleProp<ViewStyle>;
}

interface SwipeableItemProps {
  /** The buttons that a swipe to the left uncovers, left to right. */
  rightActions: readonly SwipeAction[];
  rightActionBtnWidth?: number;
  extraTransition?: number;
  /** A handle of the caller's, to close the row from outside. */
  forwardRef?: RefObject<SwipeableMethods | null>;
  children?: ReactNode;
}

export function SwipeableItem({
  rightActions,
  rightActionBtnWidth = 60,
  extraTransition = 0,
  forwardRef,
  children,
}: SwipeableItemProps) {
  const ownRef = useRef<SwipeableMethods>(null);
  const row = forwardRef ?? ownRef;
  const shown = useContext(RowContext);
  const close = useEffectEvent(() => row.current?.reset());
  useEffect(() => close(), [shown]);
  /** What the row showed when it was opened. */
  const [opened, setOpened] = useState<{ shown: unknown }>();

  return (
    <ReanimatedSwipeable
      ref={row}
      onSwipeableOpenStartDrag={letGoOfPress}
      onSwipeableCloseStartDrag={letGoOfPress}
      onSwipeableWillOpen={() => setOpened({ shown })}
      onSwipeableWillClose={() => setOpened(undefined)}
      // Nothing lies on the left: while the row is closed, a swipe to the right goes to the tabs around it.
      dragOffsetFromLeftEdge={opened && opened.shown === shown ? START : NEVER}
      renderRightActions={(_progress, drag) => (
        <ActionStrip
          actions={rightActions}
          buttonWidth={rightActionBtnWidth}
          extraTransition={extraTransition}
          drag={drag}
          onFocus={() => row.current?.openRight()}
          onPress={(action) => {
            row.current?.close();
            action.onPress();
          }}
        />
      )}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

/** How far a finger goes before the row follows it. */
const START = 10;
const NEVER = 10_000;

interface ActionStripProps {
  actions: readonly SwipeAction[];
  buttonWidth: number;
  extraTransition: number;
  drag: SharedValue<number>;
  onFocus: () => void;
  onPress: (action: SwipeAction) => void;
}

/** It travels in with the drag and stands still once it is fully shown. */
function ActionStrip({ actions, buttonWidth, extraTransition, drag, onFocus, onPress }: ActionStripProps) {
  const width = actions.length * buttonWidth;
  const way = width + extraTransition;

  const stripStyle = useAnimatedStyle(() => ({
    opacity: interpolate(drag.get(), [-width, 0], [1, 0], Extrapolation.CLAMP),
    transform: [{ translateX: interpolate(drag.get(), [-way - 1, -way, 0], [0, 0, way]) }],
  }));

  return (
    <Animated.View style={[styles.strip, stripStyle]}>
      {actions.map((action, index) => (
        <Touchable
          key={index}
          onFocus={onFocus}
          onPress={() => onPress(action)}
          aria-label={action.text}
          style={[
            styles.button,
            { width: buttonWidth },
            index === actions.length - 1 && styles.lastButton,
            action.viewStyle,
          ]}
        >
          <Icon name={action.icon} style={styles.icon} />
          <Typography type={TypographyTypes.REGULAR12} style={styles.text}>
            {action.text}
          </Typography>
        </Touchable>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  button: { height: '100%', paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center' },
  lastButton: { borderTopRightRadius: 10 },
  icon: { width: 20, height: 20, marginBottom: 8, tintColor: StyleGuide.palette.white },
  text: { color: StyleGuide.palette.white, textAlign: 'center' },
});
