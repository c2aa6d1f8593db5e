import type { Actor } from '../drawing/stage';
import { eased, neckOf, within } from './grips';
import { type Layer, mixIn, shade } from './lens';
import type { Move } from './moment';

/** Cut-out pictures, and how they are laid into a film. */

export interface Staged extends Actor {
  /** How far below its top, by parts of its height, something can stand on it: what lies on a desk is no part of it. */
  surface?: number;
}

export interface Ready extends Omit<Staged, 'moments'> {
  pictures: Buffer[];
  sides: Partial<Record<string, Buffer[]>>;
  pixels: { width: number; height: number };
  /** It looks to the left. */
  isTurned?: boolean;
}

/** Where a point of an animal's picture comes from when its head is lowered: all before and above its shoulders turns. */
function headBent({ name, pixels }: Ready, nod: number) {
  const head = neckOf(name);
  // Whoever looks at us has no neck to be seen.
  if (!head?.isSide) return undefined;
  const [px, py] = [head.neck.x * pixels.width, head.neck.y * pixels.height];
  const [hx, hy] = [head.x * pixels.width - px, head.y * pixels.height - py];
  const long = Math.hypot(hx, hy);
  const turned = (x: number, y: number, angle: number) =>
    [x * Math.cos(angle) - y * Math.sin(angle), x * Math.sin(angle) + y * Math.cos(angle)] as const;
  const whole = (nod * Math.PI) / 180;
  // Halfway between where the head was and where it is.
  const [ax, ay] = turned(hx / long, hy / long, whole / 2);
  return (u: number, v: number): [number, number] => {
    const [x, y] = [u - px, v - py];
    const part = eased(within((x * ax + y * ay) / long, 0, 0.55));
    if (!part) return [u, v];
    const [bx, by] = turned(x, y, -whole * part);
    return [px + bx, py + by];
  };
}

/** Draws a cut-out picture, moved around the middle of its feet. */
export function lay(layer: Layer, picture: Buffer, actor: Ready, move: Move, width: number, height: number) {
  const { pixels, left, top, foot, isFree, isAfloat, isLoose } = actor;
  const { x, y, turn, wide, high, seen, under } = move;
  if (seen <= 0) return;
  const { data } = layer;
  const [middle, sole] = [left * width + pixels.width / 2, top * height + pixels.height];
  const [px, py] = [layer.left + middle + x * height, layer.top + sole + y * height];
  if (!isFree && !isAfloat && !isLoose && under === undefined) {
    const apart = Math.min(1, Math.max(0, 1 + y * 2));
    shade(layer, px, layer.top + foot * height, pixels.width * 0.42 * apart, 0.5 * seen * apart);
  }
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const reach = Math.hypot(pixels.width / 2, pixels.height) * Math.max(Math.abs(wide), high) + 2;
  const [fromX, toX] = [Math.max(0, Math.floor(px - reach)), Math.min(layer.width - 1, Math.ceil(px + reach))];
  const [fromY, toY] = [Math.max(0, Math.floor(py - reach)), Math.min(layer.height - 1, Math.ceil(py + reach))];
  const lowest = under === undefined ? toY : Math.min(toY, Math.round(layer.top + under * height));
  const w = pixels.width;
  const bent = move.nod ? headBent(actor, move.nod) : undefined;
  for (let row = fromY; row <= lowest; row++) {
    for (let column = fromX; column <= toX; column++) {
      const [dx, dy] = [column - px, row - py];
      let u = (dx * cos + dy * sin) / wide + w / 2;
      let v = (dy * cos - dx * sin) / high + pixels.height;
      if (bent && actor.isTurned) {
        [u, v] = bent(w - u, v);
        u = w - u;
      } else if (bent) [u, v] = bent(u, v);
      const [ux, vy] = [Math.floor(u), Math.floor(v)];
      if (ux < 0 || vy < 0 || ux >= w - 1 || vy >= pixels.height - 1) continue;
      const [fx, fy] = [u - ux, v - vy];
      mixIn(data, (row * layer.width + column) * 3, picture, w, (vy * w + ux) * 4, fx, fy, seen);
    }
  }
}
