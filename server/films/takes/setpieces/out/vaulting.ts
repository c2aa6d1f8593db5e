/*
 * Draws one frame of a leap over whatever lies in the middle: a run-up, a flight and a landing,
 * divided by the two shares of time below. The progress of the flight settles place, height and
 * pose together, which keeps the jumper, the rush of air, the dust and the turning heads in step.
 * A party word in the told text adds stars and confetti to the same frame.
 */
import { within } from '../../../easing';
import { isBeast } from '../../deeds/animals/bodies';
import { mix, place } from '../../kit';
import { mounted } from '../../mounts';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { candlesIn, partyCake } from '../joy';
import { clockOf, confetti, going, isUpright, onlookers, puffs, rush, seenAs, shown, stars } from '../kit';

/** Over a cake, a fence or whoever lies there: all of the leap is seen, and it lasts. */

const [LEAVES, LANDS] = [0.26, 0.68];
/**
 * Matched against text that vaulting has already put in lower case, so the pattern needs no
 * capitals.
 */
const FEAST = /\b(?:birthday|cake|wedding|party|rainbow|magic\w*)\b/;

/**
 * What comes back is spread over the placement in the draw call. A person's lean goes from 14 to
 * 2, while one who is no person tips from -24 to 24 and is level halfway.
 */
function inAir(one: Player, air: number, clock: number) {
  if (one.mount) return { turn: mix(-20, 18, air) };
  if (!one.isPerson) return { turn: mix(-24, 24, air), as: { gait: 'run' as const, phase: 0.5 } };
  return {
    pose: {
      legs: [
        [mix(70, 40, air), mix(-6, -20, air)],
        [mix(-60, -30, air), mix(-84, -60, air)],
      ] as const,
      arms: [
        [110, 128],
        [-104, -122],
      ] as const,
      lean: 14 - 12 * air,
      face: 'cheer' as const,
      wind: 0.6,
      wave: clock,
    },
  };
}

export function vaulting(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  const [one, thing] = [by[0]!, to[0]];
  const isTall = isUpright(scene);
  const size = one.mount ? (isTall ? 0.62 : 0.86) : seenAs(one, 330, isTall ? 430 : 560);
  const low = thing ? seenAs(thing, isBeast(thing) ? 300 : 210, isTall ? 400 : 480) : 1;
  // What is on the table on a birthday has its floors and its candles.
  const isCake = thing !== undefined && /cake/.test(thing.name);
  // The peak lies 120 above what has to be cleared. With nothing there, high is 120 and the peak
  // 240, so the feet get up to y = 40 - 240 = -200.
  const high = isCake ? 330 : thing ? thing.tall * low : 120;
  const half = (one.wide * size) / 2;
  const wide = isTall ? 330 : 560;
  const runs = within(time, 0, LEAVES);
  const air = within(time, LEAVES, LANDS);
  const on = from(LANDS, 0.86);
  // At its highest it is slow.
  const slow = air + 0.09 * Math.sin(air * 2 * Math.PI);
  // Run-up and flight meet at -wide * 0.62, so there is no jump sideways at take-off. The sine
  // hurries the ends and holds the middle: air 0.25 gives slow 0.34, but 0.5 stays 0.5.
  const x = air <= 0 ? mix(-wide - 2 * half, -wide * 0.62, runs) : mix(-wide * 0.62, wide * 0.56, slow);
  const peak = high + 120;
  const y = 40 - peak * 4 * slow * (1 - slow);
  const isUp = air > 0 && air < 1;
  const put = { x, y, scale: size, isAloft: isUp };
  // The order of these cases matters: a mount is handled whole by mounted, and the landed poses
  // are reached just when the flight is not under way.
  const jumper = one.mount
    ? mounted(one, { ...put, turn: isUp ? mix(-20, 16, air) : 0 }, clock * 1.6, true, {
        face: on > 0.3 ? 'cheer' : 'shout',
      })
    : isUp
      ? one.draw({ ...put, ...inAir(one, air, clock) })
      : one.isPerson && on > 0.5
        ? one.draw({ ...put, pose: { ...postures.up(clock, on), face: 'cheer' } })
        : on > 0
          ? one.draw(put)
          : going(one, put, x, true).drawing;
  const joy = FEAST.test(told) ? from(0.46, 0.6) : 0;
  // Leaves 100 units over the head at the highest point, since the feet are then at 40 - peak; 620
  // is the least height shown.
  const top = -Math.max(620, peak + one.tall * size + 60);
  return shown(
    scene,
    onlookers(scene, {
      xs: isTall ? [] : [-640, 650],
      y: -76,
      scale: 0.8,
      to: x,
      how: on > 0.2 ? 'cheer' : 'look',
      part: on,
    }) +
      (isCake ? place(partyCake(clock, candlesIn(told)), { x: -wide * 0.1, y: 44, scale: 0.6 }) : '') +
      (thing && !isCake
        ? thing.draw({
            x: -wide * 0.26,
            y: 44,
            scale: low,
            as: /\b(?:sleep\w*|asleep|nap\w*)\b/.test(told) && isBeast(thing) ? { gait: 'sleep' } : undefined,
          })
        : '') +
      (isUp ? rush(clock, x - half * 1.1, y - one.tall * size * 0.5, 0.7, 220) : '') +
      jumper +
      (isUp && joy ? place(stars(clock, 0, 0, joy), { x: x - half, y: y - 60 }) : '') +
      puffs(clock, wide * 0.56, 34, air >= 1 ? 1 - from(LANDS, 0.9) : 0) +
      (joy ? confetti(clock, joy, { wide: wide * 1.3, high: -top, count: 60 }) : ''),
    { left: -wide - half * 0.2, right: wide + half * 0.5, top, low: 110 },
  );
}
