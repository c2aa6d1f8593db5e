/*
 * Prints drawings with flat shadows onto a canvas of linear light values. A drawing is split into
 * flat colours and a shadow picture, both are rendered, and the shadow tints the colours pixel by
 * pixel. The result can be cropped and bitten into before lay blends it into the canvas and
 * returns its coverage as a mask. Steps between rendering and blending change the pixel buffer in
 * place.
 */
import sharp from 'sharp';
import { lightDirection, splitIntoLightAndShadow } from '../bodies/lightAndShadow';
import { deepenColour, parseHexColour } from './colour';
import { type LightCanvas, lightToPixel, pixelToLight, renderPixels } from './light';

interface Press {
  looksLeft?: boolean;
  opacity?: number;
  /** Draws only what lies between these heights, in thousandths of the picture's width. */
  within?: readonly [top: number, foot: number];
}

const SHADE = 0.24;

/**
 * Shared by all prints. The key has 15 bits, so it holds 32768 entries at most.
 */
const shadowColours = new Map<number, readonly [number, number, number]>();

/**
 * Returns a factor per channel that turns a colour into its shadow. Colours that agree in the
 * upper five bits of each channel share one result, which saves a conversion for each pixel.
 */
function duskOf(red: number, green: number, blue: number) {
  const key = ((red >> 3) << 10) | ((green >> 3) << 5) | (blue >> 3);
  const known = shadowColours.get(key);
  if (known) return known;
  // Takes the middle of the group of eight values, so 200 becomes 204 and 0 becomes 4. This keeps
  // the result independent of which colour came first, and the division below never meets zero.
  const own = [red, green, blue].map(value => (value & 0xf8) | 4);
  // White areas get lighter shadows, or they would look grey.
  const shade = SHADE * (Math.min(...own) > 190 ? 0.56 : 1);
  const dark = parseHexColour(
    deepenColour(`#${own.map(value => value.toString(16).padStart(2, '0')).join('')}`, shade),
  );
  const left = own.map((value, c) => dark[c]! / value) as [number, number, number];
  shadowColours.set(key, left);
  return left;
}

export function renderFlatPrint(drawing: string, width: number, height: number, { looksLeft }: Press): Buffer {
  // The height is passed in thousandths of the width: 500 by 250 pixels gives 500.
  const { flat, dark } = splitIntoLightAndShadow(drawing, lightDirection(looksLeft), (height / width) * 1000);
  const [base, shade] = [renderPixels(flat, width, height), renderPixels(dark, width, height)];
  const out = Buffer.alloc(width * height * 4);
  for (let i = 0; i < out.length; i += 4) {
    const alpha = base[i + 3]!;
    if (!alpha) continue;
    // Opaque black in the shadow picture gives 1; white and empty pixels give 0.
    const isDark = (shade[i + 3]! - shade[i]!) / 255;
    // The rendered colours are multiplied by their alpha. Dividing it out first lets duskOf see
    // the true colour at soft edges too.
    for (let c = 0; c < 3; c++) out[i + c] = Math.min(255, (base[i + c]! * 255) / alpha);
    if (isDark > 0) {
      const left = duskOf(out[i]!, out[i + 1]!, out[i + 2]!);
      // Half a shadow applies half the change: a factor of 0.8 at 0.5 multiplies by 0.9.
      for (let c = 0; c < 3; c++) out[i + c] = Math.min(255, out[i + c]! * (1 + isDark * (left[c]! - 1)));
    }
    out[i + 3] = alpha;
  }
  return out;
}

export const FLAT_PRINT_SETTINGS = { grain: 0, saturation: 1, contrast: 1, vignette: 0 };

export const renderFlatPrintAsSharpImage = (drawing: string, width: number, height: number, how: Press) =>
  sharp(renderFlatPrint(drawing, width, height, how), { raw: { width, height, channels: 4 } });

const viewed = ({ view }: LightCanvas, drawing: string) =>
  view ? `<g transform="translate(${view.x} ${view.y}) scale(${view.size})">${drawing}</g>` : drawing;

/**
 * Bites come after the shading, so their pale rim stays flat.
 */
export const printOntoCanvas = (canvas: LightCanvas, drawing: string, how: Press, bites: readonly Bite[] = []) =>
  lay(canvas, without(printedOf(canvas, drawing, how), canvas, bites), how.opacity);

function printedOf(canvas: LightCanvas, drawing: string, how: Press) {
  const pixels = renderFlatPrint(viewed(canvas, drawing), canvas.width, canvas.height, how);
  return how.within ? cropped(pixels, canvas, how.within) : pixels;
}

interface Bite {
  x: number;
  y: number;
  r: number;
}

const FLESH = 16;

/**
 * Clears the rows above top and from foot downwards. The offsets are in bytes and limited to the
 * picture, so heights outside it clear nothing or everything.
 */
function cropped(pixels: Buffer, canvas: LightCanvas, [top, foot]: readonly [number, number]) {
  const { width, height } = canvas;
  const row = (y: number) => Math.max(0, Math.min(height, Math.round(pixelOf(canvas, 0, y)[1]))) * width * 4;
  return pixels.fill(0, 0, row(top)).fill(0, row(foot));
}

/**
 * Both axes scale with the width, because heights are measured in thousandths of it too.
 */
const pixelOf = ({ width, view: { x: dx, y: dy, size } = WHOLE }: LightCanvas, x: number, y: number) =>
  [((x * size + dx) * width) / 1000, ((y * size + dy) * width) / 1000] as const;
const WHOLE = { x: 0, y: 0, size: 1 };

function without(pixels: Buffer, canvas: LightCanvas, bites: readonly Bite[]) {
  const { width, height, view = WHOLE } = canvas;
  const unit = (width / 1000) * view.size;
  for (const { x, y, r } of bites) {
    const [[cx, cy], far] = [pixelOf(canvas, x, y), (r + FLESH) * unit];
    for (let row = Math.max(0, Math.ceil(cy - far)); row <= Math.min(height - 1, cy + far); row++)
      for (let column = Math.max(0, Math.ceil(cx - far)); column <= Math.min(width - 1, cx + far); column++) {
        // The distance to the edge of the bite is negative inside, where the pixel is cleared. The
        // ring outside it turns pale but keeps its alpha. Empty pixels are skipped, so the ring
        // does not spread beyond the drawing.
        const beyond = Math.hypot(column - cx, row - cy) - r * unit;
        const i = (row * width + column) * 4;
        if (beyond > FLESH * unit || !pixels[i + 3]) continue;
        if (beyond < 0) pixels[i + 3] = 0;
        else pixels.set(PALE, i);
      }
  }
  return pixels;
}
const PALE = [0xfb, 0xf0, 0xd0];

/**
 * Paints without shadows. The colours are divided by alpha first, because lay expects them
 * unmultiplied; the fallback of 1 covers empty pixels.
 */
export const paintOntoCanvas = (canvas: LightCanvas, drawing: string, opacity?: number) => {
  const pixels = renderPixels(viewed(canvas, drawing), canvas.width, canvas.height);
  for (let i = 0; i < pixels.length; i += 4)
    for (let c = 0; c < 3; c++) pixels[i + c] = Math.min(255, (pixels[i + c]! * 255) / (pixels[i + 3]! || 1));
  return lay(canvas, pixels, opacity);
};

/**
 * Blends pixels with four values each into canvas data with three. The mask holds coverage times
 * opacity and stays 0 where nothing was painted.
 */
function lay(canvas: LightCanvas, pixels: Buffer, opacity = 1) {
  const mask = new Float32Array(canvas.width * canvas.height);
  for (let i = 0; i < mask.length; i++) {
    const part = (pixels[i * 4 + 3]! / 255) * opacity;
    if (!part) continue;
    mask[i] = part;
    for (let c = 0; c < 3; c++) {
      const value = pixels[i * 4 + c]!;
      // Pixels are mixed by their sRGB values, because in linear light dark shapes get ragged edges in front of bright
      // ones.
      canvas.data[i * 3 + c] = pixelToLight(
        part < 1 ? lightToPixel(canvas.data[i * 3 + c]!) * (1 - part) + value * part : value,
      );
    }
  }
  return mask;
}
