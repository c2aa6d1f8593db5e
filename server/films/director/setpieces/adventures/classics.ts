/*
 * Recognises well-known film moments: a rocket launch, a run from something rolling, a calm walk
 * away from an explosion and a ride into the sunset. Each reader combines an event or a phrase
 * with words that must be told and words that must not, then limits how many heroes there are. A
 * misfit gives undefined, while a fit gives the pose with its cast, its events and what it shows.
 * The readers hold no state and do not call each other.
 */
import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** What everybody has seen in the cinema, and wants to be in. */

const ROCKETS = /\b(?:rockets?|space ?ships?|space shuttles?|shuttles?|spacecraft)\b/i;
/** "Rocket launch, huge smoke", "a boy in a cardboard rocket flies to the moon". */
export const liftoff: Reader = reading => {
  // A launching phrase is not enough, there has to be a rocket or a cardboard box too. "A boy in a
  // cardboard box flies to the moon" has both.
  const starts =
    reading.says(
      /\b(?:launch\w*|lift\w* ?off|blast\w* off|count ?down|tak\w+ off|takeoff|taking off|fl(?:ies|y|ying) (?:to|into|up to) (?:the )?(?:moon|space|stars|mars))\b/i,
    ) &&
    (ROCKETS.test(reading.text) || reading.says(/\b(?:cardboard box|carton)\b/i));
  // Aliens and ships are taken out before counting, so they do not use up the one place. Nobody at
  // all is fine too: by is then empty.
  const all = heroesOf(reading).filter(({ named }) => !/^(?:alien|ship)$/.test(named.noun));
  if (
    !starts ||
    all.flatMap(({ ids }) => ids).length > 1 ||
    reading.says(/\b(?:toy|paper|bottle|window|crash\w*|balloon)\b/i)
  )
    return undefined;
  return {
    pose: 'liftoff',
    by: idsOf(all),
    events: seenIn(
      reading,
      /^(?:launch|lift|blast|take|take off|fly|start|rise|go|be|count|shake|smoke|burn|roar|soar|shoot|wave|sit|play|pretend|leave)$/,
    ),
    shows: reading.called(
      /^(?:.*rocket|.*ship|shuttle|spacecraft|launch|rocket launch|countdown|smoke|fire|flame|moon|space|star|sky|cardboard box|box|living room|cornfield|field|ground|tower|steam|barrel)s?$/,
    ),
    place: 'field',
    isFixed: true,
  };
};

/** "An explorer runs away from a giant rolling boulder." */
export const rolled: Reader = reading => {
  const runs = reading.event(/^(?:run|flee|escape|chase|roll|sprint|race|follow)$/);
  // Searched among everything named and not just the living.
  const ball = reading.told.named.find(({ noun }) =>
    /^(?:boulder|rock|stone|ball|snowball|cheese|cheese wheel|pumpkin|meatball|donut|tyre)$/.test(noun),
  );
  // The ball is taken out by its id, so that it can never pass for the runner or for a second
  // hero.
  const [one, ...others] = heroesOf(reading).filter(({ named }) => named.id !== ball?.id);
  // One word has to tell of size or rolling and another of pursuit. "A giant cheese chases a man"
  // has "giant" and "chases".
  const isAfter =
    reading.says(/\b(?:roll\w*|giant|huge|enormous)\b/i) &&
    reading.says(/\b(?:from|away|behind|after|chas\w+|follow\w*)\b/i);
  if (!runs || !ball || one?.ids.length !== 1 || others.length || !isAfter) return undefined;
  // A stone leaves what undefined, anything else that rolls is handed over by its first id. Both
  // are listed in shows.
  const isStone = /^(?:boulder|rock|stone)$/.test(ball.noun);
  return {
    pose: 'rolled',
    by: idsOf([one]),
    what: isStone ? undefined : reading.members([ball.id])[0]?.ids[0],
    events: seenIn(reading, /^(?:run|flee|escape|chase|roll|sprint|race|follow|scream|look|be|come)$/),
    shows: [ball.id, ...reading.called(/^(?:boulder|rock|stone|temple|cave|corridor|tunnel|torch|hat|dust)s?$/)],
    place: 'temple',
    isFixed: reading.isAnywhere || reading.says(/\b(?:temple|cave|tomb|tunnel|jungle)\b/i),
  };
};

/** "Walks away from an explosion without looking back." */
export const unflinching: Reader = reading => {
  const walks = reading.event(/^(?:walk|stride|stroll|come|go|march|cross|strut|leave)$/);
  const all = heroesOf(reading);
  // Ids are counted here, so "three men" as one member with three ids fills the limit. Zero is
  // refused as well.
  const count = all.flatMap(({ ids }) => ids).length;
  if (
    !walks ||
    !count ||
    count > 3 ||
    !reading.says(/\b(?:explo\w+|blows? up|fireball|bang)\b/i) ||
    reading.says(/\b(?:volcano|space|chemistry|lab|oven|cake|balloon)\b/i)
  )
    return undefined;
  return {
    pose: 'unflinching',
    by: idsOf(all),
    events: reading.events.filter(({ verb }) =>
      /^(?:walk|stride|stroll|come|go|march|cross|strut|leave|explode|burn|blow|look|turn|be|wear|fly|happen)$/.test(
        verb,
      ),
    ),
    shows: reading.called(
      /^(?:explosion|car|fire|fireball|flame|smoke|building|house|street|road|sunglass|sunglasses|spark|barrel|motion|slow motion|movie|action movie|tuxedo|suit)s?$/,
    ),
    place: 'street',
    isFixed: reading.isAnywhere,
  };
};

/** "A cowboy rides into the sunset." */
export const sunride: Reader = reading => {
  const rides = reading.event(/^(?:ride|gallop|trot|go|disappear|canter|run)$/);
  // Mounts are kept out of the heroes, or a rider with a horse would count as two.
  const [one, ...others] = heroesOf(reading).filter(
    ({ named }) => !/^(?:horse|pony|donkey|camel|mule|unicorn|ostrich)$/.test(named.noun),
  );
  const steed = reading.alive.find(({ named }) =>
    /^(?:horse|pony|donkey|camel|mule|unicorn|ostrich)$/.test(named.noun),
  );
  if (
    !rides ||
    one?.ids.length !== 1 ||
    others.length > 1 ||
    !reading.says(/\b(?:into|towards?|in|at) (?:the |a )?(?:\w+ )?(?:sunset|sun ?down|setting sun)\b/i)
  )
    return undefined;
  // Without a mount there must be a cowboy, a cowgirl, a knight or words such as "rides into". "A
  // cowboy goes into the sunset" passes, with what left undefined.
  if (!steed && !reading.says(/\b(?:cowboys?|cowgirls?|rid\w+ (?:off|into)|knights?)\b/i)) return undefined;
  if (reading.says(/\b(?:motor\w*|bikes?|bicycle|cars?|train|boat|scooter)\b/i)) return undefined;
  // One more hero may come along, but just the first id of that member goes into to.
  return {
    pose: 'sunride',
    by: idsOf([one]),
    to: idsOf(others).slice(0, 1),
    what: steed?.ids[0],
    events: seenIn(reading, /^(?:ride|gallop|trot|go|disappear|canter|run|set|wave|be|leave|look|follow)$/),
    shows: reading.called(
      /^(?:horse|pony|donkey|camel|mule|unicorn|ostrich|sunset|sun|desert|dust|hat|beach|sea|horizon|prairie)s?$/,
    ),
    place: 'desert',
    isFixed: reading.isAnywhere,
    hour: 'dusk',
  };
};
