import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

/** In place of a figure that nobody knows. */
export const Unknown = ({ text = NOT_AVAILABLE }: { text?: string }) => (
  <Typography type={TypographyTypes.REGULAR14} tone="quiet">
    {text}
  </Typography>
);
