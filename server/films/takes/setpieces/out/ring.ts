import { shade } from '../../../../../assets/src/lib/colour';
import { within } from '../../../easing';
import type { Posture } from '../../../people/figure';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';
import { answering, clockOf, extra, isUpright, onlookers, shown } from '../kit';

/** Boxers: in their corner, on their feet again, and at the bag. */

const RED = '#D8343A';
const glove = ([x, y]: Point, size: number, tone = RED) =>
  place(
    disc(0, 0, 44, tone, 41) +
      disc(-30, 12, 18, shade(tone, 0.12), 22) +
      fill('M-26 30H28L24 60H-22Z', '#F4EEE4') +
      disc(12, -14, 13, '#FFFFFF', 9, { opacity: 0.35 }),
    { x, y, scale: size },
  );
/** With gloves on, which hide their hands. */
export function gloved(one: Player, put: Put, tone = RED) {
  const seen = one.act(put);
  const size = 0.92 * one.high * (put.scale ?? 1);
  return {
    ...seen,
    drawing: one.isPerson
      ? glove(seen.far, size, shade(tone, 0.12)) + seen.drawing + glove(seen.near, size, tone)
      : seen.drawing,
  };
}
const GUARD = (clock: number): Posture['arms'] => [
  [52, 152 + 5 * Math.sin(clock * 7)],
  [24, 146 - 5 * Math.sin(clock * 7)],
];

const ropes = (y: number, far: number) =>
  [0, 1, 2].map(i => line(`M-1600 ${y - 120 - i * 92}H1600`, ['#F4F0F4', '#D8343A', '#3E6AC8'][i]!, far)).join('');
const post = (x: number) =>
  rect(x - 34, -420, 68, 440, '#D8343A', 10) +
  times(3, i => rect(x - 44, -404 + i * 100, 88, 62, '#F4F0F4', 12)) +
  disc(x, -432, 34, '#B8262E', 16);

/** On their stool they get their breath back; then the bell rings. */
export function cornering(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const rises = /\b(?:stands?|gets? up|gets? back up|up again|rises?|comes? out|nods?)\b/.test(told);
  const up = rises ? from(0.54, 0.66) : 0;
  const won = rises ? from(0.7, 0.78) : 0;
  const pant = Math.sin(clock * 7.6);
  const x = isUpright(scene) ? 20 : 40;
  const hurt = /\b(?:swollen|black|bruis\w*|hurt|bleed\w*|blood\w*|beaten)\b/.test(told);
  const sits = up < 0.5;
  const seen = gloved(one, {
    x: x + 40 * up,
    y: sits ? -150 + 10 * pant : 40,
    isAloft: sits,
    hands: undefined,
    pose: sits
      ? {
          isAloft: true,
          legs: [
            [80, 2],
            [66, -10],
          ],
          arms: [
            [38, 62],
            [20, 50],
          ],
          lean: 15 + 4 * pant - 8 * from(0.44, 0.54),
          nod: 12 - 16 * from(0.4, 0.5),
          face: time > 0.44 && rises ? 'stern' : 'tired',
          miming: time > 0.44 ? undefined : { lips: pant > 0 ? 'round' : 'small' },
          gaze: 0.4,
        }
      : {
          arms:
            won > 0.3
              ? [
                  [150 + 8 * pant, 168],
                  [-150 + 8 * pant, -168],
                ]
              : GUARD(clock),
          legs: [
            [22, -4],
            [-22, -12],
          ],
          lean: 6,
          face: won > 0.3 ? 'shout' : 'stern',
          gaze: 0.7,
        },
  });
  const bruise = hurt
    ? disc(seen.head[0] + 24, seen.head[1] - 4, 21, '#7A3A78', 15, { opacity: 0.7 }) +
      disc(seen.head[0] + 24, seen.head[1] - 2, 13, '#3A1A3A', 3)
    : '';
  const drops = sits
    ? times(4, i => {
        const own = (clock * 1.1 + i / 4) % 1;
        return disc(seen.head[0] + (i % 2 ? 60 : -50), seen.head[1] - 30 + 190 * own ** 2, 7, '#BFE6FA', 11, {
          opacity: 1 - own,
        });
      })
    : '';
  const [friend] = to.filter(each => each.isPerson);
  const coach = friend ?? extra('an old coach in a grey tracksuit');
  const at = x - (isUpright(scene) ? 190 : 230);
  const fan = Math.sin(clock * 9);
  const helper = coach.draw({
    x: at,
    y: 10,
    scale: 0.98,
    hands: sits
      ? [
          [at + 130, -330 + 40 * fan],
          [at + 60, -250],
        ]
      : undefined,
    pose: sits
      ? { lean: 14, nod: 8, gaze: 0.9, face: 'shout', miming: { lips: Math.floor(clock * 7) % 2 ? 'shout' : 'small' } }
      : { ...answering('cheer', clock, won || 0.6), gaze: 0.8 },
  });
  const towel = sits
    ? place(fill('M-8 -10H100Q110 50 84 110H-20Q10 50 -8 -10Z', '#FFFFFF') + line('M6 84H82', '#8AB4E8', 8), {
        x: at + 126,
        y: -336 + 40 * fan,
        turn: -16 + 24 * fan,
      })
    : '';
  const stool =
    disc(x, -128, 96, '#8A2A30', 24) + line(`M${x - 66} -116L${x - 84} 40M${x + 66} -116L${x + 84} 40`, '#4A5060', 15);
  return shown(
    { ...scene, others: [] },
    ropes(0, 13) +
      post(isUpright(scene) ? -330 : -440) +
      onlookers(scene, {
        xs: isUpright(scene) ? [-250, 250, 370] : [-600, 330, 470, 610],
        y: -110,
        scale: 0.66,
        to: x,
        how: 'cheer',
        part: rises ? from(0.6, 0.7) : 0,
      }) +
      stool +
      helper +
      seen.drawing +
      bruise +
      drops +
      towel,
    { left: isUpright(scene) ? -390 : -560, right: isUpright(scene) ? 390 : 560, top: -650, low: 90 },
  );
}

/** One after the other, and the bag swings away each time. */
export function bagging(scene: Scene): Shown {
  const { by, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const bursts = /\b(?:burst\w*|rips?|breaks?|tears?|flies off|off the (?:chain|hook)|explod\w*)\b/.test(told);
  const beats = clock * 2.3;
  const own = beats % 1;
  const left = Math.floor(beats) % 2 === 1;
  const hit = own < 0.3 ? within(own, 0, 0.22) : 1 - within(own, 0.3, 0.7);
  const swing = 15 * Math.sin(Math.min(1, Math.max(0, own - 0.2) / 0.8) * Math.PI) + 3 * from(0.2, 0.9);
  const x = -150;
  const bag: Point = [210, -900];
  const far = one.tall * 0.74;
  const target: Point = [x + 235, -far + 8];
  const rest: readonly [Point, Point] = [
    [x + 96, -far - 24],
    [x + 62, -far - 34],
  ];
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
  const torn = bursts ? from(0.62, 0.66) : 0;
  const sand = torn
    ? times(16, i => {
        const part = (clock * 0.9 + i / 16) % 1;
        return disc(110 - 90 * part * Math.sin(i * 4), 560 + 420 * part ** 2, 13, '#E0C080', 9);
      })
    : '';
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
  const winner = to[0] ?? extra('a strong boxer in blue shorts');
  const loser = by[0]!;
  const hit = within(time, 0.34, 0.39);
  const falls = within(time, 0.39, 0.56);
  const lies = falls >= 1;
  const joy = from(0.62, 0.7);
  const [left, right] = isUpright(scene) ? [-150, 130] : [-190, 150];
  const jab = Math.sin(clock * 7);
  const boxer = (one: Player, x: number, flip: boolean, put: Put['pose'], hands?: Put['hands']) =>
    gloved(one, { x, y: 40, flip, hands, pose: put }, flip ? '#3E6AC8' : RED).drawing;
  const chin: Point = [right - 30, -loser.tall * 0.82];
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
