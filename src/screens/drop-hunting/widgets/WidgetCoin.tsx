import { StyleSheet, View } from 'react-native';

import { RoundPicture } from '@/components/pictures/RoundPicture';
import { Typography, TypographyTypes, type TypographyProps } from '@/theme';

interface WidgetCoinProps extends Pick<TypographyProps, 'tone'> {
  logo?: string;
  name?: string;
}

/** Whose card it is. */
export const WidgetCoin = ({ logo, name, tone }: WidgetCoinProps) => (
  <View style={styles.row}>
    <RoundPicture uri={logo} size={20} name={name} />
    <Typography type={TypographyTypes.SEMIBOLD14} tone={tone} numberOfLines={2} style={styles.name}>
      {name}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
});
