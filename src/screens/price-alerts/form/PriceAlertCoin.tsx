import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { getCurrencySymbol } from '@/core/constants';
import type { EnumCurrency } from '@/core/enums';
import { formatPrice } from '@/core/format';
import type { TCoinDetail, TPriceAlertTicker } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface PriceAlertCoinProps {
  coin: TCoinDetail;
  ticker?: TPriceAlertTicker;
  globalAvgCurrency: EnumCurrency;
  price: number;
  /** The coin of an edited alert stays. */
  disable: boolean;
}

/** The watched coin with its price now; a press chooses another one. */
export function PriceAlertCoin({ coin, ticker, globalAvgCurrency, price, disable }: PriceAlertCoinProps) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.block}>
      <Typography type={TypographyTypes.REGULAR13} tone="quiet">
        {t('coin')}
      </Typography>
      <Touchable
        disabled={disable}
        onPress={() => navigation.navigate(RouteNames.PRICE_ALERT_CREATE__SELECT_COIN)}
        style={styles.card}
      >
        <RoundPicture uri={coin.image?.x60} size={32} name={coin.name} />
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main">
          {coin.symbol}
        </Typography>
        <Typography type={TypographyTypes.REGULAR14} tone="quiet" numberOfLines={1} style={styles.name}>
          {coin.name}
        </Typography>
        <Typography type={TypographyTypes.SEMIBOLD16} tone="main" numberOfLines={1}>
          {`${ticker?.to ?? getCurrencySymbol(globalAvgCurrency)} ${formatPrice(price)}`}
        </Typography>
      </Touchable>
    </View>
  );
}

const createStyles = ({ field }: Colors) =>
  StyleSheet.create({
    block: { gap: 8, paddingBottom: 8 },
    card: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 12,
      backgroundColor: field,
    },
    name: { flex: 1 },
  });
