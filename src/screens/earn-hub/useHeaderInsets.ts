import { useSafeAreaInsets } from 'react-native-safe-area-context';

const headerHeight = 42;
const tabsHeight = 50;

/** The room that the hub's header and its tabs take, which lie over the pages. */
export function useHeaderInsets() {
  const { top: safeAreaTop } = useSafeAreaInsets();
  return {
    headerHeight,
    tabsHeight,
    safeAreaTop,
    totalHeaderHeight: safeAreaTop + headerHeight + tabsHeight,
  };
}
