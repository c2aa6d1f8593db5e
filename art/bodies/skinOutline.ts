/*
 * Wraps a smooth skin around limbs given as joints with radii, and finds the part of it that lies
 * in shade. Limbs are split into short tapered bones, which are measured on a grid as distance to
 * the surface and as height towards the viewer. The distances give the outline; the heights are
 * blurred and lit to give the shade. Both grids are traced where their values turn negative and
 * come back as SVG path data.
 */
import { interpolateJoints, type Joint } from './limbs';

export interface BodyPartShape {
  joints: readonly Joint[];
  near?: number;
}

export interface SkinOutline {
  outline: string;
  shade: string;
}

type Bone = readonly [ax: number, ay: number, ar: number, bx: number, by: number, br: number];

/**
 * A single joint becomes a bone with equal ends, which is a circle. Two joints make one straight
 * bone; with more, each stretch is split along the interpolated curve into 2 to 6 bones, so joints
 * 50 apart give round(50 / 14) = 4.
 */
function bonesOf(joints: readonly Joint[]): Bone[] {
  if (joints.length === 1) return [[...joints[0]!, ...joints[0]!]];
  const bones: Bone[] = [];
  let last = joints[0]!;
  for (let i = 0; i < joints.length - 1; i++) {
    const [b, c] = [joints[i]!, joints[i + 1]!];
    const steps =
      joints.length === 2 ? 1 : Math.min(6, Math.max(2, Math.round(Math.hypot(c[0] - b[0], c[1] - b[1]) / 14)));
    for (let step = 1; step <= steps; step++) {
      const next = interpolateJoints(joints, i, step / steps);
      bones.push([...last, ...next]);
      last = next;
    }
  }
  return bones;
}

/**
 * Keeps the limbs off the border of the grid, so that their outline can close inside it.
 */
const MARGIN = 14;
const ANIMAL_LIGHT_DIRECTION = [0.5, -0.66, 0.56] as const;
/**
 * Marks grid points that no bone has reached; heights use the negative of it.
 */
const FAR = 1e4;

interface Field {
  left: number;
  top: number;
  step: number;
  wide: number;
  high: number;
}

/**
 * `soft` is the distance over which limbs melt into one another, `dusk` the brightness below which
 * skin counts as shaded.
 */
export function outlineAroundLimbs(limbs: readonly BodyPartShape[], soft = 12, dusk = 0.2): SkinOutline {
  const bones = limbs.map(({ joints }) => bonesOf(joints));
  const all = bones.flat();
  const left = Math.min(...all.map(([ax, , ar, bx, , br]) => Math.min(ax - ar, bx - br))) - MARGIN;
  const right = Math.max(...all.map(([ax, , ar, bx, , br]) => Math.max(ax + ar, bx + br))) + MARGIN;
  const top = Math.min(...all.map(([, ay, ar, , by, br]) => Math.min(ay - ar, by - br))) - MARGIN;
  const bottom = Math.max(...all.map(([, ay, ar, , by, br]) => Math.max(ay + ar, by + br))) + MARGIN;
  // Aims at about 14,000 grid points whatever the size: 700 by 500 gives sqrt(350,000 / 14,000) =
  // 5. Small shapes stop at 2.
  const step = Math.max(2, Math.sqrt(((right - left) * (bottom - top)) / 14_000));
  const field = {
    left,
    top,
    step,
    wide: Math.ceil((right - left) / step) + 1,
    high: Math.ceil((bottom - top) / step) + 1,
  };
  const { wide, high } = field;
  const away = new Float32Array(wide * high).fill(FAR);
  const relief = new Float32Array(wide * high).fill(-FAR);
  const [own, rise] = [new Float32Array(wide * high), new Float32Array(wide * high)];
  for (const [i, { near = 0 }] of limbs.entries()) {
    // Reset for each limb, so bones of one limb take the plain nearest distance and only separate
    // limbs are blended. `rise` needs no reset, because it is read only where `own` was written.
    own.fill(FAR);
    for (const bone of bones[i]!) measure(field, bone, near, own, rise);
    for (let k = 0; k < own.length; k++) {
      if (own[k]! >= FAR) continue;
      away[k] = joinedAt(away[k]!, own[k]!, soft);
      // Negating both inputs and the result turns the soft minimum into a soft maximum, so the
      // higher limb wins.
      relief[k] = -joinedAt(-relief[k]!, -rise[k]!, soft * 1.8);
    }
  }
  soften(relief, field);
  soften(relief, field);
  const shade = new Float32Array(wide * high);
  for (let y = 0; y < high; y++)
    for (let x = 0; x < wide; x++) {
      const k = y * wide + x;
      const [l, r] = [x ? k - 1 : k, x < wide - 1 ? k + 1 : k];
      const [u, d] = [y ? k - wide : k, y < high - 1 ? k + wide : k];
      // Slope between both neighbours; at the border a point stands in for its missing neighbour,
      // and the divisor shrinks to match.
      const dx = (relief[r]! - relief[l]!) / (step * (r - l || 1));
      const dy = (relief[d]! - relief[u]!) / (step * ((d - u) / wide || 1));
      // Brightness of a surface whose normal is (-dx, -dy, 1). Flat skin gets 0.56, minus a dusk
      // of 0.2 is 0.36, so lit; a slope of 1 in x gets 0.06 / 1.41 = 0.04, so shaded.
      const lit =
        (-dx * ANIMAL_LIGHT_DIRECTION[0] - dy * ANIMAL_LIGHT_DIRECTION[1] + ANIMAL_LIGHT_DIRECTION[2]) /
        Math.hypot(dx, dy, 1);
      // Empty points and the border count as lit, which makes shaded areas end at the skin and
      // close inside the grid.
      shade[k] = relief[k]! < -FAR / 2 || x === 0 || y === 0 || x === wide - 1 || y === high - 1 ? 1 : lit - dusk;
    }
  return { outline: contour(away, field, 12), shade: contour(shade, field, 160) };
}

/**
 * Averages along rows, then along columns. Points below -200 are empty and must stay out of the
 * mean, or the rim of the body would sink towards -10,000.
 */
function soften(relief: Float32Array, { step, wide, high }: Field) {
  const reach = Math.max(1, Math.round(7 / step));
  for (const [lines, along, length, next] of [
    [high, wide, wide, 1],
    [wide, 1, high, wide],
  ] as const)
    for (let line = 0; line < lines; line++) {
      // A copy, so that averages don't pick up values already changed in this line.
      const row = Float32Array.from({ length }, (_, i) => relief[line * along + i * next]!);
      for (let i = 0; i < length; i++) {
        if (row[i]! < -200) continue;
        let [sum, count] = [0, 0];
        for (let k = Math.max(0, i - reach); k <= Math.min(length - 1, i + reach); k++)
          if (row[k]! > -200) {
            sum += row[k]!;
            count++;
          }
        relief[line * along + i * next] = sum / count;
      }
    }
}

/**
 * Minimum with a rounded join: inputs at least `soft` apart give the plain minimum, while 0 and 0
 * with `soft` 12 give -3, which fills the crease between limbs.
 */
function joinedAt(a: number, b: number, soft: number) {
  const part = Math.max(soft - Math.abs(a - b), 0) / soft;
  return Math.min(a, b) - part * part * soft * 0.25;
}

function measure(
  { left, top, step, wide, high }: Field,
  bone: Bone,
  near: number,
  own: Float32Array,
  rise: Float32Array,
) {
  const [ax, ay, ar, bx, by, br] = bone;
  // Only points within 26 of the thickest end are visited; those further away keep `FAR`.
  const reach = Math.max(ar, br) + 26;
  const [x0, x1] = [Math.min(ax, bx) - reach, Math.max(ax, bx) + reach].map(x => Math.round((x - left) / step));
  const [y0, y1] = [Math.min(ay, by) - reach, Math.max(ay, by) + reach].map(y => Math.round((y - top) / step));
  const [dx, dy] = [bx - ax, by - ay];
  const long = dx * dx + dy * dy || 1;
  for (let y = Math.max(0, y0!); y <= Math.min(high - 1, y1!); y++)
    for (let x = Math.max(0, x0!); x <= Math.min(wide - 1, x1!); x++) {
      const [px, py] = [left + x * step - ax, top + y * step - ay];
      // Position of the nearest spot along the bone, held between its ends so that they come out
      // round.
      const t = Math.min(1, Math.max(0, (px * dx + py * dy) / long));
      const r = ar + (br - ar) * t;
      const apart = Math.hypot(px - dx * t, py - dy * t);
      const k = y * wide + x;
      // The nearest bone sets distance and height together, so both describe the same bone.
      if (apart - r >= own[k]!) continue;
      own[k] = apart - r;
      // A dome over the bone: with radius 20 and `near` 0 it is 19 on the axis, 14.25 halfway out
      // and 0 at the surface.
      rise[k] = near + r * (1 - (apart / r) ** 2) * 0.95;
    }
}

/**
 * Traces the borders of negative areas. Grid edges are numbered 2k to the right of point k and 2k
 * + 1 below it, so neighbouring cells share numbers and their pieces link up in `next`.
 */
function contour(values: Float32Array, { left, top, step, wide, high }: Field, least: number): string {
  const next = new Map<number, number>();
  const isIn = (k: number) => values[k]! < 0;
  const across = (k: number) => k * 2;
  const down = (k: number) => k * 2 + 1;
  for (let y = 0; y < high - 1; y++)
    for (let x = 0; x < wide - 1; x++) {
      const k = y * wide + x;
      const [a, b, c, d] = [isIn(k), isIn(k + 1), isIn(k + wide + 1), isIn(k + wide)];
      const edges = [across(k), down(k + 1), across(k + wide), down(k)];
      const corners = [a, b, c, d];
      const [starts, ends]: [number[], number[]] = [[], []];
      for (let i = 0; i < 4; i++) {
        const [from, to] = [corners[i]!, corners[(i + 1) % 4]!];
        if (from && !to) starts.push(edges[i]!);
        if (!from && to) ends.push(edges[i]!);
      }
      // Two opposite corners are inside: each is cut off by its own piece, so areas that touch
      // only diagonally stay apart.
      if (starts.length === 2) {
        next.set(starts[0]!, starts[0] === edges[0] ? edges[3]! : edges[0]!);
        next.set(starts[1]!, starts[1] === edges[2] ? edges[1]! : edges[2]!);
      } else if (starts.length) next.set(starts[0]!, ends[0]!);
    }
  const placeOf = (edge: number): [number, number] => {
    const k = edge >> 1;
    const [x, y] = [k % wide, Math.floor(k / wide)];
    // Finds the zero between two points: -1 and 3 give -1 / -4 = 0.25 of the way.
    const part = values[k]! / (values[k]! - values[edge & 1 ? k + wide : k + 1]!);
    return edge & 1 ? [left + x * step, top + (y + part) * step] : [left + (x + part) * step, top + y * step];
  };
  let d = '';
  // Keys are copied because walking a loop deletes its edges; keys already used up then yield an
  // empty way.
  for (const first of [...next.keys()]) {
    const way: [number, number][] = [];
    for (let at: number | undefined = first; at !== undefined && next.has(at); ) {
      way.push(placeOf(at));
      const to: number = next.get(at)!;
      next.delete(at);
      at = to;
    }
    // Drops specks; `areaOf` is signed by direction, hence the absolute value.
    if (way.length > 3 && Math.abs(areaOf(way)) > least) d += smooth(way);
  }
  return d;
}

const areaOf = (way: readonly [number, number][]) =>
  way.reduce((sum, [x, y], i) => sum + x * way[(i + 1) % way.length]![1] - way[(i + 1) % way.length]![0] * y, 0) / 2;

/**
 * Drops points within 0.22 of the line from the last kept point to the next one, unless 22 or more
 * has gone by. Kept points then become control points of curves that join the middles between
 * them, which leaves no corners.
 */
function smooth(way: [number, number][]) {
  const kept: [number, number][] = [];
  for (const [i, point] of way.entries()) {
    const last = kept.at(-1);
    const after = way[(i + 1) % way.length]!;
    if (!last) kept.push(point);
    else {
      const long = Math.hypot(after[0] - last[0], after[1] - last[1]) || 1;
      const off =
        Math.abs((point[0] - last[0]) * (after[1] - last[1]) - (point[1] - last[1]) * (after[0] - last[0])) / long;
      if (off > 0.22 || Math.hypot(point[0] - last[0], point[1] - last[1]) > 22) kept.push(point);
    }
  }
  const middle = (i: number) => {
    const [a, b] = [kept[i % kept.length]!, kept[(i + 1) % kept.length]!];
    return `${((a[0] + b[0]) / 2).toFixed(1)} ${((a[1] + b[1]) / 2).toFixed(1)}`;
  };
  return `M${middle(0)}${kept.map((_, i) => `Q${kept[(i + 1) % kept.length]!.map(n => n.toFixed(1)).join(' ')} ${middle(i + 1)}`).join('')}Z`;
}
