/*
 * Works out where figures stand, how they tilt and which pose they take at one instant of a leap
 * or a climb. Both plays take the beat's progress as part, cut it into consecutive windows with
 * within, and blend positions across each window. They write straight into the body that right
 * returns for each figure, and some branches also push effects onto the world. Cases without a
 * goal come first, chosen by way, ground and pose; the rest measure themselves against the goal's
 * body.
 */
import { between, eased, within } from '../../grips';
import { whole } from '../../moment';
import { spotOf } from '../relating';
import type { Deed } from '../script';
import { VEHICLE } from '../verbs/told';
import {
  brinkFor,
  EDGE,
  FLIGHT,
  goTo,
  isAnimal,
  isPerson,
  isSteep,
  levelAt,
  onTheWay,
  type Play,
  posed,
  RUN_UP,
  reach,
  right,
  topOf,
} from '../world';

/** How somebody leaps and climbs. */

export const climbing: Partial<Record<Deed, Play>> = {
  // Each figure takes one branch and leaves it by continue, so the order of the tests matters: the
  // roof and gorge cases must come before the general leap on the spot.
  hop(world, beat, part) {
    const { way, to = [], what } = beat;
    const [goal] = to;
    for (const [i, id] of beat.by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      if (goal === undefined && way === 'up' && world.ground === 'roof') {
        // From below, and over the edge.
        const air = within(part, 0.1, 0.6);
        // The sine arc is zero at both ends, so it adds height only in flight: halfway, y is -0.5
        // + 0.9 = 0.4, clear of the edge before coming down to 0.
        Object.assign(body, {
          x: between(EDGE + 1, EDGE - 0.8, air),
          y: between(-1, 0, air) + 0.9 * Math.sin(air * Math.PI),
          side: -1,
          z: 1,
        });
        if (air > 0 && air < 1) onTheWay(world, id, true);
        continue;
      }
      if (goal === undefined && way === 'over' && world.ground === 'gorge') {
        const [run, air] = [within(part, 0, 0.38), within(part, 0.38, 0.76)];
        const edge = brinkFor(role);
        // Run-up, flight and run-out are added together. Each window opens where the previous one
        // closes, so x passes -edge at take-off and edge at landing without a jump.
        body.x = between(-edge - RUN_UP, -edge, run) + 2 * edge * air + 0.6 * eased(within(part, 0.76, 1));
        body.y += 0.6 * Math.sin(air * Math.PI);
        body.side = 1;
        // Multiplying by the arc brings the tilt back to nothing at take-off and landing.
        if (!isPerson(role)) body.turn += between(-16, 14, air) * Math.sin(air * Math.PI);
        if (part < 1) onTheWay(world, id, true);
        continue;
      }
      if (goal === undefined) {
        if (beat.pose === 'flip' && isPerson(role)) {
          // Once round in the air, and down on their feet.
          const air = within(part, 0.32, 0.66);
          if (part > 0.16 && air <= 0) posed(world, id, 'crouch');
          else if (air > 0 && air < 1) {
            posed(world, id, 'flip');
            // The turn runs from 140 to -220 degrees, which is the same angle, so the figure makes
            // exactly one revolution; side mirrors its direction.
            Object.assign(body, { y: body.y + 0.75 * Math.sin(air * Math.PI), turn: body.side * (140 - 360 * air) });
          } else if (air >= 1) posed(world, id, part < 0.74 ? 'crouch' : 'up', 'laugh');
          continue;
        }
        const leaps = world.time * whole(1.3, world);
        // The remainder keeps the sign of its left operand, so adding 1 keeps the phase within 0
        // to 1 even for negative time: -0.3 becomes 0.7.
        const turn = ((leaps % 1) + 1) % 1;
        // Between two leaps they are on the ground.
        const air = within(turn, 0.28, 1);
        const leap = Math.sin(air * Math.PI);
        // A rabbit gets on by that.
        if (isAnimal(role) && !world.isLoop && !beat.pose)
          body.x += body.side * 0.45 * Math.max(0.5, role.high) * (Math.floor(leaps) + air) * (part < 1 ? 1 : 0.98);
        if (beat.pose === 'puddle') {
          // Taken before the leap is added to y, so the pool and splash stay on the ground.
          const { x, y } = body;
          world.effects.push({ kind: 'pool', x, y, size: 0.75, part: 1 });
          // Where they come down.
          if (turn < 0.6 && part < 1 && (world.isLoop || world.time > 1))
            world.effects.push({ kind: 'splash', x, y, size: 0.55, part: within(turn, 0, 0.6) });
        }
        if (part < 1) body.y += 0.4 * role.high * leap;
        if (part < 1 && leap > 0.2 && isPerson(role)) posed(world, id, 'leap', 'laugh');
        else if (part < 1 && leap > 0.2) onTheWay(world, id, true);
        continue;
      }
      const target = right(world, goal);
      if (way === 'off') {
        const air = within(part, 0.25, 0.6);
        // Landing is beyond the goal on the side the figure faces, with a gap of 0.25.
        const end = target.x + body.side * (reach(world, id, goal) + 0.25);
        Object.assign(body, {
          x: between(body.x, end, air),
          y: between(body.y, 0, air) + 0.35 * Math.sin(air * Math.PI),
          z: 1,
        });
        if (air > 0 && air < 1) onTheWay(world, id, true);
        continue;
      }
      const side = target.x > body.x ? 1 : -1;
      if (way === 'over') {
        const start = target.x - side * (reach(world, id, goal) + 0.25);
        goTo(world, id, start, within(part, 0, 0.4), true);
        const air = within(part, 0.4, 0.85);
        if (air > 0) {
          // The flight covers twice the distance to the goal, so landing mirrors take-off: from 2
          // over a goal at 3, it ends at 4.
          body.x = start + side * 2 * Math.abs(target.x - start) * air;
          // Through the middle of a hoop.
          const peak = beat.pose === 'through' ? 0.85 - 0.4 * role.high : topOf(world, goal) + 0.15;
          // Through a hoop, taller figures rise less; the minimum still leaves a small arc when
          // the height is 2 and the sum gives only 0.05.
          body.y += Math.max(0.1, peak) * Math.sin(air * Math.PI);
          if (air < 1) onTheWay(world, id, true);
          body.side = side;
          body.z = 1;
        }
        continue;
      }
      // Read before goTo moves the body, since the take-off point and the arc both depend on where
      // it stood.
      const [fromX, fromY] = [body.x, body.y];
      const seat = isPerson(world.roles[goal]!) ? spotOf(beat.pose) : undefined;
      const top = seat ? target.y + seat[1] * world.roles[goal]!.high : topOf(world, goal);
      // A figure already raised, or one with a what, leaps from where it is; others first go up
      // close to the goal.
      const start = fromY > 0.2 || what !== undefined ? fromX : target.x - side * (reach(world, id, goal) + 0.1);
      goTo(world, id, start, within(part, 0, 0.3), true);
      const air = within(part, 0.34, 0.75);
      if (air <= 0) continue;
      // Without a seat, they land 0.3 inside the near edge, or at the centre of a narrow goal.
      // Each further figure lands 0.42 deeper: with a half width of 1, the first is 0.7 short of
      // the centre and the second 0.28.
      const end = seat
        ? target.x + seat[0] * target.side
        : target.x - side * Math.max(0, target.wide * world.roles[goal]!.wide * 0.5 - 0.3) + 0.42 * i * side;
      body.x = between(start, end, air);
      body.y = between(fromY, top, air) + 0.3 * Math.sin(air * Math.PI);
      body.side = side;
      body.z = 1;
      if (air < 1) onTheWay(world, id, true);
    }
  },

  climb(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const id of beat.by) {
      const body = right(world, id);
      if (goal === undefined && isSteep(world.ground)) {
        const end = beat.way === 'down' ? FLIGHT.from - 0.5 : FLIGHT.to + 0.35;
        const from = body.x;
        body.side = end > from ? 1 : -1;
        // Later figures stop 0.8 further back each, so they end in a row instead of on one spot.
        body.x = between(from, end - body.side * 0.8 * beat.by.indexOf(id), part);
        if (part < 1 && beat.pose !== 'slide') onTheWay(world, id, beat.isFast);
        if (body.look.mount || VEHICLE.test(world.roles[id]!.name)) {
          // Over its whole length.
          const half = Math.max(0.25, 0.4 * world.roles[id]!.wide);
          // The slope is taken between two points under the body, at least 0.5 apart. With a width
          // of 1 they are 0.8 apart, so a rise of 0.8 tilts it by 45 degrees.
          const rise = levelAt(world.ground, body.x + half) - levelAt(world.ground, body.x - half);
          body.turn -= (Math.atan2(rise, 2 * half) * 180) / Math.PI;
        } else if (beat.pose === 'slide' && part > 0 && part < 1) {
          // On their belly, or as whoever skis.
          const isBeast = isAnimal(world.roles[id]!);
          body.turn += isBeast ? -62 * body.side : 22;
          if (isBeast) body.y -= 0.26 * world.roles[id]!.high;
          posed(world, id, 'guard', 'laugh');
          world.effects.push({ kind: 'puff', x: body.x + 0.3, y: levelAt(world.ground, body.x), size: 0.3, part: 0.4 });
        }
        continue;
      }
      if (goal === undefined) {
        body.x += 1.6 * part;
        body.y += (beat.way === 'down' ? -1 : 1) * 0.7 * part;
        onTheWay(world, id);
        continue;
      }
      const target = right(world, goal);
      if (beat.way === 'down') {
        // The descent ends at 0.8; the remaining time is for stepping 0.7 aside.
        const down = within(part, 0.12, 0.8);
        body.x = target.x + world.roles[goal]!.wide * 0.3;
        body.y = between(topOf(world, goal), 0, down);
        body.z = 1;
        if (down < 1) posed(world, id, down > 0 ? 'reach' : 'stand', undefined, down > 0 ? 1.2 : 0);
        // The look is replaced by a copy, so the object it came from keeps its own turn.
        if (down > 0 && down < 1) body.look = { ...body.look, turn: 'behind' };
        if (down >= 1) goTo(world, id, body.x + 0.7, within(part, 0.8, 1));
        continue;
      }
      const side = target.x >= body.x ? 1 : -1;
      const foot = target.x - side * 0.18 * world.roles[goal]!.wide;
      goTo(world, id, foot, within(part, 0, 0.3));
      // Climbing starts only once the walk to the foot is over, so nobody rises while still
      // approaching.
      const up = within(part, 0.3, 1);
      // It leans before whatever it leads to, and a mast has its basket in the middle.
      if (world.roles[goal]!.name === 'ladder') target.z = Math.max(target.z, 0.5);
      // The shift to the centre waits for the last quarter, so most of the climb stays at the
      // side.
      if (world.roles[goal]!.name === 'shipmast') body.x = between(body.x, target.x, within(part, 0.75, 1));
      body.y = between(body.y, topOf(world, goal), up);
      body.z = 1;
      if (up > 0 && up < 1) {
        posed(world, id, 'reach', undefined, 1.2);
        body.look = { ...body.look, turn: 'behind' };
      }
    }
  },
};
