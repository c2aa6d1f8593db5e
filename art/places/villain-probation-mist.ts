/*
 * Builds the SVG markup for one large horned face out of the movement amounts in now. Eyes are
 * made first, joined with teeth and mouth into the face, and the finished face is then moved as a
 * whole. An absent amount counts as 0, which gives the resting pose.
 */
import type { MovementProgress } from '../lib/movableParts';
import { progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { drawLine, drawRepeatedly, fill } from './kit/placeDrawing';

export function drawFiguresInMist(now: MovementProgress): string {
  const { blink = 0, talk = 0, leave = 0, near = 0, smile = 0, glare = 0, look = 0, seconds = 0 } = now;
  const eyes = [440, 560]
    .map(x =>
      fill(`M${x - 34} 400Q${x} 370 ${x + 34} 400Q${x} 424 ${x - 34} 400Z`, glare > 0.3 ? '#FF3A2A' : '#FF7A5A'),
    )
    .join('');
  // Later pieces paint over earlier ones, so eyes and mouth come last. The 0.08 floor leaves a
  // thin line when blink reaches 1. Above 0.05 talk replaces the smile curve with an ellipse
  // pulsing with seconds.
  const face =
    fill(
      'M190 1100C180 760 260 640 380 590C330 520 320 420 350 350C250 330 180 240 190 110C250 200 310 240 390 250C450 220 550 220 610 250C690 240 750 200 810 110C820 240 750 330 650 350C680 420 670 520 620 590C740 640 820 760 810 1100Z',
      '#A88AC0',
      { opacity: 0.75 },
    ) +
    fill('M372 300C390 170 610 170 628 300Q500 240 372 300Z', '#FFF6E8', { opacity: 0.8 }) +
    drawRepeatedly(6, i =>
      drawLine(`M${400 + i * 40} ${280 - Math.sin(((i + 1) / 7) * 3.14) * 40}L${420 + i * 32} 214`, '#A88AC0', 4),
    ) +
    transformAroundPoint(eyes, [500, 400], {
      x: 24 * look,
      wide: 1 + 0.14 * glare,
      tall: Math.max(0.08, 1 - blink) * (1 + 0.5 * glare),
    }) +
    (talk > 0.05
      ? fill(circle(500, 496, 54, 8 + 34 * talk * Math.abs(Math.sin(seconds * 7))), '#7A5A9A')
      : drawLine(
          `M${440 - 16 * smile} ${490 - 16 * smile}Q500 ${470 + 80 * smile} ${560 + 16 * smile} ${490 - 16 * smile}`,
          '#7A5A9A',
          10,
        ));
  // Sinking by up to 300 starts at once, while fading waits until leave passes 0.1.
  return transformAroundPoint(face, [500, 1100], {
    wide: 1 + 0.3 * progressOfMovementStage(near, 0, 1),
    y: 300 * leave,
    opacity: 1 - progressOfMovementStage(leave, 0.1, 1),
  });
}
