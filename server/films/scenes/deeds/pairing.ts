import type { Feeling } from '../../../../assets/src/world/feelings';
import { table } from '../../../kit/table';
import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import type { Beat, Deed } from '../script';
import { eyesOf, face, goTo, isPerson, type Play, posed, right, type World } from '../world';

/** What two people do with each other for which the hands of one have to be on the other. */

type Point = Record<'x' | 'y', number>;
type Pairing = (world: World, one: number, other: number, part: number, beat: Beat) => void;

const tall = (world: World, id: number) => Math.min(1.05, world.roles[id]!.high);
const sideTo = (world: World, one: number, other: number) => (right(world, other).x > right(world, one).x ? 1 : -1);
/** Each way in which hands lie is a picture of its own: they go in steps. */
const STEP = 40;
/** A point of the stage, as somebody's own hands have it. */
const own = (world: World, id: number, { x, y }: Point): [number, number] => {
  const body = right(world, id);
  const across = ((x - body.x) * body.side) / body.wide;
  const up = (body.y - y) / body.high;
  return [Math.round((across * 1000) / STEP) * STEP, Math.round((up * 1000) / STEP) * STEP];
};
/** A hand of somebody is there, or both are. */
function reaches(world: World, id: number, near: Point, far?: Point) {
  const body = right(world, id);
  const given = { hand: 'near' as const, at: own(world, id, near), ...(far && { other: own(world, id, far) }) };
  body.look = { ...body.look, given };
}
/** Where that part of somebody who stands is. */
const at = (world: World, id: number, up: number, aside = 0): Point => {
  const { x, y } = right(world, id);
  return { x: x + aside, y: y + up * tall(world, id) };
};
/** Up to each other, so far apart. */
function meet(world: World, one: number, other: number, gap: number, part: number, isFast = false) {
  const side = sideTo(world, one, other);
  // Whoever is near already stays there.
  if (Math.abs(right(world, other).x - right(world, one).x) > gap + 0.04)
    goTo(world, one, right(world, other).x - side * gap, part, isFast);
  face(world, one, other);
  right(world, one).side = side;
  return side;
}
const seatedWith = (world: World, one: number, other: number) =>
  right(world, one).isSeated === true && right(world, other).isSeated === true;

/** Off their feet, and round and round. */
const spun: Pairing = (world, one, other, part, { till }) => {
  const side = meet(world, one, other, 0.3, within(part, 0, 0.22), true);
  right(world, other).side = side > 0 ? -1 : 1;
  if (part < 0.2) return;
  const up = eased(within(part, 0.2, 0.36)) * (till < 1 ? 1 - eased(within(part, 0.88, 1)) : 1);
  const turn = Math.PI * 2 * whole(0.62, world) * world.time;
  const round = up > 0.3 ? Math.cos(turn) * side : side;
  const [host, guest] = [right(world, one), right(world, other)];
  host.side = round > 0 ? 1 : -1;
  guest.side = round > 0 ? -1 : 1;
  Object.assign(guest, {
    x: host.x + between(side, round, up) * 0.27,
    y: host.y + 0.3 * up * tall(world, one),
    z: host.z + 0.2 + 0.4 * Math.sin(turn),
    // Her feet fly outwards.
    turn: guest.side * 16 * up * Math.abs(round),
  });
  posed(world, one, 'hold', 'laugh');
  posed(world, other, up > 0.25 ? 'skip' : 'hug', 'laugh');
  // They hold each other in the same way, however they turn.
  const size = [one, other].map(id => 1000 * tall(world, id)) as [number, number];
  const low = Math.round((300 * up * tall(world, one)) / STEP) * STEP;
  host.look = {
    ...host.look,
    given: { hand: 'near', at: [240, -0.5 * size[1] - low], other: [260, -0.56 * size[1] - low] },
  };
  guest.look = {
    ...guest.look,
    given: { hand: 'near', at: [230, low - 0.8 * size[0]], other: [250, low - 0.78 * size[0]] },
  };
};

/** Between two whose lips almost touch, in grown people. */
const BREATH = 0.29;
/** Their lips don't meet. */
const lingering: Pairing = (world, one, other, part) => {
  const side = meet(world, one, other, 0.44, within(part, 0, 0.3));
  right(world, other).side = side > 0 ? -1 : 1;
  if (part < 0.28) return;
  const near = eased(within(part, 0.3, 0.85));
  const apart = Math.abs(right(world, other).x - right(world, one).x);
  const feel: Feeling = near > 0.7 ? 'asleep' : 'calm';
  right(world, one).x += side * Math.max(0, apart - BREATH) * near;
  right(world, one).z = 1;
  posed(world, one, 'stand', feel);
  posed(world, other, 'stand', feel);
  for (const id of [one, other]) right(world, id).look.turn = 'side';
  right(world, one).turn += side * 2.5 * near;
  right(world, other).turn -= side * 2.5 * near;
  // A hand at her waist, and one on his chest.
  right(world, one).look.given = { hand: 'near', at: [200, -560 * tall(world, other)] };
  right(world, other).look.given = { hand: 'near', at: [200, -680 * tall(world, one)] };
};

/** With the back to a wall, and a hand beside her head. */
const cornered: Pairing = (world, one, other, part) => {
  const side = meet(world, one, other, 0.36, within(part, 0, 0.4), true);
  const own = right(world, other);
  own.side = side > 0 ? -1 : 1;
  if (part < 0.3) return posed(world, other, 'recoil', 'surprise');
  posed(world, other, 'stand', part > 0.7 ? 'smile' : 'surprise');
  own.turn += side * 4 * eased(within(part, 0.3, 0.45));
  if (part < 0.4) return;
  Object.assign(right(world, one), { z: own.z - 0.1 });
  posed(world, one, 'stand', 'grin');
  right(world, one).turn += side * 4 * eased(within(part, 0.45, 0.8));
  reaches(world, one, at(world, other, 0.62, -side * 0.02), at(world, other, 0.92, side * 0.12));
};

/** A hand on a cheek; tears are gone after that. */
const soothed: Pairing = (world, one, other, part, { feel }) => {
  if (feel && part < 0.62) right(world, other).look = { ...right(world, other).look, feel };
  const side = seatedWith(world, one, other)
    ? sideTo(world, one, other)
    : meet(world, one, other, 0.36 * Math.max(0.8, tall(world, one)), within(part, 0, 0.36));
  right(world, other).side = side > 0 ? -1 : 1;
  if (part < 0.34) return;
  const isLow = tall(world, other) < tall(world, one) - 0.22;
  posed(world, one, isLow ? 'tend' : 'stand', 'smile');
  posed(world, other, 'stand', feel && part < 0.62 ? feel : 'smile');
  const eyes = eyesOf(world, other);
  const up = eased(within(part, 0.34, 0.48));
  const cheek = { x: eyes.x - side * 0.035, y: eyes.y - 0.05 };
  const from = at(world, one, 0.55, side * 0.18);
  reaches(world, one, { x: between(from.x, cheek.x, up), y: between(from.y, cheek.y, up) });
  right(world, one).z = right(world, other).z + 0.3;
};

/** Side by side, a head on a shoulder. */
function leantOn(world: World, one: number, other: number, part: number, feel: Feeling) {
  const [body, friend] = [right(world, one), right(world, other)];
  const side = sideTo(world, one, other);
  const near = eased(within(part, 0.08, 0.5));
  const gap = 0.25 * Math.max(0.8, tall(world, other));
  if (!body.isSeated) goTo(world, one, friend.x - side * gap, within(part, 0, 0.3));
  body.x = between(body.x, friend.x - side * gap, near);
  // Both look the same way.
  body.side = friend.side;
  body.turn += side * (body.isSeated ? 7 : 11) * near;
  body.z = friend.z + 0.1;
  posed(world, one, body.isSeated ? 'ease' : 'stand', near > 0.6 ? feel : 'smile');
  posed(world, other, friend.isSeated ? 'ease' : 'stand', 'smile');
  // Their earphones go along.
  const wires = world.effects.filter(({ kind, hue }) => kind === 'rope' && hue === WHITE);
  if (!wires.length) return;
  world.effects = world.effects.filter(one => !wires.includes(one));
  wired(world, one, other);
}

const WHITE = [250, 250, 252] as const;
/** The wire of their earphones, from one ear to the other. */
function wired(world: World, one: number, other: number) {
  const [first, second] = [one, other].map(id => {
    const { x, y } = eyesOf(world, id);
    return { x: x - 0.045 * right(world, id).side, y: y - 0.015 };
  }) as [Point, Point];
  world.effects.push({ kind: 'rope', z: 3, ...first, to: second, size: 7, part: 1, hue: WHITE, matter: 'wire' });
}

/** Behind whoever's hair it is. */
const plaited: Pairing = (world, one, other, part) => {
  const guest = right(world, other);
  const side = sideTo(world, one, other);
  const isLow = tall(world, other) < tall(world, one) - 0.2;
  goTo(world, one, guest.x - side * (isLow ? 0.38 : 0.34), within(part, 0, 0.2));
  Object.assign(right(world, one), { side });
  guest.side = side;
  if (part < 0.2) return;
  posed(world, one, isLow ? 'tend' : 'stand', 'smile');
  posed(world, other, 'stand', 'smile');
  const [up, size] = [eyesOf(world, other).y, tall(world, other)];
  const turn = world.time * 3.4;
  const nape = { x: guest.x - side * 0.1 * Math.max(0.8, size), y: up - 0.07 };
  reaches(
    world,
    one,
    { x: nape.x - side * 0.03 * Math.cos(turn), y: nape.y + 0.035 * Math.sin(turn) },
    { x: nape.x + side * 0.02 * Math.cos(turn), y: nape.y - 0.035 * Math.sin(turn) },
  );
  right(world, one).z = guest.z - 0.1;
};

/** On one knee, at the other's shoe. */
const laced: Pairing = (world, one, other, part) => {
  const side = meet(world, one, other, 0.3, within(part, 0, 0.26));
  right(world, other).side = side > 0 ? -1 : 1;
  if (part < 0.26) return;
  posed(world, one, 'lace', part > 0.75 ? 'smile' : 'calm', part < 0.75 ? 1.1 : 0);
  posed(world, other, 'stand', part > 0.5 ? 'smile' : 'surprise');
  right(world, one).z = right(world, other).z + 0.2;
};

/** How long the ropes of a swing are, how high its bar is, and how far it gets. */
const SWING = { rope: 1.16, bar: 1.52, seat: 0.23, most: 24 };

/** To and fro, and pushed whenever it is back. */
function swung(world: World, pusher: number | undefined, rider: number, frame: number | undefined) {
  const pivot = { x: frame === undefined ? right(world, rider).x : right(world, frame).x, y: SWING.bar };
  const body = right(world, rider);
  const pace = 2 * Math.PI * whole(0.42, world);
  const turn = SWING.most * Math.sin(pace * world.time - 1.2);
  const lean = (turn * Math.PI) / 180;
  const size = tall(world, rider) < 0.8 ? 0.62 : 1;
  const seat = { x: pivot.x + SWING.rope * Math.sin(lean), y: pivot.y - SWING.rope * Math.cos(lean) };
  const drop = SWING.seat * size;
  posed(world, rider, 'perch', 'laugh');
  Object.assign(body, {
    x: seat.x + drop * Math.sin(lean),
    y: seat.y - drop * Math.cos(lean),
    side: 1,
    turn: -turn,
    z: 1,
    pace: 0,
  });
  for (const aside of [-0.1, 0.1])
    world.effects.push({
      kind: 'rope',
      x: pivot.x + aside,
      y: pivot.y,
      z: aside < 0 ? 0.9 : 1.1,
      to: { x: seat.x + aside * Math.cos(lean), y: seat.y - aside * Math.sin(lean) },
      size: 0,
      part: 1,
    });
  if (pusher === undefined) return;
  const back = Math.max(0, -Math.sin(pace * world.time - 1.2));
  const push = right(world, pusher);
  Object.assign(push, { x: pivot.x - 0.86, side: 1, z: 0.8, pace: 0 });
  posed(world, pusher, 'ease', 'smile');
  // As far as they can reach.
  const spine = { x: seat.x - 0.07, y: seat.y + 0.24 * size };
  const reach = back > 0.35 ? spine : { x: push.x + 0.34, y: 0.62 };
  reaches(world, pusher, reach, { x: reach.x, y: reach.y + 0.05 });
  push.turn = back > 0.35 ? 0 : 5;
}

/** Up from a head, and into the hands of whoever has come for it. */
const uncrowned: Pairing = (world, one, other, part) => {
  const king = right(world, other);
  // Before the throne, and not behind it.
  right(world, one).z = king.z + 0.2;
  const side = meet(world, one, other, 0.36, within(part, 0, 0.4));
  if (part < 0.4) return;
  const isLow = king.isSeated === true || /^(?:kneel|lie|sit|doze|rest)$/.test(king.look.pose ?? '');
  right(world, one).side = side;
  const eyes = eyesOf(world, other);
  const isOff = part > 0.62;
  posed(world, one, 'stand', isOff ? 'smile' : 'calm');
  if (!isOff) {
    const brow = { x: eyes.x, y: eyes.y + 0.1 };
    reaches(world, one, brow, { x: brow.x + side * 0.05, y: brow.y });
    return;
  }
  king.look = { ...king.look, wears: 'nothing' };
  posed(world, one, isLow ? 'reach' : 'offer', 'smile');
  right(world, one).look = { ...right(world, one).look, given: undefined, holds: 'crown' };
};

/** Bent over a hand that is held out to one. */
const honoured: Pairing = (world, one, other, part) => {
  const side = meet(world, one, other, 0.52, within(part, 0, 0.3));
  right(world, other).side = side > 0 ? -1 : 1;
  if (part < 0.28) return;
  posed(world, other, 'stand', part > 0.5 ? 'smile' : 'calm');
  const hand = { x: right(world, other).x - side * 0.24, y: 0.6 * tall(world, one) };
  reaches(world, other, hand);
  if (part < 0.4) return reaches(world, one, { x: hand.x, y: hand.y - 0.02 });
  posed(world, one, part > 0.92 ? 'stand' : 'courtesy', part > 0.5 && part < 0.85 ? 'asleep' : 'smile');
  reaches(world, one, { x: hand.x, y: hand.y - 0.02 });
};

/** A bow and an open hand, until there is another one in it. */
const invited: Pairing = (world, one, other, part) => {
  const side = meet(world, one, other, 0.62, within(part, 0, 0.24));
  right(world, other).side = side > 0 ? -1 : 1;
  if (part < 0.22) return;
  const isBowing = part > 0.26 && part < 0.58;
  posed(world, one, isBowing ? 'courtesy' : 'offer', 'smile');
  posed(world, other, 'stand', part > 0.6 ? 'smile' : 'surprise');
  if (part < 0.6) return;
  const hand = { x: right(world, one).x + side * 0.32, y: 0.6 * tall(world, one) };
  reaches(world, one, hand);
  reaches(world, other, { x: hand.x, y: hand.y + 0.02 });
};

const KINDS = table<Partial<Record<string, Pairing>>>({
  spun,
  lingering,
  cornered,
  soothed,
  plaited,
  laced,
  uncrowned,
  honoured,
  invited,
});

export const pairing: Partial<Record<Deed, Play>> = {
  pair(world, beat, part) {
    const [one] = beat.by;
    const other = beat.to?.find(id => id !== one) ?? beat.by[1];
    if (one === undefined) return;
    // Nobody is there who moves it.
    if (beat.pose === 'shifting') {
      const far = eased(within(part, 0.25, 0.7));
      right(world, one).x += 0.55 * far;
      right(world, one).turn += far > 0 && far < 1 ? 1.6 * Math.sin(world.time * 34) : 0;
      return;
    }
    if (beat.pose === 'swing') return swung(world, other === undefined ? undefined : one, other ?? one, beat.what);
    if (other === undefined || !isPerson(world.roles[one]!) || !isPerson(world.roles[other]!)) return;
    if (beat.pose === 'leaning') return leantOn(world, one, other, part, beat.feel ?? 'smile');
    if (beat.pose === 'wired') {
      for (const id of [one, other]) posed(world, id, right(world, id).isSeated ? 'ease' : 'stand', 'smile');
      return wired(world, one, other);
    }
    KINDS[beat.pose ?? '']?.(world, one, other, part, beat);
  },
};
