/*
 * Plays two moonlit meetings in which a ghost loses the upper hand: in startled it leaps onto a
 * chair to get away from something small, in embraced a child laughs at it and hugs it. Both cut
 * the scene into spans with from, and those values drive positions, faces and hands together. The
 * ghost comes from spook and the background from room, and the smaller figure is added after the
 * ghost so that it lies in front.
 */
import { disc, line, mix, place, rect, shine, times } from '../../kit';
import { spook } from '../../spook';
import type { Scene, Shown } from '../../stage';
import { extra, going, loveHeart } from '../kit';
import { named } from '../props';
import { room } from './moonroom';
import { composed, squareOf } from './square';

/** Ghosts and whom they meet. */

/** "A ghost who is scared of a mouse." */
export function startled(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const small = scene.what ?? scene.to[0] ?? named('mouse');
  const comes = from(0.1, 0.36);
  const flees = from(0.36, 0.46);
  // The leap starts when the mouse has arrived. Half-way, at flees 0.5, the straight path gives y
  // 173 and the arc takes off 150, which leaves 23. The landing point, 190 and 96, is above the
  // middle of the chair's seat.
  const [gx, gy] = [mix(-60, 190, flees), mix(250, 96, flees) - 150 * Math.sin(flees * Math.PI)];
  // The larger of height and 0.7 of width sets the scale, which holds long animals in check: 20
  // tall and 60 wide counts as 42 and is enlarged about 4 times.
  const mouse = small?.draw({
    x: mix(-620, mix(-190, -120, from(0.6, 0.9)), comes),
    y: 372 - 10 * Math.abs(Math.sin(now * 12)) * (comes < 1 ? 1 : 0.3),
    scale: Math.min(6, 170 / Math.max(small.tall, small.wide * 0.7)),
  });
  const chair =
    rect(70, 140, 240, 26, '#A8704A', 8) +
    rect(86, 164, 20, 200, '#7A4C38') +
    rect(274, 164, 20, 200, '#7A4C38') +
    rect(288, -60, 22, 210, '#7A4C38', 8) +
    rect(80, 250, 220, 12, '#7A4C38');
  const cry =
    flees > 0.5
      ? times(5, i =>
          line(
            `M${gx - 90 + i * 45} ${gy - 470 + Math.abs(i - 2) * 16}l${(i - 2) * 12} ${-46 - 8 * Math.sin(now * 20 + i)}`,
            '#FFFFFF',
            9,
          ),
        )
      : '';
  return composed(
    square,
    room(now, scene.time) +
      rect(-360, 300, 760, 120, '#8A4A7A', 50, { opacity: 0.5 }) +
      chair +
      spook({
        x: gx,
        y: gy,
        now,
        scale: 1.02,
        mood: flees > 0.1 ? 'scared' : 'boo',
        eyes: [flees > 0.1 ? -0.8 : comes > 0.5 ? -0.8 : 0.2, flees > 0.1 ? 1 : 0.2],
        hands:
          flees > 0.1
            ? [
                [-70, -196],
                [62, -190],
              ]
            : [
                [-170, -330 + 12 * Math.sin(now * 5)],
                [170, -330 - 12 * Math.sin(now * 5)],
              ],
      }) +
      cry +
      (mouse ?? ''),
    {
      push: 0.07,
      at: [0, 60],
      up: 10,
      glow: shine(gx, gy - 220, 360, '#C8DCFF', 0.35) + shine(-150, 330, 220, '#FFE9B0', 0.3 * comes),
    },
  );
}

/** "A ghost tries to scare a toddler, and the toddler hugs him." */
export function embraced(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const child = scene.to.find(one => one.isPerson) ?? extra('a little girl');
  // The spans don't overlap, and the code below relies on it: the laugh is over before the run
  // starts, and the hug begins where the run ends, at 0.54.
  const [boo, laughs, runs, hugs] = [from(0.08, 0.2), from(0.28, 0.36), from(0.4, 0.54), from(0.54, 0.6)];
  const [gx, gy] = [110, 270];
  const x = mix(-290, -6, runs);
  // A smaller child.high gives a larger scale: 1 leads to 0.69 and 0.5 to 1.38. The floor of 0.4
  // avoids a division by 0, and the scale is capped at 1.7.
  const size = 0.72 / Math.max(0.4, child.high);
  const put = { x, y: 366, scale: Math.min(1.7, size * 0.96) };
  const small =
    runs > 0 && runs < 1
      ? going(child, put, now * 420, true, { face: 'laugh' }).drawing
      : child.draw({
          ...put,
          hands:
            hugs > 0.2
              ? [
                  [x + 150, 130],
                  [x + 140, 190],
                ]
              : laughs > 0.4
                ? [
                    [x + 60, 110 - 20 * Math.abs(Math.sin(now * 9))],
                    [x + 20, 110 - 20 * Math.abs(Math.sin(now * 9))],
                  ]
                : undefined,
          pose: { face: hugs > 0.2 ? 'love' : laughs > 0.3 ? 'laugh' : 'surprise', gaze: 0.9, lean: 9 * hugs, nod: -6 },
        });
  // The latest stage is tested first, because laughs is still up when the hug begins. Sad is
  // turned into scared further down as soon as the child runs.
  const mood = hugs > 0.5 ? 'moved' : laughs > 0.5 ? 'sad' : 'boo';
  const up = 14 * Math.sin(now * 8);
  const ghost = spook({
    x: gx,
    y: gy,
    now,
    scale: 1.16,
    mood: mood === 'sad' && runs > 0 ? 'scared' : mood,
    eyes: [-0.9, 0.6],
    lean: -4 * hugs,
    hands:
      hugs > 0.3
        ? [
            [mix(-170, -150, hugs), -90],
            [mix(170, -40, hugs), -60],
          ]
        : [
            [-190, mix(-180, -380, boo) + up],
            [190, mix(-180, -380, boo) - up],
          ],
    opacity: 0.94,
  });
  const hearts = hugs
    ? times(7, i => {
        // Sevenths spread the hearts evenly over one rise from y -160 to -420, after which a heart
        // starts again at the bottom.
        const own = (now * 0.42 + i / 7) % 1;
        return loveHeart(own, { x: 40 + 190 * Math.sin(i * 2.3), y: -160 - 260 * own, scale: 1 + (i % 3) * 0.4 }, hugs);
      })
    : '';
  const toys =
    place(disc(0, -34, 34, '#F0506A') + line('M-30 -44Q0 -28 30 -44', '#FFFFFF', 8), { x: -390, y: 396 }) +
    place(rect(-30, -54, 54, 54, '#F4B83E', 6) + rect(-14, -104, 48, 50, '#4AA8D8', 6), { x: 390, y: 410 });
  return composed(
    square,
    room(now, scene.time) + rect(-400, 290, 800, 130, '#8A4A7A', 60, { opacity: 0.5 }) + toys + ghost + small + hearts,
    {
      push: 0.04,
      near: 1 + 0.18 * hugs,
      at: [30, 60],
      up: 10,
      glow: shine(gx, gy - 240, 420, '#C8DCFF', 0.35) + shine(20, 100, 360, '#FFB8C8', 0.3 * hugs),
    },
  );
}
