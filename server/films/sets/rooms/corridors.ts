/*
 * Draws a corridor in perspective as one wide piece, then offers it as a room for `build`. A depth
 * becomes a scale, and that scale pulls points on walls, floor and ceiling towards one height,
 * where the lines of the corridor meet. Walls, carpet, doors and lamps are all placed by such
 * depths, so they shrink together. Painting goes from the large surfaces to the small ones, and
 * the end wall comes after the sides.
 */
import type { Room } from './build';
import { disc, fill, line, mixed, rect, shade, times } from './kit';
import { rings } from './light';
import type { Maker } from './lit';

/** Long corridors, seen from where they begin: door after door on both sides, and something at the end of it. */

const [MIDDLE, WIDE, FOOT, HEAD] = [-372, 1020, 540, 930];
/** How large things are that far in: 0 is here, and 1 where it ends. */
const sizeAt = (deep: number) => 1 / (1 + deep * 6.4);

/** On the wall at that side, from the floor (0) to the ceiling (1). */
const spot = (side: number, deep: number, up: number) => {
  // Side 1 at depth 0 gives 1020 168 at the floor and 1020 -1302 at the ceiling. At depth 1 the
  // scale is 1/7.4, so the floor lies at about -299. Depths must stay above -1/6.4, where the
  // scale divides by zero; the nearest used here is -0.1.
  const size = sizeAt(deep);
  return `${(side * WIDE * size).toFixed(1)} ${(MIDDLE + (FOOT - (FOOT + HEAD) * up) * size).toFixed(1)}`;
};
const panel = (side: number, from: number, to: number, low: number, high: number) =>
  `M${spot(side, from, low)}L${spot(side, from, high)}L${spot(side, to, high)}L${spot(side, to, low)}Z`;
const across = (from: number, to: number, up: number, part = 1) => {
  const at = (side: number, deep: number) => {
    const size = sizeAt(deep);
    return `${(side * part * WIDE * size).toFixed(1)} ${(MIDDLE + (FOOT - (FOOT + HEAD) * up) * size).toFixed(1)}`;
  };
  return `M${at(-1, from)}L${at(1, from)}L${at(1, to)}L${at(-1, to)}Z`;
};

/**
 * Gaps grow with depth, because equal ones would crowd together on the picture towards the end.
 */
const DOORS = [0.03, 0.13, 0.27, 0.47, 0.74];

const depth: Maker = m => {
  const end = sizeAt(1);
  const [wide, foot, head] = [WIDE * end, MIDDLE + FOOT * end, MIDDLE - HEAD * end];
  const sides = [-1, 1].map(side => {
    const tone = side < 0 ? m.wall : shade(m.wall, 0.1);
    return (
      fill(panel(side, -0.1, 1, 0, 1), tone) +
      fill(panel(side, -0.1, 1, 0, 0.3), shade(m.trim, 0.1)) +
      fill(panel(side, -0.1, 1, 0.3, 0.325), '#D8AE5E') +
      DOORS.map((at, i) => {
        // Doors get deeper farther in, for the same reason: the first ends at about 0.09, the last
        // at 0.984. Its frame goes slightly beyond 1, and the end wall, painted later, covers
        // that.
        const to = at + 0.052 * (1 + at * 5);
        const frame = at - 0.006 * (1 + at * 6);
        const plate = at + (to - at) * 0.36;
        return (
          fill(panel(side, frame, to + (at - frame), 0, 0.72), mixed(m.trim, m.pale, 0.3)) +
          fill(panel(side, at, to, 0, 0.69), i % 2 ? m.wood : shade(m.wood, 0.08)) +
          fill(panel(side, at + (to - at) * 0.2, at + (to - at) * 0.8, 0.38, 0.63), shade(m.wood, 0.2)) +
          fill(panel(side, at + (to - at) * 0.2, at + (to - at) * 0.8, 0.07, 0.32), shade(m.wood, 0.2)) +
          fill(panel(side, plate, plate + (to - at) * 0.24, 0.5, 0.54), '#F0CE7E')
        );
      }).join('')
    );
  });
  // A lamp hangs just before the next door. The one after the last door would be at 1.08, behind
  // the end wall, so it is dropped and four remain on a side.
  const lamps = DOORS.flatMap(at => [-1, 1].map(side => ({ side, at: at + 0.085 * (1 + at * 4) }))).filter(
    one => one.at < 0.95,
  );
  // Lamp and light both take their place from here, so they cannot drift apart.
  const lampAt = ({ side, at }: (typeof lamps)[number]) => {
    const size = sizeAt(at);
    return { x: side * WIDE * size * 0.985, y: MIDDLE + (FOOT - (FOOT + HEAD) * 0.66) * size, size };
  };
  return {
    isWide: true,
    drawing:
      rect(-3000, -2400, 6000, 3400, shade(m.wall, 0.25)) +
      fill(across(-0.1, 1, 1), mixed(m.pale, m.wall, 0.4)) +
      fill(across(-0.1, 1, 0), shade(m.floor, 0.25)) +
      fill(across(-0.1, 1, 0, 0.56), m.accent) +
      fill(across(-0.1, 1, 0, 0.5), shade(m.accent, 0.14)) +
      times(15, i => {
        const at = -0.08 + 0.013 * (i + 1) ** 1.5;
        return at < 0.95 ? fill(across(at, at + 0.012 * (1 + at * 6), 0, 0.2), '#E8BE6A', { opacity: 0.75 }) : '';
      }) +
      sides.join('') +
      rect(-wide, head, 2 * wide, foot - head, shade(m.wall, -0.1)) +
      rect(-wide * 0.42, head + 46, wide * 0.84, foot - head - 46, mixed(m.sun, '#FFF2D0', 0.4), 3) +
      line(`M0 ${head + 46}V${foot}`, shade(m.wall, 0.3), 4) +
      lamps
        .map(one => {
          const { x, y, size } = lampAt(one);
          return (
            disc(x, y, 34 * size, '#FFF2C8', 46 * size) +
            rect(x - 7 * size, y + 40 * size, 14 * size, 30 * size, '#B88A3E')
          );
        })
        .join(''),
    light:
      rings(0, MIDDLE, 420, m.lamp, 0.8) +
      lamps
        .map(one => {
          const { x, y, size } = lampAt(one);
          // The added 60 keeps the farthest lamps from losing nearly all their light.
          return rings(x, y, 420 * size + 60, m.lamp, 0.75);
        })
        .join(''),
  };
};

/**
 * As `dark` is set, `build` takes the lamp colour as the main light even by day.
 */
export const corridors: readonly Room[] = [
  {
    names:
      'hotel corridor|hotel hallway|hotel floor|long corridor|long hallway|endless corridor|empty corridor|dark corridor',
    paint: { wall: '#A8424E', trim: '#6E2E3E', floor: '#7E4A3E', wood: '#6A3E30', accent: '#7A2438', pale: '#F4E2C0' },
    hour: 'night',
    from: 'left',
    dark: ['#2A1C3E', '#6E4A5E'],
    lamp: '#FFD08A',
    shell: ['plain', 'boards'],
    pieces: [[depth, 0, 0]],
    edges: 0.7,
  },
];
