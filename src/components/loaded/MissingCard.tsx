import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Typography, TypographyTypes } from '@/theme';

import { NotLoadedLine } from './NotLoadedLine';

interface MissingCardProps {
  label: string;
  style?: StyleProp<ViewStyle>;
}

/** Takes the place of a small card whose figures `useLoaded` could not load. */
export const MissingCard = ({ label, style }: MissingCardProps) => (
  <Card style={[styles.card, style]}>
    <Typography type={TypographyTypes.REGULAR14} tone="main">
      {label}
    </Typography>
    <NotLoadedLine style={styles.message} />
  </Card>
);

const styles = StyleSheet.create({
  card: { width: 200, minHeight: 142, padding: 12 },
  message: { flexGrow: 1, justifyContent: 'center' },
});
