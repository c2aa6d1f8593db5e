/*
 * Draws a walking figure and a flapping bat, and holds word lists for people and arrivals. Both
 * shapes are built in fixed local units around an origin; place then positions and scales the
 * finished shape.
 */
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import { drawLine, fill } from './placeDrawing';

export const PERSON_WORDS =
  'somebody someone person figure man woman lady girl boy child kid stranger ghost alien something';
export const ARRIVAL_VERBS = 'com walk appear enter step go run climb crawl sneak arriv jump stand cross';

export function drawSilhouette(
  x: number,
  foot: number,
  high: number,
  { seconds = 0, colour = '#140C14', flip = false, isStill = false } = {},
) {
  // A full stride lasts about 1.05 seconds (2π / 6). A still figure gets 0.12, since 0 would lay
  // both legs on one line.
  const step = isStill ? 0.12 : Math.sin(seconds * 6);
  const [hip, knee] = [-480, -240];
  const leg = (way: number) =>
    drawLine(
      `M0 ${hip}L${way * 70 + 16} ${knee - Math.abs(way) * 10}L${way * 150} ${-16 - Math.max(0, way) * 30}h46`,
      colour,
      74,
    );
  const arm = (way: number) => drawLine(`M6 -800L${way * 90} -620L${way * 120 + 50} -470`, colour, 56);
  // The head's top is at -950 - 84 = -1034, so high / 1034 makes the figure high units tall.
  return place(
    leg(step) +
      leg(-step) +
      arm(-step * 0.8) +
      arm(step * 0.8) +
      fill('M-92 -840C-92 -900 92 -900 92 -840L74 -440H-74Z', colour) +
      fill(circle(10, -950, 72, 84), colour),
    { x, y: foot - Math.abs(step) * high * 0.02, scale: high / 1034, flip },
  );
}

/**
 * The wing tips lie 120 units from the middle, so size is the length of one wing, not the span.
 */
export const drawBat = (x: number, y: number, size: number, beat: number, colour: string) =>
  place(
    fill(
      `M0 -12C-30 ${-60 * beat} -80 ${-50 * beat} -120 ${-30 * beat}C-90 ${-10 * beat} -80 10 -70 14C-50 0 -34 8 -24 20Q0 44 24 20C34 8 50 0 70 14C80 10 90 ${-10 * beat} 120 ${-30 * beat}C80 ${-50 * beat} 30 ${-60 * beat} 0 -12Z`,
      colour,
    ) + fill('M-14 -4L-16 -30L-4 -14H4L16 -30L14 -4Z', colour),
    { x, y, scale: size / 120 },
  );
