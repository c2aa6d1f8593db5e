import { table } from '../../../kit/table';
import { isAlive } from '../../doers';
import { between } from '../../grips';
import { isProp } from '../props';
import { goTo, isPerson, reach, right, type World } from '../world';

/** How hands and things come together, and which things burn, shine or break. */

export const hold = (world: World, id: number, what: number) => {
  const body = right(world, id);
  right(world, what).held = id;
  right(world, what).under = undefined;
  if (world.roles[what]!.inside !== undefined) right(world, what).seen = 1;
  if (!isOwnPicture(world, what)) body.look = { ...body.look, holds: world.roles[what]!.name };
};
/** What a head looks like with it. */
export const HEADWEAR = table<Readonly<Record<string, 'crown' | 'tophat' | 'helmet' | 'mask'>>>({
  tiara: 'crown',
  crown: 'crown',
  tophat: 'tophat',
  helmet: 'helmet',
  mask: 'mask',
});
/** It is laid over whoever has it. */
export const isOwnPicture = ({ roles }: Pick<World, 'roles'>, what: number) =>
  isProp(roles[what]!.name) ||
  isPerson(roles[what]!) ||
  roles[what]!.name === 'parachute' ||
  // What was just caught stays what it was.
  /^(?:fish|lobster|crab)$/.test(roles[what]!.name) ||
  (/^(?:necklace|spectacles|mask)$/.test(roles[what]!.name) && roles[what]!.wornBy !== undefined);
export const letGo = (world: World, what: number) => {
  const thing = right(world, what);
  const owner = thing.held;
  if (owner === undefined) return;
  const { holds: _, ...look } = right(world, owner).look;
  // What was on somebody's head isn't there any more.
  right(world, owner).look =
    world.roles[what]!.wornBy === owner && world.roles[what]!.name in HEADWEAR ? { ...look, wears: 'nothing' } : look;
  thing.held = undefined;
};
/** Near enough for hands. */
export const near = (world: World, id: number, other: number, part: number, isFast = false) => {
  const owner = right(world, other).held;
  if (owner === id) return;
  // The cup in somebody's hand is where they are.
  if (owner !== undefined) return void near(world, id, owner, part, isFast);
  // Whatever lies on a table is reached from beside it.
  const base = world.roles[other]!.on;
  if (base !== undefined && !isPerson(world.roles[base]!) && world.roles[id]!.on !== base)
    return void near(world, id, base, part, isFast);
  const side = right(world, other).x >= right(world, id).x ? 1 : -1;
  // Nobody steps over the rail to whoever is below.
  const stand = world.roles[id]!.on;
  if (stand !== undefined && world.roles[stand]!.name === 'palacebalcony' && base !== stand) {
    right(world, id).side = side;
    return;
  }
  const apart = Math.abs(right(world, other).x - right(world, id).x);
  // One bends over a chest, and doesn't stand before it at arm's length.
  const { name, high } = world.roles[other]!;
  const gap = reach(world, id, other) * (high < 0.9 && !isAlive(name) ? 0.8 : 1);
  if (apart > gap + 0.05) goTo(world, id, right(world, other).x - side * gap, part, isFast);
  right(world, id).side = side;
};
/** A way through the air, in a bow. */
export const flown = (from: { x: number; y: number }, to: { x: number; y: number }, part: number, high = 0.5) => ({
  x: between(from.x, to.x, part),
  y: between(from.y, to.y, part) + high * 4 * part * (1 - part),
});

/** Whoever plays these stands or sits at them. */
export const STANDING = /^(?:piano|organ|harp|drums?|drumkit|cello|doublebass|xylophone|marimba)$/;

/** How far above their feet somebody's seat is when they sit. */
export const SIT = 0.24;
export const BURNS = /^(?:candle|campfire|torch|fireplace|jackolantern)$/;
export const LAMPS =
  /^(?:lantern|paperlantern|lighthouse|streetlamp|desklamp|flashlight|chandelier|house|cottage|castle|window|trafficlight|television|phone)$/;
export const BRITTLE =
  /^(?:vase|glass|bottle|cup|plate|bowl|mirror|wine|jar|egg|crystalball|potion|fishbowl|teapot|window|wineglass)$/;
