import { between, eased, within } from '../../grips';
import type { Beat } from '../script';
import { face, onTheWay, posed, right, type World } from '../world';
import { near } from './grasp';

/** Where somebody's seat is who sits astride, and where a back, a neck and raised hands are, by parts of their height. */
const [ASTRIDE, BACK, NECK, HANDS, WAIST] = [0.46, 0.52, 0.8, 0.84, 0.42];

/** On somebody's back or shoulders, or up in their hands. */
export function borne(world: World, { by: [id = 0], to: [other = 0] = [], pose, till }: Beat, part: number) {
  const [body, own] = [right(world, id), right(world, other)];
  const [tall, small] = [world.roles[id]!.high, world.roles[other]!.high];
  if (pose === 'aloft') {
    near(world, id, other, within(part, 0, 0.28));
    const up = eased(within(part, 0.32, 0.55));
    if (up <= 0) return face(world, other, id);
    posed(world, id, up < 0.4 ? 'hug' : 'reach', 'laugh');
    posed(world, other, 'up', 'laugh');
    const swing = 0.05 * Math.sin(world.time * 5) * up;
    Object.assign(own, {
      x: between(own.x, body.x + 0.3 * tall * body.side, up),
      y: Math.max(0, HANDS * tall - WAIST * small + swing) * up,
      z: body.z + 0.1,
      turn: 90 * swing,
    });
    return;
  }
  body.x += 1.7 * part * body.side;
  if (part < 1 || till >= 1) onTheWay(world, id);
  posed(world, other, 'ride', 'smile');
  const isHigh = pose === 'shoulders';
  Object.assign(own, {
    isSeated: true,
    x: body.x - (isHigh ? 0.03 : 0.14 * tall) * body.side,
    y: body.y + (isHigh ? NECK : BACK) * tall - ASTRIDE * small,
    z: body.z + (isHigh ? 0.1 : -0.1),
    side: body.side,
  });
}
