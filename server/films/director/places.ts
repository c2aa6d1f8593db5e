import { knowing } from '../../../kit/knowing';
import { kindsOf } from '../../../models/language/ancestry';
import type { Event, Told } from '../../../models/language/grammar/told';
import { makerFor, makers, setFor } from '../sets/index';
import { nowhere } from '../sets/nowhere';

/** Which places there are, and which of them is told of by the way. */

/** Whether anybody has drawn such a place, or one of its kind. */
export const hasSet = knowing(2000, place => makerFor({ place, told: '', company: [], seed: 1 }) !== nowhere);

export const isIndoors = knowing(2000, place => setFor({ place, told: '', company: [], seed: 1 }).isIndoors);

const names = new Set(makers.flatMap(one => one.names.split('|')));
const NEARBY = /^(?:at|by|in|on|beside|near|under|next to|around|before|in front of)$/;
const BESIDE = /^(?:at|by|beside|near|under|next to|around|before|in front of)$/;
/** These are everywhere, whatever they name besides. */
const COMMON =
  /^(?:wall|door|window|tower|spring|sun|summer|winter|autumn|baby|way|ground|land|water|home|path|track|line|ice|company|sand|snow)$/;
/** What something is called by needn't be where it is. */
const VAGUE = /^(?:class|court|club|market|night|bar|stage|coach|second|gold)$/;

/** "At a grave", "in a hotel sink": somebody is where that is. */
export function besideIn({ named, events }: Told): string | undefined {
  // Whoever looks at the moon isn't there.
  const isSeen = ({ verb }: Event, how: string) =>
    how === 'at' && /^(?:look|stare|gaze|howl|point|glance|shout)$/.test(verb);
  const bonds = [
    ...events.flatMap(event => event.where.filter(({ how }) => !isSeen(event, how))),
    ...named.flatMap(one => one.bonds),
  ];
  for (const { how, id } of bonds) {
    const { noun = '', name = '', kind } = named[id] ?? {};
    const before = name.split(' ').slice(0, -1).join(' ');
    // Whoever is next to a boat isn't on its deck.
    if (BESIDE.test(how) && kindsOf(noun).some(one => /^(?:vehicle|craft|boat)$/.test(one))) continue;
    if (kind === 'thing' && NEARBY.test(how) && names.has(before) && !COMMON.test(before) && !WORN.test(noun))
      return before;
    // "At a wedding", "in class"
    const isThere = kind === 'thing' ? NEARBY.test(how) : kind === 'idea' && /^(?:at|in|during)$/.test(how);
    if (isThere && !COMMON.test(noun) && (names.has(name) || names.has(noun))) return names.has(name) ? name : noun;
  }
  return undefined;
}

/** "A lighthouse keeper", "a saloon bar", "a whole village stands there": what it is called tells where it is. */
export function calledIn({ named }: Told): string | undefined {
  for (const { name, noun, kind, qualities, count } of named) {
    const before = name.toLowerCase().split(' ').slice(0, -1).join(' ');
    if (names.has(before) && !COMMON.test(before) && !VAGUE.test(before) && !WORN.test(noun)) return before;
    if (kind === 'person' && count === 'many' && names.has(noun) && !VAGUE.test(noun))
      return [...qualities, noun].join(' ');
  }
  return undefined;
}
const WORN = /^(?:coat|jacket|hat|dress|gown|suit|shirt|boots?|shoes?|cap|costume|mask|uniform|robot|dog)$/;
