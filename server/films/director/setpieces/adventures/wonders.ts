/*
 * Reads five scenes of daring or wonder, and answers each with a pose or with undefined. The
 * readers combine words in the text with the heroes found by `heroesOf`, and most of the care goes
 * into the number of heroes: where a single figure carries the picture, one entry with exactly one
 * id is asked for. `skylanes` is two pictures in one and must try the person on the roof first,
 * because its second half refuses whenever there is a hero. Regular expressions and readers keep
 * no state, so the order of calls doesn't matter.
 */
import { idsOf, type Reader, seenIn } from '../reading';
import { heroesOf } from './reading';

/** Who falls out of planes, lands on their fist, and pets what others fight; and small boats in large puddles. */

/** "A spy jumps out of a plane and straightens his bow tie", "parachutes with a cake". */
export const skydive: Reader = reading => {
  const [one, ...others] = heroesOf(reading);
  const jumps = reading.event(/^(?:jump|parachute|fall|leap|dive|skydive|float|sail|glide|land|come)$/);
  // Either the sport is named, or somebody leaves an aircraft. One word may stand between article
  // and aircraft: "out of a burning plane" fits, "out of a small burning plane" doesn't.
  const isSky =
    reading.says(/\bparachut\w*|\bsky ?div\w*/i) ||
    reading.says(/\b(?:out of|from) (?:an?|the|his|her) (?:\w+ )?(?:plane|aeroplane|airplane|helicopter|jet)\b/i);
  const holds = reading.event(/^(?:hold|carry|have|hang|eat|drink)$/);
  // Holding something is enough if nobody is told to jump, as in "grandpa with a parachute eats a
  // cake". An empty list of heroes fails at the first test, since `one` is undefined then.
  if (one?.ids.length !== 1 || others.length || !(jumps ?? holds) || !isSky) return undefined;
  // What is carried along: neither the aircraft nor the clothes, and only with a `high` below 0.9.
  const thing = reading.all.find(
    ({ named, name, high }) =>
      named.kind === 'thing' &&
      high < 0.9 &&
      !/plane|parachute|suit|tie|tuxedo|helicopter|jet|costume|coat/.test(`${named.noun} ${name}`),
  );
  return {
    pose: 'skydive',
    by: idsOf([one]),
    what: thing?.ids[0],
    events: seenIn(
      reading,
      /^(?:jump|parachute|fall|leap|dive|skydive|float|sail|glide|fix|straighten|adjust|tie|hold|carry|drop|wear|wink|smile|open|scream|be|keep|have|balance|do|correct|check|put|land)$/,
    ),
    shows: [
      ...reading.called(
        /^(?:plane|aeroplane|airplane|helicopter|jet|parachute|tuxedo|suit|tie|bow tie|bowtie|sky|cloud|way|way down|air|wind|collar)s?$/,
      ),
      ...(thing ? [thing.named.id] : []),
    ],
    place: 'sky',
    isFixed: true,
    hour: 'day',
  };
};

/** "A paper boat goes down the gutter, and a girl in yellow boots runs after it." */
export const guttered: Reader = reading => {
  // Heroes of other kinds are dropped before counting, so they don't take the place of the child
  // who runs.
  const all = heroesOf(reading).filter(({ named }) => named.kind === 'person' || named.kind === 'animal');
  // The adjective must stand right before the boat, and a gutter or street must be mentioned.
  // Nobody needs to be there, but two are too many.
  if (
    !reading.says(/\b(?:paper|toy|little|origami) (?:boat|ship)s?\b/i) ||
    !reading.says(/\b(?:gutter|kerb|curb|puddles?|street|drain|storm drain)\b/i) ||
    all.flatMap(({ ids }) => ids).length > 1
  )
    return undefined;
  return {
    pose: 'guttered',
    by: idsOf(all),
    events: seenIn(
      reading,
      /^(?:go|float|sail|run|chase|follow|drift|swim|race|travel|come|rain|be|drive|rush|bob|laugh|jump|play|glide|pass)$/,
    ),
    shows: reading.called(
      /^(?:boat|paper boat|ship|gutter|kerb|curb|puddle|street|rain|storm|boot|water|leaf|leave|raincoat|drain)s?$/,
    ),
    place: 'street',
    isFixed: true,
  };
};

/** "Cyberpunk city, flying cars." */
export const skylanes: Reader = reading => {
  const [one, ...others] = heroesOf(reading);
  // "A girl eats noodles on a roof above a neon city."
  const isOnRoof =
    one?.ids.length === 1 &&
    !others.length &&
    reading.says(/\b(?:roof\w*|ledge|balcony|edge)\b/i) &&
    reading.says(/\b(?:neon|cyber\w*|futuristic|flying cars?)\b/i) &&
    reading.event(/^(?:run|jump|fight|chase|land|leap|dance|fall|play|kiss)$/) === undefined;
  // One hero up there in a neon or futuristic city is enough, even without flying cars, as long as
  // nobody runs, jumps or dances.
  if (isOnRoof)
    return {
      pose: 'skylanes',
      by: idsOf([one]),
      events: seenIn(reading, /^(?:eat|sit|slurp|look|watch|fly|be|have|rain|smile|dangle|drink|enjoy|glow)$/),
      shows: reading.called(
        /^(?:.*city|car|flying car|noodle|ramen|soup|bowl|roof|rooftop|neon|light|sign|building|skyscraper|rain|night|chopstick|ledge|edge|town|hair)s?$/,
      ),
      place: 'neon city',
      isFixed: true,
      hour: 'night',
    };
  // Here the traffic is the subject, so a hero who didn't fit the roof ends it.
  if (
    !reading.says(/\b(?:flying (?:cars?|taxis?|vehicles?)|hover ?cars?|air ?cars?|cars? fly\w*)\b/i) ||
    !reading.says(
      /\b(?:city|cities|town|skyscrapers?|buildings?|metropolis|streets?|cyberpunk|future|futuristic)\b/i,
    ) ||
    one
  )
    return undefined;
  // Without heroes `by` is empty, and the events are chosen by verb alone.
  return {
    pose: 'skylanes',
    by: [],
    events: reading.events.filter(({ verb }) =>
      /^(?:fly|go|go down|descend|move|drop|sink|rain|be|pass|glow|shine|drive|zoom|dive|race|hover|fall|flash)$/.test(
        verb,
      ),
    ),
    shows: reading.called(
      /^(?:.*city|town|metropolis|cyberpunk|car|flying car|hover ?car|taxi|vehicle|building|skyscraper|neon|light|sign|street|camera|rain|night|future|tower|hologram)s?$/,
    ),
    place: 'neon city',
    isFixed: true,
    hour: 'night',
  };
};

/** "A superhero lands on the street, and the ground cracks." */
export const groundbreaking: Reader = reading => {
  const lands = reading.event(/^(?:land|crash|slam|drop|fall|hit|smash|come|stomp|punch)$/);
  const [one, ...others] = heroesOf(reading);
  const isHero = reading.says(/\bsuper ?(?:hero|heroine|man|woman|girl|boy)\w*\b/i);
  // Ground and cracking may be far apart in the text: "the street shakes" and "a crater in the
  // road" both do.
  const breaks =
    reading.says(/\b(?:ground|street|earth|road|pavement|asphalt|concrete|floor|sidewalk)\b/i) &&
    reading.says(/\b(?:cracks?|breaks?|shakes?|splits?|shatters?|crater|trembles?|cracking|breaking)\b/i);
  // A superhero needs no broken ground, and broken ground needs no superhero, but one of the two
  // must be there. Ice, meteors and earthquakes refuse it either way.
  if (
    !lands ||
    one?.ids.length !== 1 ||
    others.length > 0 ||
    !(isHero || breaks) ||
    reading.says(/\b(?:ice|space ?ship|ufo|plane|aliens?|meteor\w*|earthquake)\b/i)
  )
    return undefined;
  // Without a superhero the text must say "land" or "landing" in some form. A man who falls while
  // the road cracks has an event for `lands` and still stops here.
  if (!isHero && !reading.says(/\b(?:lands?|landing)\b/i)) return undefined;
  return {
    pose: 'groundbreaking',
    by: idsOf([one]),
    events: seenIn(
      reading,
      /^(?:land|crash|slam|drop|fall|hit|smash|come|stomp|punch|crack|break|shake|split|shatter|tremble|wear|be|stand|rise|fly|look|blow|flutter)$/,
    ),
    shows: reading.called(
      /^(?:superhero|blue cape|red cape|cape|street|ground|earth|road|pavement|asphalt|concrete|floor|crack|crater|cape|dust|city|sky|people|knee|fist)s?$/,
    ),
    place: 'city',
    isFixed: reading.isAnywhere,
  };
};

const FIERCE = /^(?:lion|lioness|tiger|leopard|bear|panther|bull|wolf)$/;
/** "A gladiator pets the lion instead of fighting." */
export const tamed: Reader = reading => {
  const pets = reading.event(/^(?:pet|stroke|cuddle|hug|scratch|tickle|tame|pat|caress|befriend|kiss)$/);
  // The name is tried as well as the noun, in case only the name is the plain word "lion".
  const beast = reading.alive.find(({ named, name }) => FIERCE.test(named.noun) || FIERCE.test(name));
  // Takes the first person who isn't the beast. Further people are no reason to refuse, unlike in
  // `skydive`.
  const [one] = heroesOf(reading).filter(other => other !== beast && other.named.kind === 'person');
  // Petting a lion elsewhere isn't this picture: the text must name a gladiator, an arena or the
  // Romans.
  if (
    !pets ||
    !beast ||
    one?.ids.length !== 1 ||
    !reading.says(/\b(?:gladiators?|arena|colosseum|coliseum|romans?|amphitheat\w+)\b/i)
  )
    return undefined;
  return {
    pose: 'tamed',
    by: idsOf([one]),
    to: idsOf([beast]).slice(0, 1),
    events: seenIn(
      reading,
      /^(?:pet|stroke|cuddle|hug|scratch|tickle|tame|pat|caress|befriend|kiss|purr|cheer|clap|watch|be|sit|smile|fight|drop|walk|lie|go|scream|love|roar)$/,
    ),
    shows: reading.called(
      /^(?:arena|colosseum|crowd|people|everybody|everyone|sword|sand|sun|audience|fight|heart)s?$/,
    ),
    place: 'arena',
    isFixed: true,
    hour: 'day',
  };
};
