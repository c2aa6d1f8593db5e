/*
 * Stages blows between two figures, taken from sidesOf: a plain blow, one that sends somebody
 * through a wall, and a tackle to the ground. Time is a share of the take; in the first two HIT is
 * the moment of contact, and wind-up, swing and consequences are windows set around it, so moving
 * HIT shifts them together. Poses are found by blending fixed positions with mix. The table at the
 * end chooses by who takes part and by the words of the beat, and its tests provide what the casts
 * in the functions assume.
 */
import { type Pose, stride } from '../../people/actor';
import { fill, many, mix, type Point, place, rect, times } from '../kit';
import type { Player, Put, Scene, Shown } from '../stage';
import { isWeapon, weapon, weaponIn } from '../weapons';
import { clash, sidesOf } from './fights';

/** One who hits, and one who is hit: that takes a moment, and what comes of it is seen after that. */

/** When a blow lands, by parts of the take. */
const HIT = 0.4;

const BACKED: Pose['legs'] = [
  [38, 20],
  [-30, -12],
];
const STRIDDEN: Pose['legs'] = [
  [46, 8],
  [-34, -46],
];
const KICKING: Pose['legs'] = [
  [88, 82],
  [-8, -12],
];
const STOOD: Pose['legs'] = [
  [14, 6],
  [-14, -8],
];
/**
 * Blends leg by leg and number by number. Both poses must be given, for undefined is not caught
 * here. Half way from STOOD to STRIDDEN the first leg is [30, 7].
 */
export const legsBetween = (a: Pose['legs'], b: Pose['legs'], part: number): Pose['legs'] =>
  [0, 1].map(i => [mix(a![i]![0], b![i]![0], part), mix(a![i]![1], b![i]![1], part)]) as unknown as Pose['legs'];

/** Where something can be hit: the head of somebody, and the middle of what is built. */
const heightOf = (one: Player, part: number) => -Math.min(one.tall * part, one.isPerson ? 999 : 420);

const isThrust = (name: string) => /^(?:knife|dagger|spear|trident)$/.test(name);

export function striking(scene: Scene): Shown {
  const [[one], [other]] = sidesOf(scene) as unknown as [[Player], [Player]];
  const { beat, time, from, after } = scene;
  const kind = beat.pose ?? '';
  const { name, colour } = weaponIn(scene);
  const hasTool = isWeapon(name);
  // back grows until 0.32 and goes to 0 between 0.33 and 0.4, the very window in which out grows
  // to 1. out then stays until 0.56 and is gone by 0.76.
  const back = from(0.05, HIT - 0.08) * (1 - from(HIT - 0.07, HIT));
  const out = from(HIT - 0.07, HIT) * (1 - from(HIT + 0.16, HIT + 0.36));
  const hurt = time < HIT ? 0 : from(HIT, HIT + 0.1);
  // If the beat that follows is the fall of this same player, their lean and face do not recover
  // below, so that they do not straighten up just before falling.
  const isDown = after[0]?.deed === 'fall' && after[0].by.some(id => scene.players[id] === other);
  const size = one.high;
  // Two people of high 1 with bare hands stand 230 apart, at -115 and 115; with a swung weapon it
  // is 300. A thing adds part of its width, since its near side is what gets hit.
  const gap =
    (hasTool && !isThrust(name) ? 300 : kind === 'kick' ? 250 : 230) * size +
    (other.isPerson ? 0 : other.wide * 0.45 - 40);
  const x = -gap * 0.5;
  const there = gap * 0.5;
  const isHead = kind === 'slap' || (!kind && !hasTool);
  // A slap, or a plain blow without a weapon, goes to 0.84 of the height, the rest to 0.62. For a
  // thing heightOf stops at 420, so a tower is not hit at its top.
  const goal: Point = [
    there - (other.isPerson ? 34 * other.high : other.wide * 0.4),
    heightOf(other, isHead ? 0.84 : 0.62),
  ];
  const step = 34 * size * from(HIT - 0.1, HIT);
  const at = x - 30 * size * back + step;
  const rest: Point = [at + 60 * size, -one.tall * 0.56];
  const drawn: Point = isThrust(name)
    ? [at - 20 * size, -one.tall * 0.6]
    : [at - 96 * size, -one.tall * (kind === 'slap' ? 0.72 : 0.82)];
  const long = hasTool ? (isThrust(name) ? 60 : 120) * size : 0;
  // The hand stops short by the length allowed for the weapon, so that the weapon and not the fist
  // comes to the goal.
  const hit: Point = [goal[0] - long, hasTool ? mix(goal[1], -one.tall * 0.66, 0.4) : goal[1]];
  const move = (a: Point, b: Point, part: number): Point => [mix(a[0], b[0], part), mix(a[1], b[1], part)];
  // First from rest to drawn, then from there to hit. At HIT out is 1 and the hand is exactly at
  // hit; as out falls it returns to rest, because back is 0 by then.
  const hand = move(move(rest, drawn, back), hit, out);
  const both = kind === 'push';
  const put: Put = {
    x: at,
    // The arm that is farther away reaches farther, and never hides their face.
    hands:
      kind === 'kick'
        ? [
            [at + 90, -one.tall * 0.72],
            [at - 110, -one.tall * 0.6],
          ]
        : [hand, both ? [hand[0] + 8, hand[1] + 18] : [at - 20 * size, -one.tall * 0.56]],
    holds: [
      hasTool
        ? { drawing: weapon(name, colour), turn: isThrust(name) ? 88 : mix(mix(30, -50, back), 84, out) }
        : undefined,
      undefined,
    ],
    pose: {
      legs: legsBetween(
        STOOD,
        kind === 'kick' ? KICKING : STRIDDEN,
        Math.max(out, kind === 'kick' ? 0 : from(HIT - 0.1, HIT) * 0.7),
      ),
      lean: kind === 'kick' ? -12 * out : mix(0, -8, back) + 14 * out,
      gaze: 0.9,
      face: out > 0.3 ? 'shout' : 'angry',
    },
  };
  const flung = (kind === 'slap' ? 16 : kind === 'push' ? 120 : 74) * hurt;
  // From 0.56 to 0.74 they recover: the legs come half way back, and a hand goes to the head
  // unless a weapon, kick or push has given the arms another place.
  const isHeld = from(HIT + 0.16, HIT + 0.34);
  const head: Point = [there + flung + 4, heightOf(other, 0.78)];
  const victim = other.isPerson
    ? other.draw({
        x: there + flung,
        flip: true,
        hands:
          hasTool || kind === 'kick'
            ? [
                [there + flung - 20, -other.tall * 0.54],
                [there + flung - 6, -other.tall * 0.5],
              ]
            : kind === 'push'
              ? [
                  [there + flung - 120, -other.tall * mix(0.5, 0.9, hurt)],
                  [there + flung + 150, -other.tall * mix(0.5, 0.66, hurt)],
                ]
              : [
                  undefined,
                  isHeld > 0
                    ? [
                        mix(there + flung + 40, head[0] - 30 * other.high, isHeld),
                        mix(-other.tall * 0.5, head[1], isHeld),
                      ]
                    : undefined,
                ],
        pose: {
          legs: legsBetween(STOOD, BACKED, hurt * (1 - 0.5 * isHeld)),
          lean: -mix(0, kind === 'push' ? 26 : kind === 'slap' ? 6 : 20, hurt) * (isDown ? 1 : 1 - 0.6 * isHeld),
          nod: -12 * hurt * (1 - isHeld),
          gaze: kind === 'slap' ? mix(0.7, -0.9, hurt) * (1 - isHeld * 0.6) : 0.7,
          face: hurt > 0.2 ? (isHeld > 0.6 && !isDown ? (kind === 'slap' ? 'shocked' : 'pain') : 'pain') : 'calm',
        },
      })
    : other.draw({
        x: there,
        flip: other.thing?.gait !== undefined,
        turn: other.high > 1 ? 0 : 8 * hurt * Math.sin(time * 40) * (1 - from(HIT, 0.8)),
      });
  const flash = time < HIT || kind === 'push' ? 0 : 1 - from(HIT, HIT + 0.16);
  // Of a tall thing at most 620 counts, and the zoom divides by at least 430, so neither a tower
  // nor a small figure drives the camera to extremes.
  const tall = Math.max(one.tall, Math.min(other.tall, 620));
  return {
    drawing:
      victim +
      one.draw(put) +
      clash(goal[0] + 8, kind === 'kick' ? -one.tall * 0.36 : goal[1], flash, kind === 'slap' ? 0.7 : 0.95),
    view: { x: mix(0, 40, hurt), y: -tall * 0.56, zoom: (mix(1.25, 1.4, from(0, HIT)) * 520) / Math.max(430, tall) },
    isAlone: true,
  };
}

/**
 * One word of 2 to 12 letters may stand before the noun: "through the brick wall" passes, "through
 * the old brick wall" does not.
 */
const BREACHED = /\bthrough (?:an?|the) (?:[\w-]{2,12} )?(?:wall|door|window|fence|ceiling)\b/;
/** One blow, and there is a hole where they went. */
function smashing(scene: Scene): Shown {
  const { from, time, beat } = scene;
  const [[one], [other]] = sidesOf(scene) as unknown as [[Player], [Player]];
  const isWood = /\b(?:door|fence)\b/.test(beat.told ?? '');
  const [tone, dark] = isWood ? ['#A8703E', '#7E5030'] : ['#B4664E', '#8A4A3A'];
  const out = from(HIT - 0.08, HIT) * (1 - from(HIT + 0.2, HIT + 0.4));
  // Goes evenly from 0 at 0.4 to 1 at 0.7. The hole opens at 0.47, when the flight is already
  // under way.
  const fly = Math.min(1, Math.max(0, (time - HIT) / 0.3));
  const broken = time > HIT + 0.07;
  const wall = 50;
  const bricks = times(16, row =>
    times(3, i => rect(wall + i * 62 - (row % 2) * 26, -1010 + row * 64, 58, 60, (row + i) % 3 ? tone : dark, 4)),
  );
  const hole = broken
    ? fill(
        `M${wall - 34} -60L${wall + 20} -20L${wall + 90} -40L${wall + 178} -14V-420L${wall + 110} -470L${wall + 60} -440L${wall - 34} -480Z`,
        '#241A2A',
      )
    : '';
  const pieces = broken
    ? many(20, 6, ({ between }) => {
        // The pieces go up by the sine and come down by the square, and -10 is the lowest they
        // get, so that they do not sink into the ground.
        const part = from(HIT + 0.06, 0.95);
        const [way, up] = [between(-0.5, 1), between(60, 300)];
        return place(rect(-24, -15, 48, 30, between(0, 1) > 0.4 ? tone : dark, 4), {
          x: wall + 60 + way * 420 * part,
          y: Math.min(-10, -between(60, 420) - up * Math.sin(part * Math.PI) + 420 * part ** 2),
          turn: between(-400, 400) * part,
        });
      })
    : '';
  const lies = fly >= 1;
  return {
    drawing:
      bricks +
      hole +
      other.draw({
        x: fly > 0 ? mix(-120, 70, fly) : -120,
        y: fly > 0 ? -150 * Math.sin(Math.PI * Math.min(1, fly)) - 24 * fly : 0,
        flip: true,
        turn: 74 * fly,
        scale: lies ? 0.96 : 1,
        isAloft: fly > 0,
        pose: {
          face: fly > 0 ? 'pain' : 'worry',
          arms:
            fly > 0
              ? [
                  [70, 90],
                  [-110, -140],
                ]
              : undefined,
          legs:
            fly > 0
              ? [
                  [50, 20],
                  [10, -10],
                ]
              : STOOD,
        },
      }) +
      pieces +
      one.draw({
        x: -350 + 40 * from(HIT - 0.1, HIT),
        hands: [
          [mix(-280, -160, out), -one.tall * mix(0.62, 0.76, out)],
          [-380, -one.tall * 0.54],
        ],
        pose: {
          legs: legsBetween(STOOD, STRIDDEN, out),
          lean: 14 * out,
          face: out > 0.3 ? 'shout' : 'stern',
          gaze: 0.9,
          wind: 0.3 * out,
          wave: time * 3,
        },
      }) +
      clash(-150, -one.tall * 0.78, time < HIT ? 0 : 1 - from(HIT, HIT + 0.16), 1.2),
    view: { x: mix(-40, 60, from(HIT, 0.8)), y: -290, zoom: 1.1 },
    isAlone: true,
  };
}

/** Off their feet and onto the ground, both of them. */
function tackling(scene: Scene): Shown {
  const { from, time } = scene;
  const [[one], [other]] = sidesOf(scene) as unknown as [[Player], [Player]];
  const run = from(0, 0.34);
  // The leap lasts from 0.32 to 0.58, and the square makes the fall come late: at 0.45 fly is 0.5
  // and down 0.25, so the other has made 21 of the 84 of their turn.
  const fly = Math.min(1, Math.max(0, (time - 0.32) / 0.26));
  const down = fly ** 2;
  const isDown = fly >= 1;
  // The inner mix is the run-up to -150; the outer one carries on from wherever the run has got,
  // so the overlap from 0.32 to 0.34 makes no jump.
  const x = mix(mix(-620, -150, run), -90, fly);
  return {
    drawing:
      other.draw({
        x: mix(110, 20, fly),
        y: mix(0, -26, down),
        flip: true,
        turn: 84 * down,
        isAloft: fly > 0,
        pose: {
          face: fly > 0 ? 'pain' : run > 0.7 ? 'surprise' : 'calm',
          legs: [
            [20 + 30 * fly * (1 - down), 6],
            [-14, -10],
          ],
          arms: [
            [mix(20, 120, fly), mix(10, 150, fly)],
            [-mix(20, 100, fly), -mix(10, 130, fly)],
          ],
        },
      }) +
      one.draw({
        x,
        y: fly > 0 ? -70 - 90 * Math.sin(Math.PI * fly) + 20 * down : -16 * Math.abs(Math.sin(run * 14)),
        turn: fly > 0 ? mix(30, 78, fly) : 0,
        isAloft: fly > 0,
        hands:
          fly > 0
            ? [
                [mix(140, 190, fly), -mix(250, 110, down)],
                [mix(110, 160, fly), -mix(230, 70, down)],
              ]
            : undefined,
        pose: {
          lean: 16,
          legs:
            fly > 0
              ? [
                  [-8, -20],
                  [-26, -50],
                ]
              : stride(run * 2.6, 46),
          face: isDown ? 'grin' : 'shout',
          gaze: 0.9,
        },
      }) +
      clash(190, -mix(300, 90, down), fly <= 0 || isDown ? 0 : 1 - fly, 0.9),
    view: { x: mix(-60, 120, from(0.2, 0.6)), y: -240, zoom: 1.2 },
    isAlone: true,
  };
}

/**
 * The one who hits must be a person, but the other may be a thing, which is why the entries for
 * tackling and smashing test `to` for a person as well.
 */
const isBlow = (scene: Scene) => {
  const [[one], [other]] = sidesOf(scene) as unknown as [[Player?], [Player?]];
  return one?.isPerson === true && other !== undefined;
};

export const blows = {
  fight: [
    {
      when: (scene: Scene) =>
        isBlow(scene) &&
        scene.to[0]?.isPerson === true &&
        /\b(?:tackl|pounc)\w*|\bjumps? on\b/.test(scene.beat.told ?? ''),
      play: tackling,
    },
  ],
  strike: [
    {
      // Whatever passes here also passes isBlow alone, so this entry has to stand before striking
      // to be chosen where the first match wins.
      when: (scene: Scene) => isBlow(scene) && scene.to[0]?.isPerson === true && BREACHED.test(scene.beat.told ?? ''),
      play: smashing,
    },
    { when: isBlow, play: striking },
  ],
} satisfies import('.').Deeds;
