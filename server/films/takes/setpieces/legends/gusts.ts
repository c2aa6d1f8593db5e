/*
 * Draws a sneeze that sends everything in front of it flying, and someone moving coins from one
 * pile to another. The sneeze is built from a slow breath in, a sudden burst and a recovery; the
 * sneezer is posed first because the blast starts at the returned head position. The counting runs
 * on the clock, from which both the moving hand and the pile heights are taken, so they stay in
 * step. Both place their figures relative to the same foot line near 60.
 */
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, rush, seenAs, shown } from '../kit';
import { named } from '../props';

/** A sneeze, and who counts what he has. */

/** In, in, in … and out: whatever stood before it flies. */
export function sneezed(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const [draws, out, after] = [from(0.06, 0.4), from(0.42, 0.46), from(0.66, 0.76)];
  // Strong only between the burst and the recovery: it jumps up within 0.04 of the clip, holds,
  // and dies away from 0.66 to 0.76.
  const blow = out * (1 - after);
  const isHuge = /giant|titan|ogre|troll|whale|elephant/.test(`${one.noun} ${one.name}`);
  const size = one.isPerson ? (isHuge ? 760 : 600) / one.tall : seenAs(one, 430, 560);
  const px = isUp ? -230 : -390;
  // The breath in draws the body back and the burst throws it forward. The factor 1 - out removes
  // the backward part just as the forward one takes over.
  const seen = one.act({
    x: px - 26 * draws * (1 - out) + 40 * blow,
    y: 60,
    scale: size,
    turn: one.isPerson ? 0 : -9 * draws * (1 - out) + 8 * blow,
    as: { gait: 'stand' },
    pose: {
      face: after > 0.4 ? 'guilty' : out > 0.2 ? 'pain' : draws > 0.3 ? 'yawn' : 'calm',
      lean: -15 * draws * (1 - out) + 24 * blow,
      nod: -20 * draws * (1 - out) + 16 * blow,
      gaze: 0.9,
      arms: [
        [mix(14, 60, draws), mix(8, 130, draws)],
        [mix(-14, -50, draws), mix(-8, -120, draws)],
      ],
      wind: -0.4 * blow,
      wave: clock,
    },
  });
  const [hx, hy] = [seen.head[0] + 40, seen.head[1] + 50];
  const houses = /\b(?:village|town|houses?|city)\b/i.test(told)
    ? ['house', 'cottage', 'house'].flatMap(noun => named(noun) ?? [])
    : [];
  const things = [...to.slice(0, 6), ...houses];
  const away = /\baway\b/i.test(told);
  const flies = from(0.43, 0.96);
  // Named targets come first, then houses if the text speaks of a place. Only when both are
  // missing do a hat, a book and a teacup serve, and there are never more than six.
  const goods = (things.length ? things : ['hat', 'book', 'teacup'].flatMap(noun => named(noun) ?? [])).slice(0, 6);
  // With one or two things the list is repeated to make five, so the blast still has enough to
  // carry.
  const flown = times(Math.max(goods.length, goods.length < 3 ? 5 : 0), i => {
    const thing = goods[i % goods.length]!;
    const scale = Math.min(
      thing.isPerson ? 330 / thing.tall : 190 / Math.max(thing.tall, thing.wide),
      isHuge ? 0.7 : 9,
    );
    // Later things start a little later. The factor 1.3 makes up for the delay: the sixth
    // subtracts 0.25 and still reaches 1 when flies is about 0.96.
    const own = Math.min(1, Math.max(0, flies * 1.3 - i * 0.05));
    // Three columns, with the second row 210 higher. In the wide picture the fifth thing starts at
    // 40 + 190 = 230 across and 60 - 210 = -150.
    const [sx, sy] = [(isUp ? 60 : 40) + (i % 3) * (isUp ? 120 : 190), 60 - Math.floor(i / 3) * 210];
    const aside = away ? 620 * own ** 0.8 : (i % 2 ? 1 : -0.4) * (90 + 30 * (i % 3)) * own;
    // Blown away, a thing is still about 545 up at the end, before its own factor. Otherwise the
    // sine returns to 0 and the second term brings it down near the ground, further for those that
    // started in the upper row.
    const up = away ? 560 * Math.sin(own * 1.8) : 560 * Math.sin(Math.PI * own) - (60 - sy + 50) * own;
    return thing.draw({
      x: sx + aside,
      y: sy - up * (0.7 + 0.14 * (i % 3)) * (own > 0 ? 1 : 0),
      scale,
      isAloft: own > 0.02,
      turn: own * (away ? 420 : 280 + 26 * i) * (i % 2 ? 1 : -1),
      pose:
        own > 0
          ? {
              face: 'scream',
              arms: [
                [130, 150],
                [-130, -150],
              ],
            }
          : { face: 'calm' },
    });
  });
  const gust =
    blow > 0.05
      ? many(22, 5, ({ between }, i) => {
          // Puffs start narrow at the mouth and widen as they travel 760 to the right, fading out
          // before they loop.
          const own = (clock * 2.2 + i / 22) % 1;
          return disc(
            hx + 760 * own,
            hy + between(-1, 1) * 240 * own,
            (10 + 46 * own) * blow,
            i % 3 ? '#EAF4FF' : '#FFFFFF',
            undefined,
            { opacity: 0.66 * (1 - own) },
          );
        }) +
        times(7, i =>
          line(`M${hx + 60 + i * 22} ${hy - 90 + i * 34}q220 ${-50 + i * 18} 470 ${-90 + i * 34}`, '#FFFFFF', 9, {
            opacity: 0.55 * blow,
          }),
        )
      : '';
  const burst = out * (1 - from(0.56, 0.62));
  // Eighteen corners 20 degrees apart, alternating between radius 120 and 62, give a star with
  // nine points. It pops up with the burst and is gone by 0.62.
  const bang =
    burst > 0.05
      ? place(
          fill(
            `${times(18, i => {
              const [a, r] = [(i * Math.PI) / 9, i % 2 ? 62 : 120];
              return `${i ? 'L' : 'M'}${r * Math.cos(a)} ${r * Math.sin(a)}`;
            })}Z`,
            '#FFF2A8',
          ),
          { x: hx + 100, y: hy, scale: burst },
        )
      : '';
  // The sneezer is painted last, so gust and flying things pass behind the face.
  return shown(
    scene,
    (blow > 0 ? rush(clock, 560, -40, blow, 520) : '') + flown + bang + gust + seen.drawing,
    isUp
      ? { left: -400, right: 400, top: isHuge ? -820 : -690, low: 120 }
      : { left: -620, right: 660, top: isHuge ? -820 : -680, low: 110 },
  );
}

/** From one pile to the other, and each of them is looked at. */
export function counting(scene: Scene): Shown {
  const { by, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const top = -230;
  // Treating short people as at least 420 tall limits their scale to about 1.48, so they still
  // look small behind the table.
  const size = one.isPerson ? 620 / Math.max(420, one.tall) : seenAs(one, 420, 520);
  const step = (clock * 1.1) % 1;
  // Step is the fraction and done the whole part of the same product, so a pile changes at the
  // very moment the hand jumps back for the next coin.
  const done = Math.floor(clock * 1.1);
  const hand = [mix(-150, 150, step), top - 90 - 170 * Math.sin(Math.PI * step)] as const;
  const coin = (x: number, y: number, n = 0) =>
    disc(x, y, 32, n % 2 ? '#F2B83A' : '#FFD95E', 11) + disc(x, y - 4, 32, '#FFE58A', 11);
  // The floor of 0 matters once the clock runs on: the left pile has 12 coins, and a thirteenth
  // trip would otherwise ask for -1.
  const pile = (x: number, count: number) =>
    times(Math.max(0, count), i => coin(x + 4 * Math.sin(i * 3), top - 10 - i * 13, i));
  // Coins heap up to 150 high in the middle and at most 75 at the sides.
  const heaps = many(60, 6, ({ between }, i) => {
    const x = between(-1, 1);
    return coin((isUp ? 340 : 480) * x, 110 - between(0, 1) * 150 * (1 - Math.abs(x) * 0.5), i);
  });
  const person = one.draw({
    x: 0,
    y: one.isPerson ? 60 : top + 30,
    scale: size,
    hands: one.isPerson
      ? [
          [-150, top - 40],
          [hand[0], hand[1] + 12],
        ]
      : undefined,
    as: { gait: 'sit' },
    pose: { face: from(0.6, 0.7) > 0.4 ? 'laugh' : 'sly', gaze: 0.5 * Math.sin(clock * 3), nod: 12 },
  });
  // The table covers the sitter's lower half, and the loose coins lie in front of it. Each trip
  // takes one coin off the left pile and adds one to the right, 16 in all until the left is empty.
  return shown(
    scene,
    person +
      rect(isUp ? -350 : -430, top, isUp ? 700 : 860, 40, '#9A6440', 10) +
      rect(isUp ? -320 : -400, top + 38, isUp ? 640 : 800, 290, '#7A4A32') +
      pile(-200, 12 - done) +
      pile(-280, 9) +
      pile(190, 4 + done) +
      pile(276, 11) +
      coin(hand[0], hand[1]) +
      heaps,
    isUp ? { left: -380, right: 380, top: -700, low: 160 } : { left: -560, right: 560, top: -690, low: 150 },
    {
      glow: times(9, i => {
        // Negative halves of the wave are cut to 0, so each glint is dark half of the time; the
        // offset keeps them from flashing together.
        const on = Math.max(0, Math.sin(clock * 3 + i * 2.1));
        return place(fill('M0 -26L6 -6L26 0L6 6L0 26L-6 6L-26 0L-6 -6Z', '#FFFFFF', { opacity: on }), {
          x: -320 + i * 80,
          y: top - 60 - (i % 3) * 50 + (i % 2) * 260,
          scale: on,
        });
      }),
    },
  );
}
