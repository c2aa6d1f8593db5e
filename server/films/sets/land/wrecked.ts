/*
 * Draws a city in ruins: two rows of broken towers in the mist, then a street with heaps and a
 * car, then cracks, stones and tufts in front. One helper builds every tower, and a seed decides
 * how it is broken, while random numbers from along decide its size. The side of the light is
 * worked out once and used for the lit walls, the place of the car and the smoke, which is the
 * only part that changes with time.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  fill,
  heavens,
  line,
  type Maker,
  mist,
  place,
  plume,
  rect,
  times,
  WIDE,
} from '../kit';
import { rock, sidesOf, sunward, tuft } from './plants';

/** What is left of a city: towers without their corners, a car that nobody drives, and the first green. */
export const wreckedCity: Maker = {
  names:
    'destroyed city|ruined city|wrecked city|bombed city|broken city|dead city|deserted city|post-apocalyptic city|post apocalyptic city|apocalypse|post-apocalyptic world|post-apocalyptic wasteland|abandoned city|city ruins|city in ruins|ruins of a city|rubble|overgrown city|end of the world|destroyed street|ruined street|abandoned street|destroyed town|destroyed world',
  hour: 'dusk',
  make: (_, kit) => {
    const way = sunward(kit);
    // Stands on 0 with x 0 in its middle. Nothing here is random: the same four numbers give the
    // same ruin.
    const tower = (wide: number, high: number, far: number, seed: number) => {
      const [light, own, dark] = sidesOf(kit, '#6A6474', far);
      // Six points at sevenths of the width make the broken top, each lowered by its own part of
      // high times 0.34 to 0.67, as the seed has it. With high 600 and seed 0, the first drops by
      // about 20 and the fourth by about 186. None drops more than about 0.4 of high.
      const edge = [0.1, 0.32, 0.2, 0.46, 0.3, 0.6]
        .map(
          (part, i) =>
            `L${-wide / 2 + (wide * (i + 1)) / 7} ${-high + high * part * (0.34 + ((seed * 7 + i * 3) % 5) / 12)}`,
        )
        .join('');
      // The left wall keeps its full height, and the right one ends at 0.5, 0.62 or 0.74 of it, by
      // the remainder of seed by 3.
      const outline = `M${-wide / 2} 0V${-high}${edge}L${wide / 2} ${-high * (0.5 + (seed % 3) * 0.12)}V0Z`;
      // The lit wall ends at about half of high because the right side of the outline may be no
      // taller than that. Higher up, light would hang in the air beside the ruin.
      return (
        fill(outline, own) +
        fill(`M${(way * wide) / 2} 0V${-high * 0.5}L${way * wide * 0.26} ${-high * 0.52}V0Z`, light) +
        times(Math.floor(high / 64), row =>
          times(Math.floor(wide / 52), i => {
            // Windows repeat every 52 across and every 64 up. Since only whole steps of 52 are
            // counted, the last window ends at least 8 before the right wall.
            const [x, y] = [-wide / 2 + 18 + i * 52, -46 - row * 64];
            // No window is drawn above 0.52 of high, where the wall may be gone: with 600 the
            // limit is -312, so the row at -302 stays and the one at -366 is left out. Below that
            // the remainder drops every fourth window of a row, starting elsewhere in each tower.
            return y < -high * 0.52 || (row * 5 + i * 3 + seed) % 4 === 0 ? '' : rect(x, y, 26, 34, dark);
          }),
        ) +
        line(
          times(4, i => `M${-wide * 0.3 + i * wide * 0.2} ${-high * 0.62}l${i % 2 ? 12 : -9} ${-70 - i * 9}`),
          dark,
          5,
        )
      );
    };
    const [lit, , shaded] = sidesOf(kit, '#B0583E', 0.1);
    // Drawn around 0 with the wheels near y 0, so that it can be placed and tilted as one piece.
    // The wheels come after the body and the dark strip below it, and so lie over both.
    const car =
      fill('M-170 0Q-176 -62 -116 -70L-70 -122H54L108 -72Q168 -66 170 0Z', lit) +
      fill('M-62 -112H-12V-72H-100ZM2 -112H48L88 -72H2Z', shaded) +
      fill('M-170 -8H170V4H-170Z', shaded) +
      disc(-100, 0, 30, kit.dark, 24) +
      disc(104, 2, 30, kit.dark, 20) +
      line('M-40 -60l26 20l-12 24', shaded, 4);
    // The nearer row of towers uses i + 3 as seed, so its shapes don't simply follow the order of
    // the far row. Towers 0, 3 and 6 of it lean by 7, and their seeds 3, 6 and 9 also give them
    // the lowest right wall.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { low: -200, sun: { y: -380 } }) },
        {
          far: 0.88,
          drawing:
            along(
              11,
              4,
              (_, { between }, i) => place(tower(between(130, 210), between(420, 760), 0.66, i), { y: -190 }),
              200,
            ) + mist(-210, 150, kit.air, 0.85),
        },
        {
          far: 0.62,
          drawing:
            along(
              7,
              6,
              (_, { between }, i) =>
                place(tower(between(240, 330), between(520, 900), 0.4, i + 3), { y: -160, turn: i % 3 ? 0 : 7 }),
              330,
            ) + mist(-160, 90, kit.air, 0.6),
        },
        {
          far: 0.2,
          drawing:
            rect(
              -WIDE,
              -120,
              2 * WIDE,
              FOOT,
              beam(
                [blend(kit.tone('#8A8490', 0.4), kit.air, 0.2), kit.tone('#6E6874', 0.08), kit.dark],
                0,
                -120,
                0,
                460,
              ),
            ) +
            along(
              9,
              7,
              (_, { between }) =>
                place(fill('M-150 0L-96 -66L-30 -44L14 -104L76 -52L150 0Z', kit.tone('#5E5866', 0.2)), {
                  y: between(-118, -96),
                  scale: between(0.6, 1.2),
                }),
              200,
            ) +
            place(car, { x: way * 430, y: -52, turn: -5 }),
        },
        {
          far: 0,
          drawing:
            along(12, 5, (_, { between }) =>
              line(
                `M0 ${between(-40, 60)}l${between(50, 110)} ${between(14, 40)}l${between(40, 90)} ${between(-20, 14)}l${between(30, 80)} ${between(14, 50)}`,
                kit.tone('#3A3644', 0.04),
                6,
              ),
            ) +
            along(12, 9, (_, { between }) =>
              place(rock(kit, between(50, 130), 0, '#7A7480'), { y: between(-50, -14) }),
            ) +
            along(20, 8, (_, { between }) =>
              place(tuft(kit.tone('#6E9A56', 0.04), between(26, 56), 5, 0.9), { y: between(-30, 90) }),
            ),
        },
      ],
      // The smoke rises at way * -520 and the car stands at way * 430, so they stay on opposite
      // sides whichever way the light falls.
      alive: seconds =>
        plume(way * -520, -300, seconds, blend(kit.dark, kit.air, 0.4), {
          size: 60,
          rise: 900,
          drift: 190,
          opacity: 0.5,
        }),
      aliveFar: 0.7,
      light: kit.light,
    };
  },
};
