import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/components/controls/Button';
import { SearchField } from '@/components/controls/SearchField';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { Header } from '@/components/layout/Header';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import { FlashList } from '@/components/lists/FlashList';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { Faces } from '@/components/loaded/Faces';
import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import { WatchListController } from '@/controllers/WatchListController';
import type { RouteParams } from '@/core/routeParams';
import { RouteNames } from '@/core/routes';
import { useGlobalSearch } from '@/hooks/useGlobalSearch';
import { useSaveAndLeave } from '@/hooks/useSaveAndLeave';
import { useLocale } from '@/i18n';
import { StyleGuide, useThemeStyles, type Colors } from '@/theme';

import { findCandidates, toggleKey, whatChanged } from './candidates';
import { WatchListAddCoinItem } from './WatchListAddCoinItem';

/** Ticks the coins of a watchlist, and saves all changes at once. */
export function WatchListAddCoins() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const searchController = useController(GlobalSearchController);
  const watchListController = useController(WatchListController);
  const { watchList } = useRoute<RouteProp<RouteParams, 'WATCHLIST_COINS__ADD_COINS'>>().params;
  const search = useGlobalSearch();
  const { input } = search;
  const candidates = findCandidates(input.value, search.defaultCoins, search.result);
  const [ticked, setTicked] = useState(() => watchList.coins.map(({ key }) => key));
  // What the list may hold: a choice that was sent is saved, too, when only its reply was lost.
  const [possible, setPossible] = useState([ticked]);
  const { isSaving, saveAndLeave } = useSaveAndLeave();

  useEffect(() => {
    searchController.init();
  }, [searchController]);

  const save = () => {
    const changes = whatChanged(possible, ticked);
    setPossible([...possible, ticked]);
    saveAndLeave(async () => {
      if (changes.add.length || changes.remove.length)
        await watchListController.setCoinsToWatchList(
          changes,
          watchList.id,
          RouteNames.WATCHLIST_COINS__ADD_COINS,
        );
    });
  };

  return (
    <ScreenContainer>
      <SafeAreaView edges={['top']} style={StyleGuide.commonStyles.fl1}>
        <Header left={{ goBack: true, title: watchList.name }} />
        <SearchField
          autoFocus
          value={input.value}
          onChangeText={input.onChange}
          reset={{ visible: Boolean(input.value), onPress: input.onReset }}
          containerStyle={styles.search}
        />
        <FlashList
          {...listKeyboard}
          data={candidates}
          extraData={ticked}
          keyExtractor={({ key }) => key}
          renderItem={({ item }) => (
            <WatchListAddCoinItem
              coin={item}
              isSelected={ticked.includes(item.key)}
              onPress={({ key }) => setTicked(toggleKey(ticked, key))}
            />
          )}
          ListEmptyComponent={
            <Faces
              of={{ ...search, data: candidates }}
              skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.spinner }} />}
              nothing={<EmptyResultComponent text={input.value} />}
              isPart
            >
              {() => null}
            </Faces>
          }
        />
        <View style={styles.footer}>
          <Button type="blue" text={t('btn.submit')} loading={isSaving} onPress={save} />
          <BottomSafeArea />
        </View>
      </SafeAreaView>
    </ScreenContainer>
  );
}

const createStyles = ({ background }: Colors) =>
  StyleSheet.create({
    search: { marginHorizontal: 16, marginVertical: 8 },
    spinner: { marginTop: 40 },
    footer: { paddingHorizontal: 16, paddingTop: 8, backgroundColor: background },
  });
