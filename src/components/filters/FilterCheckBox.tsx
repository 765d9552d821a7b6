import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { SearchField } from '@/components/controls/SearchField';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { NothingFound } from '@/components/loaded/NothingFound';
import { holdsText } from '@/core/search';
import { useLocale, useWords } from '@/i18n';
import { StyleGuide } from '@/theme';

import type { FilterCheckBoxParams } from './commonFilterScreens';
import { Conditions } from './Conditions';
import { FilterCheckBoxRow } from './FilterCheckBoxRow';
import { FilterScreen } from './FilterScreen';
import { SwitchFilterRow } from './SwitchFilterRow';
import { useCheckedIds } from './useCheckedIds';

/** A list to choose from, with a search and, where the filter knows it, the choice between any and all. */
export function FilterCheckBox({ route: { params } }: { route: { params: FilterCheckBoxParams } }) {
  const { t } = useLocale();
  const { nothingFound } = useWords();
  const [search, setSearch] = useState('');
  const checked = useCheckedIds(params);

  const { data = [], isSelectOnlyOne } = params;
  const found = search ? data.filter(({ name }) => holdsText(search, name)) : data;

  const reset = () => {
    setSearch('');
    checked.reset();
  };

  return (
    <FilterScreen title={params.title} onReset={reset}>
      <View style={styles.controls}>
        {params.isSearch && <SearchField value={search} onChangeText={setSearch} />}
        {params.condition && params.onSelectCondition && (
          <Conditions
            condition={checked.condition}
            disabled={!checked.isCombinable}
            onSelect={checked.selectCondition}
          />
        )}
        {params.onChangeEarlyStageOnly && (
          <SwitchFilterRow
            label={t('early_stage_only')}
            isOn={checked.isEarlyStageOnly}
            onChange={checked.changeEarlyStageOnly}
          />
        )}
      </View>
      <FlatList
        {...listKeyboard}
        data={found}
        renderItem={({ item }) => (
          <FilterCheckBoxRow
            item={item}
            isSelected={item.id !== undefined && checked.ids.includes(item.id)}
            isOneOfMany={isSelectOnlyOne}
            onPress={() => checked.toggle(item.id)}
          />
        )}
        keyExtractor={({ id }, index) => String(id ?? index)}
        initialNumToRender={50}
        ListEmptyComponent={
          search ? <EmptyResultComponent text={search} /> : <NothingFound text={nothingFound} />
        }
        ListFooterComponent={<BottomSafeArea />}
        contentContainerStyle={styles.list}
        style={StyleGuide.commonStyles.fl1}
      />
    </FilterScreen>
  );
}

const styles = StyleSheet.create({
  controls: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 8, gap: 12 },
  list: { paddingHorizontal: 16 },
});
