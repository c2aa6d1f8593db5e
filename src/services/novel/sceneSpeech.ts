import { createObservable } from '@/helpers/flow/observable';
import { createAudioClip } from '@/helpers/media/audioClip';
import type { AudioClipStatus, CreateAudioClip } from '@/helpers/media/audioClip.types';
import { roundTo } from '@/helpers/text/decimal';
import { setupAudio } from '@/services/message/media/narrationTrack';
import { speechPlayback } from '@/services/sound/speechPlayback';

export interface SceneSpeechState {
  url?: string | false;
  isActive: boolean;
  isPaused: boolean;
  /** True when the scene's pictures have loaded or failed. */
  isPictured: boolean;
}

interface Options {
  /** Called with the played part of the speech, from 0 to 100 percent. */
  onProgress: (percent: number) => void;
  onFinish: () => void;
  clip?: CreateAudioClip;
  /** Configures the device's audio for speech. */
  prepare?: () => unknown;
}

const HIDDEN: SceneSpeechState = { isActive: false, isPaused: false, isPictured: false };

export function createSceneSpeechPlayer({
  onProgress,
  onFinish,
  clip: create = createAudioClip,
  prepare = setupAudio,
}: Options) {
  let scene = HIDDEN;
  let isReady = false;
  /** True between the calls of `play` and `pause`, even if the audio player has not started yet. */
  let isRequested = false;
  let playedPart: 'nothing' | 'begun' | 'all' = 'nothing';
  let loaded: string | null = null;
  let isReleased = false;
  /** True if the browser doesn't allow audio yet, because the user has not clicked on the page. */
  const isBlocked = createObservable(false);

  const recording = create(follow);

  const speaker = { pause };

  function follow(status: AudioClipStatus) {
    if (isReleased) return;
    isReady = status.isLoaded;
    if (status.isFailed) {
      fallSilent();
      // If the download has failed, it is tried again at the next change of the scene.
      if (!isReady) loaded = null;
      else isBlocked.set(scene.isActive);
      return;
    }
    if (!scene.isActive) return;
    if (status.isFinished) return finish();
    if (status.duration > 0 && status.currentTime > 0 && playedPart === 'begun')
      onProgress(roundTo((100 * status.currentTime) / status.duration, 2));
    apply();
  }

  function finish() {
    if (playedPart !== 'begun') return;
    playedPart = 'all';
    fallSilent();
    onFinish();
  }

  function pause() {
    if (!isRequested) return;
    fallSilent();
    recording.pause();
  }

  function fallSilent() {
    isRequested = false;
    speechPlayback.end(speaker);
  }

  function apply() {
    const { url, isActive, isPaused, isPictured } = scene;
    if (url && loaded !== url) {
      loaded = url;
      recording.load(url);
    }
    if (!isActive || isPaused) return pause();
    if (!url || !isReady || !isPictured || isBlocked.get() || playedPart === 'all') return;
    if (playedPart === 'nothing') {
      playedPart = 'begun';
      void prepare();
      recording.seekTo(0);
      onProgress(0);
    }
    if (isRequested) return;
    isRequested = true;
    speechPlayback.begin(speaker);
    recording.play();
  }

  return {
    isBlocked: isBlocked.get,
    subscribe: isBlocked.subscribe,

    show(next: SceneSpeechState) {
      if (next.isActive !== scene.isActive) {
        playedPart = 'nothing';
        isBlocked.set(false);
      }
      scene = next;
      apply();
    },

    /** Called when the user has clicked on the page. */
    unblock() {
      isBlocked.set(false);
      apply();
    },

    release() {
      isReleased = true;
      fallSilent();
      recording.release();
    },
  };
}
