/*
 * Shows an animal waking: the sleeping picture gives way to a sitting one that yawns, stretches
 * and settles again. Two numbers carry it, one for being awake and one for how far the arms are
 * up.
 */
import { disc, line, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs, shown } from '../kit';
import { sat } from './sitter';

/** Asleep, one eye, a yawn that has no end; and then both arms as far up as they go. */
export function stretching(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const wakes = from(0.3, 0.4);
  // The product rises from 0.5 to 0.62, holds, and falls from 0.82 to 0.9, so one number serves
  // for both raising and lowering.
  const up = from(0.5, 0.62) * (1 - from(0.82, 0.9));
  const high = isTall ? 580 : 540;
  const zeds = times(3, i => {
    const own = (clock * 0.35 + i / 3) % 1;
    return place(line('M-20 -22H20L-20 22H20', '#FFFFFF', 10, { opacity: (1 - wakes) * Math.sin(own * Math.PI) }), {
      x: 110 + 110 * own,
      y: -230 - 250 * own,
      scale: 0.7 + own,
    });
  });
  const asleep = one.isPerson
    ? ''
    : place(one.draw({ scale: seenAs(one, 300, 600), isAloft: true, as: { gait: 'sleep' } }), {
        y: 50,
        scale: 1 + 0.02 * Math.sin(clock * 2.4),
      });
  // It starts at 0.8 of its height and 60 lower, which keeps the change from the lying picture
  // small.
  const awake = sat(one, {
    y: 50 + mix(60, 0, wakes),
    high: high * mix(0.8, 1 + 0.06 * up, wakes),
    clock,
    face: up > 0.3 ? 'yawn' : time > 0.86 ? 'glad' : 'tired',
    nod: up > 0.3 ? -9 : 8 * (1 - wakes),
    lean: 5 * up * Math.sin(clock * 2),
    paws:
      up > 0.05
        ? [
            [mix(-70, -190, up), mix(0, -high * 1.02, up)],
            [mix(70, 190, up), mix(0, -high * 1.02, up)],
          ]
        : undefined,
  });
  // The pictures change places at 0.3, and an animal that sat can't draw goes on sleeping.
  return shown(scene, disc(0, 54, 240, '#00000030', 26) + (wakes < 0.3 && asleep ? asleep : (awake ?? asleep)) + zeds, {
    left: isTall ? -300 : -440,
    right: isTall ? 300 : 440,
    top: -760,
    low: 100,
  });
}
