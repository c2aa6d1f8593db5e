/*
 * Reads sights and discoveries on the moon, from a train, at sea, under a night sky and under
 * water. Each reader first looks for its main thing or event, then refuses a cast or words that
 * belong elsewhere. Where isAll has approved the verbs, the events are passed on whole; elsewhere
 * seenIn gets a list of verbs. The last reader tries three scenes in turn, from the most exact to
 * the loosest, so the order of its branches matters.
 */
import { idsOf, isAll, type Reader, seenIn } from '../reading';
import { heroesOf, people } from './reading';

/** What is found on the moon, out of a window and under a ship. */

/** "An astronaut finds a door on the moon, and opens it." */
export const moonfind: Reader = reading => {
  const finds = reading.event(/^(?:find|discover|open|see|notice|spot)$/, one => people(reading, one.by).length === 1);
  if (!finds || !reading.says(/\bon (?:the |a |an )?(?:\w+ )?moon\b/i)) return undefined;
  const [one] = people(reading, finds.by);
  // The finder's objects and the subjects of all events are searched together. It has to be a
  // single thing, and the moon, the earth and a helmet never count as the find.
  const thing = reading
    // "A phone ringing on the moon": that rings, and is found.
    .members([...finds.what, ...reading.events.flatMap(({ by }) => by)])
    .find(
      other =>
        other.named.kind === 'thing' && other.ids.length === 1 && !/^(?:moon|earth|helmet)$/.test(other.named.noun),
    );
  // Anybody else alive refuses the scene. The thing itself is exempt, as it may be among the
  // living, and so are parts of a body.
  if (
    one?.ids.length !== 1 ||
    !thing ||
    reading.alive.some(other => other !== one && other !== thing && other.named.kind !== 'part') ||
    !isAll(
      reading,
      [finds],
      /^(?:open|stand|find|walk|go|be|look|knock|step|see|approach|touch|glow|discover|lie|ring|shine|wave|bark|sing|pick|hug|take|hold|cuddle)$/,
    )
  )
    return undefined;
  return {
    pose: 'moonfind',
    by: idsOf([one]),
    what: thing.ids[0],
    events: reading.events,
    shows: reading.called(/^(?:moon|earth|light|star|space)s?$/),
    place: 'moon',
    isFixed: true,
  };
};

/** "Train going through snow, view from the window, cosy." */
export const compartment: Reader = reading => {
  const train = reading.named(/^(?:(?:night |steam |old )?train|compartment|sleeper)$/);
  // A train and a window are both needed. Lit windows, platforms and stations refuse the view from
  // inside.
  if (
    !train ||
    !reading.says(/\bwindows?\b/i) ||
    reading.says(/\b(?:lit|lighted|glowing|bright|illuminated) (?:up )?windows\b/i) ||
    reading.says(/\b(?:platform|hand against|sea|whales?|station|dragon|subway|space)\b/i)
  )
    return undefined;
  const all = reading.alive.filter(({ named }) => named.kind !== 'part');
  // The compartment may be empty. If somebody sits there, it is one person and no animal.
  if (all.length > 1 || all.some(({ ids, named }) => ids.length !== 1 || named.kind !== 'person')) return undefined;
  if (
    !isAll(
      reading,
      [],
      /^(?:go|look|sit|read|pass|travel|drive|ride|sleep|watch|rain|snow|fall|be|fly|drink|run|lean|gaze|stare|see|move|rush|smile|dream|steam)$/,
    )
  )
    return undefined;
  return {
    pose: 'compartment',
    by: idsOf(all),
    events: reading.events,
    shows: reading.told.named.filter(({ kind }) => kind !== 'person').map(({ id }) => id),
    place: 'train',
    isFixed: true,
  };
};

/** "A kraken pulls down a ship." */
export const kraken: Reader = reading => {
  const beast = reading.named(/^(?:kraken|octopus|octopi|squid|tentacle|sea ?monster|sea creature)$/);
  // The space before "ship" is part of the pattern: "pirate ship" fits and "spaceship" does not.
  // "Space ship" would fit, and is refused by its words below.
  const ship = reading.named(/^(?:(?:.* )?ship|galleon|frigate|boat|vessel)$/);
  // The beast and the crew do not count as heroes. Whoever remains has no part in this scene and
  // refuses it.
  const others = heroesOf(reading).filter(
    ({ named }) => named.id !== beast?.id && !/^(?:pirate|sailor|crew|crewman|man|captain)s?$/.test(named.noun),
  );
  if (
    !beast ||
    !ship ||
    others.length ||
    reading.says(/\b(?:space ?ship|air ?ship|plays?|playing|drums|captain is|bath\w*|toy)\b/i)
  )
    return undefined;
  // Nobody goes into by, not even the crew. Beast, ship and sailors are listed in shows.
  return {
    pose: 'kraken',
    by: [],
    events: seenIn(
      reading,
      /^(?:pull|drag|attack|sink|rise|wrap|crush|come|grab|take|swallow|eat|destroy|be|hold|go|fight|emerge|seize|break|jump|leap|scream|fall|flee|escape|hug|capture|catch|storm|strike|flash|battle|swim)$/,
    ),
    shows: reading.called(
      /^(?:kraken|octopus|squid|tentacle|arm|sea ?monster|.*ship|galleon|frigate|boat|vessel|pirate|sailor|crew|man|captain|storm|lightning|thunder|rain|wave|sea|water|mast|sail|moon|night|fight|battle)s?$/,
    ),
    place: 'sea',
    isFixed: true,
    hour: 'night',
  };
};

/** "The ship hits the iceberg." */
export const iceberg: Reader = reading => {
  // An exact kind of ship is tried first, then anything with "titanic" somewhere in it.
  const ship =
    reading.named(/^(?:(?:cruise |big |huge |steam ?|ocean )?(?:ship|liner|steamer)|titanic|boat)$/) ??
    reading.named(/titanic/i);
  if (
    !ship ||
    !reading.says(/\bicebergs?\b/i) ||
    reading.alive.some(({ named }) => named.kind !== 'part' && named.id !== ship.id)
  )
    return undefined;
  // No event is handed to isAll as known already, so the verbs of the collision are repeated in
  // its list.
  if (
    !reading.event(/^(?:hit|strike|crash|ram|run|sink|collide|smash|scrape|meet)$/) ||
    !isAll(reading, [], /^(?:hit|strike|crash|ram|run|sink|collide|smash|scrape|meet|be|sail|break|go|see|tilt)$/)
  )
    return undefined;
  return {
    pose: 'iceberg',
    by: [],
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: 'sea',
    isFixed: true,
    hour: 'night',
  };
};

/**
 * Used twice: for what is looked at, and to keep the moon or a star from counting as one of those
 * who look.
 */
const SKY = /^(?:star|moon|earth|milky way|galaxy|sky|night sky|shooting star|constellation|planet earth)$/;
/** "The last robot on earth looks at the stars", "waves at the earth". */
export const stargazing: Reader = reading => {
  // A place counts as looked at only after "at", "to", "up at" or "towards". Sitting under the
  // moon is not looking at it.
  const looks = reading.event(/^(?:look|gaze|stare|watch|wave|admire|count|see)$/, ({ what, to, where }) =>
    [...what, ...to, ...where.filter(({ how }) => /^(?:at|to|up at|towards?)$/.test(how)).map(({ id }) => id)].some(
      id => SKY.test(reading.told.named[id]!.noun),
    ),
  );
  const all = reading.alive.filter(({ named }) => named.kind !== 'part' && !SKY.test(named.noun));
  const ids = idsOf(all);
  if (!looks || !ids.length || ids.length > 3 || !people(reading, looks.by).length) return undefined;
  if (
    reading.says(
      /\b(?:window|telescope|balcony|roof\w*|car|boat|ship|bed|train|eclipse|in space|floats?|floating|howl\w*|falls?|city|street|balloon|tent|fire|lake|beach|sea)\b/i,
    ) ||
    !isAll(reading, [looks], /^(?:look|sit|lie|stand|be|shine|dream|hold|wish|smile|wave|hug|twinkle|gaze)$/)
  )
    return undefined;
  // "The last robot on earth looks at the stars" gets the hill, because the moon is not where it
  // is, and isFixed is true because of "on earth".
  return {
    pose: 'stargazing',
    by: ids,
    events: reading.events,
    shows: reading.called(
      /^(?:star|moon|earth|milky way|galaxy|sky|night sky|hill|meadow|grass|shooting star|planet|hand|constellation)s?$/,
    ),
    place: reading.says(/\bon (?:the )?moon\b/i) ? 'moon' : 'hill',
    isFixed: reading.isAnywhere || reading.says(/\bon (?:the )?(?:moon|earth)\b/i),
    hour: 'night',
  };
};

/** "A submarine finds a huge eye in the dark." */
export const abyss: Reader = reading => {
  const boat = reading.named(/^(?:submarine|submersible|diving bell|bathyscaphe)$/);
  // The boat itself has to be the finder. A diver who finds something does not count here.
  const finds = boat && reading.event(/^(?:find|discover|meet|see|spot)$/, one => one.by.includes(boat.id));
  // Eyes are skipped, so "finds a huge eye" leaves found undefined and goes on to the last branch.
  const [found] = reading.members(finds?.what ?? []).filter(({ named }) => !/^eyes?$/.test(named.noun));
  // First choice: the boat finds something that is no person, and nothing else is alive.
  if (
    finds &&
    found &&
    found.named.kind !== 'person' &&
    reading.alive.every(one => one === found) &&
    isAll(reading, [finds], /^(?:shine|glow|dive|sink|go|be|light|swim|look)$/)
  )
    return {
      pose: 'abyss',
      by: [],
      to: found.ids.slice(0, 1),
      events: reading.events,
      shows: reading.called(/^(?:submarine|submersible|sea|ocean|bottom|floor|seabed|light|dark|deep|bubble|sand)s?$/),
      place: 'under water',
      isFixed: true,
    };
  const isBelow = reading.says(/\b(?:submarines?|submersible|diving bell|bathyscaphe)\b/i);
  const whale = reading.alive.find(({ named, name }) =>
    /whale|leviathan|kraken|octopus|squid|shark/.test(`${named.noun} ${name}`),
  );
  // Second choice: a big sea animal is there without being found in that way, as in "a submarine
  // passes a sleeping whale". Other animals may be there, but no other hero.
  if (isBelow && whale && !heroesOf(reading).some(one => one !== whale && one.named.kind !== 'animal'))
    return {
      pose: 'slumbering',
      by: [],
      to: whale.ids.slice(0, 1),
      events: seenIn(
        reading,
        /^(?:sink|pass|dive|go|glide|swim|meet|find|discover|wake|open|look|sleep|blink|drift|float|see|come|be|shine)$/,
      ),
      shows: reading.called(/^(?:submarine|submersible|whale|eye|sea|ocean|deep|light|bubble|dark|bottom)s?$/),
      place: 'under water',
      isFixed: true,
    };
  // What remains needs an eye to be told and no person among the heroes. It has no to, since the
  // eye is only listed in shows.
  if (!isBelow || !reading.says(/\beyes?\b/i) || heroesOf(reading).some(({ named }) => named.kind === 'person'))
    return undefined;
  return {
    pose: 'abyss',
    by: [],
    events: seenIn(
      reading,
      /^(?:find|open|look|see|stare|blink|discover|meet|dive|sink|light|shine|be|appear|go|pass|peer|watch|peek|come)$/,
    ),
    shows: reading.told.named.map(({ id }) => id),
    place: 'under water',
    isFixed: true,
  };
};
