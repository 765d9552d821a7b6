import { StyleSheet, View } from 'react-native';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TCoinListItem } from '@/core/records';
import { Typography, TypographyTypes } from '@/theme';

/** The coin that a sale was of, and what kind of project it is. */
export function SaleCoin({ coin }: { coin: TCoinListItem }) {
  return (
    <View style={styles.row}>
      <RoundPicture uri={readCoinIcon(coin)} size={32} name={coin.name} />
      <View style={styles.texts}>
        <Typography type={TypographyTypes.Subline_16_SB} numberOfLines={1} tone="main">
          {coin.name}
        </Typography>
        {coin.category ? <Category name={coin.category} /> : null}
      </View>
    </View>
  );
}

export const Category = ({ name }: { name: string }) => (
  <Typography type={TypographyTypes.Label_12_R} numberOfLines={1} tone="quiet">
    <Typography type={TypographyTypes.Label_12_R} tone="accent">
      {'# '}
    </Typography>
    {name}
  </Typography>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 4 },
});
