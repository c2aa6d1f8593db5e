/*
 * Draws a throw at a basket, or a dunk, from the words of the beat. hooping first fixes the
 * windows for one or two tries, then finds which state the time falls in: ready, flying, lost or
 * won. The ball's place comes from that state, and the thrower's hands, the onlookers and the net
 * follow from the same values, so the states must not overlap. arc gives the flight its curve.
 */
import { line, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, onlookers, shown } from '../kit';

/** A ball and a basket, and often nobody else. */

const RIM: Point = [330, -520];
/**
 * net runs from 0, hanging loose, to 1, pulled 36 longer as the ball goes through.
 */
const basket = (net: number) =>
  rect(430, -780, 30, 870, '#5A6478') +
  rect(352, -750, 30, 300, '#F4F4F8', 6) +
  line('M440 -600L380 -570', '#5A6478', 18) +
  line(`M352 ${RIM[1]}H${RIM[0] - 74}`, '#F0582E', 15) +
  times(6, i => {
    // Six strands, 27 apart, each drawn towards the middle by 0.46 of its distance: the one at 264
    // on the ring ends near 294 below.
    const x = RIM[0] - 66 + i * 27;
    return line(
      `M${x} ${RIM[1] + 8}Q${mix(x, RIM[0], 0.3)} ${RIM[1] + 60} ${mix(x, RIM[0], 0.46)} ${RIM[1] + 120 + 36 * net}`,
      '#FFFFFF',
      6,
    );
  }) +
  times(3, i => line(`M${RIM[0] - 62 + i * 10} ${RIM[1] + 34 + i * 32}H${RIM[0] + 60 - i * 10}`, '#FFFFFF', 5));

/**
 * A straight line with a hump on it: 4 * part * (1 - part) is 0 at both ends and 1 halfway, so up
 * is the height gained at the middle. Heights of -500 and -540 with up 230 give -750 there.
 */
const arc = (from: Point, to: Point, up: number, part: number): Point => [
  mix(from[0], to[0], part),
  mix(from[1], to[1], part) - up * 4 * part * (1 - part),
];

export function hooping(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // Just the first of by throws, and by must not be empty.
  const one = by[0]!;
  // Words like "again" or "finally" also count as a miss, one that comes before a hit. never is
  // for a miss with no word of success: "misses twice" gives one bad throw, "finally scores" a bad
  // one and then a good one.
  const misses = /\b(?:miss\w*|again|finally|at last|after|fails?)\b/.test(told);
  const never = misses && !/\b(?:again|finally|at last|swish\w*|scores?|hits?|makes?|in\b)/.test(told);
  const dunks = /\b(?:dunk\w*|slam\w*)\b/.test(told);
  const x = isUpright(scene) ? -210 : -290;
  const size = one.isPerson ? 1 : Math.min(1.2, 620 / one.tall);
  // A little over the head, 6 percent above the height; the flights start here.
  const hand: Point = [x + 80, -one.tall * size * 1.06];
  // A throw that doesn't go in, and one that does.
  const first: readonly [number, number] = misses ? [0.12, 0.3] : [9, 9];
  // The good throw comes later when a miss goes first. The pair 9, 9 above is an empty window, as
  // no time is both at least 9 and below 9, so find passes over it.
  const last: readonly [number, number] = misses ? [0.56, 0.76] : [0.26, 0.52];
  const tries = never ? [first] : [first, last];
  // The start of a window counts and its end doesn't, so won or lost takes over at the very moment
  // the throw ends.
  const now = tries.find(([a, b]) => time >= a && time < b);
  const fly = now ? Math.min(1, (time - now[0]) / (now[1] - now[0])) : 0;
  // Compares the pair itself and not its numbers, so now has to be the one out of tries and not a
  // copy.
  const isBad = now === first;
  const won = !never && time >= last[1];
  const lost = misses && time >= first[1] && time < last[0];
  // The fall through the net takes 0.12 of the time, and the same value lets the net slacken
  // again.
  const drop = won ? Math.min(1, (time - last[1]) / 0.12) : 0;
  const joy = won ? from(last[1], last[1] + 0.08) : 0;
  const ready = !now && !won && !lost;
  const bounce = Math.abs(Math.sin(clock * 5.4));
  // With a second throw to come, the ball has from 0.3 to 0.56 to return, so at 0.43 back is one
  // half.
  const back = lost ? Math.min(1, (time - first[1]) / Math.max(0.1, (never ? 1 : last[0]) - first[1])) : 0;
  // A bad throw ends 92 before the ring's middle and 20 above it, and the way back starts at that
  // same point. The first half of back drops the ball to 40, 20, and the second brings it bouncing
  // to the thrower. After a hit, drop squared makes the fall gather speed, and Number(drop >= 1)
  // holds the bounce back until the ball is down.
  const at: Point =
    now && dunks && fly < 0.84
      ? [mix(hand[0], RIM[0] - 20, fly), mix(hand[1], RIM[1] - 50, fly) - 60 * Math.sin(fly * Math.PI)]
      : now
        ? arc(hand, isBad ? [RIM[0] - 92, RIM[1] - 20] : [RIM[0], RIM[1] - 24], isBad ? 190 : 230, fly)
        : won
          ? [RIM[0] - 40 * drop, mix(RIM[1], 20, drop ** 2) - 60 * Math.abs(Math.sin(clock * 5)) * Number(drop >= 1)]
          : lost
            ? back < 0.5
              ? arc([RIM[0] - 92, RIM[1] - 20], [40, 20], 60, back * 2)
              : [mix(40, x + 90, (back - 0.5) * 2), 20 - 150 * Math.abs(Math.sin((back - 0.5) * 12))]
            : [x + 104, mix(-one.tall * size * 0.5, 16, bounce)];
  // For a throw this is a small hop: 2.4 ends it when fly is about 0.42, and 0.2 keeps it to 46 of
  // the 230 used below.
  const leap = dunks
    ? Math.sin(Math.min(1, fly) * Math.PI)
    : now
      ? Math.sin(Math.min(1, fly * 2.4) * Math.PI) * 0.2
      : 0;
  // The hands stay up at the point of release for the first 0.4 of a throw, and on the ball for
  // the whole of a dunk.
  const throwing = now && (dunks || fly < 0.4);
  // Whoever dunks goes there with it.
  const [jump, slam] = dunks && now ? [fly, Math.sin(Math.min(1, fly * 1.1) * Math.PI)] : [0, 0];
  // A dunk carries the body to 140, which is 190 before the ring's middle and leaves that gap to
  // the arm.
  const bodyX = dunks ? mix(x, RIM[0] - 190, won ? 1 : jump) : x;
  // Shifted by 42, half of its 84, so that it turns about its own middle.
  const ball = place(place(propOf({ name: 'basketball' }, 84), { y: 42 }), {
    x: at[0],
    y: at[1],
    turn: clock * 260,
  });
  // The ball is joined last and so passes in front of net and thrower. Without a person among the
  // others, xs is empty and nobody looks on.
  return shown(
    { ...scene, others: [] },
    onlookers(scene, {
      xs: scene.others.some(each => each.isPerson) ? (isUpright(scene) ? [-60, 90] : [-80, 70, 200]) : [],
      y: -80,
      scale: 0.8,
      to: at[0],
      how: won ? 'cheer' : 'look',
      part: joy,
    }) +
      basket(won ? 1 - drop : 0) +
      (joy > 0
        ? one.draw({
            x,
            y: 40 - 70 * Math.abs(Math.sin(clock * 5)) * joy,
            scale: size,
            pose: { ...postures.up(clock, joy), gaze: 0.8 },
          })
        : lost && back > 0.45 && !never
          ? going(
              one,
              { x, y: 40, scale: size, hands: one.isPerson ? [[at[0], at[1]], undefined] : undefined },
              clock * 30,
              false,
              { face: 'stern', gaze: 0.9 },
            ).drawing
          : one.draw({
              x: bodyX,
              y: 40 - (dunks ? Math.max(90, -RIM[1] - one.tall * size * 0.9) * slam : 230 * leap),
              scale: size,
              isAloft: leap > 0.05,
              hands: one.isPerson
                ? throwing || (now && fly < 0.1)
                  ? [dunks ? at : hand, dunks ? undefined : [hand[0] - 30, hand[1] + 12]]
                  : ready
                    ? [[at[0], Math.min(at[1] - 40, -one.tall * 0.34)], undefined]
                    : undefined
                : undefined,
              pose: lost
                ? {
                    arms: [
                      [60, 168],
                      [-60, -168],
                    ],
                    face: 'pain',
                    lean: 6,
                  }
                : {
                    face: now ? 'stern' : 'calm',
                    gaze: 0.9,
                    nod: now ? -10 : 4,
                    lean: ready ? 12 : 2,
                    legs: ready
                      ? [
                          [34, -16],
                          [-14, -36],
                        ]
                      : undefined,
                  },
            })) +
      (won && drop < 0.6
        ? times(6, i =>
            line(
              `M${RIM[0] + 100 * Math.cos(i)} ${RIM[1] + 60 * Math.sin(i)}l${40 * Math.cos(i)} ${30 * Math.sin(i)}`,
              '#FFE27A',
              8,
            ),
          )
        : '') +
      ball,
    { left: isUpright(scene) ? -390 : -560, right: isUpright(scene) ? 480 : 620, top: -800, low: 90 },
  );
}
