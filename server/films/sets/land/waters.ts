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
  stop,
  TOP,
  times,
  WIDE,
} from '../kit';
import { flag, house, isDark, LAMP, lighthouse } from './buildings';
import { fir, palm, rock, sidesOf, sunward, tree, tuft } from './plants';

/** How waves go from one end of a place to the other, and begin there again. */
export const swell = (y: number, high: number, count: number, ahead: number, foot = FOOT) => {
  const long = (2 * WIDE) / count;
  let d = '';
  for (let i = 0; i <= count * 2; i++) {
    const x = -WIDE + (i * long) / 2;
    d += i
      ? `Q${(x - long / 4).toFixed(0)} ${(y + (i % 2 ? high : -high)).toFixed(1)} ${x.toFixed(0)} ${y}`
      : `M${x} ${y}`;
  }
  const shift = ((ahead % 1) + 1) % 1;
  const wave = `${d}V${foot}H${-WIDE}Z`;
  return (colour: string, opacity = 1) =>
    times(shift ? 2 : 1, i =>
      place(fill(wave, colour, { opacity }), { x: Math.round((shift - i) * long * count) % (2 * WIDE) || 0 }),
    );
};

/** The sea as far as one sees, with the light of the sky on it. */
export function sea(kit: Kit, y = -190, colour = '#1F6E8E', glint = 0) {
  const way = sunward(kit);
  return (
    rect(
      -WIDE,
      y,
      2 * WIDE,
      FOOT - y,
      beam(
        [blend(kit.sky[2], kit.tone(colour, 0.3), 0.4), kit.tone(colour, 0.12), blend(kit.tone(colour), kit.dark, 0.5)],
        0,
        y,
        0,
        260,
      ),
    ) +
    many(34, kit.where.seed + 3, ({ between }, i) => {
      const down = (i / 34) ** 1.6 * (230 - y);
      const wide = between(20, 70) + down * 0.5;
      return rect(
        glint + way * 330 + between(-50, 50) * (1 + down / 60) - wide / 2,
        y + 4 + down,
        wide,
        3 + down * 0.02,
        kit.glow,
        3,
        { opacity: 0.55 },
      );
    }) +
    along(46, kit.where.seed + 4, (_, { between }) => {
      const down = between(0, 1) ** 2 * 240;
      return rect(
        -40 - down / 3,
        y + 8 + down,
        80 + down * 0.8,
        2 + down * 0.014,
        blend(kit.sky[1], kit.glow, 0.3),
        2,
        { opacity: 0.35 },
      );
    })
  );
}

/** Waves that roll, lighter at their crests. */
const rolling =
  (kit: Kit, y: number, high: number, colour = '#1F6E8E') =>
  (seconds: number) =>
    times(3, row => {
      const own = blend(kit.tone(colour, 0.24 - row * 0.1), kit.dark, row * 0.14);
      const [at, up] = [y + row * 54, high * (1 + row * 0.5)];
      const ahead = seconds * (0.012 + row * 0.008) * (row % 2 ? -1 : 1);
      const count = 10 - row * 2;
      return (
        swell(at + 4 * Math.sin(seconds * 1.4 + row * 2), up, count, ahead)(blend(own, kit.glow, 0.34)) +
        swell(at + 7 + 4 * Math.sin(seconds * 1.4 + row * 2), up, count, ahead)(own)
      );
    });

const isWild = ({ weather, says }: Kit) => weather === 'storm' || says(/\b(?:storm\w*|rough|waves|tsunami)\b/i);

export const beach: Maker = {
  names:
    'beach|seaside|shore|coast|seashore|sand|island|desert island|tropical island|lagoon|bay|sandcastle|paradise|cove',
  hour: 'day',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {}, low: -220 }) },
      { far: 0.9, drawing: sea(kit, -220, '#1E8AA0') },
      {
        far: 0.3,
        drawing:
          times(2, i => place(palm(kit, 900 - i * 160, 0.14, i ? -0.24 : 0.26), { x: i ? 1010 : -700, y: -30 })) +
          place(palm(kit, 660, 0.2, 0.3), { x: -560, y: -36 }),
      },
      {
        far: 0,
        drawing:
          fill(
            `M${-WIDE} -60Q-800 -110 0 -76T${WIDE} -60V${FOOT}H${-WIDE}Z`,
            beam([kit.tone('#F0D49A', 0.05), kit.tone('#D8AE70'), kit.dark], 0, -80, 0, 620),
          ) +
          along(16, 5, (_, { between }) =>
            disc(0, between(0, 220), between(60, 160), kit.tone('#C89A5E'), 6, { opacity: 0.4 }),
          ) +
          along(8, 6, (_, { between }) => disc(0, between(-20, 180), 10, kit.tone('#FFF2E0'), 6)),
      },
    ],
    alive: seconds =>
      times(2, i => {
        const y = -104 + i * 22 + 12 * Math.sin(seconds * 0.9 + i * 1.6);
        return swell(
          y,
          12,
          6,
          i * 0.3,
          -40,
        )(i ? blend(kit.tone('#BFE4E2'), kit.glow, 0.4) : kit.tone('#5AB4BC', 0.1), 0.9);
      }) + fill(`M${-WIDE} -60Q-800 -110 0 -76T${WIDE} -60V-20H${-WIDE}Z`, kit.tone('#E8C98C', 0.04)),
    light: kit.light,
  }),
};

/** The planks, the rail and the ropes of a ship, with the sea behind them. */
export const deck: Maker = {
  names:
    "deck|ship|pirate ship|sailing ship|boat|ferry|yacht|galleon|ship's deck|cruise ship|ocean liner|raft|titanic|vessel|sail|crow's nest",
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own, dark] = sidesOf(kit, '#8E5A38');
    const ropes = (x: number, way: number) =>
      line(
        `M${x} -1500L${x + way * 420} -170M${x} -1500L${x + way * 320} -170M${x} -1500L${x + way * 520} -170${times(7, i => `M${x + way * (70 + i * 48)} ${-1180 + i * 150}h${way * (30 + i * 30)}`)}`,
        dark,
        7,
      );
    return {
      isIndoors: false,
      ground: 'deck',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 110 }, low: -230 }) },
        { far: 0.9, drawing: sea(kit, -230) },
        {
          far: 0.12,
          drawing: times(2, i =>
            place(
              fill('M60 -1700H720Q840 -1160 700 -560Q380 -500 60 -560Z', kit.tone('#F2E4C8', 0.06)) +
                fill('M60 -1700H220Q330 -1160 200 -536L60 -560Z', kit.tone('#B89A7C', 0.06), { opacity: 0.6 }) +
                line('M20 -548Q380 -490 740 -548', dark, 16) +
                ropes(0, -1) +
                rect(-30, -1700, 60, 1720, own, 10) +
                rect(sunward(kit) > 0 ? 12 : -30, -1700, 18, 1720, light, 6),
              { x: i ? 1180 : -420, flip: false },
            ),
          ),
        },
        {
          far: 0,
          drawing:
            along(20, 2, () => fill('M-13 -150h26v40q12 40 0 80v36h-26v-36q-12 -40 0 -80Z', own)) +
            rect(-WIDE, -172, 2 * WIDE, 30, own) +
            rect(-WIDE, -172, 2 * WIDE, 8, light) +
            rect(-WIDE, -34, 2 * WIDE, FOOT, beam([own, dark, kit.dark], 0, -34, 0, 360)) +
            line(
              times(24, i => `M${-WIDE + 67 + i * 133.3} -34L${(-WIDE + 67 + i * 133.3) * 1.9} ${FOOT}`),
              kit.dark,
              5,
              { opacity: 0.5 },
            ) +
            pool(0, 0, 620, 50, kit.glow, 0.3),
        },
      ],
      alive: isWild(kit) ? rolling(kit, -220, 34) : rolling(kit, -200, 8),
      aliveFar: 0.5,
      light: kit.light,
    };
  },
};

/** Nothing but water, with whoever swims or sails on it. */
export const ocean: Maker = {
  names: 'sea|ocean|open sea|open water|water|waters|high seas|pacific|atlantic|waves|rowing boat|lifeboat|iceberg',
  hour: 'dusk',
  make: (_, kit) => {
    const berg = (size: number) =>
      fill(
        `M${-size} 8L${-size * 0.7} ${-size * 0.6}L${-size * 0.2} ${-size}L${size * 0.2} ${-size * 0.5}L${size * 0.6} ${-size * 0.7}L${size} 8Z`,
        kit.tone('#EAF4FC', 0.4),
      ) + fill(`M${-size * 0.2} ${-size}L${size * 0.2} ${-size * 0.5}L0 8H${-size * 0.5}Z`, kit.tone('#9CC0DC', 0.4));
    return {
      isIndoors: false,
      ground: 'water',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 130, y: -380 }, low: -230 }) },
        { far: 0.9, drawing: sea(kit, -230) },
        {
          far: 0.7,
          drawing: kit.says(/\b(?:ice\w*|arctic|antarctic\w*|polar|titanic)\b/i)
            ? along(5, 4, (_, { between }) => place(berg(between(130, 260)), { y: -196 }))
            : '',
        },
      ],
      alive: rolling(kit, -110, isWild(kit) ? 52 : 18),
      light: kit.light,
    };
  },
};

const pier = (kit: Kit, y: number) => {
  const [light, own, dark] = sidesOf(kit, '#9A6E4A');
  return (
    along(14, 3, () => rect(-16, y + 20, 32, 500, dark, 6)) +
    rect(-WIDE, y, 2 * WIDE, 74, own) +
    rect(-WIDE, y, 2 * WIDE, 8, light) +
    rect(-WIDE, y + 74, 2 * WIDE, 30, dark) +
    line(
      times(40, i => `M${-WIDE + i * 80} ${y + 8}L${(-WIDE + i * 80) * 1.04} ${y + 74}`),
      dark,
      4,
    )
  );
};

/** A ship as it is seen from far: one with sails, or a steamer. */
export function farShip(kit: Kit, size: number, far: number, hasSails = true) {
  const [light, own] = sidesOf(kit, '#6A4438', far);
  const sail = kit.tone('#F6EBD2', far);
  return hasSails
    ? line(`M${-size * 0.2} 0V${-size}M${size * 0.2} 0V${-size * 0.86}`, own, size * 0.03) +
        fill(
          `M${-size * 0.42} ${-size * 0.94}H0Q${size * 0.1} ${-size * 0.6} 0 ${-size * 0.26}H${-size * 0.42}Q${-size * 0.3} ${-size * 0.6} ${-size * 0.42} ${-size * 0.94}Z`,
          sail,
        ) +
        fill(
          `M${size * 0.06} ${-size * 0.8}H${size * 0.4}Q${size * 0.48} ${-size * 0.5} ${size * 0.4} ${-size * 0.26}H${size * 0.06}Q${size * 0.16} ${-size * 0.5} ${size * 0.06} ${-size * 0.8}Z`,
          sail,
        ) +
        fill(
          `M${-size * 0.62} ${-size * 0.24}L${size * 0.7} ${-size * 0.2}L${size * 0.5} ${size * 0.03}H${-size * 0.46}Z`,
          own,
        ) +
        flag(kit, -size * 0.2, -size, size * 0.16, far)
    : rect(-size * 0.3, -size * 0.44, size * 0.6, size * 0.3, light) +
        rect(-size * 0.04, -size * 0.66, size * 0.13, size * 0.24, kit.tone(kit.accent, far * 0.7)) +
        fill(`M${-size * 0.72} ${-size * 0.18}H${size * 0.76}L${size * 0.6} ${size * 0.03}H${-size * 0.6}Z`, own);
}

export const harbour: Maker = {
  names:
    'harbour|harbor|port|dock|docks|marina|wharf|quay|pier|seaport|fishing village|waterfront|boardwalk|ship yard|shipyard',
  hour: 'dusk',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {}, low: -220 }) },
      {
        far: 0.82,
        drawing:
          sea(kit, -220) +
          fill('M-1600 -216Q-1200 -330 -800 -250T-300 -216Z', kit.tone('#5A6A58', 0.66)) +
          place(lighthouse(kit, 330, 0.5), { x: -620, y: -240 }) +
          (isDark(kit) ? shine(-620, -240 - 330 * LAMP, 170, kit.glow, 0.9) : ''),
      },
      {
        far: 0.5,
        drawing: times(3, i =>
          place(farShip(kit, [420, 300, 360][i]!, 0.34, i !== 1), { x: [560, -1250, 1330][i]!, y: -120 }),
        ),
      },
      {
        far: 0,
        drawing:
          rect(-WIDE, 40, 2 * WIDE, FOOT, kit.dark) +
          pier(kit, -44) +
          along(7, 8, (_, { between }) => {
            const [light, own] = sidesOf(kit, '#5A3E34');
            return between(0, 1) > 0.5
              ? rect(-20, -104, 40, 74, own, 8) + rect(-24, -108, 48, 16, light, 8)
              : rect(-54, -116, 108, 88, own, 4) + line('M-50 -112L50 -32M-50 -32L50 -112', light, 6);
          }),
      },
    ],
    light: kit.light,
  }),
};

const hills = (kit: Kit, far: number, colour: string, y: number, high: number) =>
  fill(
    `M${-WIDE} ${y}Q-1200 ${y - high} -800 ${y - high * 0.6}T0 ${y - high * 0.5}T800 ${y - high * 0.8}T${WIDE} ${y}V${y + 60}H${-WIDE}Z`,
    kit.tone(colour, far),
  );

export const lake: Maker = {
  names: 'lake|pond|lakeside|jetty|reservoir|loch|fjord|lakeshore|lily pond|fishing pond|mountain lake|oasis',
  hour: 'dawn',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { x: sunward(kit) * 330 }, low: -230 }) },
      {
        far: 0.85,
        drawing:
          hills(kit, 0.76, '#4E6A8A', -226, 420) +
          hills(kit, 0.6, '#3E5E6A', -226, 190) +
          along(50, 4, (_, { between }) => place(fir(kit, between(60, 120), 0.5), { y: -222 })) +
          sea(kit, -226, '#2A6A86') +
          `<g transform="translate(0 -452) scale(1 -1)" opacity="0.28">${hills(kit, 0.5, '#3E5E6A', 0, 190)}</g>` +
          mist(-226, 40, kit.air, 0.7),
      },
      {
        far: 0,
        drawing:
          rect(-WIDE, 46, 2 * WIDE, FOOT, beam([kit.tone('#1E4E66'), kit.dark], 0, 40, 0, 300)) +
          pier(kit, -40) +
          along(18, 9, (_, { between }) => place(tuft(kit.tone('#3E6A4A'), between(90, 170), 6), { y: 130 })),
      },
    ],
    near: times(6, i => place(tuft(kit.dark, 420, 5), { x: i < 3 ? -900 + i * 70 : 780 + (i - 3) * 70, y: 300 })),
    light: kit.light,
  }),
};

export const river: Maker = {
  names: 'river|riverbank|stream|creek|brook|canal|waterfall|riverside|rapids|river bank|nile|watermill|ford|spring',
  hour: 'day',
  make: (_, kit) => {
    const isFall = kit.says(/\b(?:waterfalls?|cascades?)\b/i);
    const [, bank] = sidesOf(kit, '#6E9A54', 0.1);
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {} }) },
        {
          far: 0.75,
          drawing: isFall
            ? fill(
                `M${-WIDE} ${FOOT}V-700L-1000 -780L-420 -720L-200 -760H240L460 -730L1000 -800L${WIDE} -700V${FOOT}Z`,
                kit.tone('#4E6A62', 0.45),
              ) +
              along(40, 5, (_, { between }) =>
                rect(-20, between(-700, -300), between(20, 60), between(80, 200), kit.tone('#3E5650', 0.4), 8),
              ) +
              rect(-190, -764, 420, 620, beam([kit.tone('#F2FAFC', 0.2), kit.tone('#BFE0EA', 0.3)], 0, -764, 0, -140)) +
              mist(-150, 100, kit.air, 0.9)
            : hills(kit, 0.7, '#5E8A6A', -196, 240) +
              along(24, 5, (_, random) =>
                place(tree(kit, random.between(180, 300), 0.6, undefined, random), { y: -190 }),
              ),
        },
        {
          far: 0.4,
          drawing: isFall
            ? along(6, 5, (_, { between }) => place(fir(kit, between(420, 640), 0.3), { y: -150 }), 300)
            : floor(kit, '#7AA45C', -194, 0.5) +
              along(
                9,
                6,
                (_, random) => place(tree(kit, random.between(440, 600), 0.3, undefined, random), { y: -168 }),
                400,
              ),
        },
        {
          far: 0.12,
          drawing: rect(
            -WIDE,
            -156,
            2 * WIDE,
            220,
            beam([kit.tone('#8AD0DC', 0.3), kit.tone('#2A7E9E', 0.08)], 0, -156, 0, -30),
          ),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -40Q-1400 -62 -1200 -44T-800 -40T-400 -44T0 -40T400 -46T800 -40T1200 -44T${WIDE} -40V${FOOT}H${-WIDE}Z`,
              beam([bank, kit.tone('#4E7A44'), kit.dark], 0, -50, 0, 600),
            ) +
            along(40, 7, (_, { between }) =>
              place(tuft(kit.tone('#86B45E', 0.05), between(26, 54), 5), { y: between(-34, 100) }),
            ) +
            along(7, 8, (_, { between }) => place(rock(kit, between(60, 130)), { y: between(-36, -20) })),
        },
      ],
      alive: seconds =>
        line(
          times(26, i => {
            const x = ((i * 397 + seconds * (150 + (i % 3) * 40)) % (2 * WIDE)) - WIDE;
            return `M${x.toFixed(0)} ${-146 + (i % 5) * 21}q40 ${i % 2 ? 6 : -6} ${70 + (i % 4) * 24} 0`;
          }),
          blend(kit.tone('#E4F6FA'), kit.glow, 0.3),
          5,
          { opacity: 0.7 },
        ) +
        (isFall
          ? line(
              times(16, i => {
                const y = ((i * 173 + seconds * 620) % 560) - 740;
                return `M${-176 + ((i * 71) % 400)} ${y.toFixed(0)}v70`;
              }),
              '#FFFFFF',
              9,
              { opacity: 0.5 },
            )
          : ''),
      aliveFar: 0.12,
      light: kit.light,
    };
  },
};

export const depths: Maker = {
  names:
    'under water|underwater|under the sea|seabed|sea floor|ocean floor|coral reef|reef|deep sea|atlantis|bottom of the sea|bottom of the ocean|aquarium tank|shipwreck|kelp',
  hour: 'day',
  make: (_, kit) => {
    const [top, low] = kit.hour === 'night' ? ['#0E4A7A', '#041428'] : ['#4CC4D0', '#0B3E66'];
    const weed = (colour: string, high: number) =>
      fill(
        `M-12 6Q${-high * 0.14} ${-high * 0.3} 0 ${-high * 0.5}T4 ${-high}Q${high * 0.2} ${-high * 0.7} 14 ${-high * 0.46}T16 6Z`,
        colour,
      );
    const coral = (colour: string, high: number) =>
      line(
        `M0 6V${-high * 0.4}M0 ${-high * 0.2}L${-high * 0.3} ${-high * 0.6}V${-high * 0.86}M0 ${-high * 0.36}L${high * 0.24} ${-high * 0.66}V${-high}M0 ${-high * 0.4}V${-high * 0.8}`,
        colour,
        high * 0.12,
      );
    const tone = (colour: string, far: number) => blend(blend(colour, low!, 0.3), top!, far);
    return {
      isIndoors: false,
      ground: 'water',
      layers: [
        {
          far: 1,
          drawing:
            rect(-WIDE, TOP, 2 * WIDE, FOOT - TOP, beam([blend(top!, '#FFFFFF', 0.4), top!, low!], 0, -1050, 0, 160)) +
            times(5, i => ray(-700 + i * 340, -1200, -1000 + i * 430, 40, [70, 260], '#E8FFF4', 0.26)),
        },
        {
          far: 0.75,
          drawing: fill(
            `M${-WIDE} ${FOOT}V-190Q-1300 -420 -1000 -240T-400 -300T200 -170T900 -360T${WIDE} -190V${FOOT}Z`,
            tone('#1E6A86', 0.45),
          ),
        },
        {
          far: 0.4,
          drawing:
            fill(
              `M${-WIDE} ${FOOT}V-110Q-1300 -260 -1050 -130T-300 -120T500 -110T1150 -230T${WIDE} -110V${FOOT}Z`,
              tone('#174E70', 0.2),
            ) + along(13, 6, (_, { between }) => place(weed(tone('#2E8A7A', 0.2), between(200, 420)), { y: -110 })),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -20Q-1200 -50 -800 -24T0 -20T800 -26T${WIDE} -20V${FOOT}H${-WIDE}Z`,
              beam([tone('#D8C090', 0.1), low!], 0, -30, 0, 330),
            ) +
            along(18, 7, (_, { between, pick }) =>
              place(coral(tone(pick(['#F2695C', '#F7A84A', '#E86AA0', '#9A6AD0']), 0.05), between(60, 150)), {
                y: between(-16, 10),
              }),
            ),
        },
      ],
      alive: seconds =>
        many(26, 5, ({ between }, i) => {
          const [x, y, r] = [between(-WIDE, WIDE), between(0, 1100), between(4, 13)];
          return disc(x + 14 * Math.sin(seconds * 2 + i), 100 - ((y + seconds * 110) % 1100), r, '#E8FFFA', r, {
            opacity: 0.5,
          });
        }) +
        many(9, 8, ({ between }, i) => {
          const [x, y, size] = [between(0, 2 * WIDE), between(-720, -260), between(18, 34)];
          const at = ((x + seconds * 60 * (1 + (i % 3) * 0.4)) % (2 * WIDE)) - WIDE;
          return place(fill('M1 0Q0.2 -0.6 -0.6 0L-1.1 -0.4V0.4L-0.6 0Q0.2 0.6 1 0Z', tone('#F7A84A', 0.3)), {
            x: at,
            y: y + 8 * Math.sin(seconds + i),
            scale: size,
          });
        }),
      aliveFar: 0.2,
      light: {
        air: kit.hour === 'night' ? '#8CB4E0' : '#B4E4EC',
        edges: 0.5,
        rim: { colour: '#E4FFF6', side: kit.side },
      },
    };
  },
};

export const lighthouseRock: Maker = {
  names: 'lighthouse|beacon|lighthouse keeper',
  hour: 'dusk',
  make: (_, kit) => {
    const x = sunward(kit) * -330;
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: {}, low: -230 }) },
        { far: 0.9, drawing: sea(kit, -230) },
        {
          far: 0.45,
          drawing:
            fill(
              `M${x - 620} -150Q${x - 420} -250 ${x - 200} -262H${x + 230}Q${x + 430} -240 ${x + 640} -150Z`,
              kit.tone('#4E4A58', 0.2),
            ) +
            place(house(kit, { wide: 200, high: 110, wall: '#EFE4D0', far: 0.2, n: 3 }), { x: x + 190, y: -256 }) +
            place(lighthouse(kit, 480, 0.1), { x, y: -256 }),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#5A6A5A', -76, 0.1) +
            along(11, 7, (_, { between }) => place(rock(kit, between(90, 220)), { y: -60 })) +
            along(40, 8, (_, { between }) =>
              place(tuft(kit.tone('#7E9A66', 0.05), between(26, 60), 6, 0.9), { y: between(-50, 80) }),
            ),
        },
      ],
      alive: seconds => {
        if (!isDark(kit)) return '';
        const y = -256 - 480 * LAMP;
        // It goes round: now to the left, now to the right, and longest where it is seen from the side.
        const turn = Math.cos(seconds * 0.9);
        const light = (way: number, strong: number) =>
          fill(
            `M${x} ${y}L${x + way * 1500} ${y - 170}V${y + 110}Z`,
            beam([stop(0, kit.glow, 1), stop(1, kit.glow, 0)], x, y, x + Math.sign(way) * 1400, y),
            { opacity: strong },
          );
        return light(turn, 0.36 + 0.16 * turn) + light(-turn, 0.36 - 0.16 * turn) + shine(x, y, 200, kit.glow, 0.9);
      },
      aliveFar: 0.45,
      light: kit.light,
    };
  },
};
