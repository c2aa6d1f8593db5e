import { smoothPath } from './limbOutline';
import type { Point } from './pose';

/** `outer` is the distance from the bone to the outline on the elbow's side, `inner` that on the opposite side. */
export type Profile = readonly (readonly [part: number, outer: number, inner: number])[];

interface ArmForm {
  outline: string;
  fore: string;
  shades: readonly [upper: string, fore: string];
  cast: string;
  crook?: Point;
}

interface Shape {
  from: Point;
  joint: Point;
  to: Point;
  /** Side on which the elbow points: 1 is right of the direction from shoulder to hand. */
  side: 1 | -1;
  upper: Profile;
  lower: Profile;
  isLit: boolean;
  reach?: number;
  slope?: readonly [at: Point, towards: Point];
  isNear?: boolean;
  isBehind?: boolean;
}

export const ARM_LIGHT_DIRECTION = [0.93, -0.37, 0.2] as const;
const STEPS = 7;
const BONE = 1.05;
const ROUND = 0.58;

const eased = (value: number) => {
  const t = Math.min(1, Math.max(0, value));
  return t * t * (3 - 2 * t);
};
const text = ([x, y]: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;

function widthAt(profile: Profile, part: number, k: 1 | 2) {
  const next = Math.max(
    1,
    profile.findIndex(row => row[0] >= part),
  );
  const [a, b] = [profile[next - 1]!, profile[next]!];
  return a[k] + (b[k] - a[k]) * eased((part - a[0]) / (b[0] - a[0] || 1));
}

function boneOf(from: Point, to: Point) {
  const long = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  const [ux, uy] = [(to[0] - from[0]) / long, (to[1] - from[1]) / long];
  const at = (part: number, right: number): Point => [
    from[0] + ux * long * part - uy * right,
    from[1] + uy * long * part + ux * right,
  ];
  return { at, u: [ux, uy] as Point, right: [-uy, ux] as Point };
}

function meeting(up: readonly Point[], down: readonly Point[]) {
  for (let i = up.length - 1; i > 0; i--)
    for (let k = 0; k < down.length - 1; k++) {
      const [[ax, ay], [bx, by], [cx, cy], [dx, dy]] = [up[i - 1]!, up[i]!, down[k]!, down[k + 1]!];
      const size = (bx - ax) * (dy - cy) - (by - ay) * (dx - cx);
      if (!size) continue;
      const t = ((cx - ax) * (dy - cy) - (cy - ay) * (dx - cx)) / size;
      const s = ((cx - ax) * (by - ay) - (cy - ay) * (bx - ax)) / size;
      if (t >= 0 && t <= 1 && s >= 0 && s <= 1) return { i, k, at: [ax + (bx - ax) * t, ay + (by - ay) * t] as Point };
    }
  return undefined;
}

export function computeArmOutline({
  from,
  joint,
  to,
  side,
  upper: usual,
  lower,
  isLit,
  reach = 15,
  slope,
  isNear = isLit,
  isBehind,
}: Shape): ArmForm {
  const [above, below] = [boneOf(from, joint), boneOf(joint, to)];
  const straight = above.u[0] * below.u[0] + above.u[1] * below.u[1];
  const [isShut, isBent] = [straight < -0.3, straight < 0.88];
  const upper = isShut ? usual.map(([part, out, within]) => [part, out * 0.84, within * 0.84] as const) : usual;
  const parts = Array.from({ length: STEPS + 1 }, (_, i) => i / STEPS);
  const edge = (bone: typeof above, profile: Profile, k: 1 | 2) =>
    parts.map(part => bone.at(part, side * (k === 1 ? 1 : -1) * widthAt(profile, part, k)));
  const [upOut, upIn, downOut, downIn] = [
    edge(above, upper, 1),
    edge(above, upper, 2),
    edge(below, lower, 1),
    edge(below, lower, 2),
  ];
  const elbow = elbowOf(above, below, joint, side, widthAt(lower, 0, 1));
  const outer = isShut ? [...upOut, ...elbow, ...downOut] : [...upOut.slice(0, -1), ...elbow, ...downOut.slice(1)];
  const crook = meeting(upIn, downIn);
  const met = crook ?? (isShut ? { i: STEPS, k: 0, at: joint } : undefined);
  const [inUpper, inLower] = met
    ? [
        [...upIn.slice(0, met.i), met.at],
        [met.at, ...downIn.slice(met.k + 1)],
      ]
    : [upIn.slice(0, -1), downIn.slice(1)];
  const root = text(outer[0]!);
  const r = (Math.hypot(outer[0]![0] - upIn[0]![0], outer[0]![1] - upIn[0]![1]) / 2).toFixed(1);
  const round = (moved: (point: Point, part: number) => Point) => {
    const [out, up, down] = [
      outer.map((one, i) => moved(one, i / STEPS)),
      inUpper.map((one, i) => moved(one, i / STEPS)),
      inLower.map(one => moved(one, 1)),
    ];
    const inner = met
      ? `${smoothPath(down.toReversed())}${smoothPath(up.toReversed())}`
      : smoothPath([...up, ...down].toReversed());
    return `M${root}${smoothPath(out)}L${text(down.at(-1)!)}${inner}A${r} ${r} 0 0 ${side > 0 ? 0 : 1} ${root}Z`;
  };
  const end = met ? met.at : upIn.at(-1)!;
  const isOuter = side > 0 !== isNear;
  const shoulder = slope ? shoulderOf(slope, from, isOuter ? upOut : upIn, isOuter ? upIn : upOut, isOuter) : '';
  const outline = round(one => one) + shoulder;
  const fore = `M${text(end)}L${text(elbow[0]!)}${smoothPath([...elbow, ...downOut.slice(isShut ? 0 : 1)])}L${text(downIn.at(-1)!)}${smoothPath(inLower.toReversed())}Z`;
  const isDark = isBent && darknessOf(above).dark === side && darknessOf(below).dark === side;
  const turned = shadeOf(below, lower, side, {
    first: isBent ? -0.4 : -0.04,
    from: isDark ? -1 : undefined,
    until: 0.16,
  });
  const isForward = !isBehind && above.u[0] > 0.3;
  return {
    outline,
    fore,
    shades: isLit
      ? [shadeOf(above, upper, side, { first: -0.1, from: 1.05, until: 0.55 }), turned]
      : isForward
        ? [shadeOf(above, upper, side, { first: -0.3, from: -0.4, until: 0.4 }), turned]
        : [outline, isBent && !isBehind ? turned : fore],
    cast: round(([x, y], part) => {
      const far = reach * eased(part * 0.9);
      return [x - far * 0.6, y + far];
    }),
    crook: isBent ? crook?.at : undefined,
  };
}

function shoulderOf(
  [[x, y], [tx, ty]]: readonly [Point, Point],
  from: Point,
  on: readonly Point[],
  under: readonly Point[],
  isOuter: boolean,
): string {
  const [[ax, ay], [bx, by], [cx, cy]] = [on[2]!, on[3]!, on[4]!];
  const far = Math.hypot(bx - x, by - y) * ROUND;
  const [first, last] = [Math.hypot(tx - x, ty - y) || 1, Math.hypot(cx - ax, cy - ay) || 1];
  const out: Point = [x + ((tx - x) / first) * far, y + ((ty - y) / first) * far];
  const back: Point = [bx - ((cx - ax) / last) * far, by - ((cy - ay) / last) * far];
  // Both sides of the arm must be drawn in the same direction, or their overlap becomes a hole.
  return isOuter
    ? `M${text([x, y])}C${text(out)} ${text(back)} ${text([bx, by])}L${text(under[3]!)}L${text(from)}Z`
    : `M${text([bx, by])}C${text(back)} ${text(out)} ${text([x, y])}L${text(from)}L${text(under[3]!)}Z`;
}

function elbowOf(
  above: ReturnType<typeof boneOf>,
  below: ReturnType<typeof boneOf>,
  joint: Point,
  side: 1 | -1,
  wide: number,
): Point[] {
  const [ox, oy] = [(above.right[0] + below.right[0]) * side, (above.right[1] + below.right[1]) * side];
  const long = Math.hypot(ox, oy);
  const [bx, by] = long > 0.2 ? [ox / long, oy / long] : above.u;
  const far = Math.acos(Math.min(1, long / 2)) * 0.62;
  const [tx, ty] = [by * side, -bx * side];
  return [-far, 0, far].map((turn): Point => {
    const [on, out] = [Math.sin(turn) * wide * BONE, Math.cos(turn) * wide * BONE];
    return [joint[0] + bx * out + tx * on, joint[1] + by * out + ty * on];
  });
}

function darknessOf({ right }: ReturnType<typeof boneOf>) {
  const across = right[0] * ARM_LIGHT_DIRECTION[0] + right[1] * ARM_LIGHT_DIRECTION[1];
  return {
    dark: across > 0 ? (-1 as const) : (1 as const),
    edge: ARM_LIGHT_DIRECTION[2] / Math.hypot(across, ARM_LIGHT_DIRECTION[2]),
  };
}

function shadeOf(
  bone: ReturnType<typeof boneOf>,
  profile: Profile,
  side: 1 | -1,
  { first, from, until }: { first: number; from?: number; until: number },
): string {
  const { dark, edge } = darknessOf(bone);
  const wide = (part: number, way: number) => widthAt(profile, part, way === side ? 1 : 2);
  const line = [first, first / 2, 0, 0.12, 0.25, 0.4, 0.6, 0.8, 1].map(part => {
    const far = from === undefined ? edge : from + (edge - from) * eased((part - first) / (until - first));
    return bone.at(part, dark * far * wide(part, far > 0 ? dark : -dark));
  });
  const [start, stop] = [first, 1].map(part => bone.at(part, dark * 2 * wide(0, dark))) as [Point, Point];
  return `M${text(start)}L${text(line[0]!)}${smoothPath(line)}L${text(stop)}Z`;
}
