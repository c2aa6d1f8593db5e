import type { Point } from './pose';

/**
 * `outer` is the distance from the bone to the outline on the side of the elbow or knee, `inner` that on the opposite
 * side.
 */
export type LimbProfile = readonly (readonly [part: number, outer: number, inner: number])[];

const number = (value: number) => value.toFixed(1);

/**
 * Returns 1 if the joint lies to the right of the line from `from` to `to`, else -1; a straight limb bends to the
 * `usual` side.
 */
export function findLimbBendSide(from: Point, joint: Point, to: Point, usual: 1 | -1): 1 | -1 {
  const [ax, ay, bx, by] = [joint[0] - from[0], joint[1] - from[1], to[0] - joint[0], to[1] - joint[1]];
  const bend = (ax * by - ay * bx) / ((Math.hypot(ax, ay) || 1) * (Math.hypot(bx, by) || 1));
  const isStraight = Math.abs(bend) < 0.12 && ax * bx + ay * by > 0;
  return isStraight ? usual : bend > 0 ? -1 : 1;
}

export function drawLimbOutline(from: Point, to: Point, side: 1 | -1, form: LimbProfile, isCut = false): string {
  const long = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  const [ux, uy] = [(to[0] - from[0]) / long, (to[1] - from[1]) / long];
  const at = (part: number, out: number): Point => [
    from[0] + ux * long * part - uy * out,
    from[1] + uy * long * part + ux * out,
  ];
  const right = form.map(([part, outer, inner]) => at(part, side > 0 ? outer : inner));
  const left = form.map(([part, outer, inner]) => at(part, -(side > 0 ? inner : outer))).toReversed();
  const [root, end] = [form[0]!, form.at(-1)!].map(([, outer, inner]) => number((outer + inner) / 2));
  const [ex, ey] = at(form.at(-1)![0] + (Number(end) * 0.3) / long, 0);
  return `M${right[0]!.map(number).join(' ')}${smoothPath(right)}${isCut ? `Q${number(ex)} ${number(ey)}` : `A${end} ${end} 0 0 0`} ${left[0]!.map(number).join(' ')}${smoothPath(left)}A${root} ${root} 0 0 0 ${right[0]!.map(number).join(' ')}Z`;
}

export function smoothPath(points: readonly Point[]): string {
  const at = (i: number) => points[Math.min(points.length - 1, Math.max(0, i))]!;
  return points
    .slice(1)
    .map((to, i) => {
      const [before, from, after] = [at(i - 1), at(i), at(i + 2)];
      const [a, b] = [0, 1].map(k => from[k]! + (to[k]! - before[k]!) / 6);
      const [c, d] = [0, 1].map(k => to[k]! - (after[k]! - from[k]!) / 6);
      return `C${[a, b, c, d, ...to].map(one => number(one!)).join(' ')}`;
    })
    .join('');
}
