import type { Posture } from '../../../drawing/acts/postures';
import { isAlive } from '../../doers';
import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import { limbOf } from '../limbs';
import type { Deed } from '../script';
import { face, goTo, handOf, isAnimal, isPerson, type Play, posed, reach, right, topOf, type World } from '../world';
import { hold, letGo, near, SIT, STANDING } from './grasp';

/** What somebody does by themselves, with their hands or with their face. */

const VESSEL = /^(?:cauldron|pot|bowl|bucket|barrel|cup|pan)$/;
/** Round and round with a ladle, in whatever stands there. */
function stirred(world: World, id: number, goal: number) {
  posed(world, id, 'offer', 'smile');
  const turn = world.time * whole(0.6, world) * 2 * Math.PI;
  const [hand, pot] = [handOf(world, id), right(world, goal)];
  const end = {
    x: pot.x + 0.2 * world.roles[goal]!.wide * Math.cos(turn),
    y: topOf(world, goal) - 0.06 * world.roles[goal]!.high * (1 + Math.sin(turn)),
  };
  // It goes on above the hand.
  const over = { x: hand.x + 0.2 * (hand.x - end.x), y: hand.y + 0.2 * (hand.y - end.y) };
  world.effects.push({ kind: 'ladle', ...over, to: end, size: 1, part: 1 });
}

/** It buzzes about, out comes the tongue, and both are gone. */
function tongued(world: World, id: number, what: number, part: number) {
  const [{ wide, high }, body, prey] = [world.roles[id]!, right(world, id), right(world, what)];
  const mouth = { x: body.x + 0.12 * wide * body.side, y: body.y + 0.52 * high };
  const [out, back] = [within(part, 0.5, 0.56), within(part, 0.6, 0.68)];
  const still = { x: body.x + (0.5 * wide + 0.45) * body.side, y: body.y + 0.8 * high + 0.1 };
  const buzz = 1 - out;
  const at = {
    x: still.x + 0.13 * buzz * Math.sin(world.time * 7),
    y: still.y + 0.08 * buzz * Math.sin(world.time * 11),
  };
  Object.assign(prey, {
    x: between(at.x, mouth.x, back),
    y: between(at.y, mouth.y, back),
    z: 2,
    seen: back < 1 ? 1 : 0,
  });
  if (out <= 0 || back >= 1) return;
  const tip = { x: between(mouth.x, prey.x, out), y: between(mouth.y, prey.y + 0.05, out) };
  for (const aside of [-0.012, 0, 0.012])
    world.effects.push({
      kind: 'rope',
      x: mouth.x,
      y: mouth.y + aside,
      to: { x: tip.x, y: tip.y + aside },
      size: 0,
      part: 1,
      hue: [236, 96, 118],
    });
}

/** How somebody stands, or kneels, whose hands are to be as high as that. */
const upTo = (high: number, tall: number): Posture => {
  const part = high / tall;
  return part < 0.42 ? 'tend' : part < 0.64 ? 'work' : part < 0.76 ? 'offer' : 'reach';
};

/** What bears it all. */
const footOf = (world: World, id: number, most = 4): number => {
  const { on } = world.roles[id]!;
  return on === undefined || !most || isPerson(world.roles[on]!) ? id : footOf(world, on, most - 1);
};

export const behaving: Partial<Record<Deed, Play>> = {
  perform(world, beat, part) {
    const { what, tool } = beat;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      // Whoever plays a piano sits or stands at it.
      const isAt = what !== undefined && (world.roles[what]!.high > 0.76 || STANDING.test(world.roles[what]!.name));
      if (isAt && right(world, what).held === undefined) {
        near(world, id, what, within(part, 0, 0.15));
        posed(world, id, role.isSitting ? 'play' : 'reach', beat.feel ?? 'smile', whole(1.4, world));
        const at = right(world, what);
        world.effects.push({ kind: 'notes', x: at.x, y: world.roles[what]!.high + 0.1, size: 0.3, part: 1 });
        continue;
      }
      const thing = what === undefined ? tool : world.roles[what]!.name;
      if (what !== undefined) right(world, what).held = id;
      if (thing) body.look = { ...body.look, holds: thing };
      posed(world, id, role.isSitting ? 'play' : 'hold', beat.feel ?? 'sing', whole(beat.feel ? 0.4 : 1.4, world));
      if (!beat.feel && thing !== 'logbook')
        world.effects.push({
          kind: 'notes',
          x: body.x + 0.3 * body.side,
          y: role.isSitting ? 0.8 : 1.05,
          size: 0.3,
          part: 1,
        });
    }
  },

  look(world, beat, part) {
    const [other] = beat.to ?? [];
    for (const id of beat.by) {
      if (other !== undefined && /^(?:telescope|microscope|binoculars)$/.test(world.roles[other]!.name)) {
        near(world, id, other, within(part, 0, 0.4));
        if (part > 0.4) posed(world, id, 'lean', 'wink');
        continue;
      }
      if (beat.way === 'down' && other !== undefined) {
        near(world, id, other, within(part, 0, 0.4));
        posed(world, id, part < 0.45 ? 'stand' : 'kneel', part > 0.7 ? 'surprise' : undefined);
        continue;
      }
      if (beat.pose === 'camera' && isPerson(world.roles[id]!)) {
        const body = right(world, id);
        posed(world, id, body.look.pose ?? 'stand', 'calm');
        body.look = { ...body.look, turn: part < 0.3 ? 'side' : undefined };
        continue;
      }
      // Whoever lies in the grass watches the clouds from there.
      if (right(world, id).look.pose === 'lie') {
        posed(world, id, 'lie', 'calm');
        continue;
      }
      if (part > 0.2)
        face(
          world,
          id,
          beat.to?.find(one => one !== id),
        );
      const isSeated = world.roles[id]!.isSitting || right(world, id).look.pose === 'sit';
      if (!isSeated && right(world, id).look.pose !== 'kneel')
        posed(
          world,
          id,
          part < 0.3 ? 'stand' : beat.way === 'up' ? 'gaze' : 'ponder',
          part < 0.3 ? 'calm' : 'surprise',
        );
    }
  },

  pose(world, beat, part) {
    const { pose = 'stand', to = [], feel } = beat;
    for (const id of beat.by) {
      const role = world.roles[id]!;
      const [goal] = to;
      if (goal !== undefined && /^(?:kneel|sit|rest|lie)$/.test(pose)) near(world, id, goal, within(part, 0, 0.45));
      else face(world, id, goal);
      if (part < (/^(?:wave|point|up|clap|muse|eat|salute)$/.test(pose) ? 0.08 : 0.35)) continue;
      if (beat.tool && isPerson(role)) right(world, id).look = { ...right(world, id).look, holds: beat.tool };
      // Whoever is waved to waves back.
      if (pose === 'wave' && goal !== undefined && isPerson(world.roles[goal]!) && part > 0.45)
        posed(world, goal, 'wave', 'smile', 1.4);
      const isOnBed =
        pose === 'lie' && goal !== undefined && /^(?:bed|sofa|bench|rug|table)$/.test(world.roles[goal]!.name);
      if ((pose === 'sit' || isOnBed) && goal !== undefined && !isPerson(world.roles[goal]!)) {
        const seat = right(world, goal);
        const isShared = world.roles.some(({ on }, one) => on === goal && one !== id);
        const place =
          seat.x + (isShared ? Math.sign(right(world, id).x - seat.x || 1) * 0.32 * world.roles[goal]!.wide : 0);
        right(world, id).x = between(right(world, id).x, place, within(part, 0.45, 0.6));
        right(world, id).y = between(0, Math.max(0, topOf(world, goal) - (isOnBed ? 0 : SIT)), within(part, 0.45, 0.6));
        right(world, id).z = 1;
        if (pose === 'sit' && part > 0.6 && isPerson(role)) right(world, id).isSeated = true;
      }
      const own = pose === 'sit' && goal === undefined ? 'rest' : pose;
      if (isPerson(role))
        posed(
          world,
          id,
          part < 0.45 && /^(?:kneel|sit|rest|lie)$/.test(pose) ? 'work' : (own as 'stand'),
          feel,
          /^(?:wave|up|point|muse|eat)$/.test(pose) ? 1.4 : 0,
        );
      else if (/^(?:lie|sit|rest|rear)$/.test(pose) && (pose !== 'rear' || part < 0.85))
        right(world, id).look = {
          ...right(world, id).look,
          gait: pose === 'lie' ? 'sleep' : pose === 'rear' ? 'rear' : 'sit',
        };
      else if (limbOf(role.name))
        right(world, id).limb =
          (34 + (pose === 'wave' ? 26 * Math.sin(world.time * whole(1.4, world) * 2 * Math.PI) : 0)) *
          within(part, 0.08, 0.2);
      // A dog has no hand to wave with, and leaps for joy.
      else if (/^(?:up|clap|dance)$/.test(pose)) right(world, id).y += 0.14 * Math.abs(Math.sin(world.time * 6));
    }
  },

  wake(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (!isPerson(role)) {
        body.look = { ...body.look, gait: part < 0.4 ? 'sleep' : 'stand' };
        continue;
      }
      // Only their eyes were shut.
      if (beat.pose === 'stand' && !role.isAsleep) {
        posed(world, id, 'stand', part < 0.4 ? 'asleep' : part < 0.55 ? 'surprise' : 'calm');
        continue;
      }
      if (part < 0.35) posed(world, id, 'lie', 'asleep');
      else if (part < 0.5) posed(world, id, 'lie', 'surprise');
      else {
        posed(world, id, 'rest', part < 0.7 ? 'tired' : 'calm');
        body.isSeated = true;
      }
    }
  },

  stand(world, beat, part) {
    for (const id of beat.by) {
      const body = right(world, id);
      const from = body.y;
      body.isSeated = part < 0.35;
      if (part < 0.35) posed(world, id, world.roles[id]!.on === undefined ? 'rest' : 'sit');
      else if (part < 0.5) posed(world, id, 'work');
      else posed(world, id, 'stand');
      if (part > 0.45) body.y = between(from, 0, within(part, 0.45, 0.6));
      if (part > 0.4) body.z = 1;
    }
  },

  work(world, beat, part) {
    const { to = [], tool, pose, way } = beat;
    for (const [i, id] of beat.by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const [goal] = to;
      if (goal !== undefined && goal !== id) {
        const isLeft = right(world, id).x <= right(world, goal).x;
        const side = (i % 2 === 0) === isLeft || beat.by.length === 1 ? (isLeft ? 1 : -1) : isLeft ? -1 : 1;
        // From beside the table on which it stands.
        const base = footOf(world, goal);
        // As near as hands reach.
        const gap = reach(world, id, base) * (tool === 'spoon' ? 1 : tool === 'comb' ? 0.66 : 0.8);
        goTo(world, id, right(world, base).x - side * gap, within(part, 0, 0.2));
        face(world, id, goal);
      }
      if (tool === 'spoon' && goal !== undefined && VESSEL.test(world.roles[goal]!.name) && isPerson(role)) {
        if (world.isLoop || (part > 0.1 && (part < 1 || beat.till >= 1))) stirred(world, id, goal);
        continue;
      }
      if (tool === 'shovel' && !isPerson(role)) {
        // With their paws.
        body.look = { ...body.look, gait: 'graze' };
        body.turn += 4 * Math.sin(world.time * 14);
        const x = body.x + body.side * 0.5 * role.wide;
        if (part < 1)
          world.effects.push({ kind: 'dust', x, y: 0, size: 0.5, part: 0.2 + 0.6 * ((world.time * 1.4) % 1) });
        continue;
      }
      if (tool) body.look = { ...body.look, holds: tool };
      if (tool === 'wateringcan' && goal !== undefined && part > 0.25 && part < 1) {
        const hand = handOf(world, id);
        world.effects.push({
          kind: 'drops',
          x: hand.x + 0.16 * body.side,
          y: hand.y,
          to: { x: right(world, goal).x, y: 0.5 * topOf(world, goal) },
          size: 0.3,
          part: 1,
          hue: [120, 190, 240],
        });
      }
      const other = goal === undefined ? undefined : world.roles[goal]!;
      // Cows are milked where they have milk.
      if (goal !== undefined && pose === 'work' && isAnimal(other!)) {
        const cow = right(world, goal);
        const side = body.side;
        goTo(world, id, cow.x - cow.side * 0.34 * other!.wide, within(part, 0.1, 0.3));
        Object.assign(body, { z: 1, side });
        if (part > 0.3 && part < 1) {
          posed(world, id, 'kneel', 'smile', 1.2);
          continue;
        }
      }
      const isLow = goal !== undefined && other!.high < 0.35 && right(world, goal).y < 0.2 && !body.isSeated;
      if (part > 0.15 && part < 1 && isLow && !pose) {
        posed(world, id, isAlive(other!.name) ? 'tend' : 'work', 'smile', 1);
        continue;
      }
      if (tool === 'hammer' && goal !== undefined && right(world, goal).held !== undefined) letGo(world, goal);
      // Sparks, with every blow.
      const blow = (world.time * 1.3) % 1;
      if (tool === 'hammer' && part > 0.2 && part < 1 && blow < 0.3)
        world.effects.push({
          kind: 'clash',
          x: right(world, goal ?? id).x,
          y: goal === undefined ? 0.6 : topOf(world, goal),
          size: 0.2,
          part: 0.5,
        });
      if (way === 'back' && part > 0.05) {
        posed(world, id, 'reach', undefined, 1.2);
        body.look = { ...body.look, turn: 'behind' };
        continue;
      }
      // Both hands on what stands on a table.
      const isAtTable = goal !== undefined && other!.on !== undefined && !isPerson(world.roles[other!.on]!);
      if (isAtTable && !tool && !pose && !way && isPerson(role) && part > 0.15 && (part < 1 || beat.till >= 1)) {
        posed(world, id, body.isSeated ? 'write' : 'dig', 'calm', 1.3);
        continue;
      }
      if (part > 0.15 && (part < 1 || beat.till >= 1)) {
        const isOnSomebody = goal !== undefined && goal !== id && isAlive(other!.name) && !body.isSeated;
        // Whoever is fed out of a hand eats from it.
        if (isOnSomebody && pose === 'offer' && tool && isAnimal(other!) && other!.high < 0.6 && part > 0.35)
          right(world, goal).look = { ...right(world, goal).look, gait: 'graze' };
        posed(
          world,
          id,
          (pose === 'play' && tool === 'pen'
            ? 'write'
            : isOnSomebody && /^(?:offer|reach)$/.test(pose ?? 'reach')
              ? upTo(right(world, goal).y + (isPerson(other!) ? 0.88 : 0.6) * other!.high, role.high)
              : (pose ?? (/^(?:shovel|broom)$/.test(tool ?? '') ? 'work' : 'reach'))) as 'reach',
          'thinking',
          1.3,
        );
        if (!isPerson(role)) body.turn += 5 * Math.sin(world.time * 9);
      }
    }
    if (way === 'up' && to[0] !== undefined) {
      const made = right(world, to[0]);
      made.high *= between(0.1, 1, eased(within(part, 0.1, 0.9)));
    }
  },

  eat(world, beat, part) {
    const { what } = beat;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (beat.tool === 'tongue' && what !== undefined) {
        tongued(world, id, what, part);
        continue;
      }
      const isShared = beat.by.length > 1 && id !== beat.by[0];
      // Each of them has their own.
      if (what !== undefined && isShared && isPerson(role))
        body.look = { ...body.look, holds: world.roles[what]!.name };
      else if (what !== undefined && world.roles[what]!.high < 0.5 && isPerson(role)) hold(world, id, what);
      else if (what !== undefined) near(world, id, what, within(part, 0, 0.3));
      if (beat.tool && what === undefined) body.look = { ...body.look, holds: beat.tool };
      if (isPerson(role)) posed(world, id, 'eat', 'smile', 1.1);
      else body.look = { ...body.look, gait: 'graze' };
    }
  },
};
