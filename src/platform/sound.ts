import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';

import { osName } from './device';
import { soundFiles, type SoundName } from './sounds';

let playing: AudioPlayer | undefined;

/** Plays one packaged sound; one that still plays is stopped. */
export async function playSound(name: SoundName) {
  // Else a muted iPhone plays nothing, and music stops for it. On Android it would turn the loudspeaker on.
  if (osName === 'ios')
    await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' }).catch(() => {});
  playing?.remove();
  playing = createAudioPlayer(soundFiles[name]);
  playing.play();
}
