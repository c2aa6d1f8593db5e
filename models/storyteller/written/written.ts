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
  /** What their author says to whoever tells the story. */
  directions: string[];
  tale: Tale;
  roles: Role[];
  /** What is so all the time, and what is there to be found. */
  notes: Note[];
  /** What happens, to be found again by whoever looks for it. */
  events: Note[];
  /** What lies somewhere, as whoever keeps it would have it: it is found by whoever looks just there. */
  stowed: Note[];
  /** Whoever is told of without a part. */
  strangers: Stranger[];
  /** All that anybody may know of it. */
  facts: Facts;
  /** Where and when it plays, in its order. */
  stages: readonly Stage[];
  deadline?: Deadline;
  /** Endings that come by themselves, once things stand so. */
  outcomes: Outcome[];
  dice?: DiceRules;
  /** What speaks for whoever names somebody: without some of it, nobody believes them. */
  proofs: string[];
  /** What things are called that have a name: Annabel, who is a doll. */
  petNames: ReadonlyMap<string, string>;
}
