/*
 * Draws two figures face to face, the first coming in from the left, until both are in love under
 * a swelling heart. Two progress values steer it: comes brings the walker in, then sees changes
 * the faces, raises the arms and lets the hearts appear. Sizes are settled first, because places,
 * heart heights and the frame are derived from them.
 */
import { isBeast, stepOf } from '../../deeds/animals/bodies';
import { framed } from '../../framing';
import { fill, many, mix, place, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** What happens to everybody once. */

/** What is only a thing is as large as one hugs it. */
const isAnyone = (one: Player) => one.isPerson || isBeast(one);
const HEART = 'M0 18C-30 -4 -24 -30 -8 -26Q-2 -24 0 -14Q2 -24 8 -26C24 -30 30 -4 0 18Z';

/** They see each other; and for a while nobody does anything else. */
export function smitten(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const now = time * seconds;
  // The second of the pair is the first in `to`, or else the second in `by`, so one of these must
  // exist.
  const pair = [by[0]!, to[0] ?? by[1]!] as const;
  const [comes, sees] = [from(0, 0.3), from(0.3, 0.42)];
  const sizes = pair.map(one =>
    isAnyone(one) ? Math.min(1.1, 530 / one.tall, 560 / one.wide) : Math.min(370 / one.tall, 330 / one.wide),
  );
  const tallest = Math.max(...pair.map((one, i) => one.tall * sizes[i]!));
  const one = (each: Player, i: number) => {
    const side = i ? 1 : -1;
    // Wide figures stand further out: one that is 300 wide after scaling is 210 from the middle,
    // 150 plus the 60 by which its half exceeds 90. The first one starts another 460 to the left.
    const x = side * (150 + Math.max(0, each.wide * sizes[i]! * 0.5 - 90)) + (i ? 0 : -460 * (1 - comes));
    const put = { x, y: 40, scale: sizes[i], flip: i === 1 };
    if (isBeast(each))
      return each.draw(
        comes < 1 && !i
          ? stepOf(each, comes * 500, false, put)
          : { ...put, turn: side * -3 * Math.sin(now * 3) * sees, as: { gait: 'stand', phase: 0 } },
      );
    // 19 radians make about three full swings, and tying them to comes rather than to the clock
    // stops the legs with the walk.
    const swing = !i && comes < 1 ? Math.sin(comes * 19) : 0;
    return each.draw({
      ...put,
      turn: each.isPerson ? 0 : side * -6 * Math.sin(now * 9) * sees * (isAnyone(each) ? 1 : 0.5),
      pose: {
        gaze: sees > 0.2 || i ? 0.95 : 0.5,
        face: sees > 0.4 ? 'love' : sees > 0.1 ? 'surprise' : 'calm',
        lean: 6 * sees,
        nod: 4 * sees,
        legs: swing
          ? [
              [26 * swing, 10],
              [-26 * swing, -18],
            ]
          : undefined,
        arms:
          sees > 0.5
            ? [
                [mix(12, 40, sees), mix(5, -128, sees)],
                [mix(-12, -34, sees), mix(-3, 118, sees)],
              ]
            : undefined,
        wind: 0.12,
        wave: now,
      },
    });
  };
  const hearts = many(20, 7, ({ between }, i) => {
    // How far this heart is in its own life, from 0 to 1 and over again. Its opacity is 0 at both
    // ends, so the jump back down isn't seen.
    const own = (now * between(0.18, 0.34) + between(0, 1)) % 1;
    return place(fill(HEART, i % 3 ? '#FF5A7E' : '#FFA0B8', { opacity: sees * Math.sin(Math.PI * own) }), {
      x: between(-260, 260) + 26 * Math.sin(now * 2 + i),
      y: -tallest * 0.86 - tallest * 0.42 * own,
      scale: between(0.5, 1.7),
      turn: 12 * Math.sin(now * 2 + i),
    });
  });
  const beat = 1 + 0.12 * Math.abs(Math.sin(now * 4));
  return {
    drawing:
      one(pair[1], 1) +
      one(pair[0], 0) +
      hearts +
      place(fill(HEART, '#F0304E'), { y: -tallest - 30, scale: 3.1 * sees * beat }),
    glow: shine(0, -tallest * 0.7, 460 * sees, '#FF9AB4', 0.16),
    view: framed(scene, { left: -400, right: 400, high: tallest + 250, fill: 1, push: 0.12 }),
    isAlone: true,
  };
}
