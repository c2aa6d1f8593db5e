/*
 * Draws four tricks: clawing at furniture, balancing, running in circles and laying an egg. Each
 * follows the same way: it takes the first performer, settles on a size, turns the clock and
 * stretches of the scene into a few moving values, and joins the drawings from back to front.
 * People keep their own size, while others are fitted by a least size that each trick chooses. No
 * state outlives a call.
 */
import { isBeast } from '../../deeds/animals/bodies';
import { disc, fill, line, type Point, place, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, onlookers, seenAs, shown } from '../kit';

/** What animals do when they think that nobody looks, and what they do when everybody does. */

const sizeOf = (one: Player, least = 330) => (one.isPerson ? 1 : seenAs(one, least, 520));

/** With its claws on the sofa: each stroke leaves its marks. */
export function clawing(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const [one, thing] = [by[0]!, to[0]!];
  const size = sizeOf(one);
  // Enlarges small things towards a height of 400, but never beyond 560 high or 620 wide. One of
  // 200 by 400 could grow by 2, and its width stops it at 1.55; one of 500 by 500 stays at 1.
  const own = Math.min(560 / thing.tall, 620 / thing.wide, Math.max(1, 400 / thing.tall));
  const edge = isUpright(scene) ? 10 : 30;
  // Half the drawn width is added, so the side that the claws reach stays at the edge however wide
  // the thing is.
  const x = edge + (thing.wide * own) / 2;
  const stroke = Math.sin(clock * 9);
  // Bark shows none.
  const marks = thing.wide * own > thing.tall * own * 1.3 ? Math.floor(from(0.1, 0.9) * 6) : 0;
  return shown(
    scene,
    thing.draw({ x: x + 3 * stroke, y: 0, scale: own, turn: 0.6 * stroke }) +
      times(marks, i => {
        // Marks fill two rows of three, the second 96 lower, and each mark is three scratches. The
        // sixth comes only when the stretch is complete.
        const [mx, my] = [edge + 40 + (i % 3) * 74, -Math.min(300, thing.tall * own * 0.72) + (i > 2 ? 96 : 0)];
        return line(`M${mx} ${my}l-14 78M${mx + 20} ${my - 6}l-14 82M${mx + 40} ${my}l-14 76`, '#3A2420', 8);
      }) +
      one.draw({
        x: edge - one.wide * size * 0.42 + 10 * stroke,
        y: 44,
        scale: size,
        turn: -16 + 6 * stroke,
        isAloft: true,
      }) +
      times(7, i => {
        // Each scrap rises a little and then falls faster and faster, and has faded out when its
        // cycle starts again.
        const own2 = (clock * 1.3 + i / 7) % 1;
        return disc(edge + 60 + 150 * own2 * (i % 2 ? 1 : -0.6), -190 - 150 * own2 + 330 * own2 ** 2, 9, '#FFF4E0', 7, {
          opacity: 1 - own2,
        });
      }),
    { left: isUpright(scene) ? -330 : -420, right: isUpright(scene) ? 340 : 460, top: -560, low: 60 },
  );
}

/** Arms out, and it wobbles; or a ball on somebody's nose. */
export function balancing(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const size = sizeOf(one, 400);
  // The wobble swings by 9, grows to 18 and calms down to 6 before the crowd claps.
  const sway = (9 + 9 * from(0.3, 0.6) - 12 * from(0.72, 0.84)) * Math.sin(clock * 3.2);
  const part = from(0.8, 0.9);
  const crowd = onlookers(scene, {
    xs: isUpright(scene) ? [-290, 290] : [-430, 430],
    y: -80,
    scale: 0.8,
    how: 'clap',
    part,
  });
  const box = { left: isUpright(scene) ? -330 : -430, right: isUpright(scene) ? 330 : 430, top: -760, low: 60 };
  // With a thing given, it is balanced at the performer's head and the method ends here; otherwise
  // the performer stands on something.
  if (what?.thing) {
    const seen = one.act({ x: 10 * Math.sin(clock * 3.2), y: 30, scale: size, turn: sway * 0.3 });
    // Keeps the thing between 110 and 190 high, whatever its own size.
    const high = Math.min(190, Math.max(110, what.tall));
    const [hx, hy] = seen.head;
    const up = 60 * Math.abs(Math.sin(clock * 2.4));
    return shown(
      scene,
      `${crowd}${seen.drawing}${place(propOf(what.thing, high), { x: hx + sway, y: hy - 30 - up, turn: sway * 2 })}`,
      box,
    );
  }
  // A rope or a wire is not drawn as a thing: it becomes undefined, as when nothing is named, and
  // a plain line is drawn instead.
  const under = /rope|wire/.test(to[0]?.noun ?? '') ? undefined : to[0];
  // Fits what is stood upon within 560 by 300, enlarged by 1.4 at most. One of 200 by 100 gets the
  // full 1.4, and the performer is raised by 100 * 1.4 * 0.94 = 131.6.
  const scale = under ? Math.min(1.4, 560 / under.wide, 300 / under.tall) : 1;
  const top = under ? under.tall * scale * 0.94 : 150;
  // The hands move against each other: at a sway of 10 the right one is 50 higher and the left one
  // 50 lower.
  const reach = (side: number): Point => [side * 190, -top - one.tall * size * 0.72 - side * sway * 5];
  return shown(
    scene,
    crowd +
      (under ? under.draw({ y: 40, scale, turn: -sway * 0.25 }) : line(`M-900 -150H900`, '#E8D8B0', 12)) +
      one.draw({
        y: 40 - top,
        scale: size,
        turn: sway,
        isAloft: true,
        hands: one.isPerson ? [reach(1), reach(-1)] : undefined,
        pose: {
          face: part > 0.3 ? 'laugh' : 'worry',
          legs: [
            [26 + sway, 10],
            [-10, -20 - sway],
          ],
        },
      }),
    { ...box, top: -top - 640 },
  );
}

/** Round and round, until it sits there and sees stars. */
export function circling(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const size = sizeOf(one, 380);
  const dizzy = from(0.72, 0.8);
  // The factor grows from 5 to 9, so the laps become faster through the first half.
  const a = clock * (5 + 4 * from(0.1, 0.5));
  // Once dizziness passes 0.1 the running stops and the performer is put in the middle. The rings
  // disappear at that same value, but the stars wait for 0.3.
  const [x, y] = dizzy > 0.1 ? [0, 20] : [130 * Math.cos(a), 10 + 42 * Math.sin(a)];
  // In the lower half of the ellipse the runner is nearer and drawn up to a tenth larger. There
  // the way leads to the left, hence the flip on the same sine.
  const body =
    dizzy > 0.1
      ? one.draw({ x, y, scale: size, turn: 5 * Math.sin(clock * 5), as: isBeast(one) ? { gait: 'sit' } : {} })
      : going(one, { x, y, scale: size * (1 + 0.1 * Math.sin(a)), flip: Math.sin(a) > 0 }, clock * 700, true).drawing;
  const head = -one.tall * size - 40;
  return shown(
    scene,
    (dizzy > 0.1
      ? ''
      : times(
          3,
          i =>
            `<ellipse cx="0" cy="30" rx="${190 + i * 44}" ry="${60 + i * 14}" fill="none" stroke="#FFFFFF" stroke-width="8" stroke-dasharray="180 260" stroke-dashoffset="${(-a * 190 - i * 90).toFixed(0)}" opacity="0.6"/>`,
        )) +
      body +
      (dizzy > 0.3
        ? times(4, i => {
            // Four stars, a quarter turn apart, go round on a flat ellipse above the head.
            const b = clock * 4 + (i * Math.PI) / 2;
            return place(fill('M0 -20L6 -6L20 -6L9 3L13 18L0 9L-13 18L-9 3L-20 -6L-6 -6Z', '#FFD34A'), {
              x: 110 * Math.cos(b),
              y: head + 26 * Math.sin(b),
            });
          })
        : ''),
    { left: -330, right: 330, top: -520, low: 90 },
  );
}

/** She sits, she shakes, she gets up; and there it is. */
export function laying(scene: Scene): Shown {
  const { by, what, from, beat } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  const size = sizeOf(one, 400);
  // The shaking is complete at 0.4 and the getting up begins at 0.5, so there is a stretch of full
  // shaking between them.
  const [shakes, up] = [from(0.1, 0.4), from(0.5, 0.62)];
  const isGold = /\bgold\w*\b/i.test(beat.told ?? '');
  const egg = what?.thing ?? { name: 'egg' as const };
  const shiver = shakes * (1 - up) * Math.sin(clock * 36) * 7;
  // Painted after the bird and the egg, so its rim covers the lower part of both.
  const nest =
    fill('M-190 20Q-160 96 0 96Q160 96 190 20Q100 50 0 50Q-100 50 -190 20Z', '#B07A3E') +
    times(9, i => line(`M${-170 + i * 40} ${34 + (i % 3) * 12}l46 ${i % 2 ? 20 : -14}`, '#E0B06A', 8));
  // The egg appears at the same 0.1 at which the sitting ends, while the performer moves 190 to
  // the left and leaves the middle to it.
  return shown(
    scene,
    one.draw({
      x: shiver - 190 * up,
      y: 30 - 26 * Math.sin(up * Math.PI) - 12 * up,
      scale: size,
      isAloft: true,
      as: { gait: up > 0.1 ? undefined : 'sit' },
    }) +
      (up > 0.1
        ? shine(20, -40, 260, isGold ? '#FFD84A' : '#FFFFFF', 0.8 * up) +
          place(propOf(egg, 190), { x: 30, y: 66, turn: 4 * Math.sin(clock * 3) })
        : '') +
      nest +
      (up > 0.6
        ? times(7, i =>
            line(
              `M${30 + 170 * Math.cos(3.3 + i * 0.5)} ${-40 + 170 * Math.sin(3.3 + i * 0.5)}l${40 * Math.cos(3.3 + i * 0.5)} ${40 * Math.sin(3.3 + i * 0.5)}`,
              '#FFE27A',
              9,
            ),
          )
        : ''),
    { left: isUpright(scene) ? -340 : -420, right: isUpright(scene) ? 300 : 380, top: -470, low: 110 },
    isGold ? { glow: shine(20, -40, 420, '#FFC83A', 0.6 * up) } : {},
  );
}
