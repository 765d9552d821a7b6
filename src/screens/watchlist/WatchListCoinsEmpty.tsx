import { useWindowDimensions, View } from 'react-native';

import { TabNavigatorHeight } from '@/components/layout/TabNavigatorHeight';
import { NothingFound } from '@/components/loaded/NothingFound';
import { NothingYet } from '@/components/loaded/NothingYet';
import { useLocale } from '@/i18n';

interface WatchListCoinsEmptyProps {
  /** The list has coins, but the search leaves none of them. */
  isSearched: boolean;
  onAdd: () => void;
}

export function WatchListCoinsEmpty({ isSearched, onAdd }: WatchListCoinsEmptyProps) {
  const { t } = useLocale();
  const { height } = useWindowDimensions();
  if (isSearched) return <NothingFound text={t('not_found_change_filters')} />;

  return (
    <View style={{ minHeight: height * 0.65 }}>
      <NothingYet
        picture="watchlist_empty"
        title={t('your_watchlist_is_empty')}
        text={t('click_button_below_add_coins')}
        button={t('btn.add_coins')}
        onPress={onAdd}
      />
      <TabNavigatorHeight />
    </View>
  );
}
