/*
 * Reads mishaps and odd discoveries: a fall into a pool, a stolen idol, a tearing rope, an opened
 * tomb, a bomb, a waking statue and a ninja at the sink. Each reader looks for an event with a
 * fitting verb, takes its hero from heroesOf, and then asks for words that settle the setting,
 * because the verbs alone are far too common. Words of neighbouring scenes refuse it again. What
 * is left goes through seenIn and called, which get the verbs and things that belong to that
 * picture.
 */
import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** What explorers, thieves and whoever is late for them get into. */

/** "A ninja falls into the swimming pool." */
export const splashdown: Reader = reading => {
  const falls = reading.event(
    /^(?:fall|jump|land|slip|tumble|dive|crash|plunge|skateboard|leap|trip|stumble|push|throw)$/,
  );
  // Only the first hero is looked at, and others don't stop the scene, unlike in frayed or
  // defusing below. Without any hero, one is undefined and the test of its length fails.
  const [one] = heroesOf(reading);
  // Up to two words may stand before the pool: "into the big swimming pool" passes, "into the very
  // big swimming pool" has three and doesn't.
  if (
    !falls ||
    one?.ids.length !== 1 ||
    !reading.says(/\b(?:in|into|in to) (?:an?|the|my|his|her|our|their|somebody['’]s) (?:\w+ ){0,2}pool\b/i) ||
    reading.says(/\b(?:car pool|whirlpool|pool table|sharks?)\b/i)
  )
    return undefined;
  return {
    pose: 'splashdown',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:fall|jump|land|slip|tumble|dive|crash|plunge|skateboard|leap|trip|stumble|run|hop|splash|come|be|climb|miss|swim)$/,
    ),
    shows: reading.called(/^(?:.*pool|water|roof|rooftop|splash|moon|night|house|duck|rubber duck|edge)s?$/),
    place: 'swimming pool',
    isFixed: true,
  };
};

const TREASURES = /^(?:idol|statue|statuette|figurine|skull|mask|relic|artefact|artifact|chalice|treasure)$/;
/** "A nervous monkey steals a golden idol from the temple." */
export const idolized: Reader = reading => {
  const takes = reading.event(/^(?:steal|take|grab|snatch|lift|swap|replace|find|pick|swipe|nick|reach)$/);
  const prize = reading.told.named.find(({ noun }) => TREASURES.test(noun));
  // A statue or a mask can itself be among the heroes, so the prize is taken out first; otherwise
  // it might be seen as its own thief.
  const [one] = heroesOf(reading).filter(({ named }) => named.id !== prize?.id);
  // An idol speaks for itself. Any other treasure needs a temple, a jungle, an explorer or the
  // like: "a monkey steals a skull" is refused, "a monkey steals a skull from a cave" is taken.
  // Museums, lasers and diamonds refuse even an idol.
  if (
    !takes ||
    !prize ||
    one?.ids.length !== 1 ||
    !(
      /idol/.test(prize.noun) ||
      reading.says(/\b(?:temple|jungle|tomb|shrine|cave|explorer|archaeologist|adventurer)\b/i)
    ) ||
    reading.says(/\b(?:museum|laser|diamond)s?\b/i)
  )
    return undefined;
  // For an idol or a treasure, what stays undefined. Other prizes hand over the first id of their
  // member, if there is one. The prize is in shows either way, so it counts as shown even without
  // an id.
  return {
    pose: 'idolized',
    by: idsOf([one]),
    what: /idol|treasure/.test(prize.noun) ? undefined : reading.members([prize.id])[0]?.ids[0],
    events: seenIn(
      reading,
      /^(?:steal|take|grab|snatch|lift|swap|replace|find|pick|swipe|nick|reach|creep|sneak|run|look|be|flee|escape|shake|tremble|walk|enter|come|stand|open|wake)$/,
    ),
    shows: [
      prize.id,
      ...reading.called(
        /^(?:temple|jungle temple|jungle|altar|pedestal|gold|trap|vine|light|statue|wall|torch|dust)s?$/,
      ),
    ],
    place: 'temple',
    isFixed: true,
  };
};

/** "An explorer swings over a canyon, and the rope is snapping." */
export const frayed: Reader = reading => {
  // The rope may stand anywhere in the words of the event or be the one that acts. Swinging and
  // hanging are in the list as well, so finding this event doesn't yet prove that something tears.
  const tears = reading.event(
    /^(?:tear|snap|break|rip|fray|split|burst|crack|give|swing|hang|dangle)$/,
    ({ by, told }) =>
      /\b(?:rope|vine|cable|liana)\b/i.test(told) ||
      by.some(id => /^(?:rope|vine|cable|liana)$/.test(reading.told.named[id]!.noun)),
  );
  const [one, ...others] = heroesOf(reading);
  // The second pattern of words makes up for that: "he swings on a vine over a river" has its
  // event and its river, but nothing snaps, so it is refused. A rope bridge is refused even if it
  // breaks.
  if (
    !tears ||
    one?.ids.length !== 1 ||
    others.length ||
    !reading.says(/\b(?:canyon|gorge|ravine|chasm|abyss|valley|cliffs?|river|waterfall|crocodiles?|lava)\b/i) ||
    !reading.says(/\b(?:tear\w*|tore|snap\w*|break\w*|rip\w*|fray\w*|crack\w*|giv\w+ way)\b/i) ||
    reading.says(/\brope bridge\b/i)
  )
    return undefined;
  return {
    pose: 'frayed',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:tear|snap|break|rip|fray|split|burst|crack|give|swing|hang|dangle|scream|look|be|hold|cross|climb|start|begin)$/,
    ),
    shows: reading.called(
      /^(?:rope|vine|cable|liana|canyon|gorge|ravine|chasm|abyss|valley|cliff|river|thread|hat)s?$/,
    ),
    place: 'canyon',
    isFixed: true,
  };
};

/** How somebody passes three thousand years. */
const GAMES = /^(?:tea|coffee|cup|newspaper|book|phone|pizza|guitar|cake|cards?)$/;
/** "The tomb opens, and the mummy is playing chess." */
export const tombed: Reader = reading => {
  const opens = reading.event(/^(?:open|unseal|move|slide|break|enter|discover|find|push)$/, ({ told }) =>
    /\b(?:tomb|sarcophagus|pyramid|crypt|burial|stone door)\b/i.test(told),
  );
  const dweller = reading.alive.find(({ named }) => /^(?:mummy|pharaoh|skeleton)$/.test(named.noun));
  const finders = heroesOf(reading).filter(one => one !== dweller);
  // "A stone door opens" is enough for the event, but a tomb, a pyramid, a burial, a pharaoh or
  // Egypt has to be named somewhere in the wish too.
  if (!opens || !dweller || !reading.says(/\b(?:tomb|pyramid|burial|pharaoh|egypt\w*)\b/i)) return undefined;
  // One dweller and at most two finders get a place, and further ones are dropped without refusing
  // the scene. For what, the first pastime that has an id is taken; one without is skipped in
  // favour of the next. Chess isn't among them, so a mummy playing chess leaves what undefined,
  // and the board is covered by shows.
  return {
    pose: 'tombed',
    by: idsOf([dweller]).slice(0, 1),
    to: idsOf(finders).slice(0, 2),
    what: reading.all.find(({ named, ids }) => ids.length > 0 && GAMES.test(named.noun))?.ids[0],
    events: seenIn(
      reading,
      /^(?:drink|eat|read|find|discover|open|unseal|move|slide|break|sit|play|wait|be|look|think|come|shine|stand|fall|fly|enter)$/,
    ),
    shows: reading.called(
      /^(?:tomb|pyramid|sarcophagus|dust|torch|torchlight|light|chess|chess board|chessboard|game|tea|coffee|cup|newspaper|book|pizza|stone|door|gold|treasure|sand|wall)s?$/,
    ),
    place: 'tomb',
    isFixed: true,
  };
};

/** "The bomb has three seconds left, and she cuts the wrong wire." */
export const defusing: Reader = reading => {
  const cuts =
    reading.event(/^(?:cut|defuse|disarm|snip|choose|pull|disconnect)$/) !== undefined ||
    reading.says(/\b(?:wires?|countdown|timer|seconds? left)\b/i);
  const [one, ...others] = heroesOf(reading);
  // Nobody at all is allowed: with no hero the count falls back to 0, and "a bomb, three seconds
  // left" gives an empty by. One entry with two ids, or a second hero, is refused.
  if (!cuts || (one?.ids.length ?? 0) > 1 || others.length || !reading.says(/\bbombs?\b/i)) return undefined;
  return {
    pose: 'defusing',
    by: one ? idsOf([one]) : [],
    events: seenIn(
      reading,
      /^(?:cut|defuse|disarm|snip|choose|pull|disconnect|leave|have|be|tick|count|explode|sweat|blow|stop|go|show|shake|burst|run|know|wait|look|wire)$/,
    ),
    shows: reading.called(
      /^(?:bomb|wire|red wire|blue wire|timer|clock|second|countdown|sweat|plier|scissor|explosion|hand|table|smoke|barrel|moment)s?$/,
    ),
    place: 'cellar',
    isFixed: true,
  };
};

/** "An archaeologist brushes the sand off a stone face, and it opens its eyes." */
export const uncovered: Reader = reading => {
  const brushes = reading.event(/^(?:brush|sweep|wipe|clean|uncover|dig|discover|find|blow|excavate|unearth|touch)$/);
  // The stone face opens its eyes, so it may be read as a hero too. Without this filter it would
  // stand among the others and the scene would be refused for having two.
  const [one, ...others] = heroesOf(reading).filter(({ named }) => !/statue|face|head/.test(named.noun));
  // Three signs are needed: stone, a face, and waking. "Statue" and "sphinx" give the first two at
  // once, so "she cleans a statue and it blinks" passes, while cleaning a statue that does nothing
  // isn't enough.
  if (
    !brushes ||
    one?.ids.length !== 1 ||
    others.length ||
    !reading.says(/\b(?:stone|rock|statue|sphinx|ancient)\b/i) ||
    !reading.says(/\b(?:faces?|statue|heads?|sphinx)\b/i) ||
    !reading.says(/\beyes?\b|\bwak\w+\b|\blooks? back\b|\bblinks?\b/i)
  )
    return undefined;
  return {
    pose: 'uncovered',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:brush|sweep|wipe|clean|uncover|dig|discover|find|blow|excavate|unearth|touch|open|wake|look|blink|stare|be|move|scream)$/,
    ),
    shows: reading.called(/^(?:sand|stone face|face|stone|statue|head|sphinx|eye|brush|dust|desert|ruin)s?$/),
    place: 'desert',
    isFixed: true,
  };
};

/** "A ninja doing the dishes." */
export const dishwashing: Reader = reading => {
  // "Wash up" needs no object. Any other verb needs dishes in what, since "do" and "clean" fit
  // nearly everything: "does his homework" stays out.
  const does = reading.event(
    /^(?:do|wash|wash up|clean|scrub|rinse|dry)$/,
    ({ what, verb, told }) =>
      verb === 'wash up' ||
      /\bwash\w* up\b/i.test(told) ||
      what.some(id => /^(?:dish|dishes|plate|washing-up|washing up|pan|pot|cup)s?$/.test(reading.told.named[id]!.noun)),
  );
  // The first hero has to be the one who washes. If there is none, the test below asks for -1,
  // which is no place in the list of named things, and so fails.
  const [one, ...others] = heroesOf(reading);
  // What washes up on a beach is something else.
  if (
    !does?.by.includes(one?.named.id ?? -1) ||
    one?.ids.length !== 1 ||
    others.length ||
    reading.says(/\b(?:beach|shore|ashore|sea|island|bottle)\b/i)
  )
    return undefined;
  return {
    pose: 'dishwashing',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:do|wash|wash up|clean|concentrate|scrub|rinse|dry|stand|sing|hum|sigh|be|yawn|throw)$/,
    ),
    shows: reading.called(/^(?:dish|dishe|plate|washing up|pan|pot|cup|sink|foam|water|bubble|kitchen|sponge)s?$/),
    place: 'kitchen',
    isFixed: reading.isAnywhere,
  };
};
