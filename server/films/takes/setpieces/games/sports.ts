/*
 * Draws the goal and the ball, which keeper.ts uses too, and plays a shot from run-up to
 * celebration. One ball position runs through the scoring scene: it carries the flight, and the
 * net bends towards it once it is in. Words about a miss or a slide on the knees decide early on
 * who follows: a shocked shooter, a heap of teammates, or a slider with mates behind.
 */
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, confetti, extra, going, shown } from '../kit';
import { shirtFor, stand, teamOf } from './team';

/** A ball and a goal. */

export const POST = 430;
/**
 * Minus is up, so the bar is 560 above the ground, and the posts stand at plus and minus `POST`.
 * keeper.ts builds its view from both.
 */
export const BAR = -560;
/** From in front, with its net behind: it gives way where a ball is in it. */
export function goal(ball: Point, bulge: number) {
  const give = (x: number, y: number) => {
    // Fades to nothing 210 away from the ball. A knot 105 off at full `bulge` gets 0.5, and so
    // moves 8 per cent of the way to the ball and 13 up.
    const near = Math.max(0, 1 - Math.hypot(x - ball[0], y - ball[1]) / 210) * bulge;
    return [x + (ball[0] - x) * 0.16 * near, y - 26 * near] as const;
  };
  const thread = (points: readonly (readonly [number, number])[]) =>
    line(points.map(([x, y], i) => `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join(''), '#FFFFFF', 3, {
      opacity: 0.62,
    });
  // Upright and level threads go through the same `give` points, so they still cross at the knots
  // when the net bends. The columns run from -384 to 381, inside the back frame.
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
/**
 * Gives back a real array, as `thread` has to map over the points. It is declared below `goal`, so
 * `goal` must not be called while the module is still loading.
 */
const times2 = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));

export const ball = ({ what }: Scene, [x, y]: Point, turn: number, size = 1) => {
  // A snowball or an apple is kicked as itself; a pancake, or nothing at all, becomes a football.
  const thing =
    what?.thing && /ball|^(?:apple|coconut|pumpkin|egg|orange|melon)/.test(what.name) ? what.thing : undefined;
  const name = thing && thing.name !== ('ball' as string) ? thing : ({ name: 'football' } as NonNullable<typeof thing>);
  // The shadow goes once the ball is 60 above the ground. The inner shift of 38, half of 76, comes
  // before the turn so that the ball spins on its middle.
  return (
    disc(x, y + 4, 34 * size, '#08160E', 7, { opacity: y > -60 ? 0.3 : 0 }) +
    place(place(propOf(name, 76), { y: 38 }), { x, y: y - 36, turn, scale: size })
  );
};

/** Somebody shoots, it is in, and the others come to them. */
export function scoring(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isMissed = /\b(?:miss(?:es|ed)?|over the (?:bar|goal)|wide|hits? the post)\b/.test(told);
  // With nobody in `by`, the footballer made up below may slide, hence the `true`. A miss rules it
  // out, and so does a shooter who is no person.
  const slides = /\bslid\w*|\bknees?\b/i.test(told) && !isMissed && (by[0]?.isPerson ?? true);
  const one = by[0] ?? extra('a footballer');
  const shirt = one.look?.described?.colour ?? shirtFor(one);
  const runs = from(0.02, 0.16);
  const fly = from(0.19, 0.36);
  const won = from(0.38, 0.48);
  const x = mix(-360, -190, runs);
  // A miss ends at -760, well over the bar. A goal goes in at 190, while the keeper dives to -70,
  // the other way.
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
  // Half a sine wave: the leg swings out to 80 degrees and is back by 0.3.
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
  const come = isMissed ? 0 : from(0.52, 0.8);
  const pile = teamOf(to, slides ? 2 : 4, shirt)
    .map((each, i) => {
      const side = i % 2 ? 1 : -1;
      // Each starts 0.12 later than the one before. The factor 1.5 makes up for it: the fourth
      // gets to 1.5 - 0.36 and so has arrived before `come` is 1.
      const own = Math.min(1, Math.max(0, come * 1.5 - i * 0.12));
      if (own <= 0) return '';
      // In here `goal` and `place` are plain numbers and hide the functions of those names.
      // Standing mates end at -96, 96, -180 and 180 around the scorer, those behind a slider at
      // -230 and -360.
      const goal = slides ? -230 - 130 * i : side * (96 + 84 * Math.floor(i / 2));
      const place = mix((slides ? -1 : side) * 760, goal, own);
      const isThere = own >= 1;
      return isThere
        ? each.draw({
            x: place,
            y: (slides ? -20 : 66) + i * 6 - 50 * Math.abs(Math.sin(clock * 4.4 + i)),
            flip: !slides && side > 0,
            hands:
              each.isPerson && !slides
                ? [
                    [0, -300],
                    [side * 20, -420],
                  ]
                : undefined,
            pose: slides ? postures.up(clock + i * 0.3, 1) : { face: 'cheer', lean: 10, gaze: 0.9 },
          })
        : going(each, { x: place, y: (slides ? -20 : 66) + i * 6, flip: !slides && side > 0 }, clock * 520, true, {
            face: 'cheer',
            arms: postures.up(clock, 1).arms,
          }).drawing;
    })
    .reverse()
    .join('');
  const isIn = fly >= 1 && !isMissed;
  const flag =
    line('M0 0V-330', '#F4F0EA', 13) +
    fill(
      `M0 -330Q60 ${-346 + 12 * Math.sin(clock * 6)} 130 ${-300 + 10 * Math.sin(clock * 6 + 1)}Q60 ${-270 + 10 * Math.sin(clock * 6)} 0 -240Z`,
      '#F2542E',
    );
  // The flight begins at (-70, 70), where the ball has lain, so it does not jump; after a miss it
  // is gone. Mates cover a standing shooter, but a slider is drawn over them.
  return shown(
    { ...scene, others: [] },
    place(stand(clock, isMissed ? 0 : from(0.32, 0.4), shirt), { y: -200 }) +
      place(goal([at[0], at[1] + 20], isIn ? 1 - 0.6 * from(0.4, 0.7) : 0), { y: -40, scale: 0.92 }) +
      keeper +
      (fly > 0 && fly < 1
        ? ball(scene, at, fly * 600, mix(1.1, 0.75, fly))
        : fly >= 1
          ? isMissed
            ? ''
            : ball(scene, [at[0], mix(at[1], -50, from(0.38, 0.5))], 0, 0.75)
          : ball(scene, [-70, 70], 0, 1.1)) +
      (slides && joy > 0.05 ? pile + sliding(one, clock, from(0.42, 0.74)) : shooter + pile) +
      (slides ? place(flag, { x: 330, y: 96 }) : '') +
      confetti(clock, joy),
    { left: -POST - 20, right: POST + 20, top: -640, low: 130 },
  );
}

/** On both knees over the wet grass, with arms as wide as they go. */
function sliding(one: Player, clock: number, part: number) {
  // Slows towards the end: halfway through `part`, three quarters of the slide are done, at x 7.5.
  const x = mix(-330, 120, 1 - (1 - part) ** 2);
  const spray = part < 0.98 ? 1 : 0;
  return (
    fill(
      `M${x - 420 * part} 112Q${x - 200 * part} 96 ${x} 100V120Q${x - 200 * part} 124 ${x - 420 * part} 118Z`,
      '#2E6A34',
      { opacity: 0.5 },
    ) +
    one.draw({
      x,
      y: 108,
      scale: 1.12,
      pose: {
        legs: [
          [34, -84],
          [16, -88],
        ],
        arms: [
          [112 + 8 * Math.sin(clock * 9), 124],
          [-112 - 8 * Math.sin(clock * 9), -124],
        ],
        lean: -16,
        nod: -12,
        face: 'cheer',
        wind: spray ? 0.7 : 0.1,
        wave: clock,
      },
    }) +
    (spray
      ? times(7, i => disc(x - 60 - i * 34, 104 - ((clock * 300 + i * 37) % 90), 9, i % 2 ? '#8AD46A' : '#D8F2FF'))
      : '')
  );
}
