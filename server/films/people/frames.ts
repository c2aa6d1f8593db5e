import type { Build, Face } from '../../../assets/src/world/people';

/** How somebody is built, beside those who are as most people are. */
export interface Frame {
  legs: number;
  head: number;
  wide: number;
  /** Bent by so many degrees, whatever they do. */
  stoop: number;
  /** So that everybody is as tall as others are drawn. */
  size: number;
}

const BUILDS: Record<Build, readonly [legs: number, head: number, wide: number, stoop?: number]> = {
  slim: [1, 1, 1],
  thin: [1.04, 0.95, 0.86],
  strong: [0.98, 0.95, 1.2],
  stout: [0.88, 0.98, 1.34],
  old: [0.92, 1, 0.98, 5],
  child: [0.62, 1.2, 0.86],
  dwarf: [0.5, 1.14, 1.3],
  small: [0.56, 1.22, 0.92],
  imp: [0.56, 1.22, 0.88, 8],
  hulk: [0.9, 0.84, 1.6, 4],
};

/** From the hip to the ground, on straight legs. */
const [LEG, SOLE] = [154, 12];
/** From the hip to the crown, for a head of the usual size. */
const [TRUNK, HEAD] = [106, 122];
/** As tall as everybody is drawn. */
const TALL = 396;

export function frameOf({ build = 'slim', lashes, isPlump }: Face): Frame {
  const [legs, head, wide, stoop = 0] = BUILDS[build];
  const girth = wide * (lashes && build !== 'child' ? 0.92 : 1) * (isPlump && build !== 'stout' ? 1.24 : 1);
  return { legs, head, wide: girth, stoop, size: TALL / (SOLE + LEG * legs + TRUNK + HEAD * head) };
}
