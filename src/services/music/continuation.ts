import { i18n } from '@/config/i18n';
import api from '@/helpers/net/api';
import { enqueueTracks, removeQueueRange, selectPlayer, setContext } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/ask';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { LeanTrack, PlayerContext } from '@/types/player';
import type { QueuePlayer } from './queuePlayer';
import { musicNsfwParams } from './session';
import { collectionContext, isCollection, partOf, playableTracks, toMediaItem } from './tracks';

/** So many collections are not offered again. */
const REMEMBERED = 40;
/** What follows is asked for when no more than this is left. */
const NEARLY_OVER = 3;

export interface CollectionAnswer {
  playlist?: MusicPlaylist;
  tracks?: MusicTrack[];
}
export interface RadioAnswer {
  tracks?: MusicTrack[];
  title?: string;
  imageUrl?: string;
}

interface Part {
  start: number;
  context: PlayerContext;
  /** The listener knows that it plays. */
  isKnown: boolean;
}

const state = () => selectPlayer(store.getState());
const known = () => new Set(state().queue.map(({ _id }) => _id));

/** Albums and playlists are followed by another one, stories by silence, everything else by the radio. */
const isFollowedByRadio = (context: PlayerContext | null) =>
  !context || ['radio', 'track', 'liked', 'artist'].includes(context.type);

const isNearlyOver = () => {
  const { queue, currentIndex } = state();
  return queue.length > 0 && queue.length - 1 - currentIndex <= NEARLY_OVER;
};

/** Lets a queue go on by itself when it runs out. */
export function createContinuation(native: Pick<QueuePlayer, 'append' | 'remove'>) {
  /** Collections that were heard or are up next, the oldest first. */
  const heard = new Set<string>();
  /** The collections that follow one another in the queue, and where each begins; none while there is only one. */
  let parts: Part[] = [];
  /** Where the radio begins behind a queue of its own. */
  let radioStart: number | null = null;
  let isExtending = false;
  let isStaging = false;

  function remember(id: string) {
    heard.add(id);
    if (heard.size > REMEMBERED) heard.delete(heard.values().next().value!);
  }

  function append(tracks: LeanTrack[], collectionId?: string) {
    const playable = tracks.filter(({ url }) => url);
    if (!playable.length) return;
    store.dispatch(enqueueTracks(playable));
    native.append(playable.map(track => toMediaItem(track, collectionId)));
  }

  async function extendRadio() {
    const mayGoOn = () => isFollowedByRadio(state().context) && state().repeatMode === 'off';
    if (isExtending || !mayGoOn() || !isNearlyOver()) return;
    isExtending = true;
    const { queue } = state();
    try {
      const { data } = await api.get<RadioAnswer>('music/radio/next');
      // Another queue has its own end.
      if (!mayGoOn() || state().queue !== queue) return;
      const queued = known();
      const tracks = playableTracks(data?.tracks).filter(({ _id }) => !queued.has(_id));
      if (!tracks.length) return;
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
    const isStaged = parts.some(({ start }) => start > state().currentIndex);
    if (isStaging || isStaged || !isCollection(context) || !mayGoOn() || !isNearlyOver()) return;
    isStaging = true;
    const { queue } = state();
    try {
      remember(context.id);
      const exclude = [...heard].join(',');
      const { data } = await api.get<CollectionAnswer>(`music/playlists/${context.id}/next-up`, {
        params: { exclude, ...musicNsfwParams() },
      });
      const next = data?.playlist;
      if (!next?._id) return;
      const { data: found } = await api.get<CollectionAnswer>(`music/playlists/${next._id}`, {
        params: { pageSize: 500, ...musicNsfwParams() },
      });
      if (!mayGoOn() || state().queue !== queue) return;
      const queued = known();
      const tracks = playableTracks(found?.tracks).filter(({ _id }) => !queued.has(_id));
      if (!tracks.length) return;
      if (!parts.length) parts = [{ start: 0, context, isKnown: true }];
      const part = { start: queue.length, context: collectionContext(next), isKnown: false };
      parts.push(part);
      remember(next._id);
      append(partOf(part.context, tracks), next._id);
    } catch (error) {
      console.warn('[MusicPlayer] next-up failed:', (error as Error).message);
    } finally {
      isStaging = false;
    }
  }

  /** Onward or back: what is heard belongs to another collection now. */
  function crossBoundary(index: number) {
    const part = parts.findLast(({ start }) => start <= index);
    if (!part || part.context.id === state().context?.id) return;
    store.dispatch(setContext(part.context));
    if (!part.isKnown && part.context.title) showMessage(i18n.t('music.upNext', { title: part.context.title }), 'info');
    part.isKnown = true;
  }

  function cut(from: number, to: number) {
    if (from >= to) return;
    native.remove(from, to);
    store.dispatch(removeQueueRange({ from, to }));
  }

  return {
    append,
    /** Another queue has begun, or none is left. */
    reset() {
      parts = [];
      radioStart = null;
    },
    /** The item at `index` is up. */
    moved(index: number) {
      crossBoundary(index);
      void extendRadio();
      void stageNext();
    },
    check() {
      void extendRadio();
      void stageNext();
    },
    /** Takes one item out, which is not up. */
    drop(index: number) {
      parts = parts.map(part => (part.start > index ? { ...part, start: part.start - 1 } : part));
      if (radioStart !== null && radioStart > index) radioStart -= 1;
      cut(index, index + 1);
    },
    /** A collection is gone: its songs go on under another name. */
    rename(id: string, context: PlayerContext) {
      parts = parts.map(part => (part.context.id === id ? { ...part, context } : part));
      if (state().context?.id === id) store.dispatch(setContext(context));
    },
    /** Leaves only what is being heard, which is now to be heard again. */
    trim() {
      const { currentIndex, queue } = state();
      const later = parts.filter(({ start }) => start > currentIndex);
      const begin = parts.findLast(({ start }) => start <= currentIndex)?.start ?? 0;
      let end = later[0]?.start ?? queue.length;
      for (const { context } of later) heard.delete(context.id);
      parts = [];
      if (radioStart !== null && currentIndex < radioStart) end = Math.min(end, radioStart);
      radioStart = null;
      cut(end, queue.length);
      cut(0, begin);
    },
  };
}
