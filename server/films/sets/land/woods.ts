/*
 * Draws places full of plants: a leafy or snowy forest, pines, a jungle and a swamp. Each make
 * returns layers from the sky at far 1 to the ground at far 0, and in between stand fewer but
 * larger plants the nearer they are, mostly with mist at their feet. Helpers build one plant
 * around the point 0 0, and along or place then sets it into the layer. Random sizes come from
 * seeds, some taken from the place and some fixed. Only the swamp has a part that depends on time.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  fill,
  floor,
  heavens,
  type Kit,
  line,
  type Maker,
  many,
  mist,
  place,
  pool,
  ray,
  rect,
  shine,
  sway,
  TOP,
  times,
  WIDE,
} from '../kit';
import type { FilmSet } from '../set';
import { bareTree, fir, palm, sidesOf, sunward, tree, tuft } from './plants';

/** A trunk as high as the picture, with light along one side. */
export const trunk = (kit: Kit, wide: number, lean: number, far: number, bark: string) => {
  const [light, own] = sidesOf(kit, bark, far);
  const way = sunward(kit);
  // The first shape is the whole trunk, the second a strip of light on it. lean moves the top
  // fully and the height of -500 by 0.3 of it: with wide 100 and lean 40, the trunk goes from -30
  // to 54 there, and from 10 to 70 at the top. way mirrors the strip but must not touch lean, or
  // the strip would leave a leaning trunk.
  return (
    fill(
      `M${-wide * 0.95} 14Q${-wide * 0.45} -50 ${-wide * 0.42 + lean * 0.3} -500L${lean - wide * 0.3} -2000H${lean + wide * 0.3}L${wide * 0.42 + lean * 0.3} -500Q${wide * 0.45} -50 ${wide * 1.1} 16Z`,
      own,
    ) +
    fill(
      `M${way * wide * 0.95} 14Q${way * wide * 0.45} -50 ${way * wide * 0.42 + lean * 0.3} -500L${lean + way * wide * 0.3} -2000H${lean + way * wide * 0.16}L${way * wide * 0.24 + lean * 0.3} -500Q${way * wide * 0.26} -50 ${way * wide * 0.95} 14Z`,
      light,
      { opacity: 0.75 },
    )
  );
};

/**
 * The count is part of the seed, so rows of 26, 15 and 6 trunks in one place differ. Two rows with
 * the same count would get the same random numbers.
 */
export const trunks = (kit: Kit, far: number, count: number, wide: number, y: number, bark = '#4A3838') =>
  along(count, kit.where.seed + count, (_, { between }) =>
    place(trunk(kit, wide * between(0.7, 1.3), between(-60, 60), far, bark), { y }),
  );

/** Ground on which something grows everywhere, and what lies on it in the light. */
const undergrowth = (kit: Kit, colour: string, y: number, plants: (kit: Kit, high: number) => string) =>
  floor(kit, colour, y, 0.4) +
  pool(0, 0, 900, 90, kit.glow, 0.25) +
  along(34, kit.where.seed + 5, (_, { between }) => place(plants(kit, between(26, 60)), { y: y + between(4, 50) })) +
  along(14, kit.where.seed + 6, (_, { between }) => place(plants(kit, between(50, 90)), { y: between(150, 260) }));

/**
 * Plants above 45 get the first shade, others the second. In the undergrowth, the front row asks
 * for 50 to 90 and so is all of the first shade, while the row behind it, from 26 to 60, is mixed.
 */
export const fern = (kit: Kit, high: number) => tuft(sidesOf(kit, '#4E8A52', 0.1)[high > 45 ? 0 : 1], high, 6);

/** Leaves that hang into the picture from above, out of focus. */
export const leafage = (kit: Kit, y = -850) =>
  rect(-WIDE, TOP, 2 * WIDE, y - TOP, kit.dark) +
  along(30, 4, (_, { between }) => disc(0, y, between(70, 150), kit.dark, between(30, 80)));

export const rays = (kit: Kit, strength = 0.2) => {
  const way = kit.side === 'left' ? 1 : -1;
  return times(4, i => {
    // way mirrors the whole ray, both its start and its end. With the light on the left, the first
    // one falls from -900 to -260; otherwise it falls from 900 to 260.
    const x = way * (-620 + i * 330);
    return ray(x - way * 280, -1940, x + way * 360, -20, [20 + i * 8, 190 + i * 30], kit.glow, strength);
  });
};

export const forest: Maker = {
  names: 'forest|wood|woods|woodland|grove|forest path|clearing|glade|tree|trees|wilderness|camp|campsite|campfire',
  hour: 'dawn',
  // pines and leafy are constants declared further down. That works because they are looked up
  // only when make is called, after the module has loaded.
  make: (where, kit) => (kit.weather === 'snow' ? pines.make(where, kit) : leafy(kit)),
};

/**
 * Each row of trunks stands lower than the one behind it: -150, -130, -84. The ground is laid at
 * -96 in the nearest layer, so it covers the feet of the last row. The rays belong to the middle
 * layer, and therefore the six nearest trunks stand in front of them.
 */
const leafy = (kit: Kit): FilmSet => ({
  isIndoors: false,
  ground: 'flat',
  layers: [
    { far: 1, drawing: heavens(kit, { low: -150, sun: { x: 0 }, clouds: 0 }) },
    { far: 0.8, drawing: trunks(kit, 0.78, 26, 40, -150) + mist(-190, 170, kit.air, 0.8) },
    { far: 0.5, drawing: trunks(kit, 0.46, 15, 64, -130) + rays(kit) + mist(-150, 110, kit.air, 0.6) },
    { far: 0.2, drawing: trunks(kit, 0.12, 6, 120, -84) },
    { far: 0, drawing: undergrowth(kit, '#3E6A44', -96, fern) },
  ],
  near: leafage(kit),
  light: kit.light,
});

/**
 * high is only a mean: 800 gives trees from 600 to 1000. As with the trunks, the count goes into
 * the seed to keep the rows of one place apart.
 */
export const firs = (kit: Kit, far: number, count: number, high: number, y: number, colour?: string) =>
  along(
    count,
    kit.where.seed + count * 3,
    (_, { between }) => place(fir(kit, high * between(0.75, 1.25), far, colour), { y: y + between(-6, 10) }),
    high * 0.4,
  );

/**
 * Either the weather or the words are enough. Words beginning with snow or winter count, but ice
 * must stand alone: "snowy" matches, while "nice" and "iceberg" do not.
 */
export const isWhite = ({ weather, says }: Kit) =>
  weather === 'snow' || says(/\b(?:snow\w*|winter\w*|ice|icy|frozen|christmas)\b/i);

export const pines: Maker = {
  names: 'pine forest|fir forest|taiga|pinewood|conifer forest|snowy forest|winter forest|christmas tree farm',
  make: (_, kit) => {
    // This changes only the ground; the firs are asked for without a colour either way. Whoever
    // comes here from the forest has snow as weather, and so gets the white one.
    const ground = isWhite(kit) ? '#EAF2FC' : '#5E7A56';
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {}, clouds: 3 }) },
        { far: 0.8, drawing: firs(kit, 0.72, 42, 300, -170) + mist(-190, 120, kit.air, 0.7) },
        { far: 0.55, drawing: firs(kit, 0.45, 22, 480, -150) + mist(-160, 90, kit.air, 0.6) },
        { far: 0.25, drawing: firs(kit, 0.12, 8, 800, -96) },
        {
          far: 0,
          drawing:
            floor(kit, ground, -110, 0.3) +
            along(16, 3, (_, { between }) =>
              disc(0, between(-60, 200), between(90, 240), kit.tone(ground), between(8, 16), { opacity: 0.35 }),
            ),
        },
      ],
      light: kit.light,
    };
  },
};

export const jungle: Maker = {
  names: 'jungle|rainforest|rain forest|tropical forest|tropics|amazon|zoo enclosure',
  hour: 'day',
  make: (_, kit) => {
    // Six blades fan out from the point 0 0, turned from -75 to 75 in steps of 30. Every second
    // one is mixed with the dark colour, so that neighbours can be told apart. A blade is about
    // 0.26 of high across, half of what its control points suggest.
    const leaf = (high: number, colour: string) =>
      times(6, i =>
        place(
          fill(
            `M0 0Q${high * 0.26} ${-high * 0.5} 0 ${-high}Q${-high * 0.26} ${-high * 0.5} 0 0Z`,
            i % 2 ? colour : blend(colour, kit.dark, 0.25),
          ),
          { turn: -75 + i * 30 },
        ),
      );
    const vines = along(9, 7, (_, { between }) => {
      const [long, out] = [between(300, 760), between(120, 260)];
      // Both ends are up at -1500. The curve does not reach its control point: with long 400 that
      // lies at -540, but the vine hangs down only to about -900.
      return line(
        `M0 -1500V${-1240 + long * 0.3}Q${out / 2} ${-900 + long * 0.9} ${out} -1500`,
        kit.tone('#2C5A40', 0.2),
        9,
      );
    });
    // The big leaves at the edges are mirrored: the left one at -860 turns by 24 and the right one
    // by -24, so both lean towards the middle.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { low: -120, sun: { x: 0 }, clouds: 0 }) },
        {
          far: 0.8,
          drawing:
            along(
              15,
              8,
              (_, random) => place(tree(kit, random.between(760, 1050), 0.7, '#3E8A5A', random), { y: -140 }),
              400,
            ) + mist(-190, 180, kit.air, 0.8),
        },
        {
          far: 0.5,
          drawing:
            along(
              8,
              9,
              (_, { between }) => place(palm(kit, between(620, 860), 0.4, between(-0.2, 0.2)), { y: -130 }),
              400,
            ) +
            trunks(kit, 0.4, 6, 80, -130, '#4A4038') +
            rays(kit),
        },
        {
          far: 0.25,
          drawing:
            vines +
            along(15, 10, (_, { between }) => place(leaf(between(160, 300), kit.tone('#2F7A4E', 0.14)), { y: -70 })),
        },
        { far: 0, drawing: undergrowth(kit, '#37603C', -84, (_, high) => leaf(high * 1.2, kit.tone('#4C9A58', 0.05))) },
      ],
      near:
        leafage(kit, -880) +
        times(2, i => place(leaf(520, kit.dark), { x: i ? 860 : -860, y: 170, turn: i ? -24 : 24 })),
      light: kit.light,
    };
  },
};

export const swamp: Maker = {
  names: 'swamp|marsh|bog|bayou|moor|wetland|fen|mangrove|everglades',
  hour: 'night',
  // The mounds in the nearest layer have the colour with which the ground below them begins. They
  // lie across its upper edge at 34, which would otherwise be a straight line.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { r: 130 }, clouds: 3 }) },
      {
        far: 0.7,
        drawing:
          along(14, 5, (_, { between }, i) => place(bareTree(kit, between(420, 640), 0.66, i), { y: -180 }), 300) +
          mist(-200, 130, kit.air, 0.85),
      },
      {
        far: 0.35,
        drawing:
          rect(-WIDE, -182, 2 * WIDE, FOOT, beam([kit.air, kit.tone('#2E5A54', 0.1), kit.dark], 0, -182, 0, 160)) +
          along(12, 6, (_, { between }) =>
            disc(0, between(-160, -60), between(70, 190), kit.air, 4, { opacity: 0.4 }),
          ) +
          along(6, 7, (_, { between }, i) => place(bareTree(kit, between(760, 980), 0.16, i + 3), { y: -110 }), 400) +
          mist(-120, 70, kit.air, 0.4),
      },
      {
        far: 0,
        drawing:
          along(9, 8, (_, { between }) => disc(0, 40, between(240, 320), kit.tone('#2C4A38', 0.1), 74)) +
          rect(-WIDE, 34, 2 * WIDE, FOOT, beam([kit.tone('#2C4A38', 0.1), kit.dark], 0, 30, 0, 300)) +
          along(26, 9, (_, { between }) =>
            place(tuft(kit.tone('#4E7A4A', 0.1), between(70, 150), 7), { y: between(-20, 40) }),
          ),
      },
    ],
    // Called for a moment in time. The seed is fixed, so each light gets the same base place on
    // every call and only the sines move it, by up to 40 sideways and 26 up or down. A seed that
    // changed with seconds would make the lights jump. i shifts the phases, so they don't move in
    // step.
    alive: seconds =>
      many(9, 4, ({ between }, i) =>
        shine(
          between(-1500, 1500) + 40 * Math.sin(seconds * 0.7 + i),
          between(-520, -120) + 26 * Math.sin(seconds + i * 2),
          24,
          kit.glow,
          0.5 + 0.4 * sway(seconds, 0.4, i / 9),
        ),
      ),
    aliveFar: 0.3,
    light: kit.light,
  }),
};
