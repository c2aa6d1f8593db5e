import sharp from 'sharp';
import { literally } from '@/helpers/text/literally';
import type { Sitter } from '../../models/artist/studio';
import { places } from '../../world/places';
import type { DrawnPlan } from './drawn';

/** Where the people of a story are, if a wish names them and no other place. */

type Where = DrawnPlan['shots'][number]['take']['where'];

interface Home {
  picture: string;
  /** Whether somebody who is told to be there is at home. */
  fits: (where: Where) => boolean;
}

const isShown = ([told]: readonly [string, ...unknown[]], { place = '' }: Where) => {
  const noun = place.toLowerCase().split(' ').at(-1)!;
  return noun !== '' && new RegExp(`\\b${literally(noun)}`, 'i').test(told);
};

export function homeFor(sitters: readonly Sitter[], { shots }: DrawnPlan): Home | undefined {
  const [story = ''] = sitters[0]?.cast?.split('/') ?? [];
  // Nobody is there twice: the dragon lies in one of these.
  const own = Object.entries(places[story] ?? {}).filter(
    ([, [told]]) => !sitters[0]?.face.dragon || !/dragon/i.test(told),
  );
  const isFree = ({ isNamed, hour, weather }: Where) => !isNamed && !hour && !weather;
  const [first] = shots;
  const found =
    first && own.find(one => (isFree(first.take.where) ? one === own[0] : isShown(one[1], first.take.where)));
  if (!found) return undefined;
  const [end, shows] = found;
  return {
    picture: `media://scenes/${story}${end && `-${end}`}.webp`,
    fits: where => isFree(where) || isShown(shows, where),
  };
}

/** As much of a tall picture as a film shows, from where people stand in it. */
export const openAt = (file: string, { width, height }: { width: number; height: number }) =>
  sharp(file).resize({ width, height, fit: 'cover', position: 'centre' }).toBuffer();
