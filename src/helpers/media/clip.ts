import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { CreateMusicClip } from './clip.types';

const UPDATE_MS = 250;

export const createClip: CreateMusicClip = onStatus => {
  // Between two songs the sound of the device stays ours: with the screen off nobody could ask for it again.
  const player = createAudioPlayer(null, { updateInterval: UPDATE_MS, keepAudioSessionActive: true });
  let isPresented = false;
  /** Where to begin once the sound is there. */
  let start = 0;
  const goTo = (seconds: number) => quietly(() => void player.seekTo(seconds).catch(() => {}));
  const listener = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    // What is told may still be of the sound before, whose pause would end the play that was just asked for.
    const now = quietly(() => player.currentStatus);
    if (!now) return;
    if (now.isLoaded && start) {
      goTo(start);
      start = 0;
    }
    onStatus({
      isLoaded: now.isLoaded,
      isPlaying: now.playing,
      currentTime: now.currentTime,
      duration: now.duration,
      isFinished: didJustFinish,
      isFailed: Boolean(error),
      isWaiting: now.isBuffering,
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
    // The lock screen plays, pauses and seeks by itself. Only the first song may open it: one that follows while the
    // screen is off would not be allowed to.
    present: info =>
      quietly(() => {
        if (!info) player.clearLockScreenControls();
        else if (isPresented) player.updateLockScreenMetadata(info);
        else player.setActiveForLockScreen(true, info);
        isPresented = info !== null;
      }),
    release() {
      listener.remove();
      quietly(() => player.pause());
      quietly(() => player.remove());
    },
  };
};

/** A player whose system service has gone throws at every touch. */
function quietly<Result>(act: () => Result) {
  try {
    return act();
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
