import { useWindowDimensions, View } from 'react-native';

import { NothingFound } from '@/components/loaded/NothingFound';
import { Picture } from '@/components/pictures/Picture';
import { useLocale } from '@/i18n';
import { useColors } from '@/theme';

import { Invitation } from './Invitation';

interface WatchListCoinsEmptyProps {
  /** The list has coins, but the search leaves none of them. */
  isSearched: boolean;
  onAdd: () => void;
}

export function WatchListCoinsEmpty({ isSearched, onAdd }: WatchListCoinsEmptyProps) {
  const { t } = useLocale();
  const { isDark } = useColors();
  const { height } = useWindowDimensions();
  if (isSearched) return <NothingFound text={t('not_found_change_filters')} />;

  return (
    <View style={{ minHeight: height * 0.65 }}>
      <Invitation
        picture={
          <Picture
            name={isDark ? 'watchlist_empty_dark' : 'watchlist_empty_light'}
            style={{ width: 200, height: 150 }}
          />
        }
        title={t('your_watchlist_is_empty')}
        text={t('click_button_below_add_coins')}
        button={t('btn.add_coins')}
        onPress={onAdd}
      />
    </View>
  );
}
