import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';

/** Lets animations run even where the device asks for reduced motion. Only a browser waits until that is wanted. */
export const FullMotion = (_: { isWanted: boolean }) => <ReducedMotionConfig mode={ReduceMotion.Never} />;
