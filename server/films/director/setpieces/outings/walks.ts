/*
 * Recognises three scenes in what a reading tells: a walk by the sea, a race of animals, and a
 * fall with a bag. A reader looks for its event and for words that have to be said, and gives
 * undefined as soon as something is lacking. Otherwise it names the pose and who is in it, and the
 * fields spread in from `drawnIn` complete the answer. A single verb that doesn't fit makes the
 * walk and the race give up, while the fall puts up with others.
 */
import { castOf, doersOf, everybody, isAlive, type Reader, seenIn } from '../reading';
import { drawnIn } from './reading';

/** Who walks, runs and falls over. */

const WALKS =
  /^(?:walk|stroll|wander|go|hold|carry|run|look|laugh|smile|talk|set|sink|collect|have|kiss|follow|play|splash|enjoy)$/;
/** "We walk along the beach, and I carry her shoes." */
const strolling: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:walk|stroll|wander)$/, one => one.by.some(id => told.named[id]!.kind === 'person'));
  if (
    !event ||
    !reading.says(/\b(?:beach|shore|seaside|along the (?:sea|ocean|water))\b/i) ||
    reading.events.some(one => !WALKS.test(one.verb))
  )
    return undefined;
  const by = everybody(reading).slice(0, 4);
  // Five people are refused, not cut to four, so `by` is complete whenever a walk is returned.
  if (!by.length || everybody(reading).length > 4) return undefined;
  const found = drawnIn(
    reading,
    /^(?:beach|shore|sea|ocean|water|sand|sunset|sunrise|sun|hand|shoe|sandal|foot|footprint|wave|evening|seaside)$/,
    by,
  );
  return {
    pose: 'sauntering',
    by,
    ...found,
    events: seenIn(reading, WALKS),
    hour: 'dusk',
    isAlone: true,
    isWhole: true,
  };
};

const STEEDS = /^(?:camel|horse|ostrich|llama|donkey|goat|pig|cow|elephant|zebra|reindeer|alpaca|pony|sheep)$/;
/** "Camel race, and the last one wins." */
const galloping: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:race|gallop|run)$/, one => one.by.some(id => STEEDS.test(told.named[id]!.noun)));
  if (
    !event ||
    !reading.says(/\brac(?:e|es|ing)\b/i) ||
    reading.events.some(one => !/^(?:race|gallop|run|win|lose|cheer|finish|overtake|pass|cross|come)$/.test(one.verb))
  )
    return undefined;
  const steeds = event.by.filter(id => STEEDS.test(told.named[id]!.noun));
  // `steeds` holds places in `told.named`, `by` holds places in `company.cast`, so `look` can't be
  // asked before `castOf` has translated them.
  const by = castOf(reading, steeds)
    .filter(id => !reading.company.cast[id]!.look)
    .slice(0, 4);
  // Two camels have one noun and pass; a camel and a horse make a set of two and are refused.
  if (!by.length || new Set(steeds.map(id => told.named[id]!.noun)).size > 1) return undefined;
  const found = drawnIn(reading, /^(?:person|one|crowd|desert|finish|finish line|line|sand|race|jockey|rider)$/, by);
  // Every verb has passed the check above, so the events go in unfiltered.
  return { pose: 'galloping', by, ...found, events: reading.events, hour: 'day', isAlone: true, isWhole: true };
};

/** "A boy with a giant school bag falls backwards." */
const toppled: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:fall|topple|tip|tumble|trip|lose)$/, one =>
    one.by.some(id => isAlive(told.named[id]!)),
  );
  const bag = told.named.some(
    ({ noun, name }) => /^(?:backpack|rucksack|school ?bag|satchel|bag)$/.test(noun) || /school ?bag$/.test(name),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // "school" counts as a word of size here, so "a boy with a school bag falls" is enough without
  // "giant".
  if (
    !event ||
    !by.length ||
    !bag ||
    !reading.says(/\b(?:giant|huge|big|heavy|enormous|large|too (?:big|heavy)|gigantic|school)\b/i)
  )
    return undefined;
  const found = drawnIn(reading, /bag$|^(?:backpack|rucksack|satchel|day|school|kindergarten|gate|back|ground)$/, by);
  return {
    pose: 'toppled',
    by,
    ...found,
    events: seenIn(reading, /^(?:fall|topple|tip|tumble|trip|lose|laugh|walk|go|carry|wave)$/),
    hour: 'day',
    isAlone: true,
    isWhole: true,
  };
};

export const walks: readonly Reader[] = [strolling, galloping, toppled];
