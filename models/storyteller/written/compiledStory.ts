import type { SampleCharacter, StoryContent } from '../../../world/story';
import type { CompiledCharacter } from './compiledCharacter';
import type { ConditionalEnding } from './course';
import type { DiceRules } from './diceRules';
import type { FactIndex } from './facts';
import type { Deadline } from './listedEndings';
import type { MinorCharacter } from './minorCharacters';
import type { AuthorNote } from './notes';
import type { StoryStage } from './stages';

export interface CompiledStory {
  people: CompiledCharacter[];
  /** The author's instructions for the storyteller. */
  directions: string[];
  tale: StoryContent;
  roles: SampleCharacter[];
  /** Permanent facts and things that can be found. */
  notes: AuthorNote[];
  /** Events, for players who search for their traces. */
  events: AuthorNote[];
  /** Hidden things, found only by looking at the right place. */
  stowed: AuthorNote[];
  /** People in the plot who are no characters of the author. */
  strangers: MinorCharacter[];
  /** All facts that may be told. */
  facts: FactIndex;
  stages: readonly StoryStage[];
  deadline?: Deadline;
  /** Endings that happen when their condition is met. */
  outcomes: ConditionalEnding[];
  dice?: DiceRules;
  /** Evidence for an accusation. Without it, the characters don't believe the player. */
  proofs: string[];
  /** Names of things and animals, with their nouns: Annabel, a doll. */
  petNames: ReadonlyMap<string, string>;
}
