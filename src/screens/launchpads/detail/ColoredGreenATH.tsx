import { NOT_AVAILABLE, writeMultiple } from '@/core/format';
import { Typography, type TypographyProps } from '@/theme';

interface ColoredGreenATHProps extends Omit<TypographyProps, 'tone' | 'color' | 'children'> {
  /** A multiple of the price at the sale: 2 when it has doubled. */
  value: number | null | undefined;
}

/** What a sale has returned; a good return is green. */
export function ColoredGreenATH({ value, ...text }: ColoredGreenATHProps) {
  const isKnown = typeof value === 'number';
  return (
    <Typography {...text} tone={!isKnown ? 'quiet' : value >= 1.5 ? 'positive' : 'main'}>
      {isKnown ? writeMultiple(value) : NOT_AVAILABLE}
    </Typography>
  );
}
