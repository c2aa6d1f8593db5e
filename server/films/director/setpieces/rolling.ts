/*
 * Builds two pictures around one leading event each: something that rolls off while others run
 * after it, and somebody who carries a container full of goods. Both follow the bonds of a named
 * thing to what it consists of, and give undefined as soon as a needed part is missing. In the
 * first, what rolls, who is there and what it came from are worked out in that order, each leaving
 * out the ones before, so that nobody gets two roles by accident.
 */
import { isIndoors } from '../places';
import { SORTS } from '../sorts';
import { besides, castOf, companyOf, doersOf, find, idOf, isAlive, membersOf, named, type Reader } from './reading';

/** What rolls away out of doors, what it falls from, and who runs after it. */

const STILL =
  /^(?:tear|eye|wave|fog|cloud|thunder|credit|camera|drum|mist|smoke|dice|die|sweat|snowball|boulder|car|bus|truck|van|lorry|train|tram|taxi|tank|boat|ship|coin|ring|film|carpet|dough)$/;
const LOST = /^(?:drop|lose|let|carry|release|tear|rip|burst|spill|fall)$/;
const AFTER = /^(?:run|chase|follow|pursue|race|hurry|rush|sprint|dash|look|watch|stare|shout|scream|try|catch|grab)$/;
const SOURCES =
  /^(?:(?:market |fruit |vegetable )?(?:stall|stand)|cart|truck|lorry|tractor|trailer|van|table|bag|(?:grocery|shopping|paper) bag|basket|box|crate|wagon|counter)$/;

export const rolling: Reader = reading => {
  const { told, text, where, company } = reading;
  if (
    (where.place && isIndoors(where.place)) ||
    /\b(?:stairs|steps|bowling|skittles|golf|billiards?|goal)\b/i.test(text)
  )
    return undefined;
  // An id without members fails here. A board only has to be in the cast; anything else must also
  // be a thing of its own, lower than 1.6.
  const rolls = (id: number) => {
    const [one] = company.members[id] ? membersOf(reading, [id]) : [];
    if (one?.named.noun === 'board') return one.ids.length > 0;
    return one !== undefined && one.ids.length > 0 && SORTS.thing(one) && !one.isBorrowed && one.high < 1.6;
  };
  // "A stack of hay bales"
  const all = (ids: readonly number[]) =>
    ids.flatMap(id => [id, ...told.named[id]!.bonds.filter(({ how }) => how === 'of').map(bond => bond.id)]);
  // "A ball rolls" isn't enough, "a ball rolls down the road" is. With a stack of bales, one part
  // that can roll will do.
  const event = find(
    reading,
    one =>
      /^(?:roll|roll off|roll away|roll down|tumble|bounce)$/.test(one.verb) &&
      all(one.by).some(id => !STILL.test(told.named[id]!.noun) && rolls(id)) &&
      // It goes somewhere, and doesn't only turn over.
      /\b(?:off|away|down|along|across|over|out|after|into|through|past|everywhere)\b/i.test(one.told),
  );
  if (!event) return undefined;
  const gone = castOf(reading, all(event.by).filter(rolls));
  const others = besides(reading, [event], AFTER).filter(one => one !== event && doersOf(reading, one).length > 0);
  // Whoever falls is seen to only beside their skateboard.
  const isBoard = all(event.by).some(id => /board$/.test(told.named[id]!.noun));
  const lost = besides(reading, [], LOST).filter(
    one => one !== event && !others.includes(one) && (one.verb !== 'fall' || isBoard || !doersOf(reading, one).length),
  );
  const runners = others.flatMap(one => companyOf(reading, one));
  const owners = lost.flatMap(one => doersOf(reading, one));
  const anybody = castOf(reading, told.named.filter(isAlive).map(idOf));
  // The Set keeps the first mention, so whoever drops something and chases it counts once, as a
  // runner. Owners come next, then anybody else alive, up to four in all.
  const by = [...new Set([...runners, ...owners, ...anybody])].filter(id => !gone.includes(id)).slice(0, 4);
  // A cart that rolls itself is not also what something fell from.
  const sources = named(reading, SOURCES).filter(({ id }) => !event.by.includes(id));
  const from = castOf(reading, sources.map(idOf)).filter(id => !gone.includes(id) && !by.includes(id));
  // A car park is no green place. Green is asked first below, so a farmer's hay bale on a hill
  // gets the hill and not the farm.
  const isGreen = /\b(?:hill\w*|slope|meadow|field|mountain\w*|(?<!car )park|grass\w*)\b/i.test(text);
  return {
    pose: 'rolling',
    by: by.length ? by : gone.slice(0, 1),
    to: from.slice(0, 1),
    what: gone[0],
    drawn: [...gone.slice(1), ...from.slice(1)],
    shows: named(
      reading,
      /^(?:stack|pile|heap|load|hill|slope|street|road|pavement|sidewalk|ground|cobblestones?)$/,
    ).map(idOf),
    events: [...new Set([event, ...lost, ...others])],
    place: isGreen
      ? 'hill'
      : /\b(?:tractor|hay|farmer)\b/i.test(text)
        ? 'farm'
        : /\bmarket\b/i.test(text)
          ? 'market'
          : 'street',
    isFixed: reading.isAnywhere,
    hour: 'day',
    isOwn: true,
  };
};

const TRAYS = /^(?:tray|basket|plate|platter|bowl|box|crate|bag|bucket|armful|stack|pile|tower|mountain|sack)$/;
/** "A tray of bread", "a stack of books": one sees what it is full of. */
export const bearing: Reader = reading => {
  const { told, company, text } = reading;
  // Gives the first thing bound by "of" or "with", or undefined for an empty tray or another noun.
  // Ids are positions in told.named, where 0 is valid, so callers compare with undefined and don't
  // test for truth.
  const full = (id: number) => {
    const one = told.named[id]!;
    return TRAYS.test(one.noun)
      ? one.bonds.filter(({ how }) => /^(?:of|with)$/.test(how)).map(bond => bond.id)[0]
      : undefined;
  };
  const event = find(
    reading,
    one => /^(?:carry|bring|balance|haul|deliver)$/.test(one.verb) && one.what.some(id => full(id) !== undefined),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  const tray = event?.what.find(id => full(id) !== undefined);
  // The check for an empty by has to stand before the look into the cast, which relies on by[0].
  if (!event || tray === undefined || !by.length || !company.cast[by[0]!]!.look || /\b(?:head|trunk)\b/i.test(text))
    return undefined;
  // A basket of puppies fails, as they are alive; loaves below 0.6 pass.
  const goods = membersOf(reading, [full(tray)!]).find(one => SORTS.thing(one) && !one.isAlive && one.high < 0.6);
  const what = goods?.ids[0];
  if (what === undefined) return undefined;
  // Whoever drops or loses it on the way has another picture.
  if (
    told.events.some(
      one => one !== event && !/^(?:smile|walk|go|come|sing|whistle|be|wear|smell|steam)$/.test(one.verb),
    )
  )
    return undefined;
  // The first of the goods goes into what and only the rest into drawn. The assertion on goods
  // holds because what was taken from it.
  return {
    pose: 'bearing',
    by,
    to: castOf(reading, [tray]).slice(0, 1),
    what,
    drawn: goods!.ids.slice(1),
    shows: [tray, ...named(reading, /^(?:moustache|beard)$/).map(idOf)],
    events: besides(reading, [event], /^(?:smile|walk|go|come|sing|whistle|be)$/),
    place: 'street',
    isOwn: true,
  };
};
