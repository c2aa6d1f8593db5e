/*
 * Plays a list of spoken passages one after another through a single audio clip, as if they were
 * one recording. Passages come in through setChunks, which may be called repeatedly while the
 * narration is still being generated. The user's commands and the clip's events both lead to play,
 * pause or end, which update the observable state and send reports. Positions in the state refer
 * to the whole track, whereas the clip only knows the time within its passage, so the code
 * converts between the two.
 */
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';
import { createAudioClip, setNarrationAudioMode } from '@/helpers/media/audioClip';
import type { CreateAudioClip } from '@/helpers/media/audioClip.types';
import { store } from '@/redux/store';
import { speechPlayback } from '@/services/sound/speechPlayback';
import type { NarrationPassage } from '@/types/message';

/**
 * Sent when a passage starts, pauses or ends the track, and when a seek selects another passage
 * without playing. Progress within a passage only shows in the state.
 */
export interface NarrationPosition {
  state: 'playing' | 'paused' | 'ended';
  index: number;
  chunk: NarrationPassage;
  totalChunks: number;
  currentChunkText: string;
  allChunkTexts: string[];
  timestamp: number;
}

/**
 * While the track waits for a passage that isn't there yet, isPlaying stays true and index equals
 * the number of passages.
 */
interface NarrationState {
  index: number;
  isPlaying: boolean;
  isEnded: boolean;
  isLoaded: boolean;
  elapsedMs: number;
  totalMs: number;
}

interface Options {
  onReport?: (report: NarrationPosition) => void;
  clip?: CreateAudioClip;
  clock?: Clock;
}

/** While the user drags the progress bar, the position changes at most once in this time. */
const SEEK_REST_MS = 100;

export function createNarrationTrack({ onReport, clip: create = createAudioClip, clock = systemClock }: Options = {}) {
  let chunks: readonly NarrationPassage[] = [];
  let isGrowing = false;
  // Timer handle of the last seek. As long as it is set, further seeks and "finished" events are
  // ignored.
  let seeking: unknown;
  // Where toggle will start within the current passage, in milliseconds.
  let offsetMs = 0;
  // URL last given to the clip, which tells seek whether it can move within it without loading.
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
  // Start of a passage in the whole track: with lengths 2000, 3000 and 5000, index 2 gives 5000.
  // Passing the number of passages gives the total length.
  const before = (index: number) => chunks.slice(0, index).reduce((sum, chunk) => sum + lengthOf(chunk), 0);
  const change = (changes: Partial<NarrationState>) => state.set({ ...state.get(), ...changes });

  const report = (how?: NarrationPosition['state']) => {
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

  const recording = create(({ isLoaded, currentTime, isFinished, isFailed }) => {
    const { index, isPlaying } = state.get();
    // Drops events that arrive after pausing, which would otherwise overwrite the rewound
    // position, and events that arrive while waiting for a passage.
    if (!isPlaying || !chunks[index]) return;
    if (isFailed) return pause();
    change({ isLoaded, elapsedMs: before(index) + currentTime * 1000 });
    // Right after a seek, a "finished" event may still belong to the previous passage and would
    // skip the one just selected.
    if (!isFinished || seeking) return;
    // While the list is growing, this may go one past the last passage, and play then waits there.
    if (index < chunks.length - 1 || isGrowing) play(index + 1);
    else end();
  });

  function end() {
    speechPlayback.end(speaker);
    // If the track was waiting, the index is past the end. It must go back to the last passage, or
    // the report would find none and not be sent.
    const index = chunks.length - 1;
    change({ index, isPlaying: false, isEnded: true, elapsedMs: state.get().totalMs });
    report('ended');
  }

  /** Plays a passage from its start, or from a position in milliseconds. */
  function play(index: number, from = 0) {
    offsetMs = from;
    const chunk = chunks[index];
    // Must come before the state change below, which sets isPlaying. This way the audio is set up
    // when playback starts and not again between passages.
    if (!state.get().isPlaying) void setupAudio();
    speechPlayback.begin(speaker);
    // Set before loading, so that the clip's events are counted from the new passage.
    change({ index, isPlaying: true, isEnded: false, isLoaded: false, elapsedMs: before(index) + from });
    // All passages were played, but the narration is still being generated: the next passage will start by itself.
    if (!chunk) return;
    loaded = chunk.url;
    recording.load(chunk.url);
    if (from) recording.seekTo(from / 1000);
    recording.play();
    report();
  }

  function pause() {
    speechPlayback.end(speaker);
    recording.pause();
    // Pausing rewinds to the start of the passage: paused at 3500 ms in a passage that begins at
    // 2000, the track shows 2000 and resumes there.
    offsetMs = 0;
    change({ isPlaying: false, elapsedMs: before(state.get().index) });
    report();
  }

  // One shared object, so that begin and end are called with the same identity.
  const speaker = { pause };

  return {
    getState: state.get,
    subscribe: state.subscribe,

    /** Updates the list of passages. While it is growing, each new passage plays automatically. */
    setChunks(next: readonly NarrationPassage[], growing: boolean) {
      const held = chunks;
      // The first call with growing set counts as news even if the number of passages is the same.
      const hasNews = growing && (next.length !== held.length || !isGrowing);
      chunks = next;
      isGrowing = growing;
      const { index, isPlaying, totalMs } = state.get();
      if (before(chunks.length) !== totalMs) change({ totalMs: before(chunks.length) });
      if (!chunks.length) return;
      // A passage that is already playing isn't interrupted by a longer list. Playback starts if
      // the track was stopped, or if it was waiting for exactly this passage.
      if (hasNews && chunks[index] && (!isPlaying || !held[index])) play(index);
      // The narration is complete, and the last passage was already played.
      else if (!growing && isPlaying && !chunks[index]) end();
    },

    toggle() {
      if (!chunks.length) return;
      const { index, isPlaying, isEnded } = state.get();
      if (isEnded) play(0);
      else if (isPlaying) pause();
      else play(index, offsetMs);
    },

    /** Seeks to a position between 0 and 1 of the whole track. */
    seek(share: number) {
      const { totalMs, isPlaying, index } = state.get();
      // Without known lengths the total is 0, and a share of it means nothing.
      if (seeking || !totalMs) return;
      seeking = clock.set(() => {
        seeking = undefined;
      }, SEEK_REST_MS);
      const wanted = Math.min(1, Math.max(0, share)) * totalMs;
      // The comparison is strict, so a position on a boundary belongs to the later passage: 2000
      // ms selects the second one, at offset 0.
      const found = chunks.findIndex((chunk, i) => before(i) + lengthOf(chunk) > wanted);
      // A share of 1 is found in no passage and leads to the start of the first.
      const target = Math.max(0, found);
      const from = found < 0 ? 0 : wanted - before(found);
      // The right passage is already in the clip, so it only needs to move, without a new load or
      // report.
      if (isPlaying && target === index && loaded === chunks[target]?.url) {
        recording.seekTo(from / 1000);
        change({ elapsedMs: before(target) + from });
      } else if (isPlaying) play(target, from);
      else {
        // Nothing is loaded while stopped. The offset is kept for the next toggle.
        offsetMs = from;
        change({ index: target, isEnded: false, elapsedMs: before(target) + from });
        if (target !== index) report();
      }
    },

    dispose() {
      clock.clear(seeking);
      speechPlayback.end(speaker);
      recording.release();
    },
  };
}

export type NarrationTrack = ReturnType<typeof createNarrationTrack>;

/** Configures the device's audio for speech. This is not needed if music is playing, because it has done the same. */
export async function setupAudio() {
  if (store.getState().player.isPlaying) return;
  // The error is handled here, because play doesn't wait for this promise.
  await setNarrationAudioMode().catch(error => console.error('Failed to setup audio:', error));
}
