import { StyleSheet } from 'react-native';

import { Icon } from '@/components/Icon';
import { Touchable } from '@/components/Touchable';
import { useIconLabel } from '@/components/useIconLabel';
import { StyleGuide, useThemeStyles } from '@/theme';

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

const createStyles = (isDark: boolean) => {
  const { Darkmood_Content_tretiary, Lightmood_Content_Tretiary } = StyleGuide.palette;
  return StyleSheet.create({
    icon: {
      width: 12,
      height: 12,
      tintColor: isDark ? Darkmood_Content_tretiary : Lightmood_Content_Tretiary,
    },
  });
};
