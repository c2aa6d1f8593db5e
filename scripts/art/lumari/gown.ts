/*
 * Draws the clothing and the neck as separate layers, so that the figure can put arms between
 * them. The gown goes beneath the arms that show a hand; neck, cape and bow follow on top, so the
 * cape covers the shoulder ends of the sleeves. Shading is drawn with generous shapes that are
 * clipped to the garment's outline.
 */
import { brushStrokePath, circle, parseBrushPath } from '../../../art/lib/path';
import { group, path } from '../../../art/lib/svg';
import { lumariColours } from './tones';

const GOWN =
  'M-80 190C-72 236 -53 270 -51 314C-56 360 -92 404 -150 444L150 444C92 404 56 360 51 314C53 270 72 236 80 190Z';
const FOLDS = '18 316 1, 26 356 5, 54 420 15, 62 440 16';
const NECK = 'M-28 70C-26 104 -24 128 -36 146C-44 158 -60 168 -74 174L70 174C54 168 40 160 32 148C22 130 20 110 22 80Z';
const CAPE =
  'M-34 148C-78 152 -118 182 -134 250C-92 272 -46 280 0 280C46 280 92 272 134 248C118 184 74 152 28 148C10 166 -16 166 -34 148Z';

/**
 * The gold band runs from x -60 to 60 although the waist is only about 51 wide on either side; the
 * clip trims it to fit.
 */
export const drawLumariGown = () =>
  group(
    {},
    path(GOWN, { fill: lumariColours.gown }),
    group(
      { clip: GOWN },
      path('M-140 180L-16 180C-14 230 -12 270 -12 306C-14 360 -36 410 -70 450L-160 450Z', {
        fill: lumariColours.gownShade,
      }),
      path(brushStrokePath(parseBrushPath(FOLDS)), { fill: lumariColours.gownShade }),
      path('M-60 308C-20 318 20 318 60 308V321C20 331 -20 331 -60 321Z', { fill: lumariColours.gold }),
    ),
  );

/**
 * The neck reaches down to y 174, below the cape's upper edge, so no gap shows between them.
 */
export const drawLumariNeck = () =>
  path(NECK, { fill: lumariColours.skin }) +
  group({ clip: NECK }, path('M-50 60H60V98C36 128 -8 136 -50 126Z', { fill: lumariColours.skinShade }));

/**
 * The gold line is 13 wide and centred on y 276 in the middle, so it reaches 282.5; the clip cuts
 * it off at the hem, at 280.
 */
export const drawLumariCape = () =>
  group(
    {},
    path(CAPE, { fill: lumariColours.cape }),
    group(
      { clip: CAPE },
      path('M-44 140C-66 190 -70 240 -58 300L-140 300L-140 140Z', { fill: lumariColours.capeShade }),
      path('M-140 245C-92 269 -46 276 0 276C46 276 92 269 140 243', {
        fill: 'none',
        stroke: lumariColours.gold,
        strokeWidth: 13,
      }),
    ),
  );

export const drawLumariRibbonBow = () =>
  group(
    {},
    path(
      'M-6 166C-18 186 -24 210 -38 232L-18 226L-8 238C-2 212 0 188 0 166ZM-2 166C10 186 18 210 30 230L12 226L2 238C-4 212 -6 188 -6 166Z',
      {
        fill: lumariColours.creamShade,
      },
    ),
    path('M-3 163C-24 136 -60 134 -58 160C-60 188 -24 188 -3 167C18 188 54 188 52 160C54 134 18 136 -3 163Z', {
      fill: lumariColours.cream,
    }),
    path(circle(-3, 164, 12), { fill: lumariColours.gold }),
  );
