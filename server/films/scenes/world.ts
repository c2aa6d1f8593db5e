import type { Feeling } from '../../../assets/src/world/feelings';
import { handOf as handIn, neckOf as neckIn, type Posture } from '../../drawing/acts/postures';
import { skullOf } from '../../drawing/dressing';
import type { Look } from '../../drawing/puppets';
import { isOnFourLegs } from '../../drawing/things';
import { table } from '../../kit/table';
import { between, eased, within } from '../grips';
import { whole } from '../moment';
import type { Beat, Ground, Region, Role } from './script';
import { FLYING } from './verbs/told';

/** The stage at a moment: where everybody is, how they look, and what happens there. What has been done stays done. */

export interface Body {
  /** Across and up from the middle of the ground, in grown people; those with a higher `z` stand before the others. */
  x: number;
  y: number;
  z: number;
  /** Looks to the right, or to the left. */
  side: 1 | -1;
  look: Look;
  /** How often a second they do it again; 0 holds still. */
  pace: number;
  /** In degrees. */
  turn: number;
  wide: number;
  high: number;
  seen: number;
  /** Nothing is seen of it below that. */
  under?: number;
  /** Whoever has it: it is drawn in their hand, on their head or in their picture. */
  held?: number;
  /** How far each of these has gone. */
  flames: number;
  shine: number;
  broken: number;
  /** How far the cracks in it have got. */
  cracks?: number;
  /** It has been cut: there are two pieces of it, and no shards. */
  isHalved?: boolean;
  open: number;
  /** A flower that isn't open yet: how narrow its head still is. */
  furled?: number;
  /** So much of its lid, which is drawn open, isn't up yet. */
  shut?: number;
  /** How far a page of it has been turned. */
  leaf?: number;
  /** Its wheel or its sails are at work. */
  isWhirling?: boolean;
  /** How far its tail swings to and fro. */
  wag?: number;
  /** So much of what is written there has been written by then. */
  written?: number;
  /** What has come off, and how far it has fallen; the rest stays whole. */
  shed?: { at: Region; part: number; isUp?: boolean };
  /** How far the arm of somebody who is no person is raised, in degrees. */
  limb?: number;
  /** Only that burns. */
  aflame?: Region;
  smoke: number;
  /** Of its smoke, where that isn't grey. */
  hue?: readonly [number, number, number];
  /** They sit, and go on sitting whatever their hands do. */
  isSeated?: boolean;
  /** Its string has snapped. */
  isLoose?: boolean;
  /** Only seen in that mirror. */
  glass?: number;
  /** So large are they by how far away they are: less than 1 down the corridor, and more right before us. */
  far?: number;
  /** They leave, and the camera lets them. */
  isGone?: boolean;
}

export interface Effect {
  kind:
    | 'splash'
    | 'blast'
    | 'shreds'
    | 'dust'
    | 'bolt'
    | 'fire'
    | 'magic'
    | 'shot'
    | 'hearts'
    | 'notes'
    | 'snores'
    | 'clash'
    | 'flames'
    | 'wave'
    | 'eyes'
    | 'puff'
    | 'dark'
    | 'darkening'
    | 'blackout'
    | 'eclipse'
    | 'mirrorball'
    | 'drops'
    | 'whiff'
    | 'ball'
    | 'ladle'
    | 'rope'
    | 'ablaze'
    | 'bubbles'
    | 'streaks'
    | 'cloud'
    | 'shade'
    | 'ray'
    | 'pool'
    | 'petals'
    | 'papers'
    | 'breakers'
    | 'foam'
    | 'embers'
    | 'tide'
    | 'slide'
    | 'crack'
    | 'quake'
    | 'altered'
    | 'glints';
  x: number;
  y: number;
  /** As of a body: what happens behind the others is further up. */
  z?: number;
  /** Where it leads to. */
  to?: { x: number; y: number; z?: number };
  /** It goes on leading to them, wherever they run. */
  whom?: number;
  size: number;
  part: number;
  /** As of whoever does it. */
  far?: number;
  hue?: readonly [number, number, number];
  /** Of what it is, in words. */
  matter?: string;
}

export interface World {
  roles: readonly Role[];
  bodies: Body[];
  effects: Effect[];
  ground: Ground;
  /** Half of what is seen of the stage, and how far down what lies below it is. */
  half: number;
  drop: number;
  /** Seconds, and of the whole film. */
  time: number;
  total: number;
  isLoop: boolean;
  /** What was done is undone just now: whoever went there comes back. */
  isReturning?: boolean;
  /** How far whoever goes on and on gets in a film that goes round. */
  stride?: number;
  isIndoors: boolean;
  /** Up to there the bridge has broken, since so many seconds. */
  gap?: { x: number; since: number };
}

export const isPerson = ({ name }: Role) => name === 'person';
export const isAnimal = ({ name }: Role) => skullOf(name) !== undefined;
/** A mouse, and the cat that is after it. */
export const isSmallBeast = (role: Role) => isAnimal(role) && role.high < 0.5;
export const canFly = (role: Role) =>
  FLYING.test(role.name) ||
  role.isFlying === true ||
  /^(?:fairy|pixie|angel|superhero|superheroine|valkyrie)$/.test(role.noun) ||
  /\b(?:broom|dragon|pegasus|balloon|plane|spaceship|carpet|eagle|phoenix)\b/.test(role.mount ?? '');

/** Nobody surfs without a wave. */
export const isSurfed = ({ name, mount = '' }: Role) => name === 'waveboard' || /\bsurfboard$/.test(mount);

export const right = (world: World, id: number) => world.bodies[id]!;
/** How near somebody comes to another. */
export const reach = ({ roles }: World, one: number, other: number) =>
  (widthOf(roles[one]!) + widthOf(roles[other]!)) * 0.5 + 0.06;
/** So far from the middle of a gorge whoever leaps over it leaves the ground, and so far do they run before that. */
export const brinkFor = (role: Role) => Math.max(0.95, 0.6 + widthOf(role) / 2);
export const RUN_UP = 0.95;

export const widthOf = (role: Role) =>
  role.mount && !/broom/.test(role.mount)
    ? Math.max(1.1, 0.9 * role.wide)
    : isPerson(role)
      ? 0.5 * Math.max(1, role.high)
      : role.wide * 0.9;

export const swims = ({ name }: Role) => /^(?:swan|duck|mallard|duckling|goose)$/.test(name);

/** Legs, wings or wheels on the way. */
export function onTheWay(world: World, id: number, isFast = false) {
  const [role, body] = [world.roles[id]!, right(world, id)];
  // On the water they keep their wings still.
  if (world.ground === 'water' && swims(role)) {
    body.y += 0.03 * role.high * Math.sin(world.time * 5 + id);
    return;
  }
  if (world.isReturning) body.side = body.side > 0 ? -1 : 1;
  if (isPerson(role) && !body.look.mount && canFly(role) && body.y > 0.3) {
    // Stretched out, as heroes fly.
    body.look = { ...body.look, pose: 'dive' };
    Object.assign(body, { turn: 24 * body.side, pace: 0.8 });
  } else if (isPerson(role) && !body.look.mount) {
    body.look = { ...body.look, pose: isFast ? 'run' : 'walk' };
    body.pace = isFast ? 1.7 : 1.05;
  } else {
    const isWalking = !isFast && !canFly(role) && isOnFourLegs(role.name);
    body.look = { ...body.look, gait: isWalking ? 'walk' : 'run' };
    // Long legs take longer.
    body.pace = (isFast ? 1.9 : 1.2) / (isOnFourLegs(role.name) ? Math.max(0.8, Math.sqrt(role.high)) : 1);
    const hop = isWalking ? 0 : isAnimal(role) && !canFly(role) ? 0.05 : canFly(role) ? 0.04 : 0;
    if (!/boat|ship|car|train|bus/.test(role.name))
      body.y += hop * role.high * Math.abs(Math.sin(world.time * Math.PI * body.pace));
  }
}

/** Goes there on foot, or however they go. */
export function goTo(world: World, id: number, x: number, part: number, isFast = false) {
  const body = right(world, id);
  const from = body.x;
  if (Math.abs(x - from) < 0.04 || body.isSeated) return;
  body.side = x > from ? 1 : -1;
  body.x = between(from, x, eased(part));
  if (part < 1) onTheWay(world, id, isFast);
}

/** Whoever sits somewhere gets up before they go. */
export function arise({ roles, bodies }: World, id: number) {
  const [{ on }, body] = [roles[id]!, bodies[id]!];
  const isAboard =
    on !== undefined && !/^(?:bench|chair|armchair|sofa|throne|stump|bed|stool|desk|table|rock)$/.test(roles[on]!.name);
  if (!body.isSeated || isAboard || body.look.mount) return;
  Object.assign(body, { isSeated: false, y: 0, z: Math.max(body.z, 1) });
  body.look = { ...body.look, pose: 'stand' };
}

export const face = (world: World, id: number, other: number | undefined) => {
  if (other === undefined || other === id) return;
  const apart = right(world, other).x - right(world, id).x;
  if (Math.abs(apart) > 0.05) right(world, id).side = apart > 0 ? 1 : -1;
};

/** Whoever has no face that changes speaks and laughs with all of it. */
export function nodded(world: World, id: number, part: number) {
  const body = right(world, id);
  const up = part < 1 ? Math.abs(Math.sin(world.time * whole(1.4, world) * Math.PI)) : 0;
  body.turn -= 11 * body.side * up;
  body.y += 0.05 * world.roles[id]!.high * up;
}

const UPRIGHT = /^(?:stand|ease|ponder|hold|recoil|lean|guard)$/;
export function posed(world: World, id: number, wanted: Posture, feel?: Feeling, pace = 0) {
  const body = right(world, id);
  if (!isPerson(world.roles[id]!)) return;
  const isDown = /^(?:lie|rest|sit|kneel|play|doze|lotus|lap|write|dine|sip|slump|proffer)$/.test(wanted);
  const pose = !body.isSeated || isDown ? wanted : UPRIGHT.test(wanted) ? (body.look.pose ?? 'sit') : 'play';
  body.look = { ...body.look, pose, ...(feel && { feel }) };
  body.pace = pace;
}

/** Where a hand is that is held out, or up. */
export function handOf(world: World, id: number, isUp = false) {
  const [role, body] = [world.roles[id]!, right(world, id)];
  const tall = isPerson(role) ? Math.min(role.high, 1.05) : role.high;
  return {
    x: body.x + body.side * (isPerson(role) ? 0.24 * tall : role.wide * 0.45 * Math.min(1, tall)),
    // Whoever sits on a broom has them lower.
    y: body.y + tall * (isUp ? 0.86 : 0.62) - (/broom/.test(body.look.mount ?? '') ? 0.34 : 0),
  };
}

/** Where the mouth of an animal is; whoever sits there and looks at us has it in the middle. */
export function mouthOf({ name, wide, high }: Role, { x, y, side, look }: Body) {
  const isFrontal = skullOf(name)?.isSide !== true && /^(?:stand|sit)?$/.test(look.gait ?? '');
  // Whoever runs stretches their neck.
  const far = look.gait === 'run' ? 0.8 : 0.44;
  return isFrontal ? { x, y: y + 0.4 * high } : { x: x + side * wide * far, y: y + high * 0.62 };
}

/** Where a hand is as somebody is drawn at that moment. */
export function palmOf(world: World, id: number) {
  const [{ high }, { x, y, side, look }] = [world.roles[id]!, right(world, id)];
  if (!look.pose || look.mount) return handOf(world, id);
  const isChild = high < 0.76;
  const [across, up] = handIn(look.pose, isChild);
  const size = Math.min(1.05, isChild ? high / 0.62 : high) / 1000;
  return { x: x + side * across * size, y: y - up * size };
}

/** Where somebody's eyes are, whether they stand or sit. */
export function eyesOf(world: World, id: number) {
  const [{ high }, { x, y, side, look }] = [world.roles[id]!, right(world, id)];
  const isChild = high < 0.76;
  const [across, up] = neckIn(look.pose ?? 'stand', isChild);
  const size = Math.min(1.05, isChild ? high / 0.62 : high) / 1000;
  return { x: x + side * (across + 12) * size, y: y - up * size + (isChild ? 0.085 : 0.06) * Math.min(1.05, high) };
}

/** Where the upper end of a part of somebody or something is. */
export const endOf = (world: World, id: number, [left, top, end]: Region) => {
  const [role, body] = [world.roles[id]!, right(world, id)];
  return {
    x: body.x + ((left + end) / 2 - 0.5) * role.wide * body.wide * body.side,
    y: body.y + (1 - top) * role.high * body.high,
  };
};

/** What stands or lies on something is as high as that. */
export const topOf = (world: World, id: number) => {
  const role = world.roles[id]!;
  const body = right(world, id);
  // Whoever lies there is not high.
  if (body.look.pose === 'lie') return body.y + 0.24 * role.high;
  const part = SEATS[role.name] ?? role.top ?? (isAnimal(role) ? 0.72 : 0.97);
  return body.y + role.high * part * body.high;
};
const SEATS = table<Readonly<Record<string, number>>>({
  castletower: 0.66,
  castle: 0.62,
  lighthouse: 0.74,
  coffin: 0.3,
  musicbox: 0.46,
  wheelchair: 0.62,
  ship: 0.3,
  longship: 0.24,
  sailboat: 0.2,
  steamship: 0.42,
  rowboat: 0.3,
  narrowboat: 0.38,
  canoe: 0.3,
  airballoon: 0.12,
});

export type Play = (world: World, beat: Beat, part: number) => void;

/** One picture for each way in which somebody is seen. */
export const lookName = (look: Body['look'], pace: number) => JSON.stringify([look, pace > 0]);

/** Where the ground ends on which somebody stands above something. */
export const EDGE = 0.7;
/** Stairs go up to the right, from here to there. */
export const FLIGHT = { from: 0, to: 3, high: 1.45 };
export const isSteep = (ground: Ground) => ground === 'stairs' || ground === 'slope';
export const levelAt = (ground: Ground, x: number) =>
  isSteep(ground) ? FLIGHT.high * within(x, FLIGHT.from, FLIGHT.to) : 0;
/** There is a rail behind everybody, and nothing but air or water behind that. */
export const isRailed = (ground: Ground) => ground === 'deck' || ground === 'balcony';
/** From the middle of one roof to that of the next. */
export const GAP = 3;
