import type { CompositionType } from '@/types/media';
import { isShortBuild } from '../../../art/bodies/body';
import { usualPositionOfThing } from '../../../art/things/thingProperties';
import type { Sketch, SketchPerson } from '../reading/sketch';
import { fitsInHand } from './unit';

const ON_BODY = /^(?:wings|tutu|kilt|flounces|sailor|lamellar|warbonnet|emblem|tabard|shawl)$/;
const isOfKind = ({
  beast,
  isGhost,
  isBones,
  fin,
  wisp,
  isCentaur,
  hewn,
  build,
  wear,
  footwear,
  gloves,
}: SketchPerson) =>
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
  (build !== 'child' && isShortBuild(build));

export const isFullBodyPicture = (
  { people, things, place, pose, seat, station, isActing, isNear, isDressed, act, together }: Sketch,
  composition: CompositionType,
) =>
  people.length > 0 &&
  composition !== 'appearance' &&
  (!isNear || (Boolean(people[0]!.isLively) && (act || things.some(fitsInHand)))) &&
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
      things.some(one => usualPositionOfThing(one.name) !== 'heaven'),
  );
