/*
 * Draws a climb up a stair in the clouds towards a light. One number, the steps climbed so far,
 * fixes the climber's place, size and stride, and the point where the drawing order splits. Far
 * steps, a veil of clouds, the steps already reached, the climber and the nearest clouds are laid
 * down in turn, so that each covers what lies behind it.
 */
import { fill, many, mix, place, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';

import { cloudIn, heaven, skyFor } from './heaven';

/** Step by step through the clouds, to where the light is. */
export function stairway(scene: Scene): Shown {
  const { by, time, seconds, what, isNight } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const { glow } = skyFor(scene);
  const steps = 17;
  const sizeAt = (n: number) => mix(1, 0.3, (n / steps) ** 0.8);
  // 0 is the bottom step and steps the top, where the light stands; negative heights are up.
  const at = (n: number) => {
    const part = n / steps;
    return [
      mix(-wide * 0.72, wide * 0.44, part ** 0.9) + wide * 0.16 * Math.sin(part * 4.4),
      mix(high * 0.86, -high * (isTall ? 0.62 : 0.66), part ** 0.82),
    ] as const;
  };
  const unit = Math.min(wide, high) / 450;
  const stone = isNight ? ['#C8CCEE', '#7E82B8', '#5A5E96'] : ['#FFF6E4', '#E4BFA4', '#C08E8A'];
  const stair = (n: number) => {
    const [x, y] = at(n);
    const s = sizeAt(n) * unit;
    return place(
      fill('M-118 0H118L100 44H-100Z', stone[2]!) +
        fill('M-118 -22H118V4H-118Z', stone[1]!) +
        fill('M-118 -22L-96 -48H96L118 -22Z', stone[0]!),
      { x, y: y + 3 * Math.sin(now * 1.3 + n), scale: s },
    );
  };
  // Six steps in the whole scene, from 1.4 to 7.4 of 17, so the top is never reached. At time 0.5
  // gone is 4.4: step 4, and 0.4 of the way to step 5.
  const gone = mix(1.4, 7.4, time);
  const [n, own] = [Math.floor(gone), gone - Math.floor(gone)];
  const [a, b] = [at(n), at(n + 1)];
  // The rise is done two thirds into the step, so the climber is up before being fully across.
  const rise = Math.min(1, own * 1.5);
  const [x, y] = [mix(a[0], b[0], own), mix(a[1], b[1], rise) - 34 * sizeAt(n) * unit];
  const one = by[0];
  const size = one ? Math.min((high * (isTall ? 0.62 : 0.86)) / one.tall, (wide * 0.9) / one.wide) * sizeAt(gone) : 1;
  // The sign changes with each step, which swaps the leading leg.
  const swing = Math.sin(gone * Math.PI);
  // Only small things are carried; without one the second arm swings freely.
  const isHeld = what && what.high < 0.7;
  const held = isHeld
    ? what.draw({ scale: Math.min(0.9, 130 / Math.max(what.tall, what.wide * 0.6)), isAloft: true })
    : '';
  const climber = one
    ? one.isPerson
      ? one.act({
          x,
          y,
          scale: size,
          ...(held && { holds: [undefined, { drawing: place(held, { y: 34, scale: 0.76 }), turn: 0 }] as const }),
          pose: {
            gaze: 0.75,
            nod: -9,
            lean: 8,
            legs:
              swing > 0
                ? [
                    [52 * swing, -8],
                    [-16, -26],
                  ]
                : [
                    [-16, -26],
                    [-52 * swing, -8],
                  ],
            arms: [
              [30 * swing, 44],
              [held ? 44 : -30 * swing, held ? 104 : 30],
            ],
            wind: 0.3,
            wave: now,
          },
        }).drawing
      : one.draw({ x, y, scale: size, as: { gait: 'walk', phase: gone % 1 }, turn: -16 })
    : '';
  const [tx, ty] = at(steps);
  const puffs = (seed: number, from: number, till: number, far: number) =>
    many(13, seed, ({ between }, i) => {
      const drift = 20 * Math.sin(now * 0.5 + i);
      return puff(
        between(-1.05, 1.05) * wide + drift,
        between(from, till) * high,
        between(90, 190) * unit,
        cloudIn(scene, far + (i % 3) * 0.05),
        1,
      );
    });
  const rays = times(9, i =>
    place(fill('M0 0L900 -60V60Z', '#FFF6D8', { opacity: 0.16 + 0.07 * Math.sin(now + i * 2) }), {
      x: tx,
      y: ty,
      turn: 20 + i * 40 + now * 3,
    }),
  );
  // Steps are drawn from the top down so nearer ones cover farther ones. Those above n go behind
  // the middle clouds, the rest in front, and no step is drawn twice.
  const drawing =
    heaven(scene, high) +
    puffs(3, -0.5, 0.6, 0.62) +
    rays +
    shine(tx, ty, 420 * unit, glow, 1) +
    times(steps + 1, i => (steps - i > n ? stair(steps - i) : '')) +
    puffs(6, -0.9, -0.56, 0.3) +
    times(n + 1, i => stair(n - i)) +
    climber +
    puffs(9, 0.9, 1.1, 0);
  return whole(drawing, time, 0.16, shine(tx, ty, 300 * unit, '#FFFFFF', 0.7), [x * 0.5, y * 0.5]);
}
