import { mix, shade } from '../lib/colour';
import type { Point } from './body';
import { flat, INK, solid, stroke } from './limbs';

interface Kneeling {
  colour: string;
  hip: Point;
  seat: number;
  knee: Point;
  /** Where the foot behind is. */
  behind: number;
  girth: number;
}

/** The gown of somebody on their knees. */
export function kneeling({ colour, hip: [x, y], seat, knee: [kx, ky], behind, girth: g }: Kneeling): string {
  const [back, front] = [behind - 34 * g, kx + 52 * g];
  const wave = (front - back) / 4;
  return (
    solid(
      `M${x - seat * 0.98} ${y - 18}C${x - seat * 1.3} ${y + 80} ${back + 110 * g} -96 ${back} -14Q${back - 8} 2 ${back + 18} 2q${wave * 0.5} 9 ${wave} 0q${wave * 0.5} 10 ${wave} 0q${wave * 0.5} 9 ${wave} -2q${wave * 0.4} 7 ${wave * 0.9} 0C${front - 8 * g} -70 ${kx + 48 * g} ${ky + 90} ${kx + 42 * g} ${ky + 10}C${kx + 36 * g} ${ky - 34 * g} ${kx - 6 * g} ${ky - 42 * g} ${x + seat} ${y - 18}Z`,
      colour,
    ) +
    stroke(
      `${ky < -150 ? `M${kx + 8 * g} ${ky + 4}C${kx + 14 * g} ${ky + 90} ${kx + 10 * g} -80 ${kx + 18 * g} -10M${kx - 22 * g} ${ky + 20}C${kx - 40 * g} ${ky + 130} ${kx - 50 * g} -80 ${kx - 50 * g} -8` : ''}M${x + 6} ${y + 30}C${x - 4} ${y + 130} ${x - 30} -70 ${x - 44} -8M${x - seat * 0.6} ${y + 30}C${x - seat * 0.8} ${y + 130} ${x - seat * 1.6} -70 ${x - seat * 2.2} -14`,
      3.6,
      INK,
      0.4,
    )
  );
}

interface Hanging {
  colour: string;
  hip: Point;
  seat: number;
  top: number;
  /** The hem: its ends, and how low it is. */
  from: number;
  to: number;
  foot: number;
}

/** The folds of a skirt, a gown or a cloak: the inside of some lies in the dark, and light falls on others. */
export function flutes({ colour, hip: [x], seat, top, from, to, foot }: Hanging): string {
  const far = (foot - top) * 0.45;
  const at = (part: number) => from + (to - from) * part;
  const fold = (part: number, wide: number, high: number, tone: string) => {
    const root = x + (part - 0.5) * seat * 1.7;
    const peak = top + (foot - top) * high;
    return flat(
      `M${at(part - wide)} ${foot}C${at(part - wide * 0.7)} ${foot - far} ${root} ${peak + far * 0.8} ${root} ${peak}C${root + 7} ${peak + far * 0.8} ${at(part + wide * 0.8)} ${foot - far} ${at(part + wide)} ${foot}Z`,
      tone,
      0.9,
    );
  };
  const [dark, lit] = [shade(colour, 0.2), mix(colour, '#FFF4E6', 0.14)];
  return (
    fold(0.15, 0.045, 0.3, dark) +
    fold(0.27, 0.05, 0.16, lit) +
    fold(0.41, 0.05, 0.1, dark) +
    fold(0.6, 0.055, 0.22, lit) +
    fold(0.71, 0.045, 0.12, dark) +
    fold(0.88, 0.035, 0.34, dark)
  );
}

/** Where cloth gathers on a limb: folds that run out from the inner side, deeper on one side. */
export function gathered([x, y]: Point, wide: number, colour: string, turn = 0, count = 2): string {
  const folds = Array.from({ length: count }, (_, i) => {
    const [down, long] = [(i - (count - 1) / 2) * wide * 0.62, wide * (i % 2 ? 1.25 : 1.6)];
    return `M${-wide * 0.94} ${down}Q${-wide * 0.94 + long * 0.5} ${down + wide * 0.42} ${-wide * 0.94 + long} ${down + wide * 0.1}Q${-wide * 0.94 + long * 0.5} ${down + wide * 0.16} ${-wide * 0.94} ${down}Z`;
  });
  return `<g transform="translate(${x} ${y}) rotate(${turn})">${flat(folds.join(''), shade(colour, 0.26), 0.85)}</g>`;
}

/** The same on the front of a jumper, a shirt or a jacket: from the arms and above the belt. */
export function drawn([nx, ny]: Point, [hx, hy]: Point, waist: number, colour: string, k: number): string {
  const [dark, lit] = [shade(colour, 0.2), mix(colour, '#FFF4E6', 0.12)];
  const from = (side: number, up: number, long: number, drop: number, tone: string) =>
    flat(
      `M${hx + side * waist * 1.02} ${hy - up * k}Q${hx + side * (waist - long * 0.5)} ${hy - (up - drop) * k} ${hx + side * (waist - long)} ${hy - (up - drop * 0.7) * k}Q${hx + side * (waist - long * 0.5)} ${hy - (up - drop * 0.4) * k} ${hx + side * waist * 1.02} ${hy - up * k}Z`,
      tone,
      0.8,
    );
  const armpit = (side: number, tone: string) =>
    flat(
      `M${nx + side * waist * 1.16} ${ny + 104 * k}Q${nx + side * waist * 0.7} ${ny + 116 * k} ${nx + side * waist * 0.36} ${ny + 152 * k}Q${nx + side * waist * 0.86} ${ny + 136 * k} ${nx + side * waist * 1.14} ${ny + 124 * k}Z`,
      tone,
      0.8,
    );
  return (
    armpit(-1, dark) +
    armpit(1, dark) +
    from(-1, 96, 62 * k, 30, dark) +
    from(1, 108, 56 * k, 32, dark) +
    from(1, 66, 66 * k, 24, dark) +
    from(-1, 62, 46 * k, 20, lit)
  );
}
