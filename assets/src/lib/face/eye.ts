import { fade, light, mix, shade } from '../colour';
import type { Point } from '../path';
import { circle, smooth, spark, stroke } from '../path';
import { beam, group, lamp, path, stop } from '../svg';

export type EyeLook = {
  iris: string;
  lash: string;
  skin: string;
  /** 0 a plain lid, 1 long lashes. */
  lashes: number;
  /** 1 the large eyes of a young face, smaller for older and harder ones. */
  size: number;
  /** The light in the eye is a spark. */
  spark?: boolean;
};
export type EyeState = { open: number; squint: number; laughing: boolean; gaze: [number, number]; pupil: number };

const steps = [-1, -0.72, -0.4, 0, 0.4, 0.72, 1];

/** One eye around its own middle; `side` is 1 for the eye whose outer corner is to the right. */
export function eye(side: 1 | -1, look: EyeLook, { open, squint, laughing, gaze, pupil }: EyeState): string {
  const wide = 22;
  const base = (t: number) => 4 - 4.5 * (t + 1) * 0.5;
  const arch = (t: number, peak: number) => (1 - Math.abs(t) ** 2.3) * (1 - 0.18 * (t - peak) ** 2);
  const upper = (t: number, by = open) => base(t) - 17.5 * look.size * by * arch(t, -0.1);
  const lower = (t: number) => base(t) + (11 - 8.5 * squint) * look.size ** 0.6 * (1 - t * t) * (1 + 0.16 * t);
  const spot = (t: number, y: number): Point => [side * t * wide, y];

  if (open < 0.12) {
    const shut = (t: number) => (laughing ? base(t) + 6 - 13 * arch(t, 0) : base(t) + 1 + 8 * arch(t, 0));
    const line = steps.map((t): [number, number, number] => [
      side * t * wide * 1.02,
      shut(t),
      5.2 - 3.4 * Math.abs(t) ** 2 + (t > 0 ? 1.2 * look.lashes : 0),
    ]);
    const flicks = laughing
      ? []
      : [0.5, 0.85].map(t =>
          path(
            stroke([
              [side * t * wide, shut(t), 2.6],
              [side * (t * wide + 4.5), shut(t) + 5, 0.4],
            ]),
            { fill: look.lash, opacity: look.lashes },
          ),
        );
    return group({}, path(stroke(line), { fill: look.lash }), ...flicks);
  }

  const opening = smooth([
    ...steps.map((t): Point => [side * t * wide, upper(t), Math.abs(t) === 1 ? 0.4 : 1]),
    ...steps
      .slice(1, -1)
      .reverse()
      .map(t => spot(t, lower(t))),
  ]);
  const size = 14.4 * look.size ** 0.7 * pupil;
  const [x, y] = [gaze[0] * 6.5 + side * -0.6, gaze[1] * 5 - 1.4];
  const deep = shade(look.iris, 0.72);
  const bright = light(look.iris, 0.5);
  const iris = circle(x, y, size * 0.9, size * 1.08);
  const lid = steps.map((t): [number, number, number] => [
    side * t * wide,
    upper(t) - 0.6,
    3 + (1.9 + look.lashes * 1.9) * (0.5 + 0.5 * t) * (1 - 0.25 * Math.abs(t)),
  ]);
  const flick = side * (wide + 3.5 + 4 * look.lashes);
  const glint = (dx: number, dy: number, r: number) =>
    look.spark
      ? path(spark(x + dx, y + dy, r * 1.75, 0.26, 0.8), { fill: '#fff' })
      : path(circle(x + dx, y + dy, r, r * 1.12), { fill: '#fff' });

  return group(
    {},
    path(
      smooth(
        steps.map(t => spot(t * 1.02, upper(t, open * 1.02 + 0.34) - 1.5)),
        { closed: false },
      ),
      {
        fill: 'none',
        stroke: shade(look.skin, 0.42),
        strokeWidth: 1.2,
        strokeLinecap: 'round',
        opacity: 0.6,
      },
    ),
    path(opening, { fill: beam(['#B9A9D8', '#F3ECFB', '#FFFFFF'], 0, -14, 0, 6) }),
    group(
      { clip: opening },
      path(iris, {
        fill: beam([shade(deep, 0.3), deep, look.iris, mix(look.iris, bright, 0.75)], x, y - size, x, y + size * 1.05),
      }),
      path(circle(x, y + size * 0.5, size * 0.66, size * 0.5), {
        fill: lamp([stop(0, bright, 0.95), stop(1, bright, 0)], x, y + size * 0.62, size * 0.7),
      }),
      path(iris, { fill: 'none', stroke: shade(deep, 0.45), strokeWidth: 1.7, opacity: 0.85 }),
      path(circle(x, y - 0.4, size * 0.36, size * 0.46), { fill: shade(deep, 0.65) }),
      path(
        smooth([
          ...steps.map(t => spot(t, upper(t) - 4)),
          ...[...steps].reverse().map(t => spot(t, upper(t) + 5.5 * open)),
        ]),
        { fill: fade('#2A1450', 0.5), blur: 1.5 },
      ),
      glint(-size * 0.34, -size * 0.42, size * 0.25),
      path(circle(x + size * 0.36, y + size * 0.42, size * 0.12), { fill: '#fff', opacity: 0.85 }),
    ),
    path(
      smooth(
        steps.slice(2).map(t => spot(t, lower(t) + 0.4)),
        { closed: false },
      ),
      {
        fill: 'none',
        stroke: mix(look.lash, look.skin, 0.25),
        strokeWidth: 1.3,
        strokeLinecap: 'round',
        opacity: 0.75,
      },
    ),
    path(stroke(lid), { fill: look.lash }),
    path(
      stroke([
        [side * wide * 0.5, upper(0.5) - 0.6, 3],
        [side * (wide - 1), upper(1) - 0.6, 4],
        [flick, upper(1) - 3.5 - 4 * look.lashes, 0.3],
      ]),
      { fill: look.lash },
    ),
    look.lashes > 0.5 &&
      path(
        stroke([
          [side * wide * 0.55, upper(0.55), 2.6],
          [side * (wide + 1), upper(0.8) - 7, 0.3],
        ]),
        { fill: look.lash },
      ),
  );
}

/** A brow around its own middle, from the nose outwards. */
export function brow(
  side: 1 | -1,
  colour: string,
  { raise, worry, heavy }: { raise: number; worry: number; heavy: number },
): string {
  const inner = -worry * 8;
  const outer = worry * 4.5;
  return path(
    stroke([
      [-side * 20, 3.5 + inner - raise * 7, 2.6 * heavy],
      [-side * 9, -1.5 + inner * 0.55 - raise * 8.5, 5 * heavy],
      [side * 8, -4.5 - raise * 9 + outer * 0.3, 4.2 * heavy],
      [side * 24, 3 + outer - raise * 6.5, 0.6],
    ]),
    { fill: colour },
  );
}
