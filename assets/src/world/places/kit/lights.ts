import { named } from '../../../lib/named';
import { rect, standing } from './sheet';

/** Lights that somebody blows out, or switches off. */

export const OUT = 'blow out extinguish snuff dim dies die goes';

export const candle = (x: number, foot: number, high: number, out = 0) =>
  named(
    'candle flame light fire lamp wax hero',
    standing('candle', x, foot, high, { as: out > 0.4 ? { less: ['flame'] } : undefined }),
    { does: { out: OUT } },
  );

/** What is left where no lamp is lit any more. */
export const night = (out: number, colour = '#05060F') =>
  out > 0 ? rect(0, 0, 1000, 1778, colour, 0, { opacity: 0.74 * out }) : '';
