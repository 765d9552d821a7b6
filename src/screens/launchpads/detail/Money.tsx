import { useWriteDollars } from '@/components/coins/useWriteDollars';
import { NOT_AVAILABLE } from '@/core/format';
import { Typography, TypographyTypes } from '@/theme';

/** An amount of dollars in the display currency. What nobody knows steps back. */
export function Money({ value }: { value: number | null | undefined }) {
  const write = useWriteDollars();
  return value ? (
    <Typography type={TypographyTypes.Label_14_SB} tone="main">
      {write(value, { withLetters: true })}
    </Typography>
  ) : (
    <Typography type={TypographyTypes.Label_14_R} tone="quiet">
      {NOT_AVAILABLE}
    </Typography>
  );
}
