import type { Shot } from './reel';

/** Seconds before its first frame, and pixels that are filmed in each. */
const [BEGINNING, PIXELS] = [3, 1_200_000];
/** So many are drawn by the way; as many again take as long as all the rest of their picture. */
const FEW = 8;

interface Film {
  width: number;
  height: number;
  seconds: number;
  shots?: readonly Pick<Shot, 'take'>[];
}

/** About how many seconds of a processor a film takes: whoever waits for a short one waits for no long one of others. */
export function effortOf({ width, height, seconds, shots = [] }: Film) {
  const crowd = Math.max(0, ...shots.map(({ take }) => take?.cast.length ?? 0));
  return BEGINNING + (Math.max(1, crowd / FEW) * seconds * width * height) / PIXELS;
}
