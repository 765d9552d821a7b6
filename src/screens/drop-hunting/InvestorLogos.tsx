import { PictureRow } from '@/components/pictures/PictureRow';
import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

interface InvestorLogosProps {
  logos: readonly (string | undefined)[];
  size: number;
}

/** Who has paid for a project: the first ones by their signs, the others by their number. */
export const InvestorLogos = ({ logos, size }: InvestorLogosProps) =>
  logos.length > 0 ? (
    <PictureRow pictures={logos.map((uri) => ({ uri }))} size={size} most={7} />
  ) : (
    <Typography type={TypographyTypes.SEMIBOLD14} tone="quiet">
      {NOT_AVAILABLE}
    </Typography>
  );
