import { shade } from '../lib/colour';
import type { Point } from './body';
import { flat } from './limbs';

/** How far a limb stands out from its bone: at some part of it, on the side of the elbow or knee, and on the other. */
export type Form = readonly (readonly [part: number, outer: number, inner: number])[];

const number = (value: number) => value.toFixed(1);

/** On which side of the way from a joint to the next the limb is bent outwards: 1 is to the right of who goes there. */
export function bendOf(from: Point, joint: Point, to: Point, usual: 1 | -1): 1 | -1 {
  const [ax, ay, bx, by] = [joint[0] - from[0], joint[1] - from[1], to[0] - joint[0], to[1] - joint[1]];
  const bend = (ax * by - ay * bx) / ((Math.hypot(ax, ay) || 1) * (Math.hypot(bx, by) || 1));
  return Math.abs(bend) < 0.12 ? usual : bend > 0 ? -1 : 1;
}

/** The outline of what lies around one bone: round at its root, and at its end unless cloth is cut off there. */
export function flesh(from: Point, to: Point, side: 1 | -1, form: Form, isCut = false): string {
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
  return `M${right[0]!.map(number).join(' ')}${smooth(right)}${isCut ? `Q${number(ex)} ${number(ey)}` : `A${end} ${end} 0 0 0`} ${left[0]!.map(number).join(' ')}${smooth(left)}A${root} ${root} 0 0 0 ${right[0]!.map(number).join(' ')}Z`;
}

/** A line through points, after the first. */
export function smooth(points: readonly Point[]): string {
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

/** Cloth on a limb that is bent: folds run from the inner side of the joint to both of its bones. */
export function creased(from: Point, joint: Point, to: Point, wide: number, colour: string, usual: 1 | -1): string {
  const side = bendOf(from, joint, to, usual);
  const [up, down] = [from, to].map(([x, y]) => {
    const long = Math.hypot(x - joint[0], y - joint[1]) || 1;
    return [(x - joint[0]) / long, (y - joint[1]) / long] as const;
  }) as [Point, Point];
  const across: Point = [down[1] * side, -down[0] * side];
  const bent = Math.min(1, Math.max(0.3, 1 + up[0] * down[0] + up[1] * down[1]));
  const spot = (on: Point, far: number, out: number): Point => [
    joint[0] + on[0] * far * wide + across[0] * out * wide,
    joint[1] + on[1] * far * wide + across[1] * out * wide,
  ];
  const fold = (on: Point, root: number, far: number, out: number, thick: number) => {
    const [a, b, c, d] = [
      spot(on, root, 1),
      spot(on, far, out),
      spot(on, (root + far) / 2 + thick, 0.4),
      spot(on, (root + far) / 2 - thick * 0.4, 0.3),
    ];
    return `M${a.map(number).join(' ')}Q${c.map(number).join(' ')} ${b.map(number).join(' ')}Q${d.map(number).join(' ')} ${a.map(number).join(' ')}Z`;
  };
  return flat(
    fold(down, 0.1, 0.5 + bent * 0.3, -0.55, 0.26) +
      fold(down, 0.62, 1.25, -0.25, 0.2) +
      fold(up, 0.16, 0.5 + bent * 0.2, -0.5, 0.24),
    shade(colour, 0.24),
    0.85,
  );
}
