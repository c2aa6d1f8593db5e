/*
 * Draws a violin with two crossed bows over it. The neck is passed before the body, which covers
 * their overlap, and the bows come last.
 */
import { box } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [RED, WOOD, DARK, HAIR, INK] = ['#C21E3C', '#F2933A', '#B85A1E', '#FFF6E4', '#2A1018'];
/**
 * The right half of this outline is repeated in the cover as the dark side, where closing the path
 * draws a straight line down the middle. Change both together, or the shading no longer meets the
 * edge.
 */
const body =
  'M0 -330C150 -340 210 -250 196 -150C186 -80 120 -70 120 0C120 70 230 90 236 210C240 340 130 400 0 400C-130 400 -240 340 -236 210C-230 90 -120 70 -120 0C-120 -70 -186 -80 -196 -150C-210 -250 -150 -340 0 -330Z';
/**
 * Laid out upright around its origin, so both copies cross at the middle of the violin.
 */
const bow =
  drawSvgLine('M0 -520C50 -200 50 200 0 500', 26, INK) +
  drawSvgLine('M-14 -500V480', 13, HAIR) +
  fill(box(-34, 400, 60, 90, 12), INK) +
  fill(box(-22, -530, 40, 50, 10), INK);

export const drawSecondViolinSongCover = () =>
  poster(
    RED,
    fill(`${box(466, 20, 68, 200, 20)}${box(440, 40, 120, 26, 13)}${box(440, 90, 120, 26, 13)}`, INK),
    place(
      fill(body, WOOD) +
        fill(
          'M0 -330C150 -340 210 -250 196 -150C186 -80 120 -70 120 0C120 70 230 90 236 210C240 340 130 400 0 400Z',
          DARK,
        ),
      {
        x: 500,
        y: 500,
        scale: 1.04,
      },
    ),
    drawSvgLine('M410 470C380 520 440 580 406 640M590 470C620 520 560 580 594 640', 22, INK),
    place(bow, { x: 500, y: 500, turn: 45 }) + place(bow, { x: 500, y: 500, turn: -45, flip: true }),
  );
