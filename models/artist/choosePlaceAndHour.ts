/*
 * Settles where a sketch takes place and at what time of day. A place named in the sketch normally
 * comes first; otherwise a chain of rules looks at people, things and weather and offers
 * candidates, from which the seed picks one. That place is then corrected for snow, water,
 * standing figures and boats. The hour follows the place, because each place has its own usual
 * hours. Chance plays no part here: variety comes from the seed alone.
 */
import type { CompositionType } from '@/types/media';
import { trees } from '../../art/creatures/kinds/plants';
import type { PlaceName } from '../../art/places/scenes/places';
import { roomScenes as rooms } from '../../art/places/scenes/rooms';
import type { TimeOfDayName } from '../../art/places/scenes/sceneSky';
import { findAnimalHeadArea } from '../../art/things/dressing';
import {
  hasTypicalPlace,
  isLargeUnderwaterThing,
  thingHeight,
  thingsThatCanMove,
  typicalPlacesOfThing,
  usualPositionOfThing,
} from '../../art/things/thingProperties';
import { type ActDefinition, actDefinitions } from './acts/acts';
import { isFullBodyPicture } from './arranging/isFullBodyPicture';
import { isIndoors } from './reading/scenery';
import type { Sketch, SketchThing } from './reading/sketch';

/**
 * The seed picks by position, so repeats act as weights: a meadow has “day” in two of four entries
 * and gets it for half of the seeds. Places without an entry, such as the temple, use a default
 * list at the point of use.
 */
const usualHours: Partial<Record<PlaceName, TimeOfDayName[]>> = {
  castle: ['day', 'dusk', 'dawn'],
  waterfall: ['day'],
  city: ['night', 'dusk'],
  forest: ['dawn', 'day', 'grey'],
  sea: ['dusk', 'day'],
  desert: ['dusk', 'day'],
  meadow: ['day', 'dusk', 'day', 'dawn'],
  village: ['dusk', 'dawn', 'night'],
  alp: ['day', 'dusk', 'dawn'],
  tableabove: ['day'],
  cafefront: ['dusk', 'day'],
  gasstation: ['dusk', 'night', 'day'],
  fairground: ['day', 'dusk'],
  bakery: ['day'],
  den: ['night'],
  ruins: ['grey', 'night'],
  room: ['dusk', 'night'],
  poolhall: ['day'],
  library: ['night'],
  cave: ['night'],
  trench: ['grey', 'dawn'],
  space: ['night', 'dusk'],
  clouds: ['day', 'dawn'],
  tabletop: ['day', 'dusk'],
  road: ['day', 'dusk'],
  street: ['day', 'dusk', 'night'],
  alley: ['night', 'dusk', 'day'],
  farmyard: ['day', 'dawn'],
  land: ['day', 'dusk', 'day', 'dawn', 'day'],
  snowfield: ['day', 'dawn'],
  savanna: ['dusk', 'day'],
  jungle: ['day'],
  beach: ['day'],
  lake: ['day', 'dawn', 'dusk'],
  night: ['night'],
  wall: ['day'],
  station: ['day'],
  shop: ['day'],
  shore: ['day', 'dawn', 'dusk'],
  moonscape: ['night'],
  mars: ['day'],
  aurora: ['night'],
  classroom: ['day'],
  corridor: ['day', 'grey'],
  kitchen: ['day', 'dawn'],
  bedroom: ['day', 'dusk'],
  livingroom: ['day', 'dusk'],
  bathroom: ['day'],
  office: ['day'],
  hospital: ['day', 'grey'],
  laboratory: ['day', 'night'],
  prison: ['grey'],
  cafe: ['dusk', 'day'],
  restaurant: ['dusk', 'night'],
  gym: ['day'],
  musicroom: ['day', 'dusk'],
  market: ['day'],
  mossbed: ['day'],
  shopfront: ['night', 'dusk'],
  wheatfield: ['day', 'dusk'],
  lavenderfield: ['day', 'dawn'],
  fishingvillage: ['dawn', 'day'],
  shipdeck: ['day', 'dusk'],
  shipbow: ['day', 'dusk'],
  elevator: ['day'],
  workshop: ['dusk', 'day'],
  dentistroom: ['day'],
  windowsill: ['day', 'dawn'],
  icerink: ['day'],
  harbour: ['dawn', 'day'],
  rooftop: ['dusk', 'night'],
  forestpath: ['dawn', 'day'],
  sunkentown: ['day'],
  barnroom: ['dusk'],
  staircase: ['night', 'dusk'],
  hut: ['dusk', 'night'],
  tentroom: ['night'],
  lane: ['dusk', 'day'],
  burningvillage: ['night'],
  underfoot: ['day'],
  skyislands: ['day', 'dusk', 'dawn'],
  coastroad: ['day', 'dusk'],
  terrace: ['night', 'dusk'],
  labyrinth: ['night', 'dusk'],
  castlebridge: ['day', 'dusk'],
  lobby: ['day', 'dusk'],
  airport: ['day', 'dusk'],
  tombhall: ['dusk'],
  clockworks: ['day'],
  greatwall: ['day', 'dawn', 'dusk'],
  alienworld: ['dusk'],
  lanternstreet: ['night'],
  dwarfgate: ['dusk', 'day'],
  steamcity: ['dusk', 'day'],
  innfront: ['night', 'dusk'],
  neonstreet: ['night'],
  christmasmarket: ['night'],
  eruption: ['dusk', 'night'],
  canaltown: ['day', 'dusk'],
  trainhall: ['day', 'dawn'],
  halt: ['day', 'dusk', 'dawn'],
  riverbridge: ['day', 'dawn', 'dusk'],
  metropolis: ['day', 'dusk', 'dawn'],
  storefront: ['dusk', 'day'],
  fallencity: ['day', 'grey'],
  desertcity: ['dusk', 'day'],
  futurecity: ['night', 'dusk', 'day'],
  elvencity: ['dawn', 'day', 'dusk'],
  sunkencity: ['day'],
  cloudcity: ['dawn', 'day'],
  dungeon: ['night'],
  clifftop: ['dusk', 'day', 'dawn'],
  balcony: ['dusk', 'dawn', 'night'],
  chamber: ['dusk', 'night', 'day'],
  arena: ['day'],
  stadium: ['day', 'dusk'],
  bridgedeck: ['day', 'dusk'],
  hilltop: ['dusk', 'day'],
  bamboo: ['dawn', 'day'],
  courtyard: ['day', 'dusk', 'dawn'],
  hall: ['day', 'dusk'],
  throneroom: ['day', 'dusk'],
  ballroom: ['night', 'dusk'],
  inferno: ['dusk'],
  overlook: ['dawn', 'dusk', 'day'],
  garden: ['day', 'dusk', 'dawn'],
  surf: ['day', 'dusk'],
  moor: ['night', 'grey', 'dusk'],
};

/**
 * Places where a tree fits. Any other usual place gives way to a meadow or forest path when the
 * sketch contains one.
 */
const WILD = new Set<PlaceName>([
  'forest',
  'forestpath',
  'meadow',
  'alp',
  'temple',
  'moor',
  'garden',
  'hilltop',
  'wheatfield',
]);

/**
 * The pattern covers whole names, so a longer name that merely contains “well” or “tent” doesn't
 * match.
 */
const OUTDOOR = /^(?:fence|bush|rosebush|stonewall|tallgrass|snowman|mailbox|streetlamp|well|wheelbarrow|branch|tent)$/;
const INDOOR =
  /^(?:bed|table|desk|bookshelf|wardrobe|fridge|oven|sofa|armchair|television|radiator|curtain|rug|mirror|fireplace|grandfatherclock)$/;
const isEnclosed = (place: PlaceName) => isIndoors(place) || place === 'cave';

/**
 * A name ending in “ship” counts in any weather; other things that float on water count only in
 * rain.
 */
const isSeagoing = ({ things, weather }: Pick<Sketch, 'things' | 'weather'>) =>
  things.some(({ name }) => /ship$/.test(name) || (weather === 'rain' && usualPositionOfThing(name) === 'water'));

/**
 * An animal that is held aloft no longer ties the scene to the sea.
 */
const isSeaAnimal = ({ name, isAloft }: SketchThing) => isLargeUnderwaterThing(name) && !isAloft;

/**
 * The first rule that matches returns, so their order is their priority, and moving one changes
 * each sketch that fits several. The result is a list of equally good places. It must not be
 * empty, because the caller indexes it with the seed.
 */
function choosePlaceForThings({
  people,
  things,
  pose,
  seat,
  station,
  weather,
  accent,
  hour,
  swarm,
  haunt: usual,
  act,
}: Sketch): readonly PlaceName[] {
  // Swimmers alone get a lake; a ship, or a boat in the rain, makes it the sea.
  if (things.some(({ isSwimming }) => isSwimming) || (weather === 'rain' && isSeagoing({ things, weather })))
    return [isSeagoing({ things, weather }) ? 'sea' : 'lake'];
  if (things.some(({ isLanded }) => isLanded))
    return [people.some(({ wear }) => wear?.includes('glassHelmet')) ? 'moonscape' : 'meadow'];
  if (!people.length && things.some(({ on }) => on === 'branch')) return ['forest', 'meadow'];
  // A person without pose or things passes this line and meets the later snow rule, which lets
  // forests, alps and streets keep their place.
  if (weather === 'snow' && (things.some(one => !isSeaAnimal(one)) || pose)) return ['snowfield'];
  if (station === 'desk' || station === 'table' || station === 'piano') return ['livingroom'];
  // What remains stands in the scene by itself. Things that lie on others, are worn, held by a
  // person or sat on say little about the surroundings. Without people, a held thing stays in,
  // since nobody is there to hold it.
  const bases = things.filter(
    one =>
      !one.on && !one.isToy && !one.isPerched && !one.isSlung && !(one.isHeld && people.length) && one.name !== seat,
  );
  const grounded = bases.filter(({ name }) => usualPositionOfThing(name) !== 'heaven');
  // These things are too big for a room: from 1.7 in any case, and from 0.95 if they can move. At
  // a height of 1.2, a movable thing counts and a fixed one doesn't.
  const isBuilt = bases.some(
    ({ name }) =>
      (thingHeight(name) >= 1.7 || (thingHeight(name) >= 0.95 && thingsThatCanMove.has(name))) &&
      usualPositionOfThing(name) === 'ground',
  );
  if (act?.things.some(({ name }) => usualPositionOfThing(name) === 'water' && thingHeight(name) >= 0.6))
    return ['shore'];
  // A large thing on the ground overrules a usual place that is indoors or a cave; outdoor ones
  // stay.
  const haunt = usual && isBuilt && isEnclosed(usual.place) ? undefined : usual;
  // Beside people the tallest thing matters most; without them, the order in the sketch is kept.
  const ranked = people.length ? grounded.toSorted((a, b) => thingHeight(b.name) - thingHeight(a.name)) : grounded;
  const furnished = ranked.find(
    one => hasTypicalPlace(one.name) && Object.hasOwn(rooms, typicalPlacesOfThing(one.name)[0]!),
  );
  // Without people, furniture leads, then anything with a typical place. With people, it is simply
  // the tallest thing. Things from the heavens are the last resort, because `ranked` leaves them
  // out.
  const main =
    (people.length ? undefined : (furnished ?? ranked.find(one => hasTypicalPlace(one.name)))) ?? ranked[0] ?? bases[0];
  if (people.some(({ fin }) => fin))
    return [things.some(({ name }) => usualPositionOfThing(name) === 'under') ? 'underwater' : seat ? 'beach' : 'sea'];
  if (people.length && things.some(({ name }) => name === 'candle') && !seat)
    return [things.some(({ name }) => name === 'logbook') ? 'library' : 'room'];
  // A tree that lies on something, or hangs from it, doesn't make a wood.
  const isWooded = [...things, ...(act?.things ?? [])].some(({ name, on }) => !on && name in trees);
  const ridden = things.find(({ name }) => name === seat);
  if (ridden && usualPositionOfThing(ridden.name) === 'under') return ['sea'];
  // Pirates in a rowboat aren't on the deck of their ship.
  if (ridden && usualPositionOfThing(ridden.name) === 'water' && haunt?.place === 'shipdeck') return ['sea'];
  // The usual place survives only if it suits the mount: no animal with a head area indoors, no
  // seat with a typical place of its own unless it is a stage, and no trees. Otherwise the ridden
  // thing decides.
  if (ridden)
    return haunt &&
      !(findAnimalHeadArea(ridden.name) && isEnclosed(haunt.place)) &&
      (ridden.isStage || !hasTypicalPlace(ridden.name)) &&
      !isWooded
      ? [haunt.place]
      : typicalPlacesOfThing(ridden.name);
  // An underwater thing together with something that floats needs the surface in view, so both get
  // the sea.
  if (
    main &&
    usualPositionOfThing(main.name) === 'under' &&
    things.some(({ name }) => usualPositionOfThing(name) === 'water')
  )
    return ['sea'];
  const isServed = things.some(({ name }) => usualPositionOfThing(name) === 'table') && main?.name === 'fish';
  if (isServed) return ['tabletop'];
  if (things.some(({ wear }) => wear?.includes('helmet'))) return ['moonscape'];
  if (people.some(({ wear }) => wear?.includes('glassHelmet')))
    return [
      haunt?.place === 'underwater' || things.some(({ name }) => usualPositionOfThing(name) === 'under')
        ? 'underwater'
        : 'moonscape',
    ];
  // True if the main thing belongs neither to the ground, a table nor the sky and nothing beside
  // it stands on the ground or a table. Then its own typical place beats the usual one further
  // down.
  const isAtHome =
    main &&
    !grounded.some(({ name }) => /^(?:ground|table)$/.test(usualPositionOfThing(name))) &&
    usualPositionOfThing(main.name) !== 'sky';
  // Snow can lie in the places listed here, so they keep their scenery; the others are swapped for
  // a snowfield.
  if (haunt && weather === 'snow' && people.length && !/^(?:forest|alp|street|rooftop|temple)$/.test(haunt.place))
    return ['snowfield'];
  if (haunt && isEnclosed(haunt.place) && things.some(({ name }) => OUTDOOR.test(name))) return ['meadow'];
  // Furniture moves an open-air scene indoors. An hour without a usual place counts as a meadow,
  // because people with only an hour would get one further down. Weather or a large building keeps
  // the scene outside.
  if (
    /^(?:meadow|moor|forest|alp|ruins|desert|rooftop|alley|street|city)$/.test(
      haunt?.place ?? (hour ? 'meadow' : ''),
    ) &&
    !weather &&
    !isBuilt &&
    [...things, ...(act?.things ?? [])].some(({ name }) => INDOOR.test(name))
  )
    return things.some(({ name }) => name === 'bed') ? ['bedroom'] : ['livingroom'];
  if (haunt && people.length && grounded.some(isSeaAnimal)) return ['sea'];
  if (haunt && grounded.some(({ name }) => thingHeight(name) >= 1 && typicalPlacesOfThing(name)[0] === 'road'))
    return ['road'];
  if (haunt && isWooded && !WILD.has(haunt.place)) return ['meadow', 'forestpath'];
  // People stay on land and look at the boat, while a boat alone may be out at sea.
  if (haunt && grounded.some(({ name }) => usualPositionOfThing(name) === 'water'))
    return people.length ? ['beach', 'harbour'] : ['sea'];
  // A table thing that carries another, and has no typical place itself, works like a dish and is
  // shown on a tabletop.
  const isServedIn =
    !people.length &&
    haunt?.place !== 'garden' &&
    main &&
    !hasTypicalPlace(main.name) &&
    usualPositionOfThing(main.name) === 'table' &&
    things.some(({ on }) => on === main.name);
  if (isServedIn) return ['tabletop'];
  // Here the usual place finally wins. Rooms and halls are left out when there is weather, so that
  // it doesn't rain or snow indoors; such sketches go on to the outdoor lists.
  if (
    haunt &&
    !isAtHome &&
    !(weather && (Object.hasOwn(rooms, haunt.place) || /^(?:hall|ballroom|stage)$/.test(haunt.place)))
  )
    return [haunt.place];
  if (!people.length && bases.length > 1 && bases.some(({ name }) => INDOOR.test(name))) return ['livingroom'];
  // Beside people, a thing below 0.3 is too small to decide where they are.
  if (main && (!people.length || thingHeight(main.name) >= 0.3))
    return people.length && usualPositionOfThing(main.name) === 'under' ? ['sea'] : typicalPlacesOfThing(main.name);
  // The table is declared further down. That works because this line runs only when the function
  // is called, after the module has loaded.
  const outside = weather && OUTSIDE[weather];
  if (outside) return outside;
  if (people.length && things.some(({ name }) => name === 'umbrella')) return ['street'];
  if (people.length && hour) return ['meadow'];
  if (people.length + things.length || accent) return ['studio'];
  // From here on, the sketch has no people, things or accent, so only mood is left to go by.
  if (swarm) return ['meadow'];
  if (hour === 'dusk' || hour === 'dawn') return ['sea'];
  // Seed 8 takes entry 8 % 6 = 2, the mountains.
  return ['meadow', 'forest', 'mountains', 'sea', 'temple', 'village'];
}

const OUTSIDE: Partial<Record<string, readonly PlaceName[]>> = {
  petals: ['temple', 'meadow'],
  leaves: ['forest', 'meadow'],
  snow: ['snowfield', 'forest'],
  rain: ['city'],
  fireflies: ['forest', 'meadow'],
};

/**
 * A boat can stay in these places. The list also holds scenes without water, such as clouds, space
 * and the tabletop, which would otherwise be exchanged for a lake or the sea.
 */
const WET = new Set<PlaceName>(
  'sea lake harbour coast beach shore fishingvillage underwater surf clouds space tabletop shipdeck shipbow bridgedeck'.split(
    ' ',
  ) as PlaceName[],
);
/**
 * A boat leaves these places even if the prompt names them, whereas other dry places are left only
 * when nobody asked for them.
 */
const DRY = new Set<PlaceName>([
  'castle',
  'street',
  'lane',
  'city',
  'village',
  'forest',
  'meadow',
  'hilltop',
  'market',
  'courtyard',
]);

/**
 * Wide views have no floor for somebody to stand on, so each is replaced by ground near it. Places
 * not listed already have ground and stay.
 */
const GROUNDS: Partial<Record<PlaceName, PlaceName>> = {
  city: 'street',
  sea: 'beach',
  lake: 'shore',
  coast: 'clifftop',
  space: 'moonscape',
  clouds: 'meadow',
  mountains: 'alp',
};

/** Daylight keeps the colours clear; only ghosts and skeletons come at night. */
function hoursInVideo({ people }: Sketch, place: PlaceName): TimeOfDayName[] | undefined {
  if (people.some(({ isGhost, isSpectral, isBones }) => isGhost || isSpectral || isBones)) return ['night'];
  // `undefined` means that the place has no daylight hours, and the caller goes back to its usual
  // ones: a cave stays at night, while a castle is always shown by day.
  return (usualHours[place] ?? ['day']).includes('day') ? ['day'] : undefined;
}

/** People in a video never stand before an empty wall. */
const choosePlainPlace = ({ things, pose, seat }: Sketch): PlaceName =>
  /^(?:run|walk)$/.test(pose ?? '')
    ? 'street'
    : seat || things.some(({ name }) => /^(?:table|door|window|harp|drum)$/.test(name))
      ? 'livingroom'
      : 'meadow';

/**
 * The place passes through `usual`, `asked`, `named`, `dry` and `place`, each with one more
 * correction. Later checks look back at a certain stage on purpose: the hour compares `asked` with
 * the usual place, and the boat rule reads `dry`. Swapping these names changes results.
 */
export function choosePlaceAndHour(
  sketch: Sketch,
  { composition, seed, isAirClear }: { composition: CompositionType; seed: number; isAirClear?: boolean },
): { place: PlaceName; hour: TimeOfDayName } {
  // Needs a whole seed from 0 up and a list that isn't empty. Place and hour use the same seed, so
  // with seed 7 a list of four gives its last entry both times.
  const pick = <T>(list: readonly T[]) => list[seed % list.length]!;
  const act: ActDefinition | undefined = sketch.act && actDefinitions[sketch.act.name];
  const isWithDolphin = !sketch.place && sketch.things.some(one => !one.on && isSeaAnimal(one));
  // A bathtub is a vessel too, but sitting in one doesn't put the scene on open water.
  const isInWater = Boolean(
    sketch.isInWater ||
      (sketch.people.length && isWithDolphin) ||
      act?.isInWater ||
      act?.isOverWater ||
      (sketch.act?.vessel && sketch.act.vessel.name !== 'bathtub'),
  );
  // Asks whether ground must be visible. Either a person is seen at full length and doesn't swim,
  // fly, float or ride something in the sky or water, or there are no people and a thing rests on
  // the ground or a table. People with fins count only when seated.
  const isStanding =
    (isFullBodyPicture(sketch, composition) &&
      !isInWater &&
      !sketch.isFlying &&
      (sketch.seat || !sketch.people.some(({ fin }) => fin)) &&
      !sketch.things.some(
        ({ name, isAloft }) => name === sketch.seat && (isAloft || /^(?:sky|under)$/.test(usualPositionOfThing(name))),
      ) &&
      // People who aren't on the ship look at it from the shore.
      !sketch.things.some(
        ({ name, isSwimming }) => isSwimming || (name === sketch.seat && usualPositionOfThing(name) === 'water'),
      )) ||
    (!sketch.people.length &&
      sketch.things.some(
        ({ name, on, behind, isAloft, isSwimming }) =>
          !on && !behind && !isAloft && !isSwimming && ['ground', 'table'].includes(usualPositionOfThing(name)),
      ));
  // Close pictures of people show little background, so the usual place is dropped before the
  // rules see it; illustrations keep it.
  const isThere = composition === 'illustration' || (isFullBodyPicture(sketch, composition) && !sketch.isNear);
  const haunt = isThere ? sketch.haunt : undefined;
  // Doors and windows belong to a house, even if the prompt names a garden.
  const isInWall = act?.place === 'wall' && /^(?:casement|homesill|doorshut|doorajar|keyhole)$/.test(act.prop ?? '');
  const usual = (isInWall ? act.place : sketch.place) ?? pick(choosePlaceForThings({ ...sketch, haunt }));
  // With clear air, full-length people shouldn't stand in an empty studio. An accent colour is a
  // wish for a plain background and keeps it.
  const isBlankInVideo =
    isAirClear && usual === 'studio' && !sketch.accent && isFullBodyPicture(sketch, composition) && isThere;
  const asked = isBlankInVideo ? (haunt?.place ?? choosePlainPlace(sketch)) : usual;
  // Mountains stay in view under snow unless somebody has to stand there.
  const isSnowy = sketch.weather === 'snow' && (asked === 'meadow' || (asked === 'mountains' && isStanding));
  const isLandscape =
    asked === 'mountains' && composition === 'illustration' && !sketch.people.length && !sketch.things.length;
  // Land with a sea, lake or river becomes open water once something floats or swims there and
  // nobody needs ground. A river turns into a lake in the next step.
  const isOut =
    asked === 'land' &&
    !isStanding &&
    /^(?:sea|lake|river)$/.test(sketch.land?.water ?? '') &&
    (isInWater ||
      sketch.things.some(
        ({ name, isSwimming, isBuried }) =>
          isSwimming || (!isBuried && /^(?:water|under)$/.test(usualPositionOfThing(name))),
      ));
  const named = isSnowy
    ? 'snowfield'
    : isLandscape
      ? 'alp'
      : isOut
        ? sketch.land!.water === 'sea'
          ? 'sea'
          : 'lake'
        : asked;
  // The view goes below the surface only if everything belongs there: no weather, only finned
  // people or none, and things that live under water without a gait. `every` is true for an empty
  // list, so the length check keeps an empty sea from becoming an underwater scene.
  const isBelow =
    (named === 'sea' || named === 'lake') &&
    !sketch.weather &&
    sketch.people.every(({ fin }) => fin) &&
    sketch.things.length > 0 &&
    sketch.things.every(({ name, gait }) => !gait && usualPositionOfThing(name) === 'under');
  // Something from 2.3 up would compete with the city's own buildings, so it gets a village behind
  // it.
  const isBacked =
    named === 'city' &&
    !sketch.people.length &&
    sketch.things.some(({ name }) => thingHeight(name) >= 2.3 && usualPositionOfThing(name) === 'ground');
  // A standing person at sea gets the beach here; without an entry in the table, the named place
  // stays.
  const dry = isBelow ? 'underwater' : isBacked ? 'village' : (isStanding && GROUNDS[named]) || named;
  const isRough = sketch.isRough || sketch.hour === 'grey' || sketch.things.some(({ name }) => name === 'lighthouse');
  // A beach that only replaced the sea is checked once more. It stays for standing people and
  // otherwise turns snowy or rocky: a lighthouse alone at sea goes from `sea` to `beach` and then
  // to `coast`. A beach named in the prompt stays a beach, even in rough weather.
  const place =
    dry !== 'beach' || (isStanding && sketch.people.length) || (named === 'beach' && !(isRough && !sketch.place))
      ? dry
      : sketch.weather === 'snow'
        ? 'snowfield'
        : isRough
          ? 'coast'
          : dry;
  // Boats that are carried, buried, turned over or smaller than 0.6 are props and don't need
  // water.
  const boat = sketch.things.find(
    one =>
      usualPositionOfThing(one.name) === 'water' &&
      !one.on &&
      !one.isHeld &&
      !one.isBuried &&
      !one.turn &&
      thingHeight(one.name) >= 0.6,
  );
  // A ship from 1.3 up can't be in a room or cave, even if the prompt asks for it; a toy can.
  if (boat && thingHeight(boat.name) >= 1.3 && !boat.isToy && isEnclosed(place))
    return { place: 'harbour', hour: sketch.hour ?? 'day' };
  const isMoored = boat && (DRY.has(dry) || (!sketch.place && !WET.has(dry)));
  // From the firmest to the weakest hint: the hour in the sketch, rain, the hour of the usual
  // place, and then the tables. The usual place lends its hour only if it was really chosen, or
  // its night could end up in another scene.
  const hour =
    sketch.hour ??
    (sketch.weather === 'rain' ? 'grey' : undefined) ??
    (haunt && asked === haunt.place ? haunt.hour : undefined) ??
    pick<TimeOfDayName>(
      (isAirClear && hoursInVideo(sketch, place)) || (usualHours[place] ?? ['day', 'day', 'dusk', 'day']),
    );
  // Streets and towns keep their houses when the boat moves them to the water. Elsewhere its size
  // decides: at 0.8, a plain boat in a dry forest gets a lake, and above 1 it gets the sea.
  return {
    place: isMoored
      ? /^(?:street|lane|city|village|market)$/.test(dry)
        ? 'fishingvillage'
        : thingHeight(boat.name) > 1 || isSeagoing(sketch)
          ? 'sea'
          : 'lake'
      : place,
    hour,
  };
}
