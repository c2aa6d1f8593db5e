/*
 * Makes pictures of fireworks, of a sandcastle that meets the sea or a guest, and of a snowman
 * near something warm. Each reader keeps a list of verbs that belong to its scene, gives up on any
 * other verb, and uses the same list again to pick the events. People, things and animals are
 * looked up in the cast, while scenery is left to `drawnIn`.
 */
import { castOf, doersOf, everybody, isAlive, type Reader, seenIn } from '../reading';
import { drawnIn, isGivenTo } from './reading';

/** What the year brings: fireworks, the sea, and the end of a snowman. */

const WATCHES =
  /^(?:explode|burst|light|shine|fly|go|write|spell|say|form|watch|look|stand|hold|be|rise|marry|sparkle|fill|celebrate|love|shoot|crackle|see|sit|hug)$/;
/**
 * Catches one word after the article: "in the shape of a cat" gives "cat", "in the shape of a big
 * cat" only "big".
 */
const SHAPE = /\b(?:shape of|form of|shaped like|like) (?:an? |the )?(\p{L}+)/iu;
/** "Fireworks over a river, happy new year", "one in the shape of a heart". */
const sparkling: Reader = reading => {
  const { told } = reading;
  if (!told.named.some(({ noun, name }) => /^fireworks?$/.test(noun) || /fireworks?$/.test(name))) return undefined;
  if (
    reading.says(/\b(?:bed|sofa|dragon|kiss\w*|propos\w*|ferris|factory|inside)\b/i) ||
    reading.events.some(one => !WATCHES.test(one.verb))
  )
    return undefined;
  // "In the shape of a cat": it is up there.
  const [, like = ''] = SHAPE.exec(reading.text) ?? [];
  // A heart needs no cast, since it is among the words drawn below. Another shape has to be named
  // in the text to count.
  const shape = like && like !== 'heart' ? told.named.find(({ noun }) => noun === like.toLowerCase()) : undefined;
  const [what] = shape ? castOf(reading, [shape.id]) : [];
  const given = told.named
    .filter(one => isGivenTo(reading, one))
    .flatMap(({ id }) => reading.members([id]).flatMap(({ ids }) => ids));
  // Left out are the shape in the sky, those the fireworks are for, and a teller cast as "I" or
  // "we". `by` may end up empty: fireworks over a river need nobody.
  const by = everybody(reading)
    .filter(id => id !== what && !given.includes(id) && !/^(?:i|me|we)$/i.test(reading.company.cast[id]!.noun))
    .slice(0, 4);
  const found = drawnIn(
    reading,
    /firework|^(?:river|water|lake|sea|city|town|skyline|sky|shape|heart|text|year|new year|20\d\d|night|midnight|birthday|bridge|name|word|letter|i|me|we)$/i,
    by,
  );
  return {
    pose: 'sparkling',
    by,
    what,
    ...found,
    events: seenIn(reading, WATCHES),
    hour: 'night',
    isAlone: true,
    isWhole: true,
  };
};

const BUILDS =
  /^(?:build|make|come|take|wash|destroy|move|crash|hit|live|swallow|cry|laugh|scream|play|sweep|flatten|knock|arrive|wave|collapse|run|dig)$/;
/** "Kids building a sandcastle, and then the wave comes", "and a crab moves in". */
const washed: Reader = reading => {
  const { told } = reading;
  const isCastle = reading.says(/\bsand ?-?castles?\b/i);
  const builds = reading.event(/^(?:build|make|dig)$/);
  const ruins = reading.event(/^(?:destroy|take|wash|swallow|hit|flatten|knock|sweep|crash)$/);
  const by = builds ? doersOf(reading, builds).slice(0, 3) : everybody(reading).slice(0, 3);
  // If somebody builds, a builder has to be found in the cast. If nobody does, a ruining event is
  // enough, even with `by` empty.
  if (!isCastle || !(builds ? by.length : ruins) || reading.events.some(one => !BUILDS.test(one.verb)))
    return undefined;
  const isWet = reading.says(/\b(?:waves?|seas?|tide|water|ocean)\b/i);
  const guest = castOf(
    reading,
    told.named.filter(({ kind }) => kind === 'animal').map(({ id }) => id),
  ).filter(id => !by.includes(id));
  if (!isWet && !guest.length) return undefined;
  // The sea goes before the guest: with both a wave and a crab in the text, `to` stays empty.
  const to = isWet ? [] : guest.slice(0, 1);
  const found = drawnIn(reading, /sand|^(?:castle|wave|sea|water|tide|ocean|beach|bucket|spade|shovel|flag)$/, [
    ...by,
    ...to,
  ]);
  return {
    pose: 'washed',
    by,
    to,
    ...found,
    events: seenIn(reading, BUILDS),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

const MELTS =
  /^(?:melt|realise|realize|notice|see|love|fall|know|end|hold|be|watch|look|feel|happen|wait|stand|sit|drip|sweat|hug|warm|come|leave|remain|disappear|shrink|discover|understand|go|travel|visit|enjoy|lie|sunbathe|cry|weep|start|smile|bloom|smell|find)$/;
/** "A snowman in love with a campfire", "realises that it's spring". */
const thawing: Reader = reading => {
  const { told } = reading;
  const one = told.named.find(({ noun }) => noun === 'snowman');
  const isWarm = reading.says(
    /\b(?:spring|sun\w*|summer|melt\w*|fire|campfire|bonfire|fireplace|candle|stove|heater|beach|hot)\b/i,
  );
  const others = told.named.filter(each => each !== one && isAlive(each) && !/^(?:camera|you)$/.test(each.noun));
  // Anybody alive beside the snowman makes it another story; only "camera" and "you" are let
  // through.
  if (!one || !isWarm || others.length || reading.events.some(each => !MELTS.test(each.verb))) return undefined;
  const umbrella = castOf(
    reading,
    told.named.filter(({ noun }) => /^(?:umbrella|parasol)$/.test(noun)).map(({ id }) => id),
  );
  const found = drawnIn(
    reading,
    /^(?:snowman|spring|sun|sunshine|summer|campfire|bonfire|fire|fireplace|candle|love|carrot|camera|flower|umbrella|parasol|hat|scarf|puddle|heat|beach|holiday|vacation)$/,
  );
  // The umbrella is both a player and among the words drawn, so it is taken out of `drawn` here.
  // This line has to come after the spread, and without an umbrella it removes nothing.
  return {
    pose: 'thawing',
    by: umbrella.slice(0, 1),
    ...found,
    drawn: found.drawn.filter(id => id !== umbrella[0]),
    events: seenIn(reading, MELTS),
    isAlone: true,
    isWhole: true,
  };
};

export const seasons: readonly Reader[] = [sparkling, washed, thawing];
