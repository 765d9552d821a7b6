import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Card } from '@/components/layout/Card';
import { type Colors, StyleGuide, Typography, TypographyTypes, useEvenSize, useThemeStyles } from '@/theme';

import { findReturn, getTableCellPercentBackgroundColor, writeReturn } from './returns';

/** The framed card that holds one table. */
export function TableCard({ children }: PropsWithChildren) {
  return <Card style={styles.card}>{children}</Card>;
}

export function TableHeaderTitle({ text }: { text: string }) {
  return (
    <Typography
      type={TypographyTypes.SEMIBOLD16}
      accessibilityRole="header"
      style={useThemeStyles(createStyles).title}
    >
      {text}
    </Typography>
  );
}

export function TableHeaderLabelRow({ children }: PropsWithChildren) {
  return <View style={styles.labels}>{children}</View>;
}

interface TableHeaderLabelProps {
  text: string;
  textAlign?: 'left' | 'center' | 'right';
  /** Heads the column of the years. */
  isFirst?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function TableHeaderLabel({ text, textAlign = 'center', isFirst, style }: TableHeaderLabelProps) {
  return (
    <View style={[styles.label, isFirst && styles.firstLabel, style]}>
      <Typography
        type={TypographyTypes.REGULAR12}
        textAlign={textAlign}
        numberOfLines={1}
        adjustsFontSizeToFit
        tone="quiet"
      >
        {text}
      </Typography>
    </View>
  );
}

export function TableRow({ children }: PropsWithChildren) {
  return <View style={styles.row}>{children}</View>;
}

/** The year that a row tells of. */
export function TableRowLabel({ text }: { text: string | number }) {
  return (
    <View style={styles.rowLabel}>
      <Typography type={TypographyTypes.REGULAR12} numberOfLines={1} adjustsFontSizeToFit tone="main">
        {text}
      </Typography>
    </View>
  );
}

export function TableCell({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return <View style={[styles.cell, style]}>{children}</View>;
}

interface CellProps {
  /** What the cell is about, for a screen reader: it doesn't know the titles above and beside it. */
  of: string;
}

/** An amount of dollars; blank when it isn't known. */
export function TableCellText({ of, text }: CellProps & { text?: string }) {
  return (
    <TableCell style={styles.amount}>
      {text && (
        <Typography
          type={TypographyTypes.SEMIBOLD12}
          textAlign="right"
          numberOfLines={1}
          adjustsFontSizeToFit
          tone="main"
          aria-label={`${of} ${text}`}
        >
          {text}
        </Typography>
      )}
    </TableCell>
  );
}

interface TableCellPercentProps extends CellProps {
  /** The first and the last price of a period. */
  value1?: number;
  value2?: number;
  viewStyle?: StyleProp<ViewStyle>;
  percentViewStyle?: StyleProp<ViewStyle>;
  /** The width of the cell, where large text may not have all that it needs. */
  width?: number;
}

/** A return on the background that its sign and size have; blank when it isn't known. */
export function TableCellPercent({
  of,
  value1,
  value2,
  viewStyle,
  percentViewStyle,
  width = Infinity,
}: TableCellPercentProps) {
  const themed = useThemeStyles(createStyles);
  const fontSize = useEvenSize(TypographyTypes.SEMIBOLD12, width - 2 * PERCENT_INSET, USUAL_LETTERS);
  const change = findReturn(value1, value2);
  if (change === undefined) return <TableCell style={viewStyle} />;

  return (
    <TableCell style={viewStyle}>
      <View
        style={[
          styles.percent,
          change !== 0 && themed[getTableCellPercentBackgroundColor(change)],
          percentViewStyle,
        ]}
      >
        <Typography
          type={TypographyTypes.SEMIBOLD12}
          numberOfLines={1}
          adjustsFontSizeToFit
          tone={change > 0 ? 'positive' : change < 0 ? 'negative' : 'main'}
          aria-label={`${of} ${writeReturn(change)}`}
          style={{ fontSize }}
        >
          {writeReturn(change)}
        </Typography>
      </View>
    </TableCell>
  );
}

const ROW_HEIGHT = 36;
const YEAR_WIDTH = 45;
const PERCENT_INSET = 2;
/** Of "+12.5%". */
const USUAL_LETTERS = 6;

const styles = StyleSheet.create({
  card: { marginBottom: 32, padding: 12 },
  labels: { flexDirection: 'row', height: 32 },
  label: { flex: 1, justifyContent: 'center' },
  firstLabel: { maxWidth: YEAR_WIDTH },
  row: { flexDirection: 'row', alignItems: 'center' },
  rowLabel: { width: YEAR_WIDTH, height: ROW_HEIGHT, marginVertical: 1, justifyContent: 'center' },
  cell: { flex: 1, height: ROW_HEIGHT, margin: 1, justifyContent: 'center' },
  amount: { paddingLeft: 4 },
  percent: {
    height: ROW_HEIGHT,
    paddingHorizontal: PERCENT_INSET,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

const createStyles = ({ isDark, text }: Colors) => {
  const { palette } = StyleGuide;
  const shade = (dark: string, light: string) => ({ backgroundColor: isDark ? dark : light });

  return StyleSheet.create({
    title: { marginBottom: 12, color: text },

    // In the dark scheme the first shade is the faintest, in the light one the last.
    faintGain: shade(palette.Darkmood_table_backgrounds_green_1, palette.Lightmood_table_backgrounds_green_3),
    mediumGain: shade(
      palette.Darkmood_table_backgrounds_green_2,
      palette.Lightmood_table_backgrounds_green_2,
    ),
    strongGain: shade(
      palette.Darkmood_table_backgrounds_green_3,
      palette.Lightmood_table_backgrounds_green_1,
    ),
    faintLoss: shade(palette.Darkmood_table_backgrounds_red_1, palette.Lightmood_table_backgrounds_red_3),
    mediumLoss: shade(palette.Darkmood_table_backgrounds_red_2, palette.Lightmood_table_backgrounds_red_2),
    strongLoss: shade(palette.Darkmood_table_backgrounds_red_3, palette.Lightmood_table_backgrounds_red_1),
  });
};
