/*
 * Grows a palm tree from a dark landmass with three drips, in front of a red sun.
 */
import { circle, smooth } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SUN, INK, GREEN, RED] = ['#FFC928', '#141B3C', '#12A05A', '#E8332A'];

/**
 * Leaves start at 0,0 and turn about that point, so one shape makes the whole crown.
 */
const leaf = 'M0 0C90 -120 250 -110 320 20C230 -30 120 -30 0 0Z';

/**
 * The two dark circles are painted after the leaves to cover their common root. The landmass
 * follows the trunk because the trunk's foot at y 640 extends below its upper edge, near 600.
 */
export const drawMapDrawsBackSongCover = () =>
  poster(
    SUN,
    fill(circle(680, 330, 190), RED),
    drawSvgLine('M500 640C470 500 450 420 480 300', 46, INK),
    place(
      group(
        {},
        [-160, -112, -62, -14, 34].map((turn, i) => place(fill(leaf, i % 2 ? INK : GREEN), { turn })).join(''),
        fill(circle(-14, 26, 34) + circle(40, 36, 30), INK),
      ),
      { x: 480, y: 300 },
    ),
    fill(
      smooth([
        [90, 660],
        [300, 610],
        [500, 600],
        [720, 612],
        [910, 660],
        [880, 720],
        [800, 730],
        [790, 900],
        [752, 940],
        [716, 900],
        [706, 740],
        [560, 744],
        [548, 820],
        [516, 850],
        [486, 820],
        [470, 744],
        [330, 738],
        [318, 950],
        [276, 996],
        [236, 950],
        [226, 730],
        [120, 716],
      ]),
      INK,
    ),
    drawSvgLine('M210 664Q320 634 430 634', 15, '#FFFFFF'),
  );
