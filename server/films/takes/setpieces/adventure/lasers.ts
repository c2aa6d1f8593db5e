import { beam, stop } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { GUNS } from '../../weapons';
import { extra } from '../kit';
import { world } from '../sky/space';
import { blast, flare, framedAs, frameOf, haze, standing } from './frame';
import { cruiser } from './stars';

/** Fights with light instead of steel. */

const bolt = (x: number, y: number, tx: number, ty: number, part: number, colour: string, wide = 12) => {
  if (part <= 0 || part >= 1) return '';
  const at = (p: number) => [mix(x, tx, p), mix(y, ty, p)] as const;
  const [a, b] = [at(part), at(Math.min(1, part + 0.16))];
  return (
    line(`M${a[0]} ${a[1]}L${b[0]} ${b[1]}`, colour, wide * 2.4, { opacity: 0.4 }) +
    line(`M${a[0]} ${a[1]}L${b[0]} ${b[1]}`, '#FFFFFF', wide)
  );
};

/** Between rocks, with somebody right behind somebody. */
export function dogfight(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const hasRocks = /\b(?:asteroids?|rocks?|debris|meteor\w*)\b/i.test(told);
  const isClose = /\b(?:last second|just in time|pulls? up|narrowly|almost)\b/i.test(told);
  const size = (wide * (isTall ? 0.92 : 0.5)) / 400;
  const [x, y] = [
    wide * 0.26 * Math.sin(now * 1.5),
    high * 0.46 + 50 * Math.cos(now * 1.9) - (isClose ? high * 0.4 * from(0.66, 0.8) : 0),
  ];
  const bank = -26 * Math.cos(now * 1.5);
  const prey = {
    x: wide * 0.34 * Math.sin(now * 1.3 + 0.9),
    y: -high * 0.2 + 70 * Math.sin(now * 1.7),
    s: size * 0.42,
  };
  const hit = from(0.78, 0.8);
  const boom = (time - 0.78) / 0.22;
  const rocks = many(hasRocks ? 16 : 5, 6, ({ between }, i) => {
    const own = (between(0, 1) + now * 0.4) % 1;
    const near = own ** 2.4;
    const a = between(0, 6.283);
    const far = Math.hypot(wide, high) * mix(0.1, 1.25, near);
    return place(
      fill('M-90 10L-60 -70L10 -94L80 -50L96 30L30 88L-50 74Z', '#7A6E88') +
        fill('M10 -94L80 -50L96 30L30 88L44 10Z', '#524862') +
        disc(-26, -16, 19, '#5E5270', 14) +
        disc(10, 34, 13, '#5E5270', 10),
      {
        x: Math.cos(a) * far,
        y: -high * 0.1 + Math.sin(a) * far,
        scale: mix(0.08, 2.6, near),
        turn: now * 40 * (i % 2 ? 1 : -1) + i * 50,
      },
    );
  });
  const wall = isClose ? from(0.4, 0.78) ** 2 * (1 - from(0.82, 0.9)) : 0;
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#0A0824', '#241A5A', '#0E0C2E'], -wide, -high, wide, high),
    ) +
    starlight(140, high, { time, top: -high, wide }) +
    shine(-wide * 0.4, -high * 0.4, 620, '#8A3A9A', 0.5) +
    place(world(Math.min(wide, high) * 0.34, undefined, now), { x: wide * 0.5, y: -high * 0.56 }) +
    rocks +
    (hit > 0
      ? ''
      : place(cruiser(now, 1, '#B85A5A'), {
          x: prey.x,
          y: prey.y,
          scale: prey.s,
          turn: 24 * Math.cos(now * 1.3 + 0.9),
        })) +
    (wall > 0
      ? place(
          fill('M-90 10L-60 -70L10 -94L80 -50L96 30L30 88L-50 74Z', '#8A7E98') +
            fill('M10 -94L80 -50L96 30L30 88L44 10Z', '#5E5270'),
          { x: 0, y: high * 0.5 * wall, scale: 8 * wall },
        )
      : '') +
    times(12, i => {
      const own = ((now * 2.6 + i / 6) % 1) * (hit > 0 ? 0 : 1);
      const s = i % 2 ? 1 : -1;
      return bolt(x + s * 180 * size, y - 10, prey.x + s * 30, prey.y, own, i % 2 ? '#5AF08A' : '#5AF08A', 11);
    }) +
    times(4, i =>
      bolt(
        prey.x + (i % 2 ? 20 : -20),
        prey.y,
        x + (i - 1.5) * wide * 0.5,
        high * 1.2,
        hit > 0 ? 0 : (now * 1.5 + i / 4) % 1,
        '#FF5A5A',
        13,
      ),
    ) +
    blast(prey.x, prey.y, high * 0.34, boom, 4) +
    place(cruiser(now, 0.6 + 0.4 * Math.sin(now * 3)), { x, y, scale: size, turn: bank });
  return framedAs(frame, drawing, {
    push: 0.07,
    shake: 4 + 12 * (hit > 0 && boom < 0.3 ? 1 : 0),
    glow:
      flare(prey.x, prey.y, high * 0.8, '#FFB45A', boom > 0 && boom < 0.6 ? 0.9 - boom * 1.5 : 0) +
      flare(x, y + 40 * size, 260 * size, '#6AD8FF', 0.5),
  });
}

/** From both ends of a corridor. */
export function laserfight(scene: Scene): Shown {
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const foot = high * (isTall ? 0.8 : 0.94);
  const tall = high * (isTall ? 0.98 : 1.26);
  const vanish = -high * 0.06;
  const pair = [by[0] ?? extra('an astronaut'), to[0] ?? by[1] ?? extra('a robot')];
  const falls = from(0.82, 0.92);
  const one = (i: number) => {
    const way = i ? -1 : 1;
    const x = -way * wide * (isTall ? 0.52 : 0.56);
    const ducks = Math.max(0, Math.sin(now * 2.6 + i * 3.1)) * (i ? 1 - falls : 1);
    const recoil = 10 * Math.max(0, Math.sin(now * 12 + i * 2));
    const aim = [x + way * (tall * 0.32 - recoil), foot - tall * (0.66 - 0.12 * ducks)] as const;
    const seen = standing(pair[i]!, tall, {
      x,
      y: foot + (i ? 60 * falls : 0),
      flip: i === 1,
      hands: i && falls > 0.4 ? undefined : [[aim[0], aim[1]], undefined],
      pose: {
        gaze: 1,
        face: i && falls > 0.3 ? 'shocked' : 'stern',
        lean: i ? -14 * falls : 3,
        legs:
          ducks > 0.3
            ? [
                [50, -30],
                [-30, -70],
              ]
            : i && falls > 0.5
              ? [
                  [84, 2],
                  [6, -84],
                ]
              : [
                  [26, 6],
                  [-24, -22],
                ],
      },
    });
    const gun =
      i && falls > 0.4
        ? ''
        : place(GUNS.raygun.drawing, { x: seen.far[0], y: seen.far[1], scale: tall / 500, flip: way < 0 });
    return {
      drawing: seen.drawing + gun,
      muzzle: [seen.far[0] + (way * 90 * tall) / 500, seen.far[1] - (18 * tall) / 500] as const,
    };
  };
  const both = [one(0), one(1)];
  const shots = times(10, i => {
    const own = (now * 1.9 + i * 0.23) % 1;
    const k = i % 2;
    if (k === 1 && falls > 0.2) return '';
    const [a, b] = [both[k]!.muzzle, both[1 - k]!.muzzle];
    return bolt(
      a[0],
      a[1],
      b[0] + (k ? -1 : 1) * wide * 0.5,
      b[1] + (((i * 37) % 7) - 3) * high * 0.07,
      own,
      k ? '#FF4A5A' : '#4AE8FF',
      13,
    );
  });
  const ribs = times(7, i => {
    const near = ((i + 0.4) / 7) ** 1.9;
    const [w, h] = [mix(wide * 0.12, wide * 1.24, near), mix(high * 0.1, high * 1.2, near)];
    return `<rect x="${(-w).toFixed(0)}" y="${(vanish - h).toFixed(0)}" width="${(2 * w).toFixed(0)}" height="${(2 * h).toFixed(0)}" rx="${(w * 0.2).toFixed(0)}" fill="none" stroke="${i % 2 ? '#5A6A96' : '#3A4670'}" stroke-width="${(16 + 50 * near).toFixed(0)}"/>`;
  });
  const alarm = 0.5 + 0.5 * Math.sin(now * 7);
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#1A2040', '#2E3A66', '#1A2040'], 0, -high, 0, high)) +
    shine(0, vanish, wide * 0.9, '#8AB8F0', 0.6) +
    rect(-wide * 0.12, vanish - high * 0.1, wide * 0.24, high * 0.2, '#C8E0FF', 12) +
    fill(
      `M${-wide * 0.1} ${vanish + high * 0.1}H${wide * 0.1}L${wide * 1.2} ${high * 1.3}H${-wide * 1.2}Z`,
      beam(['#6A7AA8', '#2A3258'], 0, vanish, 0, high),
    ) +
    ribs +
    [-1, 1]
      .map(s =>
        line(
          `M${s * wide * 0.13} ${vanish - high * 0.04}L${s * wide * 1.2} ${-high * 0.5}`,
          alarm > 0.5 ? '#FF5A5A' : '#7A2A3A',
          13,
        ),
      )
      .join('') +
    shots +
    both.map(({ drawing: own }) => own).join('') +
    many(9, 5, ({ between }, i) => {
      const own = (now * 1.7 + i / 9) % 1;
      return own < 0.4
        ? times(5, k =>
            line(
              `M${between(-1, 1) * wide} ${between(-0.5, 0.3) * high}l${Math.cos(k * 1.3) * 60 * own} ${Math.sin(k * 1.3) * 60 * own}`,
              '#FFE07A',
              6,
              { opacity: 1 - own * 2.4 },
            ),
          )
        : '';
    }) +
    haze(wide * 0.2, foot, wide, 80, '#A8B8E0', 0.3);
  return framedAs(frame, drawing, {
    push: 0.08,
    shake: 4,
    glow:
      both
        .map(({ muzzle }, i) =>
          flare(
            muzzle[0],
            muzzle[1],
            190,
            i ? '#FF4A5A' : '#4AE8FF',
            (i && falls > 0.2 ? 0 : 0.8) * Math.max(0, Math.sin(now * 12 + i * 2)),
          ),
        )
        .join('') +
      rect(
        -2000,
        -2000,
        4000,
        4000,
        beam([stop(0, '#FF3A4A', 0.3 * alarm), stop(1, '#FF3A4A', 0)], 0, -high, 0, high * 0.5),
      ),
  });
}
