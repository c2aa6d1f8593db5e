/*
 * Draws three still pictures around a small rayed sun: a square stairwell falling away below a
 * railing, a bathroom crowded with guests in hats, and a balcony under a night sky. `star` appears
 * in all of them, as the badge on a cup, as a lamp and as the sun itself. None of the views takes
 * movement progress, so their shapes depend only on the numbers written here. The two local
 * `guest` helpers are separate figures with different origins and can't be swapped.
 */
import { mix } from '../lib/colour';
import { box, circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawSky, drawStars } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  fillPolygon,
  rect,
} from './kit/placeDrawing';
import { drawMasonry, drawSkyline, near } from './kit/town';

const [INK, PLUM, CORAL, SUN, CREAM, TEAL] = ['#24163A', '#5A3A76', '#E8785A', '#FFD24A', '#FFF6D8', '#3E8A96'];

/**
 * The rays alternate between 1.75 and 1.5 times the radius, so a star needs that much room around
 * it: radius 38 on the cup reaches 66.5. The pale highlight sits up and to the left but stays
 * inside the disc.
 */
const star = (x: number, y: number, r: number) =>
  drawRepeatedly(
    12,
    i =>
      `<g transform="rotate(${i * 30} ${x} ${y})">${fill(`M${x - r * 0.16} ${y - r * 1.1}L${x} ${y - r * (i % 2 ? 1.5 : 1.75)}L${x + r * 0.16} ${y - r * 1.1}Z`, SUN)}</g>`,
  ) +
  fill(circle(x, y, r), SUN) +
  fill(circle(x - r * 0.2, y - r * 0.2, r * 0.62), '#FFE88A');

export const smallSunPlaces: StoryPlaces = {
  manner: {
    screen: 'grain',
    shadow: '#1A1034',
    inks: ['#1E1238', '#6A3E7A', '#E8845E', '#FFD07A', '#FFFBE8'],
    pull: 0.16,
    stray: 1,
  },
  views: {
    '': () => {
      const [x, y] = [500, 500];
      // Half the side of the k-th square, shrinking by 0.6 each time: 1010, 606, 363.6 and so on.
      // Each ring's inner edge is the next one's outer edge, so the rings meet without gaps, and
      // the pale square at the bottom uses `at(6)`, where the sixth ring ends.
      const at = (k: number) => 1010 * 0.6 ** k;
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
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#3E2A5A'),
          drawRepeatedly(6, k => {
            const [r, inner] = [at(k), at(k + 1)];
            const shade = mix('#8A5A6E', '#2E1C4A', k / 7);
            // Draws the steps of the top side and turns them by quarter turns about the centre: 0
            // is top, 1 right, 2 bottom, 3 left. The slightly different mix for each side sets the
            // four flights apart.
            const steps = (side: number) =>
              drawRepeatedly(9, i => {
                // Nine steps cover the range from -1 to 1, so each is 2/9 wide. The 0.222 in the
                // corners below is that width rounded, and has to change with the number of steps.
                const t = -1 + (i * 2) / 9;
                return group(
                  { transform: `rotate(${side * 90} ${x} ${y})` },
                  fillPolygon(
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
            return (
              [0, 1, 2, 3].map(steps).join('') +
              drawLine(
                `M${x - inner} ${y - inner}h${inner * 2}v${inner * 2}h${-inner * 2}Z`,
                '#E8A878',
                16 * 0.68 ** k + 3,
              )
            );
          }),
          fill(box(x - at(6), y - at(6), at(6) * 2, at(6) * 2), '#F4F8FF'),
          drawRepeatedly(44, i => {
            // Eight guests go to a ring, two on each side, at -0.45 and 0.45 along it. Number 13
            // gives ring 1, side 2 and t 0.45; with `middle` at 484.8 it stands near (282, 985) at
            // scale 1.085. Ring 0 is left empty, so 36 of the 44 numbers draw somebody.
            const k = Math.floor(i / 8);
            const middle = (at(k) + at(k + 1)) / 2;
            const [side, t] = [Math.floor((i % 8) / 2), (i % 2) * 0.9 - 0.45];
            // These are the same quarter turns as in `steps`, applied to the position only, so the
            // guests stay upright on every side.
            const [dx, dy] = [
              [t, -1],
              [1, t],
              [-t, 1],
              [-1, -t],
            ][side] as [number, number];
            return k ? guest(x + dx * middle, y + dy * middle, 1.75 * 0.62 ** k, i) : '';
          }),
          fill('M-20 1370C300 1330 700 1330 1020 1370V1480C700 1440 300 1440 -20 1480Z', '#E8A878') +
            drawLine('M-20 1386C300 1346 700 1346 1020 1386', CREAM, 9),
          drawRepeatedly(7, i => rect(50 + i * 146, 1450, 30, 340, '#5A3A5E')),
          rect(640, 1160, 190, 210, CREAM, 24) +
            drawLine('M826 1210C910 1200 910 1320 826 1310', CREAM, 26) +
            star(735, 1262, 38),
        ],
        { dark: [drawEdgeShadow('foot', 320, 0.4)], light: [drawShine(x, y, 460, '#FFF2D0', 0.45)] },
      );
    },
    bathroom: () => {
      // The origin is at the figure's base, so `foot` is where the body ends and a smaller `u`
      // shrinks it towards that line. Colours and shapes cycle by different remainders of `i`, but
      // face and hat shape both use 3 and so always come in the same pairs. An odd number gives a
      // smile, an even one a downturned mouth.
      const guest = (x: number, foot: number, i: number, u = 1) => {
        const hat = [CORAL, SUN, '#5AA87A', '#D85A8A', '#F2F0E0'][i % 5]!;
        return place(
          fill('M-84 0V-120Q-84 -196 0 -196T84 -120V0Z', [PLUM, '#2E5A7A', '#8A3A5A', '#3A6A5A'][i % 4]!) +
            rect(-64, -210, 128, 44, hat, 20) +
            fill(circle(0, -270, 70, 76), ['#F2C8A4', '#C8E0B0', '#E8B48A'][i % 3]!) +
            [
              fill('M-82 -286Q-70 -400 20 -450Q60 -380 82 -286Z', hat) + fill(circle(24, -452, 20), CREAM),
              fill('M-74 -300Q-70 -380 0 -380T74 -300Z', hat) + rect(-92, -306, 184, 22, hat, 11),
              rect(-58, -410, 116, 120, hat, 8) + rect(-92, -304, 184, 20, hat, 10),
            ][i % 3]! +
            [-26, 26].map(dx => fill(circle(dx, -262, 9), INK)).join('') +
            drawLine(`M-16 -232Q0 ${i % 2 ? -220 : -240} 16 -232`, INK, 6),
          { x, y: foot, scale: u },
        );
      };
      // Guests are painted before the tub, whose front hides their lower bodies. The front row's
      // numbers, `i * 2 + 3`, are all odd, so everyone there smiles. On the floor, each row's
      // bottom cell width equals the next row's top width (110 to 144, then 144 to 178), which
      // keeps the spreading lines unbroken.
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1140, '#1E4A66'),
          drawRepeatedly(10, r =>
            drawRepeatedly(9, i =>
              rect(i * 124 - (r % 2) * 62, r * 112 + 10, 116, 104, (i * 3 + r) % 5 ? '#235470' : '#2A6080', 5),
            ),
          ),
          drawLine('M500 -10V96', INK, 8) + star(500, 160, 60),
          [130, 320, 510, 700, 880].map((x, i) => guest(x, 640 - (i % 2) * 34, i + 1, 0.82)).join(''),
          [60, 240, 425, 600, 775, 945].map((x, i) => guest(x, 790 - (i % 2) * 18, i * 2 + 3)).join(''),
          rect(0, 1130, 1000, 660, '#16304A'),
          drawRepeatedly(8, r =>
            drawRepeatedly(9, i =>
              (i + r) % 2
                ? fillArea(
                    `${500 + (i - 4) * (110 + r * 34)} ${1130 + r * 84},${500 + (i - 3) * (110 + r * 34)} ${1130 + r * 84},${500 + (i - 3) * (144 + r * 34)} ${1214 + r * 84},${500 + (i - 4) * (144 + r * 34)} ${1214 + r * 84}`,
                    '#1E4260',
                  )
                : '',
            ),
          ),
          fill(circle(500, 1180, 430, 40), '#0A1A30', { opacity: 0.6 }),
          fill('M40 740H960C950 980 880 1080 740 1090H260C120 1080 50 980 40 740Z', CREAM) +
            fill('M660 762H958C940 990 880 1080 740 1090H560C690 1030 700 900 660 762Z', '#E2CEC8') +
            [230, 730].map(x => fill(`M${x - 10} 1084h80l-16 96q-24 26 -48 0Z`, SUN)).join('') +
            rect(6, 706, 988, 56, '#FFFFFF', 28),
          drawRepeatedly(4, i =>
            drawPlacedThing('shoe', 200 + i * 170, 1420 + (i % 2) * 90, 130, {
              colour: [CORAL, SUN, '#5AA87A', '#D85A8A'][i],
              flip: i % 2 > 0,
            }),
          ),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 520, 0.5),
            drawEdgeShadow('left', 200, 0.35),
            drawEdgeShadow('right', 200, 0.35),
          ],
          light: [drawShine(500, 160, 700, '#FFE08A', 0.7)],
        },
      );
    },
    // Both planets sit on the rings by hand-set coordinates: (780, 444) lies on the 330 by 80
    // ellipse and (90, 332) on the 480 by 130 one. A change to a ring's radii or centre means
    // working out its planet's place again. The two shines belong to the sun and to the candle at
    // x 180, and don't follow them by themselves.
    sun: () =>
      createPlaceDrawing(
        [
          drawSky(['#140E30', '#3E2A6A', '#A84A6A'], 1200),
          drawStars(150, 1100, CREAM, 7),
          star(500, 400, 150),
          [
            [500, 400, 330, 80],
            [500, 400, 480, 130],
          ]
            .map(([x, y, rx, ry]) =>
              fill(circle(x!, y!, rx!, ry!), 'none', { stroke: '#C8B0E8', strokeWidth: 4, opacity: 0.6 }),
            )
            .join(''),
          fill(circle(780, 444, 36), TEAL) + fill(circle(770, 434, 18), '#8AD0D8'),
          fill(circle(90, 332, 26), CORAL),
          drawSkyline(1150, 330, '#241640', { lit: '#FFC86A', count: 13, seed: 9 }),
          rect(-10, 1130, 1020, 660, '#8A5A6E'),
          drawMasonry(-10, 1130, 1020, 660, '#7A4A62', { high: 56, wide: 140 }),
          near.rail(1190, CREAM, { gap: 110, thick: 22, low: 1460 }),
          rect(-10, 1450, 1020, 340, '#4A2E52'),
          drawPlacedThing('cactus', 880, 1450, 230, { colour: '#5AA87A' }),
          drawPlacedThing('candle', 180, 1500, 190, { colour: SUN }),
          drawPlacedThing('cup', 400, 1530, 110, { colour: CREAM }),
          fillArea('560 1440,800 1420,830 1570,580 1590', CREAM),
          drawLine('M600 1470L770 1456M604 1500L776 1486', PLUM, 6),
          fill(circle(770, 1546, 24), CORAL),
        ],
        {
          dark: [drawEdgeShadow('foot', 360, 0.4), drawEdgeShadow('top', 200, 0.25)],
          light: [drawShine(500, 400, 620, '#FFE28A', 0.75), drawShine(180, 1330, 260, '#FFD88A', 0.6)],
        },
      ),
  },
};
