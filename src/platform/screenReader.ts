import { AccessibilityInfo, Platform } from 'react-native';

/** Whether VoiceOver or TalkBack reads the app to somebody. Browsers don't tell. */
export const isReadAloud = async () =>
  Platform.OS !== 'web' && (await AccessibilityInfo.isScreenReaderEnabled());
