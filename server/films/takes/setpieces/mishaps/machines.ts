/*
 * Draws somebody hitting a machine until it bursts and throws out what it holds. Two timings drive
 * the picture: the blows repeat with the clock, while `over`, a ramp on the scene's progress, ends
 * them and starts the outburst. The arm's swing, the shaking and the flash all come from the same
 * blow, so they stay in step. The figure is posed before the picture is put together, because the
 * tin it ends up with goes to a point that posing returns.
 */
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { weapon } from '../../weapons';
import { clockOf, isUpright, stars } from '../kit';

/** Who is stronger: somebody, or a machine that doesn't give what it owes? */

const TINS = ['#E8404E', '#3E8AE8', '#3EB86A', '#F2B83A', '#F28AC0'];
const tin = (tone: string) =>
  rect(-26, -46, 52, 92, tone, 11) +
  rect(-26, -8, 52, 24, '#FFFFFF', 2, { opacity: 0.85 }) +
  rect(-22, -52, 44, 12, '#C8D0DC', 5);
const sheet =
  rect(-40, -52, 80, 104, '#FFFFFF', 3) +
  times(5, i => line(`M-28 ${-34 + i * 16}h${56 - (i % 2) * 20}`, '#A8B0C4', 5));

export function machining(scene: Scene): Shown {
  const { by, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const isPrinter = /\b(?:printer|copier|copy machine|fax)\b/i.test(told);
  const isArmed = /knight|samurai|viking|warrior|gladiator|pirate/.test(one.noun);
  // Dividing by the figure's own height makes everybody come out equally tall: 520 × 1.16 is about
  // 603 upright, 520 × 1.04 about 541 otherwise. Hands and distances below are shares of `tall`,
  // so they fit any figure.
  const size = (isUp ? 1.16 : 1.04) * (520 / one.tall);
  const tall = one.tall * size;
  const [mx, high, half] = [isUp ? 190 : 260, isPrinter ? 330 : 640, isPrinter ? 170 : 165];
  const over = from(0.56, 0.6);
  // Three blows, each with all there is.
  const blow = (clock * 1.25) % 1;
  // Through the first 0.6 of a blow the arm goes back and returns along half a sine, furthest back
  // at 0.3. Once `over` passes 0.2, this and `hit` are both 0, and the blows end.
  const back = over > 0.2 ? 0 : blow < 0.6 ? Math.sin((blow / 0.6) * Math.PI) : 0;
  // It jumps to almost 1 just past 0.62, when the arm is forward again, then fades evenly: at 0.81
  // it is 0.5.
  const hit = over > 0.2 ? 0 : blow > 0.62 ? 1 - (blow - 0.62) / 0.38 : 0;
  const rattle = over * (1 - from(0.68, 0.74));
  const shake = 11 * hit * Math.sin(clock * 70) + 8 * rattle * Math.sin(clock * 55);
  // Measured from the machine's left edge, so a wider machine pushes the figure further left. The
  // last term is the step back when it bursts.
  const px = mx - half - tall * 0.3 - 60 * over;
  const hand: Point = [mix(px + tall * 0.24, px - tall * 0.02, back), mix(-tall * 0.66, -tall * 0.98, back)];
  const wins = from(0.8, 0.88);
  const catches: Point = [px + tall * 0.2, -tall * 0.62];
  const seen = one.act({
    x: px,
    y: 40,
    scale: size,
    hands:
      over > 0.3
        ? wins > 0.4
          ? [catches, undefined]
          : [
              [px + tall * 0.26, -tall * 0.86],
              [px - tall * 0.2, -tall * 0.9],
            ]
        : [hand, isArmed ? [hand[0] - 20, hand[1] + 30] : undefined],
    holds:
      over > 0.3
        ? undefined
        : [isArmed ? { drawing: weapon('sword'), turn: mix(58, -40, back) } : undefined, undefined],
    pose: {
      gaze: 0.9,
      face: wins > 0.4 ? 'cheer' : over > 0.3 ? 'shocked' : hit > 0.3 ? 'shout' : 'furious',
      gestures: ['fist', undefined],
      lean: over > 0.3 ? -6 : mix(13, -8, back),
      legs: [
        [26, 6],
        [-24, -22],
      ],
      wind: 0.2,
      wave: clock,
    },
  });
  // Drawn around its own foot at y 0, so the whole of it can be shifted and tilted as one.
  // Stepping the colours by three gives 0, 3, 1, 4, 2, and neighbours differ.
  const vending =
    rect(-half, -high, half * 2, high, '#D8343E', 18) +
    rect(-half + 24, -high + 80, half * 1.36, high * 0.62, '#1E2A44', 10) +
    times(12, i =>
      place(tin(TINS[(i * 3) % 5]!), {
        x: -half + 62 + (i % 3) * 74,
        y: -high + 150 + Math.floor(i / 3) * 98,
        scale: 0.72,
      }),
    ) +
    times(4, i => line(`M${-half + 28} ${-high + 190 + i * 98}h${half * 1.3}`, '#8AA0C8', 6)) +
    rect(-half + 24, -high + 22, half * 2 - 48, 42, '#FFE9A8', 8) +
    times(6, i => rect(half - 58 + (i % 2) * 22, -high + 110 + Math.floor(i / 2) * 30, 15, 20, '#F4F0E6', 3)) +
    rect(half - 60, -high + 240, 40, 12, '#2A1A2E', 4) +
    rect(-half + 34, -116, half * 1.3, 70, '#2A1A2E', 10);
  const printer =
    rect(-half, -high, half * 2, high - 60, '#C8D0DC', 18) +
    rect(-half + 20, -high + 60, half * 2 - 40, 40, '#3A4258', 8) +
    rect(-half - 20, -70, half * 2 + 40, 70, '#8A94A8', 8) +
    disc(half - 50, -high + 30, 12, hit > 0 || over > 0 ? '#FF4A3E' : '#5AD86A') +
    rect(-60, -high - 70, 120, 80, '#FFFFFF', 3);
  const spits = from(0.58, 1);
  const out = many(over > 0 ? 34 : 0, 7, ({ between }, i) => {
    // Each piece starts a little after the one before. Piece 0 lands when `spits` is about 0.42;
    // piece 20 only sets off at 0.375 and lands at about 0.79.
    const own = Math.min(1, Math.max(0, spits * 2.4 - i * 0.045));
    if (own <= 0) return '';
    const [tx, ty] = [between(isUp ? -330 : -500, mx + half), 60 + between(-10, 40) - Math.max(0, 34 - i) * 0];
    // Twelve pieces make a layer, and each further layer lies 46 higher.
    const pile = Math.floor(i / 12) * 46;
    return place(isPrinter ? sheet : tin(TINS[i % 5]!), {
      x: mix(mx - 40, tx, own),
      y: mix(isPrinter ? -260 : -80, ty - pile, own ** 2) - 330 * Math.sin(Math.PI * own) * between(0.6, 1.2),
      turn: own * between(-500, 500),
      scale: 0.82,
    });
  });
  // Shown only while `hit` is above 0.5, the first half of its fading, and it shrinks with it.
  const bang =
    hit > 0.5
      ? place(fill('M0 -90L20 -28L84 -48L34 0L84 48L20 28L0 90L-20 28L-84 48L-34 0L-84 -48L-20 -28Z', '#FFF2A8'), {
          x: mx - half,
          y: -tall * 0.6,
          scale: hit,
        })
      : '';
  return {
    drawing:
      place(isPrinter ? printer : vending, { x: mx + shake, y: 30, turn: shake * 0.24 }) +
      seen.drawing +
      bang +
      out +
      (wins > 0.4 && !isPrinter ? place(tin(TINS[0]!), { x: seen.far[0], y: seen.far[1] - 20, scale: 0.8 }) : '') +
      stars(clock, mx, -high - 40, rattle),
    view: {
      x: isUp ? 10 : 30,
      y: isUp ? -350 : -300,
      zoom: (isUp ? 1.4 : 1.12) * (1 + 0.06 * scene.time),
      isExact: true,
    },
    isAlone: true,
  };
}
