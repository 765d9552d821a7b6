import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/controls/Touchable';
import { Typography, TypographyTypes } from '@/theme';

interface TextLinkProps {
  /** What leads to the link. */
  question?: string;
  text: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A line of a form that leads elsewhere. */
export function TextLink({ question, text, onPress, style }: TextLinkProps) {
  return (
    <View style={[styles.line, style]}>
      {question ? (
        <Typography type={TypographyTypes.REGULAR14} tone="quiet">
          {question}{' '}
        </Typography>
      ) : null}
      <Touchable accessibilityRole="link" touchMargin={{ top: 12, bottom: 12 }} onPress={onPress}>
        <Typography type={TypographyTypes.SEMIBOLD14} tone="accent">
          {text}
        </Typography>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
