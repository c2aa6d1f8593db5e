import { bearingOf, playerBearing } from './bearings';
import { builds, type PoseName } from './body';
import { compose } from './compose';
import { covers } from './covers';
import { type FaceName, faces } from './faces';
import { coverOf, freed } from './figures';
import { type Canvas, light, type Mask } from './light';
import type { Mood } from './moods';
import type { Face, Wear } from './people';
import { person } from './person';
import { playerFaces } from './players';
import { place } from './portrait';

/** Where the crown of somebody who is fully grown stands in the frame, and how tall they are, in its widths. */
const [CROWN, TALL, HEAD] = [0.19, 1.6, 1.07];
const FLOOR = CROWN + TALL * HEAD;

const HIGH: Wear[] = ['horns', 'crown', 'tophat', 'tricorn'];

/** How far somebody steps aside, so that the hand that they hold out stays in the frame. */
const aside: Partial<Record<PoseName, number>> = {
  reach: 0.14,
  offer: 0.16,
  carry: 0.14,
  guard: 0.04,
  stoop: 0.08,
  wave: 0.06,
};

/** Somebody of the cast as they stand before you, cut out, for any scene of their story. */
export function figure(name: FaceName, width: number, height: number, mood?: Mood) {
  const face: Face = { ...faces[name], ...(mood && { mouth: mood }) };
  const { tall = 1, flip, ...bearing } = bearingOf(name);
  const isChild = face.build === 'child';
  // Whoever is small stands nearer, so that the face can be read.
  const size = TALL * tall * (isChild ? 0.83 : 1);
  const isTiny = tall < 0.7;
  // And whoever is tall, a little, or wears something high.
  const near = Math.max(0, tall - 1) * 1.1 + (face.wear?.some(one => HIGH.includes(one)) ? 0.07 : 0);
  const foot = isTiny ? 1.6 : FLOOR + (isChild ? 0.06 : near);
  const x = 0.5 - (aside[bearing.pose] ?? 0) * (flip ? -1 : 1);
  const stance = isChild ? { ...bearing, build: 'slim' as const, skull: 1.22 } : bearing;
  const drawing = `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${flip ? -size : size} ${size})">${person(face, stance)}</g>`;
  const neck = foot - size * 0.8 * (isChild ? 1 : builds[face.build ?? 'slim'].tall);
  return freed(width, height, canvas => {
    const mask = place(canvas, drawing, { x, y: neck, size: 0.72, edge: 0.36 }, coverOf(name).lit);
    return foot < canvas.depth ? grounded(canvas, mask, x, foot, size) : mask;
  });
}

/** Whoever is seen down to the feet throws a shadow where they stand. */
function grounded(canvas: Canvas, mask: Mask, x: number, foot: number, size: number) {
  const shadow = canvas.blur(
    canvas.shape(
      `<ellipse cx="${x * 1000}" cy="${foot * 1000 - 2}" rx="${size * 120}" ry="${size * 19}" fill="#000000"/>`,
    ),
    size * 0.008,
  );
  canvas.paint(
    shadow.map((one, i) => one * (1 - mask[i]!)),
    light('#06040C'),
  );
  return mask.map((one, i) => Math.max(one, shadow[i]! * 0.6));
}

/** Whom a story suggests to play, to the waist, in the middle of it. */
export async function player(story: string, width: number, height: number) {
  const face = playerFaces[story]!;
  const cover = covers[story]!;
  const { tall = 1, flip, ...bearing } = playerBearing(story);
  const canvas = compose(cover, width, height, { people: false });
  canvas.paint(null, light(cover.lit.shadow, 0.25), 0.35);
  const size = 2.1 * tall;
  const x = 0.5 - (aside[bearing.pose] ?? 0) * (flip ? -0.9 : 0.9);
  const foot = 0.26 + HEAD * 2.1 + (tall - 1);
  const drawing = `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${flip ? -size : size} ${size})">${person(face, bearing)}</g>`;
  place(canvas, drawing, { x, y: foot - size * 0.8, size: 0.8, edge: 0.45 }, { ...cover.lit, rim: 1 });
  return canvas.develop({ grain: 0.006 });
}
