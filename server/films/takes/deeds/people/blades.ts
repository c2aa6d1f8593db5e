/*
 * Shows one person with a blade, either pulling it from a sheath or holding it up or ready. Tests
 * on the actor, the object's name and the told words pick the player, and they also guarantee the
 * by[0] and what that the players use unchecked. Each player turns progress through the scene into
 * a hand position and a blade angle, poses the person with standing() and frames the result with
 * shot(). Positions are multiplied by the person's own high, so hand, hilt and sheath stay
 * together at different body sizes.
 */
import { shot } from '../../camera';
import { held } from '../../holding';
import { standing } from '../../idle';
import { line, mix, type Point } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** A blade comes out of its sheath, and then it is before a face. */
function drawing(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const one = by[0]!;
  const k = one.high;
  const other = to.find(who => who.isPerson && who !== one);
  const x = other ? -120 : 0;
  // The phases follow each other: reach for the hilt, pull, turn the blade over, bring it up. Only
  // the turn overlaps, starting at 0.34 while the pull lasts until 0.36.
  const [grip, pull, turn, up] = [from(0.02, 0.14), from(0.14, 0.36), from(0.34, 0.5), from(0.5, 0.6)];
  const hilt: Point = [x + 44 * k, -262 * k];
  const out: Point = [x + 150 * k, -396 * k];
  const raised: Point = [x + 66 * k, -352 * k];
  // The latest phase is asked for first. Each branch begins where the one before it ended (grip 1
  // and pull 0 both give the hilt, pull 1 and up 0 both give out), so the hand does not jump.
  const hand: Point = up
    ? [mix(out[0], raised[0], up), mix(out[1], raised[1], up)]
    : grip < 1
      ? [mix(x + 60, hilt[0], grip), mix(-230 * k, hilt[1], grip)]
      : [mix(hilt[0], out[0], pull), mix(hilt[1], out[1], pull)];
  const face = faceIn(scene, 'stern');
  // The blade turns from 218 to 30 while turn runs, then on to 4 as it is raised. It sits in the
  // first slot of holds because the moving hand is the first of hands.
  const seen = standing(scene, one, {
    x,
    hands: [hand, [x - 34 * k, -250 * k]],
    holds: [held(what!, { turn: mix(mix(218, 30, turn), 4, up) }), undefined],
    pose: {
      gaze: other ? 0.9 : 0.5,
      face: time < 0.2 ? scene.mood : face,
      lean: 4 * pull * (1 - up),
      wind: 0.3,
      wave: time * 3,
    },
  });
  // The layers are taken apart so that the sheath can go over the back layer but under the body;
  // the finished drawing in one piece would leave no place for it.
  const [behind, body, before] = seen.layers!();
  const sheath = line(`M${x + 30 * k} ${-250 * k}L${x - 62 * k} ${-128 * k}`, '#3A2A26', 15 * k);
  const friend = other
    ? standing(scene, other, {
        x: 170,
        flip: true,
        pose: { gaze: 0.7, face: pull > 0.5 ? 'fear' : 'calm', lean: -6 * pull },
      }).drawing
    : '';
  // The camera closes in after 0.6 only when nobody else is there, since a chest view would lose
  // the friend at x 170.
  const isClose = time > 0.6 && !other;
  return shot(scene, friend + behind! + sheath + body! + before!, [one], {
    x: isClose ? x + 14 : other ? 20 : 40,
    size: isClose ? 'chest' : 'waist',
    nearer: 1.1,
  });
}

const BLADE = /^(?:sword|katana|dagger|knife|cutlass|machete|lightsword|rapier|sabre)$/;
const DRAWN = /\b(?:draws?|drew|unsheath\w*|pulls? out|pulls?)\b/;
/**
 * Pulling a sword from a stone, rock, anvil or the ground is ruled out, because this scene draws a
 * sheath at the hip.
 */
const isDrawn = ({ by, what, beat }: Scene) =>
  by.length === 1 &&
  by[0]!.isPerson &&
  BLADE.test(what?.name ?? '') &&
  DRAWN.test(beat.told ?? '') &&
  !/\bfrom (?:the|an?) (?:stone|rock|ground|anvil)\b/.test(beat.told ?? '');

/** Held high, or ready before the body. */
function ready(scene: Scene): Shown {
  const { by, what, from, time, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  const isHigh = /\b(?:high|up|above|over|sky|air|rais\w+|lifts?|triumph\w*)\b/.test(beat.told ?? '');
  const up = from(0.05, 0.4);
  const hand: Point = isHigh
    ? [mix(60, 78, up) * k, mix(-260, -560, up) * k]
    : [mix(60, 92, up) * k, mix(-240, -330, up) * k];
  // The blade is in the second slot here, matching the second hand. When it is not held high, the
  // first hand stays 4 to the left and 26 * k below the other, so both are at the grip.
  const seen = standing(scene, one, {
    hands: [isHigh ? [-50 * k, -240 * k] : [hand[0] - 4, hand[1] + 26 * k], hand],
    holds: [undefined, held(what!, { turn: isHigh ? mix(40, 4, up) : mix(70, 24, up) })],
    pose: {
      gaze: 0.6,
      face: faceIn(scene, isHigh ? 'shout' : 'stern'),
      lean: isHigh ? -3 * up : 4 * up,
      wind: 0.35,
      wave: time * 3,
    },
  });
  return shot(scene, seen.drawing, [one], {
    x: 30,
    up: isHigh ? 190 : 0,
    size: isHigh ? 'whole' : 'waist',
    nearer: 1.1,
  });
}
const isArmed = ({ by, what, to }: Scene) =>
  by.length === 1 && by[0]!.isPerson && BLADE.test(what?.name ?? '') && !to.some((one: Player) => one.isPerson);

/**
 * One person drawing a sword with nobody else as target passes both tests, so the narrower one
 * stands first.
 */
export const blades: Deeds = {
  wield: [
    { when: isDrawn, play: drawing },
    { when: isArmed, play: ready },
  ],
  take: [{ when: isDrawn, play: drawing }],
};
