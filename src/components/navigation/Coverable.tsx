import type { PropsWithChildren } from 'react';

import { SolidView } from '@/components/layout/SolidView';
import { StyleGuide } from '@/theme';

/**
 * Stands around what something else may cover. Android's screen reader doesn't see that by itself, and would read on
 * beneath it.
 */
export const Coverable = ({ isCovered, children }: PropsWithChildren<{ isCovered: boolean }>) => (
  <SolidView
    style={StyleGuide.commonStyles.fl1}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
  >
    {children}
  </SolidView>
);
