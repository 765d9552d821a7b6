import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ChoiceChip } from '@/components/controls/ChoiceChip';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { NotLoadedLine } from '@/components/loaded/NotLoadedLine';
import { useOpenNews } from '@/components/news/useOpenNews';
import { ContentCenterController } from '@/controllers/ContentCenterController';
import { useController } from '@/controllers/useController';
import { makeFirstSymbolToUpper } from '@/core/format';
import { useRContentCenterResources } from '@/core/store';
import { isMissing } from '@/hooks/loaded';
import { useLoaded } from '@/hooks/useLoaded';
import { useLocale } from '@/i18n';

import { useNewsFeed } from './feeds';
import { NewsFeed } from './NewsFeed';

/** The news of the chosen sources, with the topics of the day to narrow them. */
export function ContentCenterTabNews() {
  const { t } = useLocale();
  const contentController = useController(ContentCenterController);
  const { selected: sourceIds } = useRContentCenterResources();
  const tags = useLoaded(['news/top-tags', sourceIds], () =>
    contentController.getNewsCategories({ sourceIds }),
  );
  const [chosen, setChosen] = useState<{ tag?: string; sourceIds?: number[] }>({});
  // Other sources, or another day, have other topics: one that isn't offered any more doesn't narrow the news.
  const isOffered = tags.data?.some(({ key }) => key === chosen.tag);
  const tag = isOffered && chosen.sourceIds === sourceIds ? chosen.tag : undefined;

  return (
    <NewsFeed
      of={useNewsFeed(tag)}
      onPress={useOpenNews('news')}
      nothing={t('not_found_change_filters')}
      header={
        <ScrolledRow contentContainerStyle={styles.chips} accessibilityRole="radiogroup">
          {tags.data?.map(({ key, name }) => (
            <ChoiceChip
              key={key}
              text={makeFirstSymbolToUpper(name)}
              isChosen={key === tag}
              isAccented
              onPress={() => setChosen({ tag: key === tag ? undefined : key, sourceIds })}
            />
          ))}
          {isMissing(tags) && <NotLoadedLine style={styles.missing} />}
        </ScrolledRow>
      }
    />
  );
}

const styles = StyleSheet.create({
  missing: { alignSelf: 'center' },
  chips: { gap: 8, padding: 16, paddingBottom: 8, minHeight: 56 },
});
