import type { LoadedRows } from '../loaded';

/** Somebody scrolls a list of three screens to its end, as a list tells it. */
export function reachEnd({ listProps }: Pick<LoadedRows<unknown>, 'listProps'>) {
  scrollTo({ listProps }, 1200);
  listProps?.onEndReached?.();
}

export const scrollTo = ({ listProps }: Pick<LoadedRows<unknown>, 'listProps'>, y: number) =>
  listProps?.onScroll?.({
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: 1800 },
      layoutMeasurement: { width: 390, height: 600 },
    },
  });
