/*
 * Matches fairy-tale scenes and sets the stage for them. A matcher picks its main figure by noun
 * or name, checks the verbs and the wording of the text, and counts who else is alive, since most
 * of these stages have room for one or two figures. Any failed check gives undefined; otherwise
 * the result names the pose, the figures, the things drawn and a place, at times with a fixed
 * hour. Each one works from the reading alone, so they can run in any order.
 */
import { castOf, idsOf, isIn, type Reader } from './reading';

/** What fairy tales are made of: castles, frogs, fairies and full moons. */

const SKY =
  /^(?:castle|fortress|palace|cloud|storm|sky|fog|mist|tower|bird|crow|raven|bat|firework|cliff|rock|mountain|hill|ladder|rope ladder|rope|thunderstorm|thunder|lightning|rain|moon|star|night|year|grandpa|happy|sunrise|sunset|light|wind|snow|sea|window|flag|lake|new year|dove)s?$/;
/** "A castle in the fog, and black birds fly up from its tower." */
export const citadel: Reader = reading => {
  const keep = reading.named(/^(?:castle|fortress|citadel)$/);
  // The castle must be seen from outside and be a real one, so words for its inside and for toys
  // rule the scene out.
  if (
    !keep ||
    !reading.says(/\b(?:castles?|fortress|citadel)\b/i) ||
    reading.says(/\b(?:sand ?castles?|bouncy|inside|toy|lego|courtyard|gate)\b/i)
  )
    return undefined;
  // One named thing that is neither in SKY nor a place or weather spoils the view: a knight before
  // the castle is enough to return undefined. Whatever gets past here can be drawn and shown
  // without sorting it again.
  if (reading.told.named.some(({ noun, kind }) => !SKY.test(noun) && kind !== 'place' && kind !== 'weather'))
    return undefined;
  // Nobody acts here, so `by` stays empty. The hour is spread in so that the key is absent, not
  // undefined, when the text has no word of night, moon, stars or fireworks.
  return {
    pose: 'citadel',
    by: [],
    drawn: castOf(
      reading,
      reading.told.named.map(({ id }) => id),
    ),
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: 'mountains',
    isFixed: true,
    ...(reading.says(/\b(?:fireworks?|night|moon\w*|stars?)\b/i) && { hour: 'night' as const }),
  };
};

/** "A werewolf howls at the moon", "looks at his hands while they change". */
export const howling: Reader = reading => {
  const wolf = reading.alive.find(({ named }) => /^(?:werewolf|wolfman|wolf man)$/.test(named.noun));
  // "A man turns into a werewolf": he is there until the moon is.
  const others = reading.alive.filter(one => one !== wolf && one.named.kind !== 'part');
  // Ids are positions in the list of named things, so -1 matches nobody when there is no one
  // besides the werewolf.
  const becomes = reading.event(/^(?:turn|become|change|transform)$/, ({ by }) =>
    by.includes(others[0]?.named.id ?? -1),
  );
  // "A man turns into a werewolf" has one other and a change, and 1 > 1 is false, so it passes. A
  // man who merely stands by gives 1 > 0 and ends it.
  if (!wolf || wolf.ids.length > 1 || others.length > (becomes ? 1 : 0)) return undefined;
  const does = reading.event(/^(?:howl|change|transform|turn|look|become|stare|grow|bark|cry|scream)$/);
  // Verbs such as "look" and "become" are too common to go by, so the text must also speak of
  // howling, the moon, a change, hands or claws.
  if (
    !does ||
    !reading.says(/\b(?:howl\w*|moon|chang\w+|transform\w*|turns? into|hands?|claws?)\b/i) ||
    reading.says(/\b(?:mirror|bus|hid(?:e|es|ing)|barber|office|phone)\b/i)
  )
    return undefined;
  return {
    pose: 'moonstruck',
    by: idsOf([wolf]),
    to: idsOf(others).slice(0, 1),
    drawn: idsOf(reading.all.filter(one => one !== wolf && !others.includes(one))),
    events: reading.events,
    shows: reading.called(/^(?:moon|hand|claw|night|forest|cliff|hill|rock|paw|sky|they|fur)s?$/),
    place: 'hill',
    isFixed: true,
    hour: 'night',
  };
};

/** "A princess kisses a frog, and he stays a frog." */
export const frogkiss: Reader = reading => {
  const kisses = reading.event(/^(?:kiss|smooch)$/);
  const frog = reading.alive.find(({ named }) => /^(?:frog|toad|frog prince)$/.test(named.noun));
  const one = reading.alive.find(({ named }) => named.kind === 'person' && kisses?.by.includes(named.id));
  // The kisser must be a person, but the frog may have any part in the kiss that `isIn` accepts.
  if (!kisses || !frog || !one || !isIn(kisses, frog.named.id)) return undefined;
  const prince = reading.alive.find(({ named }) => named.kind === 'person' && named.id !== one.named.id);
  // The frog goes before the prince in `to`, and the cut to two ids comes after that, so the frog
  // is never the one dropped. It is also taken out of `shows`, where its own noun would match the
  // pattern.
  return {
    pose: 'frogkiss',
    by: idsOf([one]),
    to: idsOf([frog, ...(prince ? [prince] : [])]).slice(0, 2),
    drawn: idsOf(reading.alive.filter(each => ![one, frog, prince].includes(each))),
    events: reading.events,
    shows: reading
      .called(/^(?:frog|toad|prince|pond|lily pad|crown|nothing|king)s?$/)
      .filter(id => id !== frog.named.id),
    place: 'garden',
  };
};

/** "The tooth fairy comes in through the window", "sprinkles dust on a sleeping child". */
export const bedfairy: Reader = reading => {
  const fairy = reading.alive.find(({ named }) => /^(?:fairy|tooth fairy|pixie|sandman|elf)$/.test(named.noun));
  if (!fairy || fairy.ids.length > 1) return undefined;
  // A fairy asleep in a tulip has the right words but the wrong bed, hence the second test.
  if (
    !reading.says(/\b(?:tooth|teeth|pillow|bed|asleep|sleeping|sleeps)\b/i) ||
    reading.says(/\bin an? (?:\w+ )?(?:tulip|flower|rose|leaf|teacup|cup|shoe)\b/i)
  )
    return undefined;
  const others = reading.alive.filter(one => one !== fairy);
  // Whose tooth it is goes without saying.
  const child = others.find(({ named }) => named.kind === 'person') ?? others[0];
  // With nobody else there, "bed" or "asleep" could mean the fairy herself, so a tooth or a pillow
  // has to be mentioned. Otherwise there is room for a single sleeper: "three children" is one
  // member with three ids and is turned down.
  if ((!child && !reading.says(/\b(?:tooth|teeth|pillow)\b/i)) || others.length > 1 || (child && child.ids.length > 1))
    return undefined;
  return {
    pose: 'bedfairy',
    by: idsOf([fairy]),
    to: idsOf(child ? [child] : []),
    drawn: idsOf(reading.all.filter(one => one !== fairy && one !== child)),
    events: reading.events,
    shows: reading.called(
      /^(?:tooth|teeth|pillow|bed|window|coin|glitter|dust|stardust|sand|money|dream|night|bedroom|wand|magic|gold)s?$/,
    ),
    place: 'bedroom',
    isFixed: true,
    hour: 'night',
  };
};

/** "A dragon eats ice cream at the beach." */
export const dining: Reader = reading => {
  const dragon = reading.alive.find(({ name }) => name === 'dragon');
  const eats =
    dragon &&
    reading.event(/^(?:eat|devour|munch|gobble|lick|taste|drink|bite|swallow|slurp|nibble)$/, one =>
      one.by.includes(dragon.named.id),
    );
  if (!dragon || dragon.ids.length > 1 || !eats) return undefined;
  // Food is the first lifeless object lower than 1.4; at exactly 1.4 it no longer counts, and
  // without food there is no scene.
  const [food] = reading.members(eats.what).filter(one => !one.isAlive && one.high < 1.4);
  const others = reading.alive.filter(one => one !== dragon);
  if (!food || others.length > 1 || reading.events.length > 2) return undefined;
  return {
    pose: 'gobbling',
    by: idsOf([dragon]),
    to: idsOf(others.filter(({ named }) => named.kind === 'person')).slice(0, 1),
    what: food.ids[0],
    events: reading.events,
    shows: reading.called(/^(?:table|plate|bowl|spoon|fork|cone)s?$/),
    place: 'garden',
  };
};

/** "The princess lets down her long hair", "climbs out of the tower window on bedsheets". */
export const towering: Reader = reading => {
  if (!reading.says(/\b(?:towers?|rapunzel|castle window)\b/i)) return undefined;
  // Up to three words may stand before the hair, so "lets down her long golden hair" matches with
  // two of them. "Rapunzel" is enough by herself.
  const isHair = reading.says(
    /\b(?:lets?|lowers?|drops?) (?:down )?(?:her |his )?(?:\w+ ){0,3}(?:hair|braid)\b|\b(?:hair|braid) (?:down|hangs?|hanging|out of)\b|\brapunzel\b/i,
  );
  // Climbing alone could go anywhere. It takes the event and also sheets, a rope, or a way down or
  // out in the text.
  const isRope =
    reading.event(/^(?:climb|escape|slide)$/) &&
    reading.says(/\b(?:bed ?sheets?|sheets?|rope|(?:climb\w*|escap\w*|slid\w*) (?:down|out|from))\b/i);
  const people = reading.alive.filter(({ named, ids }) => named.kind === 'person' && ids.length === 1);
  const climbs = isHair ? reading.event(/^(?:climb|go|come)$/) : undefined;
  // With hair let down, whoever climbs is the visitor and can't be the one above: if a prince
  // climbs to Rapunzel, he is filtered out and she remains. A person who is alone stays in
  // whatever they do, and on a rope nobody is filtered, because `climbs` is undefined then.
  const above = people.filter(({ named }) => people.length < 2 || !climbs?.by.includes(named.id));
  const one =
    above.find(({ named }) => /^(?:princess|girl|woman|queen|rapunzel|prince|daughter|lady|boy)$/.test(named.noun)) ??
    above[0];
  // A dragon asleep below is no hindrance.
  const guards = reading.alive.filter(each => !people.includes(each));
  const isAsleep = guards.length === 1 && reading.says(/\b(?:asleep|sleep\w*|snor\w+|dozes?)\b/i);
  if (!one || !(isHair || isRope) || people.length > 2 || (guards.length > 0 && !isAsleep)) return undefined;
  return {
    pose: 'towering',
    by: idsOf([one]),
    to: idsOf(people.filter(each => each !== one)),
    what: guards[0]?.ids[0],
    drawn: idsOf(reading.all.filter(each => !each.isAlive)),
    events: reading.events,
    shows: reading.told.named.filter(({ id }) => !people.some(each => each.named.id === id)).map(({ id }) => id),
    place: 'meadow',
    isFixed: true,
  };
};

/** "The evil queen asks her mirror", "and the mirror laughs at her". */
export const mirrormirror: Reader = reading => {
  const glass = reading.named(/^(?:mirror|magic mirror)$/);
  // The mirror may speak or be spoken to: `isIn` is asked about its part in the event, not `by`
  // alone.
  const speaks =
    glass &&
    reading.event(
      /^(?:laugh|speak|say|answer|talk|ask|giggle|tell|reply|lie|insult|roll|yawn|grin|complain|sing)$/,
      one => isIn(one, glass.id),
    );
  // The mirror is left out in case it counts among the living itself; otherwise it could be taken
  // for the one who stands before it.
  const [one] = reading.alive.filter(({ named }) => named.id !== glass?.id);
  if (!glass || !speaks || !one || one.named.kind !== 'person' || one.ids.length > 1 || reading.says(/\breflection\b/i))
    return undefined;
  return {
    pose: 'mirrormirror',
    by: idsOf([one]),
    drawn: castOf(reading, [glass.id]),
    events: reading.events,
    shows: reading.called(/^(?:mirror|magic mirror|wall|face|glass|joke|truth)s?$/),
    place: 'castle hall',
  };
};

/** "A baby dragon learns to fly." */
export const fledgling: Reader = reading => {
  // The learning word and the flying must be at most 30 characters apart with no full stop between
  // them, so "learns to fly" matches but two separate sentences don't.
  const learns = reading.says(
    /\b(?:learn\w*|tries|trying|first|practi[sc]\w+|teach\w*|attempts?)\b[^.]{0,30}\b(?:fly\w*|flights?)\b|\bfirst flight\b/i,
  );
  // A small creature that simply flies is taken for a beginner, unless it flies over, above,
  // across or through something: then it is on its way somewhere.
  const isSmall =
    reading.says(/\b(?:baby|little|young|small|tiny) (?:dragon|griffin|owl|eagle|phoenix|bird)\b/i) &&
    reading.event(/^(?:fly|soar)$/, one => !one.where.some(({ how }) => /^(?:over|above|across|through)$/.test(how)));
  if (!learns && !isSmall) return undefined;
  const one = reading.alive.find(({ name }) =>
    /^(?:dragon|griffin|owl|eagle|penguin|phoenix|chick|sparrow)$/.test(name),
  );
  const others = reading.alive.filter(each => each !== one);
  if (!one || one.ids.length > 1 || others.length > 1) return undefined;
  return {
    pose: 'fledgling',
    by: idsOf([one]),
    to: idsOf(others),
    drawn: idsOf(reading.all.filter(each => !each.isAlive)),
    events: reading.events,
    shows: reading.called(/^(?:cliff|rock|sky|wing|flight|time|cloud|nest|air|mountain)s?$/),
    place: 'mountains',
    isFixed: true,
    hour: 'day',
  };
};

/** "A dragon reads a book", "plays the piano": it has that before it. */
export const absorbed: Reader = reading => {
  const dragon = reading.alive.find(({ name }) => name === 'dragon');
  const does =
    dragon &&
    reading.event(/^(?:read|paint|knit|write|play|study|draw|type|sew|repair|fix|solve|count|hold|admire)$/, one =>
      one.by.includes(dragon.named.id),
    );
  const others = reading.alive.filter(one => one !== dragon);
  if (!dragon || dragon.ids.length > 1 || !does || others.length > 1 || reading.events.length > 2) return undefined;
  // The thing must be lifeless and lower than 2, which leaves room for larger things than the food
  // limit of 1.4 in `dining`. Chess is turned down whatever the dragon holds.
  const [thing] = reading.members(does.what).filter(one => !one.isAlive && one.high < 2);
  if (!thing || reading.says(/\bchess\b/i)) return undefined;
  return {
    pose: 'absorbed',
    by: idsOf([dragon]),
    to: idsOf(others.filter(({ named }) => named.kind === 'person')),
    what: thing.ids[0],
    events: reading.events,
    shows: reading.called(/^(?:table|desk|glasses|spectacles|light)s?$/),
    place: 'cave',
  };
};
