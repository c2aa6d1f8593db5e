import { mix } from '../../../art/lib/colour';
import { circle } from '../../../art/lib/path';
import { beam, stop } from '../../../art/lib/svg';
import type { Where } from '../sets/set';
import { fill, line, many, rect } from './kit';

/** What falls between the camera and everybody: near drops are long and few, and far ones many. */
export function weatherOf(where: Where, seconds: number, wide: number, high: number, light: string) {
  const { weather } = where;
  if (weather === 'fog') return fog(seconds, wide, high);
  if (weather === 'storm') return bolt(where, seconds, high) + rain(1.5, seconds, wide, high, light);
  if (weather === 'rain') return rain(1, seconds, wide, high, light);
  if (weather === 'snow') return snow(seconds, wide, high);
  if (weather === 'wind') return leaves(seconds, wide, high, light);
  return '';
}

/** Something is in the air everywhere: dust in a room, seeds by day, and by night what glows. */
export function adrift(seconds: number, wide: number, high: number, light: string, isGlowing = false) {
  const all = 2 * high + 60;
  const specks = [0, 1].map(row =>
    many(row ? 6 : 9, 15 + row, ({ between }, i) => {
      const [x, y, r] = [between(-wide, wide), between(0, all), between(2.2, 4) * (row ? 1.9 : 1)];
      const at = ((y - seconds * between(9, 26) + all) % all) - high - 30;
      // Glow-worms are seen now and then.
      const own = isGlowing ? r * Math.max(0, Math.sin(seconds * 1.6 + i * 2.1)) : r;
      return own < 0.6 ? '' : circle(x + 26 * Math.sin(seconds * 0.7 + i * 1.9), at, own);
    }),
  );
  return (
    fill(specks[0]!, light, { opacity: isGlowing ? 0.8 : 0.4 }) +
    fill(specks[1]!, light, { opacity: isGlowing ? 0.5 : 0.2 })
  );
}

/** As long as it is bright, one sees why. */
function bolt(where: Where, seconds: number, high: number) {
  const bright = lightning(where, seconds);
  if (bright < 0.12) return '';
  const nth = Math.floor((seconds + (where.seed % 7) * 0.3) / 2.9) + where.seed;
  const x = ((nth * 271) % 900) - 450;
  const way = [0, 1, 2, 3, 4, 5]
    .map(i => `L${x + (i % 2 ? 70 : -50) + ((nth * 37 + i * 53) % 60)} ${-high + (i + 1) * high * 0.2}`)
    .join('');
  const side = `M${x + 80} ${-high * 0.5}l90 ${high * 0.14}l-30 ${high * 0.1}l70 ${high * 0.12}`;
  return (
    line(`M${x} ${-high - 40}${way}`, '#FFFFFF', 13, { opacity: Math.min(1, bright * 2) }) +
    line(side, '#FFFFFF', 6, { opacity: Math.min(1, bright * 1.6) })
  );
}

/** It lies over all of it, and drifts. */
const fog = (seconds: number, wide: number, high: number) =>
  [0.1, 0.42, 0.74]
    .map((part, i) => {
      const y = high * (part * 1.5 - 0.5) + 16 * Math.sin(seconds * 0.5 + i * 2);
      const x = 60 * Math.sin(seconds * 0.22 + i * 1.7);
      const own = beam(
        [stop(0, '#F2F4F8', 0), stop(0.5, '#F2F4F8', 0.36 - i * 0.05), stop(1, '#F2F4F8', 0)],
        0,
        y - high * 0.44,
        0,
        y + high * 0.44,
      );
      return rect(x - wide * 1.3, y - high * 0.44, wide * 2.6, high * 0.88, own);
    })
    .join('');

/** All drops of a row are one line: the picture is painted three times, and not three hundred times. */
function rain(strong: number, seconds: number, wide: number, high: number, light: string) {
  const lean = 0.1 + 0.32 * (strong - 1);
  const all = 2 * high + 260;
  return (
    [0.5, 1, 1.9]
      .map((near, row) => {
        const long = 46 * near * strong;
        const drops = many(Math.round((70 / near) * strong), 5 + row, ({ between }) => {
          const [x, y] = [between(-wide - 260, wide + 260), between(0, all)];
          const at = ((y + seconds * 1500 * near ** 0.5) % all) - high - 130;
          return `M${(x - at * lean).toFixed(0)} ${at.toFixed(0)}l${(-long * lean).toFixed(1)} ${long.toFixed(0)}`;
        });
        return line(drops, mix(light, '#FFFFFF', 0.5), 2 * near, { opacity: 0.3 + 0.14 * near, strokeLinecap: 'butt' });
      })
      .join('') + splashes(seconds, wide, high)
  );
}

/** Where drops hit the ground, there are rings for a moment. */
const splashes = (seconds: number, wide: number, high: number) =>
  many(34, 9, ({ between }, i) => {
    const own = (seconds * 2.6 + i * 0.37) % 1;
    const [x, y] = [between(-wide, wide), between(0.56, 0.98) * high];
    return line(circle(x, y, 5 + 17 * own, 2 + 5 * own), '#FFFFFF', 2.4, { opacity: 0.55 * (1 - own) });
  });

const snow = (seconds: number, wide: number, high: number) =>
  [0.5, 1, 2.6]
    .map((near, row) => {
      const all = 2 * high + 80;
      const flakes = many(Math.round(56 / near), 6 + row, ({ between }, i) => {
        const [x, y, r] = [between(-wide, wide), between(0, all), between(3, 6) * near];
        const at = ((y + seconds * between(70, 120) * near ** 0.6) % all) - high - 40;
        return circle(x + 30 * near * Math.sin(seconds * 0.9 + i), at, r);
      });
      return fill(flakes, '#FFFFFF', { opacity: near > 2 ? 0.35 : 0.85 });
    })
    .join('');

/** Leaves and dust that the wind takes along. */
const leaves = (seconds: number, wide: number, high: number, light: string) =>
  many(22, 8, ({ between }, i) => {
    const [x, y, size] = [between(0, 2 * wide + 100), between(-high, high), between(6, 13)];
    const at = ((x + seconds * 620 * (size / 9)) % (2 * wide + 100)) - wide - 50;
    return `<g transform="translate(${at.toFixed(0)} ${(y + 34 * Math.sin(seconds * 3 + i)).toFixed(0)}) rotate(${((seconds * 300 + i * 50) % 360).toFixed(0)})">${rect(-size, -size / 3, size * 2, size * 0.66, light, size / 3, { opacity: 0.55 })}</g>`;
  });

/** How bright a storm is at that time: lightning strikes seldom, and twice. */
export function lightning({ weather, seed }: Where, seconds: number) {
  if (weather !== 'storm') return 0;
  const own = (seconds + (seed % 7) * 0.3) % 2.9;
  return own < 0.12 ? 0.6 : own > 0.2 && own < 0.42 ? 0.45 * (1 - (own - 0.2) / 0.22) : 0;
}

/** Red, and dark, and red again. */
export const alarmIn = ({ told }: Where, seconds: number) =>
  /\b(?:alarm|emergency|warning) lights?\b|\bred alert\b/i.test(told)
    ? rect(-2000, -2000, 4000, 4000, '#FF2436', 0, { opacity: 0.12 + 0.3 * Math.max(0, Math.sin(seconds * 5)) })
    : '';
