/*
 * Paints what lies behind the people of a panel, and the weather and tint that go over it.
 * `drawPanelBackground` picks one of three kinds: a glow built from the lighting colours, a
 * pattern in the colours of the place, or a crop of the place picture itself.
 * `drawWeatherAndLight` is separate and returns layers for the caller to composite. Random choices
 * come from `seed`, with a different offset for the crop and the weather, so the same panel can be
 * drawn again.
 */
import sharp from 'sharp';
import { colourDifference, mix } from '../../../art/lib/colour';
import { dice, renderPixels } from '../../../art/lib/light';
import { chooseBackgroundColours } from '../../../art/places/portraitBackgroundColours';
import {
  drawDotsBackground,
  drawRaysBackground,
  drawRingsBackground,
  drawStripesBackground,
  type PortraitBackground,
} from '../../../art/places/portraitBackgrounds';
import type { TimeOfDayName } from '../../../art/places/scenes/sceneSky';
import type { HeadPosition } from './panelComposition';
import type { ComicShot, ShotLighting } from './shot';

export async function drawPanelBackground(
  shot: ComicShot,
  width: number,
  height: number,
  seed: number,
  [head]: readonly HeadPosition[] = [],
) {
  const { place, lit, ground } = shot;
  // Without a place picture the glow is the fallback for every `ground`. The two functions below
  // therefore rely on `place` being set.
  if (ground === 'blaze' || !place)
    return sharp(blaze(lit, width, height))
      .png({ compressionLevel: 1 })
      .toBuffer();
  if (ground === 'plain') return patterned(shot, width, height, seed, head);
  return placed(shot, width, height, seed);
}

/**
 * The seed modulo 4 picks the pattern, so panels with consecutive seeds get different ones: seed 1
 * gives dots and seed 2 rings.
 */
const GROUNDS: readonly PortraitBackground[] = [
  drawRaysBackground,
  drawDotsBackground,
  drawRingsBackground,
  drawStripesBackground(24),
];

async function patterned(
  { place, palette, people }: ComicShot,
  width: number,
  height: number,
  seed: number,
  head?: HeadPosition,
) {
  const { face } = people[0] ?? {};
  const tones = chooseBackgroundColours(palette ?? (await findMainColours(place!)), face);
  const scale = Math.max(width / 700, height / 900);
  const [x, y] = head ? [head.x, head.y] : [width / 2, height / 2];
  // Read the transform from right to left: the pattern's point (500, 610) moves to the origin, is
  // enlarged, is set on the head in panel pixels, and is then converted to units of 1000 across
  // the panel. Without a head the panel's middle is used.
  const drawing = `<g transform="scale(${1000 / width}) translate(${x} ${y}) scale(${scale}) translate(-500 -610)">${GROUNDS[seed % GROUNDS.length]!(tones)}</g>`;
  // Fills the area with the ground colour first, so no gap shows where the pattern, shifted to the
  // head, does not reach.
  const base = `<path d="M0 0H1000V3000H0Z" fill="${tones.ground}"/>`;
  return sharp(renderPixels(base + drawing, width, height), { raw: { width, height, channels: 4 } })
    .removeAlpha()
    .png({ compressionLevel: 1 })
    .toBuffer();
}

const COLOURS = 5;

/**
 * Picks five colours that lie far apart. The picture shrinks to 144 pixels, and each round adds
 * the pixel whose nearest colour already found is farthest away. A picture of one colour adds
 * duplicates, but the list still grows each round, so the loop ends.
 */
async function findMainColours(file: string): Promise<string[]> {
  // Alpha is removed and the colour space set to sRGB so that each pixel has exactly three bytes,
  // which the slicing below depends on.
  const pixels = await sharp(file)
    .flatten()
    .toColourspace('srgb')
    .removeAlpha()
    .resize(12, 12, { fit: 'fill' })
    .raw()
    .toBuffer();
  const all = Array.from(
    { length: pixels.length / 3 },
    (_, i) => `#${pixels.subarray(i * 3, i * 3 + 3).toString('hex')}`,
  );
  const found = [all[60]!, '#FFF4DC'];
  while (found.length < COLOURS) {
    const apart = (one: string) => Math.min(...found.map(other => colourDifference(one, other)));
    found.push(all.reduce((best, one) => (apart(one) > apart(best) ? one : best)));
  }
  return found;
}

/**
 * Cuts a piece with the proportions of the panel out of the place picture and enlarges or shrinks
 * it to fit. With someone other than the player in view, the crop is closer and gets a veil of the
 * light colours, which mutes it behind the figure.
 */
async function placed(
  { place, people, lit, glimpse = 0, view }: ComicShot,
  width: number,
  height: number,
  seed: number,
) {
  const isBehind = people.some(one => !one.isPlayer);
  const near = isBehind ? 0.66 : [1, 0.5, 0.66, 0.4][glimpse % 4]!;
  const { width: wide = width, height: high = height } = await sharp(place).metadata();
  // The smaller ratio gives the largest crop that fits, and `near` narrows it. A 1200 by 800
  // picture, a 400 by 400 panel and a `glimpse` of 1 give 2 * 0.5 = 1, so 400 by 400 pixels are
  // cut, at left 680 and top 248.
  const scale = Math.min(wide / width, high / height) * near;
  // At least one pixel must remain on each side, as `sharp` cannot extract an empty area from a
  // tiny picture.
  const seen = { width: Math.max(1, Math.floor(width * scale)), height: Math.max(1, Math.floor(height * scale)) };
  const random = dice(seed + 3);
  const [across, down] = isBehind || view === 'back' ? [random(), EYES] : SPOTS[glimpse % SPOTS.length]!;
  const picture = sharp(place)
    .extract({
      ...seen,
      left: Math.floor((wide - seen.width) * across),
      top: Math.floor((high - seen.height) * down),
    })
    .resize(width, height, { fit: 'fill', kernel: 'cubic' })
    .modulate({ saturation: 1.1 });
  const veil = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="${mix(lit.shadow, lit.tone ?? lit.key, 0.2)}" fill-opacity="0.42"/></svg>`;
  return picture
    .composite(isBehind ? [{ input: Buffer.from(veil) }] : [])
    .png({ compressionLevel: 1 })
    .toBuffer();
}

/**
 * Shares of the spare width and height to skip, where 0 is the left or top and 1 the right or
 * bottom. `glimpse` moves through them in step with the zoom factors, so repeated views of an
 * empty place differ.
 */
const SPOTS = [
  [0.5, 0.3],
  [0.85, 0.62],
  [0.1, 0.34],
  [0.4, 0.8],
] as const;

/**
 * Share of the spare height skipped above the crop when someone stands in front or the view is
 * `back`.
 */
const EYES = 0.3;

function blaze({ key, tone = key, shadow }: ShotLighting, width: number, height: number) {
  const glow = opposite(tone);
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><radialGradient id="b" r="0.75"><stop offset="0" stop-color="#FFF6E0"/><stop offset="0.45" stop-color="${glow}"/><stop offset="1" stop-color="${shadow}"/></radialGradient></defs><rect width="100%" height="100%" fill="url(#b)"/></svg>`,
  );
}

/**
 * Turns a colour into a vivid one of the opposite hue. It needs six hex digits: `#FFF0DC` has hue
 * 34, so the result is hue 214. Of the 540 degrees added, 180 flip the hue and 360 keep a negative
 * one above zero. For greys `span` becomes 1, which avoids dividing by zero and gives hue 180.
 */
function opposite(hex: string) {
  const [r, g, b] = [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255) as [number, number, number];
  const [high, low] = [Math.max(r, g, b), Math.min(r, g, b)];
  const span = high - low || 1;
  const turn = high === r ? (g - b) / span : high === g ? 2 + (b - r) / span : 4 + (r - g) / span;
  return `hsl(${Math.round((turn * 60 + 540) % 360)}, 88%, 62%)`;
}

/**
 * Hours without an entry get no tint layer.
 */
const TINTS: Partial<Record<TimeOfDayName, string>> = {
  dawn: '#FFD6CC',
  dusk: '#FFB48E',
  night: '#8C9CE8',
  grey: '#B8C4D4',
};

export function drawWeatherAndLight(
  { hour, weather }: ComicShot,
  width: number,
  height: number,
  seed: number,
): sharp.OverlayOptions[] {
  const random = dice(seed + 31);
  const drawn = (inner: string) =>
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${inner}</svg>`);
  // Squaring the third number makes low values more frequent (0.5 becomes 0.25), so small, distant
  // drops and flakes outnumber the large ones.
  const many = (count: number, draw: (x: number, y: number, near: number) => string) =>
    Array.from({ length: count }, () => draw(random() * width, random() * height, random() ** 2)).join('');
  const tint = hour && TINTS[hour];
  const layers: sharp.OverlayOptions[] = tint
    ? [{ input: drawn(`<rect width="100%" height="100%" fill="${tint}"/>`), blend: 'multiply' }]
    : [];
  if (weather === 'rain') {
    // A drop slants to the left and grows with `near`, from 6 across and 40 down to 18 across and
    // 110 down.
    const drop = (x: number, y: number, near: number) => `M${x} ${y}l${-6 - near * 12} ${40 + near * 70}`;
    const lines = `<path d="${many(110, drop)}" stroke="#E6F0FF" stroke-opacity="0.55" stroke-width="2.2" fill="none"/>`;
    layers.push({ input: drawn(lines) });
  } else if (weather === 'snow') {
    const flake = (x: number, y: number, near: number) =>
      `<circle cx="${x}" cy="${y}" r="${2 + near * 7}" fill-opacity="${0.95 - near * 0.4}"/>`;
    layers.push({ input: drawn(`<g fill="#fff">${many(120, flake)}</g>`) });
  } else if (weather === 'fog') {
    // The fog is clear in the top fifth and thickens to 80% at the bottom.
    const fog = `<defs><linearGradient id="f" x2="0" y2="1"><stop offset="0.2" stop-color="#DDE6EE" stop-opacity="0"/><stop offset="1" stop-color="#DDE6EE" stop-opacity="0.8"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#f)"/>`;
    layers.push({ input: drawn(fog) });
  }
  return layers;
}
