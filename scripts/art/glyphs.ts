/*
 * Draws the application's icons as SVG markup in a single paint. Shapes are either stroked as
 * lines or filled, and details inside a filled shape are masked out, so the background shows
 * through instead of a second colour. The icons up to the purse have a filled and an outlined
 * form; the later ones ignore the second argument and look the same in both states. Path data and
 * finished markup are both strings, but only finished markup may be passed on as a hole.
 */
import { box, circle, smooth, sparkPath } from '../../art/lib/path';
import { group, path } from '../../art/lib/svg';

/** The icon's size is 24 x 24; `paint` is a colour or a gradient. */
export type IconDrawing = (paint: string, filled: boolean) => string;

/**
 * The stroke reaches half its width beyond the path on both sides, so outlined shapes are often
 * drawn a little smaller than filled ones.
 */
const line = (d: string, paint: string, width = 1.9) =>
  path(d, { fill: 'none', stroke: paint, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

/**
 * In the mask white keeps and black removes. The white box runs from -4 to 28, wider than the
 * icon, so nothing at the border is clipped. Without holes no mask is made.
 */
const solid = (d: string, paint: string, ...holes: string[]) =>
  path(d, {
    fill: paint,
    mask: holes.length ? path(box(-4, -4, 32, 32), { fill: '#fff' }) + holes.join('') : undefined,
  });
const hole = (d: string) => path(d, { fill: '#000' });
/**
 * Black means removed here, so this stroke becomes a gap. Its round ends extend the gap by half
 * the width.
 */
const cut = (d: string, width = 1.8) => line(d, '#000', width);

const house =
  'M4.1 10.9 10.5 4.8a2.2 2.2 0 0 1 3 0l6.4 6.1a2.6 2.6 0 0 1 .8 1.9v5.1a3.1 3.1 0 0 1-3.1 3.1H6.4a3.1 3.1 0 0 1-3.1-3.1v-5.1a2.6 2.6 0 0 1 .8-1.9Z';

/**
 * The spark is larger as a hole, 4.1, than as a painted shape, 3.4.
 */
export const home: IconDrawing = (paint, filled) =>
  filled
    ? solid(house, paint, hole(sparkPath(12, 13.6, 4.1, 0.3)))
    : line(house, paint) + path(sparkPath(12, 13.6, 3.4, 0.3), { fill: paint });

const needle = 'M15.9 8.1 13.5 13.5 8.1 15.9 10.5 10.5Z';

/**
 * The filled disc has radius 9.4; the outlined one has 8.7 plus half a stroke, 9.65, so both look
 * about equally large. The needle's hole is written out because it also needs a stroke, which
 * widens it by 0.5 all round.
 */
export const drawCompassIcon: IconDrawing = (paint, filled) =>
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

/**
 * In the filled form the cut ends at 7.2, 16.8, exactly where the painted shaft begins, so one
 * line seems to run through the feather and out of it. Move both together.
 */
export const drawFeatherIcon: IconDrawing = (paint, filled) =>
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

/**
 * The three dots are one piece of path data, which serves as a hole or as a painted shape.
 */
export const chat: IconDrawing = (paint, filled) => {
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

/**
 * Head and shoulders are separate shapes with a gap between them: the filled head ends at 12, and
 * the highest point listed for the shoulders is 13.9.
 */
export const drawPersonIcon: IconDrawing = (paint, filled) =>
  filled
    ? path(circle(12, 7.3, 4.7) + shoulders, { fill: paint })
    : line(circle(12, 7.4, 4), paint) + line(shoulders, paint);

const heartShape =
  'M12 20.4C6.6 16.9 2.8 13.3 2.8 9a4.9 4.9 0 0 1 9.2-2.3A4.9 4.9 0 0 1 21.2 9c0 4.3-3.8 7.9-9.2 11.4Z';

export const heart: IconDrawing = (paint, filled) => (filled ? solid(heartShape, paint) : line(heartShape, paint));

const ribbonShape =
  'M8 3.2h8a2.4 2.4 0 0 1 2.4 2.4v13.9a1 1 0 0 1-1.6.8L12 16.6l-4.8 3.7a1 1 0 0 1-1.6-.8V5.6A2.4 2.4 0 0 1 8 3.2Z';

export const drawBookmarkIcon: IconDrawing = (paint, filled) =>
  filled ? solid(ribbonShape, paint, hole(sparkPath(12, 9.6, 3.9, 0.3))) : line(ribbonShape, paint);

const pages =
  'M12 6.9C9.6 4.9 6.4 4.3 3.6 4.6a1 1 0 0 0-.9 1v11.6a1 1 0 0 0 1.1 1c2.9-.2 5.9.4 8.2 2.2 2.3-1.8 5.3-2.4 8.2-2.2a1 1 0 0 0 1.1-1V5.6a1 1 0 0 0-.9-1c-2.8-.3-6 .3-8.4 2.3Z';

export const drawOpenBookIcon: IconDrawing = (paint, filled) =>
  filled ? solid(pages, paint, cut('M12 7.4V20', 1.5)) : line(pages, paint) + line('M12 7V20', paint);

const gemShape =
  'M7.3 4.6h9.4a1.4 1.4 0 0 1 1.1.5l3 3.9a1.3 1.3 0 0 1 0 1.6l-7.8 9.3a1.3 1.3 0 0 1-2 0L3.2 10.6a1.3 1.3 0 0 1 0-1.6l3-3.9a1.4 1.4 0 0 1 1.1-.5Z';

/**
 * The filled form's horizontal cut runs from 3 to 21 to part the top from the body. In the outline
 * the same line stops at 3.2 and 20.8, within the stroke of the border.
 */
export const drawGemIcon: IconDrawing = (paint, filled) =>
  filled
    ? solid(gemShape, paint, cut('M3 9.7h18M12 18.8 8.4 9.7l3.6-4.6 3.6 4.6Z', 1.2))
    : line(gemShape, paint, 1.7) + line('M3.2 9.7h17.6M12 19.2 8.4 9.7M12 19.2l3.6-9.5', paint, 1.3);

/**
 * Left open on purpose of its two uses: the path ends at height 4.4, and the filled form adds
 * `v1.8Z` to reach 6.2, the height of its start, and close there.
 */
const purse =
  'M5.6 6.2h12.6a2.7 2.7 0 0 1 2.7 2.7v8.4a2.7 2.7 0 0 1-2.7 2.7H5.8a2.7 2.7 0 0 1-2.7-2.7V7a2.6 2.6 0 0 1 1.9-2.5l9.8-1.9a1.9 1.9 0 0 1 2.3 1.8';

/**
 * The button is painted after the masked shape and outside its mask; as part of it, it would
 * vanish in the hole.
 */
export const drawPurseIcon: IconDrawing = (paint, filled) =>
  filled
    ? solid(`${purse}v1.8Z`, paint, hole(box(14.4, 11, 9, 4.4, 2.2))) + path(circle(17.2, 13.2, 1.1), { fill: paint })
    : line(purse, paint) + path(circle(16.8, 13.1, 1.4), { fill: paint });

/**
 * Both bodies are one path, parted by a cut at x = 12. The cut runs to 21, past the lower edge at
 * 20, so the gap is open at the bottom.
 */
export const drawFriendsIcon: IconDrawing = paint =>
  path(circle(7.4, 9, 3.1) + circle(16.6, 9, 3.1), { fill: paint }) +
  path(
    'M1.8 18.7c0-3.2 2.3-5.3 5.6-5.3 1.9 0 3.5.7 4.6 1.9a6 6 0 0 1 4.6-1.9c3.3 0 5.6 2.1 5.6 5.3 0 .8-.5 1.3-1.3 1.3H3.1c-.8 0-1.3-.5-1.3-1.3Z',
    {
      fill: paint,
      mask: path(box(0, 0, 24, 24), { fill: '#fff' }) + cut('M12 15.2V21', 1.4),
    },
  ) +
  path(sparkPath(12, 4.3, 2.9, 0.3), { fill: paint });

/**
 * Box and lid each have their own mask. The ribbon cuts start and end outside the shapes, so that
 * their round ends don't show; the box spans 11.4 to 20.9, its cut 10 to 22.
 */
export const gift: IconDrawing = paint =>
  solid('M4.6 11.4h14.8v6.9a2.6 2.6 0 0 1-2.6 2.6H7.2a2.6 2.6 0 0 1-2.6-2.6Z', paint, cut('M12 10v12', 1.7)) +
  solid(box(3, 7, 18, 3.4, 1.5), paint, cut('M12 5v7', 1.7)) +
  line('M12 6.8C11.4 3.6 9 2.6 7.7 3.5S7.4 6.8 12 6.8ZM12 6.8c.6-3.2 3-4.2 4.3-3.3s.3 3.3-4.3 3.3Z', paint, 1.6);

/**
 * Strokes each piece of path data at 2.2, heavier than the usual 1.9. Icons that need another
 * width call `line` themselves.
 */
const hand = (paint: string, ...lines: string[]) => lines.map(d => line(d, paint, 2.2)).join('');

export const drawHourglassIcon: IconDrawing = paint =>
  hand(paint, 'M6.6 3.4h10.8M6.6 20.6h10.8') +
  path('M8 4c0 4.6 2.7 5.6 2.7 8S8 15.4 8 20h8c0-4.6-2.7-5.6-2.7-8S16 8.6 16 4Z', { fill: paint });

export const check: IconDrawing = paint => hand(paint, 'M4.8 12.6l4.9 4.9L19.2 7');
export const drawCrossIcon: IconDrawing = paint => hand(paint, 'M6.2 6.2l11.6 11.6M17.8 6.2L6.2 17.8');
/**
 * The second tick has only a stub of its short stroke. At full length it would run into the first
 * tick.
 */
export const drawDoubleCheckIcon: IconDrawing = paint =>
  hand(paint, 'M1.9 12.7l4.3 4.4L15.2 7.4M10.4 16l1.2 1.1 9.5-9.7');

/**
 * The bar ends at 12.6 plus half its width, 13.9, and the dot starts at 15.4, which keeps 1.5 of
 * the disc between them.
 */
export const exclamation: IconDrawing = paint =>
  solid(circle(12, 12, 9.6), paint, cut('M12 7v5.6', 2.6), hole(circle(12, 16.9, 1.5)));

/**
 * The knobs are open rings, so the bars must stop at them. The upper ring covers 10.9 to 18.7 with
 * its stroke, and the bar breaks off at 11.2 and resumes at 18.4, hidden under the ring.
 */
export const drawSlidersIcon: IconDrawing = paint =>
  hand(paint, 'M3.6 7h7.6M18.4 7h2M3.6 17h2M12.8 17h7.6') +
  [circle(14.8, 7, 2.9), circle(9.2, 17, 2.9)].map(d => line(d, paint, 2)).join('');

export const drawIncomingArrowIcon: IconDrawing = paint =>
  hand(
    paint,
    'M12 3.4v10.4M7.6 9.9l4.4 4.4 4.4-4.4',
    'M3.8 15.4v2.8a2.4 2.4 0 0 0 2.4 2.4h11.6a2.4 2.4 0 0 0 2.4-2.4v-2.8',
  );

/**
 * The second arrow is the first turned by half a circle around 12, 12, so a change to one needs
 * its counterpart in the other.
 */
export const drawExchangeIcon: IconDrawing = paint =>
  hand(paint, 'M4 8.4h14.6M15 4.4l4 4-4 4', 'M20 15.6H5.4M9 11.6l-4 4 4 4');

export const drawMicrophoneIcon: IconDrawing = paint =>
  path(box(8.5, 2.6, 7, 11.8, 3.5), { fill: paint }) + hand(paint, 'M5 11.4a7 7 0 0 0 14 0M12 18.4v2.8');

export const drawLandscapeIcon: IconDrawing = paint =>
  solid(
    box(2.8, 4, 18.4, 16, 4),
    paint,
    hole(circle(8.2, 9.2, 1.9)),
    hole(
      'M5.2 17.4 9.6 12.9a1 1 0 0 1 1.4 0l1.7 1.7 2.5-2.7a1 1 0 0 1 1.5 0l3 3.4v1a1.6 1.6 0 0 1-1.6 1.6H6a.9.9 0 0 1-.8-.5Z',
    ),
  );

export const drawScrollIcon: IconDrawing = paint =>
  solid(
    'M6.6 3h10.8a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6.6a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2Z',
    paint,
    cut('M8.4 8h7.2M8.4 12h7.2M8.4 16h4', 1.7),
  );

/**
 * In each bar the top and the height add up to 20.6, the common base line. Change both numbers
 * together.
 */
export const drawBarChartIcon: IconDrawing = paint =>
  path(box(3.4, 12, 4.4, 8.6, 1.6) + box(9.8, 7.4, 4.4, 13.2, 1.6) + box(16.2, 3.4, 4.4, 17.2, 1.6), { fill: paint });

export const drawBulbIcon: IconDrawing = paint =>
  solid(
    'M12 2.6a7 7 0 0 0-4.2 12.6c.8.6 1.2 1.3 1.3 2.2h5.8c.1-.9.5-1.6 1.3-2.2A7 7 0 0 0 12 2.6Z',
    paint,
    hole(sparkPath(12, 9.4, 3.8, 0.28)),
  ) + hand(paint, 'M10 20.4h4');

export const drawWandIcon: IconDrawing = paint =>
  hand(paint, 'M4 20 14.2 9.8') +
  path(sparkPath(16.6, 7.4, 5.6, 0.26) + sparkPath(7, 6.6, 2.9, 0.3) + sparkPath(19, 17, 2.9, 0.3), { fill: paint });

export const drawEraserIcon: IconDrawing = paint =>
  solid(
    'M13.9 3.9a2.6 2.6 0 0 1 3.7 0l3 3a2.6 2.6 0 0 1 0 3.7l-8.4 8.4a3.6 3.6 0 0 1-5 0l-3.5-3.5a2.6 2.6 0 0 1 0-3.7Z',
    paint,
    cut('M8.6 8.4l7.4 7.4', 1.7),
  ) + hand(paint, 'M12.6 20.6h8');

/**
 * The handle starts at 8.6, below the bag's upper edge at 8, so the two overlap and no gap
 * appears.
 */
export const drawShopIcon: IconDrawing = paint =>
  solid(
    'M5.6 8h12.8a1.8 1.8 0 0 1 1.8 1.6l.9 8.6a2.6 2.6 0 0 1-2.6 2.8h-13a2.6 2.6 0 0 1-2.6-2.8l.9-8.6A1.8 1.8 0 0 1 5.6 8Z',
    paint,
    hole(sparkPath(12, 14.5, 4, 0.28)),
  ) + line('M8.4 8.6V6.6a3.6 3.6 0 0 1 7.2 0v2', paint, 1.9);

export const drawReceiptIcon: IconDrawing = paint =>
  solid(
    'M5 4.6A1.6 1.6 0 0 1 6.6 3h10.8A1.6 1.6 0 0 1 19 4.6v15.6a.8.8 0 0 1-1.3.6L15.6 19l-1.8 1.7a.9.9 0 0 1-1.2 0L12 20l-.6.7a.9.9 0 0 1-1.2 0L8.4 19l-2.1 1.8a.8.8 0 0 1-1.3-.6Z',
    paint,
    cut('M8.6 8h6.8M8.6 12h6.8', 1.7),
  );

export const play: IconDrawing = paint =>
  path('M5.4 4.1a1.5 1.5 0 0 1 2.3-1.2l12 7.8a1.5 1.5 0 0 1 0 2.6l-12 7.8a1.5 1.5 0 0 1-2.3-1.2Z', { fill: paint });

export const drawFruitIcon: IconDrawing = paint =>
  path(
    'M12.2 7.4c1.1-.7 2.3-1.1 3.6-1 1.7.1 3.2.9 4.1 2.2-3.1 1.9-2.6 6.5.7 7.8-.9 2.3-2.3 4.8-4.3 4.9-1.5.1-2-.9-3.9-.9s-2.5.9-3.9.9c-3.2-.2-5.5-5.7-5.3-9.4.2-3 2.2-5.3 5-5.4 1.6 0 2.9.9 4 .9Z',
    { fill: paint },
  ) + path('M12.3 6.2c-.2-2.4 1.5-4.3 3.7-4.6.3 2.5-1.6 4.5-3.7 4.6Z', { fill: paint });

export const drawCameraIcon: IconDrawing = paint =>
  line(box(3.4, 3.4, 17.2, 17.2, 5), paint, 2) +
  line(circle(12, 12, 3.9), paint, 2) +
  path(circle(17, 7, 1.2), { fill: paint });

/**
 * The line above the box stands for a further sheet behind it and keeps 2.1 of free space, from
 * 4.9 to 7.
 */
export const album: IconDrawing = paint =>
  solid(box(3, 7, 18, 13.6, 3.4), paint, cut('M12 10.6v6.4M8.8 13.8h6.4', 1.9)) + hand(paint, 'M6.6 3.8h10.8');

export const order: IconDrawing = paint =>
  hand(paint, 'M7.2 19.4V4.8M3.8 8.2l3.4-3.4 3.4 3.4M16.8 4.6v14.6M13.4 15.8l3.4 3.4 3.4-3.4');

/**
 * Uses the same disc as the filled compass, radius 9.4, so the two match in size. The tick is a
 * gap 2 wide and takes on the colour behind the icon.
 */
export const drawCheckedCircleIcon: IconDrawing = paint =>
  solid(circle(12, 12, 9.4), paint, cut('M7.8 12.4l2.9 2.9 5.6-6', 2));
