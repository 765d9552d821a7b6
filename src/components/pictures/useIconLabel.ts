import { useWords } from '@/i18n';

/** What a screen reader says for a button that shows nothing but an icon. */
export function useIconLabel() {
  const labels: Partial<Record<string, string>> = useWords().icons;
  return (icon: string) => labels[icon];
}
