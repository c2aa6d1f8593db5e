/*
 * Plays a ride on a bicycle or similar mount from the first wobble through the fall and, if the
 * told words allow it, on to a second, steadier ride. Marks on the scene's time steer it: tips is
 * where the fall begins, again where riding resumes, joy where the cheering sets in. Either the
 * mounted rider or the fallen one is drawn, and onlookers, puffs and confetti follow the same
 * marks.
 */
import { within } from '../../../easing';
import { mix, place } from '../../kit';
import { mounted } from '../../mounts';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, confetti, isUpright, onlookers, puffs, shown, stars } from '../kit';

/** Whoever learns to ride wobbles, and falls, and gets up again; and some of them find out that they can. */

const FALLS = /\b(?:fall\w*|fell|crash\w*|trips?|lands? on|tumbl\w*)\b/i;
/**
 * A match here outweighs FALLS, and a text that matches neither counts as success too: "falls, but
 * finally rides" goes on, "crashes" alone stays down.
 */
const DOES =
  /\b(?:then (?:he|she|it|they) (?:does|do|did|can|makes?|rides?)|does it|makes? it|finally|at last|succe\w+|can do it|get(?:s|ting)? (?:it|up)|learned|proud\w*|cheer\w*|clap\w*)\b/i;

export function wobbling(scene: Scene): Shown {
  const { by, what, from, time, seconds } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [said = 'bicycle'] = /\b(?:skateboard|scooter|unicycle)/i.exec(told) ?? [];
  // The rider's own mount comes first, then the thing of the scene, then the vehicle named in the
  // text; a bicycle is the last resort, so thingFor must know one.
  const mount = one.mount ?? what?.thing ?? (thingFor(said.toLowerCase()) ?? thingFor('bicycle')!).thing;
  const rider = { ...one, mount };
  const does = DOES.test(told) || !FALLS.test(told);
  // Who stays on the ground has fallen by the middle of it.
  const tips = does ? 0.3 : 0.46;
  // The two ramps overlap: with tips at 0.3 the body falls from 0.3 to 0.39, and the mount turns
  // over from 0.35 to 0.4.
  const [falls, lies] = [within(time, tips, tips + 0.09), within(time, tips + 0.05, tips + 0.1)];
  const again = does ? from(0.52, 0.58) : 0;
  const joy = does ? from(0.68, 0.76) : 0;
  const isTall = isUpright(scene);
  // The distance stands still during the fall and grows half as fast again from 0.56: ten seconds
  // with a success end at 380 * 10 * (0.3 + 0.44 * 1.5) = 3648.
  const ran = 380 * seconds * (Math.min(time, tips) + (does ? Math.max(0, time - 0.56) * 1.5 : 0));
  const size = Math.min(1.1, 0.94 / Math.max(0.62, Math.min(1, one.high)));
  const wobble = (9 + 12 * within(time, 0, tips)) * Math.sin(clock * 7.4);
  const x = mix(-60, 30, within(time, 0, tips));
  const onIt = (turn: number, isGlad: boolean) =>
    place(
      mounted(rider, {}, clock * (isGlad ? 1.5 : 0.8), isGlad, {
        face: isGlad ? 'cheer' : 'fear',
        gaze: isGlad ? 0.6 : 0.9,
        lean: isGlad ? 4 : 8,
        nod: isGlad ? -6 : 8,
        ...(isGlad &&
          joy > 0.1 && {
            arms: [
              [mix(60, 150, joy), mix(80, 168 + 10 * Math.sin(clock * 9), joy)],
              [mix(-30, -150, joy), mix(40, -168 + 10 * Math.sin(clock * 9), joy)],
            ],
          }),
      }),
      { x, y: 50, scale: size, turn },
    );
  // The arc over sin(falls * PI) is zero at both ends, so the rider leaves and lands without a
  // jump; the stars wait until lies is 1.
  const down = () =>
    // It lies there with a wheel in the air, and they sit beside it.
    place(propOf(mount, mount.name === 'bicycle' ? 300 : 110), {
      x: x + 120,
      y: 60,
      turn: (mount.name === 'bicycle' ? 74 : 190) * lies,
      scale: 0.84,
    }) +
    one.draw({
      x: mix(x, x - 70, falls),
      y: mix(-120, one.isPerson ? 112 * one.high + 30 : 40, falls) - 90 * Math.sin(falls * Math.PI),
      scale: size,
      isAloft: falls < 1,
      turn: -26 * Math.sin(falls * Math.PI),
      pose: {
        isAloft: false,
        legs: [
          [96, 84],
          [82, 72],
        ],
        arms:
          lies < 1
            ? [
                [140, 160],
                [-140, -160],
              ]
            : [
                [24, 6],
                [-120, 160 + 8 * Math.sin(clock * 6)],
              ],
        lean: -9,
        gaze: 0.4,
        face: lies < 1 ? 'scream' : time > tips + 0.3 ? 'guilty' : 'pain',
      },
    }) +
    (lies >= 1 ? stars(clock, x - 90, -one.tall * size * 0.62, 1) : '');
  // Without a success again stays 0, so this holds to the end once tips is passed.
  const isDown = time >= tips && again < 0.5;
  return shown(
    { ...scene, others: [] },
    onlookers(scene, {
      xs:
        does || /\b(?:every\w+|crowd|people|friends|clap\w*|cheer\w*)\b/i.test(told)
          ? isTall
            ? [-320, 320]
            : [-540, -410, 420, 550]
          : [],
      y: -70,
      scale: 0.8,
      how: isDown ? 'startle' : joy > 0.2 ? 'cheer' : 'look',
      part: isDown ? falls : joy > 0.2 ? joy : 1,
    }) +
      (isDown ? down() : onIt(again > 0.5 ? mix(7, 1.4, joy) * Math.sin(clock * 5) : wobble, again > 0.5)) +
      puffs(clock, x - 40, 36, isDown ? 1 - within(time, tips + 0.08, tips + 0.26) : 0, { far: 220, size: 46 }) +
      confetti(clock, joy, { wide: isTall ? 400 : 700 }),
    { left: isTall ? -370 : -590, right: isTall ? 370 : 590, top: -600, low: 110 },
    { passed: ran },
  );
}
