import { ARC_SIZE } from '@/helpers/story/storyMemory';

const within = (value: number, max: number) => Math.min(max, Math.max(ARC_SIZE.min, value));

/** What comes of the chapters that no arc covers yet, with the size and the number of arcs that were chosen, if any. */
export function arcPlan(uncovered: number, size: number | null, count: number | null) {
  const max = Math.min(uncovered, ARC_SIZE.max);
  /** A size of one's own: the chosen one, or the one to begin with. */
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

/** More than an arc can take begins with a size. */
export const firstSize = (uncovered: number): number | null => (uncovered > ARC_SIZE.max ? ARC_SIZE.max : null);
