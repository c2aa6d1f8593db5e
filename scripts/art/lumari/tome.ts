/*
 * Sets a finished drawing into an open book: the back layers and page lines are painted first,
 * then the figure, cut off along the curve of the pages, and last a front band of paper.
 */
import { group, path } from '../../../art/lib/svg';
import { lumariColours } from './tones';

/**
 * The halves reach x = 1, so the mirrored copies overlap by two units and leave no seam down the
 * middle.
 */
const both = (d: string, fill: string) => `${path(d, { fill })}<g transform="scale(-1 1)">${path(d, { fill })}</g>`;

const LINES = 'M-176 404C-150 401 -126 401 -104 402M-180 413C-150 409 -120 409 -92 411';

export const drawLumariInsideTome = (her: string) =>
  group(
    {},
    both('M1 414C-50 396 -130 395 -198 404L-214 443C-130 436 -50 439 1 460Z', lumariColours.hairShade),
    both('M1 408C-46 389 -126 387 -186 396L-200 431C-126 424 -46 427 1 446Z', lumariColours.creamShade),
    ...[1, -1].map(
      side =>
        `<g transform="scale(${side} 1)">${path(LINES, { fill: 'none', stroke: '#B294E0', strokeWidth: 4, strokeLinecap: 'round' })}</g>`,
    ),
    group({ clip: 'M-600 -600H600V422C126 417 46 419 0 436C-46 419 -126 417 -600 422Z' }, her),
    both('M1 436C-46 416 -126 414 -196 421L-202 436C-126 428 -46 431 1 452Z', lumariColours.cream),
  );
