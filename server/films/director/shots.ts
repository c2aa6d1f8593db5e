import type { Told } from '../../../models/language/grammar/told';
import { isCreature } from '../doers';
import { makerFor } from '../sets/index';
import { nowhere } from '../sets/nowhere';
import { asDressed } from '../takes/dressing';
import type { Act, Take, Tie } from '../takes/take';
import { isHung } from '../takes/whole/hung';
import { isAmongOthers } from './among';
import type { Company } from './cast';
import { type Moment, SIGHTS } from './moments';
import { isNearOnly } from './near';
import { type Whole, whoIsThere } from './present';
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
  return places.map(own => {
    const by = clothedBy(company, moments.slice(0, moments.indexOf(own[0]!)));
    return isApart.get(own[0]!)
      ? takeOf(own[0]!, by, moments).take
      : pictureOf(own, { moments, company: by, ties, told, isOnly: places.length === 1 });
  });
}

/** Whoever took off a crown in the picture before has none in this one, wherever the crown is. */
const clothedBy = (company: Company, before: readonly Moment[]): Company => ({
  ...company,
  cast: [
    ...asDressed(
      company.cast,
      before.map(({ doing }) => ({ ...doing, from: 0, till: 1 })),
    ),
  ],
});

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
    !isAmongOthers(first.take) &&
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

/** "Brings in the tea": in whose hand it is when they come. */
function holderOf(id: number, [{ take, ids }]: readonly [Played, ...Played[]]) {
  const holder = take.cast[ids.indexOf(id)]?.part.heldBy;
  return holder === undefined ? undefined : ids[holder];
}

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
