import { StyleSheet, View } from 'react-native';

import { readCoinIcon } from '@/components/coins/readCoinIcon';
import { SearchItem } from '@/components/controls/SearchItem';
import { Touchable } from '@/components/controls/Touchable';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { Faces } from '@/components/loaded/Faces';
import { Icon } from '@/components/pictures/Icon';
import { GlobalSearchController } from '@/controllers/GlobalSearchController';
import { useController } from '@/controllers/useController';
import { RGlobalSearchItemType } from '@/core/enums';
import type { TCoinListItem, TGlobalSearchHit } from '@/core/records';
import { useGetRGlobalSearchHistory } from '@/core/store';
import { useTrendingCoins } from '@/hooks/useTrendingCoins';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes } from '@/theme';

import { SearchHistoryItem } from './SearchHistoryItem';

const TRENDING_COINS = 7;

/** What is offered before anything is typed: the recent picks and the coins of the day. */
export function SearchStart({ onPress }: { onPress: (hit: TGlobalSearchHit) => void }) {
  const { t } = useLocale();
  const searchController = useController(GlobalSearchController);
  const history = useGetRGlobalSearchHistory();
  const trending = useTrendingCoins();

  return (
    <>
      {history.length > 0 && (
        <View>
          <View style={styles.heading}>
            <Typography type={TypographyTypes.SEMIBOLD14} accessibilityRole="header" tone="main">
              {t('recent_searches')}
            </Typography>
            <Touchable onPress={() => searchController.updateSearchHistory([])} touchMargin={12}>
              <Typography type={TypographyTypes.REGULAR14} tone="accent">
                {t('btn.clear')}
              </Typography>
            </Touchable>
          </View>
          <ScrolledRow contentContainerStyle={styles.cards}>
            {history.map((hit) => (
              <SearchHistoryItem key={hit.key} data={hit} onPress={onPress} />
            ))}
          </ScrolledRow>
        </View>
      )}
      <Faces
        of={trending}
        skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.spinner }} />}
        isPart
      >
        {(coins) => (
          <View>
            <View style={styles.heading}>
              <Typography type={TypographyTypes.SEMIBOLD14} accessibilityRole="header" tone="main">
                {t('trending_coins_and_tokens')}
              </Typography>
              <Icon name="fire" size={16} />
            </View>
            {coins.slice(0, TRENDING_COINS).map((coin) => (
              <SearchItem key={coin.key} data={toHit(coin)} onPress={onPress} />
            ))}
          </View>
        )}
      </Faces>
    </>
  );
}

const toHit = ({ key, name, symbol, rank, image }: TCoinListItem): TGlobalSearchHit => ({
  key,
  name,
  fullName: name,
  symbol,
  rank: rank ?? undefined,
  icon: readCoinIcon({ image }),
  searchType: RGlobalSearchItemType.COIN,
});

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 8,
  },
  cards: { paddingHorizontal: 12 },
  spinner: { marginTop: 20 },
});
