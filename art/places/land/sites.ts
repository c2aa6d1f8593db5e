/*
 * Derives from the seed on which side things stand, and from the landscape where a building goes
 * and how large it may be, so the same input gives the same layout.
 */
import type { PlacePaintingContext } from '../scenes/sceneSky';
import type { LandscapeParts } from './landscapeParts';

export const chooseCompositionSide = ({ seed }: PlacePaintingContext) => (seed % 2 ? 1 : -1);
export const mirrorForCompositionSide = (view: PlacePaintingContext, x: number) =>
  chooseCompositionSide(view) > 0 ? x : 1 - x;

export const findBuildingSite = ({ site, built, ground }: LandscapeParts, seed: number, isAlone = false) => {
  const x = (at: number) => ((seed % 97) % 2 ? at : 1 - at);
  if (ground === 'summit') return { x: 0.5, y: 0.85, wide: 0.5, high: 0.44 };
  if (site === 'cliff') return { x: x(0.69), y: 0.432, wide: 0.5, high: 0.33 };
  if (site === 'hill') return { x: x(0.62), y: 0.462, wide: 0.46, high: 0.32 };
  if (site === 'isle') return { x: x(0.56), y: 0.612, wide: 0.42, high: 0.4 };
  // This comes after the site checks, because a castle on a cliff above the sea has water as its
  // ground and still needs a place.
  if (ground === 'water' || ground === 'bridge') return undefined;
  if (isAlone) return { x: x(0.56), y: 0.79, wide: 0.72, high: 0.5 };
  return { x: x(built ? 0.7 : 0.66), y: 0.725, wide: 0.5, high: 0.34 };
};
