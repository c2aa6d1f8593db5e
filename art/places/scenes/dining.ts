/*
 * Draws a restaurant room as one SVG string, from the back wall to the hanging lamps, and returns
 * it with the position and colour of its light. One table setting is reused at two scales, smaller
 * and higher up for the far tables, larger and lower for the near ones. Horizontal positions run
 * from 0 to 1000, while heights are shares of `h`.
 */
import { darkenColour, INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, drawRoomWindow, flatShape, roomOutlinedShape } from './walls';

/**
 * `x` is the middle of the table and `y` the floor under it. Outline widths of 3 do not scale with
 * `s`, so they stay equal on near and far tables.
 */
const laid = (x: number, y: number, s: number, tone: string) => {
  // Multiplying each sideways step by `side` mirrors the chair.
  const chair = (side: 1 | -1) =>
    roomOutlinedShape(
      `M${x + side * 150 * s} ${y - 30 * s}v${-190 * s}q${side * 36 * s} ${-26 * s} ${side * 64 * s} 0v${190 * s}Z`,
      tone,
      3,
    ) +
    flatShape(
      `M${x + side * 156 * s} ${y}v${-40 * s}h${side * 12 * s}v${40 * s}ZM${x + side * 198 * s} ${y}v${-40 * s}h${side * 12 * s}v${40 * s}Z`,
      darkenColour(tone, 0.4),
    );
  const glass = (at: number) =>
    `<path d="M${x + at * s} ${y - 186 * s}v${26 * s}m${-9 * s} 0h${18 * s}" stroke="#E8F4FA" stroke-width="${4 * s}"/>` +
    flatShape(
      `M${x + (at - 12) * s} ${y - 216 * s}h${24 * s}q0 ${32 * s} ${-12 * s} ${34 * s}q${-12 * s} ${-2 * s} ${-12 * s} ${-34 * s}Z`,
      '#B8344A',
    );
  // Chairs come first so the cloth can cover them, and the candle and glasses follow the table top
  // they stand on. The flame ends 205 `s` above the floor, just inside the candle's top at 206
  // `s`.
  return (
    chair(-1) +
    chair(1) +
    roomOutlinedShape(
      `M${x - 118 * s} ${y}L${x - 128 * s} ${y - 156 * s}H${x + 128 * s}L${x + 118 * s} ${y}Z`,
      '#FBF6EC',
      3,
    ) +
    repeatDrawing(
      4,
      i =>
        `<path d="M${x + (-84 + i * 56) * s} ${y - 150 * s}l${(i - 1.5) * 3 * s} ${148 * s}" stroke="#D8CCBC" stroke-width="${5 * s}"/>`,
    ) +
    `<ellipse cx="${x}" cy="${y - 158 * s}" rx="${134 * s}" ry="${17 * s}" fill="#FFFFFF" stroke="${INK_COLOUR}" stroke-width="3"/>` +
    flatShape(`M${x - 7 * s} ${y - 160 * s}v${-46 * s}h${14 * s}v${46 * s}Z`, '#FFF4D8') +
    flatShape(
      `M${x} ${y - 236 * s}c${12 * s} ${15 * s} ${9 * s} ${28 * s} 0 ${31 * s}c${-9 * s} ${-3 * s} ${-12 * s} ${-16 * s} 0 ${-31 * s}Z`,
      '#FFB03A',
    ) +
    glass(-56) +
    glass(56)
  );
};

const restaurant: RoomDrawingFunction = ({ p }, { h, k }) => {
  const low = h * 0.64;
  const lampAt = (x: number) =>
    `<path d="M${x} -10V${h * 0.15}" stroke="${INK_COLOUR}" stroke-width="4"/>` +
    roomOutlinedShape(`M${x - 40} ${h * 0.19}q40 ${-h * 0.07} 80 0Z`, '#D8A44A', 3) +
    flatShape(`M${x - 28} ${h * 0.19}h56v7h-56Z`, '#FFF2C0');
  // The curtains follow the window to cover its two edges. The returned light sits at 0.24 of the
  // height, under the middle lamp's rim at 0.19, and is divided by 1000 because it is not in
  // drawing units.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#8E4A42', floor: '#9A6A46', ceiling: '#E8D2B0', boards: true }) +
      drawRoomWindow(330, h * 0.2, 340, h * 0.25, p, '#E8D0A0') +
      [292, 650]
        .map(x =>
          roomOutlinedShape(
            `M${x} ${h * 0.17}h58q6 ${h * 0.16} -8 ${h * 0.34}h-42q-14 ${-h * 0.16} -8 ${-h * 0.34}Z`,
            '#C89A52',
            3,
          ),
        )
        .join('') +
      [205, 745]
        .map(
          x =>
            roomOutlinedShape(`M${x} ${h * 0.25}h56v${h * 0.1}h-56Z`, '#E0B85A', 4) +
            flatShape(`M${x + 9} ${h * 0.25 + 9}h38v${h * 0.1 - 18}h-38Z`, '#4A6A7A'),
        )
        .join('') +
      laid(262, low + h * 0.015, 0.5 * k, '#A83246') +
      laid(738, low + h * 0.015, 0.5 * k, '#A83246') +
      laid(66, h * 0.79, 0.86 * k, '#A83246') +
      laid(940, h * 0.79, 0.86 * k, '#A83246') +
      [262, 500, 738].map(lampAt).join(''),
    lamp: { x: 0.5, y: (h * 0.24) / 1000 },
    glow: p.glow,
  };
};

export const diningRoomScenes = { restaurant } satisfies Record<string, RoomDrawingFunction>;
