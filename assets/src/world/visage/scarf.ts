import { deepened } from '../../lib/colour';
import { type Cap, covered } from './hair';
import { clipped, fill, gloom, line } from './lines';
import { EYES, HALF, path, type Solid, type Spot, steps } from './solid';
import type { Style } from './styles';

/** A cloth around head and neck, that leaves the face free. */
export function headscarf(head: Solid, style: Style, { all }: Cap, colour: string, turn: number): string {
  const round = covered(head, style);
  const jaw = head.outline().filter(({ row }) => row > EYES + HALF * 0.5);
  const outer = head.outline(round, 1.1).filter(({ row }) => row > EYES + HALF * 0.5);
  const [left, right] = [outer[0]!, outer[Math.floor(outer.length * 0.4)]!];
  const chin = jaw.at(-1)!;
  const middle = (chin.left + chin.right) / 2;
  const foot = EYES + HALF * 2.5;
  // Around the chin, and down to the collar.
  const under = `${path([
    [left.left, left.row],
    ...jaw.map(({ left: x, row }): Spot => [x + 10, row - 6]),
    ...jaw.toReversed().map(({ right: x, row }): Spot => [x - 10, row - 6]),
    [left.right, left.row],
    [right.right + 14, right.row + 40],
  ])}C${right.right + 6} ${foot - 190} ${right.right + 20} ${foot - 60} ${right.right + 44} ${foot}H${right.left - 54}C${right.left - 24} ${foot - 80} ${right.left - 14} ${foot - 200} ${right.left - 8} ${right.row + 30}Z`;
  const dark = deepened(colour, 0.26);
  const folds = [0.2, 0.5, 0.8].map((part, i) => {
    const x = right.left + (right.right - right.left) * part;
    return `M${x} ${foot - 290 + i * 20}Q${middle} ${foot - 230 + i * 26} ${right.right + 10} ${foot - 270 + i * 34}`;
  });
  const crown = [-96, -58, -20].map(angle =>
    path(steps(-0.9, 0.5, 8).map(y => head.around(round, angle - turn * 0.4, y, -0.01))),
  );
  const shade = `M-200 -200H${left.left + 70}C${left.left + 40} ${EYES} ${left.left + 90} ${right.row} ${right.left + 70} ${foot}H-200Z`;
  const part = (d: string, lines: string) =>
    fill(d, colour) + clipped(d, gloom(shade, deepened(colour, 0.16), colour, 0.7) + line(lines, dark, 8, 0.6));
  return part(under, folds.join('')) + part(all, crown.join(''));
}
