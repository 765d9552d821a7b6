import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps the end of a footer or list clear of the bottom edge. */
export function BottomSafeArea({ height }: { height?: number }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: Math.max(bottom, height || 20) }} />;
}
