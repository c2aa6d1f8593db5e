/*
 * Recognises ghost stories, and some that only feel like one, and describes a fixed night picture
 * for each. The ghost that `ghostIn` finds stays out of `by` and `to`, and its id goes to `shows`;
 * living doers and companions do go there. That is why readers that also accept the living compare
 * their lead with `ghostIn` before they fill in the result. The lookup runs over the same list
 * each time, so comparing by identity works as long as the reading doesn't change.
 */
import { besides, idsOf, isIn, type Reader, type Reading, rest } from '../reading';

const GHOST = /^(?:ghost|spirit|phantom|poltergeist|spectre|specter)$/;
const ghostIn = (reading: Reading) =>
  reading.alive.find(({ named }) => GHOST.test(named.noun) || /\bghost\b/i.test(named.told));
/** They have a drawing of their own, whoever they were: a sheet with two holes. */
const whole = { isFixed: true, isAlone: true, isOwn: true, hour: 'night' } as const;

/** "A ghost tries to pick up a teacup." */
const grasping: Reader = reading => {
  const ghost = ghostIn(reading);
  // "Can't hold it" is told of as what isn't done.
  const takes = reading.told.events.find(
    ({ verb, by, what }) =>
      /^(?:pick|lift|grab|hold|take|drink|touch|grasp|get|catch|raise|carry)$/.test(verb) &&
      by.length > 0 &&
      what.length > 0,
  );
  // The trying or failing may stand anywhere in the telling: "a ghost tries to lift a cup" passes,
  // "a ghost lifts a cup" doesn't.
  if (!ghost || !takes || !reading.says(/\b(?:tr(?:y|ies|ying)|through|can(?:'t|not|t)|keeps?|fails?)\b/i))
    return undefined;
  // Only a lifeless thing lower than 0.7 that takes part in the event can be `what`. If there is
  // none, a word such as "tea" or "cup" still carries the scene, and `what` is undefined.
  const thing = reading.all.find(one => !one.isAlive && one.high < 0.7 && isIn(takes, one.named.id));
  if (!thing && !reading.says(/\b(?:tea|cup|mug|coffee)\b/i)) return undefined;
  return {
    ...whole,
    pose: 'grasping',
    by: [],
    what: thing?.ids[0],
    drawn: rest(reading, thing),
    shows: [ghost.named.id, ...takes.what, ...reading.called(/^(?:hand|cup|teacup|tea|mug|table|finger)s?$/)],
    events: besides(reading, [takes], /^(?:try|go|pass|keep|fail|be|slip|fall|reach|look|cry|sigh)$/),
    place: 'living room',
  };
};

/** "A ghost does the dishes at 3 a.m." */
const rinsing: Reader = reading => {
  const dishes = reading.named(/^(?:dish|plate|washing-up|washing up|crockery|cup|glass|pan)(?:es|s)?$/);
  // "Do" counts for dishes or plates but not for cups, glasses or pans, which need a real washing
  // verb.
  const washes =
    dishes &&
    reading.event(
      /^(?:do|wash|clean|scrub|rinse)$/,
      one => isIn(one, dishes.id) && (one.verb !== 'do' || !/^(?:cup|glass|pan)/.test(dishes.noun)),
    );
  const one = ghostIn(reading) ?? reading.alive.find(({ named }) => washes?.by.includes(named.id));
  // `one?.` covers a missing washer as well, as undefined isn't 1. Every event with a doer has to
  // include this one, so a second person acting alone ends the reading; events without a doer
  // don't matter.
  if (!washes || one?.ids.length !== 1 || reading.events.some(({ by }) => by.length && !by.includes(one.named.id)))
    return undefined;
  const isGhost = one === ghostIn(reading);
  return {
    ...whole,
    pose: 'rinsing',
    by: isGhost ? [] : idsOf([one]),
    drawn: rest(reading, isGhost ? undefined : one),
    shows: [
      ...(isGhost ? [one.named.id] : []),
      dishes!.id,
      ...reading.called(/^(?:kitchen|sink|night|sponge|foam|water|bubble|clock|am|o'clock|morning)s?$/),
    ],
    events: besides(reading, [washes], /^(?:sing|hum|stand|be|float|fly|whistle)$/),
    place: 'kitchen',
  };
};

/** "A ghost who is scared of a mouse", "… tries to scare a toddler, who hugs him". */
const startled: Reader = reading => {
  const ghost = ghostIn(reading);
  if (!ghost) return undefined;
  const others = reading.alive.filter(one => one !== ghost && one.named.kind !== 'part');
  const [other] = others;
  if (!other || others.length > 1 || other.ids.length > 1) return undefined;
  // Who doesn't care is another picture.
  if (reading.says(/(?:n['’]?t|\bnot) (?:\w+ )?care\b/i)) return undefined;
  const scares = reading.event(/^(?:scare|frighten|spook|haunt)$/, one => one.by.includes(ghost.named.id));
  const isBeast = other.named.kind === 'animal';
  // Whoever isn't impressed by one has a picture elsewhere.
  if (isBeast && scares) return undefined;
  const hugs = reading.says(
    /\b(?:hugs?|cuddles?|laughs?|giggles?|not (?:afraid|scared)|isn['’]?t (?:afraid|scared))\b/i,
  );
  // A toddler who hugs the ghost gives `embraced`; a mouse skips this, whatever is said of hugs,
  // and goes on to the test for fear below.
  if (!isBeast && hugs)
    return {
      ...whole,
      pose: 'embraced',
      by: [],
      to: idsOf([other]),
      drawn: rest(reading, other),
      shows: [ghost.named.id, ...reading.called(/^(?:hug|boo|night|room|house)s?$/)],
      events: besides(reading, [], /^(?:try|scare|frighten|hug|cuddle|laugh|giggle|want|be|say|shout|run|give|spook)$/),
      place: 'bedroom',
    };
  // A person who neither hugs nor laughs ends here, so `startled` is left to animals.
  if (
    !isBeast ||
    !reading.says(/\b(?:scared|afraid|terrified|frightened|scares?|frightens?|runs? away|jumps? on|hides?|screams?)\b/i)
  )
    return undefined;
  return {
    ...whole,
    pose: 'startled',
    by: [],
    to: idsOf([other]),
    drawn: rest(reading, other),
    shows: [ghost.named.id, ...reading.called(/^(?:chair|night|room|house)s?$/)],
    events: besides(
      reading,
      [],
      /^(?:be|scare|fear|frighten|scream|jump|run|see|hide|climb|stand|meet|flee|shake|tremble)$/,
    ),
    place: 'living room',
  };
};

/** "At the end of the corridor, the lights flicker, and suddenly she is closer." */
const nearing: Reader = reading => {
  const people = reading.alive.filter(({ named }) => named.kind === 'person');
  // Needs a corridor, a word for coming closer and exactly one person entry, though nobody has to
  // be called a ghost.
  if (
    !people.length ||
    people.length > 1 ||
    !reading.says(/\b(?:corridor|hallway|hall|tunnel|passage)\b/i) ||
    !reading.says(/\b(?:closer|nearer|right (?:there|in front)|getting close|in front of (?:you|us|me|the camera))\b/i)
  )
    return undefined;
  const isGhost = people[0] === ghostIn(reading);
  return {
    ...whole,
    pose: 'nearing',
    by: isGhost ? [] : idsOf(people).slice(0, 1),
    drawn: rest(reading, isGhost ? undefined : people[0]),
    shows: [
      ...(isGhost ? [people[0]!.named.id] : []),
      ...reading.called(/^(?:corridor|hallway|hall|end|light|lamp|school|hospital|hotel|camera|door|tunnel)s?$/),
    ],
    events: besides(reading, [], /^(?:be|stand|flicker|come|get|appear|go|move|blink|walk|look|turn|stare|wait)$/),
    place: 'school corridor',
  };
};

export const ghosts: readonly Reader[] = [grasping, rinsing, startled, nearing];
