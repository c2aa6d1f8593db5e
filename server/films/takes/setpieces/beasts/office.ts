/*
 * Draws two office scenes, each as it stands at one moment. In the first a team sits at a table
 * while the last bar of a chart grows, and then they cheer; its figures are asked for seated and
 * drawn whole if that gives nothing. In the second somebody runs past clocks that show ever later
 * times to a door where the boss waits. The spans given to from set the order of events, while the
 * clock drives what repeats, such as hopping and nodding.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { answering, clockOf, isUpright, shown } from '../kit';
import { sat } from './sitter';

const TIES = ['#C8443E', '#2E6FA8', '#E0A030', '#5A8A4A', '#8A4A9A'];

/** Behind the table they are seen from the chest up, whoever they are. */
function colleague(one: Player, clock: number, x: number, y: number, nth: number, part: number, isUp: boolean) {
  // The shift by nth keeps them from hopping in step, and the absolute value makes each swing go
  // up from the seat, never below it.
  const beat = Math.abs(Math.sin(clock * 9 + nth));
  const paws: readonly [Point, Point] | undefined = isUp
    ? [
        [x - 96, y - 330 - 50 * beat],
        [x + 96, y - 330 - 50 * beat],
      ]
    : undefined;
  // The face cheers as soon as part passes 0.2, before the paws go up, which the caller asks for
  // past 0.4. If sat gives nothing, an animal is fitted into 430 by 300: one 860 tall and 400 wide
  // gets min(0.5, 0.75) = 0.5.
  return (
    sat(one, {
      x,
      y: y - (isUp ? 16 * beat : 0),
      high: 460,
      clock: clock + nth,
      tie: TIES[nth % TIES.length],
      face: part > 0.2 ? 'cheer' : nth % 3 === 1 ? 'thinking' : 'calm',
      eyes: part > 0.2 ? [0.3, -0.3] : [0.9, -0.3],
      nod: 3 * Math.sin(clock * 2 + nth * 2),
      paws,
    }) ??
    one.draw({
      x,
      y,
      scale: one.isPerson ? 0.9 : Math.min(430 / one.tall, 300 / one.wide),
      isAloft: true,
      pose: part > 0.2 ? answering('cheer', clock, part, nth) : { gaze: 0.7 },
    })
  );
}

/** A table, those who sit at it, and one with a chart: the last bar goes through the roof. */
export function conferring(scene: Scene): Shown {
  const { by, to, what, from, beat } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isTall = isUpright(scene);
  const all = [...by, ...to.filter(one => one.isPerson || one.tall > 0)];
  const few = isTall ? 3 : 4;
  const speaker = all.at(-1)!;
  // Too few go round again to fill the seats: two at four seats sit as 0, 1, 0, 1, so the speaker
  // can sit at the table as well. With nobody at all there would be no one to draw.
  const staff = Array.from({ length: few }, (_, i) => all[i % all.length]!);
  const grows = from(0.34, 0.62);
  const wins = from(0.62, 0.7);
  const isFish = /\bfish\w*\b/i.test(told) || /^(?:penguin|cat|seal|bear|pelican|otter)$/.test(speaker.noun);
  const unit = what?.thing ?? (isFish ? { name: 'fish' as const } : undefined);
  // The chart hangs above them, so that it is seen from everywhere.
  const [left, top, wide, high] = isTall ? [-290, -960, 480, 350] : [-330, -960, 620, 360];
  const bars = times(5, i => {
    // The first four stand still at 0.24, 0.37, 0.36 and 0.63, with a small dip at the third,
    // while the last grows from 0.3 to 1.02. At that height it ends about 30 below the upper edge
    // of the board.
    const own = i < 4 ? 0.24 + 0.13 * i + (i === 2 ? -0.14 : 0) : 0.3 + 0.72 * grows;
    const x = left + 40 + (i * (wide - 60)) / 5;
    const tall = own * (high - 70);
    const tone = i === 4 ? '#E8583E' : ['#4A9AC8', '#58B08A', '#E8B23A', '#8A6AB8'][i]!;
    return (
      rect(x, top + high - 34 - tall, (wide - 60) / 5 - 18, tall, tone, 6) +
      (unit
        ? place(propOf(unit, 44 + (i === 4 ? 26 * grows : 0)), {
            x: x + (wide - 60) / 10 - 9,
            y: top + high - 44 - tall,
            turn: 6 * Math.sin(clock * 3 + i),
          })
        : '')
    );
  });
  const board =
    rect(left - 16, top - 16, wide + 32, high + 32, '#8A94A2', 14) +
    rect(left, top, wide, high, '#FDFCF8', 6) +
    line(`M${left + 24} ${top + 20}V${top + high - 30}H${left + wide - 20}`, '#4A4A5A', 7) +
    bars;
  const at: Point = [isTall ? 250 : 430, -190];
  // The tip climbs with the same grows as the last bar, so the stick follows it: on the upright
  // picture from -98, -743 to 140, -894.
  const tip: Point = [mix(left + wide * 0.4, left + wide - 50, grows), mix(top + high * 0.62, top + 66, grows)];
  const hand: Point = [at[0] - 100, -560 - 60 * grows];
  const talks = Math.floor(clock * 6) % 2 ? 'laugh' : 'glad';
  // Seated, the figure starts just below the table top at -222; drawn whole it stands on 0, and
  // the table hides its legs.
  const presenter =
    sat(speaker, {
      x: at[0],
      y: at[1] - 26,
      high: 500,
      flip: true,
      clock,
      tie: TIES[0],
      face: wins > 0.3 ? 'proud' : talks,
      nod: 3 * Math.sin(clock * 5),
      paws: [hand, undefined],
    }) ??
    speaker.draw({ x: at[0], y: at[1] + 190, flip: true, hands: [hand, undefined], pose: { face: talks, gaze: 0.6 } });
  const table =
    fill('M-1500 -222H1500V-170H-1500Z', '#B07848') +
    rect(-1500, -172, 3000, 600, shade('#B07848', 0.22)) +
    times(9, i => line(`M${-720 + i * 180} -160V400`, shade('#B07848', 0.32), 5));
  // There must be a place for each of few: three when upright, otherwise four.
  const xs = isTall ? [-270, -108, 54] : [-430, -220, -10, 190];
  const laptops = xs
    .map((x, i) =>
      i % 2
        ? place(propOf({ name: 'cup' }, 62), { x: x + 66, y: -206 })
        : rect(x - 58, -288, 108, 70, '#5A6474', 8) +
          disc(x - 4, -254, 9, '#DDE6EC') +
          rect(x - 70, -222, 132, 12, '#8A94A2', 5),
    )
    .join('');
  const papers =
    wins > 0
      ? times(8, i => {
          // Papers need both wins above 0 and a clock past 3.1. The flight takes 1 / 0.7, about
          // 1.43, and then they stay where they are, since own is held at 1.
          const own = Math.min(1, (clock - 3.1) * 0.7);
          return own <= 0
            ? ''
            : place(rect(-22, -28, 44, 56, '#FFFFFF', 3), {
                x: -330 + i * 90 + 50 * Math.sin(own * 6 + i),
                y: -420 - 520 * Math.sin(own * Math.PI * 0.8) + 200 * own,
                turn: 220 * own * (i % 2 ? 1 : -1),
              });
        })
      : '';
  return shown(
    scene,
    board +
      papers +
      presenter +
      line(`M${hand[0]} ${hand[1]}L${tip[0]} ${tip[1]}`, '#8A5A3A', 9) +
      staff.map((one, i) => colleague(one, clock, xs[i]!, -150, i, wins, wins > 0.4)).join('') +
      table +
      laptops,
    { left: isTall ? -330 : -520, right: isTall ? 350 : 560, top: -1000, low: isTall ? -60 : 20 },
    { hasGround: true },
  );
}

/**
 * The minutes count from nine o'clock. A turn is a share of a full round with 0 at the top, hence
 * the quarter taken off, as angle 0 points right: at 15 the long hand gets 0.25 - 0.25 = 0 and
 * points to three, while the short one stands at 9.25 / 12.
 */
const clockFace = (x: number, y: number, r: number, minutes: number) => {
  const hand = (turn: number, long: number, wide: number) => {
    const a = (turn - 0.25) * Math.PI * 2;
    return line(`M${x} ${y}L${x + long * Math.cos(a)} ${y + long * Math.sin(a)}`, '#2A2434', wide);
  };
  return (
    disc(x, y, r + 12, '#C8443E') +
    disc(x, y, r, '#FFFDF4') +
    times(12, i => {
      const a = (i / 12) * Math.PI * 2;
      return disc(x + r * 0.82 * Math.cos(a), y + r * 0.82 * Math.sin(a), r * 0.05, '#2A2434');
    }) +
    hand((9 + minutes / 60) / 12, r * 0.48, r * 0.1) +
    hand(minutes / 60, r * 0.74, r * 0.07)
  );
};

/** Tie and papers fly behind them, the clock runs faster than they do, and the boss is at the door. */
export function late(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const stops = from(0.64, 0.74);
  const gone = 1500 * Math.min(clock, 3.5) * 0.55;
  const x = mix(isTall ? -60 : -90, isTall ? -130 : -120, stops);
  // One stride for each 300 of the way, so the legs halt when gone does, at a clock of 3.5.
  const step = gone / 300;
  const size = 1.24;
  // The thighs swing against each other by 60. The cosine is above 0 just while the angle of the
  // first one grows, so its knee bends then and is straight on the way back; the second has the
  // signs reversed.
  const seen = one.isPerson
    ? one.act({
        x,
        y: 26 - (stops < 0.5 ? 26 * Math.abs(Math.sin(step * 2 * Math.PI)) : 0),
        scale: size,
        pose:
          stops < 0.5
            ? {
                legs: [
                  [
                    60 * Math.sin(step * 6.283) + 8,
                    60 * Math.sin(step * 6.283) - 56 * Math.max(0, Math.cos(step * 6.283)),
                  ],
                  [
                    -60 * Math.sin(step * 6.283) + 8,
                    -60 * Math.sin(step * 6.283) - 56 * Math.max(0, -Math.cos(step * 6.283)),
                  ],
                ],
                arms: [
                  [62, 128 + 14 * Math.sin(step * 6.283)],
                  [-46, -20],
                ],
                lean: 17,
                face: 'worry',
                gaze: 0.8,
                wind: 0.8,
                wave: step,
              }
            : {
                lean: 16 + 4 * Math.sin(clock * 9),
                arms: [
                  [30, 50],
                  [10, 20],
                ],
                face: 'guilty',
                gaze: 0.8,
              },
      })
    : one.act({
        x,
        y: 26 - 22 * Math.abs(Math.sin(step * 6)),
        scale: Math.min(520 / one.tall, 560 / one.wide),
        turn: stops < 0.5 ? 8 * Math.sin(step * 9) + 8 : 0,
      });
  // The handle lies at the origin, so the bag turns about the hand that holds it.
  const bag =
    rect(-62, 8, 124, 84, '#8A5A34', 10) +
    rect(-62, 36, 124, 10, '#6A4226') +
    rect(-9, 32, 18, 20, '#E0B04A', 3) +
    line('M-22 8V-10H22V8', '#6A4226', 9);
  const papers =
    stops < 0.6
      ? times(6, i => {
          const own = (clock * 1.1 + i / 6) % 1;
          return place(rect(-20, -26, 40, 52, '#FFFFFF', 3), {
            x: seen.near[0] - 60 - 420 * own,
            y: seen.near[1] - 40 - 190 * Math.sin(own * 2.4) + 30 * (i % 3),
            turn: 260 * own + i * 60,
          });
        })
      : '';
  // Without a person among to, the runner is drawn as the boss too.
  const boss = to.find(each => each.isPerson) ?? one;
  const door = mix(isTall ? 900 : 1200, isTall ? 262 : 380, from(0.5, 0.7));
  // On the broad picture the door starts at 1200 and isn't drawn until it has come to 1100;
  // upright it starts at 900, so it is there from the beginning, far to the right.
  const entrance =
    door > 1100
      ? ''
      : rect(door - 150, -760, 420, 780, '#5A6A80', 10) +
        rect(door - 120, -730, 360, 750, '#C8DCE6', 6) +
        rect(door - 130, -850, 380, 78, '#E8B23A', 10) +
        line(`M${door + 60} -730V14`, '#5A6A80', 14) +
        boss.draw({
          x: door + 16,
          y: 6,
          flip: true,
          scale: boss.isPerson ? 1.16 : 1.1 * Math.min(520 / boss.tall, 500 / boss.wide),
          pose: {
            arms: [
              [24, -74],
              [-24, 74],
            ],
            face: 'stern',
            nod: 4 * Math.sin(clock * 4),
          },
        });
  const sweat = times(4, i => {
    const own = (clock * 1.8 + i / 4) % 1;
    return disc(
      seen.head[0] - 50 - 130 * own,
      seen.head[1] - 70 - 50 * Math.sin(own * 3) + 20 * (i % 2),
      11 * (1 - own * 0.5),
      '#BFE6FA',
    );
  });
  const [cx, cy] = isTall ? [-170, -960] : [-430, -760];
  return shown(
    scene,
    // One clock after the other, and each is later.
    times(4, i => {
      // 1920 is 3 * 640, so when the way reaches it the fourth clock stands where the first began.
      // They show 9:02, 9:13, 9:24 and 9:35.
      const at = cx + i * 640 - Math.min(gone, 1920);
      return Math.abs(at) > 1500
        ? ''
        : line(`M${at} ${cy}V-40`, '#4A5464', 20) + clockFace(at, cy, isTall ? 118 : 110, 2 + i * 11);
    }) +
      entrance +
      seen.drawing +
      place(bag, { x: seen.near[0], y: seen.near[1], turn: stops < 0.5 ? 24 * Math.sin(step * 6.283) + 30 : 4 }) +
      papers +
      sweat,
    { left: isTall ? -330 : -560, right: isTall ? 350 : 560, top: isTall ? -1090 : -890, low: 60 },
    { passed: Math.min(gone, 1900) },
  );
}
