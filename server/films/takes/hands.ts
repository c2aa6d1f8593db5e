import { light, shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import type { Role } from '../people/actor';
import { disc, fill, line, times } from './kit';

/**
 * Hands from very near by. What they have lies on 0, 0, and their arm leads to the right; a hand is some 250 long. Whatever they
 * hold is drawn between the fingers behind it and those before it.
 */

export type Grip = keyof typeof GRIPS;
/** Of whom they are: their skin, or what is over it, and the sleeve. */
export type Hand = Pick<Role, 'skin' | 'coat'>;

interface Shape {
  back?: (skin: string) => string;
  front: (skin: string) => string;
  /** Where the wrist is, and how the arm goes on from there, in degrees from the right. */
  wrist: readonly [x: number, y: number, turn: number];
}

const finger = (d: string, skin: string, wide = 42) => line(d, shade(skin, 0.2), wide + 6) + line(d, skin, wide);
const nail = (x: number, y: number, skin: string, turn = 0) =>
  place(disc(0, 0, 12, light(skin, 0.45), 9), { x, y, turn });
const back = (d: string, skin: string) => line(d, shade(skin, 0.2), 6) + fill(d, skin);

const GRIPS = {
  /** Around something upright. */
  fist: {
    back: skin => finger('M80 -70Q10 -106 -46 -84', shade(skin, 0.12), 40),
    front: skin =>
      back('M60 -92Q130 -100 196 -46V46Q130 92 66 84Z', skin) +
      times(4, i => finger(`M${74 - i * 3} ${60 - i * 43}H${-34 - (i % 3 ? 10 : 0)}`, skin, 38)) +
      fill('M78 -84Q130 -94 192 -44L206 -44V46L192 44Q130 84 78 76Z', skin),
    wrist: [176, 0, 0],
  },
  /** Between finger and thumb. */
  pinch: {
    back: skin =>
      finger('M150 64Q96 92 84 66', shade(skin, 0.1), 38) +
      finger('M160 36Q84 74 72 36', shade(skin, 0.06), 40) +
      finger('M150 -46Q60 -96 4 -14', skin, 40),
    front: skin =>
      back('M116 -64Q170 -84 226 -42V50Q180 84 130 66Q104 10 116 -64Z', skin) +
      finger('M164 46Q70 74 6 16', skin, 42) +
      fill('M140 -50Q190 -64 224 -38L238 -42V50L224 46Q180 72 150 56Z', skin) +
      nail(20, 20, skin, 34),
    wrist: [206, 4, 0],
  },
  /** Something lies on it. */
  palm: {
    back: skin =>
      times(3, i =>
        finger(`M80 ${-4 + i * 9}Q-70 ${12 + i * 9} -146 ${-30 + i * 12}`, shade(skin, 0.12 - i * 0.04), 34),
      ) + back('M180 -22Q60 -30 10 -4Q20 52 96 62Q150 60 188 44Z', skin),
    front: skin => finger('M150 16Q80 30 36 -22', skin, 36) + fill('M110 4L180 -18L202 -32V56L184 40L130 44Z', skin),
    wrist: [170, 10, 0],
  },
  /** With one finger. */
  point: {
    front: skin =>
      finger('M150 -34Q80 -50 18 0', skin, 38) +
      back('M118 -62Q180 -76 236 -38V50Q190 86 134 70Q104 10 118 -62Z', skin) +
      times(3, i =>
        finger(`M${150 - i * 4} ${56 - i * 26}Q${96 + i * 2} ${66 - i * 28} ${104 + i * 4} ${44 - i * 26}`, skin, 34),
      ) +
      fill('M140 -50Q190 -60 232 -34L248 -40V52L232 46Q190 74 160 60Z', skin) +
      nail(24, -4, skin, -30),
    wrist: [216, 4, 0],
  },
  /** Its back, with the fingers on something. */
  flat: {
    front: skin =>
      finger('M176 66Q110 112 50 96', skin, 40) +
      times(4, i => finger(`M130 ${50 - i * 36}L${[30, 4, 0, 16][i]} ${64 - i * 42}`, skin, 36)) +
      back('M110 -76Q190 -80 250 -40V50Q196 92 124 72Q96 0 110 -76Z', skin) +
      fill('M100 -62Q190 -70 246 -36L262 -40V52L246 46Q196 82 110 60Z', skin),
    wrist: [230, 6, 0],
  },
  /** Held out, with its back up: somebody may take it, or put a ring on it. */
  stretched: {
    front: skin =>
      finger('M176 74Q110 128 34 108', skin, 38) +
      times(4, i =>
        finger(`M140 ${48 - i * 32}Q${40} ${58 - i * 36} ${[-70, -112, -120, -84][i]} ${64 - i * 34}`, skin, 32),
      ) +
      back('M104 -70Q190 -78 250 -40V50Q196 92 118 70Q92 0 104 -70Z', skin) +
      fill('M92 -56Q190 -68 246 -36L262 -40V52L246 46Q196 82 104 58Z', skin) +
      times(4, i => nail([-74, -116, -124, -88][i]!, 63 - i * 34, skin)),
    wrist: [230, 6, 0],
  },
} satisfies Record<string, Shape>;

const arm = ({ skin, coat }: Hand, [x, y, turn]: Shape['wrist']) =>
  place(
    fill('M-8 -44Q60 -38 140 -52V56Q60 42 -8 46Z', skin) +
      fill('M116 -66Q600 -92 1500 -116V116Q600 92 116 70Z', coat) +
      fill('M116 24Q600 40 1500 44V116Q600 92 116 70Z', shade(coat, 0.16)) +
      fill('M108 -72H150V76H108Z', shade(coat, 0.24)),
    { x, y, turn },
  );

/** A hand with whatever is in it, drawn around 0, 0. */
export function handWith(hand: Hand, grip: Grip, held = '') {
  const { back: behind, front, wrist }: Shape = GRIPS[grip];
  return arm(hand, wrist) + (behind?.(hand.skin) ?? '') + held + front(hand.skin);
}
