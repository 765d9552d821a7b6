import { StyleSheet, View } from 'react-native';

import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import type { TGainerLoserCoin } from '@/core/records';
import { Typography, TypographyTypes } from '@/theme';

import { shortenPercent } from './marketFigures';
import { WidgetCard, type WidgetCardProps } from './WidgetCard';

/** The coins that rose or fell most. */
export const WidgetGainersOrLosers = ({ data, ...card }: WidgetCardProps & { data: TGainerLoserCoin[] }) => (
  <WidgetCard {...card}>
    <View style={styles.coins}>
      {data.map(({ key, image, symbol, percent }) => (
        <View key={key} style={styles.coin}>
          <RoundPicture uri={image} size={28} name={symbol} />
          <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
            {symbol}
          </Typography>
          <CoinPercentChange currency="USD" value={shortenPercent(percent)} />
        </View>
      ))}
    </View>
  </WidgetCard>
);

const styles = StyleSheet.create({
  coins: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around', gap: 16 },
  coin: { alignItems: 'center', gap: 6 },
});
