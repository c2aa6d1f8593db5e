/*
 * Turns a few measurements into SVG text for rooms, floors, windows and doors. In room everything
 * hangs on one vanishing point: at moves a point away from it, quads are built from such points,
 * and floor, beams and side walls are made of those. The caller gets the finished drawing and the
 * same functions back, so it can fix its own pieces to the same walls. Windows and doors take
 * their shape from outline. Nothing is remembered between calls, and whatever comes later in the
 * text covers what came before.
 */
import { mix, shade } from '../../../lib/colour';
import { box, circle } from '../../../lib/path';
import { group } from '../../../lib/svg';
import { down, fill, HIGH, line, many, quad, rect, times, WIDE } from './sheet';

type Spot = readonly [number, number];
type Floor = 'boards' | 'tiles' | 'flags' | 'plain';

/**
 * Only wall and floor are required. A missing roof or skirting becomes a darker wall colour, a
 * missing joint a darker floor, and without beams there are none.
 */
interface Shell {
  wall: string;
  floor: string;
  roof?: string;
  /** The wall at the end: its left, top, right and foot. */
  back?: [number, number, number, number];
  /** How high the eyes are. */
  eye?: number;
  laid?: Floor;
  /** The second colour of tiles, and the line between boards. */
  joint?: string;
  skirting?: string;
  beams?: string;
}

/** Nearer than this a wall has left the picture. */
const NEAR = 8;

/** A room, or a street: everything in it runs towards one point. `s` is how near something is: 1 at the far wall, 2 half-way. */
export function room({
  wall,
  floor,
  roof,
  back = [190, 170, 810, 1010],
  eye,
  laid = 'boards',
  joint,
  skirting,
  beams,
}: Shell) {
  const [l, t, r, b] = back;
  const vx = (l + r) / 2;
  // Without an eye the vanishing point sits 52 percent of the way down the end wall; 170 to 1010
  // gives 606.8.
  const vy = eye ?? t + (b - t) * 0.52;
  // Takes a point as it lies on the end wall and pushes it outwards. With the default back, the
  // left foot (190, 1010) stays put at s = 1 and lands on (-120, 1413.2) at s = 2.
  const at = (x: number, y: number, s: number): Spot => [vx + (x - vx) * s, vy + (y - vy) * s];
  // The two depths may come in either order: swapping them only runs round the same four corners
  // the other way.
  const patch = (x: number, top: number, low: number, near: number, far: number, colour: string) =>
    quad([at(x, top, near), at(x, top, far), at(x, low, far), at(x, low, near)], colour);
  const on = {
    /** A piece of the left or right wall. */
    left: (near: number, far: number, top: number, low: number, colour: string) =>
      patch(l, top, low, near, far, colour),
    right: (near: number, far: number, top: number, low: number, colour: string) =>
      patch(r, top, low, near, far, colour),
    ground: (x1: number, x2: number, near: number, far: number, colour: string) =>
      quad([at(x1, b, near), at(x2, b, near), at(x2, b, far), at(x1, b, far)], colour),
    roof: (x1: number, x2: number, near: number, far: number, colour: string) =>
      quad([at(x1, t, near), at(x2, t, near), at(x2, t, far), at(x1, t, far)], colour),
  };
  const seam = joint ?? shade(floor, 0.35);
  // Each step takes 0.078 off 1 / s, which makes rows equally deep in the room though they grow on
  // the sheet, from 1 to about 7.04. More than 13 rows would push the divisor below zero.
  const rows = Array.from({ length: 12 }, (_, k) => 1 / (1 - k * 0.078));
  const step = (r - l) / 8;
  const paved = {
    plain: () => '',
    // The lines start well beyond both walls, because the floor widens as it comes nearer; the
    // side walls are painted later and cover the surplus.
    boards: () =>
      times(27, i =>
        line(`M${at(l + (i - 9) * step, b, 1).join(' ')}L${at(l + (i - 9) * step, b, NEAR).join(' ')}`, seam, 3),
      ),
    tiles: () =>
      rows
        .slice(0, -1)
        .map((near, k) =>
          times(22, i =>
            (i + k) % 2 ? '' : on.ground(l + (i - 7) * step, l + (i - 6) * step, near, rows[k + 1]!, seam),
          ),
        )
        .join(''),
    flags: () =>
      rows
        .slice(0, -1)
        .map((near, k) =>
          many(12, k + 3, ({ between }, i) => {
            // Odd rows shift by half a stone, so the joints do not line up from row to row.
            const x = l + (i - 3.5 + (k % 2) * 0.5) * step * 1.6;
            // The 3 on either side and the slightly shortened depth leave gaps, through which the
            // seam colour laid under flags shows as joints.
            return on.ground(
              x + 3,
              x + step * 1.6 - 3,
              near * 1.006,
              rows[k + 1]! * 0.994,
              mix(floor, seam, between(0, 0.55)),
            );
          }),
        )
        .join(''),
  }[laid];
  const base = skirting ?? shade(wall, 0.3);
  const ceiling = roof ?? shade(wall, 0.45);
  // The order matters. Ceiling and floor meet at eye level, paving and beams run past the walls,
  // then the side walls trim them, and the end wall with its skirting closes the middle. Put the
  // walls earlier and the floor would run over them.
  const drawing =
    rect(0, 0, WIDE, vy, down([shade(ceiling, 0.35), ceiling], 0, t)) +
    rect(0, vy, WIDE, HIGH - vy, down([shade(floor, 0.12), floor, shade(floor, 0.25)], b, HIGH)) +
    (laid === 'flags' ? rect(0, b, WIDE, HIGH - b, seam) : '') +
    paved() +
    (beams
      ? rows
          .slice(1, 9)
          .map((near, i) => (i % 2 ? '' : on.roof(l - 900, r + 900, near, near * 1.05, beams)))
          .join('')
      : '') +
    on.left(1, NEAR, t, b, shade(wall, 0.22)) +
    on.right(1, NEAR, t, b, shade(wall, 0.12)) +
    on.left(1, NEAR, b - 26, b, shade(base, 0.2)) +
    on.right(1, NEAR, b - 26, b, shade(base, 0.1)) +
    rect(l, t, r - l, b - t, wall) +
    rect(l, b - 26, r - l, 26, base);
  return { ...on, drawing, at, back: { l, t, r, b, vx, vy } };
}

/** The lines between the boards of a floor that begins at `y`. */
export const boards = (y: number, colour: string, { count = 9, spread = 300, width = 5 } = {}) => {
  // Rounding up makes the last line start at or beyond the right edge. count must be at least 2:
  // with 1 the gap is Infinity, and 0 * Infinity gives NaN in the path.
  const [gap, middle] = [Math.ceil(WIDE / (count - 1)), (count - 1) / 2];
  return times(count, i => line(`M${i * gap} ${y}L${(i - middle) * spread + WIDE / 2} ${HIGH}`, colour, width));
};

interface Pane {
  frame?: string;
  /** What is seen through it, drawn anywhere on the sheet. */
  view?: string;
  shape?: 'flat' | 'arch' | 'round';
  /** How many panes across and down. */
  bars?: [number, number];
  sill?: boolean;
}

/**
 * The arch springs at y + w / 2, so h should be no less than half of w. Its control points lie
 * above y, but the crown stays just inside: for y = 330 and w = 120 it reaches about 334.
 */
export const outline = (shape: Pane['shape'], x: number, y: number, w: number, h: number) =>
  shape === 'arch'
    ? `M${x} ${y + h}V${y + w / 2}C${x} ${y - w * 0.12} ${x + w} ${y - w * 0.12} ${x + w} ${y + w / 2}V${y + h}Z`
    : shape === 'round'
      ? circle(x + w / 2, y + h / 2, w / 2, h / 2)
      : box(x, y, w, h);

/** A window with the light that is outside. */
export function pane(
  x: number,
  y: number,
  w: number,
  h: number,
  glass: string,
  { frame = '#F2EAD8', view = '', shape = 'flat', bars = [2, 2], sill = true }: Pane = {},
) {
  const edge = Math.max(7, w * 0.045);
  // One outline serves the glass, the view, the bars and the frame line. The upright bars are made
  // far too long on purpose, and this clip cuts them to an arch or a circle.
  const clip = outline(shape, x, y, w, h);
  const dark = shade(frame, 0.3);
  return (
    fill(outline(shape, x - edge, y - edge, w + edge * 2, h + edge * 2), dark) +
    fill(clip, glass) +
    (view && group({ clip }, view)) +
    group(
      { clip },
      times(bars[0] - 1, i => rect(x + (w * (i + 1)) / bars[0] - edge * 0.35, y - w, edge * 0.7, h + w * 2, frame)),
      times(bars[1] - 1, i => rect(x, y + (h * (i + 1)) / bars[1] - edge * 0.35, w, edge * 0.7, frame)),
    ) +
    line(clip, frame, edge * 0.8) +
    (sill && shape !== 'round'
      ? rect(x - edge * 2.4, y + h + edge * 0.3, w + edge * 4.8, edge * 1.9, frame) +
        rect(x - edge * 1.8, y + h + edge * 2.2, w + edge * 3.6, edge * 0.8, dark)
      : '')
  );
}

interface Leaf {
  kind?: 'panels' | 'planks' | 'glass' | 'plain';
  frame?: string;
  /** What is seen where it stands open. */
  open?: string;
  arch?: boolean;
  knob?: string;
}

/** A door with its foot at `foot`. */
export function door(
  x: number,
  foot: number,
  w: number,
  h: number,
  colour: string,
  { kind = 'panels', frame, open, arch, knob = '#E8C25A' }: Leaf = {},
) {
  const edge = w * 0.09;
  const shape = arch ? 'arch' : 'flat';
  const [dark, pale] = [shade(colour, 0.3), mix(colour, '#FFFFFF', 0.14)];
  const top = foot - h;
  const clip = outline(shape, x, top, w, h);
  // All four are built and one is picked; a door that stands open shows none of them.
  const inner = {
    plain: '',
    planks:
      times(5, i => rect(x + (w * (i + 1)) / 6 - 2, top - 20, 4, h + 20, dark)) +
      rect(x, foot - h * 0.24, w, 12, dark) +
      rect(x, foot - h * 0.78, w, 12, dark),
    panels: [0.1, 0.56]
      .map(from =>
        [0.12, 0.56]
          .map(
            side =>
              rect(x + w * side, top + h * from, w * 0.32, h * 0.35, dark) +
              rect(x + w * side + 5, top + h * from + 5, w * 0.32 - 5, h * 0.35 - 5, pale),
          )
          .join(''),
      )
      .join(''),
    glass:
      rect(x + w * 0.14, top + h * 0.09, w * 0.72, h * 0.44, '#F6E2A8') +
      rect(x + w * 0.48, top + h * 0.09, w * 0.04, h * 0.44, colour) +
      rect(x + w * 0.14, top + h * 0.62, w * 0.72, h * 0.28, dark),
  }[kind];
  // The frame grows by edge at the sides and top but ends at the foot, so it has no threshold. An
  // open door fills the doorway with the open colour and hangs its leaf to the left of x, a third
  // of the width out and a little lower at the outer edge. A closed one gets its face and a knob
  // instead.
  return (
    fill(outline(shape, x - edge, top - edge, w + edge * 2, h + edge), frame ?? shade(colour, 0.45)) +
    fill(clip, open ?? colour) +
    (open
      ? fill(
          `M${x} ${top + (arch ? w * 0.3 : 0)}L${x - w * 0.34} ${top - h * 0.03 + (arch ? w * 0.3 : 0)}V${foot + h * 0.07}L${x} ${foot}Z`,
          colour,
        )
      : group({ clip }, inner) + fill(circle(x + w * 0.87, foot - h * 0.45, w * 0.035), knob))
  );
}
