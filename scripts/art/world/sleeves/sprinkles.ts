/*
 * Draws a dripping iced exclamation mark whose dot is a doughnut, both scattered with sugar. The
 * sugar on the stroke is clipped to its outline, while the doughnut's hole is a disc in the ground
 * colour, painted last to cover the sugar in the middle.
 */
import { circle } from '../../../../art/lib/path';
import { createDrawingRandom } from '../../../../art/lib/random';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [LEMON, ICING, DOUGH, ...SUGAR] = ['#FFDB3D', '#F23C8C', '#A8602C', '#FFFFFF', '#7FE3E0', '#3B3FC4'];

const STROKE =
  'M-204 -340C-210 -470 210 -470 204 -340L130 130C126 186 70 186 66 138C64 112 36 112 34 138V166C30 208 -24 208 -28 166V130C-30 104 -58 104 -60 130C-66 176 -124 176 -130 130Z';
const RING = circle(0, 0, 144);

/**
 * Places strands on rows 70 apart, shifting odd rows by 42, half the column step, to hide the
 * grid. Each call creates its own generator, so the two areas do not affect each other's draws.
 */
function strewn(left: number, top: number, right: number, bottom: number) {
  const random = createDrawingRandom(7);
  let all = '';
  for (let y = top, row = 0; y < bottom; y += 70, row++)
    for (let x = left + (row % 2) * 42; x < right; x += 84) {
      const angle = random.between(0, Math.PI);
      const [dx, dy] = [Math.cos(angle) * 17, Math.sin(angle) * 17];
      // The bound 3 matches the number of colours in SUGAR and must change with it.
      all += drawSvgLine(`M${x - dx} ${y - dy}L${x + dx} ${y + dy}`, 17, SUGAR[Math.floor(random.between(0, 3))]!);
    }
  return all;
}

export const drawSprinklesSongCover = () =>
  poster(
    LEMON,
    place(
      group(
        {},
        fill(STROKE, ICING),
        group({ clip: STROKE }, strewn(-190, -392, 210, 120)),
        place(
          group(
            {},
            fill(RING, DOUGH),
            fill(circle(0, -5, 122), ICING),
            strewn(-94, -80, 110, 100),
            fill(circle(0, 0, 44), LEMON),
          ),
          { y: 384 },
        ),
      ),
      { x: 500, y: 454, turn: 9, scale: 0.96 },
    ),
  );
