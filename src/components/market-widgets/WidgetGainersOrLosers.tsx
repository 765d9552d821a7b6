import { StyleSheet, View } from 'react-native';

import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Faces } from '@/components/loaded/Faces';
import { MissingCard } from '@/components/loaded/MissingCard';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { NOT_AVAILABLE } from '@/core/format';
import type { TGainerLoserCoin } from '@/core/records';
import { isMissing, type Loaded } from '@/hooks/loaded';
import { Typography, TypographyTypes } from '@/theme';

import { shortenPercent } from './marketFigures';
import { WidgetCard, type WidgetCardProps } from './WidgetCard';

/** The coins that rose or fell most. */
export function WidgetGainersOrLosers({ of, ...card }: WidgetCardProps & { of: Loaded<TGainerLoserCoin[]> }) {
  if (isMissing(of)) return <MissingCard label={card.label} style={styles.missing} />;

  return (
    <WidgetCard {...card}>
      <View style={styles.coins}>
        <Faces
          of={of}
          skeleton={<ActivityIndicatorComponent />}
          nothing={
            <Typography type={TypographyTypes.REGULAR14} tone="faint">
              {NOT_AVAILABLE}
            </Typography>
          }
        >
          {(coins) =>
            coins.map(({ key, image, symbol, percent }) => (
              <View key={key} style={styles.coin}>
                <RoundPicture uri={image} size={28} name={symbol} />
                <Typography type={TypographyTypes.SEMIBOLD14} tone="main">
                  {symbol}
                </Typography>
                <CoinPercentChange value={shortenPercent(percent)} />
              </View>
            ))
          }
        </Faces>
      </View>
    </WidgetCard>
  );
}

/** The width of five coins, which the card also has while they are loading. */
const WIDTH = 290;

const styles = StyleSheet.create({
  missing: { width: WIDTH },
  coins: {
    flexGrow: 1,
    minWidth: WIDTH - 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    gap: 16,
  },
  coin: { alignItems: 'center', gap: 6 },
});
