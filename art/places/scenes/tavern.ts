/*
 * Builds the markup for a tavern interior: small helpers each return a piece drawn at a given base
 * point, and the scene function joins them from back to front. Later pieces cover earlier ones, so
 * the order of the terms is the depth of the room. No random source is used; variation comes from
 * arithmetic on loop indexes, so equal inputs give equal markup. Sizes mostly scale by k, while
 * heights on the wall are shares of h.
 */
import { FLAME_DRAWING, INK_COLOUR, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { furniture, householdItems } from '../../creatures/kinds/household';
import { carriedThings } from '../../things/carried';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, drawRoomWindow, flatShape, put, roomOutlinedShape } from './walls';

const { lantern } = carriedThings;

/**
 * x and y are the bottom left corner. The rises of 0.5, 0.3 and 0.2 add up to high, and the width
 * comes to 0.32 of it, so a bottle 60 high is 19.2 wide.
 */
const bottle = (x: number, y: number, high: number, tone: string) =>
  roomOutlinedShape(
    `M${x} ${y}v${-high * 0.5}c0 ${-high * 0.14} ${high * 0.09} ${-high * 0.14} ${high * 0.1} ${-high * 0.3}v${-high * 0.2}h${high * 0.12}v${high * 0.2}c0 ${high * 0.16} ${high * 0.1} ${high * 0.16} ${high * 0.1} ${high * 0.3}v${high * 0.5}Z`,
    tone,
    3,
  );

/**
 * Here x is the middle of the base. The handle comes first so that the body hides its two ends,
 * and the foam goes on last, over the rim.
 */
const tankard = (x: number, y: number, k: number) =>
  roomOutlinedShape(`M${x + 15 * k} ${y - 26 * k}c${20 * k} -4 ${20 * k} ${22 * k} 0 ${20 * k}`, 'none', 5 * k) +
  roomOutlinedShape(`M${x - 16 * k} ${y}v${-34 * k}h${32 * k}v${34 * k}Z`, '#C8925A', 3) +
  roomOutlinedShape(
    `M${x - 19 * k} ${y - 34 * k}c-6 ${-14 * k} ${12 * k} ${-14 * k} ${15 * k} ${-8 * k}c6 ${-10 * k} ${22 * k} -8 ${24 * k} 0c${6 * k} 4 4 ${10 * k} -2 ${8 * k}Z`,
    '#FFF6E4',
    3,
  );

/**
 * Widths are fixed and only heights follow k, so the hearth stays 208 wide at any scale. Odd rows
 * of stones shift by 18 and are 6 narrower, which staggers the joints. The arch is drawn over the
 * stones, then the glow, flame and log inside it. The mantel's top is at 196 + 20 = 216 times k
 * above y, which is where the tankard and bottle stand.
 */
const hearth = (x: number, y: number, k: number) =>
  roomOutlinedShape(`M${x - 104} ${y}V${y - 196 * k}H${x + 104}V${y}Z`, '#8E8078', 4) +
  repeatDrawing(5, row =>
    repeatDrawing(
      4,
      i =>
        `<path d="M${x - 98 + i * 50 + (row % 2) * 18} ${y - 186 * k + row * 38 * k}h${44 - (row % 2) * 6}v${32 * k}h${(row % 2) * 6 - 44}Z" fill="${i % 2 === row % 2 ? '#A09084' : '#7E7068'}" fill-opacity="0.7"/>`,
    ),
  ) +
  roomOutlinedShape(`M${x - 66} ${y}V${y - 96 * k}Q${x} ${y - 158 * k} ${x + 66} ${y - 96 * k}V${y}Z`, '#2A1410', 4) +
  `<circle cx="${x}" cy="${y - 50 * k}" r="${120 * k}" fill="#FF9A3A" fill-opacity="0.22"/>` +
  `<g transform="translate(${x} ${y - 34 * k}) scale(${0.34 * k})">${FLAME_DRAWING}</g>` +
  roomOutlinedShape(`M${x - 56} ${y - 2}h112v${-13 * k}h-112Z`, '#5A3420', 3) +
  roomOutlinedShape(`M${x - 122} ${y - 196 * k}h244v${-20 * k}h-244Z`, '#6A4028', 4) +
  tankard(x - 70, y - 216 * k, 0.7 * k) +
  bottle(x + 44, y - 216 * k, 56 * k, '#3A7A5A');

/**
 * The dark ellipse is stroked 19 wide and the brown one 12 wide on the same path, so 3.5 of dark
 * edge shows on each side of the rim, times k.
 */
const wheel = (x: number, y: number, k: number) =>
  `<path d="M${x} -10V${y - 40 * k}M${x} ${y - 40 * k}L${x - 120 * k} ${y}M${x} ${y - 40 * k}L${x + 120 * k} ${y}" stroke="${INK_COLOUR}" stroke-width="${5 * k}"/>` +
  `<ellipse cx="${x}" cy="${y}" rx="${128 * k}" ry="${20 * k}" fill="none" stroke="${INK_COLOUR}" stroke-width="${19 * k}"/>` +
  `<ellipse cx="${x}" cy="${y}" rx="${128 * k}" ry="${20 * k}" fill="none" stroke="#7A4A2A" stroke-width="${12 * k}"/>` +
  repeatDrawing(7, i => {
    // Seven candles span 126 either side of the middle. The sine is 0 at both ends and 1 at the
    // fourth candle, so the row bows down along the front of the rim: offsets go from -6 to +12,
    // times k.
    const [cx, cy] = [x - 126 * k + i * 42 * k, y + Math.sin((i / 6) * Math.PI) * 18 * k - 6 * k];
    return (
      `<circle cx="${cx}" cy="${cy - 40 * k}" r="${30 * k}" fill="#FFD27A" fill-opacity="0.24"/>` +
      roomOutlinedShape(`M${cx - 6 * k} ${cy}v${-26 * k}h${12 * k}v${26 * k}Z`, '#F8ECD0', 2) +
      flatShape(`M${cx} ${cy - 52 * k}q${13 * k} ${17 * k} 0 ${26 * k}q${-13 * k} ${-9 * k} 0 ${-26 * k}Z`, '#FFE08A')
    );
  });

export const drawTavern: RoomDrawingFunction = ({ p }, { h, k }) => {
  const glass = ['#3A7A5A', '#A8483A', '#C8963A', '#5A6AA8', '#7A5A3A'];
  // The seed here is the shelf's own number, not the scene's. Heights fall between 60 and 89 times
  // k: on shelf 1 the first two are 73 and 80. Stepping the colour by 3 in a list of 5 keeps
  // neighbours different.
  const shelf = (y: number, seed: number) =>
    repeatDrawing(9, i => bottle(556 + i * 29, y, (60 + ((i * 37 + seed * 13) % 30)) * k, glass[(i * 3 + seed) % 5]!)) +
    roomOutlinedShape(`M540 ${y}H826v${10 * k}H540Z`, '#5A3420', 3);
  // y is the level of the table top's underframe; the legs reach 120 * s below it, and the chair
  // is placed at that same floor level.
  const table = (x: number, y: number, s: number) =>
    roomOutlinedShape(
      `M${x - 120 * s} ${y}h${26 * s}l${10 * s} ${120 * s}h${-22 * s}ZM${x + 94 * s} ${y}h${26 * s}l${-14 * s} ${120 * s}h${-22 * s}Z`,
      '#6A4028',
      3,
    ) +
    roomOutlinedShape(
      `M${x - 160 * s} ${y - 16 * s}H${x + 160 * s}L${x + 148 * s} ${y + 8 * s}H${x - 148 * s}Z`,
      '#A8703E',
      4,
    ) +
    tankard(x - 60 * s, y - 12 * s, s * 1.1) +
    tankard(x + 50 * s, y - 12 * s, s * 1.1) +
    put(furniture.chair(), x + 220 * s, y + 120 * s, 0.6 * s);
  // The ceiling beams narrow from 46 to 32 and lean towards the middle: the first runs from 60 at
  // the top to about 203 at the back wall, the last from 860 to about 747.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#B8844E', floor: '#7A4E30', ceiling: '#5A3824', boards: true }) +
      repeatDrawing(5, i =>
        flatShape(`M${60 + i * 200} -10h46L${(60 + i * 200 - 500) * 0.68 + 534} ${h * 0.14}h-32Z`, '#3E2416'),
      ) +
      roomOutlinedShape(`M160 ${h * 0.14}h26V${h * 0.64}h-26ZM814 ${h * 0.14}h26V${h * 0.64}h-26Z`, '#5A3420', 3) +
      drawRoomWindow(226, h * 0.24, 170, h * 0.16, p, '#4A2A1A') +
      shelf(h * 0.31, 1) +
      shelf(h * 0.42, 2) +
      hearth(286, h * 0.652, k) +
      roomOutlinedShape(`M500 ${h * 0.52}H850V${h * 0.67}H500Z`, '#7A4A2A', 4) +
      repeatDrawing(
        4,
        i =>
          `<path d="M${530 + i * 82} ${h * 0.545}h58v${h * 0.1}h-58Z" fill="none" stroke="${INK_COLOUR}" stroke-opacity="0.5" stroke-width="3"/>`,
      ) +
      roomOutlinedShape(`M484 ${h * 0.5}H866v${h * 0.024}H484Z`, '#B8804A', 4) +
      tankard(560, h * 0.5, 0.9 * k) +
      `<g transform="translate(452 ${h * 0.33}) scale(${0.24 * k})">${lantern}</g>` +
      wheel(500, h * 0.15, k) +
      put(householdItems.barrel(), 936, h * 0.76, 0.66 * k) +
      put(householdItems.barrel(), 860, h * 0.725, 0.5 * k) +
      table(230, h * 0.79, 0.95 * k),
    lamp: { x: 0.44, y: (h * 0.4) / 1000 },
    glow: '#FFD09A',
    isLamplit: true,
  };
};
