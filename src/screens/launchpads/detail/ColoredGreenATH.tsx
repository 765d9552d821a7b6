import { NOT_AVAILABLE, writeMultiple } from '@/core/format';
import { Typography, type TypographyProps } from '@/theme';

interface ColoredGreenATHProps extends Omit<TypographyProps, 'tone' | 'color' | 'children'> {
  /** How many times the money of the sale: 2 has doubled it. */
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
