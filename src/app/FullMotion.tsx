import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';

/** Lets animations run even where the device asks for reduced motion. Only the browser's version uses `isWanted`. */
export const FullMotion = (_: { isWanted: boolean }) => <ReducedMotionConfig mode={ReduceMotion.Never} />;
