import type { ThingName } from '../../../server/drawing/things';
import { type Held, handed, inHand } from './bearings';
import type { FaceName } from './faces';
import { coverOf } from './figures';
import { Canvas } from './light';
import type { Face, Wear } from './people';
import { place } from './portrait';
import { type Reach, type ReachName, reaches, sitter } from './sitter';
import { looks, shots, sittings } from './sittings';

/** How far the head sinks, in widths of it, for what stands on it. */
const HATS: Partial<Record<Wear, number>> = { tophat: 0.4, horns: 0.26, crown: 0.14, pointedHat: 0.34 };

const thingIn = (hand: ReachName, held: Held) =>
  hand === 'cup' || hand === 'hang'
    ? handed(held as ThingName, hand === 'cup' ? 124 : 170, hand === 'hang')
    : inHand(held);

/** Somebody of the cast as they are met on home and on their story's page; `face` may wear something else. */
export async function portrait(name: FaceName, face: Face, width: number, height: number) {
  const [shot, mood, ground, hand, held, lean = 0, side, front] = sittings[name];
  const { size, y: eyes } = shots[shot];
  const y = eyes + Math.max(0, ...(face.wear ?? []).map(one => HATS[one] ?? 0)) * size;
  const room = shot === 'close' ? 1.4 : 1;
  const canvas = new Canvas(width, height);
  const { colour } = canvas.drawing(ground);
  canvas.data.set(colour);
  const scale = (size * 1000) / 560;
  const isLeft = side === 'left';
  const { aside = 0 }: Partial<Reach> = hand ? reaches[hand] : {};
  const x = 500 + (isLeft ? -aside : aside) * room;
  const drawing = sitter(
    { ...face, ...(mood && looks[mood]) },
    hand ? { hand, held: held && thingIn(hand, held) } : {},
  );
  place(
    canvas,
    `<g transform="translate(${x} ${y * 1000}) scale(${isLeft ? -scale : scale} ${scale}) rotate(${lean} 0 400) translate(-520 -470)">${drawing}</g>`,
    { x: x / 1000, y, size },
    { ...coverOf(name).lit, open: 1, rim: 0.8 },
  );
  if (front) {
    const { colour: tone, mask } = canvas.drawing(front);
    canvas.paint(mask, (u, v) => {
      const i =
        (Math.min(canvas.height - 1, Math.floor(v * width)) * width + Math.min(width - 1, Math.floor(u * width))) * 3;
      return [tone[i]!, tone[i + 1]!, tone[i + 2]!];
    });
  }
  canvas.bloom(0.15);
  return canvas.develop({ grain: 0, saturation: 1, contrast: 1, vignette: 0.25 });
}
