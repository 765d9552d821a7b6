import { StyleSheet } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Touchable } from '@/components/controls/Touchable';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

/** Empties the field at whose end it stands. */
export function ClearButton({ onClear }: { onClear: () => void }) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();
  return (
    <Touchable onPress={onClear} touchMargin={20} aria-label={labelOf('clear')}>
      <Icon name="close" style={styles.icon} />
    </Touchable>
  );
}

const createStyles = ({ isDark }: Colors) => {
  const { Darkmood_Content_tretiary, Lightmood_Content_Tretiary } = StyleGuide.palette;
  return StyleSheet.create({
    icon: {
      width: 12,
      height: 12,
      tintColor: isDark ? Darkmood_Content_tretiary : Lightmood_Content_Tretiary,
    },
  });
};
