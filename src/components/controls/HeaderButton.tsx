import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { ActivityIndicatorComponent } from '@/components/layout/ActivityIndicatorComponent';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel, type SpeakingIcon } from '@/components/pictures/useIconLabel';
import { type Colors, StyleGuide, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';

export interface HeaderButtonProps {
  source: SpeakingIcon;
  onPress: () => void;
  /** What a screen reader says; the common icons have a word of their own. */
  label?: string;
  isLoading?: boolean;
  /** Makes the button stand out, for what people come to the screen for. */
  isMain?: boolean;
  iconWidth?: number;
  iconHeight?: number;
  iconStyle?: StyleProp<ImageStyle>;
  btnStyle?: StyleProp<ViewStyle>;
}

/** A round icon button of the header. */
export function HeaderButton({
  source,
  onPress,
  label,
  isLoading = false,
  isMain = false,
  iconWidth,
  iconHeight,
  iconStyle,
  btnStyle,
  style,
}: HeaderButtonProps & { style?: StyleProp<ViewStyle> }) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();

  return (
    <Touchable
      onPress={onPress}
      disabled={isLoading}
      touchMargin={5}
      style={style}
      aria-label={label ?? labelOf(source)}
      aria-busy={isLoading}
    >
      <View style={[styles.button, isMain && styles.mainButton, btnStyle]}>
        {isLoading ? (
          <ActivityIndicatorComponent />
        ) : (
          <Icon
            name={source}
            style={[
              styles.icon,
              isMain && styles.mainIcon,
              iconStyle,
              iconWidth ? { width: iconWidth } : null,
              iconHeight ? { height: iconHeight } : null,
            ]}
          />
        )}
      </View>
    </Touchable>
  );
}

const createStyles = ({ isDark, accent, onAccent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    button: { width: 35, height: 35, borderRadius: 35, alignItems: 'center', justifyContent: 'center' },
    mainButton: { backgroundColor: accent },
    mainIcon: { width: 20, height: 20, tintColor: onAccent },
    icon: {
      width: 24,
      height: 24,
      tintColor: isDark ? palette.blackWhite : palette.Lightmood_Content_Primary,
    },
  });
};
