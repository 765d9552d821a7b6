import { useTextScale } from '@/theme';

/** Of the cards above the list, which hold as much with large text. */
export function useWidgetSize() {
  const scale = useTextScale();
  return { width: 170 * scale, height: 145 * scale };
}
