/*
 * Finds who goes in a costume and sets the drawn thing on their entry in the cast. The company
 * must be cast already, as ids from the telling are looked up in its members to get places in the
 * cast. Those entries are replaced in the given cast array itself, while the members come back as
 * a new list.
 */
import type { Event, Named, Told } from '../../../models/language/grammar/told';
import { thingFor } from '../takes/things';
import type { Company } from './cast';

/** "In a banana costume", "dressed as a shark": who goes as what. */

const COSTUME = /^(?:costume|onesie|outfit|suit|disguise)$/;
const wears = (event: Event) => event.verb === 'wear' && !event.isNot;

export function withCostumes(told: Told, company: Company): Company {
  const { members, cast } = company;
  const worn = new Map<number, readonly number[]>();
  for (const costume of told.named) {
    const as = costumeOf(costume);
    if (!as) continue;
    const isIn = ({ how, id }: Named['bonds'][number]) => id === costume.id && /^(?:in|with|as)$/.test(how);
    const whose = [
      ...told.named.filter(one => one.bonds.some(isIn)).map(({ id }) => id),
      ...told.events.filter(one => wears(one) && one.what.includes(costume.id)).flatMap(({ by }) => by),
    ].flatMap(id => members[id]?.ids ?? []);
    // Only those with a look can be dressed up; a costume that nobody such wears stays a member
    // like before.
    const own = whose.filter(id => cast[id]!.look);
    // With two costumes on one person, the later one in named wins.
    for (const id of own) cast[id] = { ...cast[id]!, costume: as };
    if (own.length) worn.set(costume.id, own);
  }
  if (!worn.size) return company;
  // It is theirs, and nowhere by itself.
  return {
    ...company,
    members: members.map(one => {
      const ids = worn.get(one.named.id);
      return ids ? { ...one, ids, name: 'person', isAlive: true, isBorrowed: true } : one;
    }),
  };
}

function costumeOf({ noun, name, qualities }: Named) {
  if (!COSTUME.test(noun)) return undefined;
  // The word nearest to the noun is tried first: "banana costume" with the quality "big" gives
  // "banana", then "big".
  const what = [...qualities, ...name.split(' ').slice(0, -1)].reverse();
  for (const word of what) {
    const found = thingFor(word);
    if (found && found.as === word && !/^(?:coat|shirt|gown|tophat|armourstand|glove)$/.test(found.thing.name))
      return found.thing;
  }
  return undefined;
}
