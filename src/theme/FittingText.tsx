/** Phones shrink a text to its line by themselves. */
export { Text as FittingText } from 'react-native';
