import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Icon } from '@/components/pictures/Icon';
import { Picture } from '@/components/pictures/Picture';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import {
  type Colors,
  type ImageName,
  StyleGuide,
  Typography,
  TypographyTypes,
  useThemeStyles,
} from '@/theme';

interface OnboardingWidgetProps {
  title: string;
  text: string;
  btnText: string;
  image: ImageName;
  onPress: () => void;
  onClose: () => void;
}

export function OnboardingWidget({ title, text, btnText, image, onPress, onClose }: OnboardingWidgetProps) {
  const styles = useThemeStyles(createStyles);
  const labelOf = useIconLabel();

  return (
    <View style={styles.card}>
      <Picture name="onboarding_widget_bg" style={StyleSheet.absoluteFill} contentFit="cover" />
      <View style={styles.column}>
        <View style={styles.texts}>
          <Typography type={TypographyTypes.Label_14_SB} tone="main" accessibilityRole="header">
            {title}
          </Typography>
          <Typography type={TypographyTypes.UI_Elements_12_R} tone="main">
            {text}
          </Typography>
        </View>
        <Touchable style={styles.button} touchMargin={3} onPress={onPress}>
          <Typography type={TypographyTypes.UI_Elements_12_M} tone="onAccent">
            {btnText}
          </Typography>
        </Touchable>
      </View>
      <View style={styles.imageBox}>
        <Picture name={image} style={styles.image} />
      </View>
      <Touchable style={styles.close} touchMargin={6} aria-label={labelOf('close')} onPress={onClose}>
        <Icon name="close" style={styles.closeIcon} />
      </Touchable>
    </View>
  );
}

const createStyles = ({ isDark, text, accent }: Colors) => {
  const { palette } = StyleGuide;
  return StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      marginHorizontal: 16,
      padding: 12,
      borderRadius: 12,
      overflow: 'hidden',
      backgroundColor: isDark
        ? palette['DM_Color/Opacity/Nile blue 30%']
        : palette['LM_Color/Opacity/Nile blue 30%'],
    },
    column: { flex: 1, alignItems: 'flex-start', gap: 12, paddingRight: 10 },
    texts: { gap: 8 },
    button: {
      paddingHorizontal: 16,
      paddingVertical: 12,
      borderRadius: 20,
      backgroundColor: accent,
    },
    imageBox: { width: 124, height: 50, alignItems: 'center', justifyContent: 'center' },
    image: { width: 124, height: 124 },
    close: {
      position: 'absolute',
      top: 4,
      right: 8,
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 16,
      backgroundColor: isDark
        ? palette['DM_Background/Opacity/Background_Primary 35%']
        : palette['LM_Background/Opacity/Background_Primary 35%'],
    },
    closeIcon: { width: 14, height: 14, tintColor: text },
  });
};
