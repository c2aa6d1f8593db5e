/*
 * Draws three settings among buildings: a street of timbered houses, a market that can turn into a
 * fair, and an alley. Each make takes a kit and returns its layers, listed from far 1 at the sky
 * to far 0 underfoot, with the light for the scene. Drawings are strings joined with +, so a later
 * part is painted over an earlier one. The town and the market share the house rows and the
 * cobbled ground, while the alley builds its own walls. Only the fair has a moving part, redrawn
 * from the seconds it is given.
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
  mist,
  place,
  pool,
  rect,
  shine,
  TOP,
  times,
  WIDE,
} from '../kit';
import { flag, house, isDark, lantern, pane, tower } from './buildings';
import { sidesOf, sunward } from './plants';

/** Stones in the ground, in rows that grow towards the camera. */
export const cobbles = (kit: Kit, y: number, colour: string) => {
  const [light, own, dark] = sidesOf(kit, colour, 0.06);
  return (
    rect(-WIDE, y, 2 * WIDE, FOOT - y, beam([blend(own, kit.air, 0.3), own, dark, kit.dark], 0, y, 0, 560)) +
    times(9, row => {
      // Rows spread apart as they come nearer: row 1 lies 23.4 below y and row 8 lies 321.6 below
      // it, while a stone grows from 80 to 240 wide.
      const [up, wide] = [y + 8 + row * (12 + row * 3.4), 80 + row * 20];
      // Rounded to whole stones. The spacing below is 2 * WIDE / count rather than wide, so a row
      // still fills the full width when wide does not divide it.
      const count = Math.round((2 * WIDE) / wide);
      // Two stones in each run of five are drawn. In row 0 the test gives 0, 2, 4, 1, 3, so stones
      // 0 and 3 appear. Odd rows move by half a stone so that the joints do not line up.
      return fill(
        Array.from({ length: count }, (_, i) =>
          (i * 7 + row * 3) % 5 < 2
            ? `M${(-WIDE + ((i + (row % 2) / 2) * 2 * WIDE) / count).toFixed(0)} ${up}h${(wide * 0.8).toFixed(0)}v${8 + row * 2}h${(-wide * 0.8).toFixed(0)}Z`
            : '',
        ).join(''),
        row % 3 ? light : dark,
        { opacity: 0.22 },
      );
    })
  );
};

/**
 * The count is added to the seed of the place, so the rows of 15 and 9 houses in one town do not
 * start from the same seed.
 */
const timbered = (kit: Kit, far: number, count: number, size: number, y: number) =>
  along(
    count,
    kit.where.seed + count,
    (_, { between, pick }, i) =>
      place(
        house(kit, {
          wide: between(260, 340),
          high: between(330, 480),
          wall: pick(['#F0DCB4', '#E4C494', '#EACCB0', '#D8C8B0']),
          roof: pick(['#8A3E34', '#6A3A44', '#9A5A3A']),
          far,
          n: i * 3 + count,
          isOld: true,
        }),
        { y, scale: size },
      ),
    360,
  );

export const oldTown: Maker = {
  names:
    'old town|medieval town|medieval village|medieval street|medieval city|cobbled street|cobblestone street|old street|village square|town square|fantasy town|venice|prague|tavern|inn|pub|inn yard|piazza|plaza|paris|italy|rome|europe|town gate',
  hour: 'dusk',
  // The lanterns and the pools of light below them sit in different layers but use the same x,
  // -1260 + i * 1070, which gives -1260, -190 and 880. Move both together, or the light no longer
  // falls under its lantern.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {} }) },
      {
        far: 0.82,
        drawing:
          timbered(kit, 0.6, 15, 0.6, -170) +
          place(tower(kit, 100, 620, 0.56, { n: 2, wall: '#C8B09A' }), { x: 240, y: -170 }) +
          mist(-190, 150, kit.air, 0.6),
      },
      { far: 0.45, drawing: timbered(kit, 0.22, 9, 1, -104) },
      {
        far: 0.12,
        drawing:
          times(3, i => place(lantern(kit, 500, 0.04), { x: -1260 + i * 1070, y: -62 })) +
          along(6, 4, (_, { between }) =>
            rect(-30, -150, 60, 90, sidesOf(kit, '#7A4E34', 0.08)[between(0, 1) > 0.5 ? 1 : 2], 14),
          ),
      },
      {
        far: 0,
        drawing:
          cobbles(kit, -76, '#8A7A80') +
          times(3, i => pool(-1260 + i * 1070, -10, 330, 46, kit.glow, isDark(kit) ? 0.5 : 0.1)),
      },
    ],
    light: kit.light,
  }),
};

export const market: Maker = {
  names:
    'market|marketplace|market square|market stall|fair|fairground|flea market|farmers market|carnival|funfair|christmas market|amusement park|circus|festival|theme park|ferris wheel|parade|night market',
  hour: 'day',
  make: (_, kit) => {
    // One test switches the whole scene. A fair gets tents, a wheel and grassy tones; any other
    // wording gets timbered houses and a sun. Stalls, bulbs and cobbles stay in both.
    const isFair = kit.says(/\b(?:fair|fairground|carnival|funfair|amusement|circus|festival|theme park|ferris)\b/i);
    const stall = (wide: number, far: number, i: number) => {
      const cloth = [kit.accent, '#3E8A8A', '#E8B03E', '#8A4E8A'][i % 4]!;
      const [a, b] = [kit.tone(cloth, far), kit.tone('#FFF2DC', far)];
      const fruit = ['#F2703A', '#E8C23E', '#8ABE4A', '#D84A5A'];
      // The awning is wider at its hem than at its top. For a stall 300 wide, the eight strips are
      // 43.5 wide at the hem, starting at -174, and 34 wide at the top, starting at -136. The
      // fruit runs from 20 inside one edge to 20 inside the other.
      return (
        rect(-wide / 2, -330, 12, 334, kit.tone('#6A4434', far)) +
        rect(wide / 2 - 12, -330, 12, 334, kit.tone('#6A4434', far)) +
        rect(-wide / 2, -130, wide, 134, kit.tone('#9A6A48', far)) +
        rect(-wide / 2 - 8, -142, wide + 16, 16, kit.tone('#C8925E', far)) +
        times(12, n =>
          disc(-wide / 2 + 20 + (n * (wide - 40)) / 11, -150 - (n % 2) * 12, 17, kit.tone(fruit[(n + i) % 4]!, far)),
        ) +
        times(8, n =>
          fill(
            `M${-wide / 2 - 24 + (n * (wide + 48)) / 8} -300q${(wide + 48) / 16} 34 ${(wide + 48) / 8} 0L${-wide / 2 + 14 + ((n + 1) * (wide - 28)) / 8} -420h${-(wide - 28) / 8}Z`,
            n % 2 ? a : b,
          ),
        )
      );
    };
    // Stands on 0, 0 and spans 0.8 of its size to each side, so a tent of 430 has eight strips of
    // 86 from -344 to 344. Walls are one unit wider than their strip to hide the seams, and end
    // slightly below the ground line.
    const tent = (size: number, far: number) =>
      times(8, n =>
        fill(
          `M0 ${-size}L${-size * 0.8 + n * size * 0.2} ${-size * 0.5}h${size * 0.2}Z`,
          kit.tone(n % 2 ? '#FFF2DC' : kit.accent, far),
        ),
      ) +
      times(8, n =>
        rect(
          -size * 0.8 + n * size * 0.2,
          -size * 0.5,
          size * 0.2 + 1,
          size * 0.52,
          kit.tone(n % 2 ? '#E4D4BC' : blend(kit.accent, kit.dark, 0.2), far),
        ),
      ) +
      flag(kit, 0, -size, size * 0.12, far);
    // The hub is at 0, 0 and the legs reach 1.24 * r below it. With r = 300 and the hub placed at
    // y -520, the feet come down at -148, near the ground line of the tents. A new radius needs a
    // new y.
    const wheel = (r: number, seconds: number, far: number) => {
      const rim = kit.tone('#F2E4D4', far);
      return (
        line(`M0 0L${-r * 0.5} ${r * 1.24}M0 0L${r * 0.5} ${r * 1.24}`, kit.tone('#5A4A6A', far), 12) +
        disc(0, 0, r, 'none', r, { stroke: rim, strokeWidth: 10 }) +
        times(10, i => {
          // A quarter of a radian each second makes one turn last about 25 seconds. The ten spokes
          // stand 36 degrees apart.
          const a = seconds * 0.25 + (i * Math.PI) / 5;
          const [x, y] = [Math.cos(a) * r, Math.sin(a) * r];
          // A cabin is placed by its point on the rim but never turned itself, so it hangs upright
          // all the way round.
          return (
            line(`M0 0L${x.toFixed(0)} ${y.toFixed(0)}`, rim, 4) +
            rect(x - 20, y, 40, 32, kit.tone([kit.accent, '#F2B83E', '#3E9A9A'][i % 3]!, far * 0.6), 9) +
            (isDark(kit) ? shine(x, y, 46, kit.glow, 0.8) : '')
          );
        })
      );
    };
    // The height is written into the offset that along gives each string of bulbs. This depends on
    // the exact form translate(x 0); if that text changes, the pattern finds nothing and the bulbs
    // stay at height 0.
    const bulbs = (y: number) =>
      along(
        8,
        3,
        () =>
          line('M-210 0Q0 70 210 0', kit.tone('#3A2E44', 0.2), 4) +
          times(7, i => {
            // The bulbs follow the same curve as the cord. A quadratic curve with its control
            // point at 70 has y = 140 * part * (1 - part), so the middle bulb, at part 0.5, hangs
            // at 0, 35. Change the cord and this sum together.
            const part = (i + 0.5) / 7;
            return disc(
              -210 + 420 * part,
              140 * part * (1 - part),
              9,
              isDark(kit) ? kit.glow : kit.tone([kit.accent, '#F7C23E', '#5AB4A8'][i % 3]!, 0.1),
            );
          }),
      ).replace(/translate\(([-\d.]+) 0\)/g, (_all, x: string) => `translate(${x} ${y})`);
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: isFair ? undefined : {} }) },
        {
          far: 0.8,
          drawing: isFair
            ? place(tent(430, 0.42), { x: 470, y: -170 }) +
              place(tent(300, 0.5), { x: 1180, y: -170 }) +
              place(tent(330, 0.5), { x: -1180, y: -170 }) +
              mist(-180, 80, kit.air, 0.6)
            : timbered(kit, 0.56, 14, 0.72, -160) + mist(-190, 130, kit.air, 0.6),
        },
        {
          far: 0.35,
          drawing:
            floor(kit, isFair ? '#8A9A5E' : '#B89A84', -150, 0.4) +
            along(6, 5, (_, { between }, i) => place(stall(between(300, 360), 0.16, i), { y: -96 }), 260) +
            bulbs(-590),
        },
        { far: 0, drawing: cobbles(kit, -90, isFair ? '#9A8A64' : '#A08A80') + pool(0, 0, 700, 70, kit.glow, 0.25) },
      ],
      alive: isFair ? seconds => place(wheel(300, seconds, 0.3), { x: -430, y: -520 }) : undefined,
      aliveFar: 0.7,
      light: kit.light,
    };
  },
};

/** In an alley there is light only at its end. */
export const alley: Maker = {
  names:
    'alley|alleyway|back alley|dark alley|backstreet|side street|dead end|narrow street|behind a bar|passageway outside',
  hour: 'night',
  make: (_, kit) => {
    const wall = (way: number) => {
      const [light, own, dark] = sidesOf(kit, '#7A4E4A', 0.06);
      // The wall on the side of the light faces away from it and is dark; the opposite wall
      // catches it and keeps its own colour.
      const side = way > 0 === sunward(kit) > 0 ? dark : own;
      // The courses of brick lie 100 apart at the far edge and 236 apart at the near one. Those
      // below about -530 fall towards the viewer and those above it rise, which sets the eye level
      // of the alley.
      return (
        fill(
          `M${way * 330} -160L${way * 1000} 360H${way * WIDE}V${TOP}H${way * 1000}L${way * 330} -1100Z`,
          beam([side, blend(side, kit.dark, 0.7)], way * 330, 0, way * 1100, 0),
        ) +
        times(9, i =>
          line(`M${way * 330} ${-230 - i * 100}L${way * 1000} ${170 - i * 236}`, kit.dark, 4, { opacity: 0.35 }),
        ) +
        times(3, i => {
          // The windows follow the same perspective: each is 146 high at its far side and 176 at
          // its near side. Multiplying x by way mirrors them for the left wall.
          const [x, y] = [420 + i * 170, -560 - i * 74];
          return (
            fill(
              `M${way * x} ${y}L${way * (x + 90)} ${y - 40}V${y - 216}L${way * x} ${y - 146}Z`,
              i === 1 ? kit.glow : blend(kit.tone('#2E3E5A'), kit.dark, 0.3),
            ) + line(`M${way * x} ${y}L${way * (x + 90)} ${y - 40}`, light, 9)
          );
        })
      );
    };
    // A ladder ends at -550 - i * 220, which is just where the next landing starts, so the flights
    // join. Landing spacing and ladder length have to change together.
    const ladders = times(3, i =>
      line(
        `M-700 ${-330 - i * 220}H-480V${-420 - i * 220}H-700M-640 ${-330 - i * 220}L-520 ${-550 - i * 220}`,
        kit.dark,
        11,
      ),
    );
    // The glow behind the far houses and the mist in its colour make the end bright. In the
    // nearest layer the ground comes before the walls, which cover its slanted edges. The light is
    // a copy of the kit's with its own edges value.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { clouds: 0 }) + pool(0, -260, 420, 560, kit.glow, 0.7) },
        {
          far: 0.75,
          drawing:
            times(5, i =>
              place(
                rect(-70, -900 + ((i * 173) % 300), 140, 900, kit.tone('#3E4A6E', 0.5)) +
                  times(8, n => pane(kit, -50 + (n % 3) * 36, -520 + Math.floor(n / 3) * 90, 22, 40, n + i * 5, 0.4)),
                { x: -330 + i * 165, y: -160 },
              ),
            ) + mist(-200, 190, kit.glow, 0.3),
        },
        {
          far: 0,
          drawing:
            fill(
              `M-330 -162H330L1000 ${FOOT}H-1000Z`,
              beam([blend(kit.tone('#5A5668'), kit.glow, 0.25), kit.tone('#3E3A4E'), kit.dark], 0, -162, 0, 330),
            ) +
            wall(-1) +
            wall(1) +
            ladders +
            pool(-120, 66, 240, 17, kit.glow, 0.45) +
            pool(330, 30, 150, 11, kit.glow, 0.4) +
            place(
              rect(-70, -130, 140, 136, kit.tone('#2E5A4E'), 6) +
                rect(-78, -146, 156, 24, kit.tone('#3E7A66'), 6) +
                disc(60, -6, 60, kit.dark, 34),
              { x: -500, y: 6 },
            ),
        },
      ],
      light: { ...kit.light, edges: 0.62 },
    };
  },
};
