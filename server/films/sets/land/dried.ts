/*
 * Draws a lake or river bed after the water has gone. The make function first fixes the sun's side
 * and the colours, then prepares boat, jetty and rows of cracks as small drawings, and finally
 * sets them into layers from far 1 to far 0. The jetty goes to the sun's side and the boat to the
 * other, so the two keep apart.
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
  many,
  mist,
  place,
  rect,
  ridge,
  times,
  WIDE,
} from '../kit';
import { peaks } from './heights';
import { rock, sidesOf, sunward } from './plants';

/** Where there was water: the ground has cracked, and the boats lie where it left them. */
export const driedLake: Maker = {
  names:
    'dried-up lake|dried up lake|dry lake|dried lake|empty lake|drained lake|lake bed|lakebed|dry lake bed|dried-up river|dried up river|dry river|dry riverbed|riverbed|river bed|dried-up sea|dry sea|seabed|sea bed|empty reservoir|drought|cracked earth|dried-up pond|dry pond',
  hour: 'dusk',
  make: (_, kit) => {
    const way = sunward(kit);
    const [light, own, dark] = sidesOf(kit, '#D8AE82', 0.08);
    const [wood, , shaded] = sidesOf(kit, '#7A4E3A', 0.16);
    // The hull's shaded rim, mast and sail share the hull's own coordinates, so scale and tilt
    // move the whole wreck as one piece.
    const boat = (size: number) =>
      place(
        fill('M-150 -66Q-120 0 -60 4H80Q130 -10 160 -84Q90 -50 0 -50T-150 -66Z', wood) +
          fill('M-150 -66Q-60 -44 0 -50T160 -84Q90 -28 0 -30T-150 -66Z', shaded) +
          line('M-90 -34Q0 -12 110 -34M-70 -14Q10 4 90 -14', shaded, 5) +
          line('M-6 -44L26 -236', wood, 9) +
          fill('M24 -220Q-30 -150 -44 -78Q0 -96 10 -110Z', kit.tone('#E8DCC4', 0.2), { opacity: 0.8 }),
        { scale: size, turn: -13 },
      );
    // Each post starts 2 units higher than the one before and is 6 shorter, so its foot rises by
    // 8: from 4 at the first to -36 at the sixth. The deck comes last and covers the tops.
    const jetty =
      times(6, i => rect(-10 + i * 84, -92 - i * 2, 11, 96 - i * 6, shaded)) + fill('M-40 -104H470L466 -90H-40Z', wood);
    // Plates of clay, smaller the farther away they are.
    const cracks = (row: number) => {
      // Squaring crowds the rows towards the horizon: row 0 lies near -72 and row 1 about 12
      // lower, while row 9 lies near 337, about 79 below row 8.
      const y = -76 + 500 * ((row + 1) / 11) ** 2;
      const size = 0.24 + row * 0.16;
      // Far rows hold more plates, 30 in row 0 against 12 in row 9. The row number also goes into
      // the seed, so the rows do not share one pattern.
      return along(
        Math.max(6, 30 - row * 2),
        row + 5,
        (_, { between }) => {
          const [a, b] = [between(-50, 50), between(30, 70)];
          return line(
            `M${-100 * size} ${y + between(-6, 6)}L${a * size} ${y + between(4, 16) * size}L${b * 2.2 * size} ${y + between(-10, 4) * size}M${a * size} ${y + 10 * size}L${(a + between(-30, 30)) * size} ${y + b * size}`,
            dark,
            2.5 + 4 * size,
          );
        },
        200,
      );
    };
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { low: -210, sun: {} }) },
        { far: 0.88, drawing: peaks(kit, 5, -200, 330, 7, 0.6, { snow: 0.16 }) + mist(-200, 90, kit.air, 0.8) },
        {
          far: 0.55,
          drawing:
            ridge(kit.where.seed, -136, 60, blend(kit.tone('#6E8A5A', 0.4), kit.air, 0.3)) +
            rect(-WIDE, -138, 2 * WIDE, FOOT, kit.tone('#B88E6A', 0.4)) +
            // So high the water stood.
            rect(-WIDE, -132, 2 * WIDE, 5, kit.tone('#F0DCC0', 0.3)) +
            place(jetty, { x: way * 340, y: -96, scale: 0.74, flip: way < 0 }),
        },
        {
          far: 0.16,
          drawing:
            rect(-WIDE, -92, 2 * WIDE, FOOT, beam([kit.tone('#E0BC92', 0.2), light, own, kit.dark], 0, -92, 0, 470)) +
            place(boat(0.92), { x: -way * 470, y: -58, flip: way > 0 }),
        },
        {
          far: 0,
          drawing:
            times(10, cracks) +
            many(9, 6, ({ between }) =>
              disc(between(-WIDE, WIDE), between(20, 220), between(30, 80), own, between(6, 12), { opacity: 0.5 }),
            ) +
            along(8, 3, (_, { between }) => place(rock(kit, between(40, 90), 0, '#A88264'), { y: between(-50, -20) })),
        },
      ],
      light: kit.light,
    };
  },
};
