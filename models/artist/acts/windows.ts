/*
 * Draws a house front in two layers with the person between them, so that the person seems to look
 * out of a window. The back layer holds the wall, the opening and the shutters; the front layer
 * paints the wall again below the opening and hides the rest of the body. Both layers use the same
 * origin and the same `k`, and their edges and boards only meet while that stays so.
 */
import {
  flatShape,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkLine,
  repeatDrawing,
  transformDrawing,
} from '../../../art/creatures/kinds/drawingKit';
import type { ActionProp } from './tools';

/**
 * Shared by both layers. With two different colours the front piece of wall would show as a patch
 * across the house.
 */
const WALL = '#E2CDA8';
/**
 * One horizontal joint between boards at height `y`. It stops at 1500 on either side, 100 short of
 * the wall's edge, so widening the wall means lengthening this as well.
 */
const board = (y: number) => inkLine(`M-1500 ${y}H1500`, '#C4AC86', 6);

export const windowProps = {
  homesill: {
    // The order runs from far to near: wall, boards, frame, dark room, a see-through tint,
    // curtains, shutters. The opening spans x -290 to 290 and y -1380 to -560. The shutters start
    // at -590 and 344, each 246 wide, so both leave 54 beside the opening for the frame. The slats
    // begin 24 inside a shutter and are 198 long, which leaves 24 at the other end too.
    behind: k =>
      transformDrawing(
        inkedBox(-1600, -2600, 3200, 3600, WALL, 0) +
          repeatDrawing(17, i => board(-2500 + i * 130)) +
          inkedBox(-330, -1420, 660, 880, '#FBF4E6', 8) +
          inkedBox(-290, -1380, 580, 820, '#4A3A46', 4) +
          flatShape('M-290 -1380H290V-560H-290Z', '#F2B85A55') +
          inkedShape(
            'M-290 -1380H-120C-130 -1100 -190 -900 -284 -700ZM290 -1380H120C130 -1100 190 -900 284 -700Z',
            '#E8DCE4',
          ) +
          [-1, 1]
            .map(
              side =>
                inkedBox(side < 0 ? -590 : 344, -1420, 246, 880, '#4E7E6A', 6) +
                repeatDrawing(11, i => inkLine(`M${side < 0 ? -566 : 368} ${-1350 + i * 74}h198`, '#3A6252', 9)),
            )
            .join(''),
        0,
        0,
        k,
      ),
    // The wall is repeated from y -540 downwards, and the sill from -584 to -530 covers the seam.
    // The boards must stay on the back layer's grid: they start at -550, which is the back layer's
    // -2500 + 15 * 130. Flowers come after the leaves so that they lie on top. `i % 3` can only be
    // 0, 1 or 2, so the colour lookup never misses and the `!` holds.
    before: k =>
      transformDrawing(
        flatShape('M-1600 -540H1600V1000H-1600Z', WALL) +
          repeatDrawing(11, i => board(-550 + i * 130)) +
          inkedBox(-380, -584, 760, 54, '#FBF4E6', 6) +
          inkedShape('M-320 -530H320L292 -410H-292Z', '#A8603E') +
          repeatDrawing(15, i =>
            inkedCircle(-284 + i * 40, -540 - ((i * 37) % 26), 25, i % 3 ? '#4E8E4A' : '#5FA458', false),
          ) +
          repeatDrawing(9, i =>
            inkedCircle(-270 + i * 67, -556 - ((i * 53) % 30), 19, ['#E8506A', '#F2C23A', '#F4F0F8'][i % 3]!),
          ),
        0,
        0,
        k,
      ),
    reach: 440,
    // A share of the person's height, so `k` is not needed: the drawing shrinks along with the
    // person. The value stays close to the window opening, whose top is at 1380; the wall itself
    // is drawn up to 2600 and is not counted.
    high: () => 1.3,
  },
} satisfies Record<string, ActionProp>;
