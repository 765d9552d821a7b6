import { StyleSheet } from 'react-native';

import { CoinPercentChange } from '@/components/CoinPercentChange';
import { Currency } from '@/components/Currency';
import { ListComponent } from '@/components/ListComponent';
import type { EnumPeriod } from '@/core/enums';
import { getPrice, NOT_AVAILABLE } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import {
  useGetIsRAppCurrencyTypeCrypto,
  useGetRAppCurrencyCrypto,
  useGetRAppCurrencyFiat,
} from '@/core/store';
import { StyleGuide, TypographyTypes, useThemeStyles } from '@/theme';

interface CoinsCategoriesListItemProps {
  data: TCoinListItem;
  period: EnumPeriod;
  onPress: (coinKey: string) => void;
}

/** A coin of a category or tag. The service sends its volume in units of the coin. */
export function CoinsCategoriesListItem({ data, period, onPress }: CoinsCategoriesListItemProps) {
  const styles = useThemeStyles(createStyles);
  const isCryptoCurrency = useGetIsRAppCurrencyTypeCrypto();
  const fiat = useGetRAppCurrencyFiat();
  const crypto = useGetRAppCurrencyCrypto();

  const { key, symbol, name, image, marketCap, volume24h } = data;
  const price = getPrice(data);
  const money = { isCryptoCurrency, isShowCurrencySymbol: true, numberOfLines: 1 };

  return (
    <ListComponent
      first={{ icon: typeof image === 'string' ? image : image?.x60, text1: symbol, text2: name }}
      second={{
        text1: (
          <Currency
            {...money}
            value={price || NOT_AVAILABLE}
            coin={data}
            type={TypographyTypes.SEMIBOLD14}
            style={styles.primary}
          />
        ),
        text2: (
          <CoinPercentChange
            coin={data}
            period={period}
            currency={isCryptoCurrency ? crypto.symbol : fiat.symbol}
            typographyType={TypographyTypes.SEMIBOLD12}
          />
        ),
      }}
      third={{
        text1: (
          <Currency
            {...money}
            value={marketCap || NOT_AVAILABLE}
            options={WITH_LETTERS}
            type={TypographyTypes.SEMIBOLD14}
            style={styles.primary}
          />
        ),
        text2: (
          <Currency
            {...money}
            value={(price && volume24h && price * volume24h) || NOT_AVAILABLE}
            options={WITH_LETTERS}
            type={TypographyTypes.SEMIBOLD12}
            style={styles.secondary}
          />
        ),
      }}
      onPress={() => onPress(key)}
    />
  );
}

const WITH_LETTERS = { withLetters: true };

const createStyles = (isDark: boolean) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    primary: { color: isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary },
    secondary: { color: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Secondary },
  });
};
