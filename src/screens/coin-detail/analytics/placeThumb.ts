/** Where a scroll bar's thumb lies on its track, and how wide it is. */
export function placeThumb(
  { track, visible, content }: { track: number; visible: number; content: number },
  scrolled: number,
) {
  'worklet';
  const hidden = content - visible;
  if (hidden <= 0) return { width: track, left: 0 };
  const width = (track * visible) / content;
  return { width, left: (scrolled / hidden) * (track - width) };
}
