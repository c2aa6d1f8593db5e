import type { Rectangle } from '../../art/lib/path';
import type { LooseMovement, PlacedUnit, SceneUnit } from './arranging/unit';

/** Large movement of a thing or animal within a picture that was drawn for a video. */
export interface Journey {
  /** Position between the left edge of the picture (-1) and the right one (1). Those who look left move the other way. */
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
  /** Progress from 0 to 1 of breaking into pieces, opening, raising dust, and leaping over others. */
  broken?: number;
  opened?: number;
  dust?: number;
  leap?: number;
}

interface Surroundings {
  /** Units that move together. */
  group: readonly PlacedUnit[];
  ground: number;
  depth: number;
}

/** Largest width and height of those who move, as shares of the picture, so that they have room. */
const [WIDEST, WIDEST_GROUP, HIGHEST] = [0.44, 0.58, 0.52];
const MARGIN = 0.07;
const [HORIZON, FARTHEST] = [0.6, 0.35];

export function moveOnJourney(one: PlacedUnit, journey: Journey, { group, ground, depth }: Surroundings): PlacedUnit {
  if (one.unit.isLeaping) return { ...one, leap: journey.leap };
  const { across, up, lift = 0, size = 1, away = 0, dust } = journey;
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
    up === undefined ? Math.min(one.foot, depth * 0.97) - lift : ground - up * (ground - high - MARGIN * depth);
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
    const whole = broken
      ? breakApart(drawing, box, broken, tipped > 0)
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
    ...((parts.length > 0 || broken > 0 || isDoor) && { transform }),
    ...(tipped > 45 && { bed: { x: x + (fall * (wide + high)) / 2, wide: high } }),
    dust,
    opened: journey.opened,
    isGoing: across !== undefined,
    launchPad: up === undefined ? undefined : ground + high * 0.3,
  };
}

/** Moves only the thing `name`, which stands on `one`. */
export function moveFromBase(one: PlacedUnit, name: string, { up = 0, tipped = 0 }: Journey, ground: number) {
  const moveLoose: LooseMovement = (called, { x, y, width, height }) => {
    if (called !== name) return undefined;
    const [part, low] = [tipped / 88, y + height];
    const dx = part * Math.min(one.unit.wide * one.scale * 500 + height * 0.3, 930 - x - (width + height) / 2);
    const dy = part ** 2 * (ground * 1000 - low) - up * y;
    return drawing =>
      `<g transform="translate(${dx} ${dy}) rotate(${tipped} ${x + width / 2} ${low - width / 2})">${drawing}</g>`;
  };
  return { ...one, moveLoose };
}

/** These two drawings look left. */
const isLookingLeft = ({ unit }: PlacedUnit) => Boolean(unit.isLeft) !== /^(?:car|fish)$/.test(unit.name);

const beyond = ({ beyond = 0, isLeft = false }: SceneUnit, isRight: boolean) => (isLeft === isRight ? beyond : 0);

const DOORS = /^(?:door|gateway|fridge|safe|wardrobe|cage|mailbox)$/;

/** Four pieces slide apart; those of a lying thing do so lengthwise. */
function breakApart(drawing: string, { x, y, width, height }: Rectangle, part: number, isLying: boolean) {
  const [cx, cy] = [x + width * 0.45, y + height * 0.5];
  const pieces = [-1, 1].flatMap(side => [-1, 1].map(low => [side, low] as const));
  return pieces
    .map(([side, low]) => {
      const edge = `M${cx} ${cy}L${cx - low * width * 0.8} ${cy + low * height * 2}H${cx + side * width * 2}V${cy + side * height * 0.3}Z`;
      const [dx, dy] = isLying ? [0.05 * side, 0.16 * low] : [0.2 * side, low < 0 ? 0.14 : 0];
      const way = `translate(${dx * width * part} ${dy * height * part}) rotate(${side * low * -14 * part} ${cx} ${cy})`;
      return `<clipPath id="piece${side}${low}"><path d="${edge}"/></clipPath><g transform="${way}"><g clip-path="url(#piece${side}${low})">${drawing}</g></g>`;
    })
    .join('');
}

/** The door turns on its left edge, and it is dark behind it. */
function openDoor(drawing: string, { x, y, width, height }: Rectangle, part: number) {
  const leaf = `translate(${x} ${y + height}) skewY(${7 * part}) scale(${1 - 0.6 * part} 1) translate(${-x} ${-y - height})`;
  const dark = `<path d="M${x + width * 0.04} ${y + height * 0.03}h${width * 0.92}v${height * 0.96}h${-width * 0.92}Z" fill="#140E1C"/>`;
  return `${dark}<g transform="${leaf}">${drawing}</g>`;
}
