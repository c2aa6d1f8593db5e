/*
 * Gives the pieces for places with water: a moving band of waves, a still sea with light on it,
 * and a ship far away. Each returns a drawing as a string, except that the waves come as a
 * function which still wants a colour. The sea starts by default at -190, the same height at which
 * the camera code has its horizon. Nothing is kept between calls, so movement comes only from the
 * number passed in as ahead.
 */
import { along, beam, blend, FOOT, fill, type Kit, line, many, place, rect, times, WIDE } from '../kit';
import { flag } from './buildings';
import { sidesOf, sunward } from './plants';

/** How waves go from one end of a place to the other, and begin there again. */
export const swell = (y: number, high: number, count: number, ahead: number, foot = FOOT) => {
  // The length of one wave. count has to be whole, or the end of the band would not meet its own
  // beginning at the seam.
  const long = (2 * WIDE) / count;
  let d = '';
  // Two steps make a wave, one half bending down and the next up. The curve reaches only half as
  // far as its control point, so a high of 20 gives waves of 10 to each side of y.
  for (let i = 0; i <= count * 2; i++) {
    const x = -WIDE + (i * long) / 2;
    d += i
      ? `Q${(x - long / 4).toFixed(0)} ${(y + (i % 2 ? high : -high)).toFixed(1)} ${x.toFixed(0)} ${y}`
      : `M${x} ${y}`;
  }
  // Brings any number into 0 up to 1, negative ones too: 1.25 becomes 0.25, and -0.25 becomes
  // 0.75.
  const shift = ((ahead % 1) + 1) % 1;
  const wave = `${d}V${foot}H${-WIDE}Z`;
  // long * count is the whole width, so an ahead of 1 is one full passage. At 0.25 one copy lies a
  // quarter to the right, and a second one, a whole width behind it, fills the gap on the left. At
  // 0 a single copy covers everything. The path is built once and can be coloured many times.
  return (colour: string, opacity = 1) =>
    times(shift ? 2 : 1, i =>
      place(fill(wave, colour, { opacity }), { x: Math.round((shift - i) * long * count) % (2 * WIDE) || 0 }),
    );
};

/** The sea as far as one sees, with the light of the sky on it. */
export function sea(kit: Kit, y = -190, colour = '#1F6E8E', glint = 0) {
  const way = sunward(kit);
  return (
    rect(
      -WIDE,
      y,
      2 * WIDE,
      FOOT - y,
      beam(
        [blend(kit.sky[2], kit.tone(colour, 0.3), 0.4), kit.tone(colour, 0.12), blend(kit.tone(colour), kit.dark, 0.5)],
        0,
        y,
        0,
        260,
      ),
    ) +
    many(34, kit.where.seed + 3, ({ between }, i) => {
      // The power crowds the streaks below the horizon: with y at -190, streak 17 of 34 is only
      // about 139 of 420 down.
      const down = (i / 34) ** 1.6 * (230 - y);
      const wide = between(20, 70) + down * 0.5;
      // Streaks scatter more the nearer they are: up to 50 to each side at the horizon, and up to
      // 150 when 120 below it.
      return rect(
        glint + way * 330 + between(-50, 50) * (1 + down / 60) - wide / 2,
        y + 4 + down,
        wide,
        3 + down * 0.02,
        kit.glow,
        3,
        { opacity: 0.55 },
      );
    }) +
    along(46, kit.where.seed + 4, (_, { between }) => {
      // Squaring has the same effect on random numbers: 0.5 becomes 60 of 240, not 120.
      const down = between(0, 1) ** 2 * 240;
      return rect(
        -40 - down / 3,
        y + 8 + down,
        80 + down * 0.8,
        2 + down * 0.014,
        blend(kit.sky[1], kit.glow, 0.3),
        2,
        { opacity: 0.35 },
      );
    })
  );
}

/** A ship as it is seen from far: one with sails, or a steamer. */
export function farShip(kit: Kit, size: number, far: number, hasSails = true) {
  const [light, own] = sidesOf(kit, '#6A4438', far);
  const sail = kit.tone('#F6EBD2', far);
  // Every measure is a part of size, with the water at 0 and the hull a little below it. The hull
  // comes after masts and cabin because it covers their lower ends: at size 100 the cabin goes
  // down to -14, while the hull begins at -18.
  return hasSails
    ? line(`M${-size * 0.2} 0V${-size}M${size * 0.2} 0V${-size * 0.86}`, own, size * 0.03) +
        fill(
          `M${-size * 0.42} ${-size * 0.94}H0Q${size * 0.1} ${-size * 0.6} 0 ${-size * 0.26}H${-size * 0.42}Q${-size * 0.3} ${-size * 0.6} ${-size * 0.42} ${-size * 0.94}Z`,
          sail,
        ) +
        fill(
          `M${size * 0.06} ${-size * 0.8}H${size * 0.4}Q${size * 0.48} ${-size * 0.5} ${size * 0.4} ${-size * 0.26}H${size * 0.06}Q${size * 0.16} ${-size * 0.5} ${size * 0.06} ${-size * 0.8}Z`,
          sail,
        ) +
        fill(
          `M${-size * 0.62} ${-size * 0.24}L${size * 0.7} ${-size * 0.2}L${size * 0.5} ${size * 0.03}H${-size * 0.46}Z`,
          own,
        ) +
        flag(kit, -size * 0.2, -size, size * 0.16, far)
    : rect(-size * 0.3, -size * 0.44, size * 0.6, size * 0.3, light) +
        rect(-size * 0.04, -size * 0.66, size * 0.13, size * 0.24, kit.tone(kit.accent, far * 0.7)) +
        fill(`M${-size * 0.72} ${-size * 0.18}H${size * 0.76}L${size * 0.6} ${size * 0.03}H${-size * 0.6}Z`, own);
}
