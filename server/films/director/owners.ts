import type { Named, Told } from '../../../models/language/grammar/told';
import type { Company } from './cast';

/** "The murderer's glove", "my dad's slippers": whoever is named only because something is theirs isn't there. */
export function withoutOwners({ named, events, sights }: Told, company: Company): Company {
  const { members, cast } = company;
  const busy = new Set([
    ...events.flatMap(({ by, what, to, where, through }) => [
      ...by,
      ...what,
      ...to,
      ...where.map(({ id }) => id),
      ...(through?.by ?? []),
    ]),
    ...sights.flatMap(({ ids }) => ids),
  ]);
  for (const one of [...busy]) for (const { id, how } of named[one]!.bonds) if (how !== 'of') busy.add(id);
  const owns = ({ id, kind }: Named) => kind === 'person' && !busy.has(id) && named.some(({ of }) => of === id);
  // A hand is somebody's, and one sees whose.
  const isOwnThing = ({ id }: Named) =>
    named.every(other => other.of !== id || (/^(?:thing|place)$/.test(other.kind) && !members[other.id]!.isBorrowed));
  for (const one of named)
    if (owns(one) && isOwnThing(one)) for (const id of members[one.id]!.ids) cast[id]!.part.isHidden = true;
  return company;
}
