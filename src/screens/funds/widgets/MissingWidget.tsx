import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/components/layout/Card';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import { Typography, TypographyTypes } from '@/theme';

interface MissingWidgetProps {
  label: string;
  onRetry: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** The card of a widget whose figures could not be loaded. */
export const MissingWidget = ({ label, onRetry, style }: MissingWidgetProps) => (
  <Card style={[styles.card, style]}>
    <Typography type={TypographyTypes.REGULAR14} tone="main">
      {label}
    </Typography>
    <NotLoaded onRetry={onRetry} isPart />
  </Card>
);

const styles = StyleSheet.create({ card: { width: 200, marginHorizontal: 6, padding: 12 } });
