import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Header } from '@/components/layout/Header';
import { Icon } from '@/components/pictures/Icon';
import type { SheetHandle } from '@/components/sheet/BottomSheetModalCustom';
import type { EnumWatchListDisplayMethods } from '@/core/enums';
import type { TWatchList } from '@/core/records';
import { RouteNames } from '@/core/routes';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

import { WatchListDisplayMethodBottomSheet } from './WatchListDisplayMethodBottomSheet';

interface WatchListHeaderProps {
  watchList?: TWatchList;
  method: EnumWatchListDisplayMethods;
  onChooseMethod: (method: EnumWatchListDisplayMethods) => void;
}

/** Names the watchlist, which leads to the choice of another one, and opens the choice of how it is drawn. */
export function WatchListHeader({ watchList, method, onChooseMethod }: WatchListHeaderProps) {
  const navigation = useNavigation();
  const styles = useThemeStyles(createStyles);
  const sheet = useRef<SheetHandle>(null);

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
            ? () => (
                <View style={styles.place}>
                  <Touchable onPress={openLists} touchMargin={8} style={styles.name}>
                    <Typography type={TypographyTypes.SEMIBOLD17} style={styles.text} numberOfLines={1}>
                      {watchList.name}
                    </Typography>
                    <Icon name="arrow" style={styles.arrow} />
                  </Touchable>
                </View>
              )
            : undefined,
        }}
        right={{
          btns: watchList ? [{ source: 'resources', onPress: () => sheet.current?.present() }] : [],
        }}
      />
      <WatchListDisplayMethodBottomSheet
        forwardRef={sheet}
        activeDisplayMethod={method}
        onSetActiveDisplayMethod={(chosen) => {
          sheet.current?.dismiss();
          onChooseMethod(chosen);
        }}
      />
    </>
  );
}

const createStyles = ({ text }: Colors) =>
  StyleSheet.create({
    // The button is as wide as the name, not as the room for it.
    place: { flexDirection: 'row' },
    name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
    text: { flexShrink: 1, color: text },
    arrow: { width: 18, height: 18, tintColor: text, transform: [{ rotate: '-90deg' }] },
  });
