import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { useRowAmounts } from '@/components/coins/useRowAmounts';
import { ListComponent } from '@/components/lists/ListComponent';
import type { EnumPeriod } from '@/core/enums';
import { getPrice } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { TypographyTypes } from '@/theme';

interface CoinsCategoriesListItemProps {
  data: TCoinListItem;
  period: EnumPeriod;
  onPress: (coin: Pressed) => void;
}

/** A coin of a category or tag. The service sends its volume in units of the coin. */
export function CoinsCategoriesListItem({ data, period, onPress }: CoinsCategoriesListItemProps) {
  const { writePrice, writeMarket } = useRowAmounts();
  const volume = (getPrice(data) ?? 0) * (data.volume24h ?? 0);

  return (
    <ListComponent
      first={{ icon: readCoinIcon(data), text1: data.symbol, text2: data.name }}
      second={{
        text1: writePrice(data),
        text2: <CoinPercentChange coin={data} period={period} typographyType={TypographyTypes.SEMIBOLD12} />,
      }}
      third={writeMarket(data.marketCap || undefined, volume || undefined)}
      onPress={() => onPress(data)}
    />
  );
}
