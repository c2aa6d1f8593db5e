/*
 * Draws one frame of a fall from an aeroplane. The words of the beat decide whether a canopy opens
 * and whether the diver straightens his clothes and winks, while a suitable object is carried down
 * in both hands. Those choices and a few timed values settle the figure's place, turn, hands and
 * face. The figure is measured once upright to find the throat, then placed for real; sky, far
 * clouds, canopy, figure and near clouds are stacked in that order.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { flare, framedAs, frameOf, haze, standing } from '../adventure/frame';
import { extra } from '../kit';
import { skyFor } from './heaven';

/** Out of a plane, and down: some have a parachute, some a cake, and some only their manners. */

const canopy = (now: number, tone: string) =>
  times(7, nth => {
    // From the outside to the middle.
    const i = [0, 6, 1, 5, 2, 4, 3][nth]!;
    const [a, b] = [-300 + i * 86, -300 + (i + 1) * 86];
    // Half an ellipse reaching 310 to each side: -710 in the middle, about -568 at x -300. The
    // panels end at 302, and the floor of 0 guards the root beyond 310.
    const up = (x: number) => -520 - 190 * Math.sqrt(Math.max(0, 1 - (x / 310) ** 2));
    return fill(
      `M${a} -500Q${(a + b) / 2} ${-470 + 8 * Math.sin(now * 5 + i)} ${b} -500Q${b} ${up(b) * 0.98} ${b * 0.7} ${up(b)}H${a * 0.7}Q${a} ${up(a) * 0.98} ${a} -500Z`,
      i % 2 ? '#FFFFFF' : tone,
    );
  }) + times(8, i => line(`M${-300 + i * 86} -498L${i < 4 ? -30 : 30} -40`, '#5A6080', 4));

export function skydive(scene: Scene): Shown {
  const { by, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const { sky } = skyFor(scene);
  const one = by[0] ?? extra('a man in a black suit');
  const isSpy = /\b(?:bow ?tie|tie|tuxedo|suit|spy|agent|cuffs?|collar)\b/i.test(told);
  // Stays 0 for the whole fall unless a parachute is mentioned and not denied: "with a parachute"
  // opens it between 0.34 and 0.5, "without a parachute" does not. Place, pose and camera shake
  // all read it.
  const chute =
    /\bparachut\w*\b/i.test(told) && !/\b(?:without|no|forgot\w*) (?:an? |the |his |her )?parachute/i.test(told)
      ? from(0.34, 0.5)
      : 0;
  const thing =
    what?.thing && !/plane|parachute|suit|tie|tuxedo/.test(`${what.noun} ${what.name}`) ? what.thing : undefined;
  const [leaves, rights, fixes, winks] = [from(0, 0.14), from(0.2, 0.34), from(0.4, 0.5), from(0.78, 0.84)];
  const tall = high * (isTall ? 1.02 : 1.16);
  const [planeX, planeY] = [mix(-wide * 0.2, wide * 1.6, from(0, 0.3)), mix(-high * 0.56, -high * 0.9, from(0, 0.3))];
  const x = mix(-wide * 0.3, 0, leaves) + 16 * Math.sin(now * 1.6) * (1 + chute);
  const feet = mix(-high * 0.2, high * (chute > 0 ? 0.8 : 0.6), leaves) + 10 * Math.sin(now * 2.3);
  // 1 is lying flat, 0 upright; either righting himself or the canopy brings it down. At rights
  // 0.5 without a canopy the tilt below is about 31 degrees.
  const belly = (1 - rights) * (1 - chute);
  const legs = [
    [26 + 8 * Math.sin(now * 7), -20],
    [-26 - 8 * Math.sin(now * 7), -46],
  ] as const;
  // Only the head position is used from this upright trial. The throat therefore fits the figure
  // only near upright, which is why hands and tie wait for belly below 0.3.
  const { head } = standing(one, tall, { x, y: feet, isAloft: true, pose: { legs } });
  const throat = [head[0], head[1] + tall * 0.12] as const;
  // An object takes both hands; otherwise a spy reaches for his throat once fixes passes 0.1,
  // trembling until the wink. Undefined leaves the flailing arms of the pose.
  const arms = thing
    ? ([
        [x + tall * 0.14, feet - tall * 0.54],
        [x - tall * 0.04, feet - tall * 0.53],
      ] as const)
    : isSpy && fixes > 0.1
      ? ([
          [throat[0] + 24 + 5 * Math.sin(now * 9) * (1 - winks), throat[1]],
          [throat[0] - 22 - 5 * Math.sin(now * 9) * (1 - winks), throat[1]],
        ] as const)
      : undefined;
  const seen = standing(one, tall, {
    x: x - belly * tall * 0.5,
    y: feet,
    isAloft: true,
    turn: 62 * belly + 3 * Math.sin(now * 2),
    hands: belly < 0.3 ? arms : undefined,
    pose: {
      face: thing
        ? chute > 0.5
          ? 'cheer'
          : 'fear'
        : isSpy
          ? winks > 0.4
            ? 'wink'
            : 'smirk'
          : chute > 0.4
            ? 'cheer'
            : 'scream',
      gaze: 0.2,
      legs,
      arms: [
        [118 + 8 * Math.sin(now * 11), 150],
        [-118 - 8 * Math.sin(now * 11), -150],
      ],
      wind: chute > 0.5 ? 0.3 : 1,
      wave: now * (chute > 0.5 ? 1 : 3),
    },
  });
  // Only a bow tie in the words is drawn; a suit alone brings the gesture without it. Its wobble
  // of 16 degrees dies as fixes reaches 1.
  const tie =
    isSpy && /\bbow ?tie\b/i.test(told) && belly < 0.3
      ? place(fill('M0 0L-30 -17V17ZM0 0L30 -17V17Z', '#C8283A') + disc(0, 0, 8, '#8A1A28'), {
          x: throat[0],
          y: throat[1] + 4,
          scale: tall / 560,
          turn: 16 * (1 - fixes) * Math.sin(now * 9),
        })
      : '';
  const held = thing
    ? place(propOf(thing, tall * 0.24), { x: x + tall * 0.06, y: feet - tall * 0.5, turn: 5 * Math.sin(now * 3) })
    : '';
  const fast = mix(1.5, 0.34, chute);
  const clouds = (seed: number, count: number, speed: number, s: number, opacity: number) =>
    many(count, seed, ({ between }, i) => {
      // Clouds rise, which reads as falling. Each wraps from -1.4 back to 1.4 of high, past the
      // painted sky that ends at 1.3, so the jump stays out of the picture.
      const own = (between(0, 1) + now * speed * fast * 0.4) % 1;
      const [cx, cy] = [between(-1.15, 1.15) * wide, high * 1.4 - own * high * 2.8];
      return [0, 1, 2]
        .map(n =>
          disc(
            cx + (n - 1) * 100 * s,
            cy - (n === 1 ? 34 * s : 0),
            (n === 1 ? 92 : 66) * s,
            i % 2 ? '#FFFFFF' : '#F0F6FC',
            (n === 1 ? 60 : 40) * s,
            { opacity },
          ),
        )
        .join('');
    });
  // The top of the green ellipse lies 0.2 of high above this value, so it climbs from 1.3 to 0.86
  // of high.
  const ground = mix(high * 1.5, high * 1.06, time);
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam([...sky], 0, -high, 0, high)) +
    disc(wide * 0.56, -high * 0.66, 70, '#FFFBE0') +
    // The fields come nearer.
    `<ellipse cx="0" cy="${(ground + high * 0.3).toFixed(0)}" rx="${(wide * 2).toFixed(0)}" ry="${(high * 0.5).toFixed(0)}" fill="#7AB06A"/>` +
    times(9, i =>
      rect(
        -wide * 1.1 + i * wide * 0.26,
        ground - 20 + 20 * Math.abs(i - 4),
        wide * 0.2,
        50,
        ['#E8D07A', '#5E9A5A', '#A8C86A'][i % 3]!,
        4,
      ),
    ) +
    clouds(4, 7, 0.4, 0.8, 0.7) +
    (leaves < 1 || time < 0.32
      ? place(propOf({ name: 'airplane' }, high * 0.34), { x: planeX, y: planeY + high * 0.17 })
      : '') +
    times(chute > 0.5 ? 0 : 14, i => {
      const own = (now * 2.4 + i * 0.37) % 1;
      return line(
        `M${(((i * 97) % 200) / 100 - 1) * wide} ${high * 1.1 - own * high * 2.3}v${110 + 60 * (i % 3)}`,
        '#FFFFFF',
        6,
        { opacity: 0.6 },
      );
    }) +
    (chute > 0
      ? `<g transform="translate(${x.toFixed(0)} ${(feet - tall * 0.7).toFixed(0)}) scale(${(chute * (high / 620)).toFixed(3)})">${canopy(now, '#F0503E')}</g>`
      : '') +
    seen.drawing +
    tie +
    held +
    clouds(9, 4, 0.9, 1.5, 0.5);
  // The glint peaks at 0.84, as the wink completes, and is gone by 0.915.
  return framedAs(frame, drawing, {
    push: 0.08,
    at: [0, 0],
    shake: chute > 0.5 ? 0 : 3,
    glow:
      flare(wide * 0.56, -high * 0.66, 420, '#FFF4C8', 0.5) +
      haze(0, high, wide, 120, '#FFFFFF', 0.4) +
      (winks > 0.3
        ? flare(seen.head[0] + tall * 0.05, seen.head[1], 90, '#FFFFFF', Math.max(0, 0.9 - Math.abs(time - 0.84) * 12))
        : ''),
  });
}
