import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import { useColors } from '@/theme';

import { getCarouselGradientColor } from './carouselColors';

/** The outlines of the two waves, in a box of this size. */
const WAVES_BOX = '0 0 345 101';
const HIGH_WAVE = 'M0 34 C45 8 86 4 132 24 S 232 62 280 34 S 330 6 345 10 V101 H0 Z';
const LOW_WAVE = 'M0 58 C52 78 92 70 142 50 S 238 20 288 46 S 334 68 345 64 V101 H0 Z';

/** Two waves that run out towards the foot of a card. */
export function CardWaves({ index }: { index: number }) {
  const { isDark } = useColors();
  const { first, second } = getCarouselGradientColor(index, isDark);
  // Gradients share the names of the whole page.
  const id = `card-waves-${index}`;

  return (
    <View style={styles.waves} aria-hidden>
      <Svg width="101%" height="100%" viewBox={WAVES_BOX} preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={`${id}-1`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={first.from} />
            <Stop offset="1" stopColor={first.to} />
          </LinearGradient>
          <LinearGradient id={`${id}-2`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={second.from} />
            <Stop offset="1" stopColor={second.to} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Path d={HIGH_WAVE} fill={`url(#${id}-1)`} opacity={first.opacity || 1} />
        <Path d={LOW_WAVE} fill={`url(#${id}-2)`} opacity={second.opacity || 1} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  waves: { position: 'absolute', top: 10, right: 0, bottom: 0, left: 0 },
});
