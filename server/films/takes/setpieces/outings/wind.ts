/*
 * Draws two separate scenes, each as one string of SVG for the present moment. `kiting` first
 * works out where the kite and the holding hand are, and then hangs the string, the tail and the
 * people on those two points. `cascading` cuts the time into stages that partly overlap, and the
 * stage decides the place, the tilt and the faces, and also between which layers of water the boat
 * is painted. Nothing is kept from one moment to the next: both work from the scene they are
 * given.
 */
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra } from '../kit';
import { scenery } from '../lands';
import { groundIn } from '../lands/reading';
import { landIn } from '../lands/setting';

/** A kite in the wind, and a boat that goes over the edge. */

/** It pulls, it loops, and somebody older stands behind whoever holds it. */
export function kiting(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const told = (scene.beat.told ?? '').toLowerCase();
  // Day is filled in just where a place is given without an hour; a scene with no place stays
  // without one.
  const where = scene.where && { ...scene.where, hour: scene.where.hour ?? ('day' as const) };
  const ground = groundIn(told);
  // Four kinds of ground have room for a kite, and anything else becomes a field.
  const own = landIn({ ...scene, where }, ground && /^(?:beach|field|lake|mountains)$/.test(ground) ? ground : 'field');
  const { wide, high, now, isTall } = own;
  // The first three of the cast are taken before sorting, so a short fourth one is not considered.
  // The shortest then comes first and holds the kite.
  const all = [...by, ...to].slice(0, 3).sort((a, b) => a.tall - b.tall);
  // With an empty cast a boy steps in, so `small` is there in every case, and `others` may be
  // empty.
  const [small, ...others] = all.length ? all : [extra('a boy')];
  const size = (high * (isTall ? 0.98 : 1.12)) / 520;
  const foot = high * 0.88;
  const x = -wide * 0.26 + wide * 0.1 * Math.sin(now * 0.8);
  // One full turn in radians. At both ends the sine and the one-minus-cosine below are zero, so
  // the kite leaves its drift and joins it again without a jump. Halfway it hangs 0.32 of `high`
  // lower. The same angle, in degrees, turns the kite itself.
  const loop = from(0.46, 0.7) * Math.PI * 2;
  const kite: Point = [
    wide * 0.42 + wide * 0.16 * Math.sin(now * 0.9) - wide * 0.2 * Math.sin(loop),
    -high * 0.5 + high * 0.07 * Math.sin(now * 1.7) + high * 0.16 * (1 - Math.cos(loop)),
  ];
  // For a person this is at 74 parts in a hundred of the height. The string starts here, and the
  // hands of the others are set from it too, so moving it moves them all.
  const hand: Point = [x + small!.tall * size * 0.3, foot - small!.tall * size * 0.74];
  const tail = times(7, i => {
    // Each bow lags a little behind the one before it, so the wave runs down the tail.
    const [px, py] = [
      kite[0] - 30 - i * 34 - 24 * Math.sin(now * 5 - i * 0.8),
      kite[1] + 110 + i * 40 + 14 * Math.cos(now * 4 - i),
    ];
    return place(fill('M0 0L-24 -13V13ZM0 0L24 -13V13Z', ['#FFD34A', '#5AC8F0', '#FF7AA8'][i % 3]!), {
      x: px,
      y: py,
      turn: 30 * Math.sin(now * 4 + i),
    });
  });
  // The string bends through a point 60 parts in a hundred along but just 30 up, which makes it
  // sag. It lies under the kite, which hides its end, and the holder is painted last, in front of
  // the older ones.
  return {
    ...whole(
      scenery(own) +
        line(
          `M${hand[0]} ${hand[1]}Q${mix(hand[0], kite[0], 0.6)} ${mix(hand[1], kite[1], 0.3)} ${kite[0]} ${kite[1]}`,
          '#FFFFFF',
          4,
        ) +
        tail +
        place(
          fill('M0 -150L104 -20L0 130L-104 -20Z', '#E8384A') +
            fill('M0 -150L104 -20H0Z', '#FFC83A') +
            fill('M0 130L-104 -20H0Z', '#3EA8D8') +
            line('M0 -150V130M-104 -20H104', '#FFFFFF', 6),
          { x: kite[0], y: kite[1], turn: 16 * Math.sin(now * 1.9) + (loop * 180) / Math.PI, scale: isTall ? 1.3 : 1 },
        ) +
        others
          .map((one, i) =>
            one.draw({
              x: x - wide * (0.36 + i * 0.3),
              y: foot - 20,
              scale: one.isPerson ? size : (size * 300) / one.tall,
              hands: one.isPerson ? [[hand[0] - 80, hand[1] + 40], undefined] : undefined,
              pose: { nod: -15, gaze: 0.7, face: from(0.6, 0.7) > 0.4 ? 'laugh' : 'tender', wind: 0.4, wave: now },
            }),
          )
          .join('') +
        small!.draw({
          x,
          y: foot - 24 * Math.abs(Math.sin(now * 3)) * from(0.66, 0.74),
          scale: small!.isPerson ? size : (size * 300) / small!.tall,
          hands: small!.isPerson ? [hand, [hand[0] - 34, hand[1] + 26]] : undefined,
          pose: {
            lean: -12 + 4 * Math.sin(now * 2),
            nod: -14,
            gaze: 0.8,
            face: time > 0.4 ? 'cheer' : 'glad',
            legs: [
              [22, 10],
              [-20, -24],
            ],
            wind: 0.5,
            wave: now,
          },
        }),
      time,
      0.05,
    ),
    isLit: true,
  };
}

/** For a moment it hangs in the air. */
export function cascading(scene: Scene): Shown {
  const { by, time } = scene;
  // The sentence is blanked, so its words can't steer the land away from the mountains.
  const own = landIn({ ...scene, beat: { ...scene.beat, told: '' } }, 'mountains');
  const { wide, high, now, isTall } = own;
  const one = by.find(each => each.isPerson || each.thing) ?? extra('a young man in a red jacket');
  const size = (high * (isTall ? 0.66 : 0.8)) / 520;
  const [edge, top, pool] = [-wide * 0.12, -high * 0.26, high * 0.66];
  // The fall begins at 0.26, just where the approach ends, so `x` passes from one formula to the
  // other exactly at `edge`. The splash starts at 0.52, shortly before the fall is over, and the
  // boat comes up from 0.68, while drops are still in the air.
  const comes = within(time, 0, 0.26);
  const falls = within(time, 0.26, 0.54);
  const wet = within(time, 0.52, 0.72);
  const back = within(time, 0.68, 0.78);
  // The two powers make it hang: halfway through the fall the boat has done 57 parts in a hundred
  // of its way out, but 29 of its way down.
  const x = falls <= 0 ? mix(-wide * 1.1, edge, comes) : mix(edge, wide * 0.4, falls ** 0.8);
  // Between the end of the fall and the return it stays 120 below the surface line; after that it
  // bobs close to that line.
  const y =
    falls <= 0
      ? top - 20 + 9 * Math.sin(now * 5)
      : back > 0
        ? pool + 30 * (1 - back) + 10 * Math.sin(now * 3)
        : mix(top - 20, pool + 120, falls ** 1.8);
  const row = Math.sin(now * 6);
  // Built around its own origin and placed once, by one of two lines further on. The figure comes
  // before the hull, which hides the legs. The lift of 260 stands both in the hands and in the
  // paddle, and the two must stay equal, or the paddle leaves the hands.
  const boat =
    one.draw({
      y: -10,
      scale: one.isPerson ? size : (size * 320) / Math.max(one.tall, one.wide),
      isAloft: true,
      hands: one.isPerson
        ? [
            [110 * size, (-190 + (back > 0 ? -260 : 60 * row)) * size],
            [-70 * size, (-200 + (back > 0 ? -260 : -60 * row)) * size],
          ]
        : undefined,
      pose: {
        isAloft: true,
        legs: [
          [86, 88],
          [84, 86],
        ],
        face: back > 0 ? 'cheer' : falls > 0 ? 'scream' : 'glad',
        wind: falls > 0 ? 0.8 : 0.1,
        wave: now,
      },
    }) +
    fill(
      `M${-330 * size} -34Q${-160 * size} -74 0 -62Q${170 * size} -74 ${350 * size} -44Q${180 * size} ${46 * size} 0 ${44 * size}Q${-180 * size} ${46 * size} ${-330 * size} -34Z`,
      '#F2C22E',
    ) +
    fill(
      `M${-300 * size} -24Q0 ${10 * size} ${320 * size} -32Q${170 * size} ${42 * size} 0 ${42 * size}Q${-170 * size} ${42 * size} ${-300 * size} -24Z`,
      '#D8822E',
    ) +
    place(
      line(`M${-200 * size} 0H${200 * size}`, '#3A3440', 11) +
        disc(-220 * size, 0, 40 * size, '#E8384A', 20 * size) +
        disc(220 * size, 0, 40 * size, '#E8384A', 20 * size),
      { x: 20, y: (-196 - (back > 0 ? 260 : 0)) * size, turn: back > 0 ? 4 * row : 18 * row },
    );
  // Here `from` is a position, the left edge. The sheet reaches 60 below the pool line, and the
  // pool painted later covers the rest, so no gap shows.
  const sheet = (from: number, width: number, tone: string) => rect(from, top, width, pool - top + 60, tone);
  // Before the return the boat is painted under the foam and the splash, and after it on top of
  // them. The half-clear sheet of near water comes later in both cases, so the boat sits in the
  // water and not on it.
  return {
    ...whole(
      scenery(own) +
        fill(
          `M-1700 ${top + 20}H${edge + 40}Q${edge + 90} ${top + 120} ${edge + 70} ${pool + 60}V2000H-1700Z`,
          '#6A5A66',
        ) +
        fill(
          `M-1700 ${top + 60}H${edge - 60}Q${edge - 10} ${top + 200} ${edge - 60} ${pool + 60}V2000H-1700Z`,
          '#564856',
        ) +
        rect(-1700, top - 6, 1700 + edge + 30, 60, '#4AB0D4', 20) +
        sheet(edge - 10, wide * 0.5, '#6AC4E0') +
        times(11, i => {
          // The streaks start again at the top after one full height of the fall. One that is near
          // the end hangs over the pool line by up to 190, and the pool hides that part.
          const off = (now * 900 + i * 190) % (pool - top);
          return rect(edge + i * wide * 0.043, top + off, 15, 190, '#FFFFFF', 8, { opacity: 0.75 });
        }) +
        rect(-1700, pool, 3400, 1600, '#2E8AB4') +
        (back > 0 ? '' : place(boat, { x, y, turn: falls > 0 ? mix(10, 66, Math.min(1, falls * 1.5)) : 0 })) +
        times(13, i =>
          disc(edge - 60 + i * wide * 0.06, pool + 14 + 16 * Math.sin(now * 6 + i), 64, '#FFFFFF', 40, {
            opacity: 0.9,
          }),
        ) +
        many(30, 8, ({ between }) =>
          wet <= 0 || wet >= 1
            ? ''
            : disc(
                wide * 0.36 + between(-1, 1) * 360 * wet,
                pool - between(0.4, 1) * 560 * wet + 620 * wet * wet,
                between(10, 26),
                '#F0FAFF',
              ),
        ) +
        (back > 0 ? place(boat, { x: wide * 0.34 + 30 * Math.sin(now), y: y + 20, turn: 4 * Math.sin(now * 3) }) : '') +
        rect(-1700, pool + high * 0.09, 3400, 1600, '#257AA4', 0, { opacity: 0.8 }) +
        times(12, i =>
          line(
            `M${-wide + i * wide * 0.18} ${pool + high * 0.13 + (i % 4) * 44}q26 ${12 * Math.sin(now * 3 + i)} 52 0t52 0`,
            '#BFE6FA',
            7,
            { opacity: 0.6 },
          ),
        ),
      time,
      0.05,
    ),
    isLit: true,
  };
}
