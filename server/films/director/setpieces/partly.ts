import type { Event, Named, Told } from '../../../../models/language/grammar/told';
import type { Member } from '../cast';
import { type Found, Reading } from './reading';

/**
 * "It's for my girlfriend, who loves cats": one clause more, and a picture isn't recognised by what is told any longer. So all of
 * what happens is looked at first, and then less and less of it.
 */

/** Of more than so many events, only the first are told apart. */
const MOST = 6;

/** Parts of what happens, each without a gap: the longest first, and of these the earliest. */
export function* partsOf(reading: Reading): Generator<Part> {
  const { told } = reading;
  const events = told.events.slice(0, MOST);
  for (let size = events.length - (told.sights.length ? 0 : 1); size > 0; size--)
    for (let from = 0; from + size <= events.length; from++) yield partOf(reading, events.slice(from, from + size));
}

interface Part {
  reading: Reading;
  /** What is found in a part, in the words of the whole. */
  whole: (found: Found) => Found;
}

function partOf({ told, company, where }: Reading, events: readonly Event[]): Part {
  const kept = whoIsIn(told, events);
  const idFor = new Map(kept.map((id, i) => [id, i]));
  const isKept = ({ id }: { id: number }) => idFor.has(id);
  const own = (ids: readonly number[]) => ids.flatMap(id => idFor.get(id) ?? []);
  const bound = <T extends { id: number }>(bonds: readonly T[]) =>
    bonds.filter(isKept).map(bond => ({ ...bond, id: idFor.get(bond.id)! }));
  const named = kept.map(
    (id, i): Named => ({
      ...told.named[id]!,
      id: i,
      of: idFor.get(told.named[id]!.of ?? -1),
      bonds: bound(told.named[id]!.bonds),
    }),
  );
  const happening = events.map(
    (event): Event => ({
      ...event,
      by: own(event.by),
      what: own(event.what),
      to: own(event.to),
      where: bound(event.where),
      through: event.through && { ...event.through, by: own(event.through.by) },
    }),
  );
  const members = kept.map((id, i): Member => ({ ...company.members[id]!, named: named[i]! }));
  const part = { named, events: happening, sights: [] };
  return {
    reading: new Reading(part, saidOf(told, events), { ...company, members }, where, true),
    whole: found => ({
      ...found,
      events: found.events.flatMap(event => events[happening.indexOf(event)] ?? []),
      shows: found.shows?.map(i => kept[i]!),
    }),
  };
}

/** Whoever has a part in it, and what they have, wear and stand on. */
function whoIsIn({ named }: Told, events: readonly Event[]) {
  const found = new Set<number>();
  const add = (id: number) => {
    if (found.has(id)) return;
    found.add(id);
    const { of, bonds } = named[id]!;
    if (of !== undefined) add(of);
    for (const bond of bonds) add(bond.id);
  };
  for (const { by, what, to, where, through } of events)
    for (const id of [...by, ...what, ...to, ...where.map(bond => bond.id), ...(through?.by ?? [])]) add(id);
  return [...found].sort((a, b) => a - b);
}

/** "Toasts it": who does that is told before, and is named again. */
function saidOf({ named }: Told, events: readonly Event[]) {
  const said = events.map(({ by: [first], told }) => {
    const doer = first === undefined ? undefined : named[first]!;
    return !doer || told.includes(doer.told) || told.includes(doer.noun)
      ? told
      : `${doer.told.replace(/,? (?:who|that|which)$/, '')} ${told}`;
  });
  return said.filter((one, i) => !said.some((other, j) => j < i && other.includes(one))).join(', and ');
}
