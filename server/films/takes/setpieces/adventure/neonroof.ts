/*
 * Seats a figure on the edge of a roof, legs dangling, and gives them a bowl of noodles if the
 * words told speak of food. The figure is drawn twice: once to learn where the head is, and then
 * again with the hands on sticks that travel between bowl and mouth. The bowl, the noodles, the
 * sticks and the steam are painted over the second drawing.
 */
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import type { Player, Scene } from '../../stage';
import { type Frame, tallAs } from './frame';

/** On the edge of a roof, with the whole town below, and something warm. */

const bowl =
  fill('M-74 -52H74Q70 8 26 18H-26Q-70 8 -74 -52Z', '#D8343E') +
  fill('M10 -52H74Q70 8 26 18H10Z', '#A8242E') +
  disc(0, -52, 74, '#F4E4C0', 13) +
  times(6, i => line(`M${-54 + i * 20} -54q10 -10 20 0`, '#F0B84A', 6));

/**
 * Gives back an empty string when there is nobody to seat, so the caller can add the result to its
 * picture either way.
 */
export function perching({ by }: Scene, { wide, high, isTall, now, told }: Frame) {
  const [one] = by;
  if (!one) return '';
  const eats = /\b(?:eat\w*|noodles?|ramen|soup|dinner|lunch|food)\b/i.test(told);
  const edge = high * 0.44;
  const tall = high * (isTall ? 1.12 : 1.3);
  const size = tallAs(one, tall);
  const seat = edge + 8;
  // The lower half of the wave is cut off: half the time the sticks rest at the bowl, and in the
  // other half they go up and come back.
  const lift = eats ? Math.max(0, Math.sin(now * 2)) : 0;
  const x = -wide * 0.04;
  const hold: Point = [x - tall * 0.09, seat - tall * 0.26];
  // Used only for the position of its head; its drawing is thrown away.
  const still = sitting(one, size, x, seat, now);
  const mouth: Point = [still.head[0] + tall * 0.02, still.head[1] + tall * 0.045];
  // At lift 0 the sticks are just above the bowl, at lift 1 beside the mouth. Noodles, sticks and
  // hand all start from this point, which keeps them together.
  const sticks: Point = [mix(hold[0] + 40, mouth[0] + 44, lift), mix(hold[1] - 50, mouth[1] + 10, lift)];
  // Without food no hands are given, and the arms stay as the figure has them.
  const seen = sitting(one, size, x, seat, now, eats ? [sticks, [hold[0] - 30, hold[1] + 20]] : undefined, lift);
  const noodles = times(3, i =>
    line(
      `M${sticks[0] - 34} ${sticks[1] - 6}Q${sticks[0] - 44 + i * 9 + 5 * Math.sin(now * 8 + i)} ${mix(sticks[1], hold[1], 0.5)} ${hold[0] + 4 + i * 12} ${hold[1] - 34}`,
      '#F4CC6A',
      6,
    ),
  );
  return (
    rect(-wide * 1.4, edge, wide * 2.8, 40, '#6A5A9A', 8) +
    rect(-wide * 1.4, edge + 40, wide * 2.8, high, '#2A1E56') +
    times(11, i => rect(-wide * 1.2 + i * wide * 0.24, edge + 76 + (i % 2) * 70, wide * 0.16, 34, '#3A2A6E', 5)) +
    seen.drawing +
    (eats
      ? place(bowl, { x: hold[0], y: hold[1], scale: tall / 900 }) +
        noodles +
        line(
          `M${sticks[0] + 60} ${sticks[1] + 30}L${sticks[0] - 40} ${sticks[1] - 10}M${sticks[0] + 64} ${sticks[1] + 16}L${sticks[0] - 38} ${sticks[1] - 16}`,
          '#C88A4E',
          6,
        ) +
        times(4, i => {
          // The four puffs are a quarter of a round apart, so there is steam at every height.
          const own = (now * 0.5 + i / 4) % 1;
          // Each puff rises 190, grows from 8 to 26 and fades to nothing, so its return to the
          // bowl isn't seen.
          return disc(
            hold[0] - 20 + i * 14 + 14 * Math.sin(own * 7),
            hold[1] - 60 - 190 * own,
            8 + 18 * own,
            '#FFFFFF',
            undefined,
            { opacity: 0.4 * (1 - own) },
          );
        })
      : '')
  );
}

/**
 * Anyone who isn't a person needs the sitting gait asked for; a person sits by the leg angles
 * alone. The legs swing against each other, and the lips purse only when the sticks are nearly at
 * the mouth.
 */
const sitting = (
  one: Player,
  size: number,
  x: number,
  y: number,
  now: number,
  hands?: readonly [Point, Point],
  lift = 0,
) =>
  one.act({
    x,
    y: y - 30 * size,
    scale: size,
    isAloft: true,
    as: one.isPerson ? undefined : { gait: 'sit' },
    hands,
    pose: {
      isAloft: true,
      legs: [
        [74, 4 + 9 * Math.sin(now * 2.1)],
        [60, -8 - 9 * Math.sin(now * 2.1)],
      ],
      face: lift > 0.7 ? 'kiss' : 'glad',
      gaze: 0.3,
      nod: 6 - 4 * lift,
      wind: 0.34,
      wave: now,
    },
  });
