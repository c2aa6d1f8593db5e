/*
 * Checks a told scene against four pictures at sea and answers with a pose, the ids taking part,
 * the events and what is shown, or with undefined if the scene doesn't fit. Each reader looks for
 * its lighthouse or ship first, then refuses on who is alive and on verbs outside its list, and
 * builds the result last. The three ship readers share `shipIn`, so one word that makes it another
 * sort of ship turns them away; only `phantom` has a second chance. Nothing is kept between calls.
 */
import type { Event } from '../../../../../models/language/grammar/told';
import { idsOf, isAll, type Reader, type Reading } from '../reading';

/** Lighthouses and tall ships. */

/** "A lighthouse at night: the light goes out, and something answers." */
export const darkened: Reader = reading => {
  // Only these exact forms refuse: "climbs" does, "climbing" doesn't.
  const house = reading.says(/\b(?:light ?house|beacon)\b/i) && !reading.says(/\b(?:stairs|climbs|rows)\b/i);
  // Verbs such as "be" and "come" are too common to prove anything, so the event must also have a
  // light in it and a telling word. "The light goes out" passes by "go", the light and "out".
  const dies =
    house &&
    reading.event(
      /^(?:go|die|fail|turn|stop|flicker|switch|blow|extinguish|lose|dim|be|light|come|shine)$/,
      one =>
        isLight(reading, one) &&
        /\b(?:out|dies|died|fail\w*|off|stops?|dims?|flickers?|dark|lights?|on|again)\b/i.test(one.told),
    );
  // Persons only: an animal is neither counted against the limit below nor put in `by`, and it
  // doesn't prevent `isWild`.
  const others = reading.alive.filter(one => one.named.kind === 'person');
  // One that only shines is looked at for the weather around it.
  const isWild = house && !others.length && reading.says(/\b(?:\w*storm\w*|waves?|tempest|hurricane|ships?|boats?)\b/i);
  if (!dies && !isWild) return undefined;
  // In the wild case `dies` is no event, so `own` then holds just the events with lights and those
  // whose verb is in `COMES`, as in "something answers".
  const own = reading.events.filter(one => one === dies || isLight(reading, one) || COMES.test(one.verb));
  // Ids are counted, not entries: a single entry with two ids gives 2 and is refused.
  if (
    others.flatMap(({ ids }) => ids).length > 1 ||
    !isAll(reading, own, /^(?:be|rain|storm|crash|hit|break|beat|rage|roar|roll|pass|sail|go|guide|shine|save|come)$/)
  )
    return undefined;
  return {
    pose: 'darkened',
    by: idsOf(others),
    events: reading.events,
    shows: reading.called(
      /^(?:lighthouse|light|lamp|beam|lantern|water|sea|wave|cliff|rock|door|thing|something|creature|monster|shape|ship|second|coast|storm|rain)s?$/,
    ),
    place: 'sea',
    hour: 'night',
    isFixed: true,
  };
};
/**
 * Looks at doers and objects alike, so a lamp that is blown out counts as much as one that dies.
 * The ids must be positions in `told.named`.
 */
const isLight = ({ told: { named } }: Reading, { by, what }: Event) =>
  [...by, ...what].some(id => /^(?:light|lamp|beam|lantern|lighthouse|beacon|flame)$/.test(named[id]!.noun));
const COMES =
  /^(?:move|rise|come|stir|surface|swim|wake|emerge|appear|answer|light|shine|blink|glow|reply|stand|turn|look|breathe|wait|hold)$/;

const SHIP = /^(?:ship|galleon|frigate|sailing ship|pirate ship|brig|schooner|man-of-war|warship|vessel)$/;
/**
 * Tested on what the scene says, not on the ship's own name: a galleon under a dark sky is refused
 * for "sky".
 */
const OTHERWISE =
  /\b(?:space ?ship|star ?ship|air ?ship|steam ?ship|cruise|cargo|container|rocket|sand|desert|sky|bottle|toy|iceberg|planet|laser)s?\b/i;
const shipIn = (reading: Reading) => (reading.says(OTHERWISE) ? undefined : reading.named(SHIP));

/** "A pirate ship in a storm, the captain laughing at the wheel." */
export const tempest: Reader = reading => {
  const ship = shipIn(reading);
  if (!ship || !reading.says(/\b(?:\w*storm\w*|tempest|lightning|(?:huge|giant|big|high) waves|hurricane)\b/i))
    return undefined;
  const crew = reading.alive.filter(one => one.named.kind !== 'part');
  // One id at most, and no animal even if it is alone.
  if (crew.flatMap(({ ids }) => ids).length > 1 || crew.some(one => one.named.kind === 'animal')) return undefined;
  // The verbs allowed depend on whether somebody is aboard. "Laugh" and "steer" need a crew;
  // "toss", "pitch" and "catch" pass only without one.
  const sails = crew.length
    ? /^(?:laugh|steer|stand|hold|grin|shout|smile|sail|fight|be|hit|strike|rage|turn|scream|sing|flash|roll)$/
    : /^(?:hit|strike|sail|rock|fight|be|rage|roll|toss|climb|pitch|battle|flash|crash|break|ride|burn|catch|split)$/;
  if (!isAll(reading, [], sails)) return undefined;
  return {
    pose: 'tempest',
    by: idsOf(crew),
    events: reading.events,
    shows: reading.called(
      /^(?:.*ship|galleon|frigate|vessel|schooner|brig|mast|sail|wheel|helm|deck|wave|lightning|thunder|storm|sea|cloud|rain|fire|bolt)s?$/,
    ),
    place: 'sea',
    isFixed: true,
    hour: 'night',
  };
};

/** "Out of the mist with torn sails and green lanterns, no crew on deck." */
export const phantom: Reader = reading => {
  // `SHIP` matches whole nouns and has no "ghost ship", hence the second lookup. It also skips the
  // words in `OTHERWISE`.
  const ship = shipIn(reading) ?? reading.named(/^ghost ship$/);
  const isEmpty = reading.says(
    /\b(?:ghost ship|ghostly ship|torn sails|no crew|nobody (?:on|at|aboard)|no one (?:on|at|aboard)|empty deck|cursed ship|phantom ship|flying dutchman)\b/i,
  );
  // The noun "crew" may stand among the living, since "no crew on deck" names it too. Another
  // person refuses the picture, an animal doesn't.
  if (
    !ship ||
    !isEmpty ||
    reading.alive.some(one => one.named.kind === 'person' && one.named.noun !== 'crew') ||
    !isAll(reading, [], /^(?:come|appear|emerge|sail|glide|drift|float|be|rise|loom|pass|have|glow)$/)
  )
    return undefined;
  return {
    pose: 'phantom',
    by: [],
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: 'sea',
    isFixed: true,
    hour: 'night',
  };
};

/** "Two ships firing cannons at each other." */
export const broadside: Reader = reading => {
  const ship = shipIn(reading);
  // The doer may be a ship or its cannons, so "the cannons fire" is enough.
  const fires =
    ship &&
    reading.event(/^(?:fire|shoot|fight|battle|attack|bombard|blast|exchange|duel|clash)$/, one =>
      one.by.some(id => SHIP.test(reading.told.named[id]!.noun) || /^cannons?$/.test(reading.told.named[id]!.noun)),
    );
  // One ship firing is no broadside: some word must tell of a second, such as "both" or "enemy".
  const isMany = ship && reading.says(/\b(?:two|2|three|both|enemy|each other|other ship|another ship|ships|fleet)\b/i);
  // `fires` is handed over by itself because verbs like "attack" and "bombard" start the picture
  // but are missing from the pattern.
  if (
    !fires ||
    !isMany ||
    reading.alive.some(one => one.named.kind !== 'part') ||
    !isAll(reading, [fires], /^(?:fire|shoot|be|burn|sink|explode|fight|rise|drift|fill|fly|see|hang|cover)$/)
  )
    return undefined;
  return {
    pose: 'broadside',
    by: [],
    events: reading.events,
    shows: reading.called(
      /^(?:.*ship|galleon|frigate|vessel|cannon|cannonball|ball|smoke|fire|gun|water|sea|sail|wave)s?$/,
    ),
    place: 'sea',
    isFixed: true,
  };
};
