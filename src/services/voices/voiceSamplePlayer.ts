/*
 * Plays voice samples through a single clip and publishes the player's state as an observable.
 * Commands go to the clip, and its reports come back through the callback, which updates the state
 * and collects the lengths. Starting a sound is announced to speechPlayback, and stopping,
 * finishing or disposing ends that announcement.
 */
import { createObservable } from '@/helpers/flow/observable';
import { createAudioClip } from '@/helpers/media/audioClip';
import type { AudioClip, CreateAudioClip } from '@/helpers/media/audioClip.types';
import { speechPlayback } from '@/services/sound/speechPlayback';

export interface VoiceSamplePlayerState {
  url: string | null;
  isPlaying: boolean;
  currentTime: number;
  /** Lengths of the loaded sounds in seconds, by URL. */
  lengths: Readonly<Record<string, number>>;
}

/**
 * Tolerance in seconds for regarding a sound as finished.
 */
const END_S = 0.1;

export function createVoiceSamplePlayer(create: CreateAudioClip = createAudioClip) {
  const state = createObservable<VoiceSamplePlayerState>({ url: null, isPlaying: false, currentTime: 0, lengths: {} });
  const change = (changes: Partial<VoiceSamplePlayerState>) => state.set({ ...state.get(), ...changes });
  let clip: AudioClip | null = null;
  // The same object must be passed to begin and end. It looks up the clip when called, so it can
  // exist before the clip does.
  const speaker = { pause: () => clip?.pause() };

  function load(url: string) {
    // Loading the same sound again would reset its position, so a paused sound can continue from
    // where it was.
    if (state.get().url === url) return;
    // The clip is created when the user plays the first sound, because browsers require a click for that.
    clip ??= create(({ isPlaying, currentTime, duration, isFinished, isFailed }) => {
      const { url: now, lengths } = state.get();
      if (!isPlaying) speechPlayback.end(speaker);
      change({
        isPlaying: isPlaying && !isFinished && !isFailed,
        currentTime,
        ...(now && duration > 0 && { lengths: { ...lengths, [now]: duration } }),
      });
    });
    // The state must name the new sound before it is loaded, because the callback stores the
    // reported length under the URL in the state.
    change({ url, isPlaying: false, currentTime: 0 });
    clip.load(url);
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    // Loads a sound to learn its length, but does nothing while another one is playing.
    prepare(url: string) {
      if (!state.get().isPlaying) load(url);
    },
    toggle(url: string) {
      // These values are read before loading, which may replace the URL and reset the position.
      const { url: now, isPlaying, currentTime, lengths } = state.get();
      if (now === url && isPlaying) return clip?.pause();
      load(url);
      // A sound that has ended starts from the beginning. With a length of 5 seconds, a position
      // of 4.95 is past 4.9 and counts as the end. While the length is unknown, the limit is
      // infinite and the position is kept.
      const isOver =
        now === url && currentTime > 0 && currentTime >= (lengths[url] ?? Number.POSITIVE_INFINITY) - END_S;
      if (isOver) clip?.seekTo(0);
      speechPlayback.begin(speaker);
      clip?.play();
    },
    pause: speaker.pause,
    dispose() {
      speechPlayback.end(speaker);
      clip?.release();
      clip = null;
    },
  };
}

export type VoiceSamplePlayer = ReturnType<typeof createVoiceSamplePlayer>;
