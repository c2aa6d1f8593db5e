/*
 * Stages wonders: waking stone, an arrow in flight, letters leaving a book, a map that moves, a
 * house on legs or on a back, a lost shoe, a wooden horse and a find in a freezer. Each reader
 * looks for a telling thing, event or wording, then limits who else may be there, and returns
 * undefined if the scene holds more than its pose has room for. What the pose does not use is
 * collected as drawn, by leaving out the ids already given a part.
 */
import { castOf, idsOf, isIn, type Reader, type Reading, seenIn } from './reading';

/** Stone that wakes, houses that walk, and letters that fly. */

const others = (reading: Reading, first: readonly number[]) =>
  castOf(
    reading,
    reading.told.named.map(({ id }) => id),
  ).filter(id => !first.includes(id));

/** "A giant of stone wakes up, with sheep on his shoulder", "the statue opens its eyes". */
export const colossus: Reader = reading => {
  // A giant alone is not enough; stone, moss, a hill or sleep must be told of too.
  const isGiant =
    reading.says(/\b(?:giants?|titan|golem|colossus)\b/i) &&
    reading.says(/\b(?:stone|rock|mountain|hill|moss\w*|granite|asleep|sleep\w*)\b/i);
  const isFace = reading.says(
    /\b(?:stone (?:face|head|giant|statue|angel|lion|man|woman|king|queen|warrior)|statue|sphinx|sculpture|gargoyle|face (?:of|in) (?:the )?(?:stone|rock))\b/i,
  );
  // To wake or blink is enough by itself. The broader verbs need eyes or "up" beside them: "opens
  // its eyes" and "stands up" fit, "stands in the park" does not.
  const wakes = reading.event(
    /^(?:wake|awake|awaken|open|blink|wink|rise|stand|get|move|stir|smile|yawn|become)$/,
    ({ told, verb }) => /^(?:wake|awake|awaken|blink|wink|stir)$/.test(verb) || /\b(?:eyes?|up)\b/i.test(told),
  );
  if (!wakes || !(isGiant || isFace)) return undefined;
  const brushes = reading.event(/^(?:brush|clean|dust|dig|uncover|find|discover|sweep|touch|excavate|wipe)$/);
  // Whoever brushes the stone free must be a living person and not the one who wakes.
  const worker =
    brushes &&
    reading
      .members(brushes.by)
      .find(one => one.isAlive && one.named.kind === 'person' && !wakes.by.includes(one.named.id));
  const animals = reading.alive.filter(
    ({ named }) => named.kind === 'animal' && !/bird|crow|raven|pigeon|dove/.test(named.noun),
  );
  const people = reading.alive.filter(
    ({ named }) =>
      named.kind === 'person' && !wakes.by.includes(named.id) && !/giant|statue|golem|face/.test(named.noun),
  );
  // With a worker one person is allowed, namely him; without one, nobody. Animals are counted by
  // entries and not by heads, so a flock told as one passes, and up to three of its members are
  // shown.
  if (people.length > (worker ? 1 : 0) || animals.length > 1) return undefined;
  const shown = [...(worker?.ids ?? []), ...idsOf(animals)];
  // The worker decides the place as well: with him it is a desert, without him a hill.
  return {
    pose: 'colossus',
    by: worker?.ids.slice(0, 1) ?? [],
    to: idsOf(animals).slice(0, 3),
    drawn: others(reading, shown),
    events: seenIn(
      reading,
      /^(?:wake|awake|awaken|open|blink|wink|rise|stir|be|fly|brush|clean|dust|uncover|find|discover|sweep|touch|wipe|look|sit|stand|get|graze|sleep|become|live)$/,
    ),
    shows: reading.told.named
      .filter(({ id }) => !animals.some(one => one.named.id === id) && worker?.named.id !== id)
      .map(({ id }) => id),
    place: worker ? 'desert' : 'hill',
    isFixed: reading.isAnywhere,
  };
};

/** "An elf shoots an arrow, and it splits another one"; and the camera flies with it. */
export const arrowflight: Reader = reading => {
  // An archer's arrow may go unnamed, and then the target takes its place and the shot is sought
  // by that.
  const arrow =
    reading.named(/^arrows?$/) ??
    (reading.says(/\barchers?\b/i) ? reading.named(/^(?:target|bull'?s[- ]?eye|middle)$/) : undefined);
  const shoots =
    arrow && reading.event(/^(?:shoot|let|loose|release|fire|split|send|follow|fly|hit)$/, one => isIn(one, arrow.id));
  // These words belong to other stories about arrows, such as an apple or a cupid, and one of them
  // is enough to decline.
  if (
    !shoots ||
    reading.says(/\b(?:apple|hearts?|cupid|falls?|dragon|deer|wolf|flaming|burning|thousands?|hundreds?)\b/i)
  )
    return undefined;
  // The teller and the camera are no archers, though they may be told of as persons.
  const people = reading.alive.filter(({ named }) => named.kind === 'person' && !/^(?:I|we|camera)$/i.test(named.noun));
  const [one] = people;
  // A shot alone does not do: some word must speak of splitting, following, a target or slowness.
  // A second person does not hinder, and is drawn with the rest.
  if (
    !one ||
    one.ids.length > 1 ||
    reading.alive.some(({ named }) => named.kind === 'animal') ||
    !reading.says(/\b(?:split\w*|follow\w*|target|bull'?s[- ]?eye|another arrow|middle|through|slow motion|slowly)\b/i)
  )
    return undefined;
  return {
    pose: 'arrowflight',
    by: one.ids,
    drawn: others(reading, one.ids),
    events: reading.events.filter(({ verb }) =>
      /^(?:shoot|let|go|loose|release|fire|split|send|follow|fly|hit|aim|draw|stand|land|strike)$/.test(verb),
    ),
    shows: reading.told.named.filter(({ id }) => id !== one.named.id).map(({ id }) => id),
    place: 'forest',
  };
};

/**
 * Anchored at both ends, with an optional plural: "letters" fits, "love letter" does not.
 */
const TEXT = /^(?:letter|word|rune|sentence|symbol|writing|story|alphabet|spell)s?$/;
/** "She opens an old book, and golden letters fly out." */
export const letterflight: Reader = reading => {
  const book = reading.named(/^(?:book|tome|spell ?book|spell book|grimoire|diary)$/);
  // The letters must be the doers. A girl who runs with the book in her hand has a fitting verb,
  // but makes nothing fly.
  const flies = reading.event(
    /^(?:fly|come|float|rise|dance|swirl|escape|jump|emerge|drift|glow|pour|lift|run|leave|walk)$/,
    one => one.by.some(id => TEXT.test(reading.told.named[id]!.noun)),
  );
  const [one] = reading.alive.filter(({ named }) => named.kind === 'person');
  // The reader may be absent, since a book can open by itself; but one who is there must be
  // single, and no other living being may be beside him.
  if (!book || !flies || (one && one.ids.length > 1) || reading.alive.length > 1) return undefined;
  return {
    pose: 'letterflight',
    by: one?.ids ?? [],
    drawn: others(reading, one?.ids ?? []),
    events: [flies, ...seenIn(reading, /^(?:open|read|find|hold|look|glow|shine|turn|smile)$/)],
    shows: [book.id, ...flies.by, ...reading.called(/^(?:air|light|page|gold|magic|room|dust|room|desk|table)s?$/)],
    place: 'library',
  };
};

/** "The river on her map has started to move." */
export const livemap: Reader = reading => {
  const map = reading.named(/^(?:map|chart|treasure map)$/);
  // What moves must be something drawn on a map, such as a river, a road or a ship. That the map
  // itself is moved does not count.
  const moves = reading.event(
    /^(?:move|flow|run|change|live|come|glow|shift|begin|start|wander|crawl|wake|grow|rise)$/,
    one =>
      one.by.some(id =>
        /^(?:river|sea|map|line|mountain|road|coast|ship|ink|path|forest|stream|ocean|island|lake)s?$/.test(
          reading.told.named[id]!.noun,
        ),
      ),
  );
  const [one] = reading.alive.filter(({ named }) => named.kind === 'person');
  // As with the book, nobody needs to look on, and at most one living being may.
  if (!map || !moves || (one && one.ids.length > 1) || reading.alive.length > 1) return undefined;
  return {
    pose: 'livemap',
    by: one?.ids ?? [],
    drawn: others(reading, one?.ids ?? []),
    events: [moves, ...seenIn(reading, /^(?:look|draw|write|work|sit|see|notice|stare|start|watch)$/)],
    shows: [
      map.id,
      ...moves.by,
      ...reading.called(/^(?:desk|table|ink|finger|mapmaker|quill|pen|water|ship|paper|mountain|river|road)s?$/),
    ],
    place: 'study',
    isFixed: true,
  };
};

/** "A house on chicken legs gets up", "a tiny house on a turtle's back". */
export const legged: Reader = reading => {
  const house = reading.named(/^(?:house|hut|cottage|cabin|home|castle|shack)$/);
  if (!house) return undefined;
  // Legs count in two ways: with a word before them, as in "chicken legs" or "two-legs", or simply
  // as "on legs".
  const isLegged = reading.says(
    /\b(?:chicken|hen'?s?|bird|giant|two|four|long)[- ](?:legs?|feet)\b|\b(?:with|on) legs\b/i,
  );
  const rider = reading.says(/\b(?:on|upon) (?:the |an? |its )?(?:back of|(?:\w+ ){0,3}back\b)/i);
  // The name is searched for a part of it, so that a "sea turtle" carries a house too.
  const [carrier] = reading.alive.filter(
    ({ named, name }) => named.kind === 'animal' && /turtle|tortoise|snail|elephant|whale|dragon|crab/.test(name),
  );
  // A turtle that is only mentioned is enough, even if none is found among the living; the house
  // is then carried, but "to" stays empty.
  const isCarried = rider && (carrier !== undefined || reading.says(/\b(?:turtle|tortoise)/i));
  // A giant or a witch does not count as a person here, as they belong to such houses; anybody
  // else makes the reader decline.
  const people = reading.alive.filter(
    ({ named, ids }) => named.kind === 'person' && ids.length > 0 && !/^(?:giant|witch)$/.test(named.noun),
  );
  if (!(isLegged || isCarried) || people.length) return undefined;
  // Nobody is the doer, for the house itself acts. The carrier is left out of what is drawn, as he
  // already has his part in "to".
  return {
    pose: 'legged',
    by: [],
    to: isCarried ? (carrier?.ids.slice(0, 1) ?? []) : [],
    drawn: others(reading, isCarried ? (carrier?.ids ?? []) : []),
    events: seenIn(
      reading,
      /^(?:get|stand|rise|turn|sit|walk|run|go|move|come|wander|stroll|march|be|live|smoke|carry|travel|crawl|settle|lie|turtle|wake|shake|leave|swim)$/,
    ),
    shows: reading.told.named.filter(({ id }) => id !== carrier?.named.id).map(({ id }) => id),
    place: 'forest',
    isFixed: reading.isAnywhere || /house|hut|cottage/.test(reading.where.place ?? ''),
  };
};

/** "Cinderella runs down the stairs and loses her shoe", or a sneaker, for the last subway. */
export const shoeless: Reader = reading => {
  // The whole noun must fit, so a "glass slipper" and "flip-flops" are found, but a "horseshoe" is
  // not.
  const shoe = reading.named(
    /^(?:glass )?(?:shoe|slipper|sneaker|trainer|boot|sandal|high heel|heel|flip[- ]?flop|croc)s?$/,
  );
  // The shoe must be what is lost and not the one who loses, so "the shoe drops" does not fit.
  const loses =
    shoe && reading.event(/^(?:lose|loose|leave|drop|forget)$/, one => isIn(one, shoe.id) && !one.by.includes(shoe.id));
  const [one] = loses ? reading.members(loses.by).filter(each => each.isAlive) : [];
  if (!loses || !one || one.named.kind !== 'person' || one.ids.length > 1 || reading.alive.length > 1) return undefined;
  // Haste or a late hour makes the scene; a shoe that is merely forgotten somewhere is left to
  // others.
  if (!reading.says(/\b(?:run\w*|rush\w*|hurr\w*|cinderella|midnight|late|flee\w*)\b/i)) return undefined;
  // All ids of the shoes are taken out of what is drawn, and not just the first, which is in
  // "what"; otherwise the rest of a pair would be drawn once more.
  return {
    pose: 'shoeless',
    by: one.ids,
    what: reading.members([shoe.id])[0]?.ids[0],
    drawn: others(reading, one.ids).filter(id => !reading.members([shoe.id])[0]?.ids.includes(id)),
    events: [loses, ...seenIn(reading, /^(?:run|rush|hurry|flee|leave|catch|strike|go|lose)$/)],
    shows: [
      shoe.id,
      ...reading.called(
        /^(?:stair|step|staircase|midnight|clock|subway|train|metro|tram|bus|palace|castle|ball|night|platform|foot)s?$/,
      ),
    ],
    place: reading.says(/\b(?:subway|metro|tube)\b/i) ? 'underground station' : 'castle stairs',
    isFixed: reading.isAnywhere,
  };
};

/** "The wooden horse is rolled through the gate, and a door opens in its belly." */
export const woodenhorse: Reader = reading => {
  // "Trojan horse" is enough by itself, while a wooden horse could be a toy and needs a gate, a
  // belly, a city or Greeks beside it.
  if (
    !reading.says(/\btrojan horse\b/i) &&
    !(reading.says(/\bwooden horse\b/i) && reading.says(/\b(?:troy|trojan\w*|gates?|greeks?|belly|city)\b/i))
  )
    return undefined;
  // The horse, soldiers, Greeks and plain people belong to the picture anyway, so only somebody
  // unusual counts as hidden inside.
  const inside = reading.alive.filter(
    ({ named }) =>
      !/^(?:horse|trojan horse|troy|greek|trojan|person|people|soldier)s?$/i.test(named.noun) && named.kind !== 'part',
  );
  // One entry at most, though it may have several members: of five cats told as one, three are put
  // inside.
  if (inside.length > 1) return undefined;
  return {
    pose: 'woodenhorse',
    by: [],
    to: idsOf(inside).slice(0, 3),
    drawn: others(reading, idsOf(inside)),
    events: reading.events.filter(({ verb }) =>
      /^(?:roll|pull|open|come|climb|bring|push|be|fall|jump|look|peek|hide|drag|enter|get|wait)$/.test(verb),
    ),
    shows: reading.told.named.filter(({ id }) => !inside.some(one => one.named.id === id)).map(({ id }) => id),
    place: 'ancient city',
    isFixed: true,
  };
};

/** "A girl finds a glowing sword in the freezer of a supermarket." */
export const frozen: Reader = reading => {
  const finds = reading.event(
    /^(?:find|discover|pull|take|lift|get|dig)$/,
    one => one.by.length > 0 && one.what.length > 0,
  );
  const [one] = finds ? reading.members(finds.by).filter(({ isAlive }) => isAlive) : [];
  // The find may be alive, such as a small animal, but not a person and not 1.4 or higher.
  const thing =
    finds && reading.members(finds.what).find(each => each !== one && each.named.kind !== 'person' && each.high < 1.4);
  // Two living beings are allowed, the finder and one more, which leaves room for a find that is
  // itself alive.
  if (!finds || !thing || one?.named.kind !== 'person' || one.ids.length > 1 || reading.alive.length > 2)
    return undefined;
  // Tested last and on the whole text, because the freezer need not be told in the same event as
  // the find.
  if (!reading.says(/\b(?:freezer|frozen (?:food|peas|pizzas?)|ice cream chest)\b/i)) return undefined;
  return {
    pose: 'frozen',
    by: one.ids,
    what: thing.ids[0],
    drawn: others(reading, [...one.ids, thing.ids[0]!]),
    events: [finds, ...seenIn(reading, /^(?:open|look|shine|glow|search|hold|raise)$/)],
    shows: [thing.named.id, ...reading.called(/freezer|^(?:supermarket|light|pea|pizza|ice|frozen food)s?$/)],
    place: 'supermarket',
    isFixed: reading.isAnywhere,
  };
};
