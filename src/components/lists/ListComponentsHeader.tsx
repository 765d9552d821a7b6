import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useThemeStyles } from '@/theme';

import { ListComponentsHeaderItem, type SortableColumn } from './ListComponentsHeaderItem';
import { createStyles, useColumnWidths } from './listStyles';
import type { SortRecord } from './sortRecord';

/** Up to three columns from the left; a column left out keeps its place. */
export type HeaderColumns = readonly (SortableColumn | null | undefined)[];

interface ListComponentsHeaderProps {
  data: HeaderColumns;
  selected?: SortRecord;
  /** The share of the width that the right column takes, as in its `Figures`. */
  share?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The titles above a coin table, each over its column of `ListComponent`. */
export function ListComponentsHeader({ data, selected, share, containerStyle }: ListComponentsHeaderProps) {
  const styles = useThemeStyles(createStyles);
  const { names, last } = useColumnWidths(share);
  const [first, second, third] = data;

  const title = (column: SortableColumn, textStyle?: { textAlign: 'right' }) => (
    <ListComponentsHeaderItem {...column} selected={selected} textStyle={textStyle} />
  );

  return (
    <View style={[styles.containerHeader, containerStyle]}>
      <View style={[styles.firstWrapper, names]}>{first && title(first)}</View>
      <View style={styles.secondWrapper}>{second && title(second, styles.headerTextRight)}</View>
      <View style={[styles.lastTitle, { minWidth: last.width }]}>
        {third && title(third, styles.headerTextRight)}
      </View>
    </View>
  );
}
