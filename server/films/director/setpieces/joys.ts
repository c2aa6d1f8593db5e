/*
 * Recognises shared fun and sudden falls in a told wish, such as a reunion, a food fight or a cow
 * dropping from the sky, and describes each as one picture. A reader finds its event by verb and
 * by words in the text, then sorts the cast into those who act (`by`) and those who face them
 * (`to`), and answers undefined when a side it needs is empty. Whatever lands in `drawn` has its
 * own part hidden by `composed`. The readers share no state; their order in the exported list
 * settles which is asked first.
 */
import type { Event } from '../../../../models/language/grammar/told';
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  companyOf,
  doersOf,
  heldIn,
  idOf,
  isAlive,
  membersOf,
  objectsOf,
  type Reader,
  type Reading,
} from './reading';

/** Reunions, dances, and whatever is thrown. */

const people = (reading: Reading, ids: readonly number[]) =>
  castOf(
    reading,
    ids.filter(id => isAlive(reading.told.named[id]!) && reading.told.named[id]!.noun !== 'camera'),
  );

/**
 * Catches "jumps into his arms" whatever the verb is, since the place of the event names arms or
 * an embrace after "in" or "into".
 */
const intoArms = (reading: Reading, event: Event) =>
  event.where.some(
    ({ how, id }) => /^(?:in|into)$/.test(how) && /^(?:arm|arms|embrace)$/.test(reading.told.named[id]!.noun),
  );
/**
 * Four searches run one after the other. Arms are enough by themselves; a hug or a greeting also
 * needs a word such as "again" or "home" in the text, a return needs joy, and a run needs a person
 * to run to. Without those extra words an everyday hug would be staged as a reunion.
 */
const reuniting: Reader = reading => {
  const { told, text } = reading;
  const event =
    told.events.find(one => !one.isNot && intoArms(reading, one)) ??
    (/\b(?:runs?|running|again|reunion|reunited|back|home|after \w+ (?:years|months|weeks)|pure joy|owner)\b/i.test(
      text,
    )
      ? told.events.find(one => !one.isNot && /^(?:hug|embrace|greet|welcome|reunite|meet)$/.test(one.verb))
      : undefined) ??
    (/\b(?:joy|happy|overjoyed)\b/i.test(text)
      ? told.events.find(one => !one.isNot && /^(?:come|return|appear)$/.test(one.verb))
      : undefined) ??
    // "His little girl runs to him across the station"
    (/\b(?:soldier|sailor|army|war|father|dad|mother|mum|airport|station|home|years)\b/i.test(text)
      ? told.events.find(
          one =>
            !one.isNot &&
            /^(?:run|rush|race|sprint)$/.test(one.verb) &&
            [...one.to, ...one.where.flatMap(({ how, id }) => (/^(?:to|towards?|at)$/.test(how) ? [id] : []))].some(
              id => told.named[id]!.kind === 'person',
            ),
        )
      : undefined);
  if (!event) return undefined;
  // Arms belong to somebody: `of` leads from the body part to its owner, so whoever opens his arms
  // counts as part of the event even where just the arms are named.
  const arms = event.where.map(({ id }) => told.named[id]!).filter(({ kind }) => kind === 'part');
  // A set keeps the order of insertion, so those in the event stand before everybody else who is
  // named, and the picks below take them first.
  const all = [
    ...new Set([
      ...people(reading, [...event.by, ...event.what, ...event.to, ...arms.flatMap(({ of }) => of ?? [])]),
      ...people(reading, told.named.map(idOf)),
    ]),
  ];
  const beasts = all.filter(id => !reading.company.cast[id]!.look);
  // A dog runs to its owner, whoever comes.
  const by = beasts.length ? beasts.slice(0, 1) : all.slice(0, 1);
  // Whoever is met needs a `look`, which the beasts above lack, so two dogs without a person find
  // nobody here and the reading ends.
  const to = all.filter(id => !by.includes(id) && reading.company.cast[id]!.look).slice(0, 1);
  if (!by.length || !to.length) return undefined;
  // Of flowers, suitcases and signs the first keeps its own part; `slice(1)` puts just the others
  // into `drawn`.
  return {
    pose: 'reuniting',
    by,
    to,
    what: heldIn(reading, told.events),
    drawn: castOf(
      reading,
      told.named.filter(({ noun }) => /^(?:flowers?|bouquet|rose|suitcase|sign)$/.test(noun)).map(idOf),
    ).slice(1),
    events: besides(
      reading,
      [event],
      /^(?:wait|come|run|jump|hug|cry|laugh|smile|see|stand|arrive|return|wag|lick|drop|kiss|spin|get)$/,
    ),
    place: 'village',
  };
};

const dancing: Reader = reading => {
  const { told, text } = reading;
  // Jumping in a puddle passes for dancing, unless the text speaks of a roof, a swing or "off".
  const isWet = (one: Event) =>
    /^(?:jump|stomp|splash|hop|leap)$/.test(one.verb) &&
    objectsOf(reading, one).some(({ noun }) => noun === 'puddle') &&
    !/\b(?:off|swing|roof)\b/.test(text);
  const event = told.events.find(one => /^(?:dance|waltz)$/.test(one.verb) || isWet(one));
  if (
    !event ||
    !/\b(?:street|rain\w*|park|bus stop|station|market|sidewalk|pavement|square|playground|snow\w*|fountain|platform|traffic|bus|taxi|road|puddles?|concert|festival|parade|carnival|join\w*)\b/i.test(
      text,
    )
  )
    return undefined;
  // A person who plays becomes `to` and is taken out of the dancers below, so a busker does not
  // dance to his own tune.
  const plays = told.events.find(one => one.verb === 'play' && one.by.some(id => told.named[id]!.kind === 'person'));
  const to = plays ? doersOf(reading, plays).slice(0, 1) : [];
  // A dance that is denied or has no dancer falls back on everybody alive who is named.
  const own = event.isNot || !event.by.length ? people(reading, told.named.map(idOf)) : companyOf(reading, event);
  const by = own.filter(id => !to.includes(id));
  // Exactly two dancers without a musician are refused unless there is rain or a puddle; one
  // dancer, or three and more, pass.
  if (!by.length || (!to.length && by.length > 1 && by.length < 3 && !/\brain|\bpuddle/i.test(text))) return undefined;
  const [tune] = plays ? membersOf(reading, plays.what).filter(one => one.ids.length > 0 && SORTS.music(one)) : [];
  return {
    pose: 'dancing',
    by: by.slice(0, 4),
    to,
    what: tune?.ids[0],
    drawn: castOf(reading, told.named.filter(({ noun }) => noun === 'puddle').map(idOf)),
    events: told.events.filter(
      one =>
        one === event ||
        one === plays ||
        /^(?:start|stop|pass|rain|smile|laugh|clap|watch|listen|begin|end|walk|join|get|come|step|snow)$/.test(
          one.verb,
        ),
    ),
    place: 'street',
  };
};

const BALLS = /^(?:snowball|pillow|food|cake|pie|tomato|balloon|custard|spaghetti|egg|mud|ball|confetti)s?$/;
const pelting: Reader = reading => {
  const { told, text } = reading;
  // "Have" and "start" say little alone, so the text has to name a fight, as in "they have a
  // pillow fight", or the event's own words have to say "at each other".
  const event = told.events.find(
    one =>
      !one.isNot &&
      /^(?:throw|fight|hurl|toss|fling|battle|have|pelt|start)$/.test(one.verb) &&
      (/\b(?:snowball|food|pillow|water balloon|cake|pie|tomato|egg|mud|custard|paint)s? (?:fight|battle|war)/i.test(
        text,
      ) ||
        /\bat (?:each other|one another)\b/.test(one.told)),
  );
  if (!event) return undefined;
  const known = people(reading, [...event.by, ...event.what, ...event.to, ...event.where.map(({ id }) => id)]);
  // One fighter makes no fight, so everybody else alive is added after those in the event, and the
  // set drops whoever comes twice.
  const all = known.length > 1 ? known : [...new Set([...known, ...people(reading, told.named.map(idOf))])];
  if (all.length < 2) return undefined;
  // "Teachers against kids"
  const first = reading.company.cast[all[0]!]!.noun;
  // The sides go by noun: a teacher, a kid and a kid give one in `by` and two in `to`. If all
  // share a noun, `to` stays empty.
  const by = all.filter(id => reading.company.cast[id]!.noun === first);
  const thing = membersOf(
    reading,
    told.named
      .filter(one => !isAlive(one) && (BALLS.test(one.noun) || [...event.by, ...event.what].includes(one.id)))
      .map(idOf),
  ).find(one => one.ids.length > 0 && !one.isAlive);
  // Pillows are asked for before food, so a text with both a pillow and a cake is set in the
  // bedroom.
  return {
    pose: 'pelting',
    by,
    to: all.filter(id => !by.includes(id)),
    what: thing?.ids[0],
    shows: told.named.filter(({ noun }) => BALLS.test(noun)).map(idOf),
    drawn: castOf(reading, told.named.filter(({ noun }) => BALLS.test(noun)).map(idOf)).filter(id => !all.includes(id)),
    events: besides(reading, [event], /^(?:throw|laugh|fight|hit|duck|hide|win|run|scream)$/),
    place: /\bpillows?\b/i.test(text)
      ? 'bedroom'
      : /\b(?:food|cake|pie|custard|spaghetti|egg)s?\b/i.test(text)
        ? 'canteen'
        : 'street',
  };
};

const tossing: Reader = reading => {
  const { told } = reading;
  const throws = told.events.find(
    one => !one.isNot && /^(?:throw|toss|hurl|fling)$/.test(one.verb) && one.what.length > 0,
  );
  const catches = told.events.find(
    one => !one.isNot && one.verb === 'catch' && one.what.some(id => !isAlive(told.named[id]!)),
  );
  // Throw and catch have to share a thing. Somebody who throws a stick and then catches a fish
  // does two things, not one toss.
  if (catches && throws && !catches.what.some(id => throws.what.includes(id))) return undefined;
  // A caught bouquet needs no throw to be told; the first other living one who is named then
  // stands in as the thrower.
  const isBouquet = catches?.what.some(id => told.named[id]!.noun === 'bouquet');
  if (!catches || (!throws && !isBouquet)) return undefined;
  const to = doersOf(reading, catches).slice(0, 1);
  const by = throws
    ? doersOf(reading, throws)
        .filter(id => !to.includes(id))
        .slice(0, 1)
    : people(reading, told.named.map(idOf))
        .filter(id => !to.includes(id))
        .slice(0, 1);
  const [what] = castOf(reading, catches.what);
  if (!by.length || !to.length || what === undefined) return undefined;
  return {
    pose: 'tossing',
    by,
    to,
    what,
    events: besides(reading, throws ? [throws, catches] : [catches], /^(?:laugh|cheer|eat|scream|look)$/),
    place: 'garden',
  };
};

const HIGH =
  /\b(?:(?:from|out of) (?:the |a )?(?:sky|heaven|clouds|space|above|window|roof|balcony|\w+ floor|plane|airplane)|down on)\b/;
const plunging: Reader = reading => {
  const { told, text } = reading;
  // Rain of anything counts by its verb, while "fall" or "come" also needs a height in the text,
  // such as "from the third floor".
  const event = told.events.find(
    one =>
      !one.isNot &&
      ((/^(?:fall|drop|crash|plummet|come|rain)$/.test(one.verb) && HIGH.test(text) && one.by.length > 0) ||
        (one.verb === 'rain' && [...one.what, ...one.by].length > 0)),
  );
  // Just the event's own words are tested here, so snow elsewhere in the text does not stop a
  // falling piano.
  if (!event || /\b(?:stars?|snow\w*|leaves|meteors?|angel|parachute|feather|petals?)\b/i.test(event.told))
    return undefined;
  // `by` goes before `what`: the first cast member among the doers falls, and the object serves
  // where there is none.
  const [one] = castOf(reading, [...event.by, ...event.what]);
  if (one === undefined) return undefined;
  // When fixed, the street replaces even a named place in `composed`; a garden, a beach or another
  // word of this list lifts that.
  return {
    pose: 'plunging',
    by: [one],
    to: people(reading, told.named.map(idOf)).filter(id => id !== one),
    drawn: castOf(reading, event.by).slice(1),
    events: besides(
      reading,
      [event],
      /^(?:look|scream|run|stare|watch|point|jump|hide|open|land|stop|see|be|cheer|laugh|catch|eat|dance)$/,
    ),
    place: 'street',
    isFixed: !/\b(?:garden|park|beach|village|school\w*|market|town|desert|farm|field)\b/i.test(text),
  };
};

const tugging: Reader = reading => {
  const { told, text } = reading;
  if (!/\btug[- ]of[- ]war\b|\bpull\w* (?:on |at )?(?:the same |opposite ends of )/i.test(text)) return undefined;
  const all = people(reading, told.named.map(idOf));
  // With nobody named, -1 finds no cast member and leaves `first` undefined instead of failing;
  // the count is checked below.
  const first = reading.company.cast[all[0] ?? -1]?.noun;
  const by = all.filter(id => reading.company.cast[id]!.noun === first);
  if (all.length < 2) return undefined;
  return {
    pose: 'tugging',
    by,
    to: all.filter(id => !by.includes(id)),
    drawn: castOf(reading, told.named.filter(({ noun }) => /^(?:rope|war|tug)$/.test(noun)).map(idOf)),
    events: told.events,
    place: 'park',
  };
};

/**
 * Order matters where two could match: pelting and tossing both know "throw", and pelting, which
 * asks for a fight, gets its chance first.
 */
export const joys: readonly Reader[] = [tugging, pelting, tossing, reuniting, dancing, plunging];
