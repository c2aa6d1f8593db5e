/*
 * Draws a traffic light with an unlit upper lamp and a green lower one, and beside it a red
 * walking figure. The figure is a disc for the head and thick strokes for body and limbs.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [YELLOW, CASE, OFF, RED, GREEN] = ['#FFC81F', '#1A1A1E', '#34343C', '#E6281E', '#1F5A44'];

export const drawTunnelSongCover = () =>
  poster(
    YELLOW,
    fill('M210 800H330V1000H210Z', CASE),
    fill(box(60, 70, 420, 800, 60), CASE),
    fill(circle(270, 276, 160), OFF),
    fill(circle(270, 664, 160), GREEN),
    fill(circle(760, 190, 76), RED),
    drawSvgLine('M690 330L610 560', 122, RED),
    drawSvgLine('M690 320L830 420L930 350M680 320L520 330L450 450', 62, RED),
    drawSvgLine('M620 570L770 670L740 870M590 570L520 740L330 760', 78, RED),
  );
