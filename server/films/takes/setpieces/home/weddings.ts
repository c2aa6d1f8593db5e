import { shade } from '../../../../../assets/src/lib/colour';
import { disc, fill, flame, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, confetti, extra, going, isUpright, onlookers, passerby } from '../kit';
import { near } from './furnishings';

/** What comes after "yes": out of the church and away, a table under trees, or all of it where nothing weighs anything. */

const WED = /\b(?:bride|groom|bridegroom|dress|gown)\b/i;
const wedded = (one: Player | undefined, isHer: boolean): Player =>
  one && WED.test(one.told) ? one : extra(isHer ? 'a bride' : 'a groom in a black suit');
const pairOf = (named: readonly Player[]): readonly [Player, Player] => {
  const her = named.find(one => /\bbride\b/i.test(one.told));
  const him = named.find(one => one !== her && /\bgroom\b/i.test(one.told));
  return [wedded(her, true), wedded(him, false)];
};

const tower = (clock: number) =>
  rect(-330, -560, 660, 640, '#E8DCC6', 4) +
  times(7, row =>
    times(6, i =>
      rect(-316 + i * 108 - (row % 2) * 40, -548 + row * 86, 96, 76, (row + i) % 3 ? '#E2D4BA' : '#EEE4D0', 5),
    ),
  ) +
  fill('M-370 -550L0 -800L370 -550Z', '#9A5A4A') +
  rect(-84, -1040, 168, 320, '#E8DCC6') +
  fill('M-110 -1030L0 -1260L110 -1030Z', '#9A5A4A') +
  line('M0 -1260V-1330M-26 -1304H26', '#F0C860', 11) +
  place(fill('M-42 66Q-32 40 -30 10Q-26 -24 0 -26Q26 -24 30 10Q32 40 42 66Z', '#E8B43A'), {
    y: -960,
    turn: 24 * Math.sin(clock * 5),
  }) +
  fill('M-128 84V-250Q-110 -400 0 -430Q110 -400 128 -250V84Z', '#5A3A2C') +
  fill('M-106 84V-244Q-92 -374 0 -402Q92 -374 106 -244V84Z', '#FFE6A8') +
  fill('M-128 84V-250L-210 -220V110Z', '#8A5238') +
  fill('M128 84V-250L210 -220V110Z', '#7A4630') +
  [-230, 230]
    .map(
      x =>
        disc(x, -330, 54, '#6AA8D8') +
        disc(x, -330, 54, 'none', 54, { stroke: '#C8B898', strokeWidth: 11 }) +
        line(`M${x} -384V-276M${x - 54} -330H${x + 54}`, '#C8B898', 7),
    )
    .join('');

/** Through the open door, down the steps and towards us. */
export function churchout(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const named = [...by, ...to].filter(one => one.isPerson);
  const isAlone = !/\b(?:groom|couple|newly-?weds?|husband|they|both|together)\b/i.test(told);
  const hasShoes = /\b(?:shoes?|heels)\b/i.test(told);
  const isGlad = !/\b(?:cr(?:y|ies|ying)|sad|escap\w*|flees?|runs? away)\b/i.test(told) || /\blaugh\w*/i.test(told);
  const [her, him] = pairOf(named);
  const out = from(0.02, 0.34);
  const scale = mix(0.44, 1.06, out);
  const y = mix(70, 190, out);
  const x = 26 * Math.sin(clock * 1.7) * out;
  const run = clock * 420;
  const both = isAlone ? [her] : [him, her];
  const couple = both.map((one, i) => {
    const own = isAlone ? x : x + (i ? 82 : -82) * scale;
    const joined: Point = [x, y - 210 * scale];
    const seen = going(
      one,
      { x: own, y, scale, ...(isAlone ? {} : { hands: i ? [undefined, undefined] : [undefined, joined] }) },
      run + i * 60,
      true,
      {
        face: isGlad ? 'laugh' : 'crying',
        wind: 0.5,
        wave: clock,
        nod: 3 * Math.sin(clock * 5 + i),
        ...(hasShoes && one === her
          ? {
              arms: [
                [150, 168],
                [-40, -60],
              ] as const,
            }
          : {}),
      },
    );
    const hand = seen.near[1] < seen.far[1] ? seen.near : seen.far;
    const shoe = (turn: number) =>
      place(fill('M-40 0Q-30 -30 -4 -26L38 -6Q44 4 34 6H-2L-28 -4L-32 26H-40Z', '#E8385E'), {
        x: hand[0],
        y: hand[1] + 14,
        scale: scale * 0.9,
        turn,
      });
    return (
      seen.drawing +
      (hasShoes && one === her ? shoe(56 + 12 * Math.sin(clock * 8)) + shoe(96 + 12 * Math.sin(clock * 8 + 1)) : '')
    );
  });
  const isRice = /\brice\b/i.test(told);
  const thrown =
    isAlone && !/\b(?:everybody|guests|throw\w*|petals|confetti)\b/i.test(told)
      ? ''
      : isRice
        ? many(90, 9, ({ between }, i) => {
            const own = (clock * 0.55 + between(0, 1)) % 1;
            const side = i % 2 ? 1 : -1;
            return place(rect(-4, -11, 8, 22, '#FFFDF2', 4), {
              x: side * (380 - 420 * own * between(0.5, 1.2)),
              y: -210 - 560 * Math.sin(own * Math.PI * 0.72) + 520 * own * own,
              turn: 400 * own + i * 30,
            });
          })
        : confetti(clock, from(0.2, 0.3), { wide: isTall ? 330 : 560, high: 900 });
  return near(
    scene,
    fill('M-150 80H150L700 900H-700Z', '#E4D4B4') +
      place(tower(clock), { y: 0, scale: 0.86 }) +
      times(4, i => rect(-190 - i * 44, 66 + i * 22, 380 + i * 88, 24, i % 2 ? '#D8CCB4' : '#E8DEC8', 4)) +
      onlookers(scene, {
        xs: isTall ? [-250, 256] : [-430, -300, 306, 440],
        y: 110,
        scale: 0.84,
        how: isGlad ? 'cheer' : 'startle',
        part: from(0.12, 0.24),
        who: nth => passerby(nth + 2),
      }) +
      couple.join('') +
      thrown,
    { left: isTall ? -300 : -540, right: isTall ? 300 : 540, top: -590, low: 230 },
    { glow: shine(0, -160, 260, '#FFF0C0', 0.4 * (1 - out)) },
  );
}

const HOUR = { day: ['#7AC0E8', '#F4E4B8'], dusk: ['#4A3E7A', '#F0A07A'] } as const;

/** As long as all whom they love, with candles, and everybody lifts their glass. */
export function longtable(scene: Scene): Shown {
  const { by, to, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const named = [...by, ...to].filter(one => one.isPerson && WED.test(one.told));
  const [her, him] = pairOf(named);
  const isWed = !/\b(?:birthday|dinner party|christmas|anniversary)\b/i.test(told) || named.length > 0;
  const cheers = Math.max(from(0.3, 0.42), 0);
  const clink = cheers * (1 + 0.05 * Math.sin(clock * 3));
  const olive = ['#5E7A4A', '#76925A', '#8AA66A'];
  const trees = [-1, 1]
    .map(side =>
      times(3, i => {
        const [x, s] = [side * (250 + i * 150), 0.7 + i * 0.5];
        return (
          line(
            `M${x} ${-150 + i * 60}Q${x - side * 40} ${-300 - i * 30} ${x + side * 10} ${-470 - i * 70}`,
            '#6A5240',
            44 * s,
          ) +
          times(14, k =>
            disc(
              x - side * 60 + (((k * 67) % 320) - 160) * s + 5 * Math.sin(clock * 1.3 + k),
              -560 - i * 80 + (((k * 41) % 170) - 85) * s,
              62 * s,
              olive[k % 3]!,
              46 * s,
            ),
          )
        );
      }),
    )
    .join('');
  const lamps = times(3, row => {
    const y = -560 + row * 64;
    const bend = (t: number) => y + 90 * 4 * t * (1 - t);
    return (
      line(`M-640 ${y}Q0 ${y + 180} 640 ${y}`, '#3A3040', 4) +
      times(13, i =>
        disc(-600 + i * 100, bend((i + 0.4) / 13) + 8, 11, '#FFE9A0', 14, {
          opacity: 0.75 + 0.25 * Math.sin(clock * 3 + i * 2 + row),
        }),
      )
    );
  });
  // Two rows, and those at its end are the two of whom all this is.
  const depth = [0, 0.24, 0.52, 0.88] as const;
  const at = (t: number): readonly [number, number, number] => [mix(112, 272, t), mix(-130, 330, t), mix(0.5, 1.16, t)];
  const guests = depth.map((t, i) => {
    const [x, y, s] = at(t);
    return [-1, 1]
      .map(side => {
        const one = passerby(i * 2 + (side > 0 ? 1 : 0) + 1);
        const hand: Point = [side * (x - 62 * s), y - one.tall * s * mix(0.56, 0.98, clink)];
        const elbow: Point = [side * x + (side > 0 ? -60 : 60) * s, y - one.tall * s * 0.5];
        const drawn = one.draw({
          x: side * x,
          y,
          scale: s,
          flip: side > 0,
          isAloft: true,
          hands: [elbow, hand],
          pose: {
            face: cheers > 0.3 ? 'laugh' : Math.sin(clock + i) > 0 ? 'glad' : 'laugh',
            gaze: 0.7,
            nod: -8 * cheers + 3 * Math.sin(clock * 2 + i),
            lean: 2 * Math.sin(clock * 1.3 + i * 2),
          },
        });
        return drawn + glass(hand, s);
      })
      .join('');
  });
  const pair = (isWed ? [her, him] : [passerby(1), passerby(2)]).map((one, i) => {
    const x = i ? 44 : -44;
    const y = -150;
    const hand: Point = [x + (i ? 34 : -34), y - one.tall * 0.5 * mix(0.6, 1.06, clink)];
    return (
      one.draw({
        x,
        y,
        scale: 0.5,
        flip: i === 1,
        isAloft: true,
        hands: [undefined, hand],
        pose: { face: cheers > 0.4 ? 'laugh' : 'love', gaze: 0.8 },
      }) + glass(hand, 0.5)
    );
  });
  const wood = '#A87448';
  const table =
    fill('M-80 -262H80L206 260H-206Z', wood) +
    fill('M-206 260H206V620H-206Z', shade(wood, 0.24)) +
    [-0.5, 0.5].map(k => line(`M${k * 80} -262L${k * 206} 260`, shade(wood, 0.12), 5)).join('') +
    fill('M-26 -262H26L66 260H-66Z', '#FFF8E8') +
    times(9, i => {
      const t = ((i + 0.5) / 9) ** 1.25;
      const [y, s] = [mix(-252, 236, t), mix(0.42, 1.15, t)];
      const edge = mix(58, 146, t);
      const candle = (x: number, high: number) =>
        rect(x - 9 * s, y - high * s, 18 * s, high * s, '#FFF2DC', 4) +
        place(flame(clock * 0.7, i * 0.31 + high), { x, y: y - high * s + 2, scale: 0.25 * s });
      return (
        [-1, 1]
          .map(
            side =>
              disc(side * edge, y, 42 * s, '#FFFFFF', 15 * s) +
              disc(side * edge, y - 3, 25 * s, (i + side) % 3 ? '#E8A04A' : '#7AB05A', 9 * s),
          )
          .join('') +
        times(4, k => disc((k - 1.5) * 24 * s, y + 6 * s, 17 * s, k % 2 ? '#6E8A4E' : '#8AA66A', 8 * s)) +
        candle((i % 2 ? 14 : -14) * s, 74 + (i % 3) * 14)
      );
    });
  const tones = isNight || /\b(?:dusk|evening|sunset|candle\w*)\b/i.test(told) ? HOUR.dusk : HOUR.day;
  return near(
    scene,
    rect(-3000, -3000, 6000, 3000 - 140, tones[0]) +
      shine(0, -210, 700, tones[1], 0.9) +
      fill('M-3000 -140Q-600 -250 0 -190Q700 -260 3000 -130V1500H-3000Z', '#A8B070') +
      trees +
      lamps +
      pair.join('') +
      guests.slice(0, 2).join('') +
      table +
      guests.slice(2).join(''),
    { left: isTall ? -336 : -600, right: isTall ? 336 : 600, top: -590, low: 330 },
    { glow: shine(0, -60, 620, '#FFD88A', 0.34 + 0.03 * Math.sin(clock * 7)) },
  );
}
const glass = ([x, y]: Point, s: number) =>
  place(
    fill('M-15 -62H15Q16 -26 0 -24Q-16 -26 -15 -62Z', '#F4F8FF', { opacity: 0.85 }) +
      fill('M-14 -48H14Q13 -27 0 -26Q-13 -27 -14 -48Z', '#F2C84A') +
      line('M0 -24V0M-11 0H11', '#F4F8FF', 4),
    { x, y: y + 6, scale: s * 1.25 },
  );

/** Everybody floats a bit; also the cake. */
export function moonwedding(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const [her, him] = pairOf([...by, ...to].filter(one => one.isPerson));
  const joined = from(0.34, 0.5);
  const up = (i: number) => -170 - 46 * Math.sin(clock * 1.1 + i * 1.7);
  const helmet = ([x, y]: Point, s = 1) =>
    disc(x, y + 2, 92 * s, '#DDF2FF', undefined, { opacity: 0.22 }) +
    disc(x, y + 2, 92 * s, 'none', undefined, { stroke: '#FFFFFF', strokeWidth: 8 * s }) +
    line(`M${x - 58 * s} ${y - 20 * s}Q${x - 46 * s} ${y - 60 * s} ${x - 8 * s} ${y - 72 * s}`, '#FFFFFF', 8 * s, {
      opacity: 0.8,
    });
  const two = [her, him].map((one, i) => {
    const x = (i ? 1 : -1) * mix(140, 92, joined);
    const y = up(i);
    const seen = one.act({
      x,
      y,
      flip: i === 1,
      isAloft: true,
      turn: (i ? -1 : 1) * (5 + 4 * Math.sin(clock * 0.9 + i)),
      hands: [[i ? 14 : -14, -300 + (up(0) + up(1)) / 2], undefined],
      pose: {
        isAloft: true,
        legs: [
          [16 + 8 * Math.sin(clock + i), -26],
          [-18, -34 + 8 * Math.sin(clock * 1.2 + i)],
        ],
        face: joined > 0.5 ? 'love' : 'laugh',
        gaze: 0.9,
        wind: 0.3,
        wave: clock * 0.5,
      },
    });
    return seen.drawing + helmet(seen.head);
  });
  const cake = place(propOf({ name: 'cake' }, 150), {
    x: isTall ? 176 : 330,
    y: -40 + 40 * Math.sin(clock * 0.9),
    turn: 14 * Math.sin(clock * 0.7),
  });
  const guests = times(isTall ? 2 : 4, i => {
    const one = passerby(i + 3);
    const [x, s] = [(i % 2 ? 1 : -1) * (isTall ? 232 : 360 + (i >> 1) * 130), 0.62];
    const seen = one.act({
      x,
      y: -300 - 60 * Math.sin(clock * 1.2 + i * 2.3) - (i >> 1) * 90,
      scale: s,
      flip: x > 0,
      isAloft: true,
      turn: (x > 0 ? 1 : -1) * (14 + 8 * Math.sin(clock + i)),
      pose: {
        isAloft: true,
        arms: [
          [140, 160],
          [-140, -160],
        ],
        legs: [
          [24, -20],
          [-20, -30],
        ],
        face: 'cheer',
      },
    });
    return seen.drawing + helmet(seen.head, s);
  });
  const petals = many(34, 7, ({ between }, i) => {
    const [px, py] = [
      between(-330, 330) + 30 * Math.sin(clock * 0.5 + i),
      between(-780, 30) + 26 * Math.cos(clock * 0.6 + i * 2),
    ];
    return place(fill('M0 -12Q14 0 0 14Q-12 0 0 -12Z', ['#FF8AA8', '#FFFFFF', '#FFD34A'][i % 3]!), {
      x: px,
      y: py,
      turn: 50 * clock + i * 40,
    });
  });
  const earth =
    disc(150, -700, 118, '#3A8AD8') +
    fill(
      'M60 -740Q110 -800 170 -770Q190 -730 140 -710Q120 -670 84 -690ZM180 -680Q240 -700 250 -660Q230 -610 190 -620Z',
      '#6AC07A',
    ) +
    line('M50 -660Q130 -640 230 -600M90 -790Q170 -800 230 -760', '#FFFFFF', 14, { opacity: 0.6 });
  return near(
    scene,
    rect(-3000, -3000, 6000, 6000, '#0C0E2E') +
      many(90, 3, ({ between }, i) =>
        disc(between(-700, 700), between(-1000, 40), between(1.5, 5), '#FFFFFF', undefined, {
          opacity: 0.5 + 0.5 * Math.sin(clock * 2 + i),
        }),
      ) +
      shine(150, -700, 260, '#6AB0F0', 0.5) +
      earth +
      fill('M-2000 40Q-700 -60 0 10Q800 -50 2000 50V1500H-2000Z', '#C8CAD8') +
      times(9, i => disc(-520 + i * 130, 90 + (i % 3) * 34, 50 + (i % 2) * 22, '#A8ABBE', 15)) +
      guests +
      two.join('') +
      cake +
      petals,
    { left: isTall ? -300 : -540, right: isTall ? 300 : 540, top: -790, low: 130 },
    { glow: shine(0, -330, 420, '#FFF0E0', 0.25), isLit: true },
  );
}
