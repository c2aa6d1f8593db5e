import { shade } from '../../../../../assets/src/lib/colour';
import { clipTo } from '../../../../../assets/src/lib/svg';
import { snores } from '../../abed';
import { disc, fill, line, many, mix, type Point, place, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, extra, isUpright, onlookers, passerby, puffs, shown } from '../kit';

/** A tent that won't stand, and the fire before it. */

const CLOTH = '#F08A2E';
/** So high, and leaning so far; from in front, with whoever puts it up in its door. */
function tent(high: number, lean: number, clock: number) {
  const sag = 16 * Math.sin(clock * 7) * Math.min(1, Math.abs(lean) * 3);
  const top: Point = [lean * 300 + sag, -high];
  const wide = 430;
  return {
    behind:
      fill(`M${-wide} 0L${top[0]} ${top[1]}L${wide} 0Z`, shade(CLOTH, 0.42)) +
      line(`M${-wide} 0L${-wide - 110} 26M${wide} 0L${wide + 110} 26`, '#F4E6D0', 6),
    before:
      fill(
        `M${-wide} 0Q${(-wide + top[0]) / 2 + 34} ${top[1] / 2 + 30} ${top[0]} ${top[1]}Q${top[0] - 110} ${top[1] * 0.46} -150 0Z`,
        CLOTH,
      ) +
      fill(
        `M${wide} 0Q${(wide + top[0]) / 2 - 34} ${top[1] / 2 + 30} ${top[0]} ${top[1]}Q${top[0] + 110} ${top[1] * 0.46} 150 0Z`,
        shade(CLOTH, 0.14),
      ) +
      line(`M${top[0]} ${top[1] - 26}V${top[1]}`, '#8A5A34', 13),
  };
}

/** All of it lies on somebody, who looks for the way out. */
function heap(clock: number, one: Player, up: number) {
  const push = Math.sin(clock * 4.6);
  const other = Math.sin(clock * 5.9 + 1);
  const head = -Math.min(300, one.tall * 0.56) * up;
  return (
    fill(
      `M-520 20Q-430 -40 -330 -36Q${-250 - 30 * push} ${-110 - 70 * push} -170 ${-90 + head * 0.4}Q-110 ${head - 30} -10 ${head - 36 + 12 * other}Q90 ${head - 20} 150 ${-90 + head * 0.4}Q${250 + 30 * other} ${-120 - 80 * other} 330 -40Q440 -34 520 20Q300 48 0 44T-520 20Z`,
      CLOTH,
    ) +
    fill(
      `M-10 ${head - 36 + 12 * other}Q90 ${head - 20} 150 ${-90 + head * 0.4}Q${250 + 30 * other} ${-120 - 80 * other} 330 -40Q440 -34 520 20Q300 48 60 46Q120 -60 -10 ${head - 36 + 12 * other}Z`,
      shade(CLOTH, 0.16),
    ) +
    line(
      `M-90 ${head * 0.7}Q-120 -60 -200 10M40 ${head * 0.7}Q20 -60 60 20M150 -110Q190 -50 260 6M-300 -50Q-330 -10 -390 12`,
      shade(CLOTH, 0.34),
      7,
    ) +
    line('M-440 -60L-200 24M250 34L520 -70', '#8A5A34', 13)
  );
}

export function tenting(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const stands =
    !/\b(?:tr(?:y|ies|ied|ying)|attempt\w*|struggl\w*|fail\w*|collaps\w*|falls?|folds?|crash\w*|can['’]?t|blows?|fight\w*)\b/.test(
      told,
    );
  const up = from(0.02, 0.24);
  const proud = from(0.26, 0.34);
  const sways = stands ? 0 : Math.max(0, time - 0.36) * 3.4;
  const falls = stands ? 0 : Math.min(1, Math.max(0, (time - 0.47) / 0.09)) ** 2;
  const high = mix(330, Math.max(620, one.tall * 1.16), up) * (1 - 0.7 * falls);
  const lean = (0.14 * Math.sin(clock * 6) * Math.min(1, sways * 3) + 0.3 * falls) * (stands ? 0 : 1);
  const { behind, before } = tent(high, lean, clock);
  const under = falls >= 1;
  const out = from(0.78, 0.88);
  const body = one.draw({
    y: 24,
    hands:
      proud < 0.5 && one.isPerson
        ? [
            [70, -high + 60],
            [-50, -high + 90],
          ]
        : undefined,
    pose:
      falls > 0
        ? {
            face: 'scream',
            arms: [
              [150, 170],
              [-150, -170],
            ],
          }
        : sways > 0.2
          ? {
              face: 'shocked',
              nod: -12,
              arms: [
                [120, 160],
                [-120, -160],
              ],
            }
          : proud > 0.4
            ? { ...postures.hips(), face: 'smirk', gaze: 0.4 }
            : { face: 'squeeze', nod: -8, lean: 4 * Math.sin(clock * 5) },
  });
  // In the end their head comes out of it.
  const peeks =
    under && out > 0.02
      ? `<g clip-path="${clipTo('M-600 -900H600V6H-600Z')}">${one.draw({
          x: 40,
          y: one.tall * mix(1, 0.62, out),
          isAloft: true,
          pose: { face: stands ? 'glad' : 'guilty', gaze: 0.7 * Math.sin(clock * 2), nod: 4 },
        })}</g>` +
        fill('M-160 -40Q-60 10 40 4Q150 6 250 -44Q330 -30 380 30Q60 70 -260 34Q-220 -30 -160 -40Z', shade(CLOTH, -0.05))
      : '';
  const family = to.length ? to : [extra('a little girl'), extra('a boy')];
  const xs = isUpright(scene) ? [-380, 380] : [-620, 610, -760, 750];
  return shown(
    { ...scene, others: [] },
    onlookers(
      { ...scene, others: [...family] },
      {
        xs: xs.slice(0, Math.max(2, Math.min(4, family.length))),
        y: -40,
        scale: 0.92,
        who: i => family[i % family.length]!,
        how: stands ? 'cheer' : 'laugh',
        part: stands ? from(0.4, 0.5) : from(0.5, 0.6),
      },
    ) +
      (under ? heap(clock, one, 1 - 0.75 * out) + peeks : behind + body + before) +
      puffs(clock, 300, 10, under ? 1 - from(0.56, 0.72) : 0, { far: 260, size: 46 }) +
      puffs(clock + 0.4, -100, 10, under ? 1 - from(0.56, 0.72) : 0, { far: 300, size: 46 }),
    { left: isUpright(scene) ? -470 : -700, right: isUpright(scene) ? 470 : 700, top: -740, low: 110 },
  );
}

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
            const lick = Math.sin(clock * (9 + side) + side * 2 + n);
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
  const isTale = TALES.test(told);
  const isSong = SONG.test(told);
  const half = Math.ceil(all.length / 2);
  const room = isUpright(scene) ? 150 : 190;
  const jolt = isTale ? Math.max(0, Math.sin((time - 0.55) * 9)) * Number(time > 0.55) : 0;
  const people = all.map((one, i) => {
    const side = i % 2 ? 1 : -1;
    const row = Math.floor(i / 2);
    const x = side * ((isUpright(scene) ? 210 : 270) + row * room);
    const y = -96 + (half > 1 ? (row ? -34 : 14) : 0);
    const tells = i === 0 && (isTale || isSong || /\b(?:tell|tells|telling|stor\w+|say\w*|talk\w*)\b/.test(told));
    const size = one.isPerson ? 1 : Math.min(1.2, 300 / one.tall);
    const strum = Math.sin(clock * 9);
    const sleeps = /\b(?:asleep|sleep\w*)\b/.test(one.told);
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
        const own = (clock * 0.42 + i / 5) % 1;
        return place(
          line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
            disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
            disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
          { x: -190 + i * 40 + 30 * Math.sin(own * 9), y: -430 - 230 * own, scale: 1.3 },
        );
      })
    : '';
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
