import { mix } from '../../../assets/src/lib/colour';
import type { Pose } from './anatomy';
import { type Head, placedAt } from './heads';
import { hide } from './hide';
import { darker, disc, each, INK, type Joint, line, moved, oval, part, plain, solid, times, tube } from './strokes';

/** Where things are on an animal: its head, its shoulders and its hips. */
export interface At extends Head, Pick<Pose, 'shoulder' | 'hip' | 'feet'> {
  deep: number;
  coat: string;
  /** How far it is with a step, or with a beat of its wings. */
  phase?: number;
  isRunning?: boolean;
  isDown?: boolean;
}

export const between = (a: number, b: number, t: number) => a + (b - a) * t;

/** Something drawn for a skull of 40, where the head is and as it is turned. */
export const onHead = ({ x, y, r, turn }: Head, drawing: string, size = 40) =>
  `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${turn}) scale(${(r / size).toFixed(3)})">${drawing}</g>`;

/** Bands across the trunk and the neck, and on the legs. */
export const stripes =
  (colour: string, count: number, width: number) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep, feet, x, y, r, turn }: At) => {
    const wedge = (px: number, py: number, tall: number, wide: number, lean: number) =>
      plain(
        `M${px - wide / 2} ${py - 8}Q${px + lean * 0.2} ${py + tall * 0.5} ${px + lean} ${py + tall}Q${px + wide + lean * 0.5} ${py + tall * 0.4} ${px + wide / 2} ${py - 8}Z`,
        colour,
      );
    return (
      times(count, i => {
        const at = (i + 0.4) / count;
        const [px, py] = [between(hx - deep * 0.6, sx + deep * 0.5, at), between(hy, sy, at) - deep];
        return wedge(px, py, deep * (i % 2 ? 1.5 : 1.15), width * 1.3, i % 2 ? 7 : -8);
      }) +
      feet
        .flatMap(([[fx, fy], [kx, ky]]) =>
          [0.25, 0.6, 0.95].map(at => {
            const [px, py] = [between(fx, kx, at), between(fy, ky, at)];
            return line(`M${px - 26} ${py - 3}q14 7 24 1`, colour, width * 0.62);
          }),
        )
        .join('') +
      onHead(
        { x, y, r, turn },
        plain('M-16 -44L-8 -14L-2 -42ZM4 -44L8 -20L16 -40ZM-44 6L-12 8L-42 20ZM-40 28L-10 22L-34 42Z', colour),
      )
    );
  };

export const spots =
  (colour: string, size: number, count = 18) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep }: At) =>
    times(count, i => {
      const across = ((i * 0.7549 + 0.1) % 1) * 1.3 - 0.15;
      const down = (((i * 0.5698) % 1) - 0.56) * 1.7;
      return disc(
        between(hx, sx, across),
        between(hy, sy, across) + down * deep,
        size * (0.8 + ((i * 7) % 5) * 0.12),
        size * 0.8,
        colour,
        false,
      );
    });

export const patches =
  (colour: string) =>
  ({ hip: [hx, hy], shoulder: [sx, sy], deep, x, y, r }: At) =>
    plain(oval(hx - deep * 0.1, hy - deep * 0.35, deep * 0.75, deep * 0.6), colour) +
    plain(oval(between(hx, sx, 0.56), sy + deep * 0.35, deep * 0.46, deep * 0.4), colour) +
    plain(oval(sx + deep * 0.1, sy - deep * 0.6, deep * 0.6, deep * 0.5), colour) +
    plain(oval(x - r * 0.1, y - r * 0.3, r * 0.74, r * 0.6), colour);

/** White horses have a white mane. */
export const hairOn = (coat: string) => (/^#[d-f].[d-f].[d-f]/i.test(coat) ? mix(coat, '#8A86A0', 0.3) : '#2A1A18');

/** Locks from between the ears down the neck; they fly when their owner runs. */
export const mane =
  (colour: string) =>
  ({ x, y, r, turn, shoulder: [sx, sy], deep, isRunning }: At) => {
    const [[px, py]] = placedAt({ x, y, r, turn }, [[-0.55, -0.75, 1]]) as [Joint];
    const [wx, wy] = [sx - deep * 0.28, sy - deep * 0.78];
    const locks = each(6, i => {
      const at = i / 5;
      const [lx, ly] = [between(px, wx, at) + r * 0.12, between(py, wy, at) - Math.sin(at * 3.1) * r * 0.1];
      const [back, fall] = isRunning ? [-r * 1.75, -r * 0.1] : [-r * (0.5 - at * 0.1), r * (1.5 - at * 0.3)];
      return {
        joints: [
          [lx, ly, r * 0.36],
          [lx + back * 0.5 - r * 0.12, ly + fall * 0.5, r * 0.32],
          [lx + back, ly + fall, r * 0.04],
        ] as Joint[],
        near: i % 2 ? 6 : 0,
      };
    });
    const fringe = {
      joints: placedAt({ x, y, r, turn }, [
        [-0.4, -0.9, 0.3],
        [0.1, -0.82, 0.26],
        [0.5, -0.4, 0.04],
      ]),
      near: 8,
    };
    return part('mane', hide({ limbs: [...locks, fringe], fill: colour, soft: 5 }));
  };

export const horns = (d: string, colour: string) => (at: At) => part('horn', onHead(at, solid(d, colour)));

export const antlers = (at: At) =>
  part(
    'antlers',
    onHead(
      at,
      [
        'M-8 -28C-40 -60 -48 -96 -20 -134M-34 -74L-66 -96M-36 -100L-54 -128M-30 -56L0 -84',
        'M6 -30C16 -62 42 -80 44 -126M26 -66L58 -80M42 -96L70 -112',
      ]
        .map(d => line(d, INK, 22) + line(d, '#C8A070', 10))
        .join(''),
      34,
    ),
  );

export const tusk = (at: At) => onHead(at, solid('M20 24C36 54 62 60 78 42C60 46 46 36 42 18Z', '#FFF8E4'));

/** How far wings are spread at a moment of their beat: whole, and at its other end turned down. */
export const beatOf = (phase: number | undefined) =>
  phase === undefined ? 1 : 0.35 + 0.65 * Math.cos(phase * 2 * Math.PI);

/** A hand of long fingers with skin between them. */
function leather(colour: string) {
  const skin = darker(colour, 0.16);
  const fingers = 'M-34 -104L-236 -96M-34 -104L-196 -14M-34 -104L-122 26';
  return (
    solid(
      'M8 8C6 -40 -12 -80 -34 -104C-96 -190 -176 -190 -262 -150Q-246 -118 -236 -96Q-204 -76 -196 -14Q-150 -26 -122 26Q-76 0 -44 34Z',
      skin,
    ) +
    line(fingers, darker(colour, 0.42), 7) +
    plain(tube([4, 14, 17], [-8, -56, 12], [-34, -106, 10]), colour) +
    plain(tube([-34, -106, 10], [-130, -172, 8], [-262, -150, 2]), colour) +
    plain('M-40 -100L-52 -140L-26 -112Z', '#F2E2B0')
  );
}

/** Long feathers from the hand, shorter ones from the arm, and small ones that cover their roots. */
function plumage(colour: string) {
  const row = (count: number, from: number, to: number, long: number, wide: number, tone: string) =>
    hide({
      limbs: each(count, i => {
        const at = i / (count - 1);
        const turn = (between(from, to, at) * Math.PI) / 180;
        const [rx, ry] = [between(4, -44, 1 - at), between(10, -118, 1 - at)];
        const far = long * (1 - at * 0.45);
        return {
          joints: [
            [rx, ry, wide * 0.7],
            [rx + Math.cos(turn) * far * 0.6, ry + Math.sin(turn) * far * 0.6, wide],
            [rx + Math.cos(turn) * far, ry + Math.sin(turn) * far, wide * 0.3],
          ] as Joint[],
          near: i * 3,
        };
      }),
      fill: tone,
      soft: 3,
    });
  return (
    row(9, 212, 172, 200, 15, darker(colour, 0.24)) +
    row(7, 214, 168, 118, 16, darker(colour, 0.1)) +
    hide({
      limbs: [
        {
          joints: [
            [10, 16, 22],
            [-6, -50, 22],
            [-40, -112, 18],
            [-92, -146, 7],
          ],
        },
      ],
      fill: colour,
    })
  );
}

/** Wings of a dragon or a winged horse, one behind the body and one before it. */
export const wing =
  (colour: string | undefined, isLeather: boolean, isFar = false) =>
  ({ shoulder: [sx, sy], deep, phase, coat }: At) => {
    const own = colour ?? coat;
    const tone = isFar ? darker(own, 0.3) : own;
    return part(
      'wings',
      moved(
        `<g transform="scale(1 ${beatOf(phase)})">${isLeather ? leather(tone) : plumage(tone)}</g>`,
        sx - deep * (isFar ? -0.1 : 0.35),
        sy - deep * 0.45,
        isFar ? 0.92 : 1,
        isFar ? 16 : 0,
      ),
    );
  };
