import * as Haptics from 'expo-haptics';

import { isIphone } from './device';

/** A light tap under the finger, on iOS only: Android's motors answer with a buzz. */
export function lightHaptic() {
  if (isIphone) Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(() => {});
}
