import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

const DOUBLE_TAP_MS = 300;

/** For a moment it takes the second tap of a double one, which was not meant for what the first has brought to light. */
export function DoubleTapShield({ style }: { style?: StyleProp<ViewStyle> }) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={[StyleSheet.absoluteFill, style]} />;
}
