import type { Message } from '@/types/message';
import type { Chance } from './chance';
import { inPerson } from './person';
import { textOf } from './turn';

/** How far back a phrase counts as just said. */
const NEAR_REPLIES = 12;

/** What of a phrase stays the same whoever it is about. */
const marker = (text: string) =>
  text
    .split(/\{+\w+\}+/)
    .reduce((longest, part) => (part.length > longest.length ? part : longest))
    .trim()
    .slice(0, 60);

/**
 * What the story has told so far is read from the messages themselves, so a branch, an edit or a deleted reply
 * changes what the storyteller remembers, as it changes what the player reads.
 */
export function createMemory(messages: Message[], player = '') {
  const replies = messages.filter(({ role }) => role === 'assistant').map(textOf);
  const all = replies.join('\n');
  const near = replies.slice(-NEAR_REPLIES).join('\n');
  const used = new Set<string>();
  const markers = new Map<string, string[]>();
  /** The player may change the person of the telling on the way. */
  const marksOf = (text: string) => {
    const known = markers.get(text);
    if (known) return known;
    const marks = (['2nd', '1st', '3rd'] as const).map(person => marker(inPerson(text, person, player)));
    markers.set(text, marks);
    return marks;
  };
  const isIn = (told: string, text: string) => marksOf(text).some(mark => told.includes(mark));
  return {
    count: replies.length,
    isNear: (name: string) => replies.at(-1)?.includes(name) ?? false,
    told: (text: string) => isIn(all, text),
    /** How far into the story something was told last. */
    place: (text: string) => Math.max(...marksOf(text).map(mark => all.lastIndexOf(mark))),
    /** How many replies have followed the one that told it. */
    since: (text: string) => replies.length - 1 - replies.findLastIndex(reply => isIn(reply, text)),
    /** A phrase that has not been heard lately, or nothing when all have. */
    fresh(pool: readonly string[] | undefined, chance: Chance): string | undefined {
      const open = (pool ?? []).filter(text => !used.has(text) && !isIn(near, text));
      if (!open.length) return undefined;
      const phrase = chance.pick(open);
      used.add(phrase);
      return phrase;
    },
    /** Something the player promised or claimed a while ago, in the player's own words. */
    promise(): string | undefined {
      const players = messages.filter(({ role }) => role === 'user').map(textOf);
      const old = players.slice(0, -3).reverse();
      for (const text of old) {
        const spoken = /["“]([^"”]{8,90})["”]/.exec(text)?.[1] ?? text;
        const vow = /\b(i(?:'ll| will| promise| swear|'m going to| won't| never)\b[^.!?\n]{6,70})/i
          .exec(spoken)?.[1]
          ?.trim();
        if (vow && !all.includes(vow)) return vow[0]!.toUpperCase() + vow.slice(1);
      }
      return undefined;
    },
  };
}

export type Memory = ReturnType<typeof createMemory>;
