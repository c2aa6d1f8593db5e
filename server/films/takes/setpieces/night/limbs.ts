import { mix, type Point, place } from '../../kit';
import type { Player, Put } from '../../stage';

/** Whoever has been dead for a while loses an arm now and then. */

export const LOSES =
  /\b(?:arm|hand)s? (?:just |suddenly |slowly )?(?:falls?|drops?|comes?|came|fell) (?:off|down)|\bloses? (?:his|her|its|their|an?|one) (?:arm|hand)\b/i;

/** Drawn with the arm before them: it falls to the ground as far as `part`, and lies there. */
export function losing(one: Player, put: Put, part: number): string {
  const seen = one.act(put);
  const [behind = '', body = '', before = ''] = seen.layers?.() ?? ['', seen.drawing];
  if (part <= 0 || !before) return seen.drawing;
  const { x = 0, y = 0, scale = 1, flip } = put;
  const shoulder: Point = [x + (flip ? -1 : 1) * 16 * scale, y - one.tall * 0.76 * scale];
  const fall = Math.min(1, part * 1.3);
  const bounce = part > 0.76 ? 26 * Math.abs(Math.sin(((part - 0.76) / 0.24) * Math.PI)) : 0;
  const turn = (flip ? 1 : -1) * mix(0, 84, fall);
  const to: Point = [shoulder[0] + (flip ? -1 : 1) * 66 * fall * scale, mix(shoulder[1], y + 14, fall * fall) - bounce];
  return behind + body + place(place(before, { x: -shoulder[0], y: -shoulder[1] }), { x: to[0], y: to[1], turn });
}
