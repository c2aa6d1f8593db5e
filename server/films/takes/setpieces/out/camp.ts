/*
 * Draws a campfire as one string of shapes: words in the beat's text pick a ghost tale, a song or
 * plain company, and that choice sets poses, faces, sparks, ghost and notes. flames is exported
 * and can be drawn alone at a given size; campfire puts it in front of the ring of people. Most
 * movement follows clock, while the ghost's growth and the listeners' fright follow time and so
 * happen once. People come out of the map as a depth and a drawing, and are sorted before they are
 * joined.
 */
import { snores } from '../../abed';
import { disc, fill, line, many, place, shine, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, passerby, shown } from '../kit';

/** A tent that won't stand, and the fire before it. */

/** Tongues of it, each on its own; 0, 0 is between the logs. */
export const flames = (clock: number, size: number) =>
  place(
    [
      [1, '#F0582E'],
      [0.74, '#FF9A2E'],
      [0.44, '#FFE27A'],
    ]
      .map(([part, tone], n) =>
        [-1, 0, 1]
          .map(side => {
            // The speed differs with side, 8, 9 and 10 for the three tongues, so they drift out of
            // step; n shifts the inner tones a little against the outer one.
            const lick = Math.sin(clock * (9 + side) + side * 2 + n);
            // The middle tongue is taller, 270 against 170, and part shrinks it for the inner
            // tones: 270 becomes about 119 at 0.44. The lick of 26 isn't shrunk.
            const [x, top] = [side * 44 * (part as number), -(side ? 170 : 270) * (part as number) - 26 * lick];
            const w = (side ? 46 : 66) * (part as number);
            return fill(
              `M${x - w} 0Q${x - w * 1.2} ${top * 0.5} ${x + 14 * lick} ${top}Q${x + w * 1.3} ${top * 0.44} ${x + w} 0Z`,
              tone as string,
            );
          })
          .join(''),
      )
      .join(''),
    { scale: size },
  ) +
  place(line('M-110 6L90 -26M110 6L-90 -26', '#6A4028', 30) + line('M-110 2L90 -30M110 2L-90 -30', '#8A5A38', 9), {
    scale: size,
  });

const sparks = (clock: number, count: number) =>
  many(count, 9, ({ between }, i) => {
    // How far a spark is on its way, from 0 to 1 and round again. It climbs from -120 to -840
    // while its opacity falls to 0, so the jump back to the start doesn't show.
    const own = (clock * between(0.24, 0.42) + between(0, 1)) % 1;
    return disc(
      between(-60, 60) + 90 * own * Math.sin(own * 7 + i),
      -120 - 720 * own,
      between(4, 8) * (1 - own * 0.6),
      i % 3 ? '#FFB84A' : '#FFE9A0',
      undefined,
      { opacity: 1 - own },
    );
  });

const TALES = /\b(?:ghost|horror|scary|spooky|creepy)\b/;

const SONG = /\b(?:ukulele|guitar|banjo|accordion|harmonica|violin|sing\w*|songs?|music)\b/;

/** Around it, half on each side; one of them tells or plays, and the others are all ears. */
export function campfire(scene: Scene): Shown {
  const { by, what, beat, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Nobody plays for themselves alone.
  const all = by.length > 1 ? by.slice(0, 6) : [...by, passerby(4), passerby(2), passerby(6)];
  // A text can match both. Then the tale decides the faces and the song decides the teller's
  // hands.
  const isTale = TALES.test(told);
  const isSong = SONG.test(told);
  // There are at least two people here, so half is 1 just for a pair, and a pair sits at one
  // height.
  const half = Math.ceil(all.length / 2);
  const room = isUpright(scene) ? 150 : 190;
  // The fright: zero up to 0.55, full near 0.72, zero again near 0.9, with Math.max cutting off
  // the negative half of the wave. The poses ask for more than 0.3, which holds from about 0.58 to
  // 0.87.
  const jolt = isTale ? Math.max(0, Math.sin((time - 0.55) * 9)) * Number(time > 0.55) : 0;
  const people = all.map((one, i) => {
    const side = i % 2 ? 1 : -1;
    const row = Math.floor(i / 2);
    // Even numbers sit on the left, odd ones on the right, and each further pair is one row out.
    // In a wide picture 0, 1 and 2 come to -270, 270 and -460.
    const x = side * ((isUpright(scene) ? 210 : 270) + row * room);
    // A smaller y is further back: the front pair gets -82, those behind it -130. The sort at the
    // end relies on that.
    const y = -96 + (half > 1 ? (row ? -34 : 14) : 0);
    const tells = i === 0 && (isTale || isSong || /\b(?:tell|tells|telling|stor\w+|say\w*|talk\w*)\b/.test(told));
    // Whoever isn't a person is brought down to 300 tall, or enlarged by 1.2 at the most: 600
    // gives 0.5, 200 gives 1.2.
    const size = one.isPerson ? 1 : Math.min(1.2, 300 / one.tall);
    const strum = Math.sin(clock * 9);
    const sleeps = /\b(?:asleep|sleep\w*)\b/.test(one.told);
    // A player gets points for the hands and no arm angles; the other poses go by angles. The
    // result also carries head, which the snores need.
    const seen = one.act({
      x,
      y: one.isPerson ? y : y + 90,
      flip: side > 0,
      scale: size,
      isAloft: one.isPerson,
      as: one.isPerson ? undefined : { gait: sleeps ? 'sleep' : 'sit' },
      hands:
        tells && isSong
          ? [
              [x - side * 128, y - 200],
              [x - side * 30, y - 128 + 16 * strum],
            ]
          : undefined,
      pose: {
        isAloft: true,
        legs: [
          [84, 4],
          [70, -8],
        ],
        arms: tells
          ? isSong
            ? undefined
            : postures.explain(clock).arms
          : jolt > 0.3
            ? [
                [50, 150],
                [-50, -150],
              ]
            : isSong
              ? postures.clap(clock + i * 0.1).arms
              : [
                  [44, 86],
                  [30, 78],
                ],
        lean: tells ? 8 + 5 * Math.sin(clock * 2) : jolt > 0.3 ? -9 : 4 + (isSong ? 5 * Math.sin(clock * 4.5 + i) : 0),
        nod: isSong ? 5 * Math.sin(clock * 4.5 + i) : 2,
        gaze: 0.9,
        face: tells
          ? isTale
            ? 'shout'
            : isSong
              ? 'cheer'
              : 'laugh'
          : isTale
            ? jolt > 0.3
              ? 'scream'
              : 'fear'
            : isSong
              ? 'laugh'
              : i % 2
                ? 'glad'
                : 'tender',
      },
    });
    // Joined after the player, so it lies over the body, and mirrored by side like the hands. With
    // no thing in the scene a guitar is used.
    const tune =
      tells && isSong && /\b(?:ukulele|guitar|banjo)\b/.test(told)
        ? place(place(propOf(what?.thing ?? { name: 'guitar' }, /\bukulele\b/.test(told) ? 210 : 280), { y: 130 }), {
            x: x - side * 70,
            y: y - 150,
            turn: -side * 66,
          })
        : '';
    return {
      y,
      drawing:
        place(disc(0, 0, 104, '#6A4630', 40) + disc(0, -8, 98, '#8A6244', 32), { x, y: y + 44 }) +
        seen.drawing +
        tune +
        (sleeps ? snores(clock, seen.head[0], seen.head[1] - 40) : ''),
    };
  });
  // Fades in until time is about 0.45, where time * 2.2 reaches 1, and goes on growing from 0.9 to
  // 1.4 while it rises.
  const ghost = isTale
    ? place(
        fill(
          `M-90 0Q-130 -220 0 -260Q130 -220 90 0Q60 ${-30 + 14 * Math.sin(clock * 5)} 30 0Q0 -34 -30 0Q-60 -30 -90 0Z`,
          '#E8EEFF',
          { opacity: 0.5 * Math.min(1, time * 2.2) },
        ) +
          disc(-32, -160, 13, '#1A1430', 20, { opacity: 0.7 * Math.min(1, time * 2.2) }) +
          disc(32, -160, 13, '#1A1430', 20, { opacity: 0.7 * Math.min(1, time * 2.2) }) +
          disc(0, -104, 15, '#1A1430', 22, { opacity: 0.7 * Math.min(1, time * 2.2) }),
        { x: 30 * Math.sin(clock * 1.3), y: -330 - 60 * time, scale: 0.9 + 0.5 * time },
      )
    : '';
  const notes = isSong
    ? times(5, i => {
        // Five notes share one loop, a fifth apart, so they leave one after another.
        const own = (clock * 0.42 + i / 5) % 1;
        return place(
          line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
            disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
            disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
          { x: -190 + i * 40 + 30 * Math.sin(own * 9), y: -430 - 230 * own, scale: 1.3 },
        );
      })
    : '';
  // Order is depth: ghost, back row, front row, fire, sparks, notes. The top of the frame goes
  // from -640 to -740 to make room for a ghost or notes.
  return shown(
    { ...scene, others: [] },
    ghost +
      people
        .sort((a, b) => a.y - b.y)
        .map(({ drawing }) => drawing)
        .join('') +
      place(flames(clock, 1), { y: 40 }) +
      sparks(clock, isTale ? 22 : 34) +
      notes,
    {
      left: isUpright(scene) ? -430 : -620,
      right: isUpright(scene) ? 430 : 620,
      top: isTale || isSong ? -740 : -640,
      low: 100,
    },
    { glow: shine(0, -150, 620 + 30 * Math.sin(clock * 11), '#FFB060', 0.62) },
  );
}
