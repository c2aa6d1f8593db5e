/*
 * Draws a town from its pavement and from its roofs, and offers the rows of houses, the neon signs
 * and the wet shine as exported helpers. The street first settles the era and hands most past ones
 * over to other makers; only what is left reaches the drawing code here. From there on darkness is
 * the main switch: it changes wall colours, house heights, windows, lamps and signs. Layers run
 * from the sky at far 1 to the ground at far 0, and within a drawing later shapes cover earlier
 * ones.
 */
import { eraOf } from '../era';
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
  mist,
  place,
  pool,
  rect,
  shine,
  times,
  WIDE,
} from '../kit';
import { forum } from './ancient';
import { block, isDark, lantern } from './buildings';
import { oldTown } from './old';
import { sidesOf, sunward } from './plants';
import { terrace, westernTown } from './times';

/** Rows of high houses, the farther the more of them are only air. */
export const blocks = (kit: Kit, far: number, count: number, y: number, high: readonly [number, number], size = 1) =>
  along(
    count,
    kit.where.seed + count * 3,
    (_, { between, pick }, i) =>
      place(
        block(kit, {
          wide: between(170, 280),
          high: between(...high) / size,
          wall: pick(['#4E5A78', '#5E5270', '#3E5A70', '#6A5A6A']),
          far,
          n: i + count,
        }),
        { y, scale: size },
      ),
    300,
  );

/**
 * The word boundary in front keeps "train" from counting as rain, while the open end lets "rainy"
 * through; "wet", "neon" and "cyberpunk" must be whole words. Because says is taken out of the kit
 * and called alone, it must work without the kit as its this. In daylight a street that is not wet
 * gets no reflections, and a wet one gets stronger ones than a dry night.
 */
export const isWet = ({ weather, says }: Kit) =>
  weather === 'rain' || weather === 'storm' || says(/\b(?:rain\w*|wet|neon|cyberpunk)\b/i);

/** What shines in a wet street: the lights above it, upside down. */
export const reflected = (kit: Kit, y: number) =>
  isDark(kit) || isWet(kit)
    ? along(22, 6, (_, { between, pick }) =>
        rect(
          -10,
          y + between(0, 60),
          between(10, 34),
          between(40, 170),
          pick([kit.glow, kit.accent, kit.sky[2], kit.glow]),
          8,
          { opacity: isWet(kit) ? 0.24 : 0.1 },
        ),
      )
    : '';

/** Signs without words, as one sees them from far. */
export const neon = (kit: Kit, far: number, y: number) =>
  along(9, 12, (_, { between, pick }, i) => {
    const colour = pick([kit.accent, '#3EE0E8', '#FF4FA0', kit.glow]);
    // Odd signs stand upright and even ones lie flat, and the same test picks the marks inside, so
    // the two must agree. An upright sign 220 high has four bars 50 apart; a flat one 160 wide has
    // three dots at -40, 0 and 40.
    const [w, h] = i % 2 ? [56, between(150, 260)] : [between(120, 190), 60];
    // The middle of the sign, not its top: plate and outline reach half of h above and below it.
    const up = y - between(0, 170);
    return (
      shine(0, up, h * 0.9 + 90, colour, 0.45) +
      rect(-w / 2, up - h / 2, w, h, blend(kit.dark, colour, 0.16), 8) +
      fill(`M${-w / 2} ${up - h / 2}h${w}v${h}h${-w}Z`, 'none', {
        stroke: blend(colour, kit.air, far * 0.4),
        strokeWidth: 7,
        strokeLinejoin: 'round',
      }) +
      times(i % 2 ? 4 : 3, n =>
        i % 2
          ? rect(-14, up - h / 2 + 22 + n * (h / 4.4), 28, 9, colour, 4)
          : disc(-w / 4 + (n * w) / 4, up, 10, colour),
      )
    );
  });

export const street: Maker = {
  names:
    'street|city|city street|downtown|sidewalk|pavement|street corner|crosswalk|zebra crossing|intersection|times square|new york|tokyo|manhattan|shopping street|boulevard|avenue|metropolis|urban area|chinatown|cyberpunk city|futuristic city|traffic light|shop|bank|restaurant|bar|hotel|cinema|theatre|museum|library|hospital|police station|courthouse|office|nightclub|club|bakery|cafe|diner|cafe terrace|busy street|city centre|city center|hollywood|los angeles|chicago|hong kong|tower block|skyscraper|building|skyline|london|victorian london|victorian street|brick street|berlin',
  // The early returns come before any drawing, so a past era never pays for the modern street. The
  // place itself is only passed on to the other makers. Gaslight and war share one terrace, told
  // apart by the flag.
  make: (where, kit) => {
    const era = eraOf(kit);
    if (era === 'ancient') return forum.make(where, kit);
    if (era === 'western') return westernTown.make(where, kit);
    if (era === 'medieval') return oldTown.make(where, kit);
    if (era === 'gaslight' || era === 'war') return terrace(kit, era === 'war');
    // Darkness is required first, so a daytime Tokyo has no neon. At night either the future era
    // or one of these words is enough.
    const isNeon =
      isDark(kit) &&
      (era === 'future' ||
        kit.says(/\b(?:neon|tokyo|times square|hong kong|las vegas|noir|nightlife|busy|downtown)\b/i));
    const glass = isDark(kit) ? blend(kit.glow, kit.accent, 0.16) : blend(kit.tone('#5A8AA8', 0.1), kit.sky[2], 0.3);
    const shops = along(
      8,
      5,
      (_x, { pick }) => {
        // The wall's colour also chooses the lit windows at night. Its third character, the second
        // hex digit, is added to i * 5, and a remainder of 0 by 3 means light. For #5A4660 that is
        // "A", code 65: windows 2 and 5 give 75 and 90 and are lit, the others stay dark. Since i
        // and i + 3 have the same remainder, the two lit windows stand one above the other.
        const wall = pick(
          isDark(kit) ? ['#5A4660', '#3E4E6A', '#6A4A4E', '#44566A'] : ['#E8A878', '#F2D6A8', '#D07A5E', '#C8D4CC'],
        );
        // The awning alternates this cloth with cream in eight stripes of 47.5, which run from
        // -190 to 190.
        const cloth = pick([kit.accent, '#2E8A8A', '#D8A03E']);
        const [light, own, dark] = sidesOf(kit, wall, 0.14);
        return (
          rect(-202, isDark(kit) ? -1300 : -860, 404, isDark(kit) ? 1306 : 866, own) +
          (isDark(kit) ? '' : rect(-214, -884, 428, 34, light, 4)) +
          times(6, i =>
            rect(
              -150 + (i % 3) * 110,
              -640 - Math.floor(i / 3) * 210,
              74,
              130,
              isDark(kit)
                ? (i * 5 + wall.charCodeAt(2)) % 3
                  ? blend(own, dark, 0.7)
                  : kit.glow
                : kit.tone('#4A7A9A', 0.1),
              5,
            ),
          ) +
          rect(-172, -300, 200, 220, glass, 6) +
          rect(56, -300, 100, 306, dark, 6) +
          rect(68, -286, 76, 190, glass, 4) +
          times(8, i =>
            fill(`M${-190 + i * 47.5} -360h47.5l5 76q-28 22 -57 0Z`, kit.tone(i % 2 ? '#FFF2DC' : cloth, 0.1)),
          ) +
          (isDark(kit) ? pool(-72, -190, 190, 170, kit.glow, 0.35) : '')
        );
      },
      210,
    );
    // The shops are drawn around their own zero and lifted by 128, so their feet at 6 land at
    // -122, just below the pavement's upper edge. Lanterns and the pools of light under them use
    // the same sum, giving x -1220, -150 and 920, and must change together. The kerb is joined
    // after the road to cover the seam at 34, and the reflections after both.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: kit.hour === 'night' ? undefined : {}, clouds: 3 }) },
        { far: 0.9, drawing: blocks(kit, 0.72, 22, -170, [420, 820]) + mist(-210, 230, kit.air, 0.7) },
        { far: 0.7, drawing: blocks(kit, 0.4, 13, -160, [340, 1000]) + mist(-180, 130, kit.air, 0.55) },
        {
          far: 0.4,
          drawing: `<g transform="translate(0 -128)">${shops}</g>${isNeon ? neon(kit, 0.1, -520) : ''}`,
        },
        { far: 0.14, drawing: times(3, i => place(lantern(kit, 560, 0.04), { x: -1220 + i * 1070, y: -74 })) },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -128,
              2 * WIDE,
              140,
              beam([kit.tone('#8A869A', 0.16), kit.tone('#6E6A80', 0.06)], 0, -128, 0, 12),
            ) +
            along(32, 2, () => line('M0 -126L-14 10', kit.dark, 3, { opacity: 0.3 })) +
            rect(-WIDE, 34, 2 * WIDE, FOOT, beam([kit.tone('#3E3E52'), kit.dark], 0, 30, 0, 360)) +
            rect(-WIDE, 12, 2 * WIDE, 24, kit.tone('#A8A4B4', 0.05)) +
            reflected(kit, -100) +
            times(3, i => pool(-1220 + i * 1070, -30, 330, 40, kit.glow, isDark(kit) ? 0.5 : 0.08)),
        },
      ],
      light: kit.light,
    };
  },
};

export const rooftops: Maker = {
  names:
    'rooftop|bus roof|train roof|rooftops|roof top|helipad|roof terrace|rooftop garden|penthouse terrace|top of a building|top of a skyscraper',
  hour: 'dusk',
  make: (_, kit) => {
    const [light, own] = sidesOf(kit, '#5A5068', 0.04);
    // The lit strip is 50 wide and ends flush with the tank's side, at 84 or -84 by the sun.
    const tank =
      line('M-70 0L-56 -170M70 0L56 -170M-62 -80H62', kit.tone('#3A3044', 0.1), 12) +
      rect(-84, -340, 168, 174, kit.tone('#8A5A4A', 0.12), 6) +
      fill('M-98 -336L0 -420L98 -336Z', kit.tone('#5A3A44', 0.12)) +
      rect(sunward(kit) > 0 ? 34 : -84, -340, 50, 174, sidesOf(kit, '#8A5A4A', 0.12)[0]);
    // The rows of houses have their feet at 100 and 160, below the roof's edge, so the deck hides
    // them and one seems to look down on the town. Tank and aerial change sides with the sun,
    // while the vent box stays at -1100. The era is not asked for here, so the skyline is of the
    // same kind in each.
    return {
      isIndoors: false,
      ground: 'roof',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 110, y: -480 }, low: -60 }) },
        { far: 0.92, drawing: blocks(kit, 0.7, 24, 100, [320, 760]) + mist(-60, 230, kit.air, 0.8) },
        { far: 0.75, drawing: blocks(kit, 0.42, 13, 160, [260, 700]) + mist(0, 150, kit.air, 0.6) },
        {
          far: 0.3,
          drawing:
            place(tank, { x: sunward(kit) * -560, y: -20 }) +
            place(line('M0 0V-330M-60 -300H60M-40 -250H40', kit.tone('#3A3044', 0.14), 8), {
              x: sunward(kit) * 640,
              y: -20,
            }),
        },
        {
          far: 0,
          drawing:
            rect(-WIDE, -104, 2 * WIDE, 70, own) +
            rect(-WIDE, -112, 2 * WIDE, 14, light) +
            rect(
              -WIDE,
              -40,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#6A6076', 0.1), kit.tone('#463E54'), kit.dark], 0, -40, 0, 360),
            ) +
            place(
              rect(-80, -90, 160, 96, kit.tone('#8E8A9E', 0.05), 6) +
                times(5, i => rect(-66, -78 + i * 15, 132, 6, kit.dark, 3, { opacity: 0.4 })),
              { x: -1100, y: -20 },
            ) +
            pool(0, 10, 640, 50, kit.glow, 0.25),
        },
      ],
      light: kit.light,
    };
  },
};
