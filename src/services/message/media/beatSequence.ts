import type { VideoSceneBeat } from '@/types/message';

/** The position in a video scene. A beat is one part of the scene, with its own video. */
interface BeatPlace {
  index: number;
  /** Number of finished videos when the scene was last updated. */
  clips: number;
  /** True if the beat starts by itself, because the previous one has ended. */
  autoPlay: boolean;
  /** Time when the user last selected a beat. */
  movedAt: number;
}

/**
 * If the user has selected a beat within this time (in milliseconds), the end of the previous beat doesn't change the
 * selection.
 */
const GRACE_MS = 500;

const hasClip = ({ mediaSnapshot }: VideoSceneBeat) => Boolean(mediaSnapshot?.url);
const clipsOf = (beats: readonly VideoSceneBeat[]) => beats.filter(hasClip).length;

export const createInitialBeatPosition = (beats: readonly VideoSceneBeat[]): BeatPlace => ({
  index: 0,
  clips: clipsOf(beats),
  autoPlay: false,
  movedAt: 0,
});

export function moveToNewestClip(place: BeatPlace, beats: readonly VideoSceneBeat[]): BeatPlace {
  const clips = clipsOf(beats);
  const index = clips > place.clips ? beats.findLastIndex(hasClip) : Math.min(place.index, beats.length - 1);
  return clips === place.clips && index === place.index ? place : { ...place, index, clips };
}

export const moveToNextBeat = (place: BeatPlace, beats: readonly VideoSceneBeat[], now = Date.now()): BeatPlace =>
  now - place.movedAt < GRACE_MS || place.index >= beats.length - 1
    ? place
    : { ...place, index: place.index + 1, autoPlay: true };

export const moveToBeat = (place: BeatPlace, index: number, now = Date.now()): BeatPlace => ({
  ...place,
  index,
  autoPlay: false,
  movedAt: now,
});
