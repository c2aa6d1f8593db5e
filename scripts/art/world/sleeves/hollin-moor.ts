/*
 * Sets three lanterns shaped like musical notes on a rising staircase, one per step.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [NIGHT, STAIR, LIT, GLOW, PAPER] = ['#5B35D5', '#1D1046', '#FFD23F', '#FF8A3D', '#FFF6E0'];

const lantern = group(
  {},
  drawSvgLine('M96 0V-330', 26, PAPER),
  fill('M84 -340C120 -250 210 -240 190 -120C176 -180 130 -190 109 -200V-340Z', PAPER),
  fill(circle(0, 0, 122, 96), LIT),
  drawSvgLine('M-52 -84Q-92 0 -52 84M0 -94V94M52 -84Q92 0 52 84', 12, GLOW),
  fill(box(-44, 84, 88, 26, 8), PAPER),
);

/**
 * Lantern spacing must match the stairs, 330 across and 170 up. The first base ends near 748 + 110
 * * 0.98 = 856, just above its step at 860.
 */
export const drawHollinMoorSongCover = () =>
  poster(
    NIGHT,
    fill('M0 1000V860H330V690H660V520H1000V1000Z', STAIR),
    [0, 1, 2].map(i => place(lantern, { x: 136 + i * 330, y: 748 - i * 170, scale: 0.98 })).join(''),
  );
