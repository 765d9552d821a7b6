import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { drawSlices, type Ring } from './drawSlices';

interface DonutProps {
  slices: readonly { percent: number; color: string }[];
  selected: number;
  onSelect: (index: number) => void;
  ring?: Ring;
  /** Of the square around the ring, in the measure of its radii. */
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** Stands in the middle. */
  children?: ReactNode;
}

/** A ring of slices. A legend beside it has to say the same in words. */
export function Donut({ slices, selected, onSelect, ring, size = 241, style, children }: DonutProps) {
  const outlines = drawSlices(
    slices.map(({ percent }) => percent),
    selected,
    ring,
  );

  return (
    <View style={[{ width: size, height: size }, style]}>
      <Svg width="100%" height="100%" viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`} aria-hidden>
        {outlines.map((outline, index) => (
          <Path key={index} d={outline} fill={slices[index]?.color} stroke={slices[index]?.color} />
        ))}
        {/* The ring is thin: unseen, wider slices take the presses. */}
        {outlines.map((outline, index) => (
          <Path
            key={index}
            d={outline}
            fill="transparent"
            stroke="transparent"
            strokeWidth={30}
            onPress={() => onSelect(index)}
          />
        ))}
      </Svg>
      <View style={styles.center}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  center: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: 30,
    alignItems: 'center',
    justifyContent: 'center',
    // The slices below take the presses.
    pointerEvents: 'box-none',
  },
});
