/*
 * Shows a tilted sticky note carrying two beamed music notes and a red handwritten remark, pinned
 * at the top.
 */
import { drawLettering } from '../../../../art/lib/letters';
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [DOOR, PAPER, FOLD, INK, PEN] = ['#7C5CD6', '#FFE04A', '#E0B21E', '#241A3A', '#E5262E'];

/**
 * Lettered once at module load and reused on each call.
 */
const verdict = drawLettering('TOO FAST!', PEN, { weight: 6.4 });

/**
 * Dividing 500 by the measured width keeps the remark 500 units wide whatever its text, before the
 * group's own 1.08 scale; longer wording therefore gets smaller letters.
 */
export const drawMumNotesSongCover = () =>
  poster(
    DOOR,
    place(
      group(
        {},
        fill('M-370 -370H370V230L230 370H-370Z', PAPER),
        fill('M370 230L230 370L246 214Z', FOLD),
        fill('M-136 -232L196 -292V-204L-136 -144Z', INK),
        drawSvgLine('M-120 -190V66M180 -250V10', 32, INK),
        place(fill(circle(0, 0, 88, 66), INK), { x: -190, y: 74, turn: -18 }),
        place(fill(circle(0, 0, 88, 66), INK), { x: 110, y: 18, turn: -18 }),
        place(verdict.drawing, { x: -310, y: 200, scale: 500 / verdict.width }),
        drawSvgLine('M-310 304C-180 284 -40 296 150 290', 13, PEN),
        fill(circle(0, -352, 46), PEN),
      ),
      { x: 500, y: 510, turn: -6, scale: 1.08 },
    ),
  );
