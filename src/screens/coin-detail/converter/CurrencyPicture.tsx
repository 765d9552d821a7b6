import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { FIAT_IMAGES } from '@/core/format';
import type { ImageName } from '@/theme';

interface CurrencyPictureProps {
  symbol: string | undefined;
  /** An address; the fiat currencies have none. */
  icon: string | undefined;
  size: number;
}

const fiatImages: Partial<Record<string, ImageName>> = FIAT_IMAGES;

/** A coin's own picture, or the flag of a fiat currency. */
export function CurrencyPicture({ symbol = '', icon, size }: CurrencyPictureProps) {
  const flag = icon ? undefined : fiatImages[symbol];
  return flag ? <Icon name={flag} size={size} /> : <RoundPicture uri={icon} size={size} name={symbol} />;
}
