import { beam, stop } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, starlight, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { skyFor } from '../sky/heaven';
import { flare, framedAs, frameOf, haze, signed } from './frame';

/** Three, two, one: and then there is only smoke, and something very small above it. */

/** 0, 0 is the ground below it, and it is 620 high. */
const rocket = (face: string) =>
  fill('M-92 -40L-190 30V-90L-92 -210ZM92 -40L190 30V-90L92 -210Z', '#D8343E') +
  fill('M-100 -30V-400Q-96 -540 0 -620Q96 -540 100 -400V-30Z', '#F4F4FA') +
  fill('M26 -598Q96 -530 100 -400V-30H40Q60 -300 26 -598Z', '#C4CADC') +
  fill('M-72 -500Q-40 -584 0 -620Q40 -584 72 -500Q0 -470 -72 -500Z', '#D8343E') +
  rect(-100, -160, 200, 26, '#D8343E') +
  disc(0, -380, 62, '#8A94AE') +
  disc(0, -380, 49, '#8AE0FF') +
  face +
  fill('M-36 -396Q-22 -424 8 -422Q-14 -404 -22 -372Z', '#FFFFFF', { opacity: 0.6 }) +
  rect(-60, -34, 120, 30, '#3A4260', 6);

/** A box that somebody has written on, and two bottles. */
const carton =
  fill('M-150 -10L-130 -230H130L150 -10Z', '#C8965A') +
  fill('M20 -230H130L150 -10H40Z', '#A87844') +
  fill('M-130 -230L-210 -270L-176 -300L-110 -240ZM130 -230L210 -270L176 -300L110 -240Z', '#D8A86A') +
  rect(-150, -60, 44, 92, '#5AA0D8', 10) +
  rect(106, -60, 44, 92, '#5AA0D8', 10) +
  fill('M-40 -150L-20 -100H30L-10 -70L6 -20L-40 -50L-86 -20L-70 -70L-110 -100H-60Z', '#F2C22E');

const passenger = (one: Player, isBox: boolean, now: number) =>
  isBox
    ? one.draw({
        y: -40,
        scale: Math.min(0.9, 380 / one.tall),
        isAloft: true,
        pose: {
          face: 'cheer',
          gaze: 0.2,
          wind: 0.5,
          wave: now,
          arms: [
            [150, 170 + 8 * Math.sin(now * 9)],
            [-150, -170 + 8 * Math.sin(now * 9)],
          ],
        },
      })
    : `<clipPath id="porthole"><circle cx="0" cy="-380" r="48"/></clipPath><g clip-path="url(#porthole)">${one.draw({
        y: -380 + one.tall * 0.3 + 60,
        scale: 0.44,
        isAloft: true,
        pose: { face: 'cheer', gaze: 0.2 },
      })}</g>`;

export function liftoff(scene: Scene): Shown {
  const { by, from, time, isNight } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { sky, hour } = skyFor(scene);
  const isBox = /\b(?:cardboard|carton|box)\b/i.test(told);
  const isHome = isBox && !/\b(?:moon|space|sky|field)\b/i.test(told);
  const isDark = isNight || hour === 'night';
  const GO = 0.34;
  const [fires, rises] = [from(0.24, 0.36), within(time, GO, 1) ** 1.8];
  const ground = high * 0.5;
  const size = (high / 600) * (isTall ? 1.02 : 1.06) * (isBox ? 1.1 : 1);
  const shake = fires > 0 && rises < 0.3 ? 5 * Math.sin(now * 47) : 0;
  // It is so high that one looks up; the land sinks.
  const climb = rises * high * (isHome ? 0.5 : 0.66);
  const sinks = rises * high * (isHome ? 0.16 : 0.7);
  const y = ground - climb + sinks * 0.6;
  const count = Math.max(1, 3 - Math.floor(time / (GO / 3)));
  const [one] = by;
  const puff = (seed: number, tone: string, s: number) =>
    many(fires > 0 ? 24 : 0, seed, ({ between }, i) => {
      const own = (now * 0.5 + between(0, 1)) % 1;
      const way = i % 2 ? 1 : -1;
      return disc(
        way * wide * (0.1 + 1.1 * own) * fires,
        ground + sinks + 20 - 170 * own * (high / 600),
        (50 + 150 * own) * s,
        tone,
        (40 + 110 * own) * s,
        { opacity: 0.85 * fires * (1 - own) },
      );
    });
  const trail = times(rises > 0.04 ? 14 : 0, i => {
    const part = i / 14;
    return disc(
      26 * Math.sin(i * 2 + now),
      mix(y + 60, ground + sinks, part),
      (40 + 80 * part) * size,
      i % 2 ? '#F4F0F4' : '#DCD8E4',
      undefined,
      { opacity: 0.8 },
    );
  });
  const fire = fill(
    `M${-62 * size} ${y - 14}Q${-110 * size} ${y + 110 * size} 0 ${y + (250 + 60 * Math.sin(now * 43)) * size}Q${110 * size} ${y + 110 * size} ${62 * size} ${y - 14}Z`,
    beam([stop(0, '#FFF8D0', 1), stop(0.4, '#FFC04A', 0.95), stop(1, '#FF5A2E', 0)], 0, y, 0, y + 290 * size),
    { opacity: fires },
  );
  const place1 = isHome
    ? rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#E8B890', '#F4D8B0'], 0, -high, 0, ground)) +
      times(9, i =>
        rect(-wide * 1.2 + i * wide * 0.3, -high * 1.2, wide * 0.1, high * 2, '#F0C8A0', 0, { opacity: 0.5 }),
      ) +
      rect(-wide * 0.86, -high * 0.6 + sinks, wide * 0.5, high * 0.5, '#FFFFFF', 8) +
      rect(-wide * 0.83, -high * 0.58 + sinks, wide * 0.44, high * 0.46, '#8AD0F0', 4) +
      rect(wide * 0.4, ground - high * 0.34 + sinks, wide * 0.7, high * 0.3, '#5A8AA0', 30) +
      rect(wide * 0.34, ground - high * 0.2 + sinks, wide * 0.8, high * 0.2, '#6E9EB4', 24) +
      rect(-wide * 1.3, ground + sinks, wide * 2.6, high * 2, beam(['#B87A50', '#8A5638'], 0, ground, 0, high)) +
      disc(0, ground + high * 0.14 + sinks, wide * 0.7, '#D8504E', high * 0.1)
    : rect(
        -wide * 1.3,
        -high * 1.3,
        wide * 2.6,
        high * 2.6,
        beam(isDark ? ['#05061E', '#1A2460', '#4A4A9A'] : [...sky], 0, -high, 0, ground),
      ) +
      (isDark || rises > 0.5 ? starlight(110, ground, { time, top: -high, wide }) : '') +
      disc(wide * 0.56, -high * 0.66, 64, '#FFFBE8') +
      fill(
        `M${-wide * 1.3} ${ground + 30 + sinks}Q${-wide * 0.5} ${ground - 70 + sinks} 0 ${ground - 10 + sinks}T${wide * 1.3} ${ground - 30 + sinks}V${high * 2}H${-wide * 1.3}Z`,
        isDark ? '#2A3A6A' : '#7AA07A',
      ) +
      place(
        times(6, i =>
          line(`M-40 ${-i * 110}L40 ${-i * 110 - 110}M40 ${-i * 110}L-40 ${-i * 110 - 110}`, '#C8484A', 9),
        ) +
          rect(-48, -660, 12, 660, '#D8585A') +
          rect(36, -660, 12, 660, '#D8585A') +
          rect(30, -560, 130 * (1 - fires), 18, '#D8585A'),
        { x: -250 * size, y: ground + sinks, scale: size },
      ) +
      rect(
        -wide * 1.3,
        ground + sinks,
        wide * 2.6,
        high * 2,
        beam([isDark ? '#4A4E74' : '#A8A4A8', isDark ? '#20244A' : '#6A6674'], 0, ground, 0, high),
      );
  const drawing =
    place1 +
    trail +
    puff(4, '#DCD4DC', 1) +
    fire +
    place(isBox ? (one ? passenger(one, true, now) : '') + carton : rocket(one ? passenger(one, false, now) : ''), {
      x: shake,
      y,
      scale: size * (1 - 0.3 * rises),
      turn: 1.5 * Math.sin(now * 2) * (rises > 0 ? 1 : 0),
    }) +
    puff(9, '#F8F4F8', 1.1) +
    (time < GO ? signed(`${count}`, isTall ? wide * 0.56 : wide * 0.5, -high * 0.34, high * 0.3, '#FFFFFF') : '');
  return framedAs(frame, drawing, {
    push: 0.06,
    shake: fires > 0 ? 9 * (1 - rises) : 0,
    glow:
      flare(0, y + 70 * size, 560 * size, '#FFB45A', 0.8 * fires) +
      haze(0, ground + sinks, wide, 90, '#FFE0B0', 0.3 * fires),
  });
}
