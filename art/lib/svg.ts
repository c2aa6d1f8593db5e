/*
 * Builds SVG markup as plain strings. Shapes and groups turn a look object into attributes, while
 * gradients, clips, masks and filters go into one module-wide map and are referred to as url(#id).
 * wrapInSvg joins the two: it scans the finished body for such references and writes just the
 * definitions it finds into defs. A drawing string that uses them is therefore complete only after
 * passing through wrapInSvg in the same process.
 */
import { createHash } from 'node:crypto';

export type SvgAttributes = {
  [attribute: string]: string | number | undefined;
  blur?: number;
  /** Path that clips the shape: only what lies inside the path is visible. */
  clip?: string;
  /** Drawing that masks the shape: the shape is visible where the mask is white. */
  mask?: string;
  blend?: 'screen' | 'multiply' | 'overlay' | 'soft-light' | 'color-dodge' | 'normal';
  /** Halo of this colour around the shape, `haloSize` wide. */
  halo?: string;
  haloSize?: number;
};

type Stop = string | { offset: number; colour: string; opacity?: number };

export const stop = (offset: number, colour: string, opacity?: number): Stop => ({ offset, colour, opacity });

// The id of a gradient, clip or filter is derived from its content, so drawings can be combined without id conflicts.
const definitions = new Map<string, string>();

/**
 * Equal input gives an equal id, so defining the same gradient twice just rewrites one entry. All
 * three inputs go into the hash; leaving one out would let different definitions overwrite each
 * other.
 */
function define(element: string, attributes: string, content: string): string {
  const id = `d${createHash('sha1')
    .update(element + attributes + content)
    .digest('hex')
    .slice(0, 10)}`;
  definitions.set(id, `<${element} id="${id}"${attributes}>${content}</${element}>`);
  return `url(#${id})`;
}

export const defineClipPath = (d: string) => define('clipPath', '', `<path d="${d}"/>`);
/**
 * Expects the bare id, not url(#id). An unknown id, or a definition without a path, gives an empty
 * string.
 */
export const findClipPath = (id: string) => /<path d="([^"]*)"/.exec(definitions.get(id) ?? '')?.[1] ?? '';

/**
 * Follows references inside definitions too, such as a gradient used by a mask. The shared `found`
 * map keeps each definition single and ends the recursion. The pattern relies on the id format
 * made by `define`, a d and ten characters, so both must change together.
 */
function collect(drawing: string, found = new Map<string, string>()) {
  for (const [, id] of drawing.matchAll(/url\(#(d\w{10})\)/g)) {
    const text = definitions.get(id!);
    if (!text || found.has(id!)) continue;
    found.set(id!, text);
    collect(text, found);
  }
  return found;
}

function stops(list: Stop[]): string {
  return list
    .map((entry, i) => {
      // Plain colours are spread evenly: three of them get offsets 0, 0.5 and 1. Math.max keeps a
      // single colour from dividing zero by zero.
      const { offset, colour, opacity } =
        typeof entry === 'string'
          ? { offset: i / Math.max(1, list.length - 1), colour: entry, opacity: undefined }
          : entry;
      // Splits rgba(1,2,3,0.5), written without spaces, into rgb(1,2,3) and a stop opacity of 0.5.
      // An explicit `opacity` wins over the one in the colour.
      const rgba = /^rgba\((\d+),(\d+),(\d+),([\d.]+)\)$/.exec(colour);
      const plain = rgba ? `rgb(${rgba[1]},${rgba[2]},${rgba[3]})` : colour;
      const seen = opacity ?? (rgba ? rgba[4] : undefined);
      return `<stop offset="${offset}" stop-color="${plain}"${seen === undefined ? '' : ` stop-opacity="${seen}"`}/>`;
    })
    .join('');
}

/** `angle` is in degrees: 0 is to the right, 90 down. */
export function linearGradientFill(list: Stop[], angle = 90): string {
  const turn = (angle * Math.PI) / 180;
  // Half the length the gradient line needs to span the unit box at this angle. At 90 degrees it
  // is 0.5, giving a line from 0.5,0 to 0.5,1; at 45 it is about 0.707, giving corner to corner.
  const reach = (Math.abs(Math.cos(turn)) + Math.abs(Math.sin(turn))) / 2;
  const [dx, dy] = [Math.cos(turn) * reach, Math.sin(turn) * reach].map(value => Math.round(value * 1000) / 1000) as [
    number,
    number,
  ];
  return define('linearGradient', ` x1="${0.5 - dx}" y1="${0.5 - dy}" x2="${0.5 + dx}" y2="${0.5 + dy}"`, stops(list));
}

export function gradientFillBetween(list: Stop[], x1: number, y1: number, x2: number, y2: number): string {
  return define(
    'linearGradient',
    ` gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`,
    stops(list),
  );
}

export function radialGradientFill(list: Stop[], x: number, y: number, r: number): string {
  return define('radialGradient', ` gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}"`, stops(list));
}

const wide = ' x="-60%" y="-60%" width="220%" height="220%"';

// A filter processes every pixel of its region, so the region is limited to the shape's size.
function region(d: string | undefined, reach: number): string {
  // Lower-case commands are relative, so their numbers are no positions and the percentage region
  // is used instead. The letter z is let through because it carries no numbers.
  if (!d || /[a-y]/.test(d)) return wide;
  const numbers = d.match(/-?[\d.]+/g)!.map(Number);
  const xs = numbers.filter((_, i) => i % 2 === 0);
  const ys = numbers.filter((_, i) => i % 2 === 1);
  const [left, top] = [Math.floor(Math.min(...xs) - reach), Math.floor(Math.min(...ys) - reach)];
  const [width, height] = [Math.ceil(Math.max(...xs) + reach - left), Math.ceil(Math.max(...ys) + reach - top)];
  return ` filterUnits="userSpaceOnUse" x="${left}" y="${top}" width="${width}" height="${height}"`;
}

const filter = (place: string, effect: string) =>
  define('filter', `${place} color-interpolation-filters="sRGB"`, effect);

function attributes({ blur, clip, mask, blend, halo, haloSize = 4, ...plain }: SvgAttributes, d?: string): string {
  let text = '';
  for (const [name, value] of Object.entries(plain)) {
    if (value === undefined) continue;
    text += ` ${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}="${value}"`;
  }
  if (clip) text += ` clip-path="${defineClipPath(clip)}"`;
  if (mask)
    text += ` mask="${define('mask', ' maskUnits="userSpaceOnUse" x="-9999" y="-9999" width="19999" height="19999"', mask)}"`;
  // A Gaussian blur has nearly faded out at three deviations, hence the reach; a tighter region
  // would cut its edge visibly.
  if (blur)
    text += ` filter="${filter(region(d, blur * 3 + Number(plain.strokeWidth ?? 0)), `<feGaussianBlur stdDeviation="${blur}"/>`)}"`;
  if (halo) {
    const glow = `<feDropShadow dx="0" dy="0" stdDeviation="${haloSize}" flood-color="${halo}"/>`;
    text += ` filter="${filter(region(d, haloSize * 3 + 2), glow)}"`;
  }
  if (blend) text += ` style="mix-blend-mode:${blend}"`;
  return text;
}

export const path = (d: string, look: SvgAttributes = {}) => `<path d="${d}"${attributes(look, d)}/>`;

export const fill = (d: string, colour: string) => path(d, { fill: colour });
export const drawSvgLine = (d: string, width: number, colour: string) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

export const group = (look: SvgAttributes, ...children: (string | false | undefined)[]) =>
  `<g${attributes(look)}>${children.filter(Boolean).join('')}</g>`;

/** `turn` is in degrees, around `x`, `y`. */
export function place(drawing: string, { x = 0, y = 0, scale = 1, turn = 0, flip = false } = {}): string {
  // SVG applies the list from right to left: scale and flip first, then turn, then move. With
  // scale 2, turn 90 and x 100, the point 10,0 ends at 100,20.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${flip ? -scale : scale} ${scale})">${drawing}</g>`;
}

export function wrapInSvg(width: number, height: number, ...drawing: (string | false | undefined)[]): string {
  const body = drawing.filter(Boolean).join('');
  const defs = [...collect(body).values()].join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><defs>${defs}</defs>${body}</svg>`;
}
