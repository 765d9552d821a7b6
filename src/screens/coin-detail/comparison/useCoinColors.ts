import { useGetRAppSchemaIsDark } from '@/core/store';
import { StyleGuide } from '@/theme';

const { palette } = StyleGuide;
const light = [palette.Lightmood_OtherElements_lightGreen, palette.Lightmood_OtherElements_violet] as const;
const dark = [palette.Darkmood_OtherElements_Light_blue_1, palette.Darkmood_OtherElements_voilet] as const;

/** The colours that tell the first coin from the second. */
export const useCoinColors = () => (useGetRAppSchemaIsDark() ? dark : light);
