import { useSafeAreaInsets } from 'react-native-safe-area-context';

const ROW_HEIGHT = 50;
const LEAST_BOTTOM_SPACE = 16;

/** The height of the floating tab bar, with the space below its buttons. */
export function useGetTabNavigatorHeight() {
  const { bottom } = useSafeAreaInsets();
  return Math.max(bottom, LEAST_BOTTOM_SPACE) + ROW_HEIGHT;
}
