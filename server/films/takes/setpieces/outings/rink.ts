/*
 * Draws a skating lesson on a snowy lake, and lends its ice to others through `frozen`.
 * `steadying` settles from the telling whether the pupil falls or finds her feet, and the two
 * outcomes shut each other out. Teacher and pupil share one drift and one point for their hands,
 * so they move as a pair until a fall parts them. Land, ice, figures, hearts and snow are then
 * laid over each other in that order.
 */
import { beam } from '../../../../../art/lib/svg';
import { line, many, type Point, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, loveHeart, seenAs, stars } from '../kit';
import { scenery } from '../lands';
import type { Land } from '../lands/kit';
import { landIn } from '../lands/setting';
import { skated } from '../out/ice';
import { flakes } from './snow';

/** Ice, and who stands on it for the first time. */

/** Hard as stone, with the tracks of whoever was there before. */
export const frozen = ({ wide, high, low, hour }: Land) => {
  // The ice begins a little in front of the land's `low` line: with 100 for `low` and 1000 for
  // `high`, at 208.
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
  // Reads `size` from the line below, which works because it is first called after that line has
  // run. Somebody who is not a person is fitted into a box instead.
  const small = (one: Player) => (one.isPerson ? size : seenAs(one, high * 0.4, high * 0.72));
  const size = (high * (isTall ? 1.02 : 1.16)) / 520;
  const foot = high * 0.8;
  const falls = /\b(?:falls?|fell|bum|butt|bottom)\b/.test(told) ? from(0.5, 0.58) : 0;
  // Stays 0 all through a telling with a fall. Before the fall its own span, from 0.62, has not
  // begun, and afterwards `falls` is above 0. So the hearts never rise over somebody sitting on
  // the ice.
  const steady = falls > 0 || /\bfalls?\b/.test(told) ? 0 : from(0.62, 0.76);
  const drift = wide * 0.1 * Math.sin(now * 0.7);
  const wobble = Math.sin(now * 7) * (1 - steady);
  const [tx, px] = [-wide * 0.24 + drift, wide * 0.28 + drift];
  // The hands must suit the smaller reach of the two. A pupil of 300 gives 258 and a teacher of
  // 520 gives 343, so 258 counts, and the hands meet at 0.76 of that. This has nothing to do with
  // the land's own `low`.
  const low = Math.min(pupil.tall * 0.86, teacher.tall * 0.66) * size;
  // The wobble is in the shared point itself, so the teacher's hands shake along with the pupil's.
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
  // Past half of the fall she is drawn sitting, without the skating helper and no longer tied to
  // the shared hands. The stars begin to fade at 0.74, the moment pain turns to laughter.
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
  // The child comes after the teacher and so lies in front where they touch; the flakes come last
  // and fall before them both.
  return {
    ...whole(
      scenery(own) +
        frozen(own) +
        grown +
        child +
        (steady > 0
          ? times(4, i => {
              // Four hearts a quarter of the way apart: when `now` is 1 they stand at 0.4, 0.65,
              // 0.9 and 0.15, so the stream has no gaps.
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
