import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { drawSlices, INNER_RADIUS, type Ring } from './drawSlices';
import { Slices } from './Slices';

interface DonutProps {
  slices: readonly { percent: number; color: string }[];
  selected: number;
  onSelect: (index: number) => void;
  ring?: Ring;
  /** The side of the square around the ring, in the same measure as its radii. */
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

  const room = Math.sqrt((ring?.innerRadius || INNER_RADIUS) ** 2 - REACH ** 2);

  return (
    <View style={[{ width: size, height: size }, style]}>
      <Slices outlines={outlines} colors={slices.map(({ color }) => color)} size={size} onSelect={onSelect} />
      <View style={[styles.center, { paddingHorizontal: size / 2 - room }]}>{children}</View>
    </View>
  );
}

/** How far the texts in the middle reach up and down: the round hole is narrower there. */
const REACH = 40;

const styles = StyleSheet.create({
  center: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    // The slices below take the presses.
    pointerEvents: 'box-none',
  },
});
