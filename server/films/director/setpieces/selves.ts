/*
 * Recognises wishes in which things act by themselves, and describes the film as one picture. A
 * reader typically looks for a key noun, then for an event tied to it by id, and then gives up if
 * anyone alive is named or too much else happens. Those that end in wholly are checked once more
 * there: a single named thing outside the reader's word list makes it undefined. The others,
 * underdoor and ashore, put their result together themselves.
 */
import type { Event, Named } from '../../../../models/language/grammar/told';
import { type Found, idsOf, isAlive, type Reader, type Reading } from './reading';

/** What happens where nobody is: lights that go out, a letter under the door, pages that turn, trees through the year. */

const GOES = /^(?:go|die|extinguish|burn|flicker|turn|switch|shut|light|blow|come|fade|melt|vanish|disappear|ignite)$/;
const OFF = /^(?:out|off|down|on|up|dark)$/;

/**
 * The noun "nobody" is let through, so a wish that says nobody is there still counts as empty.
 */
const isNobody = ({ told }: Reading) => !told.named.some(one => isAlive(one) && one.noun !== 'nobody');
/** All of the film, with whatever is named there: it is drawn as a whole. */
const wholly = (
  reading: Reading,
  pose: string,
  events: readonly Event[],
  shows: (one: Named) => boolean,
): Found | undefined => {
  // Ideas and times needn't be in the word list, yet they are still passed on in shows. Anything
  // else must be known: candles going out in a kitchen give undefined, because the candles' list
  // has no kitchen. Things without members add nothing to drawn.
  const all = reading.told.named.filter(one => one.kind !== 'idea' && one.kind !== 'time');
  if (!all.every(shows)) return undefined;
  return {
    pose,
    by: [],
    events,
    shows: reading.told.named.map(({ id }) => id),
    drawn: all.flatMap(({ id }) => reading.company.members[id]?.ids ?? []),
    isAlone: true,
  };
};
/**
 * Either the noun or the full name may match, so a list can hold compounds as well as single
 * words.
 */
const called = (words: RegExp) => (one: Named) => words.test(one.noun) || words.test(one.name);

/** "The candles on the altar all go out, one by one." */
const candles: Reader = reading => {
  const one = reading.named(/^(?:candle|candlelight)s?$/);
  // The candles may be what acts or what is acted on: "the candles go out" and "the wind blows out
  // the candles" both count.
  const goes = one && reading.event(GOES, ({ by, what }) => [...by, ...what].includes(one.id));
  // To burn or flicker alone changes too little. Without a particle such as "out", the verb itself
  // has to tell of an end or a beginning, as "die" and "ignite" do.
  if (!goes || !isNobody(reading) || !(goes.particle || /^(?:die|extinguish|fade|melt|ignite)$/.test(goes.verb)))
    return undefined;
  if (!reading.events.every(({ verb }) => GOES.test(verb))) return undefined;
  return wholly(
    reading,
    'candles',
    reading.events,
    called(
      /^(?:candle|candlelight|altar|church|chapel|cathedral|crypt|room|table|smoke|flame|wax|dark|darkness|night|light|wind|breath|row|wick)s?$/,
    ),
  );
};

/** "The lights in the corridor go off, and each is nearer to us." */
const corridor: Reader = reading => {
  const lights = reading.named(/^(?:light|lamp|bulb|neon|ceiling light)s?$/);
  const goes = lights && reading.event(GOES, ({ by }) => by.includes(lights.id));
  const isLong = reading.says(/\b(?:corridor|hallway|hall way|passage|tunnel)\b/i);
  // With nothing else named, "the lights go off" will do without a corridor.
  const isBare = reading.told.named.every(one => one === lights || one.kind === 'idea' || one.kind === 'time');
  // A missing particle is read as "out", so "the lights die" passes too.
  if (!goes || !OFF.test(goes.particle ?? 'out') || !(isLong || isBare) || !isNobody(reading)) return undefined;
  if (!reading.events.every(({ verb }) => /^(?:go|die|turn|switch|shut|come|flicker|approach|get|move)$/.test(verb)))
    return undefined;
  // This list starts at a word boundary and not at the beginning, so "hotel corridor" passes by
  // its last word.
  return wholly(
    reading,
    'corridor',
    reading.events,
    called(
      /\b(?:light|lamp|bulb|neon|corridor|hallway|hall|passage|tunnel|hospital|school|hotel|end|dark|darkness|door|ceiling)s?$/,
    ),
  );
};

const MAIL =
  /^(?:letter|envelope|note|message|card|paper|photo|photograph|invitation|postcard|key|newspaper|map|ticket)$/;
/** "A letter slides under the door." */
const underdoor: Reader = reading => {
  // The mail may slide by itself or be pushed by somebody, so both what and by are searched. The
  // door has to be tied to the same event by a word like "under"; a door named elsewhere isn't
  // enough.
  const slides = reading.event(
    /^(?:slide|slip|come|push|glide|appear|shove|pass|fall|move)$/,
    ({ by, what, where }) =>
      [...what, ...by].some(id => MAIL.test(reading.told.named[id]!.noun)) &&
      where.some(
        ({ how, id }) =>
          /^(?:under|underneath|beneath|from under|through)$/.test(how) &&
          /^(?:door|gap|crack)$/.test(reading.told.named[id]!.noun),
      ),
  );
  if (!slides) return undefined;
  // Picks the mail out of all who take part, so that "somebody pushes an envelope" puts the
  // envelope into by and not the one who pushes.
  const mail = reading.members([...slides.what, ...slides.by]).find(one => MAIL.test(one.named.noun));
  if (!mail) return undefined;
  // Only a wish with this single event becomes a film of its own. With a second event isAll is
  // false, the spread below adds nothing, and the result has neither isAlone nor drawn.
  const isAll = reading.events.length === 1;
  return {
    pose: 'underdoor',
    by: idsOf([mail]).slice(0, 1),
    events: [slides],
    // Of whoever brings it one sees the shoes.
    shows: reading.called(/^(?:door|gap|crack|floor|light|shadow|somebody|someone|stranger|postman)s?$/),
    place: 'living room',
    isFixed: reading.isAnywhere,
    isOwn: true,
    ...(isAll && {
      isAlone: true,
      drawn: reading.called(/^(?:door|gap|crack|floor)$/).flatMap(id => reading.company.members[id]?.ids ?? []),
    }),
  };
};

/** "The pages of an old book turn by themselves", "the wind turns the pages". */
const pages: Reader = reading => {
  // Pages are drawn as letters where nobody names a book.
  const sheets = reading.says(/\bpages?\b/i) ? reading.named(/^(?:page|letter)$/) : undefined;
  const turns =
    sheets &&
    reading.event(/^(?:turn|flip|flutter|move|blow|open|leaf|flick)$/, ({ by, what }) =>
      [...by, ...what].includes(sheets.id),
    );
  // One more event may go along with the turning, such as a candle that flickers; a third ends it.
  if (!turns || !isNobody(reading) || reading.events.length > 2) return undefined;
  return wholly(
    reading,
    'pages',
    reading.events,
    called(
      /^(?:page|letter|book|diary|journal|bible|wind|breeze|candle|candlelight|table|desk|library|room|attic|spell ?book|magic|light|night)s?$/,
    ),
  );
};

const TREES = /^(?:tree|oak|oak tree|apple tree|cherry tree|beanstalk|birch|willow|maple|plant)$/;
/** "A seed grows into a huge tree", "a tree grows out of the ground". */
const sprouting: Reader = reading => {
  const tree = reading.named(TREES);
  // What grows must itself be a seed or a tree. As a tree has to be named as well, "a seed grows"
  // alone gives undefined, while "an acorn grows into an oak" has both.
  const grows =
    tree &&
    reading.event(/^(?:grow|become|turn|sprout|rise|shoot|develop|transform|germinate|change)$/, event =>
      event.by.some(id =>
        /^(?:seed|acorn|seedling|sapling|sprout|pip|nut|tree|oak|bean)$/.test(reading.told.named[id]!.noun),
      ),
    );
  if (!grows || !isNobody(reading) || reading.events.length > 2 || !reading.isAnywhere) return undefined;
  return wholly(
    reading,
    'sprouting',
    reading.events,
    called(
      /^(?:seed|acorn|seedling|sapling|sprout|pip|nut|bean|ground|earth|soil|field|meadow|garden|leaf|apple|second|time.?lapse|minute|blossom|sun|.*tree|oak|birch|willow|maple|beanstalk|plant)s?$/,
    ),
  );
};

/** "The last leaf falls from the tree." */
const lastleaf: Reader = reading => {
  const leaf = reading.named(/^(?:leaf|leaves)$/);
  const falls =
    leaf &&
    reading.event(/^(?:fall|drop|float|drift|let|sail|leave|lose|come|flutter|detach)$/, ({ by, what }) =>
      [...by, ...what].includes(leaf.id),
    );
  // One word may stand in between, as in "the last golden leaf". The plural is found by the search
  // above but fails here, since the pattern wants a single leaf.
  if (
    !falls ||
    !reading.says(/\b(?:last|single|one|lone|a|final) (?:\w+ )?leaf\b/i) ||
    !isNobody(reading) ||
    reading.events.length > 2
  )
    return undefined;
  return wholly(
    reading,
    'lastleaf',
    reading.events,
    called(/^(?:leaf|tree|.*tree|ground|autumn|wind|branch|twig|park|forest|oak|maple|november|october|air|earth)s?$/),
  );
};

/** "Four seasons of one tree." */
const seasons: Reader = reading => {
  // Only the wording counts: no tree and no event is asked for. "Spring, summer, autumn and
  // winter" is enough, in this order.
  if (
    !reading.says(
      /\b(?:four|all|the|through the|changing) seasons\b|\bspring,? (?:then )?summer,? (?:then )?(?:autumn|fall),? (?:and |then )?winter\b|\bseasons? (?:chang|pass|go)\w*/i,
    ) ||
    !isNobody(reading)
  )
    return undefined;
  return wholly(
    reading,
    'seasons',
    reading.events,
    called(
      /^(?:season|tree|.*tree|year|spring|summer|autumn|winter|fall|garden|park|field|meadow|hill|window|leaf|snow|blossom|flower)s?$/,
    ),
  );
};

/** "Hundreds of crows fly up from a tree." */
const flushed: Reader = reading => {
  const birds = reading.named(
    /^(?:crow|raven|bird|starling|sparrow|dove|pigeon|parrot|blackbird|rook|gull|seagull)s?$/,
  );
  const flies =
    birds &&
    reading.event(/^(?:fly|take|burst|rise|explode|leave|scatter|lift|flee|soar|flutter|startle)$/, ({ by }) =>
      by.includes(birds.id),
    );
  // Any count but exactly 1 is taken as many, also an unknown one. With a count of 1, a word like
  // "flock" or "hundreds" has to help.
  const isMany = birds && (birds.count !== 1 || reading.says(/\b(?:flock|swarm|hundreds|thousands|all)\b/i));
  if (!flies || !isMany || !reading.named(/tree|oak/) || reading.events.length > 1) return undefined;
  // The birds may be among the living themselves, so this leaves out their id where other readers
  // ask isNobody.
  if (reading.alive.some(({ named }) => named.id !== birds.id)) return undefined;
  return wholly(
    reading,
    'flushed',
    reading.events,
    called(
      /^(?:crow|raven|bird|starling|sparrow|dove|pigeon|parrot|blackbird|rook|gull|seagull|flock|swarm|hundred|thousand|.*tree|oak|sky|field|dusk|air|branch)s?$/,
    ),
  );
};

/** "An hourglass running out", "the sand is running upwards". */
const hourglass: Reader = reading => {
  const glass = reading.named(/^(?:hourglass|hour ?glass|sand ?glass|sand ?timer)(?:es|s)?$/);
  if (!glass || !isNobody(reading)) return undefined;
  // True for an empty list as well, so "an hourglass" without any event is a picture already.
  if (
    !reading.events.every(({ verb }) =>
      /^(?:run|fall|go|flow|trickle|pour|stand|end|empty|finish|rise|drop|drip|be|turn)$/.test(verb),
    )
  )
    return undefined;
  return wholly(
    reading,
    'hourglass',
    reading.events,
    called(/^(?:hourglass|sand|grain|time|desk|table|shelf|room|glass|last|candle|light|wood)(?:es|s)?$/),
  );
};

const WASHED = /\b(?:wash\w* (?:up|ashore|onto|on)|drift\w* ashore|(?:brought|carried) (?:ashore|in) by|stranded)\b/i;
/** "A message in a bottle washes up on the shore." */
const ashore: Reader = reading => {
  if (!WASHED.test(reading.text) || !isNobody(reading)) return undefined;
  // The sea and the beach are surroundings here. The first remaining thing below 2 is what washes
  // up.
  const [one, ...more] = reading.all.filter(
    ({ named, high }) =>
      named.kind === 'thing' && high < 2 && !/^(?:wave|sea|beach|shore|sand|tide)s?$/.test(named.noun),
  );
  // With a message in a bottle, one of them is in one and the other in more, which this list
  // allows. A shoe and a piano together are turned down.
  if (
    !one ||
    more.some(({ named }) => !/^(?:message|letter|note|bottle)$/.test(named.noun)) ||
    reading.events.length > 1
  )
    return undefined;
  return {
    pose: 'ashore',
    by: one.ids.slice(0, 1),
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    drawn: more.flatMap(({ ids }) => ids),
    place: 'beach',
    isFixed: true,
    isAlone: true,
  };
};

/** "The mountain opens its eyes", "an old tree wakes up". */
const waking: Reader = reading => {
  const one = reading.named(/^(?:mountain|hill|tree|oak|volcano|willow)s?$/);
  // To wake or blink is enough by itself, but "open" and "look" need eyes in the event's own
  // words.
  const wakes =
    one &&
    reading.event(
      /^(?:open|wake|awake|awaken|blink|look)$/,
      ({ by, verb, told }) =>
        by.includes(one.id) && (/^(?:wake|awake|awaken|blink)$/.test(verb) || /\beyes?\b/.test(told)),
    );
  if (!wakes || reading.told.named.some(each => each !== one && isAlive(each) && each.kind !== 'person'))
    return undefined;
  // Everything that happens must be done by the one that wakes: a tree may wake and yawn, but not
  // wake while birds fly off.
  if (
    !reading.events.every(
      ({ by, verb }) =>
        by.includes(one.id) &&
        /^(?:open|wake|awake|awaken|blink|look|whisper|say|speak|yawn|smile|talk|ask|roar)$/.test(verb),
    )
  )
    return undefined;
  return wholly(
    reading,
    'waking',
    reading.events,
    called(/^(?:mountain|hill|tree|oak|willow|eye|face|mouth|forest|run|sleep|word)s?$/),
  );
};

/**
 * The order matters only where two readers fit the same wish. A new one should give undefined for
 * whatever it doesn't fully know, as these do.
 */
export const selves = [
  waking,

  hourglass,
  ashore,
  candles,
  corridor,
  underdoor,
  pages,
  sprouting,
  lastleaf,
  seasons,
  flushed,
] as const;
