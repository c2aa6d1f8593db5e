/*
 * Shows two cooks quarrelling over a pot until they taste from one spoon and fall for each other.
 * Two progress values drive it: `tastes` brings figures, hands and spoon together, and `melts`
 * brings the love that follows. The figures are posed first, since the height of their heads
 * decides where the spoon ends up and where sparks and hearts appear.
 */
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, extra, isUpright, loveHeart, seenAs, shown } from '../kit';

/** Two who cook. */

/** Over one pot, and with one spoon, all is forgiven. */
export function onespoon(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const pair = [...by, ...to];
  // At least one of `by` and `to` must name somebody; a second cook is made up if needed.
  const [a, b] = [pair[0]!, pair[1] ?? extra('a chef')];
  const sizes = [a, b].map(one => (one.isPerson ? Math.min(1.12, 570 / one.tall) : seenAs(one, 320, 480)));
  const tastes = from(0.42, 0.56);
  const melts = from(0.66, 0.76);
  // Once `tastes` passes 0.2 the fixed arm pose is dropped and a hand position takes over, rising
  // from -230 to -396 along with the spoon. Faces go from angry to a kiss and, after the taste, to
  // love.
  const dish = (x: number, flip: boolean, one: Player, size: number) =>
    one.act({
      x,
      y: 60,
      scale: size,
      flip,
      hands: one.isPerson
        ? [tastes > 0.2 ? [flip ? 30 : -30, mix(-230, -396, tastes)] : undefined, undefined]
        : undefined,
      pose: {
        lean: 7 + 11 * tastes,
        nod: 4 + 4 * tastes,
        gaze: 0.9,
        face: melts > 0.4 ? 'love' : tastes > 0.6 ? 'kiss' : 'angry',
        arms:
          tastes > 0.2
            ? undefined
            : [
                [24, -74],
                [-24, 74],
              ],
      },
    });
  const near = mix(200, 152, tastes);
  const [one, other] = [dish(-near, false, a, sizes[0]!), dish(near, true, b, sizes[1]!)];
  // The average of both heads, plus 40, gives a shared mouth height, so cooks of different size
  // still meet at one spoon.
  const mouth = (one.head[1] + other.head[1]) / 2 + 40;
  const spoon: Point = [0, mix(-240, mouth, tastes)];
  // The angry sparks end at 0.2, just as the hands take hold.
  const cross =
    tastes < 0.2
      ? times(7, i =>
          line(`M${-70 + i * 22} ${mouth - 34 + (i % 2 ? 16 : -16)}l22 ${i % 2 ? -32 : 32}`, '#FFE07A', 8, {
            opacity: 0.5 + 0.5 * Math.sin(clock * 24 + i),
          }),
        )
      : '';
  // The spoon starts nearly upside down at 170 degrees, its bowl in the pot and its handle up, and
  // turns over to 0 as it rises, leaving the handle hanging below the mouths. It is drawn after
  // the pot, so it stays in view throughout.
  return shown(
    { ...scene, others: [] },
    one.drawing +
      other.drawing +
      rect(-430, -96, 860, 190, '#E4DCD0', 10) +
      rect(-430, -110, 860, 26, '#3A3844', 8) +
      fill('M-150 -260H150L138 -112H-138Z', '#C8CCD8') +
      disc(0, -260, 150, '#9AA0B0', 26) +
      disc(0, -258, 134, '#E8803A', 20) +
      times(5, i => disc(-80 + i * 40, -258 + 5 * Math.sin(clock * 5 + i * 2), 13, '#F8B05A', 7)) +
      times(4, i => {
        const own = (clock * 0.4 + i / 4) % 1;
        return disc(-60 + i * 40 + 14 * Math.sin(own * 7 + i), -290 - 260 * own, 20 + 34 * own, '#FFFFFF', undefined, {
          opacity: 0.34 * (1 - own),
        });
      }) +
      cross +
      place(line('M0 10V150', '#B88A5A', 15) + disc(0, 0, 38, '#C89A66', 20) + disc(0, -4, 28, '#F0903E', 12), {
        x: spoon[0],
        y: spoon[1],
        turn: mix(170, 0, tastes),
        scale: 1.2,
      }) +
      (melts > 0
        ? times(6, i => {
            // Hearts set out a sixth of a cycle apart and rise 240 from just above the mouths.
            const own = (clock * 0.45 + i / 6) % 1;
            return loveHeart(
              own,
              { x: (i - 2.5) * 46 + 22 * Math.sin(own * 8 + i), y: mouth - 90 - 240 * own, scale: 1.7 },
              melts,
            );
          })
        : ''),
    { left: isUpright(scene) ? -340 : -560, right: isUpright(scene) ? 340 : 560, top: -690, low: 90 },
  );
}
