/*
 * Sets positions, turns, poses and effects for emerging, crumbling, sinking, diving and falling,
 * for one moment of a beat at a time. A play gets the world, the beat and part, the share of the
 * beat that is done, and changes the bodies that right returns. The formulas take the position
 * they find as the start of the movement, so a body must not already carry the offset of an
 * earlier moment of this beat. Most drops end in downInto, which also sends the splash; fall
 * chooses the kind of drop from way, pose and ground, and the first branch that fits wins.
 */
import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import {
  brinkFor,
  EDGE,
  FLIGHT,
  goTo,
  isAnimal,
  isPerson,
  isRailed,
  isSteep,
  type Play,
  posed,
  right,
  topOf,
  type World,
} from '../world';
import { flown } from './grasp';
import { tripped } from './tripping';

/** How somebody comes up out of something, dives and falls. */

/** As somebody falls: faster and faster. */
const fallen = (part: number) => part * part;

/**
 * Only a part strictly between 0 and 1 adds an effect, so callers hand over their share unchecked:
 * nothing is pushed before the splash begins or after it is over.
 */
export function splash(world: World, x: number, y: number, size: number, part: number) {
  if (part > 0 && part < 1) world.effects.push({ kind: 'splash', x, y, size, part });
}

/** Down into what lies below, and gone. */
function downInto(world: World, id: number, part: number, isWater: boolean) {
  const body = right(world, id);
  // The surface is measured from where the body is now, so callers must not change its y before
  // they come here. Only on open water is the surface fixed at 0.
  const level = world.ground === 'water' ? 0 : body.y - world.drop;
  const from = body.y;
  const isDeep = isWater || world.ground === 'bridge' || world.ground === 'bank' || world.ground === 'water';
  const tall = world.roles[id]!.high;
  // A tenth more than its own height below the surface, so that the head goes under too. With
  // level -2 and a height of 1 the end is -3.1; on solid ground it stops at the level itself.
  const end = isDeep ? level - tall * 1.1 : level;
  // The sine adds a small hop at the start, which is over by half of the time. At part 0.25 it
  // lifts the body by 0.35 * 0.75, about 0.26, while only a sixteenth of the fall is done.
  body.y = between(from, end, fallen(part)) + 0.35 * Math.sin(Math.min(1, part * 2) * Math.PI) * (1 - part);
  if (isDeep) {
    body.under = level;
    // Turns the squared fall around to find when the feet meet the surface. From 0 to a level of
    // -2 with the end at -3.1, that is the root of 2 / 3.1, about 0.8, and the splash starts then.
    // The floor of 0.1 keeps the division from blowing up when there is hardly any way to fall.
    const hit = Math.sqrt(Math.max(0, (from - level) / Math.max(0.1, from - end)));
    splash(world, body.x, level, 0.6 + tall * 0.5, within(part, hit, Math.min(1, hit + 0.45)));
    // Gone only at the very end; until then the water line in under does the hiding. dive relies
    // on this order, as it sets seen back to 1 afterwards.
    if (part >= 1) body.seen = 0;
  }
}

/** Too slow for the leap: over the edge, and nose first into the water between both sides. */
export function intoGorge(world: World, id: number, part: number) {
  const [role, body] = [world.roles[id]!, right(world, id)];
  // The first 0.4 of the time is the run to the brink on the left side. Nothing below may touch
  // the body until that is over.
  goTo(world, id, -brinkFor(role), within(part, 0, 0.4), true);
  const down = within(part, 0.4, 1);
  if (down <= 0) return;
  posed(world, id, 'recoil', 'fear');
  // Twice as fast sideways as down, so the middle of the gorge at x 0 is reached when half of the
  // falling time has gone, and the rest goes straight down.
  Object.assign(body, { x: between(body.x, 0, Math.min(1, down * 2)), z: 1, side: 1 });
  body.turn += 75 * Math.min(1, down * 1.6);
  downInto(world, id, down, true);
}

/** Backwards over the rail, and down behind it. */
function overRail(world: World, id: number, part: number, isWater: boolean) {
  const body = right(world, id);
  posed(world, id, 'recoil', 'fear');
  // Two phases that meet at 0.35: first the lean over the rail, then the drop. At the end of both
  // the turn adds up to 70 + 110, so they have gone head down by 180 degrees.
  const [lean, down] = [eased(within(part, 0, 0.35)), within(part, 0.35, 0.85)];
  const size = 1 - 0.14 * lean;
  Object.assign(body, {
    x: body.x + body.side * -0.35 * (lean + down),
    y: body.y + 0.55 * lean + 0.25 * Math.sin(Math.PI * Math.min(1, down * 2)) * (1 - down) - 2.4 * down * down,
    turn: body.turn - body.side * (70 * lean + 110 * down),
    wide: body.wide * size,
    high: body.high * size,
    z: down > 0 ? -2 : 1,
    seen: down < 1 ? 1 : 0,
  });
  if (isWater) splash(world, body.x, 0.35, 1.1, within(part, 0.62, 1));
}

/** Out of the air, or over from where it stands: whoever is there is below it then. */
function fallOnto(world: World, id: number, to: readonly number[], part: number) {
  const [role, body] = [world.roles[id]!, right(world, id)];
  // Needs at least one in to, since an empty list would divide by zero. fall checks the length
  // before it calls this.
  const middle = to.reduce((sum, one) => sum + right(world, one).x, 0) / to.length;
  const down = within(part, 0.15, 0.55) ** 2;
  // Something tall that stands on the ground topples over; whatever is small or already in the air
  // drops onto the middle of them instead.
  const isStanding = role.high > 1.3 && body.y < 0.1;
  if (isStanding) {
    // It turns around its middle.
    const side = middle >= body.x ? 1 : -1;
    body.turn += 84 * down * side;
    const goal = Math.min(...to.map(one => Math.abs(right(world, one).x - body.x) - 0.3 * world.roles[one]!.wide));
    // Half its height is the least shift, which keeps its foot in place. If the goal is further
    // off, it slides until its top gets there: 2 high with the goal at 3, it moves by 2, and its
    // top, 1 beyond its middle, reaches 3.
    body.x += side * down * Math.max(role.high / 2, goal - role.high / 2);
    body.y -= (role.high / 2 - role.wide * 0.3) * down;
  } else Object.assign(body, { x: middle, y: between(Math.max(1.7, body.y), 0.1, down) });
  body.z = 2;
  // Until it hits, those below only shrink back; the dust, the lying down and the flattening wait
  // for the blow at part 0.55.
  if (down < 1) {
    for (const one of to) if (part > 0.05) posed(world, one, 'recoil', 'fear');
    return;
  }
  if (part < 1) world.effects.push({ kind: 'dust', x: middle, y: 0.1, size: 0.9, part: within(part, 0.55, 0.95) });
  for (const one of to)
    if (isPerson(world.roles[one]!)) posed(world, one, 'lie', 'worry');
    else right(world, one).high *= 0.75;
}

export const falling: Partial<Record<Deed, Play>> = {
  emerge(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const isWater = beat.way === 'water' || world.ground === 'water';
      // On a bank, the water is beside them.
      const isBeside = beat.way === 'water' && world.ground === 'bank';
      if (isBeside) body.x = Math.max(body.x, EDGE + 0.5 + role.wide / 2);
      const level = isBeside ? -world.drop : body.y;
      // The share of its height that stays below the level in the end. Something 2 high with a
      // rest of 0.5 comes from 2.1 below the level up to 1 below it, while a person with a rest of
      // 0 ends with their feet on it.
      const rest = beat.pose === 'splash' ? 0.5 : isWater && !isPerson(role) ? 0.16 : 0;
      const up = eased(within(part, 0.05, 0.85));
      if (role.isBuried) body.seen = 1;
      body.under = level;
      body.y = level - role.high * (1.05 - (1.05 - rest) * up);
      if (isWater) splash(world, body.x, level, role.high * 0.7, within(part, 0.05, 0.7));
      else if (part < 1)
        world.effects.push({ kind: 'dust', x: body.x, y: level, size: 0.7, part: within(part, 0, 0.8) });
      if (isPerson(role)) posed(world, id, part < 1 ? 'up' : 'stand', part < 1 ? 'anger' : undefined);
      // On land the line that hid the lower part is taken away once they are out. In water it
      // stays, because part of them may still be below it.
      if (!isWater && part >= 1) body.under = undefined;
    }
  },

  crumble(world, beat, part) {
    if (part <= 0) return;
    // The edge breaks off just left of whoever stands furthest left. There must be somebody in by,
    // as the least of nothing is Infinity.
    const last = Math.min(...beat.by.map(id => right(world, id).x));
    // The time since the break is in the unit of world.total: for a beat from 0.2 to 0.7 of a film
    // of 10, half of it gives 2.5.
    world.gap = { x: last - 0.35, since: part * (beat.till - beat.from) * world.total };
    if (part < 1) world.effects.push({ kind: 'dust', x: last - 0.7, y: 0, size: 0.8, part: (world.time * 1.5) % 1 });
  },

  sink(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const [hole] = beat.to ?? [];
      if (hole !== undefined) {
        const { x, y } = right(world, hole);
        goTo(world, id, x, within(part, 0, 0.4), beat.isFast);
        const down = eased(within(part, 0.42, 0.95));
        if (down <= 0) continue;
        posed(world, id, 'up');
        // The body is lowered past the same line that cuts it off, so it vanishes at the rim and
        // not in front of the ground. By 1.1 times its height nothing sticks out any more.
        Object.assign(body, { x, y: y + 0.06 - role.high * 1.1 * down, under: y + 0.06, z: 1, seen: down < 1 ? 1 : 0 });
        continue;
      }
      if (beat.pose === 'capsize') {
        // Its keel is up then, and it drifts.
        const over = eased(within(part, 0.32, 0.68));
        body.turn += 172 * over + 5 * Math.sin(world.time * 2);
        body.y += 0.25 * Math.sin(within(part, 0.2, 0.7) * Math.PI) - 0.08 * over;
        body.x -= 0.5 * over;
        continue;
      }
      if (beat.pose === 'splash') {
        // They are in it up to their chests, and fight against it.
        const down = eased(within(part, 0.4, 0.9));
        body.y -= role.high * 0.7 * down;
        posed(world, id, id === beat.by[0] ? 'up' : 'offer', id === beat.by[0] ? 'fear' : 'grin');
        if (down > 0) splash(world, body.x, 0, 0.7, within(part, 0.5, 1));
        continue;
      }
      // In the water somebody sinks deeper, and is seen all the time.
      if (world.ground === 'below') {
        // Sinks by at most 0.6, and never through the bottom at 0: from 0.4 it ends at 0, from 2
        // at 1.4.
        body.y -= Math.min(body.y, 0.6) * eased(part);
        body.turn += 14 * Math.sin(world.time * 1.3);
        posed(world, id, 'recoil', 'asleep');
        continue;
      }
      // Must come before y changes, because the height where it floats becomes the line that hides
      // it. A line that was already set is kept.
      body.under ??= body.y;
      body.y -= role.high * 1.1 * eased(part);
      body.turn += 16 * eased(within(part, 0, 0.6));
    }
  },

  dive(world, beat, part) {
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      // On open water they dive from where they are. Elsewhere they first go to the edge, unless
      // they are already beyond it.
      const edge = world.ground === 'water' ? body.x : Math.max(body.x, EDGE - 0.25);
      goTo(world, id, edge, within(part, 0, 0.35), true);
      const down = within(part, 0.35, 0.95);
      if (down <= 0) continue;
      body.z = 1;
      // Small ones have further to go than they are long.
      body.x += body.side * (isPerson(role) ? 0.95 : 1.6) * down;
      posed(world, id, 'dive');
      if (isPerson(world.roles[id]!)) body.turn += 50 * within(down, 0.2, 0.7) * body.side;
      else if (isAnimal(role)) {
        // Stretched out, first up and then down.
        body.look = { ...body.look, gait: 'run' };
        // Goes from 16 degrees nose up, through level at a third of the dive, to 32 degrees nose
        // down.
        body.turn += (48 * down - 16) * body.side;
      }
      downInto(world, id, down, true);
      // Whoever dives comes up again.
      if (down >= 1) {
        // Comes after downInto, since it undoes the vanishing there. With 0.62 of the height below
        // the surface, a little more than a third looks out.
        const level = -world.drop;
        Object.assign(body, { seen: 1, turn: 0, y: level - role.high * 0.62, under: level });
        if (isAnimal(role)) body.look = { ...body.look, gait: 'stand' };
        posed(world, id, 'stand');
      }
    }
  },

  // The order of the branches matters: spilling and falling onto somebody come before the ground
  // is looked at, and the edge, the rail and the stairs come before the open sky. What is left at
  // the end falls over on the spot, or from whatever it is on.
  fall(world, beat, part) {
    const { way, to = [] } = beat;
    for (const id of beat.by) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (beat.pose === 'spill') {
        tripped(world, beat, id, part);
        continue;
      }
      if (way === 'onto' && to.length) {
        fallOnto(world, id, to, part);
        continue;
      }
      if (world.ground === 'gorge' && !to.length && way !== 'air') {
        intoGorge(world, id, part);
        continue;
      }
      const hasEdge = /^(?:bridge|cliff|roof|bank)$/.test(world.ground);
      if ((way === 'off' || way === 'water') && hasEdge) {
        // Over the edge, and down before it.
        const isBridge = world.ground === 'bridge';
        // There is only one way down.
        const side = isBridge ? body.side : 1;
        if (!isBridge && body.x < EDGE - 0.15) goTo(world, id, EDGE - 0.15, within(part, 0, 0.3), beat.isFast);
        const down = within(part, isBridge ? 0.15 : 0.3, 1);
        posed(world, id, down > 0 ? 'recoil' : beat.isFast ? 'run' : 'stand', 'fear');
        if (down <= 0) continue;
        body.z = 1;
        body.x += side * (isBridge ? 0.3 : 0.75) * down;
        body.turn += side * 130 * down;
        // The blast takes the body's place, so the body is hidden from here on. Its range runs to
        // 1.05, past the end of the beat, so the blast is still going at about 0.92 when the beat
        // stops.
        if (beat.pose === 'blast' && down > 0.42) {
          const blast = { x: body.x, y: body.y - 0.3, size: Math.max(0.9, role.high), part: within(down, 0.42, 1.05) };
          world.effects.push({ kind: 'blast', ...blast });
          body.seen = 0;
          continue;
        }
        const [base] = to;
        if (beat.pose === 'onto' && base !== undefined) {
          const end = { x: right(world, base).x, y: topOf(world, base) };
          // Replaces the drift and the tumble added above: the flight starts at the edge again,
          // arrives at 0.8 of the drop, and is upright.
          Object.assign(body, flown({ x: EDGE - 0.15, y: 0 }, end, Math.min(1, down / 0.8), 0.25), { turn: 0 });
          posed(world, id, down < 0.8 ? 'up' : 'rest');
          continue;
        }
        downInto(world, id, down, way === 'water' || isBridge || world.ground === 'cliff');
        continue;
      }
      if ((way === 'off' || way === 'water') && isRailed(world.ground)) {
        overRail(world, id, part, way === 'water' || world.ground === 'deck');
        continue;
      }
      if (isSteep(world.ground)) {
        // Head over heels, down to the last step.
        const down = within(part, 0.1, 0.8) ** 1.3;
        const way = between(body.x, FLIGHT.from - 0.4, down);
        // Small bounces for the steps: the sine goes through 14 radians, which makes four whole
        // bumps and a part of a fifth before they lie still.
        Object.assign(body, { x: way, y: down < 1 ? 0.12 * Math.abs(Math.sin(down * 14)) : 0, side: -1 });
        if (down < 1) {
          posed(world, id, 'recoil', 'fear');
          body.turn -= 720 * down;
        } else posed(world, id, 'lie', beat.feel ?? 'worry');
        continue;
      }
      if (way === 'air') {
        // Out of the sky, and with a blow.
        const down = within(part, 0, 0.8) ** 1.4;
        const isLiving = isPerson(role) || isAnimal(role);
        Object.assign(body, { x: body.x - 1.6 * (1 - down), y: 2.3 * (1 - down), turn: isLiving ? 0 : 20 });
        if (!isLiving && role.high > 0.4 && part > 0.78)
          world.effects.push({ kind: 'blast', x: body.x, y: 0.3, size: 1.2, part: within(part, 0.78, 1.1) });
        if (isLiving && part < 0.8) {
          posed(world, id, 'recoil', 'fear');
          body.turn = 24 * Math.sin(6 * part);
        }
        if (beat.pose === 'splash') {
          const under = eased(within(part, 0.78, 0.9));
          Object.assign(body, { under: 0, y: body.y - role.high * 0.62 * under });
          splash(world, body.x, 0, 1, within(part, 0.76, 1));
          continue;
        }
        if (part >= 1 && isPerson(role)) posed(world, id, 'lie', 'asleep');
        continue;
      }
      if (way === 'water') {
        // Over the side of whatever they are on.
        Object.assign(body, { z: 2, x: body.x + (role.on === undefined ? 0 : 0.5 * part) });
        posed(world, id, 'recoil', 'fear');
        downInto(world, id, part, true);
        continue;
      }
      // From whatever they are on, to the ground.
      const from = body.y;
      const isHigh = from > 0.1 || to.length > 0;
      const down = eased(within(part, 0.12, 0.55));
      if (isHigh) {
        body.x += body.side * 0.6 * down;
        // The height it is at now is the start, and the ground at 0 the end. With a target but no
        // height to lose, only the step sideways is to be seen.
        body.y = between(from, 0, fallen(within(part, 0.12, 0.5)));
      }
      if (beat.pose === 'slip' && isPerson(role)) {
        // The feet go first, and there is nothing below them for a moment.
        const up = Math.sin(Math.PI * within(part, 0.08, 0.5));
        if (part < 0.5) posed(world, id, part < 0.14 ? 'recoil' : 'tumble', 'fear');
        else posed(world, id, 'lie', beat.feel ?? 'worry');
        body.y += 0.16 * up;
        if (part > 0.48 && part < 0.9)
          world.effects.push({ kind: 'dust', x: body.x, y: 0, size: 0.4, part: within(part, 0.48, 0.9) });
      } else if (isPerson(role) && !role.mount) {
        if (down < 0.75) {
          // A hand at the forehead, and down.
          const isFaint = /\bfaint/.test(beat.told ?? '');
          posed(world, id, isFaint ? 'salute' : 'recoil', isFaint ? 'tired' : 'fear');
          // The tilt belongs to the falling pose alone. From 0.75 on the lying pose takes over,
          // and nothing is turned any more.
          body.turn -= body.side * 62 * down;
        } else posed(world, id, 'lie', beat.feel ?? 'worry');
      } else if (isAnimal(role)) {
        body.turn -= body.side * 20 * Math.sin(Math.PI * down);
        if (down > 0.6) body.look = { ...body.look, gait: 'sleep' };
      } else if (role.high > 1.2) {
        // What has roots or a foot turns about that, away from whoever felled it.
        const person = world.bodies.findIndex((_, one) => isPerson(world.roles[one]!));
        const side = person >= 0 && right(world, person).x > body.x ? -1 : 1;
        // The turn is around the middle, so the middle is moved to keep the foot where it is.
        // Something 3 high tips by 76 degrees: its middle goes about 1.46 sideways and 1.14 down.
        const [tilt, half] = [within(part, 0.1, 0.62) ** 2 * 76, (role.high * body.high) / 2];
        const turn = (tilt * Math.PI) / 180;
        body.turn += tilt * side;
        body.x += half * Math.sin(turn) * side;
        body.y += half * (Math.cos(turn) - 1);
        if (part > 0.6 && part < 1)
          world.effects.push({ kind: 'dust', x: body.x, y: 0, size: 0.9, part: within(part, 0.6, 1) });
      } else {
        const isFlag = role.name === 'flag';
        // Its cloth lies on its pole.
        if (isFlag) Object.assign(body, { side: -1, wide: body.wide * (1 - 0.6 * down) });
        body.turn += 90 * down;
        // It turns around its middle.
        body.y += 0.5 * (role.wide * body.wide - role.high * body.high) * down;
      }
    }
  },
};
