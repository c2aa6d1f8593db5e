/*
 * Paints one or two sleepers in a landscape chosen from the text, with letters rising above them.
 * In mild daylight a butterfly flies in and settles; in snow, flakes fall and gather instead. The
 * clock runs breathing, letters and wings, while time decides the landing and the settling snow.
 * Sizes derive from the shorter side of the land, so the group fits upright and wide pictures.
 */
import { disc, done, fill, line, many, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** Rolled up as small as it can be; it breathes, and something very light sits down on it. */
export function asleep(scene: Scene): Shown {
  const { by, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const land = landIn(
    scene,
    /\b(?:forest|woods?|tree|leaves)\b/.test(told) ? 'forest' : /\bbeach\b/.test(told) ? 'beach' : 'field',
  );
  const { wide, high, isTall, isSnowy, hour } = land;
  const unit = Math.min(wide, high);
  const all = by.slice(0, 2);
  const foot = high * 0.66;
  // Height and width move against each other: at 1.016 tall the body is 0.984 wide, so it seems to
  // swell and not to zoom. The second sleeper's negative width mirrors it.
  const breath = 1 + 0.016 * Math.sin(clock * 1.9);
  const bodies = all.map((one, i) => {
    const size = (unit * (all.length > 1 ? 1.3 : isTall ? 1.9 : 1.7)) / Math.max(one.wide, one.tall);
    const x = all.length > 1 ? (i ? 1 : -1) * unit * 0.42 : 0;
    return `<g transform="translate(${x.toFixed(0)} ${foot.toFixed(0)}) scale(${(i ? -1 : 1) * (2 - breath)} ${breath})">${one.draw({ scale: size, as: { gait: 'sleep' } })}</g>`;
  });
  const top = foot - unit * 0.5;
  const zs = times(3, i => {
    // The sine in the opacity is zero at both ends of the cycle, which hides each letter's jump
    // back to the start.
    const own = (clock * 0.3 + i / 3) % 1;
    return `<text x="${(unit * (0.34 + 0.34 * own)).toFixed(0)}" y="${(top - unit * 0.7 * own).toFixed(0)}" font-family="sans-serif" font-weight="800" font-size="${(54 + 60 * own).toFixed(0)}" fill="#FFFFFF" opacity="${(0.9 * Math.sin(own * Math.PI)).toFixed(2)}">z</text>`;
  });
  const lands = done(time, 0.3, 0.62);
  // Beats fast in the air; once landed, it slowly opens and closes between 0.4 and 0.9 and never
  // shuts fully.
  const flap = lands < 1 ? Math.abs(Math.sin(clock * 17)) : 0.4 + 0.5 * Math.abs(Math.sin(clock * 1.6));
  // Both wobbles are weighted by 1 - lands, so the flight ends without a jerk on a point just
  // below top.
  const [bx, by0] = [
    mix(wide * 1.1, -unit * 0.1, lands) + 60 * Math.sin(clock * 2.6) * (1 - lands),
    mix(-high * 0.7, top + unit * 0.04, lands) + 40 * Math.sin(clock * 4) * (1 - lands),
  ];
  const guest =
    isSnowy || hour === 'night'
      ? ''
      : place(
          [-1, 1]
            .map(
              side =>
                `<g transform="scale(${(side * flap).toFixed(2)} 1)">${fill('M0 0C30 -70 100 -80 96 -20C90 30 30 30 0 8ZM0 8C40 20 70 50 46 74C20 80 4 40 0 16Z', '#5AA8F0')}${disc(62, -28, 12, '#FFFFFF')}</g>`,
            )
            .join('') + line('M0 -14V44M0 -14L-14 -44M0 -14L14 -44', '#2A2430', 8),
          { x: bx, y: by0, scale: unit / 620, turn: 12 },
        );
  // Falling flakes wrap around over 2.2 heights, starting above the picture and leaving below it.
  // The second group lies still on the sleeper and appears one by one, the last after time 13/18,
  // about 0.72.
  const flakes = isSnowy
    ? many(90, 4, ({ between }, i) =>
        disc(
          between(-1.1, 1.1) * wide + 30 * Math.sin(clock + i),
          ((between(0, 2.2) * high + clock * between(40, 100)) % (2.2 * high)) - 1.1 * high,
          between(3, 10),
          '#FFFFFF',
          undefined,
          { opacity: 0.9 },
        ),
      ) +
      many(14, 9, ({ between }, i) =>
        time > i / 18 ? disc(between(-0.5, 0.5) * unit, foot - unit * between(0.3, 0.44), 12, '#FFFFFF', 7) : '',
      )
    : '';
  return {
    ...whole(
      painted(land) +
        disc(0, foot + 8, unit * 0.78, isSnowy ? '#9AB4D8' : '#1E3A2A', unit * 0.09, { opacity: 0.35 }) +
        bodies.join('') +
        zs +
        guest +
        flakes,
      time,
      0.14,
      undefined,
      [0, foot - unit * 0.2],
    ),
    isLit: true,
  };
}
