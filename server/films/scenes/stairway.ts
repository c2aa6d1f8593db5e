import { type Angle, gliding, type Look } from './angle';
import type { Script } from './script';
import { worldAt } from './staging';
import { type Body, isPerson } from './world';

/** A flight of stairs is much larger than whoever is on it: the camera goes down with them, and nobody is a speck. */

/** So much of the picture's height somebody takes there, and a small animal. */
const [TALL, SMALL] = [0.46, 0.3];
const NEAREST = 3.4;
/** So much of what they stand on is seen below their feet, by parts of what is seen. */
const BELOW = 0.2;

export function alongStairs(angle: Angle, script: Script, start: readonly Body[], total: number, ratio: number): Angle {
  const { path, unit, base, half } = angle;
  if (script.ground !== 'stairs' || script.stride) return angle;
  const aims = path.map((look, i): Look => {
    const part = i / (path.length - 1);
    const { bodies, roles } = worldAt(script, start, part * total, total, half);
    const now = script.beats.filter(beat => beat.from <= part + 0.02 && part < beat.till);
    const busy = new Set((now.length ? now : script.beats.slice(-1)).flatMap(({ by }) => by));
    const there = bodies.flatMap((body, id) => (busy.has(id) && body.seen > 0 && body.held === undefined ? id : []));
    if (!there.length) return look;
    const boxes = there.map(id => {
      const [{ x, y }, { high, wide }] = [bodies[id]!, roles[id]!];
      return { left: x - wide / 2, right: x + wide / 2, top: y + high, low: y };
    });
    const left = Math.min(...boxes.map(one => one.left));
    const right = Math.max(...boxes.map(one => one.right));
    const top = Math.max(...boxes.map(one => one.top));
    const low = Math.min(...boxes.map(one => one.low));
    const size = there.some(id => isPerson(roles[id]!)) ? TALL : SMALL;
    const zoom = Math.min(NEAREST, size / (top - low) / unit, (0.7 * ratio) / (right - left) / unit);
    return zoom > look.zoom
      ? { x: (left + right) / 2, y: 0, zoom, row: base - low * unit + (BELOW - 0.5) / zoom }
      : look;
  });
  // The hall ends at its walls.
  return gliding(angle, aims, true);
}
