import { PixelRatio, StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';

import { twoDigits } from '@/core/format';
import { Typography, TypographyTypes, useTextScale } from '@/theme';

interface DropHuntingListWidgetNextRewardTimerCountItemProps {
  value: number;
  label: string;
}

/** One count of the time that is left. Its digits roll into place; there are at least two. */
export function DropHuntingListWidgetNextRewardTimerCountItem({
  value,
  label,
}: DropHuntingListWidgetNextRewardTimerCountItemProps) {
  const digits = [...twoDigits(value)];
  return (
    <View style={styles.count} aria-hidden>
      <View style={styles.digits}>
        {digits.map((digit, index) => (
          // By its place from the end: 100 loses its first digit on the way to 99.
          <Digit key={digits.length - index} digit={Number(digit)} />
        ))}
      </View>
      <Typography type={TypographyTypes.REGULAR10} tone="quiet" style={styles.label}>
        {label}
      </Typography>
    </View>
  );
}

/** A strip with all digits behind a window as high as one. */
function Digit({ digit }: { digit: number }) {
  const scale = useTextScale();
  const height = PixelRatio.roundToNearestPixel(DIGIT_HEIGHT * scale);

  return (
    <View style={[styles.window, { height }]}>
      <Animated.View style={[ROLL, { transform: [{ translateY: -digit * height }] }]}>
        <Typography
          type={TypographyTypes.SEMIBOLD18}
          tone="main"
          // Android enlarges a line by less than the text scale, and rounds it up to whole pixels.
          allowFontScaling={false}
          style={[styles.strip, { fontSize: 18 * scale, lineHeight: height - 0.01 }]}
        >
          {ALL_DIGITS}
        </Typography>
      </Animated.View>
    </View>
  );
}

const ALL_DIGITS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].join('\n');
const DIGIT_HEIGHT = 22;
/** Like a heavy spring, and without work for the JavaScript thread. */
const ROLL = {
  transitionProperty: 'transform',
  transitionDuration: 450,
  transitionTimingFunction: cubicBezier(0.3, 0.4, 0.2, 1),
} as const;

const styles = StyleSheet.create({
  count: { alignItems: 'center' },
  digits: { flexDirection: 'row' },
  window: { overflow: 'hidden' },
  strip: { fontVariant: ['tabular-nums'] },
  label: { textTransform: 'uppercase' },
});
