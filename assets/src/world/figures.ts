import type { PoseName } from './body';
import { type Cover, covers } from './covers';
import { feelingOf } from './feelings';
import { manners } from './gestures';
import { Canvas, fbm } from './light';
import type { Face } from './people';
import { atWaist, stand } from './portrait';
import { pressed } from './pressing';

/** The creators stand before the light of a story of theirs. */
const homes: Record<string, string> = {
  'creators/marrowby': 'hollin-moor',
  'creators/inkwell': 'kestrel-bridge',
  'creators/saltlamp': 'ninth-log',
  'creators/threemoons': 'borrowed-winters',
  'creators/pennyblack': 'velvet-knives',
  'creators/barnaby': 'plum-third',
};

/** In whose light somebody's portrait is drawn. */
export const homeOf = (name: string) => homes[name] ?? name.split('/')[0]!;

/** The cover whose light falls on somebody. */
export const coverOf = (name: string): Cover => covers[homeOf(name)]!;

export const looksLeft = (name: string) => name.length % 3 === 0;

/** Somebody's portrait in the light of a story. */
export async function portraitOf(
  face: Face,
  story: string,
  width: number,
  height: number,
  { flip = false, hand }: { flip?: boolean; hand?: PoseName } = {},
) {
  const canvas = new Canvas(width, height);
  await backdrop(canvas, story);
  const spot = bearing(face, canvas.depth);
  // Arms need room beside them.
  const near = hand ? { size: spot.size * 0.68, y: spot.y * 0.86 } : {};
  stand(canvas, face, { ...spot, ...near, flip, hand }, { ...covers[story]!.lit, rim: 1 });
  canvas.bloom(0.4);
  return canvas.develop();
}

/** Nobody sits for a portrait like the next: some come close, some keep away, and heads lean. Clothes change none of it. */
function bearing({ hair = 1, eyes, brows = 1, nose = 1 }: Face, depth: number) {
  const { x, y, size } = portraitSpot(depth);
  const vary = (of: number) => ((hair * 7 + eyes * 13 + brows * 5 + nose * 3) % of) / (of - 1) - 0.5;
  return { x: x + vary(5) * 0.07, y: y + vary(7) * 0.08, size: size * (1 + vary(11) * 0.26), lean: vary(13) * 20 };
}

export const portraitSpot = (depth: number) => ({ x: 0.5, y: 0.46 * depth, size: 0.62 });

/** The colours of a story, out of focus. */
export async function backdrop(canvas: Canvas, story: string) {
  const { width, height } = canvas;
  const small = new Canvas(60, Math.round((60 * height) / width));
  covers[story]!.scene(small, small.depth, 1);
  const back = await (await small.develop({ grain: 0, vignette: 0 }))
    .blur(5)
    .resize(width, height, { fit: 'fill', kernel: 'cubic' })
    .raw()
    .toBuffer();
  canvas.paint(null, (x, y) => {
    const i = canvas.pixelAt(x, y) * 3;
    const smoke = 0.75 + fbm(x * 3, y * 3, story.length, 4) * 0.5;
    return [0, 1, 2].map(c => (back[i + c]! / 255) ** 2.2 * smoke) as [number, number, number];
  });
}

/** Farther away, with room around them: for the stage of a visual novel, printed like the places there. */
export function sprite(face: Face, { story = 'wrong-window', flip = false } = {}) {
  const { lit } = covers[story] ?? covers['wrong-window']!;
  const drawing = atWaist(face, { y: 0.64, size: 0.4, flip, hand: manners[feelingOf(face)] ?? 'loose' });
  return pressed(drawing, 720, 1280, {
    manner: { screen: 'grain', shadow: lit.shadow },
    looksLeft: flip,
    key: lit.key,
    sinking: 0.2,
  });
}
