import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

import { SolidView } from './SolidView';

interface FactProps {
  /** Texts, or elements with the look of one. */
  label: ReactNode;
  children?: ReactNode;
  /** Where the value stands: behind its label, below it, or at the other end of the line if there is room. */
  place?: 'behind' | 'below' | 'end';
  style?: StyleProp<ViewStyle>;
}

/** A small fact of a card: a label with its value. */
export function Fact({ label, children, place = 'behind', style }: FactProps) {
  const labelType = place === 'below' ? TypographyTypes.REGULAR12 : TypographyTypes.REGULAR14;
  const value =
    typeof children === 'string' ? (
      <Typography
        type={TypographyTypes.SEMIBOLD14}
        tone={children === NOT_AVAILABLE ? 'quiet' : 'main'}
        style={place === 'end' && styles.endText}
      >
        {children}
      </Typography>
    ) : (
      children
    );

  // In one text: two texts side by side may wrap because of a rounding error, although there is room.
  if (place === 'behind') {
    return (
      <Typography type={labelType} tone="quiet" style={[styles.shrinking, style]}>
        {label} {value}
      </Typography>
    );
  }

  const name =
    typeof label === 'string' ? (
      <Typography type={labelType} tone="quiet" style={place === 'end' && styles.shrinking}>
        {label}
      </Typography>
    ) : (
      label
    );

  return place === 'below' ? (
    <SolidView style={[styles.below, style]}>
      {name}
      {value}
    </SolidView>
  ) : (
    <View style={[styles.line, style]}>
      <View style={styles.side}>{name}</View>
      {value ? <View style={[styles.side, styles.end]}>{value}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  below: { justifyContent: 'space-between', gap: 4 },
  // A value for which there is no room stands below its label, as a whole.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  // Both sides grow into the free room: if a side is only as wide as its parts, a rounding error may wrap them.
  side: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  end: { flexWrap: 'wrap', justifyContent: 'flex-end', rowGap: 4 },
  endText: { flexShrink: 1, textAlign: 'right' },
});
