/*
 * Draws hair as three SVG strings, to be laid behind, on and in front of the head. The name of a
 * style picks a cut; its hairline is joined to an outline grown from the skull, and this makes the
 * cap. Hanging hair, locks and knots are added around it as the cut asks. The loose parts share
 * one function that shifts a point sideways by its height, so they sway as one.
 */
import type { Face } from '../../../art/heads/people';
import type { Look } from '../../../art/heads/visage/look';
import { light, mix, shade, unlike } from '../../../art/lib/colour';
import { type Point, smooth } from '../../../art/lib/path';
import { table } from '../../../kit/table';
import { disc, fill, line } from '../kit';
import type { Skull } from './skull';

/** Hair in one piece with a clear outline: what is behind the neck, what is on the head, and what falls before a shoulder. */
export interface Hair {
  behind: string;
  on: string;
  before: string;
  /** Ears are under it. */
  isOver: boolean;
}

/**
 * Each name needs a case where knots are drawn; one without it would draw nothing.
 */
type Knot = 'bun' | 'topknot' | 'buns' | 'tail' | 'tails' | 'plait' | 'plaits' | 'mohawk' | 'ropes';
interface Cut {
  /** How far it stands off above the head, and beside it. */
  high: number;
  wide: number;
  /** Where it begins, by degrees from the middle of the face, from its far to its near side. */
  line: readonly (readonly [degrees: number, y: number])[];
  /** How far below the chin it ends. */
  low?: number;
  /** Curls so large. */
  curl?: number;
  knot?: Knot;
  /**
   * The cap is a little transparent so that skin shows through, and curls are left out.
   */
  isShorn?: boolean;
  /**
   * A highlight drawn for a head seen from the front, so it is left out from the side and under a
   * hat.
   */
  combed?: string;
}

/**
 * The cap goes over the head first and comes back along these points, so they must run from
 * positive to negative degrees; in another order the outline would cross itself. A more negative y
 * is higher on the forehead.
 */
const SHORT: Cut['line'] = [
  [64, -54],
  [58, -70],
  [30, -80],
  [-6, -84],
  [-38, -79],
  [-56, -66],
  [-66, -42],
];
/**
 * The highest point is at -30 degrees, which puts the parting to one side.
 */
const ASIDE: Cut['line'] = [
  [64, -52],
  [56, -68],
  [30, -74],
  [-4, -78],
  [-30, -88],
  [-56, -68],
  [-66, -42],
];
const MIDDLE: Cut['line'] = [
  [74, -40],
  [58, -62],
  [26, -80],
  [2, -92],
  [-26, -80],
  [-50, -62],
  [-62, -36],
];
const BANGS: Cut['line'] = [
  [76, -42],
  [62, -58],
  [28, -64],
  [-4, -66],
  [-34, -64],
  [-56, -58],
  [-64, -36],
];
/**
 * Heights go up and down in turn, -72, -64, -75, -65, -74, and this makes the separate strands.
 */
const FRINGED: Cut['line'] = [
  [66, -52],
  [58, -64],
  [40, -72],
  [22, -64],
  [4, -75],
  [-16, -65],
  [-36, -74],
  [-56, -62],
  [-68, -40],
];
const HIGH: Cut['line'] = [
  [64, -54],
  [56, -72],
  [28, -84],
  [-4, -87],
  [-36, -83],
  [-58, -68],
  [-70, -46],
];
/**
 * Nearly level and very high between 44 and -50 degrees, then steep at the temples, so hair is
 * left at the sides alone.
 */
const BALDING: Cut['line'] = [
  [66, -52],
  [62, -66],
  [44, -88],
  [0, -91],
  [-50, -88],
  [-62, -66],
  [-68, -42],
];

const up: Cut = { high: 4, wide: 1.5, line: HIGH };
/**
 * Several cuts are spread from this one, and what they name after the spread replaces its values.
 */
const long: Cut = { high: 5, wide: 4, line: MIDDLE, low: 66 };

/**
 * A name that is not here, such as bald, gives undefined, and hairOf then draws no hair. The type
 * keeps that case in sight.
 */
const CUTS = table<Record<string, Cut | undefined>>({
  crop: { high: 1.6, wide: 0.6, line: SHORT, isShorn: true },
  short: { high: 6, wide: 1.5, line: SHORT, combed: 'M-6 -84Q10 -96 26 -84' },
  parted: { high: 6, wide: 2, line: ASIDE, combed: 'M-20 -86Q2 -98 24 -84' },
  slick: { high: 3.4, wide: 1, line: HIGH, combed: 'M10 -84Q-8 -98 -26 -84' },
  receding: { high: 2.4, wide: 2, line: BALDING },
  wisp: { high: 1.4, wide: 3, line: BALDING },
  quiff: { high: 13, wide: 1.5, line: HIGH, combed: 'M-4 -88Q12 -106 30 -96' },
  mop: { high: 8, wide: 3, line: FRINGED, combed: 'M10 -74Q0 -92 -18 -100' },
  tousled: { high: 9, wide: 3, line: ASIDE, curl: 9 },
  spikes: { high: 12, wide: 2, line: SHORT, curl: 7 },
  curls: { high: 8, wide: 5, line: SHORT, curl: 11 },
  coils: { high: 6, wide: 3, line: SHORT, curl: 6.5 },
  afro: { high: 18, wide: 15, line: SHORT, curl: 13 },
  bob: { high: 6, wide: 5, line: BANGS, low: -6 },
  sidebob: { high: 6, wide: 6, line: ASIDE, low: -4 },
  wavybob: { high: 8, wide: 8, line: MIDDLE, low: 2, curl: 12 },
  shag: { high: 8, wide: 6, line: BANGS, low: 12 },
  long,
  waves: { ...long, line: ASIDE, wide: 7, curl: 14 },
  mane: { high: 13, wide: 13, line: MIDDLE, low: 26, curl: 16 },
  fringe: { ...long, line: BANGS },
  veil: { ...long, line: ASIDE },
  swept: { high: 6, wide: 3, line: HIGH, low: 20 },
  up: { ...up, knot: 'bun' },
  top: { ...up, knot: 'topknot' },
  tail: { ...up, knot: 'tail' },
  buns: { ...up, line: MIDDLE, knot: 'buns' },
  plait: { ...up, knot: 'plait' },
  plaited: { ...up, line: MIDDLE, knot: 'plaits' },
  twin: { ...up, line: MIDDLE, knot: 'tails' },
  ropes: { ...long, line: HIGH, knot: 'ropes' },
  scarf: { ...long, low: 10 },
  mohawk: { high: 0.6, wide: 0.2, line: HIGH, isShorn: true, knot: 'mohawk' },
});

/** From the forehead past the ear to the nape, from the side. */
const TEMPLE: readonly Point[] = [
  [26, -80, 0.6],
  [17, -75],
  [11, -62],
  [8, -44, 0.4],
  [2, -40, 0.4],
  [0, -56],
  [-8, -60],
  [-15, -52],
  [-16, -36],
  [-20, -24, 0.5],
];

/** `wind` blows it to the left, `isCovered` by a hat: nothing stands up from the head then. */
export function hairOf(face: Face, look: Look, skull: Skull, { wind = 0, wave = 0, isCovered = false }): Hair {
  const tone = tinted(face);
  const cut = CUTS[look.hair];
  if (!cut || face.isBones) return { behind: '', on: '', before: '', isOver: false };
  const { low, curl, knot, isShorn } = cut;
  // A hat presses hair flat: an afro goes from 18 high and 15 wide to 0.5 and 3. A cut narrower
  // than 3 keeps its own width.
  const [high, wide] = isCovered ? [0.5, Math.min(3, cut.wide)] : [cut.high, cut.wide];
  const outer = skull.grown(high, wide);
  const from = outer[0]!;
  const till = outer.at(-1)!;
  // From the front the degrees become x through the skull, so the hairline turns with the face.
  // From the side one fixed line serves all cuts.
  const edge = skull.isAside ? TEMPLE : cut.line.map(([degrees, y]): Point => [skull.at(degrees, y), y, 0.8]);
  // The added points at -38 and -52 lead from the ends of the outline to the hairline beside the
  // ears. From the side the two lines are joined as they are.
  const cap = smooth(
    skull.isAside ? [...outer, ...edge] : [[from[0] + 1, -38, 0.4], ...outer, [till[0] - 0.6, -52, 0.4], ...edge],
  );
  const dark = shade(tone, 0.24);
  // A midpoint is put between neighbours, so 9 points of the outline make 17 curls. A curl of 10
  // has a radius of 6.6 on the points and 8.2 between them. They are drawn in a little towards the
  // middle of the head.
  const curls = curl
    ? outer
        .flatMap(([x, y], i): Point[] => {
          const next = outer[i + 1];
          return next
            ? [
                [x, y],
                [(x + next[0]) / 2, (y + next[1]) / 2 - 1],
              ]
            : [[x, y]];
        })
        .map(([x, y], i) => disc(x * 0.93, y * 0.97, curl * (i % 2 ? 0.82 : 0.66), tone))
        .join('')
    : '';
  // Curls lie under the cap, so only what stands out past its edge is seen.
  const on =
    (isShorn ? fill(cap, tone, { opacity: 0.86 }) : (isCovered ? '' : curls) + fill(cap, tone)) +
    (cut.combed && !isCovered && !skull.isAside ? line(cut.combed, light(tone, 0.16), 1.8, { opacity: 0.7 }) : '');
  // Nothing above -60 is carried off by the wind, and lower points go further: with a wind of 1, a
  // point at 40 moves 55 to the left. The ripple adds at most 2.4 for that wind and repeats
  // whenever the wave grows by 1. Without wind both parts are zero.
  const blown = (y: number) => -wind * Math.max(0, y + 60) * 0.55 + 2.4 * wind * Math.sin((wave + y / 90) * 6.283);
  const hang = low === undefined ? '' : hanging(skull, low, wide, dark, blown, curl);
  // Under a hat only a tail or plaits are kept of the knots. A lock needs hair lower than 8 and no
  // knot, so a shag at 12 has one; a bob at -6 or a head with ropes gets the short side piece. The
  // length is compared with undefined because it may be zero or negative. Ears are hidden by any
  // such length, and by curls above 12, as in an afro.
  return {
    behind:
      hang +
      (isCovered && knot !== 'tail' && knot !== 'plaits' && knot !== 'plait' ? '' : knots(knot, skull, tone, blown)),
    on,
    before:
      low !== undefined && low > 8 && !knot
        ? lock(skull, low, wide, tone, blown)
        : low !== undefined
          ? side(skull, low, wide, tone)
          : '',
    isOver: low !== undefined || (curl ?? 0) > 12,
  };
}

/** Hair that is as pale as the skin would be none. */
const tinted = ({ hairColour, skin }: Face) =>
  unlike(hairColour, skin) < 0.07 ? mix(hairColour, '#5A4A5A', 0.3) : hairColour;

function hanging(
  skull: Skull,
  low: number,
  wide: number,
  tone: string,
  blown: (y: number) => number,
  curl = 0,
): string {
  // From the side the hair stops at 8, behind the face. From the front the far side takes only 0.7
  // of the width.
  const [l, r] = skull.isAside ? [-40 - wide, 8] : [-37 - wide, 35 + wide * 0.7];
  const out = low > 20 ? 5 : 0;
  // Half way between -60 and the ends: 3 for hair that ends at 66.
  const middle = (low - 60) / 2;
  // Each lower point is blown by its own height, so the ends swing further than the middle, while
  // the points from -50 up are fixed to the head.
  const d = smooth([
    [l + 4, -76],
    [(l + r) / 2, -96],
    [r - 4, -76],
    [r, -50],
    [r + out + blown(middle), middle],
    [r - 3 + blown(low), low, 0.5],
    [(l + r) / 2 + blown(low), low + 3],
    [l + 3 + blown(low), low, 0.5],
    [l - out + blown(middle), middle],
    [l, -50],
  ]);
  // Four curls spaced evenly, the first 8 inside the left edge and the last 8 inside the right.
  const ends = curl
    ? [0, 1, 2, 3].map(i => disc(l + 8 + blown(low) + (i * (r - l - 16)) / 3, low - 2, curl * 0.86, tone)).join('')
    : '';
  return fill(d, tone) + ends;
}

/** Beside the near cheek, and down before the shoulder. */
function lock(skull: Skull, low: number, wide: number, tone: string, blown: (y: number) => number) {
  const x = skull.isAside ? 3 : skull.at(-62, -50);
  const l = (skull.isAside ? -34 : -37) - wide;
  // Hair of length 66 stops at 62 here, a little above the ends of what hangs behind.
  const end = Math.min(low, 62);
  return (
    fill(
      smooth([
        [x + 3, -66, 0.5],
        [x + 0.6, -40],
        [x - 1 + blown(-6), -6],
        [x + 3 + blown(end * 0.6), end * 0.6],
        [x - 4 + blown(end), end, 0.3],
        [l + 2 + blown(end * 0.6), end * 0.6],
        [l - 2 + blown(-6), -6],
        [l, -50],
        [l + 6, -74],
      ]),
      tone,
    ) +
    line(
      `M${x - 5} -60Q${x - 9} -30 ${x - 8 + blown(0)} 0Q${x - 7 + blown(20)} ${end * 0.4} ${x - 7 + blown(end * 0.7)} ${end * 0.66}`,
      shade(tone, 0.16),
      1.4,
    )
  );
}

/** Short hair that ends beside the cheek. */
const side = (skull: Skull, low: number, wide: number, tone: string) => {
  const x = skull.isAside ? 3 : skull.at(-58, -50);
  const l = (skull.isAside ? -38 : -37) - wide;
  return fill(
    smooth([
      [x + 4, -64, 0.5],
      [x + 2, -36],
      [x + 4, low, 0.3],
      [(l + x) / 2, low + 2],
      [l + 2, low - 4, 0.5],
      [l - 1, -40],
      [l + 5, -74],
    ]),
    tone,
  );
};

function knots(knot: Knot | undefined, skull: Skull, tone: string, blown: (y: number) => number) {
  // Seen from the side, the back of the head is further to the left.
  const back = skull.isAside ? -42 : -30;
  const dark = shade(tone, 0.12);
  // A blade that is broadest about half way down and pointed at its end. The top stays where it is
  // tied, and the rest is blown.
  const tail = (x: number, y: number, long: number, wide = 9) =>
    fill(
      smooth([
        [x + 4, y, 0.4],
        [x + 3 + blown(y + long * 0.4), y + long * 0.4],
        [x - 3 + blown(y + long), y + long, 0.2],
        [x - wide * 1.6 + blown(y + long * 0.55), y + long * 0.55],
        [x - wide, y + 4],
      ]),
      dark,
    );
  // Beads 11 apart, in two tones and shifted by 1 in turn, shrink by 0.3 each: the tenth has a
  // width of 3.7 where the first has 6.4. They take 0.7 of the wind that loose hair takes.
  const plait = (x: number, y: number, count: number) =>
    Array.from({ length: count }, (_, i) =>
      disc(x + blown(y + i * 11) * 0.7 - (i % 2), y + i * 11, 6.4 - i * 0.3, i % 2 ? dark : tone, 7.6),
    ).join('');
  switch (knot) {
    case 'bun':
      return disc(back - 2, -88, 15, dark) + disc(back - 4, -91, 10, tone);
    case 'topknot':
      return disc(-6, -112, 12, dark) + disc(-6, -104, 7, tone);
    case 'buns':
      return disc(-28, -100, 13, dark) + disc(26, -100, 12, dark);
    case 'tail':
      return tail(back - 4, -82, 92, 11);
    case 'tails':
      return tail(-36, -62, 78) + fill('M32 -62Q48 -50 44 -20Q42 4 36 12Q30 -20 30 -52Z', dark);
    case 'plait':
      return plait(back - 6, -60, 10);
    case 'plaits':
      return plait(-38, -44, 9) + plait(35, -44, 8);
    case 'mohawk':
      return fill('M-34 -80Q-44 -120 -8 -132Q22 -132 28 -100Q10 -110 -6 -98Q-24 -92 -34 -80Z', tone);
    case 'ropes':
      // Lengths go round in threes, ending at 44, 52 and 60, so that the seven ends are not level.
      return [-36, -26, -14, 0, 14, 26, 34]
        .map((x, i) => line(`M${x} -60Q${x + blown(0)} 0 ${x + blown(50)} ${44 + (i % 3) * 8}`, i % 2 ? dark : tone, 7))
        .join('');
    default:
      return '';
  }
}
