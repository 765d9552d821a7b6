import { useState, type ReactElement } from 'react';
import { View } from 'react-native';

import { Faces } from '@/components/loaded/Faces';
import { NotLoaded } from '@/components/loaded/NotLoaded';
import type { LoadedRows } from '@/hooks/loaded';
import { useAnimTabNavigator } from '@/hooks/useAnimTabNavigator';

import { CoinsListSkeleton } from './CoinsListSkeleton';
import { CoinsListStickyHeader } from './CoinsListStickyHeader';
import { row } from './listStyles';
import { createPressCount, PressCount } from './pressCount';
import { RefreshControlComponent } from './RefreshControlComponent';

interface TableProps<Row> {
  /** What `usePages`, `useFundingRoundPagination`, `useCursorList` or `useLoaded` gives. */
  of: LoadedRows<Row>;
  /** Rows may have any height, and change it. Each is used again for other records, so it keeps no state of its own. */
  renderRow: (row: Row, index: number) => ReactElement;
  /** Tells what a row shows. A reply brings new records of it: the row that somebody has swiped open stays open then. */
  keyOf?: (row: Row) => string | number;
  /** The height of an ordinary row, if it isn't that of a coin's. */
  rowHeight?: number;
  /** Titles among the rows stay at the top while what they stand above scrolls; for tables without `titles`. */
  isTitle?: (row: Row) => boolean;
  /** Scrolls away with the rows. */
  toolbar?: ReactElement;
  /** Stays at the top. */
  titles?: ReactElement;
  /** Stands for a row that is on its way; without it the outline of a coin's row does. */
  placeholder?: ReactElement;
  /** What is said when there are no rows. */
  nothing?: ReactElement;
  /** Keeps the last row clear of what lies over the end of the screen. */
  footer: ReactElement;
  /** What the rows answer, such as their sorting: when it changes, the table is shown from its first row. */
  question?: string;
  /** How far the rows are from the edges of the screen. */
  inset?: number;
}

/**
 * A long table, made for thousands of rows, with its four faces and a pull to refresh. Inside the tabs its scrolling
 * hides the tab bar.
 */
export function Table<Row>({
  of,
  toolbar,
  titles,
  placeholder,
  nothing,
  footer,
  inset = row.inset,
  ...rows
}: TableProps<Row>) {
  const { data = [], isRefreshing, refresh, isLoadingMore, retryMore, listProps } = of;
  const { onScroll } = useAnimTabNavigator();
  const [countPress] = useState(createPressCount);
  // The outline of a coin's row has no margin of its own.
  const room = { paddingHorizontal: placeholder ? inset : row.inset };

  return (
    <PressCount value={countPress}>
      <CoinsListStickyHeader
        {...rows}
        HeaderComponent={toolbar}
        ListHeaderComponent={titles}
        rows={data}
        inset={inset}
        empty={
          <Faces
            of={of}
            skeleton={
              <View style={room}>
                {placeholder ? (
                  PLACES.map((place) => <View key={place}>{placeholder}</View>)
                ) : (
                  <CoinsListSkeleton rows={PLACES.length} />
                )}
              </View>
            }
            nothing={nothing}
            isPart
          >
            {drawNothing}
          </Faces>
        }
        footer={
          <>
            {retryMore ? (
              <NotLoaded onRetry={retryMore} isPart />
            ) : (
              isLoadingMore && <View style={room}>{placeholder ?? <CoinsListSkeleton />}</View>
            )}
            {footer}
          </>
        }
        refreshControl={<RefreshControlComponent refreshing={isRefreshing} onRefresh={refresh} />}
        onScroll={onScroll}
        listProps={listProps}
      />
    </PressCount>
  );
}

const PLACES = Array.from({ length: 14 }, (_, place) => place);

/** The table draws its rows itself. */
const drawNothing = () => null;
