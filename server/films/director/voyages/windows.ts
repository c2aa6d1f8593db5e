/*
 * Builds the take of people who sit in a vehicle and see something through its window. windowIn
 * gives undefined unless there is a vehicle, a window, somebody inside and a play for each event
 * that isn't negated. Each event becomes a play, the plays become timed turns, and the ids of the
 * company are turned into positions in a smaller cast. On the way doneIn also notes in a shared
 * variable where the vehicle goes, so the events have to be gone through before that is read.
 */
import type { Event, Named, Told } from '../../../../models/language/grammar/told';
import type { Take } from '../../takes/take';
import type { Outside, Turn, Voyage } from '../../takes/voyages/voyage';
import type { Company } from '../cast';
import type { Wheres } from '../where';
import { type Found, mannerOf } from './deeds';
import { linksInto, unmounted, voyageTake } from './taking';
import { timed } from './timing';

/** "She looks out of the window of her train, and a dragon flies past": one sits inside with her. */

const CARRIER = /^(?:train|tram|bus|plane|airplane|aeroplane|submarine|subway|metro|spaceship|carriage|compartment)$/;
const PASSES =
  /^(?:pass|fly|swim|run|appear|glide|gallop|float|drift|follow|race|go|come|wave|jump|chase|land|rise|look|stare|peek|knock)$/;
const WINDOW = /^(?:window|windows|porthole|outside|windowpane|train|plane|bus)$/;

const outsideOf = (noun: string): Outside | undefined =>
  /^(?:sea|ocean|water|waves?)$/.test(noun)
    ? 'sea'
    : /^(?:cloud|sky|air)$/.test(noun)
      ? 'sky'
      : /^(?:space|star|galaxy|moon)$/.test(noun)
        ? 'space'
        : undefined;

export function windowIn(told: Told, company: Company, wheres: Wheres): Take | undefined {
  const { named, events } = told;
  const { members, cast } = company;
  const carrier = named.find(({ noun }) => CARRIER.test(noun));
  if (!carrier || !named.some(({ noun }) => /^(?:window|porthole)s?$/.test(noun))) return undefined;
  // "Out of the window" counts though the bond is to the window and not to the train.
  const isIn = ({ id, bonds }: Named) =>
    [...bonds, ...events.filter(({ by }) => by.includes(id)).flatMap(({ where }) => where)].some(
      bond =>
        (bond.id === carrier.id && /^(?:on|in|inside|aboard|of|out of)$/.test(bond.how)) ||
        /^(?:out of|through|at)$/.test(bond.how),
    );
  const living = members.filter(one => one.ids.length && one.isAlive && !one.isBorrowed && one.named.id !== carrier.id);
  const crew = living.filter(one => one.named.kind === 'person' && isIn(one.named));
  if (!crew.length) return undefined;
  let then: [Outside, Event] | undefined;
  const doneIn = (event: Event): Found | undefined => {
    const { verb, by, what, where, how, told: words } = event;
    // An event without a doer comes in here too, since every holds for an empty list. If the
    // vehicle goes to several waters or skies, the last one stays.
    if (by.every(id => id === carrier.id)) {
      const next = where.map(({ id }) => outsideOf(named[id]!.noun)).find(Boolean);
      if (next) then = [next, event];
      return { play: 'feel' };
    }
    const isCrew = by.every(id => crew.includes(members[id]!));
    if (!isCrew)
      return PASSES.test(verb) &&
        (/^(?:past|by|along)$/.test(event.particle ?? '') ||
          [...what, ...where.map(({ id }) => id)].some(id => WINDOW.test(named[id]!.noun)))
        ? { play: 'passby' }
        : undefined;
    // Asked before the verb, because "is asleep" has the verb "be", which would give 'feel' below.
    if (how.includes('asleep') || /\basleep\b/.test(words)) return { play: 'sleep' };
    return mannerOf(verb) ?? (/^(?:sit|ride|travel|be|read|lean)$/.test(verb) ? { play: 'feel' } : undefined);
  };
  const found = events.filter(({ isNot }) => !isNot).map(event => ({ event, done: doneIn(event) }));
  if (!found.length || found.some(({ done }) => !done)) return undefined;
  const own = crew.flatMap(({ ids }) => ids).slice(0, 2);
  const others = living.filter(one => !crew.includes(one)).flatMap(({ ids }) => ids.slice(0, 4));
  // The order here is the order of the new cast, with the crew first: own [4] and others [2, 3]
  // give [4, 2, 3], so the old id 2 becomes 1. Whoever is left out is dropped from the turns by
  // linked.
  const there = [...new Set([...own, ...others])];
  const { link, linked } = linksInto(there, members);
  const turns = timed(
    found.map(({ event, done }): Omit<Turn, 'from' | 'till'> => ({ ...done!, by: linked(event.by), to: [] })),
  );
  // This works because timed keeps one turn for each found event, in the same order.
  const changes = then && turns[found.findIndex(({ event }) => event === then![1])];
  // Whoever wakes up sees it at once.
  const woken = turns.findLast(({ play, from }) => play === 'wake' && changes !== undefined && from < changes.from);
  const start: Outside = /^(?:plane|airplane|aeroplane)$/.test(carrier.noun)
    ? 'sky'
    : carrier.noun === 'spaceship'
      ? 'space'
      : carrier.noun === 'submarine'
        ? 'sea'
        : 'land';
  // The third value of outside is when the view changes. Two 'feel' turns weigh 0.35 and 0.525, so
  // the second starts at 0.03 + 0.4 * 0.95 = 0.41.
  const voyage: Voyage = {
    craft: 'cabin',
    crew: link(own),
    swimmers: [],
    ashore: [],
    far: [],
    turns,
    outside: then ? [start, then[0], (woken ?? changes)?.from ?? 0] : [start],
    shown: found.map(({ event }) => event.told),
    has: named.filter(({ id, noun }) => id === carrier.id || WINDOW.test(noun)).map(({ id }) => id),
  };
  const where = { ...wheres.main, place: 'train', told: '', company: ['train'] };
  return voyageTake(where, unmounted(there, cast), voyage);
}
