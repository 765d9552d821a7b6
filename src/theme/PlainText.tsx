/** On phones every text is one layer as it is. */
export { Text as PlainText } from 'react-native';
