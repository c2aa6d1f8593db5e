/*
 * Draws the things a person wears, each as a piece with a drawing for the face, for the top, or
 * both. `worn` collects the chosen pieces into those two layers, which stay apart because the
 * portrait shifts them by different amounts when the head turns. Coordinates are those of an
 * unturned face; no piece looks at the pose. Colours come from the tones passed in, apart from a
 * few fixed ones.
 */
import { dim, light, mix, shade } from '../colour';
import { circle, points, smooth, spark, stroke } from '../path';
import { chance } from '../random';
import { beam, group, lamp, path } from '../svg';

/** What a face may carry besides its features. It is drawn where the eyes are at 0 0 and the chin at 112. */
export type Wear = 'glasses' | 'scar' | 'freckles' | 'circlet' | 'earrings' | 'stubble' | 'flower';

type Tones = { skin: string; hair: string; trim: string };
type Piece = { face?: (tones: Tones) => string; top?: (tones: Tones) => string };

const sides = [-1, 1] as const;
/**
 * The two points span the gradient. Both lenses share one span, so the sheen runs on from one to
 * the other.
 */
const metal = (trim: string, x0: number, y0: number, x1: number, y1: number) =>
  beam([light(trim, 0.65), trim, shade(trim, 0.4), light(trim, 0.2)], x0, y0, x1, y1);

/**
 * The outer edge goes under the chin to y 130, and the way back dips from y 60 to 92 in the
 * middle, leaving the mouth free.
 */
const jawHair =
  '-82 10 .3, -80 46, -62 86, -34 118, 0 130, 34 118, 62 86, 80 46, 82 10 .3, 70 44, 50 58, 26 60 .6, 14 88, 0 92, -14 88, -26 60 .6, -50 58, -70 44';

const pieces: { [name in Wear]: Piece } = {
  glasses: {
    // A lens centred at 39 with a radius of 29 spans 10 to 68, exactly where the bridge and the
    // side arms begin; move one and the others must follow.
    face: ({ trim }) =>
      group(
        {},
        ...sides.map(side =>
          path(circle(side * 39, 9, 29, 25), {
            fill: beam(['rgba(255,255,255,0.28)', 'rgba(255,255,255,0.04)'], side * 39 - 20, -12, side * 39 + 14, 26),
            stroke: metal(trim, -60, -20, 60, 40),
            strokeWidth: 3.2,
          }),
        ),
        path('M-10 6Q0 -1 10 6M-68 4L-84 0M68 4L84 0', { fill: 'none', stroke: trim, strokeWidth: 3 }),
      ),
  },
  scar: {
    // The pale line goes second and is narrower, 1.2 against 3.4, so the reddish scar shows on
    // both sides of it.
    face: ({ skin }) =>
      group(
        {},
        path(
          stroke([
            [-58, -40, 0.8],
            [-46, 0, 3.4],
            [-42, 46, 0.8],
          ]),
          { fill: mix(skin, '#C23A5C', 0.5), opacity: 0.85 },
        ),
        path(
          stroke([
            [-55, -30, 0.4],
            [-44, 4, 1.2],
            [-41, 36, 0.4],
          ]),
          { fill: light(skin, 0.6) },
        ),
      ),
  },
  freckles: {
    face: ({ skin }) => {
      // A fixed seed of its own gives every face the same freckles and leaves the random draws for
      // the hair untouched.
      const { between } = chance(5);
      // Even indexes go left and odd ones right, 13 each. Joined into one path, dots that overlap
      // do not add up to a darker spot.
      const dots = Array.from({ length: 26 }, (_, i) =>
        circle(sides[i % 2]! * between(14, 60), between(28, 50), between(0.9, 1.9)),
      ).join('');
      return path(dots, { fill: dim(mix(skin, '#A8542E', 0.5), 0.2), opacity: 0.6 });
    },
  },
  circlet: {
    top: ({ trim }) =>
      group(
        {},
        path(smooth(points('-92 -52, -50 -74, 0 -66 .4, 50 -74, 92 -52'), { closed: false }), {
          fill: 'none',
          stroke: metal(trim, -90, -80, 90, -40),
          strokeWidth: 5,
        }),
        path(smooth(points('0 -88 0, 9 -70, 0 -46 0, -9 -70')), {
          fill: beam(['#FFFFFF', '#C98BFF', '#6A1DCE'], -6, -84, 6, -48),
          stroke: trim,
          strokeWidth: 1.6,
          halo: '#C98BFF',
          haloSize: 3,
        }),
      ),
  },
  earrings: {
    // These sit in the top layer, so they stay visible over hair. The stud at y 44 is just below
    // the ear, which ends at 18 + 22 = 40.
    top: ({ trim }) =>
      group(
        {},
        ...sides.map(
          side =>
            path(circle(side * 86, 44, 4), { fill: trim }) +
            path(spark(side * 86, 64, 14, 0.3, 0.6), { fill: light(trim, 0.5), halo: trim, haloSize: 2 }),
        ),
      ),
  },
  stubble: { face: ({ hair }) => path(smooth(points(jawHair)), { fill: shade(hair, 0.2), opacity: 0.24, blur: 4 }) },
  flower: {
    // The group moves the origin to the flower's middle, so each petal turns about its own base,
    // 72 degrees from the next. The round centre is painted last to cover where they meet.
    top: ({ trim }) =>
      group(
        { transform: 'translate(-80 -66)' },
        ...[0, 72, 144, 216, 288].map(turn =>
          path(smooth(points('0 0 0, 15 -12, 12 -32, 0 -36, -12 -32, -15 -12')), {
            transform: `rotate(${turn})`,
            fill: beam(['#FFFFFF', '#FFB8D4', '#E8559A'], 0, -36, 0, 0),
            stroke: '#C23A80',
            strokeWidth: 0.7,
          }),
        ),
        path(circle(0, 0, 8), { fill: lamp(['#FFFFFF', trim, shade(trim, 0.3)], -2, -3, 11) }),
      ),
  },
};

/** The worn things that lie on the face, and those over the hair. */
export const worn = (list: Wear[], tones: Tones) => {
  // Keeps the order of the list, so later pieces cover earlier ones and a repeated one is drawn
  // twice. A piece without this layer adds an empty string.
  const layer = (name: keyof Piece) => list.map(item => pieces[item][name]?.(tones) ?? '').join('');
  return { face: layer('face'), top: layer('top') };
};
