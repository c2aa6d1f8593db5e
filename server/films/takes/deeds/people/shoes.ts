/*
 * Shows somebody kneeling down, a pair of footwear sliding over to them, and then the person
 * standing up in it with a short glow. Three overlapping-free stretches of the scene's clock drive
 * it: down, slip and up. The kneeling depth comes from the first and last of them, and legs,
 * hands, lean and shoe positions follow from that depth.
 */
import { shot } from '../../camera';
import { standing } from '../../idle';
import { mix, place, shine } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { propOf } from '../../stage';
import type { Deeds } from '..';

/** Down on one knee to get into them, and then they are on both feet. */

const SHOES =
  /^(?:shoe|shoes|boot|boots|sneakers?|slippers?|highheels?|sandals?|rollerskates?|iceskates?|flipflops?|socks?)$/;

function shod(scene: Scene): Shown {
  const { by, what, from } = scene;
  const one = by[0]!;
  const k = one.high;
  const [down, slip, up] = [from(0.02, 0.2), from(0.24, 0.5), from(0.6, 0.78)];
  // Grows while they go down and shrinks while they rise: with down at 1 and up at 0.25 it is
  // 0.75. One number thus serves both ways.
  const low = down * (1 - up);
  const legs = postures.kneel(1, low).legs;
  const shoe = (x: number, y: number, turn = 0) => place(propOf(what!.thing!, 58 * k), { x, y, turn });
  // The foot is further forward in the kneel and changes over at half depth. On the way up that
  // falls together with the second shoe's jump below, since down is finished and low is then 1 -
  // up.
  const foot = [low > 0.5 ? 92 * k : 34 * k, 6] as const;
  const self = standing(scene, one, {
    hands:
      low > 0.4
        ? [
            [foot[0] + 20, -40 * k],
            [foot[0] - 26, -36 * k],
          ]
        : undefined,
    pose: { legs, lean: 34 * low, nod: 18 * low, gaze: 0.5, face: up > 0.8 ? 'proud' : 'calm' },
  }).drawing;
  // The first shoe slides 150 units onto the foot. The second only moves up to 150 away and waits
  // there until they are half risen.
  const first = shoe(mix(foot[0] + 150, foot[0], slip), 8, 0);
  const second = shoe(up > 0.5 ? -30 * k : mix(foot[0] + 230, foot[0] + 150, slip), 8);
  return shot(scene, self + first + second + shine(0, -30, 210 * from(0.78, 0.95), '#FFF2C4', 0.7), [one], {
    x: 50,
    size: 'whole',
    nearer: 1.35,
  });
}

/**
 * The whole name of the thing has to be footwear; a missing one fails the test, so the play can
 * count on what being there.
 */
export const shoes: Deeds = {
  don: [{ when: ({ by, what }) => by[0]?.isPerson === true && SHOES.test(what?.name ?? ''), play: shod }],
};
