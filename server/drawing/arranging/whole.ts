import type { CompositionType } from '@/types/media';
import { isShort } from '../../../assets/src/world/body';
import { whereOf } from '../habits';
import type { Sketch, Somebody } from '../reading';
import { heightOf, isHandy } from './unit';

/** Whoever is known by more than a face. */
/** One would miss these if only the head were seen. */
const ON_BODY = /^(?:wings|tutu|kilt|flounces|sailor|lamellar|warbonnet|emblem|tabard)$/;
const isOfKind = ({ beast, isGhost, isBones, fin, wisp, isCentaur, hewn, build, wear }: Somebody) =>
  Boolean(beast || isGhost || isBones || fin || wisp || isCentaur || hewn || wear?.some(one => ON_BODY.test(one))) ||
  build === 'hulk' ||
  (build !== 'child' && isShort(build));

/** People are seen whole where they do something, or where something that stands beside them is. */
export const isWhole = (
  { people, things, place, pose, seat, station, isActing, isNear, isDressed, act }: Sketch,
  composition: CompositionType,
) =>
  people.length > 0 &&
  composition !== 'appearance' &&
  (!isNear || (Boolean(people[0]!.isLively) && (act || things.some(isHandy)))) &&
  Boolean(
    pose ||
      act ||
      place === 'shopfront' ||
      seat ||
      station ||
      people.some(isOfKind) ||
      (composition === 'illustration' && (isActing || isDressed || place || people.length > 1)) ||
      // Only a face has no hands, and no room for what is in them.
      things.some(one => whereOf(one.name) !== 'heaven'),
  );
