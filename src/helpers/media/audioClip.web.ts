/*
 * Plays audio in the browser through one audio element per clip. Calls only act on the element;
 * its events then lead to the status reports, so state is read in a single place. While a song is
 * presented, each report also updates the system's media controls.
 */
import type { CreateMusicClip, SystemMediaCommands } from './audioClip.types';

/**
 * Used both to add and to remove the listeners, so that `release` misses none.
 */
const EVENTS = [
  'loadeddata',
  'waiting',
  'canplay',
  'playing',
  'pause',
  'timeupdate',
  'seeked',
  'ended',
  'error',
] as const;

export const createAudioClip: CreateMusicClip = onStatus => {
  const audio = new Audio();
  let isPresented = false;
  // Needs only the type of an event, so a refused `play()` can be reported without a real one.
  // Listeners pass a single argument, which leaves `isRefused` false.
  const tell = ({ type }: { type: string }, isRefused = false) => {
    // At the end, browsers send a pause event before `ended`; it must not count as a pause by the user.
    if (audio.ended && type !== 'ended') return;
    // `paused` is already false while the element waits for data, so a clip can be playing and
    // waiting at once.
    const isPlaying = !audio.paused && !audio.ended;
    // The duration is NaN before the metadata has loaded and infinite for live streams; both are
    // reported as 0, meaning unknown.
    onStatus({
      isLoaded: audio.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA,
      isPlaying,
      currentTime: audio.currentTime,
      duration: Number.isFinite(audio.duration) ? audio.duration : 0,
      isFinished: type === 'ended',
      isFailed: type === 'error',
      isRefused,
      isWaiting: isPlaying && audio.readyState < HTMLMediaElement.HAVE_FUTURE_DATA,
    });
    if (isPresented) showProgress(audio);
  };
  for (const event of EVENTS) audio.addEventListener(event, tell);
  return {
    load(url) {
      audio.pause();
      audio.src = url;
    },
    play: () =>
      void audio.play().catch((error: Error) => {
        // Only a blocked autoplay is reported here. An interrupted `play()` is not an error, and broken files send
        // their own error event.
        if (error.name === 'NotAllowedError') tell({ type: 'error' }, true);
      }),
    pause: () => audio.pause(),
    seekTo(seconds) {
      audio.currentTime = seconds;
    },
    setVolume(volume) {
      audio.volume = volume;
    },
    present(info, commands) {
      const panel = navigator.mediaSession;
      if (!panel) return;
      // Set only after the check for a media session, so `showProgress` can rely on having one.
      isPresented = info !== null;
      panel.metadata =
        info &&
        new MediaMetadata({
          title: info.title,
          artist: info.artist,
          album: info.albumTitle,
          artwork: info.artworkUrl ? [{ src: info.artworkUrl }] : [],
        });
      if (!info) panel.playbackState = 'none';
      // Without commands this removes the handlers of the previous song.
      listen(panel, commands);
    },
    release() {
      // Listeners go first, so that stopping the audio sends no more status.
      for (const event of EVENTS) audio.removeEventListener(event, tell);
      audio.pause();
      // Removing the source and loading again makes the element let go of its file; a pause alone
      // would keep it.
      audio.removeAttribute('src');
      audio.load();
    },
  };
};

function listen(panel: MediaSession, commands?: SystemMediaCommands) {
  // Translates the commands into the browser's action names. An action without an answer is set to
  // null below, which clears its earlier handler.
  const answers: Partial<Record<MediaSessionAction, MediaSessionActionHandler>> = commands
    ? {
        play: commands.play,
        pause: commands.pause,
        stop: commands.stop,
        nexttrack: commands.next,
        previoustrack: commands.previous,
        // The browser may leave out the time, which then counts as the beginning.
        seekto: ({ seekTime = 0 }) => commands.seekTo(seekTime),
      }
    : {};
  for (const action of ['play', 'pause', 'stop', 'nexttrack', 'previoustrack', 'seekto'] as const) {
    // Each action has its own `try`, so one that fails doesn't keep the rest from being set.
    try {
      panel.setActionHandler(action, answers[action] ?? null);
    } catch {
      // Some browsers don't support every media key and throw an error.
    }
  }
}

function showProgress(audio: HTMLAudioElement) {
  const panel = navigator.mediaSession;
  panel.playbackState = audio.paused ? 'paused' : 'playing';
  // `setPositionState` throws an error for a NaN duration or a position after the end, hence this
  // check and the `Math.min` below. Some browsers lack the method.
  if (!Number.isFinite(audio.duration) || !audio.duration) return;
  panel.setPositionState?.({ duration: audio.duration, position: Math.min(audio.currentTime, audio.duration) });
}

/** Does nothing: browsers mix the audio of several pages themselves. */
export const setNarrationAudioMode = async () => {};
/**
 * Async like the phone version, so callers can wait for either.
 */
export const setMusicAudioMode = async () => {};
