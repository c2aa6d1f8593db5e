import type { Event, Named, Told } from '../../../language/grammar/told';
import type { Company, Member } from '../cast';

/** What a wish tells, for those who look for one kind of event in it. */
export interface Reading {
  told: Told;
  text: string;
  company: Company;
}

/** An event for which there is a picture of its own. */
export interface Found {
  /** By what name its picture is known. */
  pose: string;
  by: readonly number[];
  to?: readonly number[];
  what?: number;
  /** What the first of them rides. */
  mount?: number;
  /** All that is seen in it. */
  events: readonly Event[];
  /** Who or what is drawn there besides, and in nobody's way. */
  drawn?: readonly number[];
  /** What is named and drawn by the picture itself. */
  shown?: readonly number[];
  /** Of what is told, whatever its picture shows without anybody cast for it: a light, the news. */
  shows?: readonly number[];
  /** Where that is, unless the wish says so; `isFixed` if it can be nowhere else. */
  place?: string;
  /** When it looks best, unless the wish says so. */
  hour?: 'night' | 'day' | 'dusk';
  isFixed?: boolean;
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
export const isAlive = ({ kind }: Named) => kind === 'person' || kind === 'animal';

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
  ).find(one => one.named.kind === 'thing' && one.ids.length > 0 && one.high < 0.8);
  return small?.ids[0];
}
