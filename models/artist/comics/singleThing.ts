/*
 * Draws the first thing that a text mentions, or a letter if there is none, enlarged and slightly
 * tilted on an otherwise empty panel, and returns it as a PNG.
 */
import { renderFlatPrintAsSharpImage } from '../../../art/lib/flatPrint';
import { drawThing, measureThing } from '../../../art/things/drawThing';
import { read } from '../reading';

const SHARE_OF_PANEL = 0.62;
const MIDDLE = 0.6;

export async function drawSingleThing(text: string, width: number, height: number) {
  const [thing = { name: 'letter' as const }] = read(text).things;
  const box = measureThing(thing);
  // The drawing is 1000 units wide whatever the pixel width. For a panel of 500 by 400 and a thing
  // of 100 by 100, the height allows 248 pixels, so the scale is 2.48 * 1000 / 500 = 4.96.
  const scale =
    ((Math.min(height * SHARE_OF_PANEL, width * 0.7) / Math.max(box.height, box.width * 0.8)) * 1000) / width;
  const [x, y] = [500, ((height * MIDDLE) / width) * 1000];
  // Transforms apply from right to left: the thing is centred on the origin first, so that it is
  // scaled and turned around its own middle.
  const place = `translate(${x} ${y}) rotate(-6) scale(${scale}) translate(${-(box.x + box.width / 2)} ${-(box.y + box.height / 2)})`;
  return renderFlatPrintAsSharpImage(`<g transform="${place}">${drawThing(thing)}</g>`, width, height, {})
    .png({ compressionLevel: 1 })
    .toBuffer();
}
