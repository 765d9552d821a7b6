import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { ScreenContainer } from '@/components/layout/ScreenContainer';

import { useHeaderInsets } from './useHeaderInsets';

/** A tab whose content begins below the hub's header, which lies over it. */
export function HubPage({ children }: PropsWithChildren) {
  const { totalHeaderHeight } = useHeaderInsets();
  return (
    <ScreenContainer>
      <View style={{ height: totalHeaderHeight }} />
      {children}
    </ScreenContainer>
  );
}
