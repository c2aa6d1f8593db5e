import type { Told } from '../../language/grammar/told';
import { isCreature } from '../doers';
import { makerFor } from '../sets/index';
import { nowhere } from '../sets/nowhere';
import type { Act, Take, Tie } from '../takes/take';
import { isHung } from '../takes/whole/hung';
import type { Company, Member } from './cast';
import { type Moment, SIGHTS } from './moments';
import { isNearOnly, isTorn, isWithoutDoer } from './near';
import { idsOf } from './rows';
import { SORTS } from './sorts';
import { type Played, placed, takeOf } from './takes';
import { tiesIn, tiesOf } from './ties';

/**
 * A film is one picture as long as it stays in one place: all who are named are in it, and what happens there happens one after
 * the other.
 */

/** So long is each thing seen that happens, at least on average. */
const LENGTH = 1.4;
const mostIn = (seconds: number) => Math.max(1, Math.round(seconds / LENGTH));

/** The least of them are left out first; the order stays. */
function chosen(moments: readonly Moment[], most: number): Moment[] {
  const left = moments.toSorted((a, b) => b.weight - a.weight).slice(0, most);
  return moments.filter(one => left.includes(one));
}

/** These go on for a while: the camera comes from far away. */
const LASTING = /^(?:go|soar|hover|chase|howl|fight|dance|stay|perform|follow|battle|surge|burn|glow|feel|look|speak)$/;

/** Where nobody says that it is elsewhere, it's still there. */
function inPlace(moments: readonly Moment[]): Moment[] {
  let where = moments[0]?.where;
  return moments.map(one => {
    if (one.where.isNamed) where = one.where;
    return { ...one, where: where! };
  });
}

/** A face alone is somebody of whom one doesn't know where they are. */
const FACES = /^(?:feel|look|speak)$/;

export function picturesOf(given: readonly Moment[], told: Told, company: Company, seconds: number): Take[] {
  const at = given.findIndex(({ isAlone }) => isAlone);
  // Around a picture that is all of the film, each of the others is one by itself.
  if (at >= 0 && given.length > 1)
    return [given.slice(0, at), given.slice(at, at + 1), given.slice(at + 1)].flatMap(own =>
      picturesOf(own, told, company, seconds),
    );
  const moments = inPlace(given);
  // Who is under a helmet is seen once, when it comes off.
  const isTwice = ({ doing }: Moment, i: number) =>
    doing.deed === 'doff' && moments[i + 1]?.doing.deed === 'reveal' && moments[i + 1]!.doing.pose === 'mask';
  const seen = moments.filter((one, i) => !isTwice(one, i));
  const shown = chosen(withoutIdle(seen, company.cast), mostIn(seconds));
  const places: Moment[][] = [];
  const isApart = new Map(
    shown.map(one => [one, isSmall(one, company) || isLow(one, company, shown) || isNearOnly(one, company, moments)]),
  );
  for (const one of shown) {
    const last = places.at(-1);
    const isNext = last && last[0]!.where.place === one.where.place;
    if (isNext && !isApart.get(one) && !isApart.get(last.at(-1)!)) last.push(one);
    else places.push([one]);
  }
  const ties = tiesIn(told, company);
  return places.map(own =>
    isApart.get(own[0]!)
      ? takeOf(own[0]!, company, moments).take
      : pictureOf(own, { moments, company, ties, told, isOnly: places.length === 1 }),
  );
}

/** These are about what one sees only from near by: a screw in a palm, teeth in a chest, a frog in a lunchbox. */
const SMALL =
  /^(?:underbed|palm|stained|patch|eyes|mask|blank|teeth|hatched|unearthed|over|beyond|storybook|unmirrored|window)$/;
function isSmall({ doing: { deed, pose = '', to = [] } }: Moment, { cast }: Company) {
  if (deed === 'setpiece') return true;
  if (deed !== 'reveal') return false;
  const [vessel] = to.map(id => cast[id]!);
  return (
    SMALL.test(pose) ||
    (/^(?:inside|under)$/.test(pose) && vessel !== undefined && vessel.high < 0.5 && !isHung(vessel.name))
  );
}

/** Ducklings on their way are lost between the legs of people: they are seen by themselves first. */
const isLow = ({ doing: { deed, by, to = [], what, mount } }: Moment, { cast }: Company, shown: readonly Moment[]) =>
  /^(?:go|pass|dance|hop)$/.test(deed) &&
  mount === undefined &&
  what === undefined &&
  !to.length &&
  by.length > 0 &&
  by.every(id => !cast[id]!.look && isCreature(cast[id]!.name) && cast[id]!.high < 0.45) &&
  shown.some(one => one.doing.by.some(id => cast[id]!.look && cast[id]!.name === 'person'));

interface Whole {
  told: Told;
  moments: readonly Moment[];
  company: Company;
  ties: readonly Tie[];
  /** The film stays there. */
  isOnly: boolean;
}

function pictureOf(own: readonly Moment[], whole: Whole): Take {
  const { moments, company, ties } = whole;
  const played = own.map(one => takeOf(one, company, moments)) as [Played, ...Played[]];
  const [first] = played;
  const there = whoIsThere(own, played, whole);
  const { deed = '', to = [] } = first.take.beat ?? {};
  // Whoever bows does so before somebody, and that is a picture of both.
  const isFace = FACES.test(deed) || (/^(?:land|pose|leave)$/.test(deed) && to.length > 0);
  const isLaid =
    first.take.beat?.deed === 'stay' && ties.some(({ one, how }) => how !== 'of' && !company.cast[one]!.look);
  if (
    played.length === 1 &&
    !isFace &&
    !isLaid &&
    !isLaden(first.take) &&
    !isAwaited(first.take) &&
    !isCaught(first.take) &&
    !isToppled(first.take) &&
    !isRinging(first.take) &&
    !isTorn(first.take) &&
    !isWithoutDoer(first.take) &&
    there.every(id => first.ids.includes(id))
  )
    return { ...first.take, isWide: isWide(own[0]!, company) };
  const ridden = riddenBy(ties, whole);
  for (const id of ridden.values()) if (there.includes(id)) there.splice(there.indexOf(id), 1);
  const link = (id: number) => there.indexOf(id);
  const isThere = ({ one, at }: Tie) => there.includes(one) && there.includes(at);
  const linked = (all: readonly Tie[]) =>
    all.filter(isThere).map(tie => ({ ...tie, one: link(tie.one), at: link(tie.at) }));
  const each = 1 / played.length;
  const acts = played.map(({ take, ids }, i): Act => {
    const { event } = own[i]!;
    return {
      take,
      ids: ids.map(link),
      ties: event ? linked(tiesOf(event, company)) : [],
      from: i === 0 ? 0.04 : i * each,
      till: (i + 1) * each,
    };
  });
  const linkOf = (id?: number) => (id === undefined || !there.includes(id) ? undefined : link(id));
  return {
    ...placed(own[0]!.where),
    cast: there.map(id => {
      const { part, ...rest } = company.cast[id]!;
      const mount =
        played.flatMap(({ take, ids }) => take.cast[ids.indexOf(id)]?.mount ?? [])[0] ??
        company.cast[ridden.get(id) ?? -1]?.thing;
      // How they sit or sleep by the time of the first thing that they do.
      const own = played.flatMap(({ take, ids }) => take.cast[ids.indexOf(id)]?.part ?? [])[0];
      const { isSitting, isAsleep } = own ?? part;
      return {
        ...rest,
        mount,
        part: {
          ...part,
          isSitting,
          isAsleep,
          heldBy: linkOf(part.heldBy ?? holderOf(id, played)),
          on: linkOf(part.on),
        },
      };
    }),
    mood: undefined,
    beat: first.take.beat && { ...first.take.beat, by: [], to: [], what: undefined },
    before: [],
    after: [],
    ties: linked(ties),
    share: acts.length,
    acts,
  };
}

/** A child or a puppy that comes to somebody is met with open arms. */
const isAwaited = ({ beat, cast }: Take) =>
  beat?.deed === 'approach' &&
  (beat.to ?? []).some(id => cast[id]!.look && cast[id]!.high > 0.85) &&
  beat.by.every(id => cast[id]!.high < 0.62);

/** Where it rings is half of why one listens. */
const isRinging = ({ beat, cast, where }: Take) =>
  beat?.deed === 'shake' && where !== undefined && beat.by.some(id => /phone|clock|bell/.test(cast[id]!.name));

/** What is larger than a table is on none when somebody knocks it over. */
const isToppled = ({ beat, cast }: Take) =>
  beat?.deed === 'tip' && ((beat.to ?? []).some(id => cast[id]!.high > 0.6) || beat.by.some(id => cast[id]!.look));

/** What flies from one to the other is seen with both. */
const isCaught = ({ beat, cast }: Take) =>
  beat?.deed === 'throw' && /\b(?:catch|caught)/.test(beat.told ?? '') && (beat.to ?? []).some(id => cast[id]!.look);

/** What an animal has with it is only seen where everybody is drawn with what is theirs. */
const isLaden = ({ cast }: Take) =>
  cast.some(({ part }) => part.heldBy !== undefined && !cast[part.heldBy]?.look && cast[part.heldBy]);

/** "Witches on brooms", "a boy on a bike": each rides one. */
function riddenBy(ties: readonly Tie[], { company: { cast, members } }: Whole) {
  const isRidden = (id: number) =>
    members.some(one => one.ids.includes(id) && !one.isBorrowed && SORTS.mount(one) && !SORTS.seat(one));
  return new Map(
    ties
      .filter(({ one, how, at, spot }) => how === 'on' && !spot && cast[one]!.look && isRidden(at))
      .map(({ one, at }) => [one, at]),
  );
}

/** Everybody who does something there, and all else that is named, unless it is only worn. */
function whoIsThere(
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

/** "Brings in the tea": in whose hand it is when they come. */
function holderOf(id: number, [{ take, ids }]: readonly [Played, ...Played[]]) {
  const holder = take.cast[ids.indexOf(id)]?.part.heldBy;
  return holder === undefined ? undefined : ids[holder];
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

/** A raven on a shoulder is no dot in a wide land. */
function isWide({ doing, where, poise }: Moment, { cast }: Company) {
  const isSmall = doing.by.some(
    id => cast[id]!.high <= 0.25 || cast[id]!.part.on !== undefined || poise.get(id)?.on !== undefined,
  );
  return LASTING.test(doing.deed) && doing.by.length > 0 && !isSmall && makerFor(where) !== nowhere;
}

/** Nobody only stands there who does something later, or has done it: that would be time without anything to see. */
function withoutIdle(moments: readonly Moment[], cast: Company['cast']): readonly Moment[] {
  const isIdle = ({ doing, weight }: Moment) => doing.deed === 'stay' && weight < 2;
  const busy = new Set(moments.flatMap(one => (isIdle(one) ? [] : idsOf(one.doing))));
  const isFull = moments.filter(one => !isIdle(one)).length > 1;
  const left = moments.filter(one => {
    if (!isIdle(one) || one.weight === SIGHTS.place) return true;
    const isThing = one.weight === SIGHTS.thing || !one.doing.by.some(id => cast[id]!.look);
    return !(isFull && isThing) && one.doing.by.some(id => !busy.has(id));
  });
  return left.length ? left : moments;
}
