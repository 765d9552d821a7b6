import { useGetRAppSchemaIsDark } from '@/core/store';

import { colors, type Colors } from './colors';

type SheetBuilder<Styles> = (colors: Colors) => Styles;

type Sheets = {
  get<Styles>(builder: SheetBuilder<Styles>): Styles | undefined;
  set<Styles>(builder: SheetBuilder<Styles>, styles: Styles): void;
};

// One sheet a builder and scheme serves every row of a list.
const light: Sheets = new WeakMap<object, never>();
const dark: Sheets = new WeakMap<object, never>();

/** The colours of the current scheme by role, for what is coloured outside a style sheet. */
export const useColors = () => (useGetRAppSchemaIsDark() ? colors.dark : colors.light);

/** The style sheet of a screen or control in the current colour scheme. */
export function useThemeStyles<Styles>(createStyles: SheetBuilder<Styles>): Styles {
  const scheme = useColors();
  const sheets = scheme.isDark ? dark : light;
  const known = sheets.get(createStyles);
  if (known) return known;

  const styles = createStyles(scheme);
  sheets.set(createStyles, styles);
  return styles;
}
