import { deepened } from '../../lib/colour';
import { line } from '../visage/lines';
import { cloth } from './cut';

/** The fingers of a hand around something upright, its wrist to the right. */
export const fingers = (skin: string) =>
  cloth(
    'M62 -98H-44C-76 -98 -80 -52 -54 -48C-86 -44 -86 2 -56 4C-84 8 -82 52 -50 54C-72 60 -66 100 -36 100H50C96 98 122 60 122 4C122 -56 100 -96 62 -98Z',
    skin,
    'M-100 60C-20 70 60 50 130 -10V140H-100Z',
  ) + line('M-54 -48H26M-56 4H30M-50 54H22', deepened(skin, 0.28), 9);

/** Its thumb, which lies over them, or on the edge of something flat. */
export const thumb = (skin: string) =>
  cloth(
    'M110 -40C92 -104 40 -140 -28 -138C-62 -136 -62 -92 -30 -90C6 -90 34 -74 52 -40Z',
    skin,
    'M-70 -100C0 -104 40 -80 70 -30H30L-70 -80Z',
  );

/** A hand that lies on something, its fingers to the right. */
export const lying = (skin: string) =>
  cloth(
    'M-40 -62C0 -76 40 -78 84 -74C112 -72 112 -36 86 -34C122 -34 122 4 92 6C118 8 116 44 86 44C106 48 100 80 72 78C30 82 -10 78 -40 66Z',
    skin,
    'M-60 40C0 50 60 50 130 20V110H-60Z',
  ) + line('M86 -34H22M92 6H26M86 44H22', deepened(skin, 0.28), 9);
