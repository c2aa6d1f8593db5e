import type { CompositionType } from '@/types/media';
import { type Act, acts } from '../acts/acts';
import { whereOf } from '../habits';
import type { Sketch } from '../reading';
import { heightOf, isHandy } from './unit';

/** People are seen whole where they do something, or where something that stands beside them is. */
export const isWhole = (
  { people, things, place, pose, seat, station, isActing, isNear, isDressed, act }: Sketch,
  composition: CompositionType,
) =>
  people.length > 0 &&
  composition !== 'appearance' &&
  (!isNear ||
    (composition === 'illustration' &&
      Boolean(people[0]!.isLively) &&
      (things.some(isHandy) || (act !== undefined && Boolean((acts[act.name] as Act).isUpright))))) &&
  Boolean(
    pose ||
      act ||
      place === 'shopfront' ||
      seat ||
      station ||
      people.some(({ beast, isGhost, isBones, fin, isCentaur }) => beast || isGhost || isBones || fin || isCentaur) ||
      (composition === 'illustration' && (isActing || isDressed || place || people.length > 1 || things.length > 0)) ||
      things.some(one => heightOf(one) >= 0.3 && whereOf(one.name) !== 'heaven'),
  );
