/*
 * Draws two playground scenes, worked out afresh from the clock and the scene's time, with nothing
 * kept between frames. On the trampoline, bodies and mat follow the same bounce rhythm, which is
 * written out in both places and has to stay equal. On the swing, the rider sits on the moving
 * seat until time 0.5 and then, if the text has them jump off or land, flies a fixed path to the
 * spot where the goal is drawn.
 */
import { disc, line, mix, type Point, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { puff } from '../../ways';
import { clockOf, isUpright, onlookers, passerby, seenAs, shown } from '../kit';

/** Trampolines, swings and whatever else is there for fun. */

const FAMILY = (nth: number) => passerby([3, 6, 4][nth % 3]!);

/** Up, higher, and over once; those around them can't believe it. */
export function bouncing(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const high = isUpright(scene) ? 560 : 330;
  const mat = -150;
  const jumper = (one: Player, i: number) => {
    // Half a bounce apart, so neighbours are not at the top together: when the first is up, the
    // second is on the mat.
    const beat = clock * 0.86 + i * 0.5;
    const part = beat % 1;
    // A parabola: 0 on the mat, 1 at the top, and already 0.75 a quarter of the way through.
    const up = 4 * part * (1 - part);
    const grown = mix(0.45, 1, Math.min(1, clock / 2.4));
    const size = one.isPerson ? 1 : seenAs(one, 260, 460);
    const flip = i === 0 ? from(0.52, 0.72) : 0;
    const half = (one.tall * size) / 2;
    const x = (i - (by.length - 1) / 2) * 190;
    // Below an `up` of 0.2 they sink into the mat, by 34 at the very bottom. `grown` lets the
    // bounces rise from 0.45 to full height over the first 2.4 of the clock.
    const y = mat + 34 * Math.max(0, 1 - up * 5) - high * grown * up;
    const turn = 360 * flip;
    const a = (turn * Math.PI) / 180;
    // A turn pivots on the drawn point, so that point is carried round the middle of the body.
    // With `half` at 200 and a turn of 180 it sits 400 above its usual place, and the middle has
    // not moved.
    return one.draw({
      // Around their middle.
      x: x - Math.sin(a) * half,
      y: y - half + Math.cos(a) * half,
      turn,
      scale: size,
      isAloft: true,
      pose: {
        isAloft: false,
        arms: [
          [mix(40, 150, up), mix(60, 168, up)],
          [mix(-40, -150, up), mix(-60, -168, up)],
        ],
        legs:
          up > 0.35
            ? [
                [34, -30],
                [-30, -62],
              ]
            : [
                [10, 4],
                [-10, -6],
              ],
        face: up > 0.3 ? 'laugh' : 'cheer',
        wind: 0.5 * (0.5 - part),
      },
    });
  };
  // The first jumper's `up` once more, times 5: the mat is pressed only while that one is at the
  // bottom, whatever the others do.
  const dip = Math.max(0, 1 - 4 * ((clock * 0.86) % 1) * (1 - ((clock * 0.86) % 1)) * 5);
  const trampoline =
    line('M-330 -150L-360 10M330 -150L360 10M-150 -120L-170 30M150 -120L170 30', '#5A6478', 16) +
    disc(0, -150, 372, '#2E6BC8', 70) +
    disc(0, -152, 322, '#20222E', 54) +
    disc(0, -146 + 22 * dip, 180, '#2E3242', 30 + 10 * dip);
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-330, 330] : [-520, -390, 430],
      y: -60,
      scale: 0.95,
      how: from(0.5, 0.6) > 0.2 ? 'cheer' : 'clap',
      part: 1,
      who: FAMILY,
    }) +
      trampoline +
      by.slice(0, 3).map(jumper).join(''),
    { left: isUpright(scene) ? -430 : -600, right: isUpright(scene) ? 430 : 600, top: mat - high - 470, low: 60 },
  );
}

/** To and fro; who jumps off lands where the wish wants it. */
export function swinging(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const one = by[0]!;
  // Needs a verb with a direction, or a landing: "jumps off" counts, "jumps high" does not.
  const jumps = /\b(?:jump|leap|fl(?:y|ies)|fall|let)s? (?:go|off|out|down|away)\b|\bland(?:s|ed)?\b/.test(told);
  const leaves = 0.5;
  const [top, long] = [-700, 470];
  // Reaches 24 degrees at first and 52 once the clock has got to 2.
  const swing = (at: number) => -mix(24, 52, Math.min(1, at / 2)) * Math.cos(at * 2.6);
  const isOff = jumps && scene.time > leaves;
  // Left empty, the swing calms down to a fifth of its reach, which it has at time 0.9.
  const angle = swing(clock) * (isOff ? Math.max(0.2, 1 - (scene.time - leaves) * 2) : 1);
  // A point `long` below the bar: 0 degrees gives (0, -230), 46 degrees about (338, -374).
  const at = (degrees: number): Point => [
    long * Math.sin((degrees * Math.PI) / 180),
    top + long * Math.cos((degrees * Math.PI) / 180),
  ];
  const seat = at(angle);
  const frame = line(`M-300 0L-230 ${top}L-160 0M300 0L230 ${top}L160 0M-240 ${top}H240`, '#C8503C', 20);
  const ropes =
    line(`M-34 ${top}L${seat[0] - 30} ${seat[1]}M34 ${top}L${seat[0] + 30} ${seat[1]}`, '#5A4634', 7) +
    place(line('M-52 0H52', '#8A5A34', 16), { x: seat[0], y: seat[1], turn: -angle });
  const size = one.isPerson ? Math.min(1.1, 440 / one.tall) : seenAs(one, 230, 330);
  const fly = from(leaves, leaves + 0.2);
  const landed = from(0.7, 0.76);
  const [goal] = to;
  const start = at(46);
  // Starts from the 46 degree point, not from wherever the seat is, and ends at (350, 20). Puddle
  // and splash use the same 350, so these belong together.
  const place0: Point = [mix(start[0], 350, fly), mix(start[1], 20, fly) - 210 * Math.sin(fly * Math.PI)];
  const rider = isOff
    ? one.draw({
        x: place0[0],
        y: place0[1] + (one.isPerson ? 10 : 0),
        scale: size,
        isAloft: fly < 1,
        pose:
          landed > 0.2
            ? {
                arms: [
                  [120, 150],
                  [-120, -150],
                ],
                legs: [
                  [60, -40],
                  [-50, 30],
                ],
                face: 'laugh',
                lean: -6,
              }
            : {
                arms: [
                  [130, 150],
                  [-130, -150],
                ],
                legs: [
                  [60, 20],
                  [30, -20],
                ],
                face: 'cheer',
                wind: 0.6,
              },
      })
    : one.draw({
        x: seat[0],
        y: seat[1] + (one.isPerson ? 12 : 30),
        scale: size,
        turn: -angle * 0.55,
        isAloft: true,
        hands: one.isPerson
          ? [
              [seat[0] + 32, seat[1] - 150],
              [seat[0] - 28, seat[1] - 150],
            ]
          : undefined,
        pose: {
          isAloft: true,
          legs: [
            [84, 84 - angle],
            [78, 60 - angle],
          ],
          face: 'laugh',
          wind: angle / 60,
          lean: -angle * 0.2,
        },
      });
  const splash =
    landed > 0 && goal && /puddle|water|pond|mud|leaf|snow|hay/.test(goal.name + goal.noun)
      ? times(12, i => {
          // Fans the drops over the upper half, from just above the right to just above the left;
          // the squared term further down pulls them back to the ground.
          const a = -Math.PI * (0.08 + (0.84 * i) / 11);
          const own = from(0.7, 0.92);
          return disc(
            350 + 270 * own * Math.cos(a),
            20 + 330 * own * Math.sin(a) + 360 * own * own,
            15 * (1 - own * 0.6),
            '#BFE6FA',
          );
        })
      : '';
  // "So high that she touches the clouds"
  const cloud = /\bclouds?\b/.test(scene.beat.told ?? '')
    ? [-1, 1]
        .map(side => puff(side * 400, top + 210 + 8 * Math.sin(scene.time * 9 + side), 130, '#FFFFFF', 0.95))
        .join('')
    : '';
  // A goal without a thing of its own becomes a puddle; other things are kept to a height of 200.
  const puddle = goal
    ? goal.name === 'puddle' || !goal.thing
      ? disc(350, 26, 150, '#8ECBEA', 26)
      : place(propOf(goal.thing, Math.min(goal.tall, 200)), { x: 350, y: 40 })
    : '';
  return shown(
    scene,
    onlookers(scene, {
      xs: [-420],
      y: -30,
      scale: 0.95,
      to: 0,
      how: landed > 0.2 ? 'laugh' : 'look',
      part: Math.max(0.4, landed),
      who: FAMILY,
    }) +
      frame +
      ropes +
      puddle +
      rider +
      cloud +
      splash,
    { left: isUpright(scene) ? -430 : -520, right: jumps ? 520 : 430, top: top - 40, low: 70 },
  );
}
