import { literally } from '@/helpers/text/literally';
import { table } from '../../../kit/table';
import type { Event } from '../../../models/language/grammar/told';
import type { Beat, Deed, Way } from '../script';
import type { Member } from './cast';
import { isSort, SORTS, type Sort } from './sorts';

/**
 * A table of what verbs look like, one way a line:
 *
 *     put lay set     +down what:small on:surface     > place what=what to=on
 *
 * In front of the arrow stand the verbs, and what has to be told with them: a particle, and what the others are who are named
 * there. Behind it stands what is played, one deed after the other. Of all lines for a verb that fit, the one that asks for most is
 * meant.
 */
export type Doing = Omit<Beat, 'from' | 'till'> & {
  /** It may be left out. */
  isSlight?: boolean;
  /** What they ride, or sit in. */
  mount?: number;
  /** What they have in their hands meanwhile. */
  holds?: number;
  /** Who is there besides, and sees it. */
  among?: readonly number[];
  /** What nobody names, because there is no other way: whoever throws has a ball. */
  meant?: { as: 'by' | 'what' | 'to' | 'mount'; noun: string };
};

/** Everybody and everything that is in it. */
export const idsOf = ({
  by,
  to = [],
  what,
  holds,
  among = [],
}: Pick<Doing, 'by' | 'to' | 'what' | 'holds' | 'among'>) => [
  ...new Set([...by, ...to, ...(what === undefined ? [] : [what]), ...(holds === undefined ? [] : [holds]), ...among]),
];

interface Row {
  verbs: readonly string[];
  /** How much it asks for: words of the wish say more than what somebody is. */
  rank: number;
  needs: readonly ((told: Told) => boolean)[];
  plays: readonly ((told: Told) => Doing | undefined)[];
}

/** An event, with everybody who is named in it. */
export interface Told {
  event: Event;
  by: readonly Member[];
  what: readonly Member[];
  to: readonly Member[];
  /** By how it is told: "into", "behind". */
  at: readonly (Member & { how: string })[];
}

const SLOTS = ['by', 'what', 'to'] as const;
/** Words by which somebody is reached, looked at or spoken to. */
const LEADS = table<Readonly<Record<string, RegExp>>>({
  at: /^(?:at|to|towards?|for|against|after|before|in front of|face|up to)$/,
  in: /^(?:in|into|inside|within)$/,
  inside: /^(?:(?:from )?inside|within|from within)$/,
  into: /^into$/,
  on: /^(?:on|onto|upon|over|across|on top of|against|at|under|beside|next to)$/,
  off: /^(?:off|from|out of|out|down from|away from)$/,
  after: /^(?:after|behind)$/,
  away: /^away from$/,
  with: /^(?:with|using|holding|by)$/,
  over: /^(?:over|above|across)$/,
  through: /^(?:through|past|along|down|up)$/,
  up: /^(?:up|onto|on)$/,
  down: /^down$/,
  around: /^(?:around|round)$/,
  about: /^(?:about|of)$/,
  near: /^(?:near|beside|by|next to|behind|under|in front of|at|on)$/,
  any: /./,
});

const isSlot = (slot: string) => SLOTS.includes(slot as 'by') || slot === 'owner' || slot in LEADS;
const known = (slot: string) => {
  if (!isSlot(slot)) throw new Error(`Nothing is told as “${slot}”`);
  return slot;
};

const slotIn = (told: Told, slot: string): readonly Member[] =>
  SLOTS.includes(slot as 'by') ? told[slot as 'by'] : told.at.filter(({ how }) => LEADS[slot]!.test(how));

/** Words as a line has them: "_" is between two of them, "s?" may be missing, "\w*" is the rest of one, and "|" is "or". */
const patternOf = (words: string) =>
  new RegExp(
    `\\b(?:${literally(words)
      .replace(/\\([?|])/g, '$1')
      .replace(/\\\\w\\[*+]/g, '\\w*')
      .replaceAll('_', '[ -]')})\\b`,
    'i',
  );

function needOf(word: string): Row['needs'][number] {
  if (word.startsWith('+')) {
    const particles = word.slice(1).split('/');
    return ({ event: { particle, how } }) => particles.some(one => one === particle || how.includes(one));
  }
  if (word.startsWith('"')) {
    const words = patternOf(word.slice(1, -1));
    return ({ event }) => words.test(event.told);
  }
  const [slots = '', sorts = ''] = word.split(':');
  const among = slots.split('/').map(known);
  const membersIn = (told: Told) => among.flatMap(slot => slotIn(told, slot));
  if (sorts === 'none') return told => membersIn(told).length === 0;
  // "Touches her cheek": her own.
  if (sorts === 'own')
    return told => {
      const doers = told.by.flatMap(({ ids }) => ids);
      return membersIn(told).some(({ ids, named }) => named.kind === 'part' && ids.some(id => doers.includes(id)));
    };
  if (sorts === 'many') return told => membersIn(told).reduce((sum, { ids }) => sum + Math.max(1, ids.length), 0) > 1;
  const tests = sorts.split('/').map(name => {
    if (!isSort(name)) throw new Error(`There is no sort “${name}”`);
    return SORTS[name as Sort];
  });
  return told => membersIn(told).some(one => tests.some(test => test(one)));
}

/** Whoever is meant by "what", or if nobody is told so, by the next: "what/on". */
const idsIn = (told: Told, slots: string): number[] => {
  // "A boy walks a dog": both.
  if (slots.includes('+')) return slots.split('+').flatMap(slot => idsIn(told, slot));
  for (const slot of slots.split('/')) {
    // Whoever wears it, or has it.
    const ids = slot === 'owner' ? told.by.flatMap(one => one.owners) : slotIn(told, slot).flatMap(one => one.ids);
    if (ids.length) return ids;
  }
  return [];
};

function playOf(words: string): Row['plays'][number] {
  const [deed = '', ...rest] = words.trim().split(/\s+/);
  const set = rest.map(word => word.split('=') as [string, string?]);
  for (const [key, value = ''] of set)
    if (/^(?:by|to|what|mount|holds)$/.test(key) && !/^(?:none$|\+)/.test(value)) value.split(/[/+]/).forEach(known);
  return told => {
    const doing: Doing = { deed: deed as Deed, by: told.by.flatMap(one => one.ids), told: told.event.told };
    for (const [key, value = ''] of set)
      switch (key) {
        case 'by':
        case 'to':
        case 'what':
          if (value.startsWith('+')) doing.meant = { as: key, noun: value.slice(1) };
          else if (key === 'by') doing.by = value === 'none' ? [] : idsIn(told, value);
          else if (key === 'to') doing.to = idsIn(told, value).filter(id => !doing.by.includes(id));
          else [doing.what] = idsIn(told, value);
          break;
        case 'holds':
          [doing.holds] = idsIn(told, value);
          break;
        case 'mount':
          if (value.startsWith('+')) doing.meant = { as: key, noun: value.slice(1) };
          else [doing.mount] = idsIn(told, value);
          break;
        case 'fast':
          doing.isFast = true;
          break;
        case 'slight':
          doing.isSlight = true;
          break;
        case 'pose':
        case 'tool':
          doing[key] = value;
          break;
        case 'way':
          doing.way = value as Way;
          break;
        case 'feel':
          doing.feel = value as Doing['feel'];
          break;
        default:
          throw new Error(`A deed has no “${key}”`);
      }
    return doing;
  };
}

/** Words of the wish say more than what somebody is, and "a hat" says more than "a thing". */
const PLAIN = /:(?:any|none|drawn|alive|thing|person|small|large|many)(?:\/(?:alive|thing|drawn))?$/;
const rankOf = (need: string) => (/^[+"]/.test(need) ? 4 : PLAIN.test(need) ? 1 : 2);

export const rowsIn = (text: string): Row[] =>
  text
    .split('\n')
    .map(line => line.trim())
    .filter(line => line && !line.startsWith('#'))
    .map(line => {
      const [before = '', after = ''] = line.split(' > ');
      const words = before.trim().split(/\s+/);
      const first = words.findIndex(word => /[:+"]/.test(word));
      const verbs = first < 0 ? words : words.slice(0, first);
      return {
        verbs,
        rank: (first < 0 ? [] : words.slice(first)).reduce((sum, word) => sum + rankOf(word), 0),
        needs: first < 0 ? [] : words.slice(first).map(needOf),
        plays: after.trim() === '-' ? [] : after.split(';').map(playOf),
      };
    });

/** What is played for an event, by the first line that fits; nothing if there is none. */
export function readerOf(rows: readonly Row[]) {
  const byVerb = new Map<string, Row[]>();
  for (const row of rows.toSorted((a, b) => b.rank - a.rank))
    for (const verb of row.verbs) byVerb.set(verb, [...(byVerb.get(verb) ?? []), row]);
  return {
    has: (verb: string) => byVerb.has(verb),
    read: (verb: string, told: Told): Doing[] | undefined =>
      byVerb
        .get(verb)
        ?.find(({ needs }) => needs.every(need => need(told)))
        ?.plays.flatMap(play => play(told) ?? []),
  };
}
