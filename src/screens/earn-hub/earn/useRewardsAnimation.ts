import { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { HEADER_FADE } from '@/theme';

import { useHeaderInsets } from '../useHeaderInsets';

/** Over this distance the header's background appears, which covers what scrolls below it. */
const LAYER_COMES = 48;

/** What the scrolling does to the top of the page, worked out without the JavaScript thread. */
export function useRewardsAnimation(place: SharedValue<number>, imageHeight: number) {
  const { safeAreaTop, totalHeaderHeight } = useHeaderInsets();
  const headerEnd = totalHeaderHeight + safeAreaTop;
  const fadeEnd = headerEnd * HEADER_FADE;
  const { CLAMP } = Extrapolation;

  const opacityTimerAnimation = useAnimatedStyle(() => ({
    opacity: interpolate(place.get(), [0, 50], [1, 0], CLAMP),
  }));

  const imageContainerAnimation = useAnimatedStyle(() => {
    const down = place.get();
    const ends = [-imageHeight, 0, imageHeight, imageHeight + 1];
    return {
      opacity: interpolate(down, [0, fadeEnd], [1, 0], CLAMP),
      transform: [
        {
          translateY: interpolate(
            down,
            ends,
            [-imageHeight / 2, 0, imageHeight * 0.75, imageHeight * 0.75],
            CLAMP,
          ),
        },
        { scale: interpolate(down, ends, [2, 1, 2, 0], CLAMP) },
      ],
    };
  });

  const flatListWrapperAnimation = useAnimatedStyle(() => ({
    opacity: interpolate(place.get(), [0, headerEnd - LAYER_COMES, headerEnd], [0, 0.1, 1], CLAMP),
  }));

  return { opacityTimerAnimation, imageContainerAnimation, flatListWrapperAnimation };
}
