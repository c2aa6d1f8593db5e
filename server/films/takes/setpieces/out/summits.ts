/*
 * Tells three stories of effort and joy: a climb to a peak, a catch in mid-air, and a ride over a
 * hurdle. Each cuts the scene's time into stretches whose end positions agree, so that one
 * movement passes into the next without a jump. The two leaps share one curve, 330 * 4 * p * (1 -
 * p), which is 0 at both ends and 330 halfway. The climb fills the whole canvas and works in its
 * measures, while the other two use a fixed frame that is narrower on upright pictures.
 */
import { shade } from '../../../../../art/lib/colour';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { mounted } from '../../mounts';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';
import { answering, clockOf, going, isUpright, passerby, seenAs, shown } from '../kit';
import { cloudIn, heaven, skyFor } from '../sky/heaven';

/** To the very top, over a hurdle, and after what flies. */

/** The last steps, and then there is nothing above them but the sky. */
export function summiting(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = beat.told ?? '';
  const { wide, high } = canvasOf(scene);
  const now = time * seconds;
  const { tone, glow } = skyFor(scene);
  const all = [...by, ...to].slice(0, 3);
  // Fits a figure about 520 high to the canvas by the tighter of height and width, and smaller
  // again if there is company.
  const size = Math.min((high * 1.02) / 520, (wide * 1.3) / 520) / (all.length > 1 ? 1.2 : 1);
  const top: Point = [0, high * 0.34];
  const climbs = within(time, 0, 0.48);
  // Joy starts at 0.54, a little after the climb's stretch ends at 0.48, which leaves a short rest
  // between them.
  const won = within(time, 0.54, 0.62);
  const hasFlag = /\b(?:flag|banner)\b/.test(told);
  // A ridge of 15 points, 314 apart, from -2200 to 2196. Odd points reach 0.3 of the height and
  // become the valleys; seed varies the peaks, so two ridges don't look alike.
  const range = (seed: number, y: number, up: number, colour: string) =>
    fill(
      `M-2200 2000${Array.from({ length: 15 }, (_, i) => `L${-2200 + i * 314} ${(y - up * (i % 2 ? 0.3 : 1) * (0.6 + 0.4 * Math.abs(Math.sin(i * seed)))).toFixed(0)}`).join('')}L2200 2000Z`,
      colour,
    );
  const rock = tone('#6A6A86');
  // Rock first, then the snow cap on it, then a half-transparent shade over the right flank. All
  // three use top, and the climbers' goal height does too, so the summit can be moved in one
  // place.
  const peak =
    fill(
      `M${-wide * 1.7} ${high * 2}L${-wide * 0.9} ${high * 0.92}L${-wide * 0.52} ${high * 0.78}L-210 ${top[1] + 30}L-60 ${top[1]}H150L260 ${top[1] + 60}L${wide * 0.5} ${high * 0.74}L${wide * 1.6} ${high * 2}Z`,
      rock,
    ) +
    fill(
      `M-210 ${top[1] + 30}L-60 ${top[1]}H150L260 ${top[1] + 60}L190 ${top[1] + 120}L120 ${top[1] + 70}L40 ${top[1] + 150}L-50 ${top[1] + 80}L-130 ${top[1] + 160}L-260 ${top[1] + 110}Z`,
      '#FFFFFF',
    ) +
    fill(
      `M150 ${top[1]}L260 ${top[1] + 60}L${wide * 0.5} ${high * 0.74}L${wide * 1.6} ${high * 2}H${wide * 0.4}L190 ${top[1] + 120}Z`,
      shade(rock, 0.24),
      { opacity: 0.6 },
    );
  const people = all.map((one, i) => {
    const late = i * 0.12;
    const own = Math.min(1, Math.max(0, climbs * 1.2 - late));
    // Places on the summit are 170 * size apart, centred on x 30: two climbers stand 85 * size to
    // either side of it.
    const goal = (i - (all.length - 1) / 2) * 170 * size + 30;
    const x = mix(-wide * 0.62, goal, own);
    const y = own < 1 ? mix(high * 0.86, top[1] + 6, own ** 0.8) : top[1] + 6;
    if (own < 1 && one.isPerson) {
      // Enters the two hands with opposite signs, so that one reaches up while the other pulls
      // down: at 1 they are 320 and 100 above the feet, at -1 they are 220 and 200.
      const pull = Math.sin(now * 5 + i);
      return one.draw({
        x,
        y,
        scale: size,
        hands: [
          [x + (120 + 26 * pull) * size, y - (270 + 50 * pull) * size],
          [x + 80 * size, y - (150 - 50 * pull) * size],
        ],
        pose: {
          lean: 26,
          legs: [
            [62 + 16 * pull, -10],
            [-4 - 16 * pull, -34],
          ],
          face: 'squeeze',
          gaze: 0.9,
          nod: -12,
        },
      });
    }
    // The hop is multiplied by won, so it is 0 while they rest and grows with the joy.
    return one.draw({
      x: goal,
      y: y - 34 * Math.abs(Math.sin(now * 4.4 + i)) * won,
      scale: one.isPerson ? size : Math.min(size * 1.4, (300 * size) / one.tall),
      pose:
        won > 0
          ? { ...postures.up(now + i, won), wind: 0.7, wave: now }
          : { ...postures.rest(now, 0.7), wind: 0.5, wave: now },
    });
  });
  // Grows out of the summit and has its full size at two thirds of won.
  const flag =
    hasFlag && won > 0
      ? place(
          line('M0 0V-300', '#8A5A34', 11) +
            fill(
              `M0 -296Q60 ${-316 + 14 * Math.sin(now * 7)} 130 -292Q160 ${-250 + 14 * Math.sin(now * 7)} 150 -196Q70 ${-220 + 14 * Math.sin(now * 7 + 1)} 0 -200Z`,
              '#E8485E',
            ),
          { x: 150, y: top[1] + 6, scale: size * Math.min(1, won * 1.5) },
        )
      : '';
  // Clouds drift to the right and start again after 2.5 widths. They are painted before the peak,
  // which therefore stands out above them.
  const sea = many(13, 5, ({ between }, i) =>
    puff(
      -wide * 1.2 + ((i * 270 + now * 22) % (wide * 2.5)),
      high * between(0.5, 0.8),
      between(110, 200),
      cloudIn(scene, 0.2),
      1,
    ),
  );
  const snow = many(30, 8, ({ between }) => {
    const own = (now * between(0.2, 0.4) + between(0, 1)) % 1;
    return disc(-wide + own * wide * 2.2, between(-1, 1) * high + own * 160, between(3, 7), '#FFFFFF', undefined, {
      opacity: 0.8,
    });
  });
  // The far ridge comes before the near one, and the glow strengthens from 0.2 to 0.5 with the
  // victory.
  return whole(
    heaven(scene, high * 0.5) +
      range(1.7, high * 0.3, high * 0.5, tone('#8A96C0', 0.6)) +
      range(2.9, high * 0.52, high * 0.42, tone('#6A7AA8', 0.36)) +
      sea +
      peak +
      flag +
      people.join('') +
      snow,
    time,
    0.07,
    shine(0, -high * 0.3, high * 0.7, glow, 0.2 + 0.3 * won),
  );
}

/** It flies, and so does whoever wants to have it. */
export function fetching(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  // The first person among those addressed throws; if there is none, a passer-by does.
  const owner = to.find(each => each.isPerson) ?? passerby(5);
  const thing = what?.thing ?? { name: 'frisbee' as 'ball' };
  const isFlat = /frisbee|disc/.test(`${told} ${what?.name}`);
  const size = one.isPerson ? 1 : seenAs(one, 250, 460);
  const wide = isUpright(scene) ? 0.72 : 1;
  // The stretches follow one another: throw until 0.14, run until 0.4, leap until 0.62, way back
  // from 0.68. The catch at 0.5 falls near the middle of the leap.
  const throws = within(time, 0.06, 0.14);
  const runs = within(time, 0.14, 0.4);
  const leap = within(time, 0.4, 0.62);
  const back = within(time, 0.68, 0.9);
  const caught = time > 0.5;
  const left = -430 * wide;
  // Each part begins where the last one ended. On a wide picture the runner goes from -240 to 60,
  // lands at 300, waits there until 0.68 and returns to -170.
  const x =
    time < 0.4
      ? mix(left + 190, 60 * wide, runs)
      : time < 0.68
        ? mix(60 * wide, 300 * wide, leap)
        : mix(300 * wide, left + 260, back);
  const up = 330 * 4 * leap * (1 - leap);
  const flip = time > 0.68;
  const tall = one.tall * size;
  // The mouth lies ahead of the middle by 0.46 of the breadth, so its side changes with flip.
  const mouth: Point = [x + (flip ? -1 : 1) * one.wide * size * 0.46, 50 - up - tall * 0.7];
  // Where the flying thing is headed: close to the mouth at the top of the leap, with the full
  // height of 330. If the leap changes, this has to follow, or the thing will jump at the catch.
  const meet: Point = [190 * wide + one.wide * size * 0.46, 50 - 330 - tall * 0.7];
  const fly = within(time, 0.12, 0.5);
  // In the owner's hand until the throw is 0.6 done, then on an arc raised by 120 midway, and from
  // the catch on tied to the mouth, also on the way back.
  const at: Point = caught
    ? mouth
    : throws < 0.6
      ? [left + 96, -owner.tall * 0.72]
      : [mix(left + 110, meet[0], fly), mix(-owner.tall * 0.8, meet[1], fly) - 120 * Math.sin(fly * Math.PI)];
  const joy = from(0.54, 0.62);
  const disk = isFlat
    ? disc(0, 0, 62, '#E8485E', 17) + disc(0, -4, 44, '#FF8A9A', 10)
    : place(propOf(thing, 66), { y: 33 });
  // Above 4 units the runner counts as off the ground. An animal's gait is then held at phase 0.3
  // instead of running on in the air, and its body tips from -34 to 24 degrees, mirrored when
  // flipped.
  const runner = one.isPerson
    ? going(one, { x, y: 50 - up, scale: size, flip, isAloft: up > 4 }, clock * 560, true, { face: 'laugh' }).drawing
    : one.draw({
        x,
        y: 50 - up,
        scale: size,
        flip,
        isAloft: up > 4,
        turn: (flip ? -1 : 1) * (leap > 0 && leap < 1 ? mix(-34, 24, leap) : 0),
        as: { gait: 'run', phase: up > 4 ? 0.3 : (clock * 2.4) % 1 },
      });
  return shown(
    { ...scene, others: [] },
    owner.draw({
      x: left,
      y: 0,
      hands: throws < 1 ? [[left + 100 + 60 * throws, -owner.tall * (0.66 + 0.14 * throws)], undefined] : undefined,
      pose:
        joy > 0 ? { ...answering('cheer', clock, joy), gaze: 0.8 } : { lean: 10 * throws, face: 'laugh', gaze: 0.9 },
    }) +
      runner +
      place(disk, { x: at[0], y: at[1], turn: caught ? 0 : 14 * Math.sin(clock * 9) }),
    { left: isUpright(scene) ? -410 : -560, right: isUpright(scene) ? 410 : 560, top: -700, low: 110 },
  );
}

/** Over a hurdle on whatever they ride. */
export function clearing(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const clock = clockOf(scene);
  const rider: Player = by[0]!;
  const mount = rider.mount;
  // "Whispers something in her pony's ear": that takes a moment.
  const tells = /\bwhisper\w*\b/.test(beat.told ?? '') && time < 0.28;
  // With a whisper the ride begins at 0.56 of the way, at x -536, and waits there until 0.28. Both
  // variants reach 1 at 0.4, so the take-off is at -250 either way.
  const comes = /\bwhisper\w*\b/.test(beat.told ?? '')
    ? 0.56 + 0.44 * within(time, 0.28, 0.4)
    : within(time, 0.04, 0.4);
  const air = within(time, 0.4, 0.68);
  const on = within(time, 0.68, 1);
  // Approach, jump and ride-out join at -250 and 250, on either side of the hurdle.
  const x = time < 0.4 ? mix(-900, -250, comes) : time < 0.68 ? mix(-250, 250, air) : mix(250, 520, on);
  const up = 330 * 4 * air * (1 - air);
  const joy = from(0.7, 0.78);
  // The lean eases from 18 to 10.5 at the top of the jump. Arms are added to the pose only once
  // joy passes 0.3; before that the key is absent.
  const pose = {
    face: joy > 0.3 ? ('cheer' as const) : ('stern' as const),
    gaze: 0.9,
    lean: 18 - 30 * air * (1 - air),
    ...(joy > 0.3 && { arms: postures.up(clock, 1).arms }),
  };
  // The step is frozen at 0.3 in the air and at 0 during the whisper, and otherwise runs with the
  // clock. Without a mount the rider is drawn alone and takes the same path.
  const ridden = mount
    ? mounted(rider, {}, air > 0 && air < 1 ? 0.3 : tells ? 0 : clock * 1.9, !tells, pose)
    : rider.draw({ pose });
  // Four rows of eight blocks, 48 wide each, from -190 to 194. Adding the row to the column swaps
  // the colours from row to row, like a chessboard.
  const bars = [0, 1, 2, 3]
    .map(i => times(8, n => rect(-190 + n * 48, -70 - i * 62, 48, 26, (n + i) % 2 ? '#FFFFFF' : '#E8485E', 3)))
    .join('');
  const posts = [-210, 190]
    .map(px => rect(px, -330, 28, 350, '#F4F0F4', 5) + disc(px + 14, -340, 20, '#F7C23E'))
    .join('');
  const hedge = times(9, i => disc(-180 + i * 45, -14, 44, i % 2 ? '#4E9A4E' : '#3E8246', 38));
  // Watchers stand behind, then the hurdle, and the rider in front of it. The top bar ends up near
  // y -210 after scaling, while the rider's base rises to -270.
  return shown(
    { ...scene, others: [] },
    times(2, i =>
      passerby(i + 3).draw({
        x: (i ? 1 : -1) * (isUpright(scene) ? 330 : 510),
        y: -90,
        scale: 0.74,
        flip: i === 1,
        pose: joy > 0.2 ? answering('cheer', clock + i, joy) : { gaze: 0.8 },
      }),
    ) +
      place(bars + posts + hedge, { y: 10, scale: 0.86 }) +
      place(ridden, { x, y: 60 - up, scale: 0.84, turn: air > 0 && air < 1 ? mix(-24, 22, air) : 0 }),
    { left: isUpright(scene) ? -430 : -600, right: isUpright(scene) ? 430 : 600, top: -860, low: 110 },
  );
}
