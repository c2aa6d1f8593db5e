/*
 * Draws the pieces of a bath scene from movement progress: a curtain in the shape of a cloak, a
 * helmeted villain in the water, and rising bubbles. Another function passes the villain's
 * splashing on to the duck by adding a movement to the progress. The functions keep no state, so
 * the same progress gives the same picture.
 */
import type { MovementProgress } from '../lib/movableParts';
import { arc, busy, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { group } from '../lib/svg';
import { drawLine, drawRepeatedly, fill, rect } from './kit/placeDrawing';

const DARK = '#3A1A34';

const cloak =
  fill(
    'M270 214L330 180L380 226Q470 262 560 224L610 176L670 210C690 420 720 640 760 830Q710 790 670 850Q620 800 570 862Q520 806 470 866Q420 806 370 858Q320 800 270 846Q230 790 180 826C220 640 250 420 270 214Z',
    DARK,
  ) +
  fill(
    'M380 226Q470 262 560 224C570 420 600 640 620 820Q590 820 570 862Q520 806 470 866Q420 806 370 858C350 640 370 420 380 226Z',
    '#7A2A4A',
  );
/**
 * The cloak sways around its collar. Squaring off makes it leave gently: at 0.5 it has moved 225
 * to the left and 75 up.
 */
export const drawBillowingCurtain = ({ flutter = 0, off = 0, seconds = 0 }: MovementProgress) =>
  transformAroundPoint(cloak, [470, 200], {
    turn: 5 * flutter * Math.sin(seconds * 4) - 50 * off,
    wide: 1 + 0.05 * flutter * Math.sin(seconds * 7),
    tall: 1,
    x: -900 * off ** 2,
    y: -300 * off ** 2,
  });

const helmet =
  fill('M400 1230C380 1120 420 1060 500 1060C580 1060 620 1120 600 1230Z', DARK) +
  fill(
    'M410 1120C330 1100 320 1010 350 960C370 1030 400 1050 440 1066ZM590 1120C670 1100 680 1010 650 960C630 1030 600 1050 560 1066Z',
    DARK,
  ) +
  rect(430, 1140, 140, 24, '#FF7A5A', 10);
export function drawBathingVillain({ nod = 0, play = 0, dive = 0, rise = 0, seconds = 0 }: MovementProgress): string {
  const [playing, under] = [busy(play), arc(dive)];
  const arm =
    fill('M330 1250C300 1200 320 1130 380 1130L440 1150L420 1250Z', '#6E3A66') +
    fill('M318 1150L290 1070L344 1120L350 1050L384 1118L420 1066L412 1140Z', '#6E3A66');
  // The clip at y 1262 acts as the water line. The dark neck appears with movements that lift or
  // tilt the helmet, since a gap would open beneath it; it reaches far below the clip, so its
  // lower end stays hidden.
  return group(
    { clip: 'M0 0H1000V1262H0Z' },
    transformAroundPoint(helmet + (nod || play || rise ? rect(406, 1200, 190, 400, DARK) : ''), [500, 1230], {
      x: -30 * playing,
      y: 340 * under - 90 * rise - 16 * nod,
      turn: 6 * nod * Math.sin(seconds * 5) - 7 * playing,
    }),
    playing > 0 &&
      transformAroundPoint(arm, [380, 1250], {
        wide: 1.35,
        y: 260 * (1 - playing) - 20,
        turn: -10 + 13 * Math.sin(seconds * 6),
      }),
  );
}
/**
 * Takes play out and returns a copy, leaving the caller's object as it was.
 */
export const addSplashMovement = ({ play = 0, ...now }: MovementProgress): MovementProgress =>
  play ? { ...now, duck_jump: busy(play) * Math.abs(Math.sin((now.seconds ?? 0) * 6)) * 0.8 } : now;
export const drawBubbles = (much: number, seconds = 0) =>
  much > 0
    ? drawRepeatedly(26, i => {
        // Speed and starting point differ by index, so the bubbles don't rise in rows.
        const part = (seconds * (0.28 + (i % 4) * 0.05) + i * 0.173) % 1;
        const [x, r] = [
          160 + ((i * 257) % 700) + 40 * Math.sin(part * 9 + i),
          (14 + (i % 5) * 9) * Math.min(1, part * 5),
        ];
        const y = 1250 - 900 * part;
        // Opacity reaches 0 at the top and the radius starts from 0, which hides the jump back
        // down.
        return (
          drawLine(circle(x, y, r), '#FFFFFF', 5, { opacity: 0.9 * much * (1 - part) }) +
          fill(circle(x - r * 0.35, y - r * 0.35, r * 0.2), '#FFFFFF', { opacity: 0.9 * much * (1 - part) })
        );
      })
    : '';
