/*
 * Draws one picture in which somebody opens their arms, the crowd runs off, and the one left
 * behind grows sad. Three progress values, one for each of these stages, steer the poses, the
 * bubble, the broken heart and the camera alike, so changing a span moves everything that hangs on
 * it. The layers are strings, joined from the back to the front and handed to composed, which fits
 * them to the shape of the film.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { going, loveHeart, passerby } from '../kit';
import { LOSES, losing } from './limbs';
import { composed, squareOf } from './square';

/** A street with a park behind it, when the lamps go on. */
const dusk = (now: number) =>
  rect(-1400, -1400, 2800, 1700, beam(['#2E3A7A', '#8A6AA8', '#F0A08A', '#FFD8A0'], 0, -800, 0, 240)) +
  disc(240, 90, 76, '#FFF0C0') +
  many(14, 4, ({ between }, i) => {
    // Houses have their foot at 230, a little below the upper edge of the paving at 226, which is
    // painted later and hides it.
    const [x, up, w] = [-980 + i * 150, between(220, 430), between(120, 168)];
    return (
      rect(x, 230 - up, w, up, i % 2 ? '#5A4A82' : '#4A3E72') +
      times(6, n =>
        rect(x + 20 + (n % 2) * 56, 256 - up + Math.floor(n / 2) * 66, 26, 36, '#FFD98A', 3, {
          opacity: between(0, 1) > 0.4 ? 0.85 : 0.12,
        }),
      )
    );
  }) +
  times(12, i => disc(-1000 + i * 180, 220, 110, i % 2 ? '#3A6A5A' : '#2E5A52', 66 + 3 * Math.sin(now + i))) +
  rect(-1400, 226, 2800, 1300, beam(['#8A8098', '#4A4460'], 0, 226, 0, 700)) +
  times(20, i => line(`M${-1400 + i * 148} 228L${-3200 + i * 340} 1400`, '#6A6280', 4, { opacity: 0.6 })) +
  line('M-1400 300H1400M-1400 430H1400M-1400 640H1400', '#6A6280', 4, { opacity: 0.6 });

/**
 * Draws just the post and its head. The light around it is added as glow at the end, at the same
 * x, so both have to be moved together.
 */
const lamp = (x: number) =>
  rect(x - 8, -330, 16, 590, '#2A2440', 6) +
  fill(`M${x - 34} -330L${x - 24} -400H${x + 24}L${x + 34} -330Z`, '#FFE9A8');

/** "A zombie just wants a hug, and everybody runs away." */
export function spurned(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  // The scene must have somebody in by; everything below reads this one's size.
  const one = scene.by[0]!;
  // Shares of the film, and they do not overlap: the arms are open at 0.24 before anybody runs at
  // 0.26, and the sadness waits until 0.64, when all have gone.
  const [opens, flees, sad] = [from(0.08, 0.24), from(0.26, 0.56), from(0.64, 0.76)];
  // The one who wants the hug may be listed among the others too, and must not flee from itself.
  const named = [...scene.to, ...scene.others].filter(each => each.isPerson && each !== one);
  // Named people take the first places, and passers-by fill the rest, so there are always six.
  // Whoever is named beyond the sixth is not drawn.
  const crowd = [-392, -262, 250, 372, -330, 318].map((x, i) => {
    const each = named[i] ?? passerby(i + 1);
    const way = x < 0 ? -1 : 1;
    // They start one after another: at flees 0.2 the three delays give 0.3, 0.08 and 0. The factor
    // 1.5 lets the slowest arrive as well, as 1.5 - 0.44 is still above 1.
    const own = Math.max(0, Math.min(1, flees * 1.5 - (i % 3) * 0.22));
    const y = i > 3 ? 236 : 268 + (i % 2) * 22;
    // Standing and running are two different drawings, and each person changes over as soon as
    // their own progress leaves 0.
    return own > 0
      ? going(each, { x: x + way * 620 * own, y, flip: way < 0, scale: 0.96 }, now * 620 + i * 90, true, {
          face: 'scream',
          arms: [
            [120 + 20 * Math.sin(now * 15 + i), 160],
            [-120 + 20 * Math.sin(now * 15 + i), -160],
          ],
        }).drawing
      : each.draw({
          x,
          y,
          flip: x > 0,
          scale: 0.96,
          pose: { face: opens > 0.5 ? 'shocked' : 'calm', gaze: 0.9, lean: -7 * opens },
        });
  });
  // Whoever is no person is fitted into 520 by 560 and enlarged three times at most: 200 tall and
  // 400 wide gives 1.4.
  const size = one.isPerson ? 1.24 : Math.min(3, 520 / one.tall, 560 / one.wide);
  const [x, y] = [0, 356];
  const tall = one.tall * size;
  const step = Math.sin(now * 2.6);
  // Wide open, and then they hang down again.
  const arm = (side: number): Point => [
    x + side * mix(mix(60, 214, opens), 74, sad),
    y - tall * mix(mix(0.42, 0.8 + 0.03 * step, opens), 0.4, sad),
  ];
  // Stays 0 unless the words of the story match LOSES. Then it runs from 0.42 to 0.58 and is over
  // before the sadness begins.
  const lost = LOSES.test(square.told) ? from(0.42, 0.58) : 0;
  const person = losing(
    one,
    {
      x: x + 12 * step * (1 - sad),
      y,
      scale: size,
      hands: one.isPerson ? [arm(1), arm(-1)] : undefined,
      pose: {
        face: sad > 0.4 ? 'crying' : flees > 0.7 ? 'worry' : 'glad',
        gaze: sad > 0.3 ? 0.15 : 0.5 * Math.sin(now * 1.5),
        nod: mix(2 * step, 15, sad),
        lean: mix(3 * step, 5, sad),
      },
    },
    lost,
  );
  // Grows with the arms and shrinks again between 0.56 and 0.66, so the bubble is gone soon after
  // the crowd.
  const wish = opens * (1 - from(0.56, 0.66));
  const bubble =
    wish > 0.02
      ? place(
          fill(
            'M-112 -70Q-112 -128 0 -128Q112 -128 112 -70Q112 -14 0 -14Q-20 -14 -34 -16L-70 22L-62 -24Q-112 -38 -112 -70Z',
            '#FFFFFF',
          ) + loveHeart(0, { x: 0, y: -62, scale: 1.7 + 0.16 * Math.sin(now * 6) }),
          { x: x + 140, y: y - tall - 10, scale: wish },
        )
      : '';
  // Sadness is also its scale, so it grows out of nothing; at 0 it is left out.
  const broken = sad
    ? place(
        fill('M0 14C-34 -10 -18 -36 0 -18L-7 -6L5 2Z', '#8A4A6A') +
          place(fill('M0 14C34 -10 18 -36 0 -18L-7 -6L5 2Z', '#8A4A6A'), { x: 8, y: 2, turn: 14 }),
        { x: x + 6, y: y - tall - 50 + 8 * Math.sin(now * 2), scale: 2.2 * sad },
      )
    : '';
  // What those have left who were in a hurry.
  const left =
    flees > 0.3
      ? place(fill('M-34 0Q-30 -26 0 -26T34 0Z', '#3A2E5A') + rect(-50, -4, 100, 9, '#3A2E5A', 4), {
          x: -250,
          y: 372,
          turn: -8,
        }) +
        place(rect(-40, -50, 80, 50, '#B8543E', 8) + line('M-20 -50Q0 -80 20 -50', '#7A3428', 7), {
          x: 268,
          y: 396,
          turn: 12,
        })
      : '';
  // The order is that of painting: the crowd and the lost things lie behind the one in the middle,
  // while bubble and heart are in front.
  return composed(square, dusk(now) + lamp(-430) + lamp(436) + crowd.join('') + left + person + bubble + broken, {
    push: 0.04,
    near: 1 + 0.16 * sad,
    at: [0, 60],
    up: 20,
    glow: shine(-430, -360, 260, '#FFE2A0', 0.5) + shine(436, -360, 260, '#FFE2A0', 0.5),
  });
}
