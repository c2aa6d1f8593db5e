import { isAlive, isCreature } from '../doers';
import { eased, within } from '../grips';
import type { Camera } from '../moves';
import { isBuilding } from './buildings';
import { isDeep } from './depth';
import { BESIDE, OVER } from './halting';
import { isOnWheels } from './parts';
import { PORTRAIT } from './portrait';
import { isUnderway, partOf } from './rounds';
import type { Script } from './script';
import { worldAt } from './staging';
import { type Body, canFly, EDGE, isAnimal, isPerson, isRailed, isSteep, widthOf } from './world';

/** Where the camera stands: nobody of whom the film tells leaves its picture, unless they mean to. */

export interface Angle {
  /** How tall a grown person is, and where the ground is, by parts of the picture's height. */
  unit: number;
  base: number;
  /** Half of the picture's width, in grown people. */
  half: number;
  /** What is in the middle of the place as it is drawn. */
  from: number;
  /** What it looks at, at so many moments. */
  path: readonly Look[];
}

export interface Look {
  x: number;
  y: number;
  zoom: number;
  /** The row of the stage in the middle of the picture, by parts of its height. */
  row: number;
}

const SAMPLES = 48;
const [LARGEST, SMALLEST] = [0.95, 0.13];
/** How much of the picture's height whoever is tallest takes, at most. */
const TALLEST = 0.66;
/** So much nearer it comes, or was; nobody is cut off by that. */
const ZOOM = 0.6;
/** Room above heads and at the sides, by parts of the picture. */
const [ABOVE, SIDE] = [0.06, 0.9];

interface Box {
  left: number;
  right: number;
  top: number;
  low: number;
  /** Of the tallest of them. */
  tall: number;
}

/** They are much longer than high, and have water around them. */
const BOAT = /^(?:rowboat|canoe)$/;
/** So much of a house is seen behind people, in grown people. */
const ROOFLESS = 2.1;
/** So high is somebody who is seen from far away, by parts of the picture. */
const DISTANT = 0.17;
const isFarOff = ({ isDistant, isIndoors }: Script) => Boolean(isDistant) && !isIndoors;

export function angleFor(
  script: Script,
  start: readonly Body[],
  ratio: number,
  base: number,
  total: number,
  camera: Camera,
  isClose: boolean,
): Angle {
  const boxes = Array.from({ length: SAMPLES + 1 }, (_, i) => boxAt(script, start, (i / SAMPLES) * total, total));
  const seen = boxes.flatMap(box => box ?? []);
  if (!seen.length) return { unit: 0.4, base, half: ratio / 0.8, from: 0, path: [{ x: 0, y: 0, zoom: 1, row: 0.5 }] };
  const whole = seen.reduce(joined);
  const room = base - ABOVE;
  // A rail is no higher than whoever stands at it.
  // Nor does a child fill a street.
  const isStreet = script.ground === 'flat' && /\b(?:city|town|street|alley)\b/.test(script.setting);
  const largest = isFarOff(script)
    ? DISTANT
    : isRailed(script.ground) || isSteep(script.ground) || isStreet || isDeep(script)
      ? 0.5
      : LARGEST;
  const most = Math.min(largest, TALLEST / Math.max(0.3, ...seen.map(({ tall }) => tall)));
  // There has to be some land before and behind whoever is followed.
  const side = script.followed === undefined && !script.stride ? SIDE : 0.46;
  const fitting = ({ left, right, top, low }: Box, from: number) =>
    Math.min(most, room / Math.max(0.6, top - from, from - low), (ratio * side) / Math.max(0.6, right - left));
  // All of it in one picture, or else the camera goes with them.
  const alone = Math.min(...seen.map(box => fitting(box, Math.max(0, box.low))));
  const all = fitting(whole, 0);
  // A room ends at its walls.
  const isAlong = Boolean(script.stride) || (script.followed !== undefined && !script.isIndoors);
  const isStill =
    !isAlong &&
    (script.isIndoors ||
      (script.ground === 'gorge' && !script.beats.some(({ deed }) => deed === 'chase')) ||
      all >= Math.max(SMALLEST, alone * 0.62));
  // In a loop it comes back.
  const partAt = (i: number) => (script.stride ? 0 : partOf(script, i / SAMPLES));
  const unit = Math.max(SMALLEST, (isStill ? all : alone) / (camera === 'in' || camera === 'out' ? 1 + ZOOM * 0.6 : 1));
  const half = ratio / 2 / unit;
  const middleOf = ({ left, right }: Box) => (left + right) / 2;
  let last = seen[0]!;
  const flown = script.beats.findLast(({ deed }) => deed === 'soar')?.by[0];
  const shot = script.beats.find(({ deed, way }) => deed === 'shoot' && way === 'up');
  const aims = boxes.map((box, i) => {
    // After the arrow, and not before it flies.
    if (shot && camera === 'up' && box) {
      const way = within(i / SAMPLES, shot.from + 0.4 * (shot.till - shot.from), 1);
      return { x: middleOf(box) + 1.4 * way, y: 1.9 * way };
    }
    if (flown === undefined || camera !== 'up') return undefined;
    const { bodies } = worldAt(script, start, (i / SAMPLES) * total, total, 2);
    const { x, y } = bodies[bodies[flown]!.held ?? flown]!;
    return { x, y: Math.max(0, y + script.roles[flown]!.high - (0.75 * room) / unit) };
  });
  const raw = boxes.map((box, i) => {
    last = box ?? last;
    const high = Math.max(0, last.top - room / unit);
    // Whoever is followed has more before them than behind them.
    const ahead =
      script.followed === undefined || flown === script.followed ? 0 : 0.26 * half * start[script.followed]!.side;
    const seen = isStill ? { x: middleOf(whole), y: 0 } : { x: middleOf(last) + ahead, y: high };
    return turned(camera, seen, { part: partAt(i), far: 1 / unit, ratio, aim: aims[i], isAloft: whole.low > 0.35 });
  });
  const smooth = (i: number, key: 'x' | 'y') => {
    const reach = Math.min(4, i, raw.length - 1 - i);
    const near = raw.slice(i - reach, i + reach + 1);
    return near.reduce((sum, one) => sum + one[key], 0) / near.length;
  };
  /** How near it may come to those of whom something is told just then. */
  const owns =
    camera !== 'drift' || script.stride || isFarOff(script)
      ? []
      : !isStill
        ? boxes
        : boxes.map((_, i) => boxAt(script, start, (i / SAMPLES) * total, total, true));
  const nearness = boxes.map((_, i) => {
    const now = owns.slice(Math.max(0, i - 8), i + 9).flatMap(box => box ?? []);
    if (!now.length) return { near: 1, x: undefined };
    const box = now.reduce(joined);
    return { near: Math.min(1.45, Math.max(1, (0.92 * fitting(box, 0)) / unit)), x: middleOf(box) };
  });
  // As close as leaves nobody out.
  const wide = whole.right - whole.left;
  const nearest = wide < 1.2 && whole.tall > 0.6 ? PORTRAIT / whole.tall / unit : 1.7;
  const closeness = isClose ? Math.min(nearest, Math.max(1, (ratio * SIDE) / wide / unit)) : 1;
  const from = isStill ? middleOf(whole) : raw[0]!.x;
  // From their feet up to their faces, or the other way round.
  const isTilt = flown === undefined && /^(?:up|down)$/.test(camera) && !aims.some(Boolean);
  const path = raw.map((_, i): Look => {
    const reach = Math.min(9, i, raw.length - 1 - i);
    const around = nearness.slice(i - reach, i + reach + 1);
    const near = around.reduce((sum, one) => sum + one.near, 0) / around.length;
    const own = { x: smooth(i, 'x'), y: smooth(i, 'y') };
    const wanted = around.reduce((sum, one) => sum + (one.x ?? own.x), 0) / around.length;
    // At the edges of a wide picture there is nothing more to see.
    const x = own.x + (wanted - own.x) * Math.min(1, (near - 1) * 3);
    const zoom = zoomed(camera, partAt(i)) * near * closeness;
    const room = Math.min(2.3, 1.25 / Math.max(0.2, whole.top * unit), (ratio * SIDE) / wide / unit);
    // Where nobody can come nearer, there is still the sky above them.
    if (isTilt && room > 1.45) {
      const way = camera === 'up' ? eased(partAt(i)) : 1 - eased(partAt(i));
      const near = room;
      const [low, high] = [
        Math.min(1, base + 0.14) - 0.5 / near,
        Math.max(0.5 / near, base - whole.top * unit - 0.05 + 0.5 / near),
      ];
      return { x: middleOf(whole), y: 0, zoom: near, row: low + (Math.min(low, high) - low) * way };
    }
    const aside = script.isIndoors ? half * (1 - 1 / zoom) : Number.POSITIVE_INFINITY;
    const top = base - ((boxes[i] ?? last).top - own.y) * unit;
    // Heads stay in the picture, however near it is; feet where there is room for them.
    const row = near > 1 ? base + 0.07 - 0.5 / zoom : Math.max(0.5 / zoom - 0.04, top + 0.42 / zoom);
    return {
      x: Math.min(from + aside, Math.max(from - aside, x)),
      y: own.y,
      zoom,
      row: zoom > 1 ? Math.min(1 - 0.5 / zoom, Math.max(0.5 / zoom, row)) : 0.5,
    };
  });
  if (!script.stride) return { unit, base, half, from, path };
  // On and on at one pace, so that the end is the beginning.
  const goer = script.roles.findIndex((_, id) => isUnderway(script, id));
  const far = script.stride * start[goer]!.side;
  return { unit, base, half, from, path: path.map((look, i) => ({ ...look, x: from + (far * i) / SAMPLES })) };
}

/** Where the camera looks that tilts or pans; up to whatever flies away there. */
function turned(
  camera: Camera,
  { x, y }: { x: number; y: number },
  {
    part,
    far,
    ratio,
    aim,
    isAloft,
  }: { part: number; far: number; ratio: number; aim?: { x: number; y: number }; isAloft: boolean },
) {
  const way = eased(part);
  // From the ground to those who fly.
  if (camera === 'up' && isAloft && !aim) return { x, y: y * way };
  if (camera === 'up') return aim ? { x: x + (aim.x - x) * way, y: Math.max(y, aim.y) } : { x, y: y + 0.6 * far * way };
  if (camera === 'down') return { x, y: y + 0.6 * far * (1 - way) };
  const aside = 0.36 * ratio * far * (way - 0.5);
  return camera === 'left' ? { x: x - aside, y } : camera === 'right' ? { x: x + aside, y } : { x, y };
}

function zoomed(camera: Camera, part: number) {
  const way = eased(part);
  if (camera === 'in') return 1 + ZOOM * way;
  if (camera === 'out') return 1 + ZOOM * (1 - way);
  return camera === 'drift' ? 1 + 0.06 * way : 1;
}

const joined = (a: Box, b: Box): Box => ({
  left: Math.min(a.left, b.left),
  right: Math.max(a.right, b.right),
  top: Math.max(a.top, b.top),
  low: Math.min(a.low, b.low),
  tall: Math.max(a.tall, b.tall),
});

const passes =
  (id: number) =>
  ({ deed, way, by }: Script['beats'][number]) =>
    deed === 'go' && way === 'past' && by.includes(id);

/** So far away somebody is still with the others, in grown people. */
const NEAR = 1.6;

/** All those of whom something is told, and what they do it to; or only those who are at it just then. */
function boxAt(script: Script, start: readonly Body[], time: number, total: number, isNow = false): Box | undefined {
  const { bodies, roles, drop } = worldAt(script, start, time, total, 2);
  const { followed } = script;
  const isOnTheWay =
    followed !== undefined ||
    script.beats.some(({ deed, way }) => (deed === 'go' && way !== 'past') || deed === 'chase');
  const part = time / total;
  // Whoever is left behind on the way isn't waited for.
  const current = isNow ? script.beats.filter(({ from }) => from <= part + 0.04) : [];
  /** Whatever they come to on the way is seen from then on. */
  const isReached = (id: number) =>
    script.beats.some(
      ({ by, to = [], from }) => by.includes(id) || (to.includes(id) && (script.isIndoors || from <= part + 0.1)),
    );
  const isOver = (id: number) =>
    isOnTheWay && !script.beats.some(({ by, to = [], till }) => till >= part - 0.02 && [...by, ...to].includes(id));
  const busy = new Set(
    (current.length ? current : script.beats).flatMap(({ by, to = [], what }) => [
      ...by,
      ...to,
      ...(what === undefined ? [] : [what]),
      // Whoever lets it go is seen with it.
      ...by.flatMap(id => roles[id]!.heldBy ?? []),
      // So is whatever somebody hangs from.
      ...by.flatMap(id => (roles[id]!.isHung && isPerson(roles[id]!) ? (roles[id]!.on ?? []) : [])),
    ]),
  );
  /** Whoever was asked for is seen, though they do nothing. */
  const isOnlyThere = (id: number) => {
    const { name, isCrowd, nth = 0 } = roles[id]!;
    const isIdle = !script.beats.some(({ by, to = [], what }) => [...by, ...to, what].includes(id));
    const isDwarfing = busy.size > 0 && nth < 2 && [...busy].every(one => roles[one]!.high < 0.6);
    return isCreature(name) && isIdle && !isOnTheWay && (!isCrowd || isDwarfing);
  };
  /** What somebody stands at belongs to them until they leave it. */
  const isStoodAt = (id: number) =>
    !isNow && part < 0.5 && roles.some(({ beside }, by) => beside === id && busy.has(by));
  const told = bodies.flatMap((body, id) => {
    const role = roles[id]!;
    if (isStoodAt(id) && body.seen > 0 && !role.isHidden && !role.isBackdrop && body.held === undefined)
      return {
        id,
        isOver: false,
        left: body.x - widthOf(role) / 2,
        right: body.x + widthOf(role) / 2,
        top: role.high,
        low: 0,
        tall: 0,
      };
    if (
      body.seen < 0.05 ||
      body.held !== undefined ||
      body.isGone ||
      role.isHidden ||
      (role.isBackdrop && (role.isScenery || (isNow && role.name !== 'writing'))) ||
      // Of a train that window is seen at which somebody is.
      roles.some(({ aboard }) => aboard === id) ||
      // Whoever stands at the edge of a crowd may be half in the picture.
      (role.isCrowd && (role.nth ?? 0) > 1) ||
      (isOnTheWay && !isPerson(role) && !isAnimal(role) && !isReached(id)) ||
      (busy.size > 0 &&
        !busy.has(id) &&
        !role.isBackdrop &&
        !isOnlyThere(id) &&
        (body.z < 0 || isOnTheWay || current.length > 0))
    )
      return [];
    // Whoever sits on a bench is seen with it.
    const base = role.on === undefined ? 0 : widthOf(roles[role.on]!) / 2;
    const half = Math.max(base, body.look.pose === 'lie' ? 0.55 : widthOf(role) / 2 + 0.1) * Math.max(0.6, body.wide);
    const hasChute = roles.some(({ name, heldBy }) => name === 'parachute' && heldBy === id);
    // Flames are higher than what burns.
    const whole = role.high * body.high * (1 + 0.4 * body.flames);
    // People before a house have to be found: its roof needn't be seen.
    const isBehind =
      isBuilding(role.name) && script.beats.some(({ by }) => by.some(one => isPerson(roles[one]!)) && !by.includes(id));
    const high = (isBehind ? Math.min(whole, ROOFLESS) : whole) + (hasChute ? 0.5 : isPerson(role) ? 0.08 : 0);
    const isPerched =
      isAnimal(role) && role.on !== undefined && !isPerson(roles[role.on]!) && roles[role.on]!.high < 1.8;
    const low =
      body.under !== undefined
        ? Math.max(body.under, body.y)
        : isPerched
          ? Math.min(body.y, bodies[role.on!]!.y)
          : body.y;
    // What rises out of a chimney is seen, too.
    const plume =
      role.name === 'train' || script.beats.some(({ deed, by }) => deed === 'fume' && by.includes(id)) ? 0.3 * high : 0;
    return {
      id,
      isOver: isOver(id),
      left: body.x - half,
      right: body.x + half,
      top: Math.max(low, body.y + high + plume),
      low: Math.max(low, -drop),
      // Whatever drives has some land around it.
      tall: role.isBackdrop
        ? 0
        : isOnTheWay && isOnWheels(role.name)
          ? high * 1.5
          : (high + plume) * (BOAT.test(role.name) ? 2 : 1),
    };
  });
  // Nobody needs all of a train to see who gets off it.
  const folk = told.filter(({ id }) => isPerson(roles[id]!));
  for (const one of script.hasPlatform && folk.length ? told : [])
    if (roles[one.id]!.name === 'train')
      Object.assign(one, {
        left: Math.min(...folk.map(({ left }) => left)) - BESIDE,
        right: Math.max(...folk.map(({ right }) => right)) + BESIDE,
        top: OVER,
        tall: 0,
      });
  // Wings over everybody stay in the picture.
  const above = Math.max(
    0,
    ...bodies.flatMap(({ x, y, high, isGone, seen }, id) =>
      isGone && seen > 0.5 && y > 0.7 && Math.abs(x) < 3 && canFly(roles[id]!) && script.beats.some(passes(id))
        ? y + high * roles[id]!.high
        : [],
    ),
  );
  const below = (box: Box) => ({ ...box, top: Math.max(box.top, above) });
  // Whoever is followed is in the middle, and with them whoever is near.
  const lead = told.find(({ id }) => id === followed);
  if (lead)
    return told
      .filter(
        ({ id, left, right, top }) =>
          isAlive(roles[id]!.name) && left < lead.right + NEAR && right > lead.left - NEAR && top > lead.low - 0.4,
      )
      .reduce<Box>(joined, lead);
  // The water into which something is thrown is seen from the beginning.
  const isWet = script.ground === 'bank' && part < 0.6 && script.beats.some(({ way }) => way === 'water');
  if (isWet && told[0])
    told.push({ ...told[0], isOver: false, left: EDGE, right: EDGE + 1.5, top: 0, low: 0, tall: 0 });
  const ahead = told.filter(one => !one.isOver);
  if (!ahead.length) return told.length ? told.reduce<Box>(joined, told[0]!) : undefined;
  const box = ahead.reduce<Box>(joined, ahead[0]!);
  return below(
    told.filter(({ left, right }) => left < box.right + NEAR && right > box.left - NEAR).reduce<Box>(joined, box),
  );
}

/** So many moments before and after one have a part in where the camera looks then. */
const SLOWLY = 5;

/** The same place, seen from wherever it is wanted: the camera glides from one aim to the next, and sees nothing behind walls. */
export function gliding(angle: Angle, aims: readonly Look[], isWalled = false): Angle {
  const { from, half } = angle;
  return {
    ...angle,
    path: aims.map((look, i): Look => {
      const around = aims.slice(Math.max(0, i - SLOWLY), i + SLOWLY + 1);
      const mean = (key: 'x' | 'zoom' | 'row') => around.reduce((sum, one) => sum + one[key], 0) / around.length;
      const zoom = mean('zoom');
      const aside = isWalled ? half * (1 - 1 / zoom) : Number.POSITIVE_INFINITY;
      return {
        ...look,
        zoom,
        x: Math.min(from + aside, Math.max(from - aside, mean('x'))),
        row: Math.min(1 - 0.5 / zoom, Math.max(0.5 / zoom, mean('row'))),
      };
    }),
  };
}

export function angleAt({ path }: Angle, part: number): Look {
  const whole = part * (path.length - 1);
  // Before its beginning, for a loop, it was on its way already.
  const at = Math.max(0, Math.min(path.length - 2, Math.floor(whole)));
  const [one, other = one] = [path[at]!, path[at + 1]];
  const share = path.length > 1 ? Math.min(1, whole - at) : 0;
  const between = (key: keyof Look) => one[key] + (other[key] - one[key]) * share;
  return { x: between('x'), y: between('y'), zoom: between('zoom'), row: between('row') };
}
