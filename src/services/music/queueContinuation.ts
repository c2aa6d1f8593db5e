/*
 * Keeps music playing near the end of the queue by appending radio tracks or another album or
 * playlist, depending on the player's context. Tracks are added to and removed from both the store
 * and the native player, because an index must mean the same track in both. The start positions of
 * appended parts are kept here, to switch the context when playback enters a part and to cut the
 * additions off again. They aren't derived from the queue, so removals must go through `drop`, and
 * a new queue needs `reset`.
 */
import { i18n } from '@/config/i18n';
import api from '@/helpers/net/api';
import { enqueueTracks, removeQueueRange, selectPlayer, setContext } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { LeanTrack, PlayerContext } from '@/types/player';
import { musicNsfwParams } from './playbackReport';
import type { QueuePlayer } from './queuePlayer';
import {
  addCollectionDetailsToTracks,
  createPlayerContextOfCollection,
  isCollectionContext,
  listPlayableTracks,
  trackToPlayerMediaItem,
} from './tracks';

const MAX_REMEMBERED_COLLECTIONS = 40;
const TRACKS_LEFT_BEFORE_LOADING = 3;

export interface CollectionTracksResponse {
  playlist?: MusicPlaylist;
  tracks?: MusicTrack[];
}
export interface RadioTracksResponse {
  tracks?: MusicTrack[];
  title?: string;
  imageUrl?: string;
}

/**
 * A part reaches from `start` to the start of the next part, or to the end of the queue.
 */
interface Part {
  start: number;
  context: PlayerContext;
  /** True if the user has already seen a message that this collection is playing. */
  isKnown: boolean;
}

const state = () => selectPlayer(store.getState());
const known = () => new Set(state().queue.map(({ _id }) => _id));

/**
 * Whether the radio plays at the end of the queue. After an album or playlist, another one is played instead, and after
 * a story's soundtrack nothing.
 */
const isFollowedByRadio = (context: PlayerContext | null) =>
  !context || ['radio', 'track', 'liked', 'artist'].includes(context.type);

/**
 * In a queue of 10 tracks this is true from index 6, because 10 - 1 - 6 = 3. An empty queue is
 * never nearly over.
 */
const isNearlyOver = () => {
  const { queue, currentIndex } = state();
  return queue.length > 0 && queue.length - 1 - currentIndex <= TRACKS_LEFT_BEFORE_LOADING;
};

export function createQueueContinuation(native: Pick<QueuePlayer, 'append' | 'remove'>) {
  /** Ids of collections that were played or are queued, oldest first. */
  const heard = new Set<string>();
  /** The collections in the queue with their start positions; empty if there is only one. */
  let parts: Part[] = [];
  // Index of the first radio track that was added behind other music. It stays null if the context
  // itself is a radio, because then there is no border to keep.
  let radioStart: number | null = null;
  let isExtending = false;
  let isStaging = false;

  function remember(id: string) {
    heard.add(id);
    // A Set keeps the order of insertion, so its first value is the oldest id. Adding a known id
    // again doesn't make it newer.
    if (heard.size > MAX_REMEMBERED_COLLECTIONS) heard.delete(heard.values().next().value!);
  }

  function append(tracks: LeanTrack[], collectionId?: string) {
    // Filtered before both calls, so that the store and the player receive the same tracks and
    // their indexes stay equal.
    const playable = tracks.filter(({ url }) => url);
    if (!playable.length) return;
    store.dispatch(enqueueTracks(playable));
    native.append(playable.map(track => trackToPlayerMediaItem(track, collectionId)));
  }

  async function extendRadio() {
    const mayGoOn = () => isFollowedByRadio(state().context) && state().repeatMode === 'off';
    if (isExtending || !mayGoOn() || !isNearlyOver()) return;
    isExtending = true;
    // Compared by identity after the request. Any change to the queue creates a new array in the
    // store, and the answer is then dropped.
    const { queue } = state();
    try {
      const { data } = await api.get<RadioTracksResponse>('music/radio/next');
      // The queue was replaced while the request was running.
      if (!mayGoOn() || state().queue !== queue) return;
      const queued = known();
      const tracks = listPlayableTracks(data?.tracks).filter(({ _id }) => !queued.has(_id));
      if (!tracks.length) return;
      // With 8 tracks in the queue, the radio starts at index 8. Later extensions keep this first
      // value.
      if (state().context?.type !== 'radio') radioStart ??= queue.length;
      append(tracks);
    } catch (error) {
      console.warn('[MusicPlayer] radio extend failed:', (error as Error).message);
    } finally {
      isExtending = false;
    }
  }

  async function stageNext() {
    const { context } = state();
    const mayGoOn = () => state().repeatMode === 'off' && !state().shuffle && state().context?.id === context?.id;
    // A part that starts after the current track is already waiting, so no further one is
    // requested until playback reaches it.
    const isStaged = parts.some(({ start }) => start > state().currentIndex);
    if (isStaging || isStaged || !isCollectionContext(context) || !mayGoOn() || !isNearlyOver()) return;
    isStaging = true;
    const { queue } = state();
    try {
      // Done before the list is built, so that the current collection is excluded from the
      // suggestions too.
      remember(context.id);
      const exclude = [...heard].join(',');
      const { data } = await api.get<CollectionTracksResponse>(`music/playlists/${context.id}/next-up`, {
        params: { exclude, ...musicNsfwParams() },
      });
      const next = data?.playlist;
      if (!next?._id) return;
      const { data: found } = await api.get<CollectionTracksResponse>(`music/playlists/${next._id}`, {
        params: { pageSize: 500, ...musicNsfwParams() },
      });
      if (!mayGoOn() || state().queue !== queue) return;
      const queued = known();
      const tracks = listPlayableTracks(found?.tracks).filter(({ _id }) => !queued.has(_id));
      if (!tracks.length) return;
      // The collection that is already playing becomes the first part, so that its context returns
      // if the user goes back to it.
      if (!parts.length) parts = [{ start: 0, context, isKnown: true }];
      // The length before appending is the index of the first new track: with 12 tracks in the
      // queue, the new part starts at 12.
      const part = { start: queue.length, context: createPlayerContextOfCollection(next), isKnown: false };
      parts.push(part);
      remember(next._id);
      append(addCollectionDetailsToTracks(part.context, tracks), next._id);
    } catch (error) {
      console.warn('[MusicPlayer] next-up failed:', (error as Error).message);
    } finally {
      isStaging = false;
    }
  }

  function updateCurrentCollection(index: number) {
    // With parts starting at 0 and 12, index 11 belongs to the first and index 12 to the second.
    // Without parts the context is left alone.
    const part = parts.findLast(({ start }) => start <= index);
    if (!part || part.context.id === state().context?.id) return;
    store.dispatch(setContext(part.context));
    if (!part.isKnown && part.context.title) showMessage(i18n.t('music.upNext', { title: part.context.title }), 'info');
    // Kept in the part, so crossing the border again changes the context but doesn't repeat the
    // message.
    part.isKnown = true;
  }

  function cut(from: number, to: number) {
    if (from >= to) return;
    native.remove(from, to);
    store.dispatch(removeQueueRange({ from, to }));
  }

  return {
    append,
    // The ids in `heard` survive, so collections played earlier remain excluded after the queue is
    // replaced.
    reset() {
      parts = [];
      radioStart = null;
    },
    /** Called when the track at `index` starts. */
    moved(index: number) {
      // Comes first because the two calls below choose by the context, which may change here.
      updateCurrentCollection(index);
      void extendRadio();
      void stageNext();
    },
    check() {
      void extendRadio();
      void stageNext();
    },
    /** Removes a track that is not playing. */
    drop(index: number) {
      // Only parts behind the removed track move: with starts 0 and 12, dropping index 5 gives 0
      // and 11. A start equal to `index` stays, because the following track takes that place.
      parts = parts.map(part => (part.start > index ? { ...part, start: part.start - 1 } : part));
      if (radioStart !== null && radioStart > index) radioStart -= 1;
      cut(index, index + 1);
    },
    /** After a collection was deleted, its queued tracks link to the page in `context` instead. */
    rename(id: string, context: PlayerContext) {
      parts = parts.map(part => (part.context.id === id ? { ...part, context } : part));
      if (state().context?.id === id) store.dispatch(setContext(context));
    },
    /** Removes all tracks except the current one, which is going to be repeated. */
    trim() {
      // Keeps the part that contains the current track. With starts 0, 12 and 20, 25 tracks and
      // index 14, the tracks 20 to 24 and then 0 to 11 are removed.
      const { currentIndex, queue } = state();
      const later = parts.filter(({ start }) => start > currentIndex);
      const begin = parts.findLast(({ start }) => start <= currentIndex)?.start ?? 0;
      let end = later[0]?.start ?? queue.length;
      // These collections were queued but not reached, so they may be suggested again.
      for (const { context } of later) heard.delete(context.id);
      parts = [];
      // Radio tracks behind the current one are cut off as well. If the radio is already playing,
      // they stay.
      if (radioStart !== null && currentIndex < radioStart) end = Math.min(end, radioStart);
      radioStart = null;
      // The end is cut first, because removing tracks at the beginning would shift the positions
      // calculated above.
      cut(end, queue.length);
      cut(0, begin);
    },
  };
}
