/*
 * Draws a classroom seen from behind the pupils, with the teacher at the board. The words of the
 * telling pick what goes on: sleeping, raised hands, paper planes or a teacher who hides. One
 * ramp, `act`, sets off the class, and each pupil follows it with a small delay. Teacher, table,
 * pupils and planes are worked out one by one and stacked at the end, where the order makes the
 * table hide the teacher and the desks hide the pupils.
 */
import { box } from '../../../../../art/lib/path';
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { snores } from '../../abed';
import { cut, disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { extra } from '../kit';

/** From the last row: the whole class, and whoever has to teach it. */

const KIDS = [
  'a boy',
  'a little girl',
  'a girl with red hair',
  'a boy with black hair',
  'a little girl with braids',
  'a blond boy',
  'a little boy',
  'a girl',
];
const plane =
  fill('M-46 6L50 -20L-16 22Z', '#FFFFFF') +
  fill('M50 -20L-16 22L-8 40Z', '#C8D8EA') +
  fill('M-46 6L50 -20L-24 12Z', '#E8F0FA');

export function classroom(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const teacher = to[0] ?? extra('a teacher');
  // Players from the scene take the first seats, and made-up children fill the seats that are
  // left.
  const kids = Array.from({ length: 7 }, (_, i) => by[i] ?? extra(KIDS[i]!));
  // Needs a word for the paper and a word for the throwing, so a paper on a desk does not start a
  // battle.
  const throws =
    /\b(?:paper|planes?|aeroplanes?|airplanes?)\b/.test(told) && /\bthrow\w*|\bfl(?:y|ies|ying)\b/.test(told);
  const sleeps = /\b(?:asleep|sleep\w*|snor\w*|nap\w*)\b/.test(told);
  const raises = /\bhands?\b/.test(told);
  const hides = /\bhid(?:es?|ing)\b/.test(told);
  const act = from(0.26, 0.4);
  const under = hides ? from(0.5, 0.62) : 0;
  // While planes fly the teacher writes with the back to the class and turns round between 0.62
  // and 0.68. From about 0.3, when the first planes appear, until then nothing is noticed.
  const turns = throws ? 1 - from(0.62, 0.68) : 0;
  const size = (high * (isTall ? 0.62 : 0.74)) / 520;
  const floor = high * 0.18;
  const desk = floor - 4;
  const tx = wide * 0.12;
  // Hiding means sinking 250 scaled units below the floor line, while the hands take hold near the
  // table top. The part below the floor is cut away further down.
  const person = teacher.draw({
    x: tx,
    y: mix(floor, floor + 250 * size, under),
    scale: size * Math.min(1.1, 540 / teacher.tall),
    isAloft: under > 0,
    hands:
      turns > 0.5
        ? [undefined, [tx + 70 + 20 * Math.sin(now * 5), floor - 430 * size]]
        : under > 0.3
          ? [
              [tx + 60, desk - 120 * size],
              [tx - 60, desk - 120 * size],
            ]
          : undefined,
    pose: {
      isBehind: turns > 0.5,
      ...(sleeps && act > 0.5
        ? { face: 'asleep' as const, nod: 20, lean: 9 }
        : hides
          ? { face: act > 0.3 ? ('scream' as const) : ('glad' as const) }
          : throws
            ? {
                face: 'shocked' as const,
                arms: [
                  [60, 150],
                  [-60, -150],
                ] as const,
              }
            : { face: act > 0.4 ? ('shocked' as const) : ('glad' as const) }),
    },
  });
  const table =
    rect(tx - 190 * size, desk - 178 * size, 380 * size, 26 * size, '#A8744A', 6) +
    rect(tx - 176 * size, desk - 154 * size, 352 * size, 170 * size, '#8A5A38', 4) +
    place(disc(0, -22, 22, '#E0343E') + line('M0 -42q4 -12 12 -16', '#4E7A3A', 6), {
      x: tx + 130 * size,
      y: desk - 176 * size,
    });
  // The dash grows from nothing, so the lines seem to be written. The gap of 2000 is far longer
  // than any of the three, which keeps a second dash from showing up.
  const scribble = times(3, i =>
    line(
      `M${-wide * 0.56} ${-high * (0.52 - i * 0.1)}${times(9 - i * 2, k => `q12 ${k % 2 ? 16 : -16} 28 0`)}`,
      '#E8F0EA',
      7,
      { strokeDasharray: `${900 * from(0, 0.4)} 2000`, opacity: 0.9 },
    ),
  );
  const rows = [
    [0.5, 0.86, 3],
    [0.86, 1.24, 3],
  ] as const;
  const pupils = rows
    .map(([y, scale, count], r) =>
      times(count, i => {
        const one = kids[r * 3 + i]!;
        const x = (i - (count - 1) / 2) * wide * (isTall ? 0.66 : 0.5) * (r ? 1.06 : 0.94);
        const foot = y * high;
        // Neighbours act one after another: at an `act` of 0.5 they stand at 0.75, 0.55 and 0.35.
        // The factor 1.5 outweighs the longest delay, 0.4, so everybody has reached 1 by the end.
        const late = Math.min(1, Math.max(0, act * 1.5 - ((i + r) % 3) * 0.2));
        // Brings pupils of 380 and more to one height within a row, whatever they measure. Smaller
        // ones are not stretched that far and stay smaller.
        const k = (scale * size * 0.98 * 520) / Math.max(380, one.tall) / 1.2;
        const swing = throws ? (now * 0.9 + i * 0.3 + r * 0.5) % 1 : 0;
        // The cases for the arms are tried in order: sleep beats raised hands, and those beat
        // throwing. The two desk boards come after the figure and cover its lower half, so the
        // legs need no pose.
        return (
          one.draw({
            x,
            y: foot + 150 * k,
            scale: k,
            isAloft: true,
            pose: {
              isBehind: true,
              ...(sleeps ? { lean: 16 * late, nod: 34 * late } : {}),
              arms: sleeps
                ? [
                    [40, 80],
                    [-40, -80],
                  ]
                : raises && late > 0.05
                  ? [
                      [14, 8],
                      [mix(-14, -164, late), mix(-8, -178 + 9 * Math.sin(now * 9 + i), late)],
                    ]
                  : throws && act > 0.2
                    ? [
                        [14, 8],
                        [mix(-170, -110, swing), mix(-190, -100, swing)],
                      ]
                    : act > 0.3 && !hides
                      ? postures.up(now + i * 0.3, late).arms
                      : [
                          [30, 70],
                          [-30, -70],
                        ],
            },
          }) +
          rect(x - 130 * k, foot - 20, 260 * k, 24, '#C89A66', 6) +
          rect(x - 120 * k, foot + 4, 240 * k, 500, '#6E4A34', 0) +
          (sleeps && late > 0.6 ? snores(now + i * 0.4, x + 40, foot - 260 * k) : '')
        );
      }),
    )
    .join('');
  const paper = throws
    ? many(15, 6, ({ between }, i) => {
        // The flight is over at 0.9 of the round, and the plane rests at its goal for the last
        // tenth before it starts anew.
        const own = within((now * 0.5 + between(0, 1)) % 1, 0, 0.9);
        if (time < 0.3) return '';
        const [x0, x1] = [between(-0.9, 0.9) * wide, tx + between(-0.3, 0.3) * wide];
        // Shrinks from 1.7 to 0.6 on the way to the teacher, which gives the depth. One that goes
        // leftwards is flipped so that its nose points ahead.
        return place(plane, {
          x: mix(x0, x1, own),
          y: mix(high * 0.5, floor - 300 * size, own) - high * 0.26 * Math.sin(own * Math.PI),
          scale: mix(1.7, 0.6, own),
          turn: mix(-44, 10, own) + 8 * Math.sin(now * 5 + i),
          flip: x0 > x1,
        });
      })
    : '';
  // The teacher is cut off at the floor line before the table goes on top; without the cut,
  // somebody hiding would show beneath it. The planes come last, as they pass in front of the
  // class.
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, beam(['#F8E8C4', '#F2D8A4'], 0, -high, 0, floor)) +
        rect(-1700, floor - 6, 3400, 1600, beam(['#C8945E', '#8A5E3E'], 0, floor, 0, high)) +
        rect(-wide * 0.78, -high * 0.72, wide * 1.56, high * 0.56, '#8A5A38', 12) +
        rect(-wide * 0.74, -high * 0.69, wide * 1.48, high * 0.5, '#2E5A48', 6) +
        scribble +
        place(disc(0, 0, 56, '#FFFFFF') + line('M0 0V-36M0 0L26 12', '#2A2A3A', 7) + disc(0, 0, 7, '#E0343E'), {
          x: wide * 0.66,
          y: -high * 0.85,
        }) +
        times(6, i =>
          fill(
            `M${-wide * 0.9 + i * wide * 0.2} ${-high * 0.92}l34 60h-68Z`,
            ['#E8483E', '#F2B83A', '#4EA8D8'][i % 3]!,
          ),
        ) +
        line(`M-1700 ${-high * 0.92}H${wide * 0.3}`, '#8A6A4A', 5) +
        cut(box(-2000, -2000, 4000, 2000 + floor), person) +
        table +
        pupils +
        paper,
      time,
      0.07,
    ),
    isLit: true,
  };
}
