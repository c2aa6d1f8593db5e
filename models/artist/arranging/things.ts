/*
 * Turns a thing, with whatever lies on it and whoever rides it, into a unit that a scene can place
 * and paint. Sizes are worked out first in the units of the thing's own drawing, where y grows
 * downwards, and `per` converts them into scene sizes. The unit reports its width, height and
 * place, and its `draw` closure uses the same numbers later, together with the position and scale
 * it is given. Painting happens at once and in order, from the farthest layer to the nearest, and
 * the results are returned as a list.
 */
import { isShortBuild, type PoseName } from '../../../art/bodies/body';
import { person } from '../../../art/bodies/person';
import { isGait } from '../../../art/bodies/steps';
import { INK_COLOUR } from '../../../art/creatures/kinds/drawingKit';
import { glassCaseInteriors as cases } from '../../../art/creatures/kinds/glassCases';
import { findOarHandle } from '../../../art/creatures/kinds/vehicles';
import { paintFullBody } from '../../../art/heads/portrait';
import type { LightCanvas } from '../../../art/lib/light';
import { paintLitDrawing as put } from '../../../art/lib/lighting';
import { roomScenes as rooms } from '../../../art/places/scenes/rooms';
import { measureThing, paintThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { findUpperEdgeOfThing } from '../../../art/things/holding';
import {
  containerRimWidths,
  findCornerPoint,
  findHangingPoint,
  handheldThings,
  openContainers,
  perchPointsByThing,
  seatPositionByThing,
  thingHeight,
  thingsThatCanMove,
  topSurfaceHeightOfThing,
  usualPositionOfThing,
} from '../../../art/things/thingProperties';
import { CHILD_SCALE } from '../acts/actObjects';
import { isSmall, type Posture } from '../acts/postures';
import type { SketchPerson, SketchThing } from '../reading/sketch';
import { isWatersidePlace, paintWaterForDrinkingAnimal } from './pool';
import { paintLyingPerson, paintPersonLyingBehindBack, THINGS_TO_LIE_ON } from './reclined';
import {
  displayHeightOfThing,
  type HeldItems,
  isEmptyHanded,
  isWaterPlace,
  relativeThingHeight,
  type SceneContext,
  type SceneUnit,
} from './unit';

/**
 * These start at the mouth, are centred on its height and turn with the animal, whereas other
 * things on top keep their own direction.
 */
export const FIRE_AND_WATER_JETS = new Set<string>(['firebreath', 'waterjet']);

/**
 * Someone who sits in one of these takes the driving pose, unless a gesture is given or a hand
 * already grasps something.
 */
const DRIVEN = new Set<string>(['tractor', 'convertible', 'car', 'sportscar', 'taxi', 'policecar', 'biplane']);

/**
 * Several riders in these are centred on the car rather than on the driver's seat.
 */
const ROOFED = new Set<string>(['taxi', 'policecar']);
/**
 * Cuts the drawing at the hip. A body is 1000 units tall with its feet at 0, and the seated pose
 * has its hip at 0.23 of that, hence -230.
 */
const aboveSeat: typeof person = (face, stance) =>
  `<clipPath id="seated"><path d="M-600 -1200H600V-230H-600Z"/></clipPath><g clip-path="url(#seated)">${person(face, stance)}</g>`;

/**
 * With riders, these claim no more width than half a rider's height, so the drawing may run on
 * past the unit's edges.
 */
const ENDLESS = new Set<string>(['stonewall', 'fence', 'branch', 'viaduct', 'bridge']);

/** Drawings of the same thing, closed and open. */
const LIDS: readonly (readonly [SketchThing['name'], SketchThing['name']])[] = [
  ['chest', 'treasure'],
  ['coffin', 'opencoffin'],
];
/**
 * Below 0.3 the closed drawing is chosen, from 0.3 on the open one: 'chest' at 0.2, 'treasure' at
 * 0.5. A negative value, or a name without a pair, leaves the name as it is.
 */
const stateOfLid = (name: SketchThing['name'], opened = -1) =>
  (opened >= 0 && LIDS.find(lid => lid.includes(name))?.[opened < 0.3 ? 0 : 1]) || name;

const UNLIT = { isBurning: false };
/**
 * Limits the height through the width: a drawing 900 wide and 300 high may become 0.8 high at
 * most, since 2.4 × 300 / 900 = 0.8.
 */
const MAX_ANIMAL_LENGTH = 2.4;

/**
 * A number rather than a boolean, so that riders can be sorted by subtraction.
 */
const wingsOf = ({ wear }: SketchPerson) => Number(wear?.includes('wings') ?? false);

/**
 * Share of its own width by which the middle of a thing turned by 90 degrees lies ahead of the
 * mouth.
 */
const MOUTH_TO_BLADE_MIDDLE = 0.32;

/**
 * Held things taller than this are not put in the mouth but at the middle of the animal's lower
 * edge.
 */
const MAX_HEIGHT_IN_MOUTH = 0.36;

/**
 * Riders and `held` belong together by index. The sizes in the result are for a scale of 1; `draw`
 * multiplies them by the scale it receives.
 */
export function createThingUnit(
  thing: SketchThing,
  scene: SceneContext,
  power: number,
  above: SketchThing[] = [],
  riders: SketchPerson[] = [],
  held: readonly HeldItems[] = [],
  looksLeft = false,
  gesture?: Posture,
): SceneUnit {
  const { lit } = scene;
  const box = measureThing(thing);
  const isReduced = (thing.size ?? 1) < 1 && above.length === 1;
  const isStuck = above.some(({ turn }) => turn === 180);
  const isLow = thing.name === 'rock' && (isStuck || above.some(one => findAnimalHeadArea(one.name)));
  // Something large on top makes its support grow: a support of 0.2 under a thing of 1 becomes
  // 0.55 high. Things that are hung, laid or held don't count.
  const tall = Math.max(
    displayHeightOfThing(thing, power) * (isLow ? 0.62 : 1),
    ...above.map(one =>
      /^(?:hung|laid|held)$/.test(one.how ?? '') ? 0 : displayHeightOfThing(one, power) * (isReduced ? 0.2 : 0.55),
    ),
  );
  const isBeast =
    !riders.length &&
    !above.length &&
    thingHeight(thing.name) >= 1.3 &&
    Boolean(findAnimalHeadArea(thing.name, thing.gait)?.isSide);
  // Wide drawings in close views are lowered until their width fits. Riders switch this off,
  // because the thing's size then has to suit them.
  const high =
    power > 0.9 && !riders.length
      ? Math.min(tall, ((isBeast ? MAX_ANIMAL_LENGTH : 1.7) * Math.min(1, thing.size ?? 1) * box.height) / box.width)
      : tall;
  const usual = seatPositionByThing[thing.name];
  // A seat used by small riders only is resized for them. Animals and things one sits inside are
  // left out.
  const isForChild =
    usual !== undefined &&
    !usual.within &&
    !findAnimalHeadArea(thing.name) &&
    riders.length > 0 &&
    riders.every(isSmall);
  const fit = isForChild ? CHILD_SCALE : 1;
  // `fit` divides the rider's size here and multiplies `per` below, so it cancels out for the
  // rider and only the thing changes.
  const own = usual && { ...usual, tall: usual.tall / fit };
  const ridden = riders.length ? own : undefined;
  // A low thing that is ridden takes its scale from the rider, who becomes 0.95 tall. If the rider
  // measures 380 units, `per` is 0.0025 and a thing of 100 units is 0.25 high.
  const per = ridden && !ridden.within && box.height < 150 ? 0.95 / ridden.tall : (high * fit) / box.height;
  const isGrown =
    power === 1 && own && !own.within && box.height >= 150 && findAnimalHeadArea(thing.name) !== undefined;
  // Ensures that the rider of a larger animal is at least 0.88 tall in the closest view, by
  // enlarging the rider and not the animal.
  const seat = isGrown ? { ...own, tall: Math.max(own.tall, 0.88 / per) } : own;
  const isIn = above.some(one => one.isIn) && containerRimWidths[thing.name] !== undefined;
  const isVessel = isIn && openContainers.has(thing.name);
  // Parts of the drawing that would get in the way of what is added: the usual contents of a
  // vessel, panes in front of riders, or pieces where something else will lie.
  const hidden = isVessel
    ? ['steam', 'eggs', 'chopsticks']
    : riders.length
      ? ['panes', ...(above.length ? ['pieces', 'bird'] : [])]
      : above.length
        ? ['pieces', 'bird']
        : [];
  const isLitter = isVessel && above.length > 2;
  const isHatched = isVessel && thing.name === 'egg';
  const base = hidden.length
    ? { ...thing, less: [...(thing.less ?? []), ...hidden], ...(isHatched && { cut: containerRimWidths.egg }) }
    : thing;
  const isResting = /^(?:sleep|lie)$/.test(thing.gait ?? '') && findAnimalHeadArea(thing.name) !== undefined;
  // Height of the surface that carries things. The more specific cases must come first, since a
  // sleeping animal or a filled container has a different surface from the usual one. The small
  // additions sink things slightly into the edge, so no gap shows.
  const top = isResting
    ? box.y + box.height * 0.16
    : isIn
      ? containerRimWidths[thing.name]!
      : thing.less?.includes('shell')
        ? 104
        : (topSurfaceHeightOfThing(thing.name) ??
          containerRimWidths[thing.name] ??
          (findAnimalHeadArea(thing.name, thing.gait)?.isSide
            ? box.y + box.height * findUpperEdgeOfThing(thing.name, -box.x / box.width) + 8
            : box.y + 6));
  // `thingHeight` gives the true proportion: with a height of 0.5 and a drawing of 200 units, a
  // person of 0.95 is 380 units tall.
  const upright = { at: [0, top] as const, tall: (0.95 * box.height) / thingHeight(thing.name), pose: 'ease' as const };
  // If the first of several riders is the only one holding something, it passes to the last one;
  // the others get empty entries so that the indexes still match.
  const hands =
    riders.length > 1 && held[0] && !isEmptyHanded(held[0]) && held.slice(1).every(isEmptyHanded)
      ? [...riders.slice(1).map(() => ({})), held[0]]
      : held;
  const isSide = findAnimalHeadArea(thing.name, thing.gait)?.isSide;
  // The rider of an animal that looks at the viewer sits behind its head.
  const isFrontal = !isSide && !seat && findAnimalHeadArea(thing.name, thing.gait) !== undefined;
  const back = isSide
    ? ([box.x + box.width * 0.4, top + box.height * 0.16] as const)
    : ([0, top + (isFrontal ? box.height * 0.24 : 0)] as const);
  // The first case that applies wins: prey, stage, the seat known for this thing, then positions
  // guessed from its shape. Without riders this is `false`, which later code tests before using
  // it. Position and height are in the thing's drawing units.
  const sitter =
    riders.length > 0 &&
    (thing.hasPrey
      ? {
          at: [box.x + box.width * 0.56, box.y + box.height * 0.95] as const,
          tall: box.height * 0.6,
          pose: 'caught' as PoseName,
        }
      : thing.isStage
        ? upright
        : (seat ??
          (isFrontal || (thing.isGiant && !isSide)
            ? { at: back, tall: Math.max(120, box.height * 1.1), pose: 'ride' as const }
            : undefined) ??
          (usualPositionOfThing(thing.name) === 'sky' && thingHeight(thing.name) < 0.2
            ? { at: back, tall: box.height * 1.15, pose: 'ride' as const }
            : undefined) ??
          (isSide
            ? {
                at: [box.x + box.width * 0.45, top + box.height * 0.04] as const,
                tall: box.height * 1.1,
                pose: 'ride' as const,
              }
            : { at: back, tall: Math.min(820, Math.max(470, upright.tall)), pose: 'sit' as const })));
  const glass = thing.name in cases ? cases[thing.name as keyof typeof cases] : undefined;
  // Shares of the height and width that something inside may fill.
  const inner = glass ?? (thing.name === 'cage' ? { high: 0.56, wide: 0.7 } : undefined);
  const isFlat = box.width > box.height * 1.9 && !inner;
  // Finds the height of each thing on top, in scene sizes like `high`. The early returns are
  // special cases whose size depends on the support alone; the rest are compared with it by their
  // true heights.
  const resting = above.map(one => {
    const own = measureThing(one);
    if (one.how === 'hung') return { one, box: own, high: box.height * per * 0.17 };
    if (one.how === 'laid') return { one, box: own, high: Math.min(box.height * 0.55, box.width * 0.3) * per };
    if (one.how === 'held') {
      // A scale, not a height. The smaller of this and the one allowed by the width is taken, so a
      // held thing exceeds neither limit.
      const small =
        (box.height * per * (relativeThingHeight(one) < 0.3 && !handheldThings.has(one.name) ? 0.42 : 0.56)) /
        own.height;
      return {
        one,
        box: own,
        high:
          Math.min(small, (box.width * per * (thingHeight(one.name) <= 0.12 || one.turn ? 0.34 : 0.7)) / own.width) *
          own.height,
      };
    }
    // Width for one thing. A litter stands in two rows, so five young ones need three columns and
    // each gets 1.1 / 3 of the vessel's width.
    const room = isLitter
      ? (box.width * per * 1.1) / Math.ceil(above.length / 2)
      : (box.width *
          per *
          (isVessel
            ? above[0]?.gait === 'sleep'
              ? 1.1
              : above[0] && findAnimalHeadArea(above[0].name)?.isSide
                ? 0.86
                : 0.56
            : 0.92)) /
        above.length;
    // An animal in a seat is measured against the person who would normally sit there.
    const carried =
      seat && findAnimalHeadArea(one.name) ? seat.tall * (relativeThingHeight(one) < 0.25 ? 0.32 : 0.5) * per : 0;
    // Here the width alone decides: an animal fills 86% of its room on the rug, however tall that
    // makes it.
    if (/^(?:rug|blanket)$/.test(thing.name) && findAnimalHeadArea(one.name) && !riders.length)
      return { one, box: own, high: (room * 0.86 * own.height) / own.width };
    if (inner)
      return {
        one,
        box: own,
        high: Math.min(inner.high * high, (box.width * per * inner.wide * own.height) / own.width),
      };
    // Tiny things on an animal ignore true proportions and get 36% of its height.
    if (findAnimalHeadArea(thing.name) && thingHeight(one.name) <= 0.14 && (one.size ?? 1) <= 1)
      return { one, box: own, high: high * 0.36 };
    const near = thing.name === 'viaduct' ? 0.9 : thingHeight(thing.name) >= 1.3 ? 0.5 : 0.85;
    // Both heights are taken with the same `near`, so only their ratio matters. Half as high gives
    // 0.5 × 1.15 = 0.575 of the support; an equally high thing would give 1.15 and is held to 0.9
    // in the ordinary case.
    const fair = Math.max(
      isStuck ? high * 1.2 : 0,
      carried,
      high *
        Math.min(
          isReduced ? 2.6 : isFlat ? 2.2 : isLow ? 1.5 : 0.9,
          (displayHeightOfThing(one, near) / displayHeightOfThing(thing, near)) * 1.15,
        ),
    );
    // The width has the last word, even over the minimum for a stuck thing. Several things, or a
    // very wide one, must keep to their room, while a single one may stick out.
    return {
      one,
      box: own,
      high: Math.min(
        fair,
        ((above.length > 1 || own.width > own.height * 2
          ? room * (isLow ? 1.3 : 1)
          : room * (isReduced ? 3.6 : thingHeight(thing.name) >= 1.7 && box.height > box.width * 1.5 ? 2.6 : 1.25)) /
          own.width) *
          own.height,
      ),
    };
  });
  // Units by which riders or things rise above the drawing. A thing of 0.1 at a `per` of 0.001 is
  // 100 units high; standing 6 below the upper edge, it adds 94. Standing riders count with their
  // whole height, others from the hip up.
  const up = Math.max(
    0,
    sitter
      ? box.y -
          (sitter.at[1] - sitter.tall * (sitter.pose && ['guard', 'hold', 'ease'].includes(sitter.pose) ? 1.04 : 0.62))
      : 0,
    ...resting.map(({ one, high }) => (/^(?:held|hung|laid)$/.test(one.how ?? '') ? 0 : box.y - (top - high / per))),
  );
  // Only what is held in a mouth sticks out at the side; the widest one counts.
  const out = Math.max(
    0,
    ...resting.map(({ one, box: own, high }) =>
      one.how === 'held' && thingHeight(one.name) <= MAX_HEIGHT_IN_MOUTH && findAnimalHeadArea(thing.name, thing.gait)
        ? (own.width * high) / own.height
        : 0,
    ),
  );
  const across = box.width * per;
  // A large animal seen closely claims at most 1.6 of width, and the remainder is passed on as
  // `beyond`.
  const seen =
    sitter && riders.length && ENDLESS.has(thing.name)
      ? Math.min(across, 0.5 * sitter.tall * per)
      : isBeast && power > 0.9
        ? Math.min(across, 1.6)
        : across;
  const beyond = isBeast ? across - seen : 0;
  // `above` stays 0 where things have riders, perches, movement or contents. For `where`, being
  // buried, turned or landed outweighs flying and swimming, and swimming counts as water only if
  // the place has some.
  return {
    wide: seen + out * (above.some(({ name }) => FIRE_AND_WATER_JETS.has(name)) ? 0.7 : 1.5),
    high: high + up * per,
    above:
      riders.length || perchPointsByThing[thing.name] || thingsThatCanMove.has(thing.name) || isIn
        ? 0
        : Math.max(0, ...resting.map(({ one, high }) => (one.how ? 0 : high))),
    isDeep: thing.isSwimming && !riders.length,
    where:
      thing.isBuried || thing.turn || thing.isLanded
        ? 'ground'
        : thing.isAloft
          ? 'sky'
          : thing.isSwimming && isWaterPlace(scene.place)
            ? 'water'
            : usualPositionOfThing(thing.name),
    name: thing.name,
    isTaken: riders.length > 0,
    isLeft: looksLeft,
    ...(isSide && isGait(thing.gait) && { gait: thing.gait }),
    ...(sitter && { rider: sitter.tall * per }),
    loose: riders.length ? [] : above.map(({ name }) => name),
    ...(beyond > 0 && { beyond }),
    // `x` is the middle of the unit and `foot` its lower edge, both in picture widths; drawings
    // are placed in thousandths of that.
    draw(x, foot, scale, { canvas, phase, opened, isUnlit, moveLoose, launchPad, isGoing }) {
      const gait = base.gait ?? (isGoing && isSide ? 'walk' : undefined);
      const size = per * scale * 1000;
      const side = looksLeft ? -1 : 1;
      // Half of `beyond` moves the drawing backwards, so the head stays in view. An animal 2.4
      // wide that claims 1.6 shifts by 0.4: its front meets the unit's edge and its rear passes
      // the other by 0.8. The offset of the box is mirrored when it looks left.
      const spot = {
        x: (x - (side * beyond * scale) / 2) * 1000 - side * (box.x + box.width / 2) * size,
        y: foot * 1000 - (box.y + box.height) * size,
        scale: size,
        flip: looksLeft,
      };
      // Converts a point of the thing's drawing into picture widths, mirrored if needed. Riders,
      // mouths and hooks are all found through it.
      const at = (dx: number, dy: number) => ({
        x: (spot.x + side * dx * size) / 1000,
        y: (spot.y + dy * size) / 1000,
      });
      // Without riders the division gives Infinity, which `Math.min` passes over.
      const apart = Math.min(120, (sitter ? sitter.tall : 0) * 0.55, (box.width * 0.8) / riders.length);
      // On a seat, the first rider is 0.14 of a rider's height ahead and each further one 0.27
      // behind the previous. Elsewhere they spread evenly around the middle; in the convertible
      // the last one is at the given point and the others behind.
      const hipOf = (i: number, [across, down]: readonly [number, number]) =>
        at(
          (ROOFED.has(thing.name) && riders.length > 1 ? 0 : across) +
            (seat && !seat.within
              ? (riders.length > 1 ? 0.14 - i * 0.27 : 0) * (sitter ? sitter.tall : 0)
              : // In an open car, the windscreen is in front of the driver.
                (i - (riders.length - 1) / (thing.name === 'convertible' ? 1 : 2)) * apart),
          down,
        );
      // Riders who face away are painted before the thing, which then covers their lower part.
      const areAway = sitter && sitter.pose === 'sit' && !seat && riders.some(one => one.isAway);
      const backs = () =>
        sitter
          ? riders.flatMap((face, i) =>
              paintPersonLyingBehindBack(
                canvas,
                face,
                { ...hipOf(i, sitter.at), tall: (sitter.tall * size) / 1000 },
                foot,
                lit,
              ),
            )
          : [];
      // Called twice by the layers below. The call with 'over' paints something only for rowers,
      // whose arms must come after the boat.
      const sit = (arms?: 'over') => {
        if (!sitter) return [];
        const tall = (sitter.tall * size) / 1000;
        const usual: PoseName = sitter.pose === 'ease' && held.some(one => one.held) ? 'hold' : (sitter.pose ?? 'ride');
        const isGripped = hands.some((one: HeldItems) => one.grasps);
        const isOnStage = thing.isStage && gesture !== undefined && !isGripped;
        const doing = gesture ?? (thing.name === 'rowboat' ? 'row' : DRIVEN.has(thing.name) ? 'drive' : undefined);
        // A gesture or a task replaces the pose only for people who sit or are on a stage, and
        // only while no hand grasps something.
        const pose = isOnStage || (usual === 'sit' && doing && !isGripped) ? (doing as PoseName) : usual;
        if (arms && pose !== ('row' as PoseName)) return [];
        // Height of the hip above the feet as a share of the body. With a hip at 0.5 and a rider
        // 0.4 tall, 'ride' puts the feet at 0.5 + 0.45 × 0.4 = 0.68.
        const lift = thing.hasPrey ? 0.58 : usual === 'sit' ? 0.23 : usual === 'ride' ? 0.45 : 0;
        const isLying = THINGS_TO_LIE_ON.has(thing.name) && riders.length === 1 && riders[0]!.mouth === 'asleep';
        // Wings would cover the faces of other riders.
        const order = riders
          .map((face, i) => [face, i] as const)
          .toSorted(([one], [other]) => wingsOf(other) - wingsOf(one));
        // The index from before sorting comes along, so riders keep their places and their things
        // although they are painted in another order.
        return order.map(([face, i]) => {
          const hip = hipOf(i, sitter.at);
          const own = tall * (face.build === 'child' && sitter.tall < 280 ? 1.3 : 1);
          const legs = isShortBuild(face.build) ? 0.62 : 1;
          const spot = { x: hip.x, foot: hip.y + lift * own * legs, tall: own };
          const stance = pose === 'ride' && face.mouth === 'asleep' ? ('drowse' as PoseName) : pose;
          if (isLying) return paintLyingPerson(canvas, face, { x: at(0, 0).x, y: hip.y, tall: own }, lit);
          const isRowing = pose === ('row' as PoseName) && thing.name === 'rowboat' && riders.length === 1;
          const handle = isRowing ? findOarHandle(phase) : seat?.grip;
          const { held: inHand, grasps = [] }: HeldItems = hands[i] ?? {};
          // Only the first rider takes the handle, and only with nothing in hand and no grasp that
          // needs the near arm.
          const grip = !inHand && grasps.every(one => one.isFar && !one.other) && !i ? handle : undefined;
          // Converts the thing's units into the rider's, of which a body has 1000. If the rider
          // measures 400 units, a handle 100 units ahead of the hip is 250 ahead for the hand.
          const each = 1000 / (sitter.tall * (own / tall));
          const low = -1000 * lift * legs;
          const near = grip && ([(grip[0] - sitter.at[0]) * each, (grip[1] - sitter.at[1]) * each + low] as const);
          const touch = near && ([[near[0] - 34, near[1] + 6], near] as const);
          return paintFullBody(
            canvas,
            {
              face,
              ...hands[i],
              ...(touch && { touch, isGripping: true }),
              pose: stance,
              arms,
              phase,
              flip: looksLeft,
              ...(ROOFED.has(thing.name) && { by: aboveSeat }),
              ...spot,
              company: riders.length > 1 ? 'beside' : undefined,
            },
            lit,
          );
        });
      };
      const carriages = (of: SketchThing, place: Parameters<typeof paintThing>[2]) =>
        of.name === 'train' && scene.isShadowed ? [paintThing(canvas, { name: 'carriages' }, place, lit)] : [];
      // Paints what lies on the thing. First comes the point of contact, then how far the lower
      // edge hangs below it, then the origin of the drawing.
      const rest = () =>
        resting.flatMap(({ one, box: own, high }, i) => {
          const each = (high / own.height) * scale * 1000;
          const skull =
            one.how === 'held' && thingHeight(one.name) <= MAX_HEIGHT_IN_MOUTH
              ? findAnimalHeadArea(thing.name, thing.gait)
              : undefined;
          const isSide = skull && 'isSide' in skull && skull.isSide;
          // Distance from the centre of the head to the holding point, in head radii; for the
          // elephant it is farther out and much lower.
          const [out, down] = thing.name === 'elephant' ? [1.9, 2] : [1.5, 0.2];
          // With more things than perches, counting starts again at the first perch.
          const perch = perchPointsByThing[thing.name]?.[i % perchPointsByThing[thing.name]!.length];
          const front = one.isBitten && !isSide ? findAnimalHeadArea(thing.name, thing.gait) : undefined;
          const { x: px, y: py } = front
            ? at(front.x, front.y + front.r * 0.36)
            : perch && one.how !== 'held'
              ? at(...perch)
              : one.isClawed
                ? at(box.x + box.width * 0.56, box.y + box.height)
                : isSide
                  ? at(
                      skull.x +
                        skull.r * out +
                        ((FIRE_AND_WATER_JETS.has(one.name) ? 0.5 : one.turn === 90 ? MOUTH_TO_BLADE_MIDDLE : 0) *
                          own.width *
                          each) /
                          size,
                      skull.y + skull.r * down,
                    )
                  : one.how === 'held'
                    ? at(box.x + box.width / 2, box.y + box.height)
                    : isLitter
                      ? at(...inLitter(i, resting.length, box.width, high / per, top))
                      : at(
                          ((i - (resting.length - 1) / 2) * box.width * (isVessel ? 0.56 : 0.92)) / resting.length,
                          top,
                        );
          // The share of its own height by which a thing hangs below the contact point: 1 lets it
          // hang entirely, 0.5 centres it and 0 stands it on the point. Things in a vessel sink in
          // so that its front can cover them.
          const foot =
            py * 1000 +
            (front
              ? own.height * each
              : one.isClawed
                ? own.height * each * 0.74
                : FIRE_AND_WATER_JETS.has(one.name) || (isSide && one.turn === 90)
                  ? own.height * each * 0.5
                  : isSide
                    ? own.height * each * 0.9
                    : isIn
                      ? own.height * each * (isLitter ? 0.52 : isVessel ? 0.3 : inner ? 0 : 0.45)
                      : isStuck && one.turn === 180
                        ? own.height * each * 0.2
                        : one.turn === 90
                          ? own.height * each * 0.36
                          : 0);
          const flip = looksLeft && FIRE_AND_WATER_JETS.has(one.name);
          const place = {
            flip,
            x: px * 1000 - (flip ? -1 : 1) * (own.x + own.width / 2) * each,
            y: foot - (own.y + own.height) * each,
            scale: each,
          };
          // A hung thing is fixed by the middle of its upper edge, so the position found above is
          // replaced.
          if (one.how === 'hung') {
            const hook = at(...findHangingPoint(thing.name, i, box));
            place.x = hook.x * 1000 - (own.x + own.width / 2) * each;
            place.y = hook.y * 1000 - own.y * each;
          }
          if (one.how === 'laid') {
            const corner = at(...findCornerPoint(i, box));
            place.x = corner.x * 1000 - (own.x + own.width / 2) * each;
            place.y = corner.y * 1000 - (own.y + own.height / 2) * each;
          }
          const more = carriages(one, place);
          // Things in a vessel don't walk; only sleepers, and whatever is in a bathtub, keep their
          // gait.
          const gait = isVessel && thing.name !== 'bathtub' && one.gait !== 'sleep' ? undefined : one.gait;
          const [width, height] = [own.width * each, own.height * each];
          const whole = canvas.transform;
          // The movement is meant for this one thing. The previous transform must be put back
          // before anything else is painted, or it would move as well.
          canvas.transform =
            moveLoose?.(one.name, { x: px * 1000 - width / 2, y: foot - height, width, height }) ?? whole;
          const thingLaid = paintThing(canvas, { ...one, gait, phase }, place, lit);
          canvas.transform = whole;
          if (one.how !== 'lifted') return [...more, thingLaid];
          // Two arms, bent outwards, from the sides of the body to the sides of the lifted thing.
          // They are painted after it, so the hands lie over its edges.
          const hands = [-1, 1].map(side => {
            const [from, to] = [
              at(box.x + box.width * (0.5 + side * 0.4), box.y + box.height * 0.55),
              { x: px + side * own.width * each * 0.00022, y: (foot - own.height * each * 0.45) / 1000 },
            ];
            const out = from.x + side * box.width * size * 0.00022;
            return `M${from.x * 1000} ${from.y * 1000}Q${out * 1000} ${(from.y + to.y) * 500} ${to.x * 1000} ${to.y * 1000}`;
          });
          // The same path is drawn twice: the coloured stroke of 12 on the ink stroke of 24 leaves
          // an outline of 6 on each side.
          const arms = `<g fill="none" stroke-linecap="round"><path d="${hands.join('')}" stroke="${INK_COLOUR}" stroke-width="${24 * size}"/><path d="${hands.join('')}" stroke="${thing.colour ?? '#8AAE5A'}" stroke-width="${12 * size}"/></g>`;
          return [thingLaid, put(canvas, arms, { x, y: at(0, 0).y, size: scale }, lit)];
        });
      // Riders inside something are painted before it, so that its front covers them.
      const isWithin = seat?.within || thing.hasPrey || isFrontal;
      // What is in a closed container goes behind it, except behind glass, where it is painted
      // afterwards so that it can be seen.
      const isHidden = isIn && !isVessel && !glass;
      // The colours must be read now, while the ground is still bare at this spot; once the thing
      // is painted, its own colours would get into the mound.
      const earth = thing.isBuried
        ? ([
            groundAt(canvas, x, foot - (box.height * size * 0.1) / 1000),
            groundAt(canvas, x, foot + (box.height * size * 0.2) / 1000),
          ] as const)
        : undefined;
      const arches = () => {
        // Slightly less than the full width, so that neighbouring arches overlap and no seam
        // shows.
        const step = measureThing(base).width * size * 0.972;
        return [-2, -1, 1, 2].map(i => paintThing(canvas, base, { ...spot, x: spot.x + i * step }, lit));
      };
      const drinker =
        thing.gait === 'graze' &&
        (isWatersidePlace(scene.place) || (thing.isThirsty && !Object.hasOwn(rooms, scene.place)))
          ? findAnimalHeadArea(thing.name, 'graze')
          : undefined;
      // The water comes before the animal, whose muzzle then lies over it.
      if (drinker) {
        const mouth = at(drinker.x + drinker.r * 0.9, box.y + box.height);
        paintWaterForDrinkingAnimal(canvas, mouth, looksLeft, high * scale, scene.palette);
      }
      // List entries are evaluated from first to last and paint as they go, so moving one changes
      // what covers what. A vessel is painted again with a cut at its rim, after its contents, and
      // so hides their lower part. The same is done, 8 units higher, where something is stuck into
      // the thing.
      return [
        ...carriages(base, spot),
        ...(base.name === 'viaduct' && scene.isShadowed ? arches() : []),
        ...(isWithin ? sit() : areAway ? backs() : []),
        ...(isHidden ? rest() : []),
        paintThing(
          canvas,
          { ...base, phase, launchPad, gait, name: stateOfLid(base.name, opened), ...(isUnlit && UNLIT) },
          thing.isBuried ? { ...spot, y: spot.y + box.height * size * 0.16 } : spot,
          lit,
        ),
        ...(earth ? [mound(canvas, x, foot, box.width * size, box.height * size, earth)] : []),
        ...(isWithin || areAway ? [] : sit()),
        ...(isHidden ? [] : rest()),
        ...(isVessel ? [paintThing(canvas, { ...base, phase, cut: top }, spot, lit)] : []),
        // The near hand closes around the oar.
        ...sit('over'),
        ...(isStuck && !isVessel ? [paintThing(canvas, { ...base, phase, cut: top - 8 }, spot, lit)] : []),
      ];
    },
  };
}

/**
 * The first half of the litter forms the raised back row and, being painted first, is overlapped
 * by the front row.
 */
function inLitter(i: number, count: number, width: number, high: number, top: number): [number, number] {
  const back = Math.floor(count / 2);
  // Of five, two are behind at -0.5 and 0.5 steps and three in front at -1, 0 and 1, so the back
  // ones look out through the gaps.
  const [at, all] = i < back ? [i, back] : [i - back, count - back];
  return [(at - (all - 1) / 2) * ((width * 0.74) / Math.ceil(count / 2)), top - (i < back ? high * 0.3 : 0)];
}

/**
 * Reads the colour just below the given height. Only the lower edge of the picture is limited
 * here, so `x` has to lie inside it.
 */
function groundAt({ data, width, height }: LightCanvas, x: number, foot: number): [number, number, number] {
  const at = (Math.min(height - 1, Math.round((foot + 0.01) * width)) * width + Math.round(x * width)) * 3;
  return [data[at]!, data[at + 1]!, data[at + 2]!];
}

/**
 * Paints a heap of earth over the foot of a buried thing and returns its mask. `x` and `foot` are
 * in picture widths, but `wide` and `high` in thousandths of them.
 */
function mound(
  canvas: LightCanvas,
  x: number,
  foot: number,
  wide: number,
  high: number,
  [upper, lower]: readonly [[number, number, number], [number, number, number]],
) {
  const [cx, y] = [x * 1000, foot * 1000];
  const [w, top] = [wide * 0.62, y - high * 0.32];
  const heap = `M${cx - w} ${y + high * 0.2}C${cx - w * 0.7} ${y - high * 0.05} ${cx - w * 0.5} ${top + high * 0.04} ${cx - w * 0.16} ${top + high * 0.12}C${cx + w * 0.1} ${top + high * 0.2} ${cx + w * 0.3} ${top - high * 0.06} ${cx + w * 0.56} ${top + high * 0.1}C${cx + w * 0.8} ${y - high * 0.1} ${cx + w * 0.9} ${y} ${cx + w} ${y + high * 0.2}Z`;
  const mask = canvas.shape(`<path d="${heap}"/>`);
  // The colour runs from the ground behind, slightly brightened, to the ground in front, over half
  // of `high`. The lower edge thus blends with the soil around it.
  canvas.paint(mask, (_, v) => {
    const down = Math.min(1, Math.max(0, (v * 1000 - top) / (high * 0.5)));
    return [0, 1, 2].map(k => upper[k]! * 1.1 * (1 - down) + lower[k]! * down) as [number, number, number];
  });
  return mask;
}
