/*
 * Draws two streets of the past: a western town of boarded fronts and a terrace of brick houses.
 * Each has a function for one house and a local row that repeats it along the street, once small
 * and pale in the distance and once larger and nearer. The row's seed comes from the place plus
 * the number of houses, so a place keeps its street. The western town is a Maker; terrace is
 * called directly and must be told whether there is a war.
 */
import {
  along,
  beam,
  blend,
  type FilmSet,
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
  ridge,
  times,
  WIDE,
} from '../kit';
import { isDark, lantern, pane } from './buildings';
import { cobbles } from './old';
import { cactus, sidesOf, sunward } from './plants';

/** Streets of other times than ours. */

/** A false front of boards, with a porch before it. */
function boarded(kit: Kit, wide: number, high: number, wall: string, far: number, n: number) {
  const [light, own, dark] = sidesOf(kit, wall, far);
  const way = sunward(kit);
  // Three shapes for the top, taken in turn by n: level, stepped and pointed. The level one
  // encloses no area, so nothing is added above the wall.
  const top = [
    `M${-wide / 2} ${-high}H${wide / 2}`,
    `M${-wide / 2} ${-high}V${-high - 60}H${-wide * 0.24}V${-high - 110}H${wide * 0.24}V${-high - 60}H${wide / 2}V${-high}Z`,
    `M${-wide / 2} ${-high}V${-high - 40}L0 ${-high - 130}L${wide / 2} ${-high - 40}V${-high}Z`,
  ][n % 3]!;
  // The front stands around x 0 with its foot near y 0. Only walls higher than 300 get upper
  // windows; of the heights used by the town, 270 stays without. The four posts are spread over
  // wide - 12, so the last one ends flush with the wall: at a width of 360 they stand at -180,
  // -64, 52 and 168.
  return (
    rect(-wide / 2, -high, wide, high + 8, own) +
    fill(top, own) +
    line(
      times(Math.floor(high / 34), i => `M${-wide / 2} ${-i * 34 - 20}H${wide / 2}`),
      dark,
      3,
      { opacity: 0.45 },
    ) +
    rect(way > 0 ? wide / 2 - 16 : -wide / 2, -high, 16, high + 8, light) +
    (high > 300
      ? times(
          3,
          i =>
            rect(-wide * 0.36 + i * wide * 0.27 - 4, -high + 40, 60, 88, dark, 2) +
            pane(kit, -wide * 0.36 + i * wide * 0.27, -high + 44, 52, 80, n * 7 + i, far),
        )
      : '') +
    pane(kit, -wide * 0.38, -176, wide * 0.24, 100, n * 5, far) +
    pane(kit, wide * 0.15, -176, wide * 0.24, 100, n * 5 + 2, far) +
    // Doors that swing, and leave one's feet to be seen.
    rect(-34, -190, 68, 196, isDark(kit) ? blend(kit.glow, kit.accent, 0.25) : kit.dark) +
    rect(-34, -150, 32, 100, light, 3) +
    rect(2, -150, 32, 100, light, 3) +
    // The porch.
    fill(`M${-wide * 0.54} -216H${wide * 0.54}L${wide * 0.5} -246H${-wide * 0.5}Z`, dark) +
    times(4, i => rect(-wide * 0.5 + (i * (wide - 12)) / 3, -218, 12, 222, light)) +
    rect(-wide * 0.54, -4, wide * 1.08, 16, light)
  );
}

export const westernTown: Maker = {
  names:
    'western town|western street|wild west town|frontier town|ghost town|old west town|main street of a western town|saloon street|dusty main street|dusty street',
  hour: 'day',
  make: (_, kit) => {
    const walls = ['#B87A4E', '#C8966A', '#8E5E4A', '#D8B07E', '#A86A54'];
    // far sets how much the colours fade, size the scale. count also goes into the seed, so the
    // distant row of 12 is not a small copy of the near row of 7.
    const row = (far: number, y: number, size: number, count: number) =>
      along(
        count,
        kit.where.seed + count,
        (_x, { between, pick }, i) =>
          place(boarded(kit, between(330, 400), pick([270, 400, 330]), pick(walls), far, i), { y, scale: size }),
        260,
      );
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 120, y: -560 } }) },
        {
          far: 0.9,
          drawing:
            ridge(kit.where.seed, -190, 260, kit.tone('#B8684E', 0.56), { points: 24 }) +
            row(0.5, -176, 0.5, 12) +
            mist(-180, 80, kit.air, 0.5),
        },
        { far: 0.45, drawing: rect(-WIDE, -150, 2 * WIDE, FOOT, kit.tone('#D8A870', 0.3)) + row(0.12, -112, 1.1, 7) },
        {
          far: 0.12,
          drawing:
            times(2, i =>
              place(line('M-90 0V-96M90 0V-96M-110 -86H110', sidesOf(kit, '#7A4E3A', 0.06)[1], 13), {
                x: i ? 980 : -620,
                y: -66,
              }),
            ) + place(cactus(kit, 240, 0.08), { x: 420, y: -74 }),
        },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -90,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#E8BE84', 0.14), kit.tone('#C08A58'), kit.dark], 0, -90, 0, 600),
            ) +
            line(
              times(3, i => `M${-WIDE} ${-30 + i * 46}Q-800 ${-44 + i * 46} 0 ${-30 + i * 46}T${WIDE} ${-30 + i * 46}`),
              kit.tone('#9A6A48'),
              7,
              { opacity: 0.35 },
            ),
        },
      ],
      // It crosses at 260 a second, starting at a point that depends on the seed, and begins again
      // at the left. The absolute sine makes it hop: it touches down at -70, rises to -110 and
      // lands again roughly every 0.8 seconds.
      alive: seconds => {
        // Tumbleweed, now and then.
        const x = ((kit.where.seed * 211 + seconds * 260) % (2 * WIDE)) - WIDE;
        return place(
          line(
            'M-34 0A34 34 0 1 1 34 0A34 34 0 1 1 -34 0M-20 -20Q10 0 24 22M-28 10Q0 -10 28 -8M-6 -32Q-12 6 8 32M-24 -6Q4 18 20 -24',
            kit.tone('#8A6238'),
            5,
          ),
          { x, y: -70 - Math.abs(40 * Math.sin(seconds * 4)), turn: seconds * 300 },
        );
      },
      aliveFar: 0.1,
      light: kit.light,
    };
  },
};

/** Brick houses in a row, with bays, chimneys and gas lamps. In a war nobody lets any light out. */
export function terrace(kit: Kit, isWar: boolean): FilmSet {
  // In a war, windows, lamps and doors are asked about a kit in which it is day, so they stay
  // unlit. Sky, colours and light still use the real kit; giving them this one as well would turn
  // the night itself into day.
  const calm = isWar ? { ...kit, hour: 'day' as const } : kit;
  const houseOf = (far: number, wall: string, n: number) => {
    const [light, own, dark] = sidesOf(kit, wall, far);
    const white = kit.tone('#F2E6D2', far + 0.06);
    // k must differ for each window of a house and stay below 11, as n * 11 + k is the number its
    // pane gets. House 1 uses 11 to 18 and house 2 starts at 22, so no two windows share one.
    const sash = (x: number, y: number, w: number, h: number, k: number) =>
      rect(x - 7, y - 10, w + 14, h + 18, white, 3) +
      pane(calm, x, y, w, h, n * 11 + k, far) +
      rect(x + w / 2 - 2, y, 4, h, white) +
      rect(x, y + h / 2 - 2, w, 4, white);
    // Later parts lie on earlier ones: bricks, then windows, then the door and its steps. Each
    // step is 10 high and 18 wider than the one above, so the lowest is 146 wide.
    return (
      rect(-170, -640, 340, 650, own) +
      line(
        times(
          14,
          i => `M${-166 + (i % 2) * 30} ${-620 + i * 44}h${60 + (i % 3) * 40}M${20 + (i % 3) * 30} ${-600 + i * 44}h70`,
        ),
        dark,
        4,
        { opacity: 0.4 },
      ) +
      rect(-180, -660, 360, 30, light) +
      fill('M-176 -656L-120 -740H120L176 -656Z', dark) +
      rect(-140, -830, 62, 130, own) +
      times(3, i => rect(-136 + i * 19, -852, 13, 26, light)) +
      times(3, i => sash(-138 + i * 106, -590, 62, 112, i)) +
      times(3, i => sash(-138 + i * 106, -420, 62, 124, i + 3)) +
      sash(-140, -230, 140, 150, 7) +
      rect(46, -250, 98, 258, white, 4) +
      rect(56, -206, 78, 212, kit.tone([kit.accent, '#2E5A4E', '#2A3E6A'][n % 3]!, far), 3) +
      rect(62, -242, 66, 28, isDark(calm) ? kit.glow : dark, 12) +
      times(3, i => rect(40 - i * 9, 2 + i * 9, 110 + i * 18, 10, white))
    );
  };
  const row = (far: number, y: number, size: number, count: number) =>
    along(
      count,
      kit.where.seed + count,
      (_, { pick }, i) =>
        place(houseOf(far, pick(['#9A4E40', '#A8604A', '#8A4A4A', '#B07A5A']), i), { y, scale: size }),
      260,
    );
  // The pools of light repeat the x of the lanterns, -1260, -190 and 880, and have to move with
  // them. Searchlights are chosen by the hour of the real kit, since the calm one says 'day'
  // throughout a war and they would never appear. At far 0.95 they stand behind both rows of
  // houses.
  return {
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: {}, clouds: 4 }) },
      { far: 0.85, drawing: row(0.56, -170, 0.56, 15) + mist(-190, 190, kit.air, 0.7) },
      { far: 0.45, drawing: row(0.14, -110, 1, 9) },
      { far: 0.12, drawing: times(3, i => place(lantern(calm, 520, 0.04), { x: -1260 + i * 1070, y: -64 })) },
      {
        far: 0,
        drawing:
          cobbles(kit, -84, '#7E7486') +
          rect(-WIDE, -84, 2 * WIDE, 18, kit.tone('#B4A8AC', 0.06)) +
          (isDark(calm) ? times(3, i => pool(-1260 + i * 1070, -10, 330, 46, kit.glow, 0.5)) : ''),
      },
    ],
    alive:
      isWar && kit.hour !== 'day'
        ? seconds =>
            times(3, i => {
              // Each beam swings by up to 0.5 either way, which moves its upper end by as much as
              // 750. The 2.1 keeps the three from swinging in step.
              const turn = 0.5 * Math.sin(seconds * 0.35 + i * 2.1);
              const x = -700 + i * 640;
              // A beam is 16 wide at its foot and 180 at the top, at -1700.
              return fill(
                `M${x - 8} -190L${x + turn * 1500 - 90} -1700H${x + turn * 1500 + 90}L${x + 8} -190Z`,
                '#F4F2D8',
                { opacity: 0.2 },
              );
            })
        : undefined,
    aliveFar: 0.95,
    light: kit.light,
  };
}
