import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import type { HeaderButtonProps } from '@/components/controls/HeaderButton';
import { HeaderChoice } from '@/components/controls/HeaderChoice';
import { Header } from '@/components/layout/Header';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import type { EnumWatchListDisplayMethods } from '@/core/enums';
import type { TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

import { useAddCoins } from './useAddCoins';
import { WatchListDisplayMethodBottomSheet } from './WatchListDisplayMethodBottomSheet';

interface WatchListHeaderProps {
  watchList?: TWatchList;
  method: EnumWatchListDisplayMethods;
  onChooseMethod: (method: EnumWatchListDisplayMethods) => void;
}

/** Names the watchlist, which leads to the choice of another one, and opens the choice of how it is drawn. */
export function WatchListHeader({ watchList, method, onChooseMethod }: WatchListHeaderProps) {
  const navigation = useNavigation();
  const { t } = useLocale();
  const addCoins = useAddCoins();
  const sheet = useRef<SheetHandle>(null);

  const viewButton: HeaderButtonProps = { source: 'resources', onPress: () => sheet.current?.present() };
  const addButton: HeaderButtonProps = {
    source: 'plus',
    label: t('btn.add_coins'),
    isMain: true,
    onPress: () => watchList && addCoins(watchList),
  };
  const openLists = () =>
    navigation.navigate(RouteNames.WATCHLIST_COINS_STACK, {
      screen: RouteNames.WATCHLIST_COINS__SELECT_WATCHLIST,
    });

  return (
    <>
      <Header
        left={{
          hamburger: true,
          render: watchList
            ? () => <HeaderChoice name={watchList.name} arrow="down" onPress={openLists} />
            : undefined,
        }}
        right={{
          btns: watchList && (watchList.coins.length ? [addButton, viewButton] : [viewButton]),
        }}
      />
      <WatchListDisplayMethodBottomSheet
        forwardRef={sheet}
        activeDisplayMethod={method}
        onSetActiveDisplayMethod={onChooseMethod}
      />
    </>
  );
}
