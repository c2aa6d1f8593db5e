/*
 * Stages a snowball fight in which a stray ball hits a passer-by in the face. `snowed` runs on
 * fixed moments of `time`: the victim walks in, one child's ball flies, it lands at 0.42, and
 * later the snow is wiped and the children laugh. The victim's head is measured first, because the
 * ball's target and the snow on the face both hang on it. `flakes` is separate from that story and
 * lays falling snow over a land, here as the last layer.
 */
import { within } from '../../../easing';
import { disc, fill, many, mix, type Point, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { answering, extra, going, seenAs } from '../kit';
import { scenery } from '../lands';
import type { Land } from '../lands/kit';
import { landIn } from '../lands/setting';

/** Snow, and who has it in the face. */

export const flakes = ({ wide, high, now }: Land) =>
  many(70, 4, ({ between }, i) => {
    // The remainder sends a flake back to the top as soon as it reaches the bottom. A flake at
    // speed 0.08 takes 12.5 units of `now` for one fall and one at 0.2 takes 5. It looks like
    // falling only if `between` yields the same numbers at each drawing.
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
  // The walk must be over before the hit: it ends at 0.34, the ball is in the air from 0.3 to
  // 0.42, and the gap leaves a moment for the surprised face.
  const comes = within(time, 0.04, 0.34);
  const x = mix(wide * 1.3, wide * 0.4, comes);
  const fly = within(time, 0.3, 0.42);
  const hit = time >= 0.42;
  const wipes = from(0.66, 0.78);
  // `act` is called here for the head position; the figure that is shown comes from `drawn`. Its
  // scale has to match the standing one below, or the snow would miss the face. A victim 600 tall
  // gets a factor of 0.9, and one of 500 is held at 1.05.
  const head = victim.act({ x, y: foot, scale: size * Math.min(1.05, 540 / victim.tall), flip: true }).head;
  const thrower: Point = [-wide * 0.3, foot - high * 0.62];
  // After the hit the figure shakes by up to 16, dying away fast: by 0.62 the swing is down to
  // about 0.7. Lean, nod and arms start at their strongest and ease off with `wipes`.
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
  // The covered face gives way to hat and beard at `wipes` 0.5, the same point at which the
  // expression turns from pain to puzzled.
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
        // Bits fly outwards in proportion to `part` and drop with its square: halfway the drop is
        // 75, at the end 300. Their size reaches 0 at the same time, so they vanish without a
        // jump.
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
      // There are four places, which is why `kids` is cut to four; a fifth index would give NaN
      // for the position.
      const px = [-0.36, -0.76, -0.08, -0.98][i]! * wide;
      // The first child swings once, timed so that the big ball leaves at 0.3 before the arm has
      // finished. The others throw in a loop, set apart by 0.4: at `now` 1 the second child is at
      // 0.3 of a throw.
      const swing = i === 0 ? within(time, 0.22, 0.34) : (now * 0.9 + i * 0.4) % 1;
      const isBusy = time < 0.4;
      // The looping balls stop with the throwing at 0.4, and shocked faces hold until laughter
      // sets in after 0.6. The list is reversed afterwards so that the first child, who throws the
      // big ball, is drawn in front.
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
  // The big ball goes straight from `thrower` to the head with a sine added, which lifts it by a
  // fifth of `high` at mid-flight and by nothing at either end. The spare balls form two rows of
  // four, the upper one shifted by 27, half the spacing, so that they look stacked.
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
