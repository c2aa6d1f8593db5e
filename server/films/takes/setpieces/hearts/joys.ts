/*
 * Plays a reunion: one figure runs in from the right, leaps into the arms of the one who waits,
 * and the pair swing round under rising hearts. runs, jump and holds follow one another and drive
 * both figures, so their poses, the dropped gift and the clapping onlookers stay in step. Once
 * they hold each other, the sign of whirl mirrors both bodies at once, which keeps them facing.
 */
import { mix, type Point, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, loveHeart, onlookers, seenAs, shown } from '../kit';

/** Those who have missed each other. */

const hearts = (clock: number, x: number, y: number, part: number) =>
  part <= 0
    ? ''
    : times(4, i => {
        const own = (clock * 0.42 + i / 4) % 1;
        return loveHeart(
          own,
          {
            x: x + (i - 1.5) * 96 + 20 * Math.sin(own * 8),
            y: y - 280 * own,
            scale: 1.2 + own * 0.6,
          },
          part,
        );
      });

/** One waits, the other comes running, and then nobody's feet are on the ground. */
export function reuniting(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const [comes, waits] = [by[0]!, to[0]!];
  const runs = from(0.12, 0.46);
  const jump = from(0.44, 0.54);
  const holds = jump >= 0.98;
  // Zero until they hold each other, so nobody is mirrored before; then it swings between -1 and
  // 1, and a negative value sets way to -1 and swaps their sides.
  const whirl = holds ? Math.sin((clock - 2.6) * 3.4) : 0;
  const size = comes.isPerson ? 1 : seenAs(comes, 210, 460);
  const small = comes.tall * size < waits.tall * 0.8;
  const edge = isUpright(scene) ? 560 : 760;
  const loot = what?.thing;
  const drop = loot && holds;
  const arm: Point = [70, -waits.tall * 0.66];
  const flip = holds && whirl < 0;
  const way = flip ? -1 : 1;
  const left = (one: Player) =>
    one.draw({
      x: -50 * way,
      y: 30,
      flip,
      hands: one.isPerson
        ? jump > 0.1
          ? [
              [way * arm[0] * 1.2, arm[1]],
              [way * arm[0], arm[1] + 50],
            ]
          : runs > 0.1
            ? [
                [150, -one.tall * 0.78],
                [70, -one.tall * 0.76],
              ]
            : undefined
        : undefined,
      holds: undefined,
      pose: { face: holds ? 'laugh' : runs > 0.1 ? 'cheer' : 'calm', gaze: 0.9, lean: holds ? -7 : 3 * runs },
    });
  // Running gives way to the leap almost at once, at jump 0.02, near x 190 for the one and 180 for
  // the other, so the change hardly shows. A small one is lifted by 0.34 of the other's height,
  // 170 for somebody 500 tall, and the sine adds an arc of 60 that is gone again on landing.
  const right =
    jump <= 0.02
      ? going(comes, { x: mix(edge, 190, runs), y: 30, scale: size, flip: true }, clock * 520, true, {
          face: 'cheer',
          arms: [
            [110, 100],
            [80, 96],
          ],
        }).drawing
      : comes.draw({
          x: way * mix(180, small ? 66 : 56, jump),
          y: 30 - (small ? waits.tall * 0.34 : 70) * jump - 60 * Math.sin(jump * Math.PI),
          scale: size,
          flip: !flip,
          isAloft: true,
          turn: -way * (comes.isPerson ? 9 + 8 * Math.abs(whirl) : 34 * jump),
          hands: comes.isPerson
            ? [
                [-way * 50, -waits.tall * 0.82],
                [-way * 70, -waits.tall * 0.76],
              ]
            : undefined,
          pose: {
            legs: [
              [-10, -74],
              [-24, -92],
            ],
            face: 'laugh',
            gaze: 0.9,
            wind: 0.4,
          },
        });
  // Held in front until they embrace, then lying on the ground, tipped over.
  const flowers = loot
    ? place(propOf(loot, 120), drop ? { x: -200, y: 60, turn: 80 } : { x: 60, y: -waits.tall * 0.5 })
    : '';
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-310, 320] : [-500, -370, 400, 530],
      y: -80,
      scale: 0.82,
      how: holds ? 'clap' : 'look',
      part: from(0.54, 0.62),
    }) +
      left(waits) +
      right +
      flowers +
      hearts(clock, 0, -waits.tall, holds ? 1 : 0),
    { left: isUpright(scene) ? -360 : -540, right: isUpright(scene) ? 360 : 540, top: -700, low: 80 },
  );
}
