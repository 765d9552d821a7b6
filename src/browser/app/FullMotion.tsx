import { lazy, Suspense } from 'react';

import { ErrorBoundary } from '@/components/layout/ErrorBoundary';

const LateConfig = lazy(async () => {
  const { ReducedMotionConfig, ReduceMotion } = await import('react-native-reanimated');
  return { default: () => <ReducedMotionConfig mode={ReduceMotion.Never} /> };
});

/** The animation package is slow to start, and the tabs don't use it: it starts only when it is wanted. */
export const FullMotion = ({ isWanted }: { isWanted: boolean }) => (
  <ErrorBoundary>
    <Suspense>{isWanted && <LateConfig />}</Suspense>
  </ErrorBoundary>
);
