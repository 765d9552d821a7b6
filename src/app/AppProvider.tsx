import { Text } from 'react-native';

export function AppProvider() {
  return <Text>Ovalix</Text>;
}
