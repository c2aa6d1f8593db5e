/*
 * Draws a rider coming in on a mount that stops dead, so that the rider flies off over it and
 * lands sitting in the dust. Rider and mount are one drawing at first and two from the stop
 * onwards, and the swap must come before the flight has begun. Both halves therefore use the same
 * place, seat and scale, which keeps the change from showing.
 */
import { disc, many, mix, type Point } from '../../kit';
import { mounted, saddleOf } from '../../mounts';
import { playerOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, puffs, stars } from '../kit';

/** Up there for a moment longer than he should have been. */

export function thrown(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const [one, mount] = [by[0]!, to[0]!];
  const rider = playerOf({ ...one, mount: mount.thing });
  const { tall, hip, box } = saddleOf(mount.thing!);
  const k = isUp ? 0.98 : 1;
  // Four stages, nearly end to end. The landing starts at 0.58, a little before the flight ends at
  // 0.6.
  const [comes, stops, flies, lands] = [from(0, 0.34), from(0.34, 0.4), from(0.4, 0.6), from(0.58, 0.62)];
  const x = mix(isUp ? -860 : -1100, isUp ? -230 : -260, comes);
  // It stands still, all at once, and whoever sat there doesn't.
  const dip = 9 * stops * (1 - from(0.5, 0.62));
  const seat: Point = [x + hip[0] * k, 40 + hip[1] * k];
  const goal: Point = [isUp ? 350 : 400, 70];
  // Sideways the flight is even, while the squared part lets the fall gather speed. Halfway, x is
  // midway, and y has covered a quarter of the way down, less the full 300 of the arc.
  const at: Point = [mix(seat[0], goal[0], flies), mix(seat[1], goal[1], flies ** 2) - 300 * Math.sin(Math.PI * flies)];
  const wide = (box.width * tall * k) / box.height;
  // Dividing by the mount's own height makes it exactly `tall * k` high, whatever size it came
  // with.
  const alone = mount.act({ x, y: 40, scale: (tall * k) / mount.tall, turn: dip, as: { gait: 'stand' } });
  // The switch falls inside the stop, when `flies` is still 0, so the lone rider starts from the
  // seat.
  const ride = comes < 1 || stops < 0.5;
  const body = ride
    ? mounted(rider, { x, y: 40 }, clock * 1.5, comes < 1, {
        face: stops > 0.2 ? 'shocked' : 'proud',
        lean: 4 + 20 * stops,
      })
    : alone.drawing;
  const person = ride
    ? ''
    : one.draw({
        x: at[0],
        y: lands > 0 ? goal[1] : at[1] + 60,
        scale: 0.92 * k,
        isAloft: lands <= 0,
        turn: lands > 0 ? 0 : 300 * flies,
        flip: lands > 0,
        pose:
          lands > 0
            ? {
                legs: [
                  [88, 78],
                  [74, 92],
                ],
                arms: [
                  [-30, -20],
                  [-46, -30],
                ],
                face: from(0.78, 0.84) > 0.5 ? 'guilty' : 'pain',
                nod: 6 * Math.sin(clock * 3),
                gaze: 0.9,
              }
            : {
                face: 'scream',
                arms: [
                  [140, 160],
                  [-140, -160],
                ],
                legs: [
                  [40, -20],
                  [-40, -60],
                ],
              },
      });
  // Nothing before the landing. Then 16 discs spread up to 260 to either side and shrink from 62
  // to 12 as they fade out.
  const dust = many(lands > 0 ? 16 : 0, 5, ({ between }) => {
    const own = from(0.59, 0.8);
    return disc(
      goal[0] + between(-1, 1) * 260 * own,
      goal[1] - between(0, 110) * own,
      50 * (1 - own) + 12,
      '#E8D8B8',
      undefined,
      {
        opacity: 0.8 * (1 - own),
      },
    );
  });
  return {
    drawing:
      puffs(clock, x - wide * 0.5, 40, comes < 1 ? 1 : 0) +
      body +
      person +
      dust +
      stars(clock, goal[0], goal[1] - 300 * k, lands),
    view: {
      x: isUp ? 50 : 40,
      y: isUp ? -300 : -270,
      zoom: (isUp ? 1.06 : 1) * (1 + 0.06 * scene.time),
      isExact: true,
    },
    isAlone: true,
  };
}
