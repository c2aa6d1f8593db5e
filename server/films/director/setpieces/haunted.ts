/*
 * Recognises three scenes, somebody rising from a coffin, a monster under a bed and somebody on a
 * throne, and turns each into a pose with its cast, props, events and place. The readers don't
 * call each other; each checks the wish, gives undefined when it doesn't fit, and then sorts
 * everyone into by, to and drawn. The patterns beside them choose which events and things belong
 * to the scene. Some are declared below the reader that uses them, which works because they are
 * read when the reader runs, not when the module loads.
 */
import { castOf, idsOf, isIn, type Reader, seenIn } from './reading';

/** Vampires, ghosts and monsters, and whom they meet. */

/** "A vampire rises from his coffin"; and whoever is only called a vampire. */
export const rising: Reader = reading => {
  const coffin = reading.named(/^(?:coffin|sarcophagus|casket|tomb|crypt)$/);
  const one = reading.alive.find(({ named }) => named.kind === 'person');
  // The bare case: no events, one living member and nothing else in the reading. Without a person
  // the noun falls back to an empty string, which the pattern doesn't match.
  const isOnly =
    reading.events.length === 0 &&
    reading.alive.length === 1 &&
    /^(?:vampire|dracula)$/.test(one?.named.noun ?? '') &&
    reading.all.length === 1;
  // Verbs as common as get, come or open count only when a coffin or tomb is named too; without
  // one, rises stays undefined.
  const rises = coffin && reading.event(/^(?:rise|wake|sit|climb|emerge|get|come|step|open|arise|awake)$/);
  if (!one || one.ids.length > 1 || !(isOnly || rises)) return undefined;
  // The one who rises has to be the first living person. The word list turns away coffins that are
  // found, empty or full of something.
  if (!isOnly && (!rises?.by.includes(one.named.id) || reading.says(/\b(?:inside is|finds?|empty|full of|jogging)\b/i)))
    return undefined;
  if (isOnly && !reading.isAnywhere) return undefined;
  return {
    pose: 'rising',
    by: idsOf([one]),
    to: idsOf(reading.alive.filter(each => each !== one)).slice(0, 2),
    drawn: coffin ? castOf(reading, [coffin.id]) : [],
    events: seenIn(reading, RISES),
    shows: reading.called(/^(?:coffin|casket|sarcophagus|tomb|lid|night|grave|bat|crypt)s?$/),
    place: 'graveyard',
    isFixed: reading.isAnywhere,
    hour: 'night',
  };
};

/**
 * Wider than the verbs that let the scene in: sleeping, screaming or creaking can't start it, but
 * such events may be part of it.
 */
const RISES =
  /^(?:rise|wake|sit|climb|emerge|get|come|step|open|arise|awake|stretch|look|be|sleep|lie|scream|creak|flap|fly|appear|stand)$/;

/** "The monster under the bed is scared, and the girl gives it her night light." */
export const underbed: Reader = reading => {
  if (!reading.says(/\b(?:under|beneath|underneath) (?:the|his|her|my|their|a) bed\b/i)) return undefined;
  const monsters = reading.alive.filter(({ named }) => /^(?:monster|creature|beast)$/.test(named.noun));
  const [monster, second] = monsters;
  if (!monster) return undefined;
  const people = reading.alive.filter(one => !monsters.includes(one) && one.named.kind === 'person');
  const small = people.find(({ named }) =>
    /^(?:son|daughter|girl|boy|child|kid|brother|sister|toddler|princess)$/.test(named.noun),
  );
  // A child goes before an adult who is told of earlier: with a father and then his son, the son
  // comes first in to. Without a child it is the first person, and with nobody to is empty.
  const child = small ?? people[0];
  const gives = reading.event(/^(?:give|offer|hand|bring|pass|share|lend|show)$/);
  // Nothing alive can be the gift, except a teddybear or doll, and the bed never is. Without a
  // giving event there is no gift, and what stays undefined.
  const gift = reading.all.find(
    one =>
      (!one.isAlive || /^(?:teddybear|doll)$/.test(one.name)) &&
      gives &&
      isIn(gives, one.named.id) &&
      !/^bed$/.test(one.named.noun),
  );
  // A second monster joins only if the first has a single id; a group already brings several ids
  // of its own, and two are kept. The first monster or creature is skipped in shows, the others
  // are named there.
  return {
    pose: 'underbed',
    by: idsOf(second && monster.ids.length === 1 ? [monster, second] : [monster]).slice(0, 2),
    to: idsOf([...(child ? [child] : []), ...people.filter(one => one !== child)]).slice(0, 2),
    what: gift?.ids[0],
    drawn: idsOf(reading.all.filter(one => !one.isAlive && one !== gift && UNDER.test(one.named.noun))),
    events: seenIn(reading, UNDERBED),
    shows: [...reading.called(UNDER), ...reading.called(/^(?:monster|creature)$/).slice(1)],
    place: 'bedroom',
    isFixed: true,
    hour: 'night',
  };
};
const UNDERBED =
  /^(?:be|live|hide|sleep|lie|sit|look|peek|peer|come|crawl|give|offer|hand|bring|pass|share|lend|show|read|smile|tremble|shake|shiver|get|wake|lean|find|discover|see|tuck|listen|feel|glow|blink|stare|wave|shine|hear|turn|growl|befriend)$/;
/**
 * Used twice by the reader above: to choose which lifeless things are drawn, and to call up what
 * is shown.
 */
const UNDER =
  /^(?:bed|pillow|blanket|story|book|torch|flashlight|dark|night|eye|hand|light|lamp|bedroom|room|teeth|son|daughter|can|tucking)s?$/;

const REIGNS =
  /^(?:sit|take|bow|kneel|curtsy|salute|crown|rule|be|stay|wear|stand|look|smile|grin|yawn|put|place|set|refuse|become|get|cheer|clap|remain|open)$/;
const THRONES =
  /^(?:throne|crown|hall|crowd|everyone|everybody|court|head|king|queen|emperor|empress|people|room|robe|root|step|coronation|subject)s?$/;
/** "The queen sits down, and everybody bows but one girl", "my cat as a king on a throne". */
export const enthroned: Reader = reading => {
  const kneels = reading.event(/^(?:bow|kneel|curtsy|salute)$/);
  const isCrowning =
    reading.says(/\b(?:her|his) own head\b|\bcrowns? (?:herself|himself)\b/i) && reading.says(/\bcrowns?\b/i);
  const isThrone = reading.says(/\bthrone\b/i);
  const role = reading.says(/\b(?:as|in) (?:a|an|the) (?:king|queen|emperor|empress|prince|princess)\b/i);
  // Whoever only sits on one rules there, whatever they are.
  const isSeated =
    reading.says(/\bon (?:an?|the|his|her|its|my) (?:\w+ )?throne\b(?! room)/i) &&
    reading.alive.length === 1 &&
    reading.events.every(event => /^(?:sit|be|stay|rule|smile|open|wear|look|grin|yawn)$/.test(event.verb));
  // There are three ways in: putting the crown on one's own head, sitting alone on a throne, or a
  // throne together with either a royal role or somebody who bows while another sits, stands or
  // rules.
  if (!(isCrowning || isSeated || (isThrone && (role || (kneels && reading.event(/^(?:sit|take|stand|rule|be)$/))))))
    return undefined;
  // In "my cat as a king on a throne" the role belongs to the cat, so an animal goes before a king
  // or queen found by noun, and those before the first one alive.
  const animal = role ? reading.alive.find(({ named }) => named.kind === 'animal') : undefined;
  const regal = reading.alive.find(({ named }) =>
    /^(?:queen|king|emperor|empress|princess|prince|ruler|pharaoh|sultan)$/.test(named.noun),
  );
  const one = animal ?? regal ?? reading.alive[0];
  if (!one || one.ids.length > 1 || reading.says(/\b(?:bowl|takes? off|throws?|hides?|dungeon)\b/i)) return undefined;
  // The one who doesn't bow is looked for only after a word such as except or but. It has to be a
  // single person whose noun isn't in THRONES, so "everybody bows but one girl" gives the girl and
  // not the crowd.
  const except = /\b(?:except|but|apart from|only)\b/i.test(reading.text)
    ? reading.alive.find(
        each => each !== one && each.ids.length === 1 && each.named.kind === 'person' && !THRONES.test(each.named.noun),
      )
    : undefined;
  return {
    pose: 'enthroned',
    by: idsOf([one]),
    to: idsOf(except ? [except] : []),
    drawn: idsOf(reading.all.filter(each => each !== one && each !== except)),
    events: seenIn(reading, REIGNS),
    shows: reading.told.named
      .filter(({ id, noun }) => id !== one.named.id && id !== except?.named.id && THRONES.test(noun))
      .map(({ id }) => id),
    place: 'throne room',
    isFixed: true,
  };
};
