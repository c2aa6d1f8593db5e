/*
 * Stands a clothes iron on its heel like a rocket, with a cloud beside it and a flag at its tip.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [ORANGE, STEEL, SHADE, INK, RED, WHITE] = ['#FF8A3C', '#E4ECF2', '#9AB0BE', '#2A2A3A', '#E02E3A', '#FFFFFF'];

/**
 * Drawn lying flat with the tip towards positive x.
 */
const iron = group(
  {},
  fill('M-330 0C-330 -130 -310 -210 -240 -210H60C240 -210 390 -120 440 0Z', RED),
  fill('M-330 -60C-326 -90 -322 -110 -316 -130H250C330 -100 396 -56 424 -20L440 0H-330Z', '#B01E2E'),
  fill('M-340 0H440C456 0 460 56 440 56H-340Z', STEEL) + fill(box(-340, 32, 790, 24), SHADE),
  drawSvgLine('M-220 -200V-330C-220 -380 -190 -400 -140 -400H110C190 -400 220 -340 230 -180', 62, INK),
  fill(circle(-40, -150, 44), WHITE) + drawSvgLine('M-40 -150L-14 -174', 13, INK),
);

/**
 * Turning by -90 points the tip up and puts the heel near 600 + 340 * 0.98 = 933, so the floor
 * painted last at 930 covers its edge.
 */
export const drawOldIronSongCover = () =>
  poster(
    ORANGE,
    fill(`${circle(130, 250, 60)}${circle(210, 220, 80)}${circle(300, 256, 60)}${box(74, 250, 282, 66, 33)}`, WHITE),
    drawSvgLine('M700 170V40', 17, INK) + fill('M708 36H890L844 88L890 140H708Z', RED),
    place(iron, { x: 690, y: 600, turn: -90, scale: 0.98 }),
    fill('M0 930H1000V1000H0Z', INK),
  );
