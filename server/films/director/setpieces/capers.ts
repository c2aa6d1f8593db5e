/*
 * Matches stories about animals who do what people do, or who come to grief, and lays out a scene
 * for each kind. A reader looks for its sign, either an event done by an animal or a phrase in the
 * text, then picks the cast and the props. It also goes through the events that aren't negated and
 * gives undefined if a single verb lies outside its own list, so a story with a further turn isn't
 * squeezed into the scene. Adding a verb to a list therefore lets in more stories.
 */
import type { Told } from '../../../../models/language/grammar/told';
import { castOf, doersOf, isAlive, isAnimal, membersOf, type Reader, type Reading } from './reading';

/** Animals who drive, dine, slide and walk into bars. */

const CARS =
  /^(?:car|bus|taxi|cab|truck|lorry|van|school bus|fire engine|fire truck|ambulance|sports car|race car|police car|tram|coach|limousine|jeep|camper|pickup|tractor|digger|forklift)$/;
/** "A dog driving a bus": one wants to see who is at the wheel. */
const driving: Reader = reading => {
  const { told } = reading;
  const event = reading.event(/^(?:drive|steer|park)$/, one => one.by.some(id => isAnimal(reading, id)));
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // Only what really happens is weighed: "the dog doesn't crash" leaves the scene standing, while
  // "the dog crashes" ends it, as that verb isn't in the list.
  const done = told.events.filter(one => !one.isNot);
  if (
    !event ||
    !by.length ||
    done.some(
      one =>
        !/^(?:drive|steer|park|honk|sing|look|be|wear|scream|sit|smile|wave|laugh|cross|win|race|finish|reach|pass)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  // The vehicle may stand anywhere in the story, not just as the object of the driving, but its
  // whole noun or name must match. Without one there is no scene.
  const car = told.named.find(one => CARS.test(one.noun) || CARS.test(one.name));
  if (!car) return undefined;
  // Whoever else is alive in the story rides along, up to three of them, with the driver taken out
  // so that nobody is there twice.
  const riders = castOf(
    reading,
    told.named.filter(isAlive).map(({ id }) => id),
  ).filter(id => !by.includes(id));
  const [what] = castOf(reading, [car.id]);
  return {
    pose: 'driving',
    by,
    to: riders.slice(0, 3),
    what,
    shows: [car.id, ...reading.called(/wheel|passenger|road|street/)],
    events: done,
    place: 'street',
  };
};

/** Then nobody looks at the car from its side. */
export const isAtWheel = ({ named, events }: Told) =>
  events.some(
    ({ verb, by, what }) =>
      verb === 'drive' && by.some(id => /folk$/.test(named[id]!.noun)) && what.some(id => CARS.test(named[id]!.noun)),
  );

/**
 * What an animal eats where it finds it, or what is no food at all: a cow with grass gets no plate
 * and no kitchen.
 */
const WILD =
  /^(?:grass|hay|leaf|leaves|washing|laundry|flower|sock|shoe|homework|book|paper|bone|sofa|wood|ice|snow|sun|moon|money)$/;
/** "A bear eats the porridge": with a plate, and an end. */
const dining: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:eat|devour|gobble|munch|slurp|finish|taste|enjoy)$/, one =>
    one.by.some(id => isAnimal(reading, id)),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // Theft and selling are looked for in the whole text, so "a fox steals a pie and eats it" is no
  // dinner, though eating is one of its events.
  if (!event || !by.length || /\b(?:steal\w*|stole|snatch\w*|sell\w*)\b/i.test(text)) return undefined;
  // The first thing eaten that has a figure, isn't alive and stays under 0.6 high: a loaf of 0.3
  // passes, a thing of exactly 0.6 doesn't.
  const food = membersOf(reading, event.what).find(
    one => one.ids.length > 0 && !one.isAlive && one.high < 0.6 && !WILD.test(one.named.noun),
  );
  const done = told.events.filter(one => !one.isNot);
  if (
    !food ||
    done.some(
      one =>
        !/^(?:eat|devour|gobble|munch|slurp|finish|taste|enjoy|sit|be|have|smile|lick|burp|look|come|wear)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  // At most one person joins the meal, and nouns ending in "folk" don't count as people here. The
  // food is kept out of drawn both by entry and by cast id, because another entry may lead to the
  // same figure.
  return {
    pose: 'devouring',
    by,
    to: castOf(
      reading,
      told.named.filter(one => one.kind === 'person' && !/folk$/.test(one.noun)).map(({ id }) => id),
    ).slice(0, 1),
    what: food.ids[0],
    drawn: castOf(
      reading,
      told.named.filter(one => one.kind === 'thing' && one !== food.named).map(({ id }) => id),
    ).filter(id => id !== food.ids[0]),
    shows: reading.called(/table|plate|bowl|spoon|fork|chair|kitchen/),
    events: done,
    place: 'kitchen',
  };
};

/** "Penguins sliding down a hill one after the other" */
const sliding: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:slide|sled|sledge|toboggan|slip|skid)$/, one =>
    one.by.some(id => isAnimal(reading, id)),
  );
  const by = event ? doersOf(reading, event) : [];
  // The verb alone isn't enough, the text must name a slope, ice to slide on or a belly: "a cat
  // slips on a banana peel" stops here.
  if (!event || !by.length || !/\b(?:down|hill|slope|bank|slide|mountain|iceberg|belly|bellies)\b/i.test(text))
    return undefined;
  const done = told.events.filter(one => !one.isNot);
  if (
    done.some(
      one =>
        !/^(?:slide|sled|sledge|toboggan|slip|skid|fall|go|tumble|roll|be|laugh|cheer|land|crash|trip|come)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  // The event only proves that some animal slides. The scene then takes all the animals that have
  // a figure, those named outside that event included.
  const all = castOf(
    reading,
    told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
  );
  // Mud or a bank moves the scene from the snow to the river: "a hippo slides down a muddy bank"
  // gives "river", "penguins slide down a hill" gives "snowfield".
  return {
    pose: 'sliding',
    by: all,
    drawn: castOf(reading, reading.called(/hill|slope|sled|bank|belly|slide/)).filter(id => !all.includes(id)),
    shows: [
      ...reading.called(/hill|slope|sled|bank|belly|slide|snow|mud/),
      ...told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
    ],
    events: done,
    place: /\b(?:mud\w*|bank)\b/i.test(text) ? 'river' : 'snowfield',
    isFixed: /penguin|seal|\bbank\b/.test(text),
  };
};

/** "A duck walks into a bar" */
const barroom: Reader = reading => {
  const { told, text } = reading;
  // Here the text is the sign and no event is looked up. The closing word boundary matters: "walks
  // into a bar" passes, "walks into a barn" doesn't.
  if (
    !/\b(?:walks?|walking|comes?|goes|hops?|waddles?|strolls?) (?:in)?to (?:an?|the) (?:bar|pub|saloon|tavern)\b/i.test(
      text,
    )
  )
    return undefined;
  // Skeletons, ghosts and the like may walk in as well as animals. A story with none of these
  // leaves the list empty and is refused below.
  const by = castOf(
    reading,
    told.named
      .filter(one => isAnimal(reading, one.id) || /skeleton|ghost|robot|vampire|zombie|alien/.test(one.noun))
      .map(({ id }) => id),
  );
  const keeper = told.named.find(({ noun }) => /^(?:bartender|barman|barkeeper|barmaid|waiter|waitress)$/.test(noun));
  const done = told.events.filter(one => !one.isNot);
  if (
    !by.length ||
    done.some(one => !/^(?:walk|come|go|hop|waddle|stroll|order|stare|look|drink|sit|ask|say|be|wear)$/.test(one.verb))
  )
    return undefined;
  // Only the first guest takes the leading place. A keeper is optional, and without one to stays
  // empty.
  return {
    pose: 'barroom',
    by: by.slice(0, 1),
    to: keeper ? castOf(reading, [keeper.id]).slice(0, 1) : [],
    drawn: castOf(reading, reading.called(/beer|drink|glass|stool|milk|juice|whisk/)),
    shows: reading.called(/bar|pub|saloon|tavern|beer|drink|glass|stool|milk|juice/),
    events: done,
    place: 'bar',
    isFixed: true,
  };
};

/**
 * Gives the ids of figures in the cast, not those of the entries in told, so callers can compare
 * them with by.
 */
const animalsIn = (reading: Reading) =>
  castOf(
    reading,
    reading.told.named.filter(one => isAnimal(reading, one.id)).map(({ id }) => id),
  );

/** "Penguin falls over": it isn't made of glass. */
const toppling: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:fall|trip|topple|tumble|stumble|slip|faceplant|collapse|faint|tip|keel)$/, one =>
    one.by.some(id => isAnimal(reading, id)),
  );
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // Many falls are no toppling: "falls asleep", "falls in love" and "falls off" share the verb.
  // The search covers the whole text, so a "down" in another sentence refuses the scene as well.
  if (
    !event ||
    !by.length ||
    /\b(?:asleep|in love|from the sky|off|into|out of|in(?: the)? (?:water|river|sea|lake|pond)|down)\b/i.test(text)
  )
    return undefined;
  const done = told.events.filter(one => !one.isNot);
  if (
    done.some(
      one =>
        !/^(?:fall|trip|topple|tumble|stumble|slip|faceplant|collapse|faint|tip|keel|walk|be|get|stand|look|laugh|run|dance|try|go|waddle|pretend|happen|whistle|act|hope|notice|see|slide)$/.test(
          one.verb,
        ),
    )
  )
    return undefined;
  const things = told.named.filter(one => one.kind === 'thing');
  // A single thing may lie about, such as a banana peel; a second one refuses the scene.
  if (things.length > 1) return undefined;
  return {
    pose: 'toppling',
    by,
    to: animalsIn(reading)
      .filter(id => !by.includes(id))
      .slice(0, 2),
    drawn: castOf(
      reading,
      things.map(({ id }) => id),
    ),
    shows: reading.called(/foot|feet|ice|snow|back|face|ground|floor/),
    events: done,
  };
};

/** A fox with a book, and three who are nearly asleep. */
const storytime: Reader = reading => {
  const { told, text } = reading;
  const event = reading.event(/^(?:read|tell)$/, one => one.by.some(id => isAnimal(reading, id)));
  const by = event ? doersOf(reading, event).slice(0, 1) : [];
  // Telling needs a tale: "a fox tells a joke" has the verb but none of these words.
  if (!event || !by.length || !/\b(?:book|story|stories|tale|fairy ?tale|newspaper|magazine|comic)\b/i.test(text))
    return undefined;
  const to = animalsIn(reading).filter(id => !by.includes(id));
  const others = castOf(
    reading,
    told.named.filter(one => isAlive(one) && !isAnimal(reading, one.id)).map(({ id }) => id),
  );
  const done = told.events.filter(one => !one.isNot);
  if (
    done.some(
      one =>
        !/^(?:read|tell|listen|sleep|fall|be|sit|nod|yawn|snore|have|close|rain|snow|lie|wear|say)$/.test(one.verb),
    )
  )
    return undefined;
  // Animals come before the other listeners and the cut to four falls on the end, so of five cubs
  // and a child, four cubs remain.
  return {
    pose: 'storytime',
    by,
    to: [...to, ...others].slice(0, 4),
    drawn: castOf(
      reading,
      told.named.filter(one => one.kind === 'thing').map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    shows: reading.called(
      /book|story|tale|paper|magazine|comic|glasses|bed|tree|leaf|leaves|autumn|lesson|baby|babies/,
    ),
    events: done,
    place: 'forest',
  };
};

/** "Raccoons having a tea party" */
const party: Reader = reading => {
  const { told, text } = reading;
  // The word before "party" is optional, so a party of any sort will do; a picnic or having tea
  // counts too.
  if (
    !/\b(?:tea|birthday|garden|dinner|christmas|new year['’]?s?|surprise)? ?party\b|\btea time\b|\bhaving tea\b|\bpicnic\b/i.test(
      text,
    )
  )
    return undefined;
  const by = animalsIn(reading);
  // People refuse the scene, unless their noun ends in "folk" or holds "guest" or "friend".
  if (
    !by.length ||
    told.named.some(one => one.kind === 'person' && !/folk$/.test(one.noun) && !/guest|friend/.test(one.noun))
  )
    return undefined;
  const done = told.events.filter(one => !one.isNot);
  if (
    done.some(
      one =>
        !/^(?:have|celebrate|be|drink|eat|sit|pour|party|dance|laugh|wear|give|throw|enjoy|hold|toast)$/.test(one.verb),
    )
  )
    return undefined;
  // Four animals lead and the remainder go into to: of six, by gets four and to gets two. isFixed
  // turns false when the text names a place of its own, as in "a picnic in the park".
  return {
    pose: 'party',
    by: by.slice(0, 4),
    to: by.slice(4),
    drawn: castOf(
      reading,
      told.named.filter(one => one.kind === 'thing').map(({ id }) => id),
    ).filter(id => !by.includes(id)),
    shows: reading.called(/party|tea|cake|cup|hat|table|candle|balloon|guest|friend|picnic|birthday/),
    events: done,
    place: 'living room',
    isFixed: !/\b(?:garden|park|beach|forest|woods?|meadow|pool|moon|space|roof)\b/i.test(text),
    hour: 'day',
  };
};

/**
 * Some stories pass the text and verb tests of more than one reader: "a penguin slips on an
 * iceberg" suits both toppling and sliding. Toppling stands earlier, so mind the order when adding
 * a reader.
 */
export const capers: readonly Reader[] = [toppling, storytime, party, barroom, sliding, driving, dining];
