/*
 * Draws an eye and a brow around their own origin; the caller puts them in place. In `eye`, t runs
 * from -1 at the inner corner to 1 at the outer one, and a few curves over t give the lids, from
 * which opening, lashes, shadow and tears are all built. Pressed and closed eyes return early with
 * simple strokes. An open eye is layered from the white to the iris and its lights, clipped to the
 * opening, with the lashes on top.
 */
import { dim, fade, light, mix, shade } from '../colour';
import type { Point, Spine } from '../path';
import { circle, points, smooth, spark, stroke } from '../path';
import { beam, group, lamp, path, stop } from '../svg';

export type EyeLook = {
  iris: string;
  lash: string;
  skin: string;
  /** 0 a plain lid, 1 long lashes. */
  lashes: number;
  /** 1 the large eyes of a young face, smaller for older and harder ones. */
  size: number;
  /** What the light in the eye looks like. */
  light?: 'round' | 'spark' | 'heart';
};
type EyeState = {
  open: number;
  squint: number;
  laughing: boolean;
  gaze: [number, number];
  pupil: number;
  pinched?: boolean;
  tears?: boolean;
};

/**
 * Places across the eye at which the lid curves are sampled, corners included.
 */
const steps = [-1, -0.72, -0.4, 0, 0.4, 0.72, 1];

export const heartShape = (x: number, y: number, size: number) =>
  smooth(
    points('0 .9 0, -.55 .42, -.98 -.1, -.82 -.66, -.4 -.78, 0 -.42 0, .4 -.78, .82 -.66, .98 -.1, .55 .42').map(
      ([px, py, r]): Point => [x + px * size, y + py * size, r],
    ),
  );

/** One eye around its own middle; `side` is 1 for the eye whose outer corner is to the right. */
export function eye(
  side: 1 | -1,
  look: EyeLook,
  { open, squint, laughing, gaze, pupil, pinched, tears }: EyeState,
): string {
  const wide = 22;
  // The line between the corners: y is 4 at the inner one and -0.5 at the outer, so the eye slants
  // up outwards.
  const base = (t: number) => 4 - 4.5 * (t + 1) * 0.5;
  // Zero at both corners, whatever the peak, so the lids meet there however far the eye opens.
  const arch = (t: number, peak: number) => (1 - Math.abs(t) ** 2.3) * (1 - 0.18 * (t - peak) ** 2);
  // At t 0, with size and `open` at 1, this gives 1.75 - 17.47, about -15.7. `by` lets the crease
  // above the eye reuse the curve with a wider opening.
  const upper = (t: number, by = open) => base(t) - 17.5 * look.size * by * arch(t, -0.1);
  // A squint lifts the lower lid: at t 0 and size 1 it goes from 12.75 without a squint to 4.25
  // with a full one.
  const lower = (t: number) => base(t) + (11 - 8.5 * squint) * look.size ** 0.6 * (1 - t * t) * (1 + 0.16 * t);
  const spot = (t: number, y: number): Point => [side * t * wide, y];

  // Tested before `open`, so pressed eyes win over any degree of opening. The two strokes are
  // built apart because a single smooth one would round off the sharp bend at the nose side.
  if (pinched) {
    const bend: Spine = [
      [side * wide, -9, 1.4],
      [-side * wide * 0.7, 3, 5.4],
      [side * wide, 13, 1.4],
    ];
    return path(stroke([bend[0]!, bend[1]!]) + stroke([bend[1]!, bend[2]!]), {
      fill: look.lash,
      stroke: look.lash,
      strokeWidth: 1.4,
      strokeLinejoin: 'round',
    });
  }

  // Below this the opening would be a sliver with no room for an iris, so a single lash line
  // stands in for it.
  if (open < 0.12) {
    // Laughing, the middle is at -5.25 and the outer corner at 5.5, a curve upwards; resting, the
    // middle is at 10.75 and the outer corner at 0.5, a curve downwards.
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

  // Goes out along the upper lid and back along the lower one. The lower lid leaves out the
  // corners, which the upper one has already given.
  const opening = smooth([
    ...steps.map((t): Point => [side * t * wide, upper(t), Math.abs(t) === 1 ? 0.4 : 1]),
    ...steps
      .slice(1, -1)
      .reverse()
      .map(t => spot(t, lower(t))),
  ]);
  // The power below 1 makes the iris shrink less than the eye: a size of 0.85 still leaves it
  // about 12.9 instead of 12.2.
  const size = 14.4 * look.size ** 0.7 * pupil;
  // At rest each iris sits 0.6 towards the nose and 1.4 up. A gaze of [0.2, -0.25] puts that of
  // the right-hand eye at 0.7, -2.65.
  const [x, y] = [gaze[0] * 6.5 + side * -0.6, gaze[1] * 5 - 1.4];
  const deep = mix(look.iris, '#2C0D33', 0.7);
  const bright = light(look.iris, 0.5);
  const iris = circle(x, y, size * 0.9, size * 1.08);
  // The lash line thickens outwards, from 3 at the inner corner to about 4.4 at the outer, or 5.85
  // with full lashes.
  const lid = steps.map((t): [number, number, number] => [
    side * t * wide,
    upper(t) - 0.6,
    3 + (1.9 + look.lashes * 1.9) * (0.5 + 0.5 * t) * (1 - 0.25 * Math.abs(t)),
  ]);
  const flick = side * (wide + 3.5 + 4 * look.lashes);
  const glints = {
    round: path(circle(x - size * 0.34, y - size * 0.42, size * 0.25, size * 0.28), { fill: '#fff' }),
    spark: path(spark(x - size * 0.34, y - size * 0.42, size * 0.44, 0.26, 0.8), { fill: '#fff' }),
    heart: path(heartShape(x, y, size * 0.8), { fill: beam(['#FFD3E4', '#FF4F94'], x, y - size, x, y + size) }),
  };

  // The lash strokes must follow the clipped group, since they hide the hard edge that the clip
  // leaves along the upper lid. Inside it the lid's shadow lies over the iris but under the glint,
  // which stays bright.
  return group(
    {},
    path(
      smooth(
        steps.slice(1, -1).map(t => spot(t, upper(t, open + 0.22) - 2)),
        { closed: false },
      ),
      {
        fill: 'none',
        stroke: dim(look.skin, 0.5),
        strokeWidth: 1.2,
        strokeLinecap: 'round',
        opacity: 0.6,
      },
    ),
    path(opening, { fill: beam(['#B9A9D8', '#F3ECFB', '#FFFFFF'], 0, -14, 0, 6) }),
    group(
      { clip: opening },
      path(iris, {
        fill: beam(
          [shade(deep, 0.2), mix(deep, look.iris, 0.35), look.iris, mix(look.iris, bright, 0.8)],
          x,
          y - size,
          x,
          y + size * 1.05,
        ),
      }),
      path(circle(x, y + size * 0.5, size * 0.66, size * 0.5), {
        fill: lamp([stop(0, bright, 0.95), stop(1, bright, 0)], x, y + size * 0.62, size * 0.7),
      }),
      path(iris, { fill: 'none', stroke: shade(deep, 0.45), strokeWidth: 1.7, opacity: 0.85 }),
      path(circle(x, y - 0.4, size * 0.33, size * 0.43), { fill: shade(deep, 0.5) }),
      path(
        smooth([
          ...steps.map(t => spot(t, upper(t) - 4)),
          ...[...steps].reverse().map(t => spot(t, upper(t) + 5.5 * open)),
        ]),
        { fill: fade('#2A1450', 0.5), blur: 1.5 },
      ),
      glints[look.light ?? 'round'],
      tears &&
        path(
          smooth([
            ...steps.map((t): Point => [side * t * wide, lower(t) - 6 + 3 * Math.abs(t)]),
            ...[...steps].reverse().map(t => spot(t, lower(t))),
          ]),
          { fill: beam([fade('#BFE4FF', 0.2), '#F4FBFF'], 0, 2, 0, 14), opacity: 0.9 },
        ),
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
          [side * (wide - 1), upper(0.8) - 4.5, 0.3],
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
  // Worry lifts the inner end and lowers the outer: at 1 they stand at y -4.5 and 7.5, at -1 at
  // 11.5 and -1.5.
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
