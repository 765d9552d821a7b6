import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { EndlessList } from '@/components/lists/EndlessList';
import { NothingFound } from '@/components/loaded/NothingFound';
import { NewsPreview } from '@/components/news/NewsPreview';
import { NewsPreviewPlaceholder } from '@/components/news/NewsPreviewPlaceholder';
import type { TArticle, TNewsItem } from '@/core/records';
import type { CursorLoaded } from '@/hooks/CursorList';

interface NewsFeedProps<Item> {
  of: CursorLoaded<Item>;
  onPress: (item: Item) => void;
  header?: ReactElement;
  /** What is said when there is nothing. */
  nothing: string | ReactElement;
}

/** An endless list of cards of news or articles. */
export function NewsFeed<Item extends TNewsItem | TArticle>({
  of,
  onPress,
  header,
  nothing,
}: NewsFeedProps<Item>) {
  return (
    <EndlessList
      of={of}
      keyOf={(item) => ('slug' in item ? item.slug : item.urlId)}
      renderItem={(item) => (
        <View style={styles.card}>
          <NewsPreview data={item} onPress={onPress} />
        </View>
      )}
      placeholder={
        <View style={styles.card}>
          <NewsPreviewPlaceholder />
        </View>
      }
      nothing={typeof nothing === 'string' ? <NothingFound text={nothing} /> : nothing}
      header={header}
    />
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 16, paddingTop: 8 } });
