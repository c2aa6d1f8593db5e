import type { Look } from '../../../art/heads/visage/look';
import { type Point, smooth } from '../../../art/lib/path';

/**
 * The form of a head: the chin is at 0, 0 and the crown at 0, -100. It is seen from before, turned to the right or wholly from
 * the side; whoever looks to the left is seen in a mirror.
 */
export interface Skull {
  /** In degrees: 0 looks at us, 90 to the right. */
  turn: number;
  isAside: boolean;
  outline: string;
  /** Where something is that lies so many degrees from the middle of the face, at that height. */
  at: (degrees: number, y: number) => number;
  /** The side that is away from the light. */
  dark: (isLitBefore: boolean) => string;
  /** The outline of hair that stands off so far above, and at the sides. */
  grown: (high: number, wide: number) => Point[];
  /** How broad the jaw is beside that of most people. */
  jaw: number;
}

const BEFORE: readonly Point[] = [
  [0, -100],
  [19, -96],
  [32, -79],
  [34, -58],
  [33.5, -48],
  [32, -36],
  [25, -15],
  [11, -1.5],
  [0, 0],
  [-11, -1.5],
  [-25, -15],
  [-32, -36],
  [-34, -58],
  [-32, -79],
  [-19, -96],
];
/** The same places, at 45 degrees. */
const TURNED: readonly Point[] = [
  [-3, -100],
  [16, -97],
  [28.5, -80],
  [30, -60],
  [26.6, -48],
  [28.6, -37],
  [24.5, -14],
  [16, -0.5],
  [6, 1],
  [-6, -2.5],
  [-18, -16],
  [-28, -38],
  [-38, -56],
  [-38, -78],
  [-25, -95],
];
const ASIDE: readonly Point[] = [
  [-6, -101],
  [14, -98],
  [29, -82],
  [31.5, -66],
  [30.5, -56, 0.6],
  [29.6, -50, 0.6],
  [35, -39, 0.6],
  [41, -30, 0.4],
  [35, -25.5, 0.3],
  [36, -20.5, 0.6],
  [32.5, -17.5, 0.3],
  [34.5, -14, 0.6],
  [31, -9, 0.6],
  [32, -3, 0.8],
  [25, 2],
  [6, -4],
  [-10, -22],
  [-34, -40],
  [-40, -62],
  [-34, -86],
];

/** From the nape to the forehead, from the side. */
const CROWN: readonly Point[] = [
  [-29, -28],
  [-39, -46],
  [-42, -68],
  [-34, -91],
  [-8, -103],
  [14, -100],
  [27, -87],
];

/** Half as wide as a head is there, from the chin to the crown. */
const HALVES = [12, 24, 30, 33, 34.5, 35, 34.5, 32, 26, 14] as const;

const JAWS: Partial<Record<Look['shape'], number>> = {
  round: 1.1,
  square: 1.12,
  heavy: 1.2,
  lantern: 1.12,
  noble: 1.04,
  long: 0.98,
  heart: 0.84,
  diamond: 0.86,
  fair: 0.9,
  gaunt: 0.84,
  small: 0.98,
};

export function skullOf({ shape }: Pick<Look, 'shape'>, turned: number, isHer: boolean): Skull {
  const isAside = turned > 62;
  const turn = isAside ? 90 : Math.min(48, turned);
  const jaw = (JAWS[shape] ?? 1) * (isHer ? 0.94 : 1.02);
  const part = turn / 45;
  const centre = isAside ? 0 : 6 * part;
  const points = (
    isAside
      ? ASIDE
      : BEFORE.map(([x, y], i): Point => {
          const [tx, ty] = TURNED[i]!;
          return [x + (tx - x) * part, y + (ty - y) * part];
        })
  ).map(([x, y, round]): Point => {
    // Only what is below the cheeks grows broader with the jaw.
    const low = isAside ? 0 : Math.max(0, Math.min(1, (y + 40) / 26));
    return [centre * low + (x - centre * low) * (1 + (jaw - 1) * low), y, round ?? 1];
  });
  const at = (degrees: number, y: number) => {
    const high = Math.max(0, Math.min(8.99, -y / 10));
    const i = Math.floor(high);
    const half = HALVES[i]! + (HALVES[i + 1]! - HALVES[i]!) * (high - i);
    const angle = Math.max(-98, Math.min(98, degrees + turn)) * (Math.PI / 180);
    return half * Math.sin(angle) * (y > -40 ? 1 + (jaw - 1) * 0.6 : 1);
  };
  return {
    turn,
    isAside,
    outline: smooth(points),
    at,
    jaw,
    dark: isLitBefore => {
      const count = points.length;
      if (isAside) return '';
      const own = isLitBefore ? points.slice(9, count - 1) : points.slice(2, 8);
      const inner = own.map(([x, y]): Point => [x + (isLitBefore ? 13 + 5 * part : -11 + 3 * part), y]).reverse();
      return smooth([...own, ...inner].map(([x, y]): Point => [x, y, 0.7]));
    },
    grown: (high, wide) => {
      if (isAside)
        return CROWN.map(([x, y]): Point => [x * (1 + wide / 40), y - high * Math.max(0, (-y - 50) / 50) ** 1.4]);
      // From the nape over the crown to the far temple.
      const low = points.findIndex(([, y]) => y > -40);
      const left = points.slice(low).filter(([, y]) => y < -44);
      return [...left, ...points.slice(0, low).filter(([, y]) => y < -54)].map(([x, y]): Point => {
        const up = Math.max(0, (-y - 40) / 60);
        return [x * (1 + wide / 36), y - high * up ** 1.5];
      });
    },
  };
}
