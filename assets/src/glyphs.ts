/*
 * Builds small icons as SVG text, with one outline shared between a stroked look and a filled one.
 * The line look goes through `line`; the filled look can go through `solid`, where details are cut
 * away by a mask instead of being painted, so whatever lies behind the icon shows through them.
 * Marks that stay visible take the same `paint` as the outline.
 */
import { box, circle, smooth, spark } from './lib/path';
import { group, path } from './lib/svg';

/** A glyph in a square of 24, in a line look and a filled one; `paint` is its colour or gradient. */
export type Glyph = (paint: string, filled: boolean) => string;

const line = (d: string, paint: string, width = 1.9) =>
  path(d, { fill: 'none', stroke: paint, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

/** The shape with pieces cut out of it. */
const solid = (d: string, paint: string, ...holes: string[]) =>
  path(d, {
    fill: paint,
    mask: holes.length ? path(box(-4, -4, 32, 32), { fill: '#fff' }) + holes.join('') : undefined,
  });
/**
 * Black in a mask hides and white shows: `solid` first lays a white square from -4 to 28, so parts
 * that overrun the square of 24 survive, and the black pieces on top then remove their area.
 */
const hole = (d: string) => path(d, { fill: '#000' });
const cut = (d: string, width = 1.8) => line(d, '#000', width);

const house =
  'M4.1 10.9 10.5 4.8a2.2 2.2 0 0 1 3 0l6.4 6.1a2.6 2.6 0 0 1 .8 1.9v5.1a3.1 3.1 0 0 1-3.1 3.1H6.4a3.1 3.1 0 0 1-3.1-3.1v-5.1a2.6 2.6 0 0 1 .8-1.9Z';

export const home: Glyph = (paint, filled) =>
  filled
    ? solid(house, paint, hole(spark(12, 13.6, 4.1, 0.3)))
    : line(house, paint) + path(spark(12, 13.6, 3.4, 0.3), { fill: paint });

const needle = 'M15.9 8.1 13.5 13.5 8.1 15.9 10.5 10.5Z';

/**
 * The two radii differ because a stroke adds half its width outside: 8.7 + 0.95 gives 9.65, close
 * to the filled disc's 9.4, so the looks match in size.
 */
export const compass: Glyph = (paint, filled) =>
  filled
    ? solid(
        circle(12, 12, 9.4),
        paint,
        path(needle, { fill: '#000', stroke: '#000', strokeWidth: 1, strokeLinejoin: 'round' }),
      )
    : line(circle(12, 12, 8.7), paint) +
      path(needle, { fill: paint, stroke: paint, strokeWidth: 0.9, strokeLinejoin: 'round' });

const quill = smooth([
  [20.6, 3.4, 0.3],
  [20.4, 9.6],
  [15.6, 15.6],
  [8.2, 17.6, 0.5],
  [6.4, 15.8, 0.5],
  [8.4, 8.4],
  [14.4, 3.6],
]);

export const feather: Glyph = (paint, filled) =>
  group(
    {},
    filled
      ? solid(quill, paint, cut('M15.4 8.6 7.2 16.8', 1.5))
      : line(quill, paint) + line('M14.6 9.4 7.4 16.6', paint),
    line('M7.2 16.8 3.6 20.4', paint),
    line('M13.6 20.6h6.6', paint),
  );

const bubble =
  'M12 3.4c5.2 0 9.3 3.6 9.3 8.2s-4.1 8.2-9.3 8.2a10.6 10.6 0 0 1-3-.4l-3.7 1.7a.9.9 0 0 1-1.2-1l.6-3A7.7 7.7 0 0 1 2.7 11.6c0-4.6 4.1-8.2 9.3-8.2Z';

export const chat: Glyph = (paint, filled) => {
  const dots = [7.9, 12, 16.1].map(x => circle(x, 11.6, 1.25)).join('');
  return filled ? solid(bubble, paint, hole(dots)) : line(bubble, paint) + path(dots, { fill: paint });
};

const shoulders = smooth([
  [12, 13.9],
  [17.4, 15.3],
  [20, 19.2, 0.6],
  [18, 21, 0.6],
  [12, 21.2],
  [6, 21, 0.6],
  [4, 19.2, 0.6],
  [6.6, 15.3],
]);

export const figure: Glyph = (paint, filled) =>
  filled
    ? path(circle(12, 7.3, 4.7) + shoulders, { fill: paint })
    : line(circle(12, 7.4, 4), paint) + line(shoulders, paint);
