import { lookOf, whoIs } from '../../people/casting';
import type { Cast } from '../../takes/take';

/** Who has to be there though nobody names them: no car drives by itself, and no sandwich is stolen from a boat without somebody. */

function somebody(told: string, noun: string, seed: number): Cast {
  const part = { told, noun, name: 'person', wide: 0.4, high: 1 };
  const described = whoIs(part, seed);
  return { told, noun, name: 'person', part, look: lookOf(described), high: described.high };
}

export const driver = (seed: number) =>
  somebody(seed % 2 ? 'a man in a khaki shirt' : 'a woman in a red scarf', 'driver', seed);

export const passenger = (isFishing: boolean, seed: number) =>
  isFishing
    ? somebody('a fisherman', 'fisherman', seed)
    : somebody(seed % 2 ? 'a man in a blue jacket' : 'a woman in a yellow dress', 'passenger', seed);

const RIDERS = [
  'a young man in a black leather jacket',
  'a young woman in a red jacket',
  'a man with a helmet',
] as const;
export const rider = (seed: number, nth: number) => somebody(RIDERS[nth % 3]!, 'racer', seed + nth);
