import { isStout } from '../../../art/creatures/beasts';
import type { Build, Face } from '../../../art/heads/people';

/** How somebody is built. Heads are large, as in a picture book: what is felt is seen from across the room. */
export interface Frame {
  legs: number;
  trunk: number;
  head: number;
  wide: number;
  /** Bent by so many degrees, whatever they do. */
  stoop: number;
  /** So that everybody is as tall as others are drawn. */
  size: number;
}

type Row = readonly [legs: number, trunk: number, head: number, wide: number, stoop?: number];
const BUILDS: Record<Build, Row> = {
  slim: [0.88, 0.96, 1.42, 1],
  thin: [0.94, 0.96, 1.36, 0.88],
  strong: [0.86, 1, 1.34, 1.2],
  stout: [0.8, 0.98, 1.42, 1.32],
  old: [0.8, 0.9, 1.46, 0.98, 11],
  child: [0.64, 0.74, 1.56, 0.84],
  dwarf: [0.5, 0.88, 1.6, 1.34],
  small: [0.56, 0.72, 1.6, 0.92],
  imp: [0.56, 0.72, 1.6, 0.88, 8],
  hulk: [0.82, 1.08, 1.14, 1.54, 4],
};
/** Animals in clothes are round, with short legs and a head as large as their body: so they are in picture books. */
const BEAST: Row = [0.56, 0.84, 1.62, 1.16];
const STOUT_BEAST: Row = [0.46, 0.94, 1.62, 1.5];
/** A head with ears and a muzzle is so much higher than others. */
const MUZZLED = 1.4;
/** Neither a child nor grown. */
const YOUTH: Row = [0.84, 0.9, 1.48, 0.88];

/** From the hip to the ground, on straight legs. */
const [LEG, SOLE] = [184, 12];
/** From the hip to the chin, and from there to the crown. */
const [TRUNK, HEAD] = [125, 62];
/** As tall as everybody is drawn. */
const TALL = 396;

export function frameOf({ build = 'slim', beast, lashes, isPlump, isYouth }: Face & { isYouth?: boolean }): Frame {
  const [legs, trunk, head, wide, stoop = 0] = beast
    ? isStout(beast)
      ? STOUT_BEAST
      : BEAST
    : isYouth
      ? YOUTH
      : BUILDS[build];
  const girth = wide * (lashes && build !== 'child' ? 0.97 : 1) * (isPlump && build !== 'stout' ? 1.2 : 1);
  const high = SOLE + LEG * legs + TRUNK * trunk + HEAD * head * (beast ? MUZZLED : 1);
  return { legs, trunk, head, wide: girth, stoop, size: TALL / high };
}
