/*
 * Looks up how a cast member is shown on a poster, from a name that may carry an outfit after a
 * "#". Both the face and the layout begin with the person's usual settings and are then overridden
 * by those of the outfit.
 */
import { portraitSettings } from '../../bodies/portraitSettings';
import { castOutfits } from '../../clothes/outfits';
import type { Face } from '../../heads/face';
import { type FaceName, faces } from '../../heads/faces';
import { castPortraits } from './castPortraits';
import { findCastDrawingStyle } from './heads/castDrawingStyles';
import { castPortraitLooks } from './heads/castPortraitLooks';
import type { PortraitLayout } from './portraitLayout';
import { portraitLayoutByOutfit } from './wardrobe';

/** Cast member, optionally in other clothes: "orrin-deep/ilse#lamp-night". */
export type CastOutfitName = FaceName | `${FaceName}#${string}`;

export const castMemberOfOutfit = (name: CastOutfitName) => name.split('#')[0] as FaceName;

export function findCastFace(name: CastOutfitName): Face {
  const [person, outfit = ''] = name.split('#') as [FaceName, string?];
  // Outfit fields are spread last and replace the usual ones. An outfit that isn't found spreads
  // undefined, which adds nothing.
  return { ...faces[person], ...castOutfits[person]?.[outfit] };
}

export function findCastPortraitLayout(name: CastOutfitName): PortraitLayout {
  const [person, outfit] = name.split('#') as [FaceName, string?];
  const usual = castPortraits[person];
  const isLeft = usual.isLeft ?? portraitSettings[person][4] === 'left';
  const mood = usual.mood ?? portraitSettings[person][1];
  // An outfit keeps the usual position and mood but faces the other way, unless its own layout
  // says otherwise. Other usual fields, the look included, aren't carried over.
  const poster = outfit
    ? { at: usual.at, mood, isLeft: !isLeft, ...portraitLayoutByOutfit[name] }
    : { ...usual, isLeft };
  return { ...poster, look: { drawn: findCastDrawingStyle(person), ...castPortraitLooks[person], ...poster.look } };
}
