import { beam, fill, line, many, mixed, place, rect, shade, times } from './kit';
import type { Maker, Mood } from './lit';

/**
 * Walls and floors. The wall is farther away than people, so that all of it is drawn smaller: it begins again after `TURN`, as
 * every pattern on it does.
 */

/** Where the wall stands on the floor, and how much smaller everything is there. */
export const BASE = -130;
export const FAR = 0.8;
/** In the measure of the wall. */
export const TURN = 2000;
const WIDE = TURN;
const TOP = -2700;
/** Where all lines of a floor meet. */
const EYE = -430;

const wallRect = (colour: string) => rect(-WIDE, TOP, 2 * WIDE, BASE - TOP, colour);
/** Every so far along the wall; 0 is in the middle between two. */
const along = (step: number, draw: (x: number, i: number) => string, from = -WIDE) =>
  times(Math.floor((-2 * from) / step), i => draw(from + i * step, i));

const skirting = ({ trim }: Mood, high = 34) =>
  rect(-WIDE, BASE - high, 2 * WIDE, high, trim) + rect(-WIDE, BASE - 6, 2 * WIDE, 6, shade(trim, 0.4));

type Drawing = (mood: Mood) => string;

export const walls = {
  plain: m => wallRect(m.wall) + skirting(m),
  /** Painted half as high as people. */
  halved: m =>
    wallRect(m.wall) +
    rect(-WIDE, BASE - 250, 2 * WIDE, 250, mixed(m.wall, m.trim, 0.6)) +
    rect(-WIDE, BASE - 258, 2 * WIDE, 10, m.trim) +
    skirting(m),
  striped: m => wallRect(m.wall) + along(100, x => rect(x, TOP, 50, BASE - TOP, shade(m.wall, 0.09))) + skirting(m, 44),
  /** Wooden panels below, paper above. */
  panelled: m =>
    wallRect(m.wall) +
    along(100, x => rect(x, TOP, 40, BASE - TOP, shade(m.wall, 0.07))) +
    rect(-WIDE, BASE - 220, 2 * WIDE, 220, m.trim) +
    along(
      160,
      x => rect(x + 14, BASE - 186, 132, 140, shade(m.trim, 0.16), 3) + rect(x + 20, BASE - 180, 126, 134, m.trim, 3),
    ) +
    rect(-WIDE, BASE - 232, 2 * WIDE, 16, mixed(m.trim, m.pale, 0.2)) +
    rect(-WIDE, BASE - 24, 2 * WIDE, 24, shade(m.trim, 0.25)),
  /** All of it is of wood. */
  boards: m =>
    wallRect(m.wall) +
    along(100, (x, i) => rect(x, TOP, 94, BASE - TOP, shade(m.wall, [0, 0.06, 0.02, 0.1][i % 4]!))) +
    skirting(m, 20),
  logs: m =>
    wallRect(shade(m.wall, 0.35)) +
    times(26, i => rect(-WIDE, BASE - 84 - i * 84, 2 * WIDE, 76, i % 2 ? m.wall : shade(m.wall, 0.07), 0)) +
    times(26, i => rect(-WIDE, BASE - 26 - i * 84, 2 * WIDE, 18, shade(m.wall, 0.2))),
  bricks: m => wallRect(m.wall) + stones(m, 80, 38, 0.1, 340) + skirting(m, 16),
  /** Great blocks, of which only some are seen. */
  stones: m => wallRect(m.wall) + stones(m, 200, 104, 0.12, 150),
  tiles: m =>
    wallRect(m.wall) +
    rect(-WIDE, BASE - 420, 2 * WIDE, 420, mixed(m.wall, m.pale, 0.6)) +
    times(7, i => line(`M${-WIDE} ${BASE - i * 62}H${WIDE}`, shade(m.wall, 0.16), 3)) +
    along(62.5, x => line(`M${x} ${BASE}V${BASE - 420}`, shade(m.wall, 0.16), 3)) +
    rect(-WIDE, BASE - 434, 2 * WIDE, 18, m.accent),
  /** Plates of steel. */
  plates: m =>
    wallRect(m.wall) +
    along(
      400,
      (x, i) =>
        rect(x + 5, BASE - 250, 390, 250, shade(m.wall, 0.1), 14) +
        rect(x + 5, BASE - 640, 390, 380, i % 2 ? shade(m.wall, 0.04) : m.wall, 14) +
        rect(x + 5, BASE - 1040, 390, 390, shade(m.wall, 0.12), 14),
    ) +
    rect(-WIDE, BASE - 266, 2 * WIDE, 12, m.trim),
  /** Cloth that hangs in folds. */
  drapes: m =>
    wallRect(m.wall) +
    along(
      125,
      x =>
        rect(x, TOP, 46, BASE - TOP, shade(m.wall, 0.26)) +
        rect(x + 74, TOP, 20, BASE - TOP, mixed(m.wall, '#FFFFFF', 0.08)),
    ),
  rock: m =>
    wallRect(m.wall) +
    many(26, 12, ({ between }) => {
      const [x, y, w, h] = [between(-WIDE, WIDE - 330), between(-1500, BASE), between(90, 260), between(50, 170)];
      return fill(
        `M${x} ${y}l${w * 0.4} ${-h}l${w * 0.5} ${h * 0.3}l${w * 0.3} ${h * 0.7}l${-w * 0.5} ${h * 0.4}Z`,
        shade(m.wall, between(0.05, 0.2)),
      );
    }),
  none: () => '',
} satisfies Record<string, Drawing>;

function stones({ wall, seed }: Mood, wide: number, high: number, dark: number, count: number) {
  return many(count, seed + 3, ({ between, pick }) => {
    const row = Math.floor(between(0, 1500 / high));
    const x = Math.floor(between(-WIDE / wide, WIDE / wide - 2)) * wide + (row % 2 ? wide / 2 : 0);
    return rect(
      x,
      BASE - (row + 1) * high,
      pick([wide, wide, wide * 1.5]) - 8,
      high - 8,
      shade(wall, between(dark * 0.3, dark * 1.5)),
      5,
    );
  });
}

const floorRect = ({ floor }: Mood) =>
  rect(-WIDE, BASE, 2 * WIDE, 1200, beam([shade(floor, 0.2), floor, floor], 0, BASE, 0, 120));
/** A line on the floor that leads away from us. */
const away = (x: number) => `M${x} ${BASE}L${(x * (700 - EYE)) / (BASE - EYE)} 700`;
/** How far down the picture the floor is, `part` of the way to us. */
const near = (part: number) => EYE + (BASE - EYE) / (1 - part);

export const floors = {
  boards: m =>
    floorRect(m) +
    times(41, i => line(away((i - 20) * 92), shade(m.floor, 0.24), 4)) +
    many(40, 5, ({ between }) => {
      const [i, part] = [Math.floor(between(-14, 14)), between(0, 0.7)];
      const y = near(part);
      const at = (x: number) => (x * 92 * (y - EYE)) / (BASE - EYE);
      return line(`M${at(i)} ${y}H${at(i + 1)}`, shade(m.floor, 0.24), 4);
    }),
  tiles: m =>
    floorRect(m) +
    times(7, row =>
      times(44, i => {
        if ((i + row) % 2) return '';
        const [a, b] = [near(row * 0.1), near((row + 1) * 0.1)];
        const at = (x: number, y: number) =>
          `${Math.round(((x - 22) * 120 * (y - EYE)) / (BASE - EYE))} ${Math.round(y)}`;
        return fill(`M${at(i, a)}L${at(i + 1, a)}L${at(i + 1, b)}L${at(i, b)}Z`, shade(m.floor, 0.26));
      }),
    ),
  slabs: m =>
    floorRect(m) +
    times(7, row => {
      const [a, b] = [near(row * 0.12), near((row + 1) * 0.12)];
      const at = (x: number, y: number) => `${Math.round((x * 210 * (y - EYE)) / (BASE - EYE))} ${Math.round(y)}`;
      return (
        line(`M${-WIDE} ${a}H${WIDE}`, shade(m.floor, 0.2), 4) +
        times(26, i =>
          line(`M${at(i - 13 + (row % 2) / 2, a)}L${at(i - 13 + (row % 2) / 2, b)}`, shade(m.floor, 0.2), 4),
        )
      );
    }),
  plain: floorRect,
  earth: m =>
    floorRect(m) +
    many(50, 8, ({ between }) => {
      const y = between(BASE + 20, 420);
      return rect(between(-1600, 1600), y, between(20, 90), 6, shade(m.floor, between(0.1, 0.24)), 3);
    }),
} satisfies Record<string, Drawing>;

export const shell =
  (wall: keyof typeof walls, floor: keyof typeof floors): Maker =>
  m => ({
    drawing:
      place(walls[wall](m), { y: BASE * (1 - FAR), scale: FAR }) +
      floors[floor](m) +
      // Where they meet it is darker.
      rect(-WIDE, BASE, 2 * WIDE, 16, '#150A2E', 0, { opacity: 0.28 }),
  });

export type Wall = keyof typeof walls;
export type Floor = keyof typeof floors;
