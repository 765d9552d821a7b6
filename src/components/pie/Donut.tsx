import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { drawSlices, type Ring } from './drawSlices';
import { Slices } from './Slices';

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
      <Slices outlines={outlines} colors={slices.map(({ color }) => color)} size={size} onSelect={onSelect} />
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
