/*
 * Draws a group that shuffles together, gets a white flash and is left as a still picture in a
 * white border. Three ramps taken from the scene drive those stages in turn, and one pass over the
 * people works out place, face and hands for each. They are then sorted so that the back row is
 * painted first, with the border over them and the flash on top.
 */
import type { MienName } from '../../../people/miens';
import { held } from '../../holding';
import { fill, mix, rect, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, passerby, seenAs } from '../kit';
import { near } from './furnishings';

/** Closer together, everybody! A flash, and then one has it for ever. */

const SILLY: readonly MienName[] = ['tongue', 'shocked', 'squeeze', 'wink', 'laugh', 'puzzled'];
/**
 * Six faces, as in SILLY, because the pick is i % 6 and the ! after it would hide a gap from the
 * compiler.
 */
const NICE: readonly MienName[] = ['laugh', 'grin', 'glad', 'shut', 'cheer', 'tender'];

export function photographed(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const named = [...by, ...to].slice(0, 6);
  const isSelfie = /\bselfie\b/i.test(told);
  // Somebody named alone is joined by three passersby, which makes four and so brings in a back
  // row. A selfie of one stays a picture of one.
  const all: readonly Player[] = named.length > 1 || isSelfie ? named : [...named, ...[1, 4, 3].map(passerby)];
  const silly = /\b(?:silly|funny|weird|crazy|goofy|stupid|faces?)\b/i.test(told);
  const [close, flash, after] = [from(0.06, 0.3), from(0.5, 0.52), from(0.53, 0.6)];
  // Upright, four people end up 470 / 4 = 117.5 apart, while two stop at 470 / 3.4, about 138, so
  // a pair still stands closer than the 150 it began with.
  const gap = mix(isUpright(scene) ? 150 : 220, isUpright(scene) ? 470 / Math.max(3.4, all.length) : 150, close);
  const people = all.map((one, i) => {
    const isBack = all.length > 3 && i % 2 === 1;
    const x = (i - (all.length - 1) / 2) * gap;
    const size = one.isPerson ? 1 : seenAs(one, 230, 380);
    // The swaying ends while the flash is still fading, so the stop is half hidden by the white.
    const still = after > 0.3;
    const sway = still ? 0 : Math.sin(clock * 2.4 + i);
    const face = still || close > 0.9 ? (silly ? SILLY : NICE)[i % 6]! : i % 3 ? 'glad' : 'calm';
    const isCamera = isSelfie && i === 0;
    return {
      isBack,
      drawing: one.draw({
        x,
        y: isBack ? -56 : 30,
        scale: size,
        flip: x > 20,
        hands: !one.isPerson
          ? undefined
          : isCamera
            ? [[x + 190, -one.tall * 1.02], undefined]
            : silly && close > 0.8
              ? i % 3 === 0
                ? [
                    [x + 74, -one.tall * 0.93],
                    [x - 74, -one.tall * 0.93],
                  ]
                : [undefined, [x + (x > 20 ? 50 : -50), -one.tall * 1.1]]
              : undefined,
        holds: isCamera ? [held({ name: 'phone' as never }, { size: 1.1 }), undefined] : undefined,
        pose: {
          face,
          gaze: 0.1,
          nod: (silly ? 9 * (i % 2 ? 1 : -1) : 2) * close + sway,
          lean: 5 * close * (x > 20 ? 1 : x < -20 ? 1 : 0),
        },
      }),
    };
  });
  const order = [...people].sort((a, b) => Number(b.isBack) - Number(a.isBack));
  const wide = isUpright(scene) ? 270 : 420;
  const tall = Math.max(...all.map(one => (one.isPerson ? one.tall : 240)));
  const [top, low] = [-tall - 130, isUpright(scene) ? -40 : -20];
  // What is left of it: a picture with a white border.
  const [half, high] = [wide - 26, low - top - 50];
  // Evenodd cuts the picture out of the big white sheet. The hole is 26 in from the top and sides
  // but ends 74 above low, which gives the deeper strip below.
  const border =
    after > 0
      ? fill(
          `M-3000 -3000H3000V3000H-3000ZM${-half} ${top + 26}V${top + 26 + high - 50}H${half}V${top + 26}Z`,
          '#FFFDF6',
          { fillRule: 'evenodd', opacity: after },
        )
      : '';
  return near(
    scene,
    order.map(({ drawing }) => drawing).join('') +
      border +
      (flash > 0 && after < 1
        ? rect(-3000, -3000, 6000, 6000, '#FFFFFF', 0, { opacity: 0.95 * flash * (1 - after) })
        : ''),
    { left: -wide, right: wide, top, low },
    { glow: shine(0, -300, 400, '#FFFFFF', 0.08) },
  );
}
