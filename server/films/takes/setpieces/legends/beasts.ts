/*
 * Lets one animal walk or run by, then moves the view in on its head while a glow grows there.
 */
import { paceOf, stepOf } from '../../deeds/animals/bodies';
import { framed } from '../../framing';
import { disc, mix, shine } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** Large and wild, on their own paths. */

/** It goes on past everything; and then one sees its eyes. */
export function prowl(scene: Scene): Shown {
  const { by, time, seconds, from, beat } = scene;
  const now = time * seconds;
  const one = by[0]!;
  const isFast = /\b(?:runs?|running|gallop\w*|races?|chas\w+|sprint\w*)\b/i.test(beat.told ?? '');
  // The same distance drives the steps and the ground that passes, so the feet do not slide.
  const gone = now * paceOf(one, isFast) * 0.8;
  const body = one.act(stepOf(one, gone, isFast, {}));
  // One progress moves the view, the zoom, up to 2.1 times, and the glow, so they arrive together.
  const near = from(0.56, 0.9);
  const all = framed(scene, {
    left: -one.wide * 0.62,
    right: one.wide * 0.66,
    high: one.tall * 1.5,
    fill: 1,
    push: 0.06,
  });
  const [x, y] = body.head;
  const zoom = all.zoom * mix(1, 2.1, near);
  return {
    drawing: body.drawing + disc(0, 0, 0.1, '#000000'),
    glow: shine(x, y, one.tall * 0.24 * near, '#CFE6FF', 0.16),
    passed: gone,
    view: { x: mix(all.x, x - one.wide * 0.06, near), y: mix(all.y, y + one.tall * 0.06, near), zoom, isExact: true },
    isAlone: true,
  };
}
