import { AnimatedFlashList } from './AnimatedFlashList';
import type { CoinsListStickyHeaderProps } from './CoinsListStickyHeader';

/** The browser holds the lower header in place by itself, however busy the page is. */
export function CoinsListStickyHeader<Item>({
  HeaderComponent,
  ListHeaderComponent,
  listProps,
  ref,
}: CoinsListStickyHeaderProps<Item>) {
  return (
    <AnimatedFlashList
      ref={ref}
      ListHeaderComponentStyle={PART_OF_THE_CONTENT}
      ListHeaderComponent={
        <>
          {HeaderComponent}
          <div style={{ position: 'sticky', top: 0, zIndex: 1 }}>{ListHeaderComponent}</div>
        </>
      }
      {...listProps}
    />
  );
}

// Without a box of its own around the headers, the lower one sticks for as long as the rows go on.
const PART_OF_THE_CONTENT = { display: 'contents' } as const;
