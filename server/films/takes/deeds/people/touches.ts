/*
 * Draws two people in contact: one lays a hand on the other, or pulls the other up from the
 * ground. The order of `by` and `to` decides who acts and who receives. In both pictures the
 * receiver is posed first, and the hand aims at a point they share, either measured from the
 * receiver's head or set midway between the two. The tests at the end keep the scenes apart by
 * wording, ground and pose.
 */
import { shot } from '../../camera';
import { cheekOf, headSize, levelWith, withHeadAt } from '../../couples';
import { mix, type Point } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Put, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** A hand on a cheek, a shoulder or an arm, and whoever is touched like that; and a hand that pulls somebody up. */

type Where = 'cheek' | 'shoulder' | 'head' | 'arm';
/**
 * The order settles overlaps: "a hand on her cheek" names both a hand and a cheek, and the cheek
 * wins. With no word found, it is the shoulder.
 */
const whereIn = (told: string): Where =>
  /\b(?:cheek|face|chin|tear|lips|nose)\b/.test(told)
    ? 'cheek'
    : /\b(?:hair|head|forehead|brow)\b/.test(told)
      ? 'head'
      : /\b(?:arm|hand|elbow|wrist)\b/.test(told)
        ? 'arm'
        : 'shoulder';

function touching(scene: Scene): Shown {
  const { beat, from, time, seconds } = scene;
  const [one, other] = two(scene);
  const where = whereIn(beat.told ?? '');
  const up = from(0.1, 0.4);
  const isPat = /\b(?:pats?|patting|taps?)\b/.test(beat.told ?? '');
  // The absolute value makes the hand only draw back from its goal and return, up to 9 units, and
  // never push past it. It waits until the hand has nearly arrived.
  const pat = isPat && up > 0.9 ? 9 * Math.abs(Math.sin(time * seconds * 5.4)) : 0;
  const [mine, theirs] = [levelWith(one, other), levelWith(other, one)];
  const felt = faceIn(scene, 'tender');
  const put: Put = {
    y: theirs.y,
    flip: true,
    pose: {
      legs: theirs.legs,
      gaze: 0.6,
      face: up > 0.85 ? (felt === 'calm' ? 'tender' : felt) : (scene.mood ?? 'calm'),
      nod: where === 'head' ? 8 * up : 3,
    },
  };
  // This must be posed before the toucher, because the goals below are measured from the head
  // position it returns. The same `put` goes into both calls so that the placement fits the pose.
  const there = other.act({ ...put, x: withHeadAt(other, 96, put) });
  const size = headSize(other);
  const [hx, hy] = there.head;
  // Offsets grow with the head: with the head at (96, -400) and size 1, the shoulder is at (56,
  // -322).
  const goals: Record<Where, Point> = {
    cheek: [hx - cheekOf(other) * 0.82, hy + 26 * size],
    head: [hx - 6 * size, hy - 34 * size],
    shoulder: [hx - 40 * size, hy + 78 * size],
    arm: [hx - 40 * size, hy + 170 * size],
  };
  const goal = goals[where];
  const own: Put = {
    y: mine.y,
    pose: { legs: mine.legs, lean: mine.lean + 2 * up, gaze: 0.8, face: 'tender', nod: 3 },
  };
  const x = withHeadAt(one, -104, own);
  const seen = one.act({
    ...own,
    x,
    hands: [[mix(x + 60, goal[0], up) - pat, mix(-one.tall * 0.48, goal[1], up)], undefined],
    pose: { ...own.pose, gestures: ['flat', undefined] },
  });
  // The toucher's body goes beneath the other person but the remaining layers go on top, so that
  // the touching arm isn't hidden.
  const [behind, body, before] = seen.layers!();
  return shot(scene, body! + there.drawing + behind! + before!, [one, other], { size: 'waist', nearer: 1.3 });
}

/** From the ground to their feet. */
function helping(scene: Scene): Shown {
  const { from, time } = scene;
  const [one, other] = two(scene);
  const [reach, rise] = [from(0.06, 0.3), from(0.36, 0.66)];
  const k = other.high;
  // Both hands are tied to this point, which climbs as the person rises; moving one hand alone
  // would break the grip.
  const meet: Point = [mix(20, 0, rise), mix(-190, -300 * k, rise)];
  // The pose flips from lying to standing here instead of blending. The standing legs therefore
  // start at rise 0.45, with the first foot near x 31 and not at the 50 written below.
  const isUp = rise > 0.45;
  const there = other.act({
    x: mix(150, 92, rise),
    y: isUp ? 0 : -26 * k,
    flip: true,
    isAloft: !isUp,
    hands: [mix(0, 1, reach) > 0.4 ? meet : undefined, isUp ? undefined : [mix(250, 150, rise), -20]],
    pose: isUp
      ? {
          legs: [
            [mix(50, 7, rise), mix(-30, 3, rise)],
            [mix(30, -7, rise), mix(-40, -3, rise)],
          ],
          lean: mix(20, 2, rise),
          gaze: 0.7,
          face: time > 0.7 ? 'tender' : 'tired',
        }
      : {
          isAloft: true,
          legs: [
            [118, 48],
            [96, 66],
          ],
          lean: -10,
          gaze: 0.7,
          nod: -8,
          face: reach > 0.6 ? 'surprise' : 'pain',
        },
  });
  const here = one.act({
    x: mix(-140, -108, rise),
    hands: [[mix(-80, meet[0] - 6, reach), mix(-230, meet[1] + 6, reach)], undefined],
    pose: {
      lean: mix(24 * reach, -4, rise),
      gaze: 0.8,
      face: 'tender',
      legs: [
        [20, 8],
        [-18, -12],
      ],
      nod: 6 * (1 - rise),
    },
  });
  return shot(scene, there.drawing + here.drawing, [one, other], { size: 'whole', nearer: 1.22, up: -30 * (1 - rise) });
}

/** Whoever does it first, and then the other. */
const two = ({ by, to, players }: Scene): [Player, Player] => {
  // The tests require a person in `to` other than this one, so the search below finds somebody
  // there before it needs the rest of `by` or `players`.
  const one = by[0]!;
  const other = [...to, ...by.slice(1), ...players].find(who => who.isPerson && who !== one)!;
  return [one, other];
};
const isTwo = ({ by, to }: Scene) => by[0]?.isPerson === true && to.some(one => one.isPerson && one !== by[0]);
const isTouch = (scene: Scene) =>
  isTwo(scene) &&
  /\b(?:touch\w*|strok\w*|pats?|patting|caress\w*|taps?|tapping|cups?|wipes? (?:away )?(?:a|the|his|her) tears?|(?:puts?|lays?|places?|rests?) (?:a|his|her|their|one) hand)\b/.test(
    scene.beat.told ?? '',
  );
/**
 * The verb has to come before the "up": "helps him up" matches, "up he is helped" does not.
 */
const isHelp = (scene: Scene) =>
  isTwo(scene) && /\b(?:help\w*|pull\w*|lift\w*)\b.*\b(?:up|to (?:his|her|their) feet)\b/.test(scene.beat.told ?? '');

export const touches: Deeds = {
  work: [
    { when: isHelp, play: helping },
    { when: isTouch, play: touching },
  ],
  place: [{ when: scene => isTouch(scene) && !scene.what, play: touching }],
  rescue: [
    {
      // The picture lays the person on level ground, so water, cliffs, ropes and ground that isn't
      // flat are turned away.
      when: scene =>
        isHelp(scene) &&
        !/\b(?:water|river|lake|sea|cliff|edge|ledge|rope)\b/.test(scene.beat.told ?? '') &&
        scene.ground === 'flat',
      play: helping,
    },
  ],
  haul: [{ when: scene => isHelp(scene) && scene.ground === 'flat' && !scene.beat.pose, play: helping }],
  hug: [{ when: scene => isTouch(scene) && !scene.beat.pose, play: touching }],
};
