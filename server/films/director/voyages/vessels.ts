/*
 * Works out from the words of a wish which craft its people are in, and on what water that craft
 * is seen. craftIn tries its rules in order, from a boat that is named to one that is only
 * implied, and the first that holds wins. Its undefined means that nothing speaks of a voyage,
 * while the craft 'none' is still a result. onWater then takes that craft and the whole text, and
 * swaps a place without water for one that has it.
 */
import type { Event, Told } from '../../../../models/language/grammar/told';
import type { Member } from '../cast';
import type { Place } from '../where';
import { type Afloat, craftOf, isSwimmer, STILL, WATER } from './crafts';

/** In which boat they are, and on which water. */

/** In a boat of their own, though nobody says so. */
const AFLOAT = /^(?:row|paddle|sail|fish|canoe|kayak|capsize)$/;
const SAILORS = /^(?:sailor|fisherman|fisher|captain|pirate|viking|ferryman|angler|skipper)$/;
/** In what they are: a boat that is named, or that there has to be. */
export function craftIn({ named, events }: Told, living: readonly Member[]): Afloat | undefined {
  const boats = named.flatMap(one => {
    const craft = craftOf(one);
    return craft ? [{ craft, vessel: one }] : [];
  });
  // "Rows out to a sinking ship": in another boat.
  const goal = events
    .filter(({ verb }) => AFLOAT.test(verb) || verb === 'swim')
    .flatMap(({ where }) => where)
    .find(({ how, id }) => /^(?:to|towards?|past|at)$/.test(how) && boats.some(({ vessel }) => vessel.id === id))?.id;
  // The one boat that is named is where they are heading, so they sit in a rowboat and the id of
  // the other is kept as goal. With two boats named this doesn't hold, and one of them is taken
  // below.
  if (goal !== undefined && boats.length === 1) return { craft: 'rowboat', goal };
  // A craft that matches STILL is taken only when no other is named. The repeats do no harm, as
  // only the first is read.
  const [boat] = [...boats.filter(({ craft }) => !STILL.test(craft)), ...boats];
  if (boat) return boat;
  const isWet = ({ where }: Event) => where.some(({ how, id }) => INTO.test(how) && WATER.test(named[id]!.noun));
  // In a teapot one sails, too.
  const isIn = ({ how, id }: { how: string; id: number }) => /^(?:in|on)$/.test(how) && named[id]!.kind === 'thing';
  if (
    events.some(({ verb, by, what, where }) => AFLOAT.test(verb) && by.length > 0 && !what.length && !where.some(isIn))
  )
    return { craft: 'rowboat' };
  if (living.length && named.some(({ name }) => /\bfishing rod$/.test(name))) return { craft: 'rowboat' };
  const isAtSea = living.some(isSwimmer) || named.some(({ noun }) => /^(?:iceberg|reef)$/.test(noun));
  // This has to stand before the wet rule below, where a captain gets only a rowboat.
  if (isAtSea && living.some(one => /^(?:captain|sailor|skipper)$/.test(one.named.noun))) return { craft: 'trawler' };
  if (living.some(one => /^(?:fisherman|fisher|angler)$/.test(one.named.noun))) return { craft: 'rowboat' };
  if (living.length && events.some(event => isWet(event) && IN.test(event.verb)))
    return { craft: living.some(one => SAILORS.test(one.named.noun)) ? 'rowboat' : 'pier' };
  if (
    named.some(({ noun }) => noun === 'lighthouse') &&
    events.some(({ by }) => by.some(id => LIGHT.test(named[id]!.noun) || /^(?:wave|tsunami)$/.test(named[id]!.noun)))
  )
    return { craft: 'none' };
  return undefined;
}
const IN = /^(?:fall|slip|tumble|trip|stumble|pull|drag|push|shove|throw|kick|dive|jump|leap|drop)$/;
const INTO = /^(?:into|in|onto|off|to)$/;
export const LIGHT = /^(?:light|lamp|lighthouse|beam|beacon)$/;

/** Nobody sees a boat from her own deck, or in a street. */
const DRY =
  /\b(?:deck|ship|boat|under water|town|street|room|hall|kitchen|house|lighthouse|pool|outside|hill|nowhere|cliff|beach|shore|pier|waterfall|falls)\b/;
const QUIET = /^(?:rowboat|canoe|raft)$/;
export function onWater(where: Place, { craft }: Afloat, text: string): Place {
  const place = where.place ?? '';
  const usual =
    craft === 'basket'
      ? 'mountains'
      : /\b(?:river|stream|rapids)\b/i.test(text)
        ? 'river'
        : QUIET.test(craft)
          ? 'lake'
          : 'sea';
  const isDry = !place || !where.isNamed || DRY.test(place);
  const isSea = /\b(?:sea|ocean|overboard|cliff|beach|coast|lighthouse)\b/i.test(text);
  // Sea words in the text win over the usual water: a canoe in a "street" gets 'lake', but 'sea'
  // if a beach is mentioned. A place that is kept loses only its fire.
  return {
    ...where,
    place: isDry ? (isSea ? 'sea' : usual) : place,
    told: isDry ? '' : where.told.replace(/\b(?:burning|blazing)\b/gi, ''),
    company: isDry ? ['boat'] : [...where.company, 'boat'],
  };
}
