/*
 * Draws a horned face from a character grid, one square per letter. A dot leaves the ground
 * visible, and any other letter needs an entry in INKS.
 */
import { box } from '../../../../art/lib/path';
import { fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const INKS: Record<string, string> = { c: '#E8923A', l: '#FFC46A', h: '#5B2A8A', e: '#2A1030', s: '#FFF2D2' };

const BAP = [
  '.h...........h.',
  '.hh.........hh.',
  '..hh.......hh..',
  '...hlllllllh...',
  '..lllsllllsll..',
  '.llsllllsllllc.',
  '.lllllllllllcc.',
  'lleelllllleellc',
  'llleelllleelllc',
  'lllelllllelllcc',
  'lllllllllllllcc',
  'clllleeeeelllcc',
  '.cclllllllcccc.',
  '..ccccccccccc..',
  '..cc..ccc..cc..',
];

/**
 * Squares are 56.6 wide on a step of 56, and the slight overlap hides seams between neighbours.
 */
export const drawVillainProbationSongCover = () =>
  poster(
    '#28D0E8',
    BAP.map((row, y) =>
      [...row]
        .map((ink, x) => (ink === '.' ? '' : fill(box(80 + x * 56, 80 + y * 56, 56.6, 56.6), INKS[ink]!)))
        .join(''),
    ).join(''),
  );
