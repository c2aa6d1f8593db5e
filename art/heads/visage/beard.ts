/*
 * Draws a beard for a head model turned by some angle and returns the mass on the jaw and the
 * moustache as separate strings of markup. An upper edge across the cheeks is joined to a lower
 * edge along the jaw, and the lower one is then pulled down by the beard's length. Full and long
 * beards replace that pull with a flowing shape and combed locks, while the other masses get plain
 * strands, plaits or a thin tint. Moustache styles leave the mass empty, and stubble leaves the
 * lip empty.
 */
import { tubePath } from '../../bodies/limbs';
import { deepenColour, mix, parseHexColour } from '../../lib/colour';
import { addHairTexture, computeVisibleHairline, type HairColours } from './hair';
import {
  createEvenSteps,
  EYES as EYE_LEVEL_Y,
  HALF as HALF_HEAD_WIDTH,
  type HeadCrossSection,
  type HeadModel,
  type HeadSurfacePoint,
  path,
} from './headModel';
import { clipToPath, fill, strokedPath } from './lines';
import { outlineHairLock, strandLineColour } from './strands';

export type BeardName = 'full' | 'long' | 'braided' | 'goatee' | 'moustache' | 'handlebar' | 'stubble' | 'walrus';

export function drawBeard(
  head: HeadModel,
  name: BeardName,
  { colour: hair, skin }: HairColours,
  turn: number,
): { mass: string; lip: string } {
  const [own, below] = [parseHexColour(hair), parseHexColour(skin)];
  // Channel differences are added up: 40, 30 and 20 make 90, which counts as alike. Such hair is
  // deepened so that the beard stands out from the skin.
  const isAlike = own.reduce((sum, one, i) => sum + Math.abs(one - below[i]!), 0) < 110;
  const colour = isAlike ? deepenColour(hair, 0.36) : mix(hair, '#5A2E14', 0.16);
  const dark = strandLineColour(colour);
  const long = {
    full: 0.3,
    long: 2.3,
    braided: 0.34,
    goatee: 0.2,
    stubble: 0.01,
    moustache: 0,
    handlebar: 0,
    walrus: 0,
  }[name];
  const lip = () => {
    const [out, drop] = name === 'handlebar' ? [0.5, -0.1] : name === 'walrus' ? [0.42, 0.2] : [0.34, 0.07];
    const thick = name === 'walrus' ? 38 : name === 'full' || name === 'long' ? 30 : 25;
    // One half tapers from the middle to a tip of 3. A negative drop lifts the tip, as in the
    // handlebar's 0.68 - 0.1 = 0.58, while the clamp keeps the middle part from rising with it.
    const half = (side: number) =>
      tubePath(
        [...head.on(side * 0.02, 0.63), thick * 0.8],
        [...head.on(side * 0.2, 0.655 + Math.max(0, drop) * 0.3), thick],
        [...head.on(side * out, 0.68 + drop), 3],
      );
    // On a full or long beard the moustache lies over a mass of the same colour, so it takes the
    // dark tone to remain visible.
    return fill(half(-1) + half(1), name === 'full' || name === 'long' ? dark : colour);
  };
  if (name === 'moustache' || name === 'handlebar' || name === 'walrus') return { mass: '', lip: lip() };
  const isWhole = name !== 'goatee';
  const thick = name === 'stubble' ? 0.005 : 0.07;
  // The head's surface, thickened by the beard. The thickness grows from nothing at y 0.2 to its
  // full value at 0.7, so the top edge lies flush with the cheek. Below 1.28 the section at 1.28
  // is reused.
  const grown: HeadCrossSection = y => {
    const { wide, front, back, form } = head.own(Math.min(y, 1.28));
    const on = Math.max(0, Math.min(1, (y - 0.2) * 2)) * thick;
    return { wide: wide + on, front: front + on, back: back - on, form };
  };
  const upper: HeadSurfacePoint[] = isWhole
    ? computeVisibleHairline(
        [
          [-180, 0.9],
          [-94, 0.1],
          [-84, -0.02],
          [-72, 0.3],
          [-50, 0.54],
          [-30, 0.6],
          [0, 0.56],
          [30, 0.6],
          [50, 0.54],
          [72, 0.3],
          [84, -0.02],
          [94, 0.1],
          [180, 0.9],
        ],
        turn,
      )
    : [
        [-27, 0.62],
        [-12, 0.56],
        [0, 0.55],
        [12, 0.56],
        [27, 0.62],
      ];
  const edge = upper.map(([angle, y]) => head.around(grown, angle, y, 0.001));
  const outline = head.outline(grown, 1.3);
  const [left, right] = [edge[0]!, edge.at(-1)!];
  // Runs down the right side and back up the left, continuing from the right end of the upper edge
  // so that the closed path doesn't cross itself.
  const lower = isWhole
    ? [
        ...outline.filter(({ row }) => row > right[1]).map(({ right: x, row }): HeadSurfacePoint => [x, row]),
        ...outline
          .filter(({ row }) => row > left[1])
          .map(({ left: x, row }): HeadSurfacePoint => [x, row])
          .reverse(),
      ]
    : [
        [0.29, 0.84],
        [0.24, 1],
        [0.2, 1.14],
        [0.1, 1.27],
        [0, 1.31],
        [-0.1, 1.27],
        [-0.2, 1.14],
        [-0.24, 1],
        [-0.29, 0.84],
      ].map(([x, y]) => head.on(x!, y!));
  const foot = Math.max(...lower.map(([, y]) => y));
  const start = head.low(0.75) * HALF_HEAD_WIDTH + EYE_LEVEL_Y;
  const hung = lower.map(([x, y]): HeadSurfacePoint => {
    // Points at or above `start` stay put, and the lowest point drops by the full length. Halfway
    // down, 0.5 ** 1.6 gives about a third of it. The clamp also avoids a fractional power of a
    // negative number, which would be NaN.
    const part = Math.max(0, (y - start) / (foot - start));
    return [x, y + part ** 1.6 * long * HALF_HEAD_WIDTH];
  });
  if (name === 'long' || name === 'full') {
    const fall = flowing(lower, { foot, start, long: long * HALF_HEAD_WIDTH });
    const whole = `${path([...edge, ...fall.outline])}Z`;
    return { mass: fill(whole, colour) + clipToPath(whole, combed(edge, fall, dark)), lip: lip() };
  }
  // The texture is added along the reversed run, and the result is turned back to keep the order
  // the path needs.
  const all = `${path([...edge, ...(name === 'stubble' ? hung : addHairTexture(hung.toReversed(), 'smooth').reverse())])}Z`;
  if (name === 'stubble') return { mass: fill(all, mix(colour, skin, 0.36), 0.46), lip: '' };
  const strands = createEvenSteps(-50, 50, 6)
    .map(a => {
      const [x, y] = head.around(grown, a, 1.0);
      return path([
        [x, y],
        [x + a * 0.2, y + 40 + long * 200],
      ]);
    })
    .join('');
  const plaits = name === 'braided' ? [-0.3, 0.26].map(x => plait(head.on(x, 1.24), colour, dark)).join('') : '';
  return { mass: fill(all, colour) + clipToPath(all, strokedPath(strands, dark, 7)) + plaits, lip: lip() };
}

interface Fall {
  outline: HeadSurfacePoint[];
  /** Converts a position in the beard into a point of the head: `across` runs from -1 to 1, `down` from 0 to 1. */
  at: (across: number, down: number) => HeadSurfacePoint;
}

/**
 * Expects the jaw with its right side in the first half and its left side in the second. Above
 * `level` the jaw points are kept; below it two generated sides meet at the tip.
 */
function flowing(
  jaw: readonly HeadSurfacePoint[],
  { foot, start, long }: { foot: number; start: number; long: number },
): Fall {
  const [right, left] = [jaw.filter((_, i) => i < jaw.length / 2), jaw.filter((_, i) => i >= jaw.length / 2)];
  const level = start + (foot - start) * 0.45;
  const above = (side: HeadSurfacePoint[]) => side.filter(([, y]) => y <= level);
  const [from, to] = [above(left)[0] ?? left[0]!, above(right).at(-1) ?? right.at(-1)!];
  const [half, middle, tip] = [(to[0] - from[0]) / 2, (to[0] + from[0]) / 2, foot + long];
  const isLong = long > HALF_HEAD_WIDTH;
  const at = (across: number, down: number): HeadSurfacePoint => {
    // The sine swells the beard by up to 16 or 4 percent, widest near `down` 0.38. The last factor
    // is 1 at the top and 0 at the bottom, which closes the tip.
    const wide =
      half * (1 + (isLong ? 0.16 : 0.04) * Math.sin(Math.PI * Math.min(1, down * 1.3))) * (1 - down ** 2.4) ** 0.6;
    const sway = isLong ? 10 * Math.sin(down * 7 + across) : 0;
    return [middle - half * 0.12 * down + across * wide + sway, level + (tip - level) * down];
  };
  const side = (across: 1 | -1) =>
    createEvenSteps(0, 1, 28).map((down, i): HeadSurfacePoint => {
      const [x, y] = at(across, down);
      const lock = (i % 7) / 7;
      // Every seven steps the bulge grows and then falls back to zero, which forms the ends of
      // locks. It fades in over the first quarter so that the join to the jaw stays smooth.
      return [x + across * (isLong ? 15 : 8) * lock ** 1.6 * Math.min(1, down * 4), y];
    });
  return { at, outline: [...above(right), ...side(1), ...side(-1).reverse(), ...above(left)] };
}

function combed(edge: readonly HeadSurfacePoint[], { at }: Fall, dark: string): string {
  const way = (across: number, from: number, to: number) => {
    const [ex, ey] = edge[Math.round(((across + 1) / 2) * (edge.length - 1))]!;
    return createEvenSteps(from, to, 5).map((down): HeadSurfacePoint => {
      const [x, y] = at(across * 0.94, down);
      // Each strand starts near its point on the upper edge and eases towards the flowing shape,
      // reaching it at about `down` 0.59. At 0.2 it has gone about 42 percent of the way.
      const part = Math.min(1, down * 1.7) ** 0.8;
      return [ex + (x - ex) * part, ey + (y - ey) * part];
    });
  };
  return fill(
    [-0.7, -0.34, 0.06, 0.42, 0.76]
      .map((across, i) => outlineHairLock(way(across, 0.2 + (i % 2) * 0.14, 0.92), 7))
      .join(''),
    dark,
  );
}

function plait([x, y]: HeadSurfacePoint, colour: string, dark: string) {
  const knots = [0, 1, 2, 3, 4].map(i => {
    const [top, r] = [y + 24 + i * 44, 40 - i * 4];
    const lean = i % 2 ? 1 : -1;
    return (
      fill(tubePath([x - lean * r * 0.5, top - 14, r * 0.7], [x + lean * r * 0.4, top + 26, r * 0.78]), colour) +
      strokedPath(`M${x - lean * r} ${top + 2}Q${x} ${top + 12} ${x + lean * r * 0.9} ${top + 36}`, dark, 7)
    );
  });
  // The fifth knot starts at y + 200 and reaches to about y + 245, so the tie sits just beneath
  // it. The band comes last, to cover the top of the loose end.
  const end = y + 246;
  return (
    fill(tubePath([x, end, 20], [x + 4, end + 62, 5]), colour) +
    knots.join('') +
    fill(tubePath([x - 20, end, 13], [x + 20, end, 13]), '#E0B84A')
  );
}
