/*
 * Drops something from the sky onto a watching crowd. The wording of the beat decides between one
 * big thing that falls once and thirteen small copies that keep raining down. For the single
 * thing, `falls` ends at time 0.5, just where `lands` begins, so shadow, shake, cracks and faces
 * change over together.
 */
import { disc, line, mix, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, onlookers, puffs, seenAs, shown } from '../kit';

/** What comes out of the sky. */

/** Everybody looks up, and then it is there. */
export function plunging(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const clock = clockOf(scene);
  // `by` must not be empty: the size and the falling thing are both read from this first one.
  const one = by[0]!;
  const told = beat.told ?? '';
  const isFood =
    /\b(?:pizzas?|burgers?|donuts?|doughnuts?|candy|sweets|money|pancakes?|chocolate|cakes?|tacos?|cookies?|cheese)\b/i.test(
      told,
    );
  const isRain = isFood || /\b(?:rain\w*|pour\w*|hundreds|thousands|everywhere)\b/.test(told);
  const isGlad = isRain && /\b(?:happy|glad|cheers?|joy|catch\w*|eats?|eating|laugh\w*|dance\w*|party)\b/i.test(told);
  // Squared, so it speeds up on the way down: at time 0.37 half of the fall's time is gone, but
  // only 0.25 of the drop.
  const falls = Math.min(1, Math.max(0, (time - 0.24) / 0.26)) ** 2;
  const lands = isRain ? from(0.3, 0.5) : from(0.5, 0.58);
  // Anything but a person is kept to 560 high, so something 800 tall is scaled to 0.7 at most.
  const size = one.isPerson ? 1 : Math.min(seenAs(one, 330, 620), 560 / one.tall);
  const shake = lands > 0 && !isRain ? 12 * Math.sin(clock * 60) * (1 - from(0.5, 0.64)) : 0;
  const crack =
    lands > 0 && !isRain
      ? times(9, i =>
          line(`M0 44L${(i - 4) * 62} ${60 + 26 * (i % 2)}L${(i - 4) * 96} ${52 + 46 * ((i + 1) % 2)}`, '#2A2636', 7, {
            opacity: lands,
          }),
        )
      : '';
  const thing = isRain
    ? times(13, i => {
        // Steps of 0.37 keep the copies apart on one shared loop: at clock 0 the first four are at
        // 0, 0.37, 0.74 and 0.11. Going from 1 back to 0 puts a copy at the top again.
        const own = (clock * 0.55 + i * 0.37) % 1;
        const small = seenAs(one, 120, 190);
        return one.draw({
          x: -520 + ((i * 197) % 1040),
          y: mix(-1200, 70, own ** 1.4),
          scale: small,
          turn: one.isPerson ? 0 : 60 * Math.sin(own * 9 + i),
          isAloft: true,
        });
      })
    : one.draw({
        x: 0,
        y: mix(-1500, 50, falls) + shake,
        scale: size,
        turn: one.isPerson ? 0 : (1 - falls) * 24 * Math.sin(clock * 5) + (lands > 0 ? 7 : 0),
        isAloft: falls < 1,
        pose: {
          face: lands > 0 ? 'puzzled' : 'scream',
          arms:
            falls < 1
              ? [
                  [130, 160],
                  [-130, -160],
                ]
              : undefined,
        },
      });
  const crowd = onlookers(
    { ...scene, others: [...scene.to, ...scene.others] },
    {
      xs: isUpright(scene) ? [-350, -230, 240, 360] : [-540, -400, -280, 290, 410, 550],
      y: -40,
      scale: 0.92,
      how: isGlad ? 'cheer' : lands > 0.1 || isRain ? 'startle' : 'look',
      nod: -20 * (1 - lands),
      part: isRain ? from(0.16, 0.3) : Math.max(0.2, lands),
    },
  );
  // As long as it is up there, its shadow grows.
  const shadow =
    !isRain && falls < 1
      ? disc(0, 54, 60 + 190 * from(0.06, 0.5), '#0A0814', 16 + 22 * from(0.06, 0.5), { opacity: 0.4 })
      : '';
  return shown(
    scene,
    crowd +
      shadow +
      crack +
      thing +
      puffs(clock, 120, 40, lands * (1 - from(0.62, 0.9)), { far: 260, size: 70, count: 9 }),
    {
      left: isUpright(scene) ? -410 : -600,
      right: isUpright(scene) ? 410 : 600,
      top: isRain ? -820 : -700,
      low: 110,
    },
  );
}
