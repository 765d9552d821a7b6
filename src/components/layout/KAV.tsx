import { KeyboardAvoidingView, Platform, type KeyboardAvoidingViewProps } from 'react-native';

import { StyleGuide } from '@/theme';

// On Android the whole app makes room already; a second push would leave a gap.
const behavior = Platform.OS === 'ios' ? 'padding' : undefined;

/** Keeps text fields in sight above the keyboard. */
export function KAV(props: KeyboardAvoidingViewProps) {
  return <KeyboardAvoidingView behavior={behavior} style={StyleGuide.commonStyles.fl1} {...props} />;
}
