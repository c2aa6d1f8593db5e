import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { Role } from '../../../world/story';
import { calledName } from '../names';
import type { Key } from './keys';
import type { Meant } from './persons';
import type { Line, Voice } from './voice';

/** What somebody keeps to themselves until it is earned or the story comes there. */
export interface Secret {
  about: string;
  /** As they would say it, or as it is told. */
  told: string;
  /** What they say before, to whoever asks, one after the other. */
  hints: string[];
  /** What they go on saying as long as something is missing. */
  refusal: string;
  /** Where it stands, and its sentences as they would be said: what follows there belongs to it. */
  block?: number;
  parts?: string[];
  isOwn?: boolean;
  /** It is told to nobody who has not done just what its author asks for. */
  isShut?: boolean;
}

/** Somebody of a written story, as their author describes them. */
export interface Person {
  role: Role;
  name: string;
  short: string;
  meant: Meant & { name: string };
  voice: Voice;
  lines: Line[];
  secrets: Secret[];
  /** What opens their mouth: any of these. */
  keys: Key[];
  /** Without one of them they say nothing at all: "She won’t talk unless …". */
  isShut?: boolean;
  /** They did it, and say so only when they have been named. */
  isGuilty?: boolean;
  /** Their author says what is secret of them, and so everything else is not. */
  areSecretsApart?: boolean;
  /** What their author has them know of it all, as they tell it. */
  knowing: string[];
  /** What else there is to what they keep, in their own words: told by whoever has told that already. */
  reasons: string[];
  /** What whoever did it starts at, whoever else knows of it. */
  worries: string[];
  /** What they have been said to know last, while it is read. */
  known?: string[];
  knownBlock?: number;
  keyBlock?: number;
  skipped?: number;
  /** What they don’t know themselves. */
  unknown: string[];
  /** How they change the subject, in lines of their author’s. */
  evasions: string[];
}

/** Whoever cannot simply be found: what became of somebody else says nothing of them. */
export const isAway = ({ role }: Pick<Person, 'role'>) =>
  // The dead who walk about can be met.
  !/\b(?:ghost|spirit|undead|zombie|vampire|skeleton|haunts?)\b/i.test(`${role.summary} ${role.about}`) &&
  new RegExp(
    `(?:^|[.!?] )(?:He|She|They|It|${[calledName(role), role.name].map(escapeRegExp).join('|')})(?: (?:has|had|also|already|suddenly|\\p{L}+ly))? (?:is missing|went missing|disappeared|vanished|is dead|died|lives (?:far|abroad))\\b`,
    'iu',
  ).test(role.about);
