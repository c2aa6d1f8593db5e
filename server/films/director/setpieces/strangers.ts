/*
 * Matches scenes with creatures and guests: a chase, somebody floating, a landing, a fight in the
 * air. A matcher looks for the event its scene turns on and gives up with undefined as soon as a
 * condition fails. What passes becomes a plain object with the pose, who does it, whom it
 * concerns, the events that belong to it and the things to show. The matchers share no state and
 * don't call one another.
 */
import { idsOf, isIn, type Reader } from './reading';

/** Who isn't from here. */

const HUNTERS =
  /^(?:mummy|zombie|monster|ghost|skeleton|troll|ogre|witch|vampire|werewolf|yeti|robot|alien|demon|clown|scarecrow|snowman|gargoyle|golem|minotaur|cyclops|giant)$/;
/** "A mummy chases two explorers out of the pyramid." */
export const pursuit: Reader = reading => {
  // "Run" alone is no chase: it needs a place told with "after" or "behind". The other verbs pass
  // as they are.
  const chase = reading.event(
    /^(?:chase|hunt|pursue|follow|run|attack)$/,
    one => one.verb !== 'run' || one.where.some(({ how }) => /^(?:after|behind)$/.test(how)),
  );
  if (!chase) return undefined;
  const by = reading.members(chase.by).slice(0, 1);
  // The hunted may be the verb's object ("chases two explorers") or stand behind "after" ("runs
  // after them"), so both are gathered before the hunter and lifeless things are taken out.
  const to = reading
    .members([...chase.what, ...chase.where.filter(({ how }) => /^(?:after|behind)$/.test(how)).map(({ id }) => id)])
    .filter(one => one.isAlive && !by.includes(one));
  const [hunter] = by;
  const isTerrible =
    hunter && (HUNTERS.test(hunter.named.noun) || (hunter.named.kind === 'animal' && hunter.high > 0.7));
  if (
    !isTerrible ||
    !to.length ||
    !to.some(one => one.named.kind === 'person') ||
    hunter.ids.length > 1 ||
    chase.verb === 'follow'
  )
    return undefined;
  return {
    pose: 'pursuit',
    by: idsOf(by),
    to: idsOf(to),
    events: [chase],
    shows: reading.called(/^(?:pyramid|temple|tomb|arm|dust)s?$/),
  };
};

/** "He starts to float", "the wizard makes the frog levitate". */
export const levitating: Reader = reading => {
  const floats = reading.event(
    /^(?:float|levitate|hover|rise)$/,
    one =>
      one.verb !== 'rise' || /\b(?:into the air|off the (?:ground|floor|bed)|above (?:his|her) bed)\b/i.test(one.told),
  );
  if (
    !floats ||
    reading.says(/\b(?:water|sea|lake|river|pool|boat|raft|space|balloons?|rocket|spaceship|cloud|ghosts?)\b/i)
  )
    return undefined;
  // Without a doer the object is the one in the air.
  const [one] = reading.members(floats.by.length ? floats.by : floats.what).filter(each => each.isAlive);
  if (!one || one.ids.length > 1) return undefined;
  // Somebody else who does something to the floating one is the cause of it, and then takes over
  // `by` while the floating one moves to `to`.
  const helper = reading.alive.find(
    other =>
      other !== one && reading.events.some(event => event.by.includes(other.named.id) && isIn(event, one.named.id)),
  );
  if (reading.alive.length > (helper ? 2 : 1)) return undefined;
  return {
    pose: 'levitating',
    by: idsOf(helper ? [helper] : [one]),
    to: idsOf(helper ? [one] : []),
    events: reading.events,
    shows: reading.called(/^(?:dust|magic|spell|wand|bed|air|sparkle|star|powder|glitter)s?$/),
  };
};

/** "Aliens land in our garden." */
export const visitors: Reader = reading => {
  const crew = reading.alive.find(one => /^(?:alien|martian|extraterrestrial)s?$/.test(one.named.noun));
  const lands =
    crew &&
    reading.event(
      /^(?:land|arrive|visit|come|step|get)$/,
      one => one.by.includes(crew.named.id) || reading.members(one.by).some(each => /ufo|spaceship/.test(each.name)),
    );
  if (!crew || !lands) return undefined;
  const own = reading.events.filter(
    one =>
      one === lands ||
      /^(?:wave|greet|say|ask|step|get|come|open|smile|be|go|look|stare|chew|eat|moo|care)$/.test(one.verb),
  );
  return {
    pose: 'visitors',
    by: idsOf([crew]),
    to: idsOf(reading.alive.filter(one => one !== crew && /^(?:person|animal)$/.test(one.named.kind))),
    events: own,
    shows: reading.called(/^(?:ufo|spaceship|saucer|ship|ramp|door|spacecraft|light)s?$/),
  };
};

const WINGED = /^(?:dragon|griffin|pegasus|phoenix|eagle|raven|owl|hydra|bat)$/;
/** "Two dragons fight above a burning castle." */
export const skyfight: Reader = reading => {
  const fights = reading.event(/^(?:fight|battle|attack|duel|clash|wrestle)$/);
  if (!fights) return undefined;
  const all = reading.members([
    ...fights.by,
    ...fights.what,
    ...fights.where.filter(({ how }) => /^(?:with|against)$/.test(how)).map(({ id }) => id),
  ]);
  // Counts fighters, not names: "two dragons" is one member with two ids, "a dragon fights an
  // eagle" two members with one each, and both make 2. The length test comes first because `every`
  // is true of an empty list.
  if (!all.length || !all.every(one => WINGED.test(one.name)) || all.flatMap(({ ids }) => ids).length !== 2)
    return undefined;
  return {
    pose: 'skyfight',
    by: idsOf(all.slice(0, 1)),
    to: idsOf(all.slice(1)),
    events: [fights],
    shows: reading.called(/^(?:air|sky|fire|flame|cloud)s?$/),
  };
};
