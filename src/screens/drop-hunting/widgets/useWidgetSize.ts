import { useTextScale } from '@/theme';

/** The size of the cards above the list, which grow with the text. */
export function useWidgetSize() {
  const scale = useTextScale();
  return { width: 170 * scale, height: 145 * scale };
}
