import type { Event, Told } from '../../../../models/language/grammar/told';
import type { Take } from '../../takes/take';
import type { Company } from '../cast';
import type { Wheres } from '../where';
import { afloatIn } from './afloat';
import { raceIn } from './races';
import { overlandIn } from './roads';
import { windowIn } from './windows';

/** "Catches a mermaid, and they both scream": two things that happen. */
const apart = (event: Event): Event[] =>
  event.through && !LETS.test(event.through.verb)
    ? [
        {
          ...event,
          verb: event.through.verb,
          by: event.through.by,
          what: event.by.filter(id => !event.through!.by.includes(id)),
          through: undefined,
        },
        event,
      ]
    : [event];
const LETS = /^(?:let|make|have|see|watch|hear|help|get|feel|notice|spot)$/;

/** "Chased by dogs": the dogs do it. */
function active(event: Event, { named }: Told): Event {
  const doers = event.where
    .filter(({ how, id }) => how === 'by' && /^(?:person|animal)$/.test(named[id]!.kind))
    .map(({ id }) => id);
  return doers.length && !event.what.length && /\w(?:ed|en) by\b/i.test(event.told)
    ? { ...event, by: doers, what: event.by, where: event.where.filter(({ how }) => how !== 'by') }
    : event;
}

/** Whoever jumps from high up is seen falling. */
const DIVES =
  /\b(?:jump|leap|div|plung|hop)(?:s|es|ed|ing)? (?:off|from|down|over) (?:an? |the |his |her |their )?(?:\p{L}+ ){0,2}(?:cliff|rock|waterfall|balcony|diving board|springboard|bridge|tower)\b/iu;

/** Whoever sits there goes nowhere. */
const SITS =
  /\b(?:sits?|sitting|sat)(?: \p{L}+){0,2} on (?:an? |the |his |her |their )(?:edge of (?:a|the) )?(?:\p{L}+ )?(?:pier|dock|jetty|cliff)\b(?!.*\b(?:fish\w*|jumps?|boat|ship|whale|shark|mermaid)\b)/iu;
/** Whoever has their head on the glass is seen from near by. */
const LEANS =
  /\b(?:lean|rest|press|put|lay)(?:s|es|ing)? (?:(?:his|her|their) (?:head|forehead|face|nose|cheek) )?(?:on|against|to|at) the (?:\p{L}+ )?(?:window|glass)\b/iu;

/** A ring is small, and one wants to see both of their faces. */
const VOWS =
  /\bpropos(?:es?|ed|ing|al)\b|\b(?:on|down on) one knee\b|\b(?:engagement|wedding) ring\b|\bmarry (?:me|him|her)\b|\b(?:kiss|hugs?\b|hugging)[^.!?]{0,50}\b(?:boat|balloon|canoe)\b|\b(?:boat|balloon|canoe)\b[^.!?]{0,40}\bkiss/iu;

/** What happens to the boat, or in the water, one sees from there. */
const SINKS = /\b(?:drops?|falls?|sinks?|capsiz\w*|tips?|overboard|jumps?)\b/i;

/** On the water, on a road, in a race or behind a window: nothing where the wish is about something else. */
export function voyageFor(given: Told, text: string, company: Company, wheres: Wheres): Take | undefined {
  if (DIVES.test(text) || LEANS.test(text) || SITS.test(text) || (VOWS.test(text) && !SINKS.test(text)))
    return undefined;
  const told = { ...given, events: given.events.flatMap(apart).map(event => active(event, given)) };
  return (
    windowIn(told, company, wheres) ??
    afloatIn(told, text, company, wheres) ??
    raceIn(told, company, wheres) ??
    overlandIn(told, company, wheres)
  );
}
