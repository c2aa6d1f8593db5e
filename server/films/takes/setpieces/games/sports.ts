import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, confetti, extra, going, onlookers, seenAs, shown } from '../kit';

/** A ball and a goal. */

const POST = 430;
const BAR = -560;
/** From in front, with its net behind: it gives way where a ball is in it. */
function goal(ball: Point, bulge: number) {
  const give = (x: number, y: number) => {
    const near = Math.max(0, 1 - Math.hypot(x - ball[0], y - ball[1]) / 210) * bulge;
    return [x + (ball[0] - x) * 0.16 * near, y - 26 * near] as const;
  };
  const thread = (points: readonly (readonly [number, number])[]) =>
    line(points.map(([x, y], i) => `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join(''), '#FFFFFF', 3, {
      opacity: 0.62,
    });
  return (
    fill(
      `M${-POST} 0L${-POST + 46} -60V${BAR + 34}L${-POST} ${BAR}H${POST}L${POST - 46} ${BAR + 34}V-60L${POST} 0Z`,
      '#0C2A2E',
      {
        opacity: 0.28,
      },
    ) +
    times(18, i => thread(times2(16, j => give(-POST + 46 + i * 45, -60 - j * 31)))) +
    times(16, j => thread(times2(18, i => give(-POST + 46 + i * 45, -60 - j * 31)))) +
    line(`M${-POST} 0V${BAR}H${POST}V0`, '#B8C4D0', 20) +
    line(`M${-POST} 0V${BAR}H${POST}V0`, '#FFFFFF', 14)
  );
}
const times2 = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));

const ball = ({ what }: Scene, [x, y]: Point, turn: number, size = 1) => {
  const thing =
    what?.thing && /ball|^(?:apple|coconut|pumpkin|egg|orange|melon)/.test(what.name) ? what.thing : undefined;
  const name = thing && thing.name !== ('ball' as string) ? thing : ({ name: 'football' } as NonNullable<typeof thing>);
  return (
    disc(x, y + 4, 34 * size, '#08160E', 7, { opacity: y > -60 ? 0.3 : 0 }) +
    place(place(propOf(name, 76), { y: 38 }), { x, y: y - 36, turn, scale: size })
  );
};

const WRONG = /\b(?:wrong|miss(?:es|ed)?|slips?|past|between (?:his|her) legs|too late|asleep|falls?|trips?)\b/;
const SAVES = /\b(?:saves?|saved|catch(?:es)?|caught|holds it|stops? (?:the|a|it))\b/;
const SLOW = /\b(?:slow\w*|rolls?|trickles?|crawls?)\b/;

/** Whoever is in the goal throws themselves to one side, and the ball goes where it wants to. */
export function keeping(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const keeper = by[0]!;
  const isSaved = SAVES.test(told) && !WRONG.test(told);
  const leap = from(0.14, 0.34);
  const way = isSaved ? 1 : -1;
  const roll = SLOW.test(told) ? from(0.1, 0.82) : from(0.12, 0.36);
  const isIn = roll > 0.98 && !isSaved;
  const lands: Point = isSaved ? [250, -230] : [215, -40];
  const at: Point = [mix(90, lands[0], roll), mix(86, lands[1], roll) - (isSaved ? 120 * Math.sin(roll * Math.PI) : 0)];
  const size = mix(1.5, 1, roll);
  const seen = from(0.5, 0.6);
  const lies = leap >= 0.99;
  const beaten = from(0.8, 0.9);
  const high = Math.min(1, 560 / keeper.tall) * 0.92;
  const drawn = keeper.isPerson
    ? keeper.draw({
        x: mix(0, isSaved ? 60 : 20, leap),
        y: lies ? -46 : -20 - 120 * Math.sin(leap * Math.PI * 0.9),
        scale: high,
        flip: way < 0,
        turn: way * 78 * leap,
        isAloft: leap > 0.02,
        pose: {
          arms:
            leap > 0.05
              ? [
                  [176, 178],
                  [160, 172 - 60 * seen],
                ]
              : [
                  [50, 70],
                  [-50, -70],
                ],
          legs:
            leap > 0.05
              ? [
                  [26, 6],
                  [-30, -70],
                ]
              : [
                  [26, -8],
                  [-26, 8],
                ],
          lean: leap > 0.05 ? 0 : 8,
          face: isSaved ? 'cheer' : beaten > 0.3 ? 'sobbing' : seen > 0.2 ? 'shocked' : 'shout',
          gaze: seen > 0.2 && !isSaved ? -0.9 : 0.7,
          wept: beaten * 2,
        },
      })
    : keeper.draw({
        x: way * 130 * leap,
        y: -90 * Math.sin(leap * Math.PI),
        scale: seenAs(keeper, 300, 460),
        flip: way < 0,
      });
  const fans = onlookers(scene, {
    xs: [-480, -330, -180, -30, 120, 270, 420],
    y: -40,
    scale: 0.72,
    to: at[0],
    how: isIn || (isSaved && leap > 0.9) ? 'cheer' : 'look',
    part: isSaved ? from(0.4, 0.5) : from(0.82, 0.9),
  });
  const shooter =
    to[0]?.draw({ x: -330, y: 60, pose: answering(isIn ? 'cheer' : 'look', clock, from(0.82, 0.9)) }) ?? '';
  return shown(
    scene,
    fans +
      place(goal([at[0], at[1] - 40], isIn ? 1 - from(0.86, 1) * 0.5 : 0) + drawn, { y: -10 }) +
      (isSaved && leap > 0.9
        ? ball(scene, [270, -40], 0)
        : ball(scene, at, roll * (SLOW.test(told) ? 700 : 900), size)) +
      shooter,
    { left: -POST - 20, right: POST + 20, top: BAR - 120, low: 120 },
  );
}

/** Somebody shoots, it is in, and the others come to them. */
export function scoring(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isMissed = /\b(?:miss(?:es|ed)?|over the (?:bar|goal)|wide|hits? the post)\b/.test(told);
  const one = by[0]!;
  const runs = from(0.02, 0.16);
  const fly = from(0.19, 0.36);
  const won = from(0.38, 0.48);
  const x = mix(-360, -190, runs);
  const target: Point = isMissed ? [260, -760] : [190, -300];
  const at: Point = [mix(-70, target[0], fly), mix(70, target[1], fly) - 60 * Math.sin(fly * Math.PI)];
  const dive = from(0.22, 0.38);
  const keeper = extra('a goalkeeper in a yellow jersey').draw({
    x: mix(20, -70, dive),
    y: -30 - 90 * Math.sin(dive * Math.PI) - (dive >= 1 ? 20 : 0),
    scale: 0.7,
    flip: true,
    turn: -80 * dive,
    isAloft: dive > 0,
    pose: {
      arms:
        dive > 0
          ? [
              [174, 178],
              [160, 172],
            ]
          : [
              [50, 70],
              [-50, -70],
            ],
      face: dive < 1 ? 'shout' : 'sorrow',
    },
  });
  const joy = isMissed ? 0 : won;
  const kick = Math.sin(Math.min(1, from(0.12, 0.3)) * Math.PI);
  const shooter =
    joy > 0.05
      ? one.draw({
          x: mix(x, 0, from(0.42, 0.56)),
          y: 60 - 70 * Math.abs(Math.sin(clock * 4.4)) * joy,
          pose: one.isPerson
            ? {
                ...postures.up(clock, joy),
                legs: [
                  [20, -40],
                  [-20, -50],
                ],
              }
            : {},
        })
      : runs < 1 && one.isPerson
        ? going(one, { x, y: 60 }, clock * 500, true).drawing
        : one.draw({
            x,
            y: 60,
            pose:
              isMissed && won > 0.3
                ? {
                    arms: [
                      [70, 168],
                      [-70, -168],
                    ],
                    face: 'shocked',
                  }
                : {
                    legs: [
                      [80 * kick, 70 * kick],
                      [-14, -10],
                    ],
                    arms: [
                      [-50 * kick, -30],
                      [60 * kick, 70],
                    ],
                    lean: -12 * kick,
                    face: 'shout',
                    gaze: 0.9,
                  },
          });
  // All of them on top of whoever has scored.
  const friends = to.length ? to : [0, 1, 2, 3].map(i => extra(`a ${['', 'young ', 'tall ', 'small '][i]}footballer`));
  const come = isMissed ? 0 : from(0.52, 0.8);
  const pile = friends
    .slice(0, 5)
    .map((each, i) => {
      const side = i % 2 ? 1 : -1;
      const own = Math.min(1, Math.max(0, come * 1.5 - i * 0.12));
      if (own <= 0) return '';
      const goal = side * (96 + 84 * Math.floor(i / 2));
      const place = mix(side * 760, goal, own);
      const isThere = own >= 1;
      return isThere
        ? each.draw({
            x: place,
            y: 66 + i * 6 - 50 * Math.abs(Math.sin(clock * 4.4 + i)),
            flip: side > 0,
            hands: each.isPerson
              ? [
                  [0, -300],
                  [side * 20, -420],
                ]
              : undefined,
            pose: { face: 'cheer', lean: 10, gaze: 0.9 },
          })
        : going(each, { x: place, y: 66 + i * 6, flip: side > 0 }, clock * 520, true, {
            face: 'cheer',
            arms: postures.up(clock, 1).arms,
          }).drawing;
    })
    .reverse()
    .join('');
  const isIn = fly >= 1 && !isMissed;
  return shown(
    scene,
    onlookers(scene, {
      xs: [-480, -340, -200, 200, 340, 480],
      y: -70,
      scale: 0.66,
      to: 0,
      how: isMissed ? 'startle' : 'cheer',
      part: from(0.36, 0.46),
    }) +
      place(goal([at[0], at[1] + 20], isIn ? 1 - 0.6 * from(0.4, 0.7) : 0), { y: -40, scale: 0.92 }) +
      keeper +
      (fly > 0 && fly < 1
        ? ball(scene, at, fly * 600, mix(1.1, 0.75, fly))
        : fly >= 1
          ? isMissed
            ? ''
            : ball(scene, [at[0], mix(at[1], -50, from(0.38, 0.5))], 0, 0.75)
          : ball(scene, [-70, 70], 0, 1.1)) +
      shooter +
      pile +
      confetti(clock, joy),
    { left: -POST - 20, right: POST + 20, top: -640, low: 130 },
  );
}
