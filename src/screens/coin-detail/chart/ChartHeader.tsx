import { StyleSheet, View } from 'react-native';

import { Currency } from '@/components/coins/Currency';
import type { EnumPeriod } from '@/core/enums';
import { calcFractionalLength } from '@/core/format';
import type { TCoinDetail } from '@/core/records';
import { useLocale } from '@/i18n';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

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

const createStyles = ({ isDark }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    name: {
      marginBottom: 6,
      color: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Secondary,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 12 },
    price: {
      flex: 1,
      color: isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary,
    },
  });
};
