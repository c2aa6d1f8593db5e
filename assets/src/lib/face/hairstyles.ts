import { mix, shade } from '../colour';
import type { Point, Spine } from '../path';
import { circle, flow, points, smooth, stroke } from '../path';
import type { Chance } from '../random';
import { beam, group, lamp, path } from '../svg';
import type { HairColour } from './hair';
import { lock } from './hair';

export type Fringe = 'parted' | 'curtain' | 'bangs' | 'swept' | 'wild' | 'back' | 'none';
export type Length = 'cropped' | 'neck' | 'shoulder' | 'long';
export type Texture = 'straight' | 'wavy' | 'curly';
export type Hair = { fringe: Fringe; length: Length; texture?: Texture; colour: HairColour; extra?: 'bun' | 'tail' };

/** What lies behind the body, and what lies over the face. */
export type HairLayers = { back: string; front: string };

type Stop = Spine[number];

/** A place on the round of the head, in degrees from the crown, for a lock of this width. */
const dome = (angle: number, width: number, grow = 0): Stop => {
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

const mirror = (spine: Spine, side: number): Spine => spine.map(([x, y, width]) => [x * side, y, width]);
const ends: { [length in Length]: number } = { cropped: 14, neck: 92, shoulder: 176, long: 300 };

/** The lock over the ear and the lock nearest the nose, for the side to which the hair of a parting at `p` degrees falls. */
function sideGuides(fringe: Fringe, p: number, end: number): [Spine, Spine] {
  const short = end < 60;
  const fall = Math.min(end, 118);
  const outer: Spine = short
    ? [dome(p, 8), dome(34, 28), dome(64, 36), [87, -40, 30], [84, -10, 17], [82, 20, 1]]
    : [dome(p, 8), dome(34, 30), dome(66, 42), dome(96, 42), [84, 18 + fall * 0.3, 30], [80, fall, 1]];
  const inner: { [name in Fringe]?: Spine } = {
    curtain: [dome(p, 8), [34, -112, 26], [56, -80, 32], [73, -36, 28], [80, 6, 20], [70, 46, 1]],
    parted: [dome(p, 8), [22, -108, 26], [40, -80, 34], [62, -46, 32], [82, -10, 20], [88, 22, 1]],
    swept: [dome(p, 10), [18, -116, 30], [44, -94, 38], [72, -64, 34], [90, -36, 20], [98, -14, 1]],
  };
  return [
    outer,
    inner[fringe] ?? [dome(p, 8), dome(30, 28), dome(56, 36), [84, -42, 30], [88, -8, 20], [84, fall * 0.5 + 8, 1]],
  ];
}

const partings: { [name in Fringe]?: number } = { parted: -18, swept: -34, curtain: 2 };

export function hairOf({ fringe, length, texture = 'straight', colour, extra }: Hair, chance: Chance): HairLayers {
  if (texture === 'curly') return curls(length, colour, chance);
  const { between } = chance;
  const end = ends[length];
  const swing = texture === 'wavy' ? 13 : 2;
  const comb = (spines: Spine[], options?: { near?: number; shine?: number }) =>
    spines.map(spine => lock(wave(spine, swing, between(0, 6)), colour, options)).join('');

  const skull: Point[] = [
    [-84, 4],
    [-96, -44],
    [-72, -108],
    [0, -141],
    [72, -108],
    [96, -44],
    [84, 4],
  ];
  const hairline: Point[] = [
    [82, -14, 0.4],
    [72, -58],
    [40, -88],
    [0, -95],
    [-40, -88],
    [-72, -58],
    [-82, -14, 0.4],
  ];
  const cap = path(smooth([...skull, ...hairline]), {
    fill: beam([colour.root, colour.body, colour.root], -90, -130, 90, 0),
  });

  const behind = () =>
    path(smooth([...skull, [94, end * 0.5], [60, end * 0.8], [-60, end * 0.8], [-94, end * 0.5]]), {
      fill: shade(colour.root, 0.5),
    }) +
    [-1, 1]
      .map(side =>
        comb(
          fan(
            [dome(70, 30), [92, -10, 44], [100, end * 0.4, 52], [92, end * 0.78, 34], [80, end, 1]],
            [dome(30, 30), [50, -10, 50], [52, end * 0.4, 52], [46, end * 0.78, 36], [30, end + 8, 1]],
            5,
            chance,
            12,
          ).map(spine => mirror(spine, side)),
          { near: 0.66, shine: 0.25 },
        ),
      )
      .join('');

  const sides = (fringe === 'none' ? [] : [-1, 1]).map(side => {
    const [outer, inner] = sideGuides(fringe, (partings[fringe] ?? 0) * side, end);
    return comb(fan(outer, inner, 6, chance).map(spine => mirror(spine, side)));
  });

  // Long hair also falls over the shoulders.
  const falling =
    length === 'long' || length === 'shoulder'
      ? [-1, 1]
          .map(side =>
            comb(
              fan(
                [dome(88, 34), [93, 10, 36], [101, 90, 40], [96, end * 0.72, 30], [82, end * 0.95, 1]],
                [dome(80, 30), [84, 10, 30], [88, 90, 34], [82, end * 0.66, 24], [66, end * 0.84, 1]],
                3,
                chance,
                10,
              ).map(spine => mirror(spine, side)),
              { near: 0.9 },
            ),
          )
          .join('')
      : '';

  return {
    back: (extra ? extras[extra](comb, colour, chance) : '') + (length === 'cropped' ? '' : behind()),
    front: group(
      {},
      fringe === 'none' ? stubble(colour) : cap,
      falling,
      ...sides,
      over[fringe]?.(comb, chance, colour),
    ),
  };
}

/** A shaved head still has its hair. */
const stubble = ({ body }: HairColour) =>
  path(
    smooth(
      points(
        '-80 -6 .3, -82 -62, -50 -108, 0 -120, 50 -108, 82 -62, 80 -6 .3, 74 -54, 44 -84, 0 -90, -44 -84, -74 -54',
      ),
    ),
    { fill: body, opacity: 0.3, blur: 2.5 },
  );

type Comb = (spines: Spine[], options?: { near?: number }) => string;

/** What some fringes lay over the forehead. */
const over: { [name in Fringe]?: (comb: Comb, chance: Chance, colour: HairColour) => string } = {
  bangs: (comb, chance) =>
    comb([
      ...fan(
        [dome(-26, 14), [-62, -98, 30], [-72, -60, 30], [-64, -20, 1]],
        [dome(-4, 14), [-14, -98, 32], [-14, -62, 32], [-10, -26, 1]],
        4,
        chance,
        6,
      ),
      ...fan(
        [dome(26, 14), [62, -98, 30], [72, -60, 30], [66, -20, 1]],
        [dome(4, 14), [14, -98, 32], [16, -62, 32], [14, -26, 1]],
        4,
        chance,
        6,
      ),
    ]),
  wild: (comb, chance) => {
    const spike = (angle: number, length: number, width: number): Spine => {
      const tip = ((angle + chance.between(4, 16)) * Math.PI) / 180;
      return [
        dome(angle * 0.8, width * 0.7, -34),
        dome(angle * 0.92, width, 2),
        [Math.sin(tip) * (102 + length), -40 - Math.cos(tip) * (104 + length), 1],
      ];
    };
    const rows = [
      [-82, -56, -32, -8, 16, 40, 62, 84],
      [-68, -44, -20, 4, 28, 52, 74],
    ];
    return (
      comb(
        rows[0]!.map(angle => spike(angle, chance.between(22, 44), 40)),
        { near: 0.85 },
      ) +
      comb(rows[1]!.map(angle => spike(angle, chance.between(4, 22), 42))) +
      comb(
        fan(
          [dome(-34, 16), [-66, -96, 28], [-70, -66, 24], [-62, -30, 1]],
          [dome(12, 16), [26, -98, 30], [40, -72, 28], [58, -38, 1]],
          6,
          chance,
          8,
        ),
      )
    );
  },
  back: (_, { between }, colour) => {
    const shape = smooth(
      points(
        '-86 -4 .3, -101 -50, -78 -118, 0 -152, 78 -118, 101 -50, 86 -4 .3, 76 -52, 46 -84, 0 -92, -46 -84, -76 -52',
      ),
    );
    const strand = (x: number): Spine => [
      [x * 84, -36 - 58 * (1 - x * x), 0.6],
      [x * 90, -66 - 56 * (1 - x * x), between(2, 4.5)],
      [x * 66, -100 - 42 * (1 - x * x), between(2, 4)],
      [x * 30, -140 - 8 * (1 - x * x), 0.6],
    ];
    const strands = (count: number) =>
      Array.from({ length: count }, () => stroke(strand(between(-1.02, 1.02)))).join('');
    return group(
      {},
      path(shape, {
        fill: beam(
          [
            mix(colour.body, colour.glow, 0.2),
            colour.body,
            mix(colour.body, colour.glow, 0.5),
            colour.body,
            colour.root,
          ],
          -30,
          -152,
          20,
          -30,
        ),
      }),
      group(
        { clip: shape },
        path(strands(26), { fill: colour.root, opacity: 0.55 }),
        path(strands(16), { fill: colour.glow, opacity: 0.4 }),
      ),
      path(shape, { fill: 'none', stroke: shade(colour.root, 0.4), strokeWidth: 1, opacity: 0.5 }),
    );
  },
};

const extras = {
  bun: (comb: Comb, colour: HairColour) =>
    path(circle(0, -160, 44, 38), { fill: lamp([colour.glow, colour.body, colour.root], -14, -178, 64) }) +
    comb([
      [
        [-38, -160, 6],
        [-10, -186, 20],
        [28, -178, 18],
        [40, -152, 4],
      ],
      [
        [-36, -146, 4],
        [0, -160, 18],
        [38, -158, 3],
      ],
    ]),
  tail: (comb: Comb, _: HairColour, chance: Chance) =>
    comb(
      fan(
        [
          [30, -120, 26],
          [110, -134, 42],
          [146, -30, 50],
          [132, 70, 34],
          [112, 150, 2],
        ],
        [
          [20, -126, 20],
          [92, -150, 38],
          [126, -56, 44],
          [150, 40, 30],
          [150, 110, 2],
        ],
        4,
        chance,
        8,
      ),
      { near: 0.85 },
    ),
};

/** Curls are heaps of small lit rings. */
function curls(length: Length, colour: HairColour, { between }: Chance): HairLayers {
  const puff = (x: number, y: number, r: number, near: number) => {
    const tone = (value: string) => mix(shade(value, 0.5), value, near);
    const swirl = (turn: number, size: number) => {
      const at = (angle: number): Point => [
        x + Math.cos(angle + turn) * r * size,
        y + Math.sin(angle + turn) * r * size,
      ];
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
      const [x, y, r] = place(i / (count - 1));
      return puff(x + between(-7, 7), y + between(-7, 7), r * between(0.75, 1.2), near);
    }).join('');
  const ring =
    (radius: number, r: number, from: number, to: number) =>
    (t: number): [number, number, number] => {
      const angle = ((from + (to - from) * t) * Math.PI) / 180;
      return [Math.cos(angle) * radius, -40 + Math.sin(angle) * radius * 1.03, r];
    };
  const big = { cropped: 0, neck: 0.6, shoulder: 1, long: 1.3 }[length];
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
