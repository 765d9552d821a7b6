import { useNavigation } from '@react-navigation/native';

// While a screen leaves, a second tap falls through it onto the "Back" of the screen below.
const LEAVING_MS = 300;
let lastTap = 0;

/** The time of the touch: phones give the first, browsers the second. */
type Press = { nativeEvent?: { timestamp?: number }; timeStamp?: number };

/** Leaves the screen; a double tap leaves only one. */
export function useGoBack() {
  const navigation = useNavigation();
  return (press?: Press) => {
    // Drawing the screen below can delay the second call, so the time of the touch counts.
    const now = press?.nativeEvent?.timestamp ?? press?.timeStamp ?? Date.now();
    if (navigation.isFocused() && Math.abs(now - lastTap) > LEAVING_MS) navigation.goBack();
    lastTap = now;
  };
}
