import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import { RouteNames } from '@/core/routes';
import {
  useGetRSelectedWatchListId,
  useGetRWatchListData,
  useIsCoinWatchListExist,
  useRUserToken,
} from '@/core/store';

import { WatchListPicker } from './WatchListPicker';

/** The coin's star. With several watchlists it asks for one in a sheet, which the screen has to draw. */
export function useToggleWatchListCoin(coinKey: string) {
  const navigation = useNavigation();
  const watchListController = useController(WatchListController);
  const token = useRUserToken();
  const lists = useGetRWatchListData();
  const selectedId = useGetRSelectedWatchListId();
  const isInStore = useIsCoinWatchListExist(coinKey);
  const picker = useRef<SheetHandle>(null);
  /** The lists that are being changed at the service. */
  const changing = useRef(new Set<number | undefined>());
  /** What the star shows until the service has answered. */
  const [promised, setPromised] = useState<boolean>();
  const isExist = promised ?? isInStore;

  const change = async (listId: number | undefined, isWanted: boolean) => {
    // A second tap would take the coin out again.
    if (changing.current.has(listId)) return;
    changing.current.add(listId);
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
    setPromised(undefined);
  };

  const toggle = () => {
    analyticsLogEvent(EnumAnalyticsEventType.WATCHLIST_TOGGLE_COIN_FROM_COIN_DETAIL_SCREEN_CLICK, [coinKey]);
    if (!token) {
      navigation.navigate(RouteNames.MODAL_WATCHLIST_INTRO);
    } else if (lists.length > 1) {
      picker.current?.present();
    } else if (promised === undefined) {
      setPromised(!isExist);
      change(selectedId, !isExist);
    }
  };

  const renderBottomSheet = () => <WatchListPicker sheet={picker} coinKey={coinKey} onSelect={change} />;

  return { isExist, toggle, renderBottomSheet };
}
