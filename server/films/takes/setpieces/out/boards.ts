/*
 * Draws a leap on a board over somebody or something, down a flight of stairs or along a rail,
 * with a failed attempt before it or instead of it. Patterns matched against the told sentence
 * choose the variant. The time is then split into rolling up, being in the air and rolling on, and
 * x, y, pose and spectators all follow from these three. While an attempt is failing, tumbling
 * draws the rider; otherwise flipping does so itself, either through mounted or as a separate
 * board and body.
 */
import type { Thing } from '../../../../../art/things/drawn';
import { within } from '../../../easing';
import { snores } from '../../abed';
import { boardOf, isBoard } from '../../boards';
import { isBeast } from '../../deeds/animals/bodies';
import { fill, line, mix, place, times } from '../../kit';
import { mounted } from '../../mounts';
import type { Player, Scene, Shown } from '../../stage';
import { thingFor } from '../../things';
import { answering, clockOf, isUpright, onlookers, puffs, rush, seenAs, shown, stars } from '../kit';

/** A leap with a board that turns below the feet; whatever lies in the way sleeps on. */

const LANDS = 0.56;
/**
 * Both marks are shares of the successful run, not of the whole scene; span in flipping converts
 * them.
 */
const LEAVES = 0.24;
const DECK = 30;

/** On its wheels, and around itself while nobody stands on it. */
const spun = (board: Thing, turns: number, scale: number) => {
  // The cosine squashes the board's height to fake a turn around its long axis. Near edge-on it is
  // held at 0.16, because a scale of 0 would make the board vanish for a moment.
  const side = Math.cos(turns * Math.PI * 2);
  return `<g transform="scale(${scale} ${(scale * (Math.abs(side) < 0.16 ? 0.16 : side)).toFixed(3)}) translate(0 28)">${boardOf(board)}</g>`;
};

/** Whoever sleeps there lies on their back, a beast as it sleeps. */
function sleeper(one: Player, clock: number, isAsleep: boolean) {
  // A person is turned by 87 degrees around the feet, and the feet are moved right by nearly half
  // the height, so the body lies roughly centred under the middle of the leap.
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
  // Uses the same limits as flipping, which works out from them how high to jump. If the two
  // differ, the board may pass through the sleeper.
  const size = seenAs(one, 190, 470);
  const breath = isAsleep ? 1 + 0.025 * Math.sin(clock * 2.2) : 1;
  return (
    place(one.draw({ scale: size, as: isAsleep && isBeast(one) ? { gait: 'sleep' } : undefined }), {
      y: 40,
      scale: breath,
    }) + (isAsleep ? snores(clock, one.wide * size * 0.34, -one.tall * size * 0.7) : '')
  );
}

/**
 * Words that tell of success in the end, as in "after three falls" or "finally". They give the
 * scene a failed attempt first, and they keep a word like "falls" from turning the whole scene
 * into a failure. The u flag is required for \p{L}.
 */
const TRIED =
  /\b(?:after (?:\p{L}+ ){0,3}(?:fall\w*|fail\w*|tr\w+|crash\w*|hundred|100)|finally|first|at last|at least|\d+ times)\b/u;
const DOWN = /\b(?:stairs?|steps|staircase|stairway|handrails?|rails?|banister)\b/;
/** What goes down from left to right, with something to hold on to. */
const stairs = (left: number, right: number, drop: number, isRail: boolean) => {
  // Seven equal steps lead from the upper floor to the ground: for a drop of 270 the floor is at y
  // -220 and the last step ends at y 50.
  const step = (right - left) / 7;
  return (
    fill(
      `M-1400 60V${50 - drop}H${left}${times(7, i => `V${50 - drop + ((i + 1) * drop) / 7}H${left + (i + 1) * step}`)}V60Z`,
      '#B8B0BC',
    ) +
    fill(`M-1400 ${50 - drop}H${left}V${62 - drop}H-1400Z`, '#E8E2EA') +
    times(7, i => fill(`M${left + i * step} ${50 - drop + ((i + 1) * drop) / 7}h${step}v10h${-step}Z`, '#E8E2EA')) +
    (isRail
      ? line(`M${left - 40} ${-40 - drop}L${right + 20} -40`, '#3A4460', 15) +
        times(4, i => line(`M${left + i * step * 2} ${-34 - drop + (i * 2 * drop) / 7}v90`, '#3A4460', 10))
      : '')
  );
};
/**
 * Used twice in flipping: to let the whole scene end in a fall, and to wake whoever lies in the
 * way.
 */
const FAILS =
  /\b(?:trips?|crash\w*|face ?plants?|fall(?:s|ing)?|fell|lands? on (?:his|her|its|their) (?:face|back|butt|bum|nose))\b/;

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
  // The height to be cleared: a fixed 130 for a person, who lies down, the scaled height for
  // others, and 60 when nothing is in the way.
  const high = thing ? (thing.isPerson ? 130 : thing.tall * size) : 60;
  // Down the stairs they land lower than they leave.
  const isDown = DOWN.test(told) && !thing;
  const isRail = isDown && /\b(?:grind\w*|rails?|handrails?|banister)\b/.test(told);
  const drop = isDown ? 270 : 0;
  // Ends on the ground only if nothing lies in the way, there are no stairs and no word speaks of
  // success. Such a scene gets a start of 1, so the attempt fills all of it.
  const sits = !thing && !isDown && FAILS.test(told) && !TRIED.test(told);
  const tries = (TRIED.test(told) && !thing) || sits;
  const wide = isUpright(scene) ? 0.74 : 0.92;
  // The first time it doesn't go well.
  const start = sits ? 1 : tries ? 0.4 : 0.02;
  // Squeezes a share of the run into the time left after the failed attempt. With a start of 0.4,
  // take-off at 0.24 becomes 0.544 and landing at 0.56 becomes 0.736.
  const span = (at: number) => mix(start, 1, at);
  const rolls = within(time, start, span(LEAVES));
  const air = within(time, span(LEAVES), span(LANDS));
  const on = from(span(LANDS), 1);
  // The three stretches meet at -290 and 290, so the rider doesn't jump sideways when one phase
  // gives way to the next.
  const x = air <= 0 ? mix(-620, -290, rolls) * wide : air < 1 ? mix(-290, 290, air) * wide : mix(290, 350, on) * wide;
  const peak = isDown ? 170 : Math.max(230, high + 130);
  // On a rail the rider rises to 74 within the first eighth, stays level with it and comes off in
  // the last eighth. Otherwise it is a parabola that reaches peak at the middle of the flight, at
  // least 130 above the obstacle.
  const up = isRail ? 74 * Math.min(1, air * 8, (1 - air) * 8) : peak * 4 * air * (1 - air);
  // The drop shrinks during the flight: down the stairs y goes from -230 at take-off to 40 on
  // landing, apart from the leap itself.
  const y = 40 - up - drop * (1 - air);
  const isUp = air > 0 && air < 1;
  const joy = from(span(LANDS + 0.06), span(LANDS + 0.16));
  const scale = one.isPerson ? Math.max(0.75, one.high) : 0.9;
  const tuck = Math.sin(air * Math.PI);
  // Board and body are drawn apart only for a person on a skateboard in free flight, where the
  // board makes two full turns beneath drawn-up legs. Beasts, other mounts and rails keep rider
  // and board together through mounted.
  const drawn =
    tries && time < start
      ? tumbling(one, mount, time / start, clock, sits)
      : isUp && isFlip && one.isPerson && !isRail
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
        : mounted(rider, { x, y, turn: isRail && isUp ? 27 : isUp ? mix(-20, 16, air) : 0 }, clock * 1.4, true, {
            face: joy > 0.2 ? 'cheer' : 'smirk',
            ...(joy > 0 && answering('cheer', clock, joy)),
          });
  const wakes = FAILS.test(told);
  // The sleeper and the stairs come before the rider, who therefore passes in front of them.
  // During a failed attempt the spectators start at a fixed time, afterwards with the leap.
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
      (isDown ? stairs(-250 * wide, 230 * wide, drop, isRail) : '') +
      (isUp ? rush(clock, x - 120, y - 40, 0.8, 240) : '') +
      (isRail && isUp
        ? times(9, i =>
            line(
              `M${x - 20 - i * 13} ${y + 8 - i * 5}l${-20 - ((clock * 300 + i * 40) % 60)} ${-10 - (i % 4) * 14}`,
              '#FFD34A',
              6,
            ),
          )
        : '') +
      drawn +
      puffs(clock, 260 * wide, 30, air >= 1 ? 1 - from(span(LANDS), span(LANDS + 0.2)) : 0),
    {
      left: isUpright(scene) ? -400 : -600,
      right: isUpright(scene) ? 400 : 600,
      top: -Math.max(640, peak + 430, drop + 560),
      low: 100,
    },
  );
}

/** It rolls away without them. */
function tumbling(one: Player, board: Thing, part: number, clock: number, sits = false) {
  // Here part runs from 0 to 1 over the attempt alone: rolling until 0.4, falling until 0.62, then
  // lying or sitting. The board rolls on until 0.9 and ends 500 further right.
  const rolls = within(part, 0, 0.4);
  const falls = within(part, 0.4, 0.62);
  const x = mix(-520, -60, rolls);
  const away = place(boardOf(board), {
    x: x + 500 * within(part, 0.4, 0.9),
    y: 40,
    turn: falls > 0 && falls < 1 ? -24 : 0,
  });
  // Before the fall the board is still under the rider, so this returns without the separate one;
  // adding it would show two boards.
  if (falls <= 0) return mounted({ ...one, mount: board }, { x, y: 40 }, clock * 1.4, true, { face: 'shout' });
  const lies = falls >= 1;
  if (lies && sits)
    return (
      away +
      one.draw({
        x: 130,
        y: -34,
        isAloft: true,
        pose: {
          isAloft: true,
          legs: [
            [80, 96],
            [70, 84],
          ],
          arms: [
            [-30, -14],
            [-56, -30],
          ],
          lean: -14,
          nod: 5 * Math.sin(clock * 4),
          face: part > 0.8 ? 'guilty' : 'pain',
        },
      }) +
      stars(clock, 90, -one.tall * 0.66)
    );
  // The body flies in an arc 210 high from x -60 to 150 while turning by 86 degrees onto its back.
  // The extra 26 once it lies lifts it, as the turned figure would otherwise sink into the ground.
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
