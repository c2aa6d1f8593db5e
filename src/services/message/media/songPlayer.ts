/*
 * Plays one song at a time through a single audio clip and publishes its state to subscribers.
 * play() first claims the shared AudioManager, then loads the song if necessary and starts it; the
 * clip's status reports later turn pending into playing. AudioManager knows the current track by
 * its key, so the player pauses when another key takes over and ignores playing reports that
 * aren't its own. After dispose() the clip is released and the player can't be used again.
 */
import { createObservable } from '@/helpers/flow/observable';
import { createAudioClip } from '@/helpers/media/audioClip';
import type { AudioClipStatus, CreateAudioClip } from '@/helpers/media/audioClip.types';
import { AudioManager } from '@/services/sound/audioManager';
import type { MusicScene } from '@/types/message';

export interface SongPlayerState {
  /** Key of the song in the player. `pending` is the one that was requested and is not playing yet. */
  loaded: string | null;
  pending: string | null;
  isPlaying: boolean;
  currentTime: number;
  duration: number;
}

const SILENT: SongPlayerState = { loaded: null, pending: null, isPlaying: false, currentTime: 0, duration: 0 };

export const createSongPreviewKey = (sceneId: string, take: number) => `${take ? 'previewAlt' : 'preview'}-${sceneId}`;
export const createSongTrackKey = (sceneId: string, index: number) => `track-${sceneId}-${index}`;

export function createSongPlayer(create: CreateAudioClip = createAudioClip) {
  const state = createObservable(SILENT);
  const change = (changes: Partial<SongPlayerState>) => state.set({ ...state.get(), ...changes });
  // Ids of scenes whose preview was already started by greet, kept as long as the player exists.
  const heard = new Set<string>();
  // Set while play() waits for AudioManager. Further play calls are ignored, and the subscription
  // below doesn't pause.
  let isBusy = false;
  // Set after a real failure, so that prepare loads the same song again. A refused start doesn't
  // set it.
  let isBroken = false;
  // Tells a play() that is still waiting that the player was disposed of meanwhile.
  let isGone = false;

  const recording = create(({ isPlaying, isFailed, isRefused, isFinished, currentTime, duration }: AudioClipStatus) => {
    const { loaded, pending } = state.get();
    const isOurs = loaded !== null && AudioManager.isCurrentlyPlaying(loaded);
    const isSettled = isPlaying || isFailed;
    if (isFailed && !isRefused) isBroken = true;
    // pending survives reports in which the clip neither plays nor has failed, such as those
    // during loading.
    change({ isPlaying: isPlaying && isOurs, currentTime, duration, pending: isSettled ? null : pending });
    if (isFinished) stop();
  });
  const pause = () => recording.pause();
  function stop() {
    recording.pause();
    recording.seekTo(0);
  }
  function prepare(key: string, url: string) {
    const { loaded } = state.get();
    // A song that is already loaded keeps its position, so play() resumes it after a pause.
    if (loaded === key && !isBroken) return;
    isBroken = false;
    recording.load(url);
    change({ ...SILENT, loaded: key });
    if (loaded !== null && loaded !== key) AudioManager.clearCurrentPlayer(loaded);
  }
  const leave = AudioManager.subscribe(current => {
    const { loaded } = state.get();
    // During play() the current key can already be the new one while loaded still holds the
    // previous song.
    if (loaded !== null && current !== loaded && !isBusy) pause();
  });

  async function play(key: string, url: string | undefined) {
    if (!url || isBusy) return;
    isBusy = true;
    change({ pending: key });
    const isFree = await AudioManager.setCurrentPlayer(recording, key);
    // The clip has been released by now, so it isn't touched; only the claim on AudioManager is
    // given back.
    if (isGone) return AudioManager.clearCurrentPlayer(key);
    if (!isFree) change({ pending: null });
    else {
      prepare(key, url);
      // prepare resets pending when it loads a song, so it is set once more.
      change({ pending: key });
      recording.play();
    }
    isBusy = false;
  }

  return {
    getState: state.get,
    subscribe: state.subscribe,
    play,
    pause,
    stop,
    prepare,
    seekTo: recording.seekTo,

    /** Plays the preview of a new song automatically, but only once. */
    greet(scenes: readonly MusicScene[]) {
      const ready = scenes.find(
        ({ _id, status, previewUrl }) => previewUrl && status === 'generating' && !heard.has(_id),
      );
      if (!ready) return;
      // Noted before playing, so a repeated call with the same scenes doesn't start the preview
      // again.
      heard.add(ready._id);
      void play(createSongPreviewKey(ready._id, 0), ready.previewUrl);
    },

    dispose() {
      const { loaded } = state.get();
      isGone = true;
      // Unsubscribing comes first. Otherwise clearing the current player could lead to pause() on
      // a released clip.
      leave();
      recording.release();
      if (loaded !== null) AudioManager.clearCurrentPlayer(loaded);
    },
  };
}

export type SongPlayer = ReturnType<typeof createSongPlayer>;

/** A song that is not finished after this time counts as failed. */
const LONGEST_MS = 15 * 60_000;

/** "timed-out" means that the server never reported a result. */
export function getSongStatus({ status, createdAt }: MusicScene, now = Date.now()) {
  // A missing createdAt gives NaN, for which the comparison is false, so such a song stays
  // 'generating'.
  const isLate = status === 'generating' && now - Date.parse(createdAt ?? '') > LONGEST_MS;
  return isLate ? 'timed-out' : status;
}
