/*
 * Puts bodies and effects where they belong at one moment of a beat, for deeds in which something
 * is thrown, sprayed, blown, juggled, raised or carried. Each method gets the beat and `part`, how
 * much of it is over, writes into the bodies that `right` hands out, and pushes what has no body
 * into `world.effects`. Nothing is kept here between calls: motion comes from `part`, or from
 * `world.time` where it repeats. Several steps add to a position or overwrite a pose set just
 * before, so their order matters.
 */
import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import { type Deed, SMOKES } from '../script';
import { type Body, canFly, EDGE, face, handOf, onTheWay, type Play, posed, right, type World } from '../world';
import { borne } from './bearing';
import { splash } from './falling';
import { flown, hold, letGo, near } from './grasp';

/** What is thrown again and again, what leaps out of the water, and what smokes. */

/** Seconds from one throw to the next. */
const THROW = 0.9;

export const playing: Partial<Record<Deed, Play>> = {
  pelt(world, { by, to = [], what, from, till }, part) {
    // The beat's share of the total time, in throws: from 0.25 to 0.75 of 9 seconds is 4.5
    // seconds, which makes 5. Even the shortest beat has one.
    const count = Math.max(1, Math.round(((till - from) * world.total) / THROW));
    // At `part` 1 the floor would give one throw too many, so it is capped at the last, and `own`
    // is then 1: the last throw is over, not begun anew.
    const turn = Math.min(count - 1, Math.floor(part * count));
    const own = part >= 1 ? 1 : part * count - turn;
    // The first of them throws the last one.
    const thrower = by[(count - 1 - turn) % by.length]!;
    // Somebody may be in both lists, as in a fight where both throw; nobody is their own target.
    const target = to.find(id => id !== thrower);
    if (target === undefined) return;
    for (const id of [...by, ...to]) {
      face(world, id, id === thrower ? target : thrower);
      posed(world, id, 'stand', 'laugh');
    }
    posed(world, thrower, own < 0.4 ? 'lift' : own < 0.75 ? 'punch' : 'stand', 'laugh');
    const [hand, goal] = [handOf(world, thrower, true), right(world, target)];
    const hit = { x: goal.x + goal.side * 0.08, y: goal.y + world.roles[target]!.high * 0.8 };
    // The flight starts at 0.4, just when the thrower goes from `lift` to `punch`, and is over at
    // 0.72, before the arm comes down at 0.75.
    const air = within(own, 0.4, 0.72);
    const size = world.roles[target]!.high * 0.3;
    // One thing serves for all throws: it is hidden once it hits, and starts from the hand again
    // with the next.
    if (what !== undefined && part < 1)
      Object.assign(right(world, what), {
        ...flown(hand, hit, air, 0.15),
        z: 3,
        seen: air < 1 ? 1 : 0,
        turn: 300 * air,
      });
    if (air < 1) return;
    if (part < 1) world.effects.push({ kind: 'puff', ...hit, size, part: within(own, 0.7, 1) });
    // This comes after everybody's `stand`, so that it has the last word. At `part` 1 the puff is
    // left out, but whoever was hit still recoils.
    posed(world, target, 'recoil', 'laugh');
  },

  leap(world, beat, part) {
    const level = -world.drop;
    for (const [i, id] of beat.by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      // Each one leaps 0.1 after the one before: the first from 0.08 to 0.72, the second from 0.18
      // to 0.82. `since` isn't clamped, as `air` is, because the second splash lasts until 1.24,
      // when the leap itself is over.
      const since = (part - 0.08 - 0.1 * i) / 0.64;
      const air = Math.min(1, Math.max(0, since));
      // The leap covers 0.45 to either side of `start`, so at a bank it stays at least 0.45 beyond
      // `EDGE`.
      const start = world.ground === 'bank' ? Math.max(body.x, EDGE + 0.9) : body.x;
      const high = Math.max(0.75, role.high * 1.3);
      // Upright in the water it is deep.
      const deep = Math.max(role.high, 0.5 * (role.high + role.wide));
      // The height is a parabola, `deep` below the level at both ends and `high` above it halfway.
      // With a role 1 high and 2 wide that is from 1.5 below to 1.3 above, while the body tips
      // from 58 degrees one way to 58 the other.
      Object.assign(body, {
        x: start + body.side * 0.9 * (air - 0.5),
        y: level - deep + (high + deep) * 4 * air * (1 - air),
        under: level,
        turn: -body.side * 58 * (1 - 2 * air),
        // Below the water it is hidden, and still looked at.
        seen: part > 0 ? 1 : 0,
        z: 2,
      });
      for (const [at, side] of [
        [0.1, -0.35],
        [0.9, 0.35],
      ] as const) {
        const wet = within(since, at - 0.1, at + 0.34);
        splash(world, start + body.side * side, level, 0.3 + role.high * 0.6, wet);
      }
    }
  },

  spray(world, { by, to = [], pose }, part) {
    for (const id of by) {
      face(
        world,
        id,
        to.find(other => other !== id),
      );
      posed(world, id, 'offer', 'laugh');
    }
    for (const id of to) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      // Powder needs somebody else to throw it and a person to get it in the face; otherwise it
      // falls from above, or flies up out of a thing.
      if (pose === 'powder') {
        const isThing = role.name !== 'person';
        const thrower = by.find(other => other !== id);
        if (thrower !== undefined && !isThing) {
          dusted(world, thrower, id, part);
          continue;
        }
        powdered(world, body, role.high, part, isThing);
        if (part > 0.3 && !isThing) posed(world, id, 'recoil', 'surprise');
        continue;
      }
      // Out of a trunk, a mouth or a hose.
      const [sprayer] = by;
      // Only the first of `by` has a jet, and not onto themselves: whoever is in both lists is
      // splashed without one.
      if (sprayer !== undefined && sprayer !== id && part > 0.06 && part < 0.94) {
        const [from, own] = [right(world, sprayer), world.roles[sprayer]!];
        const nozzle =
          own.name === 'person'
            ? handOf(world, sprayer)
            : { x: from.x + 0.45 * own.wide * from.side, y: from.y + 0.4 * own.high };
        world.effects.push({ kind: 'drops', ...nozzle, to: { x: body.x, y: 0.6 * role.high }, size: 0.4, part: 1 });
      }
      // Again and again, as waves do.
      const turn = world.isLoop || role.name !== 'person' ? (part * 2) % 1 : within(part, 0.3, 0.8);
      splash(world, body.x, body.y, 0.7 + 0.3 * role.high, turn);
      // At the end `turn` is 0 where the splash repeats and 1 where it comes once, so in neither
      // case does anybody recoil any longer.
      if (turn > 0.1 && turn < 1) posed(world, id, 'recoil', 'surprise');
    }
  },

  lurk(world, { to = [], pose }, part) {
    // Out of the dark below a bed, or in a box.
    const [place] = to;
    // With a place there is one pair of eyes, inside it, and the rest is skipped.
    if (place !== undefined) {
      const [at, { high }] = [right(world, place), world.roles[place]!];
      const y = at.y + (world.roles[place]!.name === 'bush' ? 0.3 * high : Math.min(0.14, 0.4 * high));
      // A sine is below -0.9 for about a seventh of each round, so the eyes are open far longer
      // than shut.
      const isShut = Math.sin(2 * Math.PI * whole(0.45, world) * world.time) < -0.9;
      const seen = isShut ? 0 : within(part, 0.1, 0.3);
      world.effects.push({ kind: 'eyes', x: at.x, y, size: 0.42, part: seen, hue: AMBER });
      return;
    }
    // Pairs of eyes, and nobody who has them: as high as whoever is there.
    const high = Math.min(1, world.roles[0]?.high ?? 1);
    if (pose === 'alone') {
      // They open, blink twice, and stay.
      const lids = [0.36, 0.66].map(at => Math.min(1, Math.abs(part - at) / 0.05));
      const x = (world.bodies[0]?.x ?? 0.3) - 0.3 * high;
      // Each lid is 0 at its own blink and 1 again 0.05 away from it, and the smaller one counts:
      // at `part` 0.38 they are 0.4 and 1, so the eyes are 0.4 open.
      const open = within(part, 0.02, 0.12) * Math.min(...lids);
      world.effects.push({ kind: 'eyes', x, y: 0.75 * high, size: 1.2, part: open, hue: [255, 214, 60] });
      return;
    }
    // The pairs open one after another, 0.08 apart, and `i * 2` shifts their blinks so that they
    // don't all shut at once.
    for (const [i, [x, y]] of [
      [-1.1, 0.5],
      [0.95, 0.9],
      [1.5, 0.35],
      [-0.6, 1.15],
      [0.45, 0.95],
    ].entries())
      world.effects.push({
        kind: 'eyes',
        x: (world.bodies[0]?.x ?? 0) + x! * high,
        y: y! * high,
        size: 0.3,
        part: within(part, 0.08 * i, 0.08 * i + 0.2) * (Math.sin(world.time * 1.3 + i * 2) > -0.9 ? 1 : 0),
      });
  },

  juggle(world, { by: [id], to = [], till }, part) {
    if (id === undefined) return;
    const body = right(world, id);
    posed(world, id, 'offer', 'laugh', 1.4);
    // When something follows this beat, its last moment leaves the balls alone; at the end of the
    // scene they go on flying.
    if (part >= 1 && till < 1) return;
    // From one hand to the other, in a bow.
    const high = world.roles[id]!.high;
    for (const [i, ball] of to.entries()) {
      // The balls share one round evenly: three of them are 0, a third and two thirds ahead.
      const turn = (world.time * whole(0.8, world) + i / to.length) % 1;
      letGo(world, ball);
      const from = { x: body.x - 0.16 * body.side, y: body.y + 0.62 * high };
      const goal = { x: body.x + 0.34 * body.side, y: from.y };
      Object.assign(right(world, ball), {
        ...flown(from, goal, turn, 0.62),
        z: 2,
        held: undefined,
        // One alone is seen as it is.
        wide: to.length > 1 ? 0.6 : 1.2,
        high: to.length > 1 ? 0.6 : 1.2,
      });
    }
  },

  greet(world, { by, to = [], pose }, part) {
    const [id, other] = [by[0], to[0]];
    if (id === undefined || other === undefined) return;
    near(world, id, other, within(part, 0, 0.4));
    face(world, other, id);
    if (pose === 'five') {
      // Their hands meet above them, and come down again.
      const [up, met] = [within(part, 0.3, 0.5), within(part, 0.5, 0.62)];
      const body = right(world, id);
      const least = Math.min(world.roles[id]!.high, world.roles[other]!.high);
      // What is left between them beyond the reach of their hands, measured after `near` has moved
      // one of them. If they are 1 apart and the smaller is 0.9 high, it is 1 - 0.378 = 0.622;
      // when they are too close it is negative, and the step goes backwards.
      const gap = Math.abs(right(world, other).x - body.x) - 0.42 * Math.min(1, least);
      body.x += body.side * gap * eased(up);
      if (part > 0.3 && part < 0.85) for (const one of [id, other]) posed(world, one, 'five', 'laugh');
      if (met > 0 && met < 1)
        world.effects.push({ kind: 'clash', x: body.x + body.side * 0.21, y: 1.0 * least, size: 0.12, part: 0.5 });
      if (part >= 0.85) for (const one of [id, other]) posed(world, one, 'stand', 'laugh');
      return;
    }
    if (right(world, id).isSeated && right(world, other).isSeated) {
      // Near enough for their hands to meet.
      const [a, b] = [right(world, id), right(world, other)];
      // Each takes half of whatever is more than 0.5 between them: 1.1 apart, both move by 0.3.
      // Closer than that, nobody moves.
      const aside = a.side * Math.max(0, (Math.abs(b.x - a.x) - 0.5) / 2) * eased(within(part, 0.05, 0.3));
      a.x += aside;
      b.x -= aside;
      for (const one of part > 0.3 ? [id, other] : []) posed(world, one, 'proffer', 'smile');
      return;
    }
    const least = Math.min(world.roles[id]!.high, world.roles[other]!.high);
    for (const one of part > 0.4 ? [id, other] : []) {
      // Down to the hand of whoever is smaller.
      const isTall = world.roles[one]!.high > least + 0.25;
      // Only somebody more than 0.25 above the smaller one stoops; two of about the same height
      // both hold out a hand.
      posed(world, one, isTall ? 'stoop' : 'offer', 'smile', part < 1 && !isTall ? 1.6 : 0);
    }
  },

  haul(world, beat, part) {
    const [id, other] = [beat.by[0], beat.to?.[0]];
    if (id === undefined || other === undefined) return;
    const body = right(world, id);
    if (beat.pose) return borne(world, beat, part);
    // Arrival lasts until 0.35, lifting goes from 0.4 to 0.65, and only then do they leave.
    if (canFly(world.roles[id]!)) {
      // Over them, down with a rope, and off with them.
      const [there, up, off] = [within(part, 0, 0.35), within(part, 0.4, 0.65), within(part, 0.65, 1)];
      const weak = right(world, other);
      const from = weak.x - 2.4;
      Object.assign(body, { x: from + 2.4 * eased(there) + 1.6 * off, y: 1.75 + 0.5 * off, side: 1 });
      onTheWay(world, id, true);
      if (up > 0) {
        posed(world, other, 'up', 'surprise');
        // The flyer has to be placed first, as the other hangs 1.12 below. Taking over `x` causes
        // no jump: when lifting starts, the flyer is already right above.
        Object.assign(weak, { x: body.x, y: weak.y + (body.y - 1.12 - weak.y) * eased(up), z: 1, under: undefined });
      }
      return;
    }
    const house = beat.what === undefined ? undefined : right(world, beat.what);
    const size = house ? between(0.55, 1, eased(within(part, 0, 0.4))) : 1;
    // Out of a house they come into sight small, and grow to full size by 0.4. This sets `x`
    // afresh, so the steps below must be added after it.
    if (house)
      Object.assign(body, {
        x: house.x,
        wide: size,
        high: size,
        z: part < 0.1 ? house.z + 0.1 : 1,
        seen: within(part, 0.02, 0.12),
      });
    body.x += 1.7 * part * body.side;
    if (part < 1 || beat.till >= 1) onTheWay(world, id);
    posed(world, other, 'lie', 'asleep');
    if (house) Object.assign(right(world, other), { wide: size, high: size, seen: body.seen });
    // Read from the carrier after the step, so that the load keeps up; its height goes with `size`
    // too, or it would float above a carrier who is still small.
    Object.assign(right(world, other), {
      x: body.x + 0.08 * body.side,
      y: 0.42 * world.roles[id]!.high * size,
      z: 1,
      side: -body.side,
    });
  },

  cradle(world, { by: [id], what }) {
    if (id === undefined || what === undefined) return;
    hold(world, id, what);
    posed(world, id, 'hold', 'smile');
    right(world, id).turn += 4 * Math.sin(world.time * whole(0.5, world) * 2 * Math.PI);
  },

  toast(world, { by, tool = 'wine' }, part) {
    for (const [i, id] of by.entries()) {
      const body = right(world, id);
      // Neighbours drink to each other: 0 with 1, 2 with 3. The odd one out turns to the first.
      const foe = by[i % 2 ? i - 1 : i + 1] ?? by[0];
      face(world, id, foe);
      // Two clinks in a beat, closest at `part` 0.2 and 0.7, and back in place between them.
      const meet = Math.sin(Math.PI * within((part * 2) % 1, 0.1, 0.7));
      body.look = { ...body.look, holds: tool };
      body.x += body.side * 0.1 * meet;
      posed(world, id, part < 0.1 || part >= 1 ? 'hold' : 'offer', 'laugh');
    }
  },

  blow(world, { by, tool, to = [], what }, part) {
    for (const id of by) {
      const body = right(world, id);
      face(world, id, to[0]);
      if (tool === 'kiss') {
        posed(world, id, part < 0.35 ? 'eat' : 'offer', 'smile');
        const [fly, goal] = [within(part, 0.35, 0.85), to[0]];
        // A kiss for nobody in particular flies 1.4 ahead.
        const end = goal === undefined ? body.x + body.side * 1.4 : right(world, goal).x;
        const x = body.x + (end - body.x) * fly;
        if (fly > 0 && fly < 1) world.effects.push({ kind: 'hearts', x, y: body.y + 0.72, size: 0.3, part: fly });
        if (goal !== undefined && fly >= 1) posed(world, goal, 'hold', 'smile');
        continue;
      }
      const high = world.roles[id]!.high;
      if (tool === 'spit') {
        // Out it comes, and as far as it gets.
        const out = within(part, 0.4, 0.75);
        const mouth = { x: body.x + 0.08 * body.side * high, y: body.y + 0.78 * high };
        posed(world, id, part < 0.36 ? 'eat' : 'explain', part < 0.36 ? 'calm' : 'surprise');
        if (out > 0 && out < 1)
          world.effects.push({
            kind: 'drops',
            ...mouth,
            to: { x: mouth.x + 0.55 * body.side, y: mouth.y - 0.3 },
            size: 0.3,
            part: out,
            hue: [150, 110, 80],
          });
        continue;
      }
      posed(world, id, 'eat', 'smile');
      if (what !== undefined) {
        hold(world, id, what);
        for (let i = 0; i < 4; i++) {
          // Four puffs a quarter of a round apart: at `part` 0.5 their ages are 0.1, 0.35, 0.6 and
          // 0.85, and the older ones are farther off and higher up.
          const age = (part * 2.2 + i / 4) % 1;
          const x = body.x + body.side * (0.25 + 1.5 * age);
          if (part > 0.15)
            world.effects.push({ kind: 'puff', x, y: body.y + 0.8 * high + 0.3 * age, size: 0.3, part: age });
        }
        continue;
      }
      // Here `size` carries the side somebody faces, not a measure.
      world.effects.push({
        kind: 'bubbles',
        x: body.x + 0.2 * body.side,
        y: body.y + 0.74 * high,
        size: body.side,
        part,
      });
    }
  },

  shower(world, _, part) {
    // `part` 0 becomes 0.001, so the effect never gets a zero.
    world.effects.push({ kind: 'streaks', x: 0, y: 0, size: 1, part: part || 0.001 });
  },

  fume(world, { by, colour, way }, part) {
    // In a loop the smoke is there from the first moment; otherwise it takes 0.2 to come. In the
    // air it goes on growing, to 2.4 times as much at the end.
    for (const id of by)
      Object.assign(right(world, id), {
        smoke: (world.isLoop ? 1 : within(part, 0, 0.2)) * (way === 'air' ? 1 + 1.4 * part : 1),
        hue: colour && SMOKES[colour],
      });
  },
};

const WHITE = [250, 248, 240] as const;
const AMBER = [255, 190, 40] as const;
/** Out of somebody's hand into a face, which is white after that. */
function dusted(world: World, id: number, other: number, part: number) {
  const [hand, body, { high }] = [handOf(world, id, true), right(world, other), world.roles[other]!];
  const face = { x: body.x + 0.05 * body.side, y: body.y + 0.82 * Math.min(high, 1) };
  near(world, id, other, within(part, 0, 0.22));
  posed(world, id, part < 0.3 ? 'throw' : part < 0.6 ? 'punch' : 'stand', 'grin');
  const fly = within(part, 0.32, 0.46);
  if (fly > 0 && fly < 1)
    for (const late of [0, 0.12, 0.24]) {
      // Three puffs fly in a row, and the later ones wait in the hand: at 0.2 of the way they are
      // at 0.2, 0.08 and 0.
      const at = Math.max(0, fly - late);
      world.effects.push({
        kind: 'puff',
        x: between(hand.x, face.x, at),
        y: between(hand.y, face.y, at),
        z: 3,
        size: 0.12,
        part: 0.3,
      });
    }
  // This puff has a fixed `part`, so the face stays white to the end, while the larger one below
  // ages and goes.
  if (part > 0.46) world.effects.push({ kind: 'puff', ...face, z: 3, size: 0.22, part: 0.5 });
  if (part > 0.46 && part < 1)
    world.effects.push({ kind: 'puff', ...face, z: 3, size: 0.45, part: within(part, 0.44, 0.95) });
  if (part > 0.42) posed(world, other, part < 0.75 ? 'recoil' : 'explain', 'surprise');
}

/** It falls on somebody's head, and flies up out of a thing. */
function powdered(world: World, { x, y, z }: Body, high: number, part: number, isThing: boolean) {
  const top = y + (isThing ? 1 : 0.92) * high;
  const common = { x, z: z + 1, hue: WHITE };
  if (!isThing)
    for (const size of part < 0.95 ? [0.3, 0.55, 0.8] : [])
      world.effects.push({
        ...common,
        kind: 'drops',
        x: x + 0.1 * (size - 0.55),
        y: top + 0.7 + size,
        to: { x, y: top - 0.1 },
        size,
        part: within(part, 0.05, 0.9),
      });
  // It would be over at 1.05, so a little of the cloud is still there when the beat ends.
  world.effects.push({
    ...common,
    kind: 'puff',
    y: top,
    size: isThing ? 0.8 : 0.5,
    part: within(part, isThing ? 0.2 : 0.3, 1.05),
  });
}
