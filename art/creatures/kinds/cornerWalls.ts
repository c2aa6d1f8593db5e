/*
 * Builds SVG strings for a plain brick wall and for the same wall with spray lettering. Both come
 * from corner, which takes one base colour and derives its shades from it; the sprayed one then
 * lays drawGraffiti over the bricks twice, shrunk to about a third. Later strings paint over
 * earlier ones, so the order of the sums is the layering.
 */
import {
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedCircle,
  inkedShape,
  inkLine,
  lightenColour,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';

const SPRAYED = ['#F2408A', '#2EC8E0', '#F2C22E', '#6AD04A', '#8A5AE0'];

export const drawGraffiti = () => {
  // The path is painted twice: the 26 wide white stroke goes down first, so 7.5 units of it stay
  // visible outside the 11 wide ink. Even letters tilt by -8 and odd ones by 7, at different
  // heights, which makes the row uneven.
  const letter = (i: number, d: string) =>
    transformDrawing(
      `<path d="${d}" fill="${SPRAYED[i % 5]}" stroke="#FFFFFF" stroke-width="26" stroke-linejoin="round"/>` +
        `<path d="${d}" fill="${SPRAYED[i % 5]}" stroke="${INK_COLOUR}" stroke-width="11" stroke-linejoin="round"/>` +
        inkLine('M-26 -52Q-34 -20 -28 8', '#FFFFFFBB', 9),
      -206 + i * 102,
      i % 2 ? 12 : -8,
      1,
      i % 2 ? 7 : -8,
    );
  return (
    `<ellipse cx="0" cy="0" rx="300" ry="118" fill="#2A2440" fill-opacity="0.4"/>` +
    [
      'M-44 70L-50 -66L10 -80C60 -76 58 -20 20 -10L56 66L18 74L-8 16V70Z',
      'M-46 -60C-20 -90 40 -84 50 -40C56 20 40 70 0 74C-44 70 -56 10 -46 -60ZM-10 -36V30Q8 30 12 -4Q12 -34 -10 -36Z',
      'M-48 -76H46L50 -36L16 -34L8 72H-30L-26 -34L-52 -34Z',
      'M-40 -76L48 -66L44 -30L0 -34V-8L36 -2L30 28L0 24V40L50 46L44 80L-44 72Z',
      'M-50 66L-14 -80H22L54 62L18 72L10 36H-16L-20 72Z',
    ]
      .map((d, i) => letter(i, d))
      .join('') +
    inkLine('M-300 96C-160 128 120 128 290 84M290 84l-34 -16M290 84l-26 26', '#F2C22E', 11) +
    flatShape('M-66 -140l12 -52l30 28l24 -42l24 42l30 -28l12 52Z', '#F2C22E') +
    flatShape('M262 -116l11 24l26 3l-19 18l5 26l-23 -13l-23 13l5 -26l-19 -18l26 -3Z', '#FF6A3A') +
    repeatDrawing(7, i => inkLine(`M${-190 + i * 62} 88v${26 + ((i * 31) % 40)}`, SPRAYED[i % 5]!, 8)) +
    inkedCircle(-286, -84, 22, '#6AD04A', false)
  );
};

const corner = (c: string) =>
  inkedShape('M-330 150V-330H-6V150Z', lightenColour(c, 0.5)) +
  repeatDrawing(24, row =>
    repeatDrawing(6, i => {
      // Odd rows slide 30 to the left to break the joints, and the clamps cut bricks at the wall's
      // edges: in row 1, brick 0 would run from -360 to -304 and starts at -326 instead.
      const [from, to] = [
        Math.max(-326, -330 + i * 62 - (row % 2) * 30),
        Math.min(-12, -274 + i * 62 - (row % 2) * 30),
      ];
      return to - from < 6
        ? ''
        : flatShape(`M${from} ${-326 + row * 20}H${to}v15H${from}Z`, darkenColour(c, 0.06 * ((i * 7 + row * 5) % 4)));
    }),
  ) +
  inkedShape('M-12 150V-330H6V150Z', darkenColour(c, 0.35));

export const cornerWalls = {
  brickwall: (c = '#B8644C') => corner(c),
  graffitiwall: (c = '#A8705C') =>
    corner(c) +
    transformDrawing(drawGraffiti(), -96, -140, 0.3, -6) +
    transformDrawing(drawGraffiti(), -120, 10, 0.34, 3),
};
