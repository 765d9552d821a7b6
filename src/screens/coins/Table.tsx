import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { CoinsListStickyHeader } from '@/components/CoinsListStickyHeader';
import { RefreshControlComponent } from '@/components/RefreshControlComponent';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';

interface TableProps<Row> {
  /** Scrolls away with the rows. */
  toolbar: ReactElement;
  /** Stays at the top. */
  titles: ReactElement;
  rows: readonly Row[];
  renderRow: (row: Row) => ReactElement;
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
      listProps={{
        data: rows,
        renderItem: ({ item }) => <View style={styles.row}>{renderRow(item)}</View>,
        ListEmptyComponent: empty,
        ListFooterComponent: footer,
        refreshControl: <RefreshControlComponent refreshing={isRefreshing} onRefresh={onRefresh} />,
        onEndReached,
      }}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16 } });

/** Keeps the titles off the edge that they stick to. */
export const titlesStyle = { paddingTop: 8 };
