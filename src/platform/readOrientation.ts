export type DeviceOrientation = 'portrait' | 'portrait-upside-down' | 'landscape-left' | 'landscape-right';

/** Below this share of gravity along the screen, the phone lies flat. */
const FLAT = 0.5;

/** How a phone is held, by the pull of gravity to the right and to the top of its screen. */
export function readOrientation(right: number, top: number): DeviceOrientation | undefined {
  if (Math.hypot(right, top) < FLAT) return undefined;
  if (Math.abs(right) > Math.abs(top)) return right < 0 ? 'landscape-left' : 'landscape-right';
  return top < 0 ? 'portrait' : 'portrait-upside-down';
}
