import type { Face } from '../../heads/face';
import { isLoose } from '../../heads/people';
import { lookOf } from '../../heads/visage/lookOf';
import { keepsakes } from '../keepsakes';
import { faceOf, personOf, posterOf, type SitterName } from '.';
import { mementosOf } from './mementos';
import { playerHas } from './players';

/** What is to be seen of somebody's own in their portrait, by the names of the drawings. */
export interface Had {
  things: readonly string[];
  /** On their head, beside what they wear. */
  atop?: string;
  isHatted: boolean;
  isPatched: boolean;
  hasGlasses: boolean;
  isBearded: boolean;
  /** What they are, if they are no human being. */
  kin?: string;
  /** It is no portrait: one sees them from farther away, and nobody and nothing new can be drawn with them. */
  isFar?: boolean;
}

export function hadBy(name: SitterName): Had {
  const person = personOf(name);
  const face = faceOf(name);
  const { topped, grasps: [own] = [] } = name === person ? (keepsakes[person] ?? {}) : {};
  return {
    ...hadWith(face),
    things: [...(posterOf(name).thing && own?.called ? [own.called] : []), ...mementosOf(name)],
    atop: topped,
  };
}

/** What one sees of a face by itself. */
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

/** The same of somebody whom one may play. */
export const hadByPlayer = (story: string): Had => ({
  things: [playerHas(story) ?? []].flat(),
  isHatted: false,
  isPatched: false,
  hasGlasses: false,
  isBearded: false,
});
