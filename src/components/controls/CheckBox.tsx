import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';

import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import { Icon } from '@/components/pictures/Icon';

interface CheckBoxProps {
  isSelected?: boolean;
  /** Draws the empty ring while it is not selected. */
  withBorder?: boolean;
}

/** A check mark without a press of its own: the row around it is the control. */
export function CheckBox({ isSelected = false, withBorder = true }: CheckBoxProps) {
  const styles = useThemeStyles(createStyles);

  const checkStyle = useAnimatedStyle(() => ({
    opacity: withSpring(isSelected ? 1 : 0, { damping: 40, stiffness: 500 }),
    transform: [{ scale: withSpring(isSelected ? 1 : 0.001, { damping: 40, stiffness: 500 }) }],
  }));
  const ringStyle = useAnimatedStyle(() => ({
    opacity: withSpring(isSelected ? 0 : 1, { damping: 40, stiffness: 500 }),
    transform: [{ scale: withSpring(isSelected ? 0.001 : 1, { damping: 50, stiffness: 500 }) }],
  }));

  return (
    <View style={styles.box} aria-hidden>
      <Animated.View style={[StyleSheet.absoluteFill, checkStyle]}>
        <Icon name="check_selected" style={styles.check} />
      </Animated.View>
      {withBorder && <Animated.View style={[StyleSheet.absoluteFill, styles.ring, ringStyle]} />}
    </View>
  );
}

const createStyles = ({ isDark, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    box: { width: 22, height: 22 },
    check: { width: 22, height: 22, tintColor: accent },
    ring: {
      borderWidth: 2,
      borderRadius: 25,
      borderColor: isDark ? palette.Darkmood_Border_Primary : palette.Lightmood_Backgrounds_Secondary,
    },
  });
};
