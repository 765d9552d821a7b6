import { StyleGuide } from '@/theme';

/** The colours of a line that rises or falls from its first to its last value, and of the area under it. */
export function lineColors(isFalling: boolean, isDark: boolean) {
  const { palette } = StyleGuide;
  const line = isFalling ? palette.Lightmood_Basic_red : palette.Lightmood_Basic_green;
  if (isFalling) {
    const tint = isDark ? palette.Darkmood_line_chart_red_start : palette.Lightmood_line_chart_red_start;
    return { line, fill: { start: tint, end: tint } };
  }
  const fill = isDark
    ? // Dark as it is, thinned out it couldn't be seen.
      { start: palette.Darkmood_line_chart_green_start, end: palette.Darkmood_line_chart_end, opacity: 1 }
    : { start: palette.Lightmood_line_chart_green_start, end: palette.white };
  return { line, fill };
}
