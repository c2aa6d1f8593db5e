import type { Message } from '@/types/message';
import { upperFirst } from '../language/pronouns';
import type { Chance } from './chance';
import { inPerson } from './person';
import { textOf } from './turn';

/** How far back a phrase counts as just said. */
const NEAR_REPLIES = 30;

const OPENING = 16;
const persons = ['2nd', '1st', '3rd'] as const;

/** Nobody counts further back than this for how long a scene has lasted. */
const LATELY = 8;

/** What of a phrase stays the same whoever it is about. */
const marker = (text: string) =>
  text
    .split(/(?<!\{)\{+\w+\}+/)
    .reduce((longest, part) => (part.length > longest.length ? part : longest))
    .trim()
    .slice(0, 60);

/** A reply that was given outside the story takes no time in it. */
const isAside = ({ type }: Message, text: string) => type === 'ooc' || text.startsWith('*(');

/**
 * What the story has told so far is read from the messages themselves, so a branch, an edit or a deleted reply
 * changes what the storyteller remembers, as it changes what the player reads.
 */
export function createMemory(messages: Message[], player = '', others: readonly string[] = []) {
  const elsewhere = others.join('\n');
  const answers = messages.filter(({ role }) => role === 'assistant');
  const replies = answers.map(textOf);
  const told = answers.map((message, i) => (isAside(message, replies[i]!) ? '' : replies[i]!)).filter(Boolean);
  const all = replies.join('\n');
  const near = replies.slice(-NEAR_REPLIES).join('\n');
  const used = new Set<string>();
  const markers = new Map<string, string[]>();
  /** The player may change the person of the telling on the way. */
  const marksOf = (text: string) => {
    const known = markers.get(text);
    if (known) return known;
    const marks = [...new Set(persons.map(person => marker(inPerson(text, person, player))))];
    markers.set(text, marks);
    return marks;
  };
  const isIn = (where: string, text: string) => marksOf(text).some(mark => where.includes(mark));
  const heard = new Map<string, boolean>();
  const isHeard = (text: string) => {
    const known = heard.get(text) ?? (isIn(near, text) || isIn(elsewhere, text));
    heard.set(text, known);
    return known;
  };
  /** What is told begins a paragraph, so that most of what is not there is known without a search. */
  const openings = new Set(all.split('\n').map(paragraph => paragraph.slice(0, OPENING)));
  const mayBeTold = (text: string) =>
    text.slice(0, OPENING).includes('{') ||
    text.length < OPENING ||
    persons.some(person => openings.has(upperFirst(inPerson(text.split('\n')[0]!, person, player)).slice(0, OPENING)));
  const places = new Map<string, number>();
  const place = (text: string) => {
    const known = places.get(text);
    if (known !== undefined) return known;
    const found = mayBeTold(text) ? Math.max(...marksOf(text).map(mark => all.lastIndexOf(mark))) : -1;
    places.set(text, found);
    return found;
  };
  return {
    count: told.length,
    /** The newest reply of the story itself. */
    newest: told.at(-1) ?? '',
    told: (text: string) => place(text) >= 0,
    /** Whether these words have been told in the middle of something else. */
    mentioned: (words: string) => all.includes(words),
    /** The same for a whole line of the story, whatever it has been told after and in whichever person. */
    repeated: (text: string) => isIn(all, text),
    /** Whether another reply to the same message tells it: there it has happened, and here it hasn't. */
    elsewhere: (text: string) => elsewhere !== '' && isIn(elsewhere, text),
    /** Everything that the story has told. */
    all,
    /** How many replies have begun after a place in it. */
    repliesAfter(at: number) {
      let length = 0;
      const reply = replies.findIndex(text => {
        length += text.length + 1;
        return length > at;
      });
      return reply < 0 ? 0 : replies.length - 1 - reply;
    },
    /** How far into the story something was told last. */
    place,
    /** How many replies of the story have followed the one that told any of these, or the opening. */
    since(texts: readonly string[]) {
      const lately = told.slice(-LATELY);
      const last = lately.findLastIndex(reply => texts.some(text => isIn(reply, text)));
      return lately.length - 1 - Math.max(0, last);
    },
    /** A phrase that has not been heard lately, or nothing when all have. */
    fresh(pool: readonly string[] | undefined, chance: Chance): string | undefined {
      const open = (pool ?? []).filter(text => !used.has(text) && !isHeard(text));
      if (!open.length) return undefined;
      const phrase = chance.pick(open);
      used.add(phrase);
      return phrase;
    },
  };
}

export type Memory = ReturnType<typeof createMemory>;
