import { useGetRAppIsFontScale } from '@/core/store';

import { readTextScale } from './growText';

/** How much larger than usual texts are: for places of a fixed size, which have to grow with what they hold. */
export const useTextScale = () => (useGetRAppIsFontScale() ? readTextScale() : 1);
