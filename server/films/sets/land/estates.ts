/*
 * Draws a mansion, a graveyard and a battlefield. Each make function composes its main pieces from
 * shared houses, trees and lamps, then spreads them over layers from far 1 to far 0, with later
 * shapes covering earlier ones. The graveyard and the battlefield switch pieces by the words they
 * find, and the battlefield adds smoke that is drawn anew from the seconds passed.
 */
import {
  along,
  blend,
  disc,
  fill,
  floor,
  heavens,
  line,
  type Maker,
  mist,
  place,
  plume,
  pool,
  rect,
  ridge,
  times,
} from '../kit';
import { flag, house, isDark, lantern } from './buildings';
import { bareTree, bush, sidesOf, sunward, tree, tuft } from './plants';

/** A large old house at the end of its drive. */
export const mansion: Maker = {
  names:
    'mansion|manor|manor house|estate|country estate|stately home|villa|country house|chateau grounds|carriage drive|boarding school|embassy|hotel entrance',
  hour: 'dusk',
  make: (_, kit) => {
    const wall = '#E8D6B8';
    // Built without a door, because the portico brings the one entrance.
    const wing = (x: number, wide: number, high: number, n: number) =>
      place(house(kit, { wide, high, wall, roof: '#4E4A6A', far: 0.22, n, hasDoor: false }), { x });
    const [light, own] = sidesOf(kit, '#F6EAD4', 0.16);
    // Columns come first, so that the gable and the beam cover their tops. Each of the four steps
    // is 32 wider than the one above and starts 16 further left, which keeps them centred; 13 high
    // at a pitch of 12, they overlap by one unit and leave no gap.
    const portico =
      times(4, i => rect(-150 + i * 94, -250, 20, 254, own) + rect(-150 + i * 94, -250, 7, 254, light)) +
      fill('M-190 -248L0 -350L190 -248Z', own) +
      rect(-190, -256, 380, 18, light) +
      rect(-44, -170, 88, 176, isDark(kit) ? kit.glow : kit.tone('#5A3E44', 0.1), 6) +
      times(4, i => rect(-170 - i * 16, 4 + i * 12, 340 + i * 32, 13, i % 2 ? own : light));
    // The middle wing is drawn after the side wings and the portico after all three, so the
    // entrance stays in front. Wings stand 400 apart at a width of 420, which closes the joints.
    // The list of six bush positions must be as long as the count beside it, and its gap between
    // -620 and 620 keeps the drive open.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { y: -560 } }) },
        {
          far: 0.8,
          drawing:
            along(
              14,
              5,
              (_, random) => place(tree(kit, random.between(260, 420), 0.56, undefined, random), { y: -180 }),
              300,
            ) + mist(-190, 90, kit.air, 0.6),
        },
        {
          far: 0.5,
          drawing:
            floor(kit, '#7E9E5A', -170, 0.4) +
            place(wing(-400, 420, 300, 3) + wing(400, 420, 300, 8) + wing(0, 420, 390, 5) + portico, { y: -150 }),
        },
        {
          far: 0.2,
          drawing:
            times(6, i => place(bush(kit, 190, 0.12), { x: [-1300, -960, -620, 620, 960, 1300][i]!, y: -90 })) +
            times(2, i => place(lantern(kit, 360, 0.08), { x: i ? 420 : -420, y: -90 })),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#D8C09A', -84, 0.16) +
            pool(0, 0, 700, 70, kit.glow, 0.3) +
            along(40, 7, (_, { between }) => disc(0, between(-70, 200), between(4, 9), kit.tone('#B89A74'), 4)),
        },
      ],
      light: kit.light,
    };
  },
};

export const graveyard: Maker = {
  names:
    'graveyard|cemetery|grave|tomb|tombstone|gravestone|crypt entrance|funeral|burial ground|mausoleum|churchyard|haunted house|haunted mansion|spooky house|haunted castle|church|chapel|abbey',
  hour: 'night',
  make: (_, kit) => {
    // Decides the building alone: with none of these words, as for a haunted castle, the chapel is
    // drawn.
    const isHouse = kit.says(/\b(?:house|mansion|manor)\b/i);
    // Draws a grave marker standing on y 0 and sunk 6 units below it, so that no gap shows when it
    // is tilted. The index picks the shape: 2, 5, 8 and so on are crosses, the rest rounded slabs.
    // For a slab 100 high the sides stop at 70 and the curve's control point lies at 130, so the
    // top comes out at exactly 100. The lit strip follows the sun's side.
    const stone = (high: number, far: number, i: number) => {
      const [light, own] = sidesOf(kit, '#8A8CA0', far);
      const wide = high * 0.6;
      const way = sunward(kit);
      return i % 3 === 2
        ? line(`M0 6V${-high * 1.2}M${-wide * 0.5} ${-high * 0.84}H${wide * 0.5}`, own, high * 0.16, {
            strokeLinecap: 'butt',
          })
        : fill(`M${-wide / 2} 6V${-high * 0.7}Q0 ${-high * 1.3} ${wide / 2} ${-high * 0.7}V6Z`, own) +
            fill(
              `M${way * wide * 0.5} 6V${-high * 0.7}Q${way * wide * 0.42} ${-high * 0.92} ${way * wide * 0.2} ${-high * 0.96}Q${way * wide * 0.36} ${-high * 0.8} ${way * wide * 0.34} 6Z`,
              light,
            ) +
            rect(-wide * 0.22, -high * 0.66, wide * 0.36, 6, kit.dark, 2, { opacity: 0.4 }) +
            rect(-wide * 0.22, -high * 0.52, wide * 0.3, 6, kit.dark, 2, { opacity: 0.4 });
    };
    // The two narrow towers, 470 and 400 high, are drawn over the ends of the main block, which is
    // 330 high and has the only door.
    const manor =
      house(kit, { wide: 380, high: 330, wall: '#5A5470', roof: '#3A3050', far: 0.2, n: 5 }) +
      place(house(kit, { wide: 170, high: 470, wall: '#5A5470', roof: '#3A3050', far: 0.2, n: 9, hasDoor: false }), {
        x: 220,
      }) +
      place(house(kit, { wide: 150, high: 400, wall: '#544E6A', roof: '#3A3050', far: 0.2, n: 11, hasDoor: false }), {
        x: -230,
      });
    // The spire is one shape with the tower below it: the walls end at -390 and meet at -560,
    // where the cross begins.
    const chapel =
      house(kit, { wide: 260, high: 210, wall: '#6A6880', roof: '#3E3854', far: 0.36, n: 5 }) +
      place(
        fill('M-46 6V-390L0 -560L46 -390V6Z', kit.tone('#5E5C74', 0.36)) +
          line('M0 -560V-620M-20 -598H20', kit.tone('#3E3854', 0.3), 7),
        { x: 160 },
      );
    // The building stands away from the sun and the larger bare tree towards it, so they balance
    // each other on either side. The railings in near leave the middle open: bars 0 to 4 run from
    // x -1010 to -762, bars 5 to 8 from 760 to 946.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 150, y: -560 }, clouds: 5 }) },
        {
          far: 0.72,
          drawing:
            ridge(kit.where.seed, -170, 120, kit.tone('#3E4A5A', 0.56), { waves: 3 }) +
            place(isHouse ? manor : chapel, { x: sunward(kit) * -330, y: -200 }) +
            mist(-180, 90, kit.air, 0.7),
        },
        {
          far: 0.4,
          drawing:
            floor(kit, '#4A5E54', -160, 0.4) +
            place(bareTree(kit, 800, 0.16, 3), { x: sunward(kit) * 620, y: -130 }) +
            place(bareTree(kit, 620, 0.2, 5), { x: -1180, y: -130 }) +
            along(22, 6, (_, { between }, i) =>
              place(stone(between(60, 100), 0.26, i), { y: -124, turn: between(-6, 6) }),
            ) +
            mist(-110, 44, kit.air, 0.4),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#3E5248', -84, 0.14) +
            along(10, 7, (_, { between }, i) =>
              place(stone(between(120, 190), 0.04, i), { y: -44, turn: between(-7, 7) }),
            ) +
            along(30, 8, (_, { between }) =>
              place(tuft(kit.tone('#5E7A5E', 0.05), between(26, 52), 6), { y: between(-40, 90) }),
            ),
        },
      ],
      near: times(9, i =>
        place(line('M0 300V-90M-24 -70H24', kit.dark, 12) + fill('M0 -130L14 -90H-14Z', kit.dark), {
          x: i < 5 ? -1010 + i * 62 : 760 + (i - 5) * 62,
        }),
      ),
      light: kit.light,
    };
  },
};

export const battlefield: Maker = {
  names:
    'battlefield|battle|war zone|warzone|war|trench|trenches|no mans land|military camp|battleground|siege|army camp',
  hour: 'dusk',
  make: (_, kit) => {
    // Three columns of smoke, each 7 seconds ahead of the one before, so they do not billow in
    // step. Their sizes are 56, 70 and 84.
    const smoke = (seconds: number) =>
      times(3, n =>
        plume([-620, 240, 980][n]!, -170, seconds + n * 7, blend(kit.dark, kit.air, 0.3), {
          size: 56 + n * 14,
          rise: 800,
        }),
      );
    // The word war by itself does not count as modern: a war zone gets flags and shafts, a trench
    // or a military camp gets crossed beams and wire.
    const isModern = kit.says(/\b(?:trench\w*|soldiers?|tank\w*|gun\w*|world war|ww\d|military)\b/i);
    // The second ridge adds 1 to the seed, or its outline would echo the first. In the middle
    // layer odd places hold bare trees and even ones a flag or crossed beams. The wire is one
    // curve mirrored four times by the t commands, so five arcs of 60 swing up and down by turns
    // from x -120 to 180.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 120, y: -300 } }) },
        {
          far: 0.8,
          drawing:
            ridge(kit.where.seed, -180, 130, kit.tone('#6A4A58', 0.56), { waves: 4 }) +
            along(26, 4, (_, { between }) =>
              line(`M0 -180L${between(-20, 20)} ${-220 - between(30, 90)}`, kit.tone('#3A2434', 0.4), 5),
            ),
        },
        {
          far: 0.5,
          drawing:
            ridge(kit.where.seed + 1, -130, 60, kit.tone('#5A4048', 0.26)) +
            along(9, 5, (_, { between }, i) =>
              i % 2
                ? place(bareTree(kit, between(180, 300), 0.2, i), { y: -140 })
                : isModern
                  ? line('M-50 -130L30 -200M-30 -200L50 -130M0 -126V-210', kit.tone('#3A2C38', 0.14), 11)
                  : flag(kit, 0, -150, between(120, 200), 0.14),
            ),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#6A4A48', -96, 0.14) +
            along(12, 6, (_, { between }) =>
              disc(0, between(-60, 160), between(60, 150), kit.dark, between(9, 20), { opacity: 0.35 }),
            ) +
            along(12, 7, (_, { between }) =>
              isModern
                ? line(`M-120 -40q30 -44 60 0t60 0t60 0t60 0`, kit.tone('#2E2632', 0.1), 5)
                : line(`M0 0L${between(-60, 60)} ${-between(130, 220)}`, kit.tone('#3A2A34'), 8) +
                  fill('M-12 -4L0 -30L12 -4Z', kit.tone('#9AA0B0')),
            ),
        },
      ],
      alive: smoke,
      aliveFar: 0.6,
      light: kit.light,
    };
  },
};
