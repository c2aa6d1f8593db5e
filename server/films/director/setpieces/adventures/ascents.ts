/*
 * Turns a reading in which one or two people climb something into a scene with one of three poses:
 * winding, upstairs or scaling. It looks for the climbing event first and takes from it both the
 * things climbed and the climbers. After that it accounts for whoever else is alive: a companion
 * animal, or somebody who is found on arrival. Any check that fails gives undefined, so a scene is
 * built only once the cast, the events and the place all fit.
 */
import type { Event } from '../../../../../models/language/grammar/told';
import { idsOf, isAll, type Reader, type Reading } from '../reading';

/** Whoever climbs something is seen on it, step by step, and arrives. */

const STAIRS = /^(?:(?:[\w-]+ )*(?:stairs?|staircase|stairway|stairwell|steps?))$/;
const INSIDE =
  /^(?:light ?house|lighthouse tower|bell tower|clock tower|church tower|tower|minaret|turret|belfry|steeple)$/;
const STEEP =
  /^(?:(?:rope |old |wooden )?ladder|rope|vine|mast|rigging|crow's nest|tree|oak|pine|palm|tree ?house|mountain|cliff|rock|rock face|wall|fire escape|escape|volcano|peak|summit|castle|castle wall|castle tower|building)$/;
/**
 * Plain verbs of going are listed too, but they count as a climb only when "up" is told with them.
 * Climb, ascend and scale need no such word.
 */
const GOES =
  /^(?:climb|go|walk|run|ascend|carry|march|rush|hurry|race|creep|sneak|trudge|scale|come|step|drag|haul|lug|bring)$/;
/** What one sees when they are there. */
const FINDS =
  /^(?:find|discover|see|meet|free|rescue|save|reach|visit|greet|steal|take|grab|get|pick|chase|catch|follow)$/;

/**
 * The object of a verb is climbed only with climb, ascend or scale. With "carries a box up the
 * stairs" the object is the load, so the box is left out and the stairs come in through "up".
 */
const thingsOf = ({ told: { named } }: Reading, { what, where, verb }: Event) =>
  [
    ...(/^(?:climb|ascend|scale)$/.test(verb) ? what : []),
    ...where.filter(({ how }) => /^(?:up|on|onto|to the top of)$/.test(how)).map(({ id }) => id),
  ].map(id => named[id]!);

/**
 * Not anchored, since it is tested against noun and name joined by a space.
 */
const CARRIED =
  /\b(?:lantern|candle|torch|flashlight|lamp|basket|bucket|bag|backpack|suitcase|box|book|cake|tray|sword|rope|flowers?|bouquet|rose|letter|parcel|package|present|gift|broom|guitar|violin|umbrella|treasure chest|teddy\w*|balloons?)\b/i;
const OUTSIDE =
  /\b(?:stairs|steps|staircase|castle|tower|lighthouse|palace|temple|shrine|mountains?|cliff|ship|deck|roof\w*|street|town|city|village|hill|forest|woods?|garden|park|orchard|jungle|sea|house|building|treehouse|school|meadow|church)\b/i;

export const ascent: Reader = reading => {
  const climbs = reading.event(GOES, one => {
    const things = thingsOf(reading, one);
    const isUp = /\bup\b/i.test(one.told) || /^(?:climb|ascend|scale)$/.test(one.verb);
    return (
      isUp &&
      things.some(({ noun, name }) =>
        [noun, name].some(word => STAIRS.test(word) || INSIDE.test(word) || STEEP.test(word)),
      )
    );
  });
  if (
    !climbs ||
    /\b(?:down|falls?|slips?|out of|off)\b/i.test(reading.text) ||
    reading.says(
      /\b(?:clouds?|sky|heavens?|stars|moon|beanstalk|rapunzel|toy|ferris|roller ?coaster|slide|buses|bus|planes?|space|books?|in bed|skyscraper|burning|giant|stuck)\b/i,
    )
  )
    return undefined;
  // The same lookup as in the predicate above, now on the event that was chosen, so at least one
  // of these things is known to be climbable.
  const things = thingsOf(reading, climbs);
  const words = things.flatMap(({ noun, name }) => [noun, name]);
  // Climbers without a look in the cast are dropped here. They then turn up among the others
  // below, which refuses the reading unless they are the one who is found.
  const people = reading
    .members(climbs.by)
    .filter(one => one.isAlive && one.ids.every(id => reading.company.cast[id]!.look));
  const by = idsOf(people);
  // This counts ids and not members, so a single member with three ids is too many. The pal is
  // added later and does not use up a place.
  if (!by.length || by.length > 2) return undefined;
  // A parrot comes along on a shoulder.
  const pal = reading.alive.find(
    ({ named, ids, high }) =>
      named.kind === 'animal' &&
      ids.length === 1 &&
      high < 0.6 &&
      people.some(one => one.named.bonds.some(({ how, id }) => how === 'with' && id === named.id)),
  );
  const others = reading.alive.filter(one => !people.includes(one) && one !== pal && one.named.kind !== 'part');
  // "When he reaches the top"
  const finds = reading.event(FINDS, one => one !== climbs && !/\b(?:top|end|summit)\b/i.test(one.told));
  // The one found may be a thing as well as somebody alive. Climbers are skipped.
  const waits = finds && reading.members([...finds.what, ...finds.to]).find(one => !people.includes(one));
  // A cat in a tree has a picture of its own.
  const isElsewhere = others[0]?.named.kind === 'animal' && words.includes('tree');
  // Somebody else may be there only as the one who is found. Without a finding event waits is
  // undefined, and then a single other is enough to refuse.
  if (others.length > 1 || (others[0] && others[0] !== waits) || isElsewhere) return undefined;
  if (finds && !waits) return undefined;
  const lights = reading.event(/^(?:light|ignite|turn|switch)$/, ({ told }) =>
    /\b(?:lamp|light|lantern|beacon)\b/i.test(told),
  );
  const isHouse = reading.says(/\b(?:light ?house|keeper)\b/i);
  const plants = reading.event(/^(?:plant|raise|put|place|wave|set)$/, ({ told }) => /\b(?:flag|banner)\b/i.test(told));
  // A lamp may be lit on the way only where a lighthouse or a keeper is told.
  if (lights && !isHouse) return undefined;
  const own = [climbs, finds, lights, plants].flatMap(one => one ?? []);
  if (
    !isAll(
      reading,
      own,
      /^(?:carry|hold|climb|rain|snow|smile|cheer|laugh|arrive|stand|shout|yell|be|wear|have|blow|get|reach|try|storm|look|watch|gaze|wave|rest|sit|breathe|glow)$/,
    )
  )
    return undefined;
  const isStairs = words.some(word => STAIRS.test(word));
  // Stairs wind only if a tower, a castle or the like is told. A tower without stairs winds unless
  // something steep, a rope, a ladder, a wall or "outside" comes with it: "climbs the tower on a
  // rope" ends as scaling.
  const isWinding = isStairs
    ? isHouse || reading.says(/\b(?:spiral|winding|tower|turret|belfry|castle|steeple)\b/i)
    : words.some(word => INSIDE.test(word)) &&
      !words.some(word => STEEP.test(word)) &&
      !reading.says(/\b(?:rope|ladder|wall|outside)\b/i);
  const pose = isWinding ? 'winding' : isStairs ? 'upstairs' : 'scaling';
  if (plants && pose !== 'scaling') return undefined;
  const carries = reading.event(/^(?:carry|hold|drag|haul|lug|bring)$/);
  // What is climbed, lit or found cannot be carried as well. If nobody waits, the last comparison
  // also drops a thing that has no ids.
  const isFree = ({ isAlive, high, ids, named }: (typeof reading.all)[number]) =>
    !isAlive &&
    high < 0.9 &&
    named.kind === 'thing' &&
    !things.includes(named) &&
    !lights?.what.includes(named.id) &&
    ids[0] !== waits?.ids[0];
  // The object of a carrying verb goes first. Otherwise the first free thing in CARRIED is taken,
  // so a rope is carried only when it is not the thing climbed.
  const carried =
    reading.members(carries?.what ?? []).find(isFree) ??
    reading.all.find(one => isFree(one) && CARRIED.test(`${one.named.noun} ${one.name}`));
  // Nobody climbs that where a wish wants to be instead.
  const isThere = isWinding || reading.isAnywhere || words.some(word => /escape/.test(word));
  if (!isThere && !OUTSIDE.test(reading.where.place ?? '')) return undefined;
  return {
    pose,
    by: pal ? [...by, ...idsOf([pal])] : by,
    to: waits ? idsOf([waits]).slice(0, 1) : [],
    what: carried?.ids[0],
    events: reading.events,
    shows: [
      ...things.map(({ id }) => id),
      ...reading.called(
        /^(?:stairs?|staircase|steps?|ladder|rope|top|summit|mast|windows?|tree|treehouse|lighthouse|tower|castle|lamp|light|flag|grocery|groceries|shopping|floor|temple|shrine|door|mountain|snow|roof|wall|ship|pirate ship|water|sunset|sunrise|sun|view|horizon|land ahoy|ahoy|crow's nest)$/,
      ),
    ],
    place: isWinding ? (isHouse ? 'lighthouse' : 'tower') : pose === 'scaling' ? 'meadow' : undefined,
    isFixed: isWinding,
    hour: isHouse ? 'night' : 'day',
  };
};
