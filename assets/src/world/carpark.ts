import { circle } from '../lib/path';
import { type Canvas, light } from './light';
import { dot, fog, silhouette } from './scenery';

const BODY =
  'M-118 0V-16H118V0H98V22H62V0H-62V22H-98V0ZM-126 -14C-134 -60 -126 -92 -104 -104L-72 -168C-68 -178 -60 -182 -48 -182H48C60 -182 68 -178 72 -168L104 -104C126 -92 134 -60 126 -14Z';
const GLASS = 'M-84 -108L-60 -160H60L84 -108Z';

/** Eleven against one: what is to stand on the pitch by Monday has already come to look at it. */
export function carPark(c: Canvas, h: number, u: number) {
  const foot = h * 0.565;
  fog(c, foot - 0.3 * u, 0.5 * u, '#CFEFE6', { strength: 0.1 });
  const rows: [count: number, y: number, size: number, tone: string][] = [
    [5, foot - 0.06 * u, 0.78, '#0C2228'],
    [4, foot, 1.16, '#04090C'],
  ];
  for (const [count, y, size, tone] of rows) {
    const places = Array.from({ length: count }, (_, i) => 0.5 + (i - (count - 1) / 2) * 0.285 * size * u);
    const each = (d: string) =>
      places.map(x => `<path transform="translate(${x * 1000} ${y * 1000}) scale(${size * u})" d="${d}"/>`).join('');
    silhouette(c, each(BODY), tone, { rim: '#D8FFF0', from: [0, -1], width: 0.006 * u, strength: 1 });
    silhouette(c, each(GLASS), '#1E4A4E');
    c.paint(c.shape(each(circle(-88, -64, 21) + circle(88, -64, 21))), light('#FFFFF0', 4));
    for (const x of places)
      for (const side of [-0.088, 0.088]) {
        dot(c, x + side * size * u, y - 0.064 * size * u, 0.05 * size * u, light('#FFE9A0'), 0.5);
        dot(c, x + side * size * u, y - 0.064 * size * u, 0.016 * size * u, light('#FFFFFF'), 1.5);
      }
  }
  // The goal still stands before them.
  const [left, right, grass] = [500 - 170 * u, 500 + 170 * u, h * 620];
  silhouette(
    c,
    `<path d="M${left} ${grass}v${-190 * u}H${right}v${190 * u}h-13v${-177 * u}H${left + 13}v${177 * u}Z"/>`,
    '#FFFFFF',
  );
  c.rays(0.5, foot - 0.06 * u, light('#FFF6CC'), 0.16, 1.6);
}

/** Wool in the colours of the club, round the neck of whoever has nobody behind them. */
export function clubScarf(c: Canvas, h: number) {
  const y = h * 655 - 521;
  const wool = c.shape(
    `<path d="M438 ${y - 20}Q480 ${y + 6} 522 ${y - 20}L530 ${y + 20}Q480 ${y + 48} 430 ${y + 20}ZM488 ${y + 24}l36 -8l16 128l-38 6Z"/>`,
  );
  c.paint(wool, (a, b) => light(Math.floor((a + b * 0.35) * 48) % 2 ? '#F4F8F0' : '#1E8A4A', 0.8));
  c.shine(c.rim(wool, 0, -1, 0.004), light('#FFFFFF'), 0.8);
}
