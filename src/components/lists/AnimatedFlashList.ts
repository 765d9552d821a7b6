import { FlashList } from '@shopify/flash-list';
import { RVLayoutManager } from '@shopify/flash-list/dist/recyclerview/layout-managers/LayoutManager';
import * as measures from '@shopify/flash-list/dist/recyclerview/utils/measureLayout';
import Animated from 'react-native-reanimated';

/**
 * A row tells its size a moment after it was drawn. A list that has become shorter meanwhile has no place for it any
 * more, and would bring the app down with that.
 */
const { getLayout } = RVLayoutManager.prototype;
RVLayoutManager.prototype.getLayout = function (index) {
  return index < this.getLayoutCount() ? getLayout.call(this, index) : { x: 0, y: 0, width: 0, height: 0 };
};

/**
 * A screen that another one covers is drawn larger than it is, and a browser would measure what is drawn: rows that
 * changed meanwhile would then reach beyond the edge.
 */
const { measureFirstChildLayout } = measures;
Object.assign(measures, {
  measureFirstChildLayout: (...views: Parameters<typeof measureFirstChildLayout>) => {
    const { width, height } = measures.measureItemLayout(views[0], undefined);
    return { ...measureFirstChildLayout(...views), width, height };
  },
});

/**
 * The recycling list, for scroll handlers that run beside the drawing instead of in the app's own thread.
 * Being wrapped, it would forget that its data and its rows are of one kind.
 */
export const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;
