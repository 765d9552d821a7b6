import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface TileAndTextProps {
  icon: ImageName;
  title: string;
  subtitle: string;
}

/** What a step of the sign-in asks for. */
export function TileAndText({ icon, title, subtitle }: TileAndTextProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <View style={styles.column}>
      <View style={styles.tile}>
        <Icon name={icon} size={28} />
      </View>
      <Typography type={TypographyTypes.SEMIBOLD20} tone="main" textAlign="center" accessibilityRole="header">
        {title}
      </Typography>
      <Typography type={TypographyTypes.REGULAR15} tone="quiet" textAlign="center">
        {subtitle}
      </Typography>
    </View>
  );
}

const createStyles = ({ strongBorder }: Colors) =>
  StyleSheet.create({
    column: { alignItems: 'center', gap: 12, paddingVertical: 24 },
    tile: {
      width: 56,
      height: 56,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: strongBorder,
      alignItems: 'center',
      justifyContent: 'center',
    },
  });
