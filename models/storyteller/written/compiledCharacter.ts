import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { SampleCharacter } from '../../../world/story';
import { narrationNameOf } from '../names';
import type { SentenceSubject } from './grammaticalPerson';
import type { TalkCondition } from './talkConditions';
import type { ExampleLine, Voice } from './voice';

/** A secret that a character tells only when the player has earned it, or when the story reaches it. */
export interface Secret {
  about: string;
  /** The secret in the character's words, or as narration. */
  told: string;
  /** Lines said before the secret, in order. */
  hints: string[];
  /** The refusal used as long as a condition is not met. */
  refusal: string;
  /**
   * The paragraph it comes from, and its sentences in the character's words. Later sentences of the paragraph are
   * added.
   */
  block?: number;
  parts?: string[];
  isOwn?: boolean;
  /** Told only if the player has met the author's condition. */
  isShut?: boolean;
}

/** A character of a user's story, compiled from the author's description. */
export interface CompiledCharacter {
  role: SampleCharacter;
  name: string;
  short: string;
  meant: SentenceSubject & { name: string };
  voice: Voice;
  lines: ExampleLine[];
  secrets: Secret[];
  /** Conditions that make the character talk; any of them is enough. */
  keys: TalkCondition[];
  /** Without such a condition the character tells no secret: "She won’t talk unless …". */
  isShut?: boolean;
  /** The culprit, who confesses only after an accusation. */
  isGuilty?: boolean;
  /** The author lists secrets separately, so everything else is public. */
  areSecretsApart?: boolean;
  /** What the character knows about the plot, in their own words. */
  knowing: string[];
  /** Reasons for the secret, told after it. */
  reasons: string[];
  /** Subjects that make the culprit nervous. */
  worries: string[];
  /** State while the description is being read. */
  known?: string[];
  knownBlock?: number;
  keyBlock?: number;
  skipped?: number;
  /** Facts that the character doesn't know. */
  unknown: string[];
  /** The author's own lines for changing the subject. */
  evasions: string[];
}

/** Whether the character is dead or missing, and so can't be found by looking for them. */
export const isDeadOrMissing = ({ role }: Pick<CompiledCharacter, 'role'>) =>
  // Ghosts and other undead characters can be met.
  !/\b(?:ghost|spirit|undead|zombie|vampire|skeleton|haunts?)\b/i.test(`${role.summary} ${role.about}`) &&
  new RegExp(
    `(?:^|[.!?] )(?:He|She|They|It|${[narrationNameOf(role), role.name].map(escapeRegExp).join('|')})(?: (?:has|had|also|already|suddenly|\\p{L}+ly))? (?:is missing|went missing|disappeared|vanished|is dead|died|lives (?:far|abroad))\\b`,
    'iu',
  ).test(role.about);
