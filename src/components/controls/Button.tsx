import type { ReactNode } from 'react';
import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { Spinner } from '@/components/layout/Spinner';
import { useGetRAppIsFontScale } from '@/core/store';
import { type Colors, StyleGuide, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { Touchable } from './Touchable';
import type { TouchableScaleAnimatedProps } from './TouchableScaleAnimated';
import { TouchableScaleFeedback } from './TouchableScaleFeedback';

type ButtonType = 'blue' | 'white' | 'grey' | 'red';
type ButtonSize = 'large' | 'medium' | 'small';

export interface ButtonProps extends Omit<TouchableScaleAnimatedProps, 'style' | 'children' | 'disabled'> {
  text?: string;
  type?: ButtonType;
  size?: ButtonSize;
  disabled?: boolean;
  /** Shows a spinner in place of the text; the button then ignores presses but keeps its colours. */
  loading?: boolean;
  icon?: ReactNode;
  typographyType?: TypographyTypes;
  backgroundColor?: ColorValue;
  borderColor?: ColorValue;
  textColor?: ColorValue;
  wrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** Dims while pressed instead of shrinking. */
  isPlainTouchable?: boolean;
}

export function Button({
  text,
  type,
  size = 'medium',
  disabled = false,
  loading = false,
  icon,
  typographyType = TypographyTypes.SEMIBOLD17,
  backgroundColor,
  borderColor,
  textColor,
  wrapperStyle,
  containerStyle,
  contentStyle,
  isPlainTouchable = false,
  ...touchableProps
}: ButtonProps) {
  const looks = useThemeStyles(createLooks);
  const isTextLarge = useGetRAppIsFontScale();
  const look = disabled ? looks.disabled : type && looks[type];
  const { height, borderRadius } = sizes[size];

  const touchable = {
    'aria-label': text,
    'aria-busy': loading,
    touchMargin: Math.max(0, (MIN_TOUCH_SIZE - height) / 2),
    ...touchableProps,
    disabled: disabled || loading,
    style: [
      { height, borderRadius },
      containerStyle,
      look && { backgroundColor: look.background },
      backgroundColor !== undefined && { backgroundColor },
    ],
  };
  const content = (
    <View
      style={[
        styles.content,
        { borderRadius },
        look?.outline && { borderWidth: 1, borderColor: look.outline },
        borderColor !== undefined && { borderColor },
        contentStyle,
      ]}
    >
      {loading ? (
        <Spinner color={look?.spinner} />
      ) : (
        <>
          {icon}
          {text ? (
            <Typography
              type={typographyType}
              color={textColor ?? look?.text}
              numberOfLines={1}
              // Large text shrinks where it doesn't fit, because the words say what the button does.
              adjustsFontSizeToFit={isTextLarge}
              style={styles.text}
            >
              {text}
            </Typography>
          ) : null}
        </>
      )}
    </View>
  );

  return (
    <View style={wrapperStyle}>
      {isPlainTouchable ? (
        <Touchable activeOpacity={0.85} {...touchable}>
          {content}
        </Touchable>
      ) : (
        <TouchableScaleFeedback {...touchable}>{content}</TouchableScaleFeedback>
      )}
    </View>
  );
}

const MIN_TOUCH_SIZE = 44;

const sizes = {
  large: { height: 52, borderRadius: 12 },
  medium: { height: 45, borderRadius: 10 },
  small: { height: 28, borderRadius: 10 },
};

interface ButtonLook {
  background: string;
  outline?: string;
  text: string;
  spinner: string;
}

const createLooks = ({
  isDark,
  faintText,
  bodyText,
  mutedText,
  field,
  accent,
  onAccent,
}: Colors): Record<ButtonType | 'disabled', ButtonLook> => {
  const { palette } = StyleGuide;
  const red = isDark ? palette.blackRed : palette.red;

  return {
    blue: {
      background: accent,
      text: isDark ? palette.Darkmood_Content_primary : palette.Lightmood_Backgrounds_primary,
      spinner: isDark ? palette.blackWhite : palette.white,
    },
    white: { background: palette.transparent, outline: accent, text: accent, spinner: bodyText },
    grey: {
      background: field,
      text: accent,
      spinner: bodyText,
    },
    red: { background: palette.transparent, outline: red, text: red, spinner: bodyText },
    disabled: {
      background: faintText,
      text: onAccent,
      spinner: mutedText,
    },
  };
};

const styles = StyleSheet.create({
  content: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  text: { paddingHorizontal: 12, textAlign: 'center', flexShrink: 1 },
});
