/*
 * Draws a wide animated cover in which fingers pinch a lantern's flame. One `pinch` value moves
 * the fingers, shrinks the flame and draws in the light around it, so they stay in step, while
 * houses and flame also sway on their own. The parts from the print cover are shifted so that
 * their point (500, 560) falls on the centre of the light.
 */
import { box } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';
import {
  BRASS,
  DARK,
  drawFingers,
  drawHouse,
  FLAME as FLAME_DRAWING,
  LANTERN_LIGHT_STOPS,
  lanternKeeperDrawing,
  NIGHT,
  WHITE,
} from '../prints/orrin-deep';
import { computeSwayPosition, createKeyframes, type LoopProgress } from './motion';

const [X, Y] = [900, 400];
/**
 * Drops below 0 after the pinch, so the flame flares up before it settles: its scale goes from 1
 * to 0.38, then to 1.31 and back.
 */
const pinch = createKeyframes('0 0, .2 0, .5 1, .58 1, .66 -.5, .76 .1, .86 0');

/**
 * Each row holds x, y, scale and whether the house is lit.
 */
const HOUSES = [
  [70, 470, 0.9, 1],
  [210, 600, 1.1, 0],
  [360, 520, 0.8, 1],
  [500, 660, 0.9, 0],
  [1420, 520, 0.8, 0],
  [1540, 620, 1.1, 1],
] as const;

export const drawWideOrrinDeepCover = (time: LoopProgress = 0) => {
  const dim = pinch(time);
  // The light circles are moved to the origin, scaled and moved back, so they shrink around the
  // flame and not towards the picture's corner. Fingers come after the flame and stay in front of
  // it.
  return wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: NIGHT }),
    LANTERN_LIGHT_STOPS.map(([r, colour]) =>
      path(`M${X - r} ${Y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`, {
        fill: colour,
        transform: `translate(${X} ${Y}) scale(${1.12 - dim * 0.5}) translate(${-X} ${-Y})`,
      }),
    ).join(''),
    HOUSES.map(([x, y, scale, lit], i) =>
      place(drawHouse(Boolean(lit)), { x, y, scale, turn: computeSwayPosition(time, 1, i * 0.2) * 0.5 }),
    ).join(''),
    path(`M${X - 10} 540H${X + 10}V820H${X - 10}Z`, { fill: DARK }),
    group(
      { transform: `translate(${X - 500} ${Y - 560})` },
      path('M400 664H600C590 740 550 770 500 770C450 770 410 740 400 664Z', { fill: BRASS }),
      path(box(384, 648, 232, 26, 10), { fill: '#E8A04A' }),
    ),
    place(
      path('M0 -190C62 -110 78 -50 54 0C32 44 -32 44 -54 0C-78 -50 -44 -90 0 -190Z', { fill: FLAME_DRAWING }) +
        path('M2 -110C34 -62 36 -28 24 0C12 20 -12 20 -24 0C-36 -30 -12 -60 2 -110Z', { fill: WHITE }),
      { x: X, y: Y + 74, turn: computeSwayPosition(time, 7) * 4, scale: 1 - dim * 0.62 },
    ),
    place(drawFingers(dim * 34), { x: X - 500, y: Y - 560 }),
    path('M0 812H1600V900H0Z', { fill: DARK }),
    place(lanternKeeperDrawing, { x: 1300, y: 814, flip: true, scale: 1.1 }),
  );
};
