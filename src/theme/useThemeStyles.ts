import { useGetRAppSchemaIsDark } from '@/core/store';

type SheetBuilder<Styles> = (isDark: boolean) => Styles;

/** The style sheet of a screen or control in the current colour scheme. */
export function useThemeStyles<Styles>(createStyles: SheetBuilder<Styles>): Styles {
  const isDark = useGetRAppSchemaIsDark();
  return createStyles(isDark);
}
