/*
 * Sends a rider away from us toward a huge low sun, over desert or along the sea. One ramp over
 * the whole take makes the rider smaller, carries him up toward the horizon and lets the sun sink.
 * Everything else, such as clouds, cacti, dust and birds, runs on now and loops or drifts by
 * itself. The picture is stacked from the sky forward, and the ground is painted after sun and
 * mesas so that it covers their lower edges.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, many, mix, place, rect, shine, times } from '../../kit';
import { mounted } from '../../mounts';
import type { Scene, Shown } from '../../stage';
import { thingFor } from '../../things';
import { extra, going } from '../kit';
import { framedAs, frameOf, haze } from './frame';

/** The last picture of every western: a rider, some dust, and a sun as large as the sky. */
export function sunride(scene: Scene): Shown {
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const one = by[0] ?? extra('a cowboy');
  // The rider's own mount comes first, then the thing the scene is about, and a horse if there is
  // neither.
  const mount = one.mount ?? scene.what?.thing ?? thingFor('horse')!.thing;
  const isSea = /\b(?:beach|sea|shore|ocean|coast)\b/i.test(told);
  const ground = high * 0.36;
  const away = from(0, 1);
  const size = (high / 600) * mix(isTall ? 1.12 : 1.2, isTall ? 0.8 : 0.86, away);
  // He ends at wide * 0.08, which is also the sun's x, so the ride finishes right before it.
  const [x, y] = [mix(-wide * 0.34, wide * 0.08, away), mix(high * 0.74, ground + high * 0.16, away)];
  const r = Math.min(wide, high) * (isTall ? 0.72 : 0.76);
  // The centre starts 0.42 of the radius above the ground line, so the lower part of the disc is
  // hidden by the land from the beginning, and 60 more of it by the end.
  const sun = [wide * 0.08, ground - r * 0.42 + 60 * away] as const;
  const rider = mounted({ ...one, mount }, {}, now * 1.5, true, { face: 'glad', gaze: 0.9, wind: 0.7, wave: now });
  // At most one companion rides along, a little behind and nearer to us. With nobody in to, the
  // list is empty and joins to nothing.
  const pal = to
    .slice(0, 1)
    .map(other => going(other, { x: x - 330 * size, y: y + 30, scale: size }, now * 560, true).drawing);
  const mesa = (mx: number, w: number, h: number, tone: string) =>
    fill(`M${mx} ${ground + 10}L${mx + w * 0.14} ${ground - h}H${mx + w * 0.86}L${mx + w} ${ground + 10}Z`, tone);
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#4A2266', '#D8484E', '#FF9A4A', '#FFD88A'], 0, -high, 0, ground),
    ) +
    shine(sun[0], sun[1], r * 2, '#FFC45A', 0.8) +
    disc(sun[0], sun[1], r, '#FFE9A0') +
    times(5, i =>
      rect(
        -wide * 1.2 + ((i * 310 + now * 16) % (wide * 2.4)),
        -high * 0.7 + i * high * 0.17,
        wide * (0.5 + 0.1 * (i % 3)),
        15,
        '#F07A4E',
        8,
        { opacity: 0.6 },
      ),
    ) +
    (isSea
      ? ''
      : mesa(-wide * 1.1, wide * 0.6, high * 0.3, '#8A2E4A') +
        mesa(wide * 0.6, wide * 0.7, high * 0.38, '#8A2E4A') +
        mesa(-wide * 0.5, wide * 0.34, high * 0.13, '#A83E4E')) +
    rect(
      -wide * 1.3,
      ground,
      wide * 2.6,
      high * 2,
      beam(isSea ? ['#FF9A5A', '#7A3A6E', '#2A1A4A'] : ['#C8503E', '#5A2244'], 0, ground, 0, high),
    ) +
    fill(`M${sun[0] - 60} ${ground}H${sun[0] + 60}L${sun[0] + 300} ${high * 1.2}H${sun[0] - 300}Z`, '#FFD88A', {
      opacity: 0.3,
    }) +
    times(isSea ? 0 : 7, i => {
      // The remainder is taken twice because the drift to the left makes the first one negative.
      // With wide 1000, i 0 and now 10, -460 becomes 2740 and then 1140, so a cactus that left on
      // the left comes in again on the right.
      const cx = ((((i * wide * 0.46 - now * 46) % (wide * 3.2)) + wide * 3.2) % (wide * 3.2)) - wide * 1.6;
      return place(
        rect(-13, -150, 26, 156, '#4A1A3E', 13) +
          rect(-54, -110, 20, 60, '#4A1A3E', 10) +
          rect(-54, -66, 54, 18, '#4A1A3E', 9) +
          rect(34, -130, 20, 60, '#4A1A3E', 10) +
          rect(0, -88, 54, 18, '#4A1A3E', 9),
        {
          x: cx,
          y: ground + 30 + (i % 3) * 60,
          scale: 0.6 + (i % 3) * 0.4,
        },
      );
    }) +
    times(9, i => {
      // Each puff falls behind, grows and fades to nothing before it starts again at the hooves.
      // Halfway, at size 1, it is 255 behind, 105 by 56 large and at opacity 0.35.
      const own = (now * 1.1 + i / 9) % 1;
      return haze(
        x - (90 + 330 * own) * size,
        y - 30 * own,
        (40 + 130 * own) * size,
        (26 + 60 * own) * size,
        '#FFC88A',
        0.7 * (1 - own),
      );
    }) +
    disc(x, y + 4, 200 * size, '#2A1030', 17 * size, { opacity: 0.5 }) +
    pal.join('') +
    place(rider, { x, y, scale: size }) +
    many(5, 6, ({ between }, i) =>
      place(fill('M-30 -6Q-14 -20 0 0Q14 -20 30 -6Q14 -10 0 6Q-14 -10 -30 -6Z', '#5A2244'), {
        x: between(-0.7, 0.9) * wide + now * 24,
        y: between(-0.8, -0.3) * high + 10 * Math.sin(now * 3 + i),
        scale: 0.8,
      }),
    );
  return framedAs(frame, drawing, { push: 0.05, at: sun, glow: shine(sun[0], sun[1], r * 1.2, '#FFD07A', 0.22) });
}
