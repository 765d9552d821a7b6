import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { StyleGuide } from '@/theme';

/**
 * Stands around what something else may cover. Android's screen reader doesn't see that by itself, and would read on
 * beneath it.
 */
export const Coverable = ({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) => (
  <View
    style={StyleGuide.commonStyles.fl1}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    // Phones leave out a view that does nothing: each change would take all that is in it apart and build it anew.
    collapsable={false}
  >
    {children}
  </View>
);
