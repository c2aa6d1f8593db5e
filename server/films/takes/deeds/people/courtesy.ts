/*
 * Plays a gesture of respect or greeting by up to four people and, if it is aimed at another
 * person, that person's reply. Each entry in the manners table supplies the pose of the doer, the
 * pose of the answer and the framing; beat.pose is the key into it. A single player, showing(),
 * places everyone, runs the gesture early and the answer a little later, and draws them all with
 * standing(). A new manner therefore needs only an entry in the table.
 */
import { table } from '../../../../../kit/table';
import { shot } from '../../camera';
import { carried, standing } from '../../idle';
import { mix, type Point, sway } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Put, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Somebody kneels, bows, salutes or waves, and whoever it is meant for answers. */

const KNEE = (part: number) =>
  [
    [mix(7, 84, part), mix(3, 2, part)],
    [mix(-7, 6, part), mix(-3, -84, part)],
  ] as const;

interface Manner {
  /**
   * Gives the whole placement for someone standing at x. Part is how far the gesture has come, 0
   * at rest and 1 when complete, so each value has to make sense in between too.
   */
  put: (scene: Scene, one: Player, x: number, part: number) => Put;
  /**
   * Returns a pose only; showing() settles where the one who answers stands.
   */
  answer: (part: number) => NonNullable<Put['pose']>;
  size: 'whole' | 'knees' | 'waist';
  nearer: number;
  up?: number;
}

const manners = table<Readonly<Record<string, Manner>>>({
  kneel: {
    put: (scene, one, x, part) => {
      const k = one.high;
      // With nothing carried the empty list leaves armed undefined, and the kneeling goes on with
      // empty hands. Only the second slot is looked at.
      const [, armed] = carried(scene, one) ?? [];
      // Once halfway down, both hands close on this point. Before that they move freely, even for
      // someone armed.
      const hilt: Point = [x + 84 * k, -236 * k];
      const still: Point = [mix(x - 40, x + 26 * k, part), mix(-230, -262, part) * k];
      return {
        x,
        // A sword stands before them, with its point on the ground.
        holds: armed ? [undefined, { ...armed, turn: 180 }] : undefined,
        hands:
          armed && part > 0.5
            ? [[hilt[0] + 6, hilt[1] + 12], hilt]
            : [[mix(x + 50, x + 118 * k, part), mix(-230, -168, part) * k], still],
        pose: {
          legs: KNEE(part),
          lean: 9 * part,
          nod: 16 * part,
          gaze: 0.7,
          face: part > 0.6 ? faceIn(scene, 'shut') : scene.mood,
        },
      };
    },
    answer: part => ({ gaze: 0.7, nod: 8 * part, eyes: [0.4, 0.8 * part], face: part > 0.8 ? 'tender' : 'calm' }),
    size: 'whole',
    nearer: 1.28,
  },
  bow: {
    put: (scene, one, x, part) => {
      const k = one.high;
      return {
        x,
        hands: [
          [x + mix(44, 96, part) * k, mix(-230, -262, part) * k],
          [x - mix(46, 74, part) * k, mix(-230, -276, part) * k],
        ],
        pose: { lean: 44 * part, nod: 12 * part, gaze: 0.8, face: part > 0.5 ? 'shut' : faceIn(scene) },
      };
    },
    answer: part => ({ gaze: 0.7, nod: 10 * part, face: part > 0.7 ? 'tender' : 'calm' }),
    size: 'knees',
    nearer: 1.12,
  },
  salute: {
    put: (scene, one, x, part) => {
      const k = one.high;
      return {
        x,
        hands: [undefined, [x + mix(-46, -26, part) * k, mix(-230, -484, part) * k]],
        pose: { gaze: 0.5, face: faceIn(scene, 'stern'), gestures: [undefined, 'flat'], nod: -2 },
      };
    },
    answer: part => ({ gaze: 0.6, nod: 7 * part, face: 'stern' }),
    size: 'waist',
    nearer: 1.16,
  },
  wave: {
    put: (scene, one, x, part) => {
      const k = one.high;
      // Multiplied by part, so the hand does not swing until it begins to rise and swings fully
      // once it is up. The nod uses the same value and keeps time with it.
      const wave = Math.sin(scene.time * scene.seconds * 9) * part;
      return {
        x,
        hands: [undefined, [x + (mix(-46, -98, part) + 26 * wave) * k, mix(-230, -520, part) * k]],
        pose: { gaze: 0.6, face: faceIn(scene, 'grin'), gestures: [undefined, 'open'], nod: 3 * wave },
      };
    },
    answer: part => ({ gaze: 0.7, face: part > 0.6 ? 'grin' : 'surprise' }),
    size: 'waist',
    nearer: 1.1,
    up: 40,
  },
  pray: {
    put: (scene, one, x, part) => {
      const k = one.high;
      // One shared point for both hands, set 5 to either side of it below, so the palms meet as
      // they rise.
      const hands: Point = [x + 34 * k, mix(-230, -372, part) * k];
      return {
        x,
        hands: [
          [hands[0] + 5, hands[1]],
          [hands[0] - 5, hands[1] + 2],
        ],
        pose: { gaze: 0.5, nod: 16 * part, face: part > 0.5 ? 'shut' : faceIn(scene), gestures: ['flat', 'flat'] },
      };
    },
    answer: () => ({ gaze: 0.5 }),
    size: 'waist',
    nearer: 1.2,
  },
});

function showing(scene: Scene): Shown {
  const { by, to, from, time, beat } = scene;
  // The lookup cannot miss, because the test in the exported table demands that beat.pose is a key
  // of manners.
  const { put, answer, size, nearer, up } = manners[beat.pose!]!;
  const part = from(0.08, 0.34);
  const some = by.slice(0, 4);
  // A doer who is also a target is passed over, or the same person would be drawn twice.
  const [whom] = to.filter(one => one.isPerson && !by.includes(one));
  const apart = beat.pose === 'kneel' ? 190 : 165;
  // With someone to greet, the first doer stands just left of the middle and the rest queue up
  // behind. Otherwise the row is centred: three bowing people start at 165 and follow at 0 and
  // -165.
  const first = whom ? (beat.pose === 'kneel' ? -150 : -125) : (-(some.length - 1) / 2) * -apart;
  // The order is reversed before joining, so the first doer is drawn last and lies over those
  // behind.
  const doers = some
    .map((one, i) => {
      const own = put(scene, one, first - i * apart, part);
      // Adds a slight sway to whatever nod the manner set, shifted by a third for each person so
      // that a row does not move as one.
      const pose = { ...own.pose, nod: (own.pose?.nod ?? 0) + 1.2 * sway(time, 1, i / 3) };
      return standing(scene, one, { ...own, pose }).drawing;
    })
    .reverse()
    .join('');
  const friend = whom ? standing(scene, whom, { x: 135, flip: true, pose: answer(from(0.36, 0.6)) }).drawing : '';
  return shot(scene, friend + doers, whom ? [...some, whom] : some, {
    size: some.length > 2 ? 'whole' : size,
    nearer: some.length > 2 ? 1.06 : nearer,
    up,
    x: whom ? 0 : some.length === 1 ? 20 : 0,
  });
}

export const courtesy: Deeds = {
  pose: [
    {
      // Riders are refused, since these poses place the legs and body on the ground. Object.hasOwn
      // keeps inherited names such as "toString" from passing as a manner. A crowd is turned away
      // only if all the doers belong to it.
      when: ({ by, beat }) =>
        by.length > 0 &&
        by.every(one => one.isPerson && !one.mount) &&
        Object.hasOwn(manners, beat.pose ?? '') &&
        !by.every(one => one.part.isCrowd),
      play: showing,
    },
  ],
};
