import { AccessibilityInfo } from 'react-native';

/** Whether VoiceOver or TalkBack reads the app to somebody. */
export const isReadAloud = () => AccessibilityInfo.isScreenReaderEnabled();
