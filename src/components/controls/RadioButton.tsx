import { StyleSheet, View } from 'react-native';

import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

interface RadioButtonProps {
  isSelected?: boolean;
  /** Draws the empty mark while it is not selected. */
  isAlwaysVisible?: boolean;
}

/** A radio mark without a press of its own: the row around it is the control. */
export function RadioButton({ isSelected = false, isAlwaysVisible = false }: RadioButtonProps) {
  const styles = useThemeStyles(createStyles);
  if (!isSelected && !isAlwaysVisible) return null;

  return (
    <View style={[styles.ring, isSelected && styles.selectedRing]} aria-hidden>
      <View style={[styles.dot, isSelected && styles.selectedDot]} />
    </View>
  );
}

const createStyles = ({ isDark, accent }: Colors) => {
  const { palette } = StyleGuide;
  const faint = isDark
    ? palette['DM_Color/Controls/List/Background']
    : palette['LM_Color/Controls/List/Background'];

  return StyleSheet.create({
    ring: {
      width: 22,
      height: 22,
      borderWidth: 2,
      borderRadius: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: faint,
      backgroundColor: isDark ? palette.blackBg : palette.white,
    },
    selectedRing: { borderColor: accent },
    dot: { width: 12, height: 12, borderRadius: 14, backgroundColor: faint },
    selectedDot: { backgroundColor: accent },
  });
};
