/*
 * Draws an orchard in blossom on both sides of a pale path, with mountains behind and petals
 * falling in front. A palette of four tones is chosen once and handed to the far trees, the near
 * trees, the petals on the ground and those in the air, so all of them match. The still layers are
 * built once in make, while the falling petals are worked out afresh from the seconds on each
 * call, without any stored state.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  fill,
  heavens,
  type Kit,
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
import { sidesOf } from './plants';

/** Trees in blossom on both sides of a path, and petals in the air all the time. */

const PINKS = ['#F7A8C4', '#FBC4D6', '#F08CB0', '#FFE0EA'] as const;
/**
 * Order matters in both palettes: the first three tones colour the clouds of flowers, the fourth
 * the small single blossoms. Petals go through all four with i % 4.
 */
const WHITES = ['#F4ECE8', '#FFFFFF', '#EAD8DC', '#FFF6F2'] as const;

/** A dark bent trunk under clouds of flowers. */
function blossoming(kit: Kit, high: number, far: number, seed: number, tones: readonly string[]) {
  const [light, own] = sidesOf(kit, '#5E3A40', far);
  // The k from 1 to 3 is added to the tree's seed. As the far trees step by 3, their clouds get 1
  // to 3, then 4 to 6, with no number used twice.
  const crown = (x: number, y: number, r: number, k: number) =>
    many(15, seed + k, ({ between }, i) =>
      disc(
        x + between(-1, 1) * r,
        y + between(-0.6, 0.6) * r,
        r * between(0.34, 0.62),
        kit.tone(tones[i % 3]!, far * 0.7),
        r * between(0.28, 0.5),
      ),
    ) +
    many(22, seed + k + 5, ({ between }) =>
      disc(x + between(-1, 1) * r * 1.1, y + between(-0.7, 0.5) * r, high * 0.012, kit.tone(tones[3]!, far * 0.5)),
    );
  // The crowns come last and hide the ends of the branches. They rise above high: for 900 the
  // middle one can reach 846 + 162 + 135 = 1143.
  return (
    fill(
      `M${-high * 0.07} 8Q${-high * 0.02} ${-high * 0.2} ${-high * 0.06} ${-high * 0.4}L${-high * 0.3} ${-high * 0.7}H${-high * 0.25}L${-high * 0.01} ${-high * 0.46}L${high * 0.22} ${-high * 0.76}H${high * 0.28}L${high * 0.06} ${-high * 0.36}Q${high * 0.02} ${-high * 0.2} ${high * 0.09} 8Z`,
      own,
    ) +
    line(`M${high * 0.03} 0Q${high * 0.0} ${-high * 0.2} ${high * 0.05} ${-high * 0.36}`, light, high * 0.014) +
    crown(-high * 0.3, -high * 0.74, high * 0.24, 1) +
    crown(high * 0.27, -high * 0.78, high * 0.25, 2) +
    crown(0, -high * 0.94, high * 0.3, 3)
  );
}

const petal = (x: number, y: number, size: number, turn: number, colour: string) =>
  place(fill('M0 -9Q9 -3 3 8Q0 11 -3 8Q-9 -3 0 -9Z', colour), { x, y, scale: size, turn });

export const blossoms: Maker = {
  names:
    'cherry tree|cherry trees|cherry blossom|cherry blossoms|sakura|blossom|blossoms|blossom tree|blossom trees|blossoming trees|cherry orchard|apple orchard|orchard|plum blossoms|almond blossoms|hanami|cherry grove|cherry garden',
  hour: 'day',
  make: (_, kit) => {
    const tones = kit.says(/\b(?:apple|almond|white|pear|plum)\b/i) ? WHITES : PINKS;
    const ground = kit.tone('#8EB46A', 0.1);
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { low: -210, sun: {}, clouds: 4 }) },
        { far: 0.9, drawing: peaks(kit, 8, -200, 520, 3, 0.66, { snow: 0.36 }) + mist(-210, 110, kit.air, 0.85) },
        {
          far: 0.6,
          drawing:
            ridge(kit.where.seed, -140, 70, blend(kit.tone('#86A86A', 0.5), kit.air, 0.3)) +
            along(
              9,
              4,
              (_, { between }, i) => place(blossoming(kit, between(300, 400), 0.46, i * 3, tones), { y: -140 }),
              300,
            ),
        },
        {
          far: 0.24,
          drawing:
            rect(-WIDE, -104, 2 * WIDE, FOOT, beam([kit.tone('#A8C47E', 0.3), ground, kit.dark], 0, -104, 0, 480)) +
            along(
              5,
              7,
              (_, { between }, i) => place(blossoming(kit, between(760, 900), 0.12, i * 7, tones), { y: -84 }),
              560,
            ),
        },
        {
          far: 0,
          drawing:
            fill(`M${-WIDE} -20Q-800 -44 0 -30T${WIDE} -20V120Q800 96 0 112T${-WIDE} 120Z`, kit.tone('#E8D4BC', 0.06)) +
            many(150, 9, ({ between }, i) =>
              petal(
                between(-WIDE, WIDE),
                between(-60, 260),
                between(0.7, 1.5),
                between(0, 360),
                kit.tone(tones[i % 4]!, 0.05),
              ),
            ),
        },
      ],
      alive: seconds =>
        times(70, i => {
          // Speeds lie between 60 and 109 a second, differing by i, so the petals do not fall as
          // one sheet.
          const fast = 60 + ((i * 37) % 50);
          // A petal falls from -1400 to 100 and then starts again at the top. For i 1 the speed is
          // 97: after 10 seconds y is 1101 - 1400 = -299, after 20 it has wrapped to 571 - 1400 =
          // -829.
          const y = ((i * 131 + seconds * fast) % 1500) - 1400;
          // In JavaScript % keeps the sign of its left side, so the width is added and % taken
          // again. That holds x between -WIDE and WIDE even when the sum is negative.
          const x =
            ((((i * 271 + seconds * 46 + 50 * Math.sin(seconds * 1.3 + i)) % (2 * WIDE)) + 2 * WIDE) % (2 * WIDE)) -
            WIDE;
          return petal(x, y, 1.2 + (i % 4) * 0.4, (i * 50 + seconds * 130) % 360, tones[i % 4]!);
        }),
      aliveFar: 0.1,
      light: kit.light,
    };
  },
};
