import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInRight, FadeOutRight } from 'react-native-reanimated';

import { CoinsFilterButtons } from '@/components/coins/CoinsFilterButtons';
import type { PeriodChoice } from '@/components/coins/PeriodButton';
import type { SortChoice } from '@/components/coins/SortButton';
import { HeaderButton } from '@/components/controls/HeaderButton';
import { EnumInputSize } from '@/components/controls/Input';
import { SearchField } from '@/components/controls/SearchField';
import { Touchable } from '@/components/controls/Touchable';
import type { SortRecord } from '@/components/lists/sortRecord';
import { EnumPeriod, type TListSort } from '@/core/enums';
import { useFocusedField } from '@/hooks/useFocusedField';
import { useLocale } from '@/i18n';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

const PERIODS = [
  EnumPeriod['24H'],
  EnumPeriod['7D'],
  EnumPeriod['30D'],
  EnumPeriod['3M'],
  EnumPeriod['6M'],
  EnumPeriod['1Y'],
];
const SLIDE_MS = 200;

interface WatchListToolbarProps {
  period: PeriodChoice;
  sort?: { selected: SortRecord<TListSort>; set: SortChoice['set'] };
  query: string;
  onSearch: (query: string) => void;
}

/** Currency, period and sort, or the search in their place. A closed search goes on filtering. */
export function WatchListToolbar({ period, sort, query, onSearch }: WatchListToolbarProps) {
  const [isSearching, setIsSearching] = useState(false);

  return (
    <Animated.View
      key={isSearching ? 'search' : 'toolbar'}
      entering={FadeInRight.duration(SLIDE_MS)}
      exiting={FadeOutRight.duration(SLIDE_MS)}
    >
      {isSearching ? (
        <WatchListSearch query={query} onSearch={onSearch} onClose={() => setIsSearching(false)} />
      ) : (
        <CoinsFilterButtons
          currency
          period={{ ...period, data: PERIODS }}
          sort={sort && isOffered(sort) ? sort : undefined}
          rightRender={() => <HeaderButton source="loupe" onPress={() => setIsSearching(true)} />}
        />
      )}
    </Animated.View>
  );
}

interface WatchListSearchProps extends Pick<WatchListToolbarProps, 'query' | 'onSearch'> {
  onClose: () => void;
}

function WatchListSearch({ query, onSearch, onClose }: WatchListSearchProps) {
  const { t } = useLocale();
  return (
    <View style={styles.search}>
      <SearchField
        ref={useFocusedField()}
        size={EnumInputSize.small}
        value={query}
        onChangeText={onSearch}
        containerStyle={StyleGuide.commonStyles.fl1}
      />
      <Touchable onPress={onClose} touchMargin={12}>
        <Typography type={TypographyTypes.REGULAR16} tone="accent">
          {t('search.btn.close')}
        </Typography>
      </Touchable>
    </View>
  );
}

/** The two dates by which other tables sort are unknown here. */
const isOffered = (sort: { selected: SortRecord<TListSort>; set: SortChoice['set'] }): sort is SortChoice =>
  sort.selected.value !== 'athDate' && sort.selected.value !== 'atlDate';

const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
});
