import { useContext } from 'react';
import { useWindowDimensions, type StyleProp, type TextStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { TSortDirection } from '@/core/enums';
import { useGetRAppIsFontScale } from '@/core/store';
import { useWords } from '@/i18n';
import { Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { createStyles } from './listStyles';
import { PressCount } from './pressCount';
import { pairedSortKey, type SortRecord } from './sortRecord';

export interface SortableColumn {
  /** The key that the column sorts by, or two keys that take turns. */
  id: string | readonly [string, string];
  text: string;
  /** Called with the key that a press asks for; without it the title only tells the sort. */
  onPress?: (key: string) => void;
  /** Where the triangles stand. */
  selectPosition?: 'left' | 'right' | 'left|right';
}

interface ListComponentsHeaderItemProps extends SortableColumn {
  selected?: SortRecord;
  textStyle?: StyleProp<TextStyle>;
}

/** A column's title: shows whether the column sorts the table, and asks for it when pressed. */
export function ListComponentsHeaderItem({
  id,
  text,
  selected,
  onPress,
  selectPosition,
  textStyle,
}: ListComponentsHeaderItemProps) {
  const styles = useThemeStyles(createStyles);
  const { directions } = useWords();
  // Large text and narrow phones leave "M.Cap/Volume" no room on one line.
  const isGrowing = useGetRAppIsFontScale();
  const isNarrow = useWindowDimensions().width < NARROW;
  const countPress = useContext(PressCount);

  const isLit = (key: string | undefined) => selected !== undefined && key === selected.value;
  const isSorting = typeof id === 'string' ? isLit(id) : id.some(isLit);

  const press = () =>
    onPress?.(typeof id === 'string' ? id : pairedSortKey(id, selected?.value ?? '', countPress()));

  const triangle = (key: string | undefined) => (
    <Icon
      name="sort_triangle"
      style={[
        styles.coinsSortItemIcon,
        isLit(key) && styles.coinsSortItemIconSelected,
        isLit(key) && selected?.direction === TSortDirection.ASC && styles.rotate0,
      ]}
    />
  );

  return (
    <Touchable
      onPress={press}
      disabled={!onPress}
      touchMargin={14}
      style={styles.coinsSortItemContainer}
      aria-label={isSorting && selected ? `${text}, ${directions[selected.direction]}` : text}
    >
      {selectPosition?.startsWith('left') && triangle(typeof id === 'string' ? id : id[0])}
      <Typography
        type={TypographyTypes.SEMIBOLD12}
        style={[styles.coinsSortItemText, { flexShrink: 1 }, textStyle]}
      >
        {isGrowing || isNarrow ? text.replace(/\/\s*/, '/\n') : text}
      </Typography>
      {selectPosition?.endsWith('right') && triangle(typeof id === 'string' ? id : id[1])}
    </Touchable>
  );
}

const NARROW = 340;
