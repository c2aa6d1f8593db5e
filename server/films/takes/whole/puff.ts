/*
 * Draws a cloud that swells and thins away between part 0 and 1, while stars fly out of it. Larger
 * lilac puffs lie under cream ones and show as a rim, and the same arguments always give the same
 * picture.
 */
import { circle } from '../../../../art/lib/path';
import { done, fill, times } from '../kit';

/** Whoever appears, is gone or turns into something else does so in a cloud, with a few stars. */

const STAR = 'M0 -20Q3 -3 20 0Q3 3 0 20Q-3 3 -20 0Q-3 -3 0 -20Z';
const [ROUND, STARS] = [9, 8];

/** Around x, y: half as large as `size`. */
export function puff(x: number, y: number, size: number, part: number): string {
  if (part <= 0 || part >= 1) return '';
  const out = done(part, 0, 0.45);
  const left = 1 - done(part, 0.42, 0.95);
  const cloud = (r: number, far: number) =>
    times(ROUND, i => {
      const turn = (i / ROUND) * 6.283 + part * 1.4;
      const own = size * (0.24 + 0.05 * Math.sin(i * 2.3)) * r * (0.4 + 0.6 * out) * left;
      const away = size * far * (0.3 + 0.7 * out) * (1 + 0.35 * (1 - left));
      // Puffs under 0.07 of the size are left out, so no specks remain at the end.
      return own < size * 0.07 ? '' : circle(x + Math.cos(turn) * away * 0.74, y + Math.sin(turn) * away * 1.06, own);
    });
  const middle = size * 0.42 * out * left;
  return (
    fill(cloud(1.16, 0.35), '#CDB8EC') +
    fill(cloud(1, 0.33) + (middle > size * 0.1 ? circle(x, y, middle) : ''), '#FFF6E8') +
    times(STARS, i => {
      const turn = (i / STARS) * 6.283 + 0.4;
      const away = size * (0.3 + 0.62 * done(part, 0.05, 0.9));
      // Stars grow until half way and shrink again; at a size of 260 the largest scale is 1 or
      // 1.5, by turns.
      const large = (size / 260) * (i % 2 ? 1 : 1.5) * Math.sin(Math.PI * part);
      return `<path d="${STAR}" fill="${i % 3 ? '#FFD23E' : '#FF7A9A'}" transform="translate(${(x + Math.cos(turn) * away).toFixed(1)} ${(y + Math.sin(turn) * away).toFixed(1)}) rotate(${(part * 90 + i * 20).toFixed(0)}) scale(${large.toFixed(2)})"/>`;
    })
  );
}
