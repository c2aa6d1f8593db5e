/*
 * Draws somebody walking with a load held in front of them. The noun decides between a swaying
 * stack, a flat tray and a basket, and with it the size, the pile and the height of the hands. The
 * distance covered drives the walk and the bobbing, and is passed on to shown as well. The scene
 * must bring a carrier and a thing to carry, as both are used unchecked.
 */
import { shade } from '../../../../../art/lib/colour';
import { drawnOf } from '../../drawn';
import { fill, line, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, shown } from '../kit';

/** Somebody is on their way with a tray, a basket or a stack of something, and has it before them. */

const STACKS = /^(?:stack|pile|tower|mountain|armful)$/;
const FLAT = /^(?:tray|plate|platter)$/;

export function bearing(scene: Scene): Shown {
  const { by, to, what, beat, time, seconds } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const told = beat.told ?? '';
  const noun = to[0]?.noun ?? (/\b(?:stack|pile|tower|mountain|armful)\b/.test(told) ? 'stack' : 'tray');
  // What a waiter has on his tray isn't for noses.
  const thing = what!.thing!.name === 'spectacles' ? { name: 'wine' as const } : what!.thing!;
  const ran = time * seconds * 230;
  // The 230 cancels the one above, leaving two bobs a second whatever the pace. Change both
  // together.
  const step = Math.sin((ran / 230) * 4 * Math.PI);
  const [x, y] = [112, -one.tall * 0.54 + 5 * step];
  const isStack = STACKS.test(noun);
  const slim = drawnOf(thing).box;
  // Fits the thing to a width first and then caps its height: in a basket, one twice as wide as
  // high becomes 60 high, one twice as high as wide is cut from 240 to 104.
  const high = Math.min(isStack ? 74 : 104, ((isStack ? 170 : 120) * slim.height) / slim.width);
  const [wide, deep, tone] = FLAT.test(noun) ? [150, 14, '#B9C0C8'] : [120, 92, '#B5803F'];
  // In a stack the sway grows with the index, so the lowest piece stays still and the top one
  // moves most.
  const heap = isStack
    ? times(6, i =>
        place(propOf(thing, high), { x: x + 6 * Math.sin(clock * 3 + i * 0.6) * i * 0.4, y: y + 24 - i * high * 0.62 }),
      )
    : times(7, i => {
        // Four pieces lie below at -1.5 to 1.5, and three above them at -1 to 1, over the gaps.
        const [row, nth] = i < 4 ? [0, i - 1.5] : [1, i - 5];
        return place(propOf(thing, high), { x: x + nth * (wide / 2.3), y: y + 4 - row * high * 0.56, turn: nth * 5 });
      });
  const vessel = isStack
    ? ''
    : FLAT.test(noun)
      ? rect(x - wide, y, wide * 2, deep, tone, 7)
      : fill(`M${x - wide} ${y - 20}H${x + wide}L${x + wide - 22} ${y + deep}H${x - wide + 22}Z`, tone) +
        times(3, i => line(`M${x - wide + 6 + i * 6} ${y + 6 + i * 26}H${x + wide - 6 - i * 6}`, shade(tone, 0.18), 6));
  const under = y + (FLAT.test(noun) ? deep : isStack ? 24 : deep - 16);
  const carrier = going(
    one,
    {
      x: -50,
      y: 40,
      hands: [
        [x + 40, under],
        [x - 40, under],
      ],
    },
    ran,
    false,
    { face: 'glad', gaze: 0.7 },
  );
  const side = isUpright(scene) ? 1 : 1.5;
  // The vessel comes after the heap, so a basket's front hides the lower ends of what is in it.
  return shown(
    scene,
    carrier.drawing + heap + vessel,
    { left: -270 * side, right: 290 * side, top: -Math.max(600, isStack ? -y + 360 : 0), low: 60 },
    { passed: ran },
  );
}
