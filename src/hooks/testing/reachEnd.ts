import type { LoadedRows } from '../loaded';

/** Reports what a list three screens long reports when somebody scrolls to its end. */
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
