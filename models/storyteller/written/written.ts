import type { Role, Tale } from '../../../world/story';
import type { Outcome } from './course';
import type { DiceRules } from './dice';
import type { Facts } from './facts';
import type { Note } from './notes';
import type { Deadline } from './outcomes';
import type { Person } from './person';
import type { Stage } from './stages';
import type { Stranger } from './strangers';

export interface Written {
  people: Person[];
  /** The author's instructions for the storyteller. */
  directions: string[];
  tale: Tale;
  roles: Role[];
  /** Permanent facts and things that can be found. */
  notes: Note[];
  /** Events, for players who search for their traces. */
  events: Note[];
  /** Hidden things, found only by looking at the right place. */
  stowed: Note[];
  /** People in the plot who are no characters of the author. */
  strangers: Stranger[];
  /** All facts that may be told. */
  facts: Facts;
  stages: readonly Stage[];
  deadline?: Deadline;
  /** Endings that happen when their condition is met. */
  outcomes: Outcome[];
  dice?: DiceRules;
  /** Evidence for an accusation. Without it, nobody believes the player. */
  proofs: string[];
  /** Names of things and animals, with their nouns: Annabel, a doll. */
  petNames: ReadonlyMap<string, string>;
}
