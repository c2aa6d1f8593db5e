import type { Camera } from '../moves';
import type { Script } from './script';
import { worldAt } from './staging';
import { type Body, isPerson, widthOf } from './world';

/** Where the camera stands: nobody of whom the film tells leaves its picture, unless they mean to. */

export interface Angle {
  /** How tall a grown person is, and where the ground is, by parts of the picture's height. */
  unit: number;
  base: number;
  /** Half of the picture's width, in grown people. */
  half: number;
  /** What it looks at, at so many moments. */
  path: readonly Look[];
}

export interface Look {
  x: number;
  y: number;
  zoom: number;
  /** The row of the stage in the middle of the picture, by parts of its height. */
  row: number;
}

const SAMPLES = 48;
const [LARGEST, SMALLEST] = [0.95, 0.13];
/** How much of the picture's height whoever is tallest takes, at most. */
const TALLEST = 0.56;
/** Room above heads and at the sides, by parts of the picture. */
const [ABOVE, SIDE] = [0.06, 0.9];

interface Box {
  left: number;
  right: number;
  top: number;
  low: number;
  /** Of the tallest of them. */
  tall: number;
}

export function angleFor(script: Script, start: readonly Body[], ratio: number, base: number, total: number, camera: Camera, isClose: boolean): Angle {
  const boxes = Array.from({ length: SAMPLES + 1 }, (_, i) => boxAt(script, start, (i / SAMPLES) * total, total));
  const seen = boxes.flatMap(box => box ?? []);
  if (!seen.length) return { unit: 0.4, base, half: ratio / 0.8, path: [{ x: 0, y: 0, zoom: 1, row: 0.5 }] };
  const whole = seen.reduce(joined);
  const room = base - ABOVE;
  const most = Math.min(LARGEST, TALLEST / Math.max(0.3, ...seen.map(({ tall }) => tall)));
  const fitting = ({ left, right, top, low }: Box, from: number) =>
    Math.min(most, room / Math.max(0.6, top - from, from - low), (ratio * SIDE) / Math.max(0.6, right - left));
  // All of it in one picture, or else the camera goes with them.
  const alone = Math.min(...seen.map(box => fitting(box, Math.max(0, box.low))));
  const all = fitting(whole, 0);
  const isStill = all >= Math.max(SMALLEST, alone * 0.62);
  const unit = Math.max(SMALLEST, isStill ? all : alone);
  const half = ratio / 2 / unit;
  const middleOf = ({ left, right }: Box) => (left + right) / 2;
  let last = seen[0]!;
  const raw = boxes.map(box => {
    last = box ?? last;
    const high = Math.max(0, last.top - room / unit);
    return isStill ? { x: middleOf(whole), y: 0 } : { x: middleOf(last), y: high };
  });
  const smooth = (i: number, key: 'x' | 'y') => {
    const near = raw.slice(Math.max(0, i - 4), i + 5);
    return near.reduce((sum, one) => sum + one[key], 0) / near.length;
  };
  const path = raw.map((_, i): Look => {
    const part = i / SAMPLES;
    const spot = { x: smooth(i, 'x'), y: smooth(i, 'y') };
    const zoom = zoomed(camera, part, isClose);
    // Heads stay in the picture, however near it is.
    const top = base - ((boxes[i] ?? last).top - spot.y) * unit;
    return { ...spot, zoom, row: zoom > 1 ? Math.min(0.5, Math.max(0.5 / zoom - 0.04, top + 0.42 / zoom)) : 0.5 };
  });
  return { unit, base, half, path };
}

function zoomed(camera: Camera, part: number, isClose: boolean) {
  const way = part * part * (3 - 2 * part);
  const near = isClose ? 1.7 : 1;
  const zoom = camera === 'in' ? 1 + 0.75 * way : camera === 'out' ? 1.75 - 0.75 * way : camera === 'drift' ? 1 + 0.06 * way : 1;
  return zoom * near;
}

const joined = (a: Box, b: Box): Box => ({ left: Math.min(a.left, b.left), right: Math.max(a.right, b.right), top: Math.max(a.top, b.top), low: Math.min(a.low, b.low), tall: Math.max(a.tall, b.tall) });

/** All those of whom something is told, and what they do it to. */
function boxAt(script: Script, start: readonly Body[], time: number, total: number): Box | undefined {
  const { bodies, roles, drop } = worldAt(script, start, time, total, 2);
  const busy = new Set(script.beats.flatMap(({ by, to = [], what }) => [...by, ...to, ...(what === undefined ? [] : [what])]));
  const told = bodies.flatMap((body, id) => {
    const role = roles[id]!;
    if (body.seen < 0.05 || body.held !== undefined || body.isGone || role.isHidden || (busy.size && !busy.has(id) && body.z < 0)) return [];
    const half = (body.look.pose === 'lie' ? 0.55 : widthOf(role) / 2 + 0.1) * Math.max(0.6, body.wide);
    const high = role.high * body.high + (isPerson(role) ? 0.08 : 0);
    const low = body.under !== undefined ? Math.max(body.under, body.y) : body.y;
    return { left: body.x - half, right: body.x + half, top: Math.max(low, body.y + high), low: Math.max(low, -drop), tall: high };
  });
  return told.length ? told.reduce(joined) : undefined;
}

export function angleAt({ path }: Angle, part: number): Look {
  const at = Math.min(1, Math.max(0, part)) * (path.length - 1);
  const [one, other] = [path[Math.floor(at)]!, path[Math.ceil(at)]!];
  const share = at - Math.floor(at);
  const between = (key: keyof Look) => one[key] + (other[key] - one[key]) * share;
  return { x: between('x'), y: between('y'), zoom: between('zoom'), row: between('row') };
}
