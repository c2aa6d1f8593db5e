/*
 * Draws two giants who walk up to each other over a town and then collide in a steady rhythm. One
 * value brings them together and a second, `hits`, pulses with each collision; the lunge, fists,
 * sparks, debris, shake and glow follow that pulse. Both fighters go through the same function,
 * mirrored by their index. The town is painted in layers before and after them, so that they stand
 * in the middle of it.
 */
import { beam } from '../../../../../art/lib/svg';
import { isBeast, stepOf } from '../../deeds/animals/bodies';
import { fill, flame, many, mix, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { extra } from '../kit';
import { named } from '../props';
import { skyFor } from '../sky/heaven';
import { blast, flare, framedAs, frameOf, haze, houses, standing } from './frame';

/** Two who are taller than the houses, and a town between them that had other plans. */
export function titans(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now } = frame;
  const { sky } = skyFor(scene);
  // The opponent is whoever the deed is done to, then a second doer, and a dinosaur only when
  // there is neither.
  const pair: readonly Player[] = [by[0] ?? extra('a robot'), to[0] ?? by[1] ?? named('dinosaur')!];
  const street = high * 0.66;
  const meets = from(0.04, 0.3);
  // Again and again they run into each other.
  const beat = Math.max(0, Math.sin((time - 0.3) * 5 * 2.6));
  // The sine is already positive at times before the meeting, about 0.69 at time 0, so without
  // this test they would lunge while still apart. The first full hit comes near 0.42.
  const hits = time > 0.3 ? beat : 0;
  const spread = mix(wide * 1.1, wide * (isTall ? 0.42 : 0.36), meets);
  const tall = high * (isTall ? 1.06 : 1.24);
  const one = (who: Player, i: number) => {
    const way = i ? -1 : 1;
    // The smaller of the two ratios wins, so a tall player is limited by height and a long one by
    // width.
    const fits = Math.min((tall * 0.96) / who.tall, (wide * (isTall ? 1.04 : 0.9)) / who.wide);
    // Whoever is long needs more room.
    const room = who.isPerson ? 0 : Math.max(0, who.wide * fits * 0.44 - spread) * meets;
    // The first stands left and the second right. With wide 1000 in a frame that isn't tall, a
    // person waits 360 from the middle and lunges to 240 at a full hit.
    const x = -way * (spread + room - wide * 0.12 * hits);
    // The hop belongs to the approach and fades out as `meets` reaches 1.
    const foot = street + 40 - 26 * Math.abs(Math.sin(now * 4 + i)) * (1 - meets);
    if (!who.isPerson)
      return who.draw({
        ...(isBeast(who) ? stepOf(who, now * 260, false, {}) : {}),
        x,
        y: foot,
        flip: i === 1,
        scale: fits,
        turn: way * (-7 + 13 * hits),
      });
    // The fist goes almost to the middle, at the height where the burst of sparks is centred;
    // change 0.62 in both places.
    return standing(who, tall, {
      x,
      y: foot,
      flip: i === 1,
      hands: hits > 0.5 ? [[-way * wide * 0.02, street - tall * 0.62], undefined] : undefined,
      pose: {
        face: 'furious',
        gaze: 0.95,
        lean: 6 + 12 * hits,
        arms: [
          [mix(40, 92, hits), mix(130, 92, hits)],
          [-30, 90],
        ],
        legs: [
          [28, 6],
          [-26, -30],
        ],
        wave: now,
      },
    }).drawing;
  };
  // The nearer houses and the ground come after the giants and hide their feet. Each blast gets
  // its raw progress: at time 0.49 the first is at 0.5, while the second is still negative.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([sky[0], '#C8504E', '#FFB06A'], 0, -high, 0, street)) +
    houses(frame, { y: street, high: high * 0.5, colour: '#6A5A78', seed: 4, share: 0.4, step: 190 }) +
    times(6, i =>
      place(flame((now * 0.8 + i * 0.2) % 1), {
        x: -wide + i * wide * 0.42,
        y: street - high * (0.2 + 0.06 * (i % 3)),
        scale: 0.7 * meets,
      }),
    ) +
    pair.map(one).join('') +
    (hits > 0.6
      ? times(9, i =>
          place(fill('M-9 -60L0 -170L9 -60Z', i % 2 ? '#FFE27A' : '#FFFFFF', { opacity: hits }), {
            y: street - tall * 0.62,
            turn: i * 40,
            scale: hits * (high / 600),
          }),
        )
      : '') +
    // Up to their knees.
    houses(frame, { y: street + high * 0.16, high: high * 0.3, colour: '#3E3254', seed: 9, share: 0.5, step: 130 }) +
    [0.36, 0.6, 0.8]
      .map((at, i) => blast([0.7, -0.76, 0.2][i]! * wide, street + 40, high * 0.26, (time - at) / 0.26, i + 2))
      .join('') +
    rect(-wide * 1.3, street + high * 0.15, wide * 2.6, high, beam(['#5A5468', '#2E2A3C'], 0, street, 0, high)) +
    // Whoever can drive does.
    times(6, i => {
      const way = i % 2 ? 1 : -1;
      const all = wide * 2.8;
      // The remainder is taken twice so that the result is never negative. Cars start a sixth of
      // the loop apart, and one that leaves at 1.4 widths comes back on the other side.
      const px = ((((i * all) / 6 + now * 330) % all) + all) % all;
      return place(
        propOf({ name: i % 3 ? 'car' : 'taxi', colour: ['#D8403E', '#3E7AD0', '#5AA06A'][i % 3] }, high * 0.075),
        { x: way * (px - all / 2), y: street + high * (0.22 + 0.07 * (i % 3)), flip: way < 0 },
      );
    }) +
    many(hits > 0.2 ? 16 : 0, 6, ({ between }, i) => {
      const own = (now * between(0.5, 0.9) + between(0, 1)) % 1;
      return rect(
        between(-1, 1) * wide,
        -high * 0.5 + own * high * 1.5,
        between(12, 34),
        between(12, 30),
        i % 2 ? '#5A4A68' : '#8A7A90',
        3,
      );
    });
  return framedAs(frame, drawing, {
    push: 0.08,
    shake: 10 * hits,
    glow: flare(0, street - tall * 0.6, 420, '#FFE27A', 0.6 * hits) + haze(0, street, wide * 1.2, 120, '#FFB06A', 0.3),
  });
}
