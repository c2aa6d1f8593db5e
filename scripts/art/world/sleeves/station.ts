/*
 * Draws a feather standing in an open book, with rings of light spreading from its top. Book and
 * feather each have a light left half and a shaded right half that meet at x = 500.
 */
import { circle } from '../../../../art/lib/path';
import { fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [NIGHT, INK, PAPER, SHADE, GOLD] = ['#4A17B8', '#220A5C', '#FFF6E9', '#E3CDFB', '#FFC24A'];
/**
 * Ordered from largest to smallest, since a larger disc painted later would hide the others.
 */
const WAVES: [radius: number, colour: string][] = [
  [640, '#5A22CF'],
  [490, '#7038E6'],
  [340, '#8F5BF6'],
  [190, '#B98CFF'],
];
/**
 * The feather's path has its top fixed at 236, which equals TIP - 26, so changing this alone
 * separates the glow from it.
 */
const TIP = 262;

export const drawStationSongCover = () =>
  poster(
    NIGHT,
    WAVES.map(([radius, colour]) => fill(circle(500, TIP, radius), colour)).join(''),
    fill(
      'M168 806C290 772 420 784 500 840C580 784 710 772 832 806V950C710 918 580 930 500 984C420 930 290 918 168 950Z',
      INK,
    ),
    fill('M196 774C300 742 420 752 500 804V940C420 888 300 878 196 910Z', PAPER),
    fill('M804 774C700 742 580 752 500 804V940C580 888 700 878 804 910Z', SHADE),
    fill('M500 236C398 326 366 446 386 548L446 566L394 590C408 648 436 694 470 726L500 812Z', PAPER),
    fill('M500 236C602 326 634 446 614 548L560 500L606 590C592 648 564 694 530 726L500 812Z', SHADE),
    fill('M492 330H508L505 846H495Z', GOLD),
    fill(circle(500, TIP - 26, 34), GOLD),
  );
