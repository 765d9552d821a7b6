import { useWords } from '@/i18n';
import type { ImageName } from '@/theme';

type Label = keyof ReturnType<typeof useWords>['icons'];

/** An icon that can be a button by itself, because there is a word for it. */
export type SpeakingIcon = ImageName & Label;

/** What a screen reader says for a button that shows nothing but an icon. */
export function useIconLabel() {
  const { icons } = useWords();
  return (icon: Label) => icons[icon];
}
