import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useGetRAppIsFontScale } from '@/core/store';
import { useThemeStyles } from '@/theme';

import { ListComponentsHeaderItem, type SortableColumn } from './ListComponentsHeaderItem';
import { createStyles, useNamesWidth } from './listStyles';
import type { SortRecord } from './sortRecord';

export interface HeaderColumn extends SortableColumn {
  viewStyle?: StyleProp<ViewStyle>;
}

/** Up to three columns from the left; a column left out keeps its place. */
export type HeaderColumns = readonly (HeaderColumn | null | undefined)[];

interface ListComponentsHeaderProps {
  data: HeaderColumns;
  selected?: SortRecord;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The titles above a coin table, each over its column of `ListComponent`. */
export function ListComponentsHeader({ data, selected, containerStyle }: ListComponentsHeaderProps) {
  const styles = useThemeStyles(createStyles);
  const growing = useGetRAppIsFontScale() && styles.growingColumn;
  const namesWidth = useNamesWidth();
  const [first, second, third] = data;

  const title = ({ viewStyle, ...column }: HeaderColumn, textStyle?: { textAlign: 'right' }) => (
    <ListComponentsHeaderItem {...column} selected={selected} textStyle={textStyle} />
  );

  return (
    <View style={[styles.containerHeader, containerStyle]}>
      {first && (
        <View style={[styles.firstWrapper, { width: namesWidth }, first.viewStyle]}>{title(first)}</View>
      )}
      <View style={styles.contentView}>
        <View style={[styles.secondWrapper, growing, second?.viewStyle]}>
          {second && title(second, styles.headerTextRight)}
        </View>
        {third && (
          <View style={[styles.thirdWrapper, growing, third.viewStyle]}>
            {title(third, styles.headerTextRight)}
          </View>
        )}
      </View>
    </View>
  );
}
