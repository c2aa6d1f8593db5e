/*
 * Draws planted places: a garden with a hedge, a park with a path, and a field of tall stalks.
 * Each maker reads the told words through kit.says to choose colours or extra plants, then returns
 * layers from the sky at far 1 to the ground at far 0, with a near drawing for the front. Small
 * helpers draw one hedge, rose, row or pumpkin around its own origin or base line, and along and
 * place spread them over the width. The second argument of along is a seed, so layers with
 * different numbers scatter differently.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  floor,
  heavens,
  type Kit,
  line,
  type Maker,
  place,
  pool,
  rect,
  TOP,
  times,
  WIDE,
} from '../kit';
import { bush, crown, flower, sidesOf, stalk, tree, tuft } from './plants';

export const garden: Maker = {
  names:
    'garden|flower bed|flowerbed|vegetable patch|flower garden|rose garden|backyard|back garden|yard|lawn|patio|greenhouse garden|hedge maze|maze|labyrinth|terrace',
  hour: 'day',
  make: (_, kit) => {
    // The hedge fills from y - high down to y + 20. Flat discs along the top edge break up the
    // straight line, and the pale dabs lie between 10 and 100 percent of the height, so they stay
    // on the leaves.
    const hedge = (far: number, y: number, high: number) => {
      const [light, own] = sidesOf(kit, '#3C7A4C', far);
      return (
        rect(-WIDE, y - high, 2 * WIDE, high + 20, own) +
        along(30, 3, (_, { between }) => disc(0, y - high, between(60, 80), own, 26)) +
        along(60, 5, (_, { between }) =>
          disc(between(-20, 20), y - high * between(0.1, 1), between(16, 30), light, 10, { opacity: 0.5 }),
        )
      );
    };
    // The word boundaries let "rose" and "roses" count, but not "primrose". This one answer sets
    // the flower colours, the height of the hedge and whether roses grow on it.
    const hasRoses = kit.says(/\broses?\b/i);
    // A colour listed twice has two places in the list, so pick has more chances to land on it:
    // the strong red fills two of the three places for roses.
    const colours = hasRoses ? ['#E8324A', '#F2607A', '#E8324A'] : [kit.accent, '#FFE9C0', '#F58CA8', kit.accent];
    // All measures are shares of r, the width of the line too, so a rose keeps its look at any
    // size. The curl is drawn after the disc and mixed 40 percent towards the dark colour to show
    // on it.
    const rose = (r: number, colour: string) =>
      disc(0, 0, r, kit.tone(colour)) +
      line(
        `M${-r * 0.5} 0A${r * 0.5} ${r * 0.5} 0 1 1 ${r * 0.3} ${r * 0.4}M${-r * 0.1} ${-r * 0.1}a${r * 0.24} ${r * 0.24} 0 1 1 ${r * 0.2} ${r * 0.2}`,
        blend(kit.tone(colour), kit.dark, 0.4),
        r * 0.16,
      );
    // With roses the hedge is 300 high instead of 170 and reaches from -150 up to -450, which
    // gives room for flowers placed between -440 and -170. Change these numbers together, or roses
    // will float above the leaves. On each bush the six blooms step 24 to the right, while (i *
    // 37) % 50 gives the uneven lifts 0, 37, 24, 11, 48 and 35 without a random call.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.7,
          drawing: along(
            12,
            5,
            (_, random) => place(tree(kit, random.between(420, 600), 0.6, undefined, random), { y: -200 }),
            300,
          ),
        },
        {
          far: 0.4,
          drawing:
            hedge(0.34, -150, hasRoses ? 300 : 170) +
            (hasRoses
              ? along(80, 12, (_x, { between, pick }) =>
                  place(rose(between(17, 28), pick(colours)), { y: between(-440, -170) }),
                )
              : ''),
        },
        {
          far: 0.15,
          drawing:
            floor(kit, '#7FAE5A', -160, 0.3) +
            along(24, 6, (_, { between, pick }) =>
              place(
                bush(kit, between(150, 220), 0.12) +
                  times(6, i => disc(-60 + i * 24, -30 - ((i * 37) % 50), 11, kit.tone(pick(colours)))),
                { y: -76 },
              ),
            ),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#8FBC62', -70, 0.15) +
            along(40, 7, (_, { between }) =>
              place(tuft(kit.tone('#6E9E4C'), between(14, 24), 4), { y: between(-56, 90) }),
            ),
        },
      ],
      near: along(9, 8, (_, { between, pick }) => place(flower(kit, between(150, 230), pick(colours)), { y: 240 })),
      light: kit.light,
    };
  },
};

export const park: Maker = {
  names:
    'park|city park|central park|orchard|park bench|botanical garden|public garden|picnic|avenue of trees|cherry blossom',
  hour: 'day',
  make: (_, kit) => {
    // Autumn words are tried first, so "cherry trees in autumn" gives orange leaves and not pink
    // ones. With neither kind of word the leaves are green. Both rows of trees and the fallen
    // leaves share this colour.
    const leaves = kit.says(/\b(?:autumn|fall|october|november)\b/i)
      ? '#D8803A'
      : kit.says(/\b(?:cherry|blossom\w*|spring|sakura)\b/i)
        ? '#F2A0B4'
        : '#4E8A50';
    // The random source of along is handed on to tree, so that the size and the tree itself draw
    // on the same sequence. The path covers y from -46 to 70 and must come after the grass, which
    // would hide it; the fallen leaves come last and lie on both.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.75,
          drawing: along(
            20,
            5,
            (_, random) => place(tree(kit, random.between(300, 400), 0.66, leaves, random), { y: -186 }),
            300,
          ),
        },
        {
          far: 0.45,
          drawing:
            floor(kit, '#86AE5C', -192, 0.5) +
            along(
              7,
              6,
              (_, random) => place(tree(kit, random.between(620, 800), 0.34, leaves, random), { y: -140 }),
              400,
            ),
        },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -110,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#86AE5C', 0.2), kit.tone('#6E9A50'), kit.dark], 0, -110, 0, 600),
            ) +
            rect(-WIDE, -46, 2 * WIDE, 116, kit.tone('#E2CFA4', 0.06)) +
            rect(-WIDE, -46, 2 * WIDE, 7, kit.tone('#B89C74')) +
            along(30, 7, (_, { between }) => disc(0, between(-90, 240), between(7, 12), kit.tone(leaves), 4)),
        },
      ],
      near:
        place(crown(kit, 900), { x: -760, y: -960 }) &&
        along(14, 4, (_, { between }) => disc(0, -900, between(80, 170), kit.dark, between(30, 64))) +
          rect(-WIDE, TOP, 2 * WIDE, -900 - TOP, kit.dark),
      light: kit.light,
    };
  },
};

/**
 * The pumpkin rests on y = 0 and scales with its width. At wide = 100 the body is centred at -36
 * with a half height of 38, so it sinks 2 into the ground. The ribs sit at -24, 0 and 24, with the
 * middle one lit, and the stalk climbs from -70 to -88.
 */
const pumpkin = (kit: Kit, wide: number) => {
  const [light, own, dark] = sidesOf(kit, '#F0802E', 0.02);
  return (
    disc(0, -wide * 0.36, wide * 0.5, own, wide * 0.38) +
    times(3, i => disc((i - 1) * wide * 0.24, -wide * 0.36, wide * 0.17, i === 1 ? light : own, wide * 0.37)) +
    line(
      `M${-wide * 0.12} ${-wide * 0.7}Q${-wide * 0.2} ${-wide * 0.36} ${-wide * 0.12} 0M${wide * 0.12} ${-wide * 0.7}Q${wide * 0.2} ${-wide * 0.36} ${wide * 0.12} 0`,
      dark,
      wide * 0.03,
    ) +
    line(
      `M0 ${-wide * 0.7}Q${wide * 0.02} ${-wide * 0.86} ${wide * 0.12} ${-wide * 0.88}`,
      kit.tone('#4E7A3E'),
      wide * 0.08,
    )
  );
};

export const corn: Maker = {
  names:
    'cornfield|pumpkin patch|pumpkin field|corn field|corn|maize|wheat field|wheat|crop|crops|field of corn|field of wheat|barley|rice field|vineyard|scarecrow',
  hour: 'dusk',
  make: (_, kit) => {
    // The rounded height doubles as the seed, so the rows of 90, 210 and 380 are scattered
    // differently; two rows of equal height and count would repeat each other. Heights vary by 12
    // percent either way, which makes 380 anything from about 334 to 426, and about half of the
    // stalks are mirrored.
    const row = (far: number, y: number, high: number, count: number, gold: string) =>
      along(
        count,
        Math.round(high),
        (_, { between }) =>
          place(stalk(kit.tone(gold, far), kit.tone('#F2C45A', far * 0.6), high * between(0.88, 1.12)), {
            y,
            flip: between(0, 1) > 0.5,
          }),
        100,
      );
    // Towards the front the rows grow taller and thinner: 150 stalks of 90, then 90 of 210, then
    // 52 of 380. Each strip of soil is painted before its row, so the stalks stand on it. Pumpkins
    // have a layer after the ground, which is an empty drawing when nobody mentions them. The five
    // dark stalks in front keep to x of -760 or less and 800 or more, which leaves the middle
    // open.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 120, y: -330 } }) },
        {
          far: 0.8,
          drawing: rect(-WIDE, -214, 2 * WIDE, FOOT, kit.tone('#D8A848', 0.6)) + row(0.6, -190, 90, 150, '#C89A3E'),
        },
        {
          far: 0.5,
          drawing: rect(-WIDE, -190, 2 * WIDE, FOOT, kit.tone('#B8883A', 0.4)) + row(0.4, -130, 210, 90, '#A88A3A'),
        },
        {
          far: 0.2,
          drawing: rect(-WIDE, -120, 2 * WIDE, FOOT, kit.tone('#8A6A34', 0.2)) + row(0.14, -50, 380, 52, '#8A8A3E'),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#8A6440', -56, 0.16) +
            pool(0, 0, 700, 60, kit.glow, 0.2) +
            along(20, 7, (_, { between }) =>
              place(tuft(kit.tone('#A88A3A'), between(20, 40), 4), { y: between(-40, 120) }),
            ),
        },
        {
          far: 0,
          drawing: kit.says(/\bpumpkins?\b/i)
            ? along(16, 14, (_x, { between }) => place(pumpkin(kit, between(70, 150)), { y: between(-44, -10) }))
            : '',
        },
      ],
      near: times(5, i =>
        place(stalk(kit.dark, kit.dark, 620 + (i % 2) * 90), {
          x: [-860, -760, -960, 800, 900][i]!,
          y: 260,
          flip: i % 2 > 0,
        }),
      ),
      light: kit.light,
    };
  },
};
