import { circle } from '../../lib/path';
import { sway, type Time } from './motion';

/** Flakes over a wide picture, down to `low`: each has fallen once or twice when the film begins again. */
export const snowfall = (time: Time, count: number, low = 900) =>
  Array.from({ length: count }, (_, i) => {
    const y = ((i * 569.8) % low) + time * (low + 20) * (1 + (i % 2));
    return circle(((i * 754.9) % 1600) + sway(time, 1, i / 7) * 12, (y % (low + 20)) - 10, 4 + (i % 4) * 2);
  }).join('');
