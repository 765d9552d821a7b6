import { useState, type ReactNode, type Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type ImageStyle,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { SolidView } from '@/components/layout/SolidView';
import { Icon } from '@/components/pictures/Icon';
import { useIconLabel } from '@/components/pictures/useIconLabel';
import { useGetRAppIsFontScale } from '@/core/store';
import { useWords } from '@/i18n';
import {
  calculateFontSize,
  type Colors,
  growText,
  type ImageName,
  StyleGuide,
  Typography,
  TypographyTypes,
  useThemeStyles,
} from '@/theme';

import { InputLabel } from './InputLabel';
import { Touchable } from './Touchable';

export enum EnumInputType {
  default,
  grey,
  alert,
}

export enum EnumInputSize {
  default,
  small,
}

export interface InputProps extends TextInputProps {
  /** The text field itself, to focus, clear or fill it. */
  ref?: Ref<TextInput>;
  type?: EnumInputType;
  /** Only the grey look has a small form. */
  size?: EnumInputSize;
  label?: string;
  labelType?: TypographyTypes;
  labelStyle?: StyleProp<TextStyle>;
  isMandatory?: boolean;
  labelRight?: ReactNode;
  leftIcon?: { source: ImageName; style?: StyleProp<ImageStyle> };
  preSymbol?: string;
  rightRender?: () => ReactNode;
  /** The caller clears the field; the control only asks for it. */
  reset?: { visible: boolean; onPress: (emptyText: string) => void };
  error?: { text?: string };
  containerStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
}

export function Input({
  type = EnumInputType.default,
  size = EnumInputSize.default,
  label,
  labelType = TypographyTypes.REGULAR14,
  labelStyle,
  isMandatory,
  labelRight,
  leftIcon,
  preSymbol,
  rightRender,
  secureTextEntry = false,
  reset,
  error,
  containerStyle,
  viewStyle,
  style,
  ...fieldProps
}: InputProps) {
  const styles = useThemeStyles(createStyles);
  const isFontScale = useGetRAppIsFontScale();
  const labelOf = useIconLabel();
  const { done } = useWords();
  const [isHidden, setIsHidden] = useState(secureTextEntry);
  const look = chooseLook(type, size);
  const fieldStyle = [
    styles[`${look}Text`],
    styles.field,
    fieldProps.multiline && styles.lines,
    style,
    secureTextEntry && styles.besideEye,
  ];

  return (
    <View style={containerStyle}>
      {Boolean(label || labelRight) && (
        <View style={styles.labelRow}>
          <InputLabel text={label} type={labelType} isMandatory={isMandatory} style={labelStyle} />
          {labelRight}
        </View>
      )}

      <View style={[styles[`${look}Frame`], error && styles.errorFrame, viewStyle]}>
        {leftIcon && (
          <View style={styles.leftIcon}>
            <Icon name={leftIcon.source} style={[styles.icon, leftIcon.style]} />
          </View>
        )}
        {preSymbol ? (
          <Typography type={TypographyTypes.REGULAR16} style={[styles.defaultText, styles.preSymbol, style]}>
            {preSymbol}
          </Typography>
        ) : null}
        <View style={[StyleGuide.commonStyles.fl1, rightRender && styles.besideEnd]}>
          <TextInput
            autoCorrect={false}
            placeholderTextColor={styles.placeholder.color}
            aria-label={label || fieldProps.placeholder}
            // With a name for it, an iPhone's pad of numbers has a key that closes it.
            inputAccessoryViewButtonLabel={fieldProps.returnKeyType ? undefined : done}
            {...fieldProps}
            allowFontScaling={isFontScale}
            secureTextEntry={isHidden}
            style={isFontScale ? growText(fieldStyle) : fieldStyle}
          />
        </View>
        {rightRender?.()}
        {secureTextEntry && (
          <Touchable
            onPress={() => setIsHidden(!isHidden)}
            touchMargin={8}
            aria-label={labelOf(isHidden ? 'password_eye_close' : 'password_eye')}
            style={styles.eye}
          >
            <Icon name={isHidden ? 'password_eye_close' : 'password_eye'} style={styles.eyeIcon} />
          </Touchable>
        )}
        {reset?.visible && (
          <Touchable
            onPress={() => reset.onPress('')}
            touchMargin={7}
            aria-label={labelOf('clear')}
            style={styles.reset}
          >
            <Icon name="close" style={styles.resetIcon} />
          </Touchable>
        )}
      </View>

      {error?.text ? (
        <SolidView style={styles.error} aria-live="polite">
          <Typography type={TypographyTypes.REGULAR12} tone="negative">
            {error.text}
          </Typography>
        </SolidView>
      ) : null}
    </View>
  );
}

function chooseLook(type: EnumInputType, size: EnumInputSize) {
  if (type === EnumInputType.grey) return size === EnumInputSize.small ? 'greySmall' : 'grey';
  return type === EnumInputType.alert ? 'alert' : 'default';
}

const createStyles = ({ isDark, text, captionText, mutedText, fieldBorder, field }: Colors) => {
  const { palette, fontFamily } = StyleGuide;

  const frame: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' };
  const greyFrame: ViewStyle = {
    ...frame,
    minHeight: 40,
    paddingHorizontal: 12,
    borderRadius: 20,
    backgroundColor: field,
  };
  const value: TextStyle = {
    minHeight: 40,
    padding: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
    fontFamily: fontFamily.SFPROTEXTREGULAR,
    fontSize: calculateFontSize(16),
    color: text,
  };

  return StyleSheet.create({
    labelRow: { flexDirection: 'row', justifyContent: 'space-between' },

    defaultFrame: {
      ...frame,
      minHeight: 45,
      paddingHorizontal: 16,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: fieldBorder,
    },
    greyFrame,
    greySmallFrame: { ...greyFrame, minHeight: 36 },
    alertFrame: frame,
    errorFrame: { borderColor: isDark ? palette.blackRed : palette.red },

    defaultText: value,
    greyText: value,
    greySmallText: { ...value, minHeight: 36, fontSize: calculateFontSize(14) },
    alertText: {
      fontFamily: fontFamily.SFPROTEXTSEMIBOLD,
      fontSize: calculateFontSize(16),
      color: text,
    },
    // The cursor shows the focus; a browser would draw a box inside the frame.
    field: { outlineWidth: 0, outlineStyle: 'solid' },
    lines: { paddingVertical: 12, textAlignVertical: 'top' },
    placeholder: { color: captionText },
    preSymbol: { minHeight: 0, marginRight: 6 },

    icon: { width: 20, height: 20, tintColor: mutedText },
    leftIcon: { paddingRight: 8 },
    besideEnd: { marginRight: 8 },
    besideEye: { paddingRight: 40 },
    eye: {
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      width: 28,
      paddingRight: 12,
      alignItems: 'center',
      justifyContent: 'center',
    },
    eyeIcon: { width: 21, height: 21, tintColor: mutedText },
    reset: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
    resetIcon: { width: 16, height: 16, tintColor: palette.blackGrey },

    error: { paddingTop: 10 },
  });
};
