import type { Deed } from './deeds';
import { eased, REST, within } from './grips';
import type { Doer, Moment, Move } from './moment';

/** How something runs into something else, or comes down: the moment at which it happens is seen. */

/** The part of the time at which it hits. */
export const HIT = 0.46;
const RUN_UP = 0.6;

export function impactOf(deed: Deed, doer: Doer, { part, time }: Moment): Move | undefined {
  const { actor, towards, below = 0, isMutual, isUnderWay, isTurned, edge } = doer;
  /** Whoever runs to the left looks there. */
  const wide = towards < 0 && !isTurned ? -1 : 1;
  const runUp = isUnderWay ? 0 : RUN_UP;
  const hit = within(part, HIT, HIT + 0.14);
  switch (deed) {
    case 'crash': {
      const way = towards < 0 ? -1 : 1;
      const ran = within(part, 0, HIT) ** 1.3;
      if (!towards) {
        // Whoever meets nobody turns over.
        const over = eased(within(part, HIT, 0.8));
        return {
          ...REST,
          x: -runUp * (1 - ran) + 0.16 * over,
          y: -actor.height * over - 0.1 * Math.sin(over * Math.PI),
          turn: 180 * over,
        };
      }
      const gap = Math.max(0, Math.abs(towards) - actor.width * edge * 0.84) * (isMutual ? 0.5 : 1);
      const back = 0.03 * Math.sin(within(part, HIT, 0.72) * (Math.PI / 2));
      return {
        ...REST,
        x: way * (gap * ran - runUp * (1 - ran) - back),
        // What comes out of the sky comes down.
        y: -0.03 * Math.sin(hit * Math.PI) - (actor.isFree || actor.foot < 0.7 ? 0.45 * (1 - ran) - below * ran : 0),
        turn: way * -7 * eased(hit),
        wide: wide * (1 - 0.12 * eased(hit)),
      };
    }
    case 'charge': {
      // They come as near as they can, and draw back a little.
      const way = towards < 0 ? -1 : 1;
      const gap = Math.max(0.2, Math.abs(towards) - actor.width * edge * 0.9) * (isMutual ? 0.5 : 1);
      const ran = within(part, 0.1, 0.72) ** 1.2;
      const start = isMutual ? 0 : runUp * 0.5;
      const leap = Math.sin(within(part, 0.5, 0.8) * Math.PI);
      return {
        ...REST,
        x: way * (gap * ran - start * (1 - ran)),
        y: -0.02 * Math.abs(Math.sin(time * 1.9 * Math.PI * 2)) * (ran < 1 ? 1 : 0) - 0.06 * leap,
        turn: way * 7 * leap,
        wide,
      };
    }
    case 'drop': {
      // What has no legs comes from above, and lies where it falls.
      const size = Math.min(1, 0.42 / actor.height);
      const down = within(part, 0.14, 0.42) ** 2;
      const again = Math.sin(within(part, 0.42, 0.56) * Math.PI);
      return {
        ...REST,
        y: -(1 - down) * (actor.foot - actor.height * size) - 0.05 * again,
        x: 0.05 * within(part, 0.42, 0.6),
        turn: -14 + 30 * down - 16 * within(part, 0.42, 0.6),
        wide: size,
        high: size,
      };
    }
    case 'collapse': {
      const down = eased(within(part, 0.3, 0.78));
      const shaken = 0.008 * Math.sin(time * 46) * within(part, 0.08, 0.2) * (1 - within(part, 0.7, 0.85));
      return { ...REST, x: shaken, high: 1 - 0.84 * down, wide: 1 + 0.16 * down, turn: 3 * down };
    }
    default:
      return undefined;
  }
}
