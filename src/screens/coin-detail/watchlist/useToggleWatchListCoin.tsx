import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRSelectedWatchListId, useGetRWatchListData, useRUserToken } from '@/core/store';

import { WatchListPicker } from './WatchListPicker';

/** The coin's star. With several watchlists it asks for one in a sheet, which the screen has to draw. */
export function useToggleWatchListCoin(coinKey: string) {
  const navigation = useNavigation();
  const watchListController = useController(WatchListController);
  const token = useRUserToken();
  const lists = useGetRWatchListData();
  const selectedId = useGetRSelectedWatchListId();
  const picker = useRef<SheetHandle>(null);
  /** The lists that are being changed at the service. */
  const changing = useRef(new Set<number | undefined>());
  /** What is shown of a list until the service has answered, by its id. A first list has none yet. */
  const [wanted, setWanted] = useState(new Map<number | undefined, boolean | undefined>());
  const show = (listId: number | undefined, isWanted?: boolean) =>
    setWanted((now) => new Map(now).set(listId, isWanted));
  const holdsCoin = ({ id, coins }: TWatchList) => wanted.get(id) ?? coins.some(({ key }) => key === coinKey);
  const isExist = wanted.get(undefined) ?? lists.some(holdsCoin);

  const change = async (listId: number | undefined, isWanted: boolean) => {
    // A second tap would take the coin out again.
    if (changing.current.has(listId)) return;
    changing.current.add(listId);
    show(listId, isWanted);
    try {
      await watchListController.toggleCoinToWatchList(
        coinKey,
        listId,
        RouteNames.COIN_DETAIL__MAIN,
        isWanted,
      );
    } catch {
      // The controller has said so.
    }
    changing.current.delete(listId);
    show(listId);
  };

  const toggle = () => {
    analyticsLogEvent(EnumAnalyticsEventType.WATCHLIST_TOGGLE_COIN_FROM_COIN_DETAIL_SCREEN_CLICK, [coinKey]);
    if (!token) {
      navigation.navigate(RouteNames.MODAL_WATCHLIST_INTRO);
    } else if (lists.length > 1) {
      picker.current?.present();
    } else {
      change(selectedId, !isExist);
    }
  };

  const renderBottomSheet = () => <WatchListPicker sheet={picker} holdsCoin={holdsCoin} onSelect={change} />;

  return { isExist, toggle, renderBottomSheet };
}
