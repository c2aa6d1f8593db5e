/*
 * Merges the groups of drawings into one table, adds more of its own, and answers by name whether
 * a piece exists, what its markup and box are, where its head and level lie and how tall it is.
 * The lookup in index.ts asks isOwn first and then ownHigh. That order matters, for ownHigh and
 * ownPiece throw on a name that isn't in the table, while headOf and ownLevel have an answer for
 * such a name too.
 */
import { table } from '../../../../kit/table';
import { disc, fill, line, many, rect, shine, times } from '../kit';
import { creatures } from './creatures';
import { goods } from './goods';
import { household } from './household';
import { indoors } from './indoors';
import { legends } from './legends';
import { outdoors } from './outdoors';
import { portraits } from './portraits';
import { wonders } from './wonders';

/** Things that neither the artist nor a package has as films need them, each standing on 0, 0 and in hundredths of a grown person. */

export interface Piece {
  /**
   * From the ground up, in the drawing's own units. `head` and `level` are divided by it, so it
   * must not be 0.
   */
  high: number;
  /**
   * Half of it goes to either side of x 0 when the box is made.
   */
  wide: number;
  /** In grown people, where that isn't a hundredth of its height. */
  tall?: number;
  /** How far up something stands on it, in the measure of its drawing, where that isn't its top. */
  level?: number;
  /** In the same measure as its drawing: of those who have one. */
  head?: readonly [x: number, y: number];
  /**
   * SVG markup in which up is negative y, so a top at `high` is written as -high.
   */
  drawing: string;
}

/**
 * `side` is -1 or 1 and multiplies the x of bars and rails, so one set of numbers gives both
 * wings.
 */
const gateWing = (side: number) =>
  times(6, i => {
    const x = side * (9 + i * 15);
    // Bars rise from -168 in the middle to about -192 next to the pillar, where i = 5 gives the
    // sine of 1.5, nearly 1. That is just short of a quarter turn, so the curve levels off there
    // instead of dipping.
    const top = -168 - 24 * Math.sin((i / 5) * 1.5);
    return (
      line(`M${x} 0V${top}`, '#23212E', 3.4) + fill(`M${x - 4} ${top}L${x} ${top - 13}L${x + 4} ${top}Z`, '#23212E')
    );
  }) +
  line(`M${side * 4} -18H${side * 90}M${side * 4} -96H${side * 90}M${side * 4} -152H${side * 90}`, '#23212E', 4.4) +
  times(3, i => line(`M${side * (24 + i * 24)} -124q10 -14 0 -20q-10 6 0 20`, '#3A3648', 3));
/**
 * The lighter strip is on the left of both pillars, since x only shifts them and mirrors nothing.
 * The ball's top at -229 is what the gate's height of 232 has to hold.
 */
const pillar = (x: number) =>
  rect(x - 14, -196, 28, 196, '#6F6A7C') +
  rect(x - 14, -196, 9, 196, '#8A8598') +
  rect(x - 19, -208, 38, 14, '#8A8598', 2) +
  disc(x, -218, 11, '#6F6A7C');

const star = (x: number, y: number, r: number) => disc(x, y, r, '#FFFFFF');

/**
 * For a name that occurs twice the later entry wins: a later group over an earlier one, and those
 * written out here over all groups. Without `tall` the height counts as hundredths, so the
 * irongate's 232 makes 2.32 grown people.
 */
const PIECES: Readonly<Record<string, Piece>> = table({
  ...creatures,
  ...goods,
  ...portraits,
  ...household,
  ...indoors,
  ...wonders,
  ...legends,
  ...outdoors,
  irongate: { wide: 240, high: 232, drawing: gateWing(-1) + gateWing(1) + pillar(-108) + pillar(108) },
  awning: {
    wide: 220,
    high: 210,
    drawing:
      line('M-96 0V-150M96 0V-150', '#5A4A44', 5) +
      fill('M-84 -206H84L110 -140H-110Z', '#F4E6D0') +
      [-2, 0, 2].map(i => fill(`M${i * 34 - 17 * 0.8} -206h27l${9 + i * 2} 66h-${44}Z`, '#C8402E')).join('') +
      times(5, i => disc(-88 + i * 44, -140, 22, i % 2 ? '#F4E6D0' : '#C8402E', 12)),
  },
  galaxy: {
    wide: 120,
    high: 100,
    drawing:
      disc(0, -50, 50, '#1A1440') +
      shine(0, -50, 46, '#9A6AF0', 0.9) +
      [0, 180]
        .map(turn =>
          fill('M0 -6C30 -14 44 8 30 24C44 4 26 -22 -4 -14Z', '#E8C8FF', {
            opacity: 0.85,
            transform: `translate(0 -50) rotate(${turn})`,
          }),
        )
        .join('') +
      disc(0, -50, 8, '#FFF4D8') +
      many(26, 4, ({ between }) => {
        // No root here, unlike the leaves in legends.ts, so the stars crowd towards the core. They
        // start at 8, the core's own radius, and stop at 46, inside the dark disc of 50.
        const [a, r] = [between(0, 6.28), between(8, 46)];
        return star(Math.cos(a) * r, -50 + Math.sin(a) * r * 0.9, between(0.5, 1.6));
      }),
  },
  puddle: {
    wide: 130,
    high: 14,
    drawing:
      fill('M-60 -6C-50 -14 -20 -10 0 -13C30 -16 64 -12 62 -5C58 2 20 0 -4 0C-34 2 -70 2 -60 -6Z', '#6FA8C8') +
      fill('M-36 -8C-20 -11 0 -9 16 -10C8 -6 -20 -5 -36 -8Z', '#BFE0F0'),
  },
  porthole: {
    wide: 70,
    high: 70,
    drawing:
      disc(0, -35, 35, '#B8863E') +
      disc(0, -35, 27, '#0E2A42') +
      fill('M-20 -44A24 24 0 0 1 4 -58L-10 -20Z', '#FFFFFF', { opacity: 0.22 }) +
      times(8, i => disc(Math.cos(i * 0.785) * 31, -35 + Math.sin(i * 0.785) * 31, 2.4, '#6E4A1E')),
  },
  chimney: {
    wide: 46,
    high: 90,
    drawing:
      rect(-18, -78, 36, 78, '#A8543E') +
      rect(-18, -78, 11, 78, '#C06A50') +
      times(5, i => line(`M-18 ${-14 - i * 14}H18`, '#7E3A2C', 1.6)) +
      rect(-23, -88, 46, 12, '#7E3A2C', 2),
  },
  belt: {
    wide: 60,
    high: 26,
    drawing:
      line('M-28 -13C-28 -24 28 -24 28 -13C28 -2 -28 -2 -28 -13', '#5E3A24', 7) +
      rect(-9, -10, 18, 14, '#E0B04A', 3) +
      rect(-5, -6, 10, 6, '#5E3A24', 1),
  },
  baton: {
    wide: 8,
    high: 44,
    tall: 0.3,
    drawing: line('M0 -6L0 -42', '#F6F0E4', 1.8) + disc(0, -4, 2.6, '#5A3A28', 4),
  },
  vine: {
    wide: 40,
    high: 170,
    drawing:
      line('M0 0C18 -40 -18 -76 4 -112C14 -136 -6 -150 0 -168', '#3E6E3A', 4) +
      times(9, i =>
        fill('M0 0C8 -10 20 -10 24 -2C18 8 6 8 0 0Z', i % 2 ? '#5E9E46' : '#4A8A40', {
          transform: `translate(${8 * Math.sin(i * 1.4)} ${-12 - i * 17}) rotate(${i % 2 ? 10 : 170})`,
        }),
      ),
  },
  blackboard: {
    wide: 190,
    high: 170,
    drawing:
      line('M-70 0L-58 -60M70 0L58 -60', '#7A5236', 6) +
      rect(-92, -166, 184, 112, '#8A5E3E', 3) +
      rect(-85, -159, 170, 98, '#25463C') +
      fill('M-85 -159H20L-40 -61H-85Z', '#FFFFFF', { opacity: 0.05 }) +
      rect(-60, -58, 30, 5, '#F4F0E6', 2),
  },
  faucet: {
    wide: 40,
    high: 36,
    drawing:
      line('M-12 0V-18C-12 -34 14 -34 14 -16', '#AEB8C8', 8) +
      line('M-15 0V-16', '#DCE4EE', 2.4) +
      line('M-20 -26H-4', '#8E98AA', 5),
  },
  wreath: {
    wide: 60,
    high: 60,
    drawing:
      times(18, i => disc(Math.cos(i * 0.349) * 21, -30 + Math.sin(i * 0.349) * 21, 8, i % 2 ? '#3E7A42' : '#2E6236')) +
      times(6, i => disc(Math.cos(i * 1.047) * 21, -30 + Math.sin(i * 1.047) * 21, 2.8, '#D8402E')) +
      fill('M0 -8L-14 2L-12 -14ZM0 -8L14 2L12 -14Z', '#D8402E'),
  },
  trampoline: {
    wide: 180,
    high: 50,
    drawing:
      line('M-76 0L-66 -34M76 0L66 -34M-26 4V-28M26 4V-28', '#6A7288', 5) +
      disc(0, -38, 88, '#3A6EA8', 14) +
      disc(0, -40, 74, '#1E2434', 10),
  },
  hinge: {
    wide: 40,
    high: 34,
    drawing:
      rect(-19, -32, 17, 30, '#8A8F9E', 2) +
      rect(2, -32, 17, 30, '#A4AAB8', 2) +
      rect(-4, -34, 8, 34, '#6A6E7E', 3) +
      [-11, 11].map(x => disc(x, -24, 2, '#4A4E5C') + disc(x, -10, 2, '#4A4E5C')).join(''),
  },
  seed: {
    wide: 12,
    high: 15,
    drawing: fill('M0 -15C7 -9 7 0 0 0C-7 0 -7 -9 0 -15Z', '#8A5A34') + fill('M-1 -12C-5 -8 -5 -3 -2 -2Z', '#C08A58'),
  },
  chalk: { wide: 26, high: 8, drawing: rect(-12, -7, 24, 7, '#F8F4EA', 3) + rect(-12, -3, 24, 3, '#D8D2C4', 1.5) },
});

/**
 * Has to be asked before ownPiece or ownHigh, which take the entry for granted.
 */
export const isOwn = (name: string) => name in PIECES;
export const ownPiece = (name: string) => {
  const { wide, high, drawing } = PIECES[name]!;
  // The box ends at y 0, the ground. A belt of 60 by 26 gets x -30 and y -26.
  return { drawing, box: { x: -wide / 2, y: -high, width: wide, height: high } };
};
/** Where its head is, by parts of its width and of its height. */
export function headOf(name: string): readonly [x: number, y: number] {
  // May be undefined: an unknown name gets the same default as a piece without a head.
  const piece = PIECES[name];
  // x counts from the middle, not from the left edge, and y from the ground up. For the rubberduck
  // 22 / 120 and 84 / 112 give about 0.18 and 0.75.
  return piece?.head ? [piece.head[0] / piece.wide, piece.head[1] / piece.high] : [0.34, 0.82];
}
/** By parts of its height. */
export const ownLevel = (name: string) => {
  const { level, high } = PIECES[name] ?? { high: 1 };
  // Compared with undefined so that a level of 0 would still count. A windowsill gives 118 / 394,
  // about 0.3.
  return level === undefined ? undefined : level / high;
};
/**
 * A baton is 0.3 by its `tall`, a chimney 90 / 100 = 0.9. In thingFor a result under 0.6 can make
 * a thing count as held, and then it isn't raised to the least size.
 */
export const ownHigh = (name: string) => PIECES[name]!.tall ?? PIECES[name]!.high / 100;
