/*
 * Draws two boxing pictures: a fighter at a hanging bag, and a knockout with a referee and
 * spectators. The bag's blows repeat with the clock, while the knockout runs once along the
 * scene's time, from the blow through the fall to the count. Both put the fighters together
 * through gloved, join the layers as SVG and pass them to shown with a frame that is narrower for
 * upright pictures. They hand shown a copy of the scene with others emptied; the knockout places
 * its onlookers itself from the full scene.
 */
import { within } from '../../../easing';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { type Player, type Put, playerOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, extra, isUpright, onlookers, shown } from '../kit';
import { GUARD, gloved, RED, ropes } from './ring';

/** Blows: at a bag, and at a chin. */

/** One after the other, and the bag swings away each time. */
export function bagging(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // Matches whole words in lower case: "bursts" or "rips" tears the bag, "ripped" doesn't.
  const bursts = /\b(?:burst\w*|rips?|breaks?|tears?|flies off|off the (?:chain|hook)|explod\w*)\b/.test(told);
  // There are 2.3 blows per unit of clock. The whole part picks the hand and the fraction is the
  // progress of that blow: at clock 1, beats is 2.3, so left is false and own is 0.3.
  const beats = clock * 2.3;
  const own = beats % 1;
  const left = Math.floor(beats) % 2 === 1;
  // The glove is out by 0.22 of a beat, stays there until 0.3 and is back by 0.7, which leaves a
  // rest before the other hand goes.
  const hit = own < 0.3 ? within(own, 0, 0.22) : 1 - within(own, 0.3, 0.7);
  // The bag starts to swing at 0.2, just as the glove arrives, is furthest out with 15 degrees at
  // 0.6 and hangs straight again at 1, so the next beat joins without a jump. The second term adds
  // a slow lean of up to 3 degrees over the scene.
  const swing = 15 * Math.sin(Math.min(1, Math.max(0, own - 0.2) / 0.8) * Math.PI) + 3 * from(0.2, 0.9);
  const x = -150;
  const bag: Point = [210, -900];
  const far = one.tall * 0.74;
  const target: Point = [x + 235, -far + 8];
  const rest: readonly [Point, Point] = [
    [x + 96, -far - 24],
    [x + 62, -far - 34],
  ];
  // Hand 0 strikes on even beats and hand 1 on odd ones; the other stays at its rest position
  // because its part is 0.
  const hand = (i: number): Point => {
    const part = left === (i === 1) ? hit : 0;
    return [mix(rest[i]![0], target[0], part), mix(rest[i]![1], target[1], part)];
  };
  const seen = gloved(one, {
    x,
    y: 40 - 8 * Math.abs(Math.sin(beats * Math.PI)),
    hands: [hand(0), hand(1)],
    pose: {
      legs: [
        [30, 0],
        [-26, -16],
      ],
      lean: 5 + 10 * hit,
      gaze: 0.95,
      face: hit > 0.5 ? 'furious' : 'stern',
      wind: 0.2,
      wave: clock,
    },
  });
  // Although this is a ramp, it is used as a yes or no: the tear and the sand appear as soon as it
  // is above 0, and without a matching word it stays 0.
  const torn = bursts ? from(0.62, 0.66) : 0;
  const sand = torn
    ? times(16, i => {
        // Sixteen grains share one falling loop. Squaring the part makes them speed up: halfway
        // through they have dropped 105 of 420.
        const part = (clock * 0.9 + i / 16) % 1;
        return disc(110 - 90 * part * Math.sin(i * 4), 560 + 420 * part ** 2, 13, '#E0C080', 9);
      })
    : '';
  // The sack is drawn below its own origin, the point it hangs from, so the turn swings it like a
  // pendulum. The minus sign sends the lower end to the right, away from the boxer. Tear and sand
  // are inside and swing along.
  const sack = place(
    line('M-34 150L0 0L34 150', '#9AA0B0', 9) +
      line('M0 0V-900', '#9AA0B0', 11) +
      rect(-92, 148, 184, 620, '#A8302E', 40) +
      rect(20, 148, 72, 620, '#7E2024', 34) +
      rect(-92, 230, 184, 26, '#F4EEE4') +
      rect(-92, 640, 184, 26, '#F4EEE4') +
      (torn ? fill('M-40 420L10 380L36 470L84 520L10 540L-30 500Z', '#2A1014') + sand : ''),
    { x: bag[0], y: bag[1], turn: -swing },
  );
  const burst =
    hit > 0.75
      ? place(
          times(8, i => {
            const a = (i / 8) * Math.PI * 2;
            return line(
              `M${(56 * Math.cos(a)).toFixed(0)} ${(56 * Math.sin(a)).toFixed(0)}L${(100 * Math.cos(a)).toFixed(0)} ${(100 * Math.sin(a)).toFixed(0)}`,
              '#FFF0B0',
              10,
            );
          }),
          { x: target[0] + 24, y: target[1] },
        )
      : '';
  return shown({ ...scene, others: [] }, sack + seen.drawing + burst, {
    left: isUpright(scene) ? -390 : -540,
    right: isUpright(scene) ? 390 : 540,
    top: -720,
    low: 90,
  });
}

/** A blow that one sees coming, a fall like that of a tree, and somebody who counts. */
export function knockout(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  // The first of by is the one who goes down; the winner is the first of to, or a made-up boxer if
  // there is none.
  const winner = to[0] ?? extra('a strong boxer in blue shorts');
  // Giants fit into the ring, too, and one sees their face.
  const loser = playerOf({ ...by[0]!, high: Math.min(by[0]!.high, 1.4) });
  // The fall begins at 0.39, exactly when the blow has landed. Shifting one without the other
  // makes him drop too early or stand there after being hit.
  const hit = within(time, 0.34, 0.39);
  const falls = within(time, 0.39, 0.56);
  const lies = falls >= 1;
  const joy = from(0.62, 0.7);
  const [left, right] = isUpright(scene) ? [-150, 130] : [-190, 150];
  const jab = Math.sin(clock * 7);
  const boxer = (one: Player, x: number, flip: boolean, put: Put['pose'], hands?: Put['hands']) =>
    gloved(one, { x, y: 40, flip, hands, pose: put }, flip ? '#3E6AC8' : RED).drawing;
  // Shared by the winner's glove and the burst, and measured from the capped height, so both still
  // meet a very tall loser.
  const chin: Point = [right - 30, -loser.tall * 0.82];
  // The glove is led by hand between 0.26 and 0.5 and reaches the chin at 0.37; outside that
  // stretch the guard or the cheer decides the arms. Joy is tested first, so nothing of the blow
  // is left in the cheering.
  const hero = boxer(
    winner,
    left + 26 * hit,
    false,
    joy > 0.2
      ? { ...answering('cheer', clock, joy) }
      : {
          arms: GUARD(clock),
          legs: [
            [30, -4],
            [-24, -14],
          ],
          lean: 6 + 14 * hit,
          face: hit > 0 ? 'furious' : 'stern',
          gaze: 0.9,
        },
    joy > 0.2
      ? undefined
      : time > 0.26 && time < 0.5
        ? [
            [
              mix(left + 90, chin[0] - 30, within(time, 0.3, 0.37)),
              mix(-winner.tall * 0.5, chin[1] + 20, within(time, 0.3, 0.37)),
            ],
            undefined,
          ]
        : undefined,
  );
  const half = loser.tall * 0.46;
  // Lying is tested before falling, since falls is above 0 in both. The fall ends close to where
  // the lying pose starts: the same x, 84 degrees against 88, y 40 against 30. The power of 1.6
  // makes him tip slowly at first, with only about 28 degrees at the halfway point.
  const down = lies
    ? gloved(
        loser,
        {
          x: right - half * 0.95,
          y: 30,
          turn: 88,
          flip: true,
          isAloft: true,
          pose: {
            arms: [
              [130, 150],
              [-60, -40],
            ],
            legs: [
              [24, -10],
              [-6, 2],
            ],
            face: 'squeeze',
          },
        },
        '#3E6AC8',
      ).drawing
    : falls > 0
      ? gloved(
          loser,
          {
            x: right - half * 0.95 * falls,
            y: 40 - 60 * Math.sin(falls * Math.PI),
            turn: 84 * falls ** 1.6,
            flip: true,
            isAloft: true,
            pose: {
              arms: [
                [120, 150],
                [-110, -140],
              ],
              face: 'shocked',
            },
          },
          '#3E6AC8',
        ).drawing
      : boxer(loser, right + 10 * jab, true, {
          arms: GUARD(clock + 1),
          legs: [
            [26, -4],
            [-24, -14],
          ],
          lean: 4,
          face: 'stern',
          gaze: 0.9,
        });
  const head: Point = [right + loser.tall * 0.46, -50];
  const stars = lies
    ? times(5, i => {
        // Five stars sit evenly on a flat ellipse. They are larger at its lower edge, which makes
        // that side look nearer. The limit on x keeps the ring inside the frame when the loser is
        // tall.
        const a = clock * 3 + (i * Math.PI * 2) / 5;
        return place(fill('M0 -20L5 -5L20 -5L8 4L12 19L0 9L-12 19L-8 4L-20 -5L-5 -5Z', '#FFD34A'), {
          x: Math.min(head[0], (isUpright(scene) ? 340 : 520) - 30) + 80 * Math.cos(a),
          y: head[1] - 50 + 24 * Math.sin(a),
          scale: 1.2 + 0.3 * Math.sin(a),
        });
      })
    : '';
  const pow =
    hit > 0 && falls < 0.5
      ? place(
          fill('M0 -90L24 -36L84 -54L48 -4L96 40L32 34L14 92L-14 38L-72 62L-44 8L-92 -24L-32 -30Z', '#FFE27A') +
            fill('M0 -52L14 -20L48 -30L28 0L54 24L18 20L8 52L-8 22L-40 36L-24 4L-52 -14L-18 -16Z', '#FF7A4A'),
          { x: chin[0] + 10, y: chin[1] + 10, scale: 1.2 + falls },
        )
      : '';
  const referee = extra('a referee in a white shirt');
  const count = Math.sin(clock * 5);
  const judge = referee.draw({
    x: isUpright(scene) ? 20 : 10,
    y: -60,
    scale: 0.84,
    flip: false,
    hands: lies ? [[110, -260 + 90 * count], undefined] : undefined,
    pose: lies ? { lean: 22, gaze: 0.9, face: 'shout', nod: 10 } : { gaze: 0.4 },
  });
  // The referee stands behind both boxers, and the winner is drawn over the fallen one. The
  // spectators begin to cheer the moment the blow starts to land.
  return shown(
    { ...scene, others: [] },
    ropes(0, 13) +
      onlookers(scene, {
        xs: isUpright(scene) ? [-330, -210, 230, 350] : [-560, -430, -300, 320, 450, 580],
        y: -110,
        scale: 0.62,
        to: 0,
        how: hit > 0 ? 'cheer' : 'look',
        part: hit > 0 ? 1 : 0,
      }) +
      judge +
      down +
      hero +
      pow +
      stars,
    { left: isUpright(scene) ? -330 : -470, right: isUpright(scene) ? 420 : 620, top: -680, low: 100 },
  );
}
