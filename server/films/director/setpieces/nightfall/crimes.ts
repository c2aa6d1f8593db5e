/*
 * Recognises two kinds of crime story in a reading and turns each into the description of a fixed
 * scene. A reader first looks for its thieves with the shared noun pattern, then for the event
 * that carries the story, and gives up with undefined once something it needs is missing. On a
 * match, the ids of whoever acts go to `by` and `to`, and the others present go to `drawn`.
 */
import { besides, idsOf, type Reader } from '../reading';

const THIEF = /^(?:burglar|thief|robber|bank robber|crook|bandit|cat burglar|intruder|gangster|criminal)$/;

/** "A burglar climbs in through the window, and the parrot says good evening." */
const burgling: Reader = reading => {
  const thief = reading.alive.find(
    ({ named }) => THIEF.test(named.noun) || /\b(?:burglar|thief|robber)\b/i.test(named.told),
  );
  const enters = reading.event(/^(?:climb|come|break|sneak|get|enter|creep|crawl|step|jump|burgle)$/);
  // An animal that is itself told of as the burglar can't also be the one that speaks. Without
  // another animal `speaks` stays falsy, and the reading ends below.
  const pet = reading.alive.find(({ named }) => named.kind === 'animal' && named !== thief?.named);
  const speaks =
    pet && reading.event(/^(?:say|speak|scream|shout|yell|greet|ask|squawk|whisper|talk|call|croak|welcome)$/);
  if (!thief || !enters || !speaks || !reading.says(/\b(?:window|house|flat|apartment|room|home|in)\b/i))
    return undefined;
  return {
    pose: 'burgling',
    by: idsOf([thief]).slice(0, 1),
    to: idsOf([pet]).slice(0, 1),
    drawn: idsOf(reading.all.filter(one => one !== thief && one !== pet)),
    shows: reading.called(
      /^(?:window|house|room|night|evening|hello|torch|flashlight|flat|apartment|living room|good evening|curtain)s?$/,
    ),
    events: besides(reading, [enters, speaks], /^(?:freeze|stop|look|stand|be)$/),
    place: 'living room',
    isFixed: true,
    isAlone: true,
    isOwn: true,
    hour: 'night',
  };
};

/** "Bank robbers run out to a tandem", "… dressed as nuns, with bags of money". */
const getaway: Reader = reading => {
  const thieves = reading.alive.filter(({ named }) => THIEF.test(named.noun) || /\brobbers?\b/i.test(named.told));
  const runs = reading.event(/^(?:run|flee|escape|rush|leave|come|ride|get|drive|cycle|storm|sprint|be)$/);
  const isRiding = reading.says(/\b(?:tandem|bicycles?|bikes?)\b/i);
  // Something to ride or something to steal is enough: "robbers run off with the cash" needs no
  // tandem. A vault, a safe or a police chase rules the scene out even then.
  if (
    !thieves.length ||
    !runs ||
    !(isRiding || reading.says(/\b(?:bank|money|loot|cash)\b/i)) ||
    reading.says(/\b(?:police (?:car|chase)|vault|safe)\b/i)
  )
    return undefined;
  const isDisguised = reading.says(/\b(?:dressed|disguised|costumes?)\b/i);
  // In disguise the thieves leave `by` empty and move to `drawn`, and their ids go to `shows` so
  // that they are still accounted for.
  return {
    pose: 'getaway',
    // Nobody would know them again in what they wear.
    by: isDisguised ? [] : idsOf(thieves).slice(0, 3),
    drawn: idsOf(reading.all.filter(one => isDisguised || !thieves.includes(one))),
    shows: reading.told.named
      .filter(
        ({ noun, id }) =>
          (isDisguised && thieves.some(({ named }) => named.id === id)) ||
          /^(?:bank|tandem|tandem bicycle|bicycle|bike|car|getaway car|getaway|money|bag|sack|loot|cash|stair|step|nun|clown|santa|pirate|chef|bride|cowboy|ballerina|astronaut|grandma|knight|wizard|street|alarm)s?$/.test(
            noun,
          ),
      )
      .map(({ id }) => id),
    events: besides(reading, [runs], /^(?:carry|dress|wear|have|hold|pedal|disguise|rob|steal|laugh|jump)$/),
    place: 'street',
    isFixed: true,
    isAlone: true,
    isOwn: true,
    hour: 'day',
  };
};

export const crimes: readonly Reader[] = [burgling, getaway];
