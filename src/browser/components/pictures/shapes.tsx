import type { ComponentProps, CSSProperties } from 'react';
import { StyleSheet, type StyleProp } from 'react-native';

/** A browser draws shapes by itself, and takes them as they are written for the package that phones need for it. */
export default function Svg({
  style,
  ...svg
}: Omit<ComponentProps<'svg'>, 'style'> & { style?: StyleProp<CSSProperties> }) {
  return <svg {...svg} style={StyleSheet.flatten(style)} />;
}

export const Path = ({ onPress, ...path }: ComponentProps<'path'> & { onPress?: () => void }) => (
  <path {...path} onClick={onPress} />
);

export const Circle = 'circle';
export const Rect = 'rect';
export const Line = 'line';
export const Defs = 'defs';
export const LinearGradient = 'linearGradient';
export const Stop = 'stop';
