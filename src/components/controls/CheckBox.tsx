import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Scaled } from '@/components/pictures/Scaled';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

interface CheckBoxProps {
  isSelected?: boolean;
  /** Draws the empty ring while it is not selected. */
  withBorder?: boolean;
}

/** A check mark without a press of its own: the row around it is the control. */
export function CheckBox({ isSelected = false, withBorder = true }: CheckBoxProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={styles.box} aria-hidden>
      <View style={StyleSheet.absoluteFill}>
        <Scaled scale={isSelected ? 1 : GONE} duration={150}>
          <Icon name="check_selected" style={styles.check} />
        </Scaled>
      </View>
      {withBorder && (
        <Scaled scale={isSelected ? GONE : 1} duration={150}>
          <View style={styles.ring} />
        </Scaled>
      )}
    </View>
  );
}

/** Some phones can't draw what is scaled to nothing. */
const GONE = 0.001;

const createStyles = ({ isDark, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    box: { width: 22, height: 22 },
    check: { width: 22, height: 22, tintColor: accent },
    ring: {
      width: 22,
      height: 22,
      borderWidth: 2,
      borderRadius: 25,
      borderColor: isDark ? palette.Darkmood_Border_Primary : palette.Lightmood_Backgrounds_Secondary,
    },
  });
};
