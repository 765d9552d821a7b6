import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

interface UnknownProps {
  text?: string;
  type?: TypographyTypes;
}

/** In place of a figure that nobody knows. */
export const Unknown = ({ text = NOT_AVAILABLE, type = TypographyTypes.REGULAR14 }: UnknownProps) => (
  <Typography type={type} tone="quiet">
    {text}
  </Typography>
);
