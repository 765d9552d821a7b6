import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { SearchField } from '@/components/controls/SearchField';
import { Touchable } from '@/components/controls/Touchable';
import { FilterScreen } from '@/components/filters/FilterScreen';
import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { BottomSafeArea } from '@/components/layout/BottomSafeArea';
import { EmptyResultComponent } from '@/components/layout/EmptyResultComponent';
import { FlashList } from '@/components/lists/FlashList';
import { listKeyboard } from '@/components/lists/listKeyboard';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { Faces } from '@/components/loaded/Faces';
import { ContentCenterController } from '@/controllers/ContentCenterController';
import { useController } from '@/controllers/useController';
import type { TNewsSource } from '@/core/records';
import { holdsText } from '@/core/search';
import { useRContentCenterResources } from '@/core/store';
import { useLoaded } from '@/hooks/useLoaded';
import { useOnLeave } from '@/hooks/useOnLeave';
import { useLocale } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles, type Colors } from '@/theme';

/** Chooses whose news the whole app shows. The choice holds from the moment the screen is left. */
export function ContentCenterSources() {
  const styles = useThemeStyles(createStyles);
  const { t } = useLocale();
  const contentController = useController(ContentCenterController);
  const { data: sources, selected } = useRContentCenterResources();
  const loaded = useLoaded(sources.length ? undefined : 'news-sources', () =>
    contentController.getNewsResources(),
  );
  const [query, setQuery] = useState('');
  /** What was ticked here, on top of the choice that held at that moment. */
  const [changed, setChanged] = useState<{ base?: number[]; ticked: number[] }>();
  const ticked = changed && changed.base === selected ? changed.ticked : (selected ?? []);
  const setTicked = (ids: number[]) => setChanged({ base: selected, ticked: ids });

  useOnLeave(() => {
    if (changed) contentController.setNewsResourcesSelected(ticked);
  });

  const toggle = (id: number) =>
    setTicked(ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id]);

  return (
    <FilterScreen title={t('header.title')} resetTitle={t('header.btn.reset')} onReset={() => setTicked([])}>
      <SearchField value={query} onChangeText={setQuery} containerStyle={styles.search} />
      <Faces
        of={{ ...loaded, data: sources }}
        skeleton={<ActivityIndicatorComponent wrapper={{ style: styles.spinner }} />}
        nothing={<EmptyResultComponent text="" />}
      >
        {(all) => (
          <FlashList
            data={findSources(all, query)}
            extraData={ticked}
            keyExtractor={({ id }) => `${id}`}
            {...listKeyboard}
            refreshControl={
              <RefreshControlComponent
                refreshing={false}
                onRefresh={() => void contentController.getNewsResources().catch(() => {})}
              />
            }
            renderItem={({ item: { id, name } }) => (
              <Touchable
                onPress={() => toggle(id)}
                accessibilityRole="checkbox"
                aria-checked={ticked.includes(id)}
                aria-label={name}
                style={styles.row}
              >
                <Typography type={TypographyTypes.SEMIBOLD14} style={styles.name}>
                  {name}
                </Typography>
                <CheckBox isSelected={ticked.includes(id)} />
              </Touchable>
            )}
            ListEmptyComponent={
              <View style={styles.spinner}>
                <EmptyResultComponent text={query} />
              </View>
            }
            ListFooterComponent={<BottomSafeArea />}
          />
        )}
      </Faces>
    </FilterScreen>
  );
}

function findSources(sources: readonly TNewsSource[], query: string) {
  return sources.filter(({ name }) => holdsText(query, name)).sort((a, b) => a.name.localeCompare(b.name));
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    search: { marginHorizontal: 16, marginVertical: 8 },
    spinner: { flex: 1 },
    row: {
      minHeight: 52,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginHorizontal: 16,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: border,
    },
    name: { flex: 1, color: text },
  });
