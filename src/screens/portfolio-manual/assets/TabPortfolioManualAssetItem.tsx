import { StyleSheet } from 'react-native';

import { findPercentChange } from '@/components/coins/findPercentChange';
import { useWriteAmount } from '@/components/coins/useWriteAmount';
import type { SwipeAction } from '@/components/controls/SwipeableItem';
import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { ListComponent } from '@/components/lists/ListComponent';
import type { EnumPeriod } from '@/core/enums';
import { formatPercent, formatPrice, getPrice, renderHiddenPrice } from '@/core/format';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { type Colors, useThemeStyles } from '@/theme';

import { DOLLAR } from '../currencies';
import type { Asset } from './listAssets';

interface TabPortfolioManualAssetItemProps extends Asset {
  isHiddenPrice: boolean;
  /** Of the change of the coin's price. */
  period: EnumPeriod;
  tableExtraField: 'holding' | 'profit';
  onPress: (coinKey: string) => void;
  onPressCoin: (coin: Pressed) => void;
  onRightActionAdd: (coinKey: string) => void;
  onRightActionDelete: (coinKey: string) => void;
}

export function TabPortfolioManualAssetItem({
  coin,
  holding,
  isHiddenPrice,
  period,
  tableExtraField,
  onPress,
  onPressCoin,
  onRightActionAdd,
  onRightActionDelete,
}: TabPortfolioManualAssetItemProps) {
  const { t } = useLocale();
  const styles = useThemeStyles(createStyles);
  const writeAmount = useWriteAmount();
  const { key, name, symbol, image } = coin;
  const { quantity, profit } = holding;
  const isDollar = key === DOLLAR;
  const price = getPrice(coin) ?? 0;
  const change = isDollar ? 0 : findPercentChange({ coin, period });

  const actions: SwipeAction[] = [
    {
      icon: 'bin',
      text: t('LIST_ITEM.swipe_action.delete'),
      onPress: () => onRightActionDelete(key),
      viewStyle: styles.delete,
    },
  ];
  if (!isDollar) {
    actions.unshift({
      icon: 'plus',
      text: t('LIST_ITEM.swipe_action.add'),
      onPress: () => onRightActionAdd(key),
      viewStyle: styles.add,
    });
  }

  const third =
    tableExtraField === 'holding'
      ? {
          text1: writeAmount(quantity * (isDollar ? 1 : price), { isHidden: isHiddenPrice }),
          text2: renderHiddenPrice(formatPrice(quantity), isHiddenPrice),
        }
      : {
          text1: writeAmount(profit?.usd, { isHidden: isHiddenPrice, withLetters: true }),
          text2: profit && `${formatPercent(profit.percent)}%`,
        };

  return (
    <SwipeableItem rightActions={actions} rightActionBtnWidth={80}>
      <ListComponent
        containerStyle={styles.row}
        first={{
          icon: image?.x60,
          text1: symbol,
          text2: name,
          onPress: isDollar ? undefined : () => onPressCoin(coin),
        }}
        second={{
          text1: writeAmount(price),
          text2: typeof change === 'number' ? `${change}%` : change,
          color2:
            typeof change === 'number' ? (change < 0 ? styles.fall.color : styles.rise.color) : undefined,
        }}
        third={third}
        onPress={() => onPress(key)}
      />
    </SwipeableItem>
  );
}

const createStyles = ({ background, accent, positive, negative }: Colors) =>
  StyleSheet.create({
    row: { backgroundColor: background },
    rise: { color: positive },
    fall: { color: negative },
    add: { backgroundColor: accent },
    delete: { backgroundColor: negative },
  });
