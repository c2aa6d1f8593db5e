/*
 * Draws a snowman that can wave, nod, dance, walk and melt, according to the progress values
 * passed in. The figure, its clothes and its waving arm are joined first and then moved together
 * around the foot point, while the puddle stays on the ground.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { busy, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { circle } from '../../lib/path';
import { drawLine, drawStandingThing, fill } from './placeDrawing';

export function drawSnowman(x: number, foot: number, high: number, now: MovementProgress = {}, worn = '') {
  const { wave = 0, nod = 0, dance = 0, walk = 0, melt = 0, seconds = 0 } = now;
  const moving = Math.max(busy(dance), busy(walk));
  const arm = drawLine(
    `M${x + high * 0.2} ${foot - high * 0.46}L${x + high * 0.5} ${foot - high * 0.86}`,
    '#6E4A34',
    high * 0.04,
  );
  // `worn` uses the same coordinates as the standing snowman and comes along with its movements.
  // The extra arm fades in and is fully visible once `wave` reaches 0.25.
  const drawing =
    drawStandingThing('snowman', x, foot, high) +
    worn +
    (wave > 0.05
      ? transformAroundPoint(arm, [x + high * 0.2, foot - high * 0.46], {
          turn: 20 * Math.sin(seconds * 9),
          opacity: Math.min(1, wave * 4),
        })
      : '');
  // Kept out of the transformation below, which would otherwise flatten the puddle and carry it
  // away.
  const puddle = melt > 0 ? fill(circle(x, foot - 4, high * 0.6 * melt, high * 0.07 * melt), '#B8D8F2') : '';
  return markMovablePart(
    'snowman hero snow-man',
    puddle +
      transformAroundPoint(drawing, [x, foot], {
        x: high * 1.2 * walk,
        y: -0.16 * high * moving * Math.abs(Math.sin(seconds * 6)),
        turn: 12 * moving * Math.sin(seconds * 6) + 5 * nod * Math.sin(seconds * 5),
        wide: 1 + 0.3 * melt,
        tall: 1 - 0.94 * progressOfMovementStage(melt, 0, 1),
      }),
    {
      keeps: { nod: 'nod talk speak say sing laugh look smil wink blink', wave: 'wav greet hello' },
      does: { melt: 'melt collaps', walk: 'walk run leav go away', dance: 'danc jump hop alive live mov wak spin com' },
    },
  );
}
