import type { AirName } from '../../../art/covers/posters/around';
import type { Moved } from '../../../art/heads/moving';
import type { Air } from '../moves';

/** What is in the air of a film as a portrait draws it. */
const OWN_AIRS: Partial<Record<Air, readonly AirName[]>> = {
  petals: ['petals', 'confetti'],
  bubbles: ['bubbles'],
  fireflies: ['sparks'],
  embers: ['flames', 'blaze', 'sparks'],
  mist: ['steam', 'smoke', 'breath'],
};
/** Whether the portrait has that already, where it belongs: petals that fall off a flower fall nowhere else. */
export const hasOwnAir = (moments: readonly Moved[], air: Air) =>
  moments.some(({ around }) => around?.some(one => one.air && OWN_AIRS[air]?.includes(one.air)));
