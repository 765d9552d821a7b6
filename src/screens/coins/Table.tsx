import type { ReactElement } from 'react';

import { CoinsListStickyHeader } from '@/components/lists/CoinsListStickyHeader';
import { RefreshControlComponent } from '@/components/lists/RefreshControlComponent';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';

interface TableProps<Row> {
  /** Scrolls away with the rows. */
  toolbar: ReactElement;
  /** Stays at the top. */
  titles: ReactElement;
  rows: readonly Row[];
  renderRow: (row: Row) => ReactElement;
  pictureOf?: (row: Row) => string | undefined;
  /** In place of the rows while there are none. */
  empty: ReactElement | null;
  footer: ReactElement;
  isRefreshing: boolean;
  onRefresh: () => void;
  onEndReached?: () => void;
  /** Says what the rows answer: when it changes, the table is shown from its top. */
  question: string;
}

/** The frame of the coin tables. Inside the tabs its scrolling hides the tab bar. */
export function Table<Row>({
  toolbar,
  titles,
  rows,
  renderRow,
  pictureOf,
  empty,
  footer,
  isRefreshing,
  onRefresh,
  onEndReached,
  question,
}: TableProps<Row>) {
  const { onScroll } = useAnimTabNavigator();

  return (
    <CoinsListStickyHeader<Row>
      HeaderComponent={toolbar}
      ListHeaderComponent={titles}
      onScroll={onScroll}
      question={question}
      pictureOf={pictureOf}
      listProps={{
        data: rows,
        renderItem: ({ item }) => renderRow(item),
        ListEmptyComponent: empty,
        ListFooterComponent: footer,
        refreshControl: <RefreshControlComponent refreshing={isRefreshing} onRefresh={onRefresh} />,
        onEndReached,
      }}
    />
  );
}

/** Keeps the titles off the edge that they stick to. */
export const titlesStyle = { paddingTop: 8 };
