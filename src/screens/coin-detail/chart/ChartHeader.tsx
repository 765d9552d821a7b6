import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import type { EnumPeriod } from '@/core/enums';
import { calcFractionalLength } from '@/core/format';
import type { TCoinDetail } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { ChartSelectPeriodRow } from './ChartSelectPeriodRow';
import { CoinDetailHeaderPercent } from './CoinDetailHeaderPercent';

interface ChartHeaderProps {
  coin: TCoinDetail;
  period: EnumPeriod;
  onPressPeriod: (period: EnumPeriod) => void;
}

/** The coin's name and price above its chart, and the periods that the chart can show. */
export function ChartHeader({ coin, period, onPressPeriod }: ChartHeaderProps) {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const price = coin.price?.USD;

  return (
    <View>
      <Typography type={TypographyTypes.REGULAR15} style={styles.name}>
        {coin.name}
      </Typography>
      <View style={styles.row}>
        <Currency
          value={price ?? 0}
          isShowCurrencySymbol
          options={{ fractionalLength: price ? calcFractionalLength(price) : undefined }}
          type={TypographyTypes.SEMIBOLD32}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.price}
        />
        <CoinDetailHeaderPercent />
      </View>
      <ChartSelectPeriodRow period={period} onPress={onPressPeriod} t={t} />
    </View>
  );
}

const createStyles = ({ text, quietText }: Colors) =>
  StyleSheet.create({
    name: {
      marginBottom: 6,
      color: quietText,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12 },
    price: {
      flex: 1,
      color: text,
    },
  });
