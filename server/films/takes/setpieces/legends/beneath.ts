/*
 * Builds one picture cut in two by a water line: somebody swims, skates or floats on top while
 * by[0] rises from below to meet them. The told text picks ice or open water, and the kind of
 * figure above picks boat or body. Every moving part is worked out from the scene's time, so
 * nothing is kept between calls. The layers are made first and joined at the end, where their
 * order decides what the water hides.
 */
import { beam } from '../../../../../art/lib/svg';
import { isBeast, isSwimming } from '../../deeds/animals/bodies';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { heaven } from '../sky/heaven';
import { waves } from './mermaids';

/** What somebody who lives in the sea sees of us. */

const WHITES = ['#E6F8FF', '#C4E8F4', '#A6D6EA'];
/** Above the water and below it: each of them sees the other from there. */
export function beneath(scene: Scene): Shown {
  const { by, to, what, time, seconds, from, beat } = scene;
  const told = beat.told ?? '';
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const now = time * seconds;
  // Whole words count for "ice" and "frozen", so "nice" leaves the water open, while "skates" and
  // "skating" freeze it.
  const isIce = /\b(?:ice|frozen|skat\w+)\b/i.test(told);
  const one = by[0]!;
  const above: Player | undefined = to[0] ?? what;
  // Y grows downwards, so the surface lies above the middle: with high at 500 it is -100 on a tall
  // canvas and -70 on a wide one.
  const level = -high * (isTall ? 0.2 : 0.14);
  const sees = from(0.5, 0.64);
  const move = mix(-wide * 0.36, wide * 0.26, from(0, 0.6));
  // The smaller ratio wins, so neither height nor width outgrows its share. Nobody above gives 1,
  // and then no surface figure is drawn.
  const size = above ? Math.min((high * (isTall ? 0.7 : 0.76)) / above.tall, (wide * 1.5) / above.wide) : 1;
  const isBoat = above !== undefined && !above.isPerson && !isBeast(above);
  const thick = isIce ? 44 : 0;
  // A boat sits a fifth of its height below the line and rocks, and a skater stands 6 below the
  // top of the ice. The skater's stride is multiplied by 1 - sees, so the legs come to rest once
  // the one below is noticed.
  const surface = above?.draw({
    x: isBoat ? mix(-30, 60, time) : move,
    y: level + (isBoat ? above.tall * size * 0.2 + 8 * Math.sin(now * 1.7) : isIce ? 6 : 40 * size),
    scale: size,
    isAloft: !isIce,
    turn: isBoat ? 2 * Math.sin(now * 1.4) : 0,
    pose: {
      face: sees > 0.4 ? 'surprise' : 'glad',
      gaze: 0.3,
      nod: 22 * sees,
      lean: isIce ? mix(12, 16, sees) : 4,
      legs: isIce
        ? [
            [18 + 14 * Math.sin(now * 3) * (1 - sees), 6],
            [-14 - 14 * Math.sin(now * 3) * (1 - sees), -24],
          ]
        : undefined,
      arms: [
        [46, 60],
        [-50, -64],
      ],
      wind: 0.3,
      wave: now,
    },
  });
  const ice = isIce
    ? rect(-1600, level, 3200, thick, '#DDF4FC') +
      rect(-1600, level, 3200, 11, '#FFFFFF') +
      times(12, i => line(`M${-900 + i * 160} ${level + 12}l${30 + (i % 3) * 14} ${thick - 16}`, '#A8D8EC', 5))
    : waves(canvas, level - 4, now, ['#5AC0DC'], 0, level + 30);
  const deep = rect(-1600, level, 3200, 2600, beam(['#4AB4D4', '#2478A8', '#123E74', '#0C2450'], 0, level, 0, high));
  const rays = times(6, i =>
    fill(`M${-520 + i * 200} ${level}h90l${150 + 20 * Math.sin(now + i)} 1300h-230Z`, '#FFFFFF', {
      opacity: 0.07 + 0.03 * Math.sin(now * 1.3 + i),
    }),
  );
  const weeds = times(9, i => {
    const x = -wide * 1.05 + i * wide * 0.26;
    const sway = 26 * Math.sin(now * 1.2 + i);
    return fill(
      `M${x} ${high + 60}C${x + sway} ${high - 60} ${x - sway} ${high - 120} ${x + sway} ${high - 170 - (i % 3) * 60}C${x + 30 - sway} ${high - 110} ${x + 34 + sway} ${high - 40} ${x + 36} ${high + 60}Z`,
      i % 2 ? '#1E6A6E' : '#2A8A7A',
    );
  });
  // Fish run over 2 * wide + 300, shifted by wide + 150, so they wrap 150 beyond either edge and
  // are not seen to jump.
  const fishes = times(5, i => {
    const x = (((now * 60 + i * 330) % (2 * wide + 300)) + 2 * wide + 300) % (2 * wide + 300);
    return place(
      fill(
        'M-26 0C-10 -18 14 -16 26 0C14 16 -10 18 -26 0ZM-22 0L-44 -14V14Z',
        ['#FFB24A', '#F2707E', '#FFE06A'][i % 3]!,
      ) + disc(14, -3, 3, '#20304A'),
      {
        x: x - wide - 150,
        y: mix(level + 130, high - 60, (i * 0.37) % 1),
        scale: 0.9,
      },
    );
  });
  // She comes up to it, and lays her hand on it.
  const under = (one.isPerson ? 0.9 * 520 : Math.min(high * 0.8, 460)) / one.tall;
  // The climb lasts until 0.56 but sees begins at 0.5, so the hand goes out during the last of the
  // rise.
  const rises = from(0.06, 0.56);
  const bob = 8 * Math.sin(now * 1.8);
  const body = one.isPerson
    ? one.draw({
        x: isTall ? -30 : -60,
        y: mix(high * 1.02, level + (isTall ? 590 : 440), rises) + bob,
        scale: under * (isTall ? 1.5 : 1.1),
        isAloft: true,
        turn: mix(24, 10, rises) + 3 * Math.sin(now * 1.4),
        hands: sees > 0.05 ? [undefined, [isTall ? 90 : 60, level + thick + 34]] : undefined,
        pose: {
          isAloft: true,
          face: sees > 0.4 ? 'tender' : 'surprise',
          nod: -22,
          gaze: 0.9,
          legs: [
            [-8 + 14 * Math.sin(now * 3), -16 + 18 * Math.sin(now * 3 - 0.8)],
            [-8 + 14 * Math.sin(now * 3), -16 + 18 * Math.sin(now * 3 - 0.8)],
          ],
          wind: 0.5,
          wave: now,
        },
      })
    : one.draw({
        x: mix(-wide * 0.5, 0, rises),
        y: mix(high * 1.1, level + one.tall * under + 90, rises) + bob,
        scale: Math.min(under, (wide * 1.7) / one.wide),
        isAloft: true,
        turn: -16,
        as: isSwimming(one) ? {} : { gait: 'run', phase: (now * 0.7) % 1 },
      });
  // Bubbles start a twelfth of a cycle apart, and their opacity is zero at both ends, which hides
  // the jump back down.
  const bubbles = times(12, i => {
    const own = (now * 0.3 + i / 12) % 1;
    return disc(
      -80 + 30 * Math.sin(i * 3 + now) + (i % 4) * 50,
      mix(level + 440, level + thick + 16, own),
      6 + (i % 3) * 5,
      '#DDF6FF',
      undefined,
      { opacity: 0.7 * Math.sin(Math.PI * own) },
    );
  });
  // The deep water covers the lower part of a swimmer, so that figure must come before it. A boat
  // comes after it, under a thin blue tint, so that its hull still shows below the line. Ice goes
  // on before the body and the bubbles.
  return whole(
    heaven(scene, level) +
      (isIce
        ? fill(
            `M-1600 ${level}V${level - 90}Q-400 ${level - 190} 0 ${level - 100}T1600 ${level - 120}V${level}Z`,
            WHITES[1]!,
          )
        : '') +
      (isBoat ? '' : (surface ?? '')) +
      deep +
      (isBoat ? (surface ?? '') + rect(-1600, level + 6, 3200, 200, '#4AB4D4', 0, { opacity: 0.3 }) : '') +
      rays +
      weeds +
      fishes +
      ice +
      body +
      bubbles,
    time,
    0.07,
    shine(0, level + 60, 420, '#E6FBFF', 0.3 * sees),
  );
}
