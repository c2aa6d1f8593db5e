/*
 * Draws a beehive scene with three forms: bees flying in and out while a jar fills, bees forming a
 * heart for a waving keeper, or a queen addressing rows of them. The text and the actors choose
 * the form, and that choice sets the hive's place, the bees' goals and the props. Each bee has a
 * free flight from the door, which is blended towards its goal as time passes. The bee drawing
 * serves for swarm, queen and jar label alike. The clock drives the flight, and time drives the
 * gathering and the filling.
 */
import { disc, done, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** Small ones with wings, so near that they are somebody. */

/** It looks to the right, and is 200 long. */
export const bee = (clock: number, isQueen = false, face = 0) =>
  [-1, 1]
    .map(way =>
      place(disc(0, -62, 34, '#EAF6FF', 62, { opacity: 0.85 }), {
        x: -14 + way * 16,
        y: -44,
        turn: way * 20 + 26 * Math.sin(clock * 46 + way) - 14,
      }),
    )
    .join('') +
  disc(0, 0, 92, '#F6BE2E', 62) +
  [-46, -6]
    .map((x, i) =>
      fill(
        `M${x - 13} ${i ? -61 : -53}Q${x + 6} 0 ${x - 13} ${i ? 61 : 53}H${x + 15}Q${x + 32} 0 ${x + 15} ${i ? -61 : -56}Z`,
        '#2E2430',
      ),
    )
    .join('') +
  fill('M-90 -10L-124 0L-90 12Z', '#2E2430') +
  disc(64, -6, 50, '#F6BE2E', 46) +
  disc(80, -16, 12, '#2A1E2C', 15) +
  disc(48, -16, 11, '#2A1E2C', 14) +
  disc(84, -21, 4, '#FFFFFF') +
  disc(52, -21, 4, '#FFFFFF') +
  (face > 0.5 ? disc(68, 14, 11, '#8A2A2E', 13) : line('M54 8Q68 22 82 8', '#2A1E2C', 6)) +
  disc(40, 4, 9, '#F28A6A', 6, { opacity: 0.8 }) +
  disc(96, 4, 8, '#F28A6A', 6, { opacity: 0.8 }) +
  line('M56 -48Q54 -84 34 -92M76 -48Q84 -82 104 -86', '#2E2430', 6) +
  disc(34, -92, 8, '#2E2430') +
  disc(104, -86, 8, '#2E2430') +
  (isQueen
    ? place(
        fill('M-46 0L-54 -62L-24 -32L0 -76L24 -32L54 -62L46 0Z', '#FFD85A') +
          times(3, i => disc(-26 + i * 26, -12, 6, '#E8443A')),
        { x: 66, y: -50, turn: 6 },
      )
    : '');

/**
 * Three boxes stacked 150 apart, the middle one in the given tone. The entrance slot lies around y
 * = -60, which is where the bees' door is set, so both must move together.
 */
const wood = (tone: string, dark: string) =>
  rect(-190, -30, 46, 130, dark) +
  rect(144, -30, 46, 130, dark) +
  times(
    3,
    i =>
      rect(-200, -190 - i * 150, 400, 146, i % 2 ? tone : '#F2D08A', 6) +
      rect(-200, -60 - i * 150, 400, 14, dark) +
      rect(-60, -126 - i * 150, 120, 20, dark, 10),
  ) +
  rect(-226, -530, 452, 48, '#8A98A8', 8) +
  rect(-90, -66, 180, 26, '#2A1C14', 13) +
  rect(-130, -38, 260, 18, dark, 5);

/**
 * The well-known heart curve, with y negated because it grows downwards on screen. At 0 it gives
 * the notch (0, -5), at pi the lower tip (0, 17).
 */
const HEART = (a: number): Point => [
  16 * Math.sin(a) ** 3,
  -(13 * Math.cos(a) - 5 * Math.cos(2 * a) - 2 * Math.cos(3 * a) - Math.cos(4 * a)),
];

/** In and out they go, and the jar fills. Whoever keeps them waves, and they write an answer into the air; a queen speaks to all. */
export function hive(scene: Scene): Shown {
  const { by, to, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const given = landIn(scene, 'field');
  // A copy with one more word in its text; the land that was handed over stays as it is.
  const land = { ...given, told: `${given.told} flowers` };
  const { wide, high, isTall } = land;
  const unit = Math.min(wide, high);
  const speaks =
    /\bqueen\b/.test(told) && /\b(?:speech|speaks?|talks?|address\w*|orders?|presentation|sings?)\b/.test(told);
  // A person whose noun ends in bee counts as one of the swarm and not as the keeper.
  const keeper = [...by, ...to].find(one => one.isPerson && !/bee$/.test(one.noun));
  const foot = high * 0.66;
  // The hive makes room for its company: right of a keeper, left of the queen's audience, near the
  // middle otherwise. The keeper is tested first, here and in the goals.
  const hx = keeper
    ? wide * (isTall ? 0.46 : 0.4)
    : speaks
      ? -wide * (isTall ? 0.36 : 0.3)
      : wide * (isTall ? 0.16 : 0.14);
  const size = (unit / 450) * (keeper ? 0.9 : speaks && !isTall ? 0.72 : 1.12);
  const door: Point = [hx, foot - 60 * size];
  const waves = done(time, 0.36, 0.6);
  const bees = many(speaks ? 9 : 22, 8, ({ between }, i) => {
    // Each has a way of its own, and all of them begin and end at the door.
    const own = clock * between(0.2, 0.34) + between(0, 1);
    const loop = own % 1;
    const [way, far] = [between(0, 2 * Math.PI), between(0.45, 1.05) * wide];
    // Zero at both ends of the loop and one halfway, so a bee starts and ends at the door and the
    // restart doesn't show.
    const out = Math.sin(loop * Math.PI);
    const free: Point = [
      door[0] + far * out * Math.cos(way + loop * 1.4) * 1.1,
      door[1] - unit * 0.5 * out - unit * 0.62 * out * Math.sin(way + loop * 1.4) + 20 * Math.sin(clock * 5 + i),
    ];
    // Spaces 22 bees evenly round the heart, so this number has to follow the count given above.
    const a = (i / 22) * 2 * Math.PI;
    const [px, py] = HEART(a);
    // An audience of nine stands in three columns and three rows: bee 5 gets column 2, row 1.
    // Without keeper or speech the goal is the free flight itself.
    const goal: Point = keeper
      ? [wide * 0.3 + px * unit * 0.03, -high * 0.46 + py * unit * 0.03 + 8 * Math.sin(clock * 4 + i)]
      : speaks
        ? [
            hx + unit * (0.74 + 0.42 * (i % 3)) * (isTall ? 0.94 : 1.2),
            -high * 0.2 + Math.floor(i / 3) * unit * 0.34 + 12 * Math.sin(clock * 5 + i),
          ]
        : free;
    // At 0 the bee flies freely, at 1 it holds its goal; values between draw it smoothly out of
    // its loop.
    const part = keeper ? waves : speaks ? done(time, 0, 0.2) : 0;
    const at: Point = [mix(free[0], goal[0], part), mix(free[1], goal[1], part)];
    // An audience faces left, towards the queen. Otherwise a bee turns round halfway through its
    // loop, and every third one does so the other way about.
    const isLeft = speaks ? true : Math.cos(loop * Math.PI) * (i % 3 ? 1 : -1) > 0;
    return place(bee(clock + i, false, speaks && time > 0.66 ? 1 : 0), {
      x: at[0],
      y: at[1],
      scale: (unit / 450) * (speaks ? 0.6 : 0.3 + 0.14 * (i % 3)),
      flip: isLeft,
    });
  });
  // Flips five times per unit of clock, and opens the queen's mouth in step with the brighter
  // sound lines.
  const talk = Math.floor(clock * 5) % 2;
  const queen = speaks
    ? place(bee(clock, true, talk), {
        x: hx,
        y: foot - 640 * size + 14 * Math.sin(clock * 3),
        scale: size * 1.25,
        turn: 6 * Math.sin(clock * 2),
      }) +
      times(3, i =>
        line(
          `M${hx + (170 + i * 36) * size} ${foot - 690 * size - i * 16}q${24 + i * 9} ${40 + i * 16} 0 ${80 + i * 32}`,
          '#FFFFFF',
          9,
          { opacity: talk ? 0.8 : 0.3 },
        ),
      )
    : '';
  const person = keeper
    ? keeper.draw({
        x: -wide * (isTall ? 0.48 : 0.36),
        y: foot + 30,
        scale: (unit * 1.28) / keeper.tall,
        hands: [
          undefined,
          [-wide * (isTall ? 0.48 : 0.36) - unit * (0.3 + 0.05 * Math.sin(clock * 8)), foot - unit * 1.02],
        ],
        pose: { face: 'glad', gaze: 0.5, nod: -7 },
      })
    : '';
  const fills = done(time, 0.1, 0.95);
  // The honey's top rises as its height grows, so its bottom stays at -10: half full, it reaches
  // up to -80.
  const jar =
    keeper || speaks
      ? ''
      : place(
          rect(-74, -170, 148, 170, '#FFFFFF', 24, { opacity: 0.5 }) +
            rect(-64, -10 - 140 * fills, 128, 140 * fills, '#F2A41E', 16) +
            rect(-66, -196, 132, 34, '#E8443A', 8) +
            rect(-46, -110, 92, 56, '#FFFDF0', 6) +
            place(bee(0), { x: -2, y: -82, scale: 0.28 }) +
            line(`M20 -196V${-330}`, '#F2A41E', 12),
          { x: hx - unit * 0.86, y: foot + unit * 0.24, scale: size },
        );
  const boughs = /\b(?:orchard|blossoms?|spring|apple trees?|cherry)\b/.test(told)
    ? [-1, 1]
        .map(
          side =>
            line(
              `M${side * wide * 1.2} ${-high * 1.02}Q${side * wide * 0.7} ${-high * 0.86} ${side * wide * 0.2} ${-high * 0.72}M${side * wide * 0.8} ${-high * 0.9}Q${side * wide * 0.6} ${-high * 0.7} ${side * wide * 0.56} ${-high * 0.5}`,
              '#6A4A34',
              22,
            ) +
            many(30, 11 + side, ({ between }, i) => {
              // One share sets both x and y, so the blossoms follow the bough outwards and
              // upwards, with a little scatter in height.
              const part = between(0, 1);
              return place(
                times(5, k => place(disc(0, -17, 13, i % 3 ? '#FFE4EE' : '#FFFFFF', 17), { turn: k * 72 })) +
                  disc(0, 0, 8, '#F8C84A'),
                {
                  x: side * wide * mix(0.16, 1.1, part),
                  y: -high * mix(0.66, 0.98, part) + between(-0.1, 0.16) * high,
                  turn: i * 30 + 5 * Math.sin(clock * 1.5 + i),
                  scale: (unit / 450) * between(0.9, 1.7),
                },
              );
            }),
        )
        .join('')
    : '';
  // Each petal falls from just above the picture to just below it, so its return to the top is out
  // of sight.
  const petals = many(20, 5, ({ between }, i) => {
    const own = (clock * 0.14 + i / 20) % 1;
    return disc(
      between(-1.1, 1.1) * wide + 60 * Math.sin(own * 8 + i),
      -high * 1.05 + own * high * 2.1,
      9,
      '#FFD8E8',
      6,
    );
  });
  // The bees come after hive, keeper and jar, and so fly in front of them; the queen is painted
  // over the swarm.
  return {
    ...whole(
      painted(land) +
        place(wood('#E8B25A', '#8A5A34'), { x: hx, y: foot, scale: size }) +
        person +
        jar +
        bees +
        boughs +
        queen +
        petals,
      time,
      0.07,
      undefined,
      [0, 0],
    ),
    isLit: true,
  };
}
