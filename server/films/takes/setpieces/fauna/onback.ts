/*
 * Shows a large carrier walking slowly with a rider on its back, either sitting up or lying
 * asleep, through a land chosen from the beat's words. The carrier's scaled size is the base for
 * nearly everything else: rider length, back height, waterline and splashes are fractions of it.
 * One bob value lifts carrier and rider together, and the water is painted after both so that the
 * legs appear to stand in it.
 */
import { stepOf } from '../../deeds/animals/bodies';
import { disc, fill, many, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf, extra } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** It goes as softly as it can: somebody sleeps up there. */
export function onback(scene: Scene): Shown {
  const { by, to, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const isWet = /\b(?:river|water|lake|stream|flood\w*|sea)\b/.test(told);
  // The order of the tests settles mixed wording: a river in the jungle is treated as wet and gets
  // the lake.
  const land = landIn(
    scene,
    isWet
      ? 'lake'
      : /\b(?:forest|jungle|woods?)\b/.test(told)
        ? 'forest'
        : /\bdesert\b/.test(told)
          ? 'desert'
          : 'field',
  );
  const { wide, high, isTall, tones } = land;
  const one = by.find(each => !each.isPerson) ?? by[0]!;
  // Someone the beat is directed at comes first, then a person among the actors, and only then a
  // made-up child, so the back is not left empty.
  const rider =
    to.find(each => each.isPerson) ?? by.find(each => each.isPerson) ?? extra('a little girl in a red dress');
  const size = Math.min((wide * (isTall ? 1.56 : 1)) / one.wide, (high * 1.04) / one.tall);
  const [w, tall] = [one.wide * size, one.tall * size];
  const x = mix(-0.14, 0.12, time) * wide;
  const foot = high * (isTall ? 0.64 : 0.78);
  const gone = clock * 260;
  const bob = 7 * Math.sin(clock * 3.2);
  const isAsleep = /\b(?:asleep|sleep\w*|dream\w*|nap\w*)\b/.test(told);
  // The rider's length is held by both measures of the carrier: at 500 tall and 400 wide it is the
  // smaller of 310 and 200, so 200.
  const long = Math.min(tall * 0.62, w * 0.5);
  // The bob is already inside this value, so whatever is placed from it rises and falls with the
  // carrier.
  const back = foot - tall * 0.93 + bob;
  // A sleeper is scaled to exactly the length above and turned almost flat with the head to the
  // left; the shift by half that length centres the body on the back. A waking rider is drawn a
  // fifth larger and set lower, so the legs hang over the flank.
  const person = isAsleep
    ? rider.draw({
        x: x - w * 0.02 + long * 0.5 - w * 0.08,
        y: back - tall * 0.03,
        scale: long / rider.tall,
        isAloft: true,
        turn: -86,
        pose: {
          face: 'asleep',
          gaze: 0.2,
          arms: [
            [8, 4],
            [40, 60],
          ],
        },
      })
    : rider.draw({
        x: x - w * 0.06,
        y: back + long * 0.34,
        scale: (long * 1.2) / rider.tall,
        isAloft: true,
        pose: {
          isAloft: true,
          legs: [
            [50, -4],
            [40, -14],
          ],
          face: 'glad',
          gaze: 0.7,
        },
      });
  const zs = isAsleep
    ? times(3, i => {
        // Each letter is a third of a cycle behind the last. Its opacity is zero at both ends of
        // the cycle, which hides the jump from top back to start.
        const own = (clock * 0.3 + i / 3) % 1;
        return `<text x="${(x - w * 0.2 + 60 * own).toFixed(0)}" y="${(back - 60 - 210 * own).toFixed(0)}" font-family="sans-serif" font-weight="800" font-size="${(44 + 44 * own).toFixed(0)}" fill="#FFFFFF" opacity="${Math.sin(own * Math.PI).toFixed(2)}">z</text>`;
      })
    : '';
  // The water stands a fifth of the carrier's height above its feet.
  const level = foot - tall * 0.2;
  const pool = isWet
    ? fill(
        `M${x - w * 0.56} ${level}Q${x} ${level + tall * 0.07} ${x + w * 0.56} ${level}L${x + w * 0.7} ${foot + 60}H${x - w * 0.7}Z`,
        tones.water[1],
        { opacity: 0.74 },
      ) +
      times(5, i => {
        const own = (clock * 0.5 + i / 5) % 1;
        return `<ellipse cx="${(x - w * 0.12 * own).toFixed(0)}" cy="${(level + tall * 0.03).toFixed(0)}" rx="${(w * (0.36 + 0.34 * own)).toFixed(0)}" ry="${(tall * (0.05 + 0.05 * own)).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="7" opacity="${(0.7 * (1 - own)).toFixed(2)}"/>`;
      }) +
      many(20, 6, ({ between }, i) => {
        // The product 4 * own * (1 - own) is 0 at both ends and 1 halfway, so a drop leaves the
        // surface and returns to it; for a carrier 500 tall the peak lies between 24 and 80.
        const own = (clock * 1.1 + i / 20) % 1;
        return disc(
          x + between(-0.4, 0.4) * w,
          level - tall * 0.16 * 4 * own * (1 - own) * between(0.3, 1),
          8,
          '#E4F6FF',
        );
      })
    : '';
  const lights = many(20, 8, ({ between }, i) =>
    disc(
      between(-1, 1) * wide + 30 * Math.sin(clock + i),
      between(-0.8, 0.6) * high + 24 * Math.sin(clock * 1.2 + i),
      6,
      tones.light,
      undefined,
      { opacity: 0.5 + 0.5 * Math.sin(clock * 2 + i) },
    ),
  );
  // The land slides against the walk by 3 percent of wide to either side of its middle, and its
  // enlargement gives some margin at the edges for that.
  return {
    ...whole(
      place(painted(land), { x: -wide * 0.06 * (time - 0.5), scale: 1.06 }) +
        one.draw({ ...stepOf(one, gone, false), x, y: foot + bob, scale: size, isAloft: isWet }) +
        person +
        pool +
        zs +
        lights,
      time,
      0.08,
      undefined,
      [x, back],
    ),
    isLit: true,
  };
}
