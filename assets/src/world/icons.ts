import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

/** Signs of the language models: one glyph in light on a dark tile. */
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
    '<path d="M16 58C30 30 54 24 68 32L86 30L74 42C74 62 56 72 40 70L18 82L28 66C22 66 18 62 16 58Z"/>',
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
  const [from, to, glyph] = glyphs[name]!;
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><radialGradient id="b" cy=".25"><stop stop-color="#3A2A66"/><stop offset="1" stop-color="#140E2A"/></radialGradient><filter id="f"><feDropShadow dx="0" dy="0" stdDeviation="5" flood-color="${from}" flood-opacity=".8"/></filter></defs><rect width="100" height="100" rx="24" fill="url(#b)"/><g fill="url(#g)" filter="url(#f)">${glyph}</g></svg>`;
  return sharp(new Resvg(drawing, { fitTo: { mode: 'width', value: 128 } }).render().asPng())
    .webp({ quality: 88, effort: 6 })
    .toBuffer();
}
