import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

interface ChipsProps {
  text: string;
  isSelected?: boolean;
  onPress: () => void;
}

/** An outlined chip that switches one option on or off. */
export function Chips({ text, isSelected = false, onPress }: ChipsProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <Touchable
      onPress={onPress}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      aria-label={text}
      touchMargin={6}
      style={[styles.chip, isSelected && styles.selectedChip]}
    >
      <Typography type={isSelected ? TypographyTypes.Label_14_SB : TypographyTypes.Label_14_R} tone="accent">
        {text}
      </Typography>
      <View style={styles.check}>
        <Icon name="check_selected" style={[styles.icon, isSelected && styles.selectedIcon]} />
      </View>
    </Touchable>
  );
}

const createStyles = ({ isDark, border, accent }: Colors) => {
  const { palette } = StyleGuide;

  return StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      minHeight: 33,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderWidth: 1,
      borderRadius: 20,
      borderColor: border,
    },
    selectedChip: { borderColor: accent },
    check: { marginRight: -4 },
    icon: {
      width: 16,
      height: 16,
      tintColor: isDark
        ? palette['DM_Color/Controls/List/Background']
        : palette['LM_Color/Controls/List/Background'],
    },
    selectedIcon: { tintColor: accent },
  });
};
