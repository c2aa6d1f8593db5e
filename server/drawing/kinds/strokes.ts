import { mix } from '../../../assets/src/lib/colour';

/** The kit that everything described is drawn with: around 0, 0, some 300 high, with its feet at 150. */
export const INK = '#0A0613';
const edge = `stroke="${INK}" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"`;

export const solid = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${edge}/>`;
export const plain = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
export const line = (d: string, colour = INK, width = 7) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
/** A line with an edge of ink, such as a pipe or a handle. */
export const pipe = (d: string, colour: string, width: number) => line(d, INK, width + 13) + line(d, colour, width);
export const ball = (x: number, y: number, r: number, fill: string, isEdged = true) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${isEdged ? edge : ''}/>`;
export const disc = (x: number, y: number, rx: number, ry: number, fill: string, isEdged = true) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${isEdged ? edge : ''}/>`;
export const box = (x: number, y: number, wide: number, high: number, fill: string, round = 6) =>
  `<rect x="${x}" y="${y}" width="${wide}" height="${high}" rx="${round}" fill="${fill}" ${edge}/>`;
export const moved = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`;
/** What can be left out of a drawing by its name. */
export const part = (name: string, drawing: string) => `<!--${name}-->${drawing}<!--/-->`;
export const flipped = (drawing: string) => `<g transform="scale(-1 1)">${drawing}</g>`;
export const each = (count: number, draw: (i: number) => string) => Array.from({ length: count }, (_, i) => draw(i));
export const times = (count: number, draw: (i: number) => string) => each(count, draw).join('');
export const darker = (colour: string, amount = 0.25) => mix(colour, '#1A1030', amount);
export const paler = (colour: string, amount = 0.35) => mix(colour, '#FFF6E8', amount);

/** The outline of an ellipse, for `joined`. */
export const oval = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${rx * 2} 0a${rx} ${ry} 0 1 1 ${-rx * 2} 0Z`;

/** Where a limb passes, and how thick it is there. */
export type Joint = readonly [x: number, y: number, r: number];

const STEPS = 7;

/** The outline of a limb, a neck or a tail: smooth between its joints, and round at both ends. */
export function tube(...joints: Joint[]): string {
  const at = (i: number) => joints[Math.min(joints.length - 1, Math.max(0, i))]!;
  const points: Joint[] = [];
  for (let i = 0; i < joints.length - 1; i++)
    for (let step = 0; step < STEPS; step++) {
      const t = step / STEPS;
      const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
      const between = (k: 0 | 1 | 2) =>
        0.5 *
        (2 * b[k] +
          (c[k] - a[k]) * t +
          (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t ** 2 +
          (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t ** 3);
      points.push([between(0), between(1), Math.max(0.5, between(2))]);
    }
  points.push(at(joints.length));
  const sides = points.map(([x, y, r], i) => {
    const [from, to] = [points[Math.max(0, i - 1)]!, points[Math.min(points.length - 1, i + 1)]!];
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
    const long = Math.hypot(dx, dy) || 1;
    const [ox, oy] = [(-dy / long) * r, (dx / long) * r];
    return [`${(x + ox).toFixed(1)} ${(y + oy).toFixed(1)}`, `${(x - ox).toFixed(1)} ${(y - oy).toFixed(1)}`] as const;
  });
  const [first, last] = [points[0]![2].toFixed(1), points.at(-1)![2].toFixed(1)];
  const back = sides.toReversed().map(([, right]) => right);
  return `M${sides.map(([left]) => left).join('L')}A${last} ${last} 0 0 0 ${back.join('L')}A${first} ${first} 0 0 0 ${sides[0]![0]}Z`;
}

/** Parts that have grown together: one colour, and one edge around them all. */
export const joined = (parts: readonly string[], fill: string) =>
  `<g fill="${INK}" stroke="${INK}" stroke-width="14" stroke-linejoin="round">${parts.map(d => `<path d="${d}"/>`).join('')}</g>` +
  `<g fill="${fill}">${parts.map(d => `<path d="${d}"/>`).join('')}</g>`;

export const eye = (x: number, y: number, r = 9) =>
  ball(x, y, r, INK, false) + ball(x + r * 0.3, y - r * 0.35, r * 0.32, '#FFFFFF', false);
