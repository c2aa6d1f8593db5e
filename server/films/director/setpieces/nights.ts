/*
 * Recognises five scenes: words written in lights, eyes opening in the dark, an astronaut drifting
 * off, something coming out of a door, and ice giving way. The readers work alike: find the
 * subject, find an event tied to it by id, and return undefined if the cast is too large or a
 * piece is absent. Apart from the first, which also needs the written words from writtenIn, they
 * rest on nouns, verbs and prepositions alone.
 */
import { writtenIn } from '../../takes/setpieces/sky/nights';
import { idsOf, isIn, type Reader } from './reading';

/** What shines in the dark, and what opens there. */

/** "Fireflies spell the name Emma." */
export const lightWriting: Reader = reading => {
  const lights = reading.told.named.find(({ noun }) =>
    /^(?:firefly|glowworm|star|firework|lantern|cloud|smoke|spark|flame|light|plane|bird|candle|petal|snowflake|drone)$/.test(
      noun,
    ),
  );
  // The light itself must be among the doers. A boy who writes a letter under the stars doesn't
  // make the stars write.
  const writes =
    lights && reading.event(/^(?:spell|write|form|make|say|read|arrange)$/, one => one.by.includes(lights.id));
  const words = writtenIn(reading.text);
  if (!lights || !writes || !words) return undefined;
  // People who have no part in the writing event are taken as onlookers; whoever is named in it is
  // left out.
  const by = reading.alive.filter(
    one => one.named.id !== lights.id && one.named.kind === 'person' && !isIn(writes, one.named.id),
  );
  return {
    pose: 'lightWriting',
    by: idsOf(by),
    events: reading.events,
    // What is written there is seen, whatever it names.
    shows: reading.told.named
      .filter(({ id, noun }) => isIn(writes, id) || SKY.test(noun) || words.toLowerCase().includes(noun.toLowerCase()))
      .map(({ id }) => id),
    hour: /cloud|smoke|plane|bird|petal/.test(lights.noun) ? 'day' : 'night',
    place: 'meadow',
    isFixed: reading.isAnywhere,
  };
};

/**
 * Declared below lightWriting, which is fine because the reader touches it only when called, after
 * the module has finished loading.
 */
const SKY = /^(?:sky|air|night|dark|darkness|name|word|letter|message)s?$/;

/** "Red eyes open in the dark forest, one after another." */
export const watching: Reader = reading => {
  // Only eyes with no owner recorded qualify; the eyes of a known creature belong to another
  // picture.
  const eyes = reading.told.named.find(({ noun, kind, of }) => noun === 'eye' && kind === 'part' && of === undefined);
  // Any living member besides the eyes and other body parts rules the scene out, since the dark is
  // meant to hide who is watching.
  if (
    !eyes ||
    reading.alive.some(one => one.named.id !== eyes.id && one.named.kind !== 'part') ||
    !reading.says(/\b(?:dark\w*|night|forest|woods|cave|shadows?|black)\b/i)
  )
    return undefined;
  const opens = reading.events.filter(one => one.by.includes(eyes.id));
  // Everything that happens must be done by the eyes: with two events of which they do one, 2 > 1
  // and the reader gives up. A sentence without events passes.
  if (reading.events.length > opens.length) return undefined;
  return {
    pose: 'watching',
    by: [],
    events: opens,
    shows: reading.called(/^(?:eye|forest|wood|tree|dark|darkness|shadow|cave)s?$/),
    hour: 'night',
  };
};

/** "An astronaut floats away from his ship." */
export const adrift: Reader = reading => {
  const one = reading.alive.find(({ named }) => /^(?:astronaut|cosmonaut|spaceman|spacewoman)$/.test(named.noun));
  const floats =
    one && reading.event(/^(?:float|drift|hover|tumble|spin|fall)$/, event => event.by.includes(one.named.id));
  // One astronaut and no other living member: a member with two ids is refused just like a second
  // character.
  if (!one || !floats || reading.alive.length > 1 || one.ids.length > 1) return undefined;
  const ship = reading.all.find(({ name }) => /ship|station|rocket|shuttle|ufo|satellite/.test(name));
  return {
    pose: 'adrift',
    by: idsOf([one]),
    to: idsOf(ship ? [ship] : []),
    events: reading.events,
    shows: reading.called(/^(?:space|earth|planet|star|ship|goodbye|hand)s?$/),
    place: 'space',
    isFixed: true,
  };
};

/** "A cow walks out of the glowing door." */
export const emerging: Reader = reading => {
  const comes = reading.event(/^(?:come|step|walk|climb|jump|emerge|appear|crawl|run|stumble|fall)$/, one =>
    /\bout of|\bthrough|\bfrom\b/.test(one.told),
  );
  // The wording test above covers the whole event; here the preposition must introduce the door or
  // wardrobe itself, or there is nothing to come out of.
  const vessel =
    comes &&
    reading
      .members(comes.where.filter(({ how }) => /^(?:out of|from|through|out)$/.test(how)).map(({ id }) => id))
      .find(({ name }) => /^(?:door|wardrobe|fridge|gateway|locker|coffin|sarcophagus)$/.test(name));
  // Lifeless things may come out too if they are higher than 0.4, so a robot of 0.5 can, but a
  // dropped key can't.
  const by = comes ? reading.members(comes.by).filter(one => one.isAlive || one.high > 0.4) : [];
  // Lifeless things have already passed 0.4, so the limit of 0.3 affects only the living: a mouse
  // of 0.1 is refused. Exactly one id in total also guarantees that by[0] exists.
  if (!comes || !vessel || by.flatMap(({ ids }) => ids).length !== 1 || by[0]!.high < 0.3) return undefined;
  // Besides the coming out itself, only what the door does, such as opening or glowing, is kept.
  const own = reading.events.filter(
    one => one === comes || (/^(?:open|glow|shine|swing|creak)$/.test(one.verb) && isIn(one, vessel.named.id)),
  );
  return {
    pose: 'emerging',
    by: idsOf(by),
    to: idsOf([vessel]),
    events: own,
    shows: reading.called(/^(?:light|glow)s?$/),
  };
};

/** "The ice breaks under a knight." */
export const icebreak: Reader = reading => {
  const ice = reading.named(/^(?:ice|lake|pond|river)$/);
  // The breaking must involve the ice or water by id, and the text must speak of ice or freezing.
  // "The frozen lake cracks" passes although its noun is only "lake".
  const cracks =
    ice &&
    reading.says(/\b(?:ice|frozen)\b/i) &&
    reading.event(/^(?:break|crack|give|split|collapse|shatter)$/, one => isIn(one, ice.id));
  const by = reading.alive.filter(one => one.named.kind !== 'part');
  // Ids are counted, not members, so a single member standing for three skaters is refused.
  if (!cracks || by.flatMap(({ ids }) => ids).length !== 1) return undefined;
  return {
    pose: 'icebreak',
    by: idsOf(by),
    events: reading.events.filter(
      one => one === cracks || /^(?:fall|walk|skate|stand|sink|cross|dance)$/.test(one.verb),
    ),
    shows: reading.called(/^(?:ice|lake|pond|river|water|crack)s?$/),
    place: 'frozen lake',
    isFixed: true,
  };
};
