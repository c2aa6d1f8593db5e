/*
 * Shows somebody standing with a newborn, either rocking it against the chest or lifting it up. A
 * baby is told by the words that describe it, and it is drawn as a wrapped bundle instead of as a
 * standing figure. `held` works out one point for the bundle and fits the hands, gaze and tilt to
 * it, so they must move together.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { shot } from '../../camera';
import { standing } from '../../idle';
import { disc, fill, line, mix, type Point, place } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** A child that is some days old: a face in a blanket, in somebody's arms. */

const BABY = /\b(?:bab(?:y|ies)|infant|newborn)\b/;
/**
 * Whole words are asked for, so a babysitter is not taken for a baby.
 */
const isBaby = (one: Player | undefined) => one?.isPerson === true && BABY.test(one.told);

/** It lies with its head to the right, in the middle of it 0, 0. */
export function bundle(baby: Player, seconds: number, isCrying: boolean) {
  // Skin and hair come from the described look, which has to be there: a baby without one fails
  // here.
  const skin = baby.look!.described!.skin;
  const cloth = '#EDE3D2';
  // Swings between 0 and 1 with the seconds gone by, and opens the mouth from 3 to 10.
  const cry = isCrying ? 0.5 + 0.5 * Math.sin(seconds * 7) : 0;
  const ink = shade(skin, 0.62);
  return (
    fill('M-96 20Q-100 -30 -40 -40Q20 -50 66 -40Q100 -30 100 2Q96 40 40 46Q-60 54 -96 20Z', cloth) +
    fill('M-96 20Q-60 54 40 46Q96 40 100 2Q60 30 0 30Q-60 30 -96 20Z', shade(cloth, 0.12)) +
    disc(62, -8, 34, skin, 32) +
    fill('M34 -30Q62 -52 92 -28Q62 -38 34 -30Z', light(baby.look!.described!.hairColour, 0.1)) +
    (isCrying
      ? line('M46 -14l12 4M80 -14l-12 4', ink, 3) + disc(64, 8, 7, '#7A2A36', 3 + 7 * cry)
      : line('M46 -10q6 5 12 0M70 -10q6 5 12 0', ink, 3) + line('M58 8q6 4 12 0', ink, 2.6)) +
    disc(44, 2, 7, '#E0786E', 5, { opacity: 0.4 }) +
    disc(84, 2, 6, '#E0786E', 5, { opacity: 0.4 }) +
    line('M-60 -32Q-20 -10 30 -34M-70 10Q-20 24 26 14', shade(cloth, 0.18), 3)
  );
}

function held(scene: Scene): Shown {
  const { by, to, what, players, from, time, seconds, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  // The thing acted on is preferred, then those it is done to, then anybody in the scene.
  // `hasBaby` has already found one in the first two, so the assertion holds.
  const baby = [what, ...to, ...players].find(isBaby)!;
  const told = beat.told ?? '';
  // Either the pose or a word in the telling is enough to lift the child; otherwise it is rocked.
  const isUp = beat.pose === 'aloft' || /\b(?:up|high|lifts?|raises?)\b/.test(told);
  const isCrying = /\b(?:cr(?:y|ies|ying)|scream\w*)\b/.test(told);
  const up = isUp ? from(0.1, 0.46) : 0;
  const rock = Math.sin(time * seconds * 2.2);
  // The bundle goes from (26, -318) to (66, -470), times the carer's size. The rocking of 4 up and
  // down is left out when it is lifted.
  const at: Point = [mix(26, 66, up) * k, (mix(-318, -470, up) + (isUp ? 0 : 4 * rock)) * k];
  const seen = standing(scene, one, {
    hands: [
      [at[0] + 58, at[1] + 26],
      [at[0] - 40, at[1] + 30],
    ],
    pose: {
      nod: mix(15 + 2 * rock, -4, up),
      gaze: 0.6,
      eyes: [0.5, mix(0.8, -0.3, up)],
      face: faceIn(scene, up > 0.7 ? 'grin' : 'tender'),
      lean: isUp ? -3 * up : 2 * rock,
      gestures: ['flat', 'flat'],
    },
  });
  // The child is painted between the body and the front layer, so that it lies in the arms and not
  // on top of them.
  const [behind, body, before] = seen.layers!();
  const child = place(bundle(baby, time * seconds, isCrying), {
    x: at[0],
    y: at[1],
    scale: 0.92,
    turn: mix(-8 + 3 * rock, -26, up),
  });
  return shot(scene, behind! + body! + child + before!, [one], {
    x: 20,
    size: isUp ? 'waist' : 'chest',
    up: isUp ? 40 : -50,
    nearer: 1.16,
  });
}

/**
 * The carer must be a person who is not a baby, so an infant is not made to carry another.
 */
const hasBaby = ({ by, to, what }: Scene) => by[0]?.isPerson === true && !isBaby(by[0]) && [what, ...to].some(isBaby);
const any = [{ when: hasBaby, play: held }];

export const babies: Deeds = { cradle: any, haul: any, hoist: any, wield: any, take: any, rescue: any, hug: any };
