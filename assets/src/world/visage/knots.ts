import { deepened, mix } from '../../lib/colour';
import { tube } from '../limbs';
import { type Tones, textured } from './hair';
import { fill, line } from './lines';
import { path, type Solid, type Spot, steps } from './solid';
import type { Edge, Style } from './styles';

/** Hair wound up to a ball. */
export function coiled([x, y]: Spot, r: number, edge: Edge, { colour }: Pick<Tones, 'colour'>) {
  const ring = steps(0, 360, 60).map(
    (a): Spot => [x + r * Math.cos((a * Math.PI) / 180), y + r * 0.92 * Math.sin((a * Math.PI) / 180)],
  );
  return (
    fill(`${path(textured(ring.toReversed(), edge).toReversed())}Z`, colour) +
    (edge === 'coils'
      ? ''
      : line(
          `M${x - r * 0.6} ${y + r * 0.2}Q${x} ${y - r * 0.7} ${x + r * 0.66} ${y - r * 0.1}M${x - r * 0.3} ${y + r * 0.5}Q${x + r * 0.1} ${y - r * 0.1} ${x + r * 0.6} ${y + r * 0.3}`,
          deepened(colour, 0.34),
          5.5,
          0.7,
        ))
  );
}

/** Buns, tails and plaits: those behind the head, and those before it. */
export function knots(
  head: Solid,
  style: Style,
  { colour }: Tones,
  turn: number,
  trim: string,
): { behind: string; before: string } {
  const dark = deepened(colour, 0.34);
  let [behind, before] = ['', ''];
  const ball = (at: Spot, r: number, edge: Edge, isDark = false) =>
    coiled(at, r, edge, { colour: isDark ? mix(colour, dark, 0.4) : colour });
  for (const knot of style.knots ?? []) {
    if (knot === 'bun') behind += ball(head.seen(0, -1.12, -0.72), 104, 'smooth', true);
    if (knot === 'topknot')
      behind +=
        ball(head.seen(0, -1.42, -0.2), 84, 'smooth') +
        fill(tube([...head.seen(-0.16, -1.22, -0.14), 14], [...head.seen(0.16, -1.22, -0.14), 14]), trim);
    if (knot === 'buns')
      for (const side of [-1, 1]) behind += ball(head.seen(side * 0.62, -1.12, -0.2), 92, 'smooth', side < 0);
    if (knot === 'puffs')
      for (const side of [-1, 1]) behind += ball(head.seen(side * 0.92, -0.98, -0.25), 136, 'coils', side < 0);
    if (knot === 'tail') {
      const [x, y] = head.seen(0, -0.86, -1.2);
      const way = turn > 0 ? -1 : 1;
      behind += fill(
        tube(
          [x, y, 44],
          [x + way * 92, y + 30, 66],
          [x + way * 130, y + 210, 78],
          [x + way * 96, y + 420, 50],
          [x + way * 130, y + 520, 10],
        ),
        mix(colour, dark, 0.3),
      );
    }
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
  }
  return { behind, before };
}
