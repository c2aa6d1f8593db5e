/*
 * Answers what the person in a portrait holds and wears, for a cast member, a face or the player
 * of a story. The cast path builds on the face path and adds keepsakes and mementos. The player
 * path has no face to read, so its flags are all false.
 */
import type { Face } from '../../heads/face';
import { isRemovableHat } from '../../heads/people';
import { findFaceLook } from '../../heads/visage/findFaceLook';
import { keepsakesByCastMember } from '../keepsakes';
import { type CastOutfitName, castMemberOfOutfit, findCastFace, findCastPortraitLayout } from '.';
import { listMementos } from './mementos';
import { findThingsHeldByPlayer } from './players';

export interface PortraitBelongings {
  things: readonly string[];
  atop?: string;
  isHatted: boolean;
  isPatched: boolean;
  hasGlasses: boolean;
  isBearded: boolean;
  kin?: string;
  /** The picture shows the person from far away, so nothing can be added to it. */
  isFar?: boolean;
}

export function findCastBelongings(name: CastOutfitName): PortraitBelongings {
  const person = castMemberOfOutfit(name);
  const face = findCastFace(name);
  const { topped, grasps: [own] = [] } = name === person ? (keepsakesByCastMember[person] ?? {}) : {};
  // The face's accessories are spread first because they carry an empty `things`, which would
  // otherwise replace the list built here. The person's own keepsake is listed only if the layout
  // has a `thing`.
  return {
    ...findFaceAccessories(face),
    things: [...(findCastPortraitLayout(name).thing && own?.called ? [own.called] : []), ...listMementos(name)],
    atop: topped,
  };
}

export function findFaceAccessories(face: Face): PortraitBelongings {
  const { glasses, beard } = findFaceLook(face);
  return {
    things: [],
    isHatted: Boolean(face.wear?.some(isRemovableHat)),
    isPatched: Boolean(face.wear?.includes('eyepatch')),
    hasGlasses: Boolean(glasses),
    isBearded: Boolean(beard),
    kin: face.dragon ? 'dragon' : face.beast,
  };
}

export const findPlayerBelongings = (story: string): PortraitBelongings => ({
  things: [findThingsHeldByPlayer(story) ?? []].flat(),
  isHatted: false,
  isPatched: false,
  hasGlasses: false,
  isBearded: false,
});
