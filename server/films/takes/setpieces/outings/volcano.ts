/*
 * Draws one moment of an eruption as a string of SVG. `volcanic` reads the told sentence to settle
 * what comes out, whether it is day, and whether boats or a village lie below. From then on `part`
 * drives the plume, the fountain and the darkening sky, so they swell together, while the streams,
 * the bells and the heaps keep their own spans of the scene. The pieces are strings joined back to
 * front, so the order of joining decides what hides what. A smaller y is higher up.
 */
import { beam } from '../../../../../art/lib/svg';
import { isBeast } from '../../deeds/animals/bodies';
import { disc, fill, flock, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, going, passerby, seenAs } from '../kit';
import { heaven } from '../lands/heavens';
import { type Land, ridge } from '../lands/kit';
import { landIn } from '../lands/setting';
import { roofs } from './roofs';

/** A mountain that wakes up, and whoever lives below it. */

/** What comes out of it: its light, its colour, and what lies in the streets then. */
const STUFF: readonly (readonly [RegExp, readonly [string, string, string]])[] = [
  [/\bpop ?corn\b/, ['#FFF6D8', '#F8D878', '#FFFBEC']],
  [/\bchocolate\b/, ['#A8683A', '#6A3A1E', '#8A4E2A']],
  [/\b(?:candy|sweets|sprinkles|confetti|flowers?|glitter)\b/, ['#FF8AB4', '#6AC8F0', '#FFD34A']],
  [/\b(?:jam|ketchup|strawberr(?:y|ies)|cherr(?:y|ies)|tomato(?:es)?)\b/, ['#FF6A7A', '#C8243E', '#F2405A']],
  [/\b(?:cheese|honey|custard|cream|milk|ice cream)\b/, ['#FFE9A0', '#F2B83A', '#FFF2C0']],
];

/**
 * Four overlapping discs about the origin, so that `place` can turn and scale them as one piece.
 * `tone` must hold three colours; the last disc switches between the first two with `i`, so
 * neighbours differ.
 */
const popped = (tone: readonly string[], i: number) =>
  disc(-15, 0, 17, tone[0]!) + disc(14, -4, 19, tone[2]!) + disc(0, -17, 17, tone[0]!) + disc(2, 9, 14, tone[i % 2]!);

/** Up in an arc, and down all around. */
const fountain = (
  { wide, high, now }: Land,
  [x, y]: readonly [number, number],
  part: number,
  tone: readonly string[],
  isSoft: boolean,
) =>
  part <= 0
    ? ''
    : many(isSoft ? 90 : 110, 5, ({ between }, i) => {
        // Each drop has its own speed and its own head start. The remainder by 1 sends it back to
        // the mouth when its flight is over, which keeps the fountain going.
        const own = (now * between(0.36, 0.6) + between(0, 1)) % 1;
        const [way, up] = [between(-1, 1), between(0.5, 1)];
        // The rise is linear in `own`, the fall is squared. With `up` at 1 a drop peaks near `own`
        // 0.33, about a quarter of `high` above the mouth, and ends 0.8 of `high` below it.
        const at = { x: x + way * wide * 0.95 * own, y: y - up * high * 1.5 * own + high * 2.3 * own * own };
        // Soft pieces tumble and grow from half size to one and a half as they come down; hot
        // drops shrink to half and cool from pale yellow to red.
        return isSoft
          ? place(popped(tone, i), { ...at, scale: mix(0.5, 1.5, own) * part, turn: own * 500 * way })
          : disc(
              at.x,
              at.y,
              between(5, 17) * (1 - own * 0.5) * part,
              own < 0.35 ? '#FFF2B0' : own < 0.6 ? '#FFB04A' : '#F2602E',
            );
      });

/** It grows as long as one looks. */
const plume = ({ wide, high, now, time }: Land, y: number, part: number, isSoft: boolean) =>
  many(46, 8, ({ between }, i) => {
    const late = between(0, 0.5);
    // The 1.4 makes up for `late`: at `part` 0.2 the product is 0.28, so puffs that start later
    // are still hidden, and at `part` 1 even the latest has reached 0.9. The factor with `time`
    // keeps the cloud swelling once `part` is full.
    const own = Math.max(0, part * 1.4 - late) * (0.7 + 0.3 * time);
    const up = between(0.1, 1);
    return own <= 0
      ? ''
      : disc(
          between(-1, 1) * wide * 0.62 * own * (0.3 + up) + 14 * Math.sin(now * 0.9 + i),
          y - high * 0.72 * own * up,
          between(50, 130) * (0.5 + 0.7 * own),
          isSoft ? ['#FFFFFF', '#F4E8F0', '#E8DCEC'][i % 3]! : ['#4A3C4A', '#5E4C5A', '#3A2E3E'][i % 3]!,
          undefined,
          { opacity: 0.94 },
        );
  });

/**
 * The crew sits 130 apart around the middle of the hull: the first one rows, the others throw up
 * their arms. It is drawn about its own origin, and the caller puts it on the water.
 */
const boat = (crew: readonly Player[], i: number, now: number, size: number) => {
  // Arms and oars both take their swing from this number, so they move together; `i` keeps the
  // boats out of step.
  const rows = 22 * Math.sin(now * 5 + i);
  const seated = crew
    .map((one, k) =>
      one.draw({
        x: (k - (crew.length - 1) / 2) * 130,
        y: 6,
        scale: one.isPerson ? 0.8 : seenAs(one, 150, 260),
        flip: k % 2 === 1,
        isAloft: true,
        pose: {
          isAloft: true,
          legs: [
            [122, 16],
            [112, 8],
          ],
          arms:
            k === 0
              ? [
                  [70 + rows, 90 + rows],
                  [60 + rows, 86 + rows],
                ]
              : [
                  [140 + rows * 0.4, 160],
                  [-140 + rows * 0.4, -160],
                ],
          face: k ? 'scream' : 'fear',
          gaze: k ? -0.7 : 0.6,
        },
      }),
    )
    .join('');
  // The hull comes after the crew, so it covers their legs.
  return place(
    seated +
      fill('M-240 -40H240Q210 56 150 60H-150Q-210 56 -240 -40Z', ['#A8583A', '#8A6A3E', '#7A4A5A'][i % 3]!) +
      rect(-248, -52, 496, 20, '#E8C89A', 9) +
      line(`M-30 -40L${-190 + rows * 2} 90M60 -40L${190 + rows * 2} 90`, '#E8D0A8', 13),
    { scale: size, turn: 3 * Math.sin(now * 2.2 + i) },
  );
};

export function volcanic(scene: Scene): Shown {
  const { by, to, from } = scene;
  // The patterns in `STUFF` have no flag for capitals, so the text is lowered first.
  const asked = (scene.beat.told ?? '').toLowerCase();
  // The first row that matches wins, so "chocolate ice cream" gets the chocolate colours.
  // Undefined means real lava, and that choice also brings the shaking, the dark sky and the
  // panic.
  const soft = STUFF.find(([words]) => words.test(asked))?.[1];
  // What is fun happens by day.
  const where =
    soft && scene.where && !/\bnight\b/.test(asked) ? { ...scene.where, hour: 'day' as const } : scene.where;
  const own = landIn({ ...scene, where }, 'village');
  const { told, wide, high, now, time, isTall, tones, hour } = own;
  const isSea = /\b(?:boats?|\w*boats|ships?|sea|ocean|harbou?r|canoes?|rafts?|island)\b/.test(told);
  const part = from(0.14, 0.34);
  const foot = high * (isSea ? 0.24 : 0.36);
  const top = -high * (isTall ? 0.3 : 0.36);
  const w = wide * (isTall ? 1.15 : 0.86);
  // The ground trembles as `part` grows and is still again by 0.8. The whole picture is moved by
  // it at the end, so no piece shakes by itself.
  const shake = soft ? 0 : 7 * Math.sin(now * 47) * part * (1 - from(0.5, 0.8));
  const rock = hour === 'night' ? ['#2E2A4A', '#1C1A34'] : ['#7A5A68', '#543C50'];
  const tone = soft ?? ['#FFE07A', '#FF7A2E', '#FFB04A'];
  // The second shape is the shaded flank and repeats the right-hand curve of the first, so both
  // must change together. The flat disc is the crater, exactly as wide as the summit, and it
  // lights up as soon as `part` leaves zero.
  const cone =
    fill(
      `M${-w} ${foot + 40}Q${-w * 0.42} ${foot - high * 0.14} ${-w * 0.2} ${top}H${w * 0.2}Q${w * 0.42} ${foot - high * 0.14} ${w} ${foot + 40}Z`,
      rock[0]!,
    ) +
    fill(
      `M${w * 0.04} ${top}H${w * 0.2}Q${w * 0.42} ${foot - high * 0.14} ${w} ${foot + 40}H${w * 0.3}Q${w * 0.2} ${foot - high * 0.2} ${w * 0.04} ${top}Z`,
      rock[1]!,
    ) +
    disc(0, top, w * 0.2, part > 0 ? tone[1]! : rock[1]!, w * 0.035);
  // For each stream: where it starts and where it ends, as shares of `w`, and how much later than
  // 0.24 it sets out.
  const streams = [
    [-0.13, -0.5, 0],
    [0.02, 0.1, 0.1],
    [0.14, 0.56, 0.05],
    [-0.05, -0.22, 0.16],
  ] as const;
  const rivers = streams
    .map(([a, b, late], i) => {
      const runs = from(0.24 + late, 0.84);
      const d = `M${a * w} ${top + 6}C${a * w * 1.2} ${mix(top, foot, 0.4)} ${b * w * 0.5} ${mix(top, foot, 0.5)} ${b * w} ${foot + 20}`;
      // One dash grows along the path, and the gap of 4000 keeps a second one from showing. With
      // 720 between `top` and `foot`, half of `runs` paints 540 units of the stream.
      const dash = { strokeDasharray: `${(foot - top) * 1.5 * runs} 4000` };
      return runs <= 0 ? '' : line(d, tone[1]!, 40 - i * 4, dash) + line(d, tone[0]!, 15, dash);
    })
    .join('');
  const bells = /\bbells?\b/.test(told);
  const swing = 26 * Math.sin(now * 6) * from(0.3, 0.4);
  const church = isSea
    ? ''
    : place(
        rect(-60, -330, 120, 700, tones.hills[0]) +
          fill('M-76 -326L0 -520L76 -326Z', '#A8483E') +
          rect(-36, -290, 72, 96, '#2E2438', 34) +
          (bells
            ? place(
                fill('M-30 34Q-24 20 -20 -8Q-16 -30 0 -32Q16 -30 20 -8Q24 20 30 34Z', '#F2C23A') +
                  disc(0, 40, 9, '#C8922A'),
                { y: -250, turn: swing, scale: 1.3 },
              ) +
              (part > 0.5
                ? times(3, i =>
                    line(
                      `M${60 + i * 26} -300q${18 + i * 6} 50 0 100M${-60 - i * 26} -300q${-18 - i * 6} 50 0 100`,
                      '#FFE9A8',
                      7,
                      { opacity: 0.5 + 0.5 * Math.sin(now * 12 - i) },
                    ),
                  )
                : '')
            : rect(-5, -560, 10, 60, '#F2C23A') + rect(-20, -544, 40, 10, '#F2C23A')),
        { x: wide * 0.44, y: high * 0.6, scale: isTall ? 1 : 0.8 },
      );
  // Plain objects are dropped here, and five is the most that fit in the street.
  const runners = [...by, ...to].filter(one => one.isPerson || isBeast(one)).slice(0, 5);
  // One animal is enough to swap the village for open hills.
  const isHerd = runners.some(one => !one.isPerson);
  // With nobody in the cast, a soft eruption gets two children to enjoy it, and a hot one leaves
  // the street empty.
  const crowd = runners.length ? runners : soft ? [extra('a little girl'), extra('a boy')] : [];
  const near = isSea
    ? rect(
        -1800,
        foot + 30,
        3600,
        1600,
        beam(
          part > 0.4 && !soft ? ['#E8744A', '#7A3E5E', '#2A2450'] : [tones.water[0], tones.water[1], tones.water[2]],
          0,
          foot,
          0,
          high,
        ),
      ) +
      times(18, i =>
        line(
          `M${-wide + ((i * 211) % (wide * 2))} ${foot + 60 + (i % 7) * high * 0.1}q26 ${10 * Math.sin(now * 2 + i)} 52 0t52 0`,
          '#FFE0B0',
          6,
          { opacity: 0.45 },
        ),
      ) +
      [0, 1, 2]
        .map(i => {
          // With no runners the lookup finds nothing, and passers-by take the seats. Their
          // numbers, 0, 1, 3, 4, 6, 7 and 8, don't repeat, so no two seats ask for the same one.
          const crew = [0, 1, 2]
            .slice(0, i === 2 ? 3 : 2)
            .map(k => runners[(i + k) % Math.max(1, runners.length)] ?? passerby(i * 3 + k));
          // The boats run from far to near, and must stay in that order, since a later one is
          // painted over an earlier one. `depth` sets size, height and drift together.
          const depth = [0.3, 0.55, 1][i]!;
          return place(boat(crew, i, now, mix(0.4, isTall ? 1.15 : 0.95, depth)), {
            x: mix([-0.4, 0.46, -0.3][i]! * wide, [-0.62, 0.62, 0.02][i]! * wide, time),
            y: mix(foot + 40, high * 0.8, depth) + high * 0.1 * time * depth,
          });
        })
        .join('')
    : isHerd
      ? ridge(own, foot + high * 0.1, high * 0.12, 5, tones.hills[1]) +
        ridge(own, foot + high * 0.3, high * 0.1, 2, tones.hills[2])
      : church + roofs(own, foot + high * 0.1, high * 0.94, { rows: 3 });
  // The heaps start 200 lower and are pushed up between 0.4 and 0.9, as if they piled up.
  const heaps =
    soft && !isSea
      ? many(60, 4, ({ between }, i) =>
          place(popped(tone, i), {
            x: between(-1, 1) * wide,
            y: high * between(0.86, 1.02) + 200 * (1 - from(0.4, 0.9)),
            scale: 2,
          }),
        )
      : '';
  const people = isSea
    ? ''
    : crowd
        .map((one, i) => {
          // A figure 520 units tall comes out at 0.62 of `high`.
          const size = one.isPerson ? (high * 0.62) / 520 : seenAs(one, high * 0.56, high * 0.9);
          if (soft)
            return one.draw({
              x: (i - (crowd.length - 1) / 2) * wide * 0.5,
              y: high * 0.98,
              scale: size * 1.1,
              flip: i % 2 > 0,
              pose: {
                arms: [
                  [120 + 14 * Math.sin(now * 8 + i), 164],
                  [-120 + 14 * Math.sin(now * 8 + i), -164],
                ],
                face: part > 0.5 ? 'cheer' : 'surprise',
                nod: -12,
              },
            });
          // They cross from left to right during the scene, each 0.34 of `wide` from the next, and
          // the phase of 90 per runner keeps their legs out of step.
          const x = mix(-wide * 0.7, wide * 0.8, from(0.1, 1)) + (i - crowd.length / 2) * wide * 0.34;
          return going(one, { x, y: high * (0.9 + 0.05 * (i % 2)), scale: size }, now * 560 + i * 90, true, {
            face: 'scream',
            arms: [
              [120, 160],
              [-120, -160],
            ],
          }).drawing;
        })
        .join('');
  const dusk = soft ? 0 : part;
  // The plume lies behind the cone and the streams on top of it. The fountain comes before `near`,
  // so what falls low disappears behind the roofs or the water. The dusk is a sheet laid over the
  // sky, and it is far larger than needed, so that shaking shows no edge.
  return {
    ...whole(
      place(
        heaven(own) +
          rect(-1700, -1700, 3400, 3400, beam(['#1E1028', '#7A2A3A', '#F2763A'], 0, -high, 0, foot), 0, {
            opacity: 0.82 * dusk,
          }) +
          ridge(own, foot - high * 0.02, high * 0.16, 3, tones.hills[0]) +
          plume(own, top, part, soft !== undefined) +
          cone +
          rivers +
          fountain(own, [0, top], part, tone, soft !== undefined) +
          (/\bbirds?|gulls?|crows?|doves?\b/.test(told) || !isSea
            ? flock(34, 6, from(0.2, 1), {
                x: 0,
                y: foot + high * 0.2,
                size: 1.15,
                colour: hour === 'day' ? '#241626' : '#F4E4E0',
                far: wide * 1.2,
              })
            : '') +
          near +
          heaps +
          people,
        { x: shake, y: shake * 0.6 },
      ),
      time,
      0.07,
      shine(0, top, wide * 0.9 * part, soft ? '#FFF2C8' : '#FF7A2A', soft ? 0.3 : 0.62),
    ),
    isLit: true,
  };
}
