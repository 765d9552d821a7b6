import { Unknown } from '@/components/layout/Unknown';
import { PictureRow } from '@/components/pictures/PictureRow';
import { TypographyTypes } from '@/theme';

interface InvestorLogosProps {
  logos: readonly (string | undefined)[];
  size: number;
}

/** Who has paid for a project: the first ones by their logos, the others by their number. */
export const InvestorLogos = ({ logos, size }: InvestorLogosProps) =>
  logos.length > 0 ? (
    <PictureRow pictures={logos.map((uri) => ({ uri }))} size={size} most={7} />
  ) : (
    <Unknown type={TypographyTypes.SEMIBOLD14} />
  );
