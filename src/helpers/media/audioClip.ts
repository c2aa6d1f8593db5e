import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { Platform } from 'react-native';
import type { CreateMusicClip } from './audioClip.types';

const UPDATE_MS = 250;

export const createAudioClip: CreateMusicClip = onStatus => {
  // `keepAudioSessionActive` keeps the right to play audio between two songs, because the application can't request it
  // again while the screen is off.
  const player = createAudioPlayer(null, { updateInterval: UPDATE_MS, keepAudioSessionActive: true });
  let isPresented = false;
  /** Start position in seconds, applied once the audio has loaded. */
  let start = 0;
  const goTo = (seconds: number) => ignoreErrors(() => void player.seekTo(seconds).catch(() => {}));
  const listener = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    // Uses the player's current status, because the event may still describe the previous audio, whose pause would stop
    // the new one.
    const now = ignoreErrors(() => player.currentStatus);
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
      ignoreErrors(() => {
        start = 0;
        player.pause();
        player.replace({ uri: url });
      }),
    play: () => ignoreErrors(() => player.play()),
    pause: () => ignoreErrors(() => player.pause()),
    seekTo(seconds) {
      if (player.isLoaded) goTo(seconds);
      else start = seconds;
    },
    setVolume: volume =>
      ignoreErrors(() => {
        player.volume = volume;
      }),
    // The system shows media controls on the lock screen only if they are activated while the application is open, so
    // later songs only change their texts.
    present: info =>
      ignoreErrors(() => {
        if (!info) player.clearLockScreenControls();
        else if (isPresented) player.updateLockScreenMetadata(info);
        else player.setActiveForLockScreen(true, info);
        isPresented = info !== null;
      }),
    release() {
      listener.remove();
      ignoreErrors(() => player.pause());
      ignoreErrors(() => player.remove());
    },
  };
};

/** The player throws an error on every call after its system service has stopped. */
function ignoreErrors<Result>(act: () => Result) {
  try {
    return act();
  } catch (error) {
    console.warn('Audio load error:', (error as Error).message);
  }
}

export const setNarrationAudioMode = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: Platform.OS === 'android' ? 'duckOthers' : 'mixWithOthers',
  });

export const setMusicAudioMode = () =>
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true, interruptionMode: 'doNotMix' });
