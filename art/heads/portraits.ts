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

const HATS: Partial<Record<Wear, number>> = { tophat: 0.4, horns: 0.26, crown: 0.14, pointedHat: 0.34, cloud: 0.12 };

export function sitting(name: FaceName, face: Face): Face {
  const [, mood] = sittings[name];
  const { figure } = face;
  const upright = figure && { ...figure, body: { ...figure.body, lean: (figure.body.lean ?? 0) * 0.2 } };
  return { ...face, ...(mood && looks[mood]), figure: upright };
}

export function armsOf(name: FaceName, { build }: Face): Sitting {
  const { grasps, atop } = keepsakes[name] ?? {};
  const isWhole = sittings[name][0] === 'far' || build === 'child';
  return { grasps, atop, attitude: isWhole && !grasps ? 'parade' : undefined };
}

/** Coordinates are in thousandths of the portrait's width. */
export function seated(name: FaceName, face: Face) {
  const [shot, , , lean = 0, side] = sittings[name];
  const { y: eyes, size: usual } = shots[shot];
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

export function seat(canvas: Canvas, name: FaceName, face: Face) {
  const [, , , , side, front] = sittings[name];
  const mask = pressOnto(canvas, seated(name, face), {
    looksLeft: side === 'left',
  });
  if (front) layOnto(canvas, front(backingOf(name)).replaceAll('SKIN', face.skin));
  return mask;
}
