import {
  along,
  beam,
  blend,
  chance,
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
  ray,
  rect,
  ridge,
  shine,
  times,
  WIDE,
} from '../kit';
import { fence, flag, house, isDark, lantern, pane } from './buildings';
import { bareTree, bush, sidesOf, sunward, tree, tuft } from './plants';

/** A road that leads to the horizon, or one that passes from side to side. */
export const lane = (kit: Kit, y: number, high: number, colour: string, hasMarks = false) =>
  rect(-WIDE, y, 2 * WIDE, high, beam([kit.tone(colour, 0.2), kit.tone(colour)], 0, y, 0, y + high)) +
  rect(-WIDE, y, 2 * WIDE, 6, kit.tone('#FFF6DC', 0.1), 0, { opacity: hasMarks ? 0.7 : 0.3 }) +
  (hasMarks
    ? times(8, i => fill(`M${-WIDE + 80 + i * 400} ${y + high * 0.46}h170l-10 15h-176Z`, kit.tone('#FFF2CC', 0.05)))
    : '');

const verge = (kit: Kit, y: number) =>
  along(44, kit.where.seed + 3, (_, { between }) =>
    place(tuft(kit.tone('#9AB45E', 0.06), between(20, 44), 5, 0.5), { y: y + between(-6, 6) }),
  );

const isWhite = ({ weather, says }: Kit) => weather === 'snow' || says(/\b(?:snow\w*|winter\w*|christmas)\b/i);

export const road: Maker = {
  names:
    'road|country road|highway road|dirt road|roadside|path|track|lane|trail|crossroads|crossroad|bus stop|hitchhiker|race track|racetrack|racing track|mountain road',
  hour: 'dusk',
  make: (_, kit) => {
    const grass = isWhite(kit) ? '#E4EEFA' : '#8AA858';
    const pole = line('M0 6V-620M-80 -560H80M-60 -510H60', kit.tone('#4A3A40', 0.2), 11);
    const wires = along(4, 2, () =>
      line('M0 -566Q400 -500 800 -566M0 -516Q400 -450 800 -516', kit.tone('#4A3A40', 0.3), 3),
    );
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
  names: 'motorway|highway|freeway|interstate|autobahn|expressway|car chase|traffic|traffic jam|toll booth|overpass',
  hour: 'dusk',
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
        const isBack = i % 2 > 0;
        const x = ((((i * 730 + seconds * (isBack ? -900 : 760)) % 3200) + 3200) % 3200) - 1600;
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

export const farm: Maker = {
  names:
    'farm|barn|farmyard|farm yard|farmhouse|ranch|stable|stables|paddock|chicken coop|homestead|windmill|cottage|cabin|log cabin|house|farm building|pigsty|hut|shack|home|gingerbread house',
  hour: 'day',
  make: (_, kit) => {
    const isBarn = !kit.says(/\b(?:cottage|cabin|house|home|hut|shack|windmill)\b/i);
    const [light, own] = sidesOf(kit, '#B8402E', 0.2);
    const white = kit.tone('#F6EEE0', 0.14);
    const way = sunward(kit);
    const barn =
      fill('M-270 8V-260L-200 -390L0 -470L200 -390L270 -260V8Z', own) +
      fill(`M${way * 270} 8V-260L${way * 200} -390L${way * 120} -422V8Z`, light) +
      line('M-284 -250L-206 -396L0 -482L206 -396L284 -250', white, 16) +
      rect(-90, -190, 180, 198, kit.tone('#7A2A24', 0.14)) +
      line('M-90 -190H90V4H-90ZM-90 -190L90 4M90 -190L-90 4', white, 9) +
      rect(-38, -330, 76, 70, isDark(kit) ? kit.glow : kit.tone('#3A2430', 0.2)) +
      line('M-38 -330H38V-260H-38Z', white, 7);
    const mill =
      fill('M-90 8L-60 -390H60L90 8Z', kit.tone('#EADCC4', 0.2)) +
      fill('M-76 -380L0 -470L76 -380Z', own) +
      pane(kit, -18, -250, 36, 54, 4, 0.2);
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
              isBarn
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

export const playground: Maker = {
  names:
    'playground|school yard|schoolyard|sandpit|swing set|swings|school|kindergarten|campus|football pitch in the park|recess|university|college',
  hour: 'day',
  make: (_, kit) => {
    const red = kit.tone(kit.accent, 0.14);
    const yellow = kit.tone('#F7C23E', 0.14);
    const blue = kit.tone('#3E7AC4', 0.14);
    const isSchool = kit.says(/\b(?:school\w*|campus|college|university|recess)\b/i);
    const slide =
      line('M-130 0V-330M-60 0V-330M-130 -60H-60M-130 -130H-60M-130 -200H-60M-130 -270H-60', blue, 12) +
      fill('M-60 -330Q0 -330 60 -180T220 -30H260V0H200Q110 -20 40 -150T-60 -290Z', red) +
      fill('M-150 -330L-95 -420L-40 -330Z', yellow);
    const swing =
      line('M-190 0L-150 -420H150L190 0M-110 0L-150 -420M110 0L150 -420', yellow, 13) +
      line('M-80 -420V-110M-20 -420V-110M40 -420V-120M100 -420V-120', kit.tone('#3A3A4E', 0.2), 5) +
      rect(-90, -112, 80, 12, red, 4) +
      rect(30, -122, 80, 12, red, 4);
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.7,
          drawing: isSchool
            ? place(house(kit, { wide: 980, high: 330, wall: '#C8704E', roof: '#5A4A5E', far: 0.4, n: 4 }), {
                y: -176,
              }) +
              place(
                rect(-60, -560, 120, 190, kit.tone('#C8704E', 0.4)) +
                  disc(0, -480, 40, kit.tone('#FFF6E4', 0.2)) +
                  line('M0 -480V-506M0 -480L18 -470', kit.dark, 5) +
                  flag(kit, 0, -600, 90, 0.3),
                { y: -130 },
              ) +
              along(6, 6, (_, random) =>
                place(tree(kit, random.between(260, 360), 0.4, undefined, random), { y: -170 }),
              )
            : along(
                11,
                5,
                (_, random) => place(tree(kit, random.between(330, 470), 0.54, undefined, random), { y: -180 }),
                300,
              ),
        },
        {
          far: 0.3,
          drawing:
            floor(kit, isSchool ? '#C4A890' : '#8EB45E', -174, 0.4) +
            place(slide, { x: -560, y: -92 }) +
            place(swing, { x: 570, y: -92 }),
        },
        {
          far: 0,
          drawing:
            floor(kit, isSchool ? '#B89A88' : '#D8BE84', -84, 0.14) +
            (isSchool
              ? line(`M${-WIDE} 30H${WIDE}M-460 -80L-560 300M460 -80L560 300`, kit.tone('#FFF6E4', 0.05), 8, {
                  opacity: 0.7,
                })
              : along(40, 7, (_, { between }) => disc(0, between(-60, 200), 8, kit.tone('#B89A60'), 4))),
        },
      ],
      light: kit.light,
    };
  },
};

/** A crowd as one sees it from the field: heads in rows, in the colours of two sides. */
const crowd = (kit: Kit, far: number, y: number, rows: number) => {
  const colours = [kit.accent, '#F2E4C8', '#4A6AA8', kit.glow, '#C88A6A', '#2E3048'];
  const paths = colours.map(() => '');
  const { next } = chance(kit.where.seed + 7);
  for (let row = 0; row < rows; row++)
    for (let i = 0; i < 150; i++) {
      const x = -WIDE + ((i + (row % 2) / 2) * 2 * WIDE) / 150;
      const colour = Math.floor(next() * colours.length * (Math.sin(i / 9 + row / 4) > 0 ? 1 : 0.6));
      paths[colour] +=
        `M${x.toFixed(0)} ${y - row * 34}a9 10 0 1 1 .1 0ZM${(x - 10).toFixed(0)} ${y + 17 - row * 34}q10 -22 20 0Z`;
    }
  return paths.map((d, i) => fill(d, kit.tone(colours[i]!, far))).join('');
};

export const stadium: Maker = {
  names:
    'stadium|football pitch|football field|soccer field|soccer pitch|pitch|arena|sports field|baseball field|racecourse|tennis court|basketball court|colosseum|running track|olympics|boxing arena|cricket ground|athletic field|playing field|finish line|goal|penalty|world cup|marathon|track and field|gladiator arena',
  hour: 'night',
  make: (_, kit) => {
    const isOld = kit.says(/\b(?:colosseum|gladiators?|roman)\b/i);
    const lamps = place(
      line('M0 40V400', kit.tone('#2A3048', 0.3), 16) +
        rect(-110, -60, 220, 104, kit.tone('#2A3048', 0.1), 8) +
        times(10, n => disc(-84 + (n % 5) * 42, -32 + Math.floor(n / 5) * 46, 16, '#FFFDF0')) +
        shine(0, -8, 430, '#FFF8DC', 0.7) +
        ray(0, 0, 130, 640, [180, 900], '#FFF8DC', 0.22),
      { y: -690 },
    );
    const arches = along(20, 2, () => fill('M-50 -430V-540Q0 -610 50 -540V-430Z', kit.tone('#5A3A34', 0.3)));
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { clouds: 2, sun: isOld ? {} : undefined }) },
        {
          far: 0.7,
          drawing:
            rect(-WIDE, -640, 2 * WIDE, 480, kit.tone(isOld ? '#C8A078' : '#26305A', 0.2)) +
            (isOld ? arches : rect(-WIDE, -664, 2 * WIDE, 36, kit.tone('#6A78A8', 0.2))) +
            crowd(kit, 0.16, -230, isOld ? 5 : 12) +
            (isOld ? '' : times(4, i => place(lamps, { x: -1200 + i * 800 }))) +
            mist(-180, 120, kit.glow, 0.26),
        },
        {
          far: 0.4,
          drawing:
            rect(-WIDE, -206, 2 * WIDE, 76, kit.tone(isOld ? '#A87A58' : kit.accent, 0.14)) +
            rect(-WIDE, -206, 2 * WIDE, 8, kit.tone('#FFF6E4', 0.2)),
        },
        {
          far: 0,
          drawing:
            floor(kit, isOld ? '#E0B87E' : '#4FAE54', -136, 0.26) +
            (isOld
              ? pool(0, 0, 800, 80, kit.glow, 0.3)
              : times(6, i =>
                  rect(-WIDE, -136 + 12 * i * (i + 1), 2 * WIDE, 12 * (i + 1), kit.tone('#8ADA6A', 0.1), 0, {
                    opacity: 0.4,
                  }),
                ) +
                rect(-WIDE, -84, 2 * WIDE, 9, '#FFFFFF', 0, { opacity: 0.7 }) +
                pool(0, 0, 800, 80, kit.glow, 0.25)),
        },
      ],
      light: kit.light,
    };
  },
};

/** A large old house at the end of its drive. */
export const mansion: Maker = {
  names:
    'mansion|manor|manor house|estate|country estate|stately home|villa|country house|chateau grounds|carriage drive|boarding school|embassy|hotel entrance',
  hour: 'dusk',
  make: (_, kit) => {
    const wall = '#E8D6B8';
    const wing = (x: number, wide: number, high: number, n: number) =>
      place(house(kit, { wide, high, wall, roof: '#4E4A6A', far: 0.22, n, hasDoor: false }), { x });
    const [light, own] = sidesOf(kit, '#F6EAD4', 0.16);
    const portico =
      times(4, i => rect(-150 + i * 94, -250, 20, 254, own) + rect(-150 + i * 94, -250, 7, 254, light)) +
      fill('M-190 -248L0 -350L190 -248Z', own) +
      rect(-190, -256, 380, 18, light) +
      rect(-44, -170, 88, 176, isDark(kit) ? kit.glow : kit.tone('#5A3E44', 0.1), 6) +
      times(4, i => rect(-170 - i * 16, 4 + i * 12, 340 + i * 32, 13, i % 2 ? own : light));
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
    'graveyard|cemetery|grave|tomb|tombstone|gravestone|crypt entrance|funeral|burial ground|mausoleum|churchyard|haunted house|haunted mansion|spooky house|haunted castle|church|chapel|cathedral|abbey',
  hour: 'night',
  make: (_, kit) => {
    const isHouse = kit.says(/\b(?:house|mansion|manor)\b/i);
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
    const manor =
      house(kit, { wide: 380, high: 330, wall: '#5A5470', roof: '#3A3050', far: 0.2, n: 5 }) +
      place(house(kit, { wide: 170, high: 470, wall: '#5A5470', roof: '#3A3050', far: 0.2, n: 9, hasDoor: false }), {
        x: 220,
      }) +
      place(house(kit, { wide: 150, high: 400, wall: '#544E6A', roof: '#3A3050', far: 0.2, n: 11, hasDoor: false }), {
        x: -230,
      });
    const chapel =
      house(kit, { wide: 260, high: 210, wall: '#6A6880', roof: '#3E3854', far: 0.36, n: 5 }) +
      place(
        fill('M-46 6V-390L0 -560L46 -390V6Z', kit.tone('#5E5C74', 0.36)) +
          line('M0 -560V-620M-20 -598H20', kit.tone('#3E3854', 0.3), 7),
        { x: 160 },
      );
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
    const smoke = (seconds: number) =>
      times(3, n =>
        times(7, i => {
          const own = (seconds * 0.06 + i / 7 + n * 0.3) % 1;
          return disc(
            [-620, 240, 980][n]! + 190 * own,
            -190 - 780 * own,
            34 + 140 * own,
            blend(kit.dark, kit.air, 0.3 + own * 0.3),
            undefined,
            { opacity: 0.4 * (1 - own) },
          );
        }),
      );
    const isModern = kit.says(/\b(?:trench\w*|soldiers?|tank\w*|gun\w*|world war|ww\d|military)\b/i);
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
