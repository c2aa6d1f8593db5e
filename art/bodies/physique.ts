/*
 * Works out body measurements from the traits of a face and a build. Factors for sex, age, girth
 * and plumpness scale base sizes, and custom measurements replace the results where they apply.
 */
import type { BodyMeasurements, Face } from '../heads/face';
import { bodyProportionsByBuild } from './body';
import type { BodyBuild } from './pose';

/**
 * Waist and hips are factors, belly is an absolute amount; other builds fall back to 1, 1 and 0.
 */
const BELLIES: Partial<Record<BodyBuild, readonly [waist: number, hips: number, belly: number]>> = {
  stout: [1.56, 1.3, 34],
  dwarf: [1.22, 1.1, 8],
  hulk: [1.24, 1.06, 20],
};

export const findCustomBodyMeasurements = ({ figure, isPlump }: Face, build: BodyBuild) =>
  figure && figure.build === build && !isPlump ? figure.body : undefined;

/**
 * An explicit false in `isShe` wins over lashes, because `??` passes on only null and undefined.
 */
export const isWoman = ({ isShe, lashes, build }: Face) => Boolean(isShe ?? lashes) && build !== 'child';

export function computePhysique(face: Face, build: BodyBuild): BodyMeasurements {
  const { wide, stoop } = bodyProportionsByBuild[build];
  const isChild = build === 'child';
  const isShe = isWoman(face) && !isChild;
  const [round, broad, belly] = BELLIES[build] ?? [1, 1, 0];
  const plump = face.isPlump && build !== 'stout' ? 1.4 : 1;
  const shoulders = (isShe ? 78 : 97) * (isChild ? 0.66 : 0.45 + wide * (build === 'stout' ? 0.42 : 0.55));
  // A plump woman with `wide` 1 and no belly entry gets 47 * 1.4 = 65.8.
  const waist = (isShe ? 47 : 62) * wide * (isChild ? 0.92 : round) * plump;
  const girth = (isChild ? 0.78 : 0.55 + wide * 0.45) * (isShe ? 0.88 : 1);
  // The custom measurements must be spread last to override computed ones; undefined spreads to
  // nothing.
  return {
    shoulders,
    fall: isChild ? 22 : isShe ? 42 : 38,
    ribs: Math.max(shoulders * (isShe ? 0.78 : 0.82), waist * 0.84),
    bust: isChild ? 0 : isShe ? 11 * wide : 3,
    belly,
    back: 3 + stoop * 0.2,
    rump: isShe ? 5 : 2,
    waist,
    hips: (isShe ? 61 : 60) * wide * broad * plump ** 0.6,
    arm: girth,
    leg: girth,
    hand: (isChild ? 0.72 : 0.9 + wide * 0.1) * (isShe ? 0.86 : 1),
    nape: 0,
    legs: 0,
    ...findCustomBodyMeasurements(face, build),
  };
}
