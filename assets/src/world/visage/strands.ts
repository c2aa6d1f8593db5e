import { deepened, mix, rgb } from '../../lib/colour';
import { type Joint, tube } from '../limbs';
import { fill, line } from './lines';
import { type Round, type Solid, type Spot, steps } from './solid';
import type { Edge } from './styles';

const isDark = (colour: string) => rgb(colour).reduce((sum, one) => sum + one) < 190;
/** Hair where light falls on it: black hair shines blue. */
export const glossy = (colour: string, part = 1) =>
  isDark(colour) ? mix(colour, '#8C9AD0', 0.34 * part) : mix(colour, '#FFF2D8', 0.42 * part);

/** A lock that is thin at both ends. */
function lockOf(spots: readonly Spot[], wide: number): string {
  const last = spots.length - 1;
  return tube(
    ...spots.map(([x, y], i) => [x, y, 0.6 + wide * Math.sin((Math.PI * (i + 0.25)) / (last + 0.5))] as const),
  );
}

/** Locks from the crown to where the hair ends, and the light that lies across them. */
export function combed(
  head: Solid,
  round: Round,
  { colour, dark, turn, edge }: { colour: string; dark: string; turn: number; edge: Edge },
  endOf: (angle: number) => number,
): string {
  if (edge === 'coils') return ringlets(head, round, { dark, turn, size: 0.6 }, endOf);
  if (edge === 'curls') return ringlets(head, round, { dark, turn, size: 1 }, endOf);
  const sway = edge === 'smooth' ? 1.5 : 5;
  const way = (angle: number, from: number, to: number, i: number, count: number) =>
    steps(from, to, count).map(y => head.around(round, angle + Math.sin(y * 5 + i) * sway, y, -0.02));
  const isSeen = (angle: number) => Math.abs(angle + turn) < 84;
  const depths = steps(-122, 82, 13)
    .filter(isSeen)
    .map((angle, i) => {
      const [top, end] = [-1.1 + (i % 3) * 0.1, endOf(angle) - (i % 2 ? 0.02 : 0.16)];
      return end - top < 0.16 ? '' : lockOf(way(angle, top, end, i, 6), i % 2 ? 3.4 : 6);
    });
  const lights = steps(-62 - turn, 58 - turn, 11).map((angle, i) => {
    const [top, long] = [-1.04 + (i % 3) * 0.06, [0.5, 0.3, 0.42, 0.24][i % 4]!];
    const end = Math.min(top + long, endOf(angle) - 0.04);
    // Beside a parting there is no room for it.
    return end - top < 0.16 ? '' : lockOf(way(angle, top, end, i, 5), i % 2 ? 5 : 8);
  });
  return fill(depths.join(''), dark, 0.55) + fill(lights.join(''), glossy(colour), 0.42);
}

/** Curls lie in rows, each a turn of its own. */
function ringlets(
  head: Solid,
  round: Round,
  { dark, turn, size }: { dark: string; turn: number; size: number },
  endOf: (angle: number) => number,
) {
  let drawn = '';
  const step = 0.24 * size;
  for (let row = 0; row < 14; row++) {
    const y = -1.12 + row * step;
    for (let angle = -84 - turn + (row % 2) * 9 * size; angle < 84 - turn; angle += 19 * size) {
      if (y > endOf(angle) - 0.06) continue;
      const [px, py] = head.around(round, angle, y, -0.02);
      const r = 26 * size;
      const way = (row + Math.round(angle)) % 2 ? 1 : -1;
      const curl = `M${(px - r * way).toFixed(1)} ${py.toFixed(1)}q${r * way * 0.2} ${-r * 1.2} ${r * way * 1.1} ${-r}q${r * way * 0.9} ${r * 0.3} ${r * way * 0.5} ${r * 1.2}`;
      drawn += line(curl, dark, 6.5 * size ** 0.5, 0.7);
    }
  }
  return drawn;
}

/** The ends of long hair: it parts into locks, and none is as long as the next. */
export function frayed([rx, ry]: Spot, [lx]: Spot): Spot[] {
  const count = Math.max(3, Math.round((rx - lx) / 74));
  return steps(0, 1, count * 6)
    .slice(1, -1)
    .map((t, i): Spot => {
      const part = (((i + 1) % 6) / 6) * 2 - 1;
      const lock = Math.floor((i + 1) / 6);
      return [rx + (lx - rx) * t, ry - 18 + (1 - Math.abs(part) ** 1.4) * (52 + 24 * Math.sin(lock * 2.3))];
    });
}

/** What falls down the back, lock by lock. */
export const fallen = (rows: readonly { left: number; right: number; row: number }[], dark: string) => {
  const long = rows.filter((_, i) => i % 12 === 0);
  const locks = steps(0.08, 0.92, 8).map((t, i) =>
    lockOf(
      long.map(({ left, right, row }): Spot => [left + (right - left) * (t + Math.sin(row / 90 + i) * 0.014), row]),
      i % 2 ? 4 : 6,
    ),
  );
  return fill(locks.join(''), dark, 0.6);
};

/** What hangs before the shoulder: one mass that parts into locks at its end. */
export function parted(way: readonly Joint[], colour: string, dark: string): string {
  const last = way.length - 1;
  const strand = (out: number, wide: number, long: number) =>
    tube(
      ...way.map(([x, y, r], i): Joint => {
        const down = i / last;
        return [x + out * r * (1 + down * 0.9), y + long * down ** 3, Math.max(2, r * wide)];
      }),
    );
  const hair = (out: number, from: number, to: number, wide: number) =>
    lockOf(
      way.slice(from, to).map(([x, y, r]): Spot => [x + out * r, y]),
      wide,
    );
  return (
    fill(strand(-0.46, 0.5, -40), deepened(colour, 0.13)) +
    fill(strand(0.46, 0.48, -74), deepened(colour, 0.1)) +
    fill(strand(0, 0.84, 0), colour) +
    fill(hair(-0.5, 0, last, 5) + hair(-0.14, 1, last + 1, 4) + hair(0.3, 0, last, 5), dark, 0.5) +
    fill(hair(0.08, 1, last - 1, 7) + hair(-0.3, 2, last, 4.5), glossy(colour, 0.8), 0.45)
  );
}
