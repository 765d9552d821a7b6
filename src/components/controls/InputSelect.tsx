import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { type Colors, Typography, TypographyTypes, useThemeStyles } from '@/theme';

import { InputLabel } from './InputLabel';
import { Touchable } from './Touchable';

interface InputSelectProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  isMandatory?: boolean;
  text?: string;
  /** Stands there until something is chosen. */
  placeholder?: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A field that shows a chosen value. The caller opens its picker on a press. */
export function InputSelect({
  label,
  labelStyle,
  isMandatory,
  text,
  placeholder,
  onPress,
  containerStyle,
}: InputSelectProps) {
  const styles = useThemeStyles(createStyles);

  return (
    <View style={containerStyle}>
      <InputLabel
        text={label}
        type={TypographyTypes.REGULAR13}
        isMandatory={isMandatory}
        style={labelStyle}
      />
      <Touchable
        onPress={onPress}
        aria-label={[label, text ?? placeholder].filter(Boolean).join(', ')}
        style={styles.frame}
      >
        <Typography
          type={TypographyTypes.REGULAR17}
          numberOfLines={1}
          tone={text === undefined ? 'caption' : 'body'}
          style={styles.text}
        >
          {text ?? placeholder}
        </Typography>
        <Icon name="arrow" style={styles.arrow} />
      </Touchable>
    </View>
  );
}

const createStyles = ({ text, border }: Colors) =>
  StyleSheet.create({
    frame: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 40,
      padding: 12,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: border,
    },
    text: { flex: 1 },
    arrow: {
      width: 24,
      height: 24,
      transform: [{ rotate: '180deg' }],
      tintColor: text,
    },
  });
