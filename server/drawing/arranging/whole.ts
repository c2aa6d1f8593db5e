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
  { people, things, place, pose, seat, station, isActing, isNear, isDressed, act, together }: Sketch,
  composition: CompositionType,
) =>
  people.length > 0 &&
  composition !== 'appearance' &&
  (!isNear || (composition === 'illustration' && Boolean(people[0]!.isLively) && (act || things.some(isHandy)))) &&
  Boolean(
    pose ||
      act ||
      together ||
      // Several faces beside each other say nothing of who they are to each other, or where.
      people.length > 1 ||
      place === 'shopfront' ||
      seat ||
      station ||
      people.some(isOfKind) ||
      (composition === 'illustration' && (isActing || isDressed || place || things.length > 0)) ||
      things.some(one => heightOf(one) >= 0.3 && whereOf(one.name) !== 'heaven'),
  );
