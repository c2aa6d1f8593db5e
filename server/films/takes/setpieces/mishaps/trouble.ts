/*
 * Draws two scenes as joined SVG strings: something that bursts beside whoever is working on it,
 * and a watcher who sits by a sleeper. Each function asks the scene for progress values with
 * `from`, compares them with thresholds to choose poses and effects, and passes the pieces to
 * `shown` with the bounds of the view. The pieces are joined from back to front, so their order
 * decides what covers what. Neither function keeps state of its own between calls.
 */
import { held } from '../../holding';
import { disc, fill, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, isUpright, seenAs, shown } from '../kit';

/** What blows up, what the wind takes, and who keeps watch meanwhile. */

const soot = ([x, y]: Point, part: number) =>
  [
    [-26, -20, 17],
    [20, -34, 14],
    [30, 4, 16],
    [-18, 22, 13],
    [4, -52, 20],
  ]
    .map(([dx, dy, r]) => disc(x + dx!, y + dy!, r!, '#2A2228', r! * 0.8, { opacity: 0.62 * part }))
    .join('');

/** It was nearly done. Then there is a bang, and whoever did it is black. */
export function backfiring(scene: Scene): Shown {
  const { by, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // Either the words or the thing's own name can make this a balloon. That choice drops the table,
  // smoke and soot, and makes the thing burst into scraps instead of staying behind, scorched.
  const isBalloon = /\bballoons?\b/i.test(told) || what?.name === 'balloon';
  const isBurnt = /\bburn(?:s|t|ed|ing)?\b/i.test(told);
  // The windows don't overlap: the swelling ends at 0.42 before the bang starts at 0.43, and
  // `after` starts only at 0.5. From 0.47 to 0.5 the bang is complete and `after` is still 0, so
  // the flash holds at full strength before it fades.
  const [swells, bang, after] = [from(0.04, 0.42), from(0.43, 0.47), from(0.5, 0.62)];
  const x = isUpright(scene) ? 130 : 170;
  const spot: Point = [x, -230];
  const thing = what?.thing ?? thingFor('flask')?.thing ?? { name: 'cup' as const };
  const size = one.isPerson ? 1 : seenAs(one, 380, 520);
  // The doer stands on the other side of the middle from the thing: with x at 130 this is -104,
  // with 170 it is -136.
  const px = -x * 0.8;
  // Everything here flips once `bang` passes 0.1. Until then both hands are on the near side of
  // the thing; then they fly up to y -420 and sink to -330 as `after` reaches 1. The lean eases
  // from -12 to -4 and the wind from 0.9 to 0.1 in the same time. Only a person gets hand
  // positions.
  const puts = {
    x: px,
    y: 36,
    scale: size,
    hands: one.isPerson
      ? bang > 0.1
        ? ([
            [px + 110, -330 - 90 * (1 - after)],
            [px - 90, -330 - 90 * (1 - after)],
          ] as const)
        : ([
            [x - 90, -300],
            [x - 70, -260],
          ] as const)
      : undefined,
    pose: {
      face: bang > 0.1 ? ('shocked' as const) : ('glad' as const),
      lean: bang > 0.1 ? -12 + 8 * after : 7,
      gaze: 0.9,
      wind: bang > 0.1 ? 0.9 - 0.8 * after : 0,
    },
  };
  const seen = one.act(puts);
  // A balloon grows from 90 to 420 with the swelling. Anything else keeps its own height within
  // 130 to 190, so a missing `what` counts as 0 and comes out at 130.
  const high = isBalloon ? mix(90, 420, swells) : Math.min(190, Math.max(130, what?.tall ?? 0));
  // The shaking grows with `swells`, up to 14 either way, and stops dead when the bang begins.
  const shiver = (6 + 8 * swells) * Math.sin(clock * 34) * (bang > 0 ? 0 : swells);
  const table = isBalloon
    ? ''
    : rect(x - 190, -226, 380, 32, '#9A6A46', 8) +
      rect(x - 160, -196, 30, 240, '#7A5036') +
      rect(x + 130, -196, 30, 240, '#7A5036');
  // A star of 24 points, 15 degrees apart, whose radius switches between 330 and 130. Both are
  // scaled by 0.5 + 0.7 * bang, so at the full bang they reach 396 and 156. It goes entirely once
  // `after` is 1.
  const boom =
    bang > 0 && after < 1
      ? fill(
          `${times(24, i => {
            const [a, r] = [(i * Math.PI) / 12, (i % 2 ? 130 : 330) * (0.5 + 0.7 * bang)];
            return `${i ? 'L' : 'M'}${x + r * Math.cos(a)} ${-320 + r * Math.sin(a)}`;
          })}Z`,
          '#FFD84A',
          { opacity: 1 - after },
        ) + disc(x, -320, 150 * bang, '#FFFFFF', undefined, { opacity: 1 - after })
      : '';
  const smoke =
    bang > 0 && !isBalloon
      ? times(9, i => {
          // Each puff runs through its own 0 to 1 loop, a ninth apart from the next. It widens
          // from 44 to 114 as it climbs and its opacity falls to 0 at the end, which hides the
          // jump back to the bottom.
          const own = (clock * 0.35 + i / 9) % 1;
          return disc(
            x + 70 * Math.sin(i * 2.3) + 40 * own,
            spot[1] - 60 - 420 * own,
            44 + 70 * own,
            i % 2 ? '#4A4650' : '#6A6672',
            undefined,
            { opacity: 0.8 * (1 - own) },
          );
        })
      : '';
  // A balloon is replaced at the bang by scraps that spread sideways with `bang` and drop with
  // `after`. Another thing stays where it is and gets a dark disc over its middle, plus flickering
  // flames when the words speak of burning.
  const rest = isBalloon
    ? bang > 0
      ? many(9, 4, ({ between }, i) =>
          disc(x + between(-230, 230) * bang, mix(-330, 40, after) - between(0, 60), 14, '#E8404E', 7, {
            opacity: i % 4 ? 1 : 0.7,
          }),
        )
      : place(propOf(what?.thing ?? { name: 'balloon' }, high), { x: x - 50 + shiver, y: -280 })
    : place(propOf(thing, high), { x: x + shiver, y: -226 }) +
      (bang > 0
        ? disc(x, -226 - high * 0.5, high * 0.46, '#1E181E', high * 0.42, { opacity: isBurnt ? 0.75 : 0.5 }) +
          (isBurnt
            ? times(4, i =>
                fill(
                  `M${x - 60 + i * 40 - 18} ${-226 - high * 0.6}Q${x - 60 + i * 40} ${-330 - high * 0.4 - 30 * Math.sin(clock * 11 + i)} ${x - 60 + i * 40 + 18} ${-226 - high * 0.6}Z`,
                  i % 2 ? '#FFB03A' : '#FF6A2E',
                ),
              )
            : '')
        : '');
  // The soot is placed from the head that `act` returned, so it follows the pose. Its opacity is
  // scaled by `after`, so the face is still clean during the flash itself.
  const [hx, hy] = seen.head;
  return shown(
    scene,
    smoke + table + rest + seen.drawing + (isBalloon ? '' : soot([hx, hy + 46 * size * one.high], after)) + boom,
    { left: isUpright(scene) ? -320 : -430, right: isUpright(scene) ? 340 : 440, top: -670, low: 50 },
    bang > 0 && after < 1 ? { glow: shine(x, -320, 900, '#FFE08A', 1 - after) } : {},
  );
}

/** One sleeps, and the other doesn't. */
export function minding(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const [one, other] = [by[0]!, to[0]!];
  const [wakes, calm] = [from(0.36, 0.46), from(0.72, 0.84)];
  const size = one.isPerson ? 1 : seenAs(one, 460, 640);
  const small = other.isPerson ? 0.95 : seenAs(other, 180, 420);
  // Only the start of the name is tested, so "kittens" counts as an animal too. What passes as a
  // thing is drawn as it stands, with no sleeping pose.
  const isThing =
    !other.isPerson &&
    other.thing !== undefined &&
    !/^(?:cat|dog|puppy|kitten|lamb|cub|foal|chick|duck|rabbit|fox|bear|dragon)/.test(other.name);
  // Swings between 0.98 and 1.02 and scales only the upper edge of the blanket, whose hem stays at
  // 66, so it rises and falls like breathing.
  const breath = 1 + 0.02 * Math.sin(clock * 2.2);
  // Their head is on the left, and a blanket over the rest.
  const long = other.tall * small;
  // The sleeper is turned by -90 about the feet, so the body runs left from here. With a length of
  // 200 the feet are at 120 and the blanket starts at -28, leaving about the top quarter
  // uncovered.
  const feet = long * 0.5 + 20;
  const crib = feet - long * 0.74;
  // The swaying is multiplied by `wakes * (1 - calm)`, so the watcher is still before the alarm
  // and again after it, and lies down once `calm` passes 0.5.
  const guard = one.draw({
    x: 8 * Math.sin(clock * 3) * wakes * (1 - calm),
    y: -70,
    scale: size,
    as: { gait: calm > 0.5 ? 'lie' : 'sit' },
    holds: one.isPerson ? [held({ name: 'spear' }), undefined] : undefined,
    pose: {
      gaze: wakes > 0.3 && calm < 0.5 ? 1 : 0.3,
      face: wakes > 0.3 && calm < 0.5 ? 'angry' : 'calm',
      nod: calm * 8,
    },
  });
  // There are three ways to lie here. A thing is scaled to 240 high but by no more than 1.4, so
  // one 120 tall gets 1.4 and one 300 tall gets 0.8. A person is tipped over and covered, and an
  // animal uses its own sleeping gait.
  const lying = isThing
    ? other.draw({ x: 150, y: 50, scale: Math.min(1.4, 240 / other.tall) })
    : other.isPerson
      ? place(
          other.draw({
            scale: small,
            isAloft: true,
            pose: {
              face: 'asleep',
              arms: [
                [20, 30],
                [-10, -8],
              ],
              legs: [
                [10, -30],
                [2, -20],
              ],
            },
          }),
          { x: feet, y: 24, turn: -90 },
        ) +
        fill(
          `M${crib} 66Q${crib + 6} ${-70 * breath} ${crib + 110} ${-72 * breath}Q${feet - 20} ${-56 * breath} ${feet + 24} 66Z`,
          '#C8503E',
        ) +
        fill(`M${crib} 66Q${crib + 2} ${-58 * breath} ${crib + 44} ${-70 * breath}L${crib + 60} 66Z`, '#E8A08A')
      : other.draw({ x: 150, y: 50, scale: small, as: { gait: 'sleep' } });
  // Whatever is out there has eyes, and goes again.
  const eyes = times(3, i => {
    const [ex, ey] = [(isUpright(scene) ? 190 : 300) + i * 74, -250 - (i % 2) * 70];
    // The same product that moves the watcher fades the eyes in and out, so the two stay in step.
    const seen = wakes * (1 - calm);
    return seen > 0.02
      ? disc(ex, ey, 12, '#FFE25A', 8, { opacity: seen }) + disc(ex + 32, ey, 12, '#FFE25A', 8, { opacity: seen })
      : '';
  });
  return shown(scene, eyes + guard + place(lying, { y: -44 }), {
    left: isUpright(scene) ? -330 : -430,
    right: isUpright(scene) ? 380 : 470,
    top: -560,
    low: 90,
  });
}
