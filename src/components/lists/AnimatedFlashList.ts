import { RVLayoutManager } from '@shopify/flash-list/dist/recyclerview/layout-managers/LayoutManager';
import Animated from 'react-native-reanimated';

import { FlashList } from './FlashList';

/**
 * A row tells its size a moment after it was drawn. A list that has become shorter meanwhile has no place for it any
 * more, and would bring the app down with that.
 */
const { getLayout } = RVLayoutManager.prototype;
RVLayoutManager.prototype.getLayout = function (index) {
  return index < this.getLayoutCount() ? getLayout.call(this, index) : { x: 0, y: 0, width: 0, height: 0 };
};

/**
 * The recycling list, for scroll handlers that run beside the drawing instead of in the app's own thread.
 * Being wrapped, it would forget that its data and its rows are of one kind.
 */
export const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;
