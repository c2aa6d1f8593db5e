import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** What explorers, thieves and whoever is late for them get into. */

/** "A ninja falls into the swimming pool." */
export const splashdown: Reader = reading => {
  const falls = reading.event(
    /^(?:fall|jump|land|slip|tumble|dive|crash|plunge|skateboard|leap|trip|stumble|push|throw)$/,
  );
  const [one] = heroesOf(reading);
  if (
    !falls ||
    one?.ids.length !== 1 ||
    !reading.says(/\b(?:in|into|in to) (?:an?|the|my|his|her|our|their|somebody['’]s) (?:\w+ ){0,2}pool\b/i) ||
    reading.says(/\b(?:car pool|whirlpool|pool table|sharks?)\b/i)
  )
    return undefined;
  return {
    pose: 'splashdown',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:fall|jump|land|slip|tumble|dive|crash|plunge|skateboard|leap|trip|stumble|run|hop|splash|come|be|climb|miss|swim)$/,
    ),
    shows: reading.called(/^(?:.*pool|water|roof|rooftop|splash|moon|night|house|duck|rubber duck|edge)s?$/),
    place: 'swimming pool',
    isFixed: true,
  };
};

const TREASURES = /^(?:idol|statue|statuette|figurine|skull|mask|relic|artefact|artifact|chalice|treasure)$/;
/** "A nervous monkey steals a golden idol from the temple." */
export const idolized: Reader = reading => {
  const takes = reading.event(/^(?:steal|take|grab|snatch|lift|swap|replace|find|pick|swipe|nick|reach)$/);
  const prize = reading.told.named.find(({ noun }) => TREASURES.test(noun));
  const [one] = heroesOf(reading).filter(({ named }) => named.id !== prize?.id);
  if (
    !takes ||
    !prize ||
    one?.ids.length !== 1 ||
    !(
      /idol/.test(prize.noun) ||
      reading.says(/\b(?:temple|jungle|tomb|shrine|cave|explorer|archaeologist|adventurer)\b/i)
    ) ||
    reading.says(/\b(?:museum|laser|diamond)s?\b/i)
  )
    return undefined;
  return {
    pose: 'idolized',
    by: idsOf([one]),
    what: /idol|treasure/.test(prize.noun) ? undefined : reading.members([prize.id])[0]?.ids[0],
    events: seenIn(
      reading,
      /^(?:steal|take|grab|snatch|lift|swap|replace|find|pick|swipe|nick|reach|creep|sneak|run|look|be|flee|escape|shake|tremble|walk|enter|come|stand|open|wake)$/,
    ),
    shows: [
      prize.id,
      ...reading.called(
        /^(?:temple|jungle temple|jungle|altar|pedestal|gold|trap|vine|light|statue|wall|torch|dust)s?$/,
      ),
    ],
    place: 'temple',
    isFixed: true,
  };
};

/** "An explorer swings over a canyon, and the rope is snapping." */
export const frayed: Reader = reading => {
  const tears = reading.event(
    /^(?:tear|snap|break|rip|fray|split|burst|crack|give|swing|hang|dangle)$/,
    ({ by, told }) =>
      /\b(?:rope|vine|cable|liana)\b/i.test(told) ||
      by.some(id => /^(?:rope|vine|cable|liana)$/.test(reading.told.named[id]!.noun)),
  );
  const [one, ...others] = heroesOf(reading);
  if (
    !tears ||
    one?.ids.length !== 1 ||
    others.length ||
    !reading.says(/\b(?:canyon|gorge|ravine|chasm|abyss|valley|cliffs?|river|waterfall|crocodiles?|lava)\b/i) ||
    !reading.says(/\b(?:tear\w*|tore|snap\w*|break\w*|rip\w*|fray\w*|crack\w*|giv\w+ way)\b/i) ||
    reading.says(/\brope bridge\b/i)
  )
    return undefined;
  return {
    pose: 'frayed',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:tear|snap|break|rip|fray|split|burst|crack|give|swing|hang|dangle|scream|look|be|hold|cross|climb|start|begin)$/,
    ),
    shows: reading.called(
      /^(?:rope|vine|cable|liana|canyon|gorge|ravine|chasm|abyss|valley|cliff|river|thread|hat)s?$/,
    ),
    place: 'canyon',
    isFixed: true,
  };
};

/** "The tomb opens, and the mummy is playing chess." */
export const tombed: Reader = reading => {
  const opens = reading.event(/^(?:open|unseal|move|slide|break|enter|discover|find|push)$/, ({ told }) =>
    /\b(?:tomb|sarcophagus|pyramid|crypt|burial|stone door)\b/i.test(told),
  );
  const dweller = reading.alive.find(({ named }) => /^(?:mummy|pharaoh|skeleton)$/.test(named.noun));
  if (!opens || !dweller || !reading.says(/\b(?:tomb|pyramid|burial|pharaoh|egypt\w*)\b/i)) return undefined;
  return {
    pose: 'tombed',
    by: idsOf([dweller]).slice(0, 1),
    events: seenIn(
      reading,
      /^(?:open|unseal|move|slide|break|sit|play|wait|be|look|think|come|shine|stand|fall|fly|enter)$/,
    ),
    shows: reading.called(
      /^(?:tomb|pyramid|sarcophagus|dust|torch|torchlight|light|chess|chess board|chessboard|game|stone|door|gold|treasure|sand|wall)s?$/,
    ),
    place: 'tomb',
    isFixed: true,
  };
};

/** "The bomb has three seconds left, and she cuts the wrong wire." */
export const defusing: Reader = reading => {
  const cuts = reading.event(/^(?:cut|defuse|disarm|snip|choose|pull|disconnect)$/);
  const [one, ...others] = heroesOf(reading);
  if (!cuts || (one?.ids.length ?? 0) > 1 || others.length || !reading.says(/\bbombs?\b/i)) return undefined;
  return {
    pose: 'defusing',
    by: one ? idsOf([one]) : [],
    events: seenIn(
      reading,
      /^(?:cut|defuse|disarm|snip|choose|pull|disconnect|leave|have|be|tick|count|explode|sweat|blow|stop|go|show|shake|burst|run)$/,
    ),
    shows: reading.called(
      /^(?:bomb|wire|red wire|blue wire|timer|clock|second|countdown|sweat|plier|scissor|explosion|hand|table|smoke|barrel|moment)s?$/,
    ),
    place: 'cellar',
    isFixed: true,
  };
};
