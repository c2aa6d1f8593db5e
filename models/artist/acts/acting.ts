/*
 * Turns an action and its people into a group that knows its width and height and can paint itself
 * at a given place and scale. Everything that affects size is settled first: which things are held
 * or laid out, the pose, how far things move towards the hands and how people are spaced. The
 * returned `draw` closes over those results, so a video can call it again with another `phase` or
 * `part` without the frame changing size. Steps before `draw` adjust the placed things in place,
 * so their order matters: later measurements rely on earlier shifts.
 */
import type { PoseName } from '../../../art/bodies/body';
import type { HandPositions } from '../../../art/bodies/grasp';
import { person } from '../../../art/bodies/person';
import { inkedTube, inkLine, transformDrawing } from '../../../art/creatures/kinds/drawingKit';
import type { Face } from '../../../art/heads/face';
import { drawHeadWithHats } from '../../../art/heads/people';
import type { LightCanvas, PixelMask } from '../../../art/lib/light';
import { type Lighting, paintLitDrawing } from '../../../art/lib/lighting';
import {
  drawHeldThing,
  measureDrawing,
  measureThing,
  paintThing,
  placeThingOnGround,
} from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import {
  createGrasp,
  holdAimedForward,
  holdAtMouth,
  holdReadyToSwing,
  holdWhileFiring,
  isDrinkThing,
  placeInHair,
} from '../../../art/things/holding';
import { containerRimWidths, topSurfaceHeightOfThing } from '../../../art/things/thingProperties';
import { CENTAUR_SIZE, chooseBodyDrawingFunction } from '../arranging/centaur';
import { breakApart } from '../brokenThings';
import { isBackpack, onBack } from '../carrying';
import { createEatingPose } from '../cutlery';
import type { SketchAction, SketchPerson, SketchThing } from '../reading/sketch';
import {
  CHILD_SCALE,
  drawObjectLyingFlat,
  drawRaisedPaw,
  findHandleOnObject,
  handPositionOnObject,
  isFlyingThing,
  isObjectFacingPerson,
  isPaperBeingWrittenOn,
  MAX_ACT_OBJECTS,
  nearestPointOnObject,
  type PlacedObject,
  placeActObjects,
  SMALL_PERSON_SCALE,
  visibleRightEdge,
  WALL_THINGS,
  WRITING_TOOL_NAMES,
  widthOfPlacedObject,
} from './actObjects';
import { type ActDefinition, type ActName, actDefinitions } from './acts';
import { MOTION_LINES } from './captivityProps';
import { flightAt, moveObjectOfAct, placeInFlight } from './flights';
import { createRowOfPeople, placePeopleInBoatOrTub } from './groups';
import {
  createGraspInPosture,
  distanceFromHandToPoint,
  handPositionInPosture,
  isSmall,
  type Posture,
  shoulderPositionInPosture,
} from './postures';
import { actionProps } from './props';
import type { ActionProp } from './tools';

const rockers = (k: number) => transformDrawing(inkedTube('M-250 -50C-150 34 150 34 250 -50', '#7A4A2A', 18), 0, 0, k);

/**
 * Draws just the head, tipped onto its side. The point 490, 880 of the head drawing is moved to
 * the origin first, so turning and shrinking happen around it.
 */
const asleep = (face: Face) =>
  `<g transform="translate(-290 -318) rotate(-76) scale(${isSmall(face) ? 0.34 : 0.31}) translate(-490 -880)">${drawHeadWithHats(face)}</g>`;

/**
 * Paints in three layers, so the front of the bed covers the lower part of the head. All three
 * share one light area, and the result holds a mask for each layer.
 */
export const paintPersonInBed = (
  canvas: LightCanvas,
  face: Face,
  { x, foot, scale }: { x: number; foot: number; scale: number },
  lit: Lighting,
): PixelMask[] =>
  [actionProps.bed.behind(), asleep({ ...face, wear: [] }), actionProps.bed.before()].map(drawing =>
    paintLitDrawing(
      canvas,
      `<g transform="translate(${x * 1000} ${foot * 1000}) scale(${scale})">${drawing}</g>`,
      { x, y: foot - scale * 0.2, size: scale, edge: scale * 0.17 },
      lit,
    ),
  );

/**
 * Postures low to the ground. They count as 0.78 high, and a grip above 0.7 is out of their reach.
 */
const DOWN = new Set<Posture>(['crouch', 'tend', 'knee', 'pray', 'write', 'dine', 'lap', 'rest', 'lotus']);
/**
 * Extra height above the usual 1.03, so `lift` needs 1.27.
 */
const HIGH: Partial<Record<Posture, number>> = { lift: 0.24, up: 0.14, reach: 0.05, climb: 0.1, leap: 0.04 };
/**
 * Room needed behind the first person, in heights. Acts not listed get 0.24; above 0.4 it also
 * spaces people wider, unless another spacing rule applies first.
 */
const SPACE_BEHIND_IN_HEIGHTS: Partial<Record<ActName, number>> = {
  sleep: 0.58,
  underBed: 0.78,
  pushUp: 0.56,
  train: 0.4,
  vacuum: 0.44,
  hangUp: 0.44,
  hang: 0.42,
  lookOut: 0.44,
  lookOutHome: 0.44,
  entomb: 0.58,
  lie: 0.66,
  nap: 0.66,
  skip: 0.42,
  picnic: 0.44,
  climbHouse: 1.1,
  climb: 0.44,
  fall: 0.62,
  drop: 0.62,
  fallOff: 0.62,
  slip: 0.78,
  trip: 0.5,
  cling: 0.6,
  milk: 0.44,
  straddle: 0.5,
  clamber: 0.62,
  splash: 0.34,
  skate: 0.3,
  swim: 0.3,
};

const SPACE_AHEAD_IN_HEIGHTS: Partial<Record<ActName, number>> = { gunfire: 0.66, drop: 0.5 };

const APART: Partial<Record<ActName, number>> = { shoot: 0.58, picnic: 0.5, inside: 0.24 };
const MUTUAL = new Set<ActName>(['nibble', 'drink', 'toast', 'smoke', 'tell', 'sing']);
/**
 * Acts whose things move off, so a larger group doesn't gather around them.
 */
const AWAY = new Set<ActName>(['chase', 'throw', 'kick', 'juggle']);

/**
 * A glass helmet, a beard or glasses keep a person facing front. Since the turn is given only when
 * everyone passes, one such person keeps the whole group facing front.
 */
const isTurnedAway = (act: ActDefinition, { wear, beard, glasses }: Face) =>
  act.turn === 'behind' && !wear?.includes('glassHelmet') && !beard && !glasses;

/**
 * Draws the person a second time, mirrored and slightly smaller, clipped to the oval of the glass,
 * with two light streaks over it.
 */
function reflected(face: Face) {
  if (!face.isLively) return '';
  const size = isSmall(face) ? 0.78 : 1;
  return `<clipPath id="glass"><ellipse cx="${510 * size}" cy="${-680 * size}" rx="${198 * size}" ry="${460 * size}"/></clipPath><g clip-path="url(#glass)"><g transform="translate(${520 * size} ${-20 * size}) scale(-0.94 0.94)">${person(face, { pose: 'ease' })}</g><path d="M${370 * size} ${-900 * size}L${480 * size} ${-1080 * size}M${380 * size} ${-780 * size}L${560 * size} ${-1080 * size}" stroke="#FFFFFF" stroke-opacity="0.5" stroke-width="16"/></g>`;
}

const scaled = ([x, y]: readonly [number, number], k: number) => [x * k, y * k] as const;

/**
 * Value of `part` at which the door changes state.
 */
const DOOR_MOVES = 0.4;
const GRIPPING = new Set<Posture>(['dine', 'eat', 'hold', 'guard', 'bear', 'ease', 'sneak', 'walk', 'run']);
const GRIPPED = new Set<ActName>(['shop', 'steer', 'haul']);
const HANDLES = new Set<ActDefinition['prop']>([
  'vacuum',
  'mower',
  'pram',
  'ladder',
  'cord',
  'towrope',
  'cagebars',
  'ironing',
]);
const RAISING = new Set<Posture>(['forge']);
const isHorsed = (face: SketchPerson) => Boolean(face.isCentaur && face.isLively);
const TASTED = new Set<ActName>(['spoon', 'nibble', 'drink', 'kiss', 'brush', 'smoke', 'sing', 'smell']);

/**
 * Returns the group's size in heights of a person and a function to paint it. `worn` is matched to
 * people by index. With `hasRider`, the last person is taken out of the group and placed on the
 * first laid thing.
 */
export function createGroupPerformingAct(
  all: SketchPerson[],
  {
    name,
    things,
    vessel,
    isRocking,
    isTurned: isBack = false,
    slung,
    spare,
    hasRider,
    settle,
    verb = '',
  }: SketchAction,
  worn: readonly { perched?: string; pendant?: string; bitten?: string }[] = [],
) {
  const rider = hasRider ? all.at(-1) : undefined;
  const faces = rider ? all.slice(0, -1) : all;
  const act: ActDefinition = actDefinitions[name];
  const { to, lift = 0, isInWater } = act;
  // In a video, people open or close the door after a moment.
  const propAt = (part?: number): ActionProp => {
    // The comparison with `DOOR_MOVES` is made before `!==`. When opening, the door is shut until
    // 0.4; when closing, it is shut from 0.4 on. A still has no `part` and shows the act's own
    // prop.
    const isShut = name === 'unlatch' && part !== undefined && part < DOOR_MOVES !== /^clos/.test(verb);
    return isShut ? actionProps.doorshut : act.prop ? actionProps[act.prop] : {};
  };
  const prop = propAt();
  // One grown person in the group is enough to use the full-size layout.
  const k = faces.every(isSmall) ? CHILD_SCALE : 1;
  const usual: SketchThing[] = act.usually ? [{ name: act.usually }] : [];
  const named = things.length && !act.isAlways ? things : usual;
  const isGiven = name === 'feed' || name === 'feedTall';
  // The thing that goes into the hand: the first non-animal when feeding, or the first writing
  // tool when writing. It is left out of `rest` so that it isn't laid out as well.
  const food = isGiven
    ? named.find(one => !findAnimalHeadArea(one.name))
    : name === 'write'
      ? named.find(one => WRITING_TOOL_NAMES.has(one.name))
      : undefined;
  const rest = named.filter(one => one !== food);
  // Juggling repeats the named things until there are three, so one ball becomes three and two
  // things become a, b, a. Feeding may end up with nothing here, because the usual thing must not
  // replace a missing animal.
  const meant =
    name === 'juggle'
      ? [...named, ...named, ...named].slice(0, MAX_ACT_OBJECTS)
      : rest.length || isGiven
        ? rest
        : usual;
  const seated =
    name === 'embrace'
      ? meant.map(one => (findAnimalHeadArea(one.name)?.isSide ? { ...one, gait: 'sit' as const } : one))
      : act.bite === 'chopsticks'
        ? meant.map(one => ({ ...one, less: [...(one.less ?? []), 'chopsticks'] }))
        : meant;
  const cup = act.bite && seated.find(one => isDrinkThing(one.name));
  // A drink leaves the table only when everything served is a drink. `filter` makes a new array,
  // so `served === seated` later tells whether people eat from the table or drink from the cup.
  const served = cup && seated.every(one => isDrinkThing(one.name)) ? seated.filter(one => one !== cup) : seated;
  const laid = to && !to.isHeld ? placeActObjects(name, served, to, k, hasRider) : [];
  const [only] = laid;
  // A thing 1.2 high with its grip at 0.7 of its height is held at 0.84, too high for a crouching
  // grown person, so the pose becomes `offer`.
  const isHigh = only && to?.hand && DOWN.has(act.pose) && only.up + only.high * to.hand[1] > 0.7 * k;
  const pose: Posture = isHigh ? 'offer' : act.pose;
  // With more than two people, a thing wider than 0.9 shrinks to that width; one 1.2 wide keeps
  // three quarters of its height.
  if (faces.length > 2)
    for (const one of laid) if (widthOfPlacedObject(one) > 0.9) one.high *= 0.9 / widthOfPlacedObject(one);
  if (name === 'pickChest') for (const one of laid) one.isFar = true;
  const [near] = laid;
  const isLow = k < 1 && near !== undefined && near.high > 0.8 && isGiven;
  const isHandled = near && to?.hand && !to.isBehind && !to.isTied;
  if (isHandled) {
    // The grip is moved to the nearest point on the thing itself, since a fraction of its box may
    // fall on empty space.
    const hand = nearestPointOnObject(
      near,
      handPositionOnObject(near, findHandleOnObject(near, to.hand!, k)),
      isObjectFacingPerson(name, near, to),
    );
    const far = distanceFromHandToPoint(pose, k < 1, to.hand![2] ? [hand[0] + 130 * k, hand[1]] : hand) / 1000;
    const edge = near.x - widthOfPlacedObject(near) / 2;
    // Moves things towards the hand, but stops at a clearance from the near edge. With the edge at
    // 0.5, a distance of 0.4 and a clearance of 0.17, the move is 0.33. Negative clearances let
    // the thing overlap the person.
    const closer = Math.min(
      Math.max(0, far),
      edge -
        (name === 'pickChest'
          ? -0.3
          : near.up > 0.2
            ? 0.22
            : isGiven
              ? isLow
                ? -0.16
                : 0.3
              : pose === 'pull'
                ? 0.04
                : 0.17) *
          (k < 1 ? 0.84 : 1),
    );
    // Things never move away from the person, and they all shift equally so that their layout
    // holds.
    if (closer > 0) for (const one of laid) one.x -= closer;
  }
  // Measured after the shift above, so the spacing and width below use the final places.
  const reach = Math.max(
    SPACE_AHEAD_IN_HEIGHTS[name] ?? 0,
    ((prop.reach ?? 0) / 1000) * (k < 1 ? 0.74 : 1),
    ...laid.map(visibleRightEdge),
  );
  // Two people share a thing by standing on either side of it. This needs something reaching
  // beyond 0.34 and an act that doesn't tie, enclose or separate them.
  const isShared =
    faces.length === 2 &&
    name !== 'shoot' &&
    !act.isWithin &&
    reach > 0.34 &&
    !to?.isTied &&
    !to?.isBehind &&
    !act.others &&
    !isInWater;
  const areMet = faces.length > 1 && MUTUAL.has(name);
  // Shared things set the distance themselves: a reach of 0.6 without a prop's own reach puts
  // people 0.84 apart. Otherwise the act's own distance comes first, then 0.58 for people facing
  // each other, then the general spacing.
  const apart = isShared
    ? name === 'fish'
      ? 0.5
      : Math.max(0.5, prop.held && !laid.length ? reach * 1.9 : reach + (prop.reach ? 0.06 : 0.24))
    : (APART[name] ??
      (areMet ? 0.58 : undefined) ??
      (act.others || act.turn ? 0.36 : (SPACE_BEHIND_IN_HEIGHTS[name] ?? 0) > 0.4 ? 0.8 : 0.46));
  // Things are placed from the last person, so moving them back by half the row centres them on
  // the group. Three people 0.24 apart give a shift of 0.24.
  if (act.isWithin) for (const one of laid) one.x -= ((faces.length - 1) * apart) / 2;
  if (faces.length > 2 && /^(?:table|counter|board)$/.test(act.prop ?? ''))
    return createRowOfPeople(faces, act, meant, k);
  // Someone lying down is far longer than the usual allowance, so the real drawing is measured.
  const lain = pose === 'lie' && !act.prop && faces[0] ? measureDrawing(person(faces[0], { pose: 'lie' })) : undefined;
  // Things with a fixed centre may stick out behind the person and need room there. Walls count
  // for 0.4, so a wide one doesn't shrink everybody.
  const left = Math.max(
    faces.some(isHorsed) ? CENTAUR_SIZE.back : 0,
    lain ? -lain.x / 1000 : (SPACE_BEHIND_IN_HEIGHTS[name] ?? 0.24),
    ...(to?.centre === undefined
      ? []
      : laid.map(one => (WALL_THINGS.has(one.thing.name) ? 0.4 : widthOfPlacedObject(one) / 2 - one.x))),
  );
  const isAround =
    faces.length > 2 && near !== undefined && !to?.isTied && !to?.isBehind && !act.others && !AWAY.has(name);
  // Distance of the nearest people from the middle of the ring. Around something taller than 0.8
  // it is at most 0.5, so they may stand in front of it.
  const ring = near && near.high > 0.8 ? Math.min(near.x, 0.5) : (near?.x ?? 0);
  const aside = isAround && near ? near.x - ring : 0;
  // Keeps the thing in the middle after the ring has been narrowed. Things are placed from the
  // first person, who stands `ring` to the left, so `near.x` has to equal `ring`.
  if (aside > 0)
    for (const one of laid) {
      one.x -= aside;
      one.isFar = true;
    }
  const step = 0.27 * (k < 1 ? 0.85 : 1);
  // People fill the ring in pairs, left then right: the first two have rank 0, the next two rank
  // 1, farther out and slightly higher.
  const rank = (i: number) => (isAround ? Math.floor(i / 2) : 0);
  // In a ring both sides need equal room, so the outermost rank is doubled. Five grown people with
  // a ring of 0.5 and 0.24 behind need 2.464.
  const wide = isAround
    ? Math.max(widthOfPlacedObject(near) * 0.9, 2 * (ring + rank(faces.length - 1) * step + left * 0.8))
    : isShared
      ? apart + (name === 'fish' && !vessel ? 1.1 : left * 2)
      : left +
        (lain
          ? (lain.x + lain.width) / 1000
          : Math.max(0.24, reach, handPositionInPosture(pose, k < 1)[0] / 1000 + 0.04)) +
        (faces.length - 1) * apart;
  // The pose's height shrinks for a small person, but the centaur's extra and the lift are added
  // unscaled. A small person in the `up` pose counts as 1.17 * 0.74, about 0.87.
  const height = (face: SketchPerson) =>
    (isHorsed(face) ? CENTAUR_SIZE.high - 1.03 : 0) +
    (isInWater ? 0.56 : pose === 'lie' ? 0.5 : DOWN.has(pose) ? 0.78 : 1.03 + (HIGH[pose] ?? 0)) *
      (isSmall(face) ? SMALL_PERSON_SCALE : 1) +
    (act.isWithin && isSmall(face) ? 0 : lift / 1000);
  const ridden = rider && laid[0];
  // Walls are left out, so their tops may run out of the picture. A rider sits at 0.66 of the
  // mount's height.
  const high = Math.max(
    ...faces.map(height),
    ridden ? ridden.high * 0.66 + (isSmall(rider) ? 0.5 : 0.74) : 0,
    ...laid.map(one => (WALL_THINGS.has(one.thing.name) ? 0 : one.up + one.high)),
    prop.high?.(k) ?? 0,
  );

  // `x` is the middle of the group and `foot` the ground line, both in units of 1000 drawing
  // units; `scale` is the size of one person height in the same units.
  const draw = (
    canvas: LightCanvas,
    x: number,
    foot: number,
    scale: number,
    lit: Lighting,
    phase?: number,
    part?: number,
  ): PixelMask[] => {
    const prop = propAt(part);
    const start = isShared ? x - (apart * scale) / 2 : x - (wide * scale) / 2 + left * scale;
    // Turning the group around mirrors places about `x`; the drawings themselves are flipped
    // separately.
    const mirrored = (at: number) => (isBack ? 2 * x - at : at);
    // Returns a list so that an empty drawing adds no mask. The drawing's origin lands on the
    // ground line, raised by `up`.
    const put = (drawing: string, at: number, flip: boolean, up = 0) =>
      drawing
        ? [
            paintLitDrawing(
              canvas,
              `<g transform="translate(${at * 1000} ${(foot - up * scale) * 1000}) scale(${flip ? -scale : scale} ${scale})">${drawing}</g>`,
              { x: at, y: foot - scale * 0.45, size: scale * 0.9, edge: scale * 0.17 },
              lit,
            ),
          ]
        : [];
    const layThing = (one: PlacedObject, from: number, flip: boolean) => {
      if (isPaperBeingWrittenOn(name, one)) return put(drawObjectLyingFlat(one), from, flip)[0]!;
      const { thing, x: at, up, high, broken } = moveObjectOfAct(name, one, part, k);
      const box = measureThing(thing);
      const size = (high * scale * 1000) / box.height;
      const isTurned = isObjectFacingPerson(name, one, to) ? !flip : flip;
      const [middle, low] = [(from + (flip ? -at : at) * scale) * 1000, (foot - up * scale) * 1000];
      // Places the drawing so that the bottom middle of its box falls on the wanted point. A
      // flipped drawing grows to the left of its origin, so the horizontal correction changes
      // sign.
      const spot = {
        x: middle - (isTurned ? -1 : 1) * (box.x + box.width / 2) * size,
        y: low - (box.y + box.height) * size,
        scale: size,
        flip: isTurned,
      };
      if (!broken) return paintThing(canvas, thing.gait ? { ...thing, phase } : thing, spot, lit);
      const [width, height] = [box.width * size, box.height * size];
      const area = { x: middle - width / 2, y: low - height, width, height };
      const { transform } = canvas;
      // Breaks the drawing after any transform already on the canvas. The old transform has to
      // come back right after painting, or whatever is painted next would break apart too.
      canvas.transform = drawing =>
        breakApart(transform?.(drawing) ?? drawing, area, { part: broken, isBlast: false, floor: low });
      const mask = paintThing(canvas, thing, spot, lit);
      canvas.transform = transform;
      return mask;
    };
    const strings = (face: Face) => {
      const [hx, hy] = handPositionInPosture(pose, isSmall(face));
      return laid.map(({ thing, x: tx, up, high }) => {
        const [ex, ey] = [
          (tx - (isFlyingThing(thing) ? 0 : 0.06)) * 1000,
          -(up + high * (findAnimalHeadArea(thing.name) ? 0.62 : 0.45)) * 1000,
        ];
        // The control point lies 40 below the middle of the line, which makes the string sag.
        return inkLine(`M${hx} ${hy}Q${(hx + ex) / 2} ${(hy + ey) / 2 + 40} ${ex} ${ey}`, '#3A2A20', 6);
      });
    };
    const [first] = laid;
    // Where people look: two thirds up the first thing. Figures are raised by `lift` when painted,
    // so it is added here to keep the gaze on the thing.
    const mark =
      first && !to?.isBehind ? ([first.x * 1000, -(first.up + first.high * 0.66) * 1000 + lift] as const) : undefined;
    // Prop hand positions are given for a grown person. Climbing, shooting and props that hide
    // part of the body need their own adjustment for a child; the rest scale evenly.
    const onProp = ([x, y]: readonly [number, number]) => {
      if (k < 1 && pose === 'climb') return [x, y * 0.43] as const;
      if (k < 1 && prop.hides) return [x * 0.7, y * 0.5] as const;
      return k < 1 && pose === 'shoot' ? ([x * k - 132, y * 0.5] as const) : scaled([x, y], k);
    };
    const figureOf = (face: SketchPerson, i: number) => {
      // While one of a pair eats or drinks, the other talks and laughs, so the cup isn't at both
      // mouths.
      const isTalking = (name === 'nibble' || name === 'drink') && areMet && i % 2 === 1;
      const flight = flightAt(name, part);
      // The act's feeling replaces a happy or unset mouth but not another mood the person was
      // given. Sleep is the exception and applies regardless, though a pose taken in flight blocks
      // both.
      const felt: SketchPerson =
        face.isLively && act.feel && !flight?.pose && (act.feel === 'asleep' || /^happy/.test(face.mouth ?? 'happy'))
          ? { ...face, mouth: act.feel }
          : face.isLively && isTalking && /^happy/.test(face.mouth ?? 'happy')
            ? { ...face, mouth: 'laugh' }
            : face;
      if (name === 'sleep' || name === 'entomb') return asleep({ ...felt, wear: [] });
      // A pose in flight comes first, then the pose for everyone after the first person. Tools and
      // touch points are fitted to `pose`, so the code below drops them when this differs.
      const own = flight?.pose ?? (i && act.others ? act.others : pose);
      const isFree = !to && !act.tool && !prop.held;
      const thing = to?.isHeld || isFree ? meant[0] : food;
      const tool =
        own !== pose
          ? ''
          : thing
            ? drawHeldThing(thing)
            : (prop.held ?? (act.tool ? drawHeldThing({ name: act.tool }) : ''));
      const held = tool && isSmall(face) ? `<g transform="scale(0.72)">${tool}</g>` : tool;
      const inHand = thing ?? (act.tool ? { name: act.tool } : undefined);
      const isGripped =
        face.isLively && own === pose && (inHand ? GRIPPING.has(pose) : Boolean(prop.held && prop.other));
      const shot =
        name === 'gunfire' && face.isLively && inHand
          ? (/^(?:point|aim)/.test(verb) ? holdAimedForward : holdWhileFiring)(inHand)
          : undefined;
      const isRaised = face.isLively && own === pose && Boolean(act.tool) && RAISING.has(pose);
      // A raised tool comes first, then a shot, then an ordinary grip on a thing or on the prop's
      // handle. Without any of these, the tool is passed on as a plain drawing.
      const grasp = isRaised
        ? { ...holdReadyToSwing({ name: act.tool! }), at: createGraspInPosture(pose, [0, 0]).at }
        : !isGripped
          ? shot
          : inHand
            ? (TASTED.has(name) && !isTalking ? holdAtMouth : createGrasp)(inHand)
            : { ...createGraspInPosture(pose, prop.other!), drawing: prop.held!, isAtFace: prop.isAtFace };
      const combing = face.isLively && act.prop === 'comb' && own === pose ? placeInHair({ name: 'comb' }) : undefined;
      const isTwice = spare?.name === inHand?.name;
      const isArmed = pose === 'run' && !grasp;
      // The first person alone carries the spare thing, and not if its name matches what is
      // already in hand or the grasp uses the other hand.
      const inOther =
        spare && !isTwice && !i && face.isLively && !grasp?.other
          ? [isArmed ? holdReadyToSwing(spare) : createGrasp(spare, true)]
          : [];
      const isTurned = near && isObjectFacingPerson(name, near, to);
      const aimed =
        isHandled && own === pose ? handPositionOnObject(near, findHandleOnObject(near, to.hand!, k)) : undefined;
      // y grows downwards, so the larger value keeps the hand from going more than 30 * k above
      // the shoulder. The point is then moved back onto the thing.
      const point =
        aimed &&
        nearestPointOnObject(
          near!,
          [aimed[0], Math.max(aimed[1], shoulderPositionInPosture(pose, isSmall(face))[1] - 30 * k)],
          isTurned!,
        );
      // The prop's own hand places win over a point on a thing, and that wins over the resting
      // place used while eating.
      const touch: HandPositions =
        prop.hands && own === pose
          ? [prop.hands[0] && onProp(prop.hands[0]), prop.hands[1] && onProp(prop.hands[1])]
          : point
            ? [to?.hand?.[2] && nearestPointOnObject(near!, [point[0] - 34 * k, point[1] + 16 * k], isTurned!), point]
            : act.bite
              ? [[190 * k, -376 * k], undefined]
              : [];
      const stance = {
        ...(slung && !i && { slung: onBack(slung), isPacked: isBackpack(slung.name) }),
        ...(worn[i]?.perched && { perched: worn[i].perched }),
        ...(worn[i]?.pendant && { pendant: worn[i].pendant }),
        ...(worn[i]?.bitten && { bitten: worn[i].bitten }),
        pose: own as PoseName,
        ...(grasp || combing
          ? { grasps: [grasp ?? combing!, ...inOther], ...(isRaised && { touch }) }
          : { held, touch, grasps: inOther }),
        ...(act.bite && face.isLively && { arms: 'far' as const }),
        phase,
        isGripping: HANDLES.has(act.prop) || GRIPPED.has(name),
        ...(mark && own === pose && { eyed: mark }),
        ...(faces.every(one => isTurnedAway(act, one)) && { turn: act.turn }),
      };
      const match = chooseBodyDrawingFunction(face)(felt, stance);
      const [edge, low] = prop.hides?.(isSmall(face) ? CHILD_SCALE : 1) ?? [];
      // Cuts away the corner left of `edge` and below `low`, where the prop covers the body. The
      // id carries the index because people in one picture need separate clips.
      const figure =
        edge === undefined
          ? match
          : `<clipPath id="over${i}"><path d="M-2000 -2000H2000V2000H${edge}V${low}H-2000Z"/></clipPath><g clip-path="url(#over${i})">${match}</g>`;
      // Sinks the figure and cuts it off at the water line, y 0.
      if (isInWater)
        return `<clipPath id="water"><path d="M-900 -1500H900V0H-900Z"/></clipPath><g clip-path="url(#water)"><g transform="translate(0 ${isSmall(face) ? 260 : 560})">${figure}</g></g>`;
      if (flight) return placeInFlight(figure, isSmall(face) ? 0.5 : 1, flight);
      if (pose === 'handstand' && isSmall(face)) return `<g transform="translate(0 90)">${figure}</g>`;
      if (act.isWithin)
        return `<clipPath id="inside"><path d="M-900 -2000H900V-80H-900Z"/></clipPath><g clip-path="url(#inside)"><g transform="translate(0 ${-lift * (k < 1 ? 0.1 : 1)})">${figure}</g></g>`;
      return `<g transform="translate(0 ${pose === 'lie' ? (isSmall(face) ? 340 : 290) : -lift})">${figure}</g>`;
    };
    // `isBack` reverses whichever way a person would face: towards the middle in a ring, or
    // towards the other half when they meet.
    const spots = faces.map((face, i) => ({
      face,
      i,
      at: mirrored(isAround ? x + (i % 2 ? 1 : -1) * (ring + rank(i) * step) * scale : start + i * apart * scale),
      up: rank(i) * 0.1 + (vessel && isSmall(face) && !faces.every(isSmall) ? 0.22 : 0),
      flip:
        isBack !==
        (isAround ? i % 2 > 0 : areMet ? i >= faces.length / 2 : isShared && (name === 'fish' ? i === 0 : i === 1)),
      k: isSmall(face) ? CHILD_SCALE : 1,
    }));
    const isIn = act.isWithin;
    const back = to?.isBehind || isIn ? laid : [];
    // A container is laid whole behind the people and again in front with `cut` set, so they
    // appear to stand inside it.
    const front = to?.isBehind
      ? []
      : isIn
        ? laid.map(one => ({
            ...one,
            thing: { ...one.thing, cut: containerRimWidths[one.thing.name] ?? measureThing(one.thing).y + 30 },
          }))
        : laid;
    // The person from whom things are measured. Rings and shared things start from the first
    // person, other rows from the last, so things lie beyond the row.
    const last = spots.at(isShared || isAround ? 0 : -1)!;
    const far = front.filter(({ isFar }) => isFar);
    const bench = () => {
      if (!settle) return [];
      const box = measureThing(settle);
      const top = topSurfaceHeightOfThing(settle.name);
      // For one person on a seat of known height, the seat is scaled so that its top is 0.25 * k
      // above the ground. Otherwise it must be both tall enough and wide enough for the whole row.
      if (top !== undefined && faces.length === 1) {
        const size = ((0.25 * k) / (box.y + box.height - top)) * scale * 1000;
        return [paintThing(canvas, settle, placeThingOnGround(settle, spots[0]!.at * 1000, foot * 1000, size), lit)];
      }
      const size = Math.max((0.52 * k) / box.height, ((faces.length - 1) * apart + 0.62) / box.width) * scale * 1000;
      const middle = (spots[0]!.at + spots.at(-1)!.at) / 2;
      return [paintThing(canvas, settle, placeThingOnGround(settle, middle * 1000, foot * 1000, size), lit)];
    };
    // Motion lines stay in a still picture and are removed once `part` is given.
    const before = (k: number) => (part === undefined ? prop.before?.(k) : prop.before?.(k).replace(MOTION_LINES, ''));
    // Painted from back to front, so the order decides what covers what. People go in reverse,
    // leaving the first on top. When eating, the body above was given `arms: 'far'`, and a second
    // pass after the food paints the eating pose over it. The paw in an embrace comes after the
    // person for the same reason, and the rider comes last, over the mount.
    return [
      ...bench(),
      ...spots.flatMap(({ at, flip, k }) =>
        settle ? [] : put((isRocking ? rockers(k) : '') + (prop.behind?.(k) ?? ''), at, flip),
      ),
      ...back.map(one => layThing(one, last.at, last.flip)),
      ...(to?.isTied ? put(strings(last.face).join(''), last.at, last.flip) : []),
      ...far.map(one => layThing(one, last.at, last.flip)),
      ...spots
        .toReversed()
        .flatMap(({ face, i, at, up, flip, k }) => [
          ...put(figureOf(face, i), at, flip, up),
          ...put(i && act.others ? '' : (before(k) ?? ''), at, flip),
        ]),
      ...front.filter(one => !far.includes(one)).map(one => layThing(one, last.at, last.flip)),
      ...(name === 'mirror' ? spots.flatMap(({ face, at, flip }) => put(reflected(face), at, flip)) : []),
      ...(act.bite
        ? spots.flatMap(({ face, at, flip }) =>
            face.isLively
              ? put(
                  chooseBodyDrawingFunction(face)(face, {
                    ...createEatingPose(face, pose, served === seated ? act.bite! : holdAtMouth(cup!)),
                    phase,
                  }),
                  at,
                  flip,
                )
              : [],
          )
        : []),
      ...(name === 'embrace' ? laid.flatMap(one => put(drawRaisedPaw(one, k), last.at, last.flip)) : []),
      ...(rider && ridden
        ? put(
            person(rider, { pose: 'sit', phase }),
            last.at + ridden.x * scale,
            false,
            ridden.high * 0.66 - (isSmall(rider) ? 0.11 : 0.21),
          )
        : []),
    ];
  };
  // In a vessel, the finished size and `draw` are handed on, so the boat or tub is fitted around a
  // complete group.
  if (vessel) return placePeopleInBoatOrTub(vessel, { wide, high, draw }, faces.length);
  return { wide, high, draw, isUpright: Boolean(act.isUpright), isInWater: Boolean(isInWater), isAfloat: false };
}
