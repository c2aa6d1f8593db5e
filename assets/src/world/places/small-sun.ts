/*
 * Draws three scenes about a tiny star: a square stairwell full of guests seen from above, a
 * crowded bathroom, and a balcony under the star itself. The stairwell is built from shrinking
 * squares around one centre, and the same size function places both the steps and the guests, so
 * they stay aligned. Two views have their own guest helper with different anchor points, so the
 * two are not interchangeable. The star helper serves the balcony and also decorates a cup.
 */
import { mix } from '../../lib/colour';
import { box, circle } from '../../lib/path';
import { group, place } from '../../lib/svg';
import type { Places } from './kit';
import { sky, stars } from './kit/land';
import { boards } from './kit/rooms';
import { area, fill, gloom, line, plate, quad, rect, shine, thing, times } from './kit/sheet';
import { masonry, near, skyline } from './kit/town';

const [INK, PLUM, CORAL, SUN, CREAM, TEAL] = ['#24163A', '#5A3A76', '#E8785A', '#FFD24A', '#FFF6D8', '#3E8A96'];

/**
 * Twelve rays alternate between 1.75 and 1.5 times r and start at 1.1, leaving a thin gap around
 * the disc. The highlight is moved up and left by about 0.28r and has a radius of 0.62r, so it
 * stays inside the edge. Allow 1.75r of room on every side.
 */
const star = (x: number, y: number, r: number) =>
  times(
    12,
    i =>
      `<g transform="rotate(${i * 30} ${x} ${y})">${fill(`M${x - r * 0.16} ${y - r * 1.1}L${x} ${y - r * (i % 2 ? 1.5 : 1.75)}L${x + r * 0.16} ${y - r * 1.1}Z`, SUN)}</g>`,
  ) +
  fill(circle(x, y, r), SUN) +
  fill(circle(x - r * 0.2, y - r * 0.2, r * 0.62), '#FFE88A');

/**
 * On the balcony the two orbits are outlines listed after the star, so they pass in front of it.
 * The rail reaches down to 1460 and the ledge, painted later from 1450, covers its lower end.
 */
export const smallSun: Places = {
  manner: {
    screen: 'grain',
    shadow: '#1A1034',
    inks: ['#1E1238', '#6A3E7A', '#E8845E', '#FFD07A', '#FFFBE8'],
    pull: 0.16,
    stray: 1,
  },
  views: {
    // Ten past midnight. There is a queue, down the stairs and out into the snow, and everybody has brought a cup.
    '': () => {
      const [x, y] = [500, 500];
      // Half the side of square k, each 0.6 of the one before: 1010, 606, 363.6 and so on down to
      // about 47 at k = 6, the patch of snow at the bottom.
      const at = (k: number) => 1010 * 0.6 ** k;
      // The origin is the middle of the face, and i alone decides the colours. Cloak and hat step
      // through their lists at different speeds, arranged so that the two never match: i = 4 gives
      // a teal cloak and a pale hat.
      const guest = (gx: number, gy: number, u: number, i: number) =>
        place(
          fill('M-60 70C-70 20 70 20 60 70Q0 110 -60 70Z', [CORAL, '#4A6AB8', SUN, PLUM, TEAL][i % 5]!) +
            fill(circle(0, 0, 42, 44), ['#B8E8A0', '#C8F0B8', '#A8DCA0'][i % 3]!) +
            fill('M-46 -10C-50 -66 50 -66 46 -10Q0 -34 -46 -10Z', [SUN, CORAL, TEAL, '#E8E0F2', CORAL][(i * 2) % 5]!) +
            fill(circle(0, -58, 13), CREAM) +
            [-15, 15].map(ex => fill(circle(ex, 6, 6.5), INK)).join('') +
            fill(circle(0, 24, 6, 4), INK) +
            fill(circle(44, 52, 22), CREAM) +
            fill(circle(44, 52, 14), '#8A4A3A'),
          { x: gx, y: gy, scale: u },
        );
      // From the top of the house to the snow before its door.
      return plate(
        [
          rect(0, 0, 1000, 1778, '#3E2A5A'),
          times(6, k => {
            const [r, inner] = [at(k), at(k + 1)];
            const shade = mix('#8A5A6E', '#2E1C4A', k / 7);
            // Describes just the upper flight; turning it by 0, 90, 180 and 270 degrees about the
            // centre makes the other three. The blend grows by 0.03 with each side, which tells
            // the flights apart.
            const steps = (side: number) =>
              times(9, i => {
                // Nine steps divide the span from -1 to 1, so t is the left edge of a step as a
                // share of the half side. Using the same t at the outer and the inner square makes
                // the edges run towards the centre.
                const t = -1 + (i * 2) / 9;
                return group(
                  { transform: `rotate(${side * 90} ${x} ${y})` },
                  quad(
                    [
                      [x + t * r, y - r],
                      [x + (t + 0.222) * r, y - r],
                      [x + (t + 0.222) * inner, y - inner],
                      [x + t * inner, y - inner],
                    ],
                    mix(shade, i % 2 ? '#FFD0A0' : '#1E1238', 0.16 + side * 0.03),
                  ),
                );
              });
            // The rail follows the inner square, which is also the outer edge of the next ring.
            // Its width falls from 19 at k = 0 to about 5.3 at k = 5, so that it thins with depth
            // but keeps at least 3.
            return (
              [0, 1, 2, 3].map(steps).join('') +
              line(`M${x - inner} ${y - inner}h${inner * 2}v${inner * 2}h${-inner * 2}Z`, '#E8A878', 16 * 0.68 ** k + 3)
            );
          }),
          fill(box(x - at(6), y - at(6), at(6) * 2, at(6) * 2), '#F4F8FF'),
          times(44, i => {
            // Eight guests go to a ring, two on each side at t = -0.45 and 0.45. With 44 in total
            // the ring for k = 5 gets the last four.
            const k = Math.floor(i / 8);
            const middle = (at(k) + at(k + 1)) / 2;
            const [side, t] = [Math.floor((i % 8) / 2), (i % 2) * 0.9 - 0.45];
            // Each pair is the one before turned a quarter clockwise, in the same order as the
            // flights, so a given t means the same place on whichever side it falls.
            const [dx, dy] = [
              [t, -1],
              [1, t],
              [-t, 1],
              [-1, -t],
            ][side] as [number, number];
            // For k = 0 nothing is drawn, so the outermost ring stays empty and 36 guests remain.
            // The first of them, i = 8, has middle = 484.8 and t = -0.45, which puts the face at
            // about 282, 15 with a scale of 1.085.
            return k ? guest(x + dx * middle, y + dy * middle, 1.75 * 0.62 ** k, i) : '';
          }),
          fill('M-20 1370C300 1330 700 1330 1020 1370V1480C700 1440 300 1440 -20 1480Z', '#E8A878') +
            line('M-20 1386C300 1346 700 1346 1020 1386', CREAM, 9),
          times(7, i => rect(50 + i * 146, 1450, 30, 340, '#5A3A5E')),
          // It says: I own a star.
          rect(640, 1160, 190, 210, CREAM, 24) +
            line('M826 1210C910 1200 910 1320 826 1310', CREAM, 26) +
            star(735, 1262, 38),
        ],
        { dark: [gloom('foot', 320, 0.4)], light: [shine(x, y, 460, '#FFF2D0', 0.45)] },
      );
    },
    // They stand in the bath. They stand in the sink.
    bathroom: () => {
      const guest = (x: number, foot: number, i: number) => {
        const coat = [CORAL, PLUM, SUN, '#5AA87A', '#4A6AB8'][i % 5]!;
        const hat = [PLUM, SUN, CORAL, '#4A6AB8', INK][i % 5]!;
        const skin = ['#C8E8A8', '#B8D8F0', '#F2C8A8'][i % 3]!;
        // Here foot is the hem of the coat and everything is measured up from it. The coat peaks
        // at 180 and the head reaches down to 146, so the head, painted second, overlaps the
        // shoulders without a gap. Odd guests get a taller hat, peaking at 338 instead of 313.
        return (
          fill(`M${x - 78} ${foot}V${foot - 130}q78 -100 156 0V${foot}Z`, coat) +
          fill(circle(x, foot - 220, 66, 74), skin) +
          fill(`M${x - 80} ${foot - 246}Q${x} ${foot - 380 - (i % 2) * 50} ${x + 80} ${foot - 246}Z`, hat) +
          [-24, 24].map(dx => fill(circle(x + dx, foot - 216, 10), INK)).join('')
        );
      };
      // The back row is painted before the front row, and the bath after both. Its rim spans 676
      // to 724 while the front coats end at 740, so those guests appear to stand inside it.
      // Passing i + 2 for the back row starts it at another point in the colour lists.
      return plate(
        [
          rect(0, 0, 1000, 1100, '#5E9EA2'),
          times(9, r => times(12, i => rect(i * 92 - (r % 2) * 46, r * 92 + 60, 86, 86, '#6AACB0', 4))),
          line('M800 -10V250', INK, 8),
          fill(circle(800, 290, 44), '#FFFBE0'),
          [150, 330, 510, 690, 850].map((x, i) => guest(x, 600 - (i % 2) * 26, i + 2)).join(''),
          [60, 240, 430, 610, 780, 940].map((x, i) => guest(x, 740, i)).join(''),
          fill('M30 700H970C960 940 880 1000 760 1010H240C120 1000 40 940 30 700Z', CREAM),
          rect(0, 676, 1000, 48, '#FFFFFF', 24),
          [220, 740].map(x => fill(`M${x} 1000h60l-10 90q-20 30 -40 0Z`, SUN)).join(''),
          rect(0, 1090, 1000, 700, '#3E6A78'),
          boards(1090, '#325A68', { spread: 340 }),
        ],
        {
          dark: [gloom('foot', 720, 0.6), gloom('left', 260, 0.35), gloom('top', 140, 0.3)],
          light: [shine(800, 290, 560, '#FFF6D0', 0.6)],
        },
      );
    },
    // A star of one's own. There is generally a candle with it.
    sun: () =>
      plate(
        [
          sky(['#140E30', '#3E2A6A', '#A84A6A'], 1200),
          stars(150, 1100, CREAM, 7),
          star(250, 400, 120),
          [
            [250, 400, 250, 60],
            [250, 400, 400, 100],
          ]
            .map(([x, y, rx, ry]) =>
              fill(circle(x!, y!, rx!, ry!), 'none', { stroke: '#C8B0E8', strokeWidth: 4, opacity: 0.6 }),
            )
            .join(''),
          fill(circle(620, 440, 30), TEAL),
          fill(circle(80, 330, 20), CORAL),
          skyline(1150, 330, '#241640', { lit: '#FFC86A', count: 13, seed: 9 }),
          rect(-10, 1130, 1020, 660, '#8A5A6E'),
          masonry(-10, 1130, 1020, 660, '#7A4A62', { high: 56, wide: 140 }),
          near.rail(1190, CREAM, { gap: 110, thick: 22, low: 1460 }),
          rect(-10, 1450, 1020, 340, '#4A2E52'),
          thing('cactus', 880, 1450, 230, { colour: '#5AA87A' }),
          thing('candle', 180, 1500, 190, { colour: SUN }),
          thing('cup', 400, 1530, 110, { colour: CREAM }),
          area('560 1440,800 1420,830 1570,580 1590', CREAM),
          line('M600 1470L770 1456M604 1500L776 1486', PLUM, 6),
          fill(circle(770, 1546, 24), CORAL),
        ],
        {
          dark: [gloom('foot', 360, 0.4), gloom('top', 200, 0.25)],
          light: [shine(250, 400, 480, '#FFE28A', 0.8), shine(180, 1330, 260, '#FFD88A', 0.6)],
        },
      ),
  },
};
