/*
 * Draws a room of fifteen beds with a pale lightning bolt across it and returns one finished place
 * drawing. The progress values drive it: `wake` opens the sleepers' eyes, `flash` dims the bolt,
 * and `seconds` slides the pupils of open eyes. Nothing is kept between calls here, and the list
 * order is the paint order, so the bolt lies over the beds.
 */
import { shade } from '../lib/colour';
import { markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { GOLD, INK, MOON } from './hollin-moor-outside';
import type { StoryPlaces } from './kit';
import { createPlaceDrawing, drawEdgeShadow, drawLine, drawRepeatedly, fill, rect } from './kit/placeDrawing';

/**
 * The bolt is strongest at rest: its opacity is 0.75 while `flash` is 0 and falls to 0.75 * 0.05 =
 * 0.0375 at 1.
 */
export const drawDormitory: StoryPlaces['views'][string] = ({ wake = 0, flash = 0, seconds = 0 } = {}) => {
  const quilts = ['#A8485A', '#3E8A8A', '#D8A23A', '#5A6AB8', '#8A4A9A', '#D87A4A'];
  return createPlaceDrawing(
    [
      rect(0, 0, 1000, 1778, '#3A2A66'),
      drawRepeatedly(19, i => rect(0, i * 96, 1000, 5, '#30225A')),
      markMovablePart(
        'child kid boy girl student people sleeper everyone everybody bed person they hero',
        drawRepeatedly(15, i => {
          // Three columns centred on 176, 500 and 824, in rows 360 apart. Eyes open once `wake`
          // passes ((i * 5) % 15) / 18, which is 0, 0.28 or 0.56 for the left, middle and right
          // column; the strict comparison keeps them shut at 0. Beds 2, 7 and 12 get a plain hump
          // without a face.
          const [x, y] = [176 + (i % 3) * 324, 60 + Math.floor(i / 3) * 360];
          const isYours = i === 4;
          return (
            rect(x - 120, y, 240, 320, '#1E1244', 16) +
            rect(x - 106, y + 12, 212, 296, '#C8B8E0', 12) +
            rect(x - 76, y + 26, 152, 66, MOON, 22) +
            (i % 5 === 2
              ? fill(circle(x, y + 58, 46, 22), '#D2C6E4')
              : fill(circle(x, y + 70, 34, 38), '#F0CBB8') +
                fill(
                  `M${x - 38} ${y + 66}C${x - 42} ${y + 12} ${x + 42} ${y + 12} ${x + 38} ${y + 66}Q${x} ${y + 34} ${x - 38} ${y + 66}Z`,
                  isYours ? '#C8502E' : ['#2A1840', '#8A5A3A', '#E8C27A'][i % 3]!,
                ) +
                [-13, 13]
                  .map(dx =>
                    wake > ((i * 5) % 15) / 18
                      ? fill(circle(x + dx, y + 76, 9, 11), '#FFFFFF') +
                        fill(circle(x + dx + 4 * Math.sin(seconds * 2 + i), y + 77, 5), INK)
                      : drawLine(`M${x + dx - 7} ${y + 76}q7 6 14 0`, INK, 4),
                  )
                  .join('')) +
            fill(
              `M${x - 110} ${y + 128}Q${x} ${y + 96} ${x + 110} ${y + 128}V${y + 312}H${x - 110}Z`,
              isYours ? GOLD : shade(quilts[i % 6]!, 0.12),
            ) +
            drawRepeatedly(2, k => rect(x - 110, y + 180 + k * 62, 220, 10, MOON, 0, { opacity: 0.35 }))
          );
        }),
        { does: { wake: 'wak open look blink sit' } },
      ),
      markMovablePart(
        'lightning flash thunder light storm',
        fill('M1020 -20H840L470 570L640 610L260 1120L410 1160L20 1660L570 1070L420 1030L800 500L640 460Z', '#FFFBE0', {
          opacity: 0.75 * (1 - flash * 0.95),
        }),
        { keeps: { flash: 'flash strik flicker light lit thunder crack com blink' } },
      ),
    ],
    {
      dark: [drawEdgeShadow('foot', 360, 0.45), drawEdgeShadow('left', 120, 0.25), drawEdgeShadow('right', 120, 0.25)],
    },
  );
};
