import type { Handling } from './deeds';
import { graspOf } from './grasp';
import { between, EDGE, eased, type Handled, REST, type Scene, within } from './grips';
import type { Moment } from './moment';

/** How somebody gets over a thing, onto it, off it and up along it. */

export function leap(deed: Handling, scene: Scene, part: number, moment: Moment): Handled | undefined {
  const { time, isLoop, isSlow } = moment;
  const { doer, thing, other, edge } = scene;
  const { isPerson, step } = graspOf(deed, scene, moment);
  switch (deed) {
    case 'over': {
      // There has to be room on both sides of it.
      const size = Math.min(1, (0.3 * edge) / thing.wide);
      const x = isLoop
        ? between(-doer.left - doer.wide, edge - doer.left, part)
        : between(EDGE - doer.left, edge - EDGE - doer.left - doer.wide, part);
      const whole = Math.min(thing.wide * size + doer.wide * 1.1, edge - doer.wide - 3 * EDGE);
      const way = within(x + doer.left + doer.wide / 2, edge / 2 - whole / 2, edge / 2 + whole / 2);
      const high = Math.min(doer.top + doer.high * 0.1, thing.high * size + 0.05);
      const isUp = way > 0 && way < 1;
      const leap = 1 - (2 * way - 1) ** 4;
      return {
        doer: { ...REST, x, y: isUp ? -high * leap : step, turn: isUp ? 14 * (2 * way - 1) : 0 },
        thing: { ...REST, x: edge / 2 - thing.left - thing.wide / 2, wide: size, high: size },
      };
    }
    case 'onto': {
      const start = other
        ? { x: other.left + other.wide / 2, y: other.surface }
        : { x: Math.max(doer.wide / 2 + EDGE, thing.left - doer.wide * 0.7), y: doer.top + doer.high };
      const goal = { x: thing.left + Math.min(thing.wide / 2, doer.wide * 0.6), y: thing.surface };
      // In slow motion most of the time is spent in the air.
      const way = eased(within(part, isSlow ? 0.2 : 0.3, isSlow ? 0.94 : 0.66));
      const high = Math.max(0.03, Math.min(0.2, Math.min(start.y, goal.y) - doer.high - 0.01));
      const leap = 4 * way * (1 - way);
      const bent = Math.sin(within(part, 0.16, 0.32) * Math.PI) + Math.sin(within(part, 0.64, 0.76) * Math.PI);
      return {
        doer: {
          ...REST,
          x: between(start.x, goal.x, way) - doer.left - doer.wide / 2,
          y: between(start.y, goal.y, way) - doer.top - doer.high - high * leap,
          turn: 16 * Math.sin(way * 2 * Math.PI) * (start.y > goal.y ? -1 : 1) * (way < 0.5 ? -1 : 1) * 0.6,
          high: 1 - 0.14 * bent,
          // Whoever leaps stretches.
          wide: 1 + 0.2 * leap,
        },
        thing: REST,
        phase: way > 0 && way < 1 ? 0.25 : 0,
      };
    }
    case 'off': {
      // From its top down to the ground beside it.
      const size = Math.min(1, (0.42 * thing.high) / doer.high);
      const way = within(part, 0.34, 0.82) ** 1.5;
      const [from, to] = [thing.left + thing.wide * 0.6, Math.min(edge - EDGE, thing.left + thing.wide + 0.24)];
      const [top, floor] = [thing.top + thing.high * 0.04, thing.top + thing.high];
      const leap = 0.07 * Math.sin(within(part, 0.3, 0.5) * Math.PI);
      return {
        doer: {
          ...REST,
          x: between(from, to, way) - doer.left - doer.wide / 2,
          y: between(top, floor, way) - doer.top - doer.high - leap,
          wide: size,
          high: size,
          turn: 24 * Math.sin(way * Math.PI),
        },
        thing: REST,
        phase: way > 0 && way < 1 ? 0.25 : 0,
      };
    }
    case 'scale': {
      // Up along the middle of it, with the back to the ground.
      const size = Math.min(1, (0.4 * thing.high) / doer.high);
      const up = between(0.04, 0.62, part) * thing.high;
      const x = thing.left + thing.wide / 2 - doer.left - doer.wide / 2;
      const y = thing.top + thing.high - up - doer.top - doer.high - 0.008 * Math.abs(Math.sin(time * 6));
      return {
        doer: {
          ...REST,
          x: x + (isPerson ? 0 : doer.high * size * 0.4),
          y,
          wide: size,
          high: size,
          turn: isPerson ? 0 : -84,
        },
        thing: REST,
      };
    }
    default:
      return undefined;
  }
}
