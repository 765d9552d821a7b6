import { useNavigation } from '@react-navigation/native';

// While a screen leaves, a second tap falls through it onto the "Back" of the screen below.
const LEAVING_MS = 300;
let lastTap = 0;

/** Leaves the screen; a double tap leaves only one. */
export function useGoBack() {
  const navigation = useNavigation();
  return (press?: { timeStamp: number }) => {
    // Drawing the screen below can take longer than a double tap, so it counts when the finger came.
    const now = press?.timeStamp ?? Date.now();
    if (Math.abs(now - lastTap) > LEAVING_MS) navigation.goBack();
    lastTap = now;
  };
}
