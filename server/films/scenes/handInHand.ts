import type { Beat } from './script';
import { isPerson, right, type World } from './world';

/** Two who go hand in hand stay beside each other, and one has the hand of the other. */

const JOINED = /\bhand in hand\b/i;
/** Between them, and how high their hands are, in grown people. */
const [APART, HIGH] = [0.42, 0.43];
const FREE = /^(?:stand|ease|walk|run|gaze)$/;

export function handInHand(world: World, beats: readonly Beat[]) {
  for (const { by, told = '' } of beats) {
    const [one, other] = by;
    if (one === undefined || other === undefined || !JOINED.test(told)) continue;
    const isFree = (id: number) => {
      const { look, isSeated, held, turn } = right(world, id);
      const isOnFoot = !look.mount && !isSeated && held === undefined && Math.abs(turn) < 12;
      return isPerson(world.roles[id]!) && isOnFoot && FREE.test(look.pose ?? 'stand');
    };
    if (!isFree(one) || !isFree(other)) continue;
    const [first, second] = [right(world, one), right(world, other)];
    // Whoever is smaller has their arm up.
    const low = Math.min(world.roles[one]!.high, world.roles[other]!.high);
    const apart = low < 0.75 ? 0.9 * APART : APART;
    Object.assign(second, { x: first.x - apart * first.side, side: first.side, y: first.y, z: first.z });
    const at = (side: 1 | -1): [number, number] => [side * 500 * apart, -1000 * HIGH];
    first.look = { ...first.look, given: { hand: 'far', at: at(-1) } };
    second.look = { ...second.look, given: { hand: 'near', at: at(1) } };
  }
}
