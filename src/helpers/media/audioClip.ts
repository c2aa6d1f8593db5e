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
  const goTo = (seconds: number) => quietly(() => void player.seekTo(seconds).catch(() => {}));
  const listener = player.addListener('playbackStatusUpdate', ({ didJustFinish, error }) => {
    // Uses the player's current status, because the event may still describe the previous audio, whose pause would stop
    // the new one.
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
    // The system shows media controls on the lock screen only if they are activated while the application is open, so
    // later songs only change their texts.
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

/** Ignores errors of `act`, because the player throws on every call after its system service has stopped. */
function quietly<Result>(act: () => Result) {
  try {
    return act();
  } catch (error) {
    console.warn('Audio load error:', (error as Error).message);
  }
}

/** Narration plays over other applications' audio, in silent mode, and with the screen off. */
export const prepareNarrationAudio = () =>
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: Platform.OS === 'android' ? 'duckOthers' : 'mixWithOthers',
  });

/** Music stops other applications' audio and continues with the screen off. */
export const prepareMusicAudio = () =>
  setAudioModeAsync({ playsInSilentMode: true, shouldPlayInBackground: true, interruptionMode: 'doNotMix' });
