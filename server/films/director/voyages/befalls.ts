/*
 * Works out what an event means on the water by answering a set of yes-or-no questions about it
 * and handing them to deedOf, which picks the play. The answers come from who does it, whom or
 * what it is done to, and the places named. Only travel by balloon is settled here, before deedOf
 * is asked.
 */
import type { Event, Named, Told } from '../../../../models/language/grammar/told';
import type { Company, Member } from '../cast';
import { craftOf, WATER } from './crafts';
import { deedOf } from './deeds';
import { LIGHT } from './vessels';

export const isWave = ({ noun }: Named) => /^(?:wave|tsunami|flood|tidal wave|breaker)$/.test(noun);

/** What an event means for those who are on the water. */
export function doneIn(
  event: Event,
  { named }: Told,
  { members }: Company,
  swimmers: readonly Member[],
  vessel?: Named,
) {
  const { by, what, to, where, particle = '', told } = event;
  const of = (ids: readonly number[]) => ids.map(id => members[id]!);
  const doers = of(by);
  const swimsIn = ({ named: { id } }: Member) => swimmers.some(one => one.named.id === id);
  // Any craft counts as well as water, because one goes overboard off a boat as much as into the
  // sea.
  const isWet = ({ id }: { id: number }) =>
    WATER.test(named[id]!.noun) || id === vessel?.id || craftOf(named[id]!) !== undefined;
  const falls = named.some(({ noun }) => noun === 'waterfall');
  // Whoever flies in a balloon is on their way in it; a gull beside it flies by itself.
  const isAboard = vessel && craftOf(vessel) === 'basket' && doers.some(one => one.name === 'person');
  if (isAboard && /^(?:fly|soar|travel|hover|rise)$/.test(event.verb)) return { play: 'go' } as const;
  // Where every doer has to fit, their number is asked for too, since every is true of an empty
  // list and an event without doers would otherwise pass as one by swimmers, beasts and the boat
  // at once.
  return deedOf({
    event,
    isSwimmer: doers.length > 0 && doers.every(one => swimsIn(one)),
    isPerson: doers.some(one => (one.isAlive || one.named.id === vessel?.id) && !swimsIn(one)),
    isBoat: doers.length > 0 && by.every(id => id === vessel?.id),
    isNobody: !doers.length,
    isWave: doers.some(one => isWave(one.named)),
    isBeast: doers.length > 0 && doers.every(one => one.isAlive && one.name !== 'person'),
    isLight: doers.some(one => LIGHT.test(one.named.noun)),
    isToSomebody: of([...what, ...to]).some(one => one.isAlive),
    isToThing: of(what).some(one => !one.isAlive && one.named.id !== vessel?.id),
    isAimed: where.some(
      ({ how, id }) => /^(?:for|into|against|on|towards?|to)$/.test(how) && OBSTACLES.test(named[id]!.noun),
    ),
    isOverboard:
      /\boverboard\b/i.test(told) ||
      where.some(one => /^(?:into|in|off|out of|over|from|onto|to)$/.test(one.how) && isWet(one)) ||
      (/^(?:in|off|over|out)$/.test(particle) && !where.length),
    isOverFalls:
      falls &&
      where.some(({ how, id }) => /^(?:over|down|off|into|towards?)$/.test(how) && named[id]!.noun === 'waterfall'),
  });
}

/**
 * Matched against the whole noun, and only after words of aim: "into the iceberg" is aimed,
 * "beside the iceberg" is not.
 */
const OBSTACLES = /^(?:rocks?|iceberg|reef|pier|bridge|cliffs?|ice|ship|boat|lighthouse|island)$/;
