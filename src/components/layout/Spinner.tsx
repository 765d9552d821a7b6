import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useWords } from '@/i18n';

/** Turns while something is on its way, and says so. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator accessibilityRole="progressbar" accessibilityLabel={useWords().loading} {...props} />
);
