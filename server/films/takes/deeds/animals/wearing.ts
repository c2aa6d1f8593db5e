import { framed, isClose } from '../../framing';
import { mix } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { lift, sitting } from './bodies';

const LOW = /^(?:spectacles|goggles|monocle|mask)$/;

/** On its head, or on its nose; and then it looks at us as if that were nothing. */
export function dressed(scene: Scene): Shown {
  const { by, what, to, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const thing = what ?? to.find(each => each !== one)!;
  const part = from(0.2, 0.55);
  const { drawing, head } = one.act({ y: lift(time * seconds, one), as: { gait: sitting(one), phase: 0 } });
  const size = Math.min(one.tall, one.wide);
  const isLow = LOW.test(thing.name);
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
