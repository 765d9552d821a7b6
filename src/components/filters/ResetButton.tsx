import { Touchable } from '@/components/controls/Touchable';
import { Typography, TypographyTypes } from '@/theme';

interface ResetButtonProps {
  title: string;
  onReset: () => void;
}

/** Puts the filters of a screen back to their initial values, at once and without a question. */
export function ResetButton({ title, onReset }: ResetButtonProps) {
  return (
    <Touchable onPress={onReset} touchMargin={11} aria-label={title}>
      <Typography type={TypographyTypes.SEMIBOLD17} tone="accent">
        {title}
      </Typography>
    </Touchable>
  );
}
