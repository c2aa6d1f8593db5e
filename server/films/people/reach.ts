import { LOWER, UPPER } from './figure';
import type { Bend, Spot } from './limbs';

/** How an arm is bent that reaches for a place, which is told from their hip; so far it gets there. */
export function armTo({ x, y }: Spot, { x: sx, y: sy }: Spot, lean: number): Bend {
  const a = (lean * Math.PI) / 180;
  const shoulder = { x: sx * Math.cos(a) - sy * Math.sin(a), y: sx * Math.sin(a) + sy * Math.cos(a) };
  const far = Math.hypot(x - shoulder.x, y - shoulder.y) || 1;
  // Up to a face an arm comes from below, with its elbow before the chest.
  if (y < shoulder.y + 12 && Math.abs(x - shoulder.x) < 46 && y > shoulder.y - 62) {
    const elbow = {
      x: shoulder.x + Math.sign(sx) * 7 + (x - shoulder.x) * 0.14,
      y: shoulder.y + Math.max(26, 50 + (y - shoulder.y) * 0.4),
    };
    const [up, low] = [Math.hypot(elbow.x - shoulder.x, elbow.y - shoulder.y), Math.hypot(x - elbow.x, y - elbow.y)];
    if (low < LOWER * 1.12)
      return [
        degrees(elbow.x - shoulder.x, elbow.y - shoulder.y),
        degrees(x - elbow.x, y - elbow.y),
        up / UPPER,
        low / LOWER,
      ];
  }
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
  const weight = ({ x: ex, y: ey }: Spot) => (y < shoulder.y - 60 ? ex * Math.sign(sx) + 0.4 * ey : ey);
  const elbow = weight(one) > weight(other) ? one : other;
  return [degrees(elbow.x - shoulder.x, elbow.y - shoulder.y), degrees(hand.x - elbow.x, hand.y - elbow.y), long, long];
}

const degrees = (x: number, y: number) => (Math.atan2(x, y) * 180) / Math.PI;
