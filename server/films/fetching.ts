/*
 * Gives the places of somebody and of the thing they handle at one moment of a deed, while `part`
 * runs from 0 to 1. In most deeds the doer's move is found first, and the thing follows from where
 * that move puts the hands. Moves are offsets from where each of them stands in the scene, which
 * is why `left` and `top` are taken off so often. Birds catch in a way of their own, and any deed
 * without a case here gives undefined.
 */
import { BIRDS, type Handling } from './deeds';
import { graspOf } from './grasp';
import {
  between,
  EDGE,
  eased,
  fitting,
  gripOf,
  type Handled,
  put,
  REST,
  ROUND,
  type Scene,
  spun,
  within,
} from './grips';
import type { Moment, Move } from './moment';

/** How somebody moves a thing from one place to another: it goes with them. */

export function fetch(deed: Handling, scene: Scene, part: number, moment: Moment): Handled | undefined {
  const { time } = moment;
  const { doer, thing, other, edge, stays } = scene;
  const { isPerson, step, held, across, reaching, inHand } = graspOf(deed, scene, moment);
  switch (deed) {
    case 'push': {
      const move = { ...REST, x: across(part, thing.wide), y: step };
      const way = gripOf(doer, deed, 0, move).x - thing.left - 0.01;
      // The way divided by the radius is an angle in radians, and 57 makes degrees of it: 0.2
      // along, with a height of 0.4, turns it by 57. With `stays` it rolls on with time as well.
      const rolled = ROUND.has(thing.name) ? ((way + (stays ? time * 0.3 : 0)) / (thing.high / 2)) * 57 : 0;
      return { doer: move, thing: spun({ ...REST, x: way }, thing, rolled) };
    }
    case 'drag': {
      const move = { ...REST, x: across(part, 0, thing.wide), y: step };
      // Its right side ends 0.02 inside the doer's left, so no gap shows between them.
      return { doer: move, thing: { ...REST, x: doer.left + move.x - thing.left - thing.wide + 0.02 } };
    }
    case 'carry': {
      const move = { ...REST, x: across(part, thing.wide * held * 0.5), y: step };
      return { doer: move, thing: inHand(move, 0) };
    }
    case 'take': {
      const start = { ...REST, x: 0 };
      const near = thing.left + thing.wide / 2 - gripOf(doer, deed, 0, start).x;
      // Into the bushes, or out of the picture.
      const goal =
        other && other.left > thing.left ? other.left + other.wide / 2 - doer.left - doer.wide / 2 : edge - doer.left;
      // Going there lasts until 0.34, lifting until 0.44, and only then do they leave. The steps
      // don't overlap, so the thing is wholly in hand before it is carried off.
      const there = eased(within(part, 0.02, 0.34));
      const away = within(part, 0.44, 0.98);
      const move = { ...REST, x: between(near * there, goal, away), y: away < 1 ? step : 0 };
      const seen = other ? 1 - within(part, 0.94, 0.98) : 1;
      const lifted = eased(within(part, 0.34, 0.44));
      const grip = inHand(move, 0);
      return {
        doer: { ...move, seen },
        thing: {
          ...REST,
          x: grip.x * (away ? 1 : lifted),
          y: grip.y * lifted,
          wide: between(1, held, lifted),
          high: between(1, held, lifted),
          seen,
        },
      };
    }
    case 'catch': {
      if (BIRDS.test(doer.name)) return swooped(scene, part);
      const phase = isPerson ? eased(within(part, 0.5, 0.62)) * 0.5 : undefined;
      // A function of time, since the thing's flight has to aim at where the doer will be at the
      // catch, not at where they are now.
      const at = (now: number): Move => ({
        ...REST,
        x: isPerson ? 0 : across(now, thing.wide * held * 0.5),
        y:
          -(isPerson ? 0.06 : Math.min(doer.top * 0.8, doer.high * 0.4)) * Math.sin(within(now, 0.34, 0.68) * Math.PI) +
          (isPerson || within(now, 0.34, 0.68) % 1 ? 0 : step),
      });
      const caught = 0.5;
      if (part >= caught) return { doer: at(part), thing: inHand(at(part), phase ?? 0), phase };
      const goal = gripOf(doer, deed, 0, at(caught));
      const flown = part / caught;
      const from = { x: isPerson ? edge + 0.1 : -0.1, y: Math.min(0.3, goal.y) };
      // The arc on top of the straight line is 0 at both ends, so the flight still ends at the
      // hands.
      const spot = {
        x: between(from.x, goal.x, flown),
        y: between(from.y, goal.y, flown) - 0.2 * Math.sin(flown * Math.PI) * goal.y,
      };
      return {
        doer: at(part),
        thing: spun(put(thing, spot, held), thing, ROUND.has(thing.name) ? flown * 400 : 8),
        phase,
      };
    }
    case 'pull': {
      const inside = other
        ? other.left + other.wide * (other.wide > doer.wide ? 0.36 : 0.5)
        : thing.left + thing.wide / 2;
      const near = reaching(inside);
      const back = eased(within(part, 0.2, 0.55));
      const phase = 0.5 * eased(within(part, 0.16, 0.42));
      // They step back by the thing's width and a little more, but no further than `EDGE`.
      const move = {
        ...REST,
        x: between(near, near - Math.min(thing.wide * held + 0.14, near + doer.left - EDGE), back),
      };
      const out = eased(within(part, 0.06, 0.13));
      const large = fitting(thing, doer, other ? 0.34 : 0.5);
      const there = inHand(move, phase, large);
      // Out of the water it comes from below.
      const from = other
        ? { x: inside, y: other.top + other.high * 0.5 }
        : { x: gripOf(doer, deed, 0, move).x + 0.2, y: 1 };
      const start = put(thing, from, large);
      const way = eased(within(part, 0.14, 0.36));
      return {
        doer: move,
        thing: { ...there, x: between(start.x, there.x, way), y: between(start.y, there.y, way), seen: out },
        phase,
      };
    }
    default:
      return undefined;
  }
}

/** Down from the sky, and up again with what it has caught. */
function swooped({ doer, thing, edge }: Scene, part: number): Handled {
  const way = within(part, 0.06, 0.94);
  const floor = Math.min(0.94, thing.top + thing.high);
  // At the lowest point the doer's lower side is 0.4 of the thing's height above the floor.
  const low = floor - thing.high * 0.4 - doer.top - doer.high;
  // The height follows a parabola: halfway it is at `low`, and at either end the doer's upper side
  // is at 0. The turn goes from 26 to -26 and is level in the middle.
  const at = (now: number): Move => ({
    ...REST,
    x: between(EDGE - doer.left, edge - doer.left - doer.wide, now),
    y: low - (low + doer.top) * (2 * now - 1) ** 2,
    turn: 26 * Math.cos(now * Math.PI),
  });
  const move = at(way);
  const lies = { x: edge / 2, y: floor - thing.high / 2 };
  const claws = { x: doer.left + doer.wide * 0.45 + move.x, y: doer.top + doer.high + move.y };
  // The thing changes over at the lowest point, where the claws are closest to it; at another
  // moment it would be seen to jump further.
  return { doer: move, thing: put(thing, way < 0.5 ? lies : claws, fitting(thing, doer, 0.4)) };
}
