/*
 * Draws five letter cards hanging on a curve, with now.drop making them fall one after another.
 */
import type { MovementProgress } from '../lib/movableParts';
import { progressOfMovementStage } from '../lib/movementEffects';
import { place } from '../lib/svg';
import { rect, writing } from './kit/placeDrawing';
import { CORAL, NAVY } from './wrong-window-inside';

export const drawHelloSign = (now: MovementProgress) =>
  [...'HELLO']
    .map((letter, i) => {
      const gone = progressOfMovementStage(now.drop ?? 0, i * 0.12, 0.5 + i * 0.12);
      const x = 268 + i * 116;
      const t = (x - 170) / 660;
      // This is the curve M170 430Q500 640 830 430 that the mist view draws as the line, so change
      // both together. The middle card has t 0.5 and y 535.
      const y = 430 * (1 - t) ** 2 + 2 * 640 * t * (1 - t) + 430 * t * t;
      return place(
        rect(-46, 0, 92, 124, '#FFFFFF') +
          rect(-46, 110, 92, 14, '#D8DCE6') +
          writing(letter, 0, 58, 62, NAVY, 7) +
          rect(-6, -16, 12, 34, CORAL, 4),
        {
          x: x + 120 * Math.sin(gone * 7) * gone,
          y: y + 1300 * gone ** 2,
          turn: (i - 2) * -5 + 15 * (now.flutter ?? 0) * Math.sin((now.seconds ?? 0) * 5 + i) + 200 * gone,
        },
      );
    })
    .join('');
