/*
 * Draws up to five players from behind, sitting in a row before a sun that sets or rises, as one
 * frame for the scene's time. The words of the beat and the place pick sea, town or hills for the
 * far ground, and parapet, planks or a bank for the near one. Seat line, scale and spacing are
 * settled first, because people, bench and ledge are all placed by them. The layers are then
 * joined from back to front: sky, stars, sun, far ground, birds, people, and last whatever covers
 * them below the seat.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';

/** With their backs to us, where the sun goes down. */

const SKYLINE = (wide: number, low: number, tone: string, lit: string, seed: number, high: number) =>
  many(22, seed, ({ between }, i) => {
    const [w, h] = [between(70, 130), between(0.3, 1) * high];
    // 22 towers make 21 steps, so the divisor must follow the count: i = 0 stands at -1.15 times
    // wide and i = 21 at +1.15.
    const x = -wide * 1.15 + (i * wide * 2.3) / 21;
    // The wall reaches 40 below low, so the ground painted over it later leaves no gap at its
    // foot. Towers up to 90 wide get one column of windows instead of two.
    return (
      rect(x - w / 2, low - h, w, h + 40, tone) +
      times(Math.floor(h / 46), row =>
        (row * 7 + i * 3) % 3
          ? rect(x - w * 0.3, low - h + 16 + row * 46, 14, 18, lit, 2) +
            (w > 90 ? rect(x + w * 0.12, low - h + 16 + row * 46, 14, 18, lit, 2) : '')
          : '',
      )
    );
  });

/** Day after day it does that, and one can't look away. */
export function sundown(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = `${beat.told} ${scene.place}`;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const isRise = /\b(?:sunrise|dawn|come[s]? up|coming up|rises?|rising)\b/.test(beat.told ?? '');
  const isSea = /\b(?:sea|ocean|beach|shore|pier|dock|lake|boat|coast|cliff|harbou?r|island|jetty)\b/.test(told);
  const isTown = /\b(?:roof\w*|city|town|balcony|school|skyscraper|building)\b/.test(told);
  // Sun, sky and stars read part and not time, so a sunrise is the sunset run backwards, with its
  // stars at the start.
  const part = isRise ? 1 - time : time;

  const horizon = high * (isTall ? 0.14 : 0.2);
  const r = high * (isTall ? 0.22 : 0.3);
  // y grows downwards. At part 0 the disc clears the horizon by a quarter of its radius; at part 1
  // its middle is 0.3 r below, and the far ground, painted later, hides what has sunk. With high
  // 1000 and not isTall, horizon is 200 and r is 300, so y goes from -175 to 290.
  const sun: Point = [0, mix(horizon - r * 1.25, horizon + r * 0.3, part)];
  const dusk = part;
  const sky = beam([dusk > 0.6 ? '#3A2A6E' : '#5A4A9A', '#E8628A', '#FFA04A', '#FFE08A'], 0, -high, 0, horizon);
  const sitters = [...by, ...to].slice(0, 5);
  const seat = high * (isTall ? 0.62 : 0.6);
  const size = Math.min((high * (isTall ? 0.86 : 1.1)) / 430, (wide * 1.6) / Math.max(2, sitters.length) / 200);
  const gap = 196 * size;
  // Only a pair draws together: nothing happens up to 0.45 of the time, half is done at 0.575 and
  // all of it at 0.7. Their distance shrinks from 196 to 150 times size, and the same number
  // drives lean, nod and the first one's arm.
  const close = sitters.length === 2 ? Math.min(1, Math.max(0, (time - 0.45) / 0.25)) : 0;
  const people = sitters.map((one: Player, i) => {
    const x = (i - (sitters.length - 1) / 2) * (gap - 46 * size * close);
    const side = i * 2 < sitters.length - 1 ? 1 : -1;
    return one.draw({
      x,
      // Below that one doesn't see them.
      y: seat + (one.isPerson ? 196 * one.high * size : 30),
      scale: one.isPerson ? size : size * Math.min(1.2, 230 / one.tall),
      flip: side < 0,
      isAloft: true,
      as: one.isPerson ? undefined : { gait: 'sit' },
      pose: {
        isBehind: true,
        lean: side * side * (3 + 6 * close),
        nod: 3 + (i ? 15 : 7) * close,
        arms:
          close && i === 0
            ? [
                [70 * close, 84 * close],
                [-22, -10],
              ]
            : [
                [24, 8],
                [-24, -8],
              ],
        wind: 0.16 + 0.06 * Math.sin(now * 2),
        wave: now,
      },
    });
  });
  // "On a bench": its back is before them, and their hands lie between them.
  const isBench = /\bbench\b/.test(beat.told ?? '');
  const half = ((sitters.length + 0.4) * gap) / 2;
  const bench = isBench
    ? [-1, 1]
        .map(side => rect(side * (half - 30 * size) - 9 * size, seat - 150 * size, 18 * size, 230 * size, '#2A1426', 5))
        .join('') +
      times(3, i => rect(-half, seat - (146 - i * 42) * size, half * 2, 30 * size, i % 2 ? '#6A3A3E' : '#7A464A', 6))
    : '';
  // Sea is tested before town here, but the ledge tests town first: a rooftop by the sea gets
  // water behind and a parapet in front.
  const glitter = isSea
    ? rect(-1700, horizon, 3400, 1200, beam(['#F08A5A', '#8A4A8A', '#3A2A5E'], 0, horizon, 0, high)) +
      times(13, i => {
        // Squaring i spreads the strips as perspective would: about 12, 15 and 25 below the
        // horizon at first, 473 for the last.
        const y = horizon + 12 + i * i * 3.2;
        const w = (r * 0.9 - i * 5 + 26 * Math.sin(now * 2.4 + i * 1.7)) * (1 + i * 0.04);
        return rect(-w + 14 * Math.sin(now * 1.7 + i), y, w * 2, 7 + i * 0.7, '#FFE9A8', 4, {
          opacity: 0.75 - i * 0.035,
        });
      })
    : isTown
      ? SKYLINE(wide, horizon + 40, '#8A3E78', '#FFD88A', 3, high * 0.42) +
        rect(-1700, horizon + 30, 3400, 1200, '#6A2E6A') +
        SKYLINE(wide, horizon + high * 0.3, '#4E2458', '#FFC06A', 8, high * 0.34) +
        rect(-1700, horizon + high * 0.28, 3400, 1200, '#4E2458')
      : [
          ['#A84A78', 0, 90],
          ['#7A3468', 60, 130],
          ['#522452', 150, 110],
        ]
          .map(([colour, y, up], i) =>
            fill(
              `M-1700 1400V${horizon + Number(y)}Q${-700 + i * 260} ${horizon + Number(y) - Number(up)} ${-100 + i * 120} ${horizon + Number(y) + 20}T1700 ${horizon + Number(y) - 30}V1400Z`,
              colour as string,
            ),
          )
          .join('');
  // It is painted over the sitters and has to hide all of them below the seat, since they are
  // drawn with their whole bodies.
  const ledge = isTown
    ? rect(-1700, seat - 8, 3400, 34, '#6E4A7A') +
      rect(-1700, seat + 26, 3400, 900, beam(['#3E2248', '#1E1028'], 0, seat, 0, high))
    : isSea && /\b(?:pier|dock|jetty|boat)\b/.test(told)
      ? rect(-1700, seat - 6, 3400, 900, '#4A2A3E') +
        times(24, i => line(`M${-1600 + i * 140} ${seat - 4}L${-2300 + i * 200} ${high + 90}`, '#2E1828', 6))
      : fill(
          `M-1700 1400V${seat + 60}Q-500 ${seat - 30} 0 ${seat - 16}T1700 ${seat + 50}V1400Z`,
          isSea ? '#8A5A5E' : '#341C3C',
        ) +
        (isSea
          ? ''
          : times(34, i =>
              line(
                `M${-wide * 1.1 + i * wide * 0.066} ${seat + 26 + 12 * Math.cos(i)}q${6 * Math.sin(now * 2 + i)} -26 ${10 * Math.sin(now * 2 + i) + 4} ${-40 - (i % 3) * 12}`,
                '#341C3C',
                8,
              ),
            ));
  const birds = times(4, i => {
    const x = -wide * 0.8 + ((now * 40 + i * 130) % (wide * 1.8));
    const beat2 = 9 * Math.sin(now * 7 + i);
    return line(
      `M${x - 22} ${-high * 0.5 + i * 26 - beat2}Q${x - 8} ${-high * 0.5 + i * 26 - 6} ${x} ${-high * 0.5 + i * 26}Q${x + 8} ${-high * 0.5 + i * 26 - 6} ${x + 22} ${-high * 0.5 + i * 26 - beat2}`,
      '#4A2450',
      5,
    );
  });
  // With a bench the ledge sinks by 56 times size, and the bench goes over both the ledge and the
  // people.
  const drawing =
    rect(-1700, -1700, 3400, 3400, sky) +
    (dusk > 0.55 ? starlight(50, -high * 0.3, { time, top: -high, wide: wide * 1.1 }) : '') +
    shine(sun[0], sun[1], r * 2.4, '#FFD070', 0.6) +
    disc(sun[0], sun[1], r, dusk > 0.5 ? '#FFE48A' : '#FFF3B8') +
    glitter +
    birds +
    people.join('') +
    (isBench ? '' : ledge) +
    (isBench ? place(ledge, { y: 56 * size }) + bench : '');
  return whole(drawing, time, 0.05, shine(0, horizon, high * 0.9, shade('#FFB060', 0.1), 0.24));
}
