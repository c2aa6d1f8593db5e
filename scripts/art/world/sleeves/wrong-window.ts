/*
 * Draws a cloud raining dark bars onto a piano keyboard.
 */
import { box, circle } from '../../../../art/lib/path';
import { fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [DUSK, CLOUD, INK, WHITE] = ['#6C8CE8', '#FFF4DC', '#1A2046', '#FFFFFF'];

/**
 * Seven white keys fill the width, each 134 wide on a step of 142. Black keys sit over the gaps,
 * and index 2 is skipped because a piano has none between its third and fourth white keys.
 */
export const drawWrongWindowSongCover = () =>
  poster(
    DUSK,
    fill(
      `${circle(300, 250, 120)}${circle(470, 180, 150)}${circle(660, 240, 130)}${box(190, 240, 600, 140, 70)}`,
      CLOUD,
    ),
    [
      [270, 440],
      [420, 500],
      [560, 430],
      [710, 510],
    ]
      .map(([x, y]) => fill(box(x! - 24, y!, 48, 150, 12), INK))
      .join(''),
    Array.from({ length: 7 }, (_, i) => fill(box(6 + i * 142, 720, 134, 300, 14), WHITE)).join(''),
    [0, 1, 3, 4, 5].map(i => fill(box(108 + i * 142, 700, 76, 176, 12), INK)).join(''),
  );
