/*
 * Finds four quiet adventures: a ship sailing, a spaceship landing, somebody watering a plant, and
 * a high five. They differ most in how many may be there: nobody for the sailing ship, one at most
 * for the landing, exactly one for the watering, and one or two for the high five. The first three
 * hand their verbs to `isAll` and refuse if it fails, then pass on the whole list of events;
 * `highfive` picks its events with `seenIn` instead.
 */
import { idsOf, isAll, type Reader, seenIn } from '../reading';
import { heroesOf, people } from './reading';

/** Who is under way, and who stays and waters something. */

/** "A pirate ship on a sea of sand." */
export const fairwind: Reader = reading => {
  const ship = reading.named(/^(?:(?:pirate |sailing |old |tall )?(?:ship)|galleon|frigate|schooner)$/);
  // A plain "ship" could be a ferry, so the text must also speak of pirates, sails or the sea of
  // sand.
  if (!ship || !reading.says(/\b(?:pirates?|sail(?:s|ing)?|galleon|frigate|schooner|tall ship|sea of sand)\b/i))
    return undefined;
  // A single one of these words is enough to refuse, and so is anybody alive who isn't a mere
  // part.
  if (
    reading.says(
      /\b(?:space|air ?ship|maps?|star|bottle|toy|harbou?r|burn\w*|sink\w*|island|cliff|beach|whale|wreck\w*|window|paper|lighthouse)\b/i,
    ) ||
    reading.alive.some(({ named }) => named.kind !== 'part')
  )
    return undefined;
  if (
    !isAll(
      reading,
      [],
      /^(?:sail|go|glide|be|cross|ride|come|travel|move|rock|shine|set|rise|fly|float|ring|disappear|vanish|sound)$/,
    )
  )
    return undefined;
  // Sand wins over water: "a sea of sand" is a desert although it says "sea".
  return {
    pose: 'fairwind',
    by: [],
    events: reading.events,
    shows: reading.told.named.map(({ id }) => id),
    place: reading.says(/\b(?:sand|desert|dunes)\b/i) ? 'desert' : 'sea',
    isFixed: true,
  };
};

/** "A spaceship lands on a red planet, dust everywhere." */
export const touchdown: Reader = reading => {
  const ship = reading.named(/^(?:space ?ship|star ?ship|rocket|shuttle|spacecraft|lander|capsule)$/);
  // The ship itself must be the doer. An astronaut who lands isn't enough.
  const lands = ship && reading.event(/^(?:land|touch|descend|arrive|come)$/, one => one.by.includes(ship.id));
  if (
    !lands ||
    !reading.says(/\b(?:planet|mars|moon|world|venus)\b/i) ||
    reading.says(/\b(?:aliens?|ufo|farm|garden)\b/i)
  )
    return undefined;
  const all = heroesOf(reading);
  // `lands` is handed over separately, as "land" isn't among the verbs of the pattern.
  if (
    all.flatMap(({ ids }) => ids).length > 1 ||
    !isAll(
      reading,
      [lands],
      /^(?:open|step|come|walk|get|be|rise|fly|climb|look|swirl|whirl|blow|cover|go|emerge|appear|hop|cluck|run|moo|jump)$/,
    )
  )
    return undefined;
  // The place is "mars" for the moon and Venus too.
  return {
    pose: 'touchdown',
    by: idsOf(all),
    events: reading.events,
    shows: reading.called(
      /^(?:.*ship|rocket|shuttle|spacecraft|lander|capsule|planet|mars|moon|world|dust|door|hatch|ramp|sand|fire|smoke|star|sky|ground)s?$/,
    ),
    place: 'mars',
    isFixed: true,
  };
};

const PLANTS =
  /^(?:flower|plant|rose|tulip|daisy|sunflower|lily|poppy|sprout|seedling|sapling|seed|cactus|tomato|vegetable|garden|tree|bud)$/;
/** "A robot waters a flower every day, and today it blooms." */
export const watering: Reader = reading => {
  // Counts entries: "two robots" told as one entry gets through here and is refused below, where
  // `ids` must have exactly one.
  const waters = reading.event(/^water$/, one => people(reading, one.by).length === 1);
  if (!waters) return undefined;
  const [one] = people(reading, waters.by);
  const what = reading.members(waters.what).filter(({ named }) => PLANTS.test(named.noun));
  // A plant that counts as alive would be a second hero, so the watered ones are taken out.
  const others = heroesOf(reading).filter(other => other !== one && !what.includes(other));
  if (
    one?.ids.length !== 1 ||
    !what.length ||
    others.length ||
    !isAll(
      reading,
      [waters],
      /^(?:bloom|blossom|grow|open|say|thank|kiss|smile|be|flower|sprout|wait|sing|hum|give|become)$/,
    )
  )
    return undefined;
  // Of several plants only the first is passed as `what`.
  return {
    pose: 'watering',
    by: idsOf([one]),
    what: what[0]!.ids[0],
    events: reading.events,
    shows: reading.called(
      /^(?:flower|plant|rose|tulip|daisy|sunflower|lily|poppy|garden|water|can|watering can|kiss|thank|thank you|heart|sun|petal|tomato|vegetable|sprout|bud)s?$/,
    ),
    place: 'garden',
    isFixed: reading.isAnywhere,
  };
};

/** "Two astronauts high five on the moon": `idioms.ts` says it so that it is understood. */
export const highfive: Reader = reading => {
  // The slap may be a named thing in `where` or just words in the event's text; either makes the
  // greeting a high five.
  const greets = reading.event(
    /^greet$/,
    ({ told, where }) =>
      where.some(({ id }) => reading.told.named[id]!.noun === 'slap') || /\bwith a slap\b/i.test(told),
  );
  // A set keeps the order of first arrival, so whoever greets comes before whoever is greeted. Ids
  // 4 and 7 from the event and again from the heroes remain [4, 7].
  const ids = greets
    ? [...new Set([...idsOf(people(reading, [...greets.by, ...greets.what])), ...idsOf(heroesOf(reading))])]
    : [];
  if (!greets || !ids.length || ids.length > 2) return undefined;
  // With a single id `to` is empty.
  return {
    pose: 'highfive',
    by: ids.slice(0, 1),
    to: ids.slice(1),
    events: seenIn(reading, /^(?:greet|jump|laugh|run|smile|meet|float|leap|be)$/),
    shows: reading.called(/^(?:slap|hand|moon|earth|star|space|mars)s?$/),
    place: reading.says(/\bastronauts?\b/i) ? 'moon' : 'park',
    isFixed: reading.isAnywhere,
  };
};
