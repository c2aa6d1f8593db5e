import type { LooseMovement, PlacedUnit, SceneUnit } from './arranging/unit';
import { breakApart, openDoor } from './brokenThings';
import { canTurnHead, type HeadMovement, moveHead } from './headMovement';
import type { SketchThing } from './reading/sketch';

/** Large movement of a thing or animal within a picture that was drawn for a video. */
export interface Journey {
  /** Position between the left edge of the picture (-1) and the right one (1). Animals that look left move the other way. */
  across?: number;
  /** Height between the ground (0) and the upper edge of the picture (1). */
  up?: number;
  /** Height above the usual position, in picture widths. */
  lift?: number;
  size?: number;
  /** Share of the way to the horizon. */
  away?: number;
  /** Angle in degrees by which it has tipped over its lower corner. */
  tipped?: number;
  /** Angle in degrees by which it has turned around its middle. */
  turned?: number;
  /** It slides on its belly. */
  isSliding?: boolean;
  /** Share that is below the ground or the water. */
  sunk?: number;
  /** Name of the thing that it hits, and the progress from 0 to 1 of the way to it and of what follows. */
  into?: { name: string; way: number; after: number };
  /** Progress from 0 to 1 of breaking into pieces, exploding, opening, raising dust, and leaping over others. */
  broken?: number;
  blast?: number;
  opened?: number;
  dust?: number;
  leap?: number;
  head?: HeadMovement;
  /** It hasn't caught fire yet. */
  isUnlit?: boolean;
}

interface Surroundings {
  /** Units that move together. */
  group: readonly PlacedUnit[];
  ground: number;
  depth: number;
  /** What it hits. */
  obstacle?: PlacedUnit;
}

/** Maximum width and height of what moves, as shares of the picture, so that it has room. */
const [WIDEST, WIDEST_GROUP, HIGHEST] = [0.44, 0.58, 0.52];
const MARGIN = 0.07;
const [HORIZON, FARTHEST] = [0.6, 0.35];

export function moveOnJourney(one: PlacedUnit, journey: Journey, surroundings: Surroundings): PlacedUnit {
  const { ground, obstacle } = surroundings;
  if (one.unit.isLeaping) return { ...one, leap: journey.leap };
  if (journey.into && obstacle) return collide(one, obstacle, journey.into);
  const { up, tipped = 0, sunk = 0, dust, blast = 0, opened, isUnlit } = journey;
  const place = placeOnJourney(one, journey, surroundings);
  const [wide, high] = [one.unit.wide * place.scale, one.unit.high * place.scale];
  const transform = transformOnJourney(one, place, journey, surroundings);
  return {
    ...one,
    ...place,
    ...(up !== undefined && { isFree: up > 0.03, isAfloat: false }),
    ...(sunk > 0 && { isFree: !one.isAfloat }),
    ...(transform && { transform }),
    ...(tipped > 45 && { bed: { x: place.x + (sideOfFall(one) * (wide + high)) / 2, wide: high } }),
    dust,
    blast,
    opened,
    isUnlit,
    isGoing: acrossOf(journey) !== undefined,
    launchPad: up === undefined ? undefined : ground + high * 0.3,
  };
}

const acrossOf = ({ across, into }: Journey) => (into ? 1.6 * into.way - 1 : across);

/** What tips over falls to the left (-1) or to the right (1). */
const sideOfFall = ({ x }: PlacedUnit) => (x < 0.4 ? -1 : 1);

/** In a chase, all look in the same direction. */
const directionOf = ({ group }: Surroundings) => (group.every(isLookingLeft) ? -1 : 1);

/** A large thing becomes smaller, so that it has room for its movement. */
function placeOnJourney(one: PlacedUnit, journey: Journey, surroundings: Surroundings) {
  const { unit } = one;
  const { up, lift = 0, size = 1, away = 0, tipped, blast } = journey;
  const { group, ground, depth } = surroundings;
  const across = acrossOf(journey);
  const left = Math.min(...group.map(({ x, scale, unit }) => x - (unit.wide / 2 + beyond(unit, false)) * scale));
  const right = Math.max(...group.map(({ x, scale, unit }) => x + (unit.wide / 2 + beyond(unit, true)) * scale));
  const room = across === undefined ? 1 : (group.length > 1 ? WIDEST_GROUP : WIDEST) / (right - left);
  const isTipping = tipped !== undefined;
  const beside = Math.max(MARGIN, (sideOfFall(one) < 0 ? one.x : 1 - one.x) - MARGIN);
  const length = isTipping ? (unit.high + unit.wide / 2) * one.scale : 0;
  const height = isTipping || up !== undefined ? unit.high * one.scale : 0;
  const fit = Math.min(1, room, beside / length, (HIGHEST * depth) / height);
  const scale = one.scale * fit * size * (1 - (1 - FARTHEST) * away);
  const reach = Math.max(0, (1 - (right - left) * fit) / 2 - MARGIN);
  const low =
    up === undefined
      ? Math.min(one.foot, blast === undefined ? depth * 0.97 : one.foot) - lift
      : ground - up * (ground - unit.high * scale - MARGIN * depth);
  return {
    x:
      across === undefined
        ? one.x
        : 0.5 + (one.x - (left + right) / 2) * fit + directionOf(surroundings) * across * reach,
    foot: low + (HORIZON * depth - low) * away * (1 - FARTHEST),
    scale,
  };
}

/** Returns undefined if the drawing stays as it is. */
function transformOnJourney(
  one: PlacedUnit,
  { x, foot, scale }: Pick<PlacedUnit, 'x' | 'foot' | 'scale'>,
  journey: Journey,
  surroundings: Surroundings,
): PlacedUnit['transform'] {
  const { tipped = 0, turned = 0, sunk = 0, broken = 0, opened = 0, blast = 0, head, isSliding } = journey;
  const { unit } = one;
  const [cx, cy] = [x * 1000, foot * 1000];
  const [width, height] = [unit.wide * scale * 1000, unit.high * scale * 1000];
  const box = { x: cx - width / 2, y: cy - height, width, height };
  const [side, fall] = [directionOf(surroundings), sideOfFall(one)];
  const isDoor = opened > 0 && DOORS.test(unit.name);
  const parts = [
    sunk && `translate(0 ${sunk * height})`,
    tipped && `rotate(${fall * tipped} ${cx + fall * width * 0.4} ${cy})`,
    isSliding && height > width && `translate(0 ${(height - width) / 2}) rotate(${side * 78} ${cx} ${cy - height / 2})`,
    turned && `rotate(${side * turned} ${cx} ${cy - height / 2})`,
    isLookingLeft(one) === side > 0 && `translate(${2 * cx} 0) scale(-1 1)`,
  ].filter(Boolean);
  if (!parts.length && !broken && !blast && !isDoor && !head) return undefined;
  const change = (drawing: string) => {
    const name = unit.name as SketchThing['name'];
    // The head of an animal that looks to the left is on the other side.
    if (head && isLookingLeft(one) && !canTurnHead(name))
      return mirrorAt(cx, moveHead(mirrorAt(cx, drawing), name, box, head));
    if (head) return moveHead(drawing, name, box, head);
    if (!broken && !blast) return isDoor ? openDoor(drawing, box, opened) : drawing;
    const part = Math.max(broken, Math.min(1, blast * 2));
    return breakApart(drawing, box, { part, isBlast: blast > 0, floor: surroundings.depth * 970 });
  };
  return drawing => {
    const placed = parts.length ? `<g transform="${parts.join(' ')}">${change(drawing)}</g>` : change(drawing);
    return sunk && unit.where !== 'under'
      ? `<clipPath id="ground"><path d="M-50 -50H1050V${cy}H-50Z"/></clipPath><g clip-path="url(#ground)">${placed}</g>`
      : placed;
  };
}

/** Moves only the thing `name`, which stands on `one`. */
export function moveFromBase(one: PlacedUnit, name: string, { up = 0, tipped = 0, broken }: Journey, ground: number) {
  const moveLoose: LooseMovement = (called, { x, y, width, height }) => {
    if (called !== name) return undefined;
    const [part, low] = [tipped / 88, y + height];
    const dx = part * Math.min(one.unit.wide * one.scale * 500 + height * 0.3, 930 - x - (width + height) / 2);
    const dy = part ** 2 * (ground * 1000 - low) - up * y;
    const lying = { x: x + dx, y: low - width + dy, width: height, height: width };
    return drawing => {
      const fallen = `<g transform="translate(${dx} ${dy}) rotate(${tipped} ${x + width / 2} ${low - width / 2})">${drawing}</g>`;
      return broken ? breakApart(fallen, lying, { part: broken, isBlast: false, floor: low + dy }) : fallen;
    };
  };
  return { ...one, moveLoose };
}

/** `x` is in thousandths of the picture's width. */
export const mirrorAt = (x: number, drawing: string) =>
  `<g transform="translate(${2 * x} 0) scale(-1 1)">${drawing}</g>`;

/** These two drawings look left. */
export const isLookingLeft = ({ unit }: PlacedUnit) => Boolean(unit.isLeft) !== /^(?:car|fish)$/.test(unit.name);

const beyond = ({ beyond = 0, isLeft = false }: SceneUnit, isRight: boolean) => (isLeft === isRight ? beyond : 0);

const DOORS = /^(?:door|gateway|fridge|safe|wardrobe|cage|mailbox)$/;

/** Animals and things that hit something bounce off it. Animals that are higher than wide fall on their back if there is room. */
function collide(one: PlacedUnit, { x, unit, scale }: PlacedUnit, { way, after }: NonNullable<Journey['into']>) {
  const side = one.x < x ? 1 : -1;
  const half = (one.unit.wide * one.scale) / 2;
  const start = side > 0 ? MARGIN + half : 1 - MARGIN - half;
  const end = x - side * (half * 0.9 + unit.wide * scale * 0.36);
  const back = Math.sin(Math.min(1, after * 2) * Math.PI * 0.5) * 0.04;
  const at = start + (end - start) * way - side * back;
  const canFall =
    !one.unit.isTaken && one.unit.high > one.unit.wide && one.unit.high * one.scale < (side > 0 ? at : 1 - at);
  const angle = canFall ? -80 * Math.min(1, after * 2.4) : -12 * Math.sin(after * Math.PI);
  const corner = `${(at - side * half * 0.6) * 1000} ${one.foot * 1000}`;
  const mirror = isLookingLeft(one) === side > 0 ? ` translate(${at * 2000} 0) scale(-1 1)` : '';
  return {
    ...one,
    x: at,
    isGoing: !after,
    dust: after,
    transform: (drawing: string) => `<g transform="rotate(${side * angle} ${corner})${mirror}">${drawing}</g>`,
  };
}
