import { useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

/** How long the head takes to fold or to open. */
const MOVE_MS = 350;
/** How far names move while they fade. */
const STEP = 20;

/** What the head above the tabs does while a list below it scrolls. All of it happens without the JavaScript thread. */
export function useHeaderAnimation() {
  /** Where it moves to: 1 is folded. */
  const fold = useSharedValue(0);
  /** Where it is on the way there. */
  const progress = useDerivedValue(() => withTiming(fold.get(), { duration: MOVE_MS }));
  const height = useSharedValue(0);

  // What goes is gone at once, and what comes fades in.
  const headerAnimStyles = useAnimatedStyle(() => ({
    opacity: fold.get() ? progress.get() : 0,
    transform: [{ translateY: STEP * (1 - progress.get()) }],
  }));
  const infoAnimStyles = useAnimatedStyle(() => ({
    opacity: fold.get() ? 0 : 1 - progress.get(),
    transform: [{ translateY: -STEP * progress.get() }],
  }));
  // A style of its own, since a change of it lays out all that is below anew. It changes when the head begins to fold
  // and when it has opened, not with each frame.
  const infoPlace = useAnimatedStyle(() => ({ position: progress.get() > 0 ? 'absolute' : 'relative' }));
  /** As long as the head isn't open, the tabs take its room too: this moves them down by what is still seen of it. */
  const tabsAnimStyles = useAnimatedStyle(() => ({
    transform: [{ translateY: progress.get() > 0 ? height.get() * (1 - progress.get()) : 0 }],
  }));

  return { fold, height, headerAnimStyles, infoAnimStyles: [infoAnimStyles, infoPlace], tabsAnimStyles };
}
