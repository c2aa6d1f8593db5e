import { mix, rgb, shade } from '../../lib/colour';
import { tube } from '../limbs';
import { fill, line } from './lines';
import { path, type Round, type Solid, type Spot, steps } from './solid';
import type { Edge } from './styles';

const isDark = (colour: string) => rgb(colour).reduce((sum, one) => sum + one) < 190;
/** Hair where light falls on it: black hair shines blue. */
export const glossy = (colour: string, part = 1) =>
  isDark(colour) ? mix(colour, '#8C9AD0', 0.34 * part) : mix(colour, '#FFF2D8', 0.42 * part);

/** Every other strand is light, and none is quite like the next. */
const tones = (colour: string, dark: string, i: number): [colour: string, width: number, opacity: number] =>
  i % 3 === 1 ? [glossy(colour, 0.7), 4.5, 0.6] : [dark, i % 2 ? 4 : 6, i % 2 ? 0.5 : 0.75];

/** Strands from the crown to where the hair ends, and the light across them. */
export function combed(
  head: Solid,
  round: Round,
  { colour, dark, turn, edge }: { colour: string; dark: string; turn: number; edge: Edge },
  endOf: (angle: number) => number,
): string {
  if (edge === 'coils') return ringlets(head, round, { dark, turn, size: 0.6 }, endOf);
  if (edge === 'curls') return ringlets(head, round, { dark, turn, size: 1 }, endOf);
  const sway = edge === 'smooth' ? 1.5 : 5;
  const strands = steps(-124, 84, 19)
    .filter(angle => Math.abs(angle + turn) < 86)
    .map((angle, i) => {
      const way = steps(-1.08 + (i % 3) * 0.07, endOf(angle) - 0.02, 12).map(y =>
        head.around(round, angle + Math.sin(y * 5 + i) * sway, y, -0.02),
      );
      return line(path(way), ...tones(colour, dark, i));
    })
    .join('');
  const [from, to] = [-64 - turn, 62 - turn];
  const band = (side: number) => (t: number, i: number) => {
    const wide = 0.13 * Math.sin(Math.PI * t) ** 0.7 * (i % 2 ? 0.5 : 1.25);
    return head.around(round, from + (to - from) * t, -0.86 + side * wide, -0.02);
  };
  const along = steps(0, 1, 22);
  const shine = `${path([...along.map(band(-1)), ...along.map(band(1)).reverse()])}Z`;
  return strands + fill(shine, glossy(colour), 0.62);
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

/** The ends of long hair: no strand is as long as the next. */
export function frayed([rx, ry]: Spot, [lx]: Spot): Spot[] {
  const count = Math.max(4, Math.round((rx - lx) / 46));
  return steps(0, 1, count * 2)
    .slice(1, -1)
    .map((t, i): Spot => [rx + (lx - rx) * t, ry + (i % 2 ? -16 : 26 + 22 * Math.sin(i * 2.3))]);
}

/** What falls down the back, strand by strand. */
export const fallen = (rows: readonly { left: number; right: number; row: number }[], colour: string, dark: string) => {
  const long = rows.filter((_, i) => i % 6 === 0);
  return steps(0.06, 0.94, 12)
    .map((t, i) =>
      line(
        path(
          long.map(({ left, right, row }): Spot => [left + (right - left) * (t + Math.sin(row / 90 + i) * 0.012), row]),
        ),
        ...tones(colour, dark, i),
      ),
    )
    .join('');
};

/** A lock before the shoulder: several strands that part at their ends. */
export function parted(way: readonly (readonly [number, number, number])[], colour: string, dark: string): string {
  const strand = (out: number, wide: number, long: number) =>
    tube(
      ...way.map(([x, y, r], i): [number, number, number] => {
        const down = i / (way.length - 1);
        return [x + out * r * (0.7 + down * 1.5), y + long * down ** 2, Math.max(2, r * wide * (1 - down * 0.25))];
      }),
    );
  const hair = (out: number) => path(way.slice(0, -1).map(([x, y, r]): Spot => [x + out * r, y]));
  return (
    fill(strand(-0.42, 0.66, -34), mix(colour, dark, 0.4)) +
    fill(strand(0.44, 0.62, -58), shade(colour, 0.1)) +
    fill(strand(0, 0.78, 12), colour) +
    line(hair(-0.34), dark, 5, 0.65) +
    line(hair(0.06), glossy(colour, 0.8), 7, 0.6) +
    line(hair(0.42), dark, 4.5, 0.55)
  );
}
