import type { VideoSceneBeat } from '@/types/message';

/** Which beat of a film is on the screen. */
interface BeatPlace {
  index: number;
  /** How many clips there were. */
  clips: number;
  /** The beat starts by itself: the one before has played to its end. */
  autoPlay: boolean;
  /** When somebody last went to another beat by hand. */
  movedAt: number;
}

/** Whoever has just gone to another beat is not taken on by the end of the last one. */
const GRACE_MS = 500;

const hasClip = ({ mediaSnapshot }: VideoSceneBeat) => Boolean(mediaSnapshot?.url);
const clipsOf = (beats: readonly VideoSceneBeat[]) => beats.filter(hasClip).length;

export const firstBeat = (beats: readonly VideoSceneBeat[]): BeatPlace => ({
  index: 0,
  clips: clipsOf(beats),
  autoPlay: false,
  movedAt: 0,
});

/** Follows the clips as they come: the newest is shown, wherever one was. */
export function followClips(place: BeatPlace, beats: readonly VideoSceneBeat[]): BeatPlace {
  const clips = clipsOf(beats);
  const index = clips > place.clips ? beats.findLastIndex(hasClip) : Math.min(place.index, beats.length - 1);
  return clips === place.clips && index === place.index ? place : { ...place, index, clips };
}

export const afterBeat = (place: BeatPlace, beats: readonly VideoSceneBeat[], now = Date.now()): BeatPlace =>
  now - place.movedAt < GRACE_MS || place.index >= beats.length - 1
    ? place
    : { ...place, index: place.index + 1, autoPlay: true };

export const moveToBeat = (place: BeatPlace, index: number, now = Date.now()): BeatPlace => ({
  ...place,
  index,
  autoPlay: false,
  movedAt: now,
});
