import { FlashList } from '@shopify/flash-list';
import Animated from 'react-native-reanimated';

/**
 * The recycling list, for scroll handlers that run beside the drawing instead of in the app's own thread.
 * Being wrapped, it would forget that its data and its rows are of one kind.
 */
export const AnimatedFlashList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;
