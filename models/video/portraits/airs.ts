import type { AirName } from '../../../art/covers/posters/around';
import type { Moved } from '../../../art/heads/moving';
import type { Air } from '../moves';

/** Weather and particles that portraits can draw themselves. */
const OWN_AIRS: Partial<Record<Air, readonly AirName[]>> = {
  petals: ['petals', 'confetti'],
  bubbles: ['bubbles'],
  fireflies: ['sparks'],
  embers: ['flames', 'blaze', 'sparks'],
  mist: ['steam', 'smoke', 'breath'],
};
/** Whether the portrait already draws this effect, for example petals that fall from its flower. */
export const hasOwnAir = (moments: readonly Moved[], air: Air) =>
  moments.some(({ around }) => around?.some(one => one.air && OWN_AIRS[air]?.includes(one.air)));
