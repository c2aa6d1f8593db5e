import type { Message } from '@/types/message';
import type { Chance } from './chance';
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
export function createMemory(messages: Message[]) {
  const replies = messages.filter(({ role }) => role === 'assistant').map(textOf);
  const all = replies.join('\n');
  const near = replies.slice(-NEAR_REPLIES).join('\n');
  const used = new Set<string>();
  return {
    last: replies.at(-1) ?? '',
    count: replies.length,
    told: (text: string) => all.includes(marker(text)),
    /** How far into the story something was told last. */
    place: (text: string) => all.lastIndexOf(marker(text)),
    /** How many replies have followed the one that told it. */
    since: (text: string) => replies.length - 1 - replies.findLastIndex(reply => reply.includes(marker(text))),
    /** A phrase that has not been heard lately, or nothing when all have. */
    fresh(pool: readonly string[] | undefined, chance: Chance): string | undefined {
      const open = (pool ?? []).filter(text => !used.has(text) && !near.includes(marker(text)));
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
