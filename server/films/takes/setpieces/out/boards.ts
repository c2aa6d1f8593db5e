import type { Thing } from '../../../../drawing/things';
import { within } from '../../../easing';
import { snores } from '../../abed';
import { boardOf, isBoard } from '../../boards';
import { isBeast } from '../../deeds/animals/bodies';
import { line, mix, place, times } from '../../kit';
import { mounted } from '../../mounts';
import type { Player, Scene, Shown } from '../../stage';
import { thingFor } from '../../things';
import { answering, clockOf, isUpright, onlookers, puffs, rush, seenAs, shown, stars } from '../kit';

/** A leap with a board that turns below the feet; whatever lies in the way sleeps on. */

const LANDS = 0.56;
const LEAVES = 0.24;
const DECK = 30;

/** On its wheels, and around itself while nobody stands on it. */
const spun = (board: Thing, turns: number, scale: number) => {
  const side = Math.cos(turns * Math.PI * 2);
  return `<g transform="scale(${scale} ${(scale * (Math.abs(side) < 0.16 ? 0.16 : side)).toFixed(3)}) translate(0 28)">${boardOf(board)}</g>`;
};

/** Whoever sleeps there lies on their back, a beast as it sleeps. */
function sleeper(one: Player, clock: number, isAsleep: boolean) {
  if (one.isPerson) {
    const half = one.tall * 0.47;
    return (
      one.draw({
        x: half,
        y: 20,
        turn: -87,
        isAloft: true,
        pose: {
          face: isAsleep ? 'shut' : 'shocked',
          arms: [
            [30, -60],
            [-20, 40],
          ],
          legs: [
            [24, -40],
            [2, 0],
          ],
        },
      }) + (isAsleep ? snores(clock, -half + 30, -140) : '')
    );
  }
  const size = seenAs(one, 190, 470);
  const breath = isAsleep ? 1 + 0.025 * Math.sin(clock * 2.2) : 1;
  return (
    place(one.draw({ scale: size, as: isAsleep && isBeast(one) ? { gait: 'sleep' } : undefined }), {
      y: 40,
      scale: breath,
    }) + (isAsleep ? snores(clock, one.wide * size * 0.34, -one.tall * size * 0.7) : '')
  );
}

const TRIED =
  /\b(?:after (?:\p{L}+ ){0,3}(?:fall\w*|fail\w*|tr\w+|crash\w*|hundred|100)|finally|first|at last|at least|\d+ times)\b/u;
const FAILS = /\b(?:trips?|crash\w*|face ?plants?|lands? on (?:his|her|their) (?:face|back|butt|bum|nose))\b/;

export function flipping(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const [thing] = to;
  const mount = one.mount ?? thingFor('skateboard')!.thing;
  const rider = { ...one, mount };
  const isFlip = isBoard(mount) && mount.name === 'skateboard';
  const isAsleep = /\b(?:sleep\w*|asleep|nap\w*|snor\w*)\b/.test(told);
  const size = thing && !thing.isPerson ? seenAs(thing, 190, 470) : 1;
  const high = thing ? (thing.isPerson ? 130 : thing.tall * size) : 60;
  const tries = TRIED.test(told) && !thing;
  const wide = isUpright(scene) ? 0.74 : 0.92;
  // The first time it doesn't go well.
  const start = tries ? 0.4 : 0.02;
  const span = (at: number) => mix(start, 1, at);
  const rolls = within(time, start, span(LEAVES));
  const air = within(time, span(LEAVES), span(LANDS));
  const on = from(span(LANDS), 1);
  const x = air <= 0 ? mix(-620, -290, rolls) * wide : air < 1 ? mix(-290, 290, air) * wide : mix(290, 350, on) * wide;
  const peak = Math.max(230, high + 130);
  const up = peak * 4 * air * (1 - air);
  const y = 40 - up;
  const isUp = air > 0 && air < 1;
  const joy = from(span(LANDS + 0.06), span(LANDS + 0.16));
  const scale = one.isPerson ? Math.max(0.75, one.high) : 0.9;
  const tuck = Math.sin(air * Math.PI);
  const drawn =
    tries && time < start
      ? tumbling(one, mount, time / start, clock)
      : isUp && isFlip && one.isPerson
        ? place(spun(mount, air * 2, scale), {
            x: x + 10,
            y: y + 2 + 12 * tuck,
            turn: mix(-22, 8, air),
          }) +
          one.draw({
            x,
            y: y - DECK - 12 * tuck,
            isAloft: true,
            pose: {
              legs: [
                [mix(42, 84, tuck), mix(8, -36, tuck)],
                [mix(-18, 44, tuck), mix(-40, -84, tuck)],
              ],
              arms: [
                [104 + 22 * tuck, 120 + 34 * tuck],
                [-100 - 22 * tuck, -116 - 34 * tuck],
              ],
              lean: 12 - 10 * air,
              gaze: 0.7,
              nod: 10,
              face: air > 0.5 ? 'cheer' : 'shout',
              wind: 0.6,
              wave: clock,
            },
          })
        : mounted(rider, { x, y, turn: isUp ? mix(-20, 16, air) : 0 }, clock * 1.4, true, {
            face: joy > 0.2 ? 'cheer' : 'smirk',
            ...(joy > 0 && answering('cheer', clock, joy)),
          });
  const wakes = FAILS.test(told);
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-330, 330] : [-560, -430, 440, 570],
      y: -76,
      scale: 0.8,
      to: x,
      how: tries && time < start ? 'startle' : isUp ? 'startle' : 'cheer',
      part: tries && time < start ? from(0.2, 0.26) : isUp ? 1 : from(span(LANDS), span(LANDS + 0.08)),
    }) +
      (thing ? sleeper(thing, clock, isAsleep && !wakes) : '') +
      (isUp ? rush(clock, x - 120, y - 40, 0.8, 240) : '') +
      drawn +
      puffs(clock, 260 * wide, 30, air >= 1 ? 1 - from(span(LANDS), span(LANDS + 0.2)) : 0),
    {
      left: isUpright(scene) ? -400 : -600,
      right: isUpright(scene) ? 400 : 600,
      top: -Math.max(640, peak + 430),
      low: 100,
    },
  );
}

/** It rolls away without them. */
function tumbling(one: Player, board: Thing, part: number, clock: number) {
  const rolls = within(part, 0, 0.4);
  const falls = within(part, 0.4, 0.62);
  const x = mix(-520, -60, rolls);
  const away = place(boardOf(board), {
    x: x + 500 * within(part, 0.4, 0.9),
    y: 40,
    turn: falls > 0 && falls < 1 ? -24 : 0,
  });
  if (falls <= 0) return mounted({ ...one, mount: board }, { x, y: 40 }, clock * 1.4, true, { face: 'shout' });
  const lies = falls >= 1;
  return (
    away +
    one.draw({
      x: mix(x, 150, falls),
      y: 20 - 210 * Math.sin(falls * Math.PI) - (lies ? 26 : 0),
      turn: -86 * falls,
      isAloft: true,
      pose: {
        arms: [
          [150, 168],
          [-120, -150],
        ],
        legs: [
          [60, 20],
          [24, -20],
        ],
        face: lies ? 'pain' : 'scream',
      },
    }) +
    (lies
      ? stars(clock, 150 - one.tall * 0.8, -90) +
        times(2, i => line(`M${-330 - i * 30} ${-30 - i * 40}h-40`, '#FFFFFF', 5))
      : '')
  );
}
