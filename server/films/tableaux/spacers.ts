/*
 * Builds the parts of people in spacesuits as SVG strings: a walker from behind, a weightless
 * figure from the side, a helmet and a glove. They share the tones of `SUIT`, and what is drawn
 * later covers what came before. The helmet and the glove are fixed strings made once on loading,
 * while the two figures are computed from their pose at each call. `floater` gets its elbows and
 * knees from `jointOf`; `suitBack` moves its limbs by plain offsets.
 */
import { place } from '../../../assets/src/lib/svg';
import { disc, fill, line, rect, times } from './kit';

/** What people and machines of the future are built from. */

export type Spot = readonly [number, number];

/** Where the elbow or the knee is between two places; `side` 1 bends it to the left of the way. */
export function jointOf([x1, y1]: Spot, [x2, y2]: Spot, upper: number, lower: number, side = 1): Spot {
  // Keeps the distance where a triangle exists: for 96 and 96 it is 1 to 191. Without the lower
  // bound, two equal lengths and two equal places would divide zero by zero below.
  const far = Math.min(upper + lower - 1, Math.max(Math.abs(upper - lower) + 1, Math.hypot(x2 - x1, y2 - y1)));
  const turn = Math.atan2(y2 - y1, x2 - x1);
  // The law of cosines gives the angle at the first place: with 96, 96 and a distance of 96 it is
  // acos 0.5, or 60 degrees. The inner bounds keep rounding from pushing `acos` into NaN.
  const own = Math.acos(Math.min(1, Math.max(-1, (upper ** 2 + far ** 2 - lower ** 2) / (2 * upper * far))));
  // As y grows downwards, taking the angle away bends to the left: from 0, 0 to 96, 0 the joint
  // lies near 48, -83, above the way.
  return [x1 + upper * Math.cos(turn - side * own), y1 + upper * Math.sin(turn - side * own)];
}

/**
 * `as const` makes each tone a literal type, which is why `suitBack` widens its default to
 * `string` to accept others.
 */
export const SUIT = { white: '#EDF0F6', shade: '#B4BCCC', deep: '#6E788C', mark: '#E8703A' } as const;

/** Somebody in a spacesuit from behind, 600 tall, and on their way. */
export function suitBack(step = 0, { reach = 0, tone = SUIT.white as string } = {}) {
  const leg = (side: number) => {
    // Only one foot leaves the ground at a time: `step` 1 lifts the right one by 34, -1 the left
    // one, and 0 neither. The hip stays, so the leg shortens.
    const up = Math.max(0, side * step) * 34;
    return (
      line(`M${side * 48} -280L${side * 56} ${-60 - up}`, side > 0 ? SUIT.shade : tone, 88) +
      line(`M${side * 52 - 30} ${-120 - up}h60`, SUIT.deep, 10, { opacity: 0.5 }) +
      rect(side * 58 - 50, -52 - up, 100, 50, SUIT.deep, 18)
    );
  };
  const arm = (side: number) => {
    // Only the right arm reaches. From 0 to 1 its end goes from 150, -240 to 190, -430, and past
    // 0.5 the hand changes from below that end to above it.
    const up = side > 0 ? reach : 0;
    const [x, y] = [side * (150 + 40 * up), -240 - 190 * up];
    return (
      line(
        `M${side * 100} -430Q${side * (168 + 20 * up)} ${-350 - 20 * up} ${x} ${y}`,
        side > 0 ? SUIT.shade : tone,
        64,
      ) + disc(x, y + (up > 0.5 ? -26 : 22), 32, SUIT.deep)
    );
  };
  // Seen from behind, the pack is nearest and therefore comes after the limbs, the body and the
  // head.
  return (
    disc(0, 2, 170, '#1A0C18', 20, { opacity: 0.4 }) +
    leg(-1) +
    leg(1) +
    arm(-1) +
    arm(1) +
    fill('M-112 -262Q-134 -450 -78 -474H78Q134 -450 112 -262Q0 -236 -112 -262Z', tone) +
    disc(0, -540, 82, tone) +
    fill('M20 -620Q84 -606 82 -540Q80 -474 14 -460Q70 -530 20 -620Z', SUIT.shade) +
    rect(-66, -484, 132, 24, SUIT.deep, 10) +
    rect(-86, -468, 172, 214, SUIT.shade, 28) +
    rect(-86, -468, 110, 214, '#D4DAE6', 28) +
    rect(-58, -440, 116, 60, SUIT.deep, 14) +
    times(3, i => disc(-34 + i * 34, -410, 9, ['#FF5A4A', '#FFD25A', '#7CE0A0'][i]!)) +
    rect(-86, -330, 172, 18, SUIT.mark) +
    line('M-40 -290H40M-40 -272H40', SUIT.deep, 7)
  );
}

/** Its collar is at 0, 220, and a head of `visage` fits in. */
export const helmet =
  disc(0, -8, 208, '#BFE4F8', 208, { opacity: 0.16 }) +
  fill('M-150 -110Q-90 -190 10 -186Q-100 -130 -128 -20Q-166 -50 -150 -110Z', '#FFFFFF', { opacity: 0.42 }) +
  fill('M120 90Q160 40 164 -30Q180 60 96 150Z', '#FFFFFF', { opacity: 0.24 }) +
  disc(0, -8, 222, 'none', 222, { stroke: SUIT.white, strokeWidth: 46 }) +
  line('M120 -206A232 232 0 0 1 110 206', SUIT.shade, 20) +
  rect(-150, 190, 300, 46, SUIT.shade, 20) +
  rect(-150, 190, 190, 46, '#D4DAE6', 20) +
  [-1, 1]
    .map(side => rect(side * 236 - 26, -64, 52, 112, SUIT.mark, 18) + rect(side * 236 - 12, -40, 24, 64, '#B44A22', 10))
    .join('');

/** A gloved hand that holds on to something: its wrist is below. */
export const glove =
  line('M0 40V110', SUIT.white, 88) +
  rect(-52, 30, 104, 26, SUIT.mark, 10) +
  rect(-50, -46, 100, 92, SUIT.deep, 34) +
  times(4, i => place(rect(-13, -40, 26, 74, '#8A94A8', 13), { x: -36 + i * 24, y: -34, turn: -6 + i * 4 })) +
  place(rect(-14, -46, 28, 72, '#5E687C', 14), { x: 48, y: -6, turn: 34 });

/** Somebody weightless from the side, 420 long; the hand that reaches is where it is told. */
export function floater(hand: Spot, kick: number, isGold = true) {
  // The line always ends at `to`, even out of reach. An arm of 96 and 96 sent 234 away gets its
  // elbow as if for 191, and the forearm is drawn about 139 long.
  const limb = (from: Spot, to: Spot, upper: number, lower: number, side: number, tone: string, wide: number) => {
    const joint = jointOf(from, to, upper, lower, side);
    return (
      line(`M${from[0]} ${from[1]}L${joint[0]} ${joint[1]}L${to[0]} ${to[1]}`, tone, wide) +
      line(`M${joint[0] - 16} ${joint[1] - 16}l32 32`, SUIT.deep, 7, { opacity: 0.35 })
    );
  };
  const foot = (x: number, y: number, tone: string) => disc(x, y, 34, tone, 27);
  // Degrees from a point near the shoulder to the hand, so the glove follows the arm: a hand at
  // 140, -120 gives 0, fingers to the right, and one at -60, 80 gives 90, fingers down.
  const turn = (Math.atan2(hand[1] + 120, hand[0] + 60) * 180) / Math.PI;
  // The far arm and leg come first, in shade, and the reaching arm last, over body and helmet.
  // `kick` moves the legs in opposite directions; each ankle and its foot carry the same 26, or
  // they would part.
  return (
    limb([20, -104], [130 + 14 * kick, -10], 70, 74, 1, SUIT.shade, 54) +
    disc(134 + 14 * kick, -6, 27, SUIT.deep) +
    limb([24, 60], [160, 190 - 26 * kick], 100, 96, -1, SUIT.shade, 66) +
    foot(172, 204 - 26 * kick, SUIT.deep) +
    rect(10, -160, 106, 200, SUIT.shade, 28) +
    rect(34, -140, 60, 70, SUIT.deep, 12) +
    fill('M-66 70Q-92 -80 -60 -136H40Q72 -60 50 74Q0 96 -66 70Z', SUIT.white) +
    fill('M20 -136H40Q72 -60 50 74Q30 84 6 84Q50 -20 20 -136Z', SUIT.shade) +
    rect(-76, -60, 62, 56, '#D4DAE6', 10) +
    disc(-58, -42, 7, '#FF5A4A') +
    disc(-36, -42, 7, '#7CE0A0') +
    rect(-72, 30, 128, 20, SUIT.mark, 8) +
    limb([-20, 66], [60, 236 + 26 * kick], 100, 96, -1, SUIT.white, 70) +
    foot(70, 254 + 26 * kick, SUIT.deep) +
    disc(-14, -196, 84, SUIT.white) +
    fill(
      'M-90 -214Q-86 -262 -30 -262Q8 -250 4 -196Q0 -142 -50 -140Q-92 -160 -90 -214Z',
      isGold ? '#E8A84A' : '#2A3A54',
    ) +
    fill('M-78 -216Q-74 -250 -36 -250Q-50 -226 -62 -196Q-76 -200 -78 -216Z', '#FFF4D0') +
    rect(-66, -132, 104, 20, SUIT.deep, 9) +
    limb([-34, -104], hand, 96, 96, 1, SUIT.white, 58) +
    place(
      rect(-36, -34, 20, 68, SUIT.mark, 7) +
        rect(-20, -30, 58, 60, SUIT.deep, 24) +
        times(4, i => rect(26, -29 + i * 15, 44, 13, '#8A94A8', 7)) +
        place(rect(0, -8, 46, 15, '#5E687C', 8), { x: 6, y: -26, turn: -38 }),
      { x: hand[0], y: hand[1], turn },
    )
  );
}
