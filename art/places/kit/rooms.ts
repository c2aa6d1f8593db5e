/*
 * Draws floors, windows and doors for rooms and house fronts as strings of SVG. Windows and doors
 * share one outline function, which gives the frame, the surface and the clipping shape the same
 * form. Their parts are painted from back to front: frame, surface, contents cut to the opening,
 * then the details on top.
 */
import { mix, shade } from '../../lib/colour';
import { box, circle } from '../../lib/path';
import { group } from '../../lib/svg';
import { drawLine, drawRepeatedly, fill, PLACE_HEIGHT, PLACE_WIDTH, rect } from './placeDrawing';

export const drawFloorboards = (y: number, colour: string, { count = 9, spread = 300, width = 5 } = {}) => {
  // With nine lines the gap is 125, and the outer lines run from x = 0 to -700 and from 1000 to
  // 1700, so that the floor spreads towards the viewer. `count` must be at least 2, or the gap is
  // infinite.
  const [gap, middle] = [Math.ceil(PLACE_WIDTH / (count - 1)), (count - 1) / 2];
  return drawRepeatedly(count, i =>
    drawLine(`M${i * gap} ${y}L${(i - middle) * spread + PLACE_WIDTH / 2} ${PLACE_HEIGHT}`, colour, width),
  );
};

interface Pane {
  frame?: string;
  view?: string;
  shape?: 'flat' | 'arch' | 'round';
  /**
   * Numbers of panes across and down; [2, 2] draws one upright and one crossbar, and 1 draws none
   * in that direction.
   */
  bars?: [number, number];
  sill?: boolean;
}

/**
 * The control points of the arch lie above the box, but the curve itself stays inside: at a width
 * of 100 its top is 3.5 below `y`. The arch takes half the width in height, so `h` should not be
 * less than that.
 */
const outline = (shape: Pane['shape'], x: number, y: number, w: number, h: number) =>
  shape === 'arch'
    ? `M${x} ${y + h}V${y + w / 2}C${x} ${y - w * 0.12} ${x + w} ${y - w * 0.12} ${x + w} ${y + w / 2}V${y + h}Z`
    : shape === 'round'
      ? circle(x + w / 2, y + h / 2, w / 2, h / 2)
      : box(x, y, w, h);

export function drawWindow(
  x: number,
  y: number,
  w: number,
  h: number,
  glass: string,
  { frame = '#F2EAD8', view = '', shape = 'flat', bars = [2, 2], sill = true }: Pane = {},
) {
  // The minimum of 7 keeps the frame of a small window visible.
  const edge = Math.max(7, w * 0.045);
  const clip = outline(shape, x, y, w, h);
  const dark = shade(frame, 0.3);
  return (
    fill(outline(shape, x - edge, y - edge, w + edge * 2, h + edge * 2), dark) +
    fill(clip, glass) +
    (view && group({ clip }, view)) +
    group(
      { clip },
      drawRepeatedly(bars[0] - 1, i =>
        rect(x + (w * (i + 1)) / bars[0] - edge * 0.35, y - w, edge * 0.7, h + w * 2, frame),
      ),
      drawRepeatedly(bars[1] - 1, i => rect(x, y + (h * (i + 1)) / bars[1] - edge * 0.35, w, edge * 0.7, frame)),
    ) +
    drawLine(clip, frame, edge * 0.8) +
    (sill && shape !== 'round'
      ? rect(x - edge * 2.4, y + h + edge * 0.3, w + edge * 4.8, edge * 1.9, frame) +
        rect(x - edge * 1.8, y + h + edge * 2.2, w + edge * 3.6, edge * 0.8, dark)
      : '')
  );
}

interface Leaf {
  kind?: 'panels' | 'planks' | 'glass' | 'plain';
  frame?: string;
  /**
   * Colour seen through the open doorway. When it is set, the leaf swings out to the left as a
   * plain slanted shape, without its inner pattern or knob.
   */
  open?: string;
  arch?: boolean;
  knob?: string;
}

export function drawDoor(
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
  // The door is placed by its foot, and the frame has no lower edge, so that the opening stands
  // directly on the ground.
  const top = foot - h;
  const clip = outline(shape, x, top, w, h);
  const inner = {
    plain: '',
    planks:
      drawRepeatedly(5, i => rect(x + (w * (i + 1)) / 6 - 2, top - 20, 4, h + 20, dark)) +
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
