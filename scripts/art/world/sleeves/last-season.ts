/*
 * Turns a light bulb into a theatre, with red curtains, a dark stage and a lone silhouette inside
 * the glass.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group } from '../../../../art/lib/svg';
import { poster } from './flat';

const [NIGHT, LIT, RED, DEEP, BRASS] = ['#201024', '#FFE07A', '#D8203A', '#8E1024', '#C8963A'];
/**
 * Used as fill and as clip, so curtains and stage can be drawn oversized and still end at the
 * glass.
 */
const BULB =
  'M500 110C700 110 810 250 810 410C810 560 690 620 650 760H350C310 620 190 560 190 410C190 250 300 110 500 110Z';

/**
 * The silhouette's lower edge is 516 + 134 = 650, exactly the stage top; move them together.
 */
export const drawLastSeasonSongCover = () =>
  poster(
    NIGHT,
    fill(BULB, LIT),
    group(
      { clip: BULB },
      fill('M180 90H500C480 330 400 520 260 640L180 780Z', RED) +
        fill('M820 90H500C520 330 600 520 740 640L820 780Z', RED),
      drawSvgLine(
        'M300 90C300 300 270 460 200 590M400 90C390 320 330 480 230 640M700 90C700 300 730 460 800 590M600 90C610 320 670 480 770 640',
        17,
        DEEP,
      ),
      fill(box(180, 650, 640, 130), DEEP),
    ),
    fill(circle(500, 480, 34) + box(470, 516, 60, 134, 26), NIGHT),
    fill(box(360, 770, 280, 44, 20) + box(376, 826, 248, 44, 20) + box(410, 882, 180, 50, 24), BRASS),
  );
