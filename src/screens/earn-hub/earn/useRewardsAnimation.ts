import { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { osName } from '@/platform/device';

import { useHeaderInsets } from '../useHeaderInsets';

/** The header's picture moves slower than the page; on Android it also takes longer to fade. */
const FADES_SLOWLY = osName !== 'ios';

/** Over this distance the header's background appears, which covers what scrolls below it. */
const LAYER_COMES = 48;

/** What the scrolling does to the top of the page, worked out without the JavaScript thread. */
export function useRewardsAnimation(place: SharedValue<number>, imageHeight: number) {
  const { safeAreaTop, totalHeaderHeight } = useHeaderInsets();
  const headerEnd = totalHeaderHeight + safeAreaTop;
  const fadeEnd = FADES_SLOWLY ? headerEnd * 3.5 : headerEnd;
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
