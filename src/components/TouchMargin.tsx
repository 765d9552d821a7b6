/** On a phone the touchable's own `hitSlop` widens it, so nothing is drawn here. */
export function TouchMargin(_props: { size: number }) {
  return null;
}
