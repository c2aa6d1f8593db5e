/*
 * Turns small tables of SVG fragments into square WebP images, one set for icons and one for
 * gifts. Each entry holds two gradient colours and a fragment drawn in a 100 by 100 space. The
 * drawing function wraps the fragment in a full SVG document, Resvg rasterises it and sharp
 * compresses the result. The exported name lists come from the table keys, so they follow when an
 * entry is added.
 */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

/**
 * These paths carry no fill of their own and take the gradient from the group around them. In
 * `cartographer`, `evenodd` turns the inner panel into a hole, which shows the dark tile behind
 * it.
 */
const glyphs: Record<string, [from: string, to: string, glyph: string]> = {
  candle: [
    '#FFC46A',
    '#E0703A',
    '<path d="M50 14C60 28 66 36 62 46C59 53 41 53 38 46C34 36 44 30 50 14ZM42 58h16v26H42Z"/>',
  ],
  tallow: [
    '#FFE2A0',
    '#B8862A',
    '<path d="M50 20a16 16 0 0 1 9 29v9H41v-9a16 16 0 0 1 9 -29ZM41 63h18v6H41ZM43 74h14v6H43Z"/>',
  ],
  wayfarer: ['#8AE0FF', '#3A6AE0', '<path d="M50 14L58 42L86 50L58 58L50 86L42 58L14 50L42 42Z"/>'],
  magpie: [
    '#C8D2F2',
    '#4A5A9A',
    '<path d="M14 32L32 24C40 16 54 18 60 30C74 33 82 44 84 57L94 76L76 67C66 75 51 75 41 67L45 84H38L31 62C23 52 25 41 30 36Z"/>',
  ],
  bell: [
    '#B8A0D8',
    '#4A2A6A',
    '<path d="M50 16C66 16 70 32 70 46C70 60 76 64 78 70H22C24 64 30 60 30 46C30 32 34 16 50 16ZM42 75h16a8 8 0 0 1 -16 0Z"/>',
  ],
  moons: [
    '#F2C8FF',
    '#8A3AE0',
    '<path fill-rule="evenodd" d="M60 16A36 36 0 1 0 84 62A30 30 0 1 1 60 16ZM72 24L75 33L84 36L75 39L72 48L69 39L60 36L69 33Z"/>',
  ],
  cartographer: [
    '#A8F2C8',
    '#1F7A6A',
    '<path d="M16 26L38 18L62 28L84 20V74L62 82L38 72L16 80ZM38 26V64L62 74V36Z" fill-rule="evenodd"/>',
  ],
};

export const iconNames = Object.keys(glyphs);

export function icon(name: string): Promise<Buffer> {
  // A name without an entry throws right here instead of giving a rejected promise, because the
  // function is not async.
  const [from, to, glyph] = glyphs[name]!;
  // The shadow has no offset, so it spreads evenly as a glow in the first colour. `cy` puts the
  // brightest spot of the tile above its middle.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><radialGradient id="b" cy=".25"><stop stop-color="#3A2A66"/><stop offset="1" stop-color="#140E2A"/></radialGradient><filter id="f"><feDropShadow dx="0" dy="0" stdDeviation="3" flood-color="${from}" flood-opacity=".6"/></filter></defs><rect width="100" height="100" rx="24" fill="url(#b)"/><g fill="url(#g)" filter="url(#f)">${glyph}</g></svg>`;
  // The viewBox is square, so fitting the width to 128 gives 128 by 128 pixels. PNG in between is
  // lossless, which leaves the WebP step as the one that costs detail.
  return sharp(new Resvg(drawing, { fitTo: { mode: 'width', value: 128 } }).render().asPng())
    .webp({ quality: 88, effort: 6 })
    .toBuffer();
}

/**
 * A shape without `fill` inherits the gradient and a shape with one overrides it. The group sets
 * no stroke, so the handle of `tea` has to name `url(#g)` itself, which ties these drawings to
 * that id. `candle` is a key in both tables with different drawings, so a name means something
 * only together with its table.
 */
const gifts: Record<string, [from: string, to: string, drawing: string]> = {
  tea: [
    '#FFE8C8',
    '#C8784A',
    '<path d="M20 44H70V62C70 76 60 84 45 84S20 76 20 62Z"/><path d="M70 50H78A10 10 0 0 1 78 72H68" fill="none" stroke="url(#g)" stroke-width="6"/><path d="M34 36C28 28 40 24 34 14M52 36C46 28 58 24 52 14" fill="none" stroke="#FFF4E0" stroke-width="4" stroke-linecap="round" opacity=".8"/><ellipse cx="45" cy="45" rx="22" ry="5" fill="#6A2E1A"/>',
  ],
  candle: [
    '#FFF2C8',
    '#E0903A',
    '<path d="M38 46H62V84H38Z"/><path d="M50 10C60 24 62 32 57 39C53 43 47 43 43 39C38 32 40 24 50 10Z" fill="#FFD24A"/><path d="M38 52C44 58 46 50 50 56S58 52 62 56V46H38Z" fill="#FFFBEA"/><ellipse cx="50" cy="86" rx="24" ry="5" fill="#8A4A2A"/>',
  ],
  rose: [
    '#FF9AC0',
    '#B0144E',
    '<path d="M50 56C52 68 50 80 46 92" fill="none" stroke="#3A9A5A" stroke-width="5" stroke-linecap="round"/><path d="M49 74C60 66 68 68 72 74C64 80 56 80 49 74Z" fill="#3A9A5A"/><path d="M50 12C66 12 78 22 76 38C74 52 62 60 50 60S26 52 24 38C22 22 34 12 50 12Z"/><path d="M34 30C44 20 60 22 64 32C66 42 54 46 48 40C44 36 50 30 55 33M28 38C34 52 60 56 72 38" fill="none" stroke="#6A0A30" stroke-width="3.5" stroke-linecap="round" opacity=".7"/>',
  ],
  quill: [
    '#E8DCFF',
    '#7A4AE0',
    '<path d="M82 12C50 14 30 36 26 66L20 88L28 72C60 70 82 46 82 12Z"/><path d="M24 80C40 50 56 34 74 22" fill="none" stroke="#3A1A7A" stroke-width="3" opacity=".7"/>',
  ],
  key: [
    '#FFE9A0',
    '#C8862A',
    '<path fill-rule="evenodd" d="M32 14a20 20 0 0 1 17 30L80 75L72 83L66 77L59 84L51 76L58 69L42 52A20 20 0 1 1 32 14ZM32 25a9 9 0 1 0 0 18a9 9 0 0 0 0 -18Z"/>',
  ],
  lantern: [
    '#FFD98A',
    '#D0602A',
    '<path d="M36 30H64L70 74H30Z" fill="#FFE9B0"/><path d="M50 40C58 50 58 58 50 64C42 58 42 50 50 40Z" fill="#FF8A2A"/><path fill-rule="evenodd" d="M32 24H68V31H32ZM28 73H72V82H28ZZM50 8A14 14 0 0 1 64 22H58A8 8 0 0 0 42 22H36A14 14 0 0 1 50 8Z" fill="#7A3A22"/>',
  ],
  moon: [
    '#F8F0FF',
    '#9A7AF2',
    '<path d="M62 14A38 38 0 1 0 86 64A32 32 0 1 1 62 14Z"/><circle cx="36" cy="46" r="5" fill="#7A5AD0" opacity=".5"/><circle cx="46" cy="70" r="7" fill="#7A5AD0" opacity=".4"/>',
  ],
  egg: [
    '#A8F2C0',
    '#1F7A5A',
    '<path d="M50 8C70 8 82 40 82 58C82 78 68 90 50 90S18 78 18 58C18 40 30 8 50 8Z"/><path d="M26 44L38 52L48 40L60 54L74 42M22 62L34 70L46 60L58 72L70 62L78 68" fill="none" stroke="#0C4A3A" stroke-width="4" stroke-linejoin="round" opacity=".6"/>',
  ],
  crown: [
    '#FFF0A8',
    '#E09A1F',
    '<path d="M14 30L32 50L50 16L68 50L86 30L78 82H22Z"/><circle cx="50" cy="64" r="7" fill="#E0306A"/><circle cx="32" cy="66" r="5" fill="#3AA0E0"/><circle cx="68" cy="66" r="5" fill="#3AA0E0"/>',
  ],
};

export const giftNames = Object.keys(gifts);

export function drawGiftPicture(name: string): Promise<Buffer> {
  const [from, to, drawing] = gifts[name]!;
  // The filter region reaches 20% beyond the drawing on each side, more than the default 10%, to
  // leave room for the blurred shadow. The backdrop fades to nothing at the rim of its circle, so
  // the corners of a gift stay transparent.
  const text = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs><linearGradient id="g" x1="0" y1="0" x2=".7" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><radialGradient id="a"><stop stop-color="${from}" stop-opacity=".55"/><stop offset="1" stop-color="${to}" stop-opacity="0"/></radialGradient><filter id="f" x="-20%" y="-20%" width="140%" height="140%"><feDropShadow dx="0" dy="2" stdDeviation="2.2" flood-color="#12081F" flood-opacity=".8"/></filter></defs><circle cx="50" cy="50" r="50" fill="url(#a)"/><g fill="url(#g)" filter="url(#f)">${drawing}</g></svg>`;
  return sharp(new Resvg(text, { fitTo: { mode: 'width', value: 192 } }).render().asPng())
    .webp({ quality: 88, effort: 6 })
    .toBuffer();
}
