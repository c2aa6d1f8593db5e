/*
 * Draws two ships at sea that fire at each other in turn, four times in all. `shots` is the
 * timetable: `fire` turns each entry into smoke, light and balls for the present moment, and the
 * drawing then spreads these over its layers. The burning and the spray have times of their own,
 * set to follow the moments when the balls arrive, so they have to be moved along with the shots.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flame, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { blast, flare, framedAs, frameOf } from './frame';
import { galleon } from './ship';
import { sea, spray } from './water';

/** One fires, and then the other one does. */
export function broadside(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const horizon = high * (isTall ? -0.3 : -0.12);
  const swell = { horizon, high: 16, far: '#C87A5A', near: '#2A2E56', foam: '#FFDCA8' };
  const big = isTall ? (wide * 1.42) / 1000 : Math.min((wide * 1.12) / 1000, (high * 1.3) / 900);
  const [far, near] = [
    { x: wide * (isTall ? 0.3 : 0.5), y: horizon + (isTall ? 84 : 110), s: big * (isTall ? 0.66 : 0.7) },
    { x: -wide * (isTall ? 0.16 : 0.44), y: high * (isTall ? 0.62 : 0.72), s: big },
  ];
  // The ships must take turns here: the layers further down go by the index alone, and put even
  // smoke before the near ship and odd smoke behind the waves in front of the far one.
  const shots = [
    { of: near, at: 0.1 },
    { of: far, at: 0.3 },
    { of: near, at: 0.52 },
    { of: far, at: 0.72 },
  ];
  // `part` is 0 when the shot goes off and 1 after 0.24 of the film, and it runs on beyond that,
  // because smoke and blast last longer.
  const fire = ({ of, at }: (typeof shots)[number], n: number) => {
    const part = (time - at) / 0.24;
    if (part <= 0) return { smoke: '', light: '', balls: '' };
    const other = of === near ? far : near;
    const guns = times(7, i => {
      // Each gun goes off 0.05 later than the one before it, so the fire runs along the side. At
      // the cap of 1.6 the smoke has already faded to nothing.
      const own = Math.min(1.6, Math.max(0, part - i * 0.05));
      const [x, y] = [of.x + (-390 + i * 112) * of.s, of.y + (of === near ? -70 : -10) * of.s];
      return own <= 0
        ? ''
        : (own < 0.22
            ? place(
                fill('M0 -16L70 -50L52 -12L120 0L52 12L70 50L0 16Z', '#FFE08A') + fill('M0 -9L54 0L0 9Z', '#FFFFFF'),
                { x, y, turn: of === near ? -64 : 118, scale: of.s * 1.5 },
              )
            : '') +
            times(3, k =>
              disc(
                x + (of === near ? 46 : -30) * own * k * of.s,
                y + (of === near ? -1 : 1) * (50 + 70 * k) * own * of.s,
                (36 + 74 * own) * of.s,
                k % 2 ? '#F0E0D4' : '#CDBDBC',
                undefined,
                { opacity: Math.max(0, 0.85 - own * 0.56) },
              ),
            );
    });
    // The balls leave at a `part` of 0.06 and arrive at 0.56, which is 0.134 of the film after the
    // shot. The third shot, at 0.52, thus hits at about 0.654, and the far ship burns from 0.68.
    const flies = Math.min(1, Math.max(0, part - 0.06) / 0.5);
    const balls =
      flies < 1
        ? times(4, i =>
            disc(
              mix(of.x + (-300 + i * 160) * of.s, other.x + (-200 + i * 130) * other.s, flies),
              mix(of.y - 60 * of.s, other.y - 90 * other.s, flies) - 190 * Math.sin(Math.PI * flies),
              mix(13 * of.s, 13 * other.s, flies) * 1.3,
              '#14141E',
            ),
          )
        : blast(
            other.x + (n % 2 ? 60 : -120) * other.s,
            other.y - 110 * other.s,
            190 * other.s,
            Math.min(1, (part - 0.56) / 0.9),
            n + 3,
          );
    return {
      smoke: guns,
      balls,
      light: part < 0.3 ? flare(of.x, of.y - 40, 620 * of.s, '#FFC46A', 0.9 - part * 3) : '',
    };
  };
  const fired = shots.map(fire);
  // The flames are full-grown after a sixth of the film. They are drawn in the ship's own measure
  // and placed together with it, so they rock as it does.
  const hurt = (at: number) =>
    time > at
      ? times(6, i =>
          place(flame((now * 1.2 + i * 0.23) % 1), {
            x: -220 + i * 90,
            y: -150 - (i % 3) * 90,
            scale: 1.3 * Math.min(1, (time - at) * 6),
          }),
        )
      : '';
  // From back to front: each ship lies between two bands of waves, which hide its lower edge, and
  // the balls fly before both ships.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#3A2A5E', '#C85A5A', '#FFC27A'], 0, -high, 0, horizon),
    ) +
    shine(wide * -0.3, horizon - 30, 620, '#FFE08A', 0.8) +
    disc(wide * -0.3, horizon - 10, 110, '#FFF0C0') +
    sea(frame, swell, 0, 3) +
    place(
      galleon({ now, isPirate: /pirate/i.test(told) && !/\btwo pirate|pirate ships\b/i.test(told), guns: 1 }) +
        hurt(0.68),
      { ...far, scale: far.s, flip: true, turn: 2 * Math.sin(now * 1.3) },
    ) +
    fired.map((one, i) => (i % 2 ? one.smoke : '')).join('') +
    sea(frame, swell, 3, 6) +
    place(
      galleon({
        now: now + 1,
        isPirate: /pirate/i.test(told),
        guns: 1,
        cloth: /pirate/i.test(told) ? '#4A3E4A' : '#E8D4B4',
      }) + hurt(0.92),
      { ...near, scale: near.s, turn: 2.4 * Math.sin(now * 1.1 + 1) },
    ) +
    fired.map((one, i) => (i % 2 ? '' : one.smoke)).join('') +
    fired.map(one => one.balls).join('') +
    sea(frame, swell, 6) +
    spray(far.x - 330 * far.s, far.y + 20, 260, (time - 0.24) / 0.2) +
    spray(near.x + 420 * near.s, near.y, 380, (time - 0.44) / 0.22, 8);
  // It shakes for 0.07 of the film after each shot.
  return framedAs(frame, drawing, {
    push: 0.08,
    shake: 6 * (shots.some(({ at }) => time > at && time < at + 0.07) ? 1 : 0) * from(0, 0.05),
    glow: fired.map(one => one.light).join(''),
  });
}
