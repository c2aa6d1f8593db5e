import type { Event, Told } from '../../language/grammar/told';
import type { Company, Member } from './cast';
import { doneIn } from './deeds';
import type { Told as Doer, Doing } from './rows';
import type { Place } from './where';

/** What is to be seen of a wish, in the order in which it happens. */
export interface Moment {
  doing: Doing;
  event?: Event;
  where: Place;
  /** How much of the wish is lost without it. */
  weight: number;
}

export const filled = (event: Event, { members }: Company): Doer => {
  const of = (ids: readonly number[]): Member[] => ids.flatMap(id => members[id] ?? []);
  return {
    event,
    // What a hand does, somebody does.
    by: of(event.by).map(one =>
      one.named.kind === 'part' && one.isAlive ? { ...one, named: { ...one.named, kind: 'person' } } : one,
    ),
    what: of(event.what),
    to: of(event.to),
    at: event.where.flatMap(({ how, id }) => (members[id] ? { ...members[id], how } : [])),
  };
};

/** Whoever only is there is seen with all else that they do. */
const STILL = /^(?:stay|stand)$/;
const INWARD = /^(?:look|feel|speak)$/;

export function momentsOf(told: Told, company: Company, whereOf: (event?: Event) => Place): Moment[] {
  const last = told.events.length - 1;
  return told.events.flatMap((event, i) => {
    const done = event.isNot ? [] : (doneIn(filled(event, company)) ?? []);
    return done.map(doing => ({
      doing,
      event,
      where: whereOf(event),
      weight: (doing.isSlight || STILL.test(doing.deed) ? 0 : INWARD.test(doing.deed) ? 1 : 2) + (i === last ? 2 : 0),
    }));
  });
}
