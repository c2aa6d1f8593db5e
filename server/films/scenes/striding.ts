import { isAnimal, isPerson, onTheWay, type World } from './world';

/** Nobody glides over the ground: whoever gets on walks. */

/** Seconds between two looks at them. */
export const STEP = 0.04;
/** Grown people a second: slower than that somebody only leans, and faster they run. */
const [SLOWEST, RUNNING] = [0.28, 1.5];
/** Legs stand still in these. */
const STANDING = /^(?:stand|ease|ponder|offer|reach|hold|eat|point|wave|gaze|up|clap)$/;

export function striding(world: World, before: World, step: number) {
  for (const [id, body] of world.bodies.entries()) {
    const [role, last] = [world.roles[id]!, before.bodies[id]!];
    const isCarried = role.on !== undefined || role.pillion !== undefined || body.held !== undefined || body.isSeated;
    const [far, up] = [(body.x - last.x) / step, Math.abs((body.y - last.y) / step)];
    if (isCarried || body.look.mount || body.under !== undefined || Math.abs(body.turn) > 12) continue;
    if (Math.abs(far) < SLOWEST || Math.abs(far) > 6 || up > 0.6 || body.y > 0.5 || last.seen < 0.1) continue;
    const isStill = isPerson(role)
      ? STANDING.test(body.look.pose ?? 'stand')
      : isAnimal(role) && /^(?:stand|sit)$/.test(body.look.gait ?? 'stand');
    if (!isStill) continue;
    onTheWay(world, id, Math.abs(far) > RUNNING);
    body.side = far > 0 ? 1 : -1;
  }
}
