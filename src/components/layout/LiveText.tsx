import { StyleSheet, TextInput, type StyleProp, type TextStyle } from 'react-native';
import Animated, { useAnimatedProps, type SharedValue } from 'react-native-reanimated';

import { StyleGuide, type TypographyTypes } from '@/theme';

export interface LiveTextProps {
  text: SharedValue<string>;
  type: TypographyTypes;
  style?: StyleProp<TextStyle>;
}

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

/** A text that is written without drawing the screen anew. On phones only an input can do that. */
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
