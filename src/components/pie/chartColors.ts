/** The colours of slices, lines and their legends, by place. */
export const CHART_COLOR = [
  '#73A3FF',
  '#FE9EAA',
  '#A8DCFF',
  '#8BF0CA',
  '#9F87FF',
  '#5DD8E0',
  '#FF8F7F',
  '#CFF8F9',
  '#8ADA8A',
  '#BEC0E8',
  '#FFD0B2',
  '#D19BDF',
  '#E2A87E',
  '#EFEEBA',
  '#EDBBDE',
  '#D3E852',
] as const;

export const CHART_COLOR_DARK_THEME = [
  '#1F43C4',
  '#A83E5B',
  '#2977AA',
  '#378A6B',
  '#6258DB',
  '#418C8C',
  '#B15650',
  '#116869',
  '#579657',
  '#7275AD',
  '#723813',
  '#804F8D',
  '#9F663C',
  '#656F3D',
  '#80688B',
  '#414B1B',
] as const;

/** Charts with more parts than colours begin again with the first. */
export function chartColor(index: number, isDark: boolean): string {
  const colors = isDark ? CHART_COLOR_DARK_THEME : CHART_COLOR;
  return colors[index % colors.length] ?? colors[0];
}
