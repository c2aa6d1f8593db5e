/*
 * Recognises a known town in the prompt, or in a landmark already among the sketched things, and
 * turns the sketch into a view of that town. The prompt text has priority, and a landmark decides
 * only when the text names no town. What happens next depends on the place already chosen: some
 * places keep their scene and merely gain the town, open ones are rebuilt as a town view, and the
 * rest are left alone. The sketch is changed in place, so things and people must be filled in
 * beforehand.
 */
import type { PlaceName } from '../../../art/places/scenes/places';
import type { TownName } from '../../../art/places/scenes/townSights';
import { findTownInText } from '../../../art/places/scenes/towns';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import type { Sketch, SketchThing } from './sketch';

/**
 * Places that may be replaced by a town view. The undefined entry covers a sketch for which no
 * place was chosen. Membership alone is not enough for 'land', which is accepted only together
 * with Giza.
 */
const OPEN = new Set<PlaceName | undefined>([
  undefined,
  'city',
  'street',
  'desert',
  'temple',
  'meadow',
  'lake',
  'shore',
  'riverbridge',
  'overlook',
  'land',
]);
/**
 * Places that keep their own scene when a town is recognised: only the town is recorded, and any
 * landmark stays among the things.
 */
const BACKED = new Set<PlaceName | undefined>(['steamcity', 'rooftop', 'terrace', 'bridgedeck', 'harbour']);

/**
 * Partial, because most drawable things point to no town, so a lookup can give undefined and
 * doubles as the test for being a landmark. Several landmarks may share a town, as pyramid and
 * sphinx do for Giza.
 */
export const TOWN_BY_LANDMARK: Partial<Record<Drawn['name'], TownName>> = {
  irontower: 'paris',
  liberty: 'newyork',
  stonespire: 'newyork',
  twintowers: 'london',
  columngate: 'berlin',
  onionchurch: 'moscow',
  marbletomb: 'agra',
  pyramid: 'giza',
  sphinx: 'giza',
};
/**
 * Anchored at both ends so that only whole names count: 'car' matches, while a longer name that
 * merely starts with it does not.
 */
const WHEELS =
  /^(?:car|taxi|policecar|sportscar|convertible|bus|truck|van|tram|ambulance|firetruck|motorcycle|carriage)$/;

/**
 * Tells whether a thing was mentioned without any special treatment. A landmark that is coloured,
 * toy, held, burning, ruined or used as a seat or support was asked for as an object of its own,
 * so it must not dissolve into the town view. Support is compared by name: if anything in the
 * sketch stands on 'pyramid', no pyramid counts as plain.
 */
const isPlain = (one: SketchThing, { seat, things }: Sketch) =>
  !one.on &&
  !one.colour &&
  !one.isToy &&
  !one.isHeld &&
  !one.material &&
  !one.isBurning &&
  !one.isRuined &&
  !one.isOvergrown &&
  one.name !== seat &&
  !things.some(({ on }) => on === one.name);

/**
 * Works in three stages: find the town, decide from the place whether the scene may change, then
 * rewrite the scene. Every early return before the first assignment leaves the sketch exactly as
 * it was.
 */
export function applyRecognizedTown(sketch: Sketch, said: string) {
  if (sketch.sheet || sketch.isNear) return;
  // Collected before anything is changed, because the same list later decides which landmark
  // becomes the sight and which things are removed.
  const sights = sketch.things.filter(one => TOWN_BY_LANDMARK[one.name] && isPlain(one, sketch));
  // A town named in the text beats a landmark. With Paris in the text and a plain pyramid among
  // the things, the town is 'paris'; without a town in the text, the pyramid gives 'giza'. An
  // empty list of sights gives undefined and ends the method below.
  const town = findTownInText(said) ?? (sights[0] && TOWN_BY_LANDMARK[sights[0].name]);
  if (!town) return;
  // This check has to come before the one for open places, since none of these places is in that
  // set and the town would otherwise be dropped.
  if (BACKED.has(sketch.place)) {
    sketch.town = town;
    return;
  }
  // Open land is compatible only with Giza. A sketch on 'land' with 'paris' returns here with no
  // town set, while 'desert' with 'paris' goes on.
  if (!OPEN.has(sketch.place) || (sketch.place === 'land' && town !== 'giza')) return;
  sketch.town = town;
  // Only a landmark of the chosen town qualifies. In the example of Paris with a pyramid, the
  // sight stays undefined and the pyramid remains an ordinary thing.
  sketch.sight = sights.find(({ name }) => TOWN_BY_LANDMARK[name] === town)?.name;
  // Takes the town's own plain landmarks out of the things, as well as a plain bridge in San
  // Francisco, so that they are not listed twice. The new list is assigned only after filtering
  // ends, so isPlain still sees the complete old list during each call.
  sketch.things = sketch.things.filter(
    one =>
      !(sights.includes(one) && TOWN_BY_LANDMARK[one.name] === town) &&
      !(town === 'sanfrancisco' && one.name === 'bridge' && isPlain(one, sketch)),
  );
  // Any remaining vehicle needs a road, so it selects 'street' instead of 'metropolis'. Giza is
  // exempt and gets 'metropolis' even with a vehicle.
  const isDriven = town !== 'giza' && sketch.things.some(({ name }) => WHEELS.test(name));
  sketch.place = isDriven ? 'street' : 'metropolis';
  // Must follow the removal of landmarks. A prompt with only an irontower and no people has an
  // empty list by now and counts as a pure view of a place; with a person or another thing left
  // over, the sketch is marked as a scene with something in it.
  if (!sketch.people.length && !sketch.things.length) sketch.isPlace = true;
  else Object.assign(sketch, { isActing: true, isWholly: true });
  // Clears any land chosen earlier, since the place it belonged to has just been replaced.
  sketch.land = undefined;
  sketch.sights = town === 'giza' ? ['desert', 'city'] : ['city', 'street'];
}
