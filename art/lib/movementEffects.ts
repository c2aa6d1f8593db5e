/*
 * Provides timing curves and drawn effects for animated pictures, all as pure functions of
 * progress or elapsed seconds. The curves turn a linear progress into eased values, and the
 * effects use them to place, scale and fade SVG fragments, which they return as strings. Nothing
 * is remembered between frames, so frames can be drawn in any order and the same input gives the
 * same drawing.
 */
import { type BrushPath, circle, type Point, polygon, smooth, smoothBrushPath } from './path';
import { group, path } from './svg';

/**
 * Eases from 0 to 1 while `done` runs from `from` to `to`, and stays at 0 before and 1 after. The
 * two limits must differ. With limits 0.2 and 0.6, a `done` of 0.3 is a quarter of the way and
 * gives about 0.16.
 */
export function progressOfMovementStage(done: number, from: number, to: number): number {
  const part = Math.min(1, Math.max(0, (done - from) / (to - from)));
  return part * part * (3 - 2 * part);
}

/**
 * Strength of a continuous movement such as a dance: 1, but it rises from 0 at the beginning and falls to 0 at the end.
 */
export const busy = (done: number) =>
  progressOfMovementStage(done, 0, 0.15) * (1 - progressOfMovementStage(done, 0.95, 1));

/**
 * Rises from 0 to 1 at the halfway point and falls back to 0; outside the range it stays at 0.
 */
export const arc = (done: number) => Math.sin(Math.PI * Math.min(1, Math.max(0, done)));

/**
 * Starts at 0, passes its goal to about 1.1 near 0.58 and settles at exactly 1.
 */
export const easeWithOvershoot = (done: number) => {
  const left = Math.min(1, Math.max(0, done)) - 1;
  return 1 + 2.7 * left ** 3 + 1.7 * left ** 2;
};

/**
 * Progress counts samples, not distance: each stretch between two points of `way` takes the same
 * time, so long stretches are passed faster. The path needs at least one point, and its widths are
 * ignored.
 */
export function pointOnPath(way: BrushPath, done: number): readonly [number, number] {
  const all = smoothBrushPath(way, 6);
  const far = Math.min(1, Math.max(0, done)) * (all.length - 1);
  // At the end, both indexes are the last sample and the fraction is 0, so nothing beyond the list
  // is read.
  const [from, to] = [all[Math.floor(far)]!, all[Math.ceil(far)]!];
  return [from[0] + (to[0] - from[0]) * (far % 1), from[1] + (to[1] - from[1]) * (far % 1)];
}

/**
 * `x` and `y` are shifts, `turn` is in degrees, and `wide` and `tall` are factors, where a
 * negative one mirrors. Without `tall`, the height follows `wide`.
 */
interface Bent {
  x?: number;
  y?: number;
  turn?: number;
  wide?: number;
  tall?: number;
  opacity?: number;
}

export function transformAroundPoint(drawing: string, [px, py]: readonly [number, number], to: Bent): string {
  const { x = 0, y = 0, turn = 0, wide = 1, tall = wide, opacity = 1 } = to;
  // The renderer can't draw a shape without any width.
  if (opacity < 0.01 || Math.abs(wide) < 0.001 || Math.abs(tall) < 0.001) return '';
  if (!x && !y && !turn && wide === 1 && tall === 1 && opacity === 1) return drawing;
  // Applied from right to left: the pivot goes to the origin, the drawing is scaled and turned
  // there, and then it moves back with the shift added. The shift is therefore neither scaled nor
  // turned.
  const transform = `translate(${px + x} ${py + y}) rotate(${turn}) scale(${wide} ${tall}) translate(${-px} ${-py})`;
  return group({ transform, ...(opacity < 1 && { opacity }) }, drawing);
}

/** The paths may contain only absolute "x y" pairs. */
export const warpPaths = (drawing: string, to: (x: number, y: number) => readonly [number, number]) =>
  drawing.replace(/(?<= d=")[^"]*/g, d =>
    d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) =>
      to(Number(x), Number(y))
        .map(value => Math.round(value * 10) / 10)
        .join(' '),
    ),
  );

export const drawSnores = (x: number, y: number, seconds: number, colour: string, far = 1) =>
  far < 0.05
    ? ''
    : [0, 1, 2]
        .map(i => {
          // The three letters are a third of a cycle apart. At 1.2 seconds they are at 0.5, 0.83
          // and 0.17, and since `arc` hides them at both ends, the jump back to the start isn't
          // seen.
          const part = (seconds / 2.4 + i / 3) % 1;
          const size = 24 + 46 * part;
          const [left, top] = [x + 130 * part + 18 * Math.sin(part * 7), y - 230 * part];
          return path(`M${left} ${top}h${size}l${-size} ${size}h${size}`, {
            fill: 'none',
            stroke: colour,
            strokeWidth: 8 + 8 * part,
            strokeLinecap: 'round',
            strokeLinejoin: 'round',
            opacity: far * arc(part),
          });
        })
        .join('');

/**
 * The flame starts at the origin and points along positive x, so the caller has to move and turn
 * it into place.
 */
export function drawFlames(seconds: number, size: number): string {
  const tongue = (long: number, half: number, colour: string, at: number) => {
    // Each point sways by at most a fifth of `half`, in a phase of its own. The two points at the
    // base don't sway, which keeps the flame attached.
    const lick = (i: number) => Math.sin(seconds * 17 + i * 2.1 + at) * half * 0.2;
    return path(
      smooth([
        [0, -half * 0.16],
        [long * 0.4, -half * 0.7 + lick(1)],
        [long * 0.78, -half + lick(2)],
        [long * 0.74, -half * 0.4 + lick(3), 0.3],
        [long * 1.04, -half * 0.1 + lick(4), 0.2],
        [long * 0.76, half * 0.34 + lick(5), 0.3],
        [long * 0.82, half * 0.94 + lick(6)],
        [long * 0.4, half * 0.66 + lick(7)],
        [0, half * 0.16],
      ]),
      { fill: colour },
    );
  };
  // The tongues get smaller from first to last, so that each is painted over the one before it.
  return size < 0.05
    ? ''
    : [
        [100, 46, '#FF5A1F'],
        [78, 32, '#FF9A2E'],
        [54, 19, '#FFE27A'],
      ]
        .map(([long, half, colour], i) => tongue(Number(long) * size, Number(half) * size, String(colour), i))
        .join('');
}

export const drawFlungPieces = (
  [x, y]: readonly [number, number],
  done: number,
  { count = 16, far = 420, up = 520, down = 900, colours = ['#FFFFFF'], size = 16, shape = circle(0, 0, size) } = {},
) =>
  done <= 0 || done >= 1
    ? ''
    : Array.from({ length: count }, (_, i) => {
        // Directions come from the index instead of a random source, so a piece keeps its course
        // from frame to frame. `aside` lies between -1 and 1, `high` between 0.35 and 1.
        const [aside, high] = [((i * 0.618) % 1) * 2 - 1, 0.35 + ((i * 0.37 + 0.2) % 0.65)];
        const at = `translate(${x + aside * far * done * 1.5} ${y - up * high * 4 * done * (1 - done) + down * done ** 3}) rotate(${i * 50 + done * 400})`;
        // Pieces stay opaque until five sixths of the way and then fade out. `shape` should be
        // centred on the origin, because it spins around it.
        return path(shape, { fill: colours[i % colours.length]!, transform: at, opacity: Math.min(1, 6 * (1 - done)) });
      }).join('');

export const notes = (x: number, y: number, seconds: number, colour: string, far: number) =>
  far < 0.05
    ? ''
    : [0, 1, 2, 3, 4]
        .map(i => {
          const part = (seconds / 2.6 + i / 5) % 1;
          // Odd notes drift to the right and even ones to the left, while the sine makes them
          // sway.
          const aside = (i % 2 ? 1 : -1) * (60 + 190 * part) + 30 * Math.sin(part * 9 + i);
          const note =
            path(circle(0, 0, 27, 20), { fill: colour }) +
            path('M24 -4V-118C34 -84 66 -84 60 -44', {
              fill: 'none',
              stroke: colour,
              strokeWidth: 9,
              strokeLinecap: 'round',
            });
          // The factor 2.4 keeps a note at full strength from about 0.14 to 0.86 of its way;
          // outside that it fades, which hides its restart.
          return group(
            {
              transform: `translate(${x + aside} ${y - 560 * part}) rotate(${14 * Math.sin(part * 8 + i)}) scale(${0.6 + 0.7 * part})`,
              opacity: far * Math.min(1, 2.4 * arc(part)),
            },
            note,
          );
        })
        .join('');

export const drawHearts = (x: number, y: number, done: number, colour = '#E2283C') =>
  done < 0.02
    ? ''
    : [0, 1, 2]
        .map(i => {
          // The hearts start one after another, at 0, 0.2 and 0.4, and each takes 0.6 of the
          // whole. They remain visible at the end.
          const part = progressOfMovementStage(done, i * 0.2, 0.6 + i * 0.2);
          // Each heart reaches its full size halfway through its own stage, after briefly growing
          // too large.
          const size = (1.6 + i * 0.5) * easeWithOvershoot(Math.min(1, part * 2));
          return part
            ? path('M0 26C-40 -4 -34 -36 -12 -34C-4 -34 0 -26 0 -20C0 -26 4 -34 12 -34C34 -36 40 -4 0 26Z', {
                fill: colour,
                transform: `translate(${x + [0, -74, 80][i]! * part} ${y - (90 + 60 * i) * part}) scale(${size})`,
              })
            : '';
        })
        .join('');

interface Break {
  /** Point where all cracks meet. */
  heart: readonly [number, number];
  /**
   * Points around the picture in order; each neighbouring pair bounds one shard, and the last
   * pairs with the first.
   */
  edges: readonly Point[];
  fall: number;
}

/**
 * Draws the whole picture once per shard, clipped to a wedge from the heart, so a costly drawing
 * with many edges gets costly several times over.
 */
export const drawShards = (drawing: string, { heart: [x, y], edges, fall }: Break, done: number) =>
  edges
    .map((edge, i) => {
      const next = edges[(i + 1) % edges.length]!;
      const [midX, midY] = [(edge[0] + next[0]) / 2 - x, (edge[1] + next[1]) / 2 - y];
      // Stretches the wedge to 1.9 times its size, so that the clip also takes in what lies beyond
      // the edge points.
      const out = (dx: number, dy: number): Point => [x + dx * 1.9, y + dy * 1.9];
      const piece = polygon([[x, y], out(edge[0] - x, edge[1] - y), out(midX, midY), out(next[0] - x, next[1] - y)]);
      // The shards first part slightly, rest from 0.25 to 0.3, and then fly off.
      const [cracks, flies] = [progressOfMovementStage(done, 0, 0.25), progressOfMovementStage(done, 0.3, 1)];
      return transformAroundPoint(group({ clip: piece }, drawing), [x + midX * 0.6, y + midY * 0.6], {
        x: midX * (0.12 * cracks + 0.8 * flies),
        y:
          midY * 0.12 * cracks -
          160 * arc(progressOfMovementStage(done, 0.3, 0.8)) +
          (fall - midY) * progressOfMovementStage(done, 0.35, 1) ** 2,
        turn: (i % 2 ? 70 : -90) * flies,
      });
    })
    .join('');
