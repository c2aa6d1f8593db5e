import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { CreateMusicClip } from './clip.types';

const UPDATE_MS = 250;

export const createClip: CreateMusicClip = onStatus => {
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
      isWaiting: status.isBuffering,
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
    setVolume: volume =>
      quietly(() => {
        player.volume = volume;
      }),
    // The lock screen plays, pauses and seeks by itself.
    present: info =>
      quietly(() => {
        if (info) player.setActiveForLockScreen(true, info);
        else player.clearLockScreenControls();
      }),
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

/** Music is alone with the listener, and goes on with the screen off. */
export const prepareMusicAudio = () =>
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true, interruptionMode: 'doNotMix' });
