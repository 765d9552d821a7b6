import type { Pressed } from '@/core/routeParams';

/** The address of a coin's picture, under whichever name its list sends it. */
export function readCoinIcon({ icon, image }: Pick<Pressed, 'icon' | 'image'>) {
  if (icon) return icon;
  return typeof image === 'string' ? image : image?.x60;
}
