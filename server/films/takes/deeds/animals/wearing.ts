/*
 * Puts a thing on an animal. dressed is the way in: footwear goes on to shod, which draws the
 * thing twice as a pair of walking boots, and other things sail from beside the animal to its
 * head. Sizes are the animal's measures divided by the thing's own, so that things drawn large or
 * small both fit.
 */
import { framed, isClose } from '../../framing';
import { mix } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { lift, sitting } from './bodies';

const SHOES = /^(?:boots?|shoes?|sandals|sneakers?|highheels|skates|rubberboots|wellies|slippers)$/;
/** In boots that are too large, one step after the other. */
function shod(scene: Scene, one: Player, thing: Player): Shown {
  const now = scene.time * scene.seconds;
  const size = (one.tall * 0.42) / thing.tall;
  const up = one.tall * 0.2;
  const view = framed(scene, {
    left: -one.wide * 0.7,
    right: one.wide * 0.7,
    high: one.tall * 1.5,
    fill: 0.86,
    push: 0.12,
  });
  const boots = [-0.3, 0.2]
    .map((x, i) => {
      // The second boot is half a cycle behind and the sine is cut at 0, so one stands while the
      // other is up. The body below uses the same now * 4 and bobs once per step.
      const step = Math.max(0, Math.sin(now * 4 + i * Math.PI));
      return thing.draw({
        x: one.wide * x,
        y: -one.tall * 0.12 * step,
        scale: size,
        turn: -10 * step,
        isAloft: step > 0.1,
      });
    })
    .join('');
  return {
    drawing:
      one.draw({
        y: -up - one.tall * 0.03 * Math.abs(Math.sin(now * 4)),
        isAloft: true,
        as: { gait: 'walk', phase: 0 },
      }) + boots,
    view,
    isNear: isClose(view),
    isAlone: true,
    passed: 40 * now,
  };
}

const LOW = /^(?:spectacles|goggles|monocle|mask)$/;

/** On its head, or on its nose; and then it looks at us as if that were nothing. */
export function dressed(scene: Scene): Shown {
  const { by, what, to, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  // There must be something in `what` or another player in `to`, for its name is read at once.
  const thing = what ?? to.find(each => each !== one)!;
  if (SHOES.test(thing.name)) return shod(scene, one, thing);
  const part = from(0.2, 0.55);
  const { drawing, head } = one.act({ y: lift(time * seconds, one), as: { gait: sitting(one), phase: 0 } });
  const size = Math.min(one.tall, one.wide);
  const isLow = LOW.test(thing.name);
  // With size 200 and spectacles 100 wide this is 200 * 0.4 / 100 = 0.8.
  const scale = (size * (isLow ? 0.4 : 0.5)) / thing.wide;
  const [hx, hy] = [
    head[0] + (isLow ? size * 0.03 : -size * 0.02),
    head[1] + (isLow ? thing.tall * scale * 0.5 : -size * 0.04),
  ];
  const start = [one.wide * 0.75, -thing.tall * scale * 0.2] as const;
  const view = framed(scene, {
    left: -one.wide * 0.6,
    right: one.wide * 0.9,
    high: one.tall * 1.4,
    fill: 0.86,
    push: 0.14,
  });
  // The sine is 0 at part 0 and at part 1, so the arc bends the way without moving its ends.
  return {
    drawing:
      drawing +
      thing.draw({
        x: mix(start[0], hx, part),
        y: mix(start[1], hy, part) - one.tall * 0.5 * Math.sin(Math.PI * part),
        scale,
        isAloft: true,
        turn: 30 * (1 - part),
      }),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}
