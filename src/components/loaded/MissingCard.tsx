import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/components/layout/Card';
import { Typography, TypographyTypes } from '@/theme';

import { NotLoaded } from './NotLoaded';

interface MissingCardProps {
  label: string;
  onRetry: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Takes the place of a small card whose figures could not be loaded. */
export const MissingCard = ({ label, onRetry, style }: MissingCardProps) => (
  <Card style={[styles.card, style]}>
    <Typography type={TypographyTypes.REGULAR14} tone="main">
      {label}
    </Typography>
    <NotLoaded onRetry={onRetry} isPart style={styles.message} />
  </Card>
);

const styles = StyleSheet.create({
  card: { width: 200, minHeight: 142, padding: 12 },
  message: { flexGrow: 1, justifyContent: 'center', gap: 8, padding: 0 },
});
