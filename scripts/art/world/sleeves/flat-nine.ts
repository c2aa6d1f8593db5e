/*
 * Stands two notched rulers side by side, one upright and one tilted, from a single shared shape
 * in different colours.
 */
import { box } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [GREEN, WOOD, EDGE, INK, RED] = ['#B7F03C', '#FFC23C', '#E0902A', '#10281A', '#E5262E'];

/**
 * Ticks run from y -320 to 320 in steps of 40; every fourth, starting with the first, is 74 long.
 */
const ruler = (colour: string, edge: string) =>
  fill(box(-86, -360, 172, 720, 10), colour) +
  fill('M-86 -350L-160 -270V-196L-86 -262Z', colour) +
  fill(box(54, -360, 32, 720, 8), edge) +
  drawSvgLine(Array.from({ length: 17 }, (_, i) => `M-78 ${-320 + i * 40}h${i % 4 ? 40 : 74}`).join(''), 9, INK);

export const drawFlatNineSongCover = () =>
  poster(
    GREEN,
    place(ruler(WOOD, EDGE), { x: 350, y: 500 }),
    place(ruler(RED, '#A8141C'), { x: 690, y: 512, turn: 8 }),
  );
