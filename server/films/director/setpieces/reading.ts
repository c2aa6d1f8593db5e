import type { Event, Named, Told } from '../../../../models/language/grammar/told';
import type { Hour } from '../../sets/set';
import type { Company, Member } from '../cast';
import type { Place } from '../where';

/** What a wish tells, for those who look for one kind of event in it. */
export class Reading {
  constructor(
    readonly told: Told,
    readonly text: string,
    readonly company: Company,
    readonly where: Place,
    /** More is told than that. */
    readonly isPart = false,
  ) {}

  /** Nobody says where that is. */
  get isAnywhere() {
    return !this.where.isNamed;
  }
  get events() {
    return this.told.events.filter(one => !one.isNot);
  }
  event(verb: RegExp, fits: (event: Event) => boolean = () => true): Event | undefined {
    return this.events.find(one => verb.test(one.verb) && fits(one));
  }
  says(words: RegExp) {
    return words.test(this.text);
  }
  named(noun: RegExp): Named | undefined {
    return this.told.named.find(one => noun.test(one.noun) || noun.test(one.name));
  }
  /** All that is called so, for what a picture draws by itself. */
  called(noun: RegExp): readonly number[] {
    return this.told.named.filter(one => noun.test(one.noun) || noun.test(one.name)).map(({ id }) => id);
  }
  members(ids: Ids): readonly Member[] {
    return membersOf(this, ids).filter(one => one.ids.length > 0 && !one.isBorrowed);
  }
  get all(): readonly Member[] {
    return this.members(this.told.named.map(({ id }) => id));
  }
  get alive(): readonly Member[] {
    return this.all.filter(one => one.isAlive && one.named.kind !== 'part');
  }
  /** "Over the rainbow": who or what is there, so told. */
  at(event: Event, how: RegExp): Named | undefined {
    const bond = event.where.find(one => how.test(one.how));
    return bond && this.told.named[bond.id];
  }
}

/** An event for which there is a picture of its own. */
export interface Found {
  /** By what name its picture is known. */
  pose: string;
  by: Ids;
  to?: Ids;
  what?: number;
  /** What the first of them rides. */
  mount?: number;
  /** All that is seen in it. */
  events: readonly Event[];
  /** Who or what is drawn there besides, and in nobody's way. */
  drawn?: Ids;
  /** Of what is told, whatever its picture draws without anybody cast for it: a ball, a light, the news. */
  shows?: Ids;
  /** Where that is, unless the wish says so; `isFixed` if it can be nowhere else. */
  place?: string;
  /** When it looks best, unless the wish says so. */
  hour?: Hour;
  isFixed?: boolean;
  /** It is all of the film, whatever else is told: nobody else is there, and nothing is in anybody's hands. */
  isAlone?: boolean;
  /** Nothing else shows that, whatever more is told. */
  isOwn?: boolean;
  /** It has its own water and its own roads: nobody travels elsewhere for it. */
  isWhole?: boolean;
}
export type Reader = (reading: Reading) => Found | undefined;

type Ids = readonly number[];
export const membersOf = ({ company }: Reading, ids: Ids): Member[] => ids.flatMap(id => company.members[id] ?? []);
/** Their places in the cast. */
export const castOf = (reading: Reading, ids: Ids): number[] => [
  ...new Set(
    membersOf(reading, ids)
      .filter(one => !one.isBorrowed || one.isAlive)
      .flatMap(one => one.ids),
  ),
];
/** More than so many are a heap. */
const HEAP = 5;
export const idsOf = (members: readonly Member[]): number[] => members.flatMap(({ ids }) => ids.slice(0, HEAP));
export const isAlive = ({ kind }: Named) => kind === 'person' || kind === 'animal';

/** An animal, or one who stands on two legs. */
export const isAnimal = (reading: Reading, id: number) => {
  const one = reading.told.named[id];
  return one !== undefined && (one.kind === 'animal' || /folk$/.test(one.noun));
};

/** Whoever does it is somebody, and is drawn. */
export const doersOf = (reading: Reading, { by }: Event) =>
  castOf(
    reading,
    by.filter(id => isAlive(reading.told.named[id]!) || reading.company.members[id]?.isAlive),
  );
/** … and whoever is said to be with them. */
export const companyOf = (reading: Reading, event: Event) => [
  ...new Set([
    ...doersOf(reading, event),
    ...castOf(
      reading,
      [...event.where, ...event.by.flatMap(id => reading.told.named[id]!.bonds)]
        .filter(({ how, id }) => how === 'with' && isAlive(reading.told.named[id]!))
        .map(({ id }) => id),
    ),
  ]),
];
export const isIn = ({ by, what, to, where }: Event, id: number) =>
  [...by, ...what, ...to].includes(id) || where.some(one => one.id === id);
/** Things that are told with it, wherever that is. */
export const objectsOf = ({ told }: Reading, { what, to, where }: Event): Named[] =>
  [...what, ...to, ...where.map(({ id }) => id)].map(id => told.named[id]!);

/** All that happens with these verbs, besides what a picture is about. */
export const besides = ({ told: { events } }: Reading, first: readonly Event[], verbs: RegExp) =>
  events.filter(one => first.includes(one) || (!one.isNot && verbs.test(one.verb)));

/** "With a coffee", "holding a flower": what the first of them has in their hand. */
export function heldIn(reading: Reading, events: readonly Event[]): number | undefined {
  const held = events.flatMap(({ where, by }) => [
    ...where.filter(({ how }) => how === 'with'),
    ...by.flatMap(id => reading.told.named[id]!.bonds.filter(({ how }) => how === 'with')),
  ]);
  const small = membersOf(
    reading,
    held.map(({ id }) => id),
  ).find(one => one.named.kind === 'thing' && one.ids.length > 0 && one.high < 0.8 && one.name !== 'spectacles');
  return small?.ids[0];
}

/** Of all that happens, what one sees in a picture for these verbs: the rest is shown after it, or told to be missing. */
export const seenIn = ({ events }: Reading, verbs: RegExp): readonly Event[] =>
  events.filter(({ verb }) => verbs.test(verb));

/** "While a storm beats against the windows": the sky does that anywhere. */
const isWeather = ({ told: { named } }: Reading, { by }: Event) =>
  by.length > 0 && by.every(id => named[id]!.kind === 'weather');
/** Nothing else happens: these events, and whatever goes with them. */
export const isAll = (reading: Reading, events: readonly Event[], verbs?: RegExp) =>
  reading.events.every(one => events.includes(one) || verbs?.test(one.verb) === true || isWeather(reading, one));

export const idOf = ({ id }: Named) => id;
/** The first that happens like that. */
export const find = ({ told }: Reading, fits: (event: Event) => boolean) =>
  told.events.find(one => !one.isNot && fits(one));
/** All that is called so, by its noun or its whole name. */
export const named = ({ told }: Reading, words: RegExp) =>
  told.named.filter(one => words.test(one.noun) || words.test(one.name));
/** Everybody who lives, and the people among them. */
export const alive = (reading: Reading) => castOf(reading, reading.told.named.filter(isAlive).map(idOf));
export const folk = (reading: Reading) => alive(reading).filter(id => reading.company.cast[id]!.look);
/** Everybody who is told of, whatever they do; `allOf`: those who do it first. */
export const everybody = (reading: Reading) => idsOf(reading.alive);
export const allOf = (reading: Reading, first: readonly number[] = []) => [
  ...new Set([...first, ...everybody(reading)]),
];
export const isPerson =
  ({ company }: Reading) =>
  (id: number) =>
    company.cast[id]?.look !== undefined;
export const notIn = (all: readonly number[]) => (id: number) => !all.includes(id);
/** Whoever and whatever is there besides these. */
export const rest = (reading: Reading, ...but: readonly unknown[]) =>
  idsOf(reading.all.filter(one => !but.includes(one)));
/** All that doesn't live, places too. */
export const things = ({ told }: Reading) => told.named.filter(one => !isAlive(one)).map(idOf);
/** … and without them. */
export const portable = ({ told }: Reading) =>
  told.named.filter(one => !isAlive(one) && one.kind !== 'place').map(idOf);
