/*
 * Draws containers as SVG strings and records, under the same keys, where contents can stand
 * inside each one. Glass, ground or water, highlight and fittings are painted in an order that
 * lets fittings hide raw edges. The interior numbers are set by hand to suit the drawings, so a
 * reshaped container needs its row checked too.
 */
import { flatShape, inkedBox, inkedCircle, inkedEllipse, inkedShape, inkLine } from './drawingKit';

export const glassCases = {
  // The screw base starts at y 90, just above the glass's lower edge at 92, and hides it.
  bulbcase: (c = '#FFF3CC') =>
    inkedShape(
      'M-60 92C-60 60 -138 30 -138 -46C-138 -124 -76 -176 0 -176C76 -176 138 -124 138 -46C138 30 60 60 60 92Z',
      c,
    ) +
    flatShape('M-124 4C-60 40 60 40 124 4C112 38 60 58 56 88H-56C-60 58 -112 38 -124 4Z', '#9CCB86') +
    inkLine('M-112 -66C-104 -108 -78 -132 -46 -142', '#FFFFFF', 14) +
    inkedBox(-46, 90, 92, 50, '#A8B0C0') +
    inkLine('M-44 106H44M-44 122H44', '#0A0613', 6) +
    inkedEllipse(0, 146, 24, 10, '#4A5060'),
  // The cork is painted first so that the neck, which ends at x 214, overlaps its start at 206 and
  // it looks pushed in.
  bottlecase: (c = '#D4EEF2') =>
    inkedBox(206, -22, 60, 44, '#A8703E') +
    inkedShape(
      'M-190 -92H60C110 -92 120 -30 160 -30H214V30H160C120 30 110 92 60 92H-190C-214 92 -214 -92 -190 -92Z',
      c,
    ) +
    flatShape('M-202 44C-120 30 -20 58 96 42C86 70 80 86 56 86H-188C-198 86 -202 66 -202 44Z', '#5AA8D0') +
    inkLine('M-176 -62H20', '#FFFFFF', 13) +
    inkedShape('M-150 96L-170 146H-110L-104 96ZM30 96L50 146H-10L-16 96Z', '#8A5A34'),
  jarcase: (c = '#DDF0F4') =>
    inkedShape(
      'M-96 -112H96C130 -92 134 -66 134 -40V116C134 138 122 148 100 148H-100C-122 148 -134 138 -134 116V-40C-134 -66 -130 -92 -96 -112Z',
      c,
    ) +
    flatShape('M-128 92C-60 78 60 104 128 90V114C128 134 118 142 98 142H-98C-118 142 -128 134 -128 114Z', '#8AB878') +
    inkLine('M-104 -60C-112 -30 -110 20 -108 50', '#FFFFFF', 13) +
    inkedBox(-92, -152, 184, 44, '#C89A5A', 10),
  // The glass ends at y 112, where the wooden base begins, and that is also the floor value in the
  // interior table.
  domecase: (c = '#DDF0F4') =>
    inkedShape('M-126 112V-30C-126 -116 -66 -166 0 -166C66 -166 126 -116 126 -30V112Z', c) +
    inkLine('M-98 -30C-94 -84 -70 -116 -42 -130', '#FFFFFF', 13) +
    inkedShape('M-150 112H150V148H-150Z', '#7A4E30'),
  // The stand is painted last because it has to cover the bottom of the ball, which reaches y 108.
  globecase: (c = '#D6ECFA') =>
    inkedCircle(0, -28, 136, c) +
    flatShape('M-130 18C-70 0 60 40 130 14C112 74 60 102 0 102C-60 102 -112 74 -130 18Z', '#FFFFFF') +
    inkLine('M-104 -60C-96 -100 -70 -124 -40 -136', '#FFFFFF', 14) +
    inkedShape('M-104 150L-86 82C-40 104 40 104 86 82L104 150Z', '#8A4A34'),
};

/**
 * The Record type over the keys of glassCases makes a missing or misspelt row a compile error. The
 * floor is a y coordinate in the drawing's own units, while wide and high are fractions.
 */
export const glassCaseInteriors: Record<keyof typeof glassCases, { floor: number; wide: number; high: number }> = {
  bulbcase: { floor: 34, wide: 0.62, high: 0.5 },
  bottlecase: { floor: 60, wide: 0.46, high: 0.46 },
  jarcase: { floor: 108, wide: 0.72, high: 0.6 },
  domecase: { floor: 112, wide: 0.6, high: 0.74 },
  globecase: { floor: 44, wide: 0.6, high: 0.46 },
};
