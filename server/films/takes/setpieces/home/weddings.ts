/*
 * Draws two wedding scenes, one of a bride or a couple coming out of a church towards us, the
 * other of a couple floating above the ground in helmets. Both get their two people from the same
 * helper, which puts extras in for whoever isn't found. Positions come from the clock for the
 * swaying and from shares of the scene for what happens once. People are posed first, because
 * shoes and helmets are placed on the hands and heads that the pose gives back.
 */
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { clockOf, confetti, extra, going, isUpright, onlookers, passerby } from '../kit';
import { near } from './furnishings';

/** What comes after "yes": out of the church and away, a table under trees, or all of it where nothing weighs anything. */

export const WED = /\b(?:bride|groom|bridegroom|dress|gown)\b/i;
/**
 * Somebody without a wedding word in their description is replaced outright, and not dressed up.
 */
const wedded = (one: Player | undefined, isHer: boolean): Player =>
  one && WED.test(one.told) ? one : extra(isHer ? 'a bride' : 'a groom in a black suit');
/**
 * The result has her first and him second, in whatever order they were named. Only the words bride
 * and groom are looked for here, so a person told merely as wearing a gown isn't picked, and an
 * extra stands in.
 */
export const pairOf = (named: readonly Player[]): readonly [Player, Player] => {
  const her = named.find(one => /\bbride\b/i.test(one.told));
  // The check against her matters when one description has both words, as in "the bride of a
  // groom": that person can't fill both places.
  const him = named.find(one => one !== her && /\bgroom\b/i.test(one.told));
  return [wedded(her, true), wedded(him, false)];
};

/**
 * Painted from the back to the front: wall, stones, roof, belfry, bell, and then the bright
 * doorway with its two open leaves. Every second row of stones is shifted by 40 so that the joints
 * don't line up.
 */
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
  // She comes out alone unless the beat has a word for the other one or for both.
  const isAlone = !/\b(?:groom|couple|newly-?weds?|husband|they|both|together)\b/i.test(told);
  const hasShoes = /\b(?:shoes?|heels)\b/i.test(told);
  // Laughing outweighs the sad words, so "laughs and cries" still gives glad faces and cheering
  // guests.
  const isGlad = !/\b(?:cr(?:y|ies|ying)|sad|escap\w*|flees?|runs? away)\b/i.test(told) || /\blaugh\w*/i.test(told);
  const [her, him] = pairOf(named);
  const out = from(0.02, 0.34);
  // Nothing here has real depth: growing from 0.44 to 1.06 while y sinks from 70 to 190 is what
  // makes them come nearer. Both must run on the same share, or the feet leave the ground.
  const scale = mix(0.44, 1.06, out);
  const y = mix(70, 190, out);
  // Multiplied by out, so that they start in the middle of the doorway and sway only as they come
  // away from it.
  const x = 26 * Math.sin(clock * 1.7) * out;
  const run = clock * 420;
  // He is on the left and she on the right. The index picks the side, the step and the hand below,
  // so the order counts.
  const both = isAlone ? [her] : [him, her];
  const couple = both.map((one, i) => {
    // The distance grows with them: 36 to either side at the door and about 87 at the end.
    const own = isAlone ? x : x + (i ? 82 : -82) * scale;
    // The midpoint between the two, at hand height for their present size. His hand is sent there.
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
    // Heights grow downwards, so the smaller value is the raised hand, and the shoes hang from
    // that one.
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
  // For a bride alone nothing is thrown, unless guests, throwing, petals or confetti are
  // mentioned.
  const thrown =
    isAlone && !/\b(?:everybody|guests|throw\w*|petals|confetti)\b/i.test(told)
      ? ''
      : isRice
        ? many(90, 9, ({ between }, i) => {
            const own = (clock * 0.55 + between(0, 1)) % 1;
            // Half comes from each side, starting 380 out and going inwards. With a factor of 1 a
            // grain ends 40 past the middle.
            const side = i % 2 ? 1 : -1;
            return place(rect(-4, -11, 8, 22, '#FFFDF2', 4), {
              x: side * (380 - 420 * own * between(0.5, 1.2)),
              y: -210 - 560 * Math.sin(own * Math.PI * 0.72) + 520 * own * own,
              turn: 400 * own + i * 30,
            });
          })
        : confetti(clock, from(0.2, 0.3), { wide: isTall ? 330 : 560, high: 900 });
  // The top is set for the people. The cross on the tower reaches to about -1144 at this scale,
  // far above it. The glow belongs to the doorway and fades as they leave it.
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

/** Everybody floats a bit; also the cake. */
export function moonwedding(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const [her, him] = pairOf([...by, ...to].filter(one => one.isPerson));
  const joined = from(0.34, 0.5);
  // Floats between -216 and -124, with each person in their own phase. It is a function because
  // either one's hand needs both heights.
  const up = (i: number) => -170 - 46 * Math.sin(clock * 1.1 + i * 1.7);
  const helmet = ([x, y]: Point, s = 1) =>
    disc(x, y + 2, 92 * s, '#DDF2FF', undefined, { opacity: 0.22 }) +
    disc(x, y + 2, 92 * s, 'none', undefined, { stroke: '#FFFFFF', strokeWidth: 8 * s }) +
    line(`M${x - 58 * s} ${y - 20 * s}Q${x - 46 * s} ${y - 60 * s} ${x - 8 * s} ${y - 72 * s}`, '#FFFFFF', 8 * s, {
      opacity: 0.8,
    });
  // They drift from 140 to 92 either side of the middle. Both hands aim at the mean of the two
  // heights, 28 apart, so they stay level with each other while the bodies bob separately.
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
    // The helmet goes where the finished pose has put the head, as turning and floating both move
    // it.
    return seen.drawing + helmet(seen.head);
  });
  const cake = place(propOf({ name: 'cake' }, 150), {
    x: isTall ? 176 : 330,
    y: -40 + 40 * Math.sin(clock * 0.9),
    turn: 14 * Math.sin(clock * 0.7),
  });
  // They come in pairs, one on each side. The second pair, on wide pictures only, is 130 further
  // out and 90 higher. The helmets get the same 0.62 as the bodies.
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
  // These hover around a spot and turn instead of falling, since nothing here has weight.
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
  // Sky, stars and earth have to come first, for the sky covers everything painted before it.
  // Petals come last and drift in front of all the people.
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
