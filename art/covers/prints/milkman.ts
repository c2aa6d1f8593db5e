/*
 * Draws a walking man with a bottle cart as one SVG string. The cross amount picks the place on a
 * fixed route, while the clock drives the legs and wheels, so he walks on the spot if cross stands
 * still.
 */
import { arc, pointOnPath, transformAroundPoint } from '../../lib/movementEffects';
import { box, circle, parseBrushPath } from '../../lib/path';
import { fill, path } from '../../lib/svg';

const [NIGHT, MILK, BLUE, SKIN, CART] = ['#1C0A2C', '#FFF8EC', '#3E6EB8', '#F2C8A0', '#2E9A8A'];

/**
 * The route starts and ends beyond the page sides and climbs to 756 at x 500, close to the top of
 * the nose in the sleeper's cover (822 - 70 = 752).
 */
const ROUND = parseBrushPath(
  '-60 842 1, 150 846 1, 330 850 1, 430 792 1, 500 756 1, 570 792 1, 680 850 1, 860 846 1, 1180 840 1',
);

const wheel = (x: number, turn: number) =>
  transformAroundPoint(
    path(circle(x, -20, 20), { fill: MILK, stroke: NIGHT, strokeWidth: 7 }) +
      path(`M${x - 18} -20h36M${x} -38v36`, { stroke: NIGHT, strokeWidth: 4 }),
    [x, -20],
    { turn },
  );

export function drawMilkmanCover(seconds: number, cross: number): string {
  const [[x, y], [nextX, nextY]] = [pointOnPath(ROUND, cross), pointOnPath(ROUND, cross + 0.02)];
  const step = Math.sin(seconds * 9);
  // Called with opposite signs, so one foot lifts at a time, by at most 7.
  const leg = (to: number) =>
    path(`M0 -56L${to * 24} ${-Math.max(0, to * Math.cos(seconds * 9)) * 14}h14`, {
      fill: 'none',
      stroke: NIGHT,
      strokeWidth: 13,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    });
  const bottles = [84, 112, 140, 168]
    .map(
      (at, i) =>
        fill(`M${at - 10} -66v-30q0 -8 5 -12v-14h10v14q5 4 5 12v30Z`, i % 2 ? '#FFFFFF' : MILK) +
        fill(`M${at - 6} -126h12v8h-12Z`, '#D8302E'),
    )
    .join('');
  const man =
    leg(step) +
    leg(-step) +
    fill('M-22 -46C-26 -100 -20 -128 2 -130C24 -128 28 -100 22 -46Z', MILK) +
    fill('M-22 -74H23V-64H-23Z', BLUE) +
    path('M4 -112L40 -88L62 -84', { fill: 'none', stroke: MILK, strokeWidth: 13, strokeLinejoin: 'round' }) +
    fill(circle(6, -150, 21), SKIN) +
    fill('M-18 -156C-16 -184 26 -184 28 -158L44 -156V-150L-18 -152Z', BLUE);
  const cart =
    bottles +
    fill(box(66, -70, 120, 40, 6), CART) +
    path('M62 -84L70 -60', { stroke: NIGHT, strokeWidth: 7 }) +
    wheel(92, seconds * 200) +
    wheel(160, seconds * 200);
  // Uses 140 where full degrees need 180, softening the tilt: a 45 degree slope gives 35. The
  // minimum run of 1 prevents a vertical or backward heading.
  const turn = (Math.atan2(nextY - y, Math.max(1, nextX - x)) * 140) / Math.PI;
  return transformAroundPoint(man + cart, [0, 0], {
    x,
    y: y - 5 * arc(Math.abs(step)),
    turn: cross < 0.98 ? turn : 0,
    wide: 1.25,
  });
}
