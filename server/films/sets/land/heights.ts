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
  landline,
  line,
  type Maker,
  many,
  mist,
  place,
  pool,
  rect,
  ridge,
  shine,
  times,
  WIDE,
} from '../kit';
import { cactus, fir, flower, rock, sidesOf, sunward, tree, tuft } from './plants';
import { sea } from './waters';

/** Mountains with a lit and a dark side, and snow on those that are high enough. */
export function peaks(
  kit: Kit,
  seed: number,
  y: number,
  high: number,
  count: number,
  far: number,
  { rock = '#5E6A8A', snow = 0.3 } = {},
) {
  const [light, own] = sidesOf(kit, rock, far);
  const white = blend(kit.tone('#F4F8FF', far), kit.glow, 0.15);
  const shadow = kit.tone('#B4C6E4', far);
  const way = sunward(kit);
  return (
    rect(-WIDE, y - 4, 2 * WIDE, FOOT - y, own) +
    along(
      count,
      seed,
      (_, { between }) => {
        const [up, wide, lean] = [high * between(0.6, 1.1), high * between(0.62, 0.9), high * between(-0.1, 0.1)];
        const at = (side: number, part: number) =>
          `${(lean + (side * wide - lean) * part).toFixed(0)} ${(y - up * (1 - part)).toFixed(0)}`;
        const cap = (side: number) =>
          `M${at(side, 0)}L${at(side, snow)}L${(lean + (side * wide - lean) * snow * 0.62).toFixed(0)} ${(y - up * (1 - snow * 1.05)).toFixed(0)}L${(lean + (side * wide - lean) * snow * 0.4).toFixed(0)} ${(y - up * (1 - snow * 1.5)).toFixed(0)}L${(lean + (side * wide - lean) * 0.06).toFixed(0)} ${(y - up * (1 - snow * 1.1)).toFixed(0)}Z`;
        return (
          fill(`M${at(-1, 1)}L${at(-1, 0)}L${at(1, 1)}Z`, own) +
          fill(
            `M${at(way, 1)}L${at(way, 0)}L${(lean + way * wide * 0.1).toFixed(0)} ${(y - up * 0.6).toFixed(0)}L${(lean - way * wide * 0.04).toFixed(0)} ${(y - up * 0.36).toFixed(0)}L${(lean + way * wide * 0.2).toFixed(0)} ${y}Z`,
            light,
          ) +
          (snow ? fill(cap(-way), shadow) + fill(cap(way), white) : '')
        );
      },
      high,
    )
  );
}

export const mountains: Maker = {
  names:
    'mountain|mountains|mountain top|mountaintop|peak|summit|alps|himalayas|mountain pass|everest|ridge|hilltop|highlands|mountainside|moors',
  hour: 'dawn',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { y: -560 }, low: -260 }) },
      { far: 0.9, drawing: peaks(kit, 3, -230, 620, 6, 0.68) + mist(-240, 130, kit.air, 0.8) },
      { far: 0.7, drawing: peaks(kit, 4, -190, 380, 8, 0.42, { snow: 0.24 }) + mist(-200, 90, kit.air, 0.7) },
      { far: 0.3, drawing: ridge(kit.where.seed, -80, 120, kit.tone('#4A5670', 0.14), { points: 60 }) },
      {
        far: 0,
        drawing:
          ridge(kit.where.seed + 2, -16, 60, kit.tone(kit.weather === 'snow' ? '#E4EEFA' : '#5E6A6E', 0.04), {
            points: 50,
          }) +
          rect(
            -WIDE,
            -18,
            2 * WIDE,
            FOOT,
            beam([kit.tone(kit.weather === 'snow' ? '#E4EEFA' : '#5E6A6E', 0.04), kit.dark], 0, -18, 0, 420),
          ) +
          along(9, 6, (_, { between }) => place(rock(kit, between(80, 200), 0, '#6E7280'), { y: between(-20, 0) })) +
          along(24, 7, (_, { between }) =>
            place(tuft(kit.tone('#86946A'), between(20, 44), 5, 0.8), { y: between(0, 90) }),
          ),
      },
    ],
    light: kit.light,
  }),
};

export const snowfield: Maker = {
  names:
    'snowfield|snow|snowy field|arctic|antarctica|north pole|south pole|ice|glacier|frozen lake|ice rink|skating rink|ski slope|ski resort|piste|tundra|iceland|igloo|siberia|snowy mountain|frozen wasteland|snowman|sledge|winter landscape',
  hour: 'day',
  make: (_, kit) => {
    const white = kit.tone('#F2F7FF', 0.04);
    const blue = kit.tone('#A9C2E6', 0.06);
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        {
          far: 1,
          drawing:
            heavens(kit, { sun: {}, low: -220 }) +
            (kit.hour === 'night' && !kit.weather
              ? times(3, i =>
                  fill(
                    `M${-WIDE} ${-760 - i * 90}Q-900 ${-1040 + i * 60} -300 ${-800 - i * 70}T700 ${-860 - i * 40}T${WIDE} ${-900 + i * 40}V${-1180 - i * 80}Q900 ${-1240 + i * 30} 300 ${-1180 - i * 60}T${-WIDE} ${-1150 - i * 60}Z`,
                    beam(['#3EE0A0', '#5A6AE0'], 0, -800, 0, -1200),
                    { opacity: 0.26 },
                  ),
                )
              : ''),
        },
        {
          far: 0.85,
          drawing: peaks(kit, 6, -210, 440, 7, 0.6, { rock: '#8AA2CC', snow: 0.62 }) + mist(-210, 90, kit.air, 0.8),
        },
        {
          far: 0.5,
          drawing:
            ridge(kit.where.seed, -150, 70, kit.tone('#DCE8F8', 0.3)) +
            along(12, 8, (_, { between }) => place(fir(kit, between(170, 300), 0.34), { y: -158 })),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -70Q-1200 -120 -800 -84T0 -72T800 -90T${WIDE} -70V${FOOT}H${-WIDE}Z`,
              beam([white, blue, kit.tone('#5E7EB0')], 0, -90, 0, 420),
            ) +
            along(14, 9, (_, { between }) =>
              disc(0, between(-20, 200), between(90, 240), blue, between(7, 14), { opacity: 0.5 }),
            ),
        },
      ],
      light: kit.light,
    };
  },
};

export const desert: Maker = {
  names:
    'desert|salt flat|salt flats|salt lake|main street of a western town|dusty street|dune|dunes|sahara|sand dunes|wasteland|badlands|wild west|west|western town|death valley|arizona|quicksand|pyramid|pyramids|egypt|sphinx|saloon street|gold mine',
  hour: 'dusk',
  make: (_, kit) => {
    const isEgypt = kit.says(/\b(?:pyramids?|egypt\w*|sphinx|pharaoh|sahara|camel\w*|dunes?)\b/i);
    const way = sunward(kit);
    const [light, own, dark] = sidesOf(kit, '#E0A860', 0.12);
    const dune = (y: number, far: number, seed: number) => {
      const [lit, , shaded] = sidesOf(kit, '#E0A860', far);
      return (
        rect(-WIDE, y - 4, 2 * WIDE, FOOT - y, lit) +
        along(
          5,
          seed,
          (_, { between }) => {
            const [high, wide] = [between(80, 170), between(420, 640)];
            return (
              fill(
                `M${-wide} ${y}Q${-wide * 0.3} ${y - high * 0.4} 0 ${y - high}Q${wide * 0.5} ${y - high * 0.5} ${wide} ${y}Z`,
                lit,
              ) +
              fill(
                `M0 ${y - high}Q${-way * wide * 0.1} ${y - high * 0.5} ${-way * wide * 0.34} ${y}H${-way * wide}Q${-way * wide * 0.3} ${y - high * 0.4} 0 ${y - high}Z`,
                shaded,
              )
            );
          },
          640,
        )
      );
    };
    const pyramid = (x: number, size: number, far: number) => {
      const [lit, , shaded] = sidesOf(kit, '#D89A54', far);
      return place(
        fill(`M${-size} 0L0 ${-size * 0.8}L${size} 0Z`, shaded) +
          fill(`M${way * size} 0L0 ${-size * 0.8}L${-way * size * 0.24} 0Z`, lit),
        { x, y: -196 },
      );
    };
    const mesa = (x: number, wide: number, high: number) => {
      const [lit, plain] = sidesOf(kit, '#B85A3E', 0.5);
      return place(
        fill(
          `M${-wide} 0L${-wide * 0.7} ${-high * 0.5}L${-wide * 0.6} ${-high}H${wide * 0.6}L${wide * 0.72} ${-high * 0.5}L${wide} 0Z`,
          plain,
        ) +
          fill(
            `M${way * wide} 0L${way * wide * 0.71} ${-high * 0.5}L${way * wide * 0.6} ${-high}H${way * wide * 0.2}L${way * wide * 0.36} 0Z`,
            lit,
          ),
        { x, y: -190 },
      );
    };
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 130, y: -400 }, clouds: 3 }) },
        {
          far: 0.8,
          drawing: isEgypt
            ? pyramid(-620, 420, 0.56) + pyramid(-60, 260, 0.62) + pyramid(760, 360, 0.58)
            : mesa(-700, 300, 380) + mesa(-250, 130, 250) + mesa(620, 240, 420) + mesa(1180, 320, 300),
        },
        { far: 0.55, drawing: dune(-170, 0.36, 4) },
        {
          far: 0.2,
          drawing: isEgypt
            ? dune(-90, 0.2, 9)
            : rect(-WIDE, -110, 2 * WIDE, FOOT, kit.tone('#D8985A', 0.24)) +
              along(5, 7, (_, { between }) => place(cactus(kit, between(220, 380), 0.12), { y: -84 })),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -50Q-1200 -84 -800 -56T0 -50T800 -60T${WIDE} -50V${FOOT}H${-WIDE}Z`,
              beam([light, own, dark, kit.dark], 0, -60, 0, 560),
            ) +
            line(
              times(
                7,
                i =>
                  `M${-WIDE} ${-10 + i * 34}Q-1200 ${-24 + i * 34} -800 ${-10 + i * 34}T0 ${-10 + i * 34}T800 ${-10 + i * 34}T${WIDE} ${-10 + i * 34}`,
              ),
              dark,
              4,
              { opacity: 0.22 },
            ) +
            along(6, 8, (_, { between }) => place(rock(kit, between(50, 110), 0, '#B87A54'), { y: -34 })),
        },
      ],
      light: kit.light,
    };
  },
};

export const canyon: Maker = {
  names: 'canyon|grand canyon|gorge|ravine|chasm|abyss|valley|quarry|rocks|rock formation|crater',
  hour: 'dusk',
  make: (_, kit) => {
    const wall = (x: number, way: number, wide: number, high: number, far: number) => {
      const colours = ['#C8623E', '#A84A36', '#D8804E', '#94403A', '#BC5A3E'];
      return place(
        times(7, i => {
          const [a, b] = [wide * (1 - i * 0.06), wide * (1 - i * 0.06 - 0.05)];
          const y = -(i * high) / 7;
          return (
            fill(`M0 ${y + 6}H${way * a}L${way * b} ${y - high / 7}H0Z`, kit.tone(colours[i % 5]!, far)) +
            fill(
              `M${way * a} ${y + 6}L${way * b} ${y - high / 7}H${way * b * 0.86}L${way * a * 0.9} ${y + 6}Z`,
              sidesOf(kit, colours[i % 5]!, far)[0],
            )
          );
        }) + fill(`M0 0V${-high}H${-way * 900}V0Z`, kit.tone('#A84A36', far)),
        { x, y: -150 },
      );
    };
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { x: sunward(kit) * 90, y: -480, r: 110 }, clouds: 3 }) },
        {
          far: 0.85,
          drawing: wall(-760, 1, 500, 380, 0.6) + wall(820, -1, 520, 440, 0.6) + mist(-170, 90, kit.air, 0.8),
        },
        {
          far: 0.5,
          drawing: wall(-880, 1, 470, 720, 0.34) + wall(900, -1, 440, 640, 0.34) + mist(-150, 60, kit.air, 0.4),
        },
        { far: 0.2, drawing: wall(-960, 1, 400, 1300, 0.08) + wall(1000, -1, 390, 1200, 0.08) },
        {
          far: 0,
          drawing:
            floor(kit, '#C8784E', -110, 0.24) +
            along(11, 5, (_, { between }) =>
              place(rock(kit, between(60, 170), 0, '#A85A44'), { y: between(-90, -30) }),
            ),
        },
      ],
      light: kit.light,
    };
  },
};

/** Where a cliff ends, to the right of whoever stands on it: takes know that place. */
const EDGE = 330;
function verge(kit: Kit) {
  const [light, own, dark] = sidesOf(kit, '#6E5E70', 0.04);
  const grass = kit.tone(kit.weather === 'snow' ? '#EEF4FF' : '#7E9E58');
  return (
    fill(
      `M${-WIDE} 0H${EDGE}L${EDGE + 26} 34L${EDGE - 14} 120L${EDGE + 18} 240L${EDGE - 46} 380L${EDGE - 6} ${FOOT}H${-WIDE}Z`,
      beam([own, dark, kit.dark], 0, 0, 0, 520),
    ) +
    fill(
      `M${EDGE - 90} 20L${EDGE + 26} 34L${EDGE - 14} 120L${EDGE + 18} 240L${EDGE - 46} 380L${EDGE - 120} 300L${EDGE - 60} 160Z`,
      light,
      {
        opacity: 0.6,
      },
    ) +
    fill(
      `M${-WIDE} -4H${EDGE + 4}L${EDGE + 26} 34Q${EDGE - 60} 22 ${EDGE - 130} 44T${EDGE - 420} 36T${EDGE - 800} 48T${-WIDE} 40Z`,
      grass,
    ) +
    many(30, 5, ({ between }) =>
      place(tuft(blend(grass, kit.glow, 0.2), between(20, 44), 5, 0.9), {
        x: between(-WIDE, EDGE - 40),
        y: between(-2, 26),
      }),
    )
  );
}

export const cliff: Maker = {
  names: 'cliff|cliffs|cliff edge|clifftop|precipice|sea cliff|headland|promontory|cape',
  hour: 'dusk',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'cliff',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { r: 120, y: -330 }, low: -100 }) },
      { far: 0.9, drawing: sea(kit, -120) },
      {
        far: 0.6,
        drawing: times(3, i => {
          const [light, own] = sidesOf(kit, '#5E5468', 0.4 - i * 0.08);
          const x = [1120, -1260, 1440][i]!;
          const way = i === 1 ? 1 : -1;
          return (
            fill(
              `M${x + way * 260} -60L${x + way * 230} -250L${x + way * 180} -300H${x - way * 900}V200H${x + way * 270}Z`,
              own,
            ) +
            fill(
              `M${x + way * 260} -60L${x + way * 230} -250L${x + way * 180} -300H${x + way * 120}L${x + way * 170} -60Z`,
              light,
            )
          );
        }),
      },
      { far: 0, drawing: verge(kit) },
    ],
    light: kit.light,
  }),
};

export const cave: Maker = {
  names: 'cave mouth|cave entrance|entrance of a cave|mine entrance|den|lair|dragon cave',
  hour: 'dusk',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { x: 0, r: 130, y: -400 } }) },
      { far: 0.8, drawing: peaks(kit, 5, -200, 380, 6, 0.56) + mist(-200, 90, kit.air, 0.8) },
      {
        far: 0.5,
        drawing:
          rect(-WIDE, -186, 2 * WIDE, FOOT, kit.tone('#4E6A5A', 0.4)) +
          along(14, 4, (_, { between }) => place(fir(kit, between(160, 330), 0.36), { y: -170 })),
      },
      {
        far: 0,
        drawing:
          fill(
            `M${-WIDE} -1990H${WIDE}V${FOOT}H${-WIDE}ZM-640 -60L-690 -260L-600 -470L-470 -640L-250 -740L30 -770L290 -720L500 -600L620 -420L660 -220L610 -60Z`,
            beam([kit.dark, blend(kit.tone('#4A4050'), kit.dark, 0.5), kit.dark], 0, -900, 0, 400),
            { fillRule: 'evenodd' },
          ) +
          times(7, i =>
            fill(
              `M${-520 + i * 170} -1000L${-470 + i * 170} ${-600 + Math.abs(i - 3) * 46 - (i % 2) * 60}L${-420 + i * 170} -1000Z`,
              blend(kit.tone('#4A4050'), kit.dark, 0.6),
            ),
          ) +
          floor(kit, '#5A4E58', -64, 0.1) +
          pool(0, -10, 560, 60, kit.glow, 0.4) +
          along(9, 7, (_, { between }) => place(rock(kit, between(60, 150), 0, '#4E4656'), { y: -50 })),
      },
    ],
    light: { ...kit.light, edges: 0.6 },
  }),
};

export const volcano: Maker = {
  names: 'volcano|lava|lava field|lava lake|hell|underworld|mordor|crater rim|inferno|volcanic island',
  hour: 'night',
  make: (_, kit) => {
    const [hot, warm] = ['#FFD45E', '#FF6A1E'];
    const smoke = (seconds: number) =>
      times(12, i => {
        const own = (seconds * 0.07 + i / 12) % 1;
        return disc(
          -30 + 360 * own * own,
          -690 - 640 * own,
          70 + 260 * own,
          blend(warm, kit.dark, 0.5 + own * 0.4),
          undefined,
          { opacity: 0.5 * (1 - own) },
        );
      });
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { clouds: 4 }) + shine(0, -640, 760, warm, 0.7) },
        {
          far: 0.75,
          drawing:
            fill(
              'M-900 -150Q-420 -260 -170 -690L-90 -660L-20 -680L60 -650L160 -690Q420 -260 940 -150Z',
              kit.tone('#4A2A38', 0.24),
            ) +
            fill('M-170 -690L-90 -660L-20 -680L60 -650L160 -690L130 -640H-140Z', hot) +
            line(
              'M-20 -650Q-60 -520 10 -430T-40 -160M70 -640Q130 -520 110 -420T260 -160M-100 -640Q-160 -480 -210 -400T-420 -170',
              warm,
              17,
            ) +
            line('M-20 -650Q-60 -520 10 -430T-40 -160M70 -640Q130 -520 110 -420T260 -160', hot, 6),
        },
        { far: 0.4, drawing: ridge(5, -110, 90, kit.tone('#3A2430', 0.1), { points: 50 }) + mist(-130, 70, warm, 0.3) },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -70,
              2 * WIDE,
              FOOT,
              beam([blend(kit.tone('#4A2A30'), kit.dark, 0.3), kit.dark], 0, -70, 0, 260),
            ) +
            along(
              14,
              6,
              (_, { between }) =>
                line(`M-90 ${between(-40, 160)}l50 16l30 -12l60 22l40 -8`, warm, 7, { opacity: 0.9 }) +
                shine(0, 30, 150, warm, 0.25),
            ) +
            along(10, 7, (_, { between }) => place(rock(kit, between(70, 170), 0, '#4A3440'), { y: -54 })),
        },
      ],
      alive: seconds =>
        smoke(seconds) +
        many(30, 5, ({ between }, i) => {
          const [x, y, r] = [between(-900, 900), between(0, 900), between(2, 6)];
          return disc(x + 30 * Math.sin(seconds * 2 + i), 60 - ((y + seconds * 130) % 900), r, i % 3 ? warm : hot);
        }),
      aliveFar: 0.7,
      light: { ...kit.light, rim: { colour: '#FFB45E', side: kit.side } },
    };
  },
};

export const savannah: Maker = {
  names: 'savannah|savanna|africa|serengeti|safari|grassland|prairie|steppe|plain|plains|outback|wild',
  hour: 'dusk',
  make: (_, kit) => {
    const acacia = (high: number, far: number) => {
      const own = kit.tone('#5E5A34', far);
      return (
        line(
          `M0 4Q${high * 0.04} ${-high * 0.4} ${-high * 0.04} ${-high * 0.62}M0 ${-high * 0.36}L${high * 0.26} ${-high * 0.8}M${-high * 0.02} ${-high * 0.5}L${-high * 0.26} ${-high * 0.82}`,
          kit.tone('#4A3430', far),
          high * 0.045,
        ) +
        disc(0, -high * 0.88, high * 0.56, own, high * 0.1) +
        disc(-high * 0.22, -high * 0.96, high * 0.3, own, high * 0.09) +
        disc(high * 0.2, -high * 0.98, high * 0.28, sidesOf(kit, '#7A7440', far)[0], high * 0.07)
      );
    };
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 190, y: -330 }, clouds: 3 }) },
        {
          far: 0.8,
          drawing:
            ridge(4, -190, 90, kit.tone('#8A6A5A', 0.62)) +
            along(9, 5, (_, { between }) => place(acacia(between(150, 240), 0.5), { y: -186 }), 200),
        },
        {
          far: 0.45,
          drawing:
            floor(kit, '#D8A854', -188, 0.5) +
            along(4, 9, (_, { between }) => place(acacia(between(430, 560), 0.2), { y: -140 }), 400),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#C8984A', -80, 0.16) +
            along(60, 7, (_, { between }) =>
              place(tuft(kit.tone('#E0B45E', 0.04), between(40, 90), 6, 0.8), { y: between(-70, 60) }),
            ),
        },
      ],
      near: along(16, 8, (_, { between }) => place(tuft(kit.dark, between(200, 300), 7, 0.8), { y: 250 })),
      light: kit.light,
    };
  },
};

/** Clouds of flowers and grass that the wind bends, with hills behind them. */
export const meadow: Maker = {
  names:
    'meadow|field|hill|hills|grass|flower field|flower meadow|flowers|countryside|pasture|green field|sunflower field|lavender field|poppy field|farmland|picnic spot|nature|landscape|outdoors|hillside|knoll',
  hour: 'day',
  make: (_, kit) => {
    const high = landline(kit.where.seed, 3);
    const petals = kit.says(/\blavender\b/i)
      ? ['#9A78D8']
      : kit.says(/\bsunflowers?\b/i)
        ? ['#FFC22E']
        : kit.says(/\bpopp(?:y|ies)\b/i)
          ? ['#F0412E']
          : [kit.accent, '#FFF2D0', '#F7A8BC'];
    const slope = (y: number, up: number, far: number, colour: string, seed: number) =>
      ridge(kit.where.seed + seed, y, up, kit.tone(colour, far), { waves: 3 });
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
