/*
 * Draws two arrivals: a winged animal coming down on a perch, and huge arms rising around a deck.
 * In landing the perch is worked out first, and the flight, the host's hand and the view all hang
 * on that point. Without a goal the perch is the ground, and dust takes the place of a host.
 */
import { framed, isClose } from '../../framing';
import { disc, line, many, mix } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { onWing } from './bodies';

/** Out of the sky, and down on whatever is named: a hand, a mast, a shoulder, or the ground. */
export function landing(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const goal = to.find(each => each !== one);
  const now = time * seconds;
  const size = Math.max(one.tall, one.wide);
  const part = from(0, 0.62);
  // On somebody's arm, or on top of it.
  const perch = goal
    ? goal.isPerson
      ? ([goal.tall * 0.3, -goal.tall * 0.62] as const)
      : ([0, -goal.tall * 0.97] as const)
    : ([0, 0] as const);
  const room = Math.max(size * 1.4, goal ? goal.tall * 0.7 : 0);
  // The power of 1.5 holds the height back at first: a quarter of the way across, only an eighth
  // of the drop is done, so it ends steeper than it began.
  const at = { x: mix(-room * 1.5, perch[0], part), y: mix(perch[1] - room * 0.9, perch[1], part ** 1.5) };
  const isDown = part > 0.97;
  // The hand is put 8 units below the perch, under the feet of the animal.
  const host =
    goal?.draw(
      goal.isPerson
        ? { hands: [undefined, [perch[0], perch[1] + 8]], pose: { gaze: 0.8, face: isDown ? 'glad' : 'surprise' } }
        : {},
    ) ?? '';
  const dust =
    !goal && part > 0.8
      ? many(12, 3, ({ between }) => {
          const own = from(0.55, 0.95);
          return disc(
            between(-1, 1) * one.wide * (0.3 + 0.5 * own),
            -between(0, 0.12) * size * own,
            size * between(0.04, 0.1) * (0.5 + own),
            '#E6DCCB',
            undefined,
            { opacity: 0.6 * (1 - own) },
          );
        })
      : '';
  const view = framed(scene, {
    left: -room,
    right: Math.max(size, room * 0.8),
    high: -perch[1] + size * 1.5,
    fill: 0.92,
    push: 0.06,
  });
  return {
    drawing:
      host +
      one.draw(
        isDown
          ? { ...at, isAloft: Boolean(goal), as: { gait: 'stand' } }
          : onWing(one, now, { ...at, turn: 12 * (1 - part) }),
      ) +
      dust,
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** Arms of something huge that reach out of the sea, one after the other. */
export function tentacles(scene: Scene): Shown {
  const { by, from, time, seconds, others } = scene;
  const now = time * seconds;
  const colour = by[0]!.thing?.colour ?? '#A8506A';
  const arms = [-520, -300, 330, 560, 90]
    .map((x, i) => {
      // Each arm starts 0.09 of the scene after the one before and takes 0.45 to rise. The outer
      // ones stay lower: 604 at x -520, 670 at -300.
      const up = from(0.05 + i * 0.09, 0.5 + i * 0.09) * (i === 4 ? 640 : 760 - Math.abs(x) * 0.3);
      const bend = (x < 0 ? 1 : -1) * (110 + 60 * Math.sin(now * 1.6 + i));
      const d = `M${x} 60Q${x - bend * 0.6} ${-up * 0.55} ${x + bend * 0.4} ${-up}Q${x + bend} ${-up - 60} ${x + bend * 1.25} ${-up + 40}`;
      // The path keeps a hook of 60 units at its tip even with no height, so an arm that has
      // hardly begun is left out.
      return up < 20 ? '' : line(d, colour, 92) + line(d, '#E8B0A8', 14, { strokeDasharray: '4 44' });
    })
    .join('');
  const aboard = others.find(one => one.isPerson);
  return {
    drawing:
      arms +
      (aboard?.draw({
        y: 40,
        pose: {
          face: 'fear',
          arms: [
            [130, 160],
            [-130, -160],
          ],
        },
      }) ?? ''),
    isAlone: true,
  };
}
