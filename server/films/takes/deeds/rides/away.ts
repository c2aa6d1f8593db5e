/*
 * Draws something leaving for good, either rising and shrinking into the sky or driving off the
 * end of a high road and falling. Both functions turn the scene's time, which counts as a fraction
 * of its length, into position, scale and angle, and return one drawing with a fixed view. They
 * keep nothing between calls. Both take the first of `by` without checking, so the caller must
 * already know that someone is in it.
 */
import { cut, fill, mix, sway, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { explosion } from '../../ways';
import { splash } from '../hiding';

/** What leaves the ground for good: up until it is a dot, or over an edge and down. */

const SMALL_YET = 0.1;

/** Large before us, and then smaller and smaller in the sky; whoever had it stands below. */
export function dwindling(scene: Scene): Shown {
  const { by, to, others, time, seconds, side, from } = scene;
  const [one] = by as [Player, ...Player[]];
  const owner = [...to, ...others].find(each => each.isPerson);
  const now = time * seconds;
  const part = from(0.12, 1);
  // Small things are enlarged and big ones reduced, up to 6 times: 100 by 100 gives 3.3, or 1.98
  // when an owner shares the picture.
  const size = Math.min(6, 330 / one.tall, 420 / one.wide) * (owner ? 0.6 : 1);
  // The exponent below 1 puts more of the shrinking early: at half of `part` the factor is already
  // down to about 0.45.
  const far = mix(1, SMALL_YET, part ** 0.7);
  const reach = Math.min(260, side * 0.4);
  const hand = owner && ([-reach * 0.5 + owner.tall * 0.2, -owner.tall * 0.9] as const);
  const begin = hand ?? [-reach * 0.5, -150];
  // `hand` is set exactly when `owner` is, and the optional call skips its arguments when there is
  // no owner, so the `!` marks hold.
  return {
    drawing:
      (owner?.draw({
        x: -reach * 0.5 - 40,
        hands: [undefined, [hand![0] + 10, hand![1] + 30]],
        pose: { gaze: 0.4, nod: -14 * Math.min(1, part * 3), face: 'tender' },
      }) ?? '') +
      one.draw({
        x: mix(begin[0], reach, part) + 26 * sway(now, 0.3) * far,
        y: mix(begin[1], -760, part),
        scale: size * far,
        isAloft: true,
        turn: 6 * sway(now, 0.4),
      }),
    view: { x: 0, y: -400, zoom: 1, isExact: true },
    isAlone: true,
  };
}

/** Along a road that ends, over its edge, and down nose first. */
export function plunging(scene: Scene): Shown {
  const { by, time, seconds, beat, setting } = scene;
  const [one] = by as [Player, ...Player[]];
  const size = Math.min(1.6, 520 / one.wide);
  const [wide, tall] = [one.wide * size, one.tall * size];
  // A missing text becomes the word "undefined" here, which matches none of these.
  const isWet = /\b(?:river|sea|ocean|water|lake|harbou?r|canal|bay|pier|dock)\b/.test(`${beat.told} ${setting}`);
  // The deck is high up, and below it is what they fall into.
  const [deck, low, edge] = [-350, 130, -60];
  const drive = Math.min(1, time / 0.4);
  // The fall starts at 0.4, just as the drive ends, and is over at 0.78.
  const fall = Math.max(0, Math.min(1, (time - 0.4) / 0.38));
  const x = mix(edge - wide * 1.5, edge + wide * 0.1, drive) + fall * wide * 0.95;
  // Squaring makes it gather speed. It ends well below `low`, where the clip at `low + 6` hides
  // it.
  const y = deck + fall ** 2 * (low - deck + tall * 1.15);
  const stone = '#7A7488';
  const piers = times(3, i => fill(`M${edge - 210 - i * 460} ${deck + 50}h90v900h-90Z`, '#5E586C'));
  // The vehicle is drawn first, so that deck, piers and ground or water cover it.
  return {
    drawing:
      cut(
        `M-3000 -3000H3000V${low + 6}H-3000Z`,
        one.draw({
          x,
          y,
          scale: size,
          turn: 62 * Math.min(1, fall * 1.3),
          isAloft: true,
          as: { phase: (time * seconds) % 1 },
        }),
      ) +
      piers +
      fill(`M-2400 ${deck}H${edge}l-22 26l16 14l-34 24H-2400Z`, stone) +
      fill(`M-2400 ${deck}H${edge}v10H-2400Z`, '#A29CB0') +
      (isWet
        ? fill(`M-2400 ${low}q300 -16 600 0t600 0t600 0t600 0t600 0t600 0V1400H-2400Z`, '#2E6E92') +
          fill(`M-2400 ${low + 70}q300 -16 600 0t600 0t600 0t600 0t600 0t600 0V1400H-2400Z`, '#235A7C')
        : fill(`M-2400 ${low}H2400V1400H-2400Z`, '#5A5048')) +
      (/\b(?:explo\w+|burns?|blows? up|bursts?)\b/.test(beat.told ?? '') && time > 0.74
        ? explosion(edge + wide * 0.95, low - 60, wide * 0.5, (time - 0.74) * 3.6)
        : '') +
      (isWet && fall > 0.72
        ? `<g transform="translate(0 ${low})">${splash(edge + wide * 0.95, wide * 0.7, Math.min(1, (time - 0.68) * 3.4), time)}</g>`
        : ''),
    view: { x: edge, y: -230, zoom: 0.92, isExact: true },
    isAlone: true,
  };
}
