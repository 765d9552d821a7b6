import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import { Picture } from '@/components/pictures/Picture';
import { useIsScreenShown } from '@/hooks/useIsScreenShown';
import { useColors } from '@/theme';

const HEIGHT = -11;
const LEG_MS = 500;

/** A face that hops while the screen is shown. In the light scheme it has a shadow. */
export default function HomeMemeIcon() {
  const { isDark } = useColors();
  const isShown = useIsScreenShown();
  const offset = useSharedValue(0);

  useEffect(() => {
    if (!isShown) return undefined;
    offset.set(
      withRepeat(
        withSequence(
          withTiming(HEIGHT, { duration: LEG_MS, easing: Easing.out(Easing.quad) }),
          withTiming(0, { duration: LEG_MS, easing: Easing.in(Easing.quad) }),
        ),
        -1,
      ),
    );
    // The next hop begins on the ground again.
    return () => offset.set(0);
  }, [isShown, offset]);

  const face = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const shadow = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [HEIGHT, -8, -6, 0], [0, 0, 1, 1]),
    transform: [{ scaleX: interpolate(offset.get(), [HEIGHT, -2, 0], [0, 1, 1]) }],
  }));

  return (
    <View style={styles.place} aria-hidden>
      <Animated.View style={face}>
        <Picture name="home_memes_icon" style={styles.face} />
      </Animated.View>
      {!isDark && (
        <Animated.View style={[styles.ground, shadow]}>
          <Picture name="home_memes_icon2" style={styles.shadow} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: 18, height: 20, alignItems: 'center', justifyContent: 'flex-end' },
  face: { width: 18, height: 18 },
  ground: { position: 'absolute', bottom: -2 },
  shadow: { width: 14, height: 3 },
});
