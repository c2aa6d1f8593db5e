/*
 * Tells whether the additions in a portrait's own movements already show an airborne effect, by
 * comparing their particles with a table of equivalents.
 */
import type { ParticleEffectName } from '../../../art/covers/posters/portraitAdditions';
import type { PersonMovement } from '../../../art/heads/personMovementTypes';
import type { AirborneEffect } from '../videoEffects';

const PORTRAIT_WEATHER_EFFECTS: Partial<Record<AirborneEffect, readonly ParticleEffectName[]>> = {
  petals: ['petals', 'confetti'],
  bubbles: ['bubbles'],
  fireflies: ['sparks'],
  embers: ['flames', 'blaze', 'sparks'],
  mist: ['steam', 'smoke', 'breath'],
};
/**
 * An effect without a row in the table gives false.
 */
export const hasDrawnAirEffect = (moments: readonly PersonMovement[], air: AirborneEffect) =>
  moments.some(({ around }) => around?.some(one => one.air && PORTRAIT_WEATHER_EFFECTS[air]?.includes(one.air)));
