import { StyleSheet } from 'react-native';

import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Icon } from '@/components/pictures/Icon';
import { Touchable } from './Touchable';

interface FilterButtonProps {
  text: string;
  isSelected?: boolean;
  onPress: () => void;
  isHideIcon?: boolean;
}

/** A pill that opens a choice and shows what was chosen. */
export function FilterButton({ text, isSelected = false, onPress, isHideIcon = false }: FilterButtonProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <Touchable onPress={onPress} touchMargin={5} aria-label={text} style={styles.pill}>
      <Typography type={TypographyTypes.Label_12_SB} style={isSelected ? styles.selectedText : styles.text}>
        {text}
      </Typography>
      {!isHideIcon && <Icon name="filter" style={[styles.icon, isSelected && styles.selectedIcon]} />}
    </Touchable>
  );
}

const createStyles = ({ text, field, accent }: Colors) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      minHeight: 34,
      paddingHorizontal: 12,
      paddingVertical: 6,
      borderRadius: 20,
      backgroundColor: field,
    },
    text: { color: text },
    selectedText: { color: accent },
    icon: { width: 16, height: 16, tintColor: text },
    selectedIcon: { tintColor: accent },
  });
