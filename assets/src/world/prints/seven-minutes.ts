/*
 * Splits the sheet down the middle into day and night and sets two crowned toothbrushes in one
 * glass across the line. The same disc is painted twice, each time clipped to one half, and so is
 * sun on the left and moon on the right. Each brush wears the colour of the other half, to stand
 * out against its own. The glass comes last and is see-through, so the handles show inside it.
 */
import { named } from '../../lib/named';
import { box, circle, polygon, spark } from '../../lib/path';
import { beam, group, path, place, svg } from '../../lib/svg';

const [GOLD, SUN, NIGHT, MOON, WHITE] = ['#FFC642', '#F2602E', '#1A2268', '#E6EAFF', '#FFFFFF'];
/**
 * The disc's centre and radius. The clips and the halves have the 500 written out, so changing
 * MIDDLE moves the disc but not the dividing line.
 */
const [MIDDLE, HIGH, RADIUS] = [500, 440, 330];
const fill = (d: string, colour: string, opacity?: number) => path(d, { fill: colour, opacity });

/** One of the two, its head at 0 0, with its bristles to the right. */
const brush = (body: string, lit: string, crown: string) =>
  fill('M-46 -8L-56 -70L-24 -40L0 -88L24 -40L56 -70L46 -8Z', crown) +
  [0, 1, 2, 3, 4].map(i => fill(box(20, 20 + i * 38, 80, 32, 9), i % 2 ? '#D8E6F6' : WHITE)).join('') +
  fill(
    'M-30 30Q-30 0 0 0T30 30V210C30 262 15 280 15 330C15 400 38 430 38 530V880Q38 920 0 920T-38 880V530C-38 430 -15 400 -15 330C-15 280 -30 262 -30 210Z',
    body,
  ) +
  path('M-12 36V200M-14 500V860', { fill: 'none', stroke: lit, strokeWidth: 13, strokeLinecap: 'round' });

/** One castle, one bed, one glass: hers by day, his by night, and seven minutes in which both are there. */
export const sevenMinutes = () => {
  const rays = Array.from({ length: 9 }, (_, i) => {
    // Nine steps of 20 degrees, from 100 to 260, so the rays stay on the left half and need no
    // clip.
    const turn = Math.PI * (0.5 + (i + 0.5) / 9);
    // The sine is subtracted because y grows downwards.
    const at = (angle: number, far: number): [number, number] => [
      MIDDLE + Math.cos(angle) * far,
      HIGH - Math.sin(angle) * far,
    ];
    // A ray starts 34 outside the disc and ends 112 outside it. The middle one points straight
    // left, its tip at x 58.
    return polygon([at(turn - 0.08, RADIUS + 34), at(turn, RADIUS + 112), at(turn + 0.08, RADIUS + 34)]);
  });
  // The water repeats the lower part of this outline. Its surface at y 1000 runs from 329 to 671,
  // just where the sloping walls are at that height, so a new slope here needs new numbers there.
  const glass = 'M318 850H682L650 1290Q648 1316 620 1316H380Q352 1316 350 1290Z';
  // The bristles reach 100 from each brush's middle: 400 + 100 and, flipped, 600 - 100, so the two
  // meet at 500, where day meets night.
  return svg(
    1000,
    1667,
    fill('M0 0H500V1667H0Z', GOLD),
    fill('M500 0H1000V1667H500Z', NIGHT),
    fill(rays.join(''), SUN),
    group(
      { clip: 'M0 0H500V1667H0Z' },
      fill(circle(MIDDLE, HIGH, RADIUS), SUN),
      fill('M0 1310H500V1667H0Z', '#E88A2A'),
    ),
    group(
      { clip: 'M500 0H1000V1667H500Z' },
      fill(circle(MIDDLE, HIGH, RADIUS), MOON),
      fill(circle(700, 300, 44) + circle(752, 520, 30) + circle(660, 660, 34), '#C4CCF2'),
      fill('M500 1310H1000V1667H500Z', '#0E1446'),
    ),
    fill(spark(900, 150, 34, 0.14) + spark(880, 900, 26, 0.14) + spark(760, 80, 20, 0.14), WHITE),
    named('toothbrush king', place(brush(NIGHT, '#4A5AC8', '#FFF3C4'), { x: 400, y: 300, turn: 0.5 })),
    named('toothbrush queen', place(brush(GOLD, '#FFF0B8', SUN), { x: 600, y: 300, turn: -0.5, flip: true })),
    fill(glass, beam([WHITE, '#DCE8FF'], 0, 850, 0, 1316), 0.3),
    fill('M329 1000H671L650 1290Q648 1316 620 1316H380Q352 1316 350 1290Z', '#8AD0F2', 0.38),
    path(glass, { fill: 'none', stroke: WHITE, strokeWidth: 12, strokeLinejoin: 'round', opacity: 0.9 }),
  );
};
