/*
 * Paints stars, mountains, mist and hills in a 900 by 600 frame, then passes them through two
 * masks in turn so that the left, right and bottom edges dissolve into transparency.
 */
import { drawHills, drawMist, drawMountains, drawStars } from '../../art/lib/scene';
import { gradientFillBetween, group, path, stop, wrapInSvg } from '../../art/lib/svg';

/**
 * In a mask, black hides the drawing and white shows it.
 */
const clear = '#000000';
const seen = '#FFFFFF';

/** The hills fade into the background colour, which fills the rest of a wide window. */
export function drawPageBackground(): string {
  const frame = { width: 900, height: 600 };
  const all = 'M0 0H900V600H0Z';
  const fading = [clear, '#1C1C1C', '#808080', '#E3E3E3', seen];
  // The left fade runs from 0 to 0.3 and the right one from 0.7 to 1, so across 900 units the land
  // is at full strength from 270 to 630.
  const sides = [0, 1].flatMap(end =>
    (end ? fading.toReversed() : fading).map((grey, i) => stop((end ? 0.7 : 0) + i * 0.075, grey)),
  );
  const foot = [stop(0, seen), ...fading.toReversed().map((grey, i) => stop(0.7 + i * 0.075, grey))];
  const hidden = (drawing: string, mask: string) => group({ mask }, drawing);
  const land = group(
    {},
    drawStars(frame, { seed: 8, count: 40, below: 0.7 }),
    drawMountains(frame, { seed: 14, y: 430, rise: 190, colour: '#2E1B6B', haze: '#4A2F96' }),
    drawMist(frame, { y: 430, colour: '#8C5FE0', opacity: 0.25 }),
    drawHills(frame, { seed: 5, y: 540, rise: 80, colour: '#1D1148' }),
  );
  const inLine = hidden(land, path(all, { fill: gradientFillBetween(sides, 0, 0, 900, 0) }));
  return wrapInSvg(900, 600, hidden(inLine, path(all, { fill: gradientFillBetween(foot, 0, 0, 0, 600) })));
}
