/*
 * Combines a lighthouse with a guitar: the headstock holds the lamp and the neck rises from the
 * sea.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SEA, BEAM, WOOD, DARK, PEG] = ['#1F4FA8', '#FFD84A', '#C8703A', '#5E2E1E', '#FFF6E0'];

/**
 * Frets widen by 10 while starting 5 further left, so each stays centred on x 500: the first spans
 * 432 to 568. The waves are painted last to cover the foot of the neck.
 */
export const drawNinthLogSongCover = () =>
  poster(
    SEA,
    fill('M430 250L-20 60V400ZM570 250L1020 60V400Z', BEAM),
    fill('M410 1010L440 360H560L590 1010Z', WOOD),
    [470, 560, 660, 770, 890].map((y, i) => fill(box(432 - i * 5, y, 136 + i * 10, 16), PEG)).join(''),
    drawSvgLine('M462 370L446 1010M487 370L482 1010M513 370L518 1010M538 370L554 1010', 6, PEG),
    fill('M420 370L400 130C400 90 440 70 500 70C560 70 600 90 600 130L580 370Z', DARK),
    fill(circle(500, 236, 66), BEAM) + fill(circle(500, 236, 34), '#FFFFFF'),
    [140, 220, 300].map(y => fill(box(340, y - 14, 70, 28, 14) + box(590, y - 14, 70, 28, 14), PEG)).join(''),
    fill('M0 890Q83 840 166 890T333 890T500 890T666 890T833 890T1000 890V1000H0Z', '#143878'),
  );
