/*
 * Recognises scenes in a reading of a wish and answers with how to stage them: a pose, who plays
 * it, what else is drawn, which events it covers and where it is. Each reader looks for its event
 * or key words, picks the doers, and gives undefined as soon as something does not fit. They share
 * no state, and their patterns have no global flag, so one test leaves nothing behind for the
 * next.
 */
import { alive, besides, castOf, doersOf, find, idOf, isAlive, named, objectsOf, type Reader } from './reading';

/** On the ice, over a gap, off a cliff, and before people who listen. */

const SKATES = /\b(?:ice[- ]?skat\w*|figure skat\w*|roller ?-?skat\w*|roller ?-?blad\w*|inline skat\w*)\b/i;
/**
 * Goes by the words of the wish rather than by one event, so "ice skating" is enough without a
 * verb, as long as somebody alive is there.
 */
const gliding: Reader = reading => {
  const { told, text } = reading;
  if (!SKATES.test(text) || /\b(?:hockey|globe|shoes?|buys?|bear)\b/i.test(text)) return undefined;
  const by = alive(reading);
  // Events with other verbs are dropped here and do not turn the scene down, unlike in "busking"
  // below.
  const events = told.events.filter(
    one =>
      !one.isNot &&
      /^(?:skate|glide|spin|dance|turn|come|go|roll|ride|crack|break|start|twirl|hold|laugh|race|sing|hear|jump|slide|fly|do)$/.test(
        one.verb,
      ),
  );
  // Up to six may be there, but only the first four are handed on as those who glide.
  if (!by.length || by.length > 6) return undefined;
  // Wheels move the scene from the frozen lake to the promenade, and that place is fixed only if
  // the wish may be anywhere. The lake is fixed in either case.
  const isRoller = /\broller|\binline/i.test(text);
  return {
    pose: 'gliding',
    by: by.slice(0, 4),
    drawn: castOf(reading, named(reading, /skate|^(?:ice|lake)$/).map(idOf)).filter(id => !by.includes(id)),
    shows: named(reading, /skate|^(?:ice|lake|wheel|boardwalk|crack)$/).map(idOf),
    events,
    place: isRoller ? 'promenade' : 'frozen lake',
    isFixed: !isRoller || reading.isAnywhere,
    hour: 'day',
  };
};

/** "Jumps from roof to roof", "over the gap between two roofs". */
const gapping: Reader = reading => {
  const { told, text } = reading;
  // "Off the roof" is a fall or an escape to elsewhere and does not count, but "from the roof to"
  // does: the lookahead lets it through.
  const event = find(
    reading,
    one =>
      /^(?:jump|leap|run|hop|vault|fly|clear|escape)$/.test(one.verb) &&
      (/\broof\w*/i.test(one.told) || /\bgap\b/i.test(one.told)) &&
      !/\b(?:off|from) (?:the|a) roof(?! to)\b/i.test(one.told),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // One roof is not enough. "Jumps from the roof to the balcony" passes the event above and ends
  // here, because the text has neither "roofs", "rooftops", "roof to roof" nor "gap".
  if (!event || !by.length || !/\b(?:roofs|rooftops|roof to roof|gap)\b/i.test(text)) return undefined;
  // One such event that is not negated is enough to turn the scene down, whoever does it.
  if (told.events.some(one => !one.isNot && /^(?:steal|shoot|fight|chase|fall)$/.test(one.verb))) return undefined;
  return {
    pose: 'gapping',
    by,
    drawn: castOf(reading, named(reading, /^(?:roof|rooftop|gap|building|moon)$/).map(idOf)),
    shows: named(reading, /^(?:roof|rooftop|gap|building|moon|city|night)$/).map(idOf),
    events: besides(reading, [event], /^(?:jump|leap|make|land|run|hang|hold|pull|climb)$/),
    place: 'rooftop',
    isFixed: reading.isAnywhere,
    isAlone: true,
  };
};

/**
 * Tested against the whole noun of the place that is left, so "rock" counts and "rocket" does not.
 */
const HIGH = /^(?:cliff|rock|waterfall|bridge|balcony|pier|ledge|tower|diving board|springboard|mountain)$/;
const cliffing: Reader = reading => {
  const { told, text } = reading;
  const event = find(
    reading,
    one =>
      /^(?:jump|leap|dive|hop|throw|plunge)$/.test(one.verb) &&
      one.where.some(({ how, id }) => /^(?:off|from|down|over)$/.test(how) && HIGH.test(told.named[id]!.noun)),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // "Cliff" counts as wet by itself: a leap off a cliff needs no water named, while one off a
  // balcony needs a pool, a river or the like in the text.
  const isWet = /\b(?:sea|ocean|lake|river|water\w*|pool|pond|lagoon|cliff)\b/i.test(text);
  if (!event || !by.length || !isWet || /\b(?:horse|car|bike|parachute|wings?|flies|fly|dragon|rope)\b/i.test(text))
    return undefined;
  // Only those with a look can be onlookers. The first three go to "to" and the rest to "drawn",
  // so with five of them the last two are still in the picture.
  const to = alive(reading).filter(id => !by.includes(id) && reading.company.cast[id]!.look);
  return {
    pose: 'cliffing',
    by,
    to: to.slice(0, 3),
    drawn: [
      ...castOf(reading, named(reading, /^(?:rock|cliff|waterfall|sea|pool|bridge|balcony|water)$/).map(idOf)),
      ...to.slice(3),
    ],
    shows: named(reading, /^(?:rock|cliff|waterfall|sea|ocean|lake|river|pool|bridge|balcony|water|time|three)$/).map(
      idOf,
    ),
    events: besides(
      reading,
      [event],
      /^(?:count|cheer|clap|laugh|scream|come|swim|smile|splash|land|fall|watch|shout|surface)$/,
    ),
    place: 'coast',
    isFixed: reading.isAnywhere,
    hour: 'day',
    isAlone: true,
  };
};

const STAGES = /\b(?:karaoke|stage|microphone|mic|concert|club|spotlight|band|opera|talent show|audience|crowd)\b/i;
const singing: Reader = reading => {
  const { told, text } = reading;
  // The pattern is tied to the end of name and noun together, so the noun has to end in the trade.
  const singer = told.named.find(
    one =>
      isAlive(one) && /\b(?:singer|rockstar|rock star|popstar|pop star|diva|rapper)$/.test(`${one.name} ${one.noun}`),
  );
  // Somebody who sings comes first. Only without such an event does it count what a named singer
  // does, whatever the verb.
  const event =
    find(reading, one => /^(?:sing|rap|perform)$/.test(one.verb) && one.by.some(id => isAlive(told.named[id]!))) ??
    (singer && find(reading, one => one.by.includes(singer.id)));
  // A singer of whom nothing is told still performs: without an event, the singer alone is cast.
  const by = event ? doersOf(reading, event) : singer ? castOf(reading, [singer.id]) : [];
  if (
    !by.length ||
    !STAGES.test(text) ||
    /\b(?:violin\w*|piano|ballet|danc\w+|phone|church|van|car|shower|window)\b/i.test(text)
  )
    return undefined;
  const events = told.events.filter(
    one =>
      !one.isNot &&
      /^(?:sing|rap|perform|jump|dance|grab|take|close|open|cheer|clap|scream|hit|break|shatter|go|play|be|shine|start|destroy|smile|hold|step|listen|win)$/.test(
        one.verb,
      ),
  );
  return {
    pose: 'singing',
    by: by.slice(0, 4),
    drawn: castOf(
      reading,
      named(reading, /^(?:mic|microphone|note|spotlight|audience|crowd|glass|everybody|everyone|eye)$/).map(idOf),
    ).filter(id => !by.includes(id)),
    shows: named(
      reading,
      /^(?:mic|microphone|note|spotlight|audience|crowd|glass|song|karaoke|stage|eye|accounting|light|everybody|everyone)$/,
    ).map(idOf),
    events,
    place: 'theatre stage',
    isFixed: reading.isAnywhere,
    hour: 'night',
  };
};

/**
 * Used twice below: to find the event in which one of these is played, and to find the instrument
 * that is handed on as "what".
 */
const PLAYS = /^(?:violin|guitar|accordion|saxophone|trumpet|flute|cello|harmonica|banjo|fiddle|ukulele)$/;
const busking: Reader = reading => {
  const { told, text } = reading;
  const player = told.named.find(
    one => isAlive(one) && /^(?:street musician|busker|street violinist|street performer)$/.test(one.name),
  );
  const plays = find(
    reading,
    one => one.verb === 'play' && objectsOf(reading, one).some(({ noun }) => PLAYS.test(noun)),
  );
  // Whoever plays goes before whoever is merely called a busker, and either way only one is kept.
  const by = plays ? doersOf(reading, plays).slice(0, 1) : player ? castOf(reading, [player.id]).slice(0, 1) : [];
  if (
    !by.length ||
    !/\b(?:street|corner|busk\w*|subway|underpass|square|sidewalk|pavement|station|market|metro)\b/i.test(text)
  )
    return undefined;
  // Reads the first of "by", so it has to stay below the check that "by" is not empty.
  if (!reading.company.cast[by[0]!]!.look) return undefined;
  const to = alive(reading)
    .filter(id => !by.includes(id))
    .slice(0, 1);
  const tune = named(reading, PLAYS);
  const own = told.events.filter(
    one =>
      !one.isNot &&
      (one === plays ||
        /^(?:put|give|throw|drop|stop|take|listen|dance|smile|cry|pass|walk|toss|doff|clap|watch|stand|come|play)$/.test(
          one.verb,
        )),
  );
  // Everything that happens has to be among the events kept above. If he plays the violin and a
  // dog barks, two events are told and one is kept, so 2 > 1 and the scene is turned down.
  if (told.events.filter(one => !one.isNot).length > own.length) return undefined;
  return {
    pose: 'busking',
    by,
    to,
    what: castOf(reading, tune.map(idOf))[0],
    drawn: castOf(reading, [...tune, ...named(reading, /^(?:coin|money|hat|case|cap|cup)$/)].map(idOf)).filter(
      id => !by.includes(id) && !to.includes(id),
    ),
    shows: named(reading, /^(?:coin|money|hat|case|cap|cup|corner|tune|song|music)$/).map(idOf),
    events: own,
    place: 'street',
  };
};

const BIRDS = /^(?:falcon|hawk|eagle|bird|dove|pigeon|owl|parrot|sparrow|butterfly|raven|crow|swallow)$/;
/** "Lets her falcon fly." */
const freeing: Reader = reading => {
  const { told } = reading;
  // Two ways of telling it: in "lets her falcon fly" the bird does the flying and the letting is
  // in "through"; in "releases a dove" the bird is the object.
  const event = find(
    reading,
    one =>
      (one.through?.verb === 'let' &&
        /^(?:fly|go)$/.test(one.verb) &&
        one.by.some(id => BIRDS.test(told.named[id]!.noun))) ||
      (/^(?:release|free|let)$/.test(one.verb) && one.what.some(id => BIRDS.test(told.named[id]!.noun))),
  );
  if (!event) return undefined;
  // The bird may be doer or object, depending on which way it was told, so both are searched.
  const birds = castOf(
    reading,
    [...event.by, ...event.what].filter(id => BIRDS.test(told.named[id]!.noun)),
  );
  // Whoever lets it fly comes before whoever does the event itself. The filter for persons keeps
  // the bird out, which is the doer of "fly".
  const by = castOf(
    reading,
    [...(event.through?.by ?? []), ...event.by].filter(id => told.named[id]!.kind === 'person'),
  ).slice(0, 1);
  if (!birds.length || !by.length) return undefined;
  return {
    pose: 'releasing',
    by,
    what: birds[0],
    events: besides(reading, [event], /^(?:watch|look|fly|soar|rise|smile|wave|circle|see|let|open|raise)$/),
    place: 'mountains',
    isFixed: reading.isAnywhere,
  };
};

const POOLS = /\b(?:lake|sea|ocean|river|pool|pond|water|bay|lagoon|waves|channel)\b/i;
const swimming: Reader = reading => {
  const { told, text } = reading;
  const event = find(reading, one => one.verb === 'swim' && one.by.some(id => isAlive(told.named[id]!)));
  const by = event ? doersOf(reading, event) : [];
  // One event with any other verb turns the swim down, unless it is negated. With no events at all
  // this is true, which is why the event is checked separately below.
  const isWhole = told.events.every(
    one =>
      one.isNot || one === event || /^(?:laugh|race|splash|rise|shine|steam|breathe|smile|be|go|come)$/.test(one.verb),
  );
  if (
    !event ||
    !by.length ||
    by.length > 3 ||
    !isWhole ||
    !POOLS.test(text) ||
    /\b(?:under|below|beneath|deep|dive\w*|diver|through)\b/i.test(text)
  )
    return undefined;
  // A swimmer without a look has to be one of these animals. The name need only contain the word,
  // so "polar bear" passes.
  if (
    by.some(
      id =>
        !reading.company.cast[id]!.look &&
        !/dog|cat|bear|elephant|horse|pig|wolf|tiger|deer|moose/.test(reading.company.cast[id]!.name),
    )
  )
    return undefined;
  // The chain of "?." matters: the animals let through above have no look to ask for a fin.
  if (by.some(id => reading.company.cast[id]!.look?.described?.fin)) return undefined;
  return {
    pose: 'swimming',
    by,
    shows: named(reading, /^(?:water|steam|lake|sea|sunrise|sunset|wave|mist|sun)$/).map(idOf),
    events: besides(reading, [event], /^(?:swim|splash|rise|steam|shine|laugh|breathe|smile|race)$/),
    place: 'lake',
    isAlone: true,
  };
};

/**
 * The readers are not exported themselves, so one that is missing from this list cannot be reached
 * from elsewhere.
 */
export const abroad: readonly Reader[] = [freeing, swimming, gliding, gapping, cliffing, singing, busking];
