/*
 * Draws a small one tottering towards a kneeling grown-up and, if both are people, ending in a
 * hug. A single measure of the way covered, with a pause in the middle, sets the place, the
 * stride, the faces and the footprints. Once the hold is half in, the walking pair is swapped for
 * an embrace and hearts rise over it.
 */
import { cheekOf, entwined, levelWith, withHeadAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { fill, mix, type Point, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { clockOf, going, isUpright, loveHeart, seenAs } from '../kit';
import { near } from './furnishings';

/** The very first steps of somebody, from where they held on to into open arms. */
export function toddling(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  // Both must be named, as nothing here stands in for a missing one.
  const [baby, parent] = [by[0]!, to[0]!];
  const start = isUpright(scene) ? -210 : -330;
  const end = isUpright(scene) ? 120 : 180;
  // Two steps, a stop in which everybody holds their breath, and the rest all at once.
  const gone = 0.42 * from(0.08, 0.32) + 0.58 * from(0.46, 0.68);
  const holds = from(0.7, 0.75);
  // Ends 118 short of the parent, between the two outstretched hands at 122 and 108.
  const x = mix(start, end - 118, gone);
  // Wobbles at 0.3 of its strength before setting off and fully after that, the pause included. It
  // is 0 as soon as the hold begins.
  const wobble = holds > 0 ? 0 : 9 * Math.sin(clock * 7) * (gone > 0.01 ? 1 : 0.3);
  const size = baby.isPerson ? 1.15 : seenAs(baby, 170, 260);
  const tall = baby.tall * size;
  let pair: string;
  // If either isn't a person, the else branch goes on to the end: the walker stays standing before
  // the parent, and the hearts still come.
  if (holds > 0.5 && baby.isPerson && parent.isPerson) {
    const rock = 2.4 * Math.sin(clock * 3);
    const [a, b] = holding([baby, parent], (who, friend, flip) => {
      const { legs, lean, y } = levelWith(who, friend);
      const put = {
        y: y + 30,
        flip,
        pose: {
          legs,
          lean: lean + 2 + (flip ? -rock : rock),
          nod: 5,
          gaze: 0.7,
          face: flip ? ('moved' as const) : ('laugh' as const),
          wept: clock - 3,
        },
      };
      // The heads are placed by withHeadAt around 0, so end - 50 carries the whole embrace over to
      // where the two have met.
      return { ...put, x: end - 50 + withHeadAt(who, (flip ? 1 : -1) * cheekOf(who), put) };
    });
    pair = entwined(a, b);
  } else {
    const arms: [Point, Point] = [
      [end - 122, -190],
      [end - 108, -120],
    ];
    // The stride follows gone, so the legs stop during the pause. gone rests at 0.42 there, which
    // is why the surprised face is kept to the narrow band from 0.4 to 0.44.
    pair =
      parent.draw({
        x: end,
        y: 30,
        flip: true,
        hands: parent.isPerson ? arms : undefined,
        pose: { legs: postures.kneel(0, 1).legs, face: gone > 0.4 ? 'cheer' : 'love', gaze: 0.9, lean: 8, nod: 6 },
      }) +
      going(
        baby,
        {
          x,
          y: 30,
          scale: size,
          turn: wobble,
          isAloft: false,
          hands: [
            [x + 74, 30 - tall * 0.86],
            [x + 20, 30 - tall * 1.02],
          ],
        },
        gone * 520,
        false,
        { face: gone > 0.4 && gone < 0.44 ? 'surprise' : 'laugh', gaze: 0.8 },
      ).drawing;
  }
  const prints = times(5, i => {
    // Five prints spread evenly from start + 20 to end - 150. Each one shows only when the walker
    // is more than 20 past it, so they appear behind the feet.
    const at = mix(start + 20, end - 150, i / 4);
    return x > at + 20
      ? fill(`M${at - 12} ${44 + (i % 2) * 14}q14 -10 28 0q-4 12 -14 12q-12 0 -14 -12Z`, '#FFFFFF', { opacity: 0.35 })
      : '';
  });
  const hearts =
    holds > 0.5
      ? times(4, i => {
          // The four hearts are a quarter of a round apart, so they rise one after another, each
          // climbing 190 before it starts again.
          const own = (clock * 0.42 + i / 4) % 1;
          return loveHeart(own, {
            x: end - 130 + i * 60,
            y: -330 - 190 * own,
            scale: 1,
          });
        })
      : '';
  const wide = isUpright(scene) ? 285 : 440;
  return near(
    scene,
    prints + pair + hearts,
    { left: -wide, right: wide, top: -560, low: 110 },
    { glow: shine(end - 60, -200, 380, '#FFE6B8', 0.28) },
  );
}
