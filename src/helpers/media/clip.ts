import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { CreateClip } from './clip.types';

const UPDATE_MS = 250;

export const createClip: CreateClip = onStatus => {
  const player = createAudioPlayer(null, { updateInterval: UPDATE_MS });
  /** Where to begin once the sound is there. */
  let start = 0;
  const goTo = (seconds: number) => quietly(() => void player.seekTo(seconds).catch(() => {}));
  const listener = player.addListener('playbackStatusUpdate', status => {
    if (status.isLoaded && start) {
      goTo(start);
      start = 0;
    }
    onStatus({
      isLoaded: status.isLoaded,
      isPlaying: status.playing,
      currentTime: status.currentTime,
      duration: status.duration,
      isFinished: status.didJustFinish,
      isFailed: Boolean(status.error),
    });
  });
  return {
    load: url =>
      quietly(() => {
        start = 0;
        player.pause();
        player.replace({ uri: url });
      }),
    play: () => quietly(() => player.play()),
    pause: () => quietly(() => player.pause()),
    seekTo(seconds) {
      if (player.isLoaded) goTo(seconds);
      else start = seconds;
    },
    release() {
      listener.remove();
      quietly(() => player.pause());
      quietly(() => player.remove());
    },
  };
};

/** A player whose system service has gone throws at every touch. */
function quietly(act: () => void) {
  try {
    act();
  } catch (error) {
    console.warn('Audio load error:', (error as Error).message);
  }
}

/** Speech is heard over whatever else plays, also on a silenced phone and with the screen off. */
export const prepareNarrationAudio = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: Platform.OS === 'android' ? 'duckOthers' : 'mixWithOthers',
  });
