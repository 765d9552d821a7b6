import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { EnumInputSize } from '@/components/controls/Input';
import { SearchField } from '@/components/controls/SearchField';
import { ScrolledRow } from '@/components/layout/ScrolledRow';
import { StyleGuide } from '@/theme';

import { FilterIcon } from './FilterIcon';
import { FilterSettingsScrollItem, type FilterChip } from './FilterSettingsScrollItem';

interface FilterSettingsSearchProps<Chip extends FilterChip> {
  onChangeText: (text: string) => void;
  onNavigateToSetting?: () => void;
  filters?: readonly Chip[];
  onRemoveFilterById?: (chip: Chip) => void;
  isHiddenFilterIcon?: boolean;
  /** Lights the icon's dot also without chips. */
  isFilterIconFilled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** The search above a list, the way to the list's filter, and what the filter is set to. */
export function FilterSettingsSearch<Chip extends FilterChip>({
  onChangeText,
  onNavigateToSetting = () => {},
  filters = [],
  onRemoveFilterById,
  isHiddenFilterIcon = false,
  isFilterIconFilled = false,
  containerStyle,
  inputStyle,
}: FilterSettingsSearchProps<Chip>) {
  const [text, setText] = useState('');

  const search = (typed: string) => {
    setText(typed);
    // Turkish keyboards begin with İ, and the service, which searches most lists, finds nothing under it.
    onChangeText(typed.replaceAll('İ', 'I'));
  };

  return (
    <View style={[styles.column, containerStyle]}>
      <View style={styles.row}>
        <SearchField
          size={EnumInputSize.small}
          value={text}
          onChangeText={search}
          containerStyle={StyleGuide.commonStyles.fl1}
          style={inputStyle}
        />
        {!isHiddenFilterIcon && (
          <FilterIcon hasFilters={filters.length > 0 || isFilterIconFilled} onPress={onNavigateToSetting} />
        )}
      </View>
      {filters.length > 0 && (
        <ScrolledRow contentContainerStyle={styles.chips}>
          {filters.map((chip, index) => (
            <FilterSettingsScrollItem
              key={index}
              item={chip}
              onPress={(item) => onRemoveFilterById?.(item)}
            />
          ))}
        </ScrolledRow>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  chips: { gap: 8 },
});
