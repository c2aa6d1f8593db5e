import { mix } from '../../lib/colour';
import { flow } from '../../lib/path';
import { tube } from '../limbs';
import { clipped, fill, gloom, line } from './lines';
import { EYES, HALF, path, type Round, type Solid, type Spot, steps } from './solid';
import { combed, fallen, frayed, parted } from './strands';
import type { Edge, Style } from './styles';

/** The head with its hair on: as thick as it lies, and straight down from the temples where it is long. */
export const covered = ({ own }: Solid, { crown, sides, behind, flare, fall }: Style): Round => {
  const temple = own(0);
  // Short hair ends at the neck.
  const taper = fall < 0.7 ? 0.5 : 0;
  return y => {
    const { wide, front, back } = y < 0.05 ? own(y) : temple;
    const down = Math.max(0, y);
    const top = Math.min(1, Math.max(0, -y / 0.9));
    const near = Math.sqrt(Math.max(0, 1 - Math.max(0, (-0.35 - y) / 0.9) ** 2));
    const narrow = 1 - taper * down;
    return {
      wide: (wide + (sides + crown * 0.3 * top + flare * down) * near) * narrow,
      front: front + (0.02 + crown * 0.4 * top) * near,
      back: (back - (behind + crown * 0.3 * top + flare * down) * near) * narrow,
      up: crown * top ** 0.7,
    };
  };
};

const TEXTURES = {
  waves: [120, 13],
  curls: [104, 34],
  coils: [38, 11],
  spikes: [104, 66],
  tufts: [128, 34],
} as const satisfies Partial<Record<Edge, Spot>>;

/** Curls, waves and tufts along the edge of hair that ran smoothly. */
export function textured(spots: readonly Spot[], edge: Edge): Spot[] {
  if (edge === 'smooth') return [...spots];
  const [long, high] = TEXTURES[edge];
  const even = evenly(spots, 5);
  const total = even.length * 5;
  const wave = total / Math.max(1, Math.round(total / long));
  return even.map(([x, y], i) => {
    const [a, b] = [even[Math.max(0, i - 2)]!, even[Math.min(even.length - 1, i + 2)]!];
    const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
    const far = Math.hypot(dx, dy) || 1;
    const part = ((i * 5) % wave) / wave;
    const odd = 0.75 + 0.5 * Math.abs(Math.sin(Math.floor((i * 5) / wave) * 2.4));
    const out =
      edge === 'waves'
        ? Math.sin(part * Math.PI * 2) * high
        : edge === 'spikes' || edge === 'tufts'
          ? (part < 0.72 ? part / 0.72 : (1 - part) / 0.28) ** 1.5 * high * odd
          : Math.sqrt(Math.max(0, 1 - (part * 2 - 1) ** 2)) * high * odd;
    return [x + (dy / far) * out, y - (dx / far) * out] as const;
  });
}

function evenly(spots: readonly Spot[], step: number): Spot[] {
  const out: Spot[] = [spots[0]!];
  let left = step;
  for (let i = 1; i < spots.length; i++) {
    const [a, b] = [spots[i - 1]!, spots[i]!];
    const far = Math.hypot(b[0] - a[0], b[1] - a[1]);
    let at = left;
    for (; at <= far; at += step) out.push([a[0] + ((b[0] - a[0]) * at) / far, a[1] + ((b[1] - a[1]) * at) / far]);
    left = at - far;
  }
  return out;
}

/** The part of a line around the head that looks at us, with its ends at the edges of what one sees. */
export function facing(line: readonly Spot[], turn: number): Spot[] {
  const [from, to] = [-88 - turn, 88 - turn];
  const whole = flow(
    line.map(([a, y]) => [a, y, 0]),
    7,
  ).map(([a, y]): Spot => [a, y]);
  const around = [...whole.map(([a, y]): Spot => [a - 360, y]), ...whole, ...whole.map(([a, y]): Spot => [a + 360, y])];
  const cut = (edge: number) => {
    const i = around.findIndex(([a], k) => k > 0 && a >= edge && around[k - 1]![0] < edge);
    const [a, b] = [around[i - 1]!, around[i]!];
    return [edge, a[1] + ((b[1] - a[1]) * (edge - a[0])) / (b[0] - a[0])] as const;
  };
  const first = around.findIndex(([a]) => a >= from);
  const last = around.findLastIndex(([a]) => a <= to);
  return [cut(from), ...around.slice(first, last + 1), cut(to)];
}

export interface Tones {
  colour: string;
  skin: string;
  /** One sees the single strands, and the light on them. */
  isFine?: boolean;
}

/** What lies before the face and the ears, from the fringe over the crown. */
export function front(head: Solid, style: Style, { colour, skin, isFine }: Tones, turn: number): string {
  if (style.isBald) return '';
  const round = covered(head, style);
  const inner: Round = y => {
    const [a, b] = [head.own(Math.min(1.3, y)), round(y)];
    const part = y > 0.1 ? 0.9 : 0.35;
    return {
      wide: a.wide + (b.wide - a.wide) * part,
      front: a.front + (b.front - a.front) * part,
      back: a.back + (b.back - a.back) * part,
      up: (b.up ?? 0) * 0.2,
    };
  };
  const seam = facing(style.line, turn);
  const edge = seam.map(([angle, y], i): Spot => {
    const [x, down] = head.around(inner, angle, y, 0.001);
    const ragged =
      Math.abs(angle) < 58 && style.ragged ? style.ragged * HALF * (i % 4 === 0 ? 1 : i % 4 === 2 ? -0.5 : 0.2) : 0;
    return [x, down + ragged];
  });
  const lowest = Math.max(...seam.map(([, y]) => y), 0.3);
  const outline = head.outline(round, Math.max(lowest, 0.4));
  const [left, right] = [edge[0]![1], edge.at(-1)![1]];
  const over = [...outline.filter(({ row }) => row < right).map(({ right: x, row }): Spot => [x, row])].reverse();
  const under = outline.filter(({ row }) => row < left).map(({ left: x, row }): Spot => [x, row]);
  const outer = textured([...over, ...under].reverse(), style.edge);
  const all = `${path([...outer, ...edge.toReversed()])}Z`;
  const dark = mix(colour, '#1A0A20', 0.42);
  if (style.isStubble) return fill(all, mix(colour, skin, 0.25));
  const endOf = (angle: number) =>
    seam.reduce((best, one) => (Math.abs(one[0] - angle) < Math.abs(best[0] - angle) ? one : best))[1];
  // Strands run from the crown to where the hair ends.
  const strands = [-118, -74, -34, 4, 40, 82]
    .filter(angle => Math.abs(angle + turn) < 84)
    .map(angle => {
      return path(
        steps(-1.06 + (Math.abs(angle) % 3) * 0.06, endOf(angle) - 0.03, 10).map(y =>
          head.around(round, angle, y, -0.02),
        ),
      );
    })
    .join('');
  const bulk = isFine
    ? combed(head, round, { colour, dark, turn, edge: style.edge }, endOf)
    : style.edge === 'coils'
      ? ''
      : line(strands, dark, 7, 0.7);
  // Away from the light it is dark.
  const shade = `${path([...under.map(([x, y]): Spot => [x - 60, y]).reverse(), ...under.map(([x, y], i): Spot => [x + 80 + 70 * ((i / (i % 46 < 18 ? 18 : 28)) % 1) ** 1.6, y])])}Z`;
  return fill(all, colour) + clipped(all, gloom(shade, dark, colour, 0.5) + bulk);
}

/** What falls behind the neck. */
export function back(head: Solid, style: Style, { colour, isFine }: Tones): string {
  const whole = head.outline(covered(head, style), style.fall);
  // What a bald head has left stands out beside the ears.
  const outline = style.isBald ? whole.filter(({ row }) => row > 370) : whole;
  const dark = mix(colour, '#1A0A20', 0.34);
  const right = outline.map(({ right: x, row }): Spot => [x, row]);
  const left = outline.map(({ left: x, row }): Spot => [x, row]).reverse();
  if (!isFine || style.fall < 0.9 || style.edge === 'coils')
    return gloom(`${path(textured([...right, ...left].reverse(), style.edge))}Z`, dark, colour);
  const all = `${path(textured([...right, ...frayed(right.at(-1)!, left[0]!), ...left].reverse(), style.edge))}Z`;
  return gloom(all, dark, colour) + clipped(all, fallen(outline, colour, mix(dark, '#1A0A20', 0.4)));
}

/** Long hair that falls forward over the shoulders. */
export function locks(head: Solid, style: Style, { colour, isFine }: Tones): string {
  if (style.fall < 1.5) return '';
  const shoulder = EYES + HALF * 1.2;
  const { left, right, row } = head
    .outline(covered(head, style), 1.8)
    .reduce((best, one) => (Math.abs(one.row - shoulder) < Math.abs(best.row - shoulder) ? one : best));
  const dark = mix(colour, '#1A0A20', 0.42);
  const curl = style.edge === 'smooth' ? 0 : 34;
  const foot = row + HALF * (style.fall - 0.7);
  const lock = (x: number, side: 1 | -1, long: number) => {
    const low = row + (foot - row) * long;
    const way = [
      // The far one begins behind the cheek.
      side < 0 ? [x + 20, row - 190, 5] : [x + 22, row - 84, 6],
      [x - side * 8, row - (side < 0 ? 70 : 36), side < 0 ? 32 : 26],
      [x + side * (18 + curl), row + (low - row) * 0.3, 52],
      [x - side * (4 + curl * 0.5), row + (low - row) * 0.66, 40],
      [x - side * 26, low, 7],
    ] as [number, number, number][];
    if (isFine) return parted(way, side < 0 ? mix(colour, dark, 0.25) : colour, dark);
    return (
      fill(tube(...way), side < 0 ? mix(colour, dark, 0.25) : colour) +
      line(
        [-14, 12].map(dx => path(way.map(([px, py], i): Spot => [px + dx * Math.sin((i + 0.6) * 0.7), py]))).join(''),
        dark,
        5.5,
        0.6,
      )
    );
  };
  // None of it hangs before a chin that is turned that way.
  const [chin] = head.on(0, 1.2);
  return lock(left + 44, -1, 1) + (right - chin > 124 ? lock(right - 36, 1, 0.8) : '');
}
