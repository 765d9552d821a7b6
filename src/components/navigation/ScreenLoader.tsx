import { Suspense, type PropsWithChildren } from 'react';

import { ScreenContainer } from '@/components/layout/ScreenContainer';

/** Holds the place of a screen whose code is still on its way. */
export function ScreenLoader({ children }: PropsWithChildren) {
  return <Suspense fallback={<ScreenContainer>{null}</ScreenContainer>}>{children}</Suspense>;
}
