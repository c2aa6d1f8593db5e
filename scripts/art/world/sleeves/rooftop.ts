/*
 * Draws a house with a party hat for a roof and a mirror ball on its tip, with streamers around
 * it. The hat and ball outlines serve twice, as filled shapes and as clips, so stripes and tiles
 * can overshoot them and still end at the edge.
 */
import { box, circle, sparkPath } from '../../../../art/lib/path';
import { drawSvgLine, fill, group } from '../../../../art/lib/svg';
import { poster } from './flat';

const [PINK, HOUSE, DARK, GOLD, WHITE] = ['#F2447E', '#2B1450', '#4A2A7A', '#FFD02E', '#FFF6EA'];

const HAT = 'M170 610L500 190L830 610Z';
const BALL = circle(500, 176, 122);
const panes = [690, 840].flatMap(y => [290, 600].map(x => box(x, y, 110, 96))).join('');

/**
 * Selects every third cell of a 6 by 6 grid, in diagonals, because adding the row number shifts
 * the pattern by one in each row. Cell 7 (row 1, column 1) gives 7 + 1 = 8, remainder 2. Only
 * remainders 0 and 1 are drawn, so such cells stay white.
 */
const tiles = (first: number, colour: string) =>
  fill(
    Array.from({ length: 36 }, (_, i) => i)
      .filter(i => (i + Math.floor(i / 6)) % 3 === first)
      .map(i => box(350 + (i % 6) * 50, 50 + Math.floor(i / 6) * 50, 50, 50))
      .join(''),
    colour,
  );
const streamers: [number, number, string][] = [
  [120, 180, GOLD],
  [230, 330, WHITE],
  [90, 460, HOUSE],
  [880, 170, WHITE],
  [770, 320, GOLD],
  [910, 470, HOUSE],
];

export const drawRooftopSongCover = () =>
  poster(
    PINK,
    streamers.map(([x, y, colour]) => drawSvgLine(`M${x} ${y}q20 -34 40 0t40 0`, 20, colour)).join(''),
    fill('M220 600H780V1000H220Z', HOUSE),
    fill(panes, DARK),
    fill(HAT, GOLD),
    group({ clip: HAT }, drawSvgLine('M140 470L560 640M260 300L760 520M330 150L760 350', 62, WHITE)),
    drawSvgLine('M176 610H824', 50, HOUSE),
    fill(BALL, WHITE),
    group(
      { clip: BALL },
      tiles(0, '#B79BE8'),
      tiles(1, '#FF9CC0'),
      drawSvgLine(
        'M378 100H622M378 150H622M378 200H622M378 250H622M400 54V298M450 54V298M500 54V298M550 54V298M600 54V298',
        7,
        HOUSE,
      ),
    ),
    fill(sparkPath(590, 92, 84, 0.2), GOLD),
  );
