import { Accelerometer } from 'expo-sensors';

import { isIphone } from './device';
import { readOrientation, type DeviceOrientation } from './readOrientation';

export type { DeviceOrientation };

const REPORT_MS = 300;

/**
 * Reports how the phone is held, while the app itself stays upright. A phone that lies flat reports nothing.
 */
export function onOrientationChange(listener: (orientation: DeviceOrientation) => void): () => void {
  // The two systems measure the same pull in opposite directions.
  const sign = isIphone ? 1 : -1;
  let last: DeviceOrientation | undefined;

  Accelerometer.setUpdateInterval(REPORT_MS);
  const subscription = Accelerometer.addListener(({ x, y }) => {
    const orientation = readOrientation(x * sign, y * sign);
    if (!orientation || orientation === last) return;
    last = orientation;
    listener(orientation);
  });
  return () => subscription.remove();
}
