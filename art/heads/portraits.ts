import { type Sitting, sitter } from '../bodies/sitter';
import { looks, shots, sittings } from '../bodies/sittings';
import type { Wear } from '../clothes/wear';
import { keepsakes } from '../covers/keepsakes';
import { repainted } from '../covers/palettes';
import type { Canvas } from '../lib/light';
import { layOnto, pressOnto } from '../lib/pressing';
import { backingOf } from '../places/backings';
import type { Face } from './face';
import type { FaceName } from './faces';

/** How far the head sinks, in widths of it, for what stands on it. */
const HATS: Partial<Record<Wear, number>> = { tophat: 0.4, horns: 0.26, crown: 0.14, pointedHat: 0.34, cloud: 0.12 };

/** How somebody looks who sits for their portrait. */
export function sitting(name: FaceName, face: Face): Face {
  const [, mood] = sittings[name];
  const { figure } = face;
  // Nobody sits as bent as they walk: their arms would hang far before them.
  const upright = figure && { ...figure, body: { ...figure.body, lean: (figure.body.lean ?? 0) * 0.2 } };
  return { ...face, ...(mood && looks[mood]), figure: upright };
}

/** How somebody has their arms in their portrait, and what is in their hands. */
export function armsOf(name: FaceName, { build }: Face): Sitting {
  const { grasps, atop } = keepsakes[name] ?? {};
  // Whoever is seen down to the wrists has their hands behind them, or there would be sleeves without hands.
  const isWhole = sittings[name][0] === 'far' || build === 'child';
  return { grasps, atop, attitude: isWhole && !grasps ? 'parade' : undefined };
}

/** Somebody as they sit for their portrait, in thousandths of its width. */
export function seated(name: FaceName, face: Face) {
  const [shot, , , lean = 0, side] = sittings[name];
  const { y: eyes, size: usual } = shots[shot];
  // Children come nearer.
  const size = face.build === 'child' ? Math.max(0.6, usual) : usual;
  const [across, down] = keepsakes[name]?.shift ?? [0, 0];
  const { grasps, atop, attitude } = armsOf(name, face);
  const painted = (drawing: string) => repainted(drawing, name, face.colour);
  const held = {
    grasps: grasps?.map(one => ({ ...one, drawing: painted(one.drawing) })),
    atop: atop && painted(atop),
    attitude,
  };
  const y = eyes + Math.max(0, ...(face.wear ?? []).map(one => HATS[one] ?? 0)) * size;
  const scale = (size * 1000) / 560;
  const isLeft = side === 'left';
  const drawing = sitter(face, held);
  return `<g transform="translate(${500 + (isLeft ? -across : across)} ${y * 1000 + down}) scale(${isLeft ? -scale : scale} ${scale}) rotate(${lean * 0.6} 0 400) translate(-520 -470)">${drawing}</g>`;
}

/** Puts somebody into their portrait, and whatever stands before them; the answer is where they are. */
export function seat(canvas: Canvas, name: FaceName, face: Face) {
  const [, , , , side, front] = sittings[name];
  const mask = pressOnto(canvas, seated(name, face), {
    looksLeft: side === 'left',
  });
  if (front) layOnto(canvas, front(backingOf(name)).replaceAll('SKIN', face.skin));
  return mask;
}
