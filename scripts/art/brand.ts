/*
 * Draws the logo, the icons and the lettering of the application as SVG text. The word is never
 * painted directly: its white letters serve as a mask over a rectangle with a gradient, so the
 * colours run across the whole word instead of starting again in each letter. The rectangle must
 * therefore cover all of the lettering, or letters are cut off.
 */
import { brandColours } from '../../art/lib/colour';
import { drawLettering } from '../../art/lib/letters';
import { drawLogo } from '../../art/lib/logo';
import { box } from '../../art/lib/path';
import {
  gradientFillBetween,
  group,
  linearGradientFill,
  path,
  place,
  radialGradientFill,
  stop,
  wrapInSvg,
} from '../../art/lib/svg';

const name = 'VESKARA';

export function drawWordmark(): string {
  const { drawing, width } = drawLettering(name, '#FFFFFF');
  // Fits the word to a width of 200, which leaves 8 on both sides of the 216 wide canvas whatever
  // the lettering measures.
  const scale = 200 / width;
  const word = place(drawing, { x: 8, y: 36 - 17 * scale, scale });
  const lit = path(box(0, 0, 216, 72), {
    fill: gradientFillBetween(['#FFFFFF', brandColours.lilac, '#E9A6D8', brandColours.rose], 8, 14, 208, 60),
    mask: word,
  });
  // The same word in other colours, blurred, has to be painted before `lit` to shine out from
  // behind it.
  const halo = group(
    { blur: 4.5, opacity: 0.55 },
    path(box(0, 0, 216, 72), {
      fill: gradientFillBetween([brandColours.violet, brandColours.magenta], 0, 0, 216, 0),
      mask: word,
    }),
  );
  return wrapInSvg(216, 72, halo, lit);
}

/**
 * The centre of the glow lies at 0.4 of the height, a little above the middle. All measures follow
 * `size`, so the look stays the same at any size.
 */
const ground = (size: number) =>
  path(box(0, 0, size, size), { fill: linearGradientFill(['#3A1F7C', '#1F1244', '#120A28'], 75) }) +
  path(box(0, 0, size, size), {
    fill: radialGradientFill(
      [stop(0, '#8B45EE', 0.75), stop(0.55, '#5A1FB0', 0.3), stop(1, '#5A1FB0', 0)],
      size / 2,
      size * 0.4,
      size * 0.56,
    ),
  });

export const drawAppIcon = () => wrapInSvg(100, 100, ground(100), place(drawLogo(), { x: 6, y: 5, scale: 0.88 }));

/** Launchers crop the outer third of this icon. */
export const drawLauncherIcon = () => wrapInSvg(100, 100, place(drawLogo(), { x: 21, y: 20, scale: 0.58 }));
/**
 * Holds the ground that `drawLauncherIcon` leaves out.
 */
export const drawLauncherBackground = () => wrapInSvg(100, 100, ground(100));

export const drawSplashLogo = () => wrapInSvg(100, 100, drawLogo());

export function drawSignInLogo(): string {
  const { drawing, width } = drawLettering(name, '#FFFFFF');
  const scale = 0.62;
  // Centres the word: a width of 200 shrinks to 124, so it starts at (180 - 124) / 2 = 28.
  const word = place(drawing, { x: (180 - width * scale) / 2, y: 94, scale });
  return wrapInSvg(
    180,
    130,
    place(drawLogo(), { x: 50, y: 4, scale: 0.8 }),
    path(box(0, 88, 180, 40), {
      fill: gradientFillBetween(['#FFFFFF', brandColours.lilac, brandColours.rose], 30, 90, 150, 122),
      mask: word,
    }),
  );
}

export function drawLogoWithWordmark(): string {
  const { drawing, width } = drawLettering(name, '#FFFFFF');
  const scale = 0.92;
  const word = place(drawing, { x: 62, y: 16, scale });
  // The canvas grows with the word: a width of 200 gives 62 + 184 + 6 = 252. Rounding up keeps the
  // end from being cut.
  const all = Math.ceil(62 + width * scale + 6);
  return wrapInSvg(
    all,
    64,
    place(drawLogo({ glow: false }), { x: -4, y: -6, scale: 0.72 }),
    path(box(0, 0, all, 64), {
      fill: gradientFillBetween(['#FFFFFF', brandColours.lilac, brandColours.rose], 60, 16, all, 50),
      mask: word,
    }),
  );
}
