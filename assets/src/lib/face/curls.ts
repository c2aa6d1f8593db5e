/*
 * Draws curly hair in two layers, one for behind the head and one for in front. `heap` walks along
 * a path, shifts and resizes each curl by chance, and has `puff` paint it as a shaded ball with
 * two swirls. `near` darkens the curls further back, and later heaps cover earlier ones, which
 * gives the hair its depth.
 */
import { mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, smooth } from '../path';
import type { Chance } from '../random';
import { lamp, path } from '../svg';
import type { HairColour } from './hair';

/** Curls are heaps of small lit rings; `big` from 0 (close to the head) to 1.3. */
export function curls(big: number, colour: HairColour, { between }: Chance) {
  const puff = (x: number, y: number, r: number, near: number) => {
    // At `near` 1 the colour stays as it is; lower values move it towards its shaded form.
    const tone = (value: string) => mix(shade(value, 0.5), value, near);
    const swirl = (turn: number, size: number) => {
      const at = (angle: number): Point => [
        x + Math.cos(angle + turn) * r * size,
        y + Math.sin(angle + turn) * r * size,
      ];
      // Five points one radian apart make an open arc of about 229 degrees.
      return smooth([at(0), at(1), at(2), at(3), at(4)], { closed: false });
    };
    return (
      path(circle(x, y, r), {
        fill: lamp(
          [tone(mix(colour.body, colour.glow, 0.55)), tone(colour.body), tone(colour.root)],
          x - r * 0.4,
          y - r * 0.45,
          r * 1.5,
        ),
      }) +
      path(swirl(between(0, 6), 0.66) + swirl(between(0, 6), 0.36), {
        fill: 'none',
        stroke: tone(colour.root),
        strokeWidth: r * 0.1,
        strokeLinecap: 'round',
        opacity: 0.55,
      })
    );
  };
  const heap = (count: number, near: number, place: (t: number) => [number, number, number]) =>
    Array.from({ length: count }, (_, i) => {
      // Both ends are included, so `count` must be at least 2: with 1 this would be 0 / 0 and the
      // place NaN.
      const [x, y, r] = place(i / (count - 1));
      return puff(x + between(-7, 7), y + between(-7, 7), r * between(0.75, 1.2), near);
    }).join('');
  const ring =
    (radius: number, r: number, from: number, to: number) =>
    (t: number): [number, number, number] => {
      // With y growing downwards 270 degrees is the top, so 172 to 368 passes over the head from
      // ear to ear.
      const angle = ((from + (to - from) * t) * Math.PI) / 180;
      return [Math.cos(angle) * radius, -40 + Math.sin(angle) * radius * 1.03, r];
    };
  return {
    back:
      heap(19, 0.55, ring(100 + 26 * big, 22 + 9 * big, 140, 400)) +
      (big ? heap(12, 0.5, t => [(t - 0.5) * (200 + 50 * big), 34 + 46 * big * Math.abs(t - 0.5) * 2, 30]) : ''),
    front:
      heap(17, 0.82, ring(88 + 10 * big, 21 + 4 * big, 172, 368)) +
      heap(13, 1, ring(70, 19, 192, 348)) +
      heap(9, 1, ring(92, 19, 215, 325)),
  };
}
