/*
 * Draws a wide animated cover for one moment of a loop. A single `pull` value tilts the forest,
 * leans the thief the other way and moves the end of the rope, so the three act as one movement.
 * Called without a time, it gives the resting picture.
 */
import { circle, sparkPath } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';
import { crownDrawing, GOLD, LAKE, NIGHT, RED, thiefDrawing, WHITE } from '../prints/borrowed-winters';
import { createKeyframes, type LoopProgress } from './motion';
import { drawSnowfall } from './snowfall';

const SHORE = 716;
const [X, SIZE] = [1010, 0.8];
/**
 * Two tugs, the second stronger, then a small rebound. The value is 0 at both ends, so the loop
 * closes without a jump.
 */
const pull = createKeyframes('0 0, .24 0, .34 1, .4 .8, .46 1.2, .54 0, .58 .15, .62 0');
const glint = createKeyframes('0 0, .04 1, .1 0');

const POINTS = [
  [65, 389],
  [223, 323],
  [500, 192],
  [777, 323],
  [935, 389],
] as const;

const sledge = group(
  {},
  path('M-96 0H76C116 0 122 -44 92 -46', { fill: 'none', stroke: GOLD, strokeWidth: 9, strokeLinecap: 'round' }),
  path('M-62 0V-30M40 0V-30', { stroke: GOLD, strokeWidth: 9 }),
  path('M-92 -42H72V-28H-92Z', { fill: RED }),
);

export const drawWideBorrowedWintersCover = (time: LoopProgress = 0) => {
  const lit = POINTS.map(([x, y], i) => {
    // Each point flashes 0.05 after the one before it, peaking at time 0.74 for the first and 0.94
    // for the last. The 0.3 also keeps the sum positive, since `%` would keep a minus sign.
    const size = glint((time + 0.3 - i * 0.05) % 1) * 62;
    return size > 1 && path(sparkPath(x, y, size), { fill: GOLD });
  });
  // The inner `place` moves the drawing's point (860, 900) to the origin, so scaling and turning
  // happen around it; the outer one sets it on the shore at x = 1298.
  const forest = place(place(crownDrawing + lit.filter(Boolean).join(''), { x: -860, y: -900 }), {
    x: X + 360 * SIZE,
    y: SHORE,
    scale: SIZE,
    turn: pull(time) * 2.6,
  });
  // The faint reflection maps y to 1442 - y, which puts the shore line of 716 at 726, just under
  // the real one.
  return wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: NIGHT }),
    path(circle(X, 400, 400), { fill: '#2458AC' }),
    path(drawSnowfall(time, 44, SHORE), { fill: WHITE, opacity: 0.9 }),
    path(`M0 ${SHORE}H1600V900H0Z`, { fill: LAKE }),
    group({ opacity: 0.22, transform: `translate(0 ${SHORE * 2 + 10}) scale(1 -1)` }, forest),
    forest,
    path(`M592 ${SHORE - 10}Q740 ${SHORE + 50} ${X - 74 - pull(time) * 18} ${SHORE - 96 + pull(time) * 10}`, {
      fill: 'none',
      stroke: GOLD,
      strokeWidth: 5,
    }),
    place(sledge, { x: 500, y: SHORE + 34 }),
    place(thiefDrawing, { x: X - 10, y: SHORE + 6, scale: 2.3, turn: pull(time) * -9 }),
  );
};
