import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';
import { createClip, prepareNarrationAudio } from '@/helpers/media/clip';
import type { CreateClip } from '@/helpers/media/clip.types';
import { store } from '@/redux/store';
import { speech } from '@/services/sound/speech';
import type { NarrationPassage } from '@/types/message';

/** What is being heard, for whoever marks the words. */
export interface NarrationReport {
  state: 'playing' | 'paused' | 'ended';
  index: number;
  chunk: NarrationPassage;
  totalChunks: number;
  currentChunkText: string;
  allChunkTexts: string[];
  timestamp: number;
}

interface NarrationState {
  index: number;
  isPlaying: boolean;
  isEnded: boolean;
  /** The passage has begun to sound, or could. */
  isLoaded: boolean;
  elapsedMs: number;
  totalMs: number;
}

interface Options {
  onReport?: (report: NarrationReport) => void;
  clip?: CreateClip;
  clock?: Clock;
}

/** A finger on the bar sends many places; one in this time is heard. */
const SEEK_REST_MS = 100;

/** Plays a narration passage by passage as one track, also while its end is still being spoken. */
export function createNarrationTrack({ onReport, clip: create = createClip, clock = systemClock }: Options = {}) {
  let chunks: readonly NarrationPassage[] = [];
  let isGrowing = false;
  let seeking: unknown;
  /** Where a passage begins when it is next heard, in ms. */
  let offset = 0;
  let loaded: string | null = null;
  const state = createObservable<NarrationState>({
    index: 0,
    isPlaying: false,
    isEnded: false,
    isLoaded: false,
    elapsedMs: 0,
    totalMs: 0,
  });

  const lengthOf = ({ durationMs = 0 }: NarrationPassage) => durationMs;
  const before = (index: number) => chunks.slice(0, index).reduce((sum, chunk) => sum + lengthOf(chunk), 0);
  const change = (news: Partial<NarrationState>) => state.set({ ...state.get(), ...news });

  const report = (how?: NarrationReport['state']) => {
    const { index, isPlaying } = state.get();
    const chunk = chunks[index];
    if (!chunk) return;
    onReport?.({
      state: how ?? (isPlaying ? 'playing' : 'paused'),
      index,
      chunk,
      totalChunks: chunks.length,
      currentChunkText: chunk.text ?? '',
      allChunkTexts: chunks.map(({ text = '' }) => text),
      timestamp: clock.now(),
    });
  };

  const clip = create(({ isLoaded, currentTime, isFinished, isFailed }) => {
    const { index, isPlaying } = state.get();
    if (!isPlaying || !chunks[index]) return;
    if (isFailed) return pause();
    change({ isLoaded, elapsedMs: before(index) + currentTime * 1000 });
    if (!isFinished || seeking) return;
    if (index < chunks.length - 1 || isGrowing) play(index + 1);
    else end();
  });

  function end() {
    speech.end(speaker);
    const index = chunks.length - 1;
    change({ index, isPlaying: false, isEnded: true, elapsedMs: state.get().totalMs });
    report('ended');
  }

  /** Has a passage heard from its beginning, or from where the reader has pointed. */
  function play(index: number, from = 0) {
    offset = from;
    const chunk = chunks[index];
    if (!state.get().isPlaying) void setupAudio();
    speech.begin(speaker);
    change({ index, isPlaying: true, isEnded: false, isLoaded: false, elapsedMs: before(index) + from });
    // Past the last passage, the next one is waited for.
    if (!chunk) return;
    loaded = chunk.url;
    clip.load(chunk.url);
    if (from) clip.seekTo(from / 1000);
    clip.play();
    report();
  }

  function pause() {
    speech.end(speaker);
    clip.pause();
    offset = 0;
    change({ isPlaying: false, elapsedMs: before(state.get().index) });
    report();
  }

  const speaker = { pause };

  return {
    getState: state.get,
    subscribe: state.subscribe,

    /** Takes in what there is to hear now. While it grows, every new passage begins to play by itself. */
    setChunks(next: readonly NarrationPassage[], growing: boolean) {
      const held = chunks;
      const hasNews = growing && (next.length !== held.length || !isGrowing);
      chunks = next;
      isGrowing = growing;
      const { index, isPlaying, totalMs } = state.get();
      if (before(chunks.length) !== totalMs) change({ totalMs: before(chunks.length) });
      if (!chunks.length) return;
      if (hasNews && chunks[index] && (!isPlaying || !held[index])) play(index);
      // The last word was spoken while the reader was waiting for more.
      else if (!growing && isPlaying && !chunks[index]) end();
    },

    toggle() {
      if (!chunks.length) return;
      const { index, isPlaying, isEnded } = state.get();
      if (isEnded) play(0);
      else if (isPlaying) pause();
      else play(index, offset);
    },

    /** Goes to a share of the whole, 0 to 1. */
    seek(share: number) {
      const { totalMs, isPlaying, index } = state.get();
      if (seeking || !totalMs) return;
      seeking = clock.set(() => {
        seeking = undefined;
      }, SEEK_REST_MS);
      const wanted = Math.min(1, Math.max(0, share)) * totalMs;
      const found = chunks.findIndex((chunk, i) => before(i) + lengthOf(chunk) > wanted);
      const target = Math.max(0, found);
      const from = found < 0 ? 0 : wanted - before(found);
      if (isPlaying && target === index && loaded === chunks[target]?.url) {
        clip.seekTo(from / 1000);
        change({ elapsedMs: before(target) + from });
      } else if (isPlaying) play(target, from);
      else {
        offset = from;
        change({ index: target, isEnded: false, elapsedMs: before(target) + from });
        if (target !== index) report();
      }
    },

    dispose() {
      clock.clear(seeking);
      speech.end(speaker);
      clip.release();
    },
  };
}

export type NarrationTrack = ReturnType<typeof createNarrationTrack>;

/** Music that plays has set the device up already, and is spoken over. */
export async function setupAudio() {
  if (store.getState().player.isPlaying) return;
  await prepareNarrationAudio().catch(error => console.error('Failed to setup audio:', error));
}
