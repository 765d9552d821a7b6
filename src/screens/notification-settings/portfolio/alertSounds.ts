import type { SoundName } from '@/platform/sounds';

const sound = (name: string, file: SoundName) => ({ name, url: { ios: file } });

/** The sounds on offer. The service keeps the file name, on Android too. */
export const PRICE_ALERTS_SOUNDS = [
  sound('Sound 1', 'notificationsound1.mp3'),
  sound('Sound 2', 'notificationsound2.mp3'),
  sound('Sound 3', 'notificationsound3.mp3'),
  sound('Sound 4', 'notificationsound4.mp3'),
  sound('Sound 5', 'notificationsound6.mp3'),
];

/** Nothing for the device's own sound, and for one of another version of the app. */
export const findAlertSoundByIosUrl = (file: string | undefined) =>
  PRICE_ALERTS_SOUNDS.find(({ url }) => url.ios === file);
