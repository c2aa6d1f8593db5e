/*
 * Holds the measurements a bird is drawn from, with beak outlines and tail fans that it picks by
 * key.
 */
import type { AnimalHeadShape } from './heads';

export interface BirdFeatures {
  coat: string;
  belly?: string;
  wing?: string;
  quills?: string;
  long: number;
  deep: number;
  leg: number;
  legColour?: string;
  neck: [x: number, y: number, r: number];
  head: number;
  headColour?: string;
  ring?: string;
  breast?: string;
  /**
   * Lets a bird asked for in another colour drop its separate head, ring, breast, belly and wing
   * colours.
   */
  isPlain?: boolean;
  beak: keyof typeof birdBeaks;
  beakColour?: string;
  tail: keyof typeof birdTails;
  tailColour?: string;
  iris?: string;
  /**
   * Degrees by which the breast is raised above the rump at rest; 12 when absent.
   */
  tilt?: number;
  more?: (at: AnimalHeadShape) => string;
}

export const birdBeaks = {
  short: 'M26 -14Q50 -10 66 4Q46 14 26 16Z',
  hook: 'M22 -22C56 -26 80 -6 70 26C62 14 50 10 26 16Z',
  duck: 'M26 -8C48 -4 66 6 86 3C92 16 66 26 26 20Z',
  long: 'M28 -9L136 6L28 14Z',
  raven: 'M20 -23C62 -26 94 -4 102 20C82 13 52 18 24 20Z',
  big: 'M18 -28C68 -40 116 -16 120 26C86 14 58 20 24 20Z',
  bent: 'M26 -16C62 -18 78 8 62 42C52 24 44 18 26 16Z',
};

/**
 * One feather per turn, in degrees from straight back, where positive turns point upwards.
 */
export const birdTails = {
  short: { long: 84, turns: [-12, 0, 12], wide: 13 },
  long: { long: 190, turns: [-6, 4, 14], wide: 12 },
  cock: { long: 112, turns: [28, 46, 64, 82], wide: 14 },
  fork: { long: 110, turns: [-16, 16], wide: 10 },
  plume: { long: 236, turns: [-34, -20, -6, 8, 21], wide: 11 },
};
