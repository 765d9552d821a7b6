import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { useRowAmounts } from '@/components/coins/useRowAmounts';
import { SwipeableItem } from '@/components/controls/SwipeableItem';
import { ListComponent } from '@/components/lists/ListComponent';
import type { TCoinListItem } from '@/core/records';
import type { Pressed } from '@/core/routeParams';
import { useLocale } from '@/i18n';
import { StyleGuide, useColors } from '@/theme';

import { volumeInDollars } from './shownCoins';

interface WatchListCoinTableItemProps {
  data: TCoinListItem;
  /** In percent over the period, or the word for an unknown one. */
  change: number | string;
  onPress: (coin: Pressed) => void;
  onDelete: (coinKey: string) => void;
}

/** A watched coin in the table; a swipe uncovers the way to take it out. */
export function WatchListCoinTableItem({ data, change, onPress, onDelete }: WatchListCoinTableItemProps) {
  const { t } = useLocale();
  const { isDark } = useColors();
  const { writePrice, writeMarket } = useRowAmounts();
  const { palette } = StyleGuide;

  return (
    <SwipeableItem
      rightActionBtnWidth={90}
      rightActions={[
        {
          icon: 'unfollow',
          text: t('LIST_ITEM.swipe_action.delete'),
          onPress: () => onDelete(data.key),
          viewStyle: {
            backgroundColor: isDark ? palette.Darkmood_Other_Elements_Beige : palette.Lightmood_Basic_red,
          },
        },
      ]}
    >
      <ListComponent
        first={{ icon: readCoinIcon(data), text1: data.symbol, text2: data.name }}
        second={{
          text1: writePrice(data),
          text2: typeof change === 'number' ? `${change < 0 ? '' : '+'}${change}%` : change,
          color2: typeof change === 'number' ? (change < 0 ? palette.red2 : palette.green2) : undefined,
        }}
        third={writeMarket(data.marketCap || undefined, volumeInDollars(data))}
        onPress={() => onPress(data)}
      />
    </SwipeableItem>
  );
}
