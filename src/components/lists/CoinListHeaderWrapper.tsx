import type { StyleProp, ViewStyle } from 'react-native';

import type { TListSort } from '@/core/enums';

import { ListComponentsHeader, type HeaderColumns } from './ListComponentsHeader';
import { nextCoinSort, type SortRecord } from './sortRecord';

interface CoinListHeaderWrapperProps {
  data: HeaderColumns;
  selected: SortRecord<TListSort>;
  /** Called with the sort that a press asks for. */
  onSelect: (sort: SortRecord<TListSort>) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The sortable titles of a coin list. */
export function CoinListHeaderWrapper({
  data,
  selected,
  onSelect,
  containerStyle,
}: CoinListHeaderWrapperProps) {
  const onPress = (key: string) => {
    const sort = nextCoinSort(selected, key);
    if (sort) onSelect(sort);
  };
  return (
    <ListComponentsHeader
      data={data.map((column) => column && { ...column, onPress })}
      selected={selected}
      containerStyle={containerStyle}
    />
  );
}
