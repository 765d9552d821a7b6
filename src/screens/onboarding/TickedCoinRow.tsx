import { CoinPercentChange } from '@/components/coins/CoinPercentChange';
import { ColoredPercent } from '@/components/coins/ColoredPercent';
import { Currency } from '@/components/coins/Currency';
import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { ListComponent } from '@/components/lists/ListComponent';
import { EnumPeriod } from '@/core/enums';
import { getPrice, NOT_AVAILABLE } from '@/core/format';
import type { TCoinListItem, TCompactCoin } from '@/core/records';
import { TypographyTypes } from '@/theme';

interface TickedCoinRowProps {
  coin: TCoinListItem | TCompactCoin;
  isTicked: boolean;
  /** The list that a search looks through has no price changes: their column stays empty. */
  isFound?: boolean;
  onPress: () => void;
}

/** A coin to choose, with its price and the change of the day. */
export function TickedCoinRow({ coin, isTicked, isFound = false, onPress }: TickedCoinRowProps) {
  const change = 'percentChange' in coin ? coin.percentChange : undefined;

  return (
    <Touchable accessibilityRole="checkbox" aria-checked={isTicked} onPress={onPress}>
      <ListComponent
        first={{ icon: readCoinIcon(coin), text1: coin.symbol, text2: coin.name }}
        second={{
          text1: (
            <Currency
              value={getPrice(coin) ?? NOT_AVAILABLE}
              coin={coin}
              isShowCurrencySymbol
              type={TypographyTypes.SEMIBOLD14}
              tone="main"
              numberOfLines={1}
            />
          ),
          text2:
            typeof change === 'number' ? (
              <ColoredPercent amount={change} postfix="%" TypographyTypes={TypographyTypes.SEMIBOLD12} />
            ) : (
              <CoinPercentChange
                coin={coin}
                period={EnumPeriod['24H']}
                value={isFound ? ' ' : undefined}
                typographyType={TypographyTypes.REGULAR14}
              />
            ),
        }}
        third={{ text1: <CheckBox isSelected={isTicked} /> }}
      />
    </Touchable>
  );
}
