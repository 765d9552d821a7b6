import { useGetRAppSchemaIsDark } from '@/core/store';

type SheetBuilder<Styles> = (isDark: boolean) => Styles;

type Sheets = {
  get<Styles>(builder: SheetBuilder<Styles>): Styles | undefined;
  set<Styles>(builder: SheetBuilder<Styles>, styles: Styles): void;
};

// One sheet a builder and scheme serves every row of a list.
const light: Sheets = new WeakMap<object, never>();
const dark: Sheets = new WeakMap<object, never>();

/** The style sheet of a screen or control in the current colour scheme. */
export function useThemeStyles<Styles>(createStyles: SheetBuilder<Styles>): Styles {
  const isDark = useGetRAppSchemaIsDark();
  const sheets = isDark ? dark : light;
  const known = sheets.get(createStyles);
  if (known) return known;

  const styles = createStyles(isDark);
  sheets.set(createStyles, styles);
  return styles;
}
