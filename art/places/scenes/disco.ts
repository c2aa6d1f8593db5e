/*
 * Draws a disco as layers of SVG over a room shell: a tiled floor in perspective, speakers, light
 * beams and a mirror ball. The colours are fixed, so the palette passed in is not read. The
 * returned light shares the ball's centre and moves with it.
 */
import { darkenColour, INK_COLOUR, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import type { RoomDrawingFunction } from './walls';
import { drawRoomShell, flatShape, roomOutlinedShape } from './walls';

const LIGHTS = ['#FF4FA8', '#38D6FF', '#FFD84A', '#8A5BFF', '#4AF0A0'];
const [ACROSS, ROWS] = [9, 5];

export const drawDisco: RoomDrawingFunction = (_, { h }) => {
  const [left, right, low, foot] = [160, 840, h * 0.64, h + 10];
  // The power packs the rows together at the back: with `h` at 1000 the first is about 28 high and
  // the last about 111. The floor ends 10 below the picture.
  const down = (row: number) => low + (foot - low) * (row / ROWS) ** 1.6;
  // The spread grows evenly with `y`, so tile edges run straight from one row into the next.
  const at = (part: number, y: number) => {
    const wide = 1 + ((y - low) / (foot - low)) * 0.9;
    return 500 + (left + (right - left) * part - 500) * wide * 1.3;
  };
  const floor = repeatDrawing(ROWS * ACROSS, i => {
    const [row, column] = [Math.floor(i / ACROSS), i % ACROSS];
    const [y, next] = [down(row), down(row + 1)];
    const [a, b] = [column / ACROSS, (column + 1) / ACROSS];
    const tone = darkenColour(LIGHTS[(row * 3 + column * 2) % LIGHTS.length]!, (row + column) % 2 ? 0.5 : 0.12);
    return `<path d="M${at(a, y)} ${y}H${at(b, y)}L${at(b, next)} ${next}H${at(a, next)}Z" fill="${tone}" stroke="#1C1030" stroke-width="4"/>`;
  });
  const beams = repeatDrawing(6, i => {
    // The remainder scatters the landing points (60, 400, 740, 180, 520, 860), which makes the
    // beams cross.
    const [x, end] = [110 + i * 156, 60 + ((i * 340) % 900)];
    const tone = LIGHTS[i % LIGHTS.length]!;
    return `<path d="M${x - 8} 0H${x + 8}L${end + 80} ${h * 0.76}H${end - 80}Z" fill="${tone}" opacity="0.26"/><path d="M${x - 20} -6h40l-7 32h-26Z" fill="#2A2238" stroke="${INK_COLOUR}" stroke-width="3"/>`;
  });
  const [x, y, r] = [500, h * 0.17, 66];
  const mirrors = repeatDrawing(49, i => {
    const [across, along] = [(i % 7) - 3, Math.floor(i / 7) - 3];
    // Each row of mirrors is as wide as the ball at that height: about 36 at the top and bottom,
    // 66 in the middle. The lower bound of zero keeps the root from failing if rows are added.
    const wide = Math.sqrt(Math.max(0, 1 - (along / 3.6) ** 2)) * r;
    const tone = lightenColour(LIGHTS[(i * 3) % LIGHTS.length]!, i % 3 ? 0.55 : 0.85);
    return `<path d="M${x + (across / 3.6) * wide - wide * 0.12} ${y + along * 17 - 7}h${wide * 0.24}v14h${-wide * 0.24}Z" fill="${tone}"/>`;
  });
  const speaker = (at: number) =>
    roomOutlinedShape(`M${at - 62} ${h * 0.7}v${-h * 0.27}h124v${h * 0.27}Z`, '#2A2238', 4) +
    repeatDrawing(
      2,
      i =>
        `<circle cx="${at}" cy="${h * (0.49 + i * 0.13)}" r="${26 + i * 14}" fill="#4A4062" stroke="${INK_COLOUR}" stroke-width="4"/><circle cx="${at}" cy="${h * (0.49 + i * 0.13)}" r="${9 + i * 5}" fill="#1A1428"/>`,
    );
  // The beams follow the speakers so that their see-through light falls across them.
  return {
    drawing:
      drawRoomShell(h / 1000, { wall: '#43286E', floor: '#2A1848', ceiling: '#1E1238' }) +
      floor +
      speaker(92) +
      speaker(908) +
      beams +
      flatShape(`M${x - 3} -10h6V${y - r}h-6Z`, '#C8C0D8') +
      `<circle cx="${x}" cy="${y}" r="${r}" fill="#8C86A8" stroke="${INK_COLOUR}" stroke-width="4"/>${mirrors}`,
    lamp: { x: 0.5, y: y / 1000 },
    glow: '#F07AE0',
    isLamplit: true,
  };
};
