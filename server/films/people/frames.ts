import type { Build, Face } from '../../../assets/src/world/people';

/** How somebody is built, beside those who are as most people are. */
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
  slim: [1, 1, 1, 1],
  thin: [1.04, 1, 0.97, 0.88],
  strong: [0.98, 1.02, 0.97, 1.16],
  stout: [0.92, 1, 1.02, 1.26],
  old: [0.93, 0.95, 1.06, 0.96, 11],
  child: [0.74, 0.78, 1.16, 0.8],
  dwarf: [0.56, 0.92, 1.26, 1.3],
  small: [0.62, 0.76, 1.26, 0.9],
  imp: [0.62, 0.76, 1.26, 0.86, 8],
  hulk: [0.9, 1.08, 0.9, 1.5, 4],
};
/** Neither a child nor grown. */
const YOUTH: Row = [0.97, 0.95, 1.06, 0.88];

/** From the hip to the ground, on straight legs. */
const [LEG, SOLE] = [184, 12];
/** From the hip to the chin, and from there to the crown. */
const [TRUNK, HEAD] = [125, 62];
/** As tall as everybody is drawn. */
const TALL = 396;

export function frameOf({ build = 'slim', lashes, isPlump, isYouth }: Face & { isYouth?: boolean }): Frame {
  const [legs, trunk, head, wide, stoop = 0] = isYouth ? YOUTH : BUILDS[build];
  const girth = wide * (lashes && build !== 'child' ? 0.97 : 1) * (isPlump && build !== 'stout' ? 1.2 : 1);
  return { legs, trunk, head, wide: girth, stoop, size: TALL / (SOLE + LEG * legs + TRUNK * trunk + HEAD * head) };
}
