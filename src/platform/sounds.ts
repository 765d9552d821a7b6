/** The packaged alert sounds by file name: the service keeps these names, and so do Android's channels. */
export const soundFiles = {
  'notificationsound1.mp3': require('../../assets/sounds/notificationsound1.mp3'),
  'notificationsound2.mp3': require('../../assets/sounds/notificationsound2.mp3'),
  'notificationsound3.mp3': require('../../assets/sounds/notificationsound3.mp3'),
  'notificationsound4.mp3': require('../../assets/sounds/notificationsound4.mp3'),
  'notificationsound6.mp3': require('../../assets/sounds/notificationsound6.mp3'),
} satisfies Record<string, number>;

export type SoundName = keyof typeof soundFiles;
