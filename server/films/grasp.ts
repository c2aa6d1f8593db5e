import type { Handling } from './deeds';
import { between, EDGE, fitting, gripOf, put, type Scene } from './grips';
import type { Moment, Move } from './moment';

/** What everybody needs who does something with a thing: how far they reach, where their hands are, and how they step. */
export function graspOf(deed: Handling, { doer, thing, edge, stays }: Scene, { time }: Moment) {
  const isPerson = doer.name === 'person';
  // A child in somebody's arms is no toy.
  const held = fitting(thing, doer, thing.name === 'person' ? 0.62 : isPerson ? 0.26 : 0.42);
  return {
    isPerson,
    step: -0.014 * Math.abs(Math.sin(time * 3.4 * Math.PI)),
    held,
    /** From one side of the picture to the other, with room for what is before and behind. */
    across(at: number, before = 0, behind = 0) {
      const [from, to] = [EDGE + behind - doer.left, edge - EDGE - before - doer.left - doer.wide];
      if (stays) return from > to ? (from + to) / 2 : Math.min(to, Math.max(from, 0));
      // Where there is no room, they come in at one edge and leave at the other.
      const half = Math.max(to - from, 0.42 * edge) / 2;
      return (from + to) / 2 + between(-half, half, at);
    },
    /** So that the stretched hand is there. */
    reaching: (x: number) => Math.max(EDGE - doer.left, x - gripOf(doer, deed, 0).x),
    inHand: (move: Move, phase: number, size = held) => put(thing, gripOf(doer, deed, phase, move), size),
  };
}
