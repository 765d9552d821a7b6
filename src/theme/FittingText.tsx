import { Text, type TextProps } from 'react-native';

/**
 * Phones shrink a text to its line by themselves. With a line height, an iPhone shrinks it to a speck where its place
 * isn't a whole number of points.
 */
export const FittingText = ({ style, ...textProps }: TextProps) => (
  <Text {...textProps} style={[style, NO_LINE_HEIGHT]} />
);

const NO_LINE_HEIGHT = { lineHeight: undefined };
