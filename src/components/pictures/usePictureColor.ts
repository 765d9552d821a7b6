import { useLoaded } from '@/hooks/useLoaded';
import { readAverageColor } from '@/platform/averageColor';
import { StyleGuide } from '@/theme';

import { whiteTextGround } from './whiteTextGround';

/**
 * The background of a card with white text, in the colour of a picture. Until that is known, and without a picture, it
 * is a dark grey.
 */
export function usePictureColor(uri: string | null | undefined): string {
  const { data } = useLoaded(
    uri ? ['picture color', uri] : undefined,
    async () => whiteTextGround(await readAverageColor(uri ?? '')),
    { keepFor: Infinity },
  );
  return data ?? StyleGuide.palette['LM_Color/Line/Primary'];
}
