/*
 * Moves an outdoor sketch into a composed landscape, or gives a sketch a view through a window.
 * `applyLandscapeParts` first handles the cases that end early, such as a window view, and then
 * obtains landscape parts from the text or from two fallbacks for castles and for buildings at
 * sea. After that it removes things that the landscape already contains, adds buildings that the
 * text names, and corrects the weather. The result goes into `land`, `place` and `sights` of the
 * same sketch, which is changed in place.
 */
import {
  BUILDING_AT_ROAD_END_PATTERN,
  type LandscapeParts,
  parseLandscape,
} from '../../../art/places/land/landscapeParts';
import { parseNearbyLandscape, parseWindowOutlook } from '../../../art/places/scenes/outlook';
import type { PlaceName } from '../../../art/places/scenes/places';
import { roomScenes as rooms } from '../../../art/places/scenes/rooms';
import type { WindowOutlook } from '../../../art/places/scenes/sceneSky';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import type { Sketch } from './sketch';

/**
 * Places that may be replaced by a landscape. `undefined` is a member, so a sketch without a place
 * counts as open.
 */
const OPEN = new Set<PlaceName | undefined>([
  undefined,
  'mountains',
  'alp',
  'sea',
  'lake',
  'shore',
  'coast',
  'beach',
  'forest',
  'forestpath',
  'jungle',
  'meadow',
  'hilltop',
  'clifftop',
  'overlook',
  'desert',
  'canyon',
  'savanna',
  'snowfield',
  'village',
  'fishingvillage',
  'castle',
  'temple',
  'moor',
  'waterfall',
  'bridgedeck',
  'wheatfield',
  'ruins',
  'brokenhall',
  'city',
  'wall',
  'innfront',
]);

const BUILDINGS_IN_LANDSCAPE: [RegExp, Drawn['name']][] = [
  [/\b(?:castles?|fortress|citadel|palace)\b/, 'castle'],
  [/\b(?:monastery|abbey|convent|cloister)\b/, 'cathedral'],
  [/\b(?:temple|shrine|pagoda)\b/, 'temple'],
];
/**
 * Pairs a value in the landscape parts with the names of things that it makes redundant: with
 * `heights: 'mountains'`, a separate mountain can be dropped.
 */
const THINGS_BY_LANDSCAPE_PART: [RegExp, RegExp][] = [
  [/^farm$/, /^(?:barn|fence|house|wheatfield)$/],
  [/^camp$/, /^(?:tent|armytent|campfire)$/],
  [/^graveyard$/, /^tombstone$/],
  [/^city$/, /^(?:skyscraper|house)$/],
  [/^village$/, /^(?:house|cottage|well)$/],
  [/^palms$/, /^(?:palm|island|isle)$/],
  [/^forest$/, /^(?:fir|oak|branch)$/],
  [/^(?:isle|sea)$/, /^(?:island|isle|rock)$/],
  [/^(?:cliff|hill)$/, /^(?:rock|mountain)$/],
  [/^mountains$/, /^mountain$/],
  [/^gorge$/, /^mountain$/],
  [/^volcano$/, /^(?:volcano|mountain)$/],
  [/^bridge$/, /^(?:bridge|ropebridge|archbridge|viaduct)$/],
];

const SEEN: Record<string, PlaceName[]> = {
  sand: ['desert', 'beach'],
  rock: ['clifftop', 'mountains'],
  summit: ['mountains', 'hilltop'],
  wood: ['forest'],
  marsh: ['moor'],
  corn: ['wheatfield', 'meadow'],
  grass: ['meadow'],
  mountains: ['mountains'],
  hills: ['mountains', 'hilltop'],
  hill: ['mountains', 'hilltop'],
  cliff: ['mountains', 'clifftop', 'coast'],
  gorge: ['canyon', 'mountains'],
  isle: ['sea', 'beach'],
  sea: ['sea', 'coast', 'beach'],
  lake: ['lake', 'shore'],
  river: ['lake', 'shore'],
  stream: ['lake', 'shore'],
  waterfall: ['waterfall'],
  forest: ['forest'],
  jungle: ['jungle', 'forest'],
  city: ['city', 'street', 'village'],
  village: ['village', 'fishingvillage', 'city'],
  camp: ['village'],
  graveyard: ['ruins'],
  farm: ['village', 'meadow'],
  bridge: ['riverbridge'],
};

const BEHIND: Record<WindowOutlook, PlaceName[]> = {
  garden: ['garden'],
  sea: ['sea', 'coast', 'beach'],
  harbour: ['harbour', 'sea'],
  lake: ['lake', 'shore'],
  mountains: ['mountains', 'alp'],
  city: ['city', 'street'],
  village: ['village'],
  forest: ['forest'],
  desert: ['desert'],
  space: ['space'],
};

/**
 * Returns true if the picture gets a window view, which tells `applyLandscapeParts` to stop. A
 * landscape that is merely nearby counts only if the place is a room.
 */
function settleWindow(sketch: Sketch, text: string): boolean {
  const isInside = !OPEN.has(sketch.place) && Object.hasOwn(rooms, sketch.place ?? '');
  const outlook = parseWindowOutlook(text) ?? (isInside ? parseNearbyLandscape(text) : undefined);
  if (!outlook || !(sketch.people.length + sketch.things.length)) return false;
  sketch.outlook = outlook;
  sketch.sights = BEHIND[outlook];
  const isOnSill = sketch.place === 'windowsill' && sketch.people.length > 0;
  // A window view needs a room around it, so an outdoor scene moves to a living room. Loose
  // houses, mountains and boats are dropped because they belong to the view; those that lie on
  // something stay.
  if (OPEN.has(sketch.place) || isOnSill || /^(?:harbour|street|road|space|garden)$/.test(sketch.place ?? '')) {
    sketch.place = 'livingroom';
    sketch.things = sketch.things.filter(
      ({ name, on }) => on || !/^(?:window|cabin|house|mountain|cottage|rowboat|sailboat|ship)$/.test(name),
    );
  }
  return true;
}

function settleRide(sketch: Sketch, text: string) {
  if (
    !/\b(?:through|across|over|on|in) (?:an?|the) (?:[\w-]{2,12} ){0,2}(?:ocean|sea|waves|water|river|lake)\b/.test(
      text,
    )
  )
    return;
  // The seat must be one of these water animals. For "a girl riding a turtle across the lake", the
  // place becomes 'lake'; if the text mentions neither a river nor a lake, it becomes 'sea'.
  const mount = sketch.things.find(
    one => one.name === sketch.seat && /^(?:turtle|dolphin|whale|shark|seahorse|seal|octopus|swan)$/.test(one.name),
  );
  if (!mount) return;
  sketch.things = sketch.things.map(one => (one === mount ? { ...one, isSwimming: true } : one));
  sketch.place = /\b(?:river|lake)\b/.test(text) ? 'lake' : 'sea';
}

/**
 * Fallback for a picture with people and a castle that stands on the ground at normal size or
 * larger. A distant or smaller castle, or `firebreath` among the things, gives undefined.
 */
function beforeKeep({ people, things }: Sketch): LandscapeParts | undefined {
  const isAttacked = things.some(({ name }) => name === 'firebreath');
  const isThere = things.some(
    ({ name, on, isDistant, size = 1 }) => name === 'castle' && !on && !isDistant && size >= 1,
  );
  return people.length && isThere && !isAttacked ? { ground: 'grass', heights: 'mountains', hasPath: true } : undefined;
}

const underBuildingAtSea = ({ place, people, things }: Sketch): LandscapeParts | undefined =>
  (place === 'sea' || (!place && things[0]?.name === 'lighthouse')) &&
  !people.length &&
  things.length === 1 &&
  /^(?:lighthouse|house|cottage|church|castletower|windmill)$/.test(things[0]!.name)
    ? { ground: 'water', water: 'sea', site: 'isle' }
    : undefined;

const GRIM =
  /\b(?:gothic|vampires?|dracula|evil|dark|black|cursed|sinister|haunted|necromancers?|demon|horror|spooky)\b[^.;]{0,60}\b(?:castle|fortress|citadel|palace|keep)\b|\b(?:castle|fortress|citadel|palace)\b[^.;]{0,30}\b(?:dracula|of (?:an?|the) (?:vampire|dark lord|necromancer|demon))\b/;

export function applyLandscapeParts(sketch: Sketch, said: string) {
  const { people, things, sheet } = sketch;
  const text = said.toLowerCase();
  if (GRIM.test(text)) sketch.state = { ...sketch.state, isGrim: true };
  if (sketch.place === 'garden' && /\b(?:castle|palace|royal)\b/.test(text)) {
    sketch.land = { ground: 'grass', hasKeep: true };
    sketch.sights = ['castle'];
    sketch.things = sketch.things.filter(({ name }) => name !== 'castle');
  }
  const isRoad = /^(?:street|road|lane)$/.test(sketch.place ?? '') && BUILDING_AT_ROAD_END_PATTERN.test(text);
  if (sheet || settleWindow(sketch, text) || !(OPEN.has(sketch.place) || isRoad) || sketch.isNear) return;
  const { state } = sketch;
  const isOnPeak = /\b(?:mountains?|peak|summit)\b/.test(text);
  if (state?.isLofty && !isOnPeak) return;
  if (
    sketch.place === 'innfront' &&
    /\b(?:forest|woods|mountains?|hills?|swamp|sea|coast|lake|river|valley)\b/.test(text)
  ) {
    sketch.place = /\b(?:forest|woods)\b/.test(text) ? 'forest' : undefined;
    // `push` changes the array that `things` refers to as well, so the steps below that start from
    // `things` include the cabin.
    sketch.things.push({ name: 'cabin', isLit: true });
  }
  settleRide(sketch, text);
  // People on a bridge keep that scene unless the text names a gorge or the like, in which case
  // the landscape parser gets its turn. If there is a castle, it becomes part of the land instead
  // of a separate thing.
  if (
    sketch.place === 'bridgedeck' &&
    people.length &&
    !/\b(?:gorge|ravine|canyon|chasm|abyss|valley|rope ?bridge)\b/.test(text)
  ) {
    if (!things.some(({ name }) => name === 'castle')) return;
    sketch.things = things.filter(({ name }) => name !== 'castle');
    sketch.land = { ground: 'grass', hasKeep: true };
    sketch.sights = ['castle'];
    return;
  }
  const hasSomebody =
    people.length > 0 ||
    things.some(
      ({ name }) => findAnimalHeadArea(name) && thingHeight(name) >= 0.36 && usualPositionOfThing(name) === 'ground',
    );
  const land = parseLandscape(text, hasSomebody) ?? beforeKeep(sketch) ?? underBuildingAtSea(sketch);
  if (!land) return;
  // Above the clouds on a mountain means a summit, so a site or building from the parser is
  // removed. `isLofty` is cleared because the ground now expresses it.
  if (state?.isLofty) {
    Object.assign(land, { ground: 'summit', site: undefined, built: undefined });
    sketch.state = { ...state, isLofty: undefined };
  }
  if (people.some(({ fin }) => fin) && land.water) Object.assign(land, { ground: 'rock', site: undefined });
  // Flags such as `hasPath` are not strings, so { ground: 'grass', heights: 'mountains', hasPath:
  // true } gives ['grass', 'mountains']. This must come before `tone` is set below, or a colour
  // would count as a part.
  const own = Object.values(land).filter(one => typeof one === 'string');
  const owned = THINGS_BY_LANDSCAPE_PART.filter(([part]) => own.some(one => part.test(one))).map(([, names]) => names);
  const isOwned = (name?: string) => name !== undefined && owned.some(names => names.test(name));
  // Things are taken off a redundant support first, because the next filter keeps whatever still
  // has something on it. A house on a mountain becomes loose, and then the mountain can go.
  sketch.things = things.map(one =>
    isOwned(one.on) && one.on !== sketch.seat && !one.how ? { ...one, on: undefined } : one,
  );
  sketch.things = sketch.things.filter(
    one =>
      one.on !== undefined ||
      one.name === sketch.seat ||
      sketch.things.some(({ on }) => on === one.name) ||
      !isOwned(one.name),
  );
  if (isOwned(sketch.seat) && sketch.seat !== 'rock') {
    sketch.things = sketch.things.filter(({ name }) => name !== sketch.seat);
    sketch.seat = undefined;
    if (!/\b(?:sit|rest|rid)/.test(text)) sketch.pose = undefined;
  }
  if (isRoad && !sketch.things.some(({ name }) => thingHeight(name) >= 1.7)) sketch.things.push({ name: 'house' });
  // The first matching row wins, and a building that the sketch already has isn't added again. A
  // castle from here can still become the keep below.
  const built = BUILDINGS_IN_LANDSCAPE.find(([words]) => words.test(text))?.[1];
  if (built && !sketch.things.some(({ name }) => name === built)) sketch.things.push({ name: built });
  const keep = sketch.things.find(one => one.name === 'castle');
  // A plain castle becomes part of the land. One that has a material, is ruined or overgrown, or
  // carries something stays a thing, since the land and the state take over just its colour and
  // fire.
  const isOwn =
    keep &&
    !keep.on &&
    !keep.material &&
    !keep.isRuined &&
    !keep.isOvergrown &&
    land.ground !== 'summit' &&
    land.heights !== 'gorge';
  if (isOwn && !sketch.things.some(({ on }) => on === 'castle')) {
    sketch.things = sketch.things.filter(one => one !== keep);
    land.hasKeep = true;
    if (keep.colour) land.tone = keep.colour;
    if (keep.isBurning) sketch.state = { ...sketch.state, isBurning: true };
  }
  // Snow that describes peaks isn't weather: "snow-capped mountains in summer" becomes "mountains
  // in summer", so snowfall is cleared. A word such as "winter" elsewhere in the text keeps it.
  const falls = text.replace(/\bsnow(?:y|[- ](?:capped|covered|topped))? (?=mountains?|peaks?|alps|summits?)/g, '');
  if (
    sketch.weather === 'snow' &&
    land.heights === 'mountains' &&
    !/\b(?:snow|winter|frozen|icy?|blizzard|frost)/.test(falls)
  )
    sketch.weather = undefined;
  if (sketch.weather === 'embers' && /\b(?:snow|snowy|winter)\b/.test(falls)) sketch.weather = 'snow';
  if (land.ground === 'sand' && /\b(?:\w*wreck\w*|stranded|beached|washed ashore)\b/.test(text))
    sketch.things = sketch.things.map(one =>
      usualPositionOfThing(one.name) === 'water' ? { ...one, isBuried: true } : one,
    );
  sketch.land = land;
  sketch.place = 'land';
  // `every` is true for an empty list, hence the length check; `|| undefined` avoids storing
  // false.
  sketch.isPlace =
    (!people.length &&
      sketch.things.length > 0 &&
      sketch.things.every(({ name }) => usualPositionOfThing(name) === 'heaven')) ||
    undefined;
  sketch.sights = [
    ...new Set([
      ...own.flatMap(one => SEEN[one] ?? []),
      ...(built ? (['castle', 'temple', 'hall'] as const) : []),
      ...(land.built === 'village' && land.water ? (['fishingvillage'] as const) : []),
    ]),
  ];
}
