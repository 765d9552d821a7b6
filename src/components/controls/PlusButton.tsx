import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import { TouchableScaleAnimated } from './TouchableScaleAnimated';

interface PlusButtonProps {
  /** "Add", unless it says what. */
  label?: string;
  onPress: () => void;
  /** The height of what lies below: the tab bar, or the inset of the bottom edge. */
  above: number;
}

/** What a list keeps free at its end, so that its last row can be read beside the button. */
export const PLUS_BUTTON_ROOM = 90;

/** Floats over the end of a list and adds to it. */
export function PlusButton({ label, onPress, above }: PlusButtonProps) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();

  return (
    <View style={[styles.place, { bottom: above + 30 }]}>
      <TouchableScaleAnimated onPress={onPress} aria-label={label ?? labelOf('plus')} style={styles.button}>
        <Icon name="plus" size={24} color={styles.icon.color} />
      </TouchableScaleAnimated>
    </View>
  );
}

const createStyles = ({ isDark, accent, onAccent }: Colors) =>
  StyleSheet.create({
    place: { position: 'absolute', right: 30 },
    button: {
      width: 56,
      height: 56,
      borderRadius: 28,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: accent,
      ...StyleGuide.shadow(isDark),
    },
    icon: { color: onAccent },
  });
