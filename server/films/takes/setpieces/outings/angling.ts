/*
 * Stages a catch from the end of a jetty, and exports the rod, the fish, the splash and a boat's
 * hull as functions from points or sizes to SVG. The scene runs on overlapping ramps, bites, up
 * and joy, from waiting through the strike to the celebration. They move float, tip and hook, and
 * those points join the pieces: the line ends at the hook, the fish hangs there, and the rod
 * starts in the young one's hand.
 */
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, seenAs } from '../kit';
import { scenery } from '../lands';
import { fogs } from '../lands/kit';
import { landIn } from '../lands/setting';

/** Whoever fishes never knows what is at the other end. */

const ROD = '#6A4430';
/** From a hand up to its tip, bent by what pulls, and down to the water. */
export const rod = ([x, y]: Point, [tx, ty]: Point, [fx, fy]: Point, bend = 0) =>
  line(`M${x - 26} ${y + 20}Q${mix(x, tx, 0.6)} ${mix(y, ty, 0.75) - bend} ${tx} ${ty}`, ROD, 11) +
  line(`M${tx} ${ty}Q${mix(tx, fx, 0.5)} ${mix(ty, fy, 0.5) + 14 - bend * 0.2} ${fx} ${fy}`, '#FFFFFF', 3.5, {
    opacity: 0.9,
  });

/** Its nose is at 0, 0, and it looks to the left. */
export const fish = (tone: string, dark: string, mouth: number, clock: number) =>
  fill(
    `M470 0L${640 + 14 * Math.sin(clock * 6)} ${-130 + 30 * Math.sin(clock * 6)}Q600 0 ${650 + 14 * Math.sin(clock * 6)} ${130 + 30 * Math.sin(clock * 6)}Z`,
    dark,
  ) +
  fill(`M170 -130Q260 -260 390 -190L350 -90Z`, dark) +
  fill('M0 0Q90 -168 260 -160Q430 -140 500 0Q430 140 260 156Q90 150 0 0Z', tone) +
  fill('M20 30Q120 130 270 130Q420 116 490 20Q420 140 260 156Q90 150 20 30Z', '#FFF3D8', { opacity: 0.85 }) +
  fill(`M250 20Q330 ${60 + 20 * Math.sin(clock * 5)} 350 ${110 + 20 * Math.sin(clock * 5)}Q260 110 230 50Z`, dark) +
  times(9, i => line(`M${270 + (i % 3) * 60} ${-80 + Math.floor(i / 3) * 46}q16 14 0 32`, dark, 6, { opacity: 0.5 })) +
  fill(`M2 6Q60 ${20 + 34 * mouth} 116 ${30 + 12 * mouth}Q70 ${34 + 62 * mouth} 14 ${26 + 20 * mouth}Z`, '#7A2436') +
  disc(128, -50, 31, '#FFFFFF') +
  disc(120, -46, 15, '#1E1626') +
  disc(114, -52, 5, '#FFFFFF');

/**
 * Draws nothing at either end of part, so a ramp resting at 0 or 1 leaves no drops.
 */
export const drops = (now: number, x: number, y: number, part: number, size = 1) =>
  part <= 0 || part >= 1
    ? ''
    : many(22, 8, ({ between }) => {
        const [way, up] = [between(-1, 1), between(0.4, 1)];
        // The rise is linear and the fall quadratic: with up and size at 1, a drop is about 80
        // above its start at part 0.5 and about 100 below it near the end.
        return disc(
          x + way * 260 * size * part,
          y - up * 420 * size * part + 520 * size * part * part + 3 * Math.sin(now * 9),
          between(7, 18) * size,
          '#E4F8FF',
          undefined,
          { opacity: 1 - part * 0.6 },
        );
      });

/** Somebody's boat, from the side. */
export const hull = (size: number) =>
  place(
    fill('M-250 -56H250Q214 56 150 60H-150Q-214 56 -250 -56Z', '#A8583A') +
      fill('M-236 -20H236Q200 54 150 60H-150Q-200 54 -236 -20Z', '#7E3E2C') +
      rect(-262, -70, 524, 24, '#E8C89A', 10),
    { scale: size },
  );

/** On the end of a jetty in the morning, and somebody small catches their first one. */
export function anglers(scene: Scene): Shown {
  const { by, to, time, from, where } = scene;
  // Weather is dropped and every hour but night becomes dawn, in a copy; a scene without where
  // passes it on as undefined.
  const own = landIn(
    { ...scene, where: where && { ...where, weather: undefined, hour: where.hour === 'night' ? 'night' : 'dawn' } },
    'lake',
  );
  const { wide, high, now, isTall, tones } = own;
  // There must be somebody in by; without anyone in to, a small boy is made up for the second
  // seat.
  const [old, young] = [by[0]!, to[0] ?? extra('a little boy')];
  const size = (high * (isTall ? 1.06 : 1.26)) / 520;
  const deck = high * 0.4;
  const water = high * 0.78;
  const bites = from(0.42, 0.48);
  // The pull starts after the bite is complete at 0.48, and joy sets in at 0.64, shortly before
  // the catch is fully up.
  const up = within(time, 0.52, 0.66);
  const joy = from(0.64, 0.72);
  const end = wide * 0.16;
  // Positive y is down, so the absolute sine tugs the float below its resting bob and not above
  // it. The factor 1 - up ends the tugging as the catch rises.
  const float: Point = [
    wide * 0.64,
    water + 6 * Math.sin(now * 2) + 34 * bites * (1 - up) * Math.abs(Math.sin(now * 12)),
  ];
  // The bite pulls the tip 70 down; the lift undoes that and ends 60 above the rest. Halfway, with
  // bites at 1, 35 - 30 leaves it 5 low.
  const tip: Point = [wide * 0.56 + 30 * joy, -high * 0.16 + 70 * bites * (1 - up) - 60 * up];
  // Until the pull the hook is the float itself; then it travels up and inwards to half of wide,
  // and swings sideways as joy grows.
  const hook: Point =
    up > 0 ? [mix(float[0], wide * 0.5, up) + 24 * Math.sin(now * 4) * joy, mix(water, high * 0.2, up)] : float;
  // The fish has its nose at the origin and faces left, so a turn of about 84 lets its body hang
  // down from the hook.
  const caught =
    up > 0
      ? place(fish('#F2A03A', '#C86A24', 0.5 + 0.5 * Math.sin(now * 12), now * 2), {
          x: hook[0],
          y: hook[1],
          scale: 0.3,
          turn: 84 + 12 * Math.sin(now * 9),
        })
      : '';
  // The given pose is spread last and may replace the dangling legs. Hands are passed on for
  // people alone; anybody else is sized by seenAs instead.
  const seated = (one: Player, x: number, pose: object, hands?: readonly [Point | undefined, Point | undefined]) =>
    one.draw({
      x,
      y: deck - 16,
      scale: one.isPerson ? size : seenAs(one, high * 0.3, high * 0.6),
      isAloft: true,
      hands: one.isPerson ? hands : undefined,
      pose: {
        isAloft: true,
        legs: [
          [82, 6 + 7 * Math.sin(now * 2)],
          [74, -4 - 7 * Math.sin(now * 2)],
        ],
        ...pose,
      },
    });
  // The rod and the young one's grip both use this point, so they move together; the second hand
  // sits near the butt, which rod draws 26 back and 20 down.
  const hand: Point = [end + 92 * size, deck - young.tall * size * 0.34];
  const cheer = joy > 0.3;
  // Rod, catch and players come before the boards, which cover what lies behind the deck's edge.
  // The float gives way to the fish as soon as up leaves 0. The four rings are a quarter of a
  // cycle apart and fade to nothing as they reach full size, which hides each restart.
  return {
    ...whole(
      scenery(own) +
        fogs(own, 0.05, 0.5, 0.62, 7) +
        times(5, i => rect(-wide * 1.1 + i * wide * 0.31, deck, 30, high, '#5A4038', 8)) +
        rod(hand, tip, hook, 50 * bites * (1 - up)) +
        caught +
        (up > 0
          ? ''
          : disc(float[0], float[1], 15, '#FFFFFF') +
            fill(`M${float[0] - 15} ${float[1]}a15 15 0 0 1 30 0Z`, '#E0343E')) +
        seated(
          old,
          end - wide * 0.42,
          cheer
            ? { ...postures.clap(now), gaze: 0.7 }
            : { face: bites > 0.4 ? 'surprise' : 'tender', gaze: 0.75, nod: 6, lean: 4 },
          cheer
            ? undefined
            : [
                [end - wide * 0.06, deck - young.tall * size * 0.36],
                [end - wide * 0.42 + 60 * size, deck - 40],
              ],
        ) +
        seated(
          young,
          end,
          { face: cheer ? 'cheer' : bites > 0.3 ? 'shocked' : 'calm', gaze: 0.8, lean: -12 * bites * (1 - joy) },
          [hand, [hand[0] - 26, hand[1] + 26]],
        ) +
        rect(-1700, deck - 4, 1700 + end + 130, 44, '#9A7050', 8) +
        rect(-1700, deck - 4, 1700 + end + 130, 12, '#C89A70', 6) +
        times(15, i => line(`M${end + 90 - i * 90} ${deck + 6}v32`, '#6A4838', 5)) +
        drops(now, float[0], water, within(time, 0.5, 0.66), 0.7) +
        times(4, i =>
          disc(
            float[0],
            water + 8,
            40 + 70 * ((now * 0.5 + i / 4) % 1),
            tones.light,
            7 + 10 * ((now * 0.5 + i / 4) % 1),
            { opacity: 0.24 * (1 - ((now * 0.5 + i / 4) % 1)) },
          ),
        ) +
        fogs(own, 0.9, 1.1, 0.4, 4),
      time,
      0.06,
    ),
    isLit: true,
  };
}
