import type { Event, Told } from '../../language/grammar/told';
import type { Company, Member } from './cast';
import type { Moment } from './moments';
import { type Doing, idsOf } from './rows';
import { SORTS } from './sorts';
import type { Wheres } from './where';

/**
 * Whoever is named in an event is seen, whatever became of its verb: where the deed that was found leaves somebody or something
 * out, there is a moment more, in which the others are at it.
 */
const TOUCHES = /^(?:with|at|on|onto|into|against|behind|after|to)$/;
const WORTH = 1.5;

export function withAll(moments: readonly Moment[], told: Told, company: Company, wheres: Wheres): Moment[] {
  const { members, cast } = company;
  const left = [...moments];
  const isFilmed = (id: number): boolean =>
    cast[id]!.part.isHidden === true ||
    cast[id]!.part.heldBy !== undefined ||
    left.some(({ doing }) => [...idsOf(doing), doing.mount].includes(id)) ||
    cast.some(({ part }, other) => part.on === id && left.some(({ doing }) => idsOf(doing).includes(other)));
  for (const [i, event] of told.events.entries()) {
    if (event.isNot) continue;
    // Of many, one is enough.
    const missing = namedIn(event, members).flatMap(ids => (ids.some(isFilmed) ? [] : ids));
    if (!missing.length) continue;
    const doers = event.by.flatMap(id => members[id]!.ids).filter(id => !missing.includes(id));
    const alive = doers.filter(id => members.some(one => one.isAlive && one.ids.includes(id)));
    const isDone = event.what.some(id => members[id]!.ids.some(one => missing.includes(one)));
    const isPlayed = left.some(one => one.event === event);
    const doing: Doing = alive.length
      ? { deed: isPlayed || !isDone ? 'look' : 'work', by: alive, to: missing, told: event.told }
      : { deed: 'stay', by: [...doers, ...missing], told: event.told };
    const after = left.findLastIndex(one => one.event !== undefined && told.events.indexOf(one.event) <= i);
    left.splice(after + 1, 0, { doing, event, where: wheres.of(event), weight: WORTH, poise: new Map() });
  }
  return left;
}

/** Things that are near by belong to the place, if nobody does anything with them. */
const namedIn = ({ by, what, to, where }: Event, members: readonly Member[]) =>
  [
    ...[...by, ...what, ...to].map(id => members[id]!),
    ...where.flatMap(({ how, id }) => (TOUCHES.test(how) && members[id]!.isAlive ? members[id]! : [])),
  ]
    .filter(one => !one.isBorrowed && /^(?:person|animal|thing)$/.test(one.named.kind))
    // What somebody wears is on them.
    .filter(one => one.isAlive || !(SORTS.worn(one) || SORTS.plant(one) || SORTS.fire(one)))
    .map(({ ids }) => ids)
    .filter(ids => ids.length);
