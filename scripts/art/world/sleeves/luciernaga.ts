/*
 * Pictures a winged, glowing match rising out of an open matchbox, between two rows of unlit
 * sticks.
 */
import { box, circle } from '../../../../art/lib/path';
import { fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [NIGHT, CARD, EDGE, WOOD, LIT, WING] = ['#17224E', '#E83A3A', '#B01E2A', '#F2DCB4', '#D8FF4A', '#A8E0F2'];
/**
 * Its root is at 0,0, so opposite turns and a flip give a matching pair.
 */
const wing = 'M0 0C-60 -130 -250 -170 -300 -90C-310 10 -130 60 0 0Z';

/**
 * Stick tops cycle through y 590, 608 and 626. The flame must follow the central stick to cover
 * its tip, and the box comes last to hide the lower ends.
 */
export const drawLuciernagaSongCover = () =>
  poster(
    NIGHT,
    fill(circle(500, 270, 210), '#2E4A6A') + fill(circle(500, 270, 140), '#4E7A5E'),
    [300, 366, 432, 568, 634, 700].map((x, i) => fill(box(x - 20, 590 + (i % 3) * 18, 40, 200), WOOD)).join(''),
    fill(box(478, 330, 44, 420), WOOD),
    place(fill(wing, WING), { x: 490, y: 400, turn: 12 }) +
      place(fill(wing, WING), { x: 510, y: 400, turn: -12, flip: true }),
    fill('M500 110C560 200 590 250 570 310C550 370 450 370 430 310C410 250 440 200 500 110Z', LIT),
    fill('M500 220C526 260 534 286 524 310C514 334 486 334 476 310C466 286 474 260 500 220Z', '#FFFFFF'),
    fill(box(240, 690, 520, 250, 16), CARD) +
      fill(box(240, 850, 520, 90, 16), EDGE) +
      fill(box(470, 780, 60, 18, 9), WOOD),
  );
