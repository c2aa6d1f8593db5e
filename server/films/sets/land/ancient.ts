/*
 * Draws two daytime sets of old marble buildings, a long bath and a public square, as strings of
 * SVG. One column routine serves both: the bath repeats it under a roof as wide as the picture,
 * while the square builds a temple front from it and sets taller ones nearer by. Each maker
 * returns its layers from far 1 down to far 0. Parts are drawn around their own zero point, with y
 * negative upwards, and place moves them into the layer.
 */
import {
  along,
  beam,
  blend,
  FOOT,
  fill,
  heavens,
  type Kit,
  line,
  type Maker,
  many,
  mist,
  place,
  pool,
  rect,
  ridge,
  times,
  WIDE,
} from '../kit';
import { bush, palm, sidesOf, sunward } from './plants';

/** Marble in the sun, when it was new. */

const column = (kit: Kit, high: number, far: number) => {
  // The foot is at 0, 0 and the capital reaches high + 30, so a beam on top has to start near
  // there. The flutes stop 20 short of both ends and need a high above 40.
  const [light, own, dark] = sidesOf(kit, '#F4ECDE', far);
  const way = sunward(kit);
  return (
    rect(-36, -high, 72, high + 4, own) +
    rect(way > 0 ? 14 : -36, -high, 22, high + 4, light) +
    line(`M-18 -20V${-high + 20}M0 -20V${-high + 20}M18 -20V${-high + 20}`, dark, 4, { opacity: 0.35 }) +
    rect(-50, -24, 100, 30, own, 4) +
    rect(-54, -high - 30, 108, 32, light, 4) +
    line(`M-46 ${-high - 6}a12 12 0 1 0 18 10M46 ${-high - 6}a12 12 0 1 1 -18 10`, dark, 5, { opacity: 0.5 })
  );
};

/** A roof on columns, as long as the picture; what is between them is far away. */
const colonnade = (kit: Kit, y: number, high: number, far: number, count: number) => {
  const [light, own, dark] = sidesOf(kit, '#EFE4D2', far);
  // Each column stands in the middle of its share of the width: with a count of 9, the fifth gets
  // 4.5 shares and lands on x 0. The beam's lower edge is at high + 26, so it overlaps the
  // capitals by 4 and no sky shows between.
  return (
    times(count, i => place(column(kit, high, far), { x: -WIDE + ((i + 0.5) * 2 * WIDE) / count, y })) +
    rect(-WIDE, y - high - 96, 2 * WIDE, 70, own) +
    rect(-WIDE, y - high - 96, 2 * WIDE, 12, light) +
    line(
      times(40, i => `M${-WIDE + i * 80 + 16} ${y - high - 46}v-26h34v26h-18v-12`),
      kit.tone(kit.accent, far + 0.1),
      5,
    ) +
    rect(-WIDE, y - high - 30, 2 * WIDE, 8, dark, 0, { opacity: 0.5 })
  );
};

export const marblePool: Maker = {
  names: 'marble pool|roman bath|roman baths|thermae|ancient pool|temple pool|ancient bath',
  hour: 'day',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {} }) },
      {
        far: 0.9,
        drawing:
          ridge(kit.where.seed, -180, 180, kit.tone('#6E9AA0', 0.6), { waves: 3 }) + mist(-190, 80, kit.air, 0.6),
      },
      {
        far: 0.5,
        drawing:
          colonnade(kit, -150, 470, 0.2, 9) +
          along(8, 4, (_x, { between }) => place(bush(kit, between(90, 140), 0.2), { y: -146 })),
      },
      {
        far: 0.2,
        drawing:
          rect(-WIDE, -160, 2 * WIDE, 20, kit.tone('#FFF8EC', 0.12)) +
          rect(
            -WIDE,
            -140,
            2 * WIDE,
            120,
            beam([kit.tone('#6AD0D0', 0.2), kit.tone('#1E8A9E', 0.06)], 0, -140, 0, -30),
          ),
      },
      {
        far: 0,
        drawing:
          rect(
            -WIDE,
            -40,
            2 * WIDE,
            FOOT,
            beam([kit.tone('#FBF2E4', 0.05), kit.tone('#D8C4AC'), kit.dark], 0, -40, 0, 620),
          ) +
          line(
            `${times(24, i => `M${-WIDE + i * 133} -26L${(-WIDE + i * 133) * 1.5} 400`)}M${-WIDE} 60H${WIDE}`,
            kit.tone('#B49A84'),
            4,
            { opacity: 0.4 },
          ) +
          rect(-WIDE, -44, 2 * WIDE, 14, kit.tone('#FFFDF6', 0.04)),
      },
    ],
    alive: seconds =>
      many(26, 5, ({ between }, i) => {
        // Seconds enter only through the sines, so a glint sways at most 24 to either side and its
        // opacity stays between 0.3 and 0.7. Adding i puts neighbours out of step.
        const x = between(-WIDE, WIDE) + 24 * Math.sin(seconds * 0.8 + i);
        return rect(x, between(-130, -54), between(50, 130), 4, blend(kit.glow, '#FFFFFF', 0.4), 2, {
          opacity: 0.5 + 0.2 * Math.sin(seconds * 2 + i),
        });
      }),
    aliveFar: 0.2,
    light: kit.light,
  }),
};

export const forum: Maker = {
  names:
    'forum|ancient rome|roman street|roman city|agora|ancient athens|roman forum|olympus|mount olympus|senate steps|ancient greek city|greek temple|pantheon',
  hour: 'day',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#F2E6D2', 0.34);
    // Six columns of 330 standing at -46 reach -406 with their capitals, and the beam comes down
    // to -402 to cover the joint. The steps drop by 14 but are 15 high, so they overlap by 1.
    const temple =
      times(6, i => place(column(kit, 330, 0.34), { x: -300 + i * 120, y: -46 })) +
      rect(-360, -456, 720, 54, own) +
      fill('M-390 -450L0 -610L390 -450Z', light) +
      fill('M-300 -468L0 -584L300 -468Z', dark, { opacity: 0.5 }) +
      times(4, i => rect(-380 - i * 22, -46 + i * 14, 760 + i * 44, 15, i % 2 ? own : light));
    // The paving joints multiply x by 1.8 on their way down, so they spread from the middle: 200
    // becomes 360 and -200 becomes -360.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.85,
          drawing:
            ridge(kit.where.seed, -180, 200, kit.tone('#7A9A8A', 0.6), { waves: 3 }) + mist(-190, 80, kit.air, 0.6),
        },
        {
          far: 0.6,
          drawing:
            place(temple, { x: sunward(kit) * -330, y: -150 }) +
            times(5, i => place(palm(kit, 300, 0.34, i % 2 ? 0.1 : -0.1), { x: -1400 + i * 690, y: -150 })),
        },
        { far: 0.24, drawing: times(4, i => place(column(kit, 640, 0.08), { x: -1250 + i * 830, y: -90 })) },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -100,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#F4E2C4', 0.14), kit.tone('#D0B08C'), kit.dark], 0, -100, 0, 620),
            ) +
            line(
              times(24, i => `M${-WIDE + i * 133} -96L${(-WIDE + i * 133) * 1.8} 400`) +
                `M${-WIDE} -40H${WIDE}M${-WIDE} 60H${WIDE}`,
              kit.tone('#A88A70'),
              4,
              { opacity: 0.4 },
            ) +
            pool(0, 10, 700, 60, kit.glow, 0.2),
        },
      ],
      light: kit.light,
    };
  },
};
