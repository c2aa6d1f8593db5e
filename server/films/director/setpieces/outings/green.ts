/*
 * Recognises plants that grow or are watered, kites, a boat on a waterfall and a lively class, and
 * answers with a fixed pose or undefined. The readers go from the words and events to the people
 * who fit, and then hand both to `drawnIn`, so that players aren't also listed as drawn. Where a
 * foreign verb or one person too many would make it another story, they give up. The list at the
 * end also takes in `coasting`, which comes from a neighbouring module.
 */
import type { Named } from '../../../../../models/language/grammar/told';
import { castOf, doersOf, everybody, isAlive, objectsOf, type Reader, seenIn } from '../reading';
import { coasting } from '../thrills';
import { drawnIn } from './reading';

/** What grows, what the wind has, and a school class. */

const PLANT = /^(?:sunflower|flower|rose|tulip|daisy|tree|oak|willow|birch|plant|poppy|lily)$/;
/**
 * Grounds that the picture needs no cast for: with one of these, `outgrowing` leaves `what`
 * undefined.
 */
const STREET = /^(?:asphalt|pavement|concrete|street|road|sidewalk|crack|tarmac|snow|ice)$/;
/** "A sunflower grows out of an old boot", "a flower through the asphalt". */
const outgrowing: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:grow|sprout|bloom|shoot|rise|come)$/, one =>
    one.by.some(id => PLANT.test(told.named[id]!.noun)),
  );
  // Only the first place with a fitting preposition counts; a flower "on" something has no vessel.
  const out = event?.where.find(({ how }) => /^(?:out of|through|from|in|inside)$/.test(how));
  const vessel = out && told.named[out.id];
  // "A soldier's helmet": he isn't there.
  const isOwner = ({ id, told: words }: Named) =>
    vessel?.of === id || vessel?.told.includes(words) === true || event!.told.includes(`${words} ${vessel?.noun}`);
  // `isOwner` reads `event!`, so the test for a missing event has to come first. An owner is known
  // by the vessel's `of`, by his words within the vessel's, or by his words right before its noun
  // in the event.
  if (!event || !vessel || told.named.some(one => isAlive(one) && !isOwner(one))) return undefined;
  const isStreet = STREET.test(vessel.noun);
  const [what] = isStreet ? [] : castOf(reading, [vessel.id]);
  // "Out of an old boot" needs the boot as a cast thing. "Out of the ground" or a pot is how
  // plants grow anyway, and is turned down.
  if (
    !isStreet &&
    (what === undefined || vessel.kind !== 'thing' || /^(?:earth|soil|ground|seed|pot)$/.test(vessel.noun))
  )
    return undefined;
  const found = drawnIn(
    reading,
    /^(?:sunflower|flower|rose|tulip|daisy|tree|oak|willow|birch|plant|poppy|lily|asphalt|pavement|concrete|street|road|sidewalk|crack|tarmac|wall|snow|ice|time|lapse|second|sun)$/,
    what === undefined ? [] : [what],
  );
  return {
    pose: 'outgrowing',
    by: [],
    what,
    ...found,
    events: seenIn(reading, /^(?:grow|sprout|bloom|shoot|rise|come|open|pass)$/),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

/** "The last tree on earth, and a girl watering it with a teacup." */
const lasttree: Reader = reading => {
  const { told } = reading;
  const tree = told.named.find(({ noun }) => /^(?:tree|plant|flower)$/.test(noun));
  const event = reading.event(
    /^(?:water|give|pour)$/,
    one =>
      one.by.some(id => isAlive(told.named[id]!)) &&
      (tree === undefined || [...one.what, ...one.to, ...one.by].length > 0),
  );
  // One word may stand between: "the last tree" and "the last living tree" fit, "the last trees"
  // doesn't.
  if (!tree || !event || !reading.says(/\b(?:last|only|lonely|lone) (?:\w+ )?(?:tree|plant|flower)\b/i))
    return undefined;
  const by = doersOf(reading, event).slice(0, 1);
  // `by` was cut to one above, so a second person only shows in `everybody`, and rules the picture
  // out.
  if (!by.length || everybody(reading).length > 1) return undefined;
  const found = drawnIn(
    reading,
    /^(?:tree|plant|flower|earth|world|desert|planet|teacup|cup|glass|bottle|water|flask|canteen)$/,
    by,
  );
  return {
    pose: 'lasttree',
    by,
    ...found,
    events: seenIn(reading, /^(?:water|give|pour|stand|grow|bloom|be|live)$/),
    hour: 'dusk',
    isAlone: true,
    isWhole: true,
  };
};

/** "Sunflowers turn their heads to follow a girl on a bicycle." */
const turning: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:turn|follow|watch|look|bow|nod)$/, one =>
    one.by.some(id => /^(?:sunflower|flower)$/.test(told.named[id]!.noun)),
  );
  // Whoever is alive in the text counts, not just whom the flowers' event names. It has to come to
  // exactly one, whom they turn to.
  const by = castOf(
    reading,
    told.named.filter(isAlive).map(({ id }) => id),
  );
  if (!event || by.length !== 1) return undefined;
  const found = drawnIn(reading, /^(?:sunflower|flower|head|field|bicycle|bike|sun|path|road)$/, by);
  return {
    pose: 'turning',
    by,
    ...found,
    events: seenIn(reading, /^(?:turn|follow|watch|look|bow|nod|ride|cycle|pass|go|drive)$/),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

/** "Flying a kite with grandfather." */
const kiting: Reader = reading => {
  if (!reading.says(/\bkites?\b/i) || !reading.event(/^(?:fly|kite|hold|run|play)$/)) return undefined;
  // One verb from elsewhere is enough to give up. That is why the events can be handed on whole
  // below, without being picked by verb.
  if (
    reading.events.some(
      one => !/^(?:fly|kite|hold|run|play|laugh|watch|look|teach|be|dance|smile|rise)$/.test(one.verb),
    )
  )
    return undefined;
  const by = everybody(reading).slice(0, 3);
  // A kite in a tree, in a storm or shaped like a dragon isn't this picture, even when the verbs
  // fit.
  if (!by.length || reading.says(/\b(?:tree|lightning|storm|shape of|dragon)\b/i)) return undefined;
  return {
    pose: 'kiting',
    by,
    ...drawnIn(reading, /^(?:kite|beach|hill|wind|sky|field|string|sea)$/, by),
    events: reading.events,
    isAlone: true,
    isWhole: true,
  };
};

/** "A kayak goes down a waterfall." */
const cascading: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:go|fall|plunge|drop|ride|paddle|tumble|slide|shoot|fly|sail|row)$/, one =>
    objectsOf(reading, one).some(({ noun }) => /^(?:waterfall|falls|cascade)$/.test(noun)),
  );
  const boat = told.named.find(({ noun }) => /^(?:kayak|canoe|raft|boat|rowboat)$/.test(noun));
  const by = everybody(reading);
  // The boat has to be named, but isn't a player: `drawnIn` finds it by its noun. An empty boat
  // will do, two paddlers won't.
  if (!event || !boat || by.length > 1) return undefined;
  return {
    pose: 'cascading',
    by,
    ...drawnIn(reading, /^(?:kayak|canoe|raft|boat|rowboat|waterfall|falls|cascade|water|river)$/, by),
    events: seenIn(
      reading,
      /^(?:go|fall|plunge|drop|ride|paddle|tumble|slide|shoot|fly|sail|row|scream|laugh|cheer|land)$/,
    ),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

const LEARNS = /^(?:put|raise|hide|turn|throw|fall|sleep|snore|fly|laugh|cheer|write|nod|lift|doze|teach|shout|wave)$/;
/** "The whole class throws paper planes", "all of them put their hands up". */
const classroom: Reader = reading => {
  const { told } = reading;
  // Both tests can be met by the same words: "a school class" passes each, "the class laughs"
  // fails the second.
  if (
    !reading.says(/\b(?:class|classroom|school ?class|pupils|students|schoolchildren)\b/i) ||
    !reading.says(/\b(?:teacher|blackboard|desks?|hands? up|school)\b/i)
  )
    return undefined;
  // Who is asleep as soon as somebody turns round isn't.
  if (reading.event(/^turn$/) && reading.says(/\basleep\b/i)) return undefined;
  const own = seenIn(reading, LEARNS);
  const isKnown =
    reading.says(/\bhands?\b/i) || reading.says(/planes?\b/i) || reading.says(/\b(?:asleep|sleep\w*|snor\w*)\b/i);
  // Fewer in `own` than in the reading means that something else happens too. Three events with
  // two of them known give undefined.
  if (!own.length || own.length < reading.events.length || !isKnown) return undefined;
  const teachers = castOf(
    reading,
    told.named.filter(({ noun }) => noun === 'teacher').map(({ id }) => id),
  ).slice(0, 1);
  // The teacher goes before the cut, and so doesn't take one of the seven places.
  const by = everybody(reading)
    .filter(id => !teachers.includes(id))
    .slice(0, 7);
  const found = drawnIn(
    reading,
    /paper|^(?:class|classroom|school|hand|desk|blackboard|board|plane|child|kid|pupil|student)$/,
    [...by, ...teachers],
  );
  return { pose: 'classroom', by, to: teachers, ...found, events: own, isAlone: true, isWhole: true };
};

export const green: readonly Reader[] = [outgrowing, lasttree, turning, kiting, cascading, classroom, coasting];
