import sharp from 'sharp';
import type { PoseName } from '../../assets/src/world/body';
import { dice } from '../../assets/src/world/light';
import type { Face } from '../../assets/src/world/people';
import { atWaist, type Lit } from '../../assets/src/world/portrait';
import { pressed } from '../../assets/src/world/pressing';
import { shape } from '../../assets/src/world/shapes';
import type { HourName, WeatherName } from '../drawing/places';
import { type Head, headsOf } from './room';

/** Somebody who is seen: drawn anew, or from a picture that is there. */
export interface Person {
  face?: Face;
  /** What they do with a hand while they speak. */
  hand?: PoseName;
  picture?: string;
}

/** The light of a shot: `tone` is the colour of the story itself. */
export type ShotLit = Lit & { tone?: string };

export interface Shot {
  /** The file of the place. */
  place?: string;
  lit: ShotLit;
  /** The first of them speaks first. */
  people: Person[];
  speech: { text: string; by: number }[];
  caption?: string;
  isCaptionLast?: boolean;
  noise?: string;
  view: 'wide' | 'middle' | 'close';
  /** How large everybody is, of what the view gives them. */
  near?: number;
  /** Somebody shouts, or starts. */
  isLoud?: boolean;
  /** The player stands there, dark before the place, as anybody. */
  hasPlayer?: boolean;
  /** Of the pixels across that it is worth. */
  detail?: number;
  hour?: HourName;
  weather?: WeatherName;
  /** Looks from the other side. */
  isOther?: boolean;
}

/** What a panel shows, without its words. */
export async function drawPanel(shot: Shot, width: number, height: number, seed: number): Promise<Buffer> {
  const { people, isLoud, detail = 1 } = shot;
  const heads = headsOf(shot, width, height);
  const layers: sharp.OverlayOptions[] = [{ input: dots(width, height), blend: 'multiply' }];
  if (!isLoud) layers.push(...atmosphere(shot, width, height, seed));
  if (isLoud && heads[0]) layers.push({ input: rays(width, height, heads[0], seed), blend: 'screen' });
  // Two who stand close together keep their hands down.
  const isTight = people.length > 1 && width < height * 1.6;
  for (const [i, person] of [...people.entries()].reverse()) {
    const head = heads[i]!;
    const hand = isTight ? undefined : person.hand;
    if (person.face)
      layers.push({
        input: await cutOut({ ...person, hand }, width, height, head, partOf(width, height) * detail),
      });
    else if (person.picture) layers.push(await pasted(person.picture, width, height, head));
  }
  return sharp(await drawGround(shot, width, height, seed))
    .composite(layers)
    .png({ compressionLevel: 1 })
    .toBuffer();
}

const ZOOM = { wide: 1, middle: 1.35, close: 1.8 };

/** The place, nearer and out of focus the closer somebody stands. */
export async function drawGround(shot: Shot, width: number, height: number, seed: number) {
  const { place, view, lit, isLoud } = shot;
  if (isLoud || !place)
    return sharp(blaze(lit, width, height))
      .png({ compressionLevel: 1 })
      .toBuffer();
  if (view === 'wide') return whole(shot, width, height, seed);
  const zoom = ZOOM[view];
  const [w, h] = [Math.ceil(width * zoom), Math.ceil(height * zoom)];
  const large = await sharp(place).resize(w, h, { fit: 'cover', position: 'centre' }).toBuffer();
  const random = dice(seed + 3);
  const left = Math.floor((w - width) * random());
  const top = Math.floor((h - height) * (0.2 + random() * 0.5));
  const near = sharp(large).extract({ left, top, width, height }).modulate({ saturation: 1.15, brightness: 1.05 });
  return (view === 'close' ? near.blur(7) : view === 'middle' ? near.blur(2.2) : near)
    .png({ compressionLevel: 1 })
    .toBuffer();
}

/** The place as it is seen from a little nearer, or from the other side: each view of it is another. */
async function whole({ place, hasPlayer, lit }: Shot, width: number, height: number, seed: number) {
  const near = [1, 0.72, 0.84][seed % 3]!;
  const { width: wide = width, height: high = height } = await sharp(place).metadata();
  const scale = Math.min(wide / width, high / height) * near;
  const seen = { width: Math.max(1, Math.floor(width * scale)), height: Math.max(1, Math.floor(height * scale)) };
  const picture = sharp(place)
    .extract({
      ...seen,
      left: Math.floor((wide - seen.width) * (seed % 2 ? 0.25 : 0.7)),
      top: Math.floor((high - seen.height) * EYES),
    })
    .resize(width, height, { fit: 'fill', kernel: 'cubic' })
    .flop(seed % 3 === 2)
    .modulate({ saturation: 1.1 });
  return picture
    .composite(hasPlayer ? [{ input: walker(lit, width, height, seed) }] : [])
    .png({ compressionLevel: 1 })
    .toBuffer();
}

/** What matters in a place stands somewhat above its middle. */
const EYES = 0.3;

/** The player, dark before the place, with the light behind them. */
function walker({ tone, key }: ShotLit, width: number, height: number, seed: number) {
  const depth = height / width;
  const size = Math.min(0.42, depth * 0.5);
  const drawing = shape('walker', seed % 2 ? 0.74 : 0.3, depth + size * 0.12, size, seed % 2 === 1);
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 1000 ${depth * 1000}"><g fill="#07040D" stroke="${tone ?? key}" stroke-width="0.9">${drawing}</g></svg>`,
  );
}

/** Where words are loud, nothing is seen of the place but a blaze in the colour that its light lacks. */
function blaze({ key, tone = key, shadow }: ShotLit, width: number, height: number) {
  const glow = opposite(tone);
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><radialGradient id="b" r="0.75"><stop offset="0" stop-color="#FFF6E0"/><stop offset="0.45" stop-color="${glow}"/><stop offset="1" stop-color="${shadow}"/></radialGradient></defs><rect width="100%" height="100%" fill="url(#b)"/></svg>`,
  );
}

function opposite(hex: string) {
  const [r, g, b] = [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255) as [number, number, number];
  const [high, low] = [Math.max(r, g, b), Math.min(r, g, b)];
  const span = high - low || 1;
  const turn = high === r ? (g - b) / span : high === g ? 2 + (b - r) / span : 4 + (r - g) / span;
  return `hsl(${Math.round((turn * 60 + 540) % 360)}, 88%, 62%)`;
}

const TINTS: Partial<Record<HourName, string>> = {
  dawn: '#FFD6CC',
  dusk: '#FFB48E',
  night: '#8C9CE8',
  grey: '#B8C4D4',
};

/** The hour and the weather that are told of. */
export function atmosphere(
  { hour, weather }: Shot,
  width: number,
  height: number,
  seed: number,
): sharp.OverlayOptions[] {
  const random = dice(seed + 31);
  const drawn = (inner: string) =>
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${inner}</svg>`);
  const many = (count: number, draw: (x: number, y: number, near: number) => string) =>
    Array.from({ length: count }, () => draw(random() * width, random() * height, random() ** 2)).join('');
  const tint = hour && TINTS[hour];
  const layers: sharp.OverlayOptions[] = tint
    ? [{ input: drawn(`<rect width="100%" height="100%" fill="${tint}"/>`), blend: 'multiply' }]
    : [];
  if (weather === 'rain') {
    const drop = (x: number, y: number, near: number) => `M${x} ${y}l${-6 - near * 12} ${40 + near * 70}`;
    const lines = `<path d="${many(110, drop)}" stroke="#E6F0FF" stroke-opacity="0.55" stroke-width="2.2" fill="none"/>`;
    layers.push({ input: drawn(lines) });
  } else if (weather === 'snow') {
    const flake = (x: number, y: number, near: number) =>
      `<circle cx="${x}" cy="${y}" r="${2 + near * 7}" fill-opacity="${0.95 - near * 0.4}"/>`;
    layers.push({ input: drawn(`<g fill="#fff">${many(120, flake)}</g>`) });
  } else if (weather === 'fog') {
    const fog = `<defs><linearGradient id="f" x2="0" y2="1"><stop offset="0.2" stop-color="#DDE6EE" stop-opacity="0"/><stop offset="1" stop-color="#DDE6EE" stop-opacity="0.8"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#f)"/>`;
    layers.push({ input: drawn(fog) });
  }
  return layers;
}

/** The grain of print. */
const dots = (width: number, height: number) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><pattern id="d" width="9" height="9" patternUnits="userSpaceOnUse" patternTransform="rotate(38)"><rect width="9" height="9" fill="#fff"/><circle cx="4.5" cy="4.5" r="1.7" fill="#9A90B0"/></pattern><linearGradient id="g" x2="0" y2="1"><stop offset="0.35" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#d)"/><rect width="100%" height="100%" fill="url(#g)"/></svg>`,
  );

/** Lines that run towards a face. */
function rays(width: number, height: number, { x, y, size }: Head, seed: number) {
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

/** A larger picture is drawn with so many pixels, and grown. */
const MOST_PIXELS = 450_000;
const partOf = (width: number, height: number) => Math.min(1, Math.sqrt(MOST_PIXELS / (width * height)));

/** Somebody alone, in the colours of their portrait; `part` of the size is drawn. */
export async function cutOut({ face, hand }: Person, width: number, height: number, head: Head, part: number) {
  const { x, y, size, looksLeft } = head;
  const drawing = atWaist(face!, { x: x / width, y: y / width, size: size / width, flip: looksLeft, hand });
  const alone = pressed(drawing, Math.round(width * part), Math.round(height * part), { looksLeft });
  if (part === 1) return alone.png({ compressionLevel: 1 }).toBuffer();
  const small = await alone.png({ compressionLevel: 1 }).toBuffer();
  return sharp(small).resize(width, height, { fit: 'fill' }).png({ compressionLevel: 1 }).toBuffer();
}

/** A picture of somebody whom nobody here can draw: cut out, they stand in the panel; else it hangs there framed. */
export async function pasted(
  file: string,
  width: number,
  height: number,
  { x, size }: Head,
): Promise<sharp.OverlayOptions> {
  const { hasAlpha } = await sharp(file).metadata();
  const w = Math.min(width, Math.round(size * (hasAlpha ? 2.2 : 1.7)));
  const h = Math.min(height, Math.round(w * 1.5));
  const input = await sharp(file).resize(w, h, { fit: 'cover', position: 'top' }).png().toBuffer();
  return { input, left: Math.round(Math.max(0, Math.min(width - w, x - w / 2))), top: height - h };
}
