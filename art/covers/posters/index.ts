import { sittings } from '../../bodies/sittings';
import { outfits } from '../../clothes/outfits';
import type { Face } from '../../heads/face';
import { type FaceName, faces } from '../../heads/faces';
import { drawnBy } from './heads/hands';
import { likenesses } from './heads/likenesses';
import { people } from './people';
import type { Poster } from './poster';
import { wardrobe } from './wardrobe';

/** Cast member, optionally in other clothes: "orrin-deep/ilse#lamp-night". */
export type SitterName = FaceName | `${FaceName}#${string}`;

export const personOf = (name: SitterName) => name.split('#')[0] as FaceName;

export function faceOf(name: SitterName): Face {
  const [person, outfit = ''] = name.split('#') as [FaceName, string?];
  return { ...faces[person], ...outfits[person]?.[outfit] };
}

export function posterOf(name: SitterName): Poster {
  const [person, outfit] = name.split('#') as [FaceName, string?];
  const usual = people[person];
  const isLeft = usual.isLeft ?? sittings[person][4] === 'left';
  const mood = usual.mood ?? sittings[person][1];
  const poster = outfit ? { at: usual.at, mood, isLeft: !isLeft, ...wardrobe[name] } : { ...usual, isLeft };
  return { ...poster, look: { drawn: drawnBy(person), ...likenesses[person], ...poster.look } };
}
