import { createObservable } from '@/helpers/flow/observable';
import { createClip } from '@/helpers/media/clip';
import type { Clip, CreateClip } from '@/helpers/media/clip.types';
import { speech } from '@/services/sound/speech';

export interface SampleState {
  /** The URL of the sound in the player. */
  url: string | null;
  isPlaying: boolean;
  currentTime: number;
  /** Lengths of the loaded sounds in seconds, by URL. */
  lengths: Readonly<Record<string, number>>;
}

const END_S = 0.1;

/** Plays the sounds in the voice editor, one at a time; the music is quieter meanwhile. */
export function createSamples(create: CreateClip = createClip) {
  const state = createObservable<SampleState>({ url: null, isPlaying: false, currentTime: 0, lengths: {} });
  const change = (news: Partial<SampleState>) => state.set({ ...state.get(), ...news });
  let clip: Clip | null = null;
  const speaker = { pause: () => clip?.pause() };

  function load(url: string) {
    if (state.get().url === url) return;
    // Created with the first sound, because browsers require a click for that.
    clip ??= create(({ isPlaying, currentTime, duration, isFinished, isFailed }) => {
      const { url: now, lengths } = state.get();
      if (!isPlaying) speech.end(speaker);
      change({
        isPlaying: isPlaying && !isFinished && !isFailed,
        currentTime,
        ...(now && duration > 0 && { lengths: { ...lengths, [now]: duration } }),
      });
    });
    change({ url, isPlaying: false, currentTime: 0 });
    clip.load(url);
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    /** Loads a sound to get its length, without interrupting the one that is playing. */
    prepare(url: string) {
      if (!state.get().isPlaying) load(url);
    },
    toggle(url: string) {
      const { url: now, isPlaying, currentTime, lengths } = state.get();
      if (now === url && isPlaying) return clip?.pause();
      load(url);
      const isOver =
        now === url && currentTime > 0 && currentTime >= (lengths[url] ?? Number.POSITIVE_INFINITY) - END_S;
      if (isOver) clip?.seekTo(0);
      speech.begin(speaker);
      clip?.play();
    },
    pause: speaker.pause,
    dispose() {
      speech.end(speaker);
      clip?.release();
      clip = null;
    },
  };
}

export type Samples = ReturnType<typeof createSamples>;
