import { StyleSheet } from 'react-native';

import { Typography, TypographyTypes } from '@/theme';

/** Names a part of a filter form: its orders, its filters. */
export const FilterHeading = ({ text }: { text: string }) => (
  <Typography type={TypographyTypes.REGULAR14} tone="quiet" accessibilityRole="header" style={styles.heading}>
    {text}
  </Typography>
);

const styles = StyleSheet.create({ heading: { marginTop: 8 } });
