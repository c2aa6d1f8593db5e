import { hide } from '../../../assets/src/world/hide';
import type { Limb } from '../../../assets/src/world/skin';
import type { At } from './hair';
import { between, darker, each, INK, type Joint, moved, part, plain } from './strokes';

/** A wing that is raised: long feathers from the hand, shorter ones from the arm, small ones over their roots. */
export function spreadWing(colour: string, tip = darker(colour, 0.3)) {
  const arm: readonly (readonly [number, number])[] = [
    [30, 10],
    [4, -48],
    [44, -104],
  ];
  const row = (count: number, short: number, long: number, wide: number, tone: string) =>
    hide({
      limbs: each(count, (i): Limb => {
        const at = i / (count - 1);
        const [a, b] = at < 0.5 ? [arm[0]!, arm[1]!] : [arm[1]!, arm[2]!];
        const [x, y] = [between(a[0], b[0], (at * 2) % 1 || at), between(a[1], b[1], (at * 2) % 1 || at)];
        const way = ((184 + 62 * at ** 1.8) * Math.PI) / 180;
        const far = between(short, long, at);
        // They bend back towards their ends.
        return {
          joints: [
            [x, y, wide],
            [x + Math.cos(way) * far * 0.6, y + Math.sin(way) * far * 0.6, wide],
            [x + Math.cos(way - 0.12) * far, y + Math.sin(way - 0.12) * far, wide * 0.62],
          ],
          near: i * 2,
        };
      }),
      fill: tone,
      soft: 5,
    });
  return (
    row(11, 84, 176, 19, tip) +
    row(9, 58, 104, 19, darker(colour, 0.08)) +
    hide({
      limbs: [
        {
          joints: [
            [34, 14, 24],
            [10, -48, 21],
            [46, -104, 14],
            [44, -150, 5],
          ],
        },
      ],
      fill: colour,
    })
  );
}

/** How far wings are spread at a moment of their beat: whole, and at its other end turned down. */
export const beatOf = (phase: number | undefined) =>
  phase === undefined ? 1 : 0.35 + 0.65 * Math.cos(phase * 2 * Math.PI);

/** A hand of long fingers with skin between them. */
export function leather(colour: string) {
  const skin = darker(colour, 0.2);
  const fingers: Joint[][] = [
    [
      [-8, -132, 9],
      [-130, -172, 6],
      [-262, -126, 1.5],
    ],
    [
      [-8, -132, 8],
      [-130, -96, 5],
      [-224, -16, 1.5],
    ],
    [
      [-8, -132, 8],
      [-86, -50, 5],
      [-136, 44, 1.5],
    ],
  ];
  const sheet = 'M12 12L32 -60L-8 -134Q-140 -186 -264 -126Q-212 -84 -226 -14Q-172 -32 -137 46Q-92 4 -36 40Z';
  return (
    `<path d="${sheet}" fill="${skin}" stroke="${INK}" stroke-width="7" stroke-linejoin="round" data-form="lit"/>` +
    plain('M-8 -132Q-130 -96 -226 -14Q-172 -32 -137 46Q-86 -50 -8 -132Z', darker(colour, 0.34)) +
    hide({
      limbs: [
        ...fingers.map(joints => ({ joints })),
        {
          joints: [
            [6, 22, 20],
            [30, -58, 13],
            [-8, -132, 10],
            [4, -164, 1],
          ],
        },
      ],
      fill: colour,
      soft: 4,
    })
  );
}

/** Wings of a dragon or a winged horse, one behind the body and one before it. */
export const wing =
  (colour: string | undefined, isLeather: boolean, isFar = false) =>
  ({ shoulder: [sx, sy], deep, phase, coat, isDown, isCurled, isYoung }: At) => {
    const own = colour ?? coat;
    const tone = isFar ? darker(own, 0.3) : own;
    // Whoever rests has them on their back, and under them when they sleep.
    const folded = isCurled ? '-0.86 0.5' : isDown ? '0.8 0.6' : `1 ${beatOf(phase)}`;
    return part(
      'wings',
      moved(
        `<g transform="scale(${folded})">${isLeather ? leather(tone) : moved(spreadWing(tone), -14, 6, 1.1)}</g>`,
        sx - deep * (isFar ? -0.1 : 0.35),
        sy - deep * 0.45,
        (isFar ? 0.92 : 1) * (isYoung ? 0.56 : 1),
        isFar ? 16 : 0,
      ),
    );
  };
