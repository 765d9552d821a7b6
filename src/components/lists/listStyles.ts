import { StyleSheet, useWindowDimensions } from 'react-native';

import { useGetRAppIsFontScale } from '@/core/store';
import { type Colors, StyleGuide } from '@/theme';

/** The measures of a row of a coin table and of its three columns. */
export const row = {
  height: 62,
  /** From the edges of the screen. */
  inset: 16,
  padding: 10,
  gap: 8,
  // The names take the room that the figures leave.
  first: { flex: 1 },
  second: { flexShrink: 1, paddingLeft: 8, paddingRight: 10 },
  third: { flexShrink: 0 },
  /** Of rows without columns. */
  lines: { flexShrink: 1, gap: 6 },
  // They keep their width, and only the names beside them shrink: lines that shrank to fit would get less room again.
  lastLines: { flexShrink: 0, marginLeft: 'auto', maxWidth: '45%', gap: 6 } as const,
};

/** How much of the window's width the names keep beside long figures, and how much the right column always has. */
export const shares = { names: 0.27, last: 0.26 };
/** Large text cuts no figure, so these have more room then. */
export const growingShares = { names: 0.28, last: 0.285 };

/** The widths that all rows of a table and its titles share. The price between them is as wide as its text. */
export function useColumnWidths(last?: number) {
  const { width } = useWindowDimensions();
  const usual = useGetRAppIsFontScale() ? growingShares : shares;
  return { names: { minWidth: width * usual.names }, last: { width: width * (last ?? usual.last) } };
}

/** The rows of coin tables and the sortable headers above them: one sheet, so that titles stand over their columns. */
export const createStyles = ({ isDark, text, background, border, accent }: Colors) => {
  const { palette } = StyleGuide;
  const { gap } = row;
  const grey = isDark ? palette.blackGrey4 : palette.grey;

  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', paddingVertical: row.padding },
    firstWrapper: { ...row.first, flexDirection: 'row', alignItems: 'center', gap },
    namesView: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    figuresView: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
    secondWrapper: { ...row.second, alignItems: 'flex-end', gap },
    thirdWrapper: { ...row.third, alignItems: 'flex-end', gap },
    names: { flex: 1, gap },
    lines: row.lines,
    lastLines: { ...row.lastLines, alignItems: 'flex-end' },
    text: { color: text },
    greyText: { color: grey },

    containerHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: row.inset,
      paddingVertical: 8,
      borderBottomWidth: 1,
      borderColor: border,
      backgroundColor: background,
    },
    // A long title reaches into the column before it.
    lastTitle: { flexShrink: 1, alignItems: 'flex-end' },
    headerTextRight: { textAlign: 'right' },
    coinsSortItemContainer: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    coinsSortItemText: { color: grey },
    coinsSortItemIcon: {
      width: 13,
      height: 9,
      tintColor: isDark ? palette.Darkmood_Backgrounds_secondary : palette.Lightmood_Backgrounds_Tretiary,
      transform: [{ rotate: '180deg' }],
    },
    coinsSortItemIconSelected: { tintColor: accent },
    rotate0: { transform: [{ rotate: '0deg' }] },
  });
};
