/*
 * Builds an indoor set from two layers, a wall with windows and a floor with pools of light, and
 * adds rays that alive draws. One list of x positions serves wall, floor and rays, so that light
 * and windows stay together. Colours and the side of the light come from the kit.
 */
import { along, beam, FOOT, type Maker, pool, ray, rect, TOP, times, WIDE } from '../kit';

/** Any room of which nobody knows more: a high wall in half darkness, and windows through which light falls onto the floor. */
export const hall: Maker = {
  names: 'room|hall|chamber',
  make: (_, kit) => {
    const { tone, glow, dark, side, sky, where } = kit;
    // Every side other than 'left' counts as right. For the window at -400 the pool lies at -140
    // with light from the left, otherwise at -660.
    const way = side === 'left' ? 1 : -1;
    const windows = [-1200, -400, 400, 1200];
    return {
      isIndoors: true,
      ground: 'flat',
      layers: [
        {
          far: 0.3,
          drawing:
            rect(
              -WIDE,
              TOP,
              2 * WIDE,
              FOOT - TOP,
              beam([dark, tone('#7A4E5C', 0.1), tone('#9A6260', 0.15)], 0, -1300, 0, -60),
            ) +
            times(4, i => {
              // The 4 in times must match the length of windows; a higher count would put NaN into
              // the drawing.
              const x = windows[i]!;
              return (
                rect(x - 108, -760, 216, 470, dark, 108) +
                rect(x - 92, -744, 184, 438, beam([sky[1], sky[2]], 0, -744, 0, -306), 92) +
                rect(x - 5, -744, 10, 438, dark) +
                rect(x - 92, -520, 184, 10, dark)
              );
            }) +
            along(26, where.seed, () => rect(-4, -190, 8, 150, dark, 0, { opacity: 0.3 })) +
            rect(-WIDE, -204, 2 * WIDE, 14, dark, 0, { opacity: 0.5 }),
        },
        {
          far: 0,
          drawing:
            rect(-WIDE, -50, 2 * WIDE, FOOT, beam([tone('#6A3E44', 0.25), tone('#4A2A3A'), dark], 0, -50, 0, 420)) +
            times(4, i => pool(windows[i]! + way * 260, 10, 260, 40, glow, 0.4)),
        },
      ],
      // Only the middle windows, at -400 and 400, have rays.
      alive: () => times(2, i => ray(windows[1 + i]!, -720, windows[1 + i]! + way * 300, 40, [150, 420], glow, 0.22)),
      light: { ...kit.light, edges: 0.55 },
    };
  },
};
