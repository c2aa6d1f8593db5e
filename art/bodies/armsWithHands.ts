/*
 * Works out how both arms of a posed person run and which hand ends each, and gives back two
 * functions that produce the SVG markup for one arm. The outer call settles what the arms share,
 * such as the skin colour and which arm is busy. limb draws a whole arm with its hand and anything
 * held, while fromUnder takes limb's lower part and clips it where cloth covers the arm. Index 0
 * is the far arm and 1 the near one.
 */
import { clothesPattern } from '../clothes/pattern';
import { steelColour } from '../clothes/plateArmour';
import type { Face } from '../heads/face';
import { clipToPath } from '../heads/visage/lines';
import { shade } from '../lib/colour';
import { drawArmWithSleeve, drawBareForearm } from './arms';
import { bodyProportionsByBuild, type PoseName } from './body';
import { drawHand, handSize, wristNarrowing } from './hands';
import { angleBetween, rotateAround } from './limbs';
import type { measurePersonInPose } from './measurePersonInPose';
import type { Point } from './pose';
import { drawHookHand } from './prostheses';
import { createRestingHand } from './resting';
import type { PersonStance } from './stance';
import { findSleeveAttachment } from './trunk';

export const TWO_HANDED_POSES = new Set<PoseName>(['carry', 'lift']);
const CLENCHED = new Set<string>(['vow', 'punch', 'guard', 'pull', 'wrestle', 'run', 'row']);

export function drawArmsWithHands(
  face: Face,
  { pose: name, held = '', isPair, grasps = [], touch = [], isGripping, arms }: PersonStance,
  { frame, straight, bow, shoulders, rest }: ReturnType<typeof measurePersonInPose>,
) {
  const { pose, at, neck, k, build } = frame;
  const { stoop } = bodyProportionsByBuild[build];
  const weave = clothesPattern(face);
  const isPlated = face.dress === 'armour' && face.isLively && !face.machine;
  const skin = face.gloves ?? (isPlated ? shade(steelColour(face.colour), 0.1) : face.skin);
  const busy = name === 'wave' ? 0 : 1;
  const hooked = held || grasps.length ? 0 : 1;
  const isIdle = ([x, y]: Point) => y > neck[1] + 60 * k && Math.abs(x - neck[0]) < 190 * k;

  const placed = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    // Stoop moves the hand less than the elbow: for the old build, stoop 46 shifts the hand by 23
    // and the elbow by 27.6.
    const end: Point = [to[0] + stoop * 0.5, to[1]];
    const joint: Point = [elbow[0] + stoop * 0.6, elbow[1]];
    const slope = findSleeveAttachment(straight, i).map(one => rotateAround(one, frame.hip, bow)) as [Point, Point];
    return { from: shoulders[i], joint, end, slope };
  };
  const limb = (i: 0 | 1) => {
    const { joint, end, ...root } = placed(i);
    // A grasp with other set counts for both arms; otherwise isFar has to match, since !i is true
    // for arm 0 alone.
    const isHolding = grasps.some(one => Boolean(one.other) || Boolean(one.isFar) === !i);
    // Once there are grasps, held and the pose name no longer count: an arm outside them closes
    // just when it touches something and isGripping is set.
    const isFist = grasps.length
      ? isHolding
        ? !grasps.some(one => one.isOpen && Boolean(one.isFar) === !i)
        : touch[i] && isGripping
      : Boolean(held && (i === busy || isPair || TWO_HANDED_POSES.has(name))) ||
        (touch[i] ? isGripping : CLENCHED.has(name));
    const { grip, isTucked } = (rest && !isHolding && createRestingHand(rest, i)) || {};
    const isPinching = grasps.some(one => one.isOpen && one.isAtFace && Boolean(one.isFar) === !i);
    const isLying = Boolean(arms) || isIdle(end);
    const free = isPinching ? 'hold' : name === 'point' && i && !touch[i] ? 'point' : isLying ? 'rest' : 'open';
    const turn = angleBetween(joint, end);
    const { upper, fore } = drawArmWithSleeve(frame, i, { ...root, joint, end, weave, isTucked });
    const inHand =
      held && !TWO_HANDED_POSES.has(name) && (i === busy || isPair)
        ? `<g transform="translate(${end[0]} ${end[1]})">${held}</g>`
        : '';
    const drawn =
      grip === 'hidden'
        ? ''
        : face.hasHook && i === hooked
          ? drawHookHand(end, turn)
          : drawHand(
              end,
              turn,
              skin,
              handSize(frame.body),
              grip ?? (isFist ? 'fist' : free),
              wristNarrowing(frame.body),
            );
    // SVG paints later markup on top, so the hand covers the held object and the fore part of the
    // sleeve covers the hand.
    return { upper, lower: inHand + drawn + fore };
  };
  const fromUnder = (i: 0 | 1, { foot, cloth }: { foot: number; cloth: string }): readonly [string, string] => {
    const { lower } = limb(i);
    const root = placed(i);
    // A hand more than 20 * k below foot has come out of the cloth, so nothing is drawn beneath
    // it.
    if (root.end[1] > foot + 20 * k) return ['', clipToPath(`M-900 ${foot - 6 * k}H900V400H-900Z`, lower)];
    const { drawing, beyond } = drawBareForearm(frame, i, root, cloth);
    return [drawing, clipToPath(beyond, lower)];
  };
  return { limb, fromUnder };
}
