/*
 * Makes the hair in separate layers, so that a caller can put some behind the head and some before
 * it. Locks begin as spines, lists of x, y and width from root to tip; `fan` makes a set of them
 * from two guides, and `comb` waves and colours them. The fringe, the tuft and the plait share the
 * `dusk` colours, which keeps them one head of hair. Within a layer, what is painted later lies on
 * top.
 */
import { light, mix, shade } from '../lib/colour';
import type { HairColour } from '../lib/face/hair';
import { fan, lock, wave } from '../lib/face/hair';

import type { Spine } from '../lib/path';
import { circle, points, smooth, spark, stroke } from '../lib/path';
import { chance } from '../lib/random';
import { beam, group, lamp, path, stop } from '../lib/svg';

/** Night at the roots, dawn at the tips. */
const dusk: HairColour = { root: '#2C1C72', body: '#6238CF', tip: '#FF86C8', glow: '#EDBBFF' };
/**
 * Differs from `dusk` in body and tip alone, so locks of both kinds meet in the same root colour.
 */
const dawn: HairColour = { ...dusk, body: '#7440E0', tip: '#FFA3CB' };

/**
 * Needs at least one spine with a point in it, since the first x is read for the seed. `swing`
 * goes to `wave` unchanged, and a smaller one is used for the fringe than for the long hair.
 */
const comb = (spines: Spine[], colour = dusk, options = {}, swing = 6) => {
  // The seed comes from the locks themselves: one spine that begins at x 26 gives 1 + 26 = 27.
  // Adding a lock or moving the first root therefore changes the seed for the whole set.
  const { between } = chance(spines.length + Math.round(spines[0]![0]![0]));
  return spines.map(spine => lock(wave(spine, swing, between(0, 6)), colour, options)).join('');
};

/** Falls behind the shoulders and turns outwards at its glowing ends. */
export function hairBehind(): string {
  // Both sides are handed this one generator, not one each.
  const luck = chance(7);
  // The outer guide comes first, then the inner one. Both have five points, and a last width of 1
  // brings the tips to an end.
  const left = fan(
    [
      [-40, -100, 34],
      [-98, -10, 56],
      [-122, 120, 62],
      [-128, 220, 44],
      [-168, 290, 1],
    ],
    [
      [-10, -90, 30],
      [-50, 20, 60],
      [-60, 140, 60],
      [-62, 230, 40],
      [-84, 300, 1],
    ],
    6,
    luck,
    12,
  );
  // Not a mirror of the left: its outer guide ends higher and nearer, at 154,262 against -168,290.
  const right = fan(
    [
      [40, -100, 34],
      [98, -10, 56],
      [116, 110, 60],
      [120, 200, 42],
      [154, 262, 1],
    ],
    [
      [10, -90, 30],
      [50, 20, 60],
      [60, 140, 60],
      [62, 230, 40],
      [80, 300, 1],
    ],
    6,
    luck,
    12,
  );
  // A dark ground under the locks, painted first, so that hair and not the background shows where
  // they part.
  const mass = smooth(
    points('0 -138, 70 -112, 100 -50, 104 60, 112 190, 60 250, -60 250, -112 190, -106 60, -100 -50, -70 -112'),
  );
  return group(
    {},
    path(mass, { fill: beam([shade(dusk.root, 0.4), shade(dusk.body, 0.5)], 0, -100, 0, 240) }),
    comb(left, dawn, { near: 0.78, shine: 0.2 }, 14),
    comb(right, dawn, { near: 0.7, shine: 0.2 }, 14),
  );
}

/** The fringe, swept over from a parting on her left, and the locks that frame the face. */
export function hairBefore(): string {
  const luck = chance(3);
  const scalp = smooth(
    points('-84 -6 .3, -97 -46, -74 -110, 0 -143, 74 -110, 97 -46, 84 -6 .3, 74 -52, 46 -84, 10 -92, -36 -88, -72 -58'),
  );
  // Both guides start at the same point with the same width, which makes the locks spread from the
  // parting. The other fans of the fringe do the same from nearly the same place.
  const farLeft = fan(
    [
      [24, -137, 8],
      [-34, -126, 34],
      [-80, -76, 42],
      [-95, -14, 38],
      [-96, 60, 32],
      [-84, 142, 1],
    ],
    [
      [24, -137, 8],
      [-26, -122, 34],
      [-70, -76, 38],
      [-86, -20, 30],
      [-84, 30, 22],
      [-72, 84, 1],
    ],
    4,
    luck,
  );
  const farRight = fan(
    [
      [26, -137, 8],
      [60, -116, 32],
      [90, -66, 40],
      [98, -6, 36],
      [97, 62, 30],
      [86, 136, 1],
    ],
    [
      [26, -137, 8],
      [50, -112, 28],
      [78, -70, 34],
      [88, -20, 28],
      [86, 28, 20],
      [76, 76, 1],
    ],
    4,
    luck,
  );
  const sweep = fan(
    [
      [26, -136, 8],
      [-20, -118, 32],
      [-62, -82, 36],
      [-80, -44, 28],
      [-82, -4, 1],
    ],
    [
      [26, -136, 8],
      [8, -108, 30],
      [-12, -78, 32],
      [-34, -50, 24],
      [-50, -18, 1],
    ],
    5,
    luck,
    5,
  );
  const short = fan(
    [
      [27, -136, 8],
      [54, -110, 28],
      [74, -76, 32],
      [86, -42, 22],
      [92, -8, 1],
    ],
    [
      [27, -136, 8],
      [40, -106, 24],
      [54, -78, 28],
      [68, -52, 20],
      [80, -26, 1],
    ],
    3,
    luck,
    4,
  );
  // One lock by hand down the middle, where `sweep` goes left and `short` goes right. It is combed
  // last and covers the gap between them.
  const between: Spine[] = [
    [
      [26, -134, 8],
      [18, -104, 24],
      [14, -74, 24],
      [4, -44, 16],
      [-8, -14, 1],
    ],
  ];
  return group(
    {},
    path(scalp, { fill: beam([dusk.root, dusk.body], 0, -140, 0, -40) }),
    comb(farLeft, dawn),
    comb(farRight, dawn),
    comb(sweep, dusk, { shine: 0.7 }, 2),
    comb(short, dusk, { shine: 0.6 }, 2),
    comb(between, dusk, { shine: 0.65 }, 1),
    ...[
      [-44, -104, 3.4],
      [-70, -58, 2.6],
      [58, -96, 2.4],
      [-22, -86, 2],
      [82, -30, 2.6],
      [-90, 24, 2.8],
      [92, 44, 2.2],
    ].map(([x, y, size]) =>
      path(spark(x!, y!, size! * 2.4, 0.2, 0.8), { fill: '#FFFFFF', opacity: 0.9, halo: '#FFD9F2', haloSize: 2 }),
    ),
  );
}

/**
 * Each shape starts within a few units of 18,-134, so the root stays on the crown when the mood
 * changes and the rest moves. A new shape should start there too.
 */
const tufts = {
  rest: [
    [20, -134, 4],
    [6, -158, 8],
    [-22, -172, 7],
    [-38, -160, 0.6],
  ],
  up: [
    [18, -134, 5],
    [15, -160, 9],
    [20, -186, 8],
    [17, -214, 0.6],
  ],
  down: [
    [18, -136, 4],
    [30, -160, 7],
    [58, -162, 7],
    [76, -136, 0.6],
  ],
  curl: [
    [18, -134, 4],
    [6, -164, 7],
    [-20, -178, 7],
    [-36, -162, 6],
    [-24, -148, 5],
    [-14, -160, 0.6],
  ],
  bolt: [
    [18, -134, 5],
    [32, -160, 8],
    [6, -170, 7],
    [24, -208, 0.6],
  ],
} satisfies { [name: string]: Spine };
/**
 * `satisfies` keeps the keys as literal names, so a new shape in the table is a new name here.
 */
export type Tuft = keyof typeof tufts;

/** The loose strand on her crown, which tells every mood. */
export const tuft = (name: Tuft) => {
  const spine = tufts[name];
  // The tip ends the gradient, so its colours follow the strand: for `up` they run from 18,-134 to
  // 17,-214.
  const [x, y] = spine.at(-1)!;
  return path(stroke(spine), {
    fill: beam([dusk.body, '#9C5BE8', dusk.tip], 18, -134, x, y),
    stroke: '#3A2386',
    strokeWidth: 0.8,
  });
};

/** The plait that lies on her shoulder; its end shines. */
export function plait(): string {
  const knots = 8;
  // Knots are 24 apart going down and sway sideways by at most 13. Knot 0 is at 92,96, and `at(8)`
  // is about 89,288.
  const at = (i: number): [number, number] => [92 + 13 * Math.sin(i * 0.42), 96 + i * 24];
  const pieces = Array.from({ length: knots }, (_, i) => {
    const [x, y] = at(i);
    // Shrinks from 21 to 13.3 at the last knot, while the distance between knots stays the same.
    const size = 21 - i * 1.1;
    // The power holds the tip colour back: halfway down, 0.5 becomes about 0.35. The last knot
    // stops short of the full tip colour, with which the loose end then begins.
    const tone = mix(dusk.body, dusk.tip, (i / knots) ** 1.5);
    const lobe = (side: number) =>
      lock(
        [
          [x - side * size * 0.25, y - size * 0.8, size * 0.5],
          [x + side * size * 0.62, y - size * 0.05, size * 1.05],
          [x + side * size * 0.05, y + size * 1.02, size * 0.24],
        ],
        { root: shade(tone, 0.35), body: tone, tip: light(tone, 0.2), glow: dusk.glow },
        { shine: 0.6 },
      );
    // The second lobe lies on top, and the sides change places at every knot; this makes the
    // strands seem to cross.
    return lobe(i % 2 ? 1 : -1) + lobe(i % 2 ? -1 : 1);
  });
  // One step past the last knot, where the band and the loose end are fastened.
  const [x, y] = at(knots);
  // Hides the outer `tuft` within this function. The middle strand is 9 longer than its
  // neighbours.
  const tuft = [-9, 0, 9].map((lean, i) =>
    lock(
      [
        [x, y - 4, 9],
        [x + lean, y + 16, 15],
        [x + lean * 1.7, y + 40 + (i % 2) * 9, 1],
      ],
      { root: dusk.tip, body: '#FFB5B8', tip: '#FFF0D0', glow: '#FFFFFF' },
      { shine: 0.8 },
    ),
  );
  return group(
    {},
    path(circle(x, y + 18, 44), { fill: lamp([stop(0, '#FFC9B8', 0.6), stop(1, '#FFC9B8', 0)], x, y + 18, 44) }),
    ...pieces,
    ...tuft,
    path(
      stroke([
        [x - 10, y - 3, 9],
        [x, y - 1, 9.5],
        [x + 10, y - 3, 9],
      ]),
      { fill: beam(['#FFF0B8', '#F2A94E'], x, y - 8, x, y + 4) },
    ),
    path(spark(x, y - 1, 10, 0.3, 0.9), { fill: '#FFFFFF', halo: '#FFD98F', haloSize: 2.5 }),
  );
}

/** The quill behind her ear, with which every story begins. */
export function quill(): string {
  const shaft: Spine = [
    [-70, 26, 2.6],
    [-108, -30, 3.2],
    [-150, -88, 2.8],
    [-186, -156, 0.6],
  ];
  const vane = smooth(
    points(
      '-106 -24 .2, -134 -34, -158 -52 .6, -156 -62 .2, -178 -74, -196 -104 .6, -190 -112 .2, -204 -136, -206 -182 .3, -184 -170, -170 -152 .5, -168 -140 .2, -150 -130, -128 -96, -112 -58',
    ),
  );
  // Thirteen pairs of lines, one to either side of the shaft, with t from 0.12 to 0.936. The first
  // pair starts near -118,-42. Some may run past the feather, so they are clipped to `vane`.
  const barbs = Array.from({ length: 13 }, (_, i) => {
    const t = 0.12 + i * 0.068;
    const [x, y] = [-108 - 84 * t, -28 - 132 * t ** 1.05];
    return `M${x} ${y}q-16 -4 -34 -2M${x} ${y}q2 -16 16 -34`;
  }).join('');
  return group(
    {},
    path(vane, { fill: '#FFD1EE', opacity: 0.55, blur: 9 }),
    path(vane, { fill: beam(['#FFFFFF', '#F6EAFF', '#D9B8FF', '#FF9EC4'], -200, -180, -108, -20) }),
    path(barbs, { clip: vane, fill: 'none', stroke: '#9B6BE6', strokeWidth: 1.3, opacity: 0.45 }),
    path(stroke(shaft), { fill: beam(['#FFFFFF', '#FFDFA8'], -180, -150, -70, 30) }),
  );
}
