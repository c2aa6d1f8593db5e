import { beam } from '../../../../../assets/src/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { answering, extra, going, loveHeart, seenAs, stars } from '../kit';
import { scenery } from '../lands';
import type { Land } from '../lands/kit';
import { landIn } from '../lands/setting';
import { skated } from '../out/ice';

/** Snow, and who has it in the face; ice, and who stands on it for the first time. */

const flakes = ({ wide, high, now }: Land) =>
  many(70, 4, ({ between }, i) => {
    const own = (now * between(0.08, 0.2) + between(0, 1)) % 1;
    return disc(
      between(-1.1, 1.1) * wide + 30 * Math.sin(now + i),
      mix(-high, high, own),
      between(3, 9),
      '#FFFFFF',
      undefined,
      { opacity: 0.9 },
    );
  });
const BALL = disc(0, 0, 30, '#FFFFFF') + disc(7, 8, 19, '#D6E4F4');

/** Kids throw, and somebody comes along who had nothing to do with it. */
export function snowed(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const own = landIn(scene, 'village');
  const { wide, high, now, isTall } = own;
  const victim = to[0] ?? extra('a teacher');
  const kids = (by.length ? by : [extra('a boy'), extra('a little girl')]).slice(0, 4);
  const size = (high * (isTall ? 0.98 : 1.1)) / 520;
  const foot = high * 0.88;
  const comes = within(time, 0.04, 0.34);
  const x = mix(wide * 1.3, wide * 0.4, comes);
  const fly = within(time, 0.3, 0.42);
  const hit = time >= 0.42;
  const wipes = from(0.66, 0.78);
  const head = victim.act({ x, y: foot, scale: size * Math.min(1.05, 540 / victim.tall), flip: true }).head;
  const thrower: Point = [-wide * 0.3, foot - high * 0.62];
  const drawn =
    comes < 1
      ? going(victim, { x, y: foot, scale: size, flip: true }, now * 250, false, { face: 'glad' }).drawing
      : victim.draw({
          x: x + (hit ? 16 * Math.exp(-(time - 0.42) * 16) * Math.sin(now * 30) : 0),
          y: foot,
          scale: size * Math.min(1.05, 540 / victim.tall),
          flip: true,
          pose: {
            face: hit ? (wipes > 0.5 ? 'puzzled' : 'pain') : 'surprise',
            arms: hit
              ? [
                  [mix(70, 50, wipes), mix(120, 60, wipes)],
                  [mix(-70, -50, wipes), mix(-120, -60, wipes)],
                ]
              : undefined,
            lean: hit ? -10 * (1 - wipes) : 0,
            nod: hit ? -12 * (1 - wipes) : 0,
          },
        });
  const snow = hit
    ? place(
        wipes < 0.5
          ? disc(0, 0, 62, '#FFFFFF', 56) +
              disc(-26, 26, 30, '#EAF2FC') +
              disc(24, 30, 26, '#EAF2FC') +
              disc(0, -46, 40, '#FFFFFF', 26)
          : // What is left of it is a hat and a beard.
            fill('M-46 -38Q-40 -84 0 -86Q42 -84 46 -38Q20 -54 0 -44Q-22 -54 -46 -38Z', '#FFFFFF') +
              fill('M-44 26Q-20 44 0 38Q22 44 44 26Q46 74 6 92Q-40 80 -44 26Z', '#FFFFFF') +
              disc(-12, 66, 15, '#E4EEFA'),
        { x: head[0] - 8, y: head[1] + 6, scale: size * 1.06 },
      ) +
      many(24, 6, ({ between }) => {
        const part = within(time, 0.42, 0.62);
        return disc(
          head[0] + between(-1, 0.6) * 260 * part,
          head[1] + between(-1, 0.6) * 220 * part + 300 * part * part,
          between(7, 22) * (1 - part),
          '#FFFFFF',
        );
      })
    : '';
  const laughs = from(0.6, 0.7);
  const fighters = kids
    .map((one, i) => {
      const tall = one.isPerson ? size : seenAs(one, high * 0.4, high * 0.7);
      const px = [-0.36, -0.76, -0.08, -0.98][i]! * wide;
      const swing = i === 0 ? within(time, 0.22, 0.34) : (now * 0.9 + i * 0.4) % 1;
      const isBusy = time < 0.4;
      return (
        one.draw({
          x: px,
          y: foot + (i % 2 ? -50 : 26),
          scale: tall,
          turn: one.isPerson ? 0 : 6 * Math.sin(now * 8 + i),
          pose: isBusy
            ? {
                arms: [
                  [mix(-40, 100, swing), mix(-90, 110, swing)],
                  [mix(-130, 60, swing), mix(-170, 80, swing)],
                ],
                lean: mix(-12, 16, swing),
                face: 'laugh',
                gaze: 0.8,
              }
            : laughs > 0.2
              ? { ...answering('laugh', now, laughs, i), gaze: 0.8 }
              : {
                  face: 'shocked',
                  arms: [
                    [30, 160],
                    [-30, -160],
                  ],
                  gaze: 0.8,
                },
        }) +
        (isBusy && i > 0
          ? place(BALL, {
              x: px + mix(40, 500, swing),
              y: foot - high * 0.5 - 160 * Math.sin(swing * Math.PI),
              scale: 0.9,
            })
          : '')
      );
    })
    .reverse()
    .join('');
  return {
    ...whole(
      scenery(own) +
        fighters +
        drawn +
        snow +
        (fly > 0 && fly < 1
          ? place(BALL, {
              x: mix(thrower[0], head[0] - 20, fly),
              y: mix(thrower[1], head[1], fly) - high * 0.2 * Math.sin(fly * Math.PI),
              scale: 1.5,
              turn: fly * 400,
            })
          : '') +
        times(8, i =>
          place(BALL, {
            x: -wide * 0.6 + (i % 4) * 54 + (i > 3 ? 27 : 0),
            y: high * 0.97 - (i > 3 ? 44 : 0),
            scale: 0.9,
          }),
        ) +
        flakes(own),
      time,
      0.06,
    ),
    isLit: true,
  };
}

/** Hard as stone, with the tracks of whoever was there before. */
export const frozen = ({ wide, high, low, hour }: Land) => {
  const shore = low + (high - low) * 0.12;
  const isDark = hour === 'night';
  return (
    rect(
      -1700,
      shore,
      3400,
      1500,
      beam(isDark ? ['#7AA4D8', '#4A74B4', '#8AB0E0'] : ['#C8E2F4', '#E4F2FC', '#B8D8F0'], 0, shore, 0, high),
    ) +
    rect(-1700, shore - 12, 3400, 26, isDark ? '#A8C4EC' : '#FFFFFF', 12) +
    many(17, 5, ({ between }) =>
      line(
        `M${between(-1.1, 0.6) * wide} ${between(0.36, 1) * high}q${between(80, 220)} ${between(-40, 40)} ${between(180, 380)} ${between(-10, 10)}`,
        '#FFFFFF',
        between(3, 7),
        { opacity: 0.7 },
      ),
    )
  );
};

/** Both hands, and knees that go wherever they want to. */
export function steadying(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  const own = landIn({ ...scene, where: scene.where && { ...scene.where, weather: 'snow' } }, 'lake');
  const { wide, high, now, isTall } = own;
  const [teacher, pupil] = [by[0] ?? extra('a woman'), to[0] ?? extra('a little girl')];
  const small = (one: Player) => (one.isPerson ? size : seenAs(one, high * 0.4, high * 0.72));
  const size = (high * (isTall ? 1.02 : 1.16)) / 520;
  const foot = high * 0.8;
  const falls = /\b(?:falls?|fell|bum|butt|bottom)\b/.test(told) ? from(0.5, 0.58) : 0;
  const steady = falls > 0 || /\bfalls?\b/.test(told) ? 0 : from(0.62, 0.76);
  const drift = wide * 0.1 * Math.sin(now * 0.7);
  const wobble = Math.sin(now * 7) * (1 - steady);
  const [tx, px] = [-wide * 0.24 + drift, wide * 0.28 + drift];
  const low = Math.min(pupil.tall * 0.86, teacher.tall * 0.66) * size;
  const joint: Point = [(tx + px) / 2 + 10, foot - low * 0.76 + 8 * wobble];
  const grown = skated(
    teacher,
    {
      x: tx,
      y: foot,
      scale: small(teacher),
      hands:
        falls > 0.3
          ? [
              [joint[0], joint[1] + 20],
              [joint[0] - 30, joint[1] + 40],
            ]
          : [
              [joint[0], joint[1] - 8],
              [joint[0] - 10, joint[1] + 10],
            ],
      pose: { lean: 16 + 8 * falls, nod: 12, gaze: 0.7, face: falls > 0.3 ? 'surprise' : 'tender' },
    },
    [
      [14 + 8 * Math.sin(now * 2), -8],
      [-12, -26 - 8 * Math.sin(now * 2)],
    ],
    true,
    '#3A4460',
  );
  const child =
    falls > 0.5
      ? pupil.draw({
          x: px + 30,
          y: foot - 30 * size,
          scale: small(pupil),
          flip: true,
          isAloft: true,
          pose: {
            isAloft: true,
            legs: [
              [86, 92],
              [70, 80],
            ],
            arms: [
              [-30, -20],
              [-50, -30],
            ],
            face: time > 0.74 ? 'laugh' : 'pain',
            lean: -10,
          },
        }) + stars(now, px + 10, foot - pupil.tall * size * 0.74, 1 - from(0.74, 0.8))
      : skated(
          pupil,
          {
            x: px,
            y: foot,
            scale: small(pupil),
            flip: true,
            turn: pupil.isPerson ? 0 : 9 * wobble,
            hands: [
              [joint[0] + 12, joint[1] - 6],
              [joint[0] + 18, joint[1] + 10],
            ],
            pose: {
              lean: 14 * wobble + 6,
              face: steady > 0.5 ? 'laugh' : wobble > 0 ? 'fear' : 'squeeze',
              wind: 0.2,
              wave: now,
            },
          },
          steady > 0.5
            ? [
                [12, -6],
                [-10, -20],
              ]
            : [
                [30 + 26 * wobble, -10 - 20 * wobble],
                [-24 + 22 * wobble, 16 * wobble],
              ],
          true,
          '#F4F4FA',
        );
  return {
    ...whole(
      scenery(own) +
        frozen(own) +
        grown +
        child +
        (steady > 0
          ? times(4, i => {
              const up = (now * 0.4 + i / 4) % 1;
              return loveHeart(
                up,
                { x: joint[0] + 50 * Math.sin(up * 7 + i), y: joint[1] - 200 - 220 * up, scale: 1.6 },
                steady,
              );
            })
          : '') +
        flakes(own),
      time,
      0.07,
    ),
    isLit: true,
  };
}
