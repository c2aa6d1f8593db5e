/*
 * Draws roads, a farm and a village, with the ground, plants and houses along them. Each maker
 * builds layers from the sky at far 1 to the ground at far 0, and the words of the request, read
 * through says, choose between buildings or turn the ground white. Moving things, the cars and the
 * windmill's sails, are not in the layers: alive draws them anew from the seconds, and aliveFar
 * tells at what depth. No state is kept, so still and moving parts fit together only through equal
 * numbers in both places.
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
  shine,
  times,
  WIDE,
} from '../kit';
import { fence, house, isDark, lantern, pane } from './buildings';
import { bush, sidesOf, sunward, tree, tuft } from './plants';

/** A road that leads to the horizon, or one that passes from side to side. */
export const lane = (kit: Kit, y: number, high: number, colour: string, hasMarks = false) =>
  rect(-WIDE, y, 2 * WIDE, high, beam([kit.tone(colour, 0.2), kit.tone(colour)], 0, y, 0, y + high)) +
  rect(-WIDE, y, 2 * WIDE, 6, kit.tone('#FFF6DC', 0.1), 0, { opacity: hasMarks ? 0.7 : 0.3 }) +
  (hasMarks
    ? times(8, i => fill(`M${-WIDE + 80 + i * 400} ${y + high * 0.46}h170l-10 15h-176Z`, kit.tone('#FFF2CC', 0.05)))
    : '');

/**
 * The tufts scatter by up to 6 around y, which breaks up the straight edge they are laid along.
 * They have to be joined after the lane to stand in front of it.
 */
export const verge = (kit: Kit, y: number) =>
  along(44, kit.where.seed + 3, (_, { between }) =>
    place(tuft(kit.tone('#9AB45E', 0.06), between(20, 44), 5, 0.5), { y: y + between(-6, 6) }),
  );

/**
 * Snow counts when it is the weather or when the words name it: "snowy" and "wintery" match by
 * their beginning, "christmas" only as a whole word. In the scenes here it picks the colour of the
 * ground.
 */
export const isWhite = ({ weather, says }: Kit) => weather === 'snow' || says(/\b(?:snow\w*|winter\w*|christmas)\b/i);

export const road: Maker = {
  names:
    'road|country road|highway road|dirt road|roadside|path|track|lane|trail|crossroads|crossroad|bus stop|hitchhiker|race track|racetrack|racing track|mountain road',
  hour: 'dusk',
  make: (_, kit) => {
    const grass = isWhite(kit) ? '#E4EEFA' : '#8AA858';
    // The crossbars at -560 and -510 carry the wires, which begin 6 higher at -566 and -516. A
    // change to the pole's height therefore needs the same change in the wires.
    const pole = line('M0 6V-620M-80 -560H80M-60 -510H60', kit.tone('#4A3A40', 0.2), 11);
    const wires = along(4, 2, () =>
      line('M0 -566Q400 -500 800 -566M0 -516Q400 -450 800 -516', kit.tone('#4A3A40', 0.3), 3),
    );
    // Each wire spans 800, exactly the step between poles, so it ends where the next pole stands:
    // -1300, -500, 300 and 1100, with the last span running on to 1900. Its control point is 66
    // lower than its ends, which makes a sag of 33 in the middle. The lane covers -52 to 138, so
    // one verge lies on its upper edge and the other 22 beyond its lower one.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.85,
          drawing:
            ridge(kit.where.seed, -190, 170, kit.tone('#5E7A8A', 0.7), { waves: 3 }) +
            ridge(kit.where.seed + 1, -180, 90, kit.tone('#6A8A6A', 0.5), { waves: 3 }),
        },
        {
          far: 0.5,
          drawing:
            floor(kit, grass, -176, 0.44) +
            along(9, 5, (_, random) =>
              place(tree(kit, random.between(200, 330), 0.36, undefined, random), { y: -150 }),
            ),
        },
        {
          far: 0.2,
          drawing:
            times(4, i => place(pole, { x: -1300 + i * 800, y: -96 })) +
            times(4, i =>
              place(line('M0 -566Q400 -500 800 -566M0 -516Q400 -450 800 -516', kit.tone('#4A3A40', 0.3), 3), {
                x: -1300 + i * 800 - (i === 3 ? 0 : 0),
                y: -96,
              }),
            ) +
            (wires && ''),
        },
        {
          far: 0,
          drawing:
            floor(kit, grass, -100, 0.2) + lane(kit, -52, 190, '#5A5664', true) + verge(kit, -56) + verge(kit, 160),
        },
      ],
      light: kit.light,
    };
  },
};

export const motorway: Maker = {
  names:
    'motorway|highway|freeway|interstate|autobahn|expressway|car chase|traffic|traffic jam|toll booth|overpass|border crossing|border|checkpoint|frontier|customs',
  hour: 'dusk',
  // The far houses are all 600 high and differ only in where they begin, between -250 and -520.
  // Their feet thus end between 80 and 350, well below the road's upper edge at -118, and never
  // show. Lamps keep their heads by day but get a glow only in the dark. The posts of the barrier
  // reach down to -104, on to the road, so they are joined after it.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {} }) },
      {
        far: 0.85,
        drawing:
          along(26, 4, (_, { between }) =>
            rect(-between(30, 70), -190 - between(60, 330), between(70, 130), 600, kit.tone('#4A5578', 0.62)),
          ) + mist(-200, 110, kit.air, 0.7),
      },
      {
        far: 0.45,
        drawing:
          ridge(kit.where.seed, -130, 40, kit.tone('#6A8258', 0.3)) +
          along(5, 7, () =>
            place(
              line('M0 6V-520Q0 -560 60 -560H130', kit.tone('#3A3A4E', 0.26), 10) +
                (isDark(kit) ? shine(130, -552, 130, kit.glow, 0.8) : '') +
                rect(96, -566, 70, 12, isDark(kit) ? kit.glow : kit.tone('#B8C0CC', 0.2), 5),
              { y: -130 },
            ),
          ),
      },
      {
        far: 0,
        drawing:
          rect(
            -WIDE,
            -118,
            2 * WIDE,
            FOOT,
            beam([kit.tone('#565A6E', 0.2), kit.tone('#3E4152'), kit.dark], 0, -118, 0, 420),
          ) +
          rect(-WIDE, -150, 2 * WIDE, 22, kit.tone('#C4CAD6', 0.1)) +
          along(20, 3, () => rect(-5, -150, 10, 46, kit.tone('#8A90A0', 0.1))) +
          rect(-WIDE, -96, 2 * WIDE, 6, kit.tone('#FFF2CC', 0.1)) +
          times(10, i => fill(`M${-WIDE + 60 + i * 320} 22h170l-14 16h-178Z`, kit.tone('#FFF2CC', 0.05))),
      },
    ],
    alive: seconds =>
      times(5, i => {
        // Cars 1 and 3 drive the other way. They are mirrored, smaller and 24 higher up, which
        // puts them in the farther lane.
        const isBack = i % 2 > 0;
        // The remainder is taken twice because in JavaScript it keeps the sign of a negative
        // number. Car 1 after one second has 730 - 900 = -170; adding 3200 gives 3030, and so x
        // 1430. Without that step it would be at -1770, outside the range. The second remainder
        // brings the cars that were already positive back below 3200, so x stays from -1600 up to
        // 1600.
        const x = ((((i * 730 + seconds * (isBack ? -900 : 760)) % 3200) + 3200) % 3200) - 1600;
        // One colour for each of the five cars. The exclamation mark silences the compiler, so a
        // sixth car without a sixth colour would pass undefined to tone.
        const colour = kit.tone([kit.accent, '#E8ECF2', '#3A5A8A', '#2E3040', '#D8B04A'][i]!, 0.12);
        return place(
          fill('M-120 0V-34Q-110 -46 -70 -48L-36 -82H44L84 -48Q118 -44 122 -30V0Z', colour) +
            fill('M-58 -50L-30 -74H2V-50ZM12 -50V-74H40L66 -50Z', kit.tone('#1E2A40', 0.2)) +
            disc(-70, 0, 20, '#14141E') +
            disc(72, 0, 20, '#14141E') +
            (isDark(kit) ? shine(126, -26, 110, kit.glow, 0.8) : ''),
          { x, y: isBack ? -112 : -88, flip: isBack, scale: isBack ? 0.8 : 0.95 },
        );
      }),
    aliveFar: 0.1,
    light: kit.light,
  }),
};

/** Walls of gingerbread, a roof of icing, and sweets for whoever is lost in the wood. */
function sweetHouse(kit: Kit) {
  const [light, own, dark] = sidesOf(kit, '#B8703E', 0.1);
  const icing = kit.tone('#FFF6EC', 0.04);
  const sweets = ['#F2456A', '#3EB4A0', '#F7C22E', '#8A5AD0'];
  // Each sweet sits in the middle of its equal share of the width, which keeps the row centred:
  // four over 180 land at -67.5, -22.5, 22.5 and 67.5. The remainder by 4 is the length of the
  // colour list and must follow it.
  const drops = (y: number, wide: number, count: number) =>
    times(count, i => disc(-wide / 2 + ((i + 0.5) * wide) / count, y, 15, kit.tone(sweets[i % 4]!)));
  // The walls come first, then the roof, then the icing that covers the roof's edges, and the
  // sweets on top. The lower icing is ten arcs of 50, which together span -250 to 250; their
  // control points at 60 and 36 give drips 30 and 18 deep by turns. The spots on the canes are
  // strokes only 0.1 long, so their size comes from the stroke width of 17.
  return (
    rect(-200, -230, 400, 238, own) +
    rect(sunward(kit) > 0 ? 110 : -200, -230, 90, 238, light) +
    fill('M-260 -210L0 -450L260 -210Z', dark) +
    line('M-262 -208L0 -452L262 -208', icing, 34) +
    fill(`M-250 -214${times(10, i => `q25 ${i % 2 ? 60 : 36} 50 0`)}Z`, icing) +
    drops(-286, 180, 4) +
    drops(-350, 90, 2) +
    rect(-44, -150, 88, 158, kit.tone('#5A2E2A'), 40) +
    line('M-48 6V-110Q0 -190 48 -110V6', icing, 11) +
    times(
      2,
      i =>
        rect(i ? 92 : -152, -150, 62, 62, isDark(kit) ? kit.glow : kit.tone('#7AC4D0', 0.1), 8) +
        line(`M${i ? 92 : -152} -150h62v62h-62Z`, icing, 9),
    ) +
    times(2, i =>
      place(
        line('M0 6V-150A26 26 0 1 1 52 -150', icing, 17) +
          line('M0 -10l0 .1M0 -50l0 .1M0 -90l0 .1M0 -130l0 .1M26 -176l0 .1', kit.tone('#F2456A'), 17),
        { x: i ? 250 : -300 },
      ),
    )
  );
}

export const farm: Maker = {
  names:
    'farm|barn|farmyard|farm yard|farmhouse|ranch|stable|stables|paddock|chicken coop|homestead|windmill|cottage|cabin|log cabin|house|farm building|pigsty|hut|shack|home|gingerbread house',
  hour: 'day',
  make: (_, kit) => {
    // A barn is what remains when none of these words is said. "log cabin" rules it out, but
    // "farmhouse" does not, since "house" has no word boundary inside it. This flag also decides
    // what stands at x 560: a small house beside a barn, otherwise a tree.
    const isBarn = !kit.says(/\b(?:cottage|cabin|house|home|hut|shack|windmill)\b/i);
    // Asked before the barn when the building is chosen, so gingerbread wins over all the other
    // kinds.
    const isSweet = kit.says(/\b(?:gingerbread|candy|sweets|sugar)\b/i);
    const [light, own] = sidesOf(kit, '#B8402E', 0.2);
    const white = kit.tone('#F6EEE0', 0.14);
    const way = sunward(kit);
    // The lit side is mirrored by multiplying each x by the sign of the sun. Its inner corner has
    // to lie on the roof's line: from the ridge at -470 the roof falls 80 over 200, so at 120 it
    // is at -422.
    const barn =
      fill('M-270 8V-260L-200 -390L0 -470L200 -390L270 -260V8Z', own) +
      fill(`M${way * 270} 8V-260L${way * 200} -390L${way * 120} -422V8Z`, light) +
      line('M-284 -250L-206 -396L0 -482L206 -396L284 -250', white, 16) +
      rect(-90, -190, 180, 198, kit.tone('#7A2A24', 0.14)) +
      line('M-90 -190H90V4H-90ZM-90 -190L90 4M90 -190L-90 4', white, 9) +
      rect(-38, -330, 76, 70, isDark(kit) ? kit.glow : kit.tone('#3A2430', 0.2)) +
      line('M-38 -330H38V-260H-38Z', white, 7);
    // Only the tower, its cap and a window. The sails turn, so alive draws them.
    const mill =
      fill('M-90 8L-60 -390H60L90 8Z', kit.tone('#EADCC4', 0.2)) +
      fill('M-76 -380L0 -470L76 -380Z', own) +
      pane(kit, -18, -250, 36, 54, 4, 0.2);
    // The sails' hub is set by hand at -380, -520. The mill stands at -380, -128, which puts the
    // hub 392 above its foot, just where the tower ends and the cap begins. Moving the mill means
    // moving the hub too, and aliveFar must stay equal to that layer's 0.42 or the sails would
    // part from the tower. At 26 degrees a second one turn takes about 14 seconds.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.8,
          drawing:
            ridge(kit.where.seed, -180, 150, kit.tone('#6E9A78', 0.62), { waves: 3 }) +
            along(14, 3, (_, random) =>
              place(tree(kit, random.between(120, 190), 0.54, undefined, random), { y: -180 }),
            ),
        },
        {
          far: 0.42,
          drawing:
            floor(kit, '#9AB85E', -176, 0.4) +
            place(
              isSweet
                ? sweetHouse(kit)
                : isBarn
                  ? barn
                  : kit.says(/\bwindmill\b/i)
                    ? mill
                    : house(kit, { wide: 460, high: 220, wall: '#E8D2A8', far: 0.16, n: 3 }),
              { x: -380, y: -128 },
            ) +
            place(
              isBarn ? house(kit, { wide: 300, high: 170, wall: '#F0E2C8', far: 0.2, n: 7 }) : tree(kit, 560, 0.2),
              { x: 560, y: -134 },
            ) +
            place(tree(kit, 520, 0.2), { x: 1080, y: -130 }) +
            place(tree(kit, 460, 0.24), { x: -1160, y: -130 }),
        },
        { far: 0.14, drawing: place(fence(kit, 0.06, '#F2E4CC', 84), { y: -74 }) },
        {
          far: 0,
          drawing:
            floor(kit, isWhite(kit) ? '#E4EEFA' : '#B8A460', -78, 0.16) +
            along(40, 5, (_, { between }) =>
              place(tuft(kit.tone('#9AB45E', 0.05), between(20, 40), 5), { y: between(-66, 100) }),
            ) +
            times(2, i =>
              place(
                disc(0, -50, 62, kit.tone('#E2B04E', 0.04)) +
                  line('M-34 -50A34 34 0 1 1 0 -16A20 20 0 1 1 16 -50', kit.tone('#A87830'), 6),
                { x: i ? 760 : -720, y: 6 },
              ),
            ),
        },
      ],
      alive: kit.says(/\bwindmill\b/i)
        ? seconds =>
            place(
              times(4, i =>
                place(
                  rect(-8, -250, 16, 250, kit.tone('#5A3E34', 0.16)) +
                    rect(6, -246, 52, 190, white, 3, { opacity: 0.9 }),
                  { turn: i * 90 },
                ),
              ),
              { x: -380, y: -520, turn: seconds * 26 },
            )
        : undefined,
      aliveFar: 0.42,
      light: kit.light,
    };
  },
};

export const village: Maker = {
  names:
    'village|hamlet|suburb|neighbourhood|neighborhood|suburban street|front yard|front garden|front porch|porch|driveway|doorstep|cul-de-sac|residential street|settlement|community|town',
  hour: 'dusk',
  make: (_, kit) => {
    const walls = ['#E8C89A', '#D88A6A', '#9CB4B8', '#F0E0C4', '#C8A8B0'];
    const roofs = ['#A84A3A', '#5A4A6A', '#8A3E3A', '#4A5A78'];
    // Builds both the distant and the near houses. The count goes into the seed and into n, so the
    // rows do not repeat each other: 16 houses get n from 16 to 31, seven get 7 to 13. The size
    // shrinks the heights as well, so at 0.42 a house of 150 to 280 stands only 63 to 118 high.
    const row = (far: number, y: number, size: number, count: number) =>
      along(
        count,
        kit.where.seed + count,
        (_, { pick, between }, i) =>
          place(
            house(kit, {
              wide: between(240, 320),
              high: between(150, 280),
              wall: pick(walls),
              roof: pick(roofs),
              far,
              n: i + count,
            }),
            { y, scale: size },
          ),
        300,
      );
    // The near row is joined after the trees and stands lower, at -128 against -150, so the houses
    // come in front of them. The pale strip at -76 is joined last in its layer and covers the
    // ground's upper edge.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.8,
          drawing:
            ridge(kit.where.seed, -190, 190, kit.tone('#5A7A80', 0.66), { waves: 3 }) + row(0.54, -180, 0.42, 16),
        },
        {
          far: 0.5,
          drawing:
            floor(kit, isWhite(kit) ? '#E4EEFA' : '#7E9A5A', -160, 0.36) +
            along(12, 7, (_, random) =>
              place(tree(kit, random.between(240, 340), 0.36, undefined, random), { y: -150 }),
            ) +
            row(0.24, -128, 1, 7),
        },
        {
          far: 0.15,
          drawing:
            along(8, 9, (_, { between }) => place(bush(kit, between(90, 150), 0.1), { y: -74 })) +
            times(3, i => place(lantern(kit, 480, 0.06), { x: -1140 + i * 1070, y: -70 })),
        },
        {
          far: 0,
          drawing:
            floor(kit, isWhite(kit) ? '#EAF2FC' : '#C4AC88', -76, 0.16) +
            pool(0, 20, 700, 60, kit.glow, 0.2) +
            rect(-WIDE, -76, 2 * WIDE, 14, kit.tone('#E8DCC4', 0.1)),
        },
      ],
      light: kit.light,
    };
  },
};
