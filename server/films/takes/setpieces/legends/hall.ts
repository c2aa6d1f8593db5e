/*
 * Draws a throne hall in perspective and returns it as two strings, the drawing and the glow that
 * belongs to it. Everything hangs on the point where the hall ends and on a depth called near,
 * which is 0 there and 1 at the viewer: it gives the height of the floor, the distance from the
 * middle and the size of each pillar. The throne is a constant drawing that shares only colours
 * with the hall, so whoever combines the two has to place it.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, type Point, place, rect, shine, times } from '../../kit';
import type { Frame } from '../adventure/frame';

/** A hall that is long enough to walk away in, and the throne at this end of it. */

const [GOLD, DEEP, RED] = ['#F2C04A', '#C88E2A', '#B8283E'];
/** Where one sits on it. */
export const SEAT = -214;
/** Nobody sits there: 0, 0 is the ground before it, and it is some 760 high. */
export const throne =
  fill('M-156 -150V-560C-156 -650 -94 -690 0 -746C94 -690 156 -650 156 -560V-150Z', GOLD) +
  fill('M-120 -150V-550C-120 -620 -72 -650 0 -694C72 -650 120 -620 120 -550V-150Z', RED) +
  fill('M20 -150V-686C80 -650 120 -620 120 -550V-150Z', '#8E1C36', { opacity: 0.55 }) +
  times(9, i => disc(-64 + (i % 3) * 64, -560 + Math.floor(i / 3) * 110, 9, GOLD)) +
  disc(0, -722, 34, '#FFE58A') +
  disc(0, -722, 19, '#4AB0E8') +
  [-156, 156].map(x => disc(x, -590, 27, '#FFE58A')).join('') +
  rect(-150, -196, 300, 190, DEEP, 10) +
  rect(-128, -150, 256, 120, '#A06A1E', 8) +
  rect(-140, -246, 280, 70, RED, 30) +
  rect(-132, -244, 264, 30, '#DC4A5C', 15) +
  [-1, 1]
    .map(
      side =>
        rect(side * 178 - 26, -330, 52, 330, GOLD, 10) +
        rect(side * 178 + (side > 0 ? 2 : -26), -320, 24, 310, DEEP, 8, { opacity: 0.5 }) +
        rect(side * 178 - 38, -350, 76, 44, '#FFD873', 20),
    )
    .join('');

/** Where the hall ends, and how high up its floor is there. */
interface Hall {
  end: Point;
  /** The ground so far away: 1 is here, and 0 where it ends. */
  at: (near: number) => number;
}

export function hallOf({ high, isTall }: Frame): Hall {
  // Only the shape of the frame moves the far end, not its size. With a high of 500 in a wide
  // frame the floor runs from -60 at near 0 to 520 at near 1, and near 0.5 gives -60 + 580 * 0.5 =
  // 230.
  const end: Point = [isTall ? -150 : -330, isTall ? -110 : -60];
  return { end, at: near => end[1] + (high * 1.04 - end[1]) * near };
}

/** Pillars, banners and candles on both sides of a carpet, and light where it ends. */
export function hall(frame: Frame, opens: number) {
  const { wide, high, isTall, now } = frame;
  const {
    end: [ex, ey],
    at,
  } = hallOf(frame);
  const reach = isTall ? 800 : 1180;
  const door = isTall ? 92 : 84;
  // The control point of the curve is half * 1.5 above the sides, but the curve rises only half
  // that far: a half of 84 with an up of 182 peaks 182 + 63 = 245 above the floor.
  const arch = (half: number, up: number) =>
    `M${ex - half} ${ey}V${ey - up}Q${ex} ${ey - up - half * 1.5} ${ex + half} ${ey - up}V${ey}Z`;
  // Sizes and offsets are all multiplied by near, so both rows run together at the far end: near
  // 0.2 in a wide frame stands 236 from the middle and is 30 wide. The parity of i picks the
  // banner's colour, and i also shifts the flicker of the flame.
  const pillar = (near: number, side: number, i: number) => {
    const x = ex + side * reach * near;
    const y = at(near);
    const w = 150 * near;
    return (
      rect(
        x - w * 0.5,
        -high * 1.2,
        w,
        y + high * 1.2,
        beam(['#3A3260', '#6A5C96', '#423A6C'], x - w / 2, 0, x + w / 2, 0),
      ) +
      rect(x - w * 0.72, y - 46 * near, w * 1.44, 56 * near, '#554A80', 8 * near) +
      place(
        fill('M-50 -640H50V-330L0 -280L-50 -330Z', i % 2 ? '#A82A44' : '#8A2250') +
          disc(0, -480, 24, GOLD) +
          rect(-58, -654, 116, 16, DEEP, 6),
        { x, y: y - 330 * near, scale: near },
      ) +
      place(
        rect(-9, -290, 18, 60, '#F6EEDC', 4) +
          rect(-26, -232, 52, 12, DEEP, 5) +
          fill(
            `M-13 -290Q${-16 + 3 * Math.sin(now * 9 + i)} -316 ${4 * Math.sin(now * 7 + i * 2)} -346Q17 -314 13 -290Z`,
            '#FFC25A',
          ),
        { x, y, scale: near * 1.1 },
      )
    );
  };
  // Farthest first: the pillars are joined in this order, and the nearer ones must cover those
  // behind.
  const nears = [0.2, 0.34, 0.58, 0.98];
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#17122F', '#2E2554', '#4A3B78'], 0, -high, 0, ey)) +
    fill(
      `M${-wide * 1.3} ${high * 1.3}V${at(0.3)}L${ex - 130} ${ey}H${ex + 130}L${wide * 1.3} ${at(0.3)}V${high * 1.3}Z`,
      '#3A3166',
    ) +
    rect(-wide * 1.3, at(0.29), wide * 2.6, high * 2, '#3A3166') +
    times(13, i => line(`M${ex} ${ey}L${ex + (i - 6) * 420} ${high * 1.3}`, '#2C2452', 5)) +
    [0.1, 0.17, 0.28, 0.44, 0.68, 1]
      .map(near => line(`M${-wide * 1.3} ${at(near)}H${wide * 1.3}`, '#2C2452', 2 + 5 * near))
      .join('') +
    fill(`M${ex - 46} ${ey}H${ex + 46}L${ex + 420} ${high * 1.3}H${ex - 420}Z`, '#9A2440') +
    fill(
      `M${ex - 46} ${ey}H${ex - 39}L${ex - 350} ${high * 1.3}H${ex - 420}ZM${ex + 46} ${ey}H${ex + 39}L${ex + 350} ${high * 1.3}H${ex + 420}Z`,
      GOLD,
    ) +
    fill(`M${ex - 60} ${ey}H${ex + 60}L${ex + 330} ${high * 1.2}H${ex - 330}Z`, '#FFDFA0', {
      opacity: 0.1 + 0.24 * opens,
    }) +
    fill(arch(door + 18, 190), '#6E60A0') +
    fill(arch(door, 182), '#241A3C') +
    fill(arch(door * Math.max(0.1, opens), 182), beam(['#FFE6A0', '#FFF9E0'], 0, ey - 260, 0, ey)) +
    nears.map((near, i) => pillar(near, -1, i) + pillar(near, 1, i + 1)).join('');
  // These lights repeat the sums of the pillars. The 350 * near falls within the flame, which
  // reaches from 319 to 381 times near above the floor, so candles and lights have to be moved
  // together.
  const glow =
    shine(ex, ey - 150, 300, '#FFE7A8', 0.2 + 0.22 * opens) +
    nears
      .flatMap((near, i) =>
        [-1, 1].map(side =>
          shine(
            ex + side * reach * near,
            at(near) - 350 * near,
            190 * near,
            '#FFB35A',
            0.5 + 0.08 * Math.sin(now * 11 + i * 2 + side),
          ),
        ),
      )
      .join('');
  return { drawing, glow };
}
