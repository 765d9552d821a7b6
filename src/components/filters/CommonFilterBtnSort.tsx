import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { turnSort, type SortRecord } from '@/components/lists/sortRecord';
import { Icon } from '@/components/pictures/Icon';
import { TSortDirection } from '@/core/enums';
import { useWords } from '@/i18n';
import { type Colors, type ImageName, Typography, TypographyTypes, useThemeStyles } from '@/theme';

interface CommonFilterBtnSortProps<Key extends string> {
  label: string;
  /** The key that the button stands for; "default" is the list's own order. */
  value: Key;
  selected?: SortRecord;
  /** Takes the place of the arrows. */
  icon?: ImageName;
  onPress: (sort: SortRecord<Key>) => void;
}

/** Sorts a list by one key. Every press reverses the order, also when the list was sorted by another key. */
export function CommonFilterBtnSort<Key extends string>({
  label,
  value,
  selected,
  icon,
  onPress,
}: CommonFilterBtnSortProps<Key>) {
  const styles = useThemeStyles(createStyles);
  const { directions } = useWords();
  const isDefault = value === 'default';
  const direction = selected?.value === value ? selected.direction : undefined;

  const arrow = (of: TSortDirection) => (
    <Icon
      name="arrow_up"
      style={[styles.icon, of === TSortDirection.DESC && styles.down, direction === of && styles.litIcon]}
    />
  );

  return (
    <View style={styles.cell}>
      <Touchable
        onPress={() => onPress(turnSort(selected, value))}
        accessibilityRole="radio"
        aria-checked={direction !== undefined}
        aria-label={direction && !icon ? `${label}, ${directions[direction]}` : label}
        style={styles.button}
      >
        {icon ? (
          <Icon name={icon} style={[styles.icon, isDefault && styles.left, direction && styles.litIcon]} />
        ) : (
          <>
            {arrow(TSortDirection.DESC)}
            {arrow(TSortDirection.ASC)}
          </>
        )}
        <Typography
          type={TypographyTypes.SEMIBOLD16}
          numberOfLines={1}
          adjustsFontSizeToFit
          tone={isDefault && direction ? 'accent' : 'main'}
          style={styles.label}
        >
          {label}
        </Typography>
      </Touchable>
    </View>
  );
}

const createStyles = ({ text, fieldBorder, accent }: Colors) =>
  StyleSheet.create({
    // Two stand side by side, unless one needs the whole width for its words.
    cell: { minWidth: '50%', maxWidth: '100%', flexGrow: 1, padding: 4 },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 44,
      paddingHorizontal: 8,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
    icon: { width: 15, height: 15, tintColor: text },
    down: { transform: [{ rotate: '180deg' }] },
    left: { transform: [{ rotate: '-90deg' }] },
    litIcon: { tintColor: accent },
    label: { marginLeft: 8, flexShrink: 1 },
  });
