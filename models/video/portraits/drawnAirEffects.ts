import type { ParticleEffectName } from '../../../art/covers/posters/portraitAdditions';
import type { PersonMovement } from '../../../art/heads/personMovementTypes';
import type { AirborneEffect } from '../videoEffects';

/** For each weather effect of videos, the effects with which portraits can draw it themselves. */
const OWN_AIRS: Partial<Record<AirborneEffect, readonly ParticleEffectName[]>> = {
  petals: ['petals', 'confetti'],
  bubbles: ['bubbles'],
  fireflies: ['sparks'],
  embers: ['flames', 'blaze', 'sparks'],
  mist: ['steam', 'smoke', 'breath'],
};
/**
 * Whether the portrait already draws an effect, such as petals that fall from a flower; the video then doesn't add it.
 */
export const hasDrawnAirEffect = (moments: readonly PersonMovement[], air: AirborneEffect) =>
  moments.some(({ around }) => around?.some(one => one.air && OWN_AIRS[air]?.includes(one.air)));
