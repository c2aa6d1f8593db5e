/*
 * Builds SVG text for a figure behind a window and for a climbing figure, both posed purely from
 * the progress numbers passed in. With no progress, the window shows its two letters, and neither
 * figure appears.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { group } from '../lib/svg';
import { drawLine, fill, rect } from './kit/placeDrawing';
import { INK, letter, NAVY } from './wrong-window-inside';

export function drawVisitor(now: MovementProgress): string {
  const { off = 0, again = 0, flicker = 0, stand = 0, wave = 0, leave = 0, seconds = 0 } = now;
  // Passing 0.3 on off darkens fully and passing 0.5 on flicker gives 0.8, but again above 0.3
  // cancels both.
  const dark = Math.max(off > 0.3 ? 1 : 0, flicker > 0.5 ? 0.8 : 0) * (again > 0.3 ? 0 : 1);
  // Whichever of stand and wave is further along brings the figure in, and leave takes it out. A
  // nonzero again shortens the stand stage to 0.1 and drops the sideways slide.
  const come =
    Math.max(progressOfMovementStage(stand, 0, again ? 0.1 : 0.6), progressOfMovementStage(wave, 0, 0.2)) *
    (1 - progressOfMovementStage(leave, 0, 0.7));
  const somebody = transformAroundPoint(
    fill('M420 620C420 500 452 468 500 468C548 468 580 500 580 620Z', NAVY) +
      fill(circle(500, 404, 44, 54), '#D89A6E') +
      fill('M452 410C440 330 560 330 548 410C530 372 480 366 452 410Z', INK) +
      transformAroundPoint(
        drawLine('M566 530L606 440', '#D89A6E', 22) + fill(circle(608, 424, 18), '#D89A6E'),
        [566, 540],
        {
          turn: 14 * Math.sin(seconds * 9),
          opacity: wave > 0 ? 1 : 0,
        },
      ),
    [500, 500],
    { x: again ? 0 : 260 * (1 - come), opacity: come > 0 ? 1 : 0 },
  );
  // The letters sink and fade by the same amount as the figure arrives, so the two swap places.
  const letters = transformAroundPoint(letter(430, 440, 104, -4) + letter(566, 330, 104, 5), [500, 400], {
    y: 60 * come,
    opacity: 1 - come,
  });
  return (
    group(
      { clip: 'M360 220H640V600H360Z' },
      somebody,
      dark > 0 && rect(350, 210, 300, 400, '#0E1638', 0, { opacity: 0.93 * dark }),
    ) +
    letters +
    markMovablePart('someone somebody person man woman figure silhouette shadow neighbour neighbor he she they', '', {
      does: { leave: 'leav away disappear', stand: 'stand appear com look step walk enter is', wave: 'wav greet' },
    })
  );
}

export function drawClimber(done: number): string {
  if (!done) return '';
  // At 0.5 the figure is at 615, 900, and it ends at 670, 570. The sine swings the limbs in
  // opposition and is back at zero when done is 1.
  const [x, y] = [560 + 110 * done, 1230 - 660 * done];
  const step = Math.sin(done * Math.PI * 9);
  return (
    drawLine(
      `M${x - 20} ${y - 120}L${x - 30} ${y - 40 - 30 * step}V${y + 10 - 30 * step}M${x + 24} ${y - 120}L${x + 34} ${y - 40 + 30 * step}V${y + 10 + 30 * step}`,
      INK,
      26,
    ) +
    fill(
      `M${x - 50} ${y - 100}V${y - 210}C${x - 50} ${y - 270} ${x + 54} ${y - 270} ${x + 54} ${y - 210}V${y - 100}Z`,
      '#2F8F83',
    ) +
    drawLine(
      `M${x - 42} ${y - 230}L${x - 64} ${y - 320 + 30 * step}M${x + 46} ${y - 230}L${x + 68} ${y - 320 - 30 * step}`,
      '#2F8F83',
      24,
    ) +
    fill(circle(x + 2, y - 300, 40, 46), '#7A3B22')
  );
}
