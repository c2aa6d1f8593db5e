import { circle } from '../../lib/path';
import { computeSwayPosition, type LoopProgress } from './motion';

/** Each flake falls a whole number of times per loop, so the video repeats without a jump. */
export const drawSnowfall = (time: LoopProgress, count: number, low = 900) =>
  Array.from({ length: count }, (_, i) => {
    const y = ((i * 569.8) % low) + time * (low + 20) * (1 + (i % 2));
    return circle(
      ((i * 754.9) % 1600) + computeSwayPosition(time, 1, i / 7) * 12,
      (y % (low + 20)) - 10,
      4 + (i % 4) * 2,
    );
  }).join('');
