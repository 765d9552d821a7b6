import { Asset } from 'expo-asset';

import { browserDevice } from './browserDevice';
import { soundFiles, type SoundName } from './sounds';

let playing: HTMLAudioElement | undefined;

/** Plays one packaged sound; one that still plays is stopped. */
export function playSound(name: SoundName) {
  browserDevice.sounds.push(name);
  playing?.pause();
  playing = new Audio(Asset.fromModule(soundFiles[name]).uri);
  // A browser refuses sound before the first touch of the page.
  playing.play().catch(() => {});
}
