import { Touchable } from '@/components/controls/Touchable';
import { StyleGuide, Typography, TypographyTypes } from '@/theme';

interface ResetButtonProps {
  title: string;
  onReset: () => void;
}

/** Puts the filters of a screen back to their initial values, at once and without a question. */
export function ResetButton({ title, onReset }: ResetButtonProps) {
  return (
    <Touchable onPress={onReset} touchMargin={11} aria-label={title}>
      <Typography type={TypographyTypes.SEMIBOLD17} color={StyleGuide.palette.Darkmood_Basic_blue}>
        {title}
      </Typography>
    </Touchable>
  );
}
