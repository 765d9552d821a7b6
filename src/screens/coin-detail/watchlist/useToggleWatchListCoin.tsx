import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import { analyticsLogEvent, EnumAnalyticsEventType } from '@/core/analytics';
import type { TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useGetRWatchListData, useGetRWatchListIsFirstLoaded, useRUserToken } from '@/core/store';

import { WatchListPicker } from './WatchListPicker';

/** The coin's star. With several watchlists it asks for one in a sheet, which the screen has to draw. */
export function useToggleWatchListCoin(coinKey: string) {
  const navigation = useNavigation();
  const watchListController = useController(WatchListController);
  const token = useRUserToken();
  const lists = useGetRWatchListData();
  const isLoaded = useGetRWatchListIsFirstLoaded();
  const picker = useRef<SheetHandle>(null);
  /** The lists that are being changed at the service. */
  const changing = useRef(new Set<number | undefined>());
  /** What is shown of a list until the service has answered, by its id. A first list has none yet. */
  const [wanted, setWanted] = useState(new Map<number | undefined, boolean | undefined>());
  const show = (listId: number | undefined, isWanted?: boolean) =>
    setWanted((now) => new Map(now).set(listId, isWanted));
  const holdsCoin = ({ id, coins }: TWatchList) => wanted.get(id) ?? coins.some(({ key }) => key === coinKey);
  const isExist = wanted.get(undefined) ?? lists.some(holdsCoin);

  const showDuring = async <Result,>(
    work: () => Promise<Result>,
    listId: number | undefined,
    isWanted: boolean,
  ) => {
    // A second tap would take the coin out again.
    if (changing.current.has(listId)) return undefined;
    changing.current.add(listId);
    show(listId, isWanted);
    // The controller has told of a failure.
    const result = await work().catch(() => undefined);
    changing.current.delete(listId);
    show(listId);
    return result;
  };
  const change = (listId: number | undefined, isWanted: boolean) =>
    showDuring(
      () =>
        watchListController.toggleCoinToWatchList(coinKey, listId, RouteNames.COIN_DETAIL__MAIN, isWanted),
      listId,
      isWanted,
    );

  const toggle = async () => {
    analyticsLogEvent(EnumAnalyticsEventType.WATCHLIST_TOGGLE_COIN_FROM_COIN_DETAIL_SCREEN_CLICK, [coinKey]);
    if (!token) {
      navigation.navigate(RouteNames.MODAL_WATCHLIST_INTRO);
      return;
    }
    const isWanted = !isExist;
    // Until the lists have come, nobody knows whether there is a choice.
    const known = isLoaded
      ? lists
      : await showDuring(() => watchListController.findWatchLists(), undefined, isWanted);
    if (!known) return;
    if (known.length <= 1) change(known[0]?.id, isWanted);
    else if (navigation.isFocused()) picker.current?.present();
  };

  const renderBottomSheet = () => <WatchListPicker sheet={picker} holdsCoin={holdsCoin} onSelect={change} />;

  return { isExist, toggle, renderBottomSheet };
}
