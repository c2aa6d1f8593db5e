import { mix as blend } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, times } from '../../kit';
import type { Frame } from './frame';

/** The sea as it lies before whoever looks at it from the shore, or from another ship. */

interface Swell {
  /** Where it ends, and where its first row is. */
  horizon: number;
  /** How high its waves are: 6 on a quiet evening, 70 in a storm. */
  high: number;
  far: string;
  near: string;
  foam?: string;
}

const ROWS = 7;
/** How high the water stands there, for whatever swims on that row. */
export const levelAt = (row: number, x: number, now: number, high: number) =>
  high *
  (0.35 + row * 0.16) *
  (Math.sin(x / (170 + row * 46) + now * (1.5 - row * 0.06) + row * 1.9) + 0.4 * Math.sin(x / 83 - now * 1.2 + row));

/** From one row to another, the nearest last. */
export function sea(
  { wide, high: half, now }: Frame,
  { horizon, high, far, near, foam = '#E8F6FF' }: Swell,
  from = 0,
  till = ROWS,
) {
  const low = half * 1.3;
  const yOf = (row: number) => horizon + (half * 1.02 - horizon) * (row / ROWS) ** 1.35;
  return times(till - from, i => {
    const row = from + i;
    const y = yOf(row);
    const tone = blend(far, near, row / (ROWS - 1));
    const step = 46;
    const points = Array.from({ length: Math.ceil((wide * 2.5) / step) + 1 }, (_, n) => {
      const x = -wide * 1.25 + n * step;
      return `${x.toFixed(0)} ${(y + levelAt(row, x, now, high)).toFixed(1)}`;
    });
    const crest = `M${points.join('L')}`;
    return (
      fill(
        `${crest}V${low}H${-wide * 1.25}Z`,
        beam([blend(tone, '#FFFFFF', 0.1), tone, blend(tone, '#04081A', 0.3)], 0, y - high, 0, y + 190 + row * 30),
      ) +
      (high > 20 || row % 2
        ? line(crest, foam, 2 + row * (high > 20 ? 1.5 : 0.5), { opacity: high > 20 ? 0.5 : 0.22 })
        : '')
    );
  });
}
export const rowAt = ({ high: half }: Frame, horizon: number, row: number) =>
  horizon + (half * 1.02 - horizon) * (row / ROWS) ** 1.35;

/** Where a light stands over the water, it lies on it in stripes. */
export const glitter = (x: number, from: number, till: number, now: number, colour: string, wide = 90, part = 1) =>
  times(13, i => {
    const y = from + ((till - from) * i) / 13;
    const half = (wide * (0.4 + i * 0.1) * (0.7 + 0.3 * Math.sin(now * 2.6 + i * 2.1))) / 1;
    return line(`M${x - half + 16 * Math.sin(now + i)} ${y}h${half * 2}`, colour, 4 + i * 0.5, {
      opacity: 0.55 * part,
    });
  });

/** Where something breaks the water. */
export const spray = (x: number, y: number, size: number, part: number, seed = 5) =>
  part <= 0 || part >= 1
    ? ''
    : many(18, seed, ({ between }) => {
        const a = between(-2.7, -0.45);
        const far = size * between(0.4, 1.1) * part ** 0.7;
        return disc(
          x + Math.cos(a) * far,
          y + Math.sin(a) * far + size * 0.95 * part * part,
          size * between(0.04, 0.12) * (1 - part * 0.6),
          '#F0FAFF',
          undefined,
          { opacity: 0.9 * (1 - part) },
        );
      });

/** A wall of water with a crest that falls over, 1000 high: it comes from the left, and its foot is on 0, 0. */
export const breaker = (now: number, foam = '#F0FAFF') => {
  const curl = 14 * Math.sin(now * 5);
  return (
    fill(
      `M-1500 60Q-760 20 -520 -420Q-380 -900 40 -960Q330 -980 ${430 + curl} -700Q300 -840 120 -790Q-60 -730 -40 -430Q-20 -80 260 60Z`,
      beam(['#6AA8D0', '#2E5E96', '#142E5E'], 0, -960, 0, 60),
    ) +
    [0.2, 0.45, 0.7]
      .map(part =>
        line(
          `M${-700 + 420 * part} ${30 - 40 * part}Q${-470 + 300 * part} ${-420 - 60 * part} ${-170 + 210 * part} ${-880 + 110 * part}`,
          '#9AD0EC',
          13,
          { opacity: 0.5 },
        ),
      )
      .join('') +
    many(26, 6, ({ between }, i) => {
      const a = i / 25;
      const x = a < 0.6 ? -330 + a * 900 : 210 + (a - 0.6) * 560;
      const y = a < 0.6 ? -800 - 170 * Math.sin((a / 0.6) * 1.7) : -960 + (a - 0.6) * 640;
      return disc(x + between(-24, 24), y + between(-20, 24) + 8 * Math.sin(now * 7 + i), between(26, 62), foam);
    })
  );
};
