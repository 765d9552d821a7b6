import { browserDevice } from './browserDevice';
import { createListeners } from './listeners';
import type { DeviceOrientation } from './readOrientation';

export type { DeviceOrientation };

const listeners = createListeners<DeviceOrientation>();
browserDevice.turn = listeners.notify;

/** A browser turns the whole page by itself, so only a test turns the device here. */
export const onOrientationChange = listeners.add;
