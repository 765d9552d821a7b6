import { isIphone } from '@/platform/device';

/** Android finds a packaged font only under a name without dashes. */
const dash = isIphone ? '-' : '';

export const fontFamily = {
  SFPROTEXTREGULAR: `SFProText${dash}Regular`,
  SFPROTEXTSEMIBOLD: `SFProText${dash}Semibold`,
  SFPROTEXTMEDIUM: `SFProText${dash}Medium`,
};

export const italicFamily = `SFProText${dash}Italic`;

export const fontWeight = {
  THIN: '100',
  EXTRA_LIGHT: '200',
  LIGHT: '300',
  NORMAL: '400',
  MEDIUM: '500',
  SEMI_BOLD: '600',
  BOLD: '700',
  EXTRA_BOLD: '800',
  HEAVY: '800',
} as const;
