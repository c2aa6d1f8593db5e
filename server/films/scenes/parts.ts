import { table } from '../../kit/table';
import { isAlive } from '../doers';
import { BUILDING } from './buildings';
import { singular } from './nouns';
import type { Region, Role } from './script';
import type { Doing, Told } from './verbs/told';

/** What happens to a part of something: the rest of it stays as it is. */

const ON_SHIPS = /^(?:ship|longship|sailboat)$/;
const TREES = /tree$|^(?:oak|fir|palm|willow)$/;
const ON_WHEELS =
  /^(?:car|convertible|sportscar|taxi|policecar|truck|bus|van|ambulance|tractor|carriage|bicycle|motorcycle|cart|wagon)$/;

export const isTree = (name: string) => TREES.test(name);
export const isOnWheels = (name: string) => ON_WHEELS.test(name);

/** No part of the drawing: it is tied to that. */
const NOWHERE: Region = [0, 0, 0, 0];

/** Of what they are parts, and where on its drawing: from the left and from above, by parts of the whole. */
const PIECES = table<Readonly<Record<string, readonly [of: RegExp, where: Region]>>>({
  string: [/^(?:kite|balloons?)$/, NOWHERE],
  cord: [/^(?:kite|balloons?)$/, NOWHERE],
  mast: [ON_SHIPS, [0.34, 0, 0.66, 0.6]],
  sail: [ON_SHIPS, [0.34, 0.06, 0.66, 0.6]],
  flag: [/^(?:ship|longship|castle|castletower)$/, [0.35, 0, 0.75, 0.14]],
  roof: [BUILDING, [0, 0, 1, 0.42]],
  top: [BUILDING, [0, 0, 1, 0.42]],
  tower: [/^(?:castle|church)$/, [0.3, 0, 0.7, 0.45]],
  branch: [TREES, [0.52, 0.1, 1.04, 0.52, true]],
  crown: [TREES, [0, 0, 1, 0.55]],
  wheel: [ON_WHEELS, [0.69, 0.54, 0.91, 1.02, true]],
  hood: [ON_WHEELS, [0.7, 0.4, 1, 0.7]],
  tire: [ON_WHEELS, [0.69, 0.54, 0.91, 1.02, true]],
  wing: [/^(?:airplane|biplane|spaceship|statue)$/, [0.3, 0.35, 0.62, 1]],
  engine: [/^(?:airplane|biplane|spaceship|rocket)$/, [0, 0.3, 0.3, 0.9]],
  rotor: [/^helicopter$/, [0, 0, 1, 0.25]],
  head: [/^(?:statue|snowman|scarecrow|doll)$/, [0.2, 0, 0.72, 0.22, true]],
  leg: [/^(?:table|desk|chair|bench)$/, [0.75, 0.45, 1, 1]],
  page: [/^logbook$/, [0.5, 0, 1, 1]],
  petal: [/^(?:rose|tulip|daisy|sunflower|lily|flower|lotus|orchid|poppy|bouquet)$/, [0, 0, 1, 0.5]],
});

export const isPieceOf = (word: string, { name }: Role) => PIECES[singular(word)]?.[0].test(name) ?? false;
export const isPiece = (word: string) => singular(word) in PIECES;

const BREAKING =
  /^(?:break|snap|crack|shatter|fall|drop|tear|rip|collapse|split|topple|burst|fly|blow|cut|chop|smash|crash|destroy|crumble|explode|lose|come|roll)$/;

/** The wind does that to pages, or a hand. */
const TURNING = /^(?:turn|flip|flutter|flap|rustle|move|open|wave|swing|shake|dance|leaf|spin|go)$/;

/** Nothing, where no part of anything is spoken of; `isUnseen` where nobody here can show what happens to it. */
export function partlyDone(told: Told): { doings: readonly Doing[]; isUnseen?: boolean } | undefined {
  const { named, roles, verb, nature, by } = told;
  const isTheirs = (part: string | undefined, ids: readonly number[]) =>
    part !== undefined && ids.length > 0 && isPieceOf(part, roles[ids[0]!]!) && !isAlive(roles[ids[0]!]!.name);
  const isOwn = isTheirs(told.part, by);
  const hit = named.find(
    ({ lead, meant }) => /^(?:|at|into|in|off|down|against)$/.test(lead) && isTheirs(meant.part, meant.roles),
  )?.meant;
  if (!isOwn && !hit) return undefined;
  const whole = isOwn ? by : hit!.roles;
  const at = PIECES[singular((isOwn ? told.part : hit!.part)!)]![1];
  const doer = isOwn || nature !== undefined ? [] : by;
  if (nature === 'lightning') return { doings: [{ deed: 'struck', by: whole, to: whole, at }] };
  if (/^pages?$/.test((isOwn ? told.part : hit!.part)!) && TURNING.test(verb))
    return { doings: [{ deed: 'leaf', by: doer, to: whole, isMeanwhile: !doer.length }] };
  // One after the other.
  if (
    /^petals?$/.test((isOwn ? told.part : hit!.part)!) &&
    (BREAKING.test(verb) || /^(?:shed|scatter|drift|float|wither)$/.test(verb))
  )
    return { doings: [{ deed: 'shed', by: [], to: whole, at, pose: 'petals' }] };
  if (at === NOWHERE && BREAKING.test(verb)) return { doings: [{ deed: 'untie', by: doer, to: whole }] };
  if (BREAKING.test(verb))
    return {
      doings: [{ deed: 'shed', by: doer, to: whole, at, ...(/^(?:fly|blow)$/.test(verb) && { way: 'air' as const }) }],
    };
  if (/^(?:burn|blaze|ignite|light)$/.test(verb)) return { doings: [{ deed: 'burn', by: whole, at }] };
  if (/^(?:strike|hit|shoot)$/.test(verb) && doer.length) return { doings: [{ deed: 'strike', to: whole }] };
  // Somebody only goes there, or looks at it.
  return isOwn ? { doings: [], isUnseen: true } : undefined;
}
