import { beam } from '../../../../../assets/src/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf } from '../kit';
import { facedOf, sat } from './sitter';

/** In the curl of a wave that is higher than all of the picture, and very much at ease. */
export function surfing(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const { wide, high, isTall } = canvasOf(scene);
  const one = by[0]!;
  const size = isTall ? 600 : 520;
  const bob = 26 * Math.sin(clock * 2.6);
  const tilt = -9 + 7 * Math.sin(clock * 2.1);
  const trick = from(0.52, 0.72);
  const [x, y] = [wide * 0.08 + 50 * Math.sin(clock * 1.3), high * 0.42 + bob - 230 * Math.sin(trick * Math.PI)];
  const cool = time > 0.74;
  const body =
    sat(one, {
      y: -20,
      high: size,
      clock: clock * 2,
      face: cool ? 'proud' : trick > 0.05 ? 'cheer' : 'laugh',
      paws: [
        [-size * 0.36, -size * 0.42 + 24 * Math.sin(clock * 4)],
        [size * 0.36, -size * 0.5 - 24 * Math.sin(clock * 4)],
      ],
      lean: -tilt * 0.6,
    }) ??
    one.draw({
      y: -16,
      scale: Math.min(size / one.tall, (size * 1.1) / one.wide),
      isAloft: true,
      pose: {
        arms: [
          [80, 86],
          [-80, -86],
        ],
        face: 'cheer',
        legs: [
          [34, -20],
          [-24, -40],
        ],
      },
    });
  const shades =
    facedOf(one) && !one.isPerson
      ? place(
          fill('M-84 -18H84V8Q60 40 26 14L0 4L-26 14Q-60 40 -84 8Z', '#1A1A26') +
            line('M-70 -6L-40 -10M18 -6L46 -10', '#FFFFFF', 7),
          { x: 14, y: -size * 0.66, scale: size / 560 },
        )
      : '';
  const board =
    fill('M-290 6Q-180 -30 60 -26Q260 -26 330 -54Q300 20 120 34Q-140 48 -290 6Z', '#F8D24A') +
    fill('M-250 8Q-100 -8 60 -8Q220 -10 310 -40Q260 6 110 14Q-110 26 -250 8Z', '#E8503A');
  const curl = `M${-wide * 1.3} ${high * 1.2}V${-high * 0.7}Q${-wide * 0.7} ${-high * 1.08} ${wide * 0.1} ${-high * 0.94}Q${wide * 0.8} ${-high * 0.8} ${wide * 0.94} ${-high * 0.36}Q${wide * 0.5} ${-high * 0.66} ${wide * 0.02} ${-high * 0.58}Q${-wide * 0.66} ${-high * 0.44} ${-wide * 0.56} ${high * 0.2}Q${-wide * 0.4} ${high * 0.5} ${wide * 1.3} ${high * 0.46}V${high * 1.2}Z`;
  const streaks = times(9, i => {
    const r = 0.62 + i * 0.06;
    return `<path d="M${(-wide * (0.5 + i * 0.07)).toFixed(0)} ${(high * 0.3).toFixed(0)}Q${(-wide * (0.62 + i * 0.06)).toFixed(0)} ${(-high * r).toFixed(0)} ${(wide * 0.1).toFixed(0)} ${(-high * (r + 0.04)).toFixed(0)}" fill="none" stroke="#8ADCEC" stroke-width="13" stroke-linecap="round" stroke-dasharray="210 130" stroke-dashoffset="${(-clock * 420 - i * 70).toFixed(0)}" opacity="0.6"/>`;
  });
  const foam = many(30, 6, ({ between }, i) => {
    const part = i / 29;
    const px = mix(-wide * 0.05, wide * 0.96, part);
    const py = -high * (0.95 - 0.58 * part ** 1.7);
    return disc(
      px + between(-20, 20) + 12 * Math.sin(clock * 6 + i),
      py + between(-30, 40),
      between(30, 66),
      i % 3 ? '#FFFFFF' : '#DDF4FA',
    );
  });
  const spray = many(40, 7, ({ between }, i) => {
    const own = (clock * between(0.7, 1.4) + between(0, 1)) % 1;
    return disc(
      x - 260 - 420 * own + between(-40, 40),
      y + 20 - 330 * own * between(0.3, 1) + 300 * own * own,
      between(7, 20) * (1 - own * 0.4),
      i % 2 ? '#FFFFFF' : '#BFEAF4',
    );
  });
  return whole(
    rect(-1600, -1600, 3200, 3200, beam(['#3E9AE0', '#9ADCF0', '#FFF0C8'], 0, -high, 0, high * 0.4)) +
      shine(wide * 0.5, -high * 0.1, 500, '#FFF2B0', 0.8) +
      disc(wide * 0.5, -high * 0.1, 100, '#FFF8D8') +
      rect(-1600, high * 0.2, 3200, 2000, '#2E94B8') +
      fill(curl, beam(['#1E7CA8', '#3EB4CC', '#1E84AC'], 0, -high, 0, high)) +
      streaks +
      foam +
      spray +
      place(board + body + shades, { x, y, turn: tilt + 360 * (one.isPerson ? 0 : trick) }) +
      times(9, i =>
        disc(
          x - 300 + i * 72 + 14 * Math.sin(clock * 7 + i),
          high * 0.46 + bob * 0.4 + (i % 2) * 14,
          44,
          '#FFFFFF',
          26,
          { opacity: 0.85 },
        ),
      ),
    time,
    0.06,
  );
}
