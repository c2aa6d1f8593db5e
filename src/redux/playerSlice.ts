/*
 * Mirrors the audio player for the interface: the queue, the position in it, the playback flags
 * and the visibility of the player. The current track is not stored but looked up from `queue` and
 * `currentIndex`, so reducers that shift entries must correct the index as well.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LeanTrack, PlayerContext, RepeatMode } from '@/types/player';
import { createStateFieldSetterFactory } from './setters';

/** Only the player service writes this state. */
interface PlayerSliceState {
  /** Must have the same entries in the same order as the native player's queue. */
  queue: LeanTrack[];
  /**
   * -1 until a queue is set.
   */
  currentIndex: number;
  isPlaying: boolean;
  isBuffering: boolean;
  /** The active repeat mode. A story's soundtrack can change it without changing the mode that the user has chosen. */
  repeatMode: RepeatMode;
  userRepeatMode: RepeatMode;
  shuffle: boolean;
  context: PlayerContext | null;
  playerVisible: boolean;
  playerExpanded: boolean;
}

const initialState: PlayerSliceState = {
  queue: [],
  currentIndex: -1,
  isPlaying: false,
  isBuffering: false,
  repeatMode: 'off',
  userRepeatMode: 'off',
  shuffle: false,
  context: null,
  playerVisible: false,
  playerExpanded: false,
};

const set = createStateFieldSetterFactory<PlayerSliceState>();

const playerSlice = createSlice({
  name: 'player',
  initialState,
  reducers: {
    // Replaces the queue as a whole. Without `index` it starts at the first track, and without
    // `context` the old context is cleared, since it described the previous queue. An empty list
    // hides the player.
    setQueue: (
      state,
      { payload }: PayloadAction<{ tracks: LeanTrack[]; index?: number; context?: PlayerContext | null }>,
    ) => {
      state.queue = payload.tracks;
      state.currentIndex = payload.index ?? 0;
      state.context = payload.context ?? null;
      state.playerVisible = payload.tracks.length > 0;
    },
    setCurrentIndex: set('currentIndex'),
    setIsPlaying: set('isPlaying'),
    setIsBuffering: set('isBuffering'),
    setRepeatMode: set('repeatMode'),
    setUserRepeatMode: set('userRepeatMode'),
    setShuffle: set('shuffle'),
    setContext: set('context'),
    setPlayerExpanded: set('playerExpanded'),
    // Appends without moving `currentIndex`, so what is current stays current.
    enqueueTracks: (state, { payload }: PayloadAction<LeanTrack[]>) => {
      state.queue.push(...payload);
      state.playerVisible = state.queue.length > 0;
    },
    /** The entry at `to` stays in the queue, and the current track stays current. */
    removeQueueRange: (state, { payload: { from, to } }: PayloadAction<{ from: number; to: number }>) => {
      state.queue.splice(from, to - from);
      // `to` is exclusive. Removing from 1 to 3 with index 3 deletes two entries and moves the
      // index to 1, where the same track now is. An index before `from` needs no shift.
      if (state.currentIndex >= to) state.currentIndex -= to - from;
    },
    patchQueueTrack: (state, { payload }: PayloadAction<{ _id: string; patch: Partial<LeanTrack> }>) => {
      // A track can be queued more than once, so the loop goes on after the first match.
      for (const track of state.queue) if (track._id === payload._id) Object.assign(track, payload.patch);
    },
    // Resets everything, including shuffle and the repeat mode that the user chose.
    closePlayer: () => initialState,
  },
});

export const selectPlayer = (state: { player: PlayerSliceState }) => state.player;
/**
 * Index -1, or one past the end, finds no entry and gives null.
 */
export const selectCurrentTrack = ({ player }: { player: PlayerSliceState }): LeanTrack | null =>
  player.queue[player.currentIndex] ?? null;

export const {
  setQueue,
  setCurrentIndex,
  setIsPlaying,
  setIsBuffering,
  setRepeatMode,
  setUserRepeatMode,
  setShuffle,
  setContext,
  setPlayerExpanded,
  enqueueTracks,
  removeQueueRange,
  patchQueueTrack,
  closePlayer,
} = playerSlice.actions;
export default playerSlice.reducer;
