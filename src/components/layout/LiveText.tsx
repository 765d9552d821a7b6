import { StyleSheet, TextInput, type StyleProp, type TextStyle } from 'react-native';
import Animated, { useAnimatedProps, type SharedValue } from 'react-native-reanimated';

import { StyleGuide, type TypographyTypes } from '@/theme';

export interface LiveTextProps {
  text: SharedValue<string>;
  type: TypographyTypes;
  style?: StyleProp<TextStyle>;
}

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** A text that the drawing thread writes. Only an input takes its text without the screen being drawn again. */
export function LiveText({ text, type, style }: LiveTextProps) {
  const animatedProps = useAnimatedProps(() => ({ text: text.get(), defaultValue: text.get() }));

  return (
    <AnimatedTextInput
      animatedProps={animatedProps}
      editable={false}
      // A screen reader would call it a field. What stands around it says the same.
      accessible={false}
      aria-hidden
      allowFontScaling={false}
      underlineColorAndroid="transparent"
      style={[StyleGuide.typography[type], styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: { padding: 0, margin: 0 },
});
