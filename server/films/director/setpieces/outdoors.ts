/*
 * Recognises everyday scenes outdoors: pursuits, running for a bus or a lost hat, shop windows,
 * street stalls, trampolines and swings, road crossings and splashing cars. Each reader looks for
 * an event that isn't negated, or for a device to play on, resolves the grammar's ids into cast
 * ids and returns a pose, or undefined if nothing fits. Grammar ids index told.named, whereas cast
 * ids index company.cast; castOf, membersOf and doersOf lead from the first to the second, and the
 * two must not be mixed. Pursuing looks for a living target or the sun, chasing for a lifeless
 * one.
 */
import type { Event, Named } from '../../../../models/language/grammar/told';
import type { Member } from '../cast';
import { SORTS } from '../sorts';
import {
  besides,
  castOf,
  companyOf,
  doersOf,
  heldIn,
  isAlive,
  membersOf,
  objectsOf,
  type Reader,
  type Reading,
} from './reading';

/** What happens in streets, parks and before shops. */

const RUNS = /^(?:run|rush|race|hurry|sprint|dash|chase|follow|pursue|miss|catch|jog)$/;
const BLOWN =
  /^(?:hat|cap|scarf|paper|letter|balloon|kite|umbrella|wig|veil|ticket|money|banknote|newspaper|toupee|map)$/;
/**
 * Goes through the events in order and returns at the first that fits; an unsuitable one is
 * skipped, so that a later event can still make the scene.
 */
const chasing: Reader = reading => {
  for (const event of reading.told.events) {
    if (event.isNot || !RUNS.test(event.verb)) continue;
    // The target comes from two places: "misses the bus" has it as the object, "runs after the
    // bus" has it behind a preposition.
    const after = [
      ...(/^(?:chase|follow|pursue|miss|catch)$/.test(event.verb) ? event.what : []),
      ...event.where.filter(({ how }) => /^(?:after|behind)$/.test(how)).map(({ id }) => id),
    ];
    // A vehicle can be chased with any of the verbs, a hat or letter with any but "catch": once
    // the hat is caught, the chase is over.
    const [aim] = membersOf(reading, after).filter(
      one =>
        one.ids.length > 0 &&
        !one.isAlive &&
        (SORTS.vehicle(one) || (BLOWN.test(one.named.noun) && event.verb !== 'catch')),
    );
    const by = doersOf(reading, event);
    if (!aim || !by.length || SORTS.boat(aim)) continue;
    // Sets both the accepted side events and the place: a hat leads to the park, a train or tram
    // to the platform, any other vehicle to the street.
    const isBlown = BLOWN.test(aim.named.noun);
    return {
      pose: 'chasing',
      by,
      to: aim.ids.slice(0, 1),
      what: heldIn(reading, [event]),
      events: besides(
        reading,
        [event],
        isBlown
          ? /^(?:steal|blow|take|fly|catch|chase|run|grab|jump|carry|lose)$/
          : /^(?:stop|leave|drive|wait|miss|run|brake|wave|shout|close|depart|go|pull)$/,
      ),
      place: isBlown ? 'park' : /train|tram/.test(aim.name) ? 'platform' : 'street',
    };
  }
  return undefined;
};

/** "A dog with sausages in its mouth", "a thief with a bag": that is why. */
const lootOf = (reading: Reading, others: readonly Member[]) =>
  membersOf(
    reading,
    others.flatMap(({ named }) => named.bonds.filter(({ how }) => how === 'with').map(({ id }) => id)),
  ).find(one => SORTS.small(one) && one.ids.length > 0)?.ids[0];

/** Somebody is behind somebody, and nearly has them. */
const pursuing: Reader = reading => {
  const { told, text } = reading;
  // Chases in water, in the air, in space, on stairs or on roofs are refused outright, before any
  // event is looked at, because this pose is set in a village.
  if (/\b(?:water|sea|sky|air|fly|flies|underwater|space|stairs|roofs?)\b/i.test(text)) return undefined;
  for (const event of told.events) {
    if (event.isNot) continue;
    const isChase = /^(?:chase|pursue|hunt)$/.test(event.verb);
    const from = event.where.filter(({ how }) => how === 'away from' || how === 'from').map(({ id }) => id);
    // Flight needs somebody to flee from and a word for getting away inside the event's own
    // wording. "Runs away from the dog" qualifies, "runs from the house to the shop" doesn't.
    const isFlight =
      /^(?:run|flee|escape)$/.test(event.verb) && from.length > 0 && /\baway\b|\bflee|\bescape/.test(event.told);
    if (!isChase && !isFlight) continue;
    const doers = castOf(reading, event.by);
    // The sun is let in though it isn't alive, so it can be a pursuer or be pursued.
    const others = membersOf(reading, isChase ? event.what : from).filter(
      one => one.isAlive || one.named.noun === 'sun',
    );
    // The doers are taken out of the other side, so that nobody runs after himself.
    const to = others.flatMap(({ ids }) => ids).filter(id => !doers.includes(id));
    if (!doers.length || !to.length) continue;
    // Both wordings come to the same roles, with `by` as the one behind. "A dog chases a cat"
    // keeps its order; "a cat runs away from a dog" is swapped, and both give dog, then cat.
    const [by, ahead] = isChase ? [doers, to] : [to, doers];
    // One participant higher than 2.2 on either side rules out this event, but the loop goes on to
    // the next.
    if ([...by, ...ahead].some(id => reading.company.cast[id]!.high > 2.2)) continue;
    // Something held in the event itself goes before something the others merely have with them.
    // An id of 0 is still an id, hence ?? here and the comparison with undefined below.
    const loot = heldIn(reading, [event]) ?? lootOf(reading, others);
    return {
      pose: 'pursuing',
      by: by.slice(0, 4),
      to: ahead.slice(0, 3),
      what: loot,
      // Of several sausages one sees a string.
      drawn: reading.all.find(({ ids }) => loot !== undefined && ids.includes(loot))?.ids.slice(1),
      events: besides(reading, [event], /^(?:run|scream|laugh|shout|bark|honk|flee|escape|yell)$/),
      place: 'village',
    };
  }
  return undefined;
};

const LOOKS = /^(?:look|stare|gaze|peer|peek|press|watch|glance|lick|drool|stand|lean|admire)$/;
const SHOP =
  /\b(?:bakery|patisserie|\w*shop|\w*store|boutique|butcher(?:'s)?|cafe|café|restaurant|pizzeria|florist|jeweller(?:'s)?|jewelry|deli|pet shop)\b/i;
const peering: Reader = reading => {
  // The window must be an object of the looking event, and the shop must be in the same event's
  // wording. A shop mentioned elsewhere in the sentence doesn't count.
  const event = reading.told.events.find(
    one =>
      !one.isNot &&
      LOOKS.test(one.verb) &&
      objectsOf(reading, one).some(({ noun, name }) => /\b(?:shop ?)?windows?$/.test(noun) || /\bwindow$/.test(name)) &&
      SHOP.test(one.told),
  );
  // Looking from inside or out of a window is the view from the wrong side of the glass.
  if (!event || /\b(?:from inside|out of)\b/.test(event.told)) return undefined;
  // Wider than its name: it holds every object of the event that is neither person nor animal, so
  // the cakes behind the glass are handed over as drawn along with the window.
  const windows = objectsOf(reading, event).filter(({ kind }) => !/^(?:person|animal)$/.test(kind));
  return {
    pose: 'peering',
    by: doersOf(reading, event),
    drawn: castOf(
      reading,
      windows.map(({ id }) => id),
    ),
    events: besides(reading, [event], /^(?:see|smile|wave|lick|drool|look|wave|notice)$/),
    place: 'street',
    isFixed: true,
  };
};

const selling: Reader = reading => {
  const { told } = reading;
  // Offering counts as selling only with goods and no recipient; "offers her a seat" is a
  // courtesy. Souls, houses, cars and companies aren't sold over a counter.
  const event = told.events.find(
    one =>
      !one.isNot &&
      (one.verb === 'sell' || (one.verb === 'offer' && !one.to.length)) &&
      one.what.length > 0 &&
      !/\b(?:soul|house|car|company)\b/.test(one.told),
  );
  if (!event) return undefined;
  const placed = objectsOf(reading, event).find(({ kind }) => kind === 'place');
  const by = doersOf(reading, event);
  const [goods] = membersOf(reading, event.what);
  const rest = besides(
    reading,
    [event],
    /^(?:come|drink|eat|buy|steal|take|queue|pay|stop|arrive|pass|be|want|walk|ask|swallow|gobble|slurp)$/,
  );
  // Customers are those the sale is addressed to, or those who take part in another accepted
  // event. In "a fox sells lemonade, and two bears drink it" the drinking makes the bears guests.
  const guests = told.named
    .filter(one => isAlive(one) && !/^(?:nobody|camera|somebody)$/.test(one.noun))
    .filter(
      ({ id }) =>
        event.to.includes(id) ||
        event.where.some(one => one.how === 'to' && one.id === id) ||
        rest.some(one => one !== event && [...one.by, ...one.what].includes(id)),
    );
  // The seller and the goods are removed from the guests, since they may turn up in the later
  // events as well. A place named in the sale overrides the street and makes the setting fixed.
  return {
    pose: 'selling',
    by,
    to: castOf(
      reading,
      guests.map(({ id }) => id),
    ).filter(id => !by.includes(id) && id !== goods?.ids[0]),
    what: goods?.ids[0],
    events: rest,
    place: placed?.name ?? 'street',
    isFixed: placed !== undefined,
  };
};

/** Who is on it, whatever they do there. */
const ridersOn = ({ told }: Reading, device: Named): number[] => {
  // "Off" counts too: whoever falls off the trampoline was on it before.
  const isOn = (how: string) => /^(?:on|in|onto|off)$/.test(how);
  // Riders come from descriptions such as "a girl on a swing" and from events such as "jumps on
  // the trampoline". The same id can come from both; the caller removes duplicates.
  return [
    ...told.named
      .filter(one => isAlive(one) && one.bonds.some(({ id, how }) => id === device.id && isOn(how)))
      .map(({ id }) => id),
    ...told.events
      .filter(
        one =>
          !one.isNot &&
          (one.where.some(({ id, how }) => id === device.id && isOn(how)) || one.what.includes(device.id)),
      )
      .flatMap(({ by }) => by.filter(id => isAlive(told.named[id]!))),
  ];
};
const playing: Reader = reading => {
  const { told } = reading;
  const device = told.named.find(({ noun }) => /^(?:trampoline|swing|bouncy castle)$/.test(noun));
  if (!device) return undefined;
  const by = castOf(reading, [...new Set(ridersOn(reading, device))]);
  const events = told.events.filter(
    one =>
      !one.isNot &&
      /^(?:jump|bounce|swing|sit|play|fly|leap|land|fall|go|laugh|let|do|hop|try|push|touch|reach|kick)$/.test(
        one.verb,
      ),
  );
  // Collects where somebody lands. The device itself and whatever isn't a thing are dropped below,
  // so "jumps off the trampoline into a bucket" leaves only the bucket as the goal.
  const goal = events
    .filter(one => /^(?:land|fall|jump|fly)$/.test(one.verb))
    .flatMap(one => one.where.map(({ id }) => id));
  return {
    pose: device.noun === 'swing' ? 'swinging' : 'bouncing',
    by,
    to: castOf(
      reading,
      goal.filter(id => id !== device.id && told.named[id]!.kind === 'thing'),
    ),
    shows: told.named.filter(({ noun }) => /^(?:backflip|somersault|flip|salto|trick)$/.test(noun)).map(({ id }) => id),
    drawn: castOf(reading, [
      device.id,
      ...told.named.filter(({ noun }) => /^(?:cloud|sky|moon|star)$/.test(noun)).map(({ id }) => id),
    ]),
    events,
    place: 'garden',
  };
};

/**
 * Drivers and motorists count as cars, so "the driver waits" is handled like "the car waits".
 */
const isCar = ({ noun }: Named) => /^(?:car|taxi|bus|truck|traffic|driver|van|lorry|motorist|vehicle)$/.test(noun);
const ROADS = /^(?:street|road|highway|crosswalk|crossing|avenue|motorway|intersection)$/;
const crossing: Reader = reading => {
  const { told, text } = reading;
  // Both words may stand anywhere in the text; they need not belong to the same event.
  const areStopped = /\b(?:traffic|cars?|drivers?)\b/i.test(text) && /\b(?:stops?|waits?|halts?)\b/i.test(text);
  // Three ways lead here: moving over a named road, passing or crossing while traffic is said to
  // stop, and stopping cars for somebody. The second needs no road, as in "ducks cross while the
  // cars wait". For the first, verbs other than "cross" need the word "across".
  const event = told.events.find(
    one =>
      !one.isNot &&
      one.by.some(id => isAlive(told.named[id]!)) &&
      ((/^(?:cross|walk|waddle|go|step|march|stroll|lead|take|guide|bring|follow)$/.test(one.verb) &&
        objectsOf(reading, one).some(({ noun }) => ROADS.test(noun)) &&
        (one.verb === 'cross' || /\bacross\b/.test(one.told))) ||
        (areStopped && /^(?:pass|cross)$/.test(one.verb)) ||
        // "Stops the cars for a family of ducks"
        (/^(?:stop|halt|hold)$/.test(one.verb) &&
          one.what.some(id => isCar(told.named[id]!)) &&
          one.where.some(({ how, id }) => how === 'for' && isAlive(told.named[id]!)))),
  );
  if (!event) return undefined;
  const cars = told.named.filter(isCar).map(({ id }) => id);
  // What the cars do is passed to besides together with the crossing itself, so that waiting cars
  // go along with the scene.
  const waits = told.events.filter(one => one !== event && one.by.some(id => cars.includes(id)));
  // The set removes ids that arrive by more than one route, such as a helper and the one who is
  // led.
  return {
    pose: 'crossing',
    // Whoever helps them over the road goes with them.
    by: [
      ...new Set([
        // Whoever stops the cars stands there with a hand up.
        ...(/^(?:stop|halt|hold)$/.test(event.verb) ? [] : companyOf(reading, event)),
        ...castOf(reading, [
          ...[...event.what, ...event.to].filter(id => told.named[id]!.kind === 'animal'),
          ...event.where.filter(({ how, id }) => how === 'for' && isAlive(told.named[id]!)).map(({ id }) => id),
          ...(event.through?.by ?? []),
        ]),
      ]),
    ],
    drawn: castOf(reading, cars),
    shows: reading.called(/^(?:everyone|everybody|people|drivers?|traffic)$/),
    events: besides(reading, [event, ...waits], /^(?:wait|stop|wave|bow|honk|thank|nod|salute|stand|smile)$/),
    place: 'street',
    isFixed: true,
  };
};

const isWet = (event: Event) => /\b(?:puddle|water|mud|soak\w*|wet|drench\w*)\b/.test(event.told);
const splashing: Reader = reading => {
  // "Splash" is enough by itself, while "drive" needs a puddle, water or something wet in the
  // event's own wording; an ordinary drive is no splash.
  const event = reading.told.events.find(
    one =>
      !one.isNot &&
      /^(?:splash|soak|drench|spray|drive)$/.test(one.verb) &&
      one.by.some(id => isCar(reading.told.named[id]!)) &&
      (one.verb === 'splash' || isWet(one)),
  );
  if (!event) return undefined;
  // The victim is often in another event than the car. In "a car drives through a puddle and soaks
  // a man" the first event gives the car, the second the man.
  const wets = reading.told.events.filter(one => /^(?:splash|soak|drench|spray)$/.test(one.verb));
  const victims = membersOf(
    reading,
    [event, ...wets].flatMap(one => [...one.what, ...one.to]),
  ).filter(one => one.isAlive);
  // One victim is shown, the first found, and without a living one there is no scene.
  const to = victims.flatMap(({ ids }) => ids).slice(0, 1);
  if (!to.length) return undefined;
  const { named } = reading.told;
  return {
    pose: 'splashing',
    by: castOf(reading, event.by).slice(0, 1),
    to,
    drawn: castOf(
      reading,
      named.filter(({ noun }) => /^(?:puddle|water|mud)$/.test(noun)).map(({ id }) => id),
    ),
    events: besides(
      reading,
      [event],
      /^(?:splash|soak|drench|spray|throw|shout|yell|curse|scream|shake|laugh|stand|wait)$/,
    ),
    place: 'street',
  };
};

export const outdoors: readonly Reader[] = [pursuing, chasing, peering, selling, playing, crossing, splashing];
