import { isAlive } from '../doers';
import type { Cast } from './cast';
import { isCutInAir } from './deeds/cutting';
import { isTree } from './parts';
import type { Done } from './settling';

/** What nobody names and everybody expects: a desk for whoever writes, a table below what is cut. */

const ON_TABLE =
  /^(?:saffronscale|pan|pot|cake|candle|cup|bowl|plate|letter|logbook|vase|bottle|phone|clock|alarmclock|potion|teapot|glass|wine|pizza|bread|television|laptop|computer|radio|crystalball|chessboard|cards|chessking|pocketwatch|typewriter|carton|cheese|pumpkin|tophat|gift|cookie|pie|sandwich|burger|soup|salad|donut|icecream|muffin|milk|egg|crown|tiara|gem|necklace|goblet|jar|apple|tomato|onion|carrot|potato|lemon|orange|oranges|pear|peach|banana|melon|watermelon|cucumber|pineapple|ham|steak|toast|pancakes|waffle|noodles|popcorn)$/;
/** Nobody looks for these on a table. */
const IN_HAND = /^(?:cigarette|tobaccopipe|cigar|torch|lantern|flashlight|sparkler|match)$/;
/** Whatever is taken out of these isn't seen before. */
export const HOLLOW =
  /^(?:oven|fridge|box|carton|treasure|chest|beehive|drawer|letter|bookshelf|suitcase|handbag|backpack|basket|barrel|wardrobe|coffin|gift|ringbox|tophat|cauldron|mailbox|jar|cage|safe|trashcan|bucket|well)$/;
const LIDDED = /^(?:box|carton|suitcase|basket|gift|musicbox)$/;
const SEAT = /^(?:chair|armchair|sofa|throne|stump|bench|bed|stool|rockingchair)$/;

/** As high as something has to be that nobody is looking for. */
const SEEN = 0.45;

/** There is room for two. */
const BENCH = /^(?:bench|sofa|bed)$/;
/** Where nobody sits yet. */
export const seatIn = (roles: Cast['roles']) => {
  const found = roles.findIndex(({ name }, id) => SEAT.test(name) && !roles.some(({ on }) => on === id));
  return found < 0 ? undefined : found;
};

/** The table that is there, or else one that is put there. */
export const tableIn = ({ roles, add }: Cast) => {
  const known = roles.findIndex(({ name }) => /^(?:table|desk)$/.test(name));
  if (known >= 0) return known;
  const [table] = add({ told: 'a table', noun: 'table' }, 1).roles;
  // No higher than whoever is at it can reach.
  const shortest = Math.min(1, ...roles.flatMap(role => (role.name === 'person' && !role.isCrowd ? role.high : [])));
  if (table !== undefined) resized(roles[table]!, shortest < 0.8 ? 0.64 : 0.82);
  return table;
};

export const resized = (role: Cast['roles'][number], scale: number) =>
  Object.assign(role, { scale, wide: role.wide * scale, high: role.high * scale });

/** Nothing small lies on the floor of a room. */
export function tidied(cast: Cast, changed: readonly number[]) {
  const { roles } = cast;
  const loose = roles.filter(
    ({ name, noun, on, heldBy, wornBy, inside, isHidden, isFloating, isBuried }, id) =>
      ON_TABLE.test(name) &&
      !changed.includes(id) &&
      !isHidden &&
      !isFloating &&
      !isBuried &&
      !roles.some(one => one.noun === noun && one.heldBy !== undefined) &&
      [on, heldBy, wornBy, inside].every(one => one === undefined),
  );
  if (!loose.length) return;
  const table = tableIn(cast);
  for (const role of loose) role.on = table;
}

export function furnished(doing: Done, cast: Cast, isInside: boolean) {
  const { roles, add } = cast;
  const { deed, by, to = [], what, pose } = doing;
  const [doer] = by;
  // "With a cake that explodes": nobody has that in their hand.
  for (const id of by) roles[id]!.isTool = undefined;
  // Nobody would find a potato where somebody stood.
  if (deed === 'become' && doer !== undefined && roles[doer]!.name === 'person')
    for (const id of to)
      if (roles[id]!.high < SEEN && !isAlive(roles[id]!.name)) {
        resized(roles[id]!, SEEN / roles[id]!.high);
        roles[id]!.isFloating = undefined;
      }
  // An apple that falls from a tree hung there.
  const tree = deed === 'fall' && doing.way === 'off' ? to[0] : undefined;
  if (tree !== undefined && isTree(roles[tree]!.name))
    for (const id of by)
      if (roles[id]!.high < 0.6 && !isAlive(roles[id]!.name)) Object.assign(roles[id]!, { on: tree, isHung: true });
  const tableFor = (id: number) => {
    const own = roles[id]!;
    if (!ON_TABLE.test(own.name) && (own.noun !== 'lamp' || !isInside)) return;
    const shelf = deed === 'tip' && doer !== undefined ? roles[doer]!.on : undefined;
    if (shelf !== undefined) own.on ??= shelf;
    if (own.isFloating || own.on !== undefined || own.heldBy !== undefined || own.inside !== undefined) return;
    own.on = tableIn(cast);
    // It has to be seen what is done to it.
    if (own.high < 0.3 && !own.scale) resized(own, 1.35);
  };
  if (deed === 'kindle' && doer !== undefined)
    for (const id of to)
      if (IN_HAND.test(roles[id]!.name) && roles[id]!.noun !== 'lamp' && roles[id]!.on === undefined)
        roles[id]!.heldBy ??= doer;
  // Nobody sees how something opens that is in a hand, unless it is as small as a ring's.
  if (deed === 'open' && doer !== undefined && roles[doer]!.name === 'person')
    for (const id of to) {
      const own = roles[id]!;
      const isLoose = [own.on, own.heldBy, own.inside].every(one => one === undefined);
      if (LIDDED.test(own.name) && !/\b(?:little|small|tiny)\b/.test(own.told) && own.high < 0.4 && isLoose) {
        own.on = isInside || !cast.lands.length ? tableIn(cast) : add({ told: 'a stump', noun: 'stump' }, 1).roles[0];
        if (!own.scale) resized(own, 1.35);
      }
    }
  // Outside nobody has a table: a small box is opened in one's hand.
  if (deed === 'open' && doer !== undefined && roles[doer]!.name === 'person' && !isInside)
    for (const id of to)
      if (
        roles[id]!.high < 0.4 &&
        roles[id]!.name !== 'cage' &&
        roles[id]!.on === undefined &&
        roles[id]!.inside === undefined
      )
        roles[id]!.heldBy ??= doer;
  // What is small and done with stands on a table, and so does what is taken in a room.
  for (const id of /^(?:snuff|kindle|work|eat|open|pour|tip|break)$/.test(deed) && !isCutInAir(doing, roles) ? to : [])
    tableFor(roles[id]!.on ?? id);
  if (deed === 'burst') for (const id of by) if (isInside || !cast.lands.length) tableFor(id);
  // Nobody leaves jewels on the floor.
  const isJewel = what !== undefined && /^(?:crown|tiara|gem|necklace|goblet)$/.test(roles[what]!.name);
  if ((isInside || (isJewel && !cast.lands.length)) && deed === 'take' && what !== undefined && !to.length)
    tableFor(what);
  if (deed === 'pour' && doer !== undefined && !isAlive(roles[doer]!.name)) tableFor(doer);
  // A cat that pushes a vase off the table is up there with it.
  const isUpThere = /^(?:tip|snuff|eat|work|strike)$/.test(deed);
  const [touched = what] = to;
  const stand = isUpThere && touched !== undefined ? roles[touched]!.on : undefined;
  // The table below the cake on which the candles are.
  const base = stand !== undefined && roles[stand]!.high < 0.5 ? (roles[stand]!.on ?? stand) : stand;
  if (base !== undefined && doer !== undefined && roles[doer]!.name !== 'person' && roles[doer]!.high < 0.5)
    roles[doer]!.on ??= base;
  // Nobody has a piano in their hands.
  if (deed === 'perform' && what === undefined && /^(?:piano|harp|drum)$/.test(doing.tool ?? ''))
    Object.assign(doing, { what: add({ told: `a ${doing.tool}`, noun: doing.tool! }, 1).roles[0], tool: undefined });
  const [source] = to;
  if (deed === 'take' && what !== undefined && source !== undefined && HOLLOW.test(roles[source]!.name)) {
    // A magician's hat stands before him.
    roles[source]!.heldBy = undefined;
    roles[source]!.wornBy = undefined;
    if (roles[source]!.high < 0.3 || roles[source]!.name === 'jar') tableFor(source);
    if (roles[what]!.on === undefined && roles[what]!.heldBy === undefined) roles[what]!.inside ??= source;
  }
  // "Sits down beside him": on the same bench.
  const shared = to.map(id => roles[id]!.on).find(on => on !== undefined && BENCH.test(roles[on]!.name));
  if (deed === 'pose' && pose === 'sit' && shared !== undefined) {
    doing.to = [shared];
    return;
  }
  // "Sits down next to her": on a chair of their own.
  if (deed === 'pose' && pose === 'sit' && !to.some(id => SEAT.test(roles[id]!.name))) {
    const isAtHome = isInside || to.some(id => /^(?:piano|organ|desk|table|fireplace|computer)$/.test(roles[id]!.name));
    const [seat] = add(isAtHome ? { told: 'a chair', noun: 'chair' } : { told: 'a stump', noun: 'stump' }, 1).roles;
    if (seat !== undefined) roles[seat]!.beside = to[0];
    doing.to = seat === undefined ? to : [seat];
  }
  if (deed !== 'work' || pose !== 'play' || doer === undefined || roles[doer]!.name !== 'person') return;
  // Whoever writes or types sits at it.
  const own = roles[doer]!;
  own.on ??= seatIn(roles) ?? add({ told: 'a chair', noun: 'chair' }, 1).roles[0];
  own.isSitting = true;
  if (!to.length && doing.way !== 'ground') doing.to = add({ told: 'a desk', noun: 'desk' }, 1).roles;
}
