/*
 * Tells four kinds of performance apart: ballet, a musician in an odd place, tango, and a dance
 * with flamenco or applause. In each, the reader first finds who performs, through an event or
 * through a noun such as "violinist", and then sorts the others into partners, guests and mere
 * audience. Audience is left to `drawnIn`, while a surplus of people or a verb from another scene
 * mostly ends in undefined. Poses differ, but the result has the same shape throughout.
 */
import { besides, castOf, doersOf, isAlive, type Reader, seenIn } from '../reading';
import { drawnIn, isSame } from './reading';

/** Whoever dances or plays, and where. */

const BALLET = /\b(?:ballerinas?|ballet|tutu|pirouett\w*)\b/i;
/** "A ballerina dances alone on a stage", "in a music box, slower and slower". */
const twirling: Reader = reading => {
  const { told } = reading;
  if (!reading.says(BALLET)) return undefined;
  const all = told.named.filter(isAlive);
  // Four tries, the surest first: who is said to be a dancer, who is called one, who does the
  // dancing, and at last the first one alive. In "a girl who is a ballerina" the girl is taken,
  // through her bond.
  const who =
    all.find(({ bonds }) => bonds.some(({ how, id }) => how === 'is' && BALLET.test(told.named[id]!.noun))) ??
    all.find(({ noun, name }) => BALLET.test(noun) || BALLET.test(name)) ??
    reading
      .event(/^(?:dance|spin|twirl|turn|pirouette)$/)
      ?.by.map(id => told.named[id]!)
      .find(isAlive) ??
    all[0];
  // "A girl dreams of being a ballerina": then she is one.
  const by = who ? castOf(reading, [who.id]).slice(0, 1) : [];
  // "Girl" and "ballerina" may be two entries for one dancer, which `isSame` sees through the bond
  // in either direction. Anybody else but an audience or a daughter ends it.
  const others = all.filter(
    one => who && !isSame(one, who) && !/^(?:person|audience|crowd|people|everybody|everyone|daughter)$/.test(one.noun),
  );
  if (!by.length || others.length) return undefined;
  const found = drawnIn(
    reading,
    /^(?:stage|spotlight|light|city light|seat|theat(?:re|er)|costume|ballerina costume|box|music box|piano|roof|rooftop|lake|ice|flower|rose|petal|person|audience|crowd|end|snow|city|moon|daughter|ballerina|curtain|music|mirror|ballet|woman|man|girl|boy)$/,
    by,
  );
  return {
    pose: 'twirling',
    by,
    ...found,
    events: seenIn(
      reading,
      /^(?:dance|spin|twirl|turn|pirouette|stop|clap|applaud|cheer|fall|come|go|show|perform|be|start|shine|light|practise|practice|remember|want|dream|stand|break|crack|rise|bow)$/,
    ),
    hour: reading.says(/\b(?:roof\w*|lake|ice)\b/i) ? 'night' : undefined,
    isAlone: true,
    isWhole: true,
  };
};

const TUNE =
  /^(?:violin|fiddle|cello|guitar|electric ?guitar|saxophone|trumpet|accordion|flute|harp|ukulele|banjo|harmonica)$/;
const MUSICIAN =
  /^(?:violinist|cellist|guitarist|saxophonist|trumpeter|musician|accordionist|flautist|fiddler|harpist)$/;
/**
 * The place is what makes the picture: a violin on a stage isn't in here, and `reciting` gives
 * undefined for it.
 */
const ODD =
  /^(?:platform|subway|underground|metro|train|tram|deck|ship|boat|balcony|roof|rooftop|window|car|taxi|bus|van|truck)$/;
/** "Plays on the platform as the last train leaves", "on the roof, and she opens her window", "on a sinking ship". */
const reciting: Reader = reading => {
  const { told } = reading;
  // Playing alone isn't enough: "a boy plays" fails, "a boy plays the violin" passes by the
  // instrument, "a cellist plays" by the doer.
  const event = reading.event(
    /^(?:play|perform|strum|practise|practice)$/,
    one =>
      one.by.some(id => isAlive(told.named[id]!)) &&
      (one.what.some(id => TUNE.test(told.named[id]!.noun)) || one.by.some(id => MUSICIAN.test(told.named[id]!.noun))),
  );
  // "A violinist on the platform" plays.
  const musician = event ? undefined : told.named.find(({ noun }) => MUSICIAN.test(noun));
  const by = event ? doersOf(reading, event).slice(0, 1) : musician ? castOf(reading, [musician.id]).slice(0, 1) : [];
  // With an event the place is where it happens. Without one it comes from the musician's own
  // bonds, as in "a violinist on the roof".
  const where = (event?.where ?? musician?.bonds)?.find(
    ({ how, id }) => /^(?:on|on top of|atop|in|from|at)$/.test(how) && ODD.test(told.named[id]!.noun),
  );
  if (!by.length || !where) return undefined;
  // Whoever dances to it is another picture.
  if (reading.event(/^(?:dance|give|put|throw|fight|steal)$/)) return undefined;
  const guests = told.named.filter(
    one =>
      isAlive(one) &&
      !event?.by.includes(one.id) &&
      one !== musician &&
      !/^(?:commuter|passenger|person|crowd|people)$/.test(one.noun),
  );
  // `guests` are entries in the text, `by` is cast, and so the player is taken out once more after
  // the casting.
  const to = castOf(
    reading,
    guests.map(({ id }) => id),
  )
    .filter(id => !by.includes(id))
    .slice(0, 1);
  const [what] = castOf(reading, event?.what ?? []);
  const found = drawnIn(
    reading,
    /^(?:platform|subway|underground|metro|train|tram|station|deck|ship|boat|water|knee|balcony|roof|rooftop|window|shutter|street|car|city|fire|flame|commuter|passenger|person|crowd|song|music|tune|night)$/,
    [...by, ...to, ...(what === undefined ? [] : [what])],
  );
  return {
    pose: 'reciting',
    by,
    to,
    what,
    ...found,
    events: besides(
      reading,
      event ? [event] : [],
      /^(?:leave|depart|go|rush|pass|hurry|stop|listen|open|sink|rise|burn|clap|applaud|cheer|smile|watch|look|come|cry|lean|stand|hear)$/,
    ),
    hour: 'night',
    isAlone: true,
    isWhole: true,
  };
};

const CLAPS =
  /^(?:clap|applaud|cheer|watch|sing|laugh|play|dance|stamp|break|crack|waltz|tango|wear|smile|fly|swirl|spin|turn)$/;
/** "Dances flamenco and the people clap", "my grandmother dances on the square". */
const stamping: Reader = reading => {
  const { told } = reading;
  const isFlamenco = reading.says(/\bflamenco\b/i);
  const event = reading.event(/^(?:dance|stamp|perform|twirl)$/, one => one.by.some(id => isAlive(told.named[id]!)));
  const dancer = event || !isFlamenco ? undefined : told.named.find(one => /dancer$/.test(one.noun));
  // Two are kept on purpose of the test below: cut to one, a dancing couple would pass as a single
  // dancer.
  const by = event ? doersOf(reading, event).slice(0, 2) : dancer ? castOf(reading, [dancer.id]).slice(0, 1) : [];
  const claps = reading.event(/^(?:clap|applaud|cheer)$/);
  // Applause or the word "flamenco" has to be there. Tango is turned down, so that `tangoing` and
  // this reader can't both answer to one text.
  if (by.length !== 1 || !(isFlamenco || claps) || reading.says(/\b(?:stage|ballet\w*|robot|music box|tango|waltz)\b/i))
    return undefined;
  if (reading.events.some(one => !CLAPS.test(one.verb))) return undefined;
  // The family claps, and is who they are.
  const to = claps
    ? doersOf(reading, claps).filter(
        id => !by.includes(id) && !/^(?:person|crowd|people)$/.test(reading.company.cast[id]!.noun),
      )
    : [];
  const found = drawnIn(
    reading,
    /^(?:flamenco|dress|hand|square|village square|plaza|market|person|crowd|people|everybody|everyone|floor|flamenco dancer|music|street|heel|foot|skirt)$/,
    by,
  );
  // At most six clap in `to`. Nouns such as "crowd" were dropped from it, and are among the words
  // drawn instead.
  return {
    pose: 'stamping',
    by,
    to: to.slice(0, 6),
    ...found,
    events: seenIn(reading, CLAPS),
    place: 'market',
    isFixed: reading.isAnywhere,
    hour: 'dusk',
    isAlone: true,
    isWhole: true,
  };
};

/** "A couple dancing tango in the rain." */
const tangoing: Reader = reading => {
  const { told } = reading;
  if (!reading.says(/\btango\b/i)) return undefined;
  const ids = castOf(
    reading,
    told.named.filter(isAlive).map(({ id }) => id),
  );
  // One name will do, and then `to` is empty. Three people, or a verb such as "run", are no tango.
  if (
    !ids.length ||
    ids.length > 2 ||
    reading.events.some(one => !/^(?:dance|tango|be|rain|have|hold|kiss|look|fall|turn|spin|wear)$/.test(one.verb))
  )
    return undefined;
  const found = drawnIn(
    reading,
    /^(?:tango|rose|mouth|lamp|street lamp|fridge|refrigerator|light|kitchen|night|rain|street|dress|couple|moon|music)$/,
    ids,
  );
  // `/./` picks by no particular verb, since the foreign ones were turned down above.
  return {
    pose: 'tangoing',
    by: ids.slice(0, 1),
    to: ids.slice(1),
    ...found,
    events: seenIn(reading, /./),
    place: 'street',
    isFixed: reading.isAnywhere,
    hour: 'night',
    isAlone: true,
    isWhole: true,
  };
};

export const shows: readonly Reader[] = [twirling, reciting, tangoing, stamping];
