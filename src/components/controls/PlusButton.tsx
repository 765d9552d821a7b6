import { StyleSheet } from 'react-native';

import { HidingBar } from '@/components/navigation/HidingBar';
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

/** What a list keeps free at its end, so that its last row stays clear of the button as that comes back. */
export const PLUS_BUTTON_ROOM = 110;

/** Floats over the end of a list and adds to it. It is out of the way while somebody reads on. */
export function PlusButton({ label, onPress, above }: PlusButtonProps) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();

  return (
    <HidingBar depth={above + DISTANCE + SIZE} place={{ right: DISTANCE, bottom: above + DISTANCE }}>
      <TouchableScaleAnimated onPress={onPress} aria-label={label ?? labelOf('plus')} style={styles.button}>
        <Icon name="plus" size={24} color={styles.icon.color} />
      </TouchableScaleAnimated>
    </HidingBar>
  );
}

const SIZE = 56;
const DISTANCE = 30;

const createStyles = ({ isDark, accent, onAccent }: Colors) =>
  StyleSheet.create({
    button: {
      width: SIZE,
      height: SIZE,
      borderRadius: SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: accent,
      ...StyleGuide.shadow(isDark),
    },
    icon: { color: onAccent },
  });
