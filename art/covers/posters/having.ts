/*
 * Gathers what a poster's sitter already has, objects as well as traits read from the face, into
 * one record. A named sitter starts from the traits of their face and gains things on top, while a
 * player gets things alone.
 */
import type { Face } from '../../heads/face';
import { isLoose } from '../../heads/people';
import { lookOf } from '../../heads/visage/lookOf';
import { keepsakes } from '../keepsakes';
import { faceOf, personOf, posterOf, type SitterName } from '.';
import { mementosOf } from './mementos';
import { playerHas } from './players';

export interface Had {
  things: readonly string[];
  atop?: string;
  isHatted: boolean;
  isPatched: boolean;
  hasGlasses: boolean;
  isBearded: boolean;
  kin?: string;
  /** A distant view instead of a portrait: nothing can be added to it. */
  isFar?: boolean;
}

export function hadBy(name: SitterName): Had {
  const person = personOf(name);
  const face = faceOf(name);
  // Keepsakes count just when the name is the person's own, and of the grasped ones the first is
  // taken.
  const { topped, grasps: [own] = [] } = name === person ? (keepsakes[person] ?? {}) : {};
  return {
    ...hadWith(face),
    things: [...(posterOf(name).thing && own?.called ? [own.called] : []), ...mementosOf(name)],
    atop: topped,
  };
}

export function hadWith(face: Face): Had {
  const { glasses, beard } = lookOf(face);
  return {
    things: [],
    isHatted: Boolean(face.wear?.some(isLoose)),
    isPatched: Boolean(face.wear?.includes('eyepatch')),
    hasGlasses: Boolean(glasses),
    isBearded: Boolean(beard),
    kin: face.dragon ? 'dragon' : face.beast,
  };
}

/**
 * Flattening turns no result, a single thing or a list into one list.
 */
export const hadByPlayer = (story: string): Had => ({
  things: [playerHas(story) ?? []].flat(),
  isHatted: false,
  isPatched: false,
  hasGlasses: false,
  isBearded: false,
});
