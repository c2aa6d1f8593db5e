/*
 * Draws a mountain with a sleepy face in its snowy top and a red scarf below it. The layers run
 * from back to front: rock with its darker side, snow, face, scarf, and last the scarf's pale
 * stripes.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SKY, ROCK, SNOW, RED, INK] = ['#8FD0E8', '#24485E', '#FFFFFF', '#E8402E', '#173040'];

export const drawQuietFistSongCover = () =>
  poster(
    SKY,
    fill('M-20 1010L500 470L1020 1010Z', ROCK) + fill('M500 470L1020 1010H640L560 820L610 700Z', '#1A3648'),
    fill(
      `${circle(300, 380, 150)}${circle(480, 290, 190)}${circle(680, 360, 164)}${box(170, 370, 660, 170, 85)}`,
      SNOW,
    ),
    drawSvgLine('M376 340Q404 366 432 340M540 340Q568 366 596 340M462 402Q486 420 510 402', 15, INK),
    fill(box(236, 476, 540, 84, 42), RED) + fill('M640 530H744L770 770L716 752L672 778Z', RED),
    drawSvgLine('M320 482V554M420 482V554M520 482V554M620 482V554M660 620H752M666 680H760', 16, '#FFD0B8'),
  );
