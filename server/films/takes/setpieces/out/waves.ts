/*
 * Draws a surfer caught by a wave, as one frame for the given time. The wave rises behind the
 * rider, its lip comes down, foam covers the scene, and a head comes up again from flat water.
 * Four overlapping stretches of time steer this, and both the shapes and the choice of rider pose
 * hang on them. Bobbing runs on elapsed seconds instead, so it keeps its pace however long the
 * take lasts.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { mounted } from '../../mounts';
import type { Scene, Shown } from '../../stage';
import { thingFor } from '../../things';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';
import { heaven, skyFor } from '../sky/heaven';

/** A wave that was too big. */

/** First it is behind them, and then it is everywhere. */
export function wipeout(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const now = time * seconds;
  const { wide, high, isTall } = canvasOf(scene);
  const { tone } = skyFor(scene);
  const one = by[0]!;
  // The fall starts at 0.46, before the growth ends at 0.5, so the wave never stands still at its
  // top. From 0.66 to 0.78 neither gone nor back calls for a rider, and the sea is empty for that
  // while.
  const grows = within(time, 0, 0.5);
  const falls = within(time, 0.46, 0.64);
  const gone = within(time, 0.58, 0.66);
  const back = within(time, 0.78, 0.88);
  const level = high * (isTall ? 0.36 : 0.42);
  // Treating anyone shorter than 320 as 320 keeps small ones small: someone 160 tall comes out at
  // half the full 0.82 of high.
  const size = (high * 0.82) / Math.max(one.tall, 320);
  // Smaller is higher. With high at 500 the crest climbs from -100 to -510, and the fall then
  // brings it down by 550 to 40.
  const top = mix(-high * 0.2, -high * 1.02, grows) + falls * high * 1.1;
  const x = mix(-wide * 0.06, wide * 0.2, time);
  // The tip of the lip is at curl + 120, and the spray below spreads as far as curl + 130, so
  // changing one means changing the other.
  const curl = mix(-wide * 0.3, wide * 0.5, within(time, 0.3, 0.62));
  const wave =
    fill(
      `M-2400 2000V${top + 120}Q${-wide} ${top - 60} ${-wide * 0.3} ${top}Q${curl * 0.8} ${top - 40} ${curl + 120} ${mix(top + 200, level, falls)}Q${curl - 60} ${top + 150} ${curl - wide * 0.36} ${top + 260}Q${-wide * 0.5 + curl * 0.3} ${level * 0.6} ${curl * 0.4} ${level + 60}V2000Z`,
      beam([tone('#6CC6D8'), tone('#1E7AA0'), tone('#14506E')], 0, top, 0, high),
    ) +
    times(7, i =>
      line(
        `M${-wide * 1.2 + i * 110} ${level + 40}Q${-wide * 0.7 + i * 90} ${top + 200 + i * 20} ${-wide * 0.2 + i * 60 + curl * 0.3} ${top + 70 + i * 34}`,
        '#FFFFFF',
        8,
        { opacity: 0.34 },
      ),
    ) +
    many(26, 4, ({ between }) =>
      disc(
        mix(-wide * 0.5, curl + 130, between(0, 1)),
        top + between(-30, 90) + 60 * falls,
        between(18, 52),
        '#F4FCFF',
        undefined,
        { opacity: 0.9 },
      ),
    );
  const board = thingFor('surfboard')!.thing;
  // On the board until the fall begins, tumbling until the wave is gone, then under water until
  // back rises. The tumble follows half a sine, up by 260 * size and down again. Coming back, the
  // feet go from 1.04 body heights below the level to 0.6, which leaves about two fifths of the
  // body above it.
  const rider =
    falls <= 0
      ? place(
          mounted({ ...one, mount: board }, {}, now * 0.7, true, {
            face: grows > 0.6 ? 'scream' : 'cheer',
            gaze: grows > 0.6 ? -0.7 : 0.8,
          }),
          { x, y: level - 30 + 14 * Math.sin(now * 3), turn: 6 + 5 * Math.sin(now * 2.4), scale: size },
        )
      : gone < 1
        ? one.draw({
            x: x + 130 * falls,
            y: level + 120 - 260 * Math.sin(falls * Math.PI) * size,
            scale: size,
            turn: 250 * falls,
            isAloft: true,
            pose: {
              arms: [
                [140, 160],
                [-130, -150],
              ],
              legs: [
                [60, 10],
                [-40, -70],
              ],
              face: 'scream',
            },
          })
        : back > 0
          ? one.draw({
              x,
              y: level + one.tall * size * mix(1.04, 0.6, back) + 10 * Math.sin(now * 3),
              scale: size,
              isAloft: true,
              pose: {
                arms: [
                  [120, 158],
                  [-110, -150],
                ],
                face: back > 0.8 ? 'laugh' : 'shocked',
                gaze: 0.3,
              },
            })
          : '';
  // Eleven puffs reach from -1.1 to 1.1 of wide. They shrink from 150 to 60 and sink by 120, so
  // the sea drawn later swallows them.
  const white =
    gone > 0
      ? times(11, i =>
          puff(
            -wide * 1.1 + i * wide * 0.22 + 20 * Math.sin(now * 4 + i),
            level + 10 + 40 * Math.sin(i * 3) + 120 * within(time, 0.7, 0.9),
            150 * (1 - 0.6 * within(time, 0.68, 0.9)),
            '#F4FCFF',
            0.95,
          ),
        )
      : '';
  const plank =
    gone > 0
      ? place(fill('M-190 -10Q0 16 200 -22Q140 24 0 26Q-130 24 -190 -10Z', '#F6E05A'), {
          x: x + 240 + 40 * Math.sin(now),
          y: level + 40 + 12 * Math.sin(now * 3 + 1),
          turn: -24 + 8 * Math.sin(now * 2),
          scale: size,
        })
      : '';
  const sea =
    rect(-2400, level + 10, 4800, 2000, beam([tone('#2E92B4'), tone('#12486A')], 0, level, 0, high * 1.1)) +
    times(14, i =>
      line(
        `M${-wide * 1.3 + i * wide * 0.19 + 30 * Math.sin(now * 1.6 + i)} ${level + 60 + (i % 5) * 56}q30 -14 60 0t60 0`,
        '#FFFFFF',
        6,
        { opacity: 0.5 },
      ),
    );
  // Later parts cover earlier ones. The rider is behind the foam while the wave lasts and in front
  // of it afterwards, but still before the sea, which hides the body below the water. The loose
  // board floats on top of it all.
  return whole(
    heaven(scene, high * 0.4) +
      (gone < 1 ? wave : '') +
      (falls <= 0 || gone < 1 ? rider : '') +
      white +
      (gone >= 1 ? rider : '') +
      sea +
      plank,
    time,
    0.04,
  );
}
