/*
 * Draws one body moving another: carried, caught, lifted, rocked, pushed, dragged, tugged at or
 * pulled to land. The table at the end picks a player by tests on who takes part and on the told
 * words, and the player builds a frame from the scene's time. Walking players turn time into a
 * distance, and that distance into a phase for the legs, so feet and ground keep the same pace.
 * Where two figures touch, their hands and bodies are worked out from shared points; moving one of
 * them alone pulls the pair apart. The ground is at y 0 and up is negative.
 */
import { place } from '../../../../art/lib/svg';
import { type Pose, stride } from '../../people/actor';
import { held } from '../holding';
import { fill, line, mix, type Point, sway } from '../kit';
import type { Player, Scene, Shown } from '../stage';
import { striking } from './blows';
import { splashed } from './felled';

/** Whoever is in somebody's arms, on their back or held up high, and what is pushed, pulled and tugged at. */

const WALK = 330;

/** Somebody who lies in arms that are there: their head is to the right. */
function lain(one: Player, x: number, y: number, face: Pose['face'], swing = 0) {
  // The face also decides an arm: 'shut', which carrying passes for a sleeper, gives the second
  // arm other angles than an open face does. A new face for sleepers would need that test changed
  // too.
  return one.draw({
    x,
    y,
    flip: true,
    turn: 70 + swing,
    isAloft: true,
    hands: undefined,
    pose: {
      isAloft: true,
      face,
      nod: 30,
      legs: [
        [26, -52],
        [18, -64],
      ],
      arms: [[16, 44], face === 'shut' ? [-62, -70] : [-14, 20]],
    },
  });
}

/**
 * Either the flag or a word in the player's own text is enough. In dragging, this also decides
 * whether they are hauled along lying down.
 */
const isAsleep = ({ part, told }: Player) =>
  part.isAsleep === true || /\b(?:sleep\w*|asleep|unconscious|dead|wounded|fainted)\b/.test(told);
/**
 * Reads the beat and the texts of all players, so a fire told of anybody in the scene makes the
 * carrier run.
 */
const isHurried = ({ beat, players }: Scene) =>
  beat.isFast === true ||
  /\b(?:burning|fire|rescues?|saves?|runs?|escap\w*|danger)\b/.test(
    `${beat.told} ${players.map(({ told }) => told).join(' ')}`,
  );

/** In their arms, step by step. */
function carrying(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const [one, other] = [by[0]!, to[0]!];
  const isFast = isHurried(scene);
  const passed = time * seconds * (isFast ? 480 : 250);
  // One full step covers 330. In a scene of 4 seconds at the calm pace, half the time is a
  // distance of 500 and a step of about 1.5.
  const step = passed / WALK;
  // The absolute value makes two rises out of each full step, one for each foot.
  const bob = Math.abs(Math.sin(step * 2 * Math.PI)) * 7;
  // The bob is part of this height, and the hands and the carried body are both placed from it, so
  // they go up and down with the carrier.
  const y = -one.tall * 0.5 - bob;
  const size = other.high;
  const x = -20 - 10 * size;
  const asleep = isAsleep(other);
  // Indoors the distance is given as 0 while step still grows, so the legs go on walking but no
  // way is reported.
  return {
    drawing:
      one.draw({
        y: -bob,
        hands: [
          [x + 96 * size, y + 20],
          [x - 74 * size, y + 34],
        ],
        pose: {
          legs: stride(step, isFast ? 34 : 22),
          lean: -5,
          nod: 6,
          gaze: asleep ? 0.3 : 0.6,
          face: isFast ? 'stern' : 'tender',
          wind: isFast ? 0.3 : 0.1,
          wave: step,
        },
      }) +
      lain(other, x, y + 26 * size, asleep ? 'shut' : isFast ? 'worry' : 'tender', 2 * Math.sin(step * 2 * Math.PI)),
    passed: scene.isIndoors ? 0 : passed,
    view: { x: 30 + (scene.isIndoors ? 0 : 0), y: -one.tall * 0.56, zoom: mix(1.3, 1.45, time) },
    isAlone: true,
  };
}

/** Out of the air, into their arms. */
export function catching(scene: Scene): Shown {
  const { from, time } = scene;
  // The first of all named is the catcher and the second the one who falls, whether they are told
  // as two doers or as doer and goal.
  const [one, other] = [...scene.by, ...scene.to] as [Player, Player];
  // Squared, so that the fall speeds up: at 0.18 half the time is gone but a quarter of the way,
  // and at 0.36 they arrive.
  const fall = Math.min(1, time / 0.36) ** 2;
  // The knees and arms give way from 0.34, just before the landing, are lowest at 0.47 and are
  // back at 0.6. The body hangs on the same y, so it sinks with the arms.
  const dip = 30 * Math.sin(Math.PI * Math.min(1, Math.max(0, (time - 0.34) / 0.26)));
  const y = -one.tall * 0.5 + dip;
  const size = other.high;
  const x = -20 - 10 * size;
  const isCaught = fall >= 1;
  return {
    drawing:
      one.draw({
        hands: [
          [x + 110 * size, y + 20],
          [x - 80 * size, y + 34],
        ],
        pose: {
          legs: [
            [26 + dip * 0.7, 6 - dip * 0.5],
            [-20 + dip * 0.4, -14 - dip * 0.8],
          ],
          lean: -4,
          nod: isCaught ? 8 : -16,
          gaze: 0.5,
          face: isCaught ? (time > 0.6 ? 'tender' : 'squeeze') : 'fear',
        },
      }) +
      lain(
        other,
        x,
        mix(-1050, y + 26 * size, fall),
        isCaught ? (time > 0.6 ? 'love' : 'surprise') : 'scream',
        24 * (1 - fall),
      ),
    view: { x: 30, y: -one.tall * mix(0.8, 0.58, from(0.2, 0.5)), zoom: mix(1, 1.45, from(0.2, 0.7)) },
    isAlone: true,
  };
}

/** On their back, with both arms around their neck. */
function piggyback(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const [one, other] = [by[0]!, to[0]!];
  const passed = time * seconds * 300;
  const step = passed / WALK;
  const bob = Math.abs(Math.sin(step * 2 * Math.PI)) * 8;
  // This choice runs through the whole player: seat, hands, legs, layers and view each have a
  // version for the shoulders and one for the back.
  const isHigh = beat.pose === 'shoulders';
  const size = other.high;
  const [x, y] = isHigh ? [-8, -one.tall * 0.92 - bob] : [-112 * one.high, -one.tall * 0.54 - bob];
  // Uses act and not draw because the layers are needed one by one below.
  const rider = other.act({
    x,
    y,
    isAloft: true,
    hands: isHigh
      ? [
          [34, -one.tall - 4],
          [-34, -one.tall - 4],
        ]
      : [
          [50, -one.tall * 0.66],
          [30, -one.tall * 0.64],
        ],
    pose: {
      isAloft: true,
      lean: isHigh ? 0 : 9,
      face: 'laugh',
      legs: [
        [isHigh ? 60 : 74, -8],
        [isHigh ? 50 : 66, -14],
      ],
    },
  });
  // The first layer is left out. The body goes under the walker and the last layer over them,
  // which brings the arms round the neck to the front.
  const [, body, before] = rider.layers!();
  const walker = one.draw({
    y: -bob,
    hands: isHigh
      ? [
          [54, -one.tall * 0.62],
          [-50, -one.tall * 0.62],
        ]
      : [
          [26, -one.tall * 0.42],
          [-16, -one.tall * 0.42],
        ],
    pose: { legs: stride(step, 26), lean: isHigh ? 0 : 13, gaze: 0.7, face: 'glad' },
  });
  const cloth = other.look?.legs ?? '#3A3A5A';
  // Where the thighs come over the shoulders. It holds the same bob as the walker, or the legs
  // would slide on the chest.
  const seat = -one.tall * 0.74 - bob;
  // On the shoulders the rider's body is hidden behind the walker, so the lower legs are drawn
  // again in front. For a walker 500 tall and a rider of high 1, without bob, they reach from -370
  // to -274, and the walker's hands at -310 lie on them.
  const leg = (side: number) =>
    line(`M${side * 44} ${seat}L${side * 52} ${seat + 96 * size}`, cloth, 40 * size) +
    fill(`M${side * 52 - 20} ${seat + 92 * size}h44v${26 * size}h-44Z`, other.look?.shoes ?? '#2A2230');
  // On the back no legs are added, as the rider's own stay behind the walker.
  return {
    drawing: isHigh ? body! + walker + leg(1) + leg(-1) + before! : body! + walker + before!,
    passed: scene.isIndoors ? 0 : passed,
    view: { x: 0, y: -one.tall * (isHigh ? 0.78 : 0.6), zoom: isHigh ? 1.05 : mix(1.25, 1.4, time) },
    isAlone: true,
  };
}

/** Up high, and round. */
export function aloft(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const [one, other] = [by[0]!, to[0]!];
  const up = from(0.08, 0.36);
  // Multiplied by up, so the swinging starts from nothing as they leave the ground instead of with
  // a jerk.
  const round = Math.sin(time * seconds * 2.4) * up;
  // From standing height to above the lifter's head: for a lifter of 500 and a child of 300 it
  // goes from -132 to -450.
  const hip = -mix(other.tall * 0.44, one.tall * 0.9, up);
  const x = mix(140, 84, up) + 16 * round;
  // Taken from the lifted body, swing included, so that the lifter's hands follow it all the way.
  const hand: Point = [x, hip - 24];
  return {
    drawing:
      other.draw({
        x,
        y: hip,
        flip: true,
        turn: 9 * round,
        isAloft: true,
        pose: {
          isAloft: true,
          face: 'laugh',
          legs: [
            [mix(7, -24, up) + 12 * round, mix(3, -66, up)],
            [mix(-7, -34, up), mix(-3, -58, up)],
          ],
          arms: [
            [mix(30, 116, up), mix(20, 140, up)],
            [mix(-20, -116, up), mix(-10, -140, up)],
          ],
          wind: 0.3 * up,
          wave: time * 3,
        },
      }) +
      one.draw({
        x: -46,
        hands: [
          [hand[0] + 10, hand[1]],
          [hand[0] - 22 * other.high, hand[1] + 8],
        ],
        pose: {
          nod: -12 * up,
          gaze: 0.6,
          face: 'laugh',
          legs: [
            [14, 4],
            [-14, -6],
          ],
        },
      }),
    view: { x: 10, y: -one.tall * mix(0.56, 0.82, up), zoom: mix(1.2, 0.98, up) * Math.min(1, 540 / one.tall) },
    isAlone: true,
  };
}

/** Rocked in both arms. */
function cradling(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const one = by[0]!;
  // What is told as the object comes first, then the goal; the test in carries makes sure that one
  // of them is there.
  const baby = scene.what ?? scene.to[0]!;
  const rock = sway((time * seconds) / 2.6);
  const x = 20 + 12 * rock;
  // The absolute value lowers the arms a little at both ends of the swing, so the path is an arc
  // and not a line.
  const y = -one.tall * 0.6 + 3 * Math.abs(rock);
  // Things are brought to between 96 and 150, whatever their size: one of 60 is enlarged to 96,
  // one of 400 shrunk to 150.
  const high = Math.min(150, Math.max(96, baby.tall));
  // People are shrunk but not enlarged: 300 tall gives a scale of 0.5, and 120 tall stays as it
  // is.
  const small = baby.isPerson
    ? baby.draw({
        x: x + 6,
        y: y + 12,
        scale: 150 / Math.max(150, baby.tall),
        flip: true,
        turn: 70 + 4 * rock,
        isAloft: true,
        pose: {
          isAloft: true,
          face: 'shut',
          legs: [
            [30, -40],
            [24, -50],
          ],
        },
      })
    : baby.draw({
        x: x - (baby.name === 'baby' ? 62 : 0),
        y: y + (baby.name === 'baby' ? 20 : 46),
        scale: high / baby.tall,
        turn: (baby.name === 'baby' ? 64 : 0) + 4 * rock,
        isAloft: true,
      });
  const seen = one.act({
    hands: [
      [x + 58, y + 26],
      [x - 34, y + 40],
    ],
    pose: { nod: 15 + 2 * rock, gaze: 0.4, lean: 2.4 * rock, face: 'tender', eyes: [0.2, 0.9] },
  });
  const [behind, body, before] = seen.layers!();
  // The small one goes between the body and the last layer, so it lies before the chest and under
  // the arms.
  return {
    drawing: behind! + body! + small + before!,
    view: { x: 10, y: -one.tall * 0.72, zoom: mix(1.9, 2.2, scene.from(0, 1)) },
    isNear: true,
    isAlone: true,
  };
}

/** With all their weight against it, and it moves; or they drag it behind them. */
function pushing(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const load = to[0]!;
  const isBack = beat.way === 'back' || /\b(?:pull|drag|tow|haul)\w*\b/.test(beat.told ?? '');
  // Heavy loads move at 130 a second and others at 220; step follows the distance, so the legs
  // slow down too.
  const isHeavy = load.high > 0.9 || load.isPerson;
  const passed = time * seconds * (isHeavy ? 130 : 220);
  const step = passed / 230;
  // The hands go no higher than 330, even on a load that towers over them.
  const top = -Math.min(load.tall * 0.78, 330);
  const jerk = 5 * Math.sin(step * 4 * Math.PI);
  const edge = load.isPerson ? 40 : load.wide / 2;
  const doers = by.filter(one => one.isPerson).slice(0, 3);
  const middle = Math.min(240, edge);
  // Moves the load off the middle to make room for the people: to the right when pushed, to the
  // left when pulled.
  const at = isBack ? -middle * 0.6 : middle * 0.8;
  // Counts from the load's edge, and each further helper stands 120 behind. A load 400 wide is
  // pushed at 160, with people at -152 and -272; pulled it is at -120, with people at 208 and 328.
  const near = (i: number) => (isBack ? at + edge + 128 + i * 120 : at - edge - 112 - i * 120);
  const people = doers
    .map((one, i) => {
      const x = near(i);
      const way = isBack ? -1 : 1;
      // Reaches back to the load: for a puller of high 1 at 208 the hand is at 80, exactly its
      // right edge. Of the two heights max takes the lower one, so small people don't reach above
      // their shoulders.
      const hand: Point = [x + way * 128 * one.high, Math.max(top, -one.tall * 0.72)];
      return one.draw({
        x,
        hands: isBack ? [[x - 60, hand[1] + 40], hand] : [[hand[0] + 8, hand[1] - 10], hand],
        pose: { lean: isBack ? 14 : 24, legs: stride(step + i * 0.4, 30), face: 'squeeze', gaze: 0.7 },
      });
    })
    .join('');
  const stuff = load.isPerson
    ? load.draw({
        x: at + jerk,
        hands: [undefined, isBack ? [at + 100, -load.tall * 0.62] : undefined],
        pose: {
          lean: isBack ? -12 : 8,
          legs: isBack
            ? [
                [34, 22],
                [10, 0],
              ]
            : stride(step, 18),
          face: 'worry',
          gaze: isBack ? 0.6 : -0.6,
        },
      })
    : load.draw({ x: at + jerk });
  return {
    drawing: stuff + people,
    passed: scene.isIndoors ? 0 : passed,
    view: {
      x: (at + near(0)) / 2,
      y: -Math.max(250, load.tall * 0.45),
      zoom: Math.min(1.3, 620 / Math.max(480, load.tall, load.wide * 0.8)),
    },
    isAlone: true,
  };
}

/** By the arm, whether they want to or not; whoever can't walk is dragged over the ground. */
function dragging(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const [one, other] = [by[0]!, to[0]!];
  // Decides between two different pictures. The hurt one lies to the left while the other faces
  // them and walks backwards, hence the flip and the negative step; otherwise both are on their
  // feet and one leans away.
  const isHurt = isAsleep(other);
  const passed = time * seconds * (isHurt ? 110 : 190);
  const step = passed / 230;
  // Both figures get this one point as a hand. For two who stand, the smaller one sets its height,
  // so that neither has to reach too far.
  const grip: Point = isHurt ? [84, -130 * one.high] : [0, -Math.min(one.tall, other.tall) * 0.56];
  // Moves the body of the dragged one and not the grip, so the arms give and stretch while the
  // hands stay together.
  const jerk = 6 * Math.sin(step * 4 * Math.PI);
  return {
    drawing:
      (isHurt
        ? other.draw({
            x: -450 + jerk,
            y: -34,
            turn: 78,
            isAloft: true,
            hands: [grip, [grip[0] - 14, grip[1] + 16]],
            pose: {
              face: 'tired',
              legs: [
                [8, 4],
                [-6, -12],
              ],
              nod: -16,
            },
          })
        : other.draw({
            x: -150 + jerk,
            hands: [grip, [-240, -other.tall * 0.62]],
            pose: {
              lean: -16,
              legs: [
                [38, 24],
                [8, -4],
              ],
              face: 'worry',
              gaze: 0.6,
            },
          })) +
      one.draw({
        x: isHurt ? 210 : 150,
        flip: isHurt,
        hands: isHurt ? [grip, [grip[0] + 12, grip[1] + 12]] : [[210, -one.tall * 0.5], grip],
        pose: { lean: isHurt ? -9 : 17, legs: stride(isHurt ? -step : step, 30), face: 'squeeze', gaze: 0.8 },
      }),
    passed: scene.isIndoors ? 0 : passed,
    view: { x: isHurt ? -70 : -20, y: -270, zoom: mix(1.2, 1.34, time) },
    isAlone: true,
  };
}

/** One hangs from the edge, and the other has them by the hand. */
function pullingUp(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const [one, other] = [by[0]!, to[0]!];
  const up = from(0.35, 0.85);
  // The trembling dies away as up grows, so nobody shakes once they are on top.
  const strain = 5 * Math.sin(time * seconds * 9) * (1 - up);
  // A cliff ends where it is drawn.
  const edge = scene.ground === 'cliff' ? 330 : 60;
  // Both hold this point. With the edge at 60 it goes from 116 across and 60 below the ground to
  // -60 across and 190 above it.
  const hand: Point = [mix(edge + 56, edge - 120, up), mix(60, -190, up) + strain];
  // At first the hip hangs 250 below the hand, for a high of 1, and takes over its trembling; at
  // the end it depends on their size alone.
  const hip = mix(hand[1] + 250 * other.high, -210 * other.high, up);
  const isUp = up > 0.97;
  // Cliff ground brings its own edge, so rock and rim are drawn here for other grounds only, and
  // before the figures, so that these stay visible.
  return {
    drawing:
      (scene.ground === 'cliff'
        ? ''
        : fill(
            `M-1800 0H${edge}L${edge + 20} 40L${edge - 14} 150L${edge + 12} 320L${edge - 40} 1400H-1800Z`,
            '#7A6A7C',
          ) + fill(`M-1800 -8H${edge + 8}V34H-1800Z`, '#A89CA8')) +
      other.draw({
        x: mix(edge + 84, edge - 50, up),
        y: hip,
        flip: true,
        isAloft: true,
        hands: [hand, up > 0.5 ? [edge - 10, -10] : undefined],
        pose: {
          isAloft: true,
          face: isUp ? 'tender' : 'fear',
          nod: -10 * (1 - up),
          lean: 22 * up,
          legs: [
            [mix(12, 70, up) + 16 * Math.sin(time * seconds * 5) * (1 - up), mix(-14, -30, up)],
            [mix(-16, 40, up), mix(-40, -60, up)],
          ],
          arms: [
            [150, 170],
            [-20, 10],
          ],
        },
      }) +
      one.draw({
        x: mix(edge - 96, edge - 230, up),
        hands: [hand, [hand[0] - 14, hand[1] - 10]],
        pose: {
          lean: mix(46, 4, up),
          legs: [
            [mix(84, 60, up), 2],
            [6, -84],
          ],
          face: up > 0.95 ? 'glad' : 'squeeze',
          gaze: 0.8,
          nod: 14 * (1 - up),
        },
      }),
    view: { x: edge - 40, y: mix(-90, -190, up), zoom: 1.2 },
    isAlone: true,
  };
}

/** Both want it, and neither lets go. */
function tugging(scene: Scene): Shown {
  const { by, to, what, time, seconds } = scene;
  // Whoever is named on both sides counts once, and a person who is the prize doesn't pull.
  const all = [...by, ...to.filter(one => !by.includes(one) && one !== what)].filter(one => one.isPerson);
  // With an odd number the left side gets one more: three people make two against one.
  const half = Math.ceil(all.length / 2);
  const [left, right] = [all.slice(0, half), all.slice(half)];
  // A slow swing of 46 with a quick tremble of 8 on top. Rope, grips and prize all add the same
  // value, so they move as one.
  const pull = 46 * Math.sin(time * seconds * 2.3) + 8 * Math.sin(time * seconds * 17);
  // The shortest sets the height for all, which keeps the rope level and within everybody's reach.
  const low = Math.min(...all.map(({ tall }) => tall));
  const y = -low * 0.58;
  // More than two people need a rope whatever the prize is, since they can't all get a hand on it.
  const isRope = !what || what.name === 'rope' || all.length > 2;
  const gap = isRope ? 190 : 100;
  const team = (some: readonly Player[], flip: boolean) =>
    some
      .slice(0, 3)
      .map((one, i) => {
        const way = flip ? -1 : 1;
        // The teams mirror each other through way. On a rope the first grip on the left is at
        // -104.5 and the next at -254.5, before pull is added.
        const grip: Point = [-way * (gap * 0.55 + i * 150) + pull, y];
        const x = grip[0] - way * 138 * one.high;
        return one.draw({
          x,
          flip,
          hands: [grip, [grip[0] - way * 26, y + 8]],
          pose: {
            lean: -17 + 0.1 * way * pull,
            legs: [
              [52, 34],
              [10, -10],
            ],
            face: 'squeeze',
            gaze: 0.8,
          },
        });
      })
      .join('');
  // Reaches 330 beyond the first grip, which is enough for the third in the team, whose other hand
  // is 326 from it.
  const rope = isRope
    ? line(`M${-gap * 0.55 - 330 + pull} ${y + 6}L${gap * 0.55 + 330 + pull} ${y + 6}`, '#C89A5E', 13)
    : '';
  // A real prize hangs in the middle; with a plain rope a red cloth marks the middle instead, so
  // one can see who is winning.
  const prize =
    what && what.name !== 'rope'
      ? place(held(what, { size: 1.5 }).drawing, { x: pull, y: y + 30, scale: 1.31, turn: pull * 0.16 })
      : isRope
        ? fill(`M${pull - 14} ${y}h28l-4 60h-20Z`, '#D8343E')
        : '';
  return {
    drawing: rope + team(left, false) + team(right, true) + prize,
    view: { x: pull * 0.4, y: -low * 0.54, zoom: all.length > 2 ? 1.05 : mix(1.35, 1.5, time) },
    isAlone: true,
  };
}

/** Out of the water, onto the land. */
function fishedOut(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const one = by[0]!;
  const other = scene.what ?? scene.to[0]!;
  const up = from(0.3, 0.8);
  const hand: Point = [mix(150, 70, up), mix(-20, -150, up)];
  // Drawn twice, behind the swimmer and again lower down in front of them, so that they seem to be
  // in the water. The front one goes at 0.75, when they are nearly out, or it would cover them on
  // land.
  const pool = (y: number) =>
    fill(`M110 ${y + 40}Q180 ${y - 16} 340 ${y - 8}T900 ${y - 16}H1700V900H70Q50 ${y + 120} 110 ${y + 40}Z`, '#3E92C4');
  const wet = splashed(270, 40, (time * seconds * 0.8) % 1, 0.5 * (1 - up));
  // Waits for nearly the end of the pull, so the fear gives way to tiredness only when they are on
  // the ground.
  const isLying = up > 0.98;
  return {
    drawing:
      pool(20) +
      other.draw({
        x: mix(270, 150, up),
        y: mix(190, -30, up),
        flip: true,
        isAloft: true,
        turn: mix(0, 64, up),
        hands: [hand, undefined],
        pose: {
          isAloft: true,
          face: isLying ? 'tired' : 'fear',
          legs: [
            [14, -10],
            [-8, -24],
          ],
          arms: [
            [120, 150],
            [-60, -30],
          ],
        },
      }) +
      (up < 0.75 ? pool(66) : '') +
      wet +
      one.draw({
        x: mix(20, -90, up),
        hands: [hand, [hand[0] - 18, hand[1] + 6]],
        pose: {
          lean: mix(38, 6, up),
          legs: [
            [mix(60, 50, up), -10],
            [-10, -46],
          ],
          face: up > 0.9 ? 'worry' : 'squeeze',
          gaze: 0.8,
        },
      }),
    view: { x: 90, y: -200, zoom: 1.2 },
    isAlone: true,
  };
}

const PULLED = /\b(?:pull|drag|tow|haul|lead|yank|tug)\w*\b/;
/**
 * Also false for an empty list and for somebody who would be carrying themselves, so the players
 * can take by[0] and to[0] as given.
 */
const isTwo = ({ by, to }: Scene) => by[0]?.isPerson === true && to[0]?.isPerson === true && by[0] !== to[0];
const isPose = (name: RegExp) => (scene: Scene) => isTwo(scene) && name.test(scene.beat.pose ?? '');
/**
 * Needs a place to fall from and a word of saving: on a roof, 'pulls her up' passes and 'pulls her
 * along' doesn't.
 */
const isHanging = (scene: Scene) =>
  isTwo(scene) &&
  (/^(?:cliff|roof|gorge|balcony)$/.test(scene.ground) ||
    /\b(?:edge|cliff|ledge|roof)\b/.test(scene.beat.told ?? '')) &&
  /\b(?:up|sav\w+|rescu\w+|back)\b/.test(scene.beat.told ?? '');

/**
 * Tests overlap, and the narrow ones stand before the broad ones. Two people at a cliff pass isTwo
 * as well as isHanging, so with the order turned round the rescue would become plain carrying.
 */
export const carries = {
  haul: [
    { when: isPose(/^aloft$/), play: aloft },
    { when: isPose(/^(?:back|shoulders)$/), play: piggyback },
    { when: isHanging, play: pullingUp },
    { when: isTwo, play: carrying },
  ],
  rescue: [
    { when: isHanging, play: pullingUp },
    { when: isTwo, play: carrying },
  ],
  cradle: [
    { when: ({ by, what, to }: Scene) => by[0]?.isPerson === true && (what ?? to[0]) !== undefined, play: cradling },
  ],
  push: [
    { when: isHanging, play: pullingUp },
    {
      when: (scene: Scene) => isTwo(scene) && /\bon (?:his|her|their|its) back\b/.test(scene.beat.told ?? ''),
      play: piggyback,
    },
    {
      // Two people who pass neither this nor the tests above it go on to striking, with a copy of
      // the beat whose pose is 'push', so the scene itself stays unchanged. Loads that aren't
      // people are left for pushing.
      when: (scene: Scene) => isTwo(scene) && (scene.beat.way === 'back' || PULLED.test(scene.beat.told ?? '')),
      play: dragging,
    },
    { when: isTwo, play: scene => striking({ ...scene, beat: { ...scene.beat, pose: 'push' } }) },
    { when: ({ by, to }: Scene) => by[0]?.isPerson === true && to[0] !== undefined && to[0] !== by[0], play: pushing },
  ],
  tug: [{ when: ({ by, to }: Scene) => [...by, ...to].filter(one => one.isPerson).length > 1, play: tugging }],
  hoist: [
    {
      // Needs the rescued person as the object and water as the way; the goal alone isn't enough
      // here, though the player could fall back on it.
      when: ({ by, what, beat }: Scene) => by[0]?.isPerson === true && what?.isPerson === true && beat.way === 'water',
      play: fishedOut,
    },
  ],
} as import('.').Deeds;
