/*
 * Draws a mouth holding a ticket marked with a seven. The ticket is passed after the upper lip and
 * the dark opening but before the lower lip, so it appears held between them.
 */
import { drawLettering } from '../../../../art/lib/letters';
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [RED, LIPS, DARK, PAPER, INK] = ['#FFD9CF', '#D8122E', '#7A0A1E', '#FFF9EA', '#2A1A2E'];

const seven = drawLettering('7', LIPS, { weight: 7 });
/**
 * The notches are discs in the cover's ground colour, not holes. They work because the ticket's
 * ends reach beyond the lips and lie on that ground.
 */
const ticket = group(
  {},
  fill(box(-400, -96, 800, 192, 18), PAPER),
  fill(`${circle(-400, 0, 30)}${circle(400, 0, 30)}`, RED),
  drawSvgLine('M190 -70V70', 9, INK),
  drawSvgLine('M-320 -40H-190M-320 0H-220M-320 40H-176', 13, INK),
  place(seven.drawing, { x: 252, y: -56, scale: 3.2 }),
);

export const drawSnowLineSongCover = () =>
  poster(
    RED,
    fill('M190 500C300 330 400 270 500 330C600 270 700 330 810 500C700 560 300 560 190 500Z', LIPS),
    fill('M220 500C340 460 660 460 780 500C660 560 340 560 220 500Z', DARK),
    place(ticket, { x: 500, y: 510, turn: -7 }),
    fill('M250 560C360 600 640 580 760 516C700 700 600 760 500 760C400 760 310 700 250 560Z', LIPS),
    drawSvgLine('M400 690Q500 730 590 680', 17, '#FF8A8A'),
  );
