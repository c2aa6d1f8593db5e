import { createObservable } from '@/helpers/flow/observable';
import { createClip } from '@/helpers/media/clip';
import type { Clip, CreateClip } from '@/helpers/media/clip.types';
import { speech } from '@/services/sound/speech';

export interface SampleState {
  /** What the player holds. */
  url: string | null;
  isPlaying: boolean;
  currentTime: number;
  /** Seconds of everything that was loaded so far. */
  lengths: Readonly<Record<string, number>>;
}

const END_S = 0.1;

/** What can be heard in the editor of a voice: one sound at a time, with the music quietly under it. */
export function createSamples(create: CreateClip = createClip) {
  const state = createObservable<SampleState>({ url: null, isPlaying: false, currentTime: 0, lengths: {} });
  const change = (news: Partial<SampleState>) => state.set({ ...state.get(), ...news });
  let clip: Clip | null = null;
  const speaker = { pause: () => clip?.pause() };

  function load(url: string) {
    if (state.get().url === url) return;
    // Made with the first sound: a browser wants a press for it.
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
    /** Makes a sound ready, and finds out how long it is. What is heard just now goes on. */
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
