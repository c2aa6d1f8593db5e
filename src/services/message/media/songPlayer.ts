import { createObservable } from '@/helpers/flow/observable';
import { createClip } from '@/helpers/media/clip';
import type { ClipStatus, CreateClip } from '@/helpers/media/clip.types';
import { AudioManager } from '@/services/sound/audioManager';
import type { MusicScene } from '@/types/message';

export interface SongState {
  /** What the player holds, and what it was last asked for and has yet to be heard. */
  loaded: string | null;
  pending: string | null;
  isPlaying: boolean;
  currentTime: number;
  duration: number;
}

const SILENT: SongState = { loaded: null, pending: null, isPlaying: false, currentTime: 0, duration: 0 };

/** Names of what can be heard of a song: its takes while it is composed, its tracks when it is done. */
export const takeKey = (sceneId: string, take: number) => `${take ? 'previewAlt' : 'preview'}-${sceneId}`;
export const trackKey = (sceneId: string, index: number) => `track-${sceneId}-${index}`;

/** One player for all songs of a reply. It plays only while nothing else does. */
export function createSongPlayer(create: CreateClip = createClip) {
  const state = createObservable(SILENT);
  const change = (news: Partial<SongState>) => state.set({ ...state.get(), ...news });
  const heard = new Set<string>();
  let isBusy = false;
  let isBroken = false;
  let isGone = false;

  const clip = create(({ isPlaying, isFailed, isRefused, isFinished, currentTime, duration }: ClipStatus) => {
    const { loaded, pending } = state.get();
    const isOurs = loaded !== null && AudioManager.isCurrentlyPlaying(loaded);
    const isSettled = isPlaying || isFailed;
    if (isFailed && !isRefused) isBroken = true;
    change({ isPlaying: isPlaying && isOurs, currentTime, duration, pending: isSettled ? null : pending });
    if (isFinished) stop();
  });
  const pause = () => clip.pause();
  function stop() {
    clip.pause();
    clip.seekTo(0);
  }
  function prepare(key: string, url: string) {
    const { loaded } = state.get();
    if (loaded === key && !isBroken) return;
    isBroken = false;
    clip.load(url);
    change({ ...SILENT, loaded: key });
    if (loaded !== null && loaded !== key) AudioManager.clearCurrentPlayer(loaded);
  }
  const leave = AudioManager.subscribe(current => {
    const { loaded } = state.get();
    if (loaded !== null && current !== loaded && !isBusy) pause();
  });

  async function play(key: string, url: string | undefined) {
    if (!url || isBusy) return;
    isBusy = true;
    change({ pending: key });
    const isFree = await AudioManager.setCurrentPlayer(clip, key);
    if (isGone) return AudioManager.clearCurrentPlayer(key);
    if (!isFree) change({ pending: null });
    else {
      prepare(key, url);
      change({ pending: key });
      clip.play();
    }
    isBusy = false;
  }

  return {
    getState: state.get,
    subscribe: state.subscribe,
    play,
    pause,
    /** Falls silent, and is at its beginning again. */
    stop,
    /** Holds a sound ready, at its beginning, without a sound. */
    prepare,
    seekTo: clip.seekTo,

    /** The first take of a song is heard as soon as there is one, once. */
    greet(scenes: readonly MusicScene[]) {
      const ready = scenes.find(
        ({ _id, status, previewUrl }) => previewUrl && status === 'generating' && !heard.has(_id),
      );
      if (!ready) return;
      heard.add(ready._id);
      void play(takeKey(ready._id, 0), ready.previewUrl);
    },

    dispose() {
      const { loaded } = state.get();
      isGone = true;
      leave();
      clip.release();
      if (loaded !== null) AudioManager.clearCurrentPlayer(loaded);
    },
  };
}

export type SongPlayer = ReturnType<typeof createSongPlayer>;

/** A song that is not done after this long will not be. */
const LONGEST_MS = 15 * 60_000;

/** Where a song stands; "timed-out" is a failure that nobody reported. */
export function songStatus({ status, createdAt }: MusicScene, now = Date.now()) {
  const isLate = status === 'generating' && now - Date.parse(createdAt ?? '') > LONGEST_MS;
  return isLate ? 'timed-out' : status;
}
