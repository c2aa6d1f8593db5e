import type { Named } from '../../../models/language/grammar/told';
import type { Cast } from '../takes/take';
import type { Company, Member } from './cast';
import { SORTS } from './sorts';

/** Who has what in their hand or on them, and where they are, as it is told with their names. */

const HELD = /^(?:with|holding|carrying|has|have|of)$/;
const WORN = /^(?:in|wearing|with)$/;
/** Nobody has these in their hand. */
export const WHEELED = /cart$|stroller|pram|barrow$|bicycle|scooter|^(?:radio|television|gramophone|speaker|jukebox)$/;
const SEATED = /^(?:on|in|at)$/;

/** "A raven on his shoulder", "a dad with a baby on his chest": who is on whom. */
function lodge({ bonds }: Named, one: number, members: readonly Member[], cast: Cast[]) {
  const body = bonds.map(({ how, id }) => (/^(?:on|in)$/.test(how) ? members[id]!.named : undefined));
  const whose = body.find(part => part?.kind === 'part' && part.of !== undefined)?.of;
  const [owner] = members[whose ?? -1]?.ids ?? [];
  if (owner === undefined) return;
  // Nobody is on their own chest.
  const own = bonds.find(({ how, id }) => how === 'with' && members[id]!.isAlive)?.id;
  const [lodger] = owner === one ? (members[own ?? -1]?.ids ?? []) : [one];
  if (lodger !== undefined) cast[lodger]!.part.on ??= owner;
}

/** "A girl with a sword on a bench": what she has in her hand, and where she is. */
export function bind({ named, ids, isAlive }: Member, { cast, members }: Company) {
  const [one] = ids;
  if (one === undefined) return;
  lodge(named, one, members, cast);
  for (const { how, id } of named.bonds) {
    const other = members[id];
    const [at] = other?.ids ?? [];
    if (!other || at === undefined || at === one) continue;
    const part = cast[at]!.part;
    // They are drawn in what they wear.
    if (isAlive && WORN.test(how) && SORTS.worn(other)) part.isHidden = true;
    else if (isAlive && HELD.test(how) && !other.isAlive && other.high < 0.9 && !WHEELED.test(other.name))
      part.heldBy ??= one;
    else if (SEATED.test(how) && !other.isAlive && !SORTS.worn(other))
      for (const each of ids) cast[each]!.part.on ??= at;
  }
}

export const wears = ({ named, isAlive }: Member, id: number) =>
  isAlive && named.bonds.some(bond => bond.id === id && WORN.test(bond.how));
