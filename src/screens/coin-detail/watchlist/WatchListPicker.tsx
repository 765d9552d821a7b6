import type { RefObject } from 'react';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceRow } from '@/components/sheet/ChoiceRow';
import { useGetRWatchListData } from '@/core/store';
import { useLocaleGlobal } from '@/i18n';

interface WatchListPickerProps {
  sheet: RefObject<SheetHandle | null>;
  coinKey: string;
  onSelect: (listId: number, isWanted: boolean) => void;
}

/** The watchlists, each ticked when the coin is in it. */
export function WatchListPicker({ sheet, coinKey, onSelect }: WatchListPickerProps) {
  const { t } = useLocaleGlobal({ screen: 'COIN_DETAIL.MAIN' });

  const select: typeof onSelect = (...choice) => {
    onSelect(...choice);
    sheet.current?.dismiss();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={sheet}
      title={t('BOTTOM_SHEET.select_watchlist.title')}
      renderContent={() => <WatchLists coinKey={coinKey} onSelect={select} />}
    />
  );
}

function WatchLists({ coinKey, onSelect }: Omit<WatchListPickerProps, 'sheet'>) {
  const lists = useGetRWatchListData();
  return (
    <>
      {lists.map(({ id, name, coins }) => {
        const isChosen = coins.some(({ key }) => key === coinKey);
        return (
          <ChoiceRow
            key={id}
            text={name}
            isOneOfMany
            isChosen={isChosen}
            onPress={() => onSelect(id, !isChosen)}
          />
        );
      })}
      <BottomSafeArea />
    </>
  );
}
