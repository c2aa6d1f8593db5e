import { toned } from './backings';
import type { PoseName } from './body';
import { feelingOf } from './feelings';
import { manners } from './gestures';
import { disc } from './grounds';
import { Canvas } from './light';
import { dressed, paletteOf } from './palettes';
import type { Face } from './people';
import { atWaist } from './portrait';
import { layOnto, PRINT, pressed, pressOnto } from './pressing';

export const looksLeft = (name: string) => name.length % 3 === 0;

/** Somebody's portrait in the colours of a story. */
export async function portraitOf(
  face: Face,
  story: string,
  width: number,
  height: number,
  { flip = false, hand }: { flip?: boolean; hand?: PoseName } = {},
) {
  const canvas = new Canvas(width, height);
  const worn = dressed(story, face);
  backdrop(canvas, story, worn);
  const spot = bearing(face, canvas.depth);
  // Arms need room beside them.
  const near = hand ? { size: spot.size * 0.56, y: spot.y * 0.84 } : {};
  pressOnto(canvas, atWaist(worn, { ...spot, ...near, flip, hand }), { looksLeft: flip });
  return canvas.develop(PRINT);
}

/** Nobody sits for a portrait like the next: some come close, some keep away, and heads lean. Clothes change none of it. */
function bearing({ hair = 1, eyes, brows = 1, nose = 1 }: Face, depth: number) {
  const { x, y, size } = portraitSpot(depth);
  const vary = (of: number) => ((hair * 7 + eyes * 13 + brows * 5 + nose * 3) % of) / (of - 1) - 0.5;
  return { x: x + vary(5) * 0.07, y: y + vary(7) * 0.08, size: size * (1 + vary(11) * 0.26), lean: vary(13) * 20 };
}

export const portraitSpot = (depth: number) => ({ x: 0.5, y: 0.46 * depth, size: 0.62 });

/** The colours of a story, and one round shape behind whoever is portrayed. */
export const backdrop = (canvas: Canvas, story: string, face?: Face) =>
  layOnto(canvas, disc(430)(toned(paletteOf(story), face)));

/** Farther away, with room around them: for the stage of a visual novel. */
export function sprite(face: Face, { flip = false } = {}) {
  const drawing = atWaist(face, { y: 0.57, size: 0.34, flip, hand: manners[feelingOf(face)] ?? 'stroll' });
  return pressed(drawing, 720, 1280, { looksLeft: flip });
}
