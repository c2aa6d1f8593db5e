/*
 * Recognises three scenes: kneeling with a sword, footsteps that leave flowers or ice behind, and
 * a dead tree turning green at a touch. Kneeling allows one or two single people, the other two
 * scenes exactly one living figure. All return undefined when the wording or the cast doesn't fit,
 * and pass on the sentence's events unfiltered when it does.
 */
import { idsOf, isAll, isIn, type Reader } from './reading';

/** Who kneels before whom, and what grows where somebody has been. */

const KNEELERS =
  /^(?:knight|warrior|soldier|samurai|prince|king|hero|heroine|viking|paladin|squire|captain|man|woman|general|ranger|champion|princess|person)$/;
const AROUND =
  /^(?:sword|knee|rain|ground|floor|foot|feet|stone|throne|shoulder|head|blade|helmet|snow|night|tear|it|hall|room|mud|instead)s?$/;
/** "A knight kneels before the queen", "… and puts his sword down in front of a little girl". */
export const fealty: Reader = reading => {
  const kneels = reading.event(/^(?:kneel|knight|dub)$/);
  if (!kneels) return undefined;
  const people = reading.alive.filter(({ named, ids }) => named.kind === 'person' && ids.length === 1);
  const dubs = kneels.verb !== 'kneel';
  // Who kneels depends on the verb: the doer of "kneel", but the object of "knight" or "dub". In
  // "the queen knights a soldier" the soldier becomes `one`, and the queen is found as the other.
  const one = people.find(({ named }) => (dubs ? kneels.what : kneels.by).includes(named.id));
  const hasSword = reading.says(/\b(?:swords?|knights?|blade)\b/i);
  // `people` holds single persons only, so an animal or a group makes reading.alive longer and
  // ends the scene: knight, queen and dog give 3 > 2.
  if (!one || !hasSword || !KNEELERS.test(one.named.noun) || people.length > 2 || reading.alive.length > people.length)
    return undefined;
  const other = people.find(each => each !== one);
  const gives = reading.event(/^(?:give|hand|offer|pass)$/);
  // A gift must take part in the giving event, be lower than 0.7 and not be a sword; the sword
  // belongs to the pose anyway.
  const gift = reading.all.find(
    each => !each.isAlive && each.high < 0.7 && !/sword/.test(each.name) && gives && isIn(gives, each.named.id),
  );
  // What whoever kneels gives away is another picture.
  if (!dubs && gives?.by.includes(one.named.id)) return undefined;
  // This verb list is a gate, not a filter: if isAll refuses, the whole scene is dropped, and if
  // it agrees, every event goes out as it stands.
  if (
    !isAll(
      reading,
      [],
      /^(?:kneel|put|place|lay|drop|give|hand|offer|cry|weep|bow|look|touch|knight|dub|swear|tap|let|see|smile|set|pass|hold|take|be|nod|rise)$/,
    )
  )
    return undefined;
  return {
    pose: 'fealty',
    by: idsOf([one]),
    to: idsOf(other ? [other] : []),
    what: gift?.ids[0],
    drawn: idsOf(reading.all.filter(each => !each.isAlive && each !== gift)),
    events: reading.events,
    shows: reading.called(AROUND),
    place: other && /queen|king|emperor/.test(other.named.noun) ? 'throne room' : 'castle courtyard',
  };
};

/** "Wherever she steps, flowers open", "she walks over the lake, and it freezes under her feet". */
export const trail: Reader = reading => {
  const walks = reading.event(/^(?:walk|step|go|dance|run|stride|cross|tread|wander|skate)$/);
  // The text must say both where it happens, such as "wherever" or "under her feet", and what
  // appears there. Walking through flowers has only the second and is refused.
  if (
    !walks ||
    !reading.says(
      /\b(?:wherever|where|everywhere|each step|every step|(?:under|beneath|behind|around) (?:her|his|its|their) (?:\w+ )?(?:feet|foot|steps|paws|hooves|footsteps)|in (?:her|his|its) (?:wake|footsteps|footprints))\b/i,
    ) ||
    !reading.says(/\b(?:flowers?|bloom\w*|blossom\w*|freez\w*|froze\w*|ice|frost|fire|flames?|grass|roses?|daisies)\b/i)
  )
    return undefined;
  // The figure comes from the doers of the walking event, not from the cast at large; anyone else
  // alive then rules the scene out.
  const [one] = reading.members(walks.by).filter(each => each.isAlive);
  const others = reading.alive.filter(each => each !== one);
  if (!one || one.ids.length > 1 || others.length) return undefined;
  // Water decides the setting: "she walks over the lake, and it freezes" gives a fixed lake.
  // Without a water word it is a forest, fixed only if reading.isAnywhere is true.
  const isIce = reading.says(/\b(?:lake|river|water|sea|pond)\b/i);
  return {
    pose: 'trail',
    by: idsOf([one]),
    drawn: idsOf(reading.all.filter(each => each !== one)),
    events: reading.events,
    shows: reading.told.named.filter(({ id }) => id !== one.named.id).map(({ id }) => id),
    place: isIce ? 'lake' : 'forest',
    isFixed: isIce || reading.isAnywhere,
    hour: 'day',
  };
};

/** "Puts her hand on a dead tree, and it gets green leaves." */
export const greening: Reader = reading => {
  const tree = reading.named(/^(?:tree|oak|willow|birch|cherry tree|apple tree|bush)$/);
  if (!tree || !reading.says(/\b(?:dead|dry|bare|dying|withered|old|winter|burnt)\b/i)) return undefined;
  // Verbs such as "be" and "get" fit nearly any sentence, so the words for leaves, blossom or life
  // carry the meaning here.
  const grows =
    reading.says(/\b(?:leaves|leaf|green|bloom\w*|blossom\w*|alive|life|flowers?)\b/i) &&
    reading.event(/^(?:get|grow|bloom|turn|come|blossom|sprout|be|become|spring|wake|bring|heal|revive|burst)$/);
  const [one] = reading.alive;
  // With an empty cast `one` is undefined, so a tree that turns green by itself is not taken.
  if (!grows || !one || reading.alive.length > 1 || one.ids.length > 1) return undefined;
  return {
    pose: 'greening',
    by: idsOf([one]),
    drawn: idsOf(reading.all.filter(each => each !== one)),
    events: reading.events,
    shows: reading.told.named.filter(({ id }) => id !== one.named.id).map(({ id }) => id),
    place: 'meadow',
    isFixed: true,
    hour: 'day',
  };
};
