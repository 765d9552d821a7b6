import { RVLayoutManager } from '@shopify/flash-list/dist/recyclerview/layout-managers/LayoutManager';
import { RecyclerViewManager } from '@shopify/flash-list/dist/recyclerview/RecyclerViewManager';
import Animated from 'react-native-reanimated';

import { FlashList } from './FlashList';

/**
 * A row reports its size a moment after it was drawn. If the list has become shorter by then, the library has no layout
 * for the row and would make the app crash.
 */
const { getLayout } = RVLayoutManager.prototype;
RVLayoutManager.prototype.getLayout = function (index) {
  return index < this.getLayoutCount() ? getLayout.call(this, index) : { x: 0, y: 0, width: 0, height: 0 };
};

/** While no title stays at the top, iPhones would divide by its height, and the whole list would vanish. */
const { tryGetLayout } = RecyclerViewManager.prototype;
RecyclerViewManager.prototype.tryGetLayout = function (index) {
  return index < 0 ? { x: 0, y: 0, width: 0, height: 1 } : tryGetLayout.call(this, index);
};

/**
 * The recycling list, for scroll handlers that run without the JavaScript thread. The wrapper would lose the type of
 * its rows.
 */
export const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;
