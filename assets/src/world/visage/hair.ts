import { mix } from '../../lib/colour';
import { tube } from '../limbs';
import { clipped, fill, line } from './features';
import { closed, path, type Solid, type Spot, steps } from './solid';
import type { Edge, Style } from './styles';

type Round = Solid['own'];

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

/** Smooth through its places, which may turn back on themselves. */
function flowing(spots: readonly Spot[]): Spot[] {
  const at = (i: number) => spots[Math.min(spots.length - 1, Math.max(0, i))]!;
  return spots.slice(1).flatMap((_, i) =>
    steps(0, 1, 7)
      .slice(i ? 1 : 0)
      .map((t): Spot => {
        const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
        const one = (k: 0 | 1) =>
          0.5 *
          (2 * b[k] + (c[k] - a[k]) * t + (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t + (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t ** 3);
        return [one(0), one(1)];
      }),
  );
}

/** The part of a line around the head that looks at us, with its ends at the edges of what one sees. */
function facing(line: readonly Spot[], turn: number): Spot[] {
  const [from, to] = [-88 - turn, 88 - turn];
  const whole = flowing(line);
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
}

/** What lies before the face and the ears, from the fringe over the crown. */
export function front(head: Solid, style: Style, { colour, skin }: Tones, turn: number): string {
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
    const ragged = Math.abs(angle) < 58 && style.ragged ? style.ragged * 246 * (i % 4 === 0 ? 1 : i % 4 === 2 ? -0.5 : 0.2) : 0;
    return [x, down + ragged];
  });
  const lowest = Math.max(...seam.map(([, y]) => y), 0.3);
  const outline = head.outline(round, Math.max(lowest, 0.4));
  const [left, right] = [edge[0]![1], edge.at(-1)![1]];
  const over = [
    ...outline.filter(({ row }) => row < right).map(({ right: x, row }): Spot => [x, row]),
  ].reverse();
  const under = outline.filter(({ row }) => row < left).map(({ left: x, row }): Spot => [x, row]);
  const outer = textured([...over, ...under].reverse(), style.edge);
  const all = `${path([...outer, ...edge.toReversed()])}Z`;
  const dark = mix(colour, '#1A0A20', 0.42);
  const pale = mix(colour, '#FFE8D0', 0.26);
  if (style.isStubble) return fill(all, mix(colour, skin, 0.25));
  // Strands run from the crown to where the hair ends.
  const strands = [-150, -118, -92, -70, -48, -28, -10, 12, 32, 54, 76, 98, 124]
    .filter(angle => Math.abs(angle + turn) < 84)
    .map(angle => {
      const end = seam.reduce((best, one) => (Math.abs(one[0] - angle) < Math.abs(best[0] - angle) ? one : best))[1];
      return path(steps(-1.06 + (Math.abs(angle) % 3) * 0.06, end - 0.03, 10).map(y => head.around(round, angle, y, -0.02)));
    })
    .join('');
  const shine = [22, 34, 48, 60]
    .filter(angle => Math.abs(angle + turn) < 80)
    .map(angle => path(steps(-0.98, -0.66 - (angle % 4) * 0.04, 5).map(y => head.around(round, angle, y, -0.02))))
    .join('');
  const bulk = style.edge === 'coils' ? '' : line(strands, dark, 5.5, 0.6) + line(shine, pale, 9, 0.7);
  // Away from the light it is dark.
  const shade = `${path([...under.map(([x, y]): Spot => [x - 60, y]).reverse(), ...[...under].map(([x, y], i): Spot => [x + 56 + 26 * Math.sin(i / 9), y])])}Z`;
  return fill(all, colour) + clipped(all, fill(shade, dark, 0.5) + bulk);
}

/** What falls behind the neck. */
export function back(head: Solid, style: Style, { colour }: Tones): string {
  const whole = head.outline(covered(head, style), style.fall);
  // What a bald head has left stands out beside the ears.
  const outline = style.isBald ? whole.filter(({ row }) => row > 370) : whole;
  const dark = mix(colour, '#1A0A20', 0.34);
  const right = outline.map(({ right: x, row }): Spot => [x, row]);
  const left = outline.map(({ left: x, row }): Spot => [x, row]).reverse();
  return fill(`${path(textured([...right, ...left].reverse(), style.edge))}Z`, dark);
}

/** Buns, tails and plaits: those behind the head, and those before it. */
export function knots(head: Solid, style: Style, { colour }: Tones, turn: number, trim: string): { behind: string; before: string } {
  const dark = mix(colour, '#1A0A20', 0.42);
  let [behind, before] = ['', ''];
  const ball = ([x, y]: Spot, r: number, edge: Edge, isDark = false) => {
    const ring = steps(0, 360, 60).map((a): Spot => [x + r * Math.cos((a * Math.PI) / 180), y + r * 0.92 * Math.sin((a * Math.PI) / 180)]);
    const d = `${path(textured(ring.toReversed(), edge).toReversed())}Z`;
    return (
      fill(d, isDark ? mix(colour, dark, 0.4) : colour) +
      (edge === 'coils' ? '' : line(`M${x - r * 0.6} ${y + r * 0.2}Q${x} ${y - r * 0.7} ${x + r * 0.66} ${y - r * 0.1}M${x - r * 0.3} ${y + r * 0.5}Q${x + r * 0.1} ${y - r * 0.1} ${x + r * 0.6} ${y + r * 0.3}`, dark, 5.5, 0.7))
    );
  };
  const rope = (from: Spot, side: number) =>
    [0, 1, 2, 3, 4, 5]
      .map(i => {
        const [x, y] = [from[0] + side * i * 5, from[1] + i * 62];
        const r = 42 - i * 2.5;
        return (
          fill(tube([x - r * 0.3, y - 10, r * 0.8], [x + r * 0.2, y + 40, r * 0.86]), i % 2 ? mix(colour, dark, 0.3) : colour) +
          line(`M${x - r * 0.8} ${y + 8}Q${x} ${y + 24} ${x + r * 0.7} ${y + 48}`, dark, 5, 0.7)
        );
      })
      .join('') +
    fill(tube([from[0] + side * 30 - 20, from[1] + 372, 13], [from[0] + side * 30 + 20, from[1] + 372, 13]), trim) +
    fill(tube([from[0] + side * 30, from[1] + 388, 24], [from[0] + side * 34, from[1] + 440, 8]), colour);
  for (const knot of style.knots ?? []) {
    if (knot === 'bun') behind += ball(head.seen(0, -1.12, -0.72), 104, 'smooth', true);
    if (knot === 'topknot') behind += ball(head.seen(0, -1.42, -0.2), 84, 'smooth') + fill(tube([...head.seen(-0.16, -1.22, -0.14), 14], [...head.seen(0.16, -1.22, -0.14), 14]), trim);
    if (knot === 'buns') for (const side of [-1, 1]) behind += ball(head.seen(side * 0.62, -1.12, -0.2), 92, 'smooth', side < 0);
    if (knot === 'puffs') for (const side of [-1, 1]) behind += ball(head.seen(side * 0.92, -0.98, -0.25), 136, 'coils', side < 0);
    if (knot === 'tail') {
      const [x, y] = head.seen(0, -0.86, -1.2);
      const way = turn > 0 ? -1 : 1;
      behind += fill(tube([x, y, 44], [x + way * 92, y + 30, 66], [x + way * 130, y + 210, 78], [x + way * 96, y + 420, 50], [x + way * 130, y + 520, 10]), mix(colour, dark, 0.3));
    }
    if (knot === 'plait') before += rope(head.seen(-0.62, 1.16, 0.1), -1);
    if (knot === 'plaits') before += rope(head.seen(-0.94, 0.62, -0.1), -1) + rope(head.seen(0.94, 0.62, -0.1), 1);
    if (knot === 'mohawk') {
      const spine = [
        ...steps(-0.6, -1.2, 4).map(y => [head.own(y).front, y] as const),
        ...steps(-1.2, 0, 6).map(y => [head.own(y).back, y] as const),
      ];
      const [cx, cy] = head.seen(0, -0.3, -0.1);
      const lean = Math.cos((turn * Math.PI) / 180);
      const feet = spine.map(([z, y]) => head.seen(0, y, z));
      const crest = (from: number, to: number) => {
        const part = feet.slice(from, to);
        const tips = part.flatMap(([x, y], i): Spot[] => {
          const far = Math.hypot(x - cx, y - cy) || 1;
          const out = (high: number, aside: number): Spot => [
            x + ((x - cx) / far) * high + aside * lean,
            y + ((y - cy) / far) * high,
          ];
          return [out(60, (i - 2) * 10 - 34), out(178, (i - 2) * 34)];
        });
        return `${path([...part.map(([x, y]): Spot => [x + 30 * lean, y]), ...tips.toReversed(), [part[0]![0] - 30 * lean, part[0]![1]]])}Z`;
      };
      behind += fill(crest(3, feet.length), mix(colour, dark, 0.3));
      before += fill(crest(0, 5), colour);
    }
    if (knot === 'pencil') before += line(path([head.seen(-0.5, -1.36, -0.5), head.seen(0.56, -1.0, -0.5)]), '#F2B82A', 17);
  }
  return { behind, before };
}

export type BeardName = 'full' | 'long' | 'goatee' | 'moustache' | 'handlebar' | 'stubble' | 'chops' | 'walrus';

/** Hair on the lower part of a face. */
export function beard(head: Solid, name: BeardName, { colour, skin }: Tones, turn: number): string {
  const dark = mix(colour, '#1A0A20', 0.4);
  const long = { full: 0.22, long: 0.7, goatee: 0.2, stubble: 0.01, chops: 0.06, moustache: 0, handlebar: 0, walrus: 0 }[name];
  const lip = () => {
    const [out, drop] = name === 'handlebar' ? [0.5, -0.1] : name === 'walrus' ? [0.42, 0.2] : [0.34, 0.07];
    const half = (side: number) =>
      fill(
        tube(
          [...head.on(side * 0.02, 0.635), 24],
          [...head.on(side * 0.2, 0.66 + Math.max(0, drop) * 0.3), name === 'walrus' ? 36 : 25],
          [...head.on(side * out, 0.68 + drop), 6],
        ),
        colour,
      );
    return half(-1) + half(1) + line(path([head.on(0, 0.58), head.on(0, 0.68)]), dark, 5, 0.6);
  };
  if (name === 'moustache' || name === 'handlebar' || name === 'walrus') return lip();
  const isWhole = name !== 'goatee';
  const thick = name === 'stubble' ? 0.005 : 0.07;
  const grown: Round = y => {
    const { wide, front, back } = head.own(Math.min(y, 1.28));
    const on = Math.max(0, Math.min(1, (y - 0.2) * 2)) * thick;
    return { wide: wide + on, front: front + on, back: back - on };
  };
  const upper: Spot[] = isWhole
    ? facing([[-180, 0.9], [-94, 0.1], [-84, -0.02], [-72, 0.3], [-50, 0.54], [-30, 0.6], [0, 0.56], [30, 0.6], [50, 0.54], [72, 0.3], [84, -0.02], [94, 0.1], [180, 0.9]], turn)
    : [[-27, 0.62], [-12, 0.56], [0, 0.55], [12, 0.56], [27, 0.62]];
  const edge = upper.map(([angle, y]) => head.around(grown, angle, y, 0.001));
  const outline = head.outline(grown, 1.3);
  const [left, right] = [edge[0]!, edge.at(-1)!];
  const lower = isWhole
    ? [
        ...outline.filter(({ row }) => row > right[1]).map(({ right: x, row }): Spot => [x, row]),
        ...outline.filter(({ row }) => row > left[1]).map(({ left: x, row }): Spot => [x, row]).reverse(),
      ]
    : [head.on(0.3, 0.85), head.on(0.26, 1.1), head.on(0, 1.3), head.on(-0.26, 1.1), head.on(-0.3, 0.85)];
  const foot = Math.max(...lower.map(([, y]) => y));
  const start = head.low(0.75) * 246 + 462;
  const hung = lower.map(([x, y]): Spot => {
    const part = Math.max(0, (y - start) / (foot - start));
    return [x, y + part ** 1.6 * long * 246];
  });
  const all = `${path([...edge, ...(name === 'stubble' ? hung : textured(hung.toReversed(), name === 'long' ? 'waves' : 'smooth').reverse())])}Z`;
  if (name === 'stubble') return fill(all, mix(colour, skin, 0.55), 0.75);
  const strands = steps(-50, 50, 6)
    .map(a => {
      const [x, y] = head.around(grown, a, 1.0);
      return path([[x, y], [x + a * 0.2, y + 40 + long * 200]]);
    })
    .join('');
  return fill(all, colour) + clipped(all, line(strands, dark, 6, 0.5)) + lip();
}
export { closed };
