/*
 * Builds three drawings, each from an optional base colour, as strings of SVG pieces in which
 * later pieces paint over earlier ones. The scatter comes from multiply-and-remainder sums on the
 * index instead of random numbers, so a drawing looks the same every time.
 */
import type { Joint } from '../../bodies/limbs';
import { hide } from '../hide';
import { createArrayOfLength, darkenColour, flatShape, inkedEllipse, inkLine, repeatDrawing } from './drawingKit';

export const waterJetAndTallPlants = {
  // The three streams share one start and spread apart: at x 150 they end at y 70, 10 and -50.
  waterjet: (c = '#9ADCF6') =>
    hide({
      limbs: [-1, 0, 1].map(i => ({
        joints: [
          [-180, 20, 9],
          [-70, -70 - i * 22, 15],
          [50, -70 - i * 46, 17],
          [150, 10 - i * 60, 5],
        ] as Joint[],
      })),
      fill: c,
      soft: 6,
    }) +
    repeatDrawing(12, i =>
      inkedEllipse(60 + ((i * 47) % 130), -60 + ((i * 67) % 170), 7 + (i % 3) * 2, 10 + (i % 3) * 2, '#E4F8FF', false),
    ),
  bamboostalk: (c = '#7AB84A') =>
    hide({
      limbs: [
        {
          joints: [
            [-10, 150, 13],
            [4, 0, 12],
            [14, -150, 10],
          ],
        },
      ],
      fill: c,
      marks: inkLine('M-24 90H20M-18 30H24M-14 -30H28M-8 -90H34', darkenColour(c, 0.35), 6),
    }) +
    hide({
      limbs: createArrayOfLength(7, i => {
        const [x, y, side] = [8 + i, -150 + i * 34, i % 2 ? 1 : -1];
        return {
          joints: [
            [x, y, 4],
            [x + side * 44, y - 26, 11],
            [x + side * 92, y - 6, 1],
          ] as Joint[],
        };
      }),
      fill: darkenColour(c, 0.2),
      soft: 2,
    }),
  // Rows go from the darkest at the back to the plain colour in front. Each later row is 44
  // shorter before scaling, so the blades behind it still show.
  tallgrass: (c = '#6AA23E') =>
    [0.34, 0.16, 0]
      .map((dark, row) =>
        flatShape(
          repeatDrawing(64, i => {
            const x = -420 + i * 13 + row * 5;
            // The cubed falloff keeps the middle tall and lowers the ends: the factor is 1.05 at x
            // 0 but 0.25 at x -420, where the first blade is 37.5 high.
            const high = (150 + ((i * 53 + row * 31) % 110) - row * 44) * (1.05 - (Math.abs(x) / 420) ** 3 * 0.8);
            const foot = 142 + ((i * 29) % 20) + row * 5;
            const lean = ((i * 17) % 52) - 26;
            return `M${x - 7} ${foot}Q${x - 4 + lean * 0.2} ${foot - high * 0.6} ${x + lean} ${foot - high}Q${x + 9 + lean * 0.2} ${foot - high * 0.5} ${x + 8} ${foot}Z`;
          }),
          darkenColour(c, dark),
        ),
      )
      .join(''),
};
