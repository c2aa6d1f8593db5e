/*
 * Plays one short sound at a time through a single audio element that is reused for each load. The
 * listed element events share one handler, which reads the element's present state and passes a
 * full status to the caller.
 */
import type { CreateClip } from './clip.types';

const EVENTS = ['loadeddata', 'playing', 'pause', 'timeupdate', 'seeked', 'ended', 'error'] as const;

export const createClip: CreateClip = onStatus => {
  const audio = new Audio();
  // The end and a failure come from the event type, so the next event reports both as false again.
  const tell = ({ type }: { type: string }) =>
    onStatus({
      isLoaded: audio.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA,
      isPlaying: !audio.paused && !audio.ended,
      currentTime: audio.currentTime,
      duration: Number.isFinite(audio.duration) ? audio.duration : 0,
      isFinished: type === 'ended',
      isFailed: type === 'error',
    });
  for (const event of EVENTS) audio.addEventListener(event, tell);
  return {
    load(url) {
      audio.pause();
      audio.src = url;
    },
    play: () =>
      void audio.play().catch((error: Error) => {
        // A pause that comes before the first sound is no failure.
        if (error.name !== 'AbortError') tell({ type: 'error' });
      }),
    pause: () => audio.pause(),
    seekTo(seconds) {
      audio.currentTime = seconds;
    },
    // The listeners go first, so that the pause and the emptied source are not reported as
    // changes.
    release() {
      for (const event of EVENTS) audio.removeEventListener(event, tell);
      audio.pause();
      audio.removeAttribute('src');
      audio.load();
    },
  };
};

/** A browser mixes the sounds of its pages by itself. */
export const prepareNarrationAudio = async () => {};
