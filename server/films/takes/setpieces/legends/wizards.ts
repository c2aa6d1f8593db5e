import { mix as blend } from '../../../../../assets/src/lib/colour';
import { isWinged } from '../../deeds/animals/bodies';
import { dressed } from '../../dressing';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, playerOf, propOf, type Scene, type Shown } from '../../stage';
import { weapon } from '../../weapons';
import { clockOf, isUpright } from '../kit';
import { butterfly } from './blades';

/** What befalls those who are wise: beards with a will of their own, glasses that are gone, and umbrellas. */

const TONES = ['#FF9A3E', '#5AB4FF', '#FF6FA8', '#FFD84A', '#B07AFF', '#6EDC8A'];

/** Their face without a beard, so that another one can be drawn there. */
function shaven(one: Player): Player {
  const face = one.look?.described;
  return face
    ? playerOf({ ...one, look: { ...one.look!, described: { ...face, look: { ...face.look, beard: undefined } } } })
    : one;
}

/** So near that one sees from their chest upwards. */
const near = (isUp: boolean, time: number, y = -430) => ({
  x: 0,
  y,
  zoom: (isUp ? 2.3 : 1.5) * (1 + 0.07 * time),
  isExact: true,
});

const CASTS = /\b(?:spells?|magic|wand|casts?|potion|trick)\b/i;
const NOODLES = /\b(?:spaghetti|noodles?|pasta|ramen)\b/i;

/** In, in, and out: and what was a beard is something else. */
export function bearded(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const isSpell = CASTS.test(told) && !/\bsneez/i.test(told);
  const [draws, out, after] = [from(0.06, 0.34), from(0.36, 0.4), from(0.5, 0.58)];
  const blow = out * (1 - after);
  const one = by[0]!;
  const size = (1.18 * 520) / one.tall;
  const wand: Point = [150 - 30 * draws, -560 - 40 * draws + 60 * blow];
  const put = {
    y: 20,
    scale: size,
    hands: isSpell ? ([wand, undefined] as const) : undefined,
    holds: isSpell ? ([held({ name: 'magicwand' }, { turn: mix(-10, -50, draws) }), undefined] as const) : undefined,
    pose: {
      gaze: 0.25,
      nod: isSpell ? 4 : -15 * draws * (1 - out) + 15 * blow - 3 * after,
      lean: isSpell ? 0 : -6 * draws * (1 - out) + 9 * blow,
      face:
        after > 0.4
          ? from(0.78, 0.84) > 0.5
            ? ('laugh' as const)
            : ('surprise' as const)
          : out > 0.2
            ? isSpell
              ? ('shocked' as const)
              : ('squeeze' as const)
            : draws > 0.35 && !isSpell
              ? ('yawn' as const)
              : ('calm' as const),
      ...(!isSpell && {
        arms: [
          [mix(16, 50, draws), mix(10, 120, draws)],
          [mix(-16, -50, draws), mix(-10, -120, draws)],
        ] as const,
      }),
      wind: 0.1,
      wave: clock,
    },
  };
  const seen = shaven(one).act(put);
  const [hx, hy] = seen.head;
  const chin: Point = [hx + 6, hy + 40];
  const hair = one.look?.described?.hairColour ?? '#F2EEE6';
  const tone = /^#(?:[0-6])/i.test(hair) && one.look?.described?.look?.beard ? hair : blend(hair, '#F6F2EA', 0.75);
  const sway = 9 * Math.sin(clock * 2) + 60 * blow;
  const stays = 1 - out;
  const long = 250;
  const shape = `M${chin[0] - 48} ${chin[1] - 34}C${chin[0] - 74} ${chin[1] + 60} ${chin[0] - 62 + sway * 0.4} ${chin[1] + 170} ${chin[0] + sway} ${chin[1] + long}C${chin[0] + 62 + sway * 0.4} ${chin[1] + 170} ${chin[0] + 74} ${chin[1] + 60} ${chin[0] + 48} ${chin[1] - 34}Q${chin[0] + 30} ${chin[1] - 6} ${chin[0]} ${chin[1] - 12}Q${chin[0] - 30} ${chin[1] - 6} ${chin[0] - 48} ${chin[1] - 34}Z`;
  const beard =
    stays > 0.4
      ? fill(shape, tone) +
        times(7, i => {
          const x = (i - 3) * 15;
          return line(
            `M${chin[0] + x} ${chin[1] + 16}Q${chin[0] + x * 1.3 + sway * 0.4} ${chin[1] + 110} ${chin[0] + x * 0.5 + sway * 0.8} ${chin[1] + 205 - Math.abs(x)}`,
            blend(tone, '#8A8298', 0.4),
            4,
          );
        }) +
        line(
          `M${chin[0] - 40} ${chin[1] - 22}Q${chin[0] - 14} ${chin[1] - 36} ${chin[0]} ${chin[1] - 24}Q${chin[0] + 14} ${chin[1] - 36} ${chin[0] + 40} ${chin[1] - 22}`,
          blend(tone, '#FFFFFF', 0.5),
          15,
        )
      : '';
  const goal = to[0] ?? what;
  const flies = !goal || isWinged(goal) || /butterfl|bird|bee|bat|moth|dove/i.test(told);
  const gone = from(0.38, 0.98);
  const spot = (i: number, between: (a: number, b: number) => number): Point => {
    const down = ((i * 0.618) % 1) * long * 0.9;
    const half = 56 * (1 - down / long / 1.2);
    return [chin[0] + between(-half, half), chin[1] + down];
  };
  const own = (i: number, scale: number, turn: number) =>
    !goal || /butterfl/.test(goal.name)
      ? place(butterfly(clock * 13 + i, goal?.thing?.colour ?? TONES[i % TONES.length]!), { scale: scale * 0.9, turn })
      : goal.draw({
          scale: (scale * 84) / Math.max(goal.tall, goal.wide),
          y: 40 * scale,
          isAloft: true,
          turn,
          as: { gait: 'run', phase: (clock * 2 + i * 0.3) % 1 },
        });
  const flock =
    out > 0
      ? many(30, 9, ({ between }, i) => {
          const [x, y] = spot(i, between);
          const a = between(0, 6.283);
          const far = (i < 5 ? 190 : between(150, 560)) * gone ** 0.7;
          return place(own(i, mix(0.5, between(0.75, 1.25), gone), 24 * Math.sin(clock * 3 + i)), {
            x: x + Math.cos(a + clock * 0.4) * far + 20 * Math.sin(clock * 2.2 + i * 2),
            y: y - 190 * gone ** 0.8 + Math.sin(a + clock * 0.4) * far * 0.8,
          });
        }) +
        // One of them likes his nose.
        (from(0.7, 0.78) > 0
          ? place(own(2, 0.72, -12), {
              x: mix(hx + 250, hx + 16, from(0.7, 0.8)),
              y: mix(hy - 190, hy + 8, from(0.7, 0.8)),
            })
          : '')
      : '';
  const noodles =
    out > 0.3
      ? times(17, i => {
          const x = (i - 8) * 6.6;
          const swing = 14 * Math.sin(clock * 3 + i * 0.7) + sway * 0.5;
          return line(
            `M${chin[0] + x} ${chin[1] - 26 + Math.abs(x) * 0.1}C${chin[0] + x * 1.9 + swing} ${chin[1] + 60} ${chin[0] + x * 0.8 - swing} ${chin[1] + 130} ${chin[0] + x * 1.5 + swing} ${chin[1] + 196 + (i % 4) * 22}`,
            i % 3 ? '#F6D478' : '#E8B84E',
            11,
          );
        }) +
        [0, 1, 2]
          .map(
            i =>
              disc(
                chin[0] + [-34, 30, -8][i]! + 5 * Math.sin(clock * 3 + i),
                chin[1] + [36, 84, 142][i]!,
                22,
                '#8A4A2E',
              ) +
              disc(
                chin[0] + [-38, 24, -14][i]! + 5 * Math.sin(clock * 3 + i),
                chin[1] + [26, 74, 132][i]!,
                12,
                '#D8342E',
                7,
              ),
          )
          .join('')
      : '';
  const things =
    out > 0.3
      ? many(26, 4, ({ between }, i) => {
          const [x, y] = spot(i, between);
          return place(own(i, 0.95, 12 * Math.sin(clock * 3 + i)), { x, y: y + 6 * Math.sin(clock * 4 + i) });
        })
      : '';
  const puff = many(out > 0 ? 18 : 0, 3, ({ between }, i) => {
    const part = from(0.37, 0.56);
    const a = between(0, 6.283);
    return disc(
      chin[0] + Math.cos(a) * 190 * part,
      chin[1] + 90 + Math.sin(a) * 190 * part,
      60 * (1 - part),
      i % 2 ? '#FFFFFF' : '#E6D8FF',
      undefined,
      { opacity: 0.85 * (1 - part) },
    );
  });
  return {
    drawing:
      seen.drawing +
      beard +
      (NOODLES.test(told) ? noodles : flies ? '' : things) +
      puff +
      (flies && !NOODLES.test(told) ? flock : ''),
    glow:
      shine(chin[0], chin[1] + 80, 420, '#FFE9C8', 0.8 * blow + 0.18 * after) +
      (isSpell ? shine(wand[0], wand[1] - 60, 90 + 120 * blow, '#BFA8FF', 0.8) : ''),
    view: near(isUp, scene.time, hy + 110),
    isAlone: true,
  };
}

/** Wherever they look, it is where nobody looks. */
export function overlooked(scene: Scene): Shown {
  const { by, what, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const thing = what?.thing ?? { name: 'spectacles' as const };
  const one = playerOf(dressed(by[0]!, thing.name, false));
  const size = (1.14 * 520) / one.tall;
  const top = -236;
  const [lifts, asks] = [from(0.26, 0.36) * (1 - from(0.5, 0.58)), from(0.66, 0.74)];
  const looks = Math.sin(clock * 2.1);
  const pile: Point = [isUp ? 170 : 250, top];
  const book = (x: number, y: number, tone: string, w = 150, turn = 0) =>
    place(rect(-w / 2, -36, w, 36, tone, 6) + rect(-w / 2 + 8, -27, w - 8, 18, '#F6EEDC', 4), { x, y, turn });
  const isEar = /\bear\b/i.test(told);
  const seen = one.act({
    y: 14,
    scale: size,
    hands:
      asks > 0.3
        ? [
            [96, -330],
            [-118, -330],
          ]
        : lifts > 0.05
          ? [
              [pile[0] - 50, pile[1] - 60 - 90 * lifts],
              [-90, top - 16],
            ]
          : [
              [110 + 46 * looks, top - 18],
              [-100 + 46 * looks, top - 18],
            ],
    pose: {
      gaze: asks > 0.3 ? 0.1 : lifts > 0.3 ? 0.8 : 0.7 * looks,
      nod: asks > 0.3 ? -4 : 15,
      face: asks > 0.3 ? 'puzzled' : 'squeeze',
      lean: asks > 0.3 ? 0 : 7,
      gestures: asks > 0.3 ? ['open', 'open'] : ['flat', 'flat'],
    },
  });
  const [hx, hy] = seen.head;
  const isHat = one.look?.described?.wear?.some(each => /hat/i.test(each)) ?? false;
  const on: Point = isEar ? [hx - 42, hy - 4] : [hx + 2, hy - (isHat ? 66 : 52)];
  const worn = place(propOf(thing, isEar ? 110 : thing.name === 'spectacles' ? 40 : 84), {
    x: on[0],
    y: on[1] + 20,
    turn: isEar ? 70 : -5 + seen.head[0] * 0.04,
  });
  const glint = Math.max(0, Math.sin(clock * 3.4)) ** 4;
  const desk =
    rect(-900, top, 1800, 900, '#6A4030') +
    rect(-900, top - 6, 1800, 44, '#8E5A3C', 8) +
    times(8, i => rect(-880 + i * 220, top + 70, 200, 800, '#58342A', 8));
  const books =
    book(pile[0], pile[1], '#3E6AA8', 170) +
    book(pile[0] + 8, pile[1] - 36, '#A83A4A', 150) +
    book(pile[0] - 4 - 20 * lifts, pile[1] - 72 - 110 * lifts, '#3E8A5A', 140, -14 * lifts) +
    book(isUp ? -210 : -330, top, '#7A4AA0', 150) +
    place(propOf({ name: 'candle' }, 130), { x: isUp ? -230 : -350, y: top - 34 });
  const marks = times(3, i => {
    const own = (clock * 0.5 + i / 3) % 1;
    return asks > 0.4
      ? line(
          `M${hx + (i - 1) * 150 - 14} ${hy - 130 - 70 * own}q2 -30 24 -26q26 8 6 32q-12 10 -10 24M${hx + (i - 1) * 150 + 6} ${hy - 78 - 70 * own}v1`,
          '#FFF2C8',
          11,
          { opacity: 1 - own },
        )
      : '';
  });
  return {
    drawing: seen.drawing + worn + desk + books + marks,
    glow:
      shine(on[0] + 24, on[1], 90, '#FFFFFF', 0.9 * glint) + shine(isUp ? -230 : -350, top - 150, 210, '#FFC46A', 0.6),
    view: near(isUp, scene.time, -372),
    isAlone: true,
  };
}

/** It's shut, and it stays shut; and nobody has ever been so wet. */
export function jammed(scene: Scene): Shown {
  const { by, what, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const isMage = /wizard|witch|mage|sorcer|magician/.test(one.noun);
  const size = (isUp ? 1.3 : 1.12) * (520 / one.tall);
  const tall = one.tall * size;
  const [shakes, taps, up] = [
    from(0.3, 0.36) * (1 - from(0.5, 0.54)),
    isMage ? from(0.52, 0.56) * (1 - from(0.7, 0.73)) : 0,
    from(0.74, 0.82),
  ];
  const pulls = Math.max(0, Math.sin(clock * 7)) * (1 - shakes) * (1 - taps) * (1 - up);
  const grip: Point = [mix(70, 60, up), mix(-tall * 0.5, -tall * 0.9, up) + 18 * shakes * Math.sin(clock * 30)];
  const turn = mix(mix(22, 4, up), 0, taps) + 34 * shakes * Math.sin(clock * 24);
  const a = (turn * Math.PI) / 180;
  const slide: Point = [grip[0] + Math.sin(a) * (60 + 90 * pulls), grip[1] - Math.cos(a) * (60 + 90 * pulls)];
  const wand: Point = [-tall * 0.16, -tall * 0.66 + 20 * Math.sin(clock * 9)];
  const tone = what?.thing?.colour ?? '#E0343E';
  const seen = one.act({
    x: isUp ? -30 : -40,
    y: 40,
    scale: size,
    hands: [grip, taps > 0.3 ? wand : up > 0.3 ? undefined : slide],
    holds: [undefined, taps > 0.3 ? held({ name: 'magicwand' }, { turn: 50 }) : undefined],
    pose: {
      face: up > 0.5 ? 'sorrow' : taps > 0.3 ? 'stern' : shakes > 0.3 ? 'furious' : 'squeeze',
      gaze: up > 0.5 ? 0 : 0.7,
      nod: up > 0.5 ? 6 : 10,
      lean: (up > 0.5 ? 0 : 5) + 7 * pulls,
      legs: [
        [14 + 10 * pulls, 6],
        [-14 - 8 * pulls, -10],
      ],
      wind: 0.3,
      wave: clock,
    },
  });
  const brolly = place(weapon('umbrella', tone), { x: seen.far[0], y: seen.far[1], scale: (1.45 * tall) / 520, turn });
  const fizz =
    taps > 0.3
      ? times(9, i => {
          const own = (clock * 1.4 + i / 9) % 1;
          return place(fill('M0 -16L4 -4L16 0L4 4L0 16L-4 4L-16 0L-4 -4Z', i % 2 ? '#FFE9A8' : '#C8A8FF'), {
            x: grip[0] + Math.cos(i * 2.3) * 140 * own,
            y: grip[1] - 170 + Math.sin(i * 2.3) * 130 * own,
            scale: 1.8 * (1 - own),
          });
        })
      : '';
  const rain = many(130, 5, ({ between }) => {
    const own = (clock * between(1.2, 1.8) + between(0, 1)) % 1;
    const x = between(-900, 900);
    return line(`M${x - 40 * own} ${-1500 + 1640 * own}l-9 52`, '#CFE4F6', 4, { opacity: 0.55 });
  });
  const puddle =
    disc(0, 56, 330, '#6E9AC0', 40, { opacity: 0.75 }) +
    times(7, i => {
      const own = (clock * 1.6 + i / 7) % 1;
      return `<ellipse cx="${-230 + i * 76}" cy="${48 + (i % 3) * 12}" rx="${(46 * own).toFixed(0)}" ry="${(9 * own).toFixed(0)}" fill="none" stroke="#E6F4FF" stroke-width="4" opacity="${(1 - own).toFixed(2)}"/>`;
    });
  const drips = times(8, i => {
    const own = (clock * 1.3 + i / 8) % 1;
    return disc(seen.head[0] - 70 + i * 20, seen.head[1] - 30 + 260 * own ** 2, 6, '#BFE0F8', 10, { opacity: 1 - own });
  });
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#1E2E50', 0, { opacity: 0.34 }) +
      puddle +
      seen.drawing +
      brolly +
      drips +
      fizz +
      rain,
    view: { x: 0, y: isUp ? -400 : -330, zoom: (isUp ? 1.45 : 1.16) * (1 + 0.06 * scene.time), isExact: true },
    isAlone: true,
  };
}
