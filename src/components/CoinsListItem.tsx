/*
 * Turns one coin record into the three columns of a `ListComponent`. The first two are the same
 * for every table, while `typePrice` picks what fills the third. Amounts of money all pass through
 * `Currency` with the same display settings, and a press reports the coin's key rather than the
 * record.
 */
import { StyleSheet } from 'react-native';

import { EnumTypePrice } from '@/core/enums';
import { formatMarketDataDate, getPrice, NOT_AVAILABLE } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import { useGetIsRAppCurrencyTypeCrypto } from '@/core/store';
import { StyleGuide, TypographyTypes, useThemeStyles } from '@/theme';

import { ColoredPercent } from './ColoredPercent';
import { Currency } from './Currency';
import { ListComponent } from './ListComponent';

interface CoinsListItemProps {
  data: TCoinListItem;
  typePrice?: EnumTypePrice;
  onPress: (key: string) => void;
}

/** A coin of the coin tables: price and change, then market cap and volume, or the highest or lowest price. */
export function CoinsListItem({ data, typePrice = EnumTypePrice.default, onPress }: CoinsListItemProps) {
  const styles = useThemeStyles(createStyles);
  const isCryptoCurrency = useGetIsRAppCurrencyTypeCrypto();
  const inDisplayCurrency = { isCryptoCurrency, isShowCurrencySymbol: true };

  // The price falls back with `||`, so a price of 0 is shown as not available. The figures of the
  // third column use `??` instead, where 0 counts as a real value.
  return (
    <ListComponent
      first={{ icon: readIcon(data), text1: data.symbol, text2: data.name }}
      second={{
        text1: (
          <Currency
            {...inDisplayCurrency}
            value={getPrice(data) || NOT_AVAILABLE}
            coin={data}
            type={TypographyTypes.SEMIBOLD14}
            style={styles.price}
            numberOfLines={1}
          />
        ),
        text2: (
          <ColoredPercent
            amount={data.percentChange}
            postfix="%"
            TypographyTypes={TypographyTypes.SEMIBOLD12}
          />
        ),
      }}
      third={typePrice === EnumTypePrice.default ? marketFigures() : priceRecord(typePrice)}
      onPress={() => onPress(data.key)}
    />
  );

  // Replaces only null and undefined: a volume of 0 goes on to `Currency` as 0.
  function marketFigures() {
    return {
      text1: (
        <Currency
          {...inDisplayCurrency}
          value={data.marketCap ?? NOT_AVAILABLE}
          options={WITH_LETTERS}
          type={TypographyTypes.SEMIBOLD14}
          style={styles.marketCap}
          numberOfLines={1}
        />
      ),
      text2: (
        <Currency
          {...inDisplayCurrency}
          value={data.volume24h ?? NOT_AVAILABLE}
          options={WITH_LETTERS}
          type={TypographyTypes.SEMIBOLD12}
          style={styles.volume}
        />
      ),
    };
  }

  // Either record may be absent. The price then becomes `NOT_AVAILABLE`, while the date goes on to
  // `formatMarketDataDate` as undefined.
  function priceRecord(type: 'ath' | 'atl') {
    // The service names the two dates differently.
    const price = type === EnumTypePrice.ath ? data.athData?.USD : data.atlData?.USD;
    const date = type === EnumTypePrice.ath ? data.athData?.date : data.atlData?.dateUSD;
    return {
      text1: (
        <Currency
          {...inDisplayCurrency}
          value={price ?? NOT_AVAILABLE}
          options={WITH_LETTERS}
          type={TypographyTypes.SEMIBOLD14}
          style={styles.marketCap}
        />
      ),
      text2: formatMarketDataDate(date),
    };
  }
}

const WITH_LETTERS = { withLetters: true };

/**
 * An icon of its own wins, then an image given as a plain string, then the `x60` entry of an image
 * object. An empty `icon` falls through to the image, and a coin with neither gives undefined.
 */
function readIcon({ icon, image }: TCoinListItem) {
  if (icon) return icon;
  return typeof image === 'string' ? image : image?.x60;
}

/**
 * The palette's dark names end in a small letter and the light ones in a capital, so one can't be
 * made from the other by changing the prefix.
 */
const createStyles = (isDark: boolean) => {
  const { palette } = StyleGuide;
  const primary = isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Content_Primary;
  return StyleSheet.create({
    price: { color: primary },
    marketCap: { color: primary },
    volume: { color: isDark ? palette.Darkmood_Content_secondary : palette.Lightmood_Content_Secondary },
  });
};
