import { named } from '../../lib/named';
import { circle } from '../../lib/path';
import { chance } from '../../lib/random';
import { group, path, svg } from '../../lib/svg';

const [PAPER, BLACK, RED] = ['#EDE6D8', '#141414', '#E2301C'];
const [LEFT, RIGHT] = [circle(345, 520, 326), circle(655, 520, 326)];

/** What a halftone of a hand press leaves: dots that grow towards the foot. */
const dots = () => {
  let all = '';
  for (let row = 0; row < 22; row++)
    for (let column = 0; column < 27; column++)
      all += circle(column * 40 - 20 + (row % 2) * 20, 1110 + row * 27, 2 + row * 0.72);
  return path(all, { fill: BLACK });
};
const specks = () => {
  const random = chance(2);
  let all = '';
  for (let i = 0; i < 240; i++)
    all += circle(random.between(0, 1000), random.between(0, 1100), random.between(0.8, 2.6));
  return path(all, { fill: PAPER, opacity: 0.55 });
};

/** Two who speak at once, and the mouth that both of them need. */
export const interpreter = () =>
  svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: PAPER }),
    named('bubble balloon', path(LEFT, { fill: BLACK }) + path('M84 700L40 960L330 830Z', { fill: BLACK })),
    named('bubble balloon @left', path(RIGHT, { fill: RED }) + path('M916 700L960 960L670 830Z', { fill: RED })),
    group({ clip: LEFT }, path(RIGHT, { fill: PAPER })),
    // The mouth, just open.
    named(
      'mouth lip tongue',
      path(
        'M338 520C390 458 440 430 474 436C488 438 494 446 500 446C506 446 512 438 526 436C560 430 610 458 662 520C610 600 560 634 500 634C440 634 390 600 338 520Z',
        { fill: RED },
      ) +
        path(
          'M352 520C420 496 460 500 500 506C540 500 580 496 648 520C590 552 550 560 500 560C450 560 410 552 352 520Z',
          {
            fill: BLACK,
          },
        ) +
        path(
          'M412 508C450 500 480 504 500 508C520 504 550 500 588 508C570 524 540 528 500 528C460 528 430 524 412 508Z',
          {
            fill: PAPER,
          },
        ) +
        path('M430 596C470 612 530 612 570 596', {
          fill: 'none',
          stroke: PAPER,
          strokeWidth: 9,
          strokeLinecap: 'round',
          opacity: 0.85,
        }),
    ),
    dots(),
    specks(),
  );
