/*
 * Draws a frying pan with an egg that has two yolks, one awake and one asleep. The handle starts
 * inside the pan's disc and is passed first, so the pan hides its inner end.
 */
import { circle, parsePathPoints, smooth } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SKY, PAN, WHITE, SUN, INK] = ['#5FC0EE', '#182A4A', '#FFFDF6', '#FFA51F', '#5A2410'];

/**
 * The face is drawn around the yolk's own centre and comes last, so that it lies on top and tilts
 * with it.
 */
const yolk = (face: string) =>
  group({}, fill(circle(0, 0, 132), SUN), drawSvgLine('M-92 -40C-80 -72 -58 -90 -30 -98', 18, WHITE), face);
const awake = fill(circle(-40, -6, 15, 20) + circle(44, -6, 15, 20), INK) + drawSvgLine('M-30 42Q2 72 34 42', 13, INK);
const asleep = drawSvgLine('M-60 0Q-40 20 -20 0M24 0Q44 20 64 0M-10 48H14', 13, INK);

export const drawSunrisesSongCover = () =>
  poster(
    SKY,
    drawSvgLine('M760 760L1040 1040', 104, PAN),
    fill(circle(470, 470, 420), PAN),
    fill(
      smooth(
        parsePathPoints(
          '170 400, 250 230, 420 220, 560 150, 730 250, 760 420, 810 560, 700 720, 540 700, 400 780, 240 720, 210 560',
        ),
      ),
      WHITE,
    ),
    place(yolk(awake), { x: 580, y: 366, turn: 6 }),
    place(yolk(asleep), { x: 372, y: 560, turn: -12 }),
  );
