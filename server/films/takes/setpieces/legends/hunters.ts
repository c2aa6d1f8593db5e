/*
 * Draws a chase in front of a background that moves: a hunter who grows and closes in from the
 * left, dust at its feet, and up to three runners before it. One clock drives the strides, the
 * bounce and the shaking of the view, and the distance run goes back to the caller as passed.
 * Animals get their gait from a helper, others a pose worked out here.
 */
import { isBeast, stepOf } from '../../deeds/animals/bodies';
import { disc, many, mix } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { middleFor } from '../canvas';

/** Whom one runs from. */

/** Towards us, with their arms up; and behind them, much too large, comes what they run from. */
export function pursuit(scene: Scene): Shown {
  const { by, to, time, seconds, from, top, side } = scene;
  const now = time * seconds;
  const hunter = by[0]!;
  const isTall = top > 1000;
  const gone = now * 640;
  const near = from(0, 0.9);
  // The tighter of height and width sets the full size, and it starts at 0.72 of that. In a wide
  // picture with a side of 900, a hunter of 500 by 400 could have 1.22 or 2.59, so it grows from
  // 0.88 to 1.22.
  const size = Math.min((isTall ? 900 : 610) / hunter.tall, (side * 1.15) / hunter.wide) * mix(0.72, 1, near);
  const step = now * 2;
  const put = { x: mix(-side * 0.86, -side * 0.42, near), y: 10, scale: size };
  // Beasts take the distance run and not the time, so their legs keep up with the ground. For the
  // others the bounce uses step * 4.4, and the view below uses the same, so the picture jolts with
  // every footfall.
  const beast = isBeast(hunter)
    ? hunter.draw(stepOf(hunter, gone, true, put))
    : hunter.draw({
        ...put,
        y: put.y - Math.abs(Math.sin(step * 4.4)) * 20,
        turn: 3 * Math.sin(step * 4.4),
        pose: {
          lean: 13,
          face: 'shout',
          gaze: 0.9,
          legs: [
            [36 * Math.sin(step * 4.4), 14],
            [-36 * Math.sin(step * 4.4), -36],
          ],
          arms: [
            [96, 92],
            [-70, -104],
          ],
          wind: 0.6,
          wave: now,
        },
      });
  const runners = to.slice(0, 3).map((one, i) => {
    // Counted in whole strides, hence the 6.283 for one turn. Each runner is a third of a stride
    // ahead of the one before, so they don't run in step.
    const own = step * 1.05 + i * 0.33;
    const swing = Math.sin(own * 6.283);
    const put = { x: side * 0.2 + i * 185 + 26 * Math.sin(now * 2 + i), y: 80 + (i % 2) * 34 };
    return one.isPerson
      ? one.draw({
          ...put,
          y: put.y - Math.abs(swing) * 24,
          scale: Math.min(0.94, 470 / one.tall),
          pose: {
            lean: 12,
            face: i % 2 ? 'shocked' : 'scream',
            gaze: i % 2 ? -0.8 : 0.4,
            legs: [
              [52 * swing, 22],
              [-52 * swing, -56],
            ],
            arms: [
              [140 + 14 * swing, 165],
              [-140 + 14 * swing, -160],
            ],
            wind: 0.9,
            wave: now,
          },
        })
      : one.draw(stepOf(one, gone, true, { ...put, scale: Math.min(1, 330 / one.tall) }));
  });
  return {
    drawing:
      beast +
      many(14, 5, ({ between }) => {
        const own = (now * 1.6 + between(0, 1)) % 1;
        return disc(put.x - 60 - 260 * own, 30 - 60 * own, 20 + 60 * own, '#CFC4B8', undefined, {
          opacity: 0.5 * (1 - own),
        });
      }) +
      runners.join(''),
    passed: gone,
    view: {
      x: 4 * Math.sin(now * 30),
      y: middleFor(top) + 5 * Math.abs(Math.sin(step * 4.4)),
      zoom: mix(1, 1.07, time),
      isExact: true,
    },
    isAlone: true,
  };
}
