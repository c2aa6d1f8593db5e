import { isDrawn } from '../../../../art/things/drawn';
import { whereOf } from '../../../../art/things/habits';
import { table } from '../../../../kit/table';
import { isBeast } from '../deeds/animals/bodies';
import { levelOf } from '../deeds/lodged';
import { SEAT } from '../idle';
import type { Point } from '../kit';
import type { Player, Scene } from '../stage';
import type { Tie } from '../take';
import { sunkIn } from '../waterline';
import { begins } from './beginning';
import { type Being, type Perch, tallOf, wideOf } from './being';
import { furnish } from './furnish';
import { isHung } from './hung';
import { isShared, setsTable } from './nodding';
import { secondRow, standBehind } from './rows';

/** Where everybody and everything is when a picture begins: side by side, on what carries them, and behind what hides them. */

/** Nothing has to be larger than that to be known. */
const [TALLEST, WIDEST] = [900, 900];
/** So large a thing is that somebody has to see from across the room. */
const LEAST = 64;
const GAP = 46;
/** So many of a kind stand there at most, if they are large. */
const MOST = 3;
const [CLOSE, CLOSEST] = [0.78, 0.56];

const SHOWN = table<Readonly<Record<string, number>>>({ cauldron: 290, television: 250, fishbowl: 230, radio: 130 });

const sizeOf = (one: Player) => {
  if (one.name === 'puddle') return 420 / one.wide;
  // Somebody stirs in it, looks at it or lives there: it is worth a look.
  const shown = SHOWN[one.name];
  if (shown) return shown / one.tall;
  // A plate on a table is no wider than it was in a hand.
  const widest = !one.isPerson && !isBeast(one) && one.high < 0.3 ? 190 : WIDEST;
  const most = Math.min(1, TALLEST / one.tall, widest / one.wide);
  return one.isPerson ? most : Math.max(most, LEAST / Math.max(one.tall, one.wide));
};

export const begun = (one: Player, id: number): Being => ({
  id,
  one,
  x: 0,
  y: 0,
  scale: sizeOf(one),
  flip: false,
  turn: 0,
  opacity: 1,
  near: one.isPerson || isBeast(one) ? 2 : one.tall > 150 ? 1 : 3,
  isThere: !one.part.isHidden && !one.part.isTool,
  heldBy: one.part.heldBy,
  stance: one.part.isSitting ? 'sit' : 'stand',
  pose: {},
  reach: [undefined, undefined],
  open: 0,
  glow: 0,
  flames: 0,
  gone: 0,
  split: 0,
  isStaged: false,
});

const isSeat = ({ one }: Being) => SEAT.test(one.name) || /chair$/.test(one.name);
/** Whoever is on something has no place of their own on the ground. */
function perchOf({ how, at, spot }: Tie, beings: readonly Being[], nth: number, count: number): Perch | undefined {
  if (how !== 'on' && how !== 'in') return undefined;
  const seat = beings[at]!;
  const room = Math.min(0.34, (count * 110) / Math.max(1, wideOf(seat)));
  // Whoever sits in an armchair is on it.
  return { at, spot, isIn: how === 'in' && !isSeat(seat), along: count > 1 ? (nth / (count - 1) - 0.5) * 2 * room : 0 };
}

export function laidOut(scene: Scene): Being[] {
  const { players, ties = [] } = scene;
  const beings = players.map(begun);
  const carried = ties.filter(({ how }) => how === 'on' || how === 'in');
  for (const tie of carried) {
    const being = beings[tie.one]!;
    const same = carried.filter(({ at, spot }) => at === tie.at && spot === tie.spot);
    // Nobody is on what is on them.
    if (being.on || being.heldBy !== undefined || beings[tie.at]!.on?.at === tie.one) continue;
    being.on = perchOf(tie, beings, same.indexOf(tie), same.length);
    grown(being, beings[tie.at]!);
    if (being.one.isPerson && isSeat(beings[tie.at]!))
      being.stance = tie.how === 'in' && /bed$/.test(beings[tie.at]!.one.name) ? 'lie' : 'sit';
  }
  begins(scene, beings);
  furnish(scene, beings);
  const isFree = (one: Being) =>
    !one.on && one.heldBy === undefined && (one.isThere || one.isComing === true) && !isShared(one);
  // What hangs on a wall or in the sky has no place on the ground.
  const isBoarded = scene.acts?.some(({ take }) => /^(?:board|mount|enter)$/.test(take.beat?.deed ?? ''));
  for (const { take, ids } of scene.acts ?? [])
    for (const id of take.beat?.way === 'air' ? take.beat.by : []) {
      const one = beings[ids[id] ?? -1];
      if (one?.one.mount) [one.y, one.near] = [-290, 0.4];
    }
  const high = beings.filter(
    one => isFree(one) && upOf(one) > 0 && !(isBoarded && /plane|copter|ufo|balloon$/.test(one.one.name)),
  );
  for (const one of high) [one.y, one.near] = [-upOf(one), 0.3];
  if (scene.ground === 'water') for (const one of beings) if (isFree(one)) one.y += sunkIn(one.one) * one.scale;
  // Three cars are a street full of them.
  for (const one of beings)
    if (isFree(one) && !one.one.isPerson && wideOf(one) > 220 && (one.one.part.nth ?? 0) >= MOST) one.isThere = false;
  const row = inOrder(beings.filter(isFree), ties);
  const behind = (one: Being) =>
    ties.find(({ one: id, how, at }) => id === one.id && /^(?:behind|under|before)$/.test(how) && isFree(beings[at]!));
  const all = row.filter(one => !behind(one) || behind(one)!.at === one.id);
  const back = secondRow(scene, all);
  const own = all.filter(one => !back.includes(one));
  const wide = own.reduce((sum, one) => sum + roomOf(one) + GAP, -GAP);
  // In a tall picture they stand closer, and are larger for that.
  const close = scene.top > 1000 ? Math.max(CLOSEST, Math.min(CLOSE, (1.8 * scene.side) / wide)) : 1;
  let next = -wide / 2;
  for (const one of own) {
    one.x = close * (next + roomOf(one) / 2);
    next += roomOf(one) + GAP;
    if (!isLarge(one)) continue;
    one.near = 0.5;
    one.y = Math.min(one.y, -14);
  }
  standBehind(
    back,
    own.filter(({ one }) => one.isPerson || isBeast(one)),
  );
  for (const one of row) {
    const tie = behind(one);
    if (!tie || all.includes(one)) continue;
    const at = beings[tie.at]!;
    // Of somebody behind a counter or a tree one still sees the face.
    const aside = tie.how === 'under' ? 0 : at.one.isPerson ? 150 : Math.min(wideOf(at) * 0.3, 150);
    // Four who sit under the same lamp do so side by side.
    const same = row.filter(other => behind(other)?.at === tie.at && behind(other)?.how === tie.how);
    one.x = at.x - aside + (same.indexOf(one) - (same.length - 1) / 2) * (wideOf(one) + GAP);
    one.y = tie.how === 'before' ? 34 : 0;
    if (tie.how === 'behind') one.stance = 'stand';
    one.near = tie.how === 'behind' ? at.near - 0.5 : at.near + 0.5;
  }
  // Whoever is on something is where that is.
  for (const one of beings) if (one.on) one.x = beings[one.on.at]!.x + one.on.along * wideOf(beings[one.on.at]!);
  // They look at each other, and not out of the picture.
  for (const one of beings) one.flip = isFree(one) && (one.one.isPerson || isBeast(one.one)) && one.x > 30;
  setsTable(beings);
  // "In front of a huge cat": before its face, and large enough to be seen there.
  for (const { one: id, how, at } of ties) {
    const [one, other] = [beings[id]!, beings[at]!];
    if (how !== 'before' || !isBeast(other.one) || one.on || one.one.isPerson) continue;
    const way = other.flip ? -1 : 1;
    one.scale = Math.max(one.scale, 110 / one.one.tall);
    one.x = other.x + way * (wideOf(other) * 0.5 + wideOf(one) * 0.6 + 60);
    one.flip = !other.flip;
  }
  return beings;
}

const FLYING = /^(?:broom|flyingcarpet|eagle|owl|swan|goose|butterfly|bee|dragonfly|airballoon|pegasus|phoenix)$/;
/** How far above the ground something is by itself. */
function upOf(being: Being) {
  const { one } = being;
  if (one.mount) return FLYING.test(one.mount.name) ? 250 + 60 * (being.id % 3) : 0;
  if (one.isPerson || isBeast(one)) return 0;
  if (isHung(one.name) && one.high < 1.2) return 230;
  const where = isDrawn(one.name) ? whereOf(one.name) : 'table';
  return /^(?:heaven|sky)$/.test(where) ? 430 : 0;
}

/** Trees and houses are behind people, who stand before a part of them. */
const isLarge = (being: Being) => !being.one.isPerson && !isBeast(being.one) && tallOf(being) > 480;
const roomOf = (being: Being) => wideOf(being) * (isLarge(being) ? 0.4 : 1);

/** One sees all of whoever swims in it. */
export const isTank = ({ one }: Being) => /^(?:fishbowl|aquarium)$/.test(one.name);

/** A tulip in which a fairy sleeps is as large as that needs. */
function grown(one: Being, vessel: Being) {
  const { thing, name } = vessel.one;
  if (!one.on?.isIn || !thing || isBeast(vessel.one) || vessel.one.tall > 300 || /bed|sofa|chair/.test(name)) return;
  if (isTank(vessel)) {
    one.scale *= Math.min(1, (wideOf(vessel) * 0.5) / wideOf(one), (tallOf(vessel) * 0.4) / tallOf(one));
    return;
  }
  const needed = Math.max((wideOf(one) * 1.2) / vessel.one.wide, (tallOf(one) * 0.7) / vessel.one.tall);
  vessel.scale = Math.max(vessel.scale, needed);
}

/** Those who belong together stand together; what is largest is at the end. */
function inOrder(all: readonly Being[], ties: readonly Tie[]): Being[] {
  const left = [...all];
  const row: Being[] = [];
  while (left.length) {
    const last = row.at(-1);
    const near = last
      ? left.findIndex(({ id }) =>
          ties.some(({ one, at }) => (one === id && at === last.id) || (at === id && one === last.id)),
        )
      : -1;
    row.push(...left.splice(Math.max(0, near), 1));
  }
  return around(row, ties);
}

/** Two who are at the same table sit at both sides of it. */
function around(row: readonly Being[], ties: readonly Tie[]): Being[] {
  const all = [...row];
  for (const table of row.filter(({ one }) => !one.isPerson && !isBeast(one))) {
    const guests = row.filter(
      ({ id, one }) => one.isPerson && ties.some(tie => tie.one === id && tie.at === table.id && tie.how === 'beside'),
    );
    if (guests.length < 2) continue;
    const far = guests.slice(Math.ceil(guests.length / 2));
    for (const one of far) all.splice(all.indexOf(one), 1);
    all.splice(all.indexOf(table) + 1, 0, ...far);
    const near = guests.filter(one => !far.includes(one));
    for (const one of near) all.splice(all.indexOf(one), 1);
    all.splice(all.indexOf(table), 0, ...near);
  }
  return all;
}

/** Where on a body something is, from its feet to its head, and how far before it. */
const SPOTS: readonly (readonly [RegExp, up: number, ahead: number])[] = [
  [/^nose$/, 0.885, 0.035],
  [/^(?:face|cheek|mouth|lips?|eyes?|forehead)$/, 0.9, 0.04],
  [/^(?:head|hair|hat|ear|ears)$/, 1.0, 0],
  [/^shoulders?$/, 0.765, -0.11],
  [/^(?:neck|chest|heart)$/, 0.68, 0.02],
  [/^back$/, 0.6, -0.1],
  [/^(?:lap|knees?|legs?|thighs?|belly|stomach)$/, 0.44, 0.12],
  [/^(?:hands?|palms?|fingers?|fingertips?|arms?|wrist|paws?)$/, 0.55, 0.2],
  [/^(?:feet|foot|toes?|shoes?|boots?)$/, 0.05, 0.1],
];
/** Of cars and the like. */
const SIDES: readonly (readonly [RegExp, up: number, ahead: number])[] = [
  [/^(?:hood|bonnet|front|bow|nose)$/, 0.56, 0.34],
  [/^(?:trunk|boot|back|stern|tail|end|foot)$/, 0.6, -0.36],
  [/^(?:edge|side|arm|wing|rim|corner)$/, 0.9, 0.42],
];

/** The place on somebody or something where another one is. */
export function spotOn(being: Being, { spot = '', along }: Pick<Perch, 'spot' | 'along'>, head?: Point): Point {
  const { one, x, y, flip, scale } = being;
  const way = flip ? -1 : 1;
  const [tall, wide] = [tallOf(being), wideOf(being)];
  const isAlive = one.isPerson || isBeast(one);
  const found = (isAlive ? SPOTS : SIDES).find(([word]) => word.test(spot));
  if (isAlive && head && /^(?:nose|face|cheek|mouth|lips?|eyes?|forehead|head|hair|hat|ears?)$/.test(spot)) {
    const up = spot === 'hat' ? 0.03 : /^(?:head|hair|ears?)$/.test(spot) ? 0.1 : -0.02;
    return one.isPerson ? [head[0] + way * 0.02 * tall, head[1] - up * tall] : [head[0], head[1]];
  }
  // Whoever sits is so much lower.
  const sunk = one.isPerson && being.stance === 'sit' ? 0.36 : 0;
  if (found) return [x + way * found[2] * (one.isPerson ? tall : wide), y - (found[1] - sunk) * tall];
  if (isAlive) return [x + along * wide, y - tall * (one.isPerson ? 0.5 : 0.86)];
  if (being.isOfRoom) return [x + along * wide, y - tall];
  return [x + along * wide, y - levelOf(one, scale)];
}
