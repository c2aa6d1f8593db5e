/*
 * Holds two separate scenes with the same build: ramps from the scene's time give the phases,
 * bodies and props are drawn from them, and the parts are stacked into one picture. In the first
 * an animal hides behind a tree far too thin for it while somebody searches. In the second a small
 * flyer comes down on a flower, which then carries it. Both leave the frame and final assembly to
 * shown().
 */
import { isBeast, isWinged, onWing } from '../../deeds/animals/bodies';
import { disc, fill, line, mix, place, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, passerby, shown } from '../kit';
import { sat } from './sitter';

/** Whoever sees nobody isn't seen, or so one hopes. */
export function hiding(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const creeps = from(0.04, 0.24);
  // Two looks: a short one to the side as the seeker comes in, and a last one from 0.78 on,
  // straight ahead. In between the paws cover the eyes.
  const peeks = time > 0.78 || (time > 0.34 && time < 0.42);
  const high = isTall ? 560 : 520;
  // Once in place the body trembles by 3 to either side, which is left out on the way in.
  const x = mix(isTall ? -560 : -800, 0, creeps) + (creeps < 1 ? 0 : 3 * Math.sin(clock * 15));
  // The paws go up at 0.56 of the body's height, and only when the creeping is nearly over and it
  // isn't peeking. Without a sitting drawing the plain figure is scaled to fit both limits.
  const body =
    sat(one, {
      x,
      y: 10 - (creeps < 1 ? 20 * Math.abs(Math.sin(clock * 8)) : 0),
      high,
      clock,
      face: creeps < 1 ? 'sly' : peeks ? 'guilty' : 'squeeze',
      eyes: peeks ? [time > 0.78 ? 0 : 0.9, 0] : undefined,
      paws:
        creeps > 0.9 && !peeks
          ? [
              [x - 44, 10 - high * 0.56],
              [x + 52, 10 - high * 0.56],
            ]
          : undefined,
    }) ?? one.draw({ x, y: 10, scale: Math.min(high / one.tall, 620 / one.wide) });
  const trunk =
    fill('M-17 50Q-9 -400 -12 -800H12Q9 -400 17 50Z', '#8A5A3C') +
    line('M0 -560Q50 -620 110 -640M0 -480Q-60 -530 -120 -540M0 -700Q-40 -760 -80 -780', '#8A5A3C', 9) +
    times(13, i =>
      disc(
        95 * Math.sin(i * 2.4) * (0.5 + (i % 3) * 0.3),
        -790 + 80 * Math.cos(i * 2.4) * (0.5 + (i % 2) * 0.4),
        46,
        i % 2 ? '#5AA85A' : '#6ABA66',
        34,
      ),
    ) +
    disc(116, -650, 30, '#5AA85A', 22) +
    disc(-126, -548, 28, '#6ABA66', 20);
  const walks = from(0.34, 0.86);
  const seeker = to.find(each => each.isPerson) ?? passerby(1);
  const px = mix(isTall ? 560 : 800, isTall ? 210 : 320, from(0.34, 0.56));
  // From here the seeker's stride is set to 0 and the walk gives way to a searching pose; the
  // question mark hangs on it too and goes when the laugh is near.
  const stops = walks > 0.4;
  const who = going(
    seeker,
    { x: px, y: 90, flip: true, scale: 0.94 },
    stops ? 0 : clock * 240,
    false,
    stops
      ? {
          face: time > 0.72 ? 'laugh' : 'puzzled',
          gaze: 0.8,
          arms: [
            [14, 6],
            [-118, 158 + 8 * Math.sin(clock * 9)],
          ],
          legs: [
            [7, 3],
            [-7, -3],
          ],
        }
      : { face: 'calm' },
  );
  const question =
    stops && time < 0.74
      ? `<text x="${px + 10}" y="-520" text-anchor="middle" font-family="sans-serif" font-weight="bold" font-size="${(110 + 8 * Math.sin(clock * 7)).toFixed(0)}" fill="#FFD34A">?</text>`
      : '';
  // The body comes before the trunk, so the tree stands in front of it, though at most 34 wide at
  // the foot and with the animal showing on both sides.
  return shown(
    scene,
    disc(0, 20, 250, '#00000030', 26) +
      body +
      place(trunk, { turn: 1.4 * Math.sin(clock * 1.7) }) +
      who.drawing +
      question,
    {
      left: isTall ? -300 : -440,
      right: isTall ? 330 : 460,
      top: -850,
      low: 110,
    },
  );
}

/** So near that one sees its wings: down it comes, and the flower bows. */
export function alighting(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  // Without a what, to must hold somebody, as there is no made-up flower.
  const flower = what ?? to[0]!;
  const lands = from(0.12, 0.5);
  const sits = lands >= 1;
  // After landing the flower swings around a lasting bow of 2 degrees. The swing is counted from
  // clock 2.5, where it is 0, and it shrinks to about a quarter with each further unit of the
  // clock.
  const nod = sits ? 5 * Math.exp(-(clock - 2.5) * 1.4) * Math.sin((clock - 2.5) * 9) + 2 : 1.4 * Math.sin(clock * 1.4);
  const tall = 760;
  // The tighter limit wins: something 100 tall and 200 wide gets 1.3 from its width and not 2.3
  // from its height.
  const size = Math.min(230 / one.tall, 260 / one.wide);
  // The flutter is multiplied by what is left of the way, so it dies out and the flight ends
  // exactly at 6, without a jump.
  const x = mix(isTall ? 330 : 560, 6, lands) + 70 * Math.sin(lands * 9) * (1 - lands);
  const y = mix(-1050, -tall * 0.72, lands) + 44 * Math.cos(lands * 11) * (1 - lands);
  const put = { x: 0, y: (one.tall * size) / 2, scale: size, flip: true };
  // After landing the wings are held still for two of every three half units of the clock and beat
  // during the third; in the air they beat all the time.
  const body =
    isWinged(one) || isBeast(one)
      ? one.draw(onWing(one, sits && Math.floor(clock * 2) % 3 ? 0.1 : clock * 4, put))
      : one.draw({ ...put, isAloft: true });
  const dust = sits
    ? times(12, i => {
        const own = (clock * 0.6 + i / 12) % 1;
        return disc(
          x + (i - 6) * 34 * (0.4 + own),
          y + 40 + 200 * own - 90 * Math.sin(own * Math.PI),
          7,
          '#FFD84A',
          undefined,
          { opacity: 1 - own },
        );
      })
    : '';
  const leaves = [-1, 1]
    .map(side =>
      place(fill('M0 0Q90 -130 300 -110Q210 40 0 0Z', side > 0 ? '#4E9A4A' : '#5EAE56'), {
        x: 0,
        y: 60,
        flip: side < 0,
        turn: side * 4 * Math.sin(clock),
      }),
    )
    .join('');
  // The flyer is placed inside the flower's group and so bows with it. Leaves and pollen are
  // outside and keep their own movement.
  return shown(
    scene,
    leaves +
      place(
        (flower.thing ? place(propOf(flower.thing, tall), {}) : flower.draw({ scale: tall / flower.tall })) +
          place(body, { x, y: y + 10, turn: sits ? 3 * Math.sin(clock * 5) : -8 }),
        { y: 90, turn: nod },
      ) +
      dust,
    { left: isTall ? -280 : -460, right: isTall ? 280 : 460, top: -840, low: 60 },
  );
}
