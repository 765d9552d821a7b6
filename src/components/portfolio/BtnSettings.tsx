import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { type Colors, useThemeStyles } from '@/theme';

interface BtnSettingsProps {
  onPress: () => void;
  /** A dot says that something is set otherwise than at the start. */
  isActive: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Opens the settings of a list or a chart. */
export function BtnSettings({ onPress, isActive, containerStyle }: BtnSettingsProps) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();

  return (
    <Touchable
      onPress={onPress}
      touchMargin={15}
      style={[styles.button, containerStyle]}
      aria-label={labelOf('settings')}
    >
      <Icon name="settings" style={styles.icon} />
      {isActive && <View style={styles.dot} />}
    </Touchable>
  );
}

const createStyles = ({ bodyText, accent }: Colors) =>
  StyleSheet.create({
    button: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
    icon: {
      width: 24,
      height: 24,
      tintColor: bodyText,
      transform: [{ rotate: '-90deg' }],
    },
    dot: {
      position: 'absolute',
      top: 2,
      right: 2,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: accent,
    },
  });
