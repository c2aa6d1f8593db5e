import { hasHome, homeOf } from '../../drawing/habits';
import { drawnAs, read } from '../../drawing/reading';
import { painted as rooms } from '../../drawing/rooms';
import { lands as homelands, places, workplaces } from '../../drawing/words';
import { isAlive } from '../doers';
import type { Cast } from './cast';
import { CANYON } from './nouns';
import type { Ground, Role, Script } from './script';
import { type Doing, FLYING, WATER } from './verbs/told';
import { canFly, swims } from './world';

/** Where all of it happens, and what that is built as. */

/** Whether it is inside, as pictures of it are. */
export const isInRoom = (text: string) => Object.hasOwn(rooms, read(text).place ?? '');
/** These end at their walls as rooms do. */
const HALLS = /^(?:hall|ballroom|stage|chamber|dungeon|tombhall|trainhall|lobby|staircase|cave)$/;
export const isWalled = (text: string) => isInRoom(text) || HALLS.test(read(text).place ?? '');
export const lastWord = (words: string) => words.split(' ').at(-1)!;
/** Whoever stands on a hill has it below them. */
export const isHilly = ({ ground, lands, beats, followed }: Script) =>
  ground === 'flat' &&
  followed === undefined &&
  lands.some(one => /(?:^| )(?:hill|hilltop|mound|knoll)$/.test(one)) &&
  !beats.some(({ deed, way }) => /^(?:go|chase)$/.test(deed) && way !== 'past');
const BRIDGE = /\b(?:bridge|viaduct|aqueduct)s?$/;
const CLIFF = /\b(?:cliff|ledge|precipice|abyss|canyon|chasm|gorge|edge)s?$/;
const ROOF = /\b(?:roof|rooftop|skyscraper|building|tower|battlements)s?$/;
const HILL = /\b(?:hill|hillside|slope|dune|mountain|mountainside|ramp|volcano)s?$/;
const GAP = /\b(?:river|stream|creek|brook|canyon|chasm|gorge|ravine|abyss|gap|ditch|precipice)$/;
/** Built for the film, before whatever lies behind. */
const BUILT = /(?:deck|balcony|stairs)$/;

const DRY = /(?:^| )(?:castle|fortress|palace|tower|meadow|field|road|street|house|garden|park|city|town|village)s?$/;
/** Before a sea there is a beach; these are all built. */
/** Whoever lives in the water has no need of a shore. */
const SWIMMING =
  /^(?:fish|shark|whale|dolphin|orca|octopus|octopuskraken|turtle|seahorse|jellyfish|swan|duck|mallard|goose|crocodile|seal)$/;
const FRESH = /(?:^| )(?:water|river|lake|pond|stream|brook|creek|canal|lagoon|riverbank|shore)s?$/;
const IN_STREETS = /^(?:streetlamp|trafficlight|phonebox|busstop|trashcan)$/;
/** Places that are what the film builds itself: they would be there twice. */
const BUILT_AS: Partial<Record<Ground, RegExp>> = {
  bridge: /bridge/,
  roof: /^(?:rooftop|terrace)$/,
  gaps: /^(?:rooftop|terrace)$/,
  deck: /^shipdeck$/,
  balcony: /^(?:balcony|terrace)$/,
  stairs: /^staircase$/,
  cliff: /^(?:clifftop|overlook)$/,
  bank: /^(?:lake|shore|riverbridge|waterfall|canaltown)$/,
  water: /^shipdeck$/,
  gorge: /^(?:canyon|canyonbed|riverbridge)$/,
};

const COURTLY = /^(?:king|queen|prince|princess|knight|vampire|duke|duchess|lord|lady|count|countess)$/;

export function stageFor(
  text: string,
  { roles, lands }: Cast,
  doings: readonly Doing[],
  before?: Script,
): { setting: string; ground: Ground } {
  // "Starts" are no stars, whoever takes off a hat needs no runway, and whoever waves no sea.
  const sketch = read(
    text.replace(
      /\b(?:starts?|starting|tak(?:es?|ing) off)\b|(?<!\b(?:the|on|big|high|huge|in|over|of|through|giant) )\bwav(?:es?|ing)\b(?= ?(?:$|[.,;])| (?:goodbye|hello|at|to|his|her|and)\b)/gi,
      'begins',
    ),
  );
  const isPulledDown = doings.some(({ deed, pose }) => deed === 'sink' && pose === 'splash');
  const ground = sketch.place === 'underwater' && !isPulledDown ? 'below' : groundFor(lands, roles, doings);
  const isWet = doings.some(({ deed, way }) => way === 'water' || /^(?:dive|sink|leap|surge)$/.test(deed));
  // Whoever comes through space to the moon is on it in the end.
  const isLanded = isLandedOn(lands, doings);
  const told = lands.filter(
    one =>
      !(isLanded && SPACE.test(one)) &&
      !/^(?:puddles?|fire|flames|wall|sky|air|horizon|clouds|lights?|sunlight|shadows|spray)$|\b(?:smoke|steam|lights|lightning)$/.test(
        one,
      ) &&
      (one !== 'water' || isWet) &&
      (!/^(?:\w+ )?waves?$/.test(one) || roles.every(({ name }) => name !== 'person')) &&
      !BRIDGE.test(one) &&
      !CLIFF.test(one) &&
      !ROOF.test(one) &&
      !BUILT.test(one) &&
      !(ground === 'gorge' && GAP.test(one)) &&
      !(ground === 'bank' && FRESH.test(one)) &&
      // Ships swim.
      !(ground === 'water' && DRY.test(one)),
  );
  // A window fills the picture where nobody is in the room.
  if (told.includes('windowsill')) {
    const isElsewhere = (one: string) => one !== 'windowsill' && one.split(' ').some(word => places.has(word));
    const hasPeople = roles.some(({ name, isHidden }) => name === 'person' && !isHidden);
    // Whoever doesn't sit on the sill is in the room.
    if (hasPeople && !told.some(isElsewhere) && !/\b(?:sit|sits|sitting|sat)\b/i.test(text)) told.push('livingroom');
    const isBehindThem = hasPeople && told.some(isElsewhere);
    const kept = told.filter(one => (isBehindThem ? one !== 'windowsill' : !isElsewhere(one)));
    told.splice(0, told.length, ...kept);
    // Rooms have windows.
    if (isBehindThem) lands.splice(lands.indexOf('windowsill'), 1);
  }
  // Before the sea there is a beach.
  if (ground === 'bank' && told.some(one => /(?:^| )(?:sea|ocean)$/.test(one)))
    told.splice(0, told.length, 'beach', ...told.filter(one => !/(?:^| )(?:sea|ocean|beach|waves?)$/.test(one)));
  // Whoever is on a tower of a castle is seen from its courtyard.
  const isOnCastle = roles.some(({ name }) => /^(?:castletower|palacebalcony)$/.test(name));
  const keep = told.findIndex(one => /(?:^| )(?:castle|fortress|palace)$/.test(one));
  const hasCourtyard = told.some(one => /courtyard$/.test(one));
  if (keep >= 0 && (hasCourtyard || isOnCastle)) told.splice(keep, 1, ...(hasCourtyard ? [] : ['courtyard']));
  if (ground === 'bridge' && lands.some(one => CANYON.test(one))) told.push('canyonbed');
  // Stairs are inside.
  const isInside = ground === 'stairs' && told.every(one => !places.has(one) || /^(?:castle|palace)$/.test(one));
  if (isInside) told.splice(0, told.length, 'hall');
  // Submarines need water.
  if (ground === 'water' && told.some(one => /\b(?:iceberg|glacier|ice)s?$/.test(one)))
    told.splice(0, told.length, 'sea', 'snow');
  // There the ground itself is white.
  const isSnowy = /\bsnow/i.test(text) || roles.some(({ mount = '' }) => /\b(?:sled|snowboard)$/.test(mount));
  if (ground === 'slope' && isSnowy) told.splice(0, told.length, 'glacier');
  const hasPlace = told.some(one => one.split(' ').some(word => places.has(word)));
  // What stands there as a thing is no place.
  const isThing = roles.some(({ noun }) => places.get(noun) === sketch.place);
  // What flies into the sky leaves the land below it.
  const isSky =
    sketch.place === 'clouds' &&
    (lands.includes('sky') || doings.some(({ deed, way }) => /^(?:land|fall)$/.test(deed) && way !== 'down'));
  // Whoever is at the window of a tower is seen from outside.
  const isOutside = roles.some(({ on }) => on !== undefined && /^(?:castletower|lighthouse)$/.test(roles[on]!.name));
  // No queen is in a desert who isn't said to be there.
  const isLost = sketch.place === 'desert' && !hasPlace && roles.some(({ noun }) => COURTLY.test(noun));
  // She dances in the box, and nowhere else.
  const isInBox = sketch.place === 'stage' && roles.some(({ name }) => name === 'musicbox');
  const isBuilt = isInBox || isLost || BUILT_AS[ground]?.test(sketch.place ?? '');
  // A land of several parts is named by them.
  const isNamed = isThing || isSky || isOutside || isBuilt || sketch.place === 'land';
  const place = isNamed || (isPulledDown && sketch.place === 'underwater') ? undefined : sketch.place;
  const isByTheSea = ground === 'flat' && roles.some(({ isAdrift }) => isAdrift);
  if (isByTheSea && !hasPlace) return { setting: ['beach', ...told].join(', '), ground };
  if (!hasPlace && !place && before) return { setting: before.setting, ground: before.ground };
  // Whatever has a wall is a room.
  const isStormy =
    /\b(?:storm|rain|snow|blizzard|wind)(?:s|ing)?\b[^,.;]{0,24} outside\b(?! (?:an?|the|his|her|their|of)\b)/i.test(
      text,
    );
  const hasWall =
    lands.some(one => /^(?:wall|ceiling|floor)$/.test(one)) && ground === 'flat' && (!place || place === 'wall');
  // Combed, read and talked is at home, where nothing is said of a land or the weather.
  const isDomestic =
    !sketch.weather &&
    doings.length > 0 &&
    doings.every(
      ({ deed, pose, tool }) =>
        /^(?:work|perform|speak|eat|feel|wield|look|wake|turn)$/.test(deed) ||
        pose === 'halves' ||
        (deed === 'pose' && tool !== undefined),
    ) &&
    roles.some(({ name }) => name === 'person') &&
    roles.every(({ name, high, mount }) => !mount && (name === 'person' || high < 0.5));
  const home = hasPlace
    ? []
    : [
        wordFor(
          hasWall
            ? roles.some(({ noun }) => COURTLY.test(noun))
              ? 'hall'
              : 'livingroom'
            : isStormy && ground === 'flat'
              ? 'livingroom'
              : homeFor(ground, roles, place, isDomestic, doings),
        ),
      ];
  // By day nobody sees a lamp.
  const isByCandle = !doings.length && roles.some(({ name }) => /^(?:candle|lantern)$/.test(name)) && isInRoom(text);
  const isLamplit =
    !sketch.hour &&
    (isByCandle ||
      doings.some(
        ({ deed, by = [], to = [] }) =>
          /^(?:glow|snuff|kindle)$/.test(deed) &&
          [...by, ...to].some(id => /^(?:lighthouse|streetlamp|lantern|paperlantern)$/.test(roles[id]!.name)),
      ));
  if (home[0] === 'castle' && isOnCastle) home[0] = 'courtyard';
  // Nobody sees the sun from a crypt.
  if (home[0] === 'crypt' && told.some(one => /^(?:\w+ )?sun(?:light|rise|set)?$/.test(one))) home[0] = 'castlechamber';
  const hour = isLamplit ? ['night'] : sketch.hour && !read(told.join(', ')).hour ? [sketch.hour] : [];
  // Through a window that is seen as well.
  const isSill = [...told, ...home].some(one => /windowsill/.test(one));
  const weather =
    sketch.weather === 'snow' || isSnowy
      ? ['snow']
      : isSill && /\brain/i.test(text) && !told.includes('rain')
        ? ['rain']
        : [];
  return { setting: [...told, ...home, ...hour, ...weather].join(', '), ground };
}

/** A word that means this place: they aren't all called by one. */
const wordFor = (place: string) =>
  places.has(place) ? place : ([...places].find(([, one]) => one === place)?.[0] ?? place);

const SPACE = /\b(?:space|galaxy|orbit)\b/;
const isLandedOn = (lands: readonly string[], doings: readonly Doing[]) =>
  doings.some(({ deed }) => deed === 'land') && lands.some(one => /\b(?:moon|planet|mars)\b/.test(one));

function groundFor(lands: readonly string[], roles: readonly Role[], doings: readonly Doing[]): Ground {
  if (doings.some(({ pose }) => pose === 'splash' || pose === 'breakers')) return 'water';
  if (doings.some(({ deed, way }) => /^(?:go|swoop)$/.test(deed) && way === 'water')) return 'water';
  const isLeapt = doings.some(({ deed, way, to }) => deed === 'hop' && way === 'over' && !to?.length);
  if (isLeapt && lands.some(one => GAP.test(one))) return 'gorge';
  const isSloping = doings.some(({ deed, to }) => deed === 'climb' && !to?.length);
  if (isSloping && lands.some(one => HILL.test(one))) return 'slope';
  const built = lands.find(one => BUILT.test(one));
  if (built) return /balcony$/.test(built) ? 'balcony' : /stairs$/.test(built) ? 'stairs' : 'deck';
  if (lands.some(one => BRIDGE.test(one))) return 'bridge';
  if (lands.some(one => CLIFF.test(one))) return 'cliff';
  if (lands.some(one => /\bunderwater|sunken|reef|seabed/.test(one))) return 'below';
  if (
    lands.some(one => /\bspace|galaxy|orbit/.test(one)) &&
    doings.some(({ deed }) => /^(?:hover|go|chase|burst)$/.test(deed)) &&
    !lands.some(one => /moon|planet|mars/.test(one))
  )
    return 'air';
  const isAloft = (role: Role) =>
    FLYING.test(role.mount ? (drawnAs(lastWord(role.mount)) ?? '') : role.name) || canFly(role);
  if (isLandedOn(lands, doings)) return 'flat';
  const goers = doings.filter(({ deed }) => /^(?:go|chase|hover)$/.test(deed)).flatMap(({ by = [] }) => by);
  const others = roles.filter(role => !role.isHidden && !role.isScenery && isAlive(role.name) && !isAloft(role));
  // Mermaids and divers are where they swim.
  const isDeep = (role: Role) =>
    /^(?:mermaid|merman|diver|fish|shark|octopus|turtle|jellyfish|seahorse)$/.test(role.noun);
  const living = roles.filter(({ name, isHidden }) => isAlive(name) && !isHidden);
  if (
    doings.length &&
    !lands.length &&
    (living.length > 1 || living[0]?.noun === 'diver') &&
    !doings.some(({ deed }) => /^(?:dive|hop|fall|emerge|hoist)$/.test(deed)) &&
    living.every(role => isDeep(role) && role.on === undefined)
  )
    return 'below';
  if (goers.length && !lands.length && goers.every(id => isDeep(roles[id]!))) return 'below';
  if (goers.length && goers.every(id => swims(roles[id]!)) && lands.some(one => WATER.test(one))) return 'water';
  // Ducks cross a road on foot.
  const isOnFoot =
    lands.some(one => /(?:^| )(?:road|street|path|yard)$/.test(one)) && !doings.some(({ way }) => way === 'air');
  if (goers.length && !isOnFoot && goers.every(id => isAloft(roles[id]!)) && !others.length)
    return lands.some(one => ROOF.test(one) || /village|town/.test(one)) ? 'roofs' : 'air';
  if (lands.includes('roofs of a city') && goers.length) return 'gaps';
  if (lands.some(one => ROOF.test(one))) return 'roof';
  const isOnWater = (role: Role) =>
    /^(?:rowboat|paperboat|ship|sailboat|canoe|steamship|longship|submarine|surfboard|swan|whale|shark|dolphin|octopuskraken)$/.test(
      role.mount ? (drawnAs(lastWord(role.mount)) ?? '') : role.name,
    ) && !role.isHidden;
  // Whoever lives by the sea sees ships from the shore.
  const isAshore = roles.some(({ name }) => /^(?:lighthouse|house|cottage|cabin|tree|palm)$/.test(name));
  if (isAshore && roles.some(({ name }) => name === 'person')) {
    for (const role of roles) if (isOnWater(role) && !role.mount) role.isAdrift = true;
    return 'flat';
  }
  if (roles.some(isOnWater)) return 'water';
  const isWet = lands.some(one => WATER.test(one));
  // Fish are caught where there is water.
  if (!lands.length && doings.some(({ deed, way }) => deed === 'hoist' && way === 'water')) return 'bank';
  if (isWet && doings.some(({ deed, way }) => deed === 'dive' || way === 'water'))
    return roles.some(({ name }) => name === 'person' || (isAlive(name) && !SWIMMING.test(name))) ? 'bank' : 'water';
  return 'flat';
}

/** No room has one of these in it. */
const HOUSE = /^(?:house|cottage|cabin|barn|church|mansion|castle)$/;

function homeFor(
  ground: Ground,
  roles: readonly Role[],
  place: string | undefined,
  isDomestic: boolean,
  doings: readonly Doing[],
): string {
  // Nobody has a puddle at home.
  if (!place && doings.some(({ pose }) => pose === 'puddle')) return 'street';
  // Nobody serves in a meadow.
  const isServant = roles.some(({ noun }) =>
    /^(?:maid|butler|servant|housekeeper|nanny|housewife|dad|daddy|mom|mum|grandma|grandpa|granny|grandmother|grandfather)$/.test(
      noun,
    ),
  );
  const hasHouse = roles.some(({ name, isHidden }) => HOUSE.test(name) && !isHidden);
  const isAtHome = isServant && !hasHouse && !roles.some(({ mount }) => mount);
  if (isAtHome && ground === 'flat' && (!place || place === 'wall')) return 'livingroom';
  // Crowns are guarded in palaces.
  const isGuarded = roles.some(({ noun }) => /^(?:guard|thief)$/.test(noun));
  if (
    isGuarded &&
    roles.some(({ name, wornBy }) => /^(?:tiara|crown|gem|necklace|throne)$/.test(name) && wornBy === undefined)
  )
    return 'hall';
  if (ground === 'deck') return 'sea';
  if (ground === 'stairs') return 'hall';
  if (ground === 'balcony') return roles.some(({ noun }) => COURTLY.test(noun)) ? 'mountains' : 'city';
  if (place && place !== 'wall') return place;
  if (roles.some(({ name }) => name === 'coffin')) return 'crypt';
  if (roles.some(({ name }) => name === 'tombstone')) return 'graveyard';
  // Nobody pins anything to the air.
  if (roles.some(({ name }) => name === 'wanted')) return 'tavern';
  // Hoards are hidden.
  if (roles.some(({ name }) => name === 'goldpile') && roles.some(({ name }) => name === 'dragon')) return 'cave';
  if (
    !roles.some(({ name, high }) => name !== 'person' && isAlive(name) && high > 1) &&
    roles.some(
      ({ isAsleep, noun, high }) =>
        (isAsleep && high < 1.3 && /^(?:man|woman|boy|girl|child|kid)$/.test(noun)) || noun === 'baby',
    )
  )
    return 'bedroom';
  if (roles.some(({ noun }) => /^(?:bartender|barkeeper|innkeeper)$/.test(noun))) return 'tavern';
  if (ground === 'below') return 'underwater';
  if (ground === 'bank') return 'meadow';
  if (ground === 'water') return 'sea';
  if (ground === 'cliff') return 'sea';
  if (ground === 'gorge' && !place) return 'mountains';
  if (ground === 'bridge') return 'lake';
  if (ground === 'roof' || ground === 'gaps') return 'city';
  if (
    roles.some(({ name }) => /^(?:spaceship|ufo|satellite)$/.test(name)) &&
    !roles.some(
      ({ name }) =>
        name === 'person' ||
        /^(?:skyscraper|house|barn|cottage|cabin|castle|castletower|church|car|cow|tree|oak)$/.test(name),
    )
  )
    return 'space';
  if (roles.some(({ name }) => name === 'skyscraper')) return 'city';
  const stage = roles
    .filter(({ inside }) => inside === undefined)
    .map(({ noun }) => workplaces.get(noun) ?? homelands.get(noun))
    .find(one => one && (one === 'stage' || Object.hasOwn(rooms, one)));
  if (stage) return stage;
  // A witch has no sofa.
  if (roles.some(({ name }) => name === 'cauldron')) return 'hut';
  if (roles.some(({ name, isHidden }) => IN_STREETS.test(name) && !isHidden)) return 'street';
  if (roles.some(({ name }) => /^(?:jar|fridge|oven|stove|toaster|kettle|pan)$/.test(name))) return 'kitchen';
  // No house stands in a room.
  const isBefore = roles.some(
    ({ name, isHidden }) =>
      !isHidden &&
      /^(?:house|cottage|cabin|barn|church|castle|mansion|temple|windmill|lighthouse|store|bus|car|taxi|truck|train|policecar|van|horse|oak|tree|pine|palm|willow|birch|fir|deadtree|cherrytree|appletree|rock|well)$/.test(
        name,
      ),
  );
  // They have a runway.
  const isFlown = doings.some(({ deed }) => /^(?:land|soar|arrive|leave)$/.test(deed));
  if (isFlown && roles.some(({ name }) => /^(?:airplane|biplane)$/.test(name))) return 'road';
  // Tracks lead through the land.
  if (roles.some(({ name }) => name === 'train')) return 'meadow';
  // Nobody digs in a carpet.
  const isDug = doings.some(({ tool }) => tool === 'shovel');
  const indoors = roles.find(
    ({ name }) =>
      !isBefore &&
      !isDug &&
      /^(?:bed|bookshelf|desk|gramophone|grandfatherclock|sofa|armchair|fireplace|wardrobe|piano|table|throne|door|oven|fridge|safe|curtain|chandelier|mirror|letter|laptop|computer|television|painting|drawer|pillow|fishbowl|christmastree|rockingchair|doll|teddybear|cake|vase|teapot)$/.test(
        name,
      ),
  )?.name;
  if (indoors === 'chandelier') return 'ballroom';
  if (indoors && roles.some(({ noun }) => /^(?:wizard|witch|mage|sorcerer|sorceress|warlock|alchemist)$/.test(noun)))
    return 'castlechamber';
  if (indoors && roles.some(({ noun }) => COURTLY.test(noun))) return indoors === 'throne' ? 'hall' : 'castlechamber';
  if (indoors) return indoors === 'bed' ? 'bedroom' : indoors === 'throne' ? 'hall' : 'livingroom';
  const things = roles.filter(({ name, isHidden }) => name !== 'person' && !isHidden && hasHome(name as never));
  const own = things
    .flatMap(({ name }) => homeOf(name as never))
    .find(one => one !== 'studio' && one !== 'tabletop' && one !== 'clouds' && one !== 'night');
  const trade = roles
    .map(({ noun, inside }) => (inside === undefined ? (homelands.get(noun) ?? workplaces.get(noun)) : undefined))
    .find(Boolean);
  // Nobody digs in planks.
  if (isDug && /^(?:harbour|sea|shipdeck)$/.test(trade ?? '')) return 'beach';
  // A frog is where the witch is.
  const isSmall = things.every(({ high }) => high < 0.5);
  return (isSmall ? (trade ?? own) : (own ?? trade)) ?? (isDomestic ? 'livingroom' : 'meadow');
}
