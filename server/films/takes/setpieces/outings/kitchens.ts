/*
 * Draws two kitchen mishaps as strings of SVG: a pile of dishes carried until it crashes, and a
 * pancake tossed out of its pan. Both functions first cut the scene's `time` into phases that run
 * from 0 to 1, then work out places, poses and faces from those phases, so nothing is remembered
 * between one frame and the next. The words of the beat, searched with regular expressions, and
 * whoever is in `to` choose how the mishap ends. The pieces are joined into one string, in which
 * what comes later lies on top.
 */
import { within } from '../../../easing';
import { isBeast } from '../../deeds/animals/bodies';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, going, isUpright, onlookers, puffs, seenAs, shown, stars } from '../kit';

/** What goes wrong where people cook and serve, and what doesn't. */

const glass = (i: number) =>
  fill('M-40 -62H40L28 6H-28Z', '#D8F0FA', { opacity: 0.85 }) +
  fill(`M-35 -34H35L28 6H-28Z`, ['#E8485E', '#F2B83A', '#6AC8E8'][i % 3]!, { opacity: 0.8 });
/**
 * Dishes 0, 3, 6 and so on are bluish and the others white, which keeps the pile from being one
 * white block.
 */
const plate = (i: number) => disc(0, 0, 92, i % 3 ? '#FFFFFF' : '#DCEBFA', 15) + disc(0, -4, 62, '#CBD8E6', 8);

/** Far too many, and one knows it from the first step. */
export function tottering(scene: Scene): Shown {
  const { by, to, from, time, beat } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  // True for an upright picture, whatever the name suggests, and so it goes with the smaller
  // offsets from the middle.
  const wide = isUpright(scene);
  const pet = to.find(each => isBeast(each));
  // An animal in `to` is enough to bring the carrier down, even if the beat has no word of a fall.
  const trips = pet !== undefined || /\b(?:trips?|slips?|stumbles?|falls?)\b/i.test(beat.told ?? '');
  // The walk ends at 0.5, where the crash begins, and the tests below lean on that: at crash 0 the
  // pile is carried, in between it flies, and at 1 whoever tripped lies on the ground.
  const walks = within(time, 0, 0.5);
  const crash = within(time, 0.5, 0.66);
  const x = mix(wide ? -300 : -440, 10, walks);
  // The swing grows from 10 to 34 during the walk, and the crash damps it to nothing.
  const sway = (10 + 24 * walks) * Math.sin(clock * 4.2) * (1 - crash);
  // A person taller than about 519 is shrunk to be 540 high, and the others are drawn at 1.04. The
  // grip and the hands are reckoned from `tall`, the height as drawn, so they follow any change
  // here.
  const size = one.isPerson ? Math.min(1.04, 540 / one.tall) : seenAs(one, 300, 460);
  const tall = one.tall * size;
  const grip: Point = [x + 96, 40 - tall * 0.5];
  const lies = trips && crash >= 1;
  const isGlass = /\b(?:glass|glasses|cups?)\b/i.test(beat.told ?? '');
  const dish = isGlass ? glass : plate;
  const count = 15;
  const stack = times(count, i => {
    // The power makes the pile bend instead of tilt: dish 0 stays over the hands, while dish 14,
    // with the sway at 34, leans about 34 × 0.9 × 4 = 122 to the side.
    const lean = sway * (i / count) ** 1.6 * 4;
    if (crash <= 0)
      return place(dish(i), { x: grip[0] + 6 + lean, y: grip[1] - 14 - i * 23, turn: sway * 0.22 * (i / count) });
    // Reckoned from the index and not by chance, so that a dish keeps its path from frame to
    // frame: dish 1 is thrown up to 237 to the right, dish 2 up to 374 to the left.
    const far = 100 + ((i * 137) % 300);
    const side = i % 2 ? 1 : -1;
    const fall = Math.min(1, crash * (0.9 + (i % 4) * 0.1));
    return fall < 1
      ? place(dish(i), {
          x: grip[0] + lean + side * far * fall,
          y: mix(grip[1] - i * 23, 60, fall ** 2) - 130 * Math.sin(fall * Math.PI),
          turn: side * 400 * fall,
        })
      : '';
  });
  const shards =
    crash >= 0.8
      ? many(44, 7, ({ between }, i) => {
          // The sine is 0 at both ends of the jump, so the pieces come back down to their own
          // height between 40 and 108 and then lie still.
          const jump = within(time, 0.62, 0.72);
          return place(
            fill(i % 2 ? 'M-24 8L-6 -16L22 -6L14 12Z' : 'M-16 10Q0 -22 20 4L6 14Z', i % 3 ? '#FFFFFF' : '#C8D8E8'),
            {
              x: between(-1, 1) * (wide ? 360 : 560),
              y: between(40, 108) - 150 * between(0.3, 1) * Math.sin(jump * Math.PI),
              turn: between(0, 360) + 300 * jump,
              scale: between(0.7, 1.5),
            },
          );
        })
      : '';
  // One is left, and spins.
  const last = crash >= 1 && !lies ? from(0.68, 0.74) : 0;
  // Walking, lying, and a last branch for all else. A fall ends where the lying pose takes over: x
  // is 10 + 150 = 160, y 4 and the turn 84, against 150, 4 and 84 there, so the change hardly
  // shows. Whoever doesn't trip stays in the last branch to the end, with a hand raised under the
  // one spinning dish; `last` remains 0 for whoever lies.
  const body =
    crash <= 0 && walks < 1
      ? going(one, { x, y: 40, scale: size, hands: [grip, [grip[0] - 40, grip[1] + 6]] }, clock * 200, false, {
          face: walks > 0.4 ? 'fear' : 'glad',
          lean: -5 + sway * 0.3,
          arms: undefined,
        }).drawing
      : lies
        ? one.draw({
            x: 150,
            y: 4,
            scale: size,
            turn: 84,
            isAloft: true,
            pose: {
              isAloft: true,
              arms: [
                [150, 170],
                [140, 160],
              ],
              legs: [
                [10, 4],
                [-10, -60],
              ],
              face: 'pain',
            },
          }) + stars(clock, 330, -110)
        : one.draw({
            x: x + (trips ? 150 * crash : 0),
            y: trips ? mix(40, 4, crash) - 120 * Math.sin(crash * Math.PI) : 40,
            scale: size,
            turn: trips ? 84 * crash : 0,
            isAloft: trips && crash > 0,
            hands:
              !one.isPerson || trips
                ? undefined
                : last
                  ? [[x + 92, 40 - tall * 0.56], undefined]
                  : [
                      [x + 110, 40 - tall * 0.7],
                      [x - 100, 40 - tall * 0.66],
                    ],
            pose: { face: last > 0.4 ? 'guilty' : 'shocked', gaze: 0.4 },
          });
  // From back to front: onlookers, banana skin, animal, carrier, dishes, shards, dust. Onlookers
  // clap only after 0.7 and only if the beat speaks of it; otherwise the crash startles them.
  return shown(
    { ...scene, others: [] },
    onlookers(scene, {
      xs: wide ? [-330, 330] : [-540, -400, 400, 540],
      y: -70,
      scale: 0.9,
      how: crash > 0 ? (time > 0.7 && /\bclap\w*|\bapplau\w*/i.test(beat.told ?? '') ? 'clap' : 'startle') : 'look',
      part: crash > 0 ? 1 : 0.4,
    }) +
      (/\bbanana/i.test(beat.told ?? '')
        ? place(fill('M0 0Q-50 -34 -84 4Q-44 -8 0 12Q44 -8 84 4Q50 -34 0 0ZM0 -4L-8 -40H10Z', '#F2CC3A'), {
            x: 40,
            y: 76,
          })
        : '') +
      (pet
        ? pet.draw({
            x: 60,
            y: 70,
            scale: seenAs(pet, 130, 260),
            flip: true,
            as: { gait: crash > 0 ? 'run' : 'sit', phase: 0.2 },
          })
        : '') +
      body +
      stack +
      shards +
      (last > 0 ? place(dish(0), { x: x + 96, y: 40 - tall * 0.58, turn: 9 * Math.sin(clock * 9) }) : '') +
      puffs(clock, 0, 50, crash * (1 - from(0.74, 0.86)), { far: 300, size: 40 }),
    { left: wide ? -370 : -600, right: wide ? 370 : 600, top: -720, low: 120 },
  );
}

/**
 * A negative `bend` lowers the sides, as at -26, when it hangs over a head; in the air the value
 * swings between -10 and 10 and the pancake flaps.
 */
const pancake = (bend: number) =>
  fill(
    `M-92 0Q-88 ${-24 - bend} 0 ${-22 - bend * 0.2}Q88 ${-24 - bend} 92 0Q86 ${20 - bend} 0 ${18 + bend * 0.3}Q-86 ${20 - bend} -92 0Z`,
    '#E8B05A',
  ) + fill(`M-76 -4Q-70 ${-18 - bend} 0 ${-16 - bend * 0.2}Q70 ${-18 - bend} 76 -4Q40 4 0 2Q-40 4 -76 -4Z`, '#C8823A');

/** Up it goes, and there it stays; or it comes down on somebody. */
export function flipped(scene: Scene): Shown {
  const { by, to, from, time, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const wide = isUpright(scene);
  const sticks = /\b(?:ceiling|roof|lamp|chandelier)\b/i.test(told);
  // "It does not come back."
  const isGone = /\b(?:not|never|n['’]t) (?:\w+ )?(?:come|fall|land|return)/i.test(told);
  // What stays up hits nobody. Otherwise it is the first in `to`, or else the cook. Without a
  // target `isOwn` is false as well, which is why `target` is tested along with `!isOwn` below.
  const target: Player | undefined = sticks || isGone ? undefined : (to[0] ?? one);
  const isOwn = target === one;
  const size = one.isPerson ? Math.min(1.1, 560 / one.tall) : seenAs(one, 320, 480);
  const tall = one.tall * size;
  const x = target && !isOwn ? (wide ? -180 : -260) : -60;
  // One ramp up times one ramp down: the pan is 90 above its rest from 0.2 to 0.22 and back by
  // 0.32. The pancake leaves at 0.18, while the pan still rises.
  const swing = from(0.12, 0.2) * (1 - from(0.22, 0.32));
  const pan: Point = [x + 176, 40 - tall * 0.5 - 90 * swing];
  const top = -900;
  const up = within(time, 0.18, 0.32);
  const down = sticks || isGone ? 0 : within(time, 0.36, 0.52);
  const other = target && !isOwn ? (target.isPerson ? Math.min(1, 520 / target.tall) : seenAs(target, 230, 420)) : size;
  // The last case is never flown to, since `down` stays 0 when there is no target.
  const there: Point = isOwn
    ? [x + 8, 40 - tall * 0.97]
    : target
      ? [wide ? 210 : 300, 50 - target.tall * other * 0.96]
      : [pan[0], top + 30];
  const drips = sticks ? 14 * from(0.5, 0.9) : 0;
  // The rise slows down and the fall speeds up: halfway through its time the pancake has done 0.75
  // of the way up, but only 0.25 of the way down. Between 0.32 and 0.36 it hangs at the top. One
  // that is gone is put at -900 - 900 = -1800, far above the upper edge of -960. If the beat has
  // words for both, sticking wins.
  const at: Point =
    up < 1
      ? [pan[0], mix(pan[1] - 18, top + 20, 1 - (1 - up) ** 2)]
      : down > 0
        ? [mix(pan[0], there[0], down), mix(top, there[1], down ** 2)]
        : [pan[0], sticks ? top + 30 : isGone ? top - 900 * up : top];
  const landed = sticks || isGone ? up >= 1 : down >= 1;
  // The cook goes on staring upwards if it sticks, and looks away once it has landed or is gone.
  const looks = up > 0.1 && !(landed && !sticks);
  return shown(
    { ...scene, others: [] },
    (sticks ? rect(-2000, top - 900, 4000, 900, '#F4ECDC') + rect(-2000, top - 4, 4000, 26, '#D8C8AC') : '') +
      onlookers(scene, {
        xs: wide ? (target && !isOwn ? [] : [300]) : [-520, 470],
        y: -50,
        scale: 0.92,
        to: 0,
        how: landed ? (sticks ? 'startle' : 'laugh') : 'look',
        nod: sticks && landed ? -20 : 0,
        part: landed ? from(0.4, 0.5) : 0.4,
      }) +
      (target && !isOwn
        ? target.draw({
            x: wide ? 210 : 300,
            y: 50,
            scale: other,
            flip: true,
            as: target.isPerson ? undefined : { gait: 'sit' },
            pose: { face: landed ? 'puzzled' : 'glad', nod: landed ? 4 : -14 },
          })
        : '') +
      one.draw({
        x,
        y: 40,
        scale: size,
        hands: one.isPerson
          ? [[pan[0] - 70, pan[1] + 12], landed && sticks && time > 0.6 ? [x - 46, 40 - tall * 0.92] : undefined]
          : undefined,
        pose: {
          nod: looks ? -20 : landed && !isOwn ? 4 : 0,
          gaze: 0.6,
          lean: looks ? -7 : 0,
          face: landed
            ? sticks
              ? time > 0.6
                ? 'puzzled'
                : 'shocked'
              : isOwn
                ? 'squeeze'
                : 'guilty'
            : up > 0
              ? 'cheer'
              : 'proud',
        },
      }) +
      line(`M${pan[0] - 76} ${pan[1] + 12}L${pan[0] + 10} ${pan[1] + 4}`, '#3A3440', 17) +
      fill(
        `M${pan[0]} ${pan[1] - 12}H${pan[0] + 190}Q${pan[0] + 180} ${pan[1] + 26} ${pan[0] + 95} ${pan[1] + 26}Q${pan[0] + 10} ${pan[1] + 26} ${pan[0]} ${pan[1] - 12}Z`,
        '#2A2630',
      ) +
      place(
        sticks && landed
          ? disc(0, 6, 100, '#E8B05A', 30 + drips) +
              disc(0, 2, 80, '#C8823A', 20) +
              fill(`M-40 26Q-30 ${40 + drips * 4} -20 26ZM20 28Q32 ${44 + drips * 6} 44 26Z`, '#E8B05A')
          : pancake(landed ? -26 : 10 * Math.sin(clock * 20)),
        {
          x: at[0] + (landed && !sticks ? 0 : 95),
          y: at[1],
          turn: up < 1 ? 360 * up : down > 0 && down < 1 ? 200 * down : 0,
          scale: landed && !sticks ? 1.1 : 1,
        },
      ),
    { left: wide ? -360 : -600, right: wide ? 380 : 600, top: top - 60, low: 90 },
  );
}
