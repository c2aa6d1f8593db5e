/*
 * Draws three dry settings: a pool among palms, a city of clay houses seen from the street or a
 * roof, and a yard of scrap heaps. Each make returns layers from the sky to the ground at the
 * viewer's feet. Rows of houses and heaps come from helpers called with a smaller far for the
 * nearer row, so the same code gives a pale row behind and a stronger one in front. Seeds built
 * from the place and a count vary the rows.
 */
import {
  along,
  beam,
  disc,
  FOOT,
  fill,
  floor,
  heavens,
  type Kit,
  line,
  type Maker,
  mist,
  place,
  pool,
  rect,
  ridge,
  times,
  WIDE,
} from '../kit';
import { pane } from './buildings';
import { palm, rock, sidesOf, sunward, tuft } from './plants';
import { sea } from './waters';

/** Where there is sand, and something else: water, or a city. */

const dunes = (kit: Kit, y: number, far: number, seed: number) =>
  ridge(kit.where.seed + seed, y, 110, kit.tone('#E4AC66', far), { waves: 4 });

export const oasis: Maker = {
  names: 'oasis|desert pool|palm grove',
  hour: 'dusk',
  // The palms vary without chance: (i * 97) % 5 gives 0, 2, 4, 1, 3, 0, 2, so heights run 420,
  // 560, 700, 490, 630, 420, 560, and the lean alternates. Their feet and the top of the water
  // share y -150, so moving one means moving the other.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { r: 110 }, clouds: 2 }) },
      { far: 0.88, drawing: dunes(kit, -190, 0.56, 1) + dunes(kit, -170, 0.36, 2) },
      {
        far: 0.5,
        drawing:
          times(7, i =>
            place(palm(kit, 420 + ((i * 97) % 5) * 70, 0.2, i % 2 ? 0.2 : -0.16), {
              x: -1420 + i * 470 + (i % 2) * 70,
              y: -150,
            }),
          ) +
          along(26, 4, (_x, { between }) => place(tuft(kit.tone('#4E9A6A', 0.2), between(50, 100), 7), { y: -146 })),
      },
      { far: 0.3, drawing: sea(kit, -150, '#1E8A9A') },
      {
        far: 0,
        drawing:
          fill(
            `M${-WIDE} -46Q-1200 -78 -800 -54T0 -50T800 -58T${WIDE} -46V${FOOT}H${-WIDE}Z`,
            beam([kit.tone('#F0C684', 0.05), kit.tone('#C89256'), kit.dark], 0, -60, 0, 600),
          ) +
          along(12, 7, (_x, { between }) => place(tuft(kit.tone('#5EA46E', 0.05), between(40, 90), 7), { y: -40 })) +
          along(5, 8, (_x, { between }) => place(rock(kit, between(50, 110), 0, '#B88A60'), { y: -36 })),
      },
    ],
    light: kit.light,
  }),
};

/** Houses of clay with flat roofs, domes, and cloths that give shade. */
function clayHouses(kit: Kit, far: number, count: number, y: number, size: number) {
  // Houses stand on 0, 0 before they are placed and scaled. The two rows of the city pass 14 and
  // 9, which also gives them different seeds.
  return along(
    count,
    kit.where.seed + count,
    (_, { between, pick }, i) => {
      // Colour, width, height and awning are drawn from one source in turn. An extra draw put in
      // between shifts those after it and changes how the city looks.
      const [light, own, dark] = sidesOf(kit, pick(['#E8BC84', '#D8A070', '#F0D0A0', '#C88E64']), far);
      const [wide, high] = [between(240, 360), between(230, 480)];
      const way = sunward(kit);
      // Houses 1, 4, 7 and so on carry a dome; the others get three small blocks along the roof
      // edge.
      const dome = i % 3 === 1;
      // The lit strip is 44 wide and lies on the side of the light, flush with the wall's edge.
      // The awning comes last because it hangs from -170 to -128 and has to cover the top of the
      // door, which arches up to about -143.
      return place(
        rect(-wide / 2, -high, wide, high + 8, own) +
          rect(way > 0 ? wide / 2 - 44 : -wide / 2, -high, 44, high + 8, light) +
          rect(-wide / 2 - 8, -high - 14, wide + 16, 20, light) +
          (dome
            ? fill(
                `M-90 ${-high - 12}Q-112 ${-high - 120} 0 ${-high - 176}Q112 ${-high - 120} 90 ${-high - 12}Z`,
                kit.tone(kit.accent, far * 0.8 + 0.1),
              ) + line(`M0 ${-high - 176}V${-high - 226}`, dark, 6)
            : times(3, n => rect(-wide * 0.4 + n * wide * 0.3, -high - 34, wide * 0.12, 24, own))) +
          times(2, n => {
            // The windows sit a little left of even: for a house 300 wide they are at -78 and 72.
            const x = -wide * 0.26 + n * wide * 0.5;
            return (
              fill(
                `M${x - 26} ${-high + 150}V${-high + 84}Q${x} ${-high + 34} ${x + 26} ${-high + 84}V${-high + 150}Z`,
                dark,
              ) + pane(kit, x - 18, -high + 90, 36, 56, i * 5 + n, far, 16)
            );
          }) +
          fill(`M-40 8V-110Q0 -176 40 -110V8Z`, kit.dark) +
          fill(`M-90 -170H90L116 -128H-116Z`, kit.tone(pick([kit.accent, '#3E8A9A', '#E8D2A0']), far)),
        { y, scale: size },
      );
    },
    280,
  );
}

const tower = (kit: Kit, far: number) => {
  const [light, own] = sidesOf(kit, '#F0D8AC', far);
  // The shaft spans -28 to 28, and the lit strip of 18 starts at 10 or at -28, so it meets the
  // edge on either side. The collars are painted over the shaft, and the cap starts just behind
  // the upper one.
  return (
    rect(-28, -760, 56, 766, own) +
    rect(sunward(kit) > 0 ? 10 : -28, -760, 18, 766, light) +
    rect(-44, -640, 88, 20, light) +
    rect(-38, -770, 76, 16, light) +
    fill('M-30 -768Q-40 -830 0 -866Q40 -830 30 -768Z', kit.tone(kit.accent, far * 0.8)) +
    line('M0 -866V-910', own, 6)
  );
};

export const desertCity: Maker = {
  names:
    'desert city|arabian city|arabian nights|kasbah|casbah|marrakesh|marrakech|cairo|baghdad|persia|bazaar|souk|morocco|desert town|desert village|desert city roof|desert city rooftop',
  hour: 'dusk',
  make: (where, kit) => {
    // Only the wording of the place decides this; with no place given the scene is at street
    // level.
    const isRoof = /\broofs?|rooftops?\b/i.test(where.place ?? '');
    // From a roof the houses are lowered so that the viewer looks across their tops. A near house
    // 400 high reaches -170 when placed at 230, but -512 when placed at -112 for the street. The
    // parapet ends at -14 and the roof floor starts at -18, so the two overlap without a gap.
    return {
      isIndoors: false,
      ground: isRoof ? 'roof' : 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 130 }, clouds: 3, low: isRoof ? -60 : -190 }) },
        {
          far: 0.88,
          drawing:
            dunes(kit, -190, 0.6, 3) +
            times(3, i => place(tower(kit, 0.5), { x: -1100 + i * 900, y: -150, scale: 0.74 })) +
            clayHouses(kit, 0.5, 14, isRoof ? 40 : -160, 0.62) +
            mist(-170, 110, kit.air, 0.6),
        },
        { far: 0.5, drawing: clayHouses(kit, 0.2, 9, isRoof ? 230 : -112, 1) },
        {
          far: 0,
          drawing: isRoof
            ? rect(-WIDE, -60, 2 * WIDE, 46, kit.tone('#F0CC96', 0.04)) +
              rect(
                -WIDE,
                -18,
                2 * WIDE,
                FOOT,
                beam([kit.tone('#D8A470', 0.04), kit.tone('#A87450'), kit.dark], 0, -18, 0, 460),
              ) +
              along(
                5,
                6,
                (_, { pick }) =>
                  rect(-110, 10, 220, 46, kit.tone(pick([kit.accent, '#3E8A9A', '#8A4E8A'])), 4) +
                  rect(-110, 26, 220, 9, kit.tone('#F7E2B0')),
              )
            : floor(kit, '#D8A874', -84, 0.14) +
              pool(0, 10, 700, 60, kit.glow, 0.25) +
              along(
                7,
                5,
                (_, { between }) =>
                  rect(-26, -90, 52, 64, kit.tone('#B0663E', 0.04), 22) +
                  rect(-16, -104, 32, 16, kit.tone('#B0663E', 0.04), 5) +
                  disc(0, -26, between(30, 34), kit.dark, 5, { opacity: 0.3 }),
              ),
        },
      ],
      light: kit.light,
    };
  },
};

/** Hills of what nobody wants any more. */
export const junkyard: Maker = {
  names:
    'junkyard|scrapyard|landfill|rubbish dump|garbage dump|dump|rubbish heap|trash heap|scrap heap|wrecking yard|car graveyard',
  hour: 'dusk',
  make: (_, kit) => {
    // A mound with sixteen pieces of scrap on it, repeated along a row. The piece shapes keep
    // their size within a heap, and size scales mound and scrap together.
    const heap = (far: number, y: number, size: number, count: number) =>
      along(
        count,
        kit.where.seed + count,
        (_x, { between, pick }) => {
          const colours = ['#8A5A4A', '#5E6E7E', '#A87A4A', '#6E5A6E', '#4E6A6A'].map(one => kit.tone(one, far));
          const [light] = sidesOf(kit, '#A89A8A', far);
          return place(
            fill('M-330 10Q-250 -130 -120 -200T60 -260T230 -130T340 10Z', colours[1]!) +
              times(16, () => {
                const x = between(-230, 230);
                // Pieces near the middle may lie higher, which keeps the pile in the shape of the
                // mound. At x 0 a piece can reach 250, but at x 230 only about 58.
                const up = (1 - Math.abs(x) / 300) * between(40, 250);
                // Rounding down gives 0 to 3. The last branch below takes whatever is not 0, 1 or
                // 2, so a new kind needs its own test ahead of it as well as a wider range here.
                const kind = Math.floor(between(0, 4));
                const colour = pick(colours);
                // Each piece is drawn around 0, 0 first, so the turn of up to 36 degrees either
                // way tilts it about its own middle and not about the foot of the heap.
                return place(
                  kind === 0
                    ? disc(0, 0, 36, kit.dark) + disc(0, 0, 17, colour)
                    : kind === 1
                      ? rect(-40, -26, 80, 52, colour, 4) + rect(-40, -26, 80, 9, light, 4)
                      : kind === 2
                        ? line('M-60 0H60', colour, 13) + disc(-60, 0, 11, light)
                        : fill('M-64 14V-10L-30 -14L-14 -36H30L46 -12L66 -8V14Z', colour) +
                          rect(-8, -30, 32, 17, kit.dark, 3),
                  { x, y: -up, turn: between(-36, 36) },
                );
              }),
            { y, scale: size },
          );
        },
        340,
      );
    // The back row has nine heaps at 0.8 scale behind mist, the front row five at 1.4. The
    // difference in count also separates their seeds.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 120 } }) },
        { far: 0.85, drawing: heap(0.56, -170, 0.8, 9) + mist(-180, 90, kit.air, 0.7) },
        { far: 0.5, drawing: heap(0.2, -110, 1.4, 5) },
        {
          far: 0,
          drawing:
            floor(kit, '#8A6E5E', -84, 0.14) +
            along(14, 6, (_x, { between }) =>
              place(disc(0, 0, 24, kit.dark, 9) + disc(0, -3, 12, kit.tone('#8A7A70'), 4), { y: between(-50, 70) }),
            ) +
            along(18, 7, (_x, { between }) =>
              place(tuft(kit.tone('#8AA05A', 0.05), between(20, 46), 5), { y: between(-50, 60) }),
            ),
        },
      ],
      light: kit.light,
    };
  },
};
