/*
 * Paints the picture of one panel, without its lettering or frame. `drawPanel` starts from the
 * background and stacks layers on it: dots, weather, rays, a single thing and then the people.
 * Head positions are computed once there and passed on, so rays, background pattern and figures
 * share the same centre. The order of the layers decides what covers what.
 */
import sharp from 'sharp';
import { drawPlacedPortrait } from '../../../art/covers/posters/figure';
import type { Face } from '../../../art/heads/face';
import { renderFlatPrintAsSharpImage } from '../../../art/lib/flatPrint';
import { dice } from '../../../art/lib/light';
import { drawListenerFromBehind } from './listenerFromBehind';
import { drawPanelBackground, drawWeatherAndLight } from './panelBackground';
import { type HeadPosition, placeHeadsInPanel } from './panelComposition';
import type { ComicShot, ShotPerson } from './shot';
import { drawSingleThing } from './singleThing';

export async function drawPanel(shot: ComicShot, width: number, height: number, seed: number): Promise<Buffer> {
  const { people, isLoud, detail = 1, thing } = shot;
  // These match the heads that the texts were placed around only if `shot` is the one returned by
  // `composePanel`, which carries the chosen `near`, and the panel size is the same.
  const heads = placeHeadsInPanel(shot, width, height);
  const layers: sharp.OverlayOptions[] = [{ input: dots(width, height), blend: 'multiply' }];
  if (shot.ground === 'place') layers.push(...drawWeatherAndLight(shot, width, height, seed));
  if (isLoud && heads[0]) layers.push({ input: rays(width, height, heads[0], seed), blend: 'screen' });
  if (thing) layers.push({ input: await drawSingleThing(thing, width, height) });
  // People are painted from last to first, so the first person ends up in front. The index is kept
  // because `heads` has one entry per person in the original order.
  for (const [i, person] of [...people.entries()].reverse()) {
    const head = heads[i]!;
    if (person.isPlayer) layers.push({ input: drawListenerFromBehind(head, shot, width, height) });
    else if (person.face)
      layers.push({ input: await drawPanelPerson(person, width, height, head, partOf(width, height) * detail) });
    else if (person.picture) layers.push(await pasteCutOutPicture(person.picture, width, height, head));
  }
  return sharp(await drawPanelBackground(shot, width, height, seed, heads))
    .composite(layers)
    .png({ compressionLevel: 1 })
    .toBuffer();
}

/**
 * Multiplying by white changes nothing, so the white gradient hides the dots in the top 35% of the
 * panel and lets them come through gradually towards the bottom.
 */
const dots = (width: number, height: number) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><pattern id="d" width="9" height="9" patternUnits="userSpaceOnUse" patternTransform="rotate(38)"><rect width="9" height="9" fill="#fff"/><circle cx="4.5" cy="4.5" r="1.7" fill="#9A90B0"/></pattern><linearGradient id="g" x2="0" y2="1"><stop offset="0.35" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#d)"/><rect width="100%" height="100%" fill="url(#g)"/></svg>`,
  );

/**
 * Draws 70 thin wedges around the head. They begin 0.95 to 1.45 head sizes from its middle, which
 * leaves the face free, and run as far as the panel's diagonal to get past the edges.
 */
function rays(width: number, height: number, { x, y, size }: HeadPosition, seed: number) {
  const random = dice(seed + 11);
  const far = Math.hypot(width, height);
  let lines = '';
  for (let i = 0; i < 70; i++) {
    const angle = (i / 70) * Math.PI * 2 + random() * 0.06;
    const near = size * (0.95 + random() * 0.5);
    const wide = 0.006 + random() * 0.016;
    const at = (turn: number, reach: number) => `${x + Math.cos(turn) * reach} ${y + Math.sin(turn) * reach}`;
    lines += `M${at(angle, near)}L${at(angle - wide, far)}L${at(angle + wide, far)}Z`;
  }
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><path d="${lines}" fill="#fff" fill-opacity="0.55"/></svg>`,
  );
}

/** Larger pictures are drawn with this many pixels and then enlarged. */
const MAX_PIXELS = 450_000;
/**
 * Gives the factor for each side, hence the square root: 900 by 1000 pixels give about 0.71, so
 * 636 by 707 are drawn. Panels below the limit get 1.
 */
const partOf = (width: number, height: number) => Math.min(1, Math.sqrt(MAX_PIXELS / (width * height)));

/**
 * Requires `person.face`, which `drawPanel` checks before the call. The result has the full panel
 * size whatever `part` is, so it can be laid on the panel without an offset.
 */
export async function drawPanelPerson(
  { face, name, mood, look }: ShotPerson,
  width: number,
  height: number,
  { x, y, size, looksLeft, isTight }: HeadPosition,
  part: number,
  miming?: Face['miming'],
) {
  // The drawing measures in thousandths of the panel width, vertically too: in a panel 300 wide,
  // an `x` of 150 becomes 500.
  const at = [x, y, size].map(one => (one / width) * 1000) as [number, number, number];
  const drawing = drawPlacedPortrait({ face: { ...face!, miming }, name, mood, look, at, looksLeft, isStill: isTight });
  const cut = renderFlatPrintAsSharpImage(drawing, Math.round(width * part), Math.round(height * part), { looksLeft });
  if (part === 1) return cut.png({ compressionLevel: 1 }).toBuffer();
  const small = await cut.png({ compressionLevel: 1 }).toBuffer();
  // Rounding both sides can change the proportions slightly, so `fill` stretches to the exact
  // panel size.
  return sharp(small).resize(width, height, { fit: 'fill' }).png({ compressionLevel: 1 }).toBuffer();
}

/**
 * Stands a picture on the bottom edge, centred on the head but pushed inside the panel. A head
 * size of 100 gives 220 by 330 pixels with an alpha channel and 170 by 255 without. Both sides are
 * capped at the panel size because `sharp` refuses an overlay larger than its base.
 */
export async function pasteCutOutPicture(
  file: string,
  width: number,
  height: number,
  { x, size }: HeadPosition,
): Promise<sharp.OverlayOptions> {
  const { hasAlpha } = await sharp(file).metadata();
  const w = Math.min(width, Math.round(size * (hasAlpha ? 2.2 : 1.7)));
  const h = Math.min(height, Math.round(w * 1.5));
  const input = await sharp(file).resize(w, h, { fit: 'cover', position: 'top' }).png().toBuffer();
  return { input, left: Math.round(Math.max(0, Math.min(width - w, x - w / 2))), top: height - h };
}
