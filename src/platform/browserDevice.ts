import type { LocalNotification, NotificationChannel } from './notifications';
import type { PushMessage } from './push';
import type { DeviceOrientation } from './readOrientation';

/**
 * What a browser has in place of a phone's services. The twins of this folder keep here what they were given,
 * and take from here what a phone would hand in. A test may set fields of `window.ovalixDevice` before the app starts.
 */
export type BrowserDevice = {
  events: { name: string; params: Record<string, string | number> }[];
  screens: Record<string, string | number>[];
  userId: string | null;
  errors: string[];
  topics: string[];
  pushPermission: boolean;
  /** Stands for the token of a phone. */
  pushToken?: string;
  initialPush?: PushMessage;
  receivePush: (message: PushMessage) => void;
  openPush: (message: PushMessage) => void;
  notifications: LocalNotification[];
  channels: NotificationChannel[];
  pressNotification: (notification: LocalNotification) => void;
  config: Record<string, string>;
  openedUrls: string[];
  shared: string[];
  sounds: string[];
  reviews: number;
  widgetReloads: number;
  turn: (orientation: DeviceOrientation) => void;
  /** The token that the next social sign-in hands over; without one the sign-in counts as cancelled. */
  socialToken?: string;
  cameraPermission: boolean;
  /** Holds a code before the camera. */
  showCode: (code: string) => void;
};

declare global {
  interface Window {
    ovalixDevice?: Partial<BrowserDevice>;
  }
}

const nothing = () => {};

const defaults: BrowserDevice = {
  events: [],
  screens: [],
  userId: null,
  errors: [],
  topics: [],
  pushPermission: false,
  receivePush: nothing,
  openPush: nothing,
  notifications: [],
  channels: [],
  pressNotification: nothing,
  config: {},
  openedUrls: [],
  shared: [],
  sounds: [],
  reviews: 0,
  widgetReloads: 0,
  turn: nothing,
  cameraPermission: true,
  showCode: nothing,
};

export const browserDevice: BrowserDevice = Object.assign(defaults, window.ovalixDevice);
window.ovalixDevice = browserDevice;
