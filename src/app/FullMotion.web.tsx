import { lazy, Suspense } from 'react';

const LateConfig = lazy(async () => {
  const { ReducedMotionConfig, ReduceMotion } = await import('react-native-reanimated');
  return { default: () => <ReducedMotionConfig mode={ReduceMotion.Never} /> };
});

/** Starting the animation package takes as long as drawing the first screen, which doesn't use it. */
export const FullMotion = ({ isWanted }: { isWanted: boolean }) => (
  <Suspense>{isWanted && <LateConfig />}</Suspense>
);
