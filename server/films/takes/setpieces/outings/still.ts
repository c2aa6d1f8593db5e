/*
 * Draws one shot of somebody fishing from a drifting boat, with a companion if the scene has one.
 * The scene's place is first turned into a lake, then the boat, hand, rod tip and float are worked
 * out from one another, so moving the boat carries the angler and the line along. Two clocks drive
 * it: `time`, the share of the shot that has passed, for the drift and the fish, and `now` for the
 * endless bobbing. The shapes are joined as one string in painting order, back to front.
 */
import { line, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { seenAs } from '../kit';
import { scenery } from '../lands';
import { fogs, type Land } from '../lands/kit';
import { landIn } from '../lands/setting';
import { fish, hull, rod } from './angling';

/** A boat on a quiet lake, and somebody who has all the time in the world. */
export function lulled(scene: Scene): Shown {
  const { by, to, time, where } = scene;
  // Plain day, or no hour, becomes dawn, while another hour such as night is kept. Without a
  // `where` nothing is filled in, because the copy below is made only when there is one.
  const hour = where?.hour === 'day' || !where?.hour ? 'dawn' : where.hour;
  const beat = { ...scene.beat, told: '' };
  const own: Land & { ground: string } = landIn(
    { ...scene, beat, where: where && { ...where, weather: undefined, hour } },
    'lake',
  );
  const { wide, high, now, isTall, tones } = own;
  const one = by[0]!;
  const guest = to[0];
  // Puts a figure of 520 units at 1.06 of `high`, or 0.92 on a tall canvas. The boat's offsets are
  // multiplied by it too, so figure and hull keep together.
  const size = (high * (isTall ? 0.92 : 1.06)) / 520;
  const level = high * 0.42;
  const bob = 7 * Math.sin(now * 1.3);
  const boat = [mix(-wide * 0.2, -wide * 0.08, time), level + bob] as const;
  const hand = [boat[0] + 104 * size, boat[1] - one.tall * size * 0.36] as const;
  const tip = [boat[0] + wide * 0.5, boat[1] - high * 0.56] as const;
  // Follows the tip sideways but takes its height from the still water level, so it bobs in its
  // own rhythm and not with the boat.
  const float = [tip[0] + 16, level + high * 0.16 + 4 * Math.sin(now * 2)] as const;
  // Runs from 0 to 1 while `time` goes from 0.58 to 0.78. At 0.68 it is 0.5, the sine is 1 and the
  // fish is at its highest, 120 above `level`.
  const leap = Math.min(1, Math.max(0, (time - 0.58) / 0.2));
  const reeds = (x: number) =>
    times(9, i =>
      line(
        `M${x + i * 19} ${high * 0.98}Q${x + i * 19 + 8 * Math.sin(now + i)} ${high * 0.8} ${x + i * 20 + 18 * Math.sin(now * 0.9 + i)} ${high * (0.62 + 0.04 * (i % 4))}`,
        tones.dark,
        9,
      ),
    );
  // Whoever has no long legs is in the boat.
  const isWading = /heron|stork|swan|duck|goose|frog|crane|flamingo/.test(guest?.name ?? '');
  // A wading bird is painted after the hull, standing in the near water. Another guest sits in the
  // boat and must come before the hull, which then covers its lower part.
  const pet = guest
    ? guest.draw({
        x: isWading ? wide * 0.62 : boat[0] - 150 * size,
        y: isWading ? high * 0.9 : boat[1] - 40 * size,
        scale: isWading ? seenAs(guest, high * 0.5, high * 0.8) : seenAs(guest, high * 0.26, high * 0.42),
        flip: isWading,
        isAloft: true,
        as: isWading ? undefined : { gait: 'sit' },
      })
    : '';
  return {
    ...whole(
      scenery(own) +
        fogs(own, 0.08, 0.4, 0.4, 5) +
        (leap > 0 && leap < 1
          ? place(fish('#8AB0C8', '#4E7A9A', 0.4, now), {
              x: wide * 0.3 + 90 * leap,
              y: level + 70 - 190 * Math.sin(leap * Math.PI),
              scale: 0.22,
              turn: mix(50, -60, leap),
              flip: true,
            })
          : '') +
        one.draw({
          x: boat[0],
          y: boat[1] - 46 * size,
          scale: one.isPerson ? size : seenAs(one, high * 0.3, high * 0.6),
          isAloft: true,
          hands: one.isPerson ? [hand, [hand[0] - 34, hand[1] + 22]] : undefined,
          pose: {
            isAloft: true,
            legs: [
              [92, 86],
              [88, 82],
            ],
            face: leap > 0.3 ? 'glad' : 'tender',
            gaze: 0.75,
            nod: 3 * Math.sin(now * 0.8),
            lean: -3,
          },
        }) +
        rod(hand, tip, float) +
        (isWading ? '' : pet) +
        place(hull(size * 1.15), { x: boat[0], y: boat[1], turn: 1.6 * Math.sin(now * 1.3) }) +
        times(5, i =>
          line(`M${boat[0] - 300 * size + i * 60} ${level + 74 + i * 24}h${420 - i * 50}`, tones.water[0], 5, {
            opacity: 0.5 - i * 0.08,
          }),
        ) +
        (isWading ? pet : '') +
        reeds(-wide * 0.98) +
        reeds(wide * 0.74),
      time,
      0.08,
    ),
    isLit: true,
  };
}
