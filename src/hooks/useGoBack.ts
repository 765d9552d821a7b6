import { useNavigation } from '@react-navigation/native';

/** Leaves the screen; a second tap on a screen that is already leaving does nothing. */
export function useGoBack() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
