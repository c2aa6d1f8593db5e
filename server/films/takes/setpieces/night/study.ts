/*
 * Paints the office that other drawings can be put in front of: wall, panelling, floor, window,
 * bookcase and cabinet, from the back to the front. The clock is needed only for the red light on
 * the window, which does not fade but jumps between an opacity of 0 and 0.24 about every 1.4
 * seconds. The slats are painted after it and so stay dark.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, many, mix, type Point, place, rect, times } from '../../kit';

/** The room of a detective. */

/** The city behind blinds, and its light in stripes on all that is in the room. */
const blinds = (x: number, y: number, w: number, h: number, now: number) =>
  rect(x - 14, y - 14, w + 28, h + 28, '#1A1420', 4) +
  rect(x, y, w, h, beam(['#2A3A6E', '#5A6AA8', '#C88A6A'], 0, y, 0, y + h)) +
  many(6, 3, ({ between }, i) =>
    fill(`M${x + i * (w / 6)} ${y + h}V${y + h - between(0.3, 0.8) * h}h${w / 6 - 4}V${y + h}Z`, '#1A2244'),
  ) +
  disc(x + w * 0.72, y + h * 0.24, 26, '#F8F0D0') +
  rect(x, y, w, h, '#E8503E', 0, { opacity: 0.12 + 0.12 * Math.sign(Math.sin(now * 2.2)) }) +
  times(Math.floor(h / 30), i => rect(x - 6, y + i * 30, w + 12, 15, '#2E2638'));

export const study = (now: number) =>
  rect(-1400, -1400, 2800, 1700, beam(['#2E2A3E', '#5A4A50', '#443844'], 0, -700, 0, 240)) +
  rect(-1400, 60, 2800, 180, '#4A2E2A') +
  times(24, i => rect(-1380 + i * 120, 78, 100, 140, '#5A3A32', 4)) +
  rect(-1400, 236, 2800, 1300, beam(['#5E4038', '#2A1C22'], 0, 236, 0, 700)) +
  blinds(-180, -360, 340, 330, now) +
  rect(-430, -330, 170, 400, '#3A2622', 6) +
  times(3, i => rect(-418, -316 + i * 130, 146, 116, '#1E1418')) +
  many(18, 6, ({ between }, i) => {
    // The height is taken off the top edge, so that books of any height stand on one line, 130
    // lower for each row of six.
    const h = between(70, 104);
    return rect(
      -412 + (i % 6) * 23,
      -204 + Math.floor(i / 6) * 130 - h,
      20,
      h,
      ['#8A3A34', '#3A5A6A', '#B88A4A', '#4A6A4A'][i % 4]!,
      2,
    );
  }) +
  place(
    rect(-40, -120, 80, 240, '#4E5A60', 6) +
      times(3, i => rect(-32, -110 + i * 78, 64, 68, '#606E74', 4) + rect(-12, -80 + i * 78, 24, 8, '#C8B078', 3)),
    { x: 352, y: 120 },
  );

/**
 * Mixes both coordinates by the same part: a quarter of the way from 0, 10 to 100, 30 is 25, 15.
 */
export const mixed = (a: Point, b: Point, part: number): Point => [mix(a[0], b[0], part), mix(a[1], b[1], part)];
