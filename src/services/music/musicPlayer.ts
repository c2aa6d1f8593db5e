/*
 * Runs music playback: it fills a queue player, mirrors that player's state into the Redux store
 * and offers commands such as play, skip, repeat and stop. Commands go down to `native`, and its
 * events come back through `events`, which update the store's index and playing flag. Collections
 * and radio pass through `loadAndPlay`, which fetches their tracks and hands them to `playQueue`,
 * where the old queue is replaced. Two guards keep overlapping work apart: `load` numbers the
 * queue changes, and `pendingQueueRequest` holds the fetch that can still be cancelled. The volume
 * sent to the player is derived from the user's setting and is not stored.
 */
import { AppState } from 'react-native';
import { i18n } from '@/config/i18n';
import { openChannelBetweenTabs } from '@/helpers/device/window/otherTabs';
import { isOffline, onBackOnline } from '@/helpers/device/window/watchOnline';
import { setMusicAudioMode } from '@/helpers/media/audioClip';
import api from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import {
  closePlayer,
  selectCurrentTrack,
  selectPlayer,
  setCurrentIndex,
  setIsBuffering,
  setIsPlaying,
  setQueue,
  setRepeatMode,
  setShuffle,
  setUserRepeatMode,
} from '@/redux/playerSlice';
import { setMusicVolume } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { AudioManager, GLOBAL_PLAYER_ID } from '@/services/sound/audioManager';
import { speechPlayback } from '@/services/sound/speechPlayback';
import { watchReduxStore } from '@/services/watchReduxStore';
import type { MusicPlaylist } from '@/types/music';
import type { LeanTrack, PlayerContext, RepeatMode } from '@/types/player';
import { refreshMusicBrowseTree } from './browseTree';
import { musicNsfwParams, registerPlayerSession, reportPlaybackPosition } from './playbackReport';
import { type CollectionTracksResponse, createQueueContinuation, type RadioTracksResponse } from './queueContinuation';
import { createQueuePlayer, type QueuePlayerEvents } from './queuePlayer';
import {
  addCollectionDetailsToTracks,
  createPlayerContextOfCollection,
  isCollectionContext,
  listPlayableTracks,
  trackToPlayerMediaItem,
} from './tracks';

export { toLeanTrack } from './tracks';

/** Position and length of the current track, in seconds. */
export interface PlaybackStatus {
  currentTime: number;
  duration: number;
}

const STATUS_MS = 500;
const PROGRESS_MS = 10_000;
const RETRY_MS = 2000;
const RETRIES = 2;
const FRESH_MS = 60_000;
const RESTART_AFTER_SECONDS = 3;
const VOLUME_UNDER_SPEECH = 0.2;
const VOLUME_IN_STORIES = 0.4;
const REPEAT_MODES: readonly RepeatMode[] = ['off', 'all', 'one'];

const { dispatch } = store;
/**
 * Reads the slice afresh on every call, because a value taken before a dispatch or an `await` may
 * be out of date afterwards.
 */
const state = () => selectPlayer(store.getState());

/** Only this service writes the store's `player` slice. */
export function createMusicPlayer(createPlayer = createQueuePlayer) {
  const listeners = new Set<(status: PlaybackStatus) => void>();
  const errorListeners = new Set<(message: string) => void>();
  // Fetched tracks by collection id; `at` is the time of the fetch in milliseconds, which
  // `playCollection` compares with `FRESH_MS`.
  const collections = new Map<string, { at: number; tracks: LeanTrack[] }>();
  let ticking: ReturnType<typeof setInterval> | undefined;
  let reportedAt = 0;
  let retries = 0;
  let hasSkippedPreviousTrack = false;
  // Goes up with each accepted queue and each stop. Code that waits keeps its own copy and gives
  // up if the number has changed meanwhile.
  let load = 0;
  // The one fetch whose tracks are to be played next. `what` identifies the request, so that a
  // repeated tap joins it instead of starting another.
  let pendingQueueRequest: { what: string; call: AbortController; done: Promise<void> } | null = null;

  // The handlers use `native`, `continuation` and `tabs`, which are assigned further down, so
  // `createPlayer` must not emit an event before it has returned.
  const events: QueuePlayerEvents = {
    onTransition(index) {
      retries = 0;
      hasSkippedPreviousTrack = false;
      // The index may already be in the store, for example when `playQueue` has just set it; then
      // there is nothing to dispatch.
      if (index !== state().currentIndex) dispatch(setCurrentIndex(index));
      continuation.moved(index);
    },
    onPlaying(isPlaying) {
      if (isPlaying !== state().isPlaying) dispatch(setIsPlaying(isPlaying));
      if (!isPlaying) return;
      void claim();
      tabs.tell('playing');
      // Restarts the reporting interval, so the first report comes about 10 seconds after playback
      // starts and not at once.
      reportedAt = Date.now();
    },
    // Phones don't run timers while the screen is off, so the progress events are used instead.
    onProgress() {
      if (Date.now() - reportedAt < PROGRESS_MS) return;
      reportedAt = Date.now();
      report();
    },
    onBuffering: isBuffering => void dispatch(setIsBuffering(isBuffering)),
    onError(message) {
      console.warn('[musicPlayer] playback error:', message);
      for (const tell of errorListeners) tell(message);
      if (retries < RETRIES) {
        retries += 1;
        // The wait grows with each attempt: 2000 ms before the first retry, 4000 ms before the
        // second. A third error leads to the branches below, and a transition to another track
        // sets the count back to zero.
        setTimeout(native.retry, RETRY_MS * retries);
      } else if (isOffline()) resumeWhenOnline();
      else passOver();
    },
  };
  const native = createPlayer(events);
  const continuation = createQueueContinuation(native);
  /** Connects the application's tabs in this browser: music that starts in one of them pauses the others. */
  const tabs = openChannelBetweenTabs<'playing'>('music', () => native.pause());
  /** Registered with `AudioManager`, so that other audio can pause the music. */
  const handle = { pause: native.pause, seekTo: native.seekTo };

  // Pauses now and plays again once the connection returns, but only if the same queue is loaded
  // and the same track is current. If the user has chosen something else or stopped the music in
  // the meantime, the callback does nothing beyond unsubscribing. It uses `stop`, so
  // `onBackOnline` must not call it before returning.
  function resumeWhenOnline() {
    native.pause();
    showMessage(i18n.t('music.player.goesOnWhenOnline'), 'error');
    const ours = load;
    const track = selectCurrentTrack(store.getState());
    const stop = onBackOnline(() => {
      stop();
      if (ours === load && track === selectCurrentTrack(store.getState())) native.play();
    });
  }

  /** After two errors in a row playback stops, because the cause is probably not the track. */
  function passOver() {
    const { queue, currentIndex } = state();
    const title = queue[currentIndex]?.title || i18n.t('music.untitled');
    showMessage(i18n.t('music.player.cannotPlay', { title }), 'error');
    if (hasSkippedPreviousTrack || currentIndex >= queue.length - 1) return native.pause();
    native.next();
    hasSkippedPreviousTrack = true;
  }

  // Sends the position of the current track. With no current track, or one without a media id,
  // nothing is sent.
  function report() {
    const track = selectCurrentTrack(store.getState());
    const { context } = state();
    const { mediaId } = track
      ? trackToPlayerMediaItem(track, isCollectionContext(context) ? context.id : undefined)
      : {};
    if (mediaId) void reportPlaybackPosition(mediaId, native.getProgress().position);
  }

  // Fetches a queue and plays it. The same `what` returns the promise of the running request,
  // while a different one cancels that request first. Failures are shown to the user here, so the
  // returned promise doesn't reject because of them.
  function loadAndPlay(what: string, find: (signal: AbortSignal) => Promise<Parameters<typeof service.playQueue>>) {
    if (pendingQueueRequest?.what === what) return pendingQueueRequest.done;
    giveUp();
    const call = new AbortController();
    const run = async () => {
      try {
        const queue = await find(call.signal);
        if (call.signal.aborted) return;
        // From here on the request counts as finished. Otherwise the `giveUp` inside `playQueue`
        // would abort this call's own signal, and the `catch` below would swallow a later error as
        // if it had been cancelled.
        pendingQueueRequest = null;
        if (queue[0].length) await service.playQueue(...queue);
        else showMessage(i18n.t('music.playlist.noTracks'), 'info');
      } catch (error) {
        // A cancelled request ends silently, because the user has already moved on to something
        // else.
        if (call.signal.aborted) return;
        pendingQueueRequest = null;
        console.error(`[MusicPlayer] ${what} failed:`, (error as Error).message);
        showMessage(userErrorMessage(error), 'error');
      }
    };
    const done = run();
    // `run` has already started, but it is still waiting at its first `await`, so its own clearing
    // of this variable comes later than this assignment.
    pendingQueueRequest = { what, call, done };
    return done;
  }
  function giveUp() {
    pendingQueueRequest?.call.abort();
    pendingQueueRequest = null;
  }

  function adjustVolume() {
    // The two reductions are not multiplied; speech takes precedence. With a user volume of 0.5,
    // music plays at 0.1 under speech, at 0.2 in a story and at 0.5 otherwise.
    const background = state().context?.type === 'story' ? VOLUME_IN_STORIES : 1;
    native.setVolume(service.getVolume() * (speechPlayback.isHeard.get() ? VOLUME_UNDER_SPEECH : background));
  }

  const getStatus = (): PlaybackStatus => {
    const { position, duration } = native.getProgress();
    return { currentTime: position, duration };
  };
  const claim = () => AudioManager.setCurrentPlayer(handle, GLOBAL_PLAYER_ID);
  const ensureMusicAudioSession = () =>
    setMusicAudioMode().catch(error => console.warn('[playback] ensureMusicAudioSession failed', error));

  const service = {
    getStatus,
    getPosition: () => getStatus().currentTime,

    subscribeErrors(listener: (message: string) => void) {
      errorListeners.add(listener);
      return () => void errorListeners.delete(listener);
    },

    /** Calls the listener with the position, immediately and then twice per second. */
    subscribeStatus(listener: (status: PlaybackStatus) => void) {
      listeners.add(listener);
      listener(getStatus());
      // One timer serves all listeners. It starts with the first and ends when the last
      // unsubscribes, so nothing ticks while nobody listens.
      ticking ??= setInterval(() => {
        const status = getStatus();
        // Goes through a copy, so listeners may subscribe or unsubscribe while they are being
        // called.
        for (const listener of [...listeners]) listener(status);
      }, STATUS_MS);
      return () => {
        listeners.delete(listener);
        if (listeners.size) return;
        clearInterval(ticking);
        ticking = undefined;
      };
    },

    /** If calls overlap, the last one wins. */
    async playQueue(
      entries: readonly (LeanTrack | null)[],
      start = 0,
      context: PlayerContext | null = null,
      { autoPlay = true } = {},
    ) {
      const collection = isCollectionContext(context) ? context : null;
      const tracks = addCollectionDetailsToTracks(
        collection,
        entries.filter((track): track is LeanTrack => Boolean(track?.url)),
      );
      // Without a playable track the call has no effect: the current queue, a pending request and
      // `load` stay as they are.
      if (!tracks.length) return;
      // Keeps the start inside the queue: with three tracks, 9 becomes 2 and -1 becomes 0.
      const index = Math.min(Math.max(0, start), tracks.length - 1);
      giveUp();
      load += 1;
      const ours = load;
      await ensureMusicAudioSession();
      // An outdated call must not claim the player, hence the check before it. The claim is
      // another wait, so the number is checked once more below.
      if (autoPlay && ours === load) await claim();
      if (ours !== load) return;
      // This request runs in the background, so that the new queue is shown without delay.
      void registerPlayerSession();
      void refreshMusicBrowseTree();
      dispatch(setQueue({ tracks, index, context }));
      continuation.reset();
      const { repeatMode, userRepeatMode, shuffle } = state();
      // Brings back the user's own repeat mode after a temporary one. Stories are excepted and
      // keep the mode that is in the store after `setQueue`.
      if (context?.type !== 'story' && repeatMode !== userRepeatMode) dispatch(setRepeatMode(userRepeatMode));
      // Has to follow `setQueue`, because the volume depends on the new context.
      adjustVolume();
      native.setRepeat(state().repeatMode);
      native.replace(
        tracks.map(track => trackToPlayerMediaItem(track, collection?.id)),
        index,
      );
      native.setShuffle(shuffle);
      if (autoPlay) native.play();
    },

    playTrack: (track: LeanTrack, context: PlayerContext = { type: 'track', id: track._id }) =>
      service.playQueue([track], 0, context),

    playAt(index: number) {
      if (index < 0 || index >= state().queue.length) return;
      native.skipTo(index);
      native.play();
    },

    addToQueue: (tracks: LeanTrack | LeanTrack[], collectionId?: string) =>
      continuation.append([tracks].flat(), collectionId),

    async playCollection(collection: MusicPlaylist) {
      const { _id } = collection;
      if (!_id) return;
      await loadAndPlay(`playCollection ${_id}`, async signal => {
        // The `undefined` check matters when nobody is signed in: a collection without `_userId`
        // would otherwise count as the user's own.
        const userId = store.getState().auth.user?._id;
        // The user's own collections are reloaded every time, because they may have added a track.
        const isOwn = userId !== undefined && collection._userId === userId;
        let known = collections.get(_id);
        // Another user's collection fetched 59 seconds ago comes from the cache; after 60 seconds
        // it is fetched again.
        if (isOwn || !known || Date.now() - known.at >= FRESH_MS) {
          const params = { pageSize: 500, ...musicNsfwParams() };
          const { data } = await api.get<CollectionTracksResponse>(`music/playlists/${_id}`, { params, signal });
          known = { at: Date.now(), tracks: listPlayableTracks(data?.tracks) };
          // Deletes expired collections from the cache, because one with lyrics can be large.
          for (const [id, { at }] of collections) if (known.at - at >= FRESH_MS) collections.delete(id);
          collections.set(_id, known);
        }
        return [known.tracks, 0, createPlayerContextOfCollection(collection)];
      });
    },

    playRadio: () =>
      loadAndPlay('playRadio', async signal => {
        const { data } = await api.get<RadioTracksResponse>('music/radio/next', { params: musicNsfwParams(), signal });
        const title = data?.title ?? i18n.t('music.radio.title');
        const context = { type: 'radio', id: 'radio', title, imageUrl: data?.imageUrl ?? null } as const;
        return [listPlayableTracks(data?.tracks), 0, context];
      }),

    pause: native.pause,
    async resume() {
      await ensureMusicAudioSession();
      await claim();
      native.play();
    },
    toggle: async () => (state().isPlaying ? native.pause() : service.resume()),

    next() {
      // Without shuffle, the last track is followed by the first, even if repeat is off: in a
      // queue of five, index 4 leads to 0.
      const { queue, currentIndex, shuffle } = state();
      // In shuffle mode, the last position of the queue is not necessarily the last track.
      if (!shuffle && queue.length && currentIndex >= queue.length - 1) service.playAt(0);
      else native.next();
    },
    async prev() {
      // Goes back only during the first 3 seconds of a track: at 2 seconds the previous one plays,
      // at 10 seconds the current one starts again. The first queue position also restarts.
      if (native.getProgress().position <= RESTART_AFTER_SECONDS && state().currentIndex > 0) return native.previous();
      native.seekTo(0);
      await service.resume();
    },
    seekTo: (seconds: number) => native.seekTo(Math.max(0, seconds)),
    /** The volume that the user has chosen, from 0 to 1; the music can be quieter than that. */
    setVolume(wanted: number) {
      const volume = Math.min(1, Math.max(0, wanted));
      dispatch(setMusicVolume(volume));
      adjustVolume();
    },
    getVolume: () => store.getState().setting.musicVolume,

    /** Sets a temporary repeat mode; the user's own one returns with the next queue. */
    setRepeat(mode: RepeatMode) {
      if (!REPEAT_MODES.includes(mode)) return;
      dispatch(setRepeatMode(mode));
      native.setRepeat(mode);
      if (mode === 'off') continuation.check();
      else continuation.trim();
    },
    cycleRepeatMode() {
      // The modes go round in the order off, all, one: from "one", (2 + 1) % 3 gives 0, which is
      // "off". Unlike `setRepeat` alone, this also saves the mode as the user's own.
      const mode = REPEAT_MODES[(REPEAT_MODES.indexOf(state().repeatMode) + 1) % REPEAT_MODES.length]!;
      service.setRepeat(mode);
      dispatch(setUserRepeatMode(mode));
      return mode;
    },
    setShuffleMode(isOn: boolean) {
      dispatch(setShuffle(isOn));
      native.setShuffle(isOn);
    },
    toggleShuffle() {
      service.setShuffleMode(!state().shuffle);
      return state().shuffle;
    },

    dropTrack(id: string) {
      const isGone = (track: LeanTrack | undefined) => track?._id === id;
      const { queue } = state();
      if (!queue.some(isGone)) return;
      // If no other track would remain, the whole player closes.
      if (queue.every(isGone)) return service.stop();
      while (service.isCurrentTrack(id)) native.next();
      // Goes backwards, so a removal doesn't shift the positions still to be checked. In a queue
      // of a, x, b, x, position 3 goes first and position 1 still holds x.
      for (let index = queue.length - 1; index >= 0; index -= 1) {
        if (isGone(state().queue[index])) continuation.drop(index);
      }
    },
    /** After an album or playlist was deleted, its tracks stay in the queue and link to their own pages. */
    dropCollection(id: string) {
      const track = selectCurrentTrack(store.getState());
      if (track) continuation.rename(id, { type: 'track', id: track._id });
    },

    isCurrentTrack: (id: string) => selectCurrentTrack(store.getState())?._id === id,

    stop() {
      giveUp();
      // Makes a `playQueue` that is still waiting give up; otherwise its music would start after
      // the stop.
      load += 1;
      native.stop();
      AudioManager.clearCurrentPlayer(GLOBAL_PLAYER_ID);
      continuation.reset();
      dispatch(closePlayer());
    },
  };

  speechPlayback.isHeard.subscribe(adjustVolume);

  // The system may have changed the playback state while the application was in the background.
  AppState.addEventListener('change', now => {
    if (now !== 'active' || !state().queue.length) return;
    // A negative index means there is no position to take over, so the store keeps its own.
    const index = native.getIndex();
    if (index >= 0 && index !== state().currentIndex) events.onTransition(index);
    if (native.isPlaying() !== state().isPlaying) dispatch(setIsPlaying(native.isPlaying()));
  });

  // Clears the queue when the user signs out.
  watchReduxStore(
    ({ auth }) => [auth.user !== null],
    isSomebody => !isSomebody && (pendingQueueRequest || state().queue.length > 0) && service.stop(),
  );

  return service;
}

/**
 * The shared instance is created on import, which also registers its listeners for speech,
 * application state and sign-out.
 */
export const MusicPlayerService = createMusicPlayer();
