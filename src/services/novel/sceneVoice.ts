import { createObservable } from '@/helpers/flow/observable';
import { createClip } from '@/helpers/media/clip';
import type { ClipStatus, CreateClip } from '@/helpers/media/clip.types';
import { roundTo } from '@/helpers/text/decimal';
import { setupAudio } from '@/services/message/media/narrationTrack';
import { speech } from '@/services/sound/speech';

/** How a scene stands among the others. */
export interface SceneStanding {
  url?: string | false;
  /** It is the one that is shown. */
  isActive: boolean;
  isPaused: boolean;
  /** Its pictures are there, or will not come. */
  isPictured: boolean;
}

interface Options {
  /** From 0 to 100. */
  onProgress: (percent: number) => void;
  onFinish: () => void;
  clip?: CreateClip;
  /** Has the device ready for speech. */
  prepare?: () => unknown;
}

const HIDDEN: SceneStanding = { isActive: false, isPaused: false, isPictured: false };

/**
 * The voice of one scene: it is fetched before its turn, heard from its beginning once the scene is to be seen, and
 * silent as soon as another one is.
 */
export function createSceneVoice({ onProgress, onFinish, clip: create = createClip, prepare = setupAudio }: Options) {
  let scene = HIDDEN;
  let isReady = false;
  /** A play call was made and no pause since; the player may not have told of it yet. */
  let isRequested = false;
  /** What the scene has to say was said, or was begun, since it is shown. */
  let heard: 'nothing' | 'begun' | 'all' = 'nothing';
  let loaded: string | null = null;
  let isReleased = false;
  /** The browser lets nothing be heard before its reader has touched the page. */
  const isBlocked = createObservable(false);

  const clip = create(follow);

  const speaker = { pause };

  function follow(status: ClipStatus) {
    if (isReleased) return;
    isReady = status.isLoaded;
    if (status.isFailed) {
      fallSilent();
      // What could not be fetched is asked for again when something else changes.
      if (!isReady) loaded = null;
      else isBlocked.set(scene.isActive);
      return;
    }
    if (!scene.isActive) return;
    if (status.isFinished) return finish();
    if (status.duration > 0 && status.currentTime > 0 && heard === 'begun')
      onProgress(roundTo((100 * status.currentTime) / status.duration, 2));
    apply();
  }

  function finish() {
    if (heard !== 'begun') return;
    heard = 'all';
    fallSilent();
    onFinish();
  }

  function pause() {
    if (!isRequested) return;
    fallSilent();
    clip.pause();
  }

  function fallSilent() {
    isRequested = false;
    speech.end(speaker);
  }

  function apply() {
    const { url, isActive, isPaused, isPictured } = scene;
    if (url && loaded !== url) {
      loaded = url;
      clip.load(url);
    }
    if (!isActive || isPaused) return pause();
    if (!url || !isReady || !isPictured || isBlocked.get() || heard === 'all') return;
    if (heard === 'nothing') {
      heard = 'begun';
      void prepare();
      clip.seekTo(0);
      onProgress(0);
    }
    if (isRequested) return;
    isRequested = true;
    speech.begin(speaker);
    clip.play();
  }

  return {
    isBlocked: isBlocked.get,
    subscribe: isBlocked.subscribe,

    show(next: SceneStanding) {
      if (next.isActive !== scene.isActive) {
        heard = 'nothing';
        isBlocked.set(false);
      }
      scene = next;
      apply();
    },

    /** Its reader has touched the page. */
    unblock() {
      isBlocked.set(false);
      apply();
    },

    release() {
      isReleased = true;
      fallSilent();
      clip.release();
    },
  };
}
