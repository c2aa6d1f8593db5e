/*
 * The readers here match a told scene against one pose each and answer either with a staging (who
 * acts, towards whom, with what, where) or with undefined. A reader starts from the event or thing
 * its pose hangs on, turns told ids into cast ids, and gives up when a needed party is absent.
 * Told ids and cast ids are different numbers, so castOf, doersOf or companyOf has to come between
 * a told event and the by and to of a staging. Nothing is kept from one call to the next.
 */
import type { Event, Named } from '../../../../models/language/grammar/told';
import { SORTS } from '../sorts';
import { besides, castOf, companyOf, doersOf, idOf, isAlive, membersOf, objectsOf, type Reader } from './reading';

/** What two do with each other, and what many do as long as nobody looks. */

const isNoun = (words: RegExp) => (one: Named) => words.test(one.noun);

const SHELTERS =
  /^(?:kiss|share|hug|stand|walk|embrace|huddle|wait|cuddle|dance|hold|shelter|squeeze|laugh|smile|be|turn|give|lend|know|get)$/;
/**
 * Needs an umbrella among the told names and two or three cast members to put near it. The event
 * is optional as long as the telling has sights.
 */
const sheltering: Reader = reading => {
  const { told, text } = reading;
  const umbrella = told.named.find(isNoun(/^(?:umbrella|parasol)$/));
  // The text is checked besides the names, because "without an umbrella" names an umbrella too.
  if (!umbrella || /\b(?:no|without an?|forgot\w*|forgets?) umbrella\b/i.test(text)) return undefined;
  const isUnder = (one: Event) =>
    objectsOf(reading, one).includes(umbrella) ||
    one.by.some(id => told.named[id]!.bonds.some(bond => bond.id === umbrella.id && bond.how === 'under'));
  // An event tied to the umbrella, as its object or through a doer bound under it, is preferred.
  // Failing that, a fitting verb alone will do.
  const event = reading.event(SHELTERS, isUnder) ?? reading.event(SHELTERS);
  const all = castOf(reading, told.named.filter(isAlive).map(idOf));
  // A Set drops repeats and keeps the order of first insertion, so the people of the event stand
  // first and whoever else is alive in the telling follows. That order decides the roles below.
  const by = [
    ...new Set([
      ...(event
        ? [
            ...companyOf(reading, event),
            ...castOf(
              reading,
              [...event.what, ...event.to].filter(id => isAlive(told.named[id]!)),
            ),
          ]
        : []),
      ...all,
    ]),
  ];
  // One alone or a group of four gives undefined. With cast ids 4, 7 and 9, 4 becomes by, 7
  // becomes to, and 9 is only drawn.
  if (by.length < 2 || by.length > 3 || !(event || told.sights.length)) return undefined;
  return {
    pose: 'sheltering',
    by: by.slice(0, 1),
    to: by.slice(1, 2),
    drawn: [...castOf(reading, [umbrella.id]), ...by.slice(2)],
    shows: reading.called(/^(?:umbrella|parasol|rain|wind|storm)$/),
    events: besides(
      reading,
      event ? [event] : [],
      /^(?:kiss|rain|laugh|smile|look|hug|be|have|turn|blow|flip|get|know|hold|share|stand|soak|wait|walk)$/,
    ),
    place: 'street',
  };
};

const SITS =
  /^(?:sit|share|gossip|whisper|giggle|eat|read|listen|feed|nod|rest|wait|talk|chat|watch|look|enjoy|drink|hold|laugh|play|cry|weep|sob|sleep)$/;
/**
 * Two ways lead in: feeding animals, with or without a bench, or a quiet verb from SITS done by
 * somebody bound to the bench.
 */
const benching: Reader = reading => {
  const { told, text } = reading;
  const bench = told.named.find(isNoun(/^(?:bench|park bench)$/));
  // "Feed" must have the animal among its own what or to. For "throws crumbs" a listed animal
  // anywhere in the telling is enough, since there the crumbs are the object and not the birds.
  const feeds = told.events.find(
    one =>
      !one.isNot &&
      (one.verb === 'feed' ||
        (/^(?:throw|scatter|toss|give)$/.test(one.verb) && /\b(?:bread|crumbs|seeds|corn)\b/i.test(one.told))) &&
      (one.verb === 'feed' ? [...one.what, ...one.to] : told.named.map(idOf)).some(id =>
        /^(?:pigeon|duck|bird|sparrow|squirrel|seagull|swan|dove|crow|goose|cat|chicken|hen)$/.test(
          told.named[id]!.noun,
        ),
      ),
  );
  const own = told.events.filter(
    one => !one.isNot && SITS.test(one.verb) && one.by.some(id => isAlive(told.named[id]!)),
  );
  // "Two friends on a park bench laugh": that is told of them, and not of what they do.
  const isThere = (one: Event) =>
    objectsOf(reading, one).includes(bench!) ||
    one.by.some(id => told.named[id]!.bonds.some(bond => bond.id === bench!.id && /^(?:on|in)$/.test(bond.how)));
  // Feeding goes before sitting. The search with isThere runs only when a bench was found, which
  // is what makes its assertions on bench hold.
  const event = feeds ?? (bench && own.find(isThere));
  // Whoever sleeps there laughs with nobody.
  if (!event || (bench && !own.length) || /^(?:sleep|doze|nap|snore)$/.test(event.verb)) return undefined;
  const by = companyOf(reading, event).slice(0, 3);
  // Sharing one doer with the main event is enough to count as the sitters' own doing.
  const theirs = own.filter(one => one.by.some(id => event.by.includes(id)));
  // "And a child gives him a balloon"
  const gives = told.events.filter(
    one => !one.isNot && /^(?:give|offer|bring|hand|lend)$/.test(one.verb) && !one.by.some(id => event.by.includes(id)),
  );
  // A giver counts as a friend only if they aren't one of the sitters already and their cast
  // member has a look.
  const friends = gives
    .flatMap(one => doersOf(reading, one))
    .filter(id => !by.includes(id) && reading.company.cast[id]!.look);
  // A gift takes precedence: once somebody else gives, the things come from the giving alone and
  // the sitters' own objects are passed over.
  const things = (gives.length ? gives : theirs)
    .flatMap(one => one.what.map(id => told.named[id]!))
    .filter(one => !isAlive(one) && one !== bench);
  // Only something small or worn becomes what, and it may stay undefined. The other things still
  // reach drawn.
  const [thing] = membersOf(reading, things.map(idOf)).filter(one => SORTS.small(one) || SORTS.worn(one));
  // Animals are compared by cast id, so one that is already acting, such as a cat that sits there
  // itself, doesn't turn up again as a guest.
  const guests = told.named.filter(
    one => one.kind === 'animal' && !by.some(id => castOf(reading, [one.id]).includes(id)),
  );
  // The friend comes first and the animals after: one friend and twelve pigeons in the cast give a
  // to of eleven ids.
  return {
    pose: 'benching',
    by,
    to: [...friends.slice(0, 1), ...castOf(reading, guests.map(idOf)).slice(0, 10)],
    what: thing?.ids[0],
    drawn: castOf(reading, [...(bench ? [bench.id] : []), ...things.map(idOf), ...guests.map(idOf)]),
    events: besides(
      reading,
      [...theirs, ...gives],
      /^(?:nod|smile|laugh|come|be|land|sit|fly|eat|look|cry|weep|sob|give|throw|toss|scatter|tap|pretend|take|rise|soar|flutter)$/,
    ),
    shows: reading.called(/^(?:bread|seed|crumb|corn|grain|food|sunset|hand|autumn|foot|song|music|sun|head)s?$/),
    place: /\bstation\b/.test(text) ? 'platform' : 'park',
    // A fisherman on a bench is in no boat.
    isWhole: bench !== undefined,
  };
};

const WAVES = /^(?:wave|leave|go|depart|say)$/;
const parting: Reader = reading => {
  const { told, text } = reading;
  // "Wave" counts by itself. The other verbs need goodbye, bye or farewell in the event's own
  // words, so "she says hello" finds nothing here.
  const wave = told.events.find(
    one =>
      !one.isNot &&
      (one.verb === 'wave' || (WAVES.test(one.verb) && /\b(?:goodbye|bye|farewell)\b/.test(one.told))) &&
      one.by.some(id => isAlive(told.named[id]!)),
  );
  if (!wave) return undefined;
  const by = doersOf(reading, wave).slice(0, 1);
  const others = objectsOf(reading, wave).filter(isAlive);
  const cries = told.events.filter(one => !one.isNot && /^(?:cry|weep|sob)$/.test(one.verb));
  // Those waved at come before those who cry, so tears supply the other party only when the wave
  // has none to offer. The waver is taken out, as one person can both wave and weep.
  const [to] = castOf(reading, [...others.map(idOf), ...cries.flatMap(one => one.by)]).filter(id => !by.includes(id));
  if (to === undefined || !reading.company.cast[to]!.look) return undefined;
  // Most who wave only say hello.
  if (
    !cries.length &&
    !/\b(?:good-?bye|bye|farewell|leav\w*|first day|from (?:the|a|his|her) (?:\p{L}+ )?(?:window|gate|train|bus|car))\b/iu.test(
      text,
    )
  )
    return undefined;
  // A vehicle without ids is passed over, because its first id is handed on as what.
  const carrier = membersOf(reading, told.named.map(idOf)).find(
    one => SORTS.vehicle(one) && one.ids.length > 0 && !SORTS.boat(one),
  );
  // School is asked before the carrier: a child who waves from a train on the way to school gets
  // the school street, not the platform.
  return {
    pose: 'parting',
    by,
    to: [to],
    what: carrier?.ids[0],
    drawn: castOf(
      reading,
      told.named
        .filter(({ noun }) =>
          /\bwindow$|^(?:gate|backpack|rucksack|satchel|bag|school ?bag|handkerchief|tear)$/.test(noun),
        )
        .map(idOf),
    ),
    events: besides(reading, [wave, ...cries], /^(?:leave|go|be|stay|smile|drive|depart|stand|walk|run|follow)$/),
    place: /\bschool|kindergarten\b/.test(text)
      ? 'street before a school'
      : carrier && /train/.test(carrier.name)
        ? 'platform'
        : 'village',
    isFixed: /\bschool|kindergarten\b/.test(text),
  };
};

const BEHAVES =
  /\b(?:straight|quiet\w*|still|innocent\w*|nothing (?:happened|has happened|is wrong)|pretend\w*|freez\w*|froze|behav\w*|angels?|seats?)\b/;
const pretending: Reader = reading => {
  const { told, text } = reading;
  // Exactly one doer is wanted, since a single person faces the many. Two who come in together
  // don't count.
  const turn = told.events.find(
    one => !one.isNot && /^(?:turn|look|come|return|enter|walk)$/.test(one.verb) && doersOf(reading, one).length === 1,
  );
  // The turning event is shut out so that it can't serve as both sides. A crowd is known by its
  // count or by a noun such as "class", which may be told in the singular.
  const isMany = (one: Event) =>
    one !== turn &&
    one.by.some(
      id =>
        told.named[id]!.count === 'many' ||
        /^(?:class|everybody|everyone|kid|student|pupil)$/.test(told.named[id]!.noun),
    );
  const all = told.events.filter(isMany);
  // Verbs of sitting still are preferred for deciding who the crowd is, but the first crowd event
  // will do when there are none.
  const many = all.find(one => /^(?:sit|pretend|freeze|behave|stand|stop|be|act)$/.test(one.verb)) ?? all[0];
  // The good behaviour and the school must both be in the text, because one person turning while
  // many stand about could happen anywhere.
  if (!turn || !many || !BEHAVES.test(text) || !/\b(?:class\w*|teacher|school|pupils?|students?)\b/i.test(text))
    return undefined;
  const by = castOf(reading, many.by).slice(0, 6);
  // Whoever is already in the crowd can't also be the one who turns. If that leaves either side
  // empty, there is no scene.
  const to = doersOf(reading, turn).filter(id => !by.includes(id));
  if (!by.length || !to.length) return undefined;
  return {
    pose: 'pretending',
    by,
    to,
    drawn: castOf(
      reading,
      told.named.filter(isNoun(/^(?:plane|ball|pencil|pen|eraser|spitball|everybody|everyone|class|back)$/)).map(idOf),
    ).filter(id => !by.includes(id) && !to.includes(id)),
    events: besides(reading, [turn, ...all], /^(?:throw|happen|sit|play|fight|laugh|write|smile)$/),
    place: 'classroom',
    isFixed: true,
  };
};

/**
 * "Escape" and "flee" need nothing more. A plain verb of motion needs a direction: "ride off"
 * passes by its particle, "run from the church" by its where, and "run" alone fails.
 */
const isAway = ({ verb, particle, how, told, where }: Event) =>
  /^(?:escape|flee)$/.test(verb) ||
  (/^(?:run|ride|drive|race|speed|cycle|rush|gallop|zoom|leave|go|pedal|roll|head)$/.test(verb) &&
    (particle === 'away' ||
      particle === 'off' ||
      how.includes('away') ||
      where.some(one => /^(?:away from|from|out of|through|down|along|past)$/.test(one.how)) ||
      /\baway\b/.test(told)));
/**
 * Tries the events in told order. One without a usable mount or rider only moves the search on to
 * the next, and undefined comes after the last.
 */
const fleeing: Reader = reading => {
  const { told } = reading;
  for (const event of told.events) {
    if (event.isNot || !isAway(event)) continue;
    // The mount can be bound to the flight or to the one who flees, so both are searched.
    const bonds = [...event.where, ...event.by.flatMap(id => told.named[id]!.bonds)];
    const [mount] = membersOf(
      reading,
      bonds.filter(({ how }) => how === 'on').map(({ id }) => id),
    ).filter(one => SORTS.mount(one) && one.ids.length > 0);
    // A horse may be told as a doer too. Its ids are removed, or the mount could become its own
    // rider.
    const by = doersOf(reading, event)
      .filter(id => !mount?.ids.includes(id))
      .slice(0, 1);
    if (!mount || !by.length || !reading.company.cast[by[0]!]!.look) continue;
    // Pursuers are optional: without them to is simply empty.
    const after = told.events.filter(one => one !== event && /^(?:chase|follow|run|shout|pursue)$/.test(one.verb));
    return {
      pose: 'fleeing',
      by,
      to: after.flatMap(one => doersOf(reading, one)).filter(id => !by.includes(id)),
      mount: mount.ids[0],
      drawn: castOf(reading, told.named.filter(isNoun(/^(?:veil|scarf|cape|cloak|dress|train)$/)).map(idOf)),
      events: besides(reading, [event, ...after], /^(?:fly|flutter|wave|blow|laugh|stream|smile)$/),
      place: 'village',
      isFixed: /\bchurch|wedding\b/.test(reading.text),
    };
  }
  return undefined;
};

const LETTERS = /^(?:letter|note|telegram|postcard|message|newspaper|diary|envelope)$/;
/**
 * The argument is called given because reading is the name of this function. A letter alone makes
 * no scene; something must follow from it, either a thing torn or a feeling shown in public.
 */
const reading: Reader = given => {
  const { told, text } = given;
  const reads = told.events.find(
    one =>
      !one.isNot &&
      /^(?:read|open|get|receive)$/.test(one.verb) &&
      one.what.some(id => LETTERS.test(told.named[id]!.noun)),
  );
  const by = reads ? doersOf(given, reads).slice(0, 1) : [];
  if (!reads || !by.length || !given.company.cast[by[0]!]!.look || /\bbench\b/i.test(text)) return undefined;
  const after = told.events.filter(one => one !== reads && !one.isNot && one.by.some(id => reads.by.includes(id)));
  // Tearing up nothing but the letter doesn't count, as at least one torn thing must be something
  // other than what was read.
  const torn = after.find(one => /^(?:tear|rip)$/.test(one.verb) && one.what.some(id => !reads.what.includes(id)));
  const feels = after.filter(one => /^(?:smile|cry|laugh|weep|sob|grin|gasp)$/.test(one.verb));
  // A tear is enough wherever it happens. A smile or a sob also needs a public spot in the text,
  // so "he reads a letter and weeps" gives undefined, while the same on a platform passes.
  if (!torn && (!feels.length || !/\b(?:station|platform|bus stop|street|park|bench|train|airport)\b/i.test(text)))
    return undefined;
  return {
    pose: 'reading',
    by,
    to: torn ? castOf(given, torn.what).slice(0, 1) : [],
    what: castOf(given, reads.what)[0],
    drawn: torn ? castOf(given, torn.what) : [],
    events: [reads, ...feels, ...(torn ? [torn] : [])],
    place: 'street',
  };
};

/**
 * The letter reader turns down a text with the word "bench", so standing first it still leaves
 * those scenes to benching.
 */
export const together: readonly Reader[] = [reading, sheltering, pretending, parting, benching, fleeing];
