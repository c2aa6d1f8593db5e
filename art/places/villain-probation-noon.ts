/*
 * Draws a child seen from behind who can turn round, wave, pay with a coin, hop and walk off. The
 * amounts in now shape the parts first, then one outer transform moves the whole child.
 */
import type { MovementProgress } from '../lib/movableParts';
import { busy, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { drawLine, fill, writing } from './kit/placeDrawing';

const [COAT, HAIR, SKIN, DARK] = ['#FFC83A', '#8A4A2A', '#F2B890', '#3A1A34'];

export function drawCustomer(now: MovementProgress): string {
  const { turned = 0, wave = 0, blink = 0, talk = 0, jump = 0, leave = 0, pay = 0, seconds = 0 } = now;
  // Blinking or talking forces the front view, since neither shows from behind: talk at 0.06
  // counts as 1 and passes 0.5, while turned at exactly 0.5 does not.
  const isFacing = Math.max(turned, ...[blink, talk].map(one => (one > 0.05 ? 1 : 0))) > 0.5;
  const face = isFacing
    ? fill(circle(640, 1080, 104, 108), SKIN) +
      fill('M536 1070C540 960 740 960 744 1070C700 1010 600 1010 536 1070Z', HAIR) +
      transformAroundPoint(fill(circle(602, 1080, 12, 16) + circle(678, 1080, 12, 16), DARK), [640, 1080], {
        wide: 1,
        tall: Math.max(0.1, 1 - blink),
      }) +
      (talk > 0.05
        ? fill(circle(640, 1130, 22, 6 + 16 * talk * Math.abs(Math.sin(seconds * 8))), '#A8344A')
        : drawLine('M606 1120Q640 1156 674 1120', DARK, 8))
    : drawLine('M640 930V1130', '#C88A5E', 7);
  const arm =
    fill('M470 1290C420 1300 380 1180 440 1020L500 1030C480 1130 500 1200 540 1220Z', COAT) +
    fill(circle(466, 1000, 34), SKIN);
  // The coin stays outside the arm because paying lifts it 330 away from the hand; it fades over
  // the last fifth of pay.
  const coin = fill(circle(466, 950, 40), '#FFE27A') + writing('1', 466, 950, 40, '#A8703A', 7);
  const child =
    fill('M470 1560V1290C470 1200 550 1160 640 1160C730 1160 810 1200 810 1290V1560Z', COAT) +
    transformAroundPoint(arm, [510, 1210], { turn: 14 * wave * Math.sin(seconds * 9) }) +
    [570, 710]
      .map(
        x =>
          `<path d="M${x - 20} 1550h42a20 20 0 0 1 20 20v56a20 20 0 0 1 -20 20h-42a20 20 0 0 1 -20 -20v-56a20 20 0 0 1 20 -20Z" fill="#4AA8A0"/>`,
      )
      .join('') +
    fill(circle(640, 1060, 128, 134), HAIR) +
    [480, 800]
      .map(x => fill(circle(x, 1090, 56), HAIR) + fill(circle(x + (x < 640 ? 44 : -44), 1064, 20), '#FFFFFF'))
      .join('') +
    face +
    transformAroundPoint(coin, [466, 950], {
      y: -330 * progressOfMovementStage(pay, 0.1, 0.8),
      turn: 14 * wave * Math.sin(seconds * 9),
      opacity: 1 - progressOfMovementStage(pay, 0.8, 1),
    });
  // leave must not be negative, as a fractional power would give NaN. At 0.5 the child has moved
  // about 265 of the 700, so the walk starts slowly.
  return transformAroundPoint(child, [640, 1640], {
    x: 700 * leave ** 1.4,
    y: -80 * busy(jump) * Math.abs(Math.sin(seconds * 6)) - 24 * busy(leave) * Math.abs(Math.sin(seconds * 9)),
  });
}
