/*
 * Recognises told scenes in or by the sea and turns them into the plan of a picture: a pose, who
 * takes it, whom or what they meet, what else is drawn, and where. Each reader looks for a single
 * sea dweller, tests verbs, wording and head counts, and gives undefined as soon as something
 * doesn't fit. The readers keep no state and don't call each other; they share the mermaid test,
 * and two of them share the list of surroundings.
 */
import { idsOf, isAll, type Reader, seenIn } from './reading';

/** Who lives in the sea, and whom they meet. */

const isMermaid = (noun: string) => /^(?:mermaid|merman|siren|nixie|nymph)$/.test(noun);
/**
 * Words for the setting rather than for somebody one meets. In rockbound they are also left out of
 * the count of passers-by, so a noun added here no longer counts against its limit of one.
 */
const AROUND =
  /^(?:rock|hair|comb|brush|hairbrush|sea|ocean|water|wave|lake|light|city|town|harbou?r|shore|coast|moon|tail|stone|distance|sunset|song|night|edge|surface|ice|bottom|horizon|cliff|skate|hand)s?$/;

/** "A mermaid looks up at the bottom of a boat", "through the ice at a boy who skates". */
export const beneath: Reader = reading => {
  const looks = reading.event(/^(?:look|stare|gaze|watch|see|swim|follow|peer|reach|rise|dive|touch)$/);
  if (
    !looks ||
    !reading.says(
      /\b(?:up (?:at|through|to|from)|through the ice|(?:under|beneath|below) (?:the |a |his |her |their )?(?:\w+ )?(?:ice|boat|ship|surfer|swimmers?|raft|canoe|kayak|surfboard))\b/i,
    ) ||
    !reading.says(/\b(?:ice|boat|ship|raft|canoe|kayak|surfers?|surfboard|swimmers?|skat\w+|surface)\b/i)
  )
    return undefined;
  const one = reading.alive.find(
    ({ named, name }) => isMermaid(named.noun) || /^(?:whale|shark|seal|octopus|dolphin|turtle|orca)$/.test(name),
  );
  if (!one || one.ids.length > 1) return undefined;
  const other = reading.alive.find(each => each !== one && each.ids.length === 1);
  const craft = reading.all.find(each => !each.isAlive && /boat|ship|raft|canoe|kayak|yacht|surfboard/.test(each.name));
  if (!other && !craft) return undefined;
  // A craft takes precedence over a companion. With a boy and a boat, the boat is what, the boy
  // moves to drawn and to stays empty; with the boy alone, he is to and what is undefined.
  return {
    pose: 'beneath',
    by: idsOf([one]),
    to: idsOf(craft ? [] : other ? [other] : []),
    what: craft?.ids[0],
    drawn: craft && other ? idsOf([other]) : [],
    events: reading.events,
    shows: reading.called(AROUND),
    place: 'beach',
    isFixed: true,
  };
};

/**
 * Used twice in rockbound: somebody from this list is enough to place the scene at the shore, and
 * a passing person who isn't on it makes the reader decline.
 */
const SAILS =
  /^(?:sailor|fisherman|pirate|captain|prince|boy|man|girl|surfer|dad|father|grandpa|grandfather|uncle|husband|boyfriend|brother|boss|tourist|friend|people|person|child)$/;
/** "A mermaid combs her hair on a rock, and a submarine goes by"; and whoever is only called one. */
export const rockbound: Reader = reading => {
  const one = reading.alive.find(({ named }) => isMermaid(named.noun));
  if (!one || one.ids.length > 1) return undefined;
  const isOnly = isAll(
    reading,
    [],
    /^(?:comb|brush|sit|sing|look|watch|gaze|stare|wave|rest|go|pass|sail|swim|come|drift|glide|dream|be|wait|jump|leap|play|dance|swing|appear|emerge|rise|surface|notice|crash|sink|wreck|hit)$/,
  );
  // One sign of the shore will do. With no events at all, as for a bare "a mermaid", the setting
  // is taken for granted.
  const isThere =
    reading.alive.some(({ named }) => SAILS.test(named.noun)) ||
    reading.says(
      /\b(?:rocks?|comb\w*|brush\w*|sing\w*|lights|moon|horizon|sunset|from the (?:sea|water)|submarine|ship|boat|ferry|yacht|dolphins?)\b/i,
    ) ||
    reading.events.length === 0;
  // In "a mermaid combs her hair on a rock, and a submarine goes by", hair and rock are
  // surroundings, so just the submarine is left to count.
  const about = reading.all.filter(each => each !== one && !AROUND.test(each.named.noun));
  // Whoever passes in a boat is told with it.
  const sailors = about.filter(({ named }) => named.kind === 'person');
  // For a sailor in a boat, about has two entries and others has one, so the limit of one below
  // still holds. Without a person, the boat itself is what passes.
  const others = sailors.length ? about.filter(({ name }) => !/boat|kayak|canoe|ship|raft|yacht/.test(name)) : about;
  if (
    !isOnly ||
    !isThere ||
    others.length > 1 ||
    reading.says(/\b(?:under ?water|pool|bath\w*|aquarium|net|piano|bus|underground|office|bottom of the)\b/i)
  )
    return undefined;
  const passes = others.filter(each => each.named.kind !== 'person' || SAILS.test(each.named.noun));
  // A shorter passes means that a person outside SAILS was dropped, which ends it. Groups are
  // accepted if they are people or one of the listed sea animals; three submarines are not.
  if (
    passes.length < others.length ||
    passes.some(
      each =>
        each.ids.length > 1 && each.named.kind !== 'person' && !/^(?:dolphin|fish|whale|seal|orca)$/.test(each.name),
    )
  )
    return undefined;
  return {
    pose: 'rockbound',
    by: idsOf([one]),
    to: idsOf(passes).slice(0, 3),
    drawn: idsOf(reading.all.filter(each => each !== one && !passes.includes(each))),
    events: reading.events,
    shows: reading.called(AROUND),
    place: 'beach',
    isFixed: true,
    ...(reading.says(/\b(?:lights|night|moon\w*|stars?)\b/i) && { hour: 'night' as const }),
  };
};

const FINDS = /^(?:find|discover|pick|take|grab|hear|answer|spot|see)$/;
const FLOOR =
  /\b(?:sea ?floor|sea ?bed|ocean floor|bottom of the (?:sea|ocean|lake)|under ?water|under the sea|wreck)\b/i;
/** "A mermaid finds a telephone on the sea floor, and it rings." */
export const seafind: Reader = reading => {
  const one = reading.alive.find(({ named }) => isMermaid(named.noun) || /^(?:diver|scuba diver)$/.test(named.noun));
  const finds = one && reading.event(FINDS, event => event.by.includes(one.named.id) && event.what.length > 0);
  const thing = finds && reading.members(finds.what).find(each => !each.isAlive && each.high < 1.2);
  // Being a mermaid is enough to put the find under water, while a diver needs words from FLOOR as
  // well. A second living entry ends it too.
  if (
    !one ||
    one.ids.length > 1 ||
    !thing ||
    reading.alive.length > 1 ||
    !(isMermaid(one.named.noun) || reading.says(FLOOR))
  )
    return undefined;
  // The find's own id is added to shows, as the pattern there may not match its noun.
  return {
    pose: 'seafind',
    by: one.ids,
    what: thing.ids[0],
    drawn: idsOf(reading.all.filter(each => each !== one && each !== thing)),
    events: seenIn(
      reading,
      /^(?:find|discover|pick|take|grab|hear|answer|spot|see|ring|vibrate|start|swim|look|dive|glow|buzz|call|talk|say|lie)$/,
    ),
    shows: [
      ...reading.called(/^(?:floor|sea floor|seabed|sea|ocean|bottom|water|sand|coral|fish|shell|call|hello|it)s?$/),
      thing.named.id,
    ],
    place: 'under water',
    isFixed: true,
  };
};

/** "A mermaid saves a sailor from the storm." */
export const sealift: Reader = reading => {
  const one = reading.alive.find(({ named }) => isMermaid(named.noun));
  const saves =
    one &&
    reading.event(/^(?:save|rescue|carry|pull|drag|bring|lift|catch)$/, event => event.by.includes(one.named.id));
  // The one saved has to be a person among the objects of that very event; somebody merely
  // mentioned elsewhere doesn't count.
  const other = saves && reading.members(saves.what).find(each => each.isAlive && each.named.kind === 'person');
  if (!one || !other || one.ids.length > 1 || other.ids.length > 1 || reading.alive.length > 2) return undefined;
  return {
    pose: 'sealift',
    by: one.ids,
    to: other.ids,
    drawn: idsOf(reading.all.filter(each => !each.isAlive)),
    events: seenIn(
      reading,
      /^(?:save|rescue|carry|pull|drag|bring|lift|catch|drown|sink|swim|fall|rage|crash|strike|storm)$/,
    ),
    shows: reading.called(
      /^(?:shipwreck|wreck|ship|boat|wave|storm|lightning|sea|ocean|water|rain|thunder|beach|shore|rock|drowning)s?$/,
    ),
    place: 'sea',
    isFixed: true,
    isWhole: true,
  };
};
