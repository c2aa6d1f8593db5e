import { hasHome, homeOf } from '../../drawing/habits';
import { drawnAs, read } from '../../drawing/reading';
import { painted as rooms } from '../../drawing/rooms';
import { lands as homelands, places, workplaces } from '../../drawing/words';
import { knowing } from '../../kit/knowing';
import { isAlive } from '../doers';
import { isBuilding } from './buildings';
import type { Cast } from './cast';
import { isByFire } from './firelight';
import { areTownsfolk, hauntOf } from './haunts';
import { CANYON } from './nouns';
import { isTree } from './parts';
import { arePremises } from './premises';
import type { Ground, Role, Script } from './script';
import { TOWPATH } from './towpath';
import { type Doing, FLYING, WATER } from './verbs/told';
import { canFly, isPerson, swims } from './world';
import { writingFor } from './writings';

/** Where all of it happens, and what that is built as. */

/** The same few words are asked for theirs again and again. */
const placeOf = knowing(2000, text => read(text).place ?? '');
/** Whether it is inside, as pictures of it are. */
export const isInRoom = (text: string) => Object.hasOwn(rooms, placeOf(text));
/** These end at their walls as rooms do. */
const HALLS = /^(?:hall|ballroom|stage|chamber|dungeon|tombhall|trainhall|lobby|staircase|cave)$/;
export const isWalled = (text: string) => isInRoom(text) || HALLS.test(placeOf(text));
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
const HILL = /\b(?:hill|hillside|slope|dune|mountain|mountainside|ramp|volcano|steep (?:street|road|path|track))s?$/;
const GAP = /\b(?:river|stream|creek|brook|canal|canyon|chasm|gorge|ravine|abyss|gap|ditch|precipice)$/;
/** Built for the film, before whatever lies behind. */
const BUILT = /(?:deck|balcony|stairs)$/;

const DRY = /(?:^| )(?:castle|fortress|palace|tower|meadow|field|road|street|house|garden|park|city|town|village)s?$/;
/** Whoever lives in the water has no need of a shore. */
const SWIMMING =
  /^(?:fish|shark|whale|dolphin|orca|octopus|octopuskraken|turtle|seahorse|jellyfish|swan|duck|mallard|goose|crocodile|seal)$/;
/** Before a sea there is a beach; these are all built. */
const FRESH = /(?:^| )(?:water|river|lake|pond|stream|brook|creek|canal|lagoon|riverbank|shore)s?$/;
const IN_STREETS = /^(?:mailbox|streetlamp|trafficlight|phonebox|busstop|trashcan)$/;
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

const IN_TOWN = /^(?:hotel|bank|cinema|theat(?:er|re)|hospital|casino|museum|factory|apartment)$/;

const COURTLY = /^(?:king|queen|prince|princess|knight|vampire|duke|duchess|lord|lady|count|countess)$/;

export function stageFor(
  text: string,
  { roles, lands }: Cast,
  doings: readonly Doing[],
  before?: Script,
): { setting: string; ground: Ground } {
  // "Starts" are no stars, whoever takes off a hat needs no runway, and whoever waves no sea.
  const sketch = read(
    text
      .replace(/\b(?:floor|ground|room) (?:\w+ )?turns? (?:in)?to [\w ]+/gi, '')
      .replace(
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
      one !== 'ramp' &&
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
      one !== TOWPATH &&
      !(ground === 'gorge' && GAP.test(one)) &&
      // Venice has bridges of its own.
      !(one === 'riverbridge' && ground === 'water' && lands.includes('venice')) &&
      !(ground === 'bank' && FRESH.test(one)) &&
      // Ships swim.
      !(ground === 'water' && DRY.test(one)),
  );
  // What is thrown out of windows is no weather.
  const isThrown = doings.some(({ deed, to = [] }) => deed === 'shed' && to.some(id => isBuilding(roles[id]!.name)));
  if (isThrown) told.splice(0, told.length, ...told.filter(one => one !== 'petals'));
  // What a floor turns into isn't there yet.
  if (doings.some(({ deed, pose }) => deed === 'alter' && pose === 'ground'))
    told.splice(0, told.length, ...told.filter(one => !/(?:^| )(?:floor|ground|grass|ice|lava|water|sand)$/.test(one)));
  // Smoke that comes from nowhere fills the room.
  const isSmoky =
    lands.includes('smoke') &&
    !doings.some(({ deed }) => /^(?:fume|burn|burst|appear|become|snuff|kindle)$/.test(deed));
  if (isSmoky && !roles.some(({ name }) => /fire|candle|volcano|chimney|^train$/.test(name))) told.push('haze');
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
  // Whoever is on the bottom of the sea has it above them.
  if (ground === 'below')
    told.splice(0, told.length, ...told.map(one => one.replace(/\b(?:sea|ocean|water)$/, 'underwater')));
  // Whoever flies over a forest is above its trees, and not among their trunks.
  if (ground === 'air')
    told.splice(0, told.length, ...told.map(one => one.replace(/\b(?:forests?|woods|jungle|rainforest)$/, 'hills')));
  // Stairs are inside, unless it rains or snows there.
  const isOpen = OPEN.test(told.join(' '));
  if (ground === 'stairs' && isOpen && told.every(one => !places.has(one))) told.push('courtyard');
  const isInside =
    ground === 'stairs' && !isOpen && told.every(one => !places.has(one) || /^(?:castle|palace)$/.test(one));
  if (isInside) told.splice(0, told.length, 'hall');
  // Submarines need water.
  if (ground === 'water' && told.some(one => /\b(?:iceberg|glacier|ice)s?$/.test(one)))
    told.splice(0, told.length, 'sea', 'snow');
  // There the ground itself is white.
  const isSnowy =
    /\bsnow/i.test(text) ||
    doings.some(({ deed, pose }) => deed === 'engulf' && pose === 'snow') ||
    roles.some(({ name, mount = '' }) => name === 'slopeboard' || /\b(?:sled|snowboard)$/.test(mount));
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
  // Whoever sees a house from outside is in no room.
  const isBefore = isInRoom(text) && !hasPlace && roles.some(({ name, isHidden }) => isBuilding(name) && !isHidden);
  const isNamed = isThing || isSky || isOutside || isBefore || isBuilt || sketch.place === 'land';
  // Whoever is at a window is in its room; only things and cats have room on the sill.
  const isAtSill = sketch.place === 'windowsill' && !told.includes('windowsill') && roles.some(isPerson);
  // An astronaut's is that of a ship.
  const isInSpace =
    !hasPlace &&
    roles.some(({ name }) => name === 'window') &&
    roles.some(({ noun }) => /^(?:astro|cosmo)naut$/.test(noun));
  const place =
    isNamed || (isPulledDown && sketch.place === 'underwater')
      ? undefined
      : isInSpace
        ? 'shipinside'
        : isAtSill
          ? 'livingroom'
          : sketch.place;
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
    // Nobody watches the stars from a sofa.
    !lands.some(one => /(?:^| )(?:stars?|moon|sky|sunrise|sunset|rainbow|horizon|clouds)$/.test(one)) &&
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
              : homeFor(ground, roles, place, isDomestic, doings, OPEN.test(told.join(' '))),
        ),
      ];
  // By day nobody sees a lamp.
  const isByCandle = isByFire(roles) && isInRoom([...told, ...home].join(', '));
  const isWindowLit = doings.some(({ pose }) => pose === 'window');
  const isLamplit =
    !sketch.hour &&
    (isByCandle ||
      isWindowLit ||
      doings.some(
        ({ deed, by = [], to = [] }) =>
          /^(?:glow|snuff|kindle)$/.test(deed) &&
          [...by, ...to].some(id => /^(?:lighthouse|streetlamp|lantern|paperlantern)$/.test(roles[id]!.name)),
      ));
  if (home[0] === 'castle' && isOnCastle) home[0] = 'courtyard';
  // Nobody sees the sun from a crypt.
  if (home[0] === 'crypt' && told.some(one => /^(?:\w+ )?sun(?:light|rise|set)?$/.test(one))) home[0] = 'castlechamber';
  // No other lamp is lit in that room.
  if (isWindowLit && isInRoom([...told, ...home].join(', '))) told.push('dark');
  // Nobody meets them by day.
  const isHaunted =
    !sketch.hour && !sketch.weather && roles.some(({ noun, isHidden }) => HAUNTING.test(noun) && !isHidden);
  const hour = isLamplit || isHaunted ? ['night'] : sketch.hour && !read(told.join(', ')).hour ? [sketch.hour] : [];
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

const OPEN = /\b(?:wind|rain|snow|storm|breeze|sun|sunshine|fog|mist|moonlight|stars)\b/;

/** A word that means this place: they aren't all called by one. */
const wordFor = (place: string) =>
  places.has(place) ? place : ([...places].find(([, one]) => one === place)?.[0] ?? place);

const SPACE = /\b(?:space|galaxy|orbit)\b/;
const isLandedOn = (lands: readonly string[], doings: readonly Doing[]) =>
  doings.some(({ deed }) => deed === 'land') && lands.some(one => /\b(?:moon|planet|mars)\b/.test(one));

function groundFor(lands: readonly string[], roles: readonly Role[], doings: readonly Doing[]): Ground {
  // The basin lies behind whoever stands in the hall.
  if (lands.some(one => /\bpoolhall$/.test(one))) {
    for (const role of roles) if (role.name === 'underwatershape') role.isAdrift = true;
    return 'flat';
  }
  // Whatever slides needs a slope.
  if (doings.some(({ deed }) => deed === 'engulf')) return 'slope';
  if (doings.some(({ pose }) => pose === 'splash' || pose === 'breakers')) return 'water';
  if (doings.some(({ deed, way }) => /^(?:go|swoop)$/.test(deed) && way === 'water')) return 'water';
  const isLeapt = doings.some(({ deed, way, to }) => deed === 'hop' && way === 'over' && !to?.length);
  if (isLeapt && lands.some(one => GAP.test(one))) return 'gorge';
  if (doings.some(({ pose }) => pose === 'uphill')) return 'slope';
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
    FLYING.test(role.mount ? (drawnAs(lastWord(role.mount)) ?? '') : role.name) ||
    canFly(role) ||
    role.isFloating === true;
  if (isLandedOn(lands, doings)) return 'flat';
  const goers = doings.filter(({ deed }) => /^(?:go|chase|hover)$/.test(deed)).flatMap(({ by = [] }) => by);
  // Whoever waves while birds fly by stands on the ground, and so does a snowman.
  const isDoing = (role: Role) => doings.some(({ by = [] }) => by.some(id => roles[id] === role));
  const others = roles.filter(
    role =>
      !role.isHidden && !role.isScenery && (isAlive(role.name) || (role.high > 0.3 && isDoing(role))) && !isAloft(role),
  );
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
  const isNowhere = lands.every(one => DIM.test(one));
  if (goers.length && isNowhere && goers.every(id => isDeep(roles[id]!))) return 'below';
  // These are never seen from the shore.
  const seen = roles.filter(({ isHidden }) => !isHidden);
  if (seen.length && isNowhere && seen.every(({ name, on }) => DEEP.test(name) && on === undefined)) return 'below';
  if (goers.length && goers.every(id => swims(roles[id]!)) && lands.some(one => WATER.test(one))) return 'water';
  // Ducks cross a road on foot.
  const isOnFoot =
    lands.some(one => /(?:^| )(?:road|street|path|yard)$/.test(one)) && !doings.some(({ way }) => way === 'air');
  if (goers.length && !isOnFoot && goers.every(id => isAloft(roles[id]!)) && !others.length)
    return lands.some(one => ROOF.test(one) || /village|town/.test(one)) ? 'roofs' : 'air';
  if (lands.includes('roofs of a city') && goers.length) return 'gaps';
  if (lands.some(one => ROOF.test(one))) return 'roof';
  const isOnWater = (role: Role) =>
    /^(?:rowboat|narrowboat|paperboat|ship|sailboat|canoe|steamship|longship|submarine|surfboard|waveboard|swan|whale|shark|dolphin|octopuskraken)$/.test(
      role.mount ? (drawnAs(lastWord(role.mount)) ?? '') : role.name,
    ) &&
    !role.isHidden &&
    !role.isFloating &&
    !role.isIn &&
    !/\b(?:wooden|toy|carved|plush|stuffed|paper)\b/.test(role.told);
  // Whoever lives by the sea sees ships from the shore.
  const isAshore =
    roles.some(({ name }) => /^(?:lighthouse|house|cottage|cabin|tree|palm)$/.test(name)) ||
    (roles.some(isOnWater) &&
      lands.some(one => SHORE.test(one)) &&
      roles.some(({ name, on, mount, isHidden }) => name === 'person' && on === undefined && !mount && !isHidden));
  const isRowing = roles.some(({ mount = '' }) => /(?:boat|canoe)$/.test(mount));
  if (isAshore && !isRowing && roles.some(role => role.name === 'person' && !isOnWater(role))) {
    for (const role of roles) if (isOnWater(role) && !role.mount) role.isAdrift = true;
    return 'flat';
  }
  if (roles.some(isOnWater)) return 'water';
  // Planets have nothing below them.
  if (isNowhere && !living.length && roles.some(({ name }) => name === 'planet')) return 'air';
  const isWet = lands.some(one => WATER.test(one));
  // Whoever sees a fish leap stands on the shore.
  if (doings.some(({ deed }) => deed === 'leap'))
    return living.some(({ name }) => name === 'person') ? 'bank' : 'water';
  // A crown that sinks does so far from the shore.
  const isLost = doings.some(({ deed, way }) => deed === 'sink' || (deed === 'emerge' && way === 'water'));
  if (isWet && isLost && !living.length) return 'water';
  // Fish are caught where there is water.
  if (!lands.length && doings.some(({ deed, way }) => deed === 'hoist' && way === 'water')) return 'bank';
  if (doings.some(({ pose }) => pose === 'swim')) return 'water';
  if (isWet && doings.some(({ deed, way }) => deed === 'dive' || way === 'water'))
    return roles.some(({ name }) => name === 'person' || (isAlive(name) && !SWIMMING.test(name))) ? 'bank' : 'water';
  // Sailors are on board, where nothing else is said of them.
  const isCrew =
    living.some(({ told }) => SAILOR.test(told)) &&
    roles.every(
      ({ name, high, isHidden }) => name === 'person' || isHidden || (high < 1.3 && (!isAlive(name) || PET.test(name))),
    );
  if (roles.some(({ name }) => name === 'shipmast')) return 'deck';
  // It has no ground below it.
  if (roles.some(({ name, isHidden }) => name === 'orbitalstation' && !isHidden)) return 'air';
  if (isCrew && !lands.length && !areOutside(roles) && !doings.some(({ tool }) => tool === 'shovel')) return 'deck';
  return 'flat';
}
/** These go to sea with them. */
const PET = /^(?:parrot|cat|dog|monkey|rat|mouse|seagull|raven)$/;
const SAILOR = /\b(?:pirate|sailor|buccaneer|corsair|helmsman)s?\b/;

const DEEP = /^(?:jellyfish|seahorse|starfish|squid|anglerfish)$/;
/** That is no place. */
const DIM = /^(?:the )?(?:dark|darkness|night|light|sunlight|rays?|sun|moonlight)$/;

/** Where people stand who see a ship. */
const SHORE = /(?:^| )(?:pier|dock|docks|quay|jetty|wharf|shore|beach|coast|seaside)$/;

const HAUNTING = /^(?:vampire|ghost|werewolf|zombie|skeleton|phantom|ghoul|banshee|wraith|mummy)$/;

/** Nobody leaves these in a meadow. */
const LAID = /^(?:candle|switchboard|desklamp|alarmclock|clock|radio|phone|typewriter|cup|musicbox)$/;
export const areLeftAtHome = ({ roles, lands }: { roles: readonly Role[]; lands: readonly string[] }) =>
  roles.some(({ name }) => LAID.test(name)) &&
  roles.every(({ name }) => !isAlive(name)) &&
  !areOutside(roles) &&
  lands.every(one => /^(?:smoke|steam|lights?|dark|darkness|night)$/.test(one));

const OUTSIDE =
  /^(?:bus|car|taxi|truck|train|policecar|van|horse|rock|well|tent|campfire|fountain|haystack|rainbow|sparkler|soccergoal|finishline|swingframe)$/;
/** No house stands in a room, and nobody has their bed beside a campfire. */
export const areOutside = (roles: readonly Role[]) =>
  roles.some(
    ({ name, isHidden }, id) =>
      (!isHidden || roles.some(({ on }) => on === id)) &&
      (isBuilding(name) || OUTSIDE.test(name) || (isTree(name) && name !== 'christmastree')),
  );

function homeFor(
  ground: Ground,
  roles: readonly Role[],
  place: string | undefined,
  isDomestic: boolean,
  doings: readonly Doing[],
  /** The wind is there, or the rain. */
  isOpen: boolean,
): string {
  // Nobody has a puddle at home.
  if (!place && doings.some(({ pose }) => pose === 'puddle')) return 'street';
  // Whoever climbs out of a window is seen from outside.
  const isOut = ({ deed, to = [], told = '' }: Doing) =>
    deed === 'exit' && roles[to[0] ?? -1]?.name === 'window' && /\bout\b/.test(told);
  if (ground === 'flat' && doings.some(isOut)) return 'street';
  if (!place && ground === 'flat' && doings.some(({ tool }) => tool === 'wateringcan')) return 'garden';
  // Nobody serves in a meadow.
  const isServant = roles.some(({ noun }) =>
    /^(?:maid|butler|servant|housekeeper|nanny|housewife|dad|daddy|mom|mum|grandma|grandpa|granny|grandmother|grandfather)$/.test(
      noun,
    ),
  );
  const hasHouse = roles.some(({ name, isHidden }) => isBuilding(name) && !isHidden);
  const isAtHome = isServant && !hasHouse && !isOpen && !roles.some(({ mount }) => mount);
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
  const written = roles.flatMap(({ told }) => writingFor(told)?.home ?? [])[0];
  if (written) return written;
  if (roles.some(({ name }) => arePremises(name))) return 'lane';
  if (roles.some(({ name }) => name === 'locker')) return 'corridor';
  if (roles.some(({ name }) => name === 'cryopod')) return 'spacestation';
  if (roles.some(({ name }) => name === 'headlights')) return 'road, night';
  // Whoever breaks in comes from the street.
  const isBreakIn = roles.some(({ noun }) => /^(?:thief|burglar|robber|intruder)$/.test(noun));
  if (isBreakIn && doings.some(({ deed, to = [] }) => deed === 'enter' && roles[to[0] ?? -1]?.name === 'door'))
    return 'street, night';
  // Nobody pins anything to the air.
  if (roles.some(({ name }) => name === 'wanted')) return 'tavern';
  // Hoards are hidden.
  if (roles.some(({ name }) => name === 'goldpile') && roles.some(({ name }) => name === 'dragon')) return 'cave';
  const isOutside = areOutside(roles);
  if (
    !isOutside &&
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
  if (ground === 'water') return roles.some(({ name }) => name === 'narrowboat') ? 'lake' : 'sea';
  if (ground === 'cliff') return 'sea';
  if (ground === 'gorge' && !place) return 'mountains';
  if (ground === 'bridge') return 'lake';
  if (ground === 'roof' || ground === 'gaps') return 'city';
  if (
    roles.some(({ name }) => /^(?:spaceship|ufo|satellite|orbitalstation)$/.test(name)) &&
    !roles.some(
      ({ name }) =>
        name === 'person' ||
        /^(?:skyscraper|house|barn|cottage|cabin|castle|castletower|church|car|cow|tree|oak)$/.test(name),
    )
  )
    return 'space';
  // Planets aren't in meadows.
  if (roles.some(({ name }) => name === 'planet') && roles.every(({ name }) => !isAlive(name))) return 'space';
  if (roles.some(({ name }) => name === 'lever')) return 'workshop';
  if (roles.some(({ name }) => name === 'evidenceboard')) return 'office';
  if (roles.some(({ name }) => name === 'lightbulb')) return 'basement';
  if (roles.some(({ name }) => name === 'skyscraper')) return 'city';
  if (roles.some(({ name }) => name === 'bed') && roles.some(({ noun }) => COURTLY.test(noun))) return 'castlechamber';
  // Nobody digs in a carpet.
  const isDug = doings.some(({ tool }) => tool === 'shovel');
  const stage = roles
    .filter(({ inside }) => inside === undefined)
    .map(({ noun }) => workplaces.get(noun) ?? homelands.get(noun))
    .find(one => one && (one === 'stage' || Object.hasOwn(rooms, one)));
  if (stage) return stage;
  // No tree stands in an office, and no rain falls there.
  const haunt = isDug || roles.some(({ mount }) => mount) ? undefined : hauntOf(roles);
  const isHauntedRoom = haunt !== undefined && isWalled(haunt);
  if (isHauntedRoom && !isOutside && !isOpen) return haunt;
  if (!isOutside && roles.some(({ name }) => name === 'bathtub')) return 'bathroom';
  if (!isOutside && roles.some(({ isIn }) => isIn)) return 'livingroom';
  // A witch has no sofa.
  if (roles.some(({ name }) => name === 'cauldron')) return 'hut';
  if (roles.some(({ name, isHidden }) => IN_STREETS.test(name) && !isHidden)) return 'street';
  if (roles.some(({ name }) => name === 'breadtray')) return 'bakery';
  if (roles.some(({ name }) => /^(?:jar|fridge|oven|stove|toaster|kettle|pan)$/.test(name))) return 'kitchen';
  // They have a runway.
  const isFlown = doings.some(({ deed }) => /^(?:land|soar|arrive|leave)$/.test(deed));
  if (isFlown && roles.some(({ name }) => /^(?:airplane|biplane)$/.test(name))) return 'road';
  // Tracks lead through the land.
  if (roles.some(({ name }) => name === 'train')) return 'meadow';
  const indoors = roles.find(
    ({ name }) =>
      !isOutside &&
      !isDug &&
      /^(?:bed|bookshelf|desk|gramophone|grandfatherclock|sofa|armchair|fireplace|wardrobe|piano|table|throne|door|oven|fridge|safe|curtain|chandelier|mirror|wallmirror|nightwindow|evidenceboard|saffronscale|letter|phone|laptop|computer|television|switchboard|painting|drawer|pillow|fishbowl|christmastree|rockingchair|doll|teddybear|cake|vase|teapot)$/.test(
        name,
      ),
  )?.name;
  if (!indoors && areLeftAtHome({ roles, lands: [] })) return 'livingroom';
  if (indoors === 'chandelier') return 'ballroom';
  if (indoors && roles.some(({ noun }) => /^(?:wizard|witch|mage|sorcerer|sorceress|warlock|alchemist)$/.test(noun)))
    return 'castlechamber';
  if (indoors && roles.some(({ noun }) => /^(?:astro|cosmo)naut$/.test(noun))) return 'shipinside';
  if (indoors && roles.some(({ noun }) => COURTLY.test(noun))) return indoors === 'throne' ? 'hall' : 'castlechamber';
  if (indoors) return indoors === 'bed' ? 'bedroom' : indoors === 'throne' ? 'hall' : 'livingroom';
  // Whoever eats does so at home, whatever they do at night.
  if (haunt && !isHauntedRoom && !doings.some(({ deed }) => deed === 'eat')) return haunt;
  // Whoever is in a cup is where cups are.
  const things = roles.filter(
    ({ name, isHidden, isIn }) => name !== 'person' && !isHidden && !isIn && hasHome(name as never),
  );
  const own = things
    .flatMap(({ name }) => homeOf(name as never))
    .find(one => one !== 'studio' && one !== 'tabletop' && one !== 'clouds' && one !== 'night');
  const trade = roles
    .map(({ noun, inside }) => (inside === undefined ? (homelands.get(noun) ?? workplaces.get(noun)) : undefined))
    .find(Boolean);
  // Nobody digs in planks.
  if (isDug && /^(?:harbour|sea|shipdeck)$/.test(trade ?? '')) return 'beach';
  // Nobody parks in a meadow.
  const isParked = roles.some(({ mount = '' }) => /\b(?:convertible|car|taxi|van|bus|truck)$/.test(mount));
  const isOnFoot = roles.some(({ name, mount, isHidden }) => name === 'person' && !mount && !isHidden);
  if (isParked)
    return isOnFoot || !doings.some(({ deed }) => /^(?:go|chase|leave|arrive)$/.test(deed)) ? 'street' : 'road';
  if (roles.some(({ noun }) => IN_TOWN.test(noun))) return 'street';
  // A frog is where the witch is.
  const isSmall = things.every(({ high }) => high < 0.5);
  return (
    (isSmall ? (trade ?? own) : (own ?? trade)) ??
    (isDomestic
      ? roles.some(({ name }) => /^(?:fence|bush|rosebush|doghouse)$/.test(name))
        ? 'garden'
        : 'livingroom'
      : !isDug && areTownsfolk(roles)
        ? 'street'
        : 'meadow')
  );
}
