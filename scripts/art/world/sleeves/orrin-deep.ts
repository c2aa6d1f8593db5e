/*
 * Draws a cover with four candles on a violet ground, their tops stepping down from left to right.
 * The first three burn, while the last has only a wick, and the closing smoke stroke rises from
 * it.
 */
import { box } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [VIOLET, WAX, SHADE, FLAME, CORE, SMOKE] = ['#3A1E6E', '#FFF0D8', '#D8BCC8', '#FF9A2E', '#FFE88A', '#A88AD8'];

const flame = (x: number, y: number) =>
  fill(
    `M${x} ${y - 170}C${x + 70} ${y - 80} ${x + 60} ${y} ${x} ${y}C${x - 60} ${y} ${x - 70} ${y - 80} ${x} ${y - 170}Z`,
    FLAME,
  ) +
  fill(
    `M${x} ${y - 90}C${x + 30} ${y - 50} ${x + 28} ${y - 10} ${x} ${y - 10}C${x - 28} ${y - 10} ${x - 30} ${y - 50} ${x} ${y - 90}Z`,
    CORE,
  );

export const drawOrrinDeepSongCover = () =>
  poster(
    VIOLET,
    [150, 380, 610, 840]
      .map((x, i) => {
        // Tops lie at 380, 500, 620 and 740. The last wick thus ends at 706, just below the
        // smoke's fixed start at 840, 690, so moving the candles means moving the smoke.
        const top = 380 + i * 120;
        return (
          fill(box(x - 70, top, 140, 700, 20), WAX) +
          fill(box(x + 26, top, 44, 700, 16), SHADE) +
          drawSvgLine(`M${x} ${top}V${top - 34}`, 11, '#1A0E36') +
          (i < 3 ? flame(x, top - 26) : '')
        );
      })
      .join(''),
    drawSvgLine('M840 690C780 610 900 560 840 470C780 380 900 330 850 230C826 180 856 140 880 110', 26, SMOKE),
  );
