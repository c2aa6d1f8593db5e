/*
 * Turns a sketch of people and things into the ordered list of placed units for a scene. Things
 * are taken step by step out of one shared list: special roles first, then background, hands and
 * walls, and finally whatever stands in the main row. Each step sees only what earlier ones left
 * over, so their order decides what a thing becomes. People are then built as figures, merged with
 * mounts, partners or stations, and passed with the remaining units to the row layout. Background
 * units come first in the result, an audience last.
 */
import type { PoseName } from '../../../art/bodies/body';
import { variationSeedOfPerson } from '../../../art/bodies/weightShift';
import { clothingItems } from '../../../art/creatures/kinds/otherThings';
import { landVehicles } from '../../../art/creatures/kinds/vehicles';
import { paintFullBody } from '../../../art/heads/portrait';
import { dice } from '../../../art/lib/light';
import { findBuildingSite } from '../../../art/places/land/sites';
import type { PlaceName } from '../../../art/places/scenes/places';
import { roomScenes as rooms } from '../../../art/places/scenes/rooms';
import { canAnimalWrapAroundThing, type DrawnThing as Drawn, drawHeldThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import {
  carriedUprightThings,
  handheldThings,
  seatPositionByThing,
  thingsHeldAloft,
  usualPositionOfThing,
  wingedAnimals,
} from '../../../art/things/thingProperties';
import { isSmall, type Posture } from '../acts/postures';
import { type PairAction, pairActions } from '../pairActions';
import { drawPairOfPeople, measurePairOfPeople } from '../pairs';
import type { Sketch, SketchPerson, SketchThing } from '../reading/sketch';
import { createAnimalAroundThing } from './around';
import { CENTAUR_SIZE, createCentaurUnit } from './centaur';
import { createPersonUnit, createUnitOfPeopleInAct, spaceForHeldThings } from './figures';
import { assignThingsToHands } from './hands';
import {
  joinUnitBehindAnother,
  joinUnitLeapingOverOthers,
  joinUnitsUnderShelter,
  paintStool,
  scaleMountToRider,
} from './joinedUnits';
import { arrangeAroundCentre, arrangeInOneOrTwoRows } from './lines';
import { createMonsterGrippingShip } from './monsterGrippingShip';
import { isThingDrawnBehindPerson } from './portrait';
import { createThingUnit, FIRE_AND_WATER_JETS } from './things';
import {
  isEmptyHanded,
  isHighInSky,
  isWaterPlace,
  type PlacedUnit,
  relativeThingHeight,
  type SceneContext,
  type SceneUnit,
} from './unit';

/**
 * Height of the ground line, measured from the top in picture heights; places not listed use 0.87.
 */
const GROUND_LEVELS: Partial<Record<PlaceName, number>> = {
  tabletop: 0.83,
  road: 0.9,
  desertcity: 0.93,
  underfoot: 0.72,
  coastroad: 0.9,
  terrace: 0.94,
  futurecity: 0.94,
  elvencity: 0.93,
  street: 0.92,
  sea: 0.84,
  lake: 0.76,
  poolhall: 0.73,
  city: 0.9,
  fishingvillage: 0.88,
  shipdeck: 0.9,
  shipbow: 0.9,
  windowsill: 0.84,
  harbour: 0.93,
  rooftop: 0.93,
  hilltop: 0.9,
  clifftop: 0.835,
  overlook: 0.95,
  balcony: 0.92,
  icerink: 0.9,
  wall: 0.81,
  land: 0.885,
};

/**
 * Foot of vessels that lie behind the main subject. A place listed here also makes such a vessel
 * count as afloat.
 */
const MOORINGS: Partial<Record<PlaceName, number>> = { harbour: 0.78, beach: 0.67, coast: 0.72, shore: 0.68 };

const MAX_PEOPLE_IN_BOAT = 3;

/** Maximum height of distant things, and the height of the ground there, in picture heights. */
const DISTANT = { tall: 0.16, foot: 0.635 };

/** How much larger things in the foreground are drawn than those behind them. */
export const MAX_NEARNESS = 3.5;

/**
 * The result is in picture widths: a lake in a picture 0.6 high has its ground at 0.6 × 0.76 =
 * 0.456.
 */
export const groundHeightOfScene = ({ canvas, place }: Pick<SceneContext, 'canvas' | 'place'>) =>
  canvas.depth * (GROUND_LEVELS[place] ?? 0.87);

/**
 * In these places small flying things form a swarm around the scene instead of standing in the
 * row.
 */
const FESTIVE = new Set<PlaceName>([
  'market',
  'street',
  'lane',
  'fairground',
  'temple',
  'courtyard',
  'village',
  'bridgedeck',
]);
const TREES = new Set<string>(['oak', 'appletree', 'blossomtree', 'autumntree', 'willow', 'palm', 'fir', 'baretree']);
/**
 * Things with open space below them, under which a unit can stand when the two are joined.
 */
const CANOPIES = new Set<string>(
  'mushroom oak appletree blossomtree autumntree willow palm umbrella canopy fir'.split(' '),
);

/** Half the width of the back wall of rooms. */
export const HALF_BACK_WALL = 0.33;

/**
 * In rooms, up to two of these or a door are moved to the back wall, away from the row of people.
 */
const ALONG_WALLS = new Set<string>([
  'fireplace',
  'wardrobe',
  'mirror',
  'fridge',
  'curtain',
  'bookshelf',
  'grandfatherclock',
  'christmastree',
  'oven',
]);

/**
 * Large ground things that are neither animals nor trees; only these can occupy a building site in
 * open land.
 */
const isBuilding = (one: SketchThing) =>
  relativeThingHeight(one) >= 1.7 &&
  usualPositionOfThing(one.name) === 'ground' &&
  !findAnimalHeadArea(one.name) &&
  !TREES.has(one.name);

/** Height of the worktop at the back wall of a room, in picture heights. */
const WORKTOPS: Partial<Record<PlaceName, number>> = { kitchen: 0.5, bakery: 0.53, workshop: 0.545, laboratory: 0.58 };

const IN_WALLS = new Set<string>(['window', 'clock']);

/**
 * A simple standing unit of height 1, so its scale is directly its height in the picture. People
 * right of the middle are mirrored, unless the stance brings its own flip, which overrides this.
 */
const bystander = (
  stance: Omit<Parameters<typeof paintFullBody>[1], 'x' | 'foot' | 'tall' | 'phase'>,
  lit: SceneContext['lit'],
): SceneUnit => ({
  wide: 0.4,
  high: 1,
  where: 'ground',
  name: 'person',
  loose: [],
  draw: (x, foot, scale, { canvas, phase }) => [
    paintFullBody(canvas, { flip: x > 0.5, ...stance, x, foot, tall: scale, phase }, lit),
  ],
});

/**
 * People in the background who react to the scene. Their height depends on what they share the
 * picture with, so that they do not compete with it. The random numbers come from the scene's
 * seed, so the same scene gives the same crowd.
 */
function crowd(
  { seed, lit, place, canvas: { depth } }: SceneContext,
  others: NonNullable<Sketch['crowd']>,
  ground: number,
  role: 'alone' | 'around people' | 'around things',
): PlacedUnit[] {
  const random = dice(seed + 3);
  const tall = { alone: 0.5, 'around people': 0.42, 'around things': 0.3 }[role];
  const isLoud = others.some(({ mouth }) => mouth === 'laugh' || mouth === 'anger');
  // Used in turn for people without a pose; someone holding a thing gets a holding pose whatever
  // else is set.
  const poses: PoseName[] = isLoud ? ['up', 'wave', 'clap'] : ['ease', 'stand', 'ponder'];
  return others.map((face, i) => ({
    unit: bystander(
      {
        face,
        pose: face.with
          ? thingsHeldAloft.has(face.with.name)
            ? 'reach'
            : 'hold'
          : ((face.pose as PoseName) ?? poses[i % poses.length]!),
        held: face.with && drawHeldThing(face.with),
      },
      { ...lit, gain: 0.5, rim: 0.2 },
    ),
    x: 0.06 + (i * 0.88) / (others.length - 1) + (random() - 0.5) * 0.05,
    foot: place === 'wall' ? ground : ground - (role === 'alone' ? 0 : 0.07) - (i % 2) * 0.03,
    scale: (tall + random() * 0.05) * Math.min(1, depth * 0.9),
    isFar: true,
  }));
}

/**
 * Spectators seen from behind along the lower edge. Their feet lie 0.29 below the picture at a
 * height of 0.46, so only the upper 0.17 shows, or 0.13 for every second one.
 */
const audience = ({ lit, canvas: { depth } }: SceneContext, others: NonNullable<Sketch['crowd']>): PlacedUnit[] =>
  others.map((face, i) => ({
    unit: bystander(
      { face, pose: i % 3 === 1 ? 'up' : 'ease', turn: 'behind', flip: false },
      { ...lit, gain: 0.4, rim: 0.5 },
    ),
    x: 0.04 + (i * 0.92) / Math.max(1, others.length - 1),
    foot: depth + 0.29 + (i % 2) * 0.04,
    scale: 0.46,
    isFar: true,
  }));

export function arrangeInRows(sketch: Sketch, scene: SceneContext): PlacedUnit[] {
  const { canvas, place, palette } = scene;
  const h = canvas.depth;
  const { seat, pose } = sketch;
  const way = sketch.people[0] && variationSeedOfPerson(sketch.people[0]);
  const isInBoat = /^(?:rowboat|canoe)$/.test(seat ?? '');
  // More people would stand on the water.
  const aboard = isInBoat ? sketch.people.slice(0, MAX_PEOPLE_IN_BOAT) : sketch.people;
  // Several people get consecutive numbers starting from the first one's seed, so that their
  // stances differ; a person alone keeps the usual one.
  const people = aboard.map((one, i, all) => (all.length > 1 ? { ...one, among: way! + i } : one));
  // Water animals without a gait are made to sit, so that they rest on the water.
  const things = sketch.things.map(one =>
    isWaterPlace(place) && usualPositionOfThing(one.name) === 'water' && !one.gait
      ? { ...one, gait: 'sit' as const }
      : one,
  );
  const hasHouse = things.every(({ on }) => !on) && things.some(one => relativeThingHeight(one) >= 2.3);
  const heights = things.filter(one => !one.on && findAnimalHeadArea(one.name)).map(relativeThingHeight);
  // Animals of comparable height: 1.6 and 0.4 pass with a ratio of 4, while 2 and 0.4 do not.
  const isFair = heights.length > 1 && Math.max(...heights) < 4.2 * Math.min(...heights);
  const power = people.length
    ? 0.95
    : things.some(({ isTurned, name }) => isTurned || name === 'waterjet')
      ? 0.6
      : hasHouse
        ? 0.9
        : isFair
          ? 0.95
          : 0.8;
  // Things still without a role. The original list stays untouched, because later tests ask what
  // the sketch contained and not what is left.
  const left = [...things];
  // Finds matching things and removes them, so that no later step can place them again. The
  // matches are collected before removal, which keeps the search from skipping entries. At most
  // nine are taken unless another limit is given.
  const take = (test: (one: SketchThing) => boolean, max = 9) => {
    const found = left.filter(test).slice(0, max);
    for (const one of found) left.splice(left.indexOf(one), 1);
    return found;
  };
  const all: PlacedUnit[] = [];
  // Whether something lies on this thing. Most background steps pass over such things, since their
  // load would lose its support.
  const isBase = (one: SketchThing) => things.some(({ on }) => on === one.name);
  const [cover] = take(one => Boolean(one.isOver), 1);
  const hurdles = take(one => Boolean(one.isHurdle));
  const [nest] = take(one => Boolean(one.isAround), 1);
  const isMoonlit = Boolean(sketch.isPlace) && things.every(({ name }) => name === 'moon');
  // If the picture consists only of sky things, they are its subject and stay in the main row
  // instead of shrinking to the upper corners.
  const isInAir = !people.length && things.every(isHighInSky) && !isMoonlit;
  const above = isInAir
    ? []
    : take(
        one =>
          isHighInSky(one) && !isBase(one) && one.name !== seat && (things.length + people.length > 1 || isMoonlit),
      );
  for (const [i, one] of above.entries())
    all.push({ unit: createThingUnit(one, scene, 0), x: i % 2 ? 0.2 : 0.8, foot: h * 0.29, scale: 0.22, isFar: true });

  // On a beach with people, a dolphin or swan swims behind them.
  const isOffshore = (one: SketchThing) =>
    people.length > 0 &&
    /^(?:beach|coast|shore)$/.test(place) &&
    (usualPositionOfThing(one.name) === 'under' ||
      (usualPositionOfThing(one.name) === 'water' && relativeThingHeight(one) < 0.95)) &&
    relativeThingHeight(one) >= 0.3 &&
    !one.isHeld &&
    one.name !== seat;
  // Up to three distant things go near the horizon, but only if something else remains as the
  // subject.
  for (const [i, one] of take(
    one => (one.isDistant || isOffshore(one)) && !isBase(one) && things.length + people.length > 1,
    3,
  ).entries()) {
    const unit = createThingUnit(one, scene, 0.8, [], [], [], i % 2 === 0);
    const scale = Math.min((DISTANT.tall * h) / unit.high, 0.36 / unit.wide);
    const isAfloat = unit.where === 'water';
    all.push({ unit, x: [0.8, 0.2, 0.5][i]!, foot: h * DISTANT.foot, scale, isFar: true, isAfloat });
  }

  const pair = people.length > 1 ? sketch.together : undefined;
  const seated = seat ? left.find(({ name }) => name === seat) : undefined;
  // A pair sits on the seat together and draws it as part of its own unit, so the seat is taken
  // out of the list. A mount stays there and later becomes a unit that includes its riders.
  const mount = pair ? undefined : seated;
  const bench = pair && seated && take(one => one === seated, 1)[0];
  // How many people the seat holds: three in a rowing boat or canoe, two inside other things, one
  // on a chair or similar seat, otherwise the number in the sketch or a default. The rest stand
  // beside it.
  const riders = mount
    ? people.slice(
        0,
        seatPositionByThing[mount.name]?.within
          ? isInBoat
            ? MAX_PEOPLE_IN_BOAT
            : 2
          : seatPositionByThing[mount.name]
            ? (sketch.seated ?? 1)
            : /chair$|^(?:throne|bed|suitcase|barrel|toilet|swing|stump)$/.test(mount.name)
              ? 1
              : (sketch.seated ?? 3),
      )
    : [];
  const station = take(one => one.name === sketch.station, 1)[0];
  const isTable = station && (station.name === 'table' || station.name === 'desk');
  // Small things not assigned elsewhere are put on the table, so they appear at the people's hands
  // and not on the floor. The entries are replaced by copies, so the sketch itself does not
  // change.
  if (isTable)
    for (const [i, one] of left.entries())
      if (!one.on && !one.isAloft && relativeThingHeight(one) < 0.4 && !isHighInSky(one))
        left[i] = { ...one, on: station.name };
  const isBusy = sketch.act !== undefined;
  // Small things stand on the worktop or on a small table if the people have no free hands for them.
  const { isClasped }: Partial<PairAction> = pair ? pairActions[pair] : {};
  const isLoose = (one: SketchThing) =>
    !one.on &&
    !one.isHeld &&
    !one.isBeside &&
    !isBase(one) &&
    usualPositionOfThing(one.name) === 'table' &&
    !handheldThings.has(one.name) &&
    !carriedUprightThings.has(one.name) &&
    !(one.name in clothingItems) &&
    !/ball$|^baby$/.test(one.name);
  const loose = (isBusy || isClasped) && Object.hasOwn(rooms, place) ? take(isLoose, 4) : [];
  const top = WORKTOPS[place];
  // Without a worktop a half-size table is added along with its load. The loop over bases further
  // down then builds both as one unit.
  if (loose.length && !top)
    left.push({ name: 'table', size: 0.5 }, ...loose.map(one => ({ ...one, on: 'table' as const })));
  for (const [i, one] of (top ? loose : []).entries()) {
    const unit = createThingUnit(one, scene, 0.95);
    all.push({ unit, x: [0.74, 0.3, 0.5, 0.62][i]!, foot: h * top!, scale: 0.4, isFar: true, isAtWall: true });
  }
  // Receives the take function and removes what people hold or wear from the list itself. The
  // results are indexed like the list of people, riders first.
  const { matter, worn, carried, isRaised, isBorne, isInBoth, isPair } = assignThingsToHands(take, sketch, {
    pair,
    mount,
    riders: riders.length,
  });
  const hasSmall = left.some(one => !one.on && relativeThingHeight(one) <= 0.75 && !one.isAloft && !isHighInSky(one));
  const hasFire = things.some(({ name, on }) => name === 'firebreath' && on);
  // In rooms, at most two doors or pieces of wall furniture leave the row, unless something lies
  // on them or they are the seat.
  const backed = Object.hasOwn(rooms, place)
    ? take(
        one =>
          (one.name === 'door' || ALONG_WALLS.has(one.name)) &&
          !one.on &&
          !one.isBeside &&
          !isBase(one) &&
          one.name !== seat,
        2,
      )
    : [];
  // What an octopus is behind must stay in the main row, since the two are merged into one unit
  // later.
  const prey = things.find(one => one.name === 'octopus' && one.behind)?.behind;
  // Large things move to the background only if people, small things or fire remain to be seen in
  // front. Lying animals, supports, the mount and things that are behind something else are kept
  // back for later steps.
  const behind =
    people.length || hasSmall || hasFire
      ? take(
          one =>
            ((isThingDrawnBehindPerson(one) &&
              !(findAnimalHeadArea(one.name) && /^(?:sleep|lie)$/.test(one.gait ?? ''))) ||
              ((isBusy || /^(?:run|walk)$/.test(pose ?? '')) &&
                !one.isHeld &&
                !one.isBeside &&
                one.name !== 'monster' &&
                relativeThingHeight(one) >= 0.95 &&
                !findAnimalHeadArea(one.name))) &&
            one.name !== mount?.name &&
            !(usualPositionOfThing(one.name) === 'under' && isWaterPlace(place)) &&
            one.name !== prey &&
            !one.on &&
            !isBase(one) &&
            !(one.behind && !people.length && (relativeThingHeight(one) < 1.7 || TREES.has(one.name))),
        )
      : [];
  // Up to four webs go to the corners, the first two at the top and the others at the bottom.
  for (const [i] of take(one => one.name === 'spiderweb' && people.length > 0, 4).entries())
    all.push({
      unit: createThingUnit({ name: 'spiderweb' }, scene, 0.9),
      x: [0.1, 0.9, 0.88, 0.12][i]!,
      foot: h * [0.24, 0.2, 0.98, 0.99][i]!,
      scale: 0.5,
      isFar: true,
    });
  for (const [i, one] of backed.entries()) {
    const unit = createThingUnit(one, scene, 0.95);
    const isDoor = one.name === 'door';
    const isAtEnd = isDoor && place === 'corridor';
    const isAlone = people.length + things.length === 1;
    const high = isDoor || isAlone ? 0.5 : 0.56;
    const scale = isAtEnd ? 0.25 * h : Math.min((high * h) / unit.high, (isAlone ? 0.46 : 0.32) / unit.wide);
    // Places the outer edge of the thing at the end of the back wall. With a width of 0.3 the
    // offset is 0.33 - 0.15 = 0.18, so the first stands at 0.68 and the second at 0.32.
    const aside = isAtEnd || (isAlone && place !== 'bedroom') ? 0 : HALF_BACK_WALL - (unit.wide * scale) / 2;
    const x = 0.5 + (i ? -aside : aside);
    // Doors end where the wall meets the floor. Tall furniture may stand further forward, so that
    // its top stays at 0.15 of the height or lower.
    const foot = isDoor ? 0.645 * h : Math.max(0.67 * h, 0.15 * h + unit.high * scale);
    all.push({ unit, x, foot, scale, isFar: true, isAtWall: true });
  }
  const hung =
    Object.hasOwn(rooms, place) && people.length + things.length > 1
      ? take(one => IN_WALLS.has(one.name) && !one.on && !isBase(one) && !one.isHeld && one.name !== seat, 2)
      : [];
  for (const [i, one] of hung.entries()) {
    const unit = createThingUnit(one, scene, 0.95);
    const scale = (one.name === 'window' ? 0.22 : 0.13) / unit.wide;
    all.push({ unit, x: i ? 0.26 : 0.74, foot: h * 0.43, scale, isFar: true, isShadeless: true });
  }
  for (const one of take(
    one => one.name === 'spiralstairs' && Object.hasOwn(rooms, place) && !one.on && !isBase(one) && one.name !== seat,
    1,
  )) {
    const unit = createThingUnit(one, scene, 0.95);
    const scale = (0.86 * h) / unit.high;
    all.push({ unit, x: people.length ? 0.76 : 0.6, foot: h * 0.82, scale, isFar: true });
  }
  const ground = groundHeightOfScene(scene);
  // Rugs must not stand in the row like other things. The first is spread under the people at 0.84
  // of the width; any others are removed without being drawn.
  for (const [i, one] of take(
    one => people.length > 0 && one.name === 'rug' && !one.on && !one.isHeld && !isBase(one) && one.name !== seat,
  ).entries()) {
    const unit = createThingUnit(one, scene, 0.95);
    if (!i) all.push({ unit, x: 0.5, foot: ground + 0.03 * h, scale: 0.84 / unit.wide, isFar: true });
  }
  // On a stage or balcony the crowd becomes an audience in front of the people instead of
  // bystanders behind them.
  const isPlayed = (place === 'stage' || place === 'balcony') && people.length > 0;
  const role = people.length ? 'around people' : things.length ? 'around things' : 'alone';
  if (sketch.crowd && !isPlayed) all.push(...crowd(scene, sketch.crowd, ground, role));
  // Open land offers a place for a building; without people and with fewer than three things left,
  // a different choice of site is allowed.
  const site =
    palette.land && place === 'land'
      ? findBuildingSite(palette.land, scene.seed, !people.length && left.length < 3)
      : undefined;
  const isSited = (one: SketchThing) =>
    site !== undefined && isBuilding(one) && !one.on && !isBase(one) && one.name !== seat;
  // Buildings may come from the background list or from what is left. Of these the first three are
  // drawn, the first on the site itself, the others beside it at 0.7 of the fitted scale.
  const sited = [...behind.filter(isSited), ...take(isSited)];
  for (const [i, one] of sited.slice(0, 3).entries()) {
    const unit = createThingUnit(
      one,
      scene,
      0.8,
      take(other => other.on === one.name),
    );
    const scale =
      Math.min((site!.high * h) / unit.high, site!.wide / unit.wide) * (i ? 0.7 : Math.min(1, one.size ?? 1));
    all.push({
      unit,
      x: site!.x + (i % 2 ? -0.26 : i ? 0.2 : 0),
      foot: h * site!.y + 0.008,
      scale,
      isFar: true,
      isShadeless: true,
    });
  }
  // High enough to act as no limit; each background thing on the ground can lower it.
  let largest = 9;
  for (const [i, one] of behind.filter(one => !sited.includes(one)).entries()) {
    const unit = createThingUnit(one, scene, 0.8, [], [], [], true);
    const part = sketch.isPlace && !people.length ? 0.66 : 1;
    const isAloft = unit.where === 'sky' || unit.where === 'space';
    const isAbove = isAloft && people.length > 0;
    // Fitted to height and width. Things in the air get less height, especially above people, and
    // several background things get less width each so that they can share the picture.
    const scale =
      part *
      Math.min(
        ((isAbove ? 0.24 : isAloft ? 0.38 : 0.74) * h) / unit.high,
        (hasFire || (people.length && h < 0.85 && one.name in landVehicles) ? 0.54 : behind.length > 1 ? 0.6 : 0.84) /
          unit.wide,
      );
    all.push({
      unit,
      x:
        people.length && unit.wide < unit.high * 0.62
          ? i % 2
            ? 0.13
            : 0.87
          : i % 2
            ? 0.31
            : Math.min(hasFire ? 0.78 : 0.6, 0.98 - (unit.wide * scale) / 2),
      foot: isAbove
        ? h * 0.28
        : isAloft
          ? h * 0.42
          : unit.where === 'water' && MOORINGS[place]
            ? h * MOORINGS[place]
            : ground - h * 0.03,
      scale,
      isFar: true,
      isAfloat: unit.where === 'water' && (MOORINGS[place] !== undefined || isWaterPlace(place)),
    });
    const isHouse =
      !people.length && !findAnimalHeadArea(one.name) && relativeThingHeight(one) >= 1.7 && things[0] === one;
    // Ties the foreground to the background. A thing at scale 0.3 allows 0.3 × 3.5 = 1.05 in front
    // of it, but with people only 0.46, the lower bound that keeps them recognisable; at 0.5
    // people may reach 0.6.
    if (!isAloft)
      largest = Math.min(largest, isHouse ? 0.5 : people.length ? Math.max(0.46, scale * 1.2) : scale * MAX_NEARNESS);
  }

  const isTowering = left.some(
    one => !one.on && relativeThingHeight(one) >= 1.7 && usualPositionOfThing(one.name) === 'ground',
  );
  // Small flying things leave the row if something large or lively can be circled; otherwise they
  // stay and are placed like other units.
  const flyers =
    isTowering || sited.length || behind.length || FESTIVE.has(place) || (palette.land?.hasKeep && !people.length)
      ? take(
          one =>
            !one.on &&
            !isBase(one) &&
            (usualPositionOfThing(one.name) === 'sky' || wingedAnimals.has(one.name)) &&
            relativeThingHeight(one) <= 0.36 &&
            !one.isHeld,
        )
      : [];
  // Without people, a tree behind something is drawn in the background, and whatever stands in
  // front gets at most 95 percent of its scale.
  for (const one of take(one => !people.length && one.behind !== undefined && TREES.has(one.name), 1)) {
    const unit = createThingUnit(one, scene, 0.62);
    const scale = (0.86 * h) / unit.high;
    all.push({ unit, x: 0.56, foot: ground - 0.03 * h, scale, isFar: true });
    largest = Math.min(largest, scale * 0.95);
  }
  const units: SceneUnit[] = [];
  // After this the list contains only things that lie on something; each base collects its own in
  // the loop below.
  const bases = take(one => !one.on);
  const backs = new Map<SceneUnit, string>();
  for (const base of bases) {
    const lying = take(one => one.on === base.name);
    // Things lying on the load are moved onto the base itself at 0.6 of their size, since a unit
    // handles only one level. A cup on a book on a table becomes a smaller cup on the table.
    lying.push(
      ...take(one => lying.some(({ name }) => name === one.on)).map(one => ({
        ...one,
        on: base.name,
        how: undefined,
        size: 0.6 * (one.size ?? 1),
      })),
    );
    // If nothing lies on the base, one thing it holds is looked up in the full list, because an
    // earlier step may have removed it from the other.
    const above = lying.length
      ? lying
      : things
          .filter(one => one.on === base.name && one.how === 'held' && !FIRE_AND_WATER_JETS.has(one.name))
          .slice(0, 1);
    const isMet =
      people.length > 0 &&
      (!base.gait || base.gait === 'howl') &&
      !isBusy &&
      !/^(?:run|walk)$/.test(pose ?? '') &&
      relativeThingHeight(base) >= 0.5 &&
      findAnimalHeadArea(base.name)?.isSide;
    // Turns a mount or animal round so that it faces the people: when the sketch asks for it, when
    // riders face each other, or when a large animal meets people who are standing still.
    const looksBack =
      Boolean(base.isTurned) ||
      (base === mount && pose === 'ride' && Boolean(sketch.isFacing) && people.length > 1) ||
      Boolean(isMet && base !== mount) ||
      (Boolean(sketch.isFacing) && people.length > 0 && base !== mount && findAnimalHeadArea(base.name) !== undefined);
    const coil = above.find(
      one =>
        one.how === 'around' ||
        (base.name === 'goldpile' && above.length === 1 && !people.length && canAnimalWrapAroundThing(one.name)),
    );
    // An animal coiled around the base needs its own unit; if none can be made, the two are built
    // like any other thing with a load.
    const own =
      (coil && createAnimalAroundThing(base, coil, scene, power)) ??
      createThingUnit(
        base,
        scene,
        power,
        above,
        base === mount ? riders : [],
        carried.map((one, i) => ({ ...one, ...worn[i] })),
        looksBack,
        base.isStage && base === mount && pose !== 'stand' ? pose : sketch.gesture,
      );
    // People standing next to a mount need it in proportion to them, so its scale is adjusted;
    // giant mounts keep their size.
    const isBeside = base === mount && people.length > riders.length && !base.isGiant;
    const unit = isBeside ? scaleMountToRider(own) : own;
    units.push(unit);
    if (base.behind) backs.set(unit, base.behind);
  }
  // The station is built apart from the other units because it is joined with the people working
  // at it. Its load is reduced as well, so that it leaves room for hands.
  const atStation =
    station &&
    createThingUnit(
      {
        ...station,
        size:
          station.name === 'anvil'
            ? 0.6
            : station.name === 'wheel' && people[0]?.build === 'child'
              ? 0.4
              : station.name === 'wheel' || isTable
                ? 0.7
                : 1,
      },
      scene,
      power,
      take(one => one.on === station.name).map(one => ({
        ...one,
        size: (one.size ?? 1) * (isTable || station.name === 'anvil' ? 0.55 : 1),
      })),
    );
  // Whatever is still left, such as a thing whose support was not found, becomes a unit of its
  // own.
  for (const one of left) units.push(createThingUnit(one, scene, power));
  const others = people.slice(riders.length);
  // The first matching rule wins. Pushing comes before a person's own pose, and that before the
  // pose for the station or for carrying. The index is shifted by the riders, because the lists of
  // carried things cover everyone.
  const stanceOf = (face: SketchPerson, i: number): Posture | undefined => {
    const at = riders.length + i;
    if (mount && (mount.name === 'wheelchair' || sketch.isPushed)) return 'push';
    if (face.pose && pose !== 'ride' && !station) return face.pose;
    if (pose === 'ride' || (pose === 'sit' && riders.length > 0 && !station)) return undefined;
    if (isTable && pose !== 'stand' && pose !== 'doze') return 'sit';
    if (pose === 'kneel' && i > 0) return 'stand';
    if (station?.name === 'anvil' && !isEmptyHanded(carried[at]!)) return 'strike';
    if (station && pose === 'sit' && others.length === 1) return 'hold';
    if (isInBoth[at] && pose !== 'lift') return 'carry';
    const own = pose === 'sit' && !carried[at]!.grasps ? (sketch.gesture ?? pose) : pose;
    return own ?? (isRaised[at] ? 'reach' : isBorne[at] ? 'bear' : undefined);
  };
  const figures = others.map((face, i) => {
    const at = riders.length + i;
    if (face.isCentaur) return createCentaurUnit(face, /^(?:ride|run|walk)$/.test(pose ?? ''), carried[at]!, scene);
    // From the second person on, figures are mirrored to face the first. People who run, walk or
    // doze keep the same direction unless they are meeting.
    const flip = i > 0 && others.length > 1 && (sketch.isMeeting || !/^(?:run|walk|doze)$/.test(pose ?? ''));
    const more = { ...worn[at], isPair: isPair[at] };
    return createPersonUnit(face, stanceOf(face, i), carried[at]!, scene, flip, sketch.isFlying, more);
  });
  // Merges a unit with the one it is behind, looking for the first of that name that is not itself
  // behind something. If there is none, it stays separate in the row. An octopus behind a vessel
  // gets the gripping version.
  for (const [back, name] of backs) {
    const front = units.findIndex(one => one.name === name && one !== back && !backs.has(one));
    if (front < 0) continue;
    const grip = back.name === 'octopus' && usualPositionOfThing(units[front]!.name as SketchThing['name']) === 'water';
    if (grip) {
      const { colour = '#C85A8A' } = things.find(one => one.name === back.name) ?? {};
      units[front] = createMonsterGrippingShip(back, units[front]!, colour, scene);
    } else units[front] = joinUnitBehindAnother(back, units[front]!, !CANOPIES.has(back.name) && name !== 'tallgrass');
    units.splice(units.indexOf(back), 1);
  }
  if (pair) {
    const smallCount = people.slice(0, 2).filter(isSmall).length;
    const measures = measurePairOfPeople(pair, smallCount);
    // Replaces the first two figures by one. The later entries override the measures, so held
    // things, very large people and centaurs widen the unit step by step, and the space stays
    // large enough for what is drawn.
    figures.splice(0, 2, {
      ...measures,
      ...(carried.some(one => one.grasps) && {
        wide: measures.wide + 0.44,
        high: Math.max(measures.high, ...carried.map(one => spaceForHeldThings(one, smallCount === 2 ? 0.62 : 1).high)),
      }),
      ...(people.some(({ size }) => (size ?? 1) > 1.2) && {
        high: pair === 'shoulder' ? 2.1 : Math.max(...people.map(({ size }) => size ?? 1)) * 1.04,
        wide: 1.25,
      }),
      ...(people.some(({ isCentaur }) => isCentaur) && {
        wide: measures.wide + CENTAUR_SIZE.back * 1.5,
        high: CENTAUR_SIZE.high,
      }),
      where: 'ground',
      name: 'person',
      loose: [],
      isUpright: !bench && !['tug', 'fight', 'punch', 'wrestle', 'play', 'propose', 'kneel'].includes(pair),
      draw: (x, foot, scale, { canvas, phase, part }) =>
        drawPairOfPeople(
          canvas,
          {
            name: pair,
            faces: [people[0]!, people[1]!],
            held: carried,
            things: matter,
            seat: bench,
            sizes: people.map(({ size }) => size ?? 1),
            toolOf: sketch.toolOf,
          },
          { x, foot, scale, phase, part },
          scene.lit,
          (at, high) => paintStool(canvas, at, foot, scale, scene, high),
        ),
    });
  }
  const hasOwn = (name: Drawn['name']) => units.findIndex(one => one.name === name && !one.isTaken);
  // If each person has a mount, those who are not riders yet get their own. The spare unit is
  // removed for each one, since the new unit already contains the mount; when riding, a mount is
  // created even if none is spare.
  if (
    mount &&
    !sketch.isPushed &&
    !seatPositionByThing[mount.name]?.within &&
    (pose === 'ride' || hasOwn(mount.name) >= 0)
  )
    for (const [i, face] of others.entries()) {
      const spare = hasOwn(mount.name);
      if ((face.pose && face.pose !== pose) || (pose !== 'ride' && spare < 0)) continue;
      const own = createThingUnit(mount, scene, power, [], [face], [carried[riders.length + i] ?? {}]);
      figures[i] = mount.isGiant ? own : scaleMountToRider(own);
      if (spare >= 0) units.splice(spare, 1);
    }
  if (isBusy) {
    // A pair already occupies the first place as one unit, so the act starts with the third person
    // and the second place in the list.
    const [from, at] = pair ? [2, 1] : [0, 0];
    const actors = others.slice(from);
    const by = sketch.act!.by ?? actors.length;
    const rest = actors.slice(by);
    // The people not in the act are replaced first. They come later in the list, so the act's
    // places are still valid afterwards: of five people with two acting, places 2 to 4 become one
    // unit, then 0 and 1.
    if (sketch.meanwhile && rest.length)
      figures.splice(
        at + by,
        rest.length,
        createUnitOfPeopleInAct(rest, { ...sketch.meanwhile, isTurned: true }, scene),
      );
    figures.splice(at, by, createUnitOfPeopleInAct(actors.slice(0, by), sketch.act!, scene, worn.slice(from)));
  }
  if (nest && figures[0]) figures[0] = joinUnitBehindAnother(createThingUnit(nest, scene, power), figures[0], false);
  const [first, second] = figures;
  // Two people stand on either side of the station, which is narrowed to bring them closer. One
  // person is joined with it into a single unit, stored back among the figures so that the layout
  // still recognises it as a person.
  if (atStation && first && second) {
    atStation.wide *= 0.8;
    units.unshift(first, atStation, second, ...figures.slice(2));
  } else if (atStation && first) {
    // The lid of a piano would hide the person behind it.
    const [back, front] = station?.name === 'piano' ? [atStation, first] : [first, atStation];
    figures[0] = joinUnitBehindAnother(back, front, false);
    units.unshift(figures[0]);
  } else units.unshift(...figures);

  // In "a girl watches her dog jump over a fence", the dog jumps.
  const leaping = Math.max(
    0,
    units.findIndex(({ name }) => findAnimalHeadArea(name)),
  );
  const jumper = units[leaping];
  if (hurdles.length && jumper)
    units[leaping] = joinUnitLeapingOverOthers(
      jumper,
      hurdles.map(one => createThingUnit(one, scene, power)),
    );
  // With nobody to hold it, an umbrella is drawn as a free-standing canopy with more room below.
  const isHandless = !people.length && cover?.name === 'umbrella';
  // Replaces the row by one sheltered unit. The units are handed over as a copy, because the same
  // call empties their list.
  if (cover && units.length)
    units.splice(
      0,
      units.length,
      joinUnitsUnderShelter(
        [...units],
        createThingUnit(isHandless ? { ...cover, name: 'canopy' } : cover, scene, power),
        isHandless ? 0.7 : 0.46,
      ),
    );

  // People sitting beside a mount are arranged with it in the middle, by naming it as the unit
  // between them.
  const isFlanked = mount !== undefined && figures.length > 1 && pose === 'sit' && !sketch.between;
  // Reverses the order from left to right, so that the pursuer follows behind.
  if (sketch.isChased) units.reverse();
  const swarm = arrangeAroundCentre(
    flyers.map(one => createThingUnit(one, scene, 0.62)),
    h,
  );
  // The background comes first, then the swarm and the main rows, and the audience last, since it
  // sits nearest to the viewer.
  return [
    ...all,
    ...swarm,
    ...arrangeInOneOrTwoRows(units, {
      sketch: isFlanked ? { ...sketch, between: mount.name } : sketch,
      scene,
      things,
      figures,
      behind: [...behind, ...backed],
      above,
      ground,
      largest,
      atStation,
    }),
    ...(sketch.crowd && isPlayed ? audience(scene, sketch.crowd) : []),
  ];
}
