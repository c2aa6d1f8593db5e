import type { Point } from './body';
import type { Frame } from './stature';

/** Where somebody has what is not in their hands. */
export type WornAt =
  | 'armpit'
  | 'farArmpit'
  | 'belt'
  | 'farBelt'
  | 'breast'
  | 'shoulder'
  | 'farShoulder'
  | 'neck'
  | 'chest'
  | 'back'
  | 'belly';

export interface Worn {
  at: WornAt;
  /** Around 0, 0, in thousandths of a grown person. */
  drawing: string;
  by?: Point;
  turn?: number;
  /** Behind the body, or over the near arm. */
  layer?: 'behind' | 'over';
}

/** What of it lies on one layer, each thing where this body has it. */
export function wornOn(layer: Worn['layer'], worn: readonly Worn[], { neck, hip, l, r, k, body }: Frame): string {
  const down = (part: number, x: number): Point => [
    neck[0] + (hip[0] - neck[0]) * part + x,
    neck[1] + (hip[1] - neck[1]) * part,
  ];
  const places: Record<WornAt, () => Point> = {
    armpit: () => down(0.46, body.ribs * 0.86),
    farArmpit: () => down(0.46, -body.ribs * 0.86),
    belt: () => down(0.93, (body.waist * 0.4 + body.hips * 0.5) * 0.94),
    farBelt: () => down(0.93, -(body.waist * 0.4 + body.hips * 0.5) * 0.94),
    breast: () => down(0.36, body.ribs * 0.5),
    shoulder: () => [r[0] - 32 * k, r[1] + 2 * k],
    farShoulder: () => [l[0] + 34 * k, l[1] + 2 * k],
    neck: () => down(0, 4 * k),
    chest: () => down(0.34, 4 * k),
    back: () => down(0.4, 0),
    belly: () => down(0.72, 6 * k + body.belly * 0.4),
  };
  return worn
    .filter(one => one.layer === layer)
    .map(({ at, drawing, by: [dx, dy] = [0, 0], turn = 0 }) => {
      const [x, y] = places[at]();
      return `<g transform="translate(${(x + dx * k).toFixed(1)} ${(y + dy * k).toFixed(1)}) rotate(${turn}) scale(${k})">${drawing}</g>`;
    })
    .join('');
}
