import type { Posture } from '../../../drawing/acts/postures';
import { within } from '../../grips';
import { posed, right, type World } from '../world';
import { hold } from './grasp';

/** Whoever practises with a blade, alone: one cut after the other, each from another stance. */

/** How they stand, which way they look, and how far they have stepped by then, in grown people. */
const FORMS: readonly (readonly [pose: Posture, side: 1 | -1, step: number])[] = [
  ['guard', 1, 0],
  ['cleave', 1, 0.1],
  ['punch', 1, 0.3],
  ['throw', 1, 0.16],
  ['guard', -1, 0.1],
  ['cleave', -1, 0],
  ['punch', -1, -0.2],
  ['bear', 1, -0.1],
];
/** Seconds for which they stay in each. */
const EACH = 0.42;

export function drilled(world: World, id: number, what: number, part: number, seconds: number) {
  const body = right(world, id);
  hold(world, id, what);
  const count = Math.max(4, Math.round(seconds / EACH));
  const turn = part >= 1 ? FORMS.length - 1 : Math.floor(part * count) % (FORMS.length - 1);
  const [pose, side, step] = FORMS[turn]!;
  const before = FORMS[Math.max(0, turn - 1)]![2];
  const way = part >= 1 ? 1 : within((part * count) % 1, 0, 0.5);
  body.x += before + (step - before) * way;
  body.side = side;
  posed(world, id, pose, 'calm');
}
