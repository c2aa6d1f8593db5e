/*
 * Judges from a sketch and the composition type whether people should be shown whole, by first
 * ruling out unsuitable pictures and then asking for at least one reason, such as a pose, a place
 * or unusual clothing.
 */
import type { CompositionType } from '@/types/media';
import { isShort } from '../../../art/bodies/body';
import { whereOf } from '../../../art/things/habits';
import type { Sketch, Somebody } from '../reading/sketch';
import { isHandy } from './unit';

const ON_BODY = /^(?:wings|tutu|kilt|flounces|sailor|lamellar|warbonnet|emblem|tabard|shawl)$/;
const isOfKind = ({ beast, isGhost, isBones, fin, wisp, isCentaur, hewn, build, wear, footwear, gloves }: Somebody) =>
  Boolean(
    footwear ||
      gloves ||
      beast ||
      isGhost ||
      isBones ||
      fin ||
      wisp ||
      isCentaur ||
      hewn ||
      wear?.some(one => ON_BODY.test(one)),
  ) ||
  build === 'hulk' ||
  (build !== 'child' && isShort(build));

/**
 * The test for people comes first because a near view reads `people[0]`. One ordinary adult with
 * nothing but things in the 'heaven' position gives false.
 */
export const isWhole = (
  { people, things, place, pose, seat, station, isActing, isNear, isDressed, act, together }: Sketch,
  composition: CompositionType,
) =>
  people.length > 0 &&
  composition !== 'appearance' &&
  (!isNear || (Boolean(people[0]!.isLively) && (act || things.some(isHandy)))) &&
  Boolean(
    pose ||
      act ||
      together ||
      place ||
      seat ||
      station ||
      isActing ||
      isDressed ||
      people.length > 1 ||
      people.some(isOfKind) ||
      things.some(one => whereOf(one.name) !== 'heaven'),
  );
