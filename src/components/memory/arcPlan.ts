import { CHAPTERS_PER_ARC } from '@/helpers/story/storyMemory';

const within = (value: number, max: number) => Math.min(max, Math.max(CHAPTERS_PER_ARC.min, value));

/** Null means that the user hasn't selected a size or count. */
export function planArcs(uncovered: number, size: number | null, count: number | null) {
  const max = Math.min(uncovered, CHAPTERS_PER_ARC.max);
  /** Chapters per arc for the option "custom size": the selected size, or else half of the uncovered chapters. */
  const own = size ?? within(Math.floor(uncovered / 2), max);
  const arcSize = Math.min(size ?? uncovered, CHAPTERS_PER_ARC.max);
  const possible = Math.max(1, Math.floor(uncovered / arcSize));
  return {
    most: max,
    own,
    ownArcs: Math.floor(uncovered / own),
    left: uncovered % own,
    arcSize,
    possible,
    count: Math.min(count ?? possible, possible),
  };
}

/** The size that is selected at first if there are more chapters than one arc may cover; otherwise null. */
export const getPreselectedArcSize = (uncovered: number): number | null =>
  uncovered > CHAPTERS_PER_ARC.max ? CHAPTERS_PER_ARC.max : null;
