import * as Haptics from 'expo-haptics';
import { Platform } from 'react-native';

/** A light tap under the finger, on iOS only: Android's motors answer with a buzz. */
export function lightHaptic() {
  if (Platform.OS === 'ios') Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(() => {});
}
