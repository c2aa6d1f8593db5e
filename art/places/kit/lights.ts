import { named } from '../../lib/named';
import { circle } from '../../lib/path';
import { fill, rect, standing, times } from './sheet';

export const OUT = 'blow out off extinguish snuff dim dies die';

export const candle = (x: number, foot: number, high: number, out = 0) =>
  named(
    'candle flame light fire lamp wax hero',
    standing('candle', x, foot, high, { as: out > 0.4 ? { less: ['flame'] } : undefined }),
    { does: { out: OUT } },
  );

export const night = (out: number, colour = '#05060F') =>
  out > 0 ? rect(0, 0, 1000, 1778, colour, 0, { opacity: 0.74 * out }) : '';

export const vapour = (x: number, y: number, much: number, seconds = 0, colour = '#FFFFFF') =>
  much > 0
    ? times(9, i => {
        const far = (i / 9 + seconds * 0.4) % 1;
        return fill(circle(x + Math.sin(far * 6 + i) * 26 * far, y - far * 260, 10 + far * 40), colour, {
          opacity: 0.7 * much * (1 - far) * Math.min(1, far * 5),
          blur: 3,
        });
      })
    : '';
