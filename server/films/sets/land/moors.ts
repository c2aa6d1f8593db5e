/*
 * Draws open land: a flowering meadow, a moor with or without a house, and rails that cross
 * another set. Meadow and moor build their own layers from the sky at far 1 to the ground at far
 * 0, with hills that get stronger colours and lower places as they come nearer. The tracks maker
 * calls meadow or desert for a finished set and rebuilds only the end of its layer list. It
 * therefore depends on both of them keeping their ground as the last layer.
 */
import {
  along,
  beam,
  FOOT,
  fill,
  floor,
  heavens,
  landline,
  type Maker,
  mist,
  place,
  rect,
  ridge,
  shine,
  times,
  WIDE,
} from '../kit';
import { house } from './buildings';
import { desert } from './drylands';
import { bareTree, flower, rock, sidesOf, sunward, tree, tuft } from './plants';

/** Clouds of flowers and grass that the wind bends, with hills behind them. */
export const meadow: Maker = {
  names:
    'meadow|field|hill|hills|grass|flower field|flower meadow|flowers|countryside|pasture|green field|sunflower field|lavender field|poppy field|farmland|picnic spot|nature|landscape|outdoors|hillside|knoll',
  hour: 'day',
  make: (_, kit) => {
    const high = landline(kit.where.seed, 3);
    // The first match wins, in the order lavender, sunflowers, poppies, so a field told with two
    // of them shows one. A list with a single colour leaves pick no choice, and without a match
    // three colours are mixed.
    const petals = kit.says(/\blavender\b/i)
      ? ['#9A78D8']
      : kit.says(/\bsunflowers?\b/i)
        ? ['#FFC22E']
        : kit.says(/\bpopp(?:y|ies)\b/i)
          ? ['#F0412E']
          : [kit.accent, '#FFF2D0', '#F7A8BC'];
    // Adding a number of its own to where.seed gives each hill another outline, while the same
    // place still gets the same hills.
    const slope = (y: number, up: number, far: number, colour: string, seed: number) =>
      ridge(kit.where.seed + seed, y, up, kit.tone(colour, far), { waves: 3 });
    // The small trees all use high(0), one reading of the land line, so they stand at the same y
    // and don't follow the slope below them. Flowers grow from 24 to 40 on the far hill up to 130
    // to 190 in front, which gives the depth.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        { far: 0.85, drawing: slope(-190, 190, 0.74, '#5E8AA0', 1) + slope(-180, 120, 0.56, '#5E9A78', 2) },
        {
          far: 0.6,
          drawing:
            slope(-150, 100, 0.34, '#74AE5A', 3) +
            along(8, 6, (_, random) =>
              place(tree(kit, random.between(110, 210), 0.34, undefined, random), { y: -176 + 40 * high(0) }),
            ),
        },
        {
          far: 0.2,
          drawing:
            slope(-80, 46, 0.14, '#86BC58', 4) +
            along(70, 7, (_, { between, pick }) =>
              place(flower(kit, between(24, 40), pick(petals), 0.1), { y: between(-84, -60) }),
            ),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -40Q-1200 -66 -800 -46T0 -40T800 -50T${WIDE} -40V${FOOT}H${-WIDE}Z`,
              beam([kit.tone('#8EC45A', 0.06), kit.tone('#5E9A4A'), kit.dark], 0, -60, 0, 640),
            ) +
            along(80, 8, (_, { between }) =>
              place(tuft(kit.tone('#A4D468', 0.04), between(24, 48), 5, 0.5), { y: between(-36, 110) }),
            ) +
            along(30, 9, (_, { between, pick }) =>
              place(flower(kit, between(40, 64), pick(petals)), { y: between(0, 110) }),
            ),
        },
      ],
      near: along(18, 10, (_, { between, pick }) =>
        place(tuft(kit.dark, between(120, 200), 6, 0.5) + flower(kit, between(130, 190), pick(petals)), { y: 240 }),
      ),
      light: kit.light,
    };
  },
};

/** Heather, and one house far from all others. */
export const moor: Maker = {
  names: 'moor|moors|moorland|heath|heathland|scottish highlands|wuthering heights|windswept hill',
  hour: 'dusk',
  make: (_, kit) => {
    const hasHouse = kit.says(/\b(?:house|window|cottage|mansion|inn|home)\b/i);
    // The house stands on the side away from the sun, which leaves the bright part of the sky
    // open.
    const x = sunward(kit) * -250;
    const hill = (y: number, up: number, far: number, colour: string, seed: number) =>
      ridge(kit.where.seed + seed, y, up, kit.tone(colour, far), { waves: 3 });
    // Without a house word the hill, house, lit window and bare tree are all left out together.
    // The hill has its top at x, -410 and the house is set at -404, so its foot sinks a little
    // into the ground. The window spans x - 36 to x + 2 and the shine is centred on it at x - 17;
    // move both together.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 100 }, clouds: 6 }) },
        {
          far: 0.85,
          drawing:
            hill(-190, 240, 0.6, '#5A5A7E', 1) +
            (hasHouse
              ? fill(
                  `M${x - 640} -150Q${x - 240} -400 ${x} -410T${x + 640} -150V0H${x - 640}Z`,
                  kit.tone('#3E3A56', 0.3),
                ) +
                place(house(kit, { wide: 210, high: 170, wall: '#3A344E', roof: '#2A2438', far: 0.14, n: 4 }), {
                  x,
                  y: -404,
                }) +
                rect(x - 36, -520, 38, 54, kit.glow, 3) +
                shine(x - 17, -494, 150, kit.glow, 0.7) +
                place(bareTree(kit, 230, 0.2, 3), { x: x + 190, y: -380 })
              : '') +
            mist(-190, 110, kit.air, 0.6),
        },
        { far: 0.5, drawing: hill(-130, 80, 0.3, '#6A4E7A', 3) + mist(-130, 50, kit.air, 0.4) },
        {
          far: 0,
          drawing:
            floor(kit, '#6A5E5E', -70, 0.14) +
            along(60, 5, (_x, { between, pick }) =>
              place(tuft(kit.tone(pick(['#8A5A9A', '#7A6A5E', '#A86AA8']), 0.05), between(30, 64), 7, 0.8), {
                y: between(-64, 90),
              }),
            ) +
            along(7, 8, (_x, { between }) => place(rock(kit, between(60, 140)), { y: -50 })),
        },
      ],
      light: kit.light,
    };
  },
};

/** Rails through the land, from one side of it to the other. */
export const tracks: Maker = {
  names:
    'train tracks|railway|railroad|tracks|rails|railway line|level crossing|train robbery|rail yard|steam train|locomotive',
  hour: 'day',
  make: (where, kit) => {
    // Words of the West choose the desert, "train robbery" among them, and anything else gets the
    // meadow. The chosen maker receives the same where and kit, so it still reacts to the other
    // words told.
    const land = kit.says(/\b(?:robbery|west\w*|riders?|cowboys?|bandits?|desert)\b/i) ? desert : meadow;
    const set = land.make(where, kit);
    const [light, own] = sidesOf(kit, '#8A8FA0', 0.1);
    // Painted from the bottom up: gravel, then 64 sleepers, then the two rails over them. For y =
    // -46 the gravel covers -60 to -6 and the rails start at -54 and -32.
    const line = (y: number) =>
      rect(-WIDE, y - 14, 2 * WIDE, 54, kit.tone('#8A7A72', 0.1)) +
      along(64, 2, () => rect(-15, y - 4, 30, 26, kit.tone('#4E342C', 0.06), 3)) +
      rect(-WIDE, y - 8, 2 * WIDE, 8, light) +
      rect(-WIDE, y + 14, 2 * WIDE, 9, own);
    // Four poles 800 apart, at -1300, -500, 300 and 1100, each with one crossbar.
    const pole = times(4, i =>
      place(rect(-6, -420, 12, 426, kit.tone('#5A3E38', 0.2)) + rect(-46, -390, 92, 9, kit.tone('#5A3E38', 0.2)), {
        x: -1300 + i * 800,
      }),
    );
    // The last layer is taken off and put back with the rails joined to its drawing, so that rails
    // and ground share one layer. The poles go in just before it, and the ground is listed after
    // their feet. Everything else, such as light and near, comes from the borrowed set, which is
    // copied and not changed. A set without layers would fail here, as there is no last one to
    // read.
    return {
      ...set,
      layers: [
        ...set.layers.slice(0, -1),
        { far: 0.2, drawing: place(pole, { y: -70 }) },
        { far: 0, drawing: set.layers.at(-1)!.drawing + line(-46) },
      ],
    };
  },
};
