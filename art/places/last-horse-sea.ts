/*
 * Builds sand, wind lines, waves and seaweed as strings of SVG paths for other scenes to combine.
 */
import { drawLine, drawManyRandomly, drawRepeatedly, fill } from './kit/placeDrawing';

const [INK, SEA] = ['#0F2430', '#4A7078'];

export const drawSand = (y: number, colour = INK, count = 70) =>
  drawManyRandomly(count, 3, ({ between }, i) => {
    // The power crowds the strokes near the top and spreads them below: halfway through the count,
    // t is about 0.38. Strokes further down are also longer.
    const t = (i / count) ** 1.4;
    const [x, long] = [between(-100, 900), between(60, 240) * (0.5 + t)];
    return fill(
      `M${x} ${y + t * (1778 - y)}q${long / 2} ${-4 - t * 9} ${long} 0q${-long / 2} ${4 + t * 7} ${-long} 0Z`,
      colour,
    );
  });
export const drawWindLines = (to: number) =>
  drawManyRandomly(34, 6, ({ between }, i) =>
    fill(
      `M-40 ${30 + (i * to) / 34}Q${between(200, 600)} ${20 + (i * to) / 34} ${between(500, 1040)} ${34 + (i * to) / 34}Q${between(200, 500)} ${34 + (i * to) / 34} -40 ${40 + (i * to) / 34}Z`,
      SEA,
      { opacity: 0.5 },
    ),
  );
export const drawWaves = (
  from: number,
  count: number,
  step: number,
  pale: string,
  deep: string,
  crest: string,
  seconds: number,
) =>
  drawRepeatedly(count, i => {
    // Eight repeats of 180 units span 1440, so even a row starting at -350 ends at 1090, past a
    // picture 1000 wide. Odd rows shift by half a wave.
    const way = `M${-200 + 60 * Math.sin(seconds * 1.6 + i * 1.4) - (i % 2) * 90} ${from + i * step}${'q45 -34 90 0t90 0'.repeat(8)}`;
    return fill(`${way}V1800H-200Z`, i % 2 ? pale : deep) + drawLine(way, crest, 7);
  });
export const drawSeaweed = (x: number, y: number, h: number) =>
  drawRepeatedly(5, i =>
    drawLine(
      `M${x + i * 14} ${y}q${i % 2 ? 30 : -30} ${h * 0.4} ${i % 2 ? -8 : 8} ${h * (0.7 + i * 0.08)}`,
      '#2E5A50',
      11,
    ),
  );
