import { ListComponent } from '@/components/lists/ListComponent';
import { EnumTypePrice } from '@/core/enums';
import { formatMarketDataDate } from '@/core/format';
import type { TCoinListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useGetRAppCurrencySymbol } from '@/core/store';
import { useColors } from '@/theme';

import { describePercent } from './describePercent';
import { readCoinIcon } from './readCoinIcon';
import { useRowAmounts } from './useRowAmounts';

interface CoinsListItemProps {
  data: TCoinListItem;
  typePrice?: EnumTypePrice;
  onPress: (coin: Pressed) => void;
}

/** A coin of the coin tables: price and change, then market cap and volume, or the highest or lowest price. */
export function CoinsListItem({ data, typePrice = EnumTypePrice.default, onPress }: CoinsListItemProps) {
  const { abridge, writePrice, writeMarket } = useRowAmounts();
  const isCurrency = data.symbol === useGetRAppCurrencySymbol();
  const change = describePercent(isCurrency ? 0 : data.percentChange, '%', useColors());

  const thirdColumn = () => {
    // The service names the two dates differently.
    if (typePrice === EnumTypePrice.ath)
      return { text1: abridge(data.athData?.USD), text2: formatMarketDataDate(data.athData?.date) };
    if (typePrice === EnumTypePrice.atl)
      return {
        text1: abridge(data.atlData?.USD),
        text2: formatMarketDataDate(data.atlData?.dateUSD),
      };
    return writeMarket(data.marketCap, data.volume24h);
  };

  return (
    <ListComponent
      first={{ icon: readCoinIcon(data), text1: data.symbol, text2: data.name }}
      second={{ text1: writePrice(data), text2: change.text, color2: change.color }}
      third={thirdColumn()}
      onPress={() => onPress(data)}
    />
  );
}
