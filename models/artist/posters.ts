/*
 * Adds two flat layers to a poster: a patterned background, and a figure seen from behind at the
 * lower edge. Both are built as SVG groups in a space 1000 units wide and `depth * 1000` high,
 * then handed to `paintOntoCanvas`. The seed chooses the pattern and the side of the figure, so
 * equal input gives equal choices. The figure takes its colours from what the canvas already
 * holds, so it has to be painted after the picture behind it.
 */
import { pickStoryPalette } from '../../art/covers/palettes';
import { drawSilhouetteFromBehind } from '../../art/covers/posters/silhouetteFromBehind';
import type { Face } from '../../art/heads/face';
import { mix } from '../../art/lib/colour';
import { paintOntoCanvas } from '../../art/lib/flatPrint';
import { type LightCanvas, lightToPixel } from '../../art/lib/light';
import { chooseBackgroundColours } from '../../art/places/portraitBackgroundColours';
import {
  drawDiscBackground,
  drawDotsBackground,
  drawRaysBackground,
  drawRingsBackground,
  drawStripesBackground,
  drawTwoColourBackground,
} from '../../art/places/portraitBackgrounds';

/**
 * The seed picks an entry by remainder: with these eight, seed 10 gives index 2, the disc of 360.
 * Adding, removing or moving an entry therefore changes the background of existing seeds. Seeds
 * must be whole and not negative, or the index finds no entry.
 */
const GROUNDS = [
  drawDiscBackground(430),
  drawRaysBackground,
  drawDiscBackground(360),
  drawDotsBackground,
  drawRingsBackground,
  drawDiscBackground(470),
  drawTwoColourBackground(260),
  drawStripesBackground(24),
];

export function paintPosterBackground(canvas: LightCanvas, seed: number, face: Face, accent?: string) {
  // An empty accent counts as none. With an accent, all three tones derive from that one colour
  // and the face plays no part.
  const tones = accent
    ? { ground: accent, tone: mix(accent, '#FFFFFF', 0.12), mark: mix(accent, '#FFF2D8', 0.5) }
    : chooseBackgroundColours(pickStoryPalette(seed), face);
  // Tall canvases enlarge the drawing: depth 2 gives 2000 / 1667, about 1.2. Depth 1 would give
  // 0.6 and is raised to 1, so the drawing does not get narrower than the canvas.
  const size = Math.max(1, (canvas.depth * 1000) / 1667);
  // Transforms apply from right to left, so the scaling happens around x = 500 and the middle
  // stays in the middle. On canvases wider than high the drawing also moves up by 200; the scale
  // is 1 there.
  const place = `translate(500 0) scale(${size}) translate(-500 ${canvas.depth < 1 ? -200 : 0})`;
  paintOntoCanvas(canvas, `<g transform="${place}">${GROUNDS[seed % GROUNDS.length]!(tones)}</g>`);
}

export function paintViewerFromBehind(canvas: LightCanvas, seed: number) {
  // Both tones are read before anything is painted, from the upper half and the lowest 40 percent,
  // so the figure does not colour itself.
  const [sky, floor] = [toneOf(canvas, 0, 0.5), toneOf(canvas, 0.6, 1)];
  // Even seeds put the figure on the left at 330 and light its right side, towards the middle; odd
  // seeds mirror this at 670.
  const isLeft = seed % 2 === 0;
  const drawing = drawSilhouetteFromBehind({
    shadow: mix(floor, '#07040D', 0.5),
    glow: mix(sky, '#FFE8C0', 0.5),
    coat: floor,
    isLitLeft: !isLeft,
  });
  // Depth 1 gives 0.3 / 0.72, about 0.42, and a top offset of 1000 - 520 * 0.42, about 783. The
  // offset puts y = 520 of the drawing on the lower edge at any size. From a depth of about 1.67
  // the cap of 0.5 stops the growth.
  const size = Math.min(0.5, canvas.depth * 0.3) / 0.72;
  paintOntoCanvas(
    canvas,
    `<g transform="translate(${isLeft ? 330 : 670} ${canvas.depth * 1000 - 520 * size}) scale(${size})">${drawing}</g>`,
  );
}

/**
 * Averages a horizontal strip, given as fractions of the height, into a hex colour. It samples one
 * pixel in 17, after converting each value with `lightToPixel`, so the mean is one of pixel values
 * and not of light.
 */
function toneOf({ data, width, height }: LightCanvas, from: number, to: number) {
  // Rounding to whole rows comes before multiplying by the row length, so the sampling starts on
  // the first channel of a pixel.
  const [start, end] = [from, to].map(part => Math.floor(part * height) * width * 3) as [number, number];
  const sums = [0, 0, 0];
  for (let i = start; i < end; i += 3 * 17) for (let c = 0; c < 3; c++) sums[c]! += lightToPixel(data[i + c]!);
  // Rounded up to equal the number of loop steps: 15000 values in steps of 51 are 295 samples. The
  // strip must contain at least one row, as this is the divisor.
  const count = Math.ceil((end - start) / (3 * 17));
  return `#${sums
    .map(sum =>
      Math.round(sum / count)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}
