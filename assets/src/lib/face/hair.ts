import { light, mix, shade } from '../colour';
import type { Spine } from '../path';
import { flow, stroke, within } from '../path';
import type { Chance } from '../random';
import { beam, group, path, stop } from '../svg';

export type HairColour = { root: string; body: string; tip: string; glow: string };

/** Hair of one colour, with the tones that belong to it. */
export const hairColour = (body: string, tip = light(body, 0.14)): HairColour => ({
  root: shade(body, 0.42),
  body: light(body, 0.04),
  tip,
  glow: mix(light(body, 0.55), '#E5CCFF', 0.25),
});

/** One lock, from its root: soft, darker away from the light, with a shine where the head is round and fine strands. */
export function lock(spine: Spine, { root, body, tip, glow }: HairColour, { near = 1, shine = 0.5 } = {}): string {
  const outline = stroke(spine);
  const [x0, y0] = spine[0]!;
  const [x1, y1] = spine.at(-1)!;
  const wide = Math.max(...spine.map(point => point[2]));
  // Hair that lies further back sinks into the colour of its roots.
  const tone = (colour: string) => mix(mix(colour, root, 0.75), colour, near);
  const strands = (offsets: number[], width: number) =>
    offsets.map(offset => stroke(within(spine, offset, wide * width))).join('');
  const fading = (colour: string, seen: number) =>
    beam([stop(0, colour, seen), stop(0.55, colour, seen * 0.7), stop(1, colour, 0.06)], x0, y0, x1, y1);
  const lit = mix(body, glow, shine * near);
  return group(
    {},
    path(outline, {
      fill: beam(
        [
          stop(0, tone(root)),
          stop(0.16, tone(body)),
          stop(0.27, lit),
          stop(0.4, tone(body)),
          stop(0.72, tone(mix(body, tip, 0.55))),
          stop(1, tone(tip)),
        ],
        x0,
        y0,
        x1,
        y1,
      ),
    }),
    group(
      { clip: outline },
      path(stroke(within(spine, -0.9, wide * 0.5)), { fill: fading(root, 0.6), blur: wide * 0.1 }),
      path(stroke(within(spine, 0.55, wide * 0.22)), { fill: glow, opacity: 0.32 * near, blur: wide * 0.06 }),
      path(strands([-0.45, 0.12, 0.42], 0.045), { fill: fading(root, 0.55) }),
      path(strands([-0.12, 0.28, 0.7], 0.035), { fill: glow, opacity: 0.36 * near }),
    ),
    path(outline, { fill: 'none', stroke: fading(shade(root, 0.4), 0.5), strokeWidth: 0.9 }),
  );
}

export type Stop = Spine[number];

/** A place on the round of the head, in degrees from the crown, for a lock of this width. */
export const dome = (angle: number, width: number, grow = 0): Stop => {
  const turn = (angle * Math.PI) / 180;
  return [Math.sin(turn) * (99 + grow - width / 2), -40 - Math.cos(turn) * (103 + grow - width / 2), width];
};

/** Locks that lead over from one guide to another, each a little different from its neighbours. */
export function fan(from: Spine, to: Spine, count: number, { between }: Chance, unrest = 4): Spine[] {
  return Array.from({ length: count }, (_, i) => {
    const t = count === 1 ? 0.5 : i / (count - 1);
    return from.map(([x, y, width], k): Stop => {
      const [x1, y1, width1] = to[k]!;
      const loose = k < 2 ? 0 : (unrest * k) / from.length;
      return [
        x + (x1 - x) * t + between(-loose, loose),
        y + (y1 - y) * t + between(-loose, loose) * 2,
        (width + (width1 - width) * t) * between(0.94, 1.08),
      ];
    });
  });
}

/** Lets a lock swing from side to side on its way down. */
export const wave = (spine: Spine, swing: number, phase: number): Spine =>
  swing < 5
    ? spine
    : flow(spine, 2).map(([x, y, width], i, { length }) => {
        const loose = Math.max(0, i / (length - 1) - 0.2);
        return [x + swing * 1.4 * loose * Math.sin(i * 1.05 + phase), y, width];
      });

/** The same lock on the other side of the head, where `side` is -1. */
export const mirror = (spine: Spine, side: number): Spine => spine.map(([x, y, width]) => [x * side, y, width]);
