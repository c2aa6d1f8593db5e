import type { Bond, Event, Told } from '../../language/grammar/told';
import type { Tie } from '../takes/take';
import type { Company, Member } from './cast';
import { SORTS } from './sorts';

/** Where two of those who are named are to each other: on, in, under, beside, behind or before. */

const HOWS: readonly (readonly [RegExp, Tie['how']])[] = [
  [/^(?:on|onto|on top of|atop|upon|astride|aboard|off|over)$/, 'on'],
  [/^(?:in|inside|into|within|out of)$/, 'in'],
  [/^(?:under|underneath|beneath|below)$/, 'under'],
  [/^(?:behind)$/, 'behind'],
  [/^(?:in front of|before)$/, 'before'],
  [/^(?:beside|next to|by|at|near|against|between|around|across from|opposite|with|to|alongside|among|from)$/, 'beside'],
];
const howOf = (how: string) => HOWS.find(([word]) => word.test(how))?.[1];

/** Nobody gets there by it: they are there. */
const STILL =
  /^(?:sit|lie|sleep|stand|lean|hang|be|wait|kneel|rest|perch|doze|nap|curl|live|stay|float|crouch|hide|snore|balance|dangle|glow|burn|shine|look|watch|read|eat|drink|play|knit|talk|sing|hold)$/;

function tied(ones: readonly Member[], { how, id }: Bond, { members, cast }: Company): Tie[] {
  const other = members[id];
  const found = howOf(how);
  const at = other?.ids[0];
  if (!other || !found || at === undefined || SORTS.worn(other)) return [];
  const spot = other.isBorrowed ? other.named.noun : undefined;
  return ones
    .filter(({ named }) => named.kind !== 'part')
    .flatMap(({ ids }) => ids)
    .filter(one => one !== at && !other.ids.includes(one) && cast[one]!.part.heldBy === undefined)
    .map(one => ({ one, how: found, at, ...(spot && { spot }) }));
}

/** Where an event takes place, or leads. */
export const tiesOf = ({ where, by }: Event, company: Company): Tie[] =>
  where.flatMap(bond => tied(by.flatMap(id => company.members[id] ?? []), bond, company));

/** "Pushes a cup off the table", "takes a key out of the box": that is where it was. */
function left({ what, by, where }: Event, company: Company): Tie[] {
  const { members } = company;
  const from = where.filter(({ how }) => /^(?:off|from|out of)$/.test(how));
  const things = what.flatMap(id => members[id] ?? []).filter(one => !one.isAlive);
  // A cat gets at it from there.
  const cats = things.length ? by.flatMap(id => members[id] ?? []).filter(one => SORTS.beast(one) && one.high < 0.4) : [];
  return from.flatMap(bond => tied([...things, ...cats], bond, company));
}

/** How they are from the beginning. */
export function tiesIn({ events }: Told, company: Company): Tie[] {
  const moved = new Set<number>();
  const still = events.flatMap(event => {
    const own = event.by.filter(id => !moved.has(id));
    if (!STILL.test(event.verb) && !event.isMeanwhile) {
      for (const id of event.by) moved.add(id);
      return [];
    }
    return tiesOf({ ...event, by: own }, company);
  });
  const lefts = events.flatMap(event => left(event, company));
  return [...lefts, ...company.members.flatMap(one => one.named.bonds.flatMap(bond => tied([one], bond, company))), ...still];
}
