import type { FaceName } from './faces';
import { coverOf } from './figures';
import { keepsakes } from './keepsakes';
import { Canvas } from './light';
import type { Face, Wear } from './people';
import type { Manner } from './places/kit/printing';
import type { Lit } from './portrait';
import { pressOnto } from './pressing';
import { sitter } from './sitter';
import { looks, shots, sittings } from './sittings';

/** How far the head sinks, in widths of it, for what stands on it. */
const HATS: Partial<Record<Wear, number>> = { tophat: 0.4, horns: 0.26, crown: 0.14, pointedHat: 0.34, cloud: 0.12 };

/** How somebody looks who sits for their portrait. */
export function sitting(name: FaceName, face: Face): Face {
  const [, mood] = sittings[name];
  return { ...face, ...(mood && looks[mood]) };
}

/** Somebody of the cast as they are met on home and on their story's page; `face` may wear something else. */
export async function portrait(name: FaceName, face: Face, width: number, height: number) {
  const canvas = new Canvas(width, height);
  hang(canvas, name);
  seat(canvas, name, sitting(name, face), coverOf(name).lit);
  return canvas.develop(PRINT);
}

/** Portraits are seen small: their colours stay as they are. */
const PAPER: Manner = { screen: 'grain', shadow: '#3A2450', rough: 0.2 };

export const PRINT = { grain: 0, saturation: 1, contrast: 1, vignette: 0.25 };

/** What somebody's portrait has behind them. */
export function hang(canvas: Canvas, name: FaceName) {
  canvas.data.set(canvas.drawing(sittings[name][2]).colour);
}

/** Somebody as they sit for their portrait, in thousandths of its width. */
export function seated(name: FaceName, face: Face) {
  const [shot, , , lean = 0, side] = sittings[name];
  const { y: eyes, size: usual } = shots[shot];
  // Children come nearer.
  const size = face.build === 'child' ? Math.max(0.48, usual) : usual;
  const { pose = 'loose', grasps, look, isBack, shift: [across, down] = [0, 0] } = keepsakes[name];
  const y = eyes + Math.max(0, ...(face.wear ?? []).map(one => HATS[one] ?? 0)) * size;
  const scale = (size * 1000) / 560;
  const isLeft = side === 'left';
  const drawing = sitter(
    { ...face, look: { ...face.look, ...look } },
    { hand: pose, grasps, ...(isBack && { turn: 'behind', isGlancing: true }) },
  );
  return `<g transform="translate(${500 + (isLeft ? -across : across)} ${y * 1000 + down}) scale(${isLeft ? -scale : scale} ${scale}) rotate(${lean * 0.6} 0 400) translate(-520 -470)">${drawing}</g>`;
}

/** Puts somebody into their portrait, and whatever stands before them; the answer is where they are. */
export function seat(canvas: Canvas, name: FaceName, face: Face, lit: Lit) {
  const [, , , , side, front] = sittings[name];
  const mask = pressOnto(canvas, seated(name, face), {
    manner: PAPER,
    looksLeft: side === 'left',
    key: lit.key,
    depth: 0.5,
    sinking: 0.12,
    rim: 0.7,
  });
  if (front) {
    const { colour, mask: covered } = canvas.drawing(front.replaceAll('SKIN', face.skin));
    for (let i = 0; i < canvas.data.length; i++) {
      const part = covered[Math.floor(i / 3)]!;
      canvas.data[i] = canvas.data[i]! * (1 - part) + colour[i]! * part;
    }
  }
  return mask;
}
