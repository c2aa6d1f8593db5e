/*
 * Brings bodies down from the sky, lets them rise or be drawn up, and keeps them floating. Every
 * play works out the place for one moment from part, the share of its beat that is done; hover and
 * some swaying also go by the time of the film. Things in somebody's hand are let go first and
 * then placed at that hand, so the flight begins there and the owner can react to it.
 */
import { between, eased, within } from '../../grips';
import type { Deed } from '../script';
import { handOf, isAnimal, isPerson, onTheWay, type Play, posed, right, topOf } from '../world';
import { letGo } from './grasp';

/** How somebody comes down from the sky, rises into it and floats there. */

export const flying: Partial<Record<Deed, Play>> = {
  land(world, beat, part) {
    const [goal] = beat.to ?? [];
    for (const [i, id] of beat.by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const base = goal === undefined ? undefined : right(world, goal);
      const isOnPerson = goal !== undefined && isPerson(world.roles[goal]!);
      // Where they come to rest: the ground, the top of a thing, or a person. On a person it is
      // 0.72 of their height, taken as 1.1 at most, so about 0.79 above their feet for a tall one;
      // on somebody lying it is 0.22.
      const end = {
        x: base ? base.x + (isOnPerson ? -0.14 * base.side : 0) : body.x,
        y:
          base && goal !== undefined
            ? isOnPerson
              ? base.y + (base.look.pose === 'lie' ? 0.22 : 0.72) * Math.min(1.1, world.roles[goal]!.high)
              : topOf(world, goal)
            : 0,
      };
      const down = eased(within(part, 0, 0.8));
      // From where they fly already.
      const from = beat.from > 0.1 && body.seen > 0.5 && body.y > 0.25 ? { x: body.x, y: body.y } : undefined;
      // The parachute is found through whoever holds it. It stays until the landing is complete,
      // and is then released and hidden, or it would hang on somebody who stands.
      const chute = world.roles.findIndex(({ name, heldBy }) => name === 'parachute' && heldBy === id);
      if (chute >= 0 && down >= 1) {
        right(world, chute).held = undefined;
        right(world, chute).seen = 0;
      }
      const isHanging = beat.pose === 'rope';
      // Without a flight before, they start 1.7 behind the goal and 1.7 above it and come down
      // aslant; on a rope they come straight down. Those who land together are set 0.4 apart.
      body.x = isHanging ? end.x : between(from?.x ?? end.x - body.side * 1.7, end.x, down) - i * 0.4;
      body.y = between(
        from?.y ?? end.y + (isHanging ? 1.3 : 1.7),
        end.y + (isHanging && !isPerson(role) ? 0.6 : 0),
        down,
      );
      // The rope is hung after y is known, so that its lower end moves along with them.
      if (isHanging) {
        const top = body.y + 0.85 * role.high;
        world.effects.push({ kind: 'rope', x: body.x, y: top + 3, to: { x: body.x, y: top }, size: 0, part: 1 });
      }
      if (base) body.z = 1;
      if (down < 1) {
        if (isPerson(role)) posed(world, id, 'up');
        else onTheWay(world, id, true);
      }
      if (role.high > 1 && !base)
        world.effects.push({ kind: 'dust', x: end.x, y: 0, size: role.high * 0.6, part: within(part, 0.6, 1) });
    }
  },

  soar(world, beat, part) {
    for (const [i, id] of beat.by.entries()) {
      const [role, body] = [world.roles[id]!, right(world, id)];
      const isRocket = /^(?:rocket|spaceship)$/.test(role.name);
      const isPlane = /plane$/.test(role.name);
      // Out of its ashes.
      body.seen = Math.max(body.seen, within(part, 0, 0.25));
      // As large as it was there.
      const own = body.held === undefined ? 1 : 0.62;
      if (body.held !== undefined) {
        // Out of somebody's hand.
        const owner = body.held;
        // The owner is noted before this, as the hand is still needed afterwards for the place and
        // for the pose.
        letGo(world, id);
        Object.assign(body, handOf(world, owner, true));
        posed(world, owner, part < 0.4 ? 'reach' : 'ponder', 'surprise');
      }
      if (beat.way === 'past' && role.high < 0.6) {
        // Higher and further away, as long as somebody may look after it.
        const [up, away] = [within(part, 0.04, 1), 1 - (isAnimal(role) ? 0.25 : 0.62) * eased(part)];
        // Each further one drifts wider and sways out of step with the others, so that several
        // don't lie on top of each other.
        body.x += body.side * (0.5 + 0.35 * i) * up + 0.06 * Math.sin(world.time * 2.6 + i) * up;
        body.y += (1.05 + 0.12 * (i % 3)) * up ** 1.2;
        // Shrinks for the distance, on top of the smaller size it had in the hand. A thing that
        // was held ends at 0.38 * 0.62, about 0.24 of its size, and goes behind the others from
        // 0.3 on.
        Object.assign(body, { wide: body.wide * away * own, high: body.high * away * own, z: part > 0.3 ? -2 : 1 });
        if (isAnimal(role)) Object.assign(body, { look: { ...body.look, gait: 'run' }, pace: 1.8 });
        continue;
      }
      // Whoever stays behind stays in the picture.
      if (beat.way === 'past') body.isGone = true;
      // Planes need their runway first.
      const up = within(part, isRocket ? 0.12 : isPlane && body.y < 0.1 ? 0.26 : 0.04, 1) ** 1.7;
      body.y += (isRocket ? 6.5 : isAnimal(role) ? 2.6 : 2.4) * up;
      // The way along goes by part, and the height by up, which starts later. A plane on the
      // ground has thus rolled about 1 when it lifts off at 0.26.
      if (isPlane || isAnimal(role)) body.x += body.side * (isPlane ? 4 : 1.6) * part;
      if (isPlane) body.turn -= 14 * body.side * within(up, 0.02, 0.3);
      if (isAnimal(role) || isPerson(role)) {
        body.look = { ...body.look, gait: 'run' };
        body.pace = 1.8;
      }
      if (isRocket) {
        body.x += part < 0.2 ? 0.012 * Math.sin(world.time * 60) : 0;
        body.smoke = 1;
      }
    }
  },

  beam(world, beat, part) {
    const [id] = beat.by;
    if (id === undefined) return;
    const [ship, role] = [right(world, id), world.roles[id]!];
    for (const goal of beat.to ?? []) {
      const other = right(world, goal);
      const up = eased(within(part, 0.3, 0.9));
      // The ship must be above them by 0.3, because only then does the lifting start. The fading
      // at the end waits until they are nearly up at the ship.
      ship.x = between(ship.x, other.x, eased(within(part, 0, 0.3)));
      if (part > 0.3 && isPerson(world.roles[goal]!)) posed(world, goal, 'up', 'fear');
      const size = 1 - 0.6 * up;
      Object.assign(other, {
        y: between(other.y, ship.y + 0.3 * role.high, up),
        turn: 30 * Math.sin(up * 5),
        wide: size,
        high: size,
        z: -0.5,
        seen: 1 - within(part, 0.82, 0.92),
      });
    }
  },

  untie(world, { to = [] }, part) {
    for (const id of to) {
      const owner = world.roles[id]!.tether;
      // The string gives way at a quarter of the beat; the rise and the owner's surprise start
      // from that same moment.
      right(world, id).isLoose = part > 0.25;
      right(world, id).y += 0.25 * eased(within(part, 0.25, 1));
      if (owner !== undefined && part > 0.25) posed(world, owner, 'offer', 'surprise');
    }
  },

  hover(world, beat, part) {
    for (const [i, id] of beat.by.entries()) {
      const body = right(world, id);
      const owner = body.held;
      if (owner !== undefined) {
        letGo(world, id);
        Object.assign(body, { ...handOf(world, owner), z: 2 });
        body.x += 0.2 * right(world, owner).side;
        body.y += 0.3 * eased(within(part, 0, 0.5));
        posed(world, owner, 'offer', 'surprise');
      }
      // A whole number of rounds fits into the film, and at least one, so that the end meets the
      // beginning: a film of 12 has 3 of them. Adding i keeps several apart on the circle.
      const turn = (2 * Math.PI * Math.max(1, Math.round(world.total / 4)) * world.time) / world.total + i;
      const [goal] = beat.to ?? [];
      if (goal !== undefined) {
        // Round and round them, before and behind.
        const other = right(world, goal);
        const wide = 0.5 + 0.5 * Math.max(world.roles[goal]!.wide, other.look.pose === 'lie' ? 1 : 0);
        // On the half of the circle that leads to the left they are behind and face left; on the
        // other half they are in front and face right.
        Object.assign(body, {
          x: other.x + wide * Math.cos(turn),
          y: other.y + 0.75 + 0.12 * Math.sin(2 * turn),
          z: other.z + (Math.sin(turn) > 0 ? -0.5 : 0.5),
          side: Math.sin(turn) > 0 ? -1 : 1,
        });
        onTheWay(world, id, true);
        continue;
      }
      // In a loop the height is there from the first moment, as a slow rise would make a jump
      // where the film begins anew.
      body.y += (0.3 + 0.12 * Math.sin(turn)) * (world.isLoop ? 1 : eased(within(part, 0, 0.35)));
      body.x += 0.1 * Math.cos(turn);
      body.turn += 5 * Math.sin(turn + 1);
    }
  },
};
