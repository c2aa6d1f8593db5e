/*
 * Reads scenes of thieves, hackers and narrow escapes: over roofs, at screens, at the speed of
 * light, on a rope, at a vault and in a tunnel. Each reader wants its own event or phrase and then
 * limits who else may be alive. Once that fits, it returns a pose in a fixed place, otherwise
 * undefined. The readers are independent of each other and keep nothing between calls.
 */
import { idsOf, isAll, type Reader, seenIn } from '../reading';
import { heroesOf, people } from './reading';

/** Over roofs, into computers and away between the stars. */

const ROOFS =
  /\b(?:over|across|along|on|onto|from|between|over the|through)\b[^.,]{0,24}\b(?:roof ?tops?|roofs?)\b|\broof ?(?:top)? to roof ?(?:top)?\b/i;

/** "A thief runs across the rooftops, full moon behind her." */
export const rooftops: Reader = reading => {
  // One leap over a gap is a picture of its own.
  if (reading.says(/\bgap\b/i)) return undefined;
  const runs = reading.event(
    /^(?:run|jump|leap|hop|sprint|dash|race|flee|escape|bound)$/,
    one => people(reading, one.by).length === 1,
  );
  // Up to 24 characters may stand between the preposition and the roof, but no comma or full stop.
  // "Across the old slate roofs" has 15 between them, spaces included, and fits.
  if (!runs || !reading.says(ROOFS)) return undefined;
  const [one] = people(reading, runs.by);
  // A fish does not count as somebody else, because it can be the loot.
  const others = reading.alive.filter(
    other => other !== one && other.named.kind !== 'part' && !/^fish$/.test(other.named.noun),
  );
  if (
    !one ||
    one.ids.length > 1 ||
    others.length ||
    !isAll(
      reading,
      [runs],
      /^(?:run|jump|leap|hop|land|steal|steel|carry|have|hold|laugh|shine|be|wear|flee|escape|roll|grin)$/,
    )
  )
    return undefined;
  const loot = reading.all.find(({ named }) => /^(?:fish|bag|sack)$/.test(named.noun));
  // Landing and rolling are accepted above, so they do not refuse the scene, but they are left out
  // of the events here.
  return {
    pose: 'rooftops',
    by: idsOf([one]),
    what: loot?.ids[0],
    events: reading.events.filter(({ verb }) => !/^(?:land|roll)$/.test(verb)),
    shows: reading.called(
      /^(?:moon|roof|rooftop|bag|sack|loot|star|city|town|market|night|sunset|gold|jewel|diamond|money|chimney)s?$/,
    ),
    place: 'rooftop',
    isFixed: true,
  };
};

/** "A hacker girl types really fast, then all the screens go red." */
export const hacking: Reader = reading => {
  // Typing, hacking, coding and programming speak for themselves. Breaking, cracking, working or
  // sitting count only if the first subject has "hacker" in the name.
  const types = reading.event(
    /^(?:type|hack|code|program|break|crack|work|sit)$/,
    one =>
      people(reading, one.by).length === 1 &&
      (/^(?:type|hack|code|program)$/.test(one.verb) || /hacker/.test(reading.told.named[one.by[0]!]!.name)),
  );
  const [one] = types ? people(reading, types.by) : [];
  // A single person is needed, so an animal that types is refused.
  if (!types || one?.ids.length !== 1 || one.named.kind !== 'person') return undefined;
  if (
    !reading.says(/\b(?:hack\w*|screens?|monitors?|cyber\w*)\b/i) ||
    reading.alive.some(other => other !== one && other.named.kind !== 'part')
  )
    return undefined;
  if (
    !isAll(
      reading,
      [types],
      /^(?:go|turn|become|flash|blink|be|say|light|change|show|get|crack|hack|freeze|type|appear|glow)$/,
    )
  )
    return undefined;
  return {
    pose: 'hacking',
    by: idsOf([one]),
    events: reading.events,
    shows: reading.called(
      /^(?:screen|monitor|computer|laptop|keyboard|neon|light|code|alarm|warning|error|desk|key|system|bank|hoodie|bag|sack)s?$/,
    ),
    place: 'control room',
    isFixed: true,
    hour: 'night',
  };
};

/** "Stars become long lines." */
export const hyperspace: Reader = reading => {
  // Either a word for such a speed or stars that turn into lines or streaks will do. A ship has to
  // be named as well, so "stars become long lines" alone gives nothing.
  if (
    !reading.says(
      /\b(?:hyper ?(?:space|drive|jump)|warp ?(?:speed|drive|jump)?|light ?speed|speed of light|stars? (?:become|turn|stretch)\w* (?:in)?(?:to )?(?:long )?(?:lines|streaks))\b/i,
    )
  )
    return undefined;
  const ship = reading.named(/^(?:space ?ship|star ?ship|ship|rocket|shuttle|spacecraft|cruiser|freighter)$/);
  // Nobody alive may be told, except where the noun itself starts with "hyper". That is why by is
  // empty below.
  if (
    !ship ||
    reading.says(/\b(?:fleet|hundred|warships|planet|cockpit|out of)\b/i) ||
    reading.alive.some(one => one.named.kind !== 'part' && !/^hyper/.test(one.named.noun))
  )
    return undefined;
  return {
    pose: 'hyperspace',
    by: [],
    events: reading.events,
    shows: reading.called(
      /^(?:.*ship|shuttle|rocket|cruiser|freighter|spacecraft|hyper.*|star|line|streak|light|warp|speed|space|jump)s?$/,
    ),
    place: 'space',
    isFixed: true,
  };
};

/** "The thief hangs from a rope above the diamond." */
export const heist: Reader = reading => {
  // A woman, a man or a girl will do as well, because the words checked next tell whether it is a
  // heist.
  const thief = reading.alive.find(
    ({ named, ids }) =>
      named.kind === 'person' &&
      ids.length > 0 &&
      /^(?:thief|burglar|robber|spy|agent|cat burglar|woman|man|girl)$/.test(named.noun),
  );
  const isHeld = reading.says(/\b(?:diamond|jewel|gem|crown|ruby|emerald|museum)s?\b/i);
  const hangs = reading.says(/\b(?:laser|rope|skylight|ceiling|wire|cable)s?\b/i);
  // Something worth stealing and something to hang from are both needed. "Museum" counts as the
  // first and "laser" as the second.
  if (!thief || !isHeld || !hangs || reading.says(/\b(?:roof ?tops?|ship|horse)\b/i)) return undefined;
  if (
    heroesOf(reading).some(
      ({ named }) => !/^(?:thief|thieve|burglar|robber|spy|agent|woman|man|girl|guard)s?$/.test(named.noun),
    )
  )
    return undefined;
  // "Three thieves lower a fourth": that one hangs there.
  const lowers = reading.event(/^(?:lower|drop|let)$/, ({ what }) => people(reading, what).length > 0);
  const hung = idsOf(lowers ? people(reading, lowers.what) : [thief]);
  // Only the first id hangs, and every other person becomes crew. If a, b and c lower d, then by
  // is d and to is a, b and c. If two are lowered, the second is kept as crew.
  const crew = idsOf(reading.alive.filter(({ named }) => named.kind === 'person')).filter(id => id !== hung[0]);
  return {
    pose: 'heist',
    by: hung.slice(0, 1),
    to: crew,
    events: seenIn(
      reading,
      /^(?:hang|lower|steal|sneeze|have|take|reach|grab|be|climb|drop|touch|slide|go|come|ring|shine|dangle|avoid|trip|set|tear|snap|break|start|begin|rip|fray|descend|glow|get)$/,
    ),
    shows: reading.called(
      /^(?:rope|wire|cable|laser|beam|laser beam|diamond|jewel|gem|crown|ruby|emerald|museum|skylight|ceiling|alarm|light|glass|case|dress)s?$/,
    ),
    place: 'museum',
    isFixed: true,
    hour: 'night',
  };
};

/** "The vault opens, and it is empty." */
export const vault: Reader = reading => {
  // The vault has to be told in the opening event itself. Opening a letter next to a safe is not
  // enough.
  const opens = reading.event(/^(?:open|crack|unlock|swing)$/, one =>
    /\b(?:vault|safe|strong ?room)\b/i.test(one.told),
  );
  if (!opens) return undefined;
  const all = people(
    reading,
    reading.told.named.map(({ id }) => id),
  ).filter(({ named }) => named.kind === 'person');
  // One person at most, counted by ids. A vault that opens with nobody there is fine.
  if (
    all.flatMap(({ ids }) => ids).length > 1 ||
    !isAll(reading, [opens], /^(?:find|be|say|open|see|crack|look|lie|read|discover|contain|have|sit)$/)
  )
    return undefined;
  // Takes the first small thing or animal that is not the vault, its door, a tool or a note.
  // "Empty" is in the list so that the word is not taken for a thing. If nothing is left, what is
  // undefined.
  const thing = reading.all.find(
    ({ named, high }) =>
      /^(?:thing|animal)$/.test(named.kind) &&
      high < 1 &&
      !/^(?:safe|vault|stethoscope|note|door|letter|card|paper|empty|lock|mask|glove|bag)$/.test(named.noun),
  );
  return {
    pose: 'vault',
    by: idsOf(all),
    what: thing?.ids[0],
    events: reading.events,
    shows: reading.called(
      /^(?:safe|.*vault|bank|note|letter|card|paper|stethoscope|door|lock|empty|money|gold|nothing)s?$/,
    ),
    place: 'bank vault',
    isFixed: true,
  };
};

/** "A man runs through a tunnel with a train behind him." */
export const tunnelrun: Reader = reading => {
  const runs = reading.event(/^(?:run|flee|sprint|race|chase|escape)$/);
  const all = reading.alive.filter(({ named }) => named.kind !== 'part');
  // Exactly one may be alive, with one id. The train is looked for in the words only, and it needs
  // a tunnel, tracks or rails with it.
  if (
    !runs ||
    all.length !== 1 ||
    all[0]!.ids.length !== 1 ||
    !reading.says(/\b(?:tunnel|tracks|rails)\b/i) ||
    !reading.says(/\b(?:train|subway|locomotive)\b/i) ||
    reading.says(/\b(?:platform|station)\b/i)
  )
    return undefined;
  if (!isAll(reading, [runs], /^(?:come|scream|be|follow|chase|get|shout|approach)$/)) return undefined;
  return {
    pose: 'tunnelrun',
    by: idsOf(all),
    events: reading.events,
    shows: reading.called(/^(?:.*train|subway|locomotive|tunnel|track|rail|light|headlight)s?$/),
    place: 'tunnel',
    isFixed: true,
  };
};
