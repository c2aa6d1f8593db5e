import { place, svg } from '../../../assets/src/lib/svg';
import { knowing } from '../../kit/knowing';
import { setFor } from '../sets/index';
import { WIDE } from '../sets/kit';
import type { FilmSet, Where } from '../sets/set';
import type { View } from './stage';

/** The place behind whoever acts, as the camera sees it: what is far away moves less than they do. */

const sets = knowing(60, (where: string): FilmSet => setFor(JSON.parse(where) as Where));
/** It is drawn once for all frames. */
export const setOf = (where: Where) => sets(JSON.stringify(where));

interface Sight extends View {
  /** How far they have got on their way. */
  passed: number;
  /** Half of what is seen of the stage there, across. */
  side: number;
}

/** It begins again where it ends, so that nobody gets out of it. */
function round(drawing: string, passed: number, side: number) {
  const period = 2 * WIDE;
  const at = ((passed % period) + period) % period;
  return [-1, 0, 1, 2]
    .map(nth => nth * period - at)
    .filter(x => x + WIDE > -side && x - WIDE < side)
    .map(x => place(drawing, { x }))
    .join('');
}

/** In the units of the stage: whoever draws that lays it behind everybody. */
export const landIn = ({ layers, alive }: FilmSet, { x, passed, side }: Sight, seconds: number) =>
  layers
    .map(({ drawing, far }) => place(round(drawing, x * (1 - far * 0.4) + passed * (1 - far), side + 20), { x }))
    .join('') + (alive ? place(round(alive(seconds), x + passed, side + 20), { x }) : '');

/** What is before everybody passes faster than they do. */
export const nearIn = ({ near = '' }: FilmSet, { x, passed, side }: Sight) =>
  near && place(round(near, x * 1.3 + passed * 1.4, side + 20), { x });

/** The whole place as a picture of its own, for whoever wants it out of focus. */
export const pictureOf = ({ layers }: FilmSet, wide: number, high: number, ground: number, size: number) =>
  svg(
    2 * wide,
    2 * high,
    place(place(layers.map(({ drawing }) => drawing).join(''), { y: ground, scale: size }), { x: wide, y: high }),
  );
