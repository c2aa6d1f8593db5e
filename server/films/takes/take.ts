import type { Thing } from '../../../art/things/drawn';
import type { Role } from '../people/actor';
import type { MienName } from '../people/miens';
import type { Beat, Ground, Role as Part } from '../script';
import type { Where } from '../sets/set';
import type { Voyage } from './voyages/voyage';

/**
 * Films are told in takes: one for each place, and for what is seen only from very near by. Whoever reads a wish makes them, and
 * whoever films draws them: here is what one hands to the other.
 */

/** Somebody or something, as they are drawn in every take of a film. */
export interface Cast {
  /** In the words of the wish: "a fat orange cat", and the word that names them. */
  told: string;
  noun: string;
  /** "person", or what the drawing is called. */
  name: string;
  /** Of people; everything else is a thing. */
  look?: Role;
  thing?: Thing;
  /** What they ride, or sit in. */
  mount?: Thing;
  /** What they go as: "in a banana costume". */
  costume?: Thing;
  /** What an animal has on its head. */
  hat?: Thing;
  /** In grown people. */
  high: number;
  /** From where the light comes in which they stand. */
  lit?: 'left' | 'right';
  /** What is told of where they are, who holds them and the like. */
  part: Part;
}

export interface Take {
  /** From where light falls on whoever is there. */
  lit?: 'left' | 'right';
  /** Where and when it is, as it is drawn: "castle, night, rain". */
  setting: string;
  /** All that a wish tells of it; without that it is made of the setting. */
  where?: Where;
  place: string;
  ground: Ground;
  /** A bridge of planks and ropes. */
  isHanging?: boolean;
  isIndoors: boolean;
  isNight: boolean;
  cast: readonly Cast[];
  /** What is said to be in their faces, whatever they do: "nervous", "terrified". */
  mood?: MienName;
  /** What is done in it. Without that one looks at the place, and at whoever is there. */
  beat?: Beat;
  /** The camera comes to them from far away. */
  isWide?: boolean;
  /** How long it is seen, beside the others: 1 unless something else is said. */
  share?: number;
  /** Of what is named in the wish, whatever it draws without anybody cast for it. */
  shows?: readonly number[];
  /** What was done in the takes before. */
  before: readonly Beat[];
  /** What will be done after it in the same place. */
  after: readonly Beat[];
  /** Who is on, under or beside whom, from the beginning. */
  ties?: readonly Tie[];
  /** All that happens in this picture, one after the other: then everybody has a place in it. */
  acts?: readonly Act[];
  /** On the water or above it: who is in the boat, and what happens there. */
  voyage?: Voyage;
}

/** "On her nose", "under the lamp", "beside him". */
export interface Tie {
  one: number;
  how: 'on' | 'in' | 'under' | 'beside' | 'behind' | 'before' | 'of' | 'held';
  at: number;
  /** The part of it that is named: "nose", "hood". */
  spot?: string;
}

/** A part of a picture's time, and what is done then. */
export interface Act {
  /** As it would be played by itself. */
  take: Take;
  /** Who the cast of that take are in this picture. */
  ids: readonly number[];
  /** Where it leads, or where it is done. */
  ties: readonly Tie[];
  from: number;
  till: number;
}
