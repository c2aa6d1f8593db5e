/*
 * Stages two kinds of scene, somebody waiting outdoors and a window broken by something thrown or
 * kicked. Both readers search the told events for one that fits and give back undefined where none
 * does. From that event they work out who acts, who joins in and what is held, and then return a
 * pose with its people, things, events and place. They keep nothing between calls.
 */
import { SORTS } from '../sorts';
import { besides, castOf, companyOf, doersOf, heldIn, idOf, isAlive, membersOf, type Reader } from './reading';

/** Who waits, and whose window it was. */

const OUTSIDE =
  /\b(?:bus|tram|train|stop|station|rain\w*|snow\w*|street|corner|platform|gate|park|taxi|school|shop|supermarket|airport|lamp|date)\b/i;

/**
 * Only "right" or "straight" may stand between the verb and what follows: "drives right past"
 * fits, "drives slowly past" does not.
 */
const PASSES = /\b(?:drives?|goes|speeds?|rushes|roars?|races|passes) (?:right |straight )?(?:past|by|him|her|them)\b/i;
const waiting: Reader = reading => {
  const { told, text } = reading;
  // A wait that is negated, or that only lifeless things do, does not count.
  const event = told.events.find(
    one => !one.isNot && one.verb === 'wait' && one.by.some(id => isAlive(told.named[id]!)),
  );
  if (!event || !OUTSIDE.test(text)) return undefined;
  const by = companyOf(reading, event).slice(0, 2);
  // "And it drives past him": that is seen, too.
  const passes = told.events.filter(
    one => PASSES.test(text) && !one.isNot && /^(?:drive|go|pass|speed|rush|roar|race)$/.test(one.verb),
  );
  // These events serve twice: friends and gifts are looked for among them, and they decide below
  // which told events stay.
  const rest = besides(
    reading,
    [event, ...passes],
    /^(?:come|give|arrive|bring|lend|offer|hold|share|stand|sit|look|check|cry|smile|pass|rain|snow|stop)$/,
  );
  // Whoever already waits is no friend arriving, even if he is the one who shares or gives.
  const friends = rest
    .filter(one => one !== event && /^(?:come|give|arrive|bring|lend|offer|share|stop)$/.test(one.verb))
    .flatMap(one => doersOf(reading, one))
    .filter(id => !by.includes(id));
  const gifts = rest.filter(({ verb }) => /^(?:give|bring|lend|offer|share)$/.test(verb)).flatMap(({ what }) => what);
  // Of three small gifts with ids 5, 6 and 7, the 5 becomes what is held, and 6 and 7 are drawn
  // beside it.
  const [gift] = membersOf(reading, gifts).filter(one => SORTS.small(one) && one.ids.length > 0);
  // Without a small gift it falls back on what is held in the waiting event itself.
  const what = gift?.ids[0] ?? heldIn(reading, [event]);
  const nobody = told.named.filter(
    one => /^(?:somebody|someone|nobody)\b/i.test(`${one.noun} `) || /^(?:somebody|someone|nobody)\b/i.test(one.told),
  );
  // A dog's tram, and whom they wait for without ever seeing them.
  const awaited = event.where.filter(({ how }) => how === 'for').map(({ id }) => id);
  // Whoever is awaited is drawn only if no friend turns up. The events are filtered from the told
  // ones, so they keep the order of the telling, and negated ones stay in as well.
  return {
    pose: 'waiting',
    by,
    to: friends.slice(0, 1),
    what,
    drawn: [
      ...castOf(reading, [...nobody.map(idOf), ...(friends.length ? [] : awaited)]),
      ...membersOf(reading, gifts.concat(event.where.map(({ id }) => id))).flatMap(one =>
        SORTS.small(one) ? one.ids.slice(1) : [],
      ),
    ].filter(id => !by.includes(id) && !friends.includes(id)),
    shows: [...nobody.map(idOf), ...reading.called(/^(?:wrist)?watch$|^(?:sign|poster|banner|board)$/)],
    // What is written on their sign one can read.
    events: told.events.filter(
      one =>
        rest.includes(one) ||
        one.isNot ||
        (/^(?:say|read|speak)$/.test(one.verb) &&
          one.by.some(id => /^(?:sign|poster|banner|board)$/.test(told.named[id]!.noun))),
    ),
    place: /\bbus\b/i.test(reading.text) ? 'bus stop' : 'street',
    // Knights wait where the bus comes, and not at home.
    isFixed: reading.isAnywhere && /\bbus\b/i.test(reading.text),
  };
};

const smashing: Reader = reading => {
  const { told, text } = reading;
  // The name is tested at its end too, so that a "shop window" is found as well as a plain one.
  const window = told.named.find(({ noun, name }) => noun === 'window' || /\bwindow$/.test(name));
  if (!window) return undefined;
  // There are two ways to break it: the window is the object of a verb like "smash", or something
  // is kicked or thrown through, into or at it.
  const breaks = told.events.find(
    one =>
      !one.isNot &&
      doersOf(reading, one).length > 0 &&
      ((/^(?:break|smash|shatter|crack)$/.test(one.verb) && one.what.includes(window.id)) ||
        (/^(?:kick|throw|hit|shoot|bat|toss)$/.test(one.verb) &&
          one.where.some(({ how, id }) => id === window.id && /^(?:through|into|at)$/.test(how)))),
  );
  // "And it flies through a window": that was whoever kicked it.
  const flies = told.events.find(
    one =>
      !one.isNot &&
      /^(?:fly|go|crash|smash|land|sail|break|hit|shatter)$/.test(one.verb) &&
      one.by.some(id => /ball$|^(?:stone|rock|frisbee|it|shoe|snowball|boomerang)$/.test(told.named[id]!.noun)) &&
      [...one.what, ...one.where.map(({ id }) => id)].includes(window.id),
  );
  // A ball that flies into the window names no culprit, so the first kick or throw with a doer
  // stands in for him. Without one there is no scene.
  const event =
    breaks ??
    (flies &&
      told.events.find(
        one =>
          !one.isNot && /^(?:kick|throw|hit|bat|toss|shoot|play)$/.test(one.verb) && doersOf(reading, one).length > 0,
      ));
  if (!event || /\b(?:car|burglar|thief|castle|space\w*|prison|jumps?)\b/i.test(text)) return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  // "He kicks a ball. He breaks the window": the breaking event has only the window as its object,
  // so the ball has to come from his other events.
  const throws = told.events.filter(
    one => /^(?:throw|kick|hit|toss|play)$/.test(one.verb) && one.by.some(id => event.by.includes(id)),
  );
  const [ball] = membersOf(
    reading,
    [event, ...throws].flatMap(({ what }) => what.filter(id => id !== window.id)),
  ).filter(one => SORTS.small(one) && one.ids.length > 0);
  const others = told.named.filter(one => one.kind === 'person' && !event.by.includes(one.id));
  return {
    pose: 'smashing',
    by,
    to: castOf(reading, others.map(idOf)).slice(0, 1),
    what: ball?.ids[0],
    drawn: castOf(reading, [window.id]),
    events: besides(
      reading,
      [event, ...throws, ...(flies ? [flies] : [])],
      /^(?:throw|shout|yell|look|scream|open|run|scold|come|return|appear)$/,
    ),
    place: 'village',
    isFixed: true,
  };
};

export const waits: readonly Reader[] = [smashing, waiting];
