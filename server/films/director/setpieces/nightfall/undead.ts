/*
 * Recognises four comic monster scenes in an analysed sentence: a refused hug, a push-or-pull
 * door, a shopping trip and a wait for the bus. Each reader checks the cast and the wording first
 * and returns undefined as soon as something is lacking; otherwise it returns a pose with the ids
 * that play it and the nouns and events that go with it. The first three choose their main figure
 * through doerOf, which prefers a monster but doesn't insist on one, while queueing accepts the
 * undead alone.
 */
import { besides, idsOf, type Reader, type Reading, rest } from '../reading';

const UNDEAD =
  /\b(?:zombies?|skeletons?|vampires?|dracula|ghosts?|mumm(?:y|ies)|monsters?|werewol(?:f|ves)|reaper|death|ghouls?|undead)\b/i;
/** Whoever it happens to: the first who does anything, or is there. */
const doerOf = (reading: Reading) => {
  // Body parts go first, so that an arm falling off can't become the main figure.
  const people = reading.alive.filter(({ named }) => named.kind !== 'part');
  // A monster wins wherever it stands: in "a man and a zombie" the zombie is taken. Failing that,
  // the first member with exactly one id is preferred to a group, and a group is the last resort.
  // The result is undefined only if nobody is left after the filter.
  return people.find(({ named }) => UNDEAD.test(named.noun)) ?? people.find(one => one.ids.length === 1) ?? people[0];
};

/** "A zombie wants a hug, and everybody runs away." */
export const spurned: Reader = reading => {
  // A cactus, too.
  const one = doerOf(reading) ?? reading.all.find(({ ids }) => ids.length === 1);
  // A hug or friend word, a wanting word and a sign of refusal or flight must all occur. "A zombie
  // wants a hug" alone has the first two and is turned down at the third.
  if (
    !one ||
    !reading.says(/\b(?:hugs?|cuddles?|friends?|high five)\b/i) ||
    !reading.says(/\b(?:wants?|needs?|tr(?:y|ies|ying)|looking for|asks?|just|free hugs?)\b/i) ||
    !reading.says(
      /\b(?:arms? (?:falls?|drops?|comes?) off|run|runs|running|flee|flees|nobody|no one|no-one|scared|afraid|dares?|scream\w*|everybody|everyone|avoid\w*)\b/i,
    )
  )
    return undefined;
  // "Nobody" is left out because it would otherwise be cast as one more person running away.
  const crowd = reading.alive.filter(
    each => each !== one && each.named.kind === 'person' && each.named.noun !== 'nobody',
  );
  // Of a crowd of eight, six ids go into `to`, while rest still receives the whole crowd. In the
  // events filter `one` is an event and hides the member of the same name.
  return {
    pose: 'spurned',
    by: idsOf([one]).slice(0, 1),
    to: idsOf(crowd).slice(0, 6),
    drawn: rest(reading, one, ...crowd),
    shows: reading.called(/^(?:hug|cuddle|friend|everyone|everybody|nobody|people|person|crowd|street|town|city)s?$/),
    events: [
      ...reading.told.events.filter(one => one.isNot),
      ...besides(
        reading,
        [],
        /^(?:want|need|hug|run|fall|drop|flee|be|scream|try|ask|look|go|walk|cry|leave|avoid|give|get|stand|cuddle)$/,
      ),
    ],
    place: 'street',
    isAlone: true,
    isOwn: true,
  };
};

/** "A zombie before a door that says pull." */
export const mistaken: Reader = reading => {
  const one = doerOf(reading);
  const door = reading.named(/^(?:door|shop door|glass door|gate|entrance)$/);
  // The first test needs "pull" or "push" as a whole word; "pushes" counts only for the second. So
  // "a zombie pushes a door" fails, and "a zombie pushes a door marked pull" passes.
  if (
    !one ||
    !door ||
    !reading.says(/\b(?:pull|push)\b/i) ||
    !reading.says(/\b(?:says?|saying|said|marked|labell?ed|sign|reads?|written|pushing|pushes|keeps?)\b/i)
  )
    return undefined;
  return {
    pose: 'mistaken',
    by: idsOf([one]).slice(0, 1),
    drawn: rest(reading, one),
    shows: [door.id, ...reading.called(/^(?:pull|push|sign|door|shop|head)s?$/)],
    events: besides(
      reading,
      [],
      /^(?:try|open|say|push|pull|be|stand|mark|read|write|keep|label|fail|get|go|run|lean|give|walk)$/,
    ),
    place: 'street',
    isFixed: true,
    isAlone: true,
    isOwn: true,
  };
};

/** "A zombie pays with his own arm", "… pushes a trolley through the supermarket". */
export const shopping: Reader = reading => {
  const one = doerOf(reading);
  const isShop = reading.says(
    /\b(?:supermarket|grocery|store|shop(?:ping)?|till|checkout|cash (?:desk|register)|cashier|mall|walmart|aldi|lidl|tesco|ikea)\b/i,
  );
  if (!one || !isShop) return undefined;
  // A buying event counts only if some form of "pay" is in the text, and handing something over
  // counts only near a cashier or till. Merely buying bread is therefore no payment.
  const pays =
    (reading.event(/^(?:pay|buy)$/) && reading.says(/\bpay\w*\b/i)) ||
    (reading.event(/^(?:hand|give|offer)$/) && reading.says(/\b(?:cashier|checkout|till|cash (?:desk|register))\b/i));
  const cart = reading.named(/^(?:trolley|shopping trolley|cart|shopping cart)$/);
  // The verb isn't tied to the cart by id: a cart somewhere in the sentence and one event with a
  // listed verb are enough.
  const pushes = cart && reading.event(/^(?:push|roll|steer|shop|wheel|be|go|walk|do|fill|have)$/);
  if (!pays && !pushes) return undefined;
  const cashier = reading.alive.find(({ named }) =>
    /^(?:cashier|clerk|assistant|shopkeeper|saleswoman|salesman)$/.test(named.noun),
  );
  // What is paid with is the first lifeless member lower than 0.7, and only if the text has the
  // word "with". Without payment it stays undefined.
  const thing = pays
    ? reading.all.find(each => !each.isAlive && each.high < 0.7 && pays && /\bwith\b/i.test(reading.text))
    : undefined;
  // Payment takes precedence when there is a trolley as well. If doerOf picked the cashier as the
  // main figure, `to` stays empty, so that the same member isn't on both sides of the till.
  return {
    pose: pays ? 'paying' : 'trolleying',
    by: idsOf([one]).slice(0, 1),
    to: idsOf(cashier && cashier !== one ? [cashier] : []).slice(0, 1),
    what: thing?.ids[0],
    drawn: rest(reading, one, cashier, thing),
    shows: reading.called(
      /^(?:arm|hand|leg|limb|trolley|cart|supermarket|till|checkout|cash desk|cash register|weekly|shopping|cashier|shelf|food|groceries|store|shop|counter|shopping trolley|shopping cart)s?$/,
    ),
    events: besides(
      reading,
      [],
      /^(?:pay|buy|push|do|forget|try|roll|shop|be|stand|go|walk|offer|hand|give|wheel|look|use|scream)$/,
    ),
    place: 'supermarket',
    isFixed: true,
    isAlone: true,
    isOwn: true,
  };
};

/** "Zombies wait politely for the bus", "… looks at his watch, and his arm falls off". */
export const queueing: Reader = reading => {
  const all = reading.alive.filter(({ named }) => UNDEAD.test(named.noun));
  // "Bus stop" satisfies both word tests by itself, so zombies at a bus stop need no verb of
  // waiting.
  if (
    !all.length ||
    !reading.says(/\bbus(?:es)?\b|\bbus ?stop\b/i) ||
    !reading.says(/\b(?:wait\w*|stop|late|queue\w*|line)\b/i)
  )
    return undefined;
  return {
    pose: 'queueing',
    by: idsOf(all).slice(0, 5),
    drawn: rest(reading, ...all),
    shows: reading.called(/^(?:bus|stop|bus stop|watch|wristwatch|arm|hand|time|queue|line|bench|moon|night)s?$/),
    events: besides(reading, [], /^(?:wait|be|check|look|fall|drop|lose|come|stand|queue|sit|arrive|miss)$/),
    place: 'bus stop',
    isFixed: true,
    isAlone: true,
    isOwn: true,
  };
};
