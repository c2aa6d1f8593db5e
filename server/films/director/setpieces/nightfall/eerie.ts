/*
 * Recognises scenes in which something that ought to be still moves, or something half seen
 * follows, and describes a fixed picture for each. A reader checks its subject and the words
 * around it, and returns undefined if one is missing or if too many living beings are about. The
 * uncanny thing is not put in `by`: its id or its words go to `shows`, and `by` is filled only
 * where somebody is being followed.
 */
import { besides, idsOf, type Reader, type Reading, rest } from '../reading';

const whole = { isFixed: true, isAlone: true, isOwn: true } as const;
/**
 * Parts such as a hand can be listed as alive, so they are dropped before anyone is counted.
 */
const living = (reading: Reading) => reading.alive.filter(({ named }) => named.kind !== 'part');

/** "An empty swing moves in the fog, and then it stops." */
const unswung: Reader = reading => {
  const swing = reading.named(/^(?:swing|playground swing|swing set)$/);
  // One living being anywhere in the telling ends this, since the swing has to be empty.
  if (
    !swing ||
    living(reading).length ||
    !reading.says(/\b(?:empty|nobody|no one|by itself|on its own|alone|ghost\w*|fog\w*|mist\w*)\b/i)
  )
    return undefined;
  return {
    ...whole,
    pose: 'unswung',
    by: [],
    drawn: rest(reading),
    shows: [
      swing.id,
      ...reading.called(/^(?:fog|mist|playground|park|nobody|no one|wind|tree|morning|night|chain)s?$/),
    ],
    events: besides(
      reading,
      [],
      /^(?:move|swing|stop|be|shake|creak|sway|go|stand|halt|rock|hang|squeak|slow|start|blow)$/,
    ),
    place: 'playground',
  };
};

/** "A scarecrow turns his head." */
const strawman: Reader = reading => {
  const man = reading.named(/^scarecrow$/);
  // The scarecrow must be among the doers: a farmer who turns his head beside it doesn't count.
  const turns =
    man &&
    reading.event(/^(?:turn|look|wake|move|smile|stare|watch|blink|open|come|grin|nod|wink|follow)$/, one =>
      one.by.includes(man.id),
    );
  if (!man || !turns) return undefined;
  // Whoever stands there, and sees nothing of it.
  const farmer = living(reading).find(({ named }) => named.kind === 'person' && named.id !== man.id);
  return {
    ...whole,
    pose: 'strawman',
    by: [],
    to: idsOf(farmer ? [farmer] : []).slice(0, 1),
    drawn: rest(reading, farmer),
    shows: [
      man.id,
      ...reading.called(
        /^(?:head|wind|field|wheat field|wheat|cornfield|corn|eye|crow|raven|bird|sunset|night|dusk|us|camera)s?$/,
      ),
    ],
    events: besides(reading, [turns], /^(?:blow|look|stare|be|stand|fly|move|wave|smile|watch|rustle)$/),
    place: 'wheat field',
    hour: 'dusk',
  };
};

/**
 * Used twice below: on nouns, to keep the lurker from being counted as the one who is followed,
 * and on the whole telling, to make sure there is one. It has no g flag, so `test` keeps no
 * position between calls.
 */
const LURKS = /\b(?:something|creature|monster|beast|spider|thing|shadow|shape|eyes|legs)\b/i;
/** "Something moves between the trees behind her." */
const stalked: Reader = reading => {
  // Whoever is only "him" has been named before.
  const people = living(reading).filter(
    ({ named }) => !LURKS.test(named.noun) && !/^(?:him|her|them|it|me)$/i.test(named.told),
  );
  const [one] = people;
  // "A girl walks through the dark forest with a lantern, and something follows her" passes:
  // "something" and "her" don't count as people, one girl is left, and forest, lantern, something
  // and follows each meet a test.
  if (
    !one ||
    people.length > 1 ||
    one.ids.length > 1 ||
    !reading.says(/\b(?:forest|woods?|trees)\b/i) ||
    !reading.says(/\b(?:lantern|lamp|torch|flashlight|dark\w*|night)\b/i) ||
    !reading.says(LURKS) ||
    !reading.says(/\b(?:behind|follow\w*|between the trees|watch\w*|stalk\w*|lurk\w*)\b/i)
  )
    return undefined;
  return {
    ...whole,
    pose: 'stalked',
    by: idsOf([one]),
    drawn: rest(reading, one),
    shows: reading.called(
      /^(?:lantern|lamp|torch|flashlight|forest|wood|tree|leg|eye|something|creature|monster|beast|spider|thing|shadow|shape|dark|darkness|night|fog)s?$/,
    ),
    events: besides(
      reading,
      [],
      /^(?:move|walk|go|follow|be|watch|stalk|lurk|creep|hold|carry|stand|crawl|come|open|glow|have|stare|look|hide)$/,
    ),
    place: 'dark forest',
    hour: 'night',
  };
};

/** "A hand comes out of a grave, and somebody has left it a cup of tea." */
const exhumed: Reader = reading => {
  const grave = reading.named(/^(?:grave|tomb|coffin|soil|earth|graveyard|cemetery)$/);
  const hand = reading.named(/^(?:hand|arm)$/);
  const comes =
    hand &&
    reading.event(/^(?:reach|come|break|burst|shoot|rise|emerge|stick|appear|push|grab|dig|poke)$/, one =>
      one.by.includes(hand.id),
    );
  if (!grave || !comes || reading.says(/\b(?:armies|army|zombies|hundreds)\b/i)) return undefined;
  // A zombie or an unnamed "somebody" may be told of, as the hand's owner or the giver of the tea;
  // anyone else, such as a gardener, ends the reading.
  const others = living(reading).filter(
    ({ named }) => !/^(?:zombie|hand|arm)$/.test(named.noun) && !/^some(?:body|one)$/i.test(named.told),
  );
  if (others.length) return undefined;
  return {
    ...whole,
    pose: 'exhumed',
    by: [],
    drawn: rest(reading),
    shows: [
      hand.id,
      grave.id,
      ...reading.called(/^(?:cup|tea|coffee|mug|thumb|gravestone|night|moon|person|zombie|ground|soil)s?$/),
    ],
    events: besides(reading, [comes], /^(?:find|leave|take|be|get|hold|drink|wave|grab|discover|give|show|make)$/),
    place: 'graveyard',
    hour: 'night',
  };
};

export const eerie: readonly Reader[] = [unswung, strawman, stalked, exhumed];
