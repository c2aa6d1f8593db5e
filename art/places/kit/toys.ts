/*
 * Draws a teddy bear that comes alive, a lid that opens and a shaking movement for toys. The teddy
 * is a still drawing from the shared stock until it receives progress of its own; from then on it
 * is built from circles and lines whose positions depend on that progress and the time.
 */
import { mix } from '../../lib/colour';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { circle } from '../../lib/path';
import { place } from '../../lib/svg';
import { arc, shiftAroundPoint, span } from './moving';
import { drawLine, drawStandingThing, fill } from './placeDrawing';

const FUR = '#B87A42';

/**
 * The bear is drawn around its own middle. One arm is painted before the body and the other after
 * it, so they lie behind and in front.
 */
function bear({ wave = 0, walk = 0, dance = 0, shut = 0, seconds = 0 }: MovementProgress) {
  const up = Math.min(1, wave * 4);
  // The swing exists only during the walk, so that the bear stands still before and after it.
  const step = walk > 0 && walk < 1 ? Math.sin(seconds * 7) : 0;
  const arm = (side: number, turn: number) =>
    shiftAroundPoint(side * 54, 0, { turn }, drawLine(`M${side * 54} 0L${side * 116} 50`, FUR, 52));
  // Only one foot is lifted at a time, because `side * step` is positive for just one side.
  const leg = (side: number) => fill(circle(side * 54, 126 - 16 * Math.max(0, side * step), 44, 36), FUR);
  return (
    fill(circle(-58, -130, 30) + circle(58, -130, 30), FUR) +
    arm(-1, 10 * step + up * (95 + 24 * Math.sin(seconds * 9)) + dance * (40 + 40 * Math.sin(seconds * 6))) +
    leg(-1) +
    leg(1) +
    fill(circle(0, 50, 82, 86), FUR) +
    fill(circle(0, -74, 78, 70), FUR) +
    arm(1, 10 * step - dance * (40 - 40 * Math.sin(seconds * 6))) +
    fill(circle(0, -50, 38, 30), '#F2DCB8') +
    fill(circle(0, 56, 46, 50), mix(FUR, '#FFFFFF', 0.25)) +
    fill(circle(-28, -90, 9, 9 * (1 - 0.85 * shut)) + circle(28, -90, 9, 9 * (1 - 0.85 * shut)), '#2A2233') +
    fill(circle(0, -62, 13, 9), '#2A2233') +
    drawLine('M0 -54V-42C-8 -34 -14 -36 -18 -40M0 -42C8 -34 14 -36 18 -40', '#2A2233', 5)
  );
}

export function drawTeddy(x: number, foot: number, high: number, now: MovementProgress = {}) {
  // Removes the six characters of `teddy_`, so that `teddy_wave` becomes `wave`. Other movements
  // are dropped, except for the shared time.
  const own: MovementProgress = Object.fromEntries(
    Object.entries(now).flatMap(([so, far]) =>
      so.startsWith('teddy_') ? [[so.slice(6), far]] : so === 'seconds' ? [[so, far]] : [],
    ),
  );
  const { jump = 0, walk = 0, dance = 0, seconds = 0 } = own;
  // The presence of a movement counts, not its value: even a `teddy_wave` of 0 selects the movable
  // bear.
  const isAlive = Object.keys(own).some(so => so !== 'seconds');
  const scale = high / 332.5;
  return markMovablePart(
    'teddy bear teddybear toy',
    isAlive
      ? place(bear(own), {
          x: x + walk * high * 1.4,
          y: foot - 165 * scale - jump * high * 0.5 - dance * high * 0.09 * Math.abs(Math.sin(seconds * 6)),
          scale,
          turn: 12 * dance * Math.sin(seconds * 6) + (walk > 0 && walk < 1 ? 4 * Math.sin(seconds * 7) : 0),
        })
      : drawStandingThing('teddybear', x, foot, high),
    {
      does: {
        teddy_wave: 'wav lift rais greet say hello high',
        teddy_walk: 'walk com go run step climb leav get march',
        teddy_dance: 'danc wak mov sway sing',
      },
      keeps: { teddy_shut: 'blink wink', teddy_jump: 'jump hop bounc' },
    },
  );
}

/**
 * The glow lies between body and lid, and a closed lid leaves it out. The lid turns around its
 * right end at `x` + `wide`, by up to 68 degrees.
 */
export const drawOpeningLid = (
  lid: number,
  x: number,
  y: number,
  wide: number,
  glow: string,
  body: string,
  top: string,
) =>
  body +
  (lid > 0 ? glow : '') +
  shiftAroundPoint(x + wide, y, { turn: 68 * span(lid, 0.12, 0.8), y: -wide * 0.2 * arc(lid) }, top);

/**
 * `i` shifts the rhythm, so that neighbouring things do not shake in step.
 */
export const shakeMovement = (much: number, seconds: number, i: number) => ({
  turn: 12 * much * Math.sin(seconds * 8 + i * 1.7),
  y: -16 * much * Math.abs(Math.sin(seconds * 6 + i)),
});
