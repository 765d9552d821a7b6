import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

interface FactProps {
  label: string;
  /** Where the value stands: behind its label, below it, or at the other end of the line. */
  place?: 'behind' | 'below' | 'end';
  style?: StyleProp<ViewStyle>;
  /** A text, or elements with the look of one. */
  children?: ReactNode;
}

/** A small fact of a card: a label with its value. */
export function Fact({ label, place = 'behind', style, children }: FactProps) {
  const value =
    typeof children === 'string' ? (
      <Typography
        type={TypographyTypes.SEMIBOLD14}
        tone={children === NOT_AVAILABLE ? 'quiet' : 'main'}
        style={place === 'end' && styles.endText}
      >
        {/* An amount stays beside its currency, and a day beside its month. */}
        {children.replace(/(^\D+|\d) (?=\w)/g, '$1\u00a0')}
      </Typography>
    ) : (
      children
    );

  const type = place === 'below' ? TypographyTypes.REGULAR12 : TypographyTypes.REGULAR14;

  // One text: two of them side by side may wrap for a hundredth of a point, although there is room.
  if (place === 'behind') {
    return (
      <Typography type={type} tone="quiet" style={[styles.behind, style]}>
        {`${label} `}
        {value}
      </Typography>
    );
  }

  return (
    <View style={[styles[place], style]}>
      <Typography type={type} tone="quiet">
        {label}
      </Typography>
      {place === 'end' ? <View style={styles.endValue}>{value}</View> : value}
    </View>
  );
}

const styles = StyleSheet.create({
  behind: { flexShrink: 1 },
  below: { justifyContent: 'space-between', gap: 4 },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  endValue: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
  },
  endText: { flexShrink: 1, textAlign: 'right' },
});
