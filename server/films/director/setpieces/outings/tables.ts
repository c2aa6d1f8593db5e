/*
 * Reads six small scenes with food and dishes, from a waiter's tower of plates to the last banana
 * in the bowl. A noun such as a dish, a spoon or a fruit opens the way, then events, people and
 * tell-tale words narrow it down, and a miss gives undefined. `pizzas` is the one with two
 * outcomes: a bare pizza, or one that is stared at. What lies about in the kitchen or restaurant
 * goes to `drawnIn`.
 */
import { besides, castOf, doersOf, everybody, isAlive, objectsOf, type Reader, seenIn } from '../reading';
import { drawnIn } from './reading';

/** What people cook, carry and eat. */

const DISHES = /^(?:plate|dish|dishes|tray|cup|glass|glasses|bowl|saucer|crockery)$/;
const NEXT =
  /^(?:carry|hold|balance|trip|slip|fall|drop|stumble|bring|serve|know|happen|crash|break|laugh|stack|walk|try|juggle|shatter|look|clap|cheer|applaud)$/;
/** "A waiter carrying way too many plates." */
const tottering: Reader = reading => {
  const { told } = reading;
  const dishes = told.named.filter(({ noun }) => DISHES.test(noun));
  const event = reading.event(/^(?:carry|hold|balance|trip|slip|fall|drop|stumble|bring|serve|stack|juggle)$/, one =>
    one.by.some(id => told.named[id]!.kind === 'person'),
  );
  // A count has to be above three: 3 plates aren't many, 4 are. Without a count `Number` gives NaN
  // or 0, and only the words can decide.
  const isMany =
    reading.says(/\b(?:too many|so many|mountain|tower|pile|stack|huge|hundred|twenty|all the|lots of|full of)\b/i) ||
    dishes.some(({ count }) => Number(count) > 3);
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  if (!event || !by.length || !dishes.length || !isMany || reading.events.some(one => !NEXT.test(one.verb)))
    return undefined;
  const pets = told.named.filter(({ kind }) => kind === 'animal').map(({ id }) => id);
  // An animal in the text gets the second part, and only the first one does. None leaves `to`
  // empty.
  const to = castOf(reading, pets).slice(0, 1);
  const found = drawnIn(
    reading,
    /glass|^(?:banana|peel|banana peel|person|guest|people|crowd|plate|dish|dishes|tray|cup|glass|glasses|bowl|saucer|way|mountain|tower|pile|stack|camera|restaurant|floor)$/,
    [...by, ...to],
  );
  // In "a mountain of plates" the mountain is a heap and no landscape, so the restaurant stays
  // fixed for it too.
  return {
    pose: 'tottering',
    by,
    to,
    ...found,
    events: seenIn(reading, NEXT),
    place: 'restaurant',
    isFixed: reading.isAnywhere || reading.says(/\b(?:mountain|tower) of\b/i),
    isAlone: true,
    isWhole: true,
  };
};

const LANDS = /^(?:flip|toss|throw|land|stick|stay|hang|fall|hit|get|remain|drop|end|laugh|look|be|come|catch)$/;
/** "Flips a pancake and it stays stuck on the ceiling", "and it lands on the dog". */
const flipped: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:flip|toss|throw)$/, one =>
    objectsOf(reading, one).some(({ noun }) => /^(?:pancake|crepe|crêpe|omelette|omelet|egg|tortilla)$/.test(noun)),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // The pancake needs an ending. Either a second event tells where it goes, or a negated one such
  // as "it never comes down", which is looked for in `told.events`.
  const lands =
    event &&
    (reading.event(/^(?:land|stick|stay|hang|fall|hit|get|remain|drop|end)$/, one => one !== event) ??
      told.events.find(one => one.isNot && /^(?:come|fall|land|return)$/.test(one.verb)));
  if (!event || !by.length || !lands || reading.events.some(one => !LANDS.test(one.verb))) return undefined;
  // Whoever is alive and hit or landed on: "it lands on the dog" gives the dog. The one who flips
  // is taken out.
  const to = castOf(
    reading,
    [...lands.what, ...lands.where.map(({ id }) => id)].filter(id => isAlive(told.named[id]!)),
  ).filter(id => !by.includes(id));
  const found = drawnIn(
    reading,
    /^(?:pancake|crepe|crêpe|omelette|omelet|egg|tortilla|ceiling|lamp|pan|frying pan|head|face|kitchen|roof)$/,
    [...by, ...to],
  );
  return {
    pose: 'flipped',
    by,
    to: to.slice(0, 1),
    ...found,
    events: besides(reading, [event], LANDS),
    place: 'kitchen',
    isFixed: reading.isAnywhere,
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

/** "They glare at each other over a pot, and then both taste from the same spoon." */
const onespoon: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:taste|eat|share|try|sip|lick|drink)$/, one =>
    objectsOf(reading, one).some(({ noun }) => noun === 'spoon'),
  );
  const ids = event
    ? castOf(
        reading,
        told.named.filter(isAlive).map(({ id }) => id),
      )
    : [];
  // All who are alive in the text are counted, not just those who taste, so a third person at the
  // table ends it.
  if (!event || ids.length !== 2) return undefined;
  const found = drawnIn(reading, /^(?:pot|spoon|soup|stew|sauce|kitchen)$/, ids);
  return {
    pose: 'onespoon',
    by: ids.slice(0, 1),
    to: ids.slice(1),
    ...found,
    events: besides(reading, [event], /^(?:glare|look|stare|cook|stir|taste|smile|fall|love|fight|argue)$/),
    place: 'kitchen',
    isFixed: reading.isAnywhere,
    isAlone: true,
    isWhole: true,
  };
};

/** "Pizza", and "you're the last slice, and everybody is looking at you". */
const pizzas: Reader = reading => {
  const { told } = reading;
  const pizza = told.named.find(({ noun }) => noun === 'pizza');
  if (!pizza) return undefined;
  const others = told.named.filter(
    one =>
      one !== pizza &&
      !/^(?:slice|piece|cheese|camera|table|pepperoni|tomato|basil|oven|steam|plate|person|people|friend|family)$/.test(
        one.noun,
      ),
  );
  // Nothing but pizza and its trimmings. `others` passes over friends and family, which is why the
  // living are asked for once more: "pizza with friends" isn't bare.
  if (!told.events.length && !others.length && !told.named.some(isAlive))
    return { pose: 'cheesy', by: [], ...drawnIn(reading, /./), events: [], isAlone: true, isWhole: true };
  const looks = reading.event(/^(?:look|stare|watch|gaze|eye|want)$/, one =>
    objectsOf(reading, one).some(({ noun }) => /^(?:camera|slice|piece|pizza)$/.test(noun)),
  );
  // A look at the pizza isn't enough; the text has to speak of a slice or of "you". Friends and
  // family may stare, but anybody alive in `others` ends it.
  if (!looks || !reading.says(/\b(?:slice|piece|pov|you(?:'re| are))\b/i) || others.some(isAlive)) return undefined;
  const by = everybody(reading).slice(0, 6);
  return {
    pose: 'craved',
    by,
    ...drawnIn(reading, /^(?:slice|piece|pizza|camera|pov|table|plate)$/, by),
    events: besides(reading, [looks], /^(?:look|stare|reach|come|take|want|be)$/),
    isAlone: true,
    isWhole: true,
  };
};

const FRUIT = /^(?:banana|apple|orange|pear|lemon|strawberry|peach|cherry|grape|melon|pineapple|kiwi|plum)$/;
/** "A sad banana in the fruit bowl, all the others have been picked." */
const leftover: Reader = reading => {
  const { told } = reading;
  const one = told.named.find(({ noun }) => FRUIT.test(noun));
  // The fruit has to be alone and said to be so: "a banana in a bowl" lacks the word, "a sad
  // banana and a boy" has company.
  if (!one || told.named.some(isAlive) || !reading.says(/\b(?:sad|lonely|last|alone|left|forgotten|unhappy|crying)\b/i))
    return undefined;
  const [what] = castOf(reading, [one.id]);
  if (
    what === undefined ||
    reading.events.some(({ verb }) => !/^(?:pick|take|choose|leave|cry|wait|sit|lie|eat|go|be|get|look)$/.test(verb))
  )
    return undefined;
  // The verbs were checked above, so the events go on whole. The fruit is passed as a player, and
  // so isn't listed as drawn.
  return {
    pose: 'leftover',
    by: [],
    what,
    ...drawnIn(reading, /fruit|^(?:bowl|basket|table|kitchen|other)$/, [what]),
    events: reading.events,
    isAlone: true,
    isWhole: true,
  };
};

export const tables: readonly Reader[] = [tottering, flipped, onespoon, pizzas, leftover];
