import { smooth } from '../easing';
import { LOWER, UPPER } from './figure';
import type { Bend, Spot } from './limbs';

/** How an arm is bent that reaches for a place, which is told from their hip; so far it gets there. */
export function armTo({ x, y }: Spot, { x: sx, y: sy }: Spot, lean: number): Bend {
  const a = (lean * Math.PI) / 180;
  const shoulder = { x: sx * Math.cos(a) - sy * Math.sin(a), y: sx * Math.sin(a) + sy * Math.cos(a) };
  const far = Math.hypot(x - shoulder.x, y - shoulder.y) || 1;
  const reach = Math.min(far, (UPPER + LOWER) * 0.995);
  // Whoever has a hand before their body has the elbow before it, too, and not far out at their side.
  const long = Math.max(0.6, Math.min(1, reach / ((UPPER + LOWER) * 0.7)));
  const [upper, lower] = [UPPER * long, LOWER * long];
  const [dx, dy] = [(x - shoulder.x) / far, (y - shoulder.y) / far];
  const hand = { x: shoulder.x + dx * reach, y: shoulder.y + dy * reach };
  // Where both parts of it meet, by the sides of that triangle.
  const along = (upper ** 2 - lower ** 2 + reach ** 2) / (2 * reach);
  const off = Math.sqrt(Math.max(0, upper ** 2 - along ** 2));
  const [one, other] = [1, -1].map(side => ({
    x: shoulder.x + dx * along - dy * off * side,
    y: shoulder.y + dy * along + dx * off * side,
  })) as [Spot, Spot];
  // An elbow hangs down, or is out at the side of a face.
  const high = smooth((shoulder.y - 30 - y) / 50);
  const weight = ({ x: ex, y: ey }: Spot) => ey * (1 - 0.6 * high) + ex * Math.sign(sx) * high;
  const free = weight(one) > weight(other) ? one : other;
  // Up to a face an arm comes from below, with its elbow before the chest.
  const near =
    smooth((50 - Math.abs(hand.x - shoulder.x)) / 20) *
    smooth((shoulder.y + 18 - hand.y) / 22) *
    smooth((hand.y - shoulder.y + 74) / 22);
  const bent = {
    x: shoulder.x + Math.sign(sx) * 7 + (hand.x - shoulder.x) * 0.14,
    y: shoulder.y + Math.max(26, 50 + (hand.y - shoulder.y) * 0.4),
  };
  const elbow = { x: free.x + (bent.x - free.x) * near, y: free.y + (bent.y - free.y) * near };
  return [
    degrees(elbow.x - shoulder.x, elbow.y - shoulder.y),
    degrees(hand.x - elbow.x, hand.y - elbow.y),
    Math.hypot(elbow.x - shoulder.x, elbow.y - shoulder.y) / UPPER,
    Math.hypot(hand.x - elbow.x, hand.y - elbow.y) / LOWER,
  ];
}

const degrees = (x: number, y: number) => (Math.atan2(x, y) * 180) / Math.PI;
