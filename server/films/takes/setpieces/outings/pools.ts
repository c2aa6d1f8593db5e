/*
 * Draws one moment of a leap from a roof into a pool. The time of the scene is cut into spans for
 * run-up, flight, splash and coming up again, and these decide where the jumper is, which pose is
 * drawn and whether anybody is seen at all. Roof, water line and roof edge are fixed first, and
 * the house, the pool and the path of the jump are measured from them. The layers are then joined
 * from back to front, and the jumper changes place in that order once he is in the water.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { boardOf, isBoard } from '../../boards';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import { mounted } from '../../mounts';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { thingFor } from '../../things';
import { canvasOf, whole } from '../canvas';
import { heaven, skyFor } from '../sky/heaven';

/** Off the roof of the house, and into its pool. */
export function plopping(scene: Scene): Shown {
  const { by, beat, time, seconds } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const { tone } = skyFor(scene);
  const one = by[0]!;
  const rides = /\b(?:skateboard\w*|skat\w+)\b/i.test(told);
  // The jumper's own mount is kept if it is a board. The choice is made in any case, but it shows
  // up only when the telling speaks of skating.
  const board = one.mount && isBoard(one.mount) ? one.mount : thingFor('skateboard')!.thing;
  // Fits the longer of the two sides into the picture, so a long, low animal does not run out of
  // it.
  const size = (high * (isTall ? 0.74 : 0.86)) / Math.max(one.tall, one.wide);
  const [roof, water, edge] = [-high * 0.12, high * 0.52, -wide * 0.24];
  const rolls = within(time, 0, 0.2);
  const air = within(time, 0.2, 0.46);
  // Splash and return overlap a little, from 0.6 to 0.62. Between 0.46 and 0.6 the rider is an
  // empty string: he is under water, and the splash alone marks the spot.
  const wet = within(time, 0.46, 0.62);
  const back = within(time, 0.6, 0.7);
  const lands = wide * 0.36;
  const x = air <= 0 ? mix(-wide * 1.1, edge, rolls) : mix(edge, lands, air);
  // A fall that gathers speed, with a hop on top. With `high` at 1000 the roof is at -120 and the
  // landing at 580; halfway through, the fall has reached about 68 and the hop takes off 360,
  // which leaves him at -292, well above the roof. At both ends the hop is 0, so the run-up and
  // the landing join on.
  const y = air <= 0 ? roof : mix(roof, water + 60, air ** 1.9) - high * 0.36 * Math.sin(air * Math.PI);
  const tall = one.tall * size;
  const rider =
    air <= 0
      ? rides
        ? place(mounted({ ...one, mount: board }, {}, now, true, { face: 'cheer' }), { x, y, scale: size })
        : one.draw({
            x,
            y,
            scale: size,
            pose: {
              legs: [
                [46 * Math.sin(now * 14), 0],
                [-46 * Math.sin(now * 14), -40],
              ],
              arms: postures.up(now, 1).arms,
              face: 'cheer',
              lean: 10,
            },
          })
      : wet <= 0
        ? (rides
            ? place(boardOf(board), { x: x - 70 * air - 40, y: y + 60 * air, turn: -300 * air, scale: size })
            : '') +
          one.draw({
            x,
            y: y - tall * 0.48,
            scale: size,
            turn: 12 + 30 * Math.sin(air * 5),
            isAloft: true,
            pose: {
              isAloft: true,
              arms: [
                [120 + 40 * Math.sin(now * 17), 150],
                [-120 + 40 * Math.sin(now * 17), -150],
              ],
              legs: [
                [76, -10],
                [30, -60],
              ],
              face: air > 0.5 ? 'scream' : 'cheer',
              wind: 0.8,
              wave: now,
            },
          })
        : back > 0
          ? one.draw({
              x: lands,
              y: water + 40 + tall * mix(0.9, 0.42, back) + 9 * Math.sin(now * 3),
              scale: size * 1.12,
              isAloft: true,
              pose: { ...postures.up(now, 1), gaze: 0.2, face: 'cheer' },
            })
          : '';
  // Thirteen jets fan out from -1.25 to 1.25 radians, and the cosine makes the middle one the
  // tallest. They rise and sink with a half sine, so the crown starts and ends flat, and outside
  // that span nothing is drawn.
  const crown = (part: number) =>
    part <= 0 || part >= 1
      ? ''
      : times(13, i => {
          const a = ((i - 6) / 6) * 1.25;
          const up = Math.sin(part * Math.PI);
          return fill(
            `M${Math.sin(a) * 90 - 26} 0Q${Math.sin(a) * 180} ${-high * 0.4 * up * Math.cos(a)} ${Math.sin(a) * 330 * (0.4 + part)} ${-high * 0.66 * up * Math.cos(a)}Q${Math.sin(a) * 200 + 30} ${-high * 0.3 * up * Math.cos(a)} ${Math.sin(a) * 90 + 30} 0Z`,
            i % 2 ? '#C8F0FC' : '#FFFFFF',
          );
        });
  // The duck bobs by 14 in calm water and by up to 56 in the middle of the splash, then settles
  // again by itself.
  const duck = place(
    fill('M-60 0Q-70 -44 -22 -40Q-30 -100 22 -96Q66 -86 44 -40Q84 -44 92 -66Q96 0 40 6H-30Z', '#FFD23A') +
      disc(24, -76, 6, '#241A20') +
      fill('M52 -74L86 -64L50 -56Z', '#F2822E'),
    {
      x: -wide * 0.06,
      y: water + 84 + 14 * Math.sin(now * 3.4) * (1 + 3 * Math.sin(wet * Math.PI)),
      turn: 8 * Math.sin(now * 2.7),
      scale: 0.9,
    },
  );
  const house =
    rect(-1800, roof + 40, edge + 1790, 1500, tone('#F2DCC0')) +
    fill(`M-1800 ${roof + 4}H${edge + 50}L${edge + 30} ${roof + 60}H-1800Z`, tone('#C8583E')) +
    times(12, i => line(`M${edge - 20 - i * 60} ${roof + 8}l-12 48`, tone('#9A3E30'), 5)) +
    rect(edge - wide * 0.62, roof + high * 0.22, wide * 0.42, high * 0.34, tone('#8AC4DC'), 10) +
    line(
      `M${edge - wide * 0.41} ${roof + high * 0.22}v${high * 0.34}M${edge - wide * 0.62} ${roof + high * 0.39}h${wide * 0.42}`,
      '#FFFFFF',
      12,
    );
  // Painted after the house, so the paving covers the foot of the wall.
  const pool =
    rect(-1800, water - 60, 3600, 1400, tone('#E8DCC8')) +
    rect(-wide * 0.4, water - 14, wide * 2, high, tone('#FFFFFF'), 30) +
    rect(-wide * 0.36, water + 16, wide * 2, high, beam([tone('#5AD0E8'), tone('#1E8ABC')], 0, water, 0, high), 22);
  // The remainder scatters the glints without chance, so they keep their places from frame to
  // frame and just ripple.
  const shimmer = times(12, i =>
    line(
      `M${-wide * 0.3 + ((i * 173) % (wide * 1.2))} ${water + 60 + (i % 5) * 50}q24 ${12 * Math.sin(now * 3 + i)} 48 0t48 0`,
      '#FFFFFF',
      6,
      { opacity: 0.6 },
    ),
  );
  // A sheet of water laid over the swimmer from just below the surface; it makes the lower body
  // look sunk. It has to come straight after him in the order below.
  const clip = back > 0 ? rect(lands - tall, water + 44, tall * 2, high, '#2FA8CE', 0, { opacity: 0.78 }) : '';
  return whole(
    heaven(scene, water) +
      fill(
        `M-1800 ${water - 50}Q${wide * 0.2} ${water - high * 0.34} ${wide * 0.7} ${water - high * 0.2}T1800 ${water - 60}Z`,
        tone('#5EAA5E'),
      ) +
      house +
      pool +
      (back > 0 ? rider + clip : '') +
      shimmer +
      duck +
      (back > 0 && rides
        ? place(boardOf(board), {
            x: lands - tall * 0.7,
            y: water + 150 + 10 * Math.sin(now * 3),
            turn: -14,
            scale: size,
          })
        : '') +
      (back > 0 ? '' : rider) +
      place(crown(wet), { x: lands, y: water + 70 }),
    time,
    0.05,
  );
}
