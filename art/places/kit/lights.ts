/*
 * Draws a candle that can be put out, a dark layer over the picture and rising vapour. Callers
 * pass how far things have got, and 0 leaves out the dark layer or the vapour.
 */
import { markMovablePart } from '../../lib/movableParts';
import { circle } from '../../lib/path';
import { drawRepeatedly, drawStandingThing, fill, rect } from './placeDrawing';

export const EXTINGUISH_VERBS = 'blow out off extinguish snuff dim dies die';

export const drawCandle = (x: number, foot: number, high: number, out = 0) =>
  markMovablePart(
    'candle flame light fire lamp wax hero',
    drawStandingThing('candle', x, foot, high, { as: out > 0.4 ? { less: ['flame'] } : undefined }),
    { does: { out: EXTINGUISH_VERBS } },
  );

export const darkenPicture = (out: number, colour = '#05060F') =>
  out > 0 ? rect(0, 0, 1000, 1778, colour, 0, { opacity: 0.74 * out }) : '';

export const drawVapour = (x: number, y: number, much: number, seconds = 0, colour = '#FFFFFF') =>
  much > 0
    ? drawRepeatedly(9, i => {
        // Each puff rises and starts again, a ninth of the way apart. It fades in over the first
        // fifth and out towards the top, so the jump back is not seen.
        const far = (i / 9 + seconds * 0.4) % 1;
        return fill(circle(x + Math.sin(far * 6 + i) * 26 * far, y - far * 260, 10 + far * 40), colour, {
          opacity: 0.7 * much * (1 - far) * Math.min(1, far * 5),
          blur: 3,
        });
      })
    : '';
