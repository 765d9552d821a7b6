import { StyleSheet } from 'react-native';

import { CheckBox } from '@/components/controls/CheckBox';
import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { RoundPicture } from '@/components/pictures/RoundPicture';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import type { FilterCheckBoxItem } from './commonFilterScreens';

interface FilterCheckBoxRowProps {
  item: FilterCheckBoxItem;
  isSelected: boolean;
  /** Only one of the rows can be chosen. */
  isOneOfMany?: boolean;
  onPress: () => void;
}

export function FilterCheckBoxRow({
  item: { name, icon, localIcon, iconStyle },
  isSelected,
  isOneOfMany,
  onPress,
}: FilterCheckBoxRowProps) {
  const styles = useThemeStyles(createStyles);
  return (
    <Touchable
      onPress={onPress}
      accessibilityRole={isOneOfMany ? 'radio' : 'checkbox'}
      aria-checked={isSelected}
      aria-label={name}
      style={styles.row}
    >
      {localIcon && <Icon name={localIcon} size={32} style={iconStyle} />}
      {icon && <RoundPicture uri={icon} size={32} name={name} />}
      <Typography type={TypographyTypes.SEMIBOLD16} style={styles.name}>
        {name}
      </Typography>
      <CheckBox isSelected={isSelected} withBorder={false} />
    </Touchable>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 52,
      paddingVertical: 8,
      borderBottomWidth: 1,
      borderColor: border,
    },
    name: { flex: 1, color: text },
  });
