import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { type Colors, useThemeStyles } from '@/theme';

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

const createStyles = ({ faintText }: Colors) =>
  StyleSheet.create({ icon: { width: 12, height: 12, tintColor: faintText } });
