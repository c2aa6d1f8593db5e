import { dice } from '../../art/lib/light';
import type { Rectangle } from '../../art/lib/path';
import type { LooseMovement, PlacedUnit, SceneUnit } from './arranging/unit';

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
  const { group, ground, depth, obstacle } = surroundings;
  if (one.unit.isLeaping) return { ...one, leap: journey.leap };
  if (journey.into && obstacle) return collide(one, obstacle, journey.into);
  const { into, up, lift = 0, size = 1, away = 0, dust, blast = 0 } = journey;
  const across = into ? 1.6 * into.way - 1 : journey.across;
  const { tipped = 0, turned = 0, sunk = 0, broken = 0, opened = 0 } = journey;
  const left = Math.min(...group.map(({ x, scale, unit }) => x - (unit.wide / 2 + beyond(unit, false)) * scale));
  const right = Math.max(...group.map(({ x, scale, unit }) => x + (unit.wide / 2 + beyond(unit, true)) * scale));
  const room = across === undefined ? 1 : (group.length > 1 ? WIDEST_GROUP : WIDEST) / (right - left);
  const isTipping = journey.tipped !== undefined;
  const fall = one.x < 0.4 ? -1 : 1;
  const beside = (fall < 0 ? one.x : 1 - one.x) - MARGIN;
  const length = isTipping ? (one.unit.high + one.unit.wide / 2) * one.scale : 0;
  const height = isTipping || up !== undefined ? one.unit.high * one.scale : 0;
  const fit = Math.min(1, room, beside / length, (HIGHEST * depth) / height);
  const scale = one.scale * fit * size * (1 - (1 - FARTHEST) * away);
  const [wide, high] = [one.unit.wide * scale, one.unit.high * scale];
  // In a chase, all look in the same direction.
  const side = group.every(isLookingLeft) ? -1 : 1;
  const reach = Math.max(0, (1 - (right - left) * fit) / 2 - MARGIN);
  const x = across === undefined ? one.x : 0.5 + (one.x - (left + right) / 2) * fit + side * across * reach;
  const low =
    up === undefined
      ? Math.min(one.foot, journey.blast === undefined ? depth * 0.97 : one.foot) - lift
      : ground - up * (ground - high - MARGIN * depth);
  const foot = low + (HORIZON * depth - low) * away * (1 - FARTHEST);
  const [cx, cy] = [x * 1000, foot * 1000];
  const box = { x: cx - wide * 500, y: cy - high * 1000, width: wide * 1000, height: high * 1000 };
  const isDoor = opened > 0 && DOORS.test(one.unit.name);
  const parts = [
    sunk && `translate(0 ${sunk * box.height})`,
    tipped && `rotate(${fall * tipped} ${cx + fall * wide * 400} ${cy})`,
    turned && `rotate(${side * turned} ${cx} ${cy - box.height / 2})`,
    isLookingLeft(one) === side > 0 && `translate(${2 * cx} 0) scale(-1 1)`,
  ].filter(Boolean);
  const transform = (drawing: string) => {
    const whole =
      broken || blast
        ? breakApart(drawing, box, {
            part: Math.max(broken, Math.min(1, blast * 2)),
            isBlast: blast > 0,
            floor: depth * 970,
          })
        : isDoor
          ? openDoor(drawing, box, opened)
          : drawing;
    const placed = parts.length ? `<g transform="${parts.join(' ')}">${whole}</g>` : whole;
    return sunk && one.unit.where !== 'under'
      ? `<clipPath id="ground"><path d="M-50 -50H1050V${cy}H-50Z"/></clipPath><g clip-path="url(#ground)">${placed}</g>`
      : placed;
  };
  return {
    ...one,
    x,
    foot,
    scale,
    ...(up !== undefined && { isFree: up > 0.03, isAfloat: false }),
    ...(sunk > 0 && { isFree: !one.isAfloat }),
    ...((parts.length > 0 || broken > 0 || blast > 0 || isDoor) && { transform }),
    ...(tipped > 45 && { bed: { x: x + (fall * (wide + high)) / 2, wide: high } }),
    dust,
    blast,
    opened: journey.opened,
    isGoing: across !== undefined,
    launchPad: up === undefined ? undefined : ground + high * 0.3,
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

/** These two drawings look left. */
const isLookingLeft = ({ unit }: PlacedUnit) => Boolean(unit.isLeft) !== /^(?:car|fish)$/.test(unit.name);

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

const PIECES_PER_SIDE = 4;

/** The pieces fall to the ground, or an explosion throws them around. */
function breakApart(
  drawing: string,
  { x, y, width, height }: Rectangle,
  { part, isBlast, floor }: { part: number; isBlast: boolean; floor: number },
) {
  const random = dice(7);
  const corners = Array.from({ length: (PIECES_PER_SIDE + 1) ** 2 }, (_, i) => {
    const [column, row] = [i % (PIECES_PER_SIDE + 1), Math.floor(i / (PIECES_PER_SIDE + 1))];
    const at = (k: number) => (k % PIECES_PER_SIDE ? k + random() * 0.7 - 0.35 : k * 1.2 - 0.4) / PIECES_PER_SIDE;
    return [x + at(column) * width, y + at(row) * height] as const;
  });
  const pieces = Array.from({ length: PIECES_PER_SIDE ** 2 }, (_, i) => {
    const first = i + Math.floor(i / PIECES_PER_SIDE);
    const edge = [0, 1, PIECES_PER_SIDE + 2, PIECES_PER_SIDE + 1].map(k => corners[first + k]!);
    const [cx, cy] = [0, 1].map(c => edge.reduce((sum, corner) => sum + corner[c]! / 4, 0)) as [number, number];
    const aside = (cx - x) / width - 0.5;
    const reach = (isBlast ? 2.2 : 0.7) * (0.6 + random() * 0.8);
    const dx = aside * width * reach * part;
    const thrown = isBlast ? height * (0.4 + 0.7 * random()) * Math.sin(part * Math.PI) : 0;
    const dy = Math.max(0, Math.min(floor, y + height) - height * 0.1 * random() - cy) * part ** 2 - thrown;
    const turn = (aside * 160 + random() * 80 - 40) * part * (isBlast ? 2 : 1);
    return `<clipPath id="piece${i}"><path d="M${edge.map(corner => corner.join(' ')).join('L')}Z"/></clipPath><g transform="translate(${dx} ${dy}) rotate(${turn} ${cx} ${cy}) translate(${cx} ${cy}) scale(${1 - 0.3 * part}) translate(${-cx} ${-cy})"><g clip-path="url(#piece${i})"><use href="#whole"/></g></g>`;
  });
  return `<defs><g id="whole">${drawing}</g></defs>${pieces.join('')}`;
}

/** The door turns on its left edge, and it is dark behind it. */
function openDoor(drawing: string, { x, y, width, height }: Rectangle, part: number) {
  const leaf = `translate(${x} ${y + height}) skewY(${7 * part}) scale(${1 - 0.6 * part} 1) translate(${-x} ${-y - height})`;
  const dark = `<path d="M${x + width * 0.04} ${y + height * 0.03}h${width * 0.92}v${height * 0.96}h${-width * 0.92}Z" fill="#140E1C"/>`;
  return `${dark}<g transform="${leaf}">${drawing}</g>`;
}
