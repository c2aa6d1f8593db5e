/*
 * Stages one person who throws food to beasts around them, again and again while the shot lasts.
 * Arm, crumbs and pecking are worked out afresh from the same clock, so a frame needs nothing from
 * the one before. The flock is drawn in two lots, one before the person and one after, which puts
 * the thrower in its midst.
 */
import { standing } from '../../idle';
import { disc, many, mix, type Point } from '../../kit';
import { faceIn } from '../../moods';
import type { Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { isBeast } from '../animals/bodies';

/** Crumbs for pigeons, corn for hens: they are all around, and peck. */

function strewing(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const now = time * seconds;
  const flock = to.filter(isBeast);
  // One or two beasts stay as they are, three to eight are repeated until there are nine, and
  // larger flocks keep their number.
  const count = Math.max(flock.length, flock.length > 2 ? 9 : flock.length);
  const turn = (now * 0.55) % 1;
  // The arm is out and back by turn 0.45 and then rests; a whole throw takes about 1.8 seconds.
  const out = Math.sin(Math.min(1, turn * 2.2) * Math.PI);
  const hand: Point = [mix(50, 150, out) * k, mix(-235, -300, out) * k];
  const self = standing(scene, one, {
    x: -60,
    hands: [[24 * k - 40, -215 * k], hand],
    pose: { gaze: 0.7, nod: 13, lean: 5 * out, face: faceIn(scene, 'glad') },
  });
  const crumbs = many(18, 3, ({ between }) => {
    // Crumbs leave at turn 0.2, near the arm's furthest point at 0.23, are down when own reaches 1
    // and disappear at 1.2.
    const own = Math.max(0, turn - 0.2) * 1.7;
    return disc(
      hand[0] + between(20, 330) * own,
      hand[1] + (-hand[1] + between(0, 60)) * Math.min(1, own) ** 1.6,
      5,
      '#F2D9A0',
      undefined,
      {
        opacity: own > 0 && own < 1.2 ? 1 : 0,
      },
    );
  });
  const birds = Array.from({ length: count }, (_, i) => {
    const each = flock[i % flock.length]!;
    const isLeft = i % 3 === 2;
    const x = isLeft ? -230 - i * 26 : 130 + ((i * 83) % 330);
    const y = ((i * 37) % 64) - 8;
    const pecks = (now * 1.3 + i * 0.37) % 1 < 0.55;
    // A beast 50 tall would come to 2.1 and is held at 1.4; one 600 tall gets 0.7, since the limit
    // of 420 outranks the floor of 0.8.
    const size = Math.min(1.4, Math.max(0.8, 105 / each.tall), 420 / each.tall);
    return {
      y,
      drawing: each.draw({
        x,
        y,
        scale: size,
        flip: !isLeft,
        as: { gait: pecks ? 'graze' : 'walk' },
        turn: pecks ? (isLeft ? 14 : -14) : 0,
      }),
    };
  });
  return {
    drawing:
      birds
        .filter(({ y }) => y < 6)
        .map(({ drawing }) => drawing)
        .join('') +
      self.drawing +
      crumbs +
      birds
        .filter(({ y }) => y >= 6)
        .map(({ drawing }) => drawing)
        .join(''),
    view: { x: 60, y: -245 * Math.max(0.8, k), zoom: mix(1.28, 1.42, time) / Math.max(0.8, k), isExact: true },
    isAlone: true,
  };
}

export const crumbs: Deeds = {
  work: [
    {
      when: ({ by, to, beat }) =>
        beat.pose === 'offer' &&
        by.length === 1 &&
        by[0]!.isPerson &&
        to.some(isBeast) &&
        (to.length > 1 || to[0]!.high < 0.3),
      play: strewing,
    },
  ],
};
