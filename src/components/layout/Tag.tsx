import { StyleSheet } from 'react-native';

import { Typography, TypographyTypes, useColors, type TypographyProps } from '@/theme';

/** A small word on a field of its own, which is grey unless its style says otherwise. */
export function Tag({
  type = TypographyTypes.REGULAR12,
  tone = 'main',
  style,
  ...text
}: Partial<TypographyProps>) {
  const { field } = useColors();
  return (
    <Typography {...text} type={type} tone={tone} style={[styles.tag, { backgroundColor: field }, style]} />
  );
}

const styles = StyleSheet.create({
  tag: { paddingVertical: 3, paddingHorizontal: 8, borderRadius: 10, overflow: 'hidden' },
});
