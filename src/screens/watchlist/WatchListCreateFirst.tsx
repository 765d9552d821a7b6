import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';

import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { NothingYet } from '@/components/loaded/NothingYet';
import { RouteNames } from '@/core/routes';
import { useLocale } from '@/i18n';

/** For somebody who has no watchlist yet. */
export function WatchListCreateFirst() {
  const navigation = useNavigation();
  const { t } = useLocale();

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <NothingYet
        title={t('dont_have_watchlist_intro.you_dont_have_watchlist')}
        text={t('dont_have_watchlist_intro.click_button_below_to_create_watchlist')}
        button={t('dont_have_watchlist_intro.btn.create_watchlist')}
        onPress={() =>
          navigation.navigate(RouteNames.WATCHLIST_COINS_STACK, {
            screen: RouteNames.WATCHLIST_COINS__CREATE_WATCHLIST,
          })
        }
      />
      <TabNavigatorHeight />
    </ScrollView>
  );
}
