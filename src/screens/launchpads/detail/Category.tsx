import { Typography, TypographyTypes } from '@/theme';

/** What a project is about, as a hashtag. */
export const Category = ({ name }: { name: string }) => (
  <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} tone="quiet">
    <Typography type={TypographyTypes.REGULAR12} tone="accent">
      {'# '}
    </Typography>
    {name}
  </Typography>
);
