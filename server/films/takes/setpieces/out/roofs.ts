import { shade } from '../../../../../assets/src/lib/colour';
import { beam } from '../../../../../assets/src/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { clockOf, isUpright, shown } from '../kit';

/** High above the town, with one's legs over the edge: on a wall before us, or with one's back to us where the sun goes down. */

const MUSIC = /\b(?:headphones?|earphones?|earbuds?|music|song|walkman)\b/;
const FOOD =
  /\b(?:eat\w*|lunch|dinner|sandwich\w*|noodles?|pizza|breakfast|snack\w*|ice cream|peach\w*|food|burger\w*)\b/;
const SAD = /\b(?:sad\w*|lonely|alone|cry\w*|tears?|broken|melanchol\w*|lost|miss\w*)\b/;
const LEANS =
  /\b(?:lean\w*|rest\w*|lays?|puts?) (?:\p{L}+ ){0,2}heads?\b|\bshoulders?\b|\bcuddl\w*|\bin love\b|\bcouple\b|\blovers?\b/u;

const WALL = (clock: number, isNight: boolean) =>
  rect(-1700, -196, 3400, 50, '#E4DCE0') +
  rect(-1700, -146, 3400, 18, '#5E4A5A') +
  rect(-1700, -128, 3400, 700, beam(['#A8604E', '#5E3444'], 0, -122, 0, 260)) +
  times(26, i =>
    rect(-1600 + i * 128 + (i % 2) * 40, -92 + ((i * 53) % 4) * 46, 74, 24, '#C87A5E', 4, { opacity: 0.6 }),
  ) +
  (isNight ? shine(420 + 3 * Math.sin(clock), 60, 300, '#FFB84A', 0.16) : '');

const cord = (a: Point, b: Point) => {
  const low: Point = [(a[0] + b[0]) / 2, Math.max(a[1], b[1]) + 170];
  return (
    disc(a[0] + 34, a[1] + 6, 14, '#2A2C38') +
    disc(b[0] - 34, b[1] + 6, 14, '#2A2C38') +
    line(
      `M${a[0] + 34} ${a[1] + 12}Q${a[0] + 60} ${low[1] - 20} ${low[0]} ${low[1]}Q${b[0] - 60} ${low[1] - 20} ${b[0] - 34} ${b[1] + 12}`,
      '#F4F4F8',
      7,
    )
  );
};

/** A girder on a rope, and the streets far below it. */
const BEAM = (clock: number) =>
  rect(-1700, -182, 3400, 30, '#C8603A') +
  rect(-1700, -152, 3400, 44, '#8A3A28') +
  rect(-1700, -108, 3400, 26, '#B8502E') +
  times(24, i => disc(-1600 + i * 140, -168, 6, '#5E2418') + disc(-1600 + i * 140, -96, 6, '#5E2418')) +
  [-620, 620].map(x => line(`M${x} -182L${x * 0.4 + 6 * Math.sin(clock)} -1400`, '#3A3E50', 9)).join('') +
  // One sees how high that is.
  times(11, i => {
    const [x, high] = [-900 + i * 180, 90 + ((i * 67) % 5) * 34];
    return rect(x, 250 - high, 120, 700, i % 2 ? '#6A7AA8' : '#5A6A98', 0, { opacity: 0.55 });
  });

export function ledging(scene: Scene): Shown {
  const { by, to, what, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const sitters = [...by, ...to].slice(0, 3);
  const isMusic = MUSIC.test(told);
  const isFood = FOOD.test(told);
  const isSad = SAD.test(told);
  const leans = sitters.length > 1 && LEANS.test(told) ? from(0.34, 0.58) : 0;
  const gap = mix(250, 190, leans);
  const size = sitters.length > 1 ? 1.16 : 1.3;
  const beats = Math.sin(clock * 5);
  const bite = Math.max(0, Math.sin(clock * 2.4));
  const heads: Point[] = [];
  const people = sitters.map((one, i) => {
    const x = (i - (sitters.length - 1) / 2) * gap;
    const side = i && i === sitters.length - 1 ? -1 : 1;
    const high = one.isPerson ? size : Math.min(1.5, 330 / one.tall);
    const mouth: Point = [x + side * 34, -182 - 290 * one.high * high];
    const dinner: Point = [mix(x + side * 96, mouth[0], bite), mix(-330, mouth[1], bite)];
    const seen = one.act({
      x,
      y: one.isPerson ? -212 : -178,
      flip: side < 0,
      scale: high,
      isAloft: true,
      as: one.isPerson ? undefined : { gait: 'sit' },
      hands: isFood && one.isPerson ? [dinner, undefined] : undefined,
      pose: {
        isAloft: true,
        // Their legs hang over the edge, and swing.
        legs: [
          [82, 4 + 9 * Math.sin(clock * 2.1 + i)],
          [72, -6 - 9 * Math.sin(clock * 2.1 + i)],
        ],
        arms: [
          [30, 40],
          [-30, -14],
        ],
        lean: (side > 0 ? 1 : 1) * (leans * (i ? 9 : 2)) + (isMusic ? 2 * beats : 0),
        nod: leans * (i ? 20 : 6) + (isMusic ? 5 * Math.max(0, beats) : 2 * Math.sin(clock * 1.3 + i)),
        gaze: leans > 0.4 ? 0.4 : isSad ? 0.7 : 0.5 * Math.sin(clock * 0.8 + i),
        face: isSad
          ? 'sorrow'
          : leans > 0.5
            ? i
              ? 'shut'
              : 'tender'
            : isMusic
              ? 'shut'
              : isFood && bite > 0.7
                ? 'squeeze'
                : 'glad',
        wind: 0.34 + 0.1 * Math.sin(clock * 2),
        wave: clock,
      },
    });
    heads.push(seen.head);
    const meal = isFood
      ? place(propOf(what?.thing ?? { name: 'sandwich' }, 74), { x: dinner[0], y: dinner[1] + 26, turn: -10 * bite })
      : '';
    return seen.drawing + meal;
  });
  const notes = isMusic
    ? times(4, i => {
        const own = (clock * 0.4 + i / 4) % 1;
        return place(
          line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
            disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
            disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
          { x: (i - 1.5) * 120 + 24 * Math.sin(own * 9), y: -640 - 170 * own, scale: 1.2 },
        );
      })
    : '';
  // "Cherry petals flying past"
  const airy = /\b(?:petals?|blossoms?|leaves|feathers?)\b/.test(told)
    ? many(26, 5, ({ between }, i) => {
        const own = (clock * between(0.16, 0.3) + between(0, 1)) % 1;
        return place(fill('M0 -14Q15 -4 0 14Q-15 -4 0 -14Z', i % 3 ? '#FFB4CC' : '#FFDCE8'), {
          x: -760 + 1500 * own,
          y: between(-820, 40) + 60 * Math.sin(own * 9 + i),
          turn: 400 * own + i * 40,
        });
      })
    : '';
  const [one, other] = heads;
  return shown(
    { ...scene, others: [] },
    (/\b(?:beam|girder|crane|scaffold\w*)\b/.test(told) ? BEAM(clock) : WALL(clock, isNight)) +
      people.join('') +
      (isMusic && one && other ? cord(one, other) : '') +
      notes +
      airy,
    { left: isUpright(scene) ? -330 : -500, right: isUpright(scene) ? 330 : 500, top: isMusic ? -790 : -690, low: 40 },
  );
}

const SKYLINE = (wide: number, low: number, tone: string, lit: string, seed: number, high: number) =>
  many(22, seed, ({ between }, i) => {
    const [w, h] = [between(70, 130), between(0.3, 1) * high];
    const x = -wide * 1.15 + (i * wide * 2.3) / 21;
    return (
      rect(x - w / 2, low - h, w, h + 40, tone) +
      times(Math.floor(h / 46), row =>
        (row * 7 + i * 3) % 3
          ? rect(x - w * 0.3, low - h + 16 + row * 46, 14, 18, lit, 2) +
            (w > 90 ? rect(x + w * 0.12, low - h + 16 + row * 46, 14, 18, lit, 2) : '')
          : '',
      )
    );
  });

/** Day after day it does that, and one can't look away. */
export function sundown(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = `${beat.told} ${scene.place}`;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const isRise = /\b(?:sunrise|dawn|come[s]? up|coming up|rises?|rising)\b/.test(beat.told ?? '');
  const isSea = /\b(?:sea|ocean|beach|shore|pier|dock|lake|boat|coast|cliff|harbou?r|island|jetty)\b/.test(told);
  const isTown = /\b(?:roof\w*|city|town|balcony|school|skyscraper|building)\b/.test(told);
  const part = isRise ? 1 - time : time;

  const horizon = high * (isTall ? 0.14 : 0.2);
  const r = high * (isTall ? 0.22 : 0.3);
  const sun: Point = [0, mix(horizon - r * 1.25, horizon + r * 0.3, part)];
  const dusk = part;
  const sky = beam([dusk > 0.6 ? '#3A2A6E' : '#5A4A9A', '#E8628A', '#FFA04A', '#FFE08A'], 0, -high, 0, horizon);
  const sitters = [...by, ...to].slice(0, 5);
  const seat = high * (isTall ? 0.62 : 0.6);
  const size = Math.min((high * (isTall ? 0.86 : 1.1)) / 430, (wide * 1.6) / Math.max(2, sitters.length) / 200);
  const gap = 196 * size;
  const close = sitters.length === 2 ? Math.min(1, Math.max(0, (time - 0.45) / 0.25)) : 0;
  const people = sitters.map((one: Player, i) => {
    const x = (i - (sitters.length - 1) / 2) * (gap - 46 * size * close);
    const side = i * 2 < sitters.length - 1 ? 1 : -1;
    return one.draw({
      x,
      // Below that one doesn't see them.
      y: seat + (one.isPerson ? 196 * one.high * size : 30),
      scale: one.isPerson ? size : size * Math.min(1.2, 230 / one.tall),
      flip: side < 0,
      isAloft: true,
      as: one.isPerson ? undefined : { gait: 'sit' },
      pose: {
        isBehind: true,
        lean: side * side * (3 + 6 * close),
        nod: 3 + (i ? 15 : 7) * close,
        arms:
          close && i === 0
            ? [
                [70 * close, 84 * close],
                [-22, -10],
              ]
            : [
                [24, 8],
                [-24, -8],
              ],
        wind: 0.16 + 0.06 * Math.sin(now * 2),
        wave: now,
      },
    });
  });
  const glitter = isSea
    ? rect(-1700, horizon, 3400, 1200, beam(['#F08A5A', '#8A4A8A', '#3A2A5E'], 0, horizon, 0, high)) +
      times(13, i => {
        const y = horizon + 12 + i * i * 3.2;
        const w = (r * 0.9 - i * 5 + 26 * Math.sin(now * 2.4 + i * 1.7)) * (1 + i * 0.04);
        return rect(-w + 14 * Math.sin(now * 1.7 + i), y, w * 2, 7 + i * 0.7, '#FFE9A8', 4, {
          opacity: 0.75 - i * 0.035,
        });
      })
    : isTown
      ? SKYLINE(wide, horizon + 40, '#8A3E78', '#FFD88A', 3, high * 0.42) +
        rect(-1700, horizon + 30, 3400, 1200, '#6A2E6A') +
        SKYLINE(wide, horizon + high * 0.3, '#4E2458', '#FFC06A', 8, high * 0.34) +
        rect(-1700, horizon + high * 0.28, 3400, 1200, '#4E2458')
      : [
          ['#A84A78', 0, 90],
          ['#7A3468', 60, 130],
          ['#522452', 150, 110],
        ]
          .map(([colour, y, up], i) =>
            fill(
              `M-1700 1400V${horizon + Number(y)}Q${-700 + i * 260} ${horizon + Number(y) - Number(up)} ${-100 + i * 120} ${horizon + Number(y) + 20}T1700 ${horizon + Number(y) - 30}V1400Z`,
              colour as string,
            ),
          )
          .join('');
  const ledge = isTown
    ? rect(-1700, seat - 8, 3400, 34, '#6E4A7A') +
      rect(-1700, seat + 26, 3400, 900, beam(['#3E2248', '#1E1028'], 0, seat, 0, high))
    : isSea && /\b(?:pier|dock|jetty|boat)\b/.test(told)
      ? rect(-1700, seat - 6, 3400, 900, '#4A2A3E') +
        times(24, i => line(`M${-1600 + i * 140} ${seat - 4}L${-2300 + i * 200} ${high + 90}`, '#2E1828', 6))
      : fill(
          `M-1700 1400V${seat + 60}Q-500 ${seat - 30} 0 ${seat - 16}T1700 ${seat + 50}V1400Z`,
          isSea ? '#8A5A5E' : '#341C3C',
        ) +
        (isSea
          ? ''
          : times(34, i =>
              line(
                `M${-wide * 1.1 + i * wide * 0.066} ${seat + 26 + 12 * Math.cos(i)}q${6 * Math.sin(now * 2 + i)} -26 ${10 * Math.sin(now * 2 + i) + 4} ${-40 - (i % 3) * 12}`,
                '#341C3C',
                8,
              ),
            ));
  const birds = times(4, i => {
    const x = -wide * 0.8 + ((now * 40 + i * 130) % (wide * 1.8));
    const beat2 = 9 * Math.sin(now * 7 + i);
    return line(
      `M${x - 22} ${-high * 0.5 + i * 26 - beat2}Q${x - 8} ${-high * 0.5 + i * 26 - 6} ${x} ${-high * 0.5 + i * 26}Q${x + 8} ${-high * 0.5 + i * 26 - 6} ${x + 22} ${-high * 0.5 + i * 26 - beat2}`,
      '#4A2450',
      5,
    );
  });
  const drawing =
    rect(-1700, -1700, 3400, 3400, sky) +
    (dusk > 0.55 ? starlight(50, -high * 0.3, { time, top: -high, wide: wide * 1.1 }) : '') +
    shine(sun[0], sun[1], r * 2.4, '#FFD070', 0.6) +
    disc(sun[0], sun[1], r, dusk > 0.5 ? '#FFE48A' : '#FFF3B8') +
    glitter +
    birds +
    people.join('') +
    ledge;
  return whole(drawing, time, 0.05, shine(0, horizon, high * 0.9, shade('#FFB060', 0.1), 0.24));
}
