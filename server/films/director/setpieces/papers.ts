import {
  allOf,
  besides,
  castOf,
  doersOf,
  isAlive,
  isPerson,
  notIn,
  objectsOf,
  portable,
  type Reader,
  type Reading,
} from './reading';

/** What becomes of letters, wherever somebody has them: fire, wind and water. */

const PAPER =
  /^(?:letter|note|telegram|postcard|love letter|message|diary|photo|photograph|picture|envelope|contract|will|manuscript|paper|map|ticket|page)s?$/;
/** Who has something to do with it: the doer first. */
const people = (reading: Reading, first: readonly number[]) => allOf(reading, first).filter(isPerson(reading));

const FIRE = /\b(?:fire|fireplace|flames?|hearth|stove|embers)\b/i;
/** "The letter burns in the fireplace": nobody is needed for that. */
const ashes: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:burn|fall|drop|land|melt|curl|throw|toss|let)$/, one =>
    [...one.by.map(id => told.named[id]!), ...one.what.map(id => told.named[id]!)].some(({ noun }) => PAPER.test(noun)),
  );
  if (!event || !FIRE.test(text) || /\b(?:camp ?fire|house|dragon)\b/i.test(text)) return undefined;
  // Whoever burns it is seen; a hand isn't anybody yet.
  const doers = event.by.filter(id => isAlive(told.named[id]!) && told.named[id]!.kind !== 'part');
  if (doers.length) return undefined;
  const own = people(reading, []);
  const shows = portable(reading);
  return {
    pose: 'ashes',
    by: own.slice(0, 1),
    drawn: castOf(reading, shows).filter(notIn(own)),
    shows,
    events: besides(reading, [event], /^(?:burn|fall|drop|read|see|melt|glow|curl|let|watch|be|disappear|turn|stay)$/),
    place: 'living room',
    hour: 'night',
    isOwn: true,
  };
};

/** By the sink, on a platform, on a bridge: there it burns in her hand, or the wind has the pieces. */
const undoing: Reader = reading => {
  const { text } = reading;
  const event = reading.event(
    /^(?:burn|tear|rip|shred)$/,
    one => objectsOf(reading, one).some(({ noun }) => PAPER.test(noun)) && doersOf(reading, one).length === 1,
  );
  if (!event) return undefined;
  const isTorn = event.verb !== 'burn';
  if (!isTorn && (FIRE.test(text) || /\bcandle\b/i.test(text))) return undefined;
  const isSomewhere =
    !reading.isAnywhere ||
    /\b(?:sink|table|desk|platform|bridge|roof\w*|beach|street|garden|balcony|window)\b/i.test(text);
  if (!isTorn && !isSomewhere) return undefined;
  const by = doersOf(reading, event);
  if (!isPerson(reading)(by[0]!)) return undefined;
  const shows = portable(reading);
  return {
    pose: 'undoing',
    by,
    drawn: castOf(reading, shows).filter(notIn(by)),
    shows,
    events: besides(
      reading,
      [event],
      /^(?:burn|tear|rip|let|fall|drop|throw|watch|look|cry|weep|shake|tremble|go|blow|scatter|be|stand|float|fly|carry|smile)$/,
    ),
    place: /\bsink\b/i.test(text) || /\bkitchen\b/i.test(text) ? 'kitchen' : 'street',
    isFixed: /\b(?:sink|kitchen)\b/i.test(text),
  };
};

/** "Folds it to a boat and puts it in the river" */
const paperboat: Reader = reading => {
  const { text } = reading;
  const event = reading.event(
    /^(?:fold|make|put|set|let|place|launch|release|float|send)$/,
    one => /\bboat\b|\bship\b/i.test(one.told) && doersOf(reading, one).length > 0,
  );
  if (
    !event ||
    !/\b(?:paper|letter|newspaper|note|page)\b/i.test(text) ||
    !/\b(?:rivers?|streams?|lake|pond|water|canal|brook|sea|fountain)\b/i.test(text)
  )
    return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  const shows = portable(reading);
  return {
    pose: 'paperboat',
    by,
    drawn: castOf(reading, shows).filter(notIn(by)),
    shows: [...shows, ...reading.called(/^(?:river|stream|lake|pond|water|canal|brook|sea)$/)],
    events: besides(
      reading,
      [event],
      /^(?:write|fold|make|put|set|let|place|launch|float|sail|drift|go|watch|cry|wave|close|be|kneel|sit|carry|swim|send)$/,
    ),
    place: 'river',
    isOwn: true,
  };
};

export const papers: readonly Reader[] = [paperboat, ashes, undoing];
