import { table } from '../../../../kit/table';
import { disc, fill, line, rect, times } from '../kit';
import type { Piece } from './own';

/** Small things as grown people have them. */
export const goods: Readonly<Record<string, Piece>> = table({
  letter: {
    wide: 78,
    high: 100,
    tall: 0.2,
    drawing:
      fill('M-38 0L-36 -98H30L39 -88V0Z', '#F6EEDC') +
      fill('M30 -98V-88H39Z', '#D8CBB0') +
      fill('M-38 0L-37 -49L39 -46V0Z', '#000000', { opacity: 0.045 }) +
      line('M-26 -86H4', '#4A4658', 2.6) +
      times(6, i => line(`M-26 ${-74 + i * 9.5}q4 -2 8 0t8 0t8 0t8 0${i === 5 ? '' : 't8 0t8 0'}`, '#5A566A', 1.7)) +
      line('M4 -12q5 -9 9 0q4 6 8 -3q4 -5 8 2', '#3A4A7A', 2.2),
  },
  paperbag: {
    wide: 70,
    high: 100,
    tall: 0.26,
    drawing:
      fill('M-32 0L-34 -92L-26 -98L-18 -92L-10 -98L-2 -92L6 -98L14 -92L22 -98L30 -92L34 -96L32 0Z', '#C79A66') +
      fill('M16 0L18 -94L22 -98L30 -92L34 -96L32 0Z', '#A87C4C') +
      fill('M-34 -80L18 -78L34 -82V-76L18 -72L-34 -74Z', '#000000', { opacity: 0.08 }) +
      line('M-22 -8L-18 -60M4 -6L8 -48', '#B2854F', 2),
  },
  badge: {
    wide: 60,
    high: 60,
    tall: 0.12,
    drawing:
      times(6, i => fill('M-9 0L0 -27L9 0Z', '#D8A83E', { transform: `translate(0 -30) rotate(${i * 60})` })) +
      times(6, i => disc(Math.sin(i * 1.047) * 27, -30 - Math.cos(i * 1.047) * 27, 3.4, '#EFC862')) +
      disc(0, -30, 13, '#EFC862') +
      disc(0, -30, 9.5, '#B8862A') +
      fill('M0 -37L2 -32H7L3 -29L5 -24L0 -27L-5 -24L-3 -29L-7 -32H-2Z', '#F6DC8A'),
  },
  tankard: {
    wide: 74,
    high: 78,
    tall: 0.17,
    drawing:
      line('M22 -54C48 -58 50 -14 22 -16', '#6A4A34', 7) +
      fill('M-29 -62H25L29 0H-33Z', '#A8744A') +
      times(4, i => line(`M${-18 + i * 12} -62L${-20 + i * 13} 0`, '#7E5236', 2)) +
      rect(-32, -54, 60, 7, '#8E98A8', 2) +
      rect(-34, -14, 64, 7, '#8E98A8', 2) +
      fill(
        'M-33 -60C-38 -76 -20 -82 -12 -74C-4 -84 12 -82 14 -73C26 -78 34 -66 28 -58C20 -52 -22 -52 -33 -60Z',
        '#FBF3E0',
      ),
  },
  mug: {
    wide: 66,
    high: 58,
    tall: 0.15,
    drawing:
      line('M18 -42C40 -46 42 -12 18 -14', '#A8483A', 7) +
      fill('M-26 -54H22V-10Q20 0 10 0H-14Q-24 0 -26 -10Z', '#C85A48') +
      fill('M6 -54H22V-10Q20 0 10 0H2Q8 -6 6 -20Z', '#000000', { opacity: 0.14 }) +
      disc(-2, -54, 24, '#E07A62', 4) +
      disc(-2, -53.5, 20, '#4A2A20', 2.8),
  },
  plank: {
    wide: 160,
    high: 22,
    tall: 0.12,
    drawing:
      rect(-80, -18, 160, 18, '#A87A50', 2) +
      rect(-80, -5, 160, 5, '#7E5838', 1) +
      line('M-70 -12H-20M-4 -9H50M20 -14H70', '#8A6240', 1.4),
  },
  drone: {
    wide: 110,
    high: 34,
    tall: 0.22,
    drawing:
      line('M-46 -22H46', '#2C3040', 5) +
      fill('M-20 -28H20L14 -8H-14Z', '#4A5268') +
      fill('M-20 -28H0V-8H-14Z', '#5E6880') +
      [-46, 46]
        .map(x => line(`M${x} -22V-30`, '#2C3040', 4) + disc(x, -31, 22, '#C8D4E4', 2.4, { opacity: 0.75 }))
        .join('') +
      disc(0, -9, 5, '#14141E') +
      disc(0, -9, 2.4, '#FF5A4A') +
      line('M-14 -8L-20 0M14 -8L20 0', '#2C3040', 3),
  },
  searchlight: {
    wide: 70,
    high: 80,
    tall: 0.9,
    drawing:
      rect(-22, -12, 44, 12, '#3A3E4C', 2) +
      line('M0 -12V-36', '#4A5060', 10) +
      fill('M-24 -34L8 -76L34 -56L4 -22Z', '#5E667A') +
      fill('M8 -76L34 -56L38 -62L12 -82Z', '#FFF2C4'),
  },
  shoe: {
    wide: 112,
    high: 54,
    tall: 0.14,
    drawing:
      fill('M-54 -50C-34 -42 -8 -44 8 -50C26 -34 50 -30 48 -10L52 0H-54C-58 -16 -60 -34 -54 -50Z', '#5E3A28') +
      fill('M-56 -6H54V0H-56Z', '#2E1C16') +
      fill('M-56 -6H-20V3H-56Z', '#2E1C16') +
      line('M8 -36L24 -30M16 -28L32 -23', '#2E1C16', 2.6) +
      fill('M22 -22C36 -20 46 -14 48 -8C38 -14 28 -16 22 -22Z', '#FFFFFF', { opacity: 0.25 }),
  },
  nightcap: {
    wide: 90,
    high: 70,
    tall: 0.24,
    drawing:
      fill('M-38 -10C-34 -50 10 -74 38 -52C50 -42 46 -24 40 -14C36 -28 26 -30 20 -10Z', '#5E7EB8') +
      times(3, i => line(`M${-24 + i * 15} -14Q${-18 + i * 16} -44 ${4 + i * 14} -56`, '#DDE6F4', 4)) +
      rect(-44, -14, 70, 14, '#F4EEE2', 7) +
      disc(41, -10, 9, '#F4EEE2'),
  },
  progressbar: {
    wide: 170,
    high: 100,
    tall: 0.4,
    drawing:
      rect(-84, -96, 168, 96, '#1A2234', 6) +
      rect(-78, -90, 156, 84, '#0E1626', 3) +
      rect(-62, -46, 124, 16, '#26324A', 8) +
      rect(-62, -46, 117, 16, '#58D8A0', 8) +
      times(3, i => rect(-62, -76 + i * 9, 60 - i * 14, 3.6, '#5A7A9A', 1.8)) +
      disc(62, -70, 5, '#E8B84A'),
  },
  doorhandle: {
    wide: 70,
    high: 60,
    tall: 0.3,
    drawing:
      rect(-8, -58, 22, 58, '#B8893E', 4) +
      rect(-42, -42, 50, 10, '#D8AC5E', 5) +
      disc(3, -37, 8, '#E4BC6E') +
      disc(3, -14, 3, '#20141A'),
  },
  petal: {
    wide: 22,
    high: 16,
    tall: 0.07,
    drawing:
      fill('M-10 -4C-8 -16 8 -16 11 -9C8 -1 -4 1 -10 -4Z', '#F4A8BC') +
      fill('M-10 -4C-4 -9 4 -11 11 -9C4 -7 -4 -5 -10 -4Z', '#F8CCD6'),
  },
  money: {
    wide: 92,
    high: 56,
    tall: 0.1,
    drawing: times(
      3,
      i =>
        rect(-42 + i * 3, -22 - i * 9, 78, 19, i % 2 ? '#6E9A74' : '#7EAA82', 2) +
        rect(-14 + i * 3, -22 - i * 9, 20, 19, '#E8E0C4'),
    ),
  },
});
