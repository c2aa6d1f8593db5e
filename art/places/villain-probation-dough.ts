/*
 * Draws a living lump of dough with face and waving arm, then deforms the finished figure as a
 * whole. Face and arm are moved first, inside the body, so they take part in growing, shrinking
 * and spilling. The figure stretches around its base at y 960 and so stays on its surface until it
 * spills over.
 */
import type { MovementProgress } from '../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { drawLine, drawRepeatedly, fill } from './kit/placeDrawing';
import { INK } from './villain-probation-outside';

export function drawDough(now: MovementProgress): string {
  const { blink = 0, talk = 0, wave = 0, grow = 0, shrink = 0, smile = 0, spill = 0, seconds = 0 } = now;
  const breath = grow || spill ? Math.sin(seconds * 6) * 0.02 : 0;
  // The stages overlap between 0.6 and 0.75, so the dough begins to flatten before the fall is
  // over.
  const [over, flat] = [progressOfMovementStage(spill, 0.2, 0.75), progressOfMovementStage(spill, 0.6, 1)];
  const swell = 1 + 0.5 * grow * (1 - 0.3 * over) - 0.4 * shrink;
  // The floor of 0.06 keeps closed eyes visible as thin lines.
  const open = Math.max(0.06, 1 - blink);
  const mouth =
    talk > 0.05
      ? fill(circle(506, 792, 44, 10 + 34 * talk * Math.abs(Math.sin(seconds * 8))), INK)
      : drawLine(
          `M${440 - 20 * smile} ${780 - 14 * smile}Q500 ${830 + 44 * smile} ${570 + 20 * smile} ${776 - 14 * smile}`,
          INK,
          13,
        );
  const body =
    fill(
      'M120 960C90 760 190 640 300 620C330 520 460 480 530 560C640 500 760 560 760 660C890 700 930 840 880 960Z',
      '#FFEBC8',
    ) +
    fill(circle(500, 955, 384, 70), '#FFEBC8') +
    transformAroundPoint(
      fill('M760 700C900 600 850 420 930 330C970 300 1000 350 970 400C930 480 980 640 860 780Z', '#FFEBC8'),
      [810, 740],
      {
        turn: -10 * (wave ? 1 : 0) * Math.min(1, wave * 4) - 17 * wave * Math.sin(seconds * 8),
      },
    ) +
    drawRepeatedly(7, i => fill(circle(230 + i * 92, 760 + (i % 3) * 56, 24 + (i % 2) * 12, 17), '#F2D2A0')) +
    transformAroundPoint(fill(circle(430, 680, 22, 26) + circle(570, 680, 22, 26), INK), [500, 680], {
      wide: 1,
      tall: open,
    }) +
    mouth;
  // With grow and spill both at 1, swell is 1.35, giving about 1.51 in width and 0.89 in height
  // before the breathing.
  return transformAroundPoint(body, [500, 960], {
    x: -150 * over,
    y: 590 * over ** 2 - 130 * arc(over),
    turn: -10 * arc(over),
    wide: swell * (1 + 0.12 * flat) - breath,
    tall: swell * (1 - 0.34 * flat) + breath * 2,
  });
}
