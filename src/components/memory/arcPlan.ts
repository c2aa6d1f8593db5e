import { ARC_SIZE } from '@/helpers/story/storyMemory';

const within = (value: number, max: number) => Math.min(max, Math.max(ARC_SIZE.min, value));

/**
 * Number and size of the arcs for chapters that aren't covered yet. Null means that the user hasn't selected a size or
 * count.
 */
export function arcPlan(uncovered: number, size: number | null, count: number | null) {
  const max = Math.min(uncovered, ARC_SIZE.max);
  /** The selected size, or the default for a custom size. */
  const own = size ?? within(Math.floor(uncovered / 2), max);
  const arcSize = Math.min(size ?? uncovered, ARC_SIZE.max);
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

/** If there are more chapters than one arc allows, a size is preselected. */
export const firstSize = (uncovered: number): number | null => (uncovered > ARC_SIZE.max ? ARC_SIZE.max : null);
