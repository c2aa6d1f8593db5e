/*
 * Draws plants that have taken over a room, as one piece that has a drawing and nothing else.
 * Positions follow from the seed, with a different offset for each group of plants so that they
 * don't repeat one another. The second function adds the same plants as one more layer to a
 * finished set, with a wall colour of its own, and leaves the given set unchanged.
 */
import type { FilmSet, Hour, Where } from '../set';
import { disc, fill, line, many, mixed, times } from './kit';
import type { Mood, Piece } from './lit';
import { BASE } from './shell';

/**
 * The index is taken modulo 4, so the number of greens here and that 4 must agree.
 */
const LEAVES = ['#4E9A54', '#3A7E4A', '#6CB45A', '#2E6A44'];

/** Ivy on the walls, vines from the ceiling, ferns and a young tree where people walked. */
export const green = (m: Pick<Mood, 'seed' | 'wall' | 'hour'>): Piece => {
  const tone = (i: number) => mixed(LEAVES[i % 4]!, m.wall, m.hour === 'night' ? 0.34 : 0.12);
  const bush = (x: number, y: number, size: number, seed: number) =>
    times(9, i => {
      // Nine blades fan out from -2.9 to -0.26 radians; the sine stays negative, so all of them
      // point up.
      const a = -2.9 + i * 0.33;
      // The remainder varies the height factor between 120 and 198: with seed 0 the first blades
      // get 120, 198, 172 and 146.
      const [dx, dy] = [Math.cos(a) * 130 * size, Math.sin(a) * (120 + 26 * ((i * 7 + seed) % 4)) * size];
      return fill(
        `M${x} ${y}Q${(x + dx * 0.4 - dy * 0.16).toFixed(0)} ${(y + dy * 0.6).toFixed(0)} ${(x + dx).toFixed(0)} ${(y + dy).toFixed(0)}Q${(x + dx * 0.5 + dy * 0.12).toFixed(0)} ${(y + dy * 0.4).toFixed(0)} ${x + 10} ${y}Z`,
        tone(i + seed),
      );
    });
  // Later parts cover earlier ones: ivy, vines, trunk, crown, then ferns in front.
  return {
    drawing:
      // Up the walls, thick below and thin above.
      many(7, m.seed + 3, ({ between }, i) => {
        const x = -880 + i * 290 + between(-60, 60);
        return many(26, m.seed + i * 5, ({ between: own }, k) => {
          // The power pulls leaves down: 0.5 becomes about 0.38, which is 243 above the base
          // instead of 320.
          const up = own(0, 1) ** 1.4;
          return disc(x + own(-1, 1) * 110 * (1 - up * 0.6), BASE - up * 640, own(13, 32), tone(k));
        });
      }) +
      many(12, m.seed + 8, ({ between }, i) => {
        // Leaves hang along the loose end only: with a length of 360 they are 40 apart.
        const [x, long] = [-900 + i * 165 + between(-40, 40), between(170, 420)];
        return (
          line(`M${x} -1300V-780Q${x + between(-24, 24)} ${-780 + long * 0.5} ${x} ${-780 + long}`, tone(i + 1), 7) +
          times(9, k => disc(x + (k % 2 ? 15 : -15), -770 + (k * long) / 9, 15, tone(i + k), 9))
        );
      }) +
      line(
        `M-330 ${BASE + 20}Q-350 ${BASE - 150} -300 ${BASE - 330}M-326 ${BASE - 160}L-420 ${BASE - 290}M-316 ${BASE - 210}L-220 ${BASE - 330}`,
        '#5E4A38',
        22,
      ) +
      many(13, m.seed + 4, ({ between }, i) =>
        disc(-310 + between(-150, 150), BASE - between(280, 470), between(50, 84), tone(i)),
      ) +
      [-760, -120, 240, 620].map((x, i) => bush(x, BASE + 30 + (i % 2) * 30, 1 + (i % 3) * 0.25, i)).join(''),
  };
};

/** The same in a hall that has no walls of a room. */
export const greened = (set: FilmSet, { seed, hour = 'day' }: Where & { hour?: Hour }): FilmSet => ({
  ...set,
  layers: [...set.layers, { far: 0.3, drawing: green({ seed, hour, wall: '#4A6A6E' }).drawing }],
});
