/*
 * Supplies the colours, eyes and raised hand of a sleeping creature as separate drawings for a
 * larger picture. The functions keep no state: openness, gaze and angle come in as numbers, and an
 * almost closed eye switches to a drawing with lashes.
 */
import { transformAroundPoint } from '../../lib/movementEffects';
import { box, brushStrokePath, circle } from '../../lib/path';
import { fill, group, path, place } from '../../lib/svg';

export const [NIGHT, HIDE, MILK] = ['#1C0A2C', '#D98AA0', '#FFF8EC'];

/**
 * Lash roots follow the curve of the lid, and the tips spread outwards: the root at 88 starts near
 * y 38 and ends at x 109.
 */
const shutEye = (x: number, side: number) =>
  place(
    fill(circle(0, 0, 118, 74), '#B8607F') +
      fill(
        brushStrokePath([
          [-124, -8, 4],
          [-60, 46, 20],
          [0, 60, 24],
          [60, 46, 20],
          [124, -8, 4],
        ]),
        NIGHT,
      ) +
      [-88, -32, 32, 88]
        .map(at =>
          fill(
            brushStrokePath([
              [at, 60 - (at / 124) ** 2 * 44, 15],
              [at * 1.24, 112 - (at / 124) ** 2 * 36, 3],
            ]),
            NIGHT,
          ),
        )
        .join(''),
    { x, y: 690, turn: side * 5 },
  );

export const drawSleeperEye = (x: number, side: number, open: number, look: number) => {
  if (open < 0.01) return shutEye(x, side);
  // The middle of the lid moves from about y 64 when nearly shut to -70 when open, just above the
  // eye's top at -58.
  const edge = 62 - 104 * open;
  const lid = `M-130 ${edge - 50}Q0 ${edge + 54 - 60 * open} 130 ${edge - 50}`;
  return place(
    fill(circle(0, 0, 118, 80), '#B8607F') +
      group(
        { clip: circle(0, 10, 106, 68) },
        fill(circle(0, 10, 106, 68), MILK),
        fill(circle(46 * look, 14, 46), NIGHT) + fill(circle(46 * look + 16, -2, 13), MILK),
        fill(`${lid}V-120H-130Z`, '#B8607F'),
        path(lid, { fill: 'none', stroke: NIGHT, strokeWidth: 18 }),
      ),
    { x, y: 690, turn: side * 5 },
  );
};

/**
 * The pivot equals the first point of the forearm, so the hand waves from there. The four offsets
 * give the fingers uneven tops.
 */
export const drawGreetingSleeper = (turn: number) =>
  transformAroundPoint(
    fill(
      brushStrokePath([
        [850, 1240, 110],
        [880, 1080, 96],
        [872, 960, 90],
      ]),
      HIDE,
    ) +
      [-60, -20, 20, 60]
        .map((dx, i) => fill(box(872 + dx - 21, 770 + [18, 0, 4, 26][i]!, 42, 150, 21), HIDE))
        .join('') +
      fill(box(790, 870, 164, 130, 56), HIDE) +
      place(fill(box(-20, -110, 40, 120, 20), HIDE), { x: 806, y: 950, turn: -46 }),
    [850, 1240],
    { turn },
  );
