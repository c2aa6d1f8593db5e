import type { ParticleEffectName } from '../../../art/covers/posters/portraitAdditions';
import type { PersonMovement } from '../../../art/heads/personMovementTypes';
import type { AirborneEffect } from '../moves';

/** Weather and particles that portraits can draw themselves. */
const OWN_AIRS: Partial<Record<AirborneEffect, readonly ParticleEffectName[]>> = {
  petals: ['petals', 'confetti'],
  bubbles: ['bubbles'],
  fireflies: ['sparks'],
  embers: ['flames', 'blaze', 'sparks'],
  mist: ['steam', 'smoke', 'breath'],
};
/** Whether the portrait already draws this effect, for example petals that fall from its flower. */
export const hasDrawnAirEffect = (moments: readonly PersonMovement[], air: AirborneEffect) =>
  moments.some(({ around }) => around?.some(one => one.air && OWN_AIRS[air]?.includes(one.air)));
