import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';

import { isIphone } from './device';
import { soundFiles, type SoundName } from './sounds';

let playing: AudioPlayer | undefined;

/** On Android the play key of a headset would start a player that is kept, and not the person's music. */
function stop() {
  playing?.remove();
  playing?.release();
  playing = undefined;
}

/** Plays one packaged sound; one that still plays is stopped. */
export async function playSound(name: SoundName) {
  // Else a muted iPhone plays nothing, and music stops for it. On Android it would turn the loudspeaker on.
  if (isIphone)
    await setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' }).catch(() => {});
  stop();
  playing = createAudioPlayer(soundFiles[name]);
  playing.addListener('playbackStatusUpdate', ({ didJustFinish }) => didJustFinish && stop());
  playing.play();
}
