/*
 * Merges a factory and a work boot into one silhouette, with smoking chimneys, a sawtooth roof,
 * lit windows and a steel toe.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SKY, BOOT, FIRE, STEEL] = ['#A8CDD6', '#1C2027', '#FF6A1F', '#FBFDFD'];

/**
 * Serves as both fill and clip, so the toecap keeps to the boot's outline.
 */
const FOOT = 'M170 420V850H936C950 690 850 616 716 590C610 568 560 530 556 420Z';
const panes = [500, 610].flatMap(y => [222, 326, 430].map(x => box(x, y, 72, 76))).join('');

/**
 * The roof ends at y 422, overlapping the boot top at 420 so no seam shows between them.
 */
export const drawFoundrySongCover = () =>
  poster(
    SKY,
    fill(circle(296, 112, 62) + circle(390, 84, 80) + circle(500, 106, 62) + circle(590, 76, 46), STEEL),
    fill('M206 130H284V420H206ZM336 180H414V420H336Z', BOOT),
    fill('M170 422V306L299 400V306L428 400V306L556 422Z', BOOT),
    fill(FOOT, BOOT),
    group({ clip: FOOT }, fill('M716 560C676 640 672 760 700 850H1000V560Z', STEEL)),
    drawSvgLine('M812 664C856 690 880 724 888 768', 20, SKY),
    fill(panes, FIRE),
    fill('M150 836H950V890H150ZM150 880H390V940H150ZM480 880H950V940H480Z', BOOT),
    fill('M150 836H950V856H150Z', FIRE),
  );
