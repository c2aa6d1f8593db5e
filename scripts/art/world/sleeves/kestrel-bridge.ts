/*
 * Draws a pink car whose wheels are clock faces, with speed lines behind it and a road beneath.
 */
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [NIGHT, PINK, CYAN, WHITE, INK] = ['#2A0F5E', '#FF3E9A', '#3CE6F0', '#FFF6FF', '#160736'];

/**
 * One minute is 6 degrees, so 9 turns the hand to 54. The hub is painted last to cover the hand's
 * pivot.
 */
const wheel = (minute: number) =>
  fill(circle(0, 0, 150), INK) +
  fill(circle(0, 0, 118), WHITE) +
  Array.from({ length: 12 }, (_, i) => place(fill('M-6 -108H6V-84H-6Z', INK), { turn: i * 30 })).join('') +
  place(fill('M0 0L-26 -8L0 -100L26 -8Z', PINK), { turn: minute * 6 }) +
  fill(circle(0, 0, 18), INK);

/**
 * The wheels come after the bodywork because their tops overlap its lower edge at y 690.
 */
export const drawKestrelBridgeSongCover = () =>
  poster(
    NIGHT,
    drawSvgLine('M0 240H330M80 330H250M0 420H180', 24, CYAN),
    fill(
      'M90 650C90 540 200 520 310 510C400 380 480 340 600 340C740 340 800 420 840 520C920 540 950 590 950 690H90Z',
      PINK,
    ),
    fill('M390 510C450 430 500 400 570 400V510ZM610 400C700 400 740 450 764 510H610Z', CYAN),
    fill('M900 570H950V630H884Z', WHITE),
    place(wheel(0), { x: 290, y: 710 }) + place(wheel(9), { x: 740, y: 710 }),
    drawSvgLine('M0 880H1000', 24, CYAN),
  );
