import type { RefObject } from 'react';

import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { BottomSheetModalCustom, type SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { ChoiceRow } from '@/components/sheet/ChoiceRow';
import type { TWatchList } from '@/core/records';
import { useGetRWatchListData } from '@/core/store';
import { useLocaleGlobal } from '@/i18n';

interface WatchListPickerProps {
  sheet: RefObject<SheetHandle | null>;
  holdsCoin: (list: TWatchList) => boolean;
  onSelect: (listId: number, isWanted: boolean) => void;
}

/** The watchlists, each ticked when the coin is in it. */
export function WatchListPicker({ sheet, holdsCoin, onSelect }: WatchListPickerProps) {
  const { t } = useLocaleGlobal({ screen: 'COIN_DETAIL.MAIN' });

  const select: typeof onSelect = (...choice) => {
    onSelect(...choice);
    sheet.current?.dismiss();
  };

  return (
    <BottomSheetModalCustom
      forwardRef={sheet}
      title={t('BOTTOM_SHEET.select_watchlist.title')}
      renderContent={() => <WatchLists holdsCoin={holdsCoin} onSelect={select} />}
    />
  );
}

function WatchLists({ holdsCoin, onSelect }: Omit<WatchListPickerProps, 'sheet'>) {
  const lists = useGetRWatchListData();
  return (
    <>
      {lists.map((list) => {
        const isChosen = holdsCoin(list);
        return (
          <ChoiceRow
            key={list.id}
            text={list.name}
            isOneOfMany
            isChosen={isChosen}
            onPress={() => onSelect(list.id, !isChosen)}
          />
        );
      })}
      <BottomSafeArea />
    </>
  );
}
