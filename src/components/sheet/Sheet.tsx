import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetScrollView,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactNode,
  type RefObject,
} from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Easing, useAnimatedReaction } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import { Touchable } from '@/components/controls/Touchable';
import { ErrorBoundary } from '@/components/layout/ErrorBoundary';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { useCover } from '@/components/navigation/covers';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { SheetFrame } from './SheetFrame';
import { SheetHost } from './SheetHost';

export interface SheetHandle {
  present: () => void;
  dismiss: () => void;
}

export interface SheetProps extends Pick<
  BottomSheetModalProps,
  'keyboardBehavior' | 'onAnimate' | 'onDismiss'
> {
  /** A text, the empty one too, gives the sheet a header; without it the grab bar alone tops the sheet. */
  title?: string;
  renderTitle?: () => ReactNode;
  /** Takes the place of the close button. */
  renderHeaderClose?: () => ReactNode;
  bottomSheetHeaderStyle?: StyleProp<ViewStyle>;
  renderContent?: () => ReactNode;
  contentWrapperStyle?: StyleProp<ViewStyle>;
  /** Drawn below, without the margins of the rendered content. */
  content?: ReactNode;
}

/**
 * The toolkit's own animation takes most of a second, and until its end the backdrop catches every press on the screen.
 */
const GLIDE = { duration: 250, easing: Easing.out(Easing.cubic) };

/** The sheet itself. It opens as soon as it is drawn. */
export default function Sheet({
  handle,
  title,
  renderTitle,
  renderHeaderClose,
  bottomSheetHeaderStyle,
  renderContent,
  contentWrapperStyle,
  content,
  keyboardBehavior = 'interactive',
  onAnimate,
  onDismiss,
}: SheetProps & { handle: RefObject<SheetHandle | null> }) {
  const sheet = useRef<BottomSheetModal>(null);
  // Made once: another one would open the sheet anew.
  const [Frame] = useState(
    () =>
      function Frame({ children }: PropsWithChildren) {
        return <SheetFrame onClose={() => sheet.current?.dismiss()}>{children}</SheetFrame>;
      },
  );
  const styles = useThemeStyles(createStyles);
  const { top } = useSafeAreaInsets();
  // The sheet is drawn above all screens, but its texts and its navigation are those of the screen that opens it.
  const route = useContext(NavigationRouteContext);
  const navigation = useContext(NavigationContext);
  const asOnScreen = (children: ReactNode) => (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
    </NavigationContext>
  );

  const header = typeof title === 'string' && (
    <View style={[styles.bottomSheetHeader, bottomSheetHeaderStyle]}>
      {renderTitle?.()}
      <Typography
        numberOfLines={MOST_TITLE_LINES}
        type={TypographyTypes.SEMIBOLD16}
        accessibilityRole="header"
        style={[styles.bottomSheetTitle, renderTitle && styles.titleInTheMiddle]}
      >
        {title}
      </Typography>
      {renderHeaderClose ? renderHeaderClose() : <CloseButton onPress={() => sheet.current?.dismiss()} />}
    </View>
  );

  useImperativeHandle(handle, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
  }));
  useEffect(() => sheet.current?.present(), []);

  return (
    <SheetHost>
      <BottomSheetModal
        ref={sheet}
        enableContentPanningGesture={false}
        topInset={top + 10}
        // A sheet that opens another one is still there afterwards.
        stackBehavior="push"
        animationConfigs={GLIDE}
        containerComponent={Frame}
        backdropComponent={Backdrop}
        backgroundComponent={Ground}
        handleComponent={() => <HandleComponent header={header && asOnScreen(header)} />}
        keyboardBehavior={keyboardBehavior}
        onAnimate={onAnimate}
        onDismiss={onDismiss}
        style={styles.bottomSheet}
        backgroundStyle={styles.surface}
        // As one element the whole sheet would be all that a screen reader finds.
        accessible={false}
        accessibilityLabel={null}
        accessibilityRole={null}
      >
        <BottomSheetScrollView
          // Else the first tap on something found only closes the keyboard, and the last rows stay beneath it.
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
          style={styles.surface}
        >
          {asOnScreen(
            // No screen's own boundary reaches up here: a failure would take the whole app along.
            <ErrorBoundary face={(_, retry) => <NotLoaded isPart onRetry={retry} />}>
              {renderContent && (
                <View style={[styles.contentWrapper, contentWrapperStyle]}>{renderContent()}</View>
              )}
              {content}
            </ErrorBoundary>,
          )}
        </BottomSheetScrollView>
      </BottomSheetModal>
    </SheetHost>
  );
}

export function HandleComponent({ header }: { header?: ReactNode }) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.bottomSheetIndicatorView}>
      <View style={styles.bottomSheetIndicator} />
      {header}
    </View>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  return (
    <Touchable onPress={onPress} touchMargin={20} aria-label={labelOf('close')}>
      <Icon name="close" style={styles.headerCloseIcon} />
    </Touchable>
  );
}

/** Screen readers call the toolkit's own "Bottom Sheet, adjustable", before all that is in the sheet. */
const Ground = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View style={style} pointerEvents={pointerEvents} />
);

/** A tap on it closes the sheet; screen readers have the close button and their own gesture for that. */
function Backdrop(props: BottomSheetBackdropProps) {
  const { animatedIndex } = props;
  const [isInSight, setIsInSight] = useState(false);
  // Where the sheet is, not what it reports: the toolkit may leave out that it has closed.
  useAnimatedReaction(
    () => animatedIndex.get() > CLOSED,
    (isOpen, wasOpen) => {
      if (isOpen !== wasOpen) scheduleOnRN(setIsInSight, isOpen);
    },
  );
  useCover(isInSight);

  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={CLOSED}
      accessible={false}
      accessibilityLabel={null}
      accessibilityRole={null}
    />
  );
}

const CLOSED = -1;

/** However long it is, the cross beside it and the content below stay in reach. */
const MOST_TITLE_LINES = 4;

const createStyles = ({ text, border, card }: Colors) =>
  StyleSheet.create({
    bottomSheet: { borderTopLeftRadius: 10, borderTopRightRadius: 10, overflow: 'hidden' },
    surface: { backgroundColor: card },
    bottomSheetIndicatorView: {
      paddingTop: 16,
      marginBottom: -1,
      borderTopLeftRadius: 10,
      borderTopRightRadius: 10,
      backgroundColor: card,
    },
    bottomSheetIndicator: {
      width: 25,
      height: 4,
      marginBottom: 6,
      borderRadius: 100,
      alignSelf: 'center',
      backgroundColor: text,
    },
    bottomSheetHeader: {
      marginHorizontal: 16,
      paddingBottom: 15,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderBottomWidth: 1,
      borderColor: border,
    },
    bottomSheetTitle: { flexShrink: 1, color: text },
    titleInTheMiddle: { textAlign: 'center' },
    headerCloseIcon: { width: 16, height: 16, tintColor: text },
    contentWrapper: { paddingHorizontal: 16 },
  });
