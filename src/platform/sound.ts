import { createAudioPlayer, type AudioPlayer } from 'expo-audio';

import { soundFiles, type SoundName } from './sounds';

let playing: AudioPlayer | undefined;

/** Plays one packaged sound; one that still plays is stopped. */
export function playSound(name: SoundName) {
  playing?.remove();
  playing = createAudioPlayer(soundFiles[name]);
  playing.play();
}
