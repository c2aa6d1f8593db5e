/*
 * Draws one moment of two kinds of flight: a thing let go that climbs out of reach, and somebody
 * carried up into the air. Both functions take a few shares of progress from `from`, derive
 * positions from these and the clock, and hand the joined drawing with its picture edges to
 * `shown`. Nothing is kept between calls, and what is joined later lies over what came before.
 * Both need somebody in `by[0]`, and `releasing` needs `what` as well.
 */
import { isBeast } from '../../deeds/animals/bodies';
import { held } from '../../holding';
import { line, mix, type Point, place } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, onlookers, shown } from '../kit';

/** Balloons, kites and lanterns: somebody lets go of them, or is taken along. */

/** It goes up, and they look after it. */
export function releasing(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const thing = what!;
  // The hand is still rising when `up` starts at 0.18, so the thing leaves it in mid-movement and
  // not after a halt.
  const lets = from(0.14, 0.26);
  const up = from(0.18, 1);
  const isAlive = thing.isPerson || isBeast(thing);
  // "Until it's tiny"
  const least = /\b(?:tiny|small|dot|gone|disappears?|vanish\w*|out of sight)\b/.test(beat.told ?? '') ? 34 : 150;
  // Without such a landmark `far` stays empty. With one, it stands at the same x as `goal`, so the
  // flight ends above it.
  const [landmark] = to.filter(each => !each.isPerson && each.thing);
  const x = isUpright(scene) ? -190 : -270;
  const hand: Point = [x + 84, -one.tall * mix(0.92, 1.16, lets)];
  const goal: Point = [isUpright(scene) ? 120 : 230, isAlive ? -740 : -860];
  // Multiplied by `up`, the swing is nothing at first, so the thing starts exactly in the hand.
  const sway = 46 * Math.sin(clock * 1.5) * up;
  const at: Point = [mix(hand[0], goal[0], up) + sway, mix(hand[1], goal[1], up)];
  // A lifeless thing shrinks through this height, from 270 to `least`; a living one shrinks
  // through the scale in its `draw` call, down to 60 percent.
  const high = isAlive ? 130 : mix(270, least, up);
  const far = landmark ? place(propOf(landmark.thing!, 760), { x: isUpright(scene) ? 120 : 230, y: -40 }) : '';
  // Worry is tested before surprise below, because `lets` is past 0.3 by then too.
  const sad = from(0.56, 0.66);
  return shown(
    scene,
    far +
      one.draw({
        x,
        y: 40,
        hands: one.isPerson ? [hand, lets > 0.5 ? [x - 40, -one.tall * 0.4] : undefined] : undefined,
        pose: {
          nod: -16 * up ** 0.3,
          gaze: 0.6,
          face: sad > 0.4 ? 'worry' : lets > 0.3 ? 'surprise' : 'glad',
          lean: -4 * lets,
        },
      }) +
      place(
        isAlive
          ? thing.draw({
              isAloft: true,
              scale: Math.max(1.2, 200 / thing.tall) * mix(1, 0.6, up),
              as: { gait: 'run', phase: (clock * 2.4) % 1 },
            })
          : propOf(thing.thing!, high),
        {
          x: at[0],
          y: at[1] + (isAlive ? 0 : 30),
          turn: 6 * Math.sin(clock * 1.7),
        },
      ),
    { left: isUpright(scene) ? -390 : -620, right: isUpright(scene) ? 390 : 620, top: isAlive ? -860 : -1000, low: 80 },
  );
}

/** Off the ground, and farther up, and everybody points. */
export function lifting(scene: Scene): Shown {
  const { by, what, beat, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const rises = from(0.2, 0.92);
  const told = beat.told ?? '';
  // There is no closing `\b`, so `smil` takes in smiles and smiling.
  const isGlad = /\b(?:laugh|happy|glad|fun|smil|wave|adventure|float|dream)/.test(told);
  const y = 40 - 520 * rises;
  const x = 40 * Math.sin(clock * 1.3) * rises;
  const high = 420;
  // Hands and prop both hang from this point, which is derived from the body's own x and y, so
  // they rise together. With a height of 400 and `rises` at 0.5, y is -220 and the point lies at
  // -676.
  const top: Point = [x + 30, y - one.tall * 1.14];
  const thing = what?.thing;
  const drawn = thing
    ? /umbrella/.test(thing.name)
      ? place(held(what!).drawing, { scale: 1.5 })
      : propOf(thing, high)
    : '';
  // One number drives both legs in opposite directions, so that one swings out as the other comes
  // back.
  const kick = Math.sin(clock * 7);
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-320, 320] : [-500, -360, 370, 510],
      y: -10,
      scale: 0.95,
      how: 'startle',
      part: from(0.26, 0.4),
    }) +
      place(drawn, { x: top[0], y: top[1] + 36, turn: 5 * Math.sin(clock * 1.9) }) +
      one.draw({
        x,
        y,
        isAloft: rises > 0.02,
        turn: 5 * Math.sin(clock * 1.9) * rises,
        hands: one.isPerson ? [top, [top[0] - 12, top[1] + 20]] : undefined,
        pose: {
          legs:
            rises > 0.03
              ? [
                  [26 + 24 * kick, -10 + 20 * kick],
                  [-20 - 24 * kick, -50 - 20 * kick],
                ]
              : undefined,
          face: rises < 0.03 ? 'glad' : isGlad ? 'laugh' : 'scream',
          nod: rises < 0.1 ? -8 : 8,
          wind: 0.3,
        },
      }) +
      (rises > 0.05 && rises < 0.4 ? line(`M-60 30H-20M40 30H84`, '#FFFFFF', 6, { opacity: 0.5 }) : ''),
    { left: isUpright(scene) ? -400 : -600, right: isUpright(scene) ? 400 : 600, top: -1300, low: 60 },
  );
}
