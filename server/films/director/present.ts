import type { Told } from '../../../models/language/grammar/told';
import { isCreature } from '../doers';
import type { Tie } from '../takes/take';
import type { Company, Member } from './cast';
import type { Moment } from './moments';
import { SORTS } from './sorts';
import type { Played } from './takes';

/** Who is in a picture, beside those who do something in it: not everybody who is named is there. */

export interface Whole {
  told: Told;
  moments: readonly Moment[];
  company: Company;
  ties: readonly Tie[];
  /** The film stays there. */
  isOnly: boolean;
}

/** Everybody who does something there, and all else that is named, unless it is only worn. */
export function whoIsThere(
  own: readonly Moment[],
  played: readonly Played[],
  { company: { cast, members }, ties, isOnly, told: film }: Whole,
) {
  const acting = new Set(played.flatMap(({ ids }) => ids));
  // "Two girls on bicycles": each has hers, and none stands beside them.
  const ridden = own.flatMap(({ doing: { mount } }) => (mount === undefined ? [] : mount));
  const mounts = new Set(members.flatMap(({ ids }) => (ids.some(id => ridden.includes(id)) ? ids : [])));
  // Those who fight are drawn with their weapons, and ships with their cannons.
  const isArmed = own.some(({ doing }) => /^(?:shoot|fight|battle|blaze)$/.test(doing.deed));
  const tools = new Set(own.map(({ doing }) => doing.tool));
  const weapons = members.filter(
    one => !one.isAlive && (SORTS.weapon(one) || one.named.noun === 'cannon' || tools.has(one.name)),
  );
  for (const id of isArmed ? weapons.flatMap(({ ids }) => ids) : [])
    if (!acting.has(id)) cast[id]!.part.isHidden = true;
  const isBehind = (id: number) =>
    own.some(({ event }) => event?.where.some(bond => bond.id === id && /behind/.test(bond.how)));
  const named = members
    .filter(one => !SORTS.worn(one) && !one.isBorrowed && !isAbsent(one, members, film) && !isPlace(one, own[0]!))
    // A curtain at a window is there anyway, and would hide all of them.
    .filter(({ named: { noun, id }, ids }) => noun !== 'curtain' || ids.some(one => acting.has(one)) || isBehind(id))
    // Of many eggs the one that falls is enough, unless each of them has one.
    .filter(one => one.isAlive || !one.ids.some(id => acting.has(id)) || isEach(one, members, film))
    .flatMap(({ ids }) => ids)
    .filter((id, i, all) => !cast[id]!.part.isHidden && !mounts.has(id) && !isTooMuch(id, i, all, cast));
  const bound = ties.flatMap(({ one, at }) => (acting.has(one) ? at : []));
  // "Lies down beside her cat": it is there, wherever else the film has been.
  const told = new Set(
    own.flatMap(({ event }) =>
      event ? [...event.by, ...event.what, ...event.to, ...event.where.map(({ id }) => id)] : [],
    ),
  );
  const near = named.filter(id => members.some(one => one.ids.includes(id) && told.has(one.named.id)));
  // The moon on which somebody stands isn't in the sky as well.
  const below = new Set(members.flatMap(one => (isPlace(one, own[0]!) ? one.ids : [])));
  return [...new Set([...acting, ...(isOnly ? named : [...bound, ...near])])].filter(
    id => !below.has(id) && (acting.has(id) || !mounts.has(id)),
  );
}

const isEach = ({ named: { id } }: Member, members: readonly Member[], { events }: Told) =>
  members.some(({ ids, named }) => ids.length > 1 && named.bonds.some(bond => bond.id === id && bond.how === 'with')) ||
  events.some(({ where }) => where.some(bond => bond.id === id && bond.how === 'with'));

/** Two doors are enough where there are many; and stairs are one thing. */
function isTooMuch(id: number, i: number, all: readonly number[], cast: Company['cast']) {
  const { thing, high, noun, part } = cast[id]!;
  if (!thing || high < 0.4 || !part.isCrowd || isCreature(thing.name)) return false;
  return (
    all.slice(0, i).filter(other => cast[other]!.noun === noun).length >=
    (/s$/.test(thing.name) ? 1 : high < 0.8 ? 3 : 2)
  );
}

/** "Wakes up in a spaceship": that is where they are. */
const isPlace = ({ named, isAlive }: Member, { where }: Moment) =>
  !isAlive &&
  !/^(?:bed|bathtub|crib|coffin|chimney)$/.test(named.noun) &&
  named.noun.length > 2 &&
  (where.place ?? '').split(' ').includes(named.noun);

/** "A letter from his brother", "a song about a whale": neither of them is there. */
function isAbsent({ named: { id }, isAlive }: Member, members: readonly Member[], { events, sights }: Told) {
  const isDoing = events.some(
    ({ by, what, to, where }) =>
      [...by, ...what, ...to].includes(id) || where.some(bond => bond.id === id && !(isAlive && ABSENT.test(bond.how))),
  );
  const bonds = members.flatMap(({ named }) => named.bonds.filter(bond => bond.id === id));
  // "Their father's grave"; but whoever has a hat or a nose is there.
  const isOwner = members.some(one => one.named.of === id && one.named.kind !== 'part' && !SORTS.worn(one));
  // Whose experiment explodes stands before it.
  const isHit = events.some(
    ({ verb, by }) =>
      /^(?:explode|burst|break|burn|ring|collapse|fall|escape|melt)$/.test(verb) &&
      by.some(one => members[one]?.named.of === id),
  );
  if (isHit && isAlive) return false;
  // "His dead wife's coat": she isn't there.
  const isGone = !isDoing && members[id]!.named.qualities.some(one => /^(?:dead|late|lost|missing|former)$/.test(one));
  if (isGone && members.some(one => one.named.of === id)) return true;
  return (
    !isDoing &&
    !sights.some(({ ids }) => ids[0] === id) &&
    (bonds.length > 0 || isOwner || events.some(({ where }) => where.some(bond => bond.id === id))) &&
    bonds.every(({ how }) => ABSENT.test(how))
  );
}
const ABSENT = /^(?:from|of|about|for|like|as|by|to)$/;
