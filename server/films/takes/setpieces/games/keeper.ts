/*
 * Plays a shot at goal from in front, with three endings picked from the told text: saved, let in,
 * or full in the keeper's face. The place of the ball and the drawing of the keeper are worked out
 * together, since a caught ball follows the keeper's pose. After that come teammates who jump on
 * the keeper or opponents who cheer, each in their own stretch of `time`, and the pieces are
 * joined from back to front.
 */
import { within } from '../../../easing';
import { disc, mix, type Point, place } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, confetti, extra, going, puffs, seenAs, shown, stars } from '../kit';
import { BAR, ball, goal, POST } from './sports';
import { shirtFor, stand, teamOf } from './team';

/** Whoever is in the goal holds it, and all of them are on top of them; or doesn't hold it; or has it in the face. */

const WRONG =
  /\b(?:wrong|miss(?:es|ed)?|slips?|past|between (?:his|her) legs|too late|asleep|falls?|trips?|beaten|loses?|lets? (?:it|the ball) in|on (?:his|her|their) knees)\b/i;
const SMACK = /\b(?:in|with|on|to|against|into) (?:his|her|the|their) (?:own )?(?:face|nose|head)\b/i;

/** Where each of them lands: their hip, how they lie, and from which side they come. */
const HEAP = [
  [-40, -118, 74, -1],
  [96, -158, -72, 1],
  [-14, -214, 64, -1],
  [66, -270, -58, 1],
] as const;

/**
 * `part` is one mate's own 0 to 1: up to 0.42 they run in, after that they leap onto the heap.
 * Both halves meet at `side * 330`, so that number has to change in both. The first mate runs from
 * -900 to -330, then flies to -40 while turning from 14 to 74 degrees.
 */
const jumping = (one: Player, i: number, part: number, clock: number) => {
  const [x, y, turn, side] = HEAP[i % HEAP.length]!;
  const leap = within(part, 0.42, 1);
  const run = within(part, 0, 0.42);
  if (part <= 0) return '';
  if (run < 1)
    return going(one, { x: mix(side * 900, side * 330, run), y: 40, flip: side > 0 }, clock * 560, true, {
      face: 'cheer',
      arms: postures.up(clock, 1).arms,
    }).drawing;
  // The sine is zero at both ends, so the arc leaves take-off and landing where they are; the
  // small wobble starts only once they lie there.
  return one.draw({
    x: mix(side * 330, x, leap),
    y: mix(-230, y, leap) - 190 * Math.sin(leap * Math.PI) + (leap >= 1 ? 5 * Math.sin(clock * 9 + i * 2) : 0),
    turn: mix(side * -14, turn, leap),
    isAloft: true,
    pose: {
      isAloft: true,
      arms: [
        [150 + 14 * Math.sin(clock * 9 + i), 164],
        [128, 150 + 18 * Math.sin(clock * 8 + i)],
      ],
      legs: [
        [24 + 14 * Math.sin(clock * 10 + i), -10],
        [-8, -54 + 18 * Math.sin(clock * 11 + i)],
      ],
      face: i % 2 ? 'cheer' : 'laugh',
    },
  });
};

export function keeping(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const keeper = by[0] ?? extra('a goalkeeper');
  // The face goes first: a text that matches both patterns counts as a hit in the face. A text
  // that matches neither, even an empty one, is a save.
  const isFace = SMACK.test(told);
  const isSaved = !isFace && !WRONG.test(told);
  const colour = shirtFor(keeper);
  const size = keeper.isPerson ? Math.min(1.12, 560 / keeper.tall) : seenAs(keeper, 330, 480);
  const fly = within(time, 0.08, 0.25);
  const leap = from(0.12, 0.27);
  // Saved or let in, the ball flies to the right, so -1 sends a beaten keeper the wrong way.
  const way = isSaved ? 1 : -1;
  const joy = isSaved ? from(0.27, 0.34) : 0;
  const hip = -252 * keeper.high * size;
  let drawn: string;
  let at: Point;
  let turn = fly * 500;
  if (isFace) {
    const [back, down] = [from(0.25, 0.3), within(time, 0.5, 0.64) ** 2];
    const head: Point = [0, hip * 1.86];
    const drop = within(time, 0.38, 0.56);
    // Flight to the head, a short rest there, then down to the grass in shrinking hops: the factor
    // `1 - drop` brings the last one to nothing at (190, 20).
    at =
      fly < 1
        ? [mix(150, head[0], fly), mix(150, head[1], fly)]
        : drop <= 0
          ? [head[0] + 4, head[1] + 26]
          : [mix(head[0], 190, drop), mix(head[1], 20, drop ** 2) - 90 * Math.abs(Math.sin(drop * 9)) * (1 - drop)];
    turn = fly < 1 ? fly * 500 : drop * 300;
    const lies = down >= 1;
    drawn = keeper.draw({
      x: mix(0, 120, down),
      y: lies ? -40 : mix(hip - 8, -40, down),
      scale: size,
      turn: mix(-9 * back + 6 * Math.sin(clock * 5) * (back - down), -88, down),
      isAloft: true,
      pose: {
        isAloft: true,
        arms: lies
          ? [
              [120, 150],
              [-110, -140],
            ]
          : fly < 0.9
            ? [
                [84, 140],
                [-84, -140],
              ]
            : [
                [60, 100 + 20 * Math.sin(clock * 6)],
                [-60, -100 + 20 * Math.sin(clock * 6)],
              ],
        legs: lies
          ? [
              [30, -30],
              [10, 10],
            ]
          : [
              [12, -6],
              [-12, 4],
            ],
        face: fly < 0.9 ? 'shout' : lies ? 'puzzled' : 'pain',
      },
    });
    // Once they lie down, the head is half a body length to the left of x 120, so the stars move
    // there.
    drawn +=
      time > 0.36 ? stars(clock, lies ? 120 - keeper.tall * size * 0.5 : head[0], lies ? -170 : head[1] - 96, 1.3) : '';
  } else {
    const held = isSaved ? 1 : 0;
    // Stays 0 for a save, so only a beaten keeper reaches the kneeling pose below.
    const sinks = held ? 0 : from(0.56, 0.68);
    const lands = from(0.25, 0.33);
    at = isSaved
      ? [mix(-130, 300, fly), mix(170, -330, fly) - 90 * Math.sin(fly * Math.PI)]
      : [mix(-130, 250, fly), mix(170, -300, fly)];
    // On their knees, with their face in their hands.
    const seen =
      sinks > 0.5
        ? keeper.act({
            x: -60,
            y: 46,
            scale: size,
            pose: {
              legs: [
                [20, -86],
                [6, -90],
              ],
              arms: postures.weep(clock, 1).arms,
              face: 'sobbing',
              nod: 20,
              lean: 12,
              wept: 2,
            },
          })
        : keeper.act({
            x: mix(0, way * (isSaved ? mix(150, 40, lands) : 170), leap),
            y: mix(hip, mix(isSaved ? -300 : -230, -44, lands), leap),
            scale: size,
            turn: way * mix(0, 84, leap),
            isAloft: true,
            pose: keeper.isPerson
              ? {
                  isAloft: true,
                  arms:
                    lands > 0.6 && isSaved
                      ? [
                          [50, 150],
                          [30, 140],
                        ]
                      : leap > 0.05
                        ? [
                            [174, 178],
                            [162, 172],
                          ]
                        : [
                            [60, 84],
                            [-60, -84],
                          ],
                  legs:
                    leap > 0.05
                      ? [
                          [26, 6],
                          [-24, -60],
                        ]
                      : [
                          [26, -10 - 10 * Math.sin(clock * 9)],
                          [-26, 10],
                        ],
                  face: lands > 0.6 ? (isSaved ? 'laugh' : 'shocked') : 'shout',
                  gaze: 0.5,
                }
              : undefined,
          });
    // Has to come after `act`: the caught ball takes its place from the pose just drawn, 10 to the
    // right of `near` and 34 below it.
    if (isSaved && fly >= 1) at = [seen.near[0] + 10, seen.near[1] + 34];
    drawn = seen.drawing;
    // Once in the net it drops straight down from -300 to -30, squared so that it gathers speed,
    // starting a moment after the flight ends at 0.25.
    if (!isSaved && fly >= 1) at = [250, mix(-300, -30, within(time, 0.27, 0.4) ** 2)];
  }
  const mates = teamOf(to, 6, colour);
  // Each starts 0.055 after the one before, so the fourth is under way from 0.525 to 0.745.
  const pile = isSaved
    ? mates
        .slice(0, 4)
        .map((one, i) => jumping(one, i, within(time, 0.36 + i * 0.055, 0.58 + i * 0.055), clock))
        .join('')
    : '';
  const sides = isSaved
    ? mates
        .slice(4)
        .map((one, i) => {
          const own = within(time, 0.56, 0.72);
          const side = i ? 1 : -1;
          // Nothing, then running in, then hopping on the spot. The run ends at `side * 330` and y
          // 70, where the hopping goes on.
          return own <= 0
            ? ''
            : own < 1
              ? going(one, { x: mix(side * 860, side * 330, own), y: 70, flip: side > 0 }, clock * 540, true, {
                  face: 'cheer',
                }).drawing
              : one.draw({
                  x: side * 330,
                  y: 70 - 70 * Math.abs(Math.sin(clock * 5 + i)),
                  flip: side > 0,
                  pose: {
                    ...postures.up(clock, 1),
                    legs: [
                      [20, -30],
                      [-20, -44],
                    ],
                  },
                });
        })
        .join('')
    : '';
  // Not set for a hit in the face, so the net bulges and opponents cheer only when the ball is
  // really in.
  const isIn = !isSaved && !isFace && fly >= 1;
  const foes = isIn
    ? teamOf(to, 2, '#E8E4F0')
        .map((one, i) =>
          one.draw({
            x: 250 + i * 130,
            y: -110 - 60 * Math.abs(Math.sin(clock * 5 + i)),
            scale: 0.74,
            flip: i > 0,
            pose: postures.up(clock + i * 0.4, from(0.34, 0.42)),
          }),
        )
        .join('')
    : '';
  // Closes in on the keeper: the sides of the view go from 440 to 370, the top from -670 to -560.
  const push = isSaved ? from(0.4, 0.66) : from(0.5, 0.7);
  // The order of joining is the order of the layers. The two `ball` lines exclude each other: a
  // caught ball lies under the keeper's arms, in all other cases it is in front.
  return shown(
    { ...scene, others: [] },
    place(stand(clock, isFace ? 0 : isSaved ? joy : isIn ? 0.9 : 0, isIn ? '#E8E4F0' : colour), { y: -200 }) +
      place(goal([at[0], at[1]], isIn ? 1 - 0.6 * from(0.4, 0.7) : 0), { y: -20 }) +
      foes +
      (fly < 1 || !isSaved ? '' : ball(scene, [at[0], at[1]], 0, 1)) +
      drawn +
      (fly < 1 || !isSaved ? ball(scene, at, turn, fly < 1 ? mix(1.9, 1, fly) : 1) : '') +
      (isFace && fly >= 1 && time < 0.36
        ? disc(at[0], at[1] - 36, 90 * from(0.25, 0.36), '#FFFFFF', undefined, {
            opacity: 0.5 * (1 - from(0.27, 0.36)),
          })
        : '') +
      pile +
      sides +
      puffs(clock, 40, 30, isSaved ? from(0.3, 0.34) * (1 - from(0.4, 0.5)) : 0, { colour: '#BFE8A8' }) +
      confetti(clock, isSaved ? from(0.42, 0.5) : 0, { high: 900 }),
    { left: mix(-POST - 10, -370, push), right: mix(POST + 10, 370, push), top: mix(BAR - 110, -560, push), low: 120 },
  );
}
