/*
 * Draws the arms of a posed person together with the hands and what they hold. The caller gets two
 * functions that share the measurements and choices made here: `limb` gives an arm in an upper and
 * a lower part, and `fromUnder` shows only what comes out from under a cloth. Both rely on
 * `placed` for the joints, so sleeve, hand and cloth agree.
 */
import { patternOf } from '../clothes/pattern';
import { steelOf } from '../clothes/plate';
import type { Face } from '../heads/face';
import { clipped } from '../heads/visage/lines';
import { shade } from '../lib/colour';
import { overArm, sleeveOf } from './arms';
import { builds, type PoseName } from './body';
import { hand, handSize, slender } from './hands';
import { angle, around } from './limbs';
import type { Point } from './pose';
import type { measuredIn } from './posing';
import { hookAt } from './prostheses';
import { handIn } from './resting';
import type { Person } from './stance';
import { rootOf } from './trunk';

/**
 * Poses in which `limb` closes both hands around `held` but leaves out its drawing.
 */
export const BOTH = new Set<PoseName>(['carry', 'lift']);
const CLENCHED = new Set<PoseName>(['vow', 'punch', 'guard', 'pull', 'wrestle', 'run']);

export function handedArms(
  face: Face,
  { pose: name, held = '', isPair, grasps = [], touch = [] }: Person,
  { frame, straight, bow, shoulders, rest }: ReturnType<typeof measuredIn>,
) {
  const { pose, at, neck, k, build } = frame;
  const { stoop } = builds[build];
  const weave = patternOf(face);
  const isPlated = face.dress === 'armour' && face.isLively && !face.machine;
  const skin = face.gloves ?? (isPlated ? shade(steelOf(face.colour), 0.1) : face.skin);
  // The near hand holds `held`, except in `wave`, where the far one does.
  const busy = name === 'wave' ? 0 : 1;
  // With something held or grasped, the hook moves to the far arm.
  const hooked = held || grasps.length ? 0 : 1;
  // A hand well below the neck and not far to the side counts as relaxed and gets the `rest`
  // shape.
  const isIdle = ([x, y]: Point) => y > neck[1] + 60 * k && Math.abs(x - neck[0]) < 190 * k;

  // A stoop shifts the elbow by 0.6 of its amount and the hand by 0.5, while the arm's root turns
  // about the hip with the bow.
  const placed = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    const end: Point = [to[0] + stoop * 0.5, to[1]];
    const joint: Point = [elbow[0] + stoop * 0.6, elbow[1]];
    const slope = rootOf(straight, i).map(one => around(one, frame.hip, bow)) as [Point, Point];
    return { from: shoulders[i], joint, end, slope };
  };
  const limb = (i: 0 | 1) => {
    const { joint, end, ...root } = placed(i);
    // A grasp with `other` occupies both hands, otherwise just the one that `isFar` selects.
    const isHolding = grasps.some(one => Boolean(one.other) || Boolean(one.isFar) === !i);
    // As soon as there are grasps, they alone decide about fists; `held` and the clenched poses
    // count only without them.
    const isFist = grasps.length
      ? isHolding && !grasps.some(one => one.isOpen && Boolean(one.isFar) === !i)
      : Boolean(held && (i === busy || isPair || BOTH.has(name))) || (CLENCHED.has(name) && !touch[i]);
    // A hand that holds something ignores the resting grip, so `grip` is undefined and the fist or
    // free shape applies.
    const { grip, isTucked } = (rest && !isHolding && handIn(rest, i)) || {};
    const free = name === 'point' && i && !touch[i] ? 'point' : isIdle(end) ? 'rest' : 'open';
    const turn = angle(joint, end);
    const { upper, fore } = sleeveOf(frame, i, { ...root, joint, end, weave, isTucked });
    const inHand =
      held && !BOTH.has(name) && (i === busy || isPair)
        ? `<g transform="translate(${end[0]} ${end[1]})">${held}</g>`
        : '';
    const drawn =
      grip === 'hidden'
        ? ''
        : face.hasHook && i === hooked
          ? hookAt(end, turn)
          : hand(end, turn, skin, handSize(frame.body), grip ?? (isFist ? 'fist' : free), slender(frame.body));
    // SVG paints in this order: the hand covers the thing it holds, and the sleeve covers the
    // wrist.
    return { upper, lower: inHand + drawn + fore };
  };
  // Returns the cloth's drawing over the arm, then the visible rest of the arm. A hand more than
  // 20 below `foot` needs no cloth drawing; the arm is just cut off above a line slightly higher
  // than `foot`.
  const fromUnder = (i: 0 | 1, { foot, cloth }: { foot: number; cloth: string }): readonly [string, string] => {
    const { lower } = limb(i);
    const root = placed(i);
    if (root.end[1] > foot + 20 * k) return ['', clipped(`M-900 ${foot - 6 * k}H900V400H-900Z`, lower)];
    const { drawing, beyond } = overArm(frame, i, root, cloth);
    return [drawing, clipped(beyond, lower)];
  };
  return { limb, fromUnder };
}
