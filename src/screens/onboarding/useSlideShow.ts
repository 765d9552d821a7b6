import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const INTERVAL_MS = 2000;
const MOVE_MS = 500;

/** Goes to the next slide every two seconds while the screen is in front. `slide` counts on over the rounds. */
export function useSlideShow() {
  const isFocused = useIsFocused();
  const [slide, setSlide] = useState(0);
  const progress = useSharedValue(0);

  useEffect(() => {
    if (!isFocused) return undefined;
    const next = slide + 1;
    const timer = setTimeout(() => {
      const move = { duration: MOVE_MS, easing: Easing.inOut(Easing.cubic) };
      progress.set(
        withTiming(next, move, (isAtRest) => {
          if (isAtRest) scheduleOnRN(setSlide, next);
        }),
      );
    }, INTERVAL_MS - MOVE_MS);
    return () => clearTimeout(timer);
  }, [isFocused, slide, progress]);

  return { slide, progress };
}
